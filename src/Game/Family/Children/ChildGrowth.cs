namespace Fenggu.Game;

/// <summary>The rows in which a child's gifts grow until it comes of age.</summary>
public static class ChildGrowth
{
    public static M_S_ChildAttribute? Growth(this M_S_WuJiang child, M_G_Attribute ability) =>
        M_S_ChildAttribute.By_child(child).Find(row => row.f_attribute == ability);

    /// <summary>What the grown person will have: the inborn potential and all that raising added.</summary>
    public static int Promise(this M_S_ChildAttribute growth) => growth.f_max + growth.f_add;
}
