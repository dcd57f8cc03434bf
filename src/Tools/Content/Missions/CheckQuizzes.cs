namespace Fenggu.Tools;

/// <summary>Each quiz as a whole: enough chains, endings at three marks, all within reach. No sentence stands twice in any.</summary>
sealed class CheckQuizzes : IContentCheck
{
    const int ChainsPerStage = 2, Full = 100, ShortestSentence = 6;

    public void Check(ContentBuild build)
    {
        foreach (var template in M_G_MissionII.FindEntities(template => M_G_MissionIIQA.FirstBy_mission(template.f_name) != null))
            foreach (var fault in Faults(template)) build.Error(QuizStep.FileOf(template.f_name), fault);
        CheckSentences(build);
    }

    static IEnumerable<string> Faults(M_G_MissionII template)
    {
        var stages = QuizScript.Stages(template);
        var marks = QuizScript.Marks(template);
        if (!QuizStep.HasQuiz(template)) yield return "this mission plays no quiz";
        if (stages.Count(stage => stage.f_require_progress == 0) < template.f_qaround || stages.Count < ChainsPerStage * template.f_qaround)
            yield return $"needs {ChainsPerStage * template.f_qaround} ordinary chains, {template.f_qaround} of them without 「需要」";
        if (marks is not [0, _, _]) yield return "needs endings at three marks: at 0 and at two higher ones";
        var totals = Totals(stages, template.f_qaround, out var played);
        foreach (var stage in stages.Except(played)) yield return $"the chain 「{stage.f_eventname}」 needs more progress than there can be";
        foreach (var mark in marks.Except(totals.Select(total => marks.FindLast(mark => mark <= total))))
            yield return $"the endings at {mark} can't be reached";
        if (totals.Any(total => total > Full)) yield return $"the progress can rise to {totals.Max()}, beyond {Full}";
        if (template.f_level == MissionLevel.下级 && !totals.Contains(Full)) yield return $"its bonus needs a progress of {Full}";
    }

    /// <summary>Every progress that a run can end with.</summary>
    static HashSet<int> Totals(List<M_G_MissionIIQA> stages, int rounds, out HashSet<M_G_MissionIIQA> played)
    {
        var gains = stages.ConvertAll(stage => Gains(stage, CheckQuizChains.MostSteps));
        HashSet<(long Drawn, int Progress)> runs = [(0, 0)];
        played = [];
        for (var round = 0; round < rounds; round++)
        {
            HashSet<(long, int)> longer = [];
            foreach (var (drawn, progress) in runs)
                foreach (var (index, stage) in stages.Index())
                {
                    if ((drawn >> index & 1) == 1 || stage.f_require_progress > progress) continue;
                    played.Add(stage);
                    longer.UnionWith(gains[index].Select(gain => (drawn | 1L << index, progress + gain)));
                }
            runs = longer;
        }
        return [.. runs.Select(run => run.Progress)];
    }

    static HashSet<int> Gains(M_G_MissionIIQA step, int depth)
    {
        var own = step.f_type == QAType.问题 ? step.f_progress : 0;
        var later = depth < 0 ? [] : step.Next().SelectMany(next => Gains(next, depth - 1));
        return [.. later.DefaultIfEmpty().Select(gain => own + gain)];
    }

    static void CheckSentences(ContentBuild build)
    {
        Dictionary<string, Place> seen = [];
        foreach (var row in M_G_MissionIIQA.All)
            foreach (var sentence in Marks.Strip(row.f_dialogue).Split([.. "。！？；：…「」\n"]).Where(words => words.Length >= ShortestSentence))
                if (!seen.TryAdd(sentence, build.PlaceOf(row))) build.Error(build.PlaceOf(row), $"「{sentence}」 stands already at {seen[sentence]}");
    }
}
