namespace Fenggu.Tools;

/// <summary>There are names enough for both sexes, so that a draw never comes up empty and seldom repeats.</summary>
sealed class CheckNamePools : IContentCheck
{
    const int LeastNames = 100;
    const int LeastCharacters = 20;

    public void Check(ContentBuild build)
    {
        Require("M_G_Xing", "surnames", M_G_Xing.All.Count, LeastNames);
        foreach (var sex in Enum.GetValues<Sex>())
        {
            Require("M_G_Ming", $"given names of {sex}", M_G_Ming.All.Count(row => row.f_sex == sex), LeastNames);
            Require("M_G_Zi", $"opening characters of {sex}", M_G_Zi.All.Count(row => row.f_sex == sex && row.f_isfront), LeastCharacters);
            Require("M_G_Zi", $"closing characters of {sex}", M_G_Zi.All.Count(row => row.f_sex == sex && !row.f_isfront), LeastCharacters);
        }
        foreach (var row in M_G_Zi.FindEntities(row => row.f_name.Length != 1)) build.Error(row, "is not one character");

        void Require(string table, string what, int count, int least)
        {
            if (count < least) build.Error($"people/{table}.csv", $"only {count} {what}, {least} are needed");
        }
    }
}
