namespace Fenggu.Tools;

/// <summary>Nobody is in two families, and every ruler is in one: events name a ruling house by any of its members.</summary>
sealed class CheckFamilies : IContentCheck
{
    public void Check(ContentBuild build)
    {
        foreach (var family in M_G_JiaZu.All)
            foreach (var member in family.f_chengyuans.Where(member => M_G_JiaZu.Of(member) != family))
                build.Error(family, $"{member} is in an earlier family");
        foreach (var faction in M_JB_ShiLi.FindEntities(faction => M_G_JiaZu.Of(faction.f_junzhu) == null))
            build.Error(faction, "its ruler has no family");
    }
}
