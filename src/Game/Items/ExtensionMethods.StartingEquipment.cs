namespace Fenggu.Game;

public static partial class ExtensionMethods
{
    /// <summary>初始装备: weapon, writings and mount for a general who enters play. What he owns serves if it is good enough.</summary>
    public static void CreateChuShiZhuangBei(this M_S_WuJiang person) => StartingEquipment.Give(person);

    /// <summary>武器: a new weapon of the grade, equipped.</summary>
    public static M_S_BaoWu? CreateWuQi(this M_S_WuJiang person, Rare grade) => StartingEquipment.NewWeapon(person, grade);

    /// <summary>坐骑: a new horse of the grade, equipped.</summary>
    public static M_S_BaoWu? CreateZuoQi(this M_S_WuJiang person, Rare grade) => StartingEquipment.NewMount(person, grade);

    /// <summary>文集: the person's own collected writings, of the grade, equipped and named after him.</summary>
    public static M_S_BaoWu? CreateWenji(this M_S_WuJiang person, Rare grade) => StartingEquipment.NewWritings(person, grade);

    /// <summary>装备品级: the grade of equipment that fits a rating.</summary>
    public static Rare GetZhuangBeiRare(this int rating) => StartingEquipment.GradeFor(rating);

    /// <summary>装备品级: the grade of mount that fits a general's rank.</summary>
    public static Rare GetZhuangBeiRare(this WuJiang_Rare rank) => StartingEquipment.GradeFor(rank);
}
