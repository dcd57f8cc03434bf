using System.Text.RegularExpressions;

namespace Fenggu.Tools;

/// <summary>Turns the script of every lesson, `tutorial/NAME.lesson`, into its row and the rows of its steps.</summary>
sealed partial class LessonStep : IContentStep
{
    static readonly string[] Words = ["look", "click", "page", "same", "menu", "key", "hold", "event", "size", "noskip"];

    public BuildStage Stage => BuildStage.Finish;

    public static string FileOf(TutorType lesson) => $"tutorial/{lesson}.lesson";

    public void Run(ContentBuild build)
    {
        foreach (var className in Behaviours.Names<TutorCommon>())
        {
            var type = Behaviours.Create<TutorCommon>(className)!._Type;
            var lesson = build.From(new Place(FileOf(type)), M_S_Tutor.NewEntity());
            lesson.f_name = $"{type}";
            lesson.f_type = type;
            lesson.f_classname = className;
            lesson.f_ds_event = $"yindao_{(int)type + 1}";
            Compile(build, type);
        }
    }

    static void Compile(ContentBuild build, TutorType type)
    {
        var steps = 0;
        foreach (var (index, line) in build.Text(FileOf(type)).Split('\n', StringSplitOptions.TrimEntries).Index())
        {
            if (line is "" or ['#', ..]) continue;
            var place = new Place(FileOf(type), index + 1);
            if (line.Split(": ", 2) is not [var head, var text])
            {
                build.Error(place, "a step reads 「speaker words: text」");
                continue;
            }
            var words = head.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            var step = build.From(place, M_S_TutorDetail.NewEntity());
            step.f_type = type;
            steps++;
            step.f_index = steps;
            step.f_name = $"{type}{steps}";
            step.f_character = words[0] == "主角" ? TutorCommon.PlayerRole : words[0];
            step.f_dialogue = text.Replace("\\n", "\n");
            foreach (var word in words.Skip(1).Where(word => !Apply(step, word))) build.Unknown(place, "word", word, Words);
            step.f_has_skip = step.f_detail_type == TutorDetailType.教程 && !words.Contains("noskip");
        }
    }

    static bool Apply(M_S_TutorDetail step, string word)
    {
        var parts = word.Split('=', 2);
        if (parts[0] is "look" or "click" or "page" or "same") step.f_detail_type = TutorDetailType.教程;
        switch (parts)
        {
            case ["look", var target]: step.f_special_front = target; break;
            case ["click", var target]:
                step.f_special_front = target;
                step.f_isclick = true;
                if (step.f_key == "") step.f_key = target;
                break;
            case ["same"]: step.f_is_keep_front = true; break;
            case ["menu"]: step.f_detail_type = TutorDetailType.选项; break;
            case ["key", var key]: step.f_key = key; break;
            case ["hold"]: step.f_next_hold = true; break;
            case ["event", var name]: step.f_event_name = name; break;
            case ["size", var size] when Size().Match(size) is { Success: true, Groups: var sides }:
                step.f_frontsize = new Vector2(int.Parse(sides[1].Value), int.Parse(sides[2].Value));
                break;
            default: return parts is ["page" or "noskip"];
        }
        return true;
    }

    [GeneratedRegex(@"^([0-9]{1,4})x([0-9]{1,4})$")]
    private static partial Regex Size();
}
