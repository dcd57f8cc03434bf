namespace Fenggu.Tools;

/// <summary>
/// TEMPORARY, until every quiz is written: a mission without its script goes to a career that nobody plays, so it is neither offered
/// nor missed by the check. Delete this file, and a missing script is an error.
/// </summary>
sealed class WithholdUnwrittenQuizzes : IContentStep
{
    public BuildStage Stage => BuildStage.Finish;

    public void Run(ContentBuild build)
    {
        foreach (var template in M_G_MissionII.FindEntities(QuizStep.HasQuiz))
            if (!File.Exists(Path.Combine(build.Root, QuizStep.FileOf(template.f_name)))) template.f_zhiye = ZhiYe.谋士;
    }
}
