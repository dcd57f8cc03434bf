namespace Fenggu.Tools;

/// <summary>Makes the scenarios from the careers and from the sheets in content/scenarios.</summary>
sealed class ScenarioStep : IContentStep
{
    public BuildStage Stage => BuildStage.Scenarios;

    public void Run(ContentBuild build)
    {
        var persons = build.Sheet(MasterList.File).Select(line => Biography.Read(build, line)).ToList();
        foreach (var line in build.Sheet("scenarios/scenarios.csv")) new ScenarioBuild(build, line).Run(persons);
        foreach (var file in (string[])[ScenarioBuild.FactionFile, ScenarioBuild.CityFile, ScenarioBuild.RelationFile])
            foreach (var line in build.Sheet(file))
                line.Link<M_JB_JuBen>("scenario");
    }
}
