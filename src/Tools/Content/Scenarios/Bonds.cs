namespace Fenggu.Tools;

static class Bonds
{
    /// <summary>Whether a person is a ruler's kin or one of those who never desert him.</summary>
    public static bool AreClose(string ruler, string person) =>
        M_G_JiaZu.Of(ruler)?.f_chengyuans.Contains(person) == true
        || M_G_ZhongCheng.All.Any(group => group.f_junzhu == ruler && group.f_wujiangs.Contains(person));
}
