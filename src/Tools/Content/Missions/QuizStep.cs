namespace Fenggu.Tools;

/// <summary>Turns the script of every mission, `missions/NAME.quiz`, into the rows of its quiz.</summary>
sealed class QuizStep : IContentStep
{
    public const string Folder = "missions";

    public BuildStage Stage => BuildStage.Finish;

    public static string FileOf(string mission) => $"{Folder}/{mission}.quiz";

    public static bool HasQuiz(M_G_MissionII template) => template.f_level != MissionLevel.下级 || template.f_qaround > 0;

    public void Run(ContentBuild build)
    {
        foreach (var path in Directory.GetFiles(Path.Combine(build.Root, Folder), "*.quiz").Order(StringComparer.Ordinal))
        {
            var mission = Path.GetFileNameWithoutExtension(path);
            var file = FileOf(mission);
            if (build.Find<M_G_MissionII>(new Place(file), "mission", mission) != null) new QuizCompiler(build, mission).Compile(build.Text(file));
        }
        build.RunTools(Folder, OtherToDB.CheckMissionQA);
    }
}
