namespace Fenggu.Tools;

/// <summary>Every piece and effect that the game asks for has a score that can be read, and the pieces are long enough.</summary>
sealed class CheckScores : IContentCheck
{
    const int ShortestPiece = 120, HalfAnHour = 1800;

    public void Check(ContentBuild build)
    {
        foreach (var piece in Enum.GetValues<BGM>()) Check(build, $"sound/music/{piece}.score", piece == BGM.Main ? HalfAnHour : ShortestPiece);
        foreach (var effect in Enum.GetNames<SE>()) Check(build, $"sound/effects/{effect}.score", 0);
    }

    static void Check(ContentBuild build, string file, int leastSeconds)
    {
        try
        {
            if (Score.Load(file).Seconds < leastSeconds) build.Error(file, $"lasts less than {leastSeconds} s");
        }
        catch (ScoreException wrong)
        {
            build.Error(new Place(file, wrong.Line), wrong.Message);
        }
        catch (FileNotFoundException)
        {
            build.Error(file, "is missing");
        }
    }
}
