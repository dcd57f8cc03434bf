namespace Fenggu.Game;

/// <summary>What the lists and sheets show of an army, be it a row of a battlefield or one that is being organised.</summary>
public sealed record ArmyFacts(List<M_S_WuJiang> Generals, ZhenXing Formation, int Soldiers, int Morale, List<BuShuBuQu> Units)
{
    /// <summary>With the private troops that the row carries.</summary>
    public static ArmyFacts Of(M_S_Army row)
    {
        var soldiers = row.f_binngli + row.f_buqu;
        var morale = soldiers == 0
            ? row.f_shiqi
            : Mathf.RoundToInt((float)(row.f_binngli * row.f_shiqi + row.f_buqu * row.f_buqushiqi) / soldiers);
        return new(row.Generals(), row.f_zhenxing, soldiers, morale, BuShuBuQu.GetBuQus(row.f_buqus));
    }

    public static ArmyFacts Of(BuShuJunDui army) => new(army.wuJiangs, army.zhenXing, army.TotalBingLi, army.ShiQi, army.buQus);
}

/// <summary>The colours and words that all screens of a battle share.</summary>
public static class BattleLooks
{
    public static Color BannerColor(this ArmyType side) => side switch
    {
        ArmyType.敌军 => Color.Bytes(124, 24, 35),
        ArmyType.友军 => Color.Bytes(35, 118, 183),
        _ => Color.Bytes(26, 104, 64),
    };

    public static Color GetTouXiangColor(this ArmyType side) => side switch
    {
        ArmyType.敌军 => Color.Bytes(239, 97, 87),
        ArmyType.友军 => Color.Bytes(42, 166, 238),
        ArmyType.自军 => Color.Bytes(34, 242, 83),
        _ => Color.Bytes(162, 218, 255),
    };

    /// <summary>The commander's portrait, framed in the colour of his side.</summary>
    public static Box TouXiangKuang(this M_S_Army army, float size) =>
        new Box(army.f_armytype.GetTouXiangColor(), 6) { new PortraitFrame(size, path: army.f_wujiang1?.TouXiang()) }.Padded(size / 20);

    /// <summary>The name with the ground that it suits.</summary>
    public static string Described(this M_G_ZhenXing formation) => $"{formation.f_showname}【{formation.f_type}】";

    /// <summary>Whose a unit is: a city's, or private.</summary>
    public static string GetBuQuType(this M_S_BuQu unit) => unit.f_city != null ? "城" : "私";

    /// <summary>The formation's skills, lit where one of the generals has learned them.</summary>
    public static IEnumerable<SkillSprite> SkillChips(this M_G_ZhenXing formation, List<M_S_WuJiang> generals) =>
        formation.f_skills.Select(skill => new SkillSprite().With(chip => chip.init(skill, generals)));
}
