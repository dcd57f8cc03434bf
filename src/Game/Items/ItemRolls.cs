namespace Fenggu.Game;

/// <summary>The bonus lines and stats that a new item is given by chance.</summary>
public static class ItemRolls
{
    /// <summary>Rolls the bonus lines and the stats of a new item.</summary>
    public static void RollEffects(M_S_BaoWu item)
    {
        var template = item.f_baowu;
        var leadsWithRating = template.f_rare == Rare.逸品 && RandomA.Range(0, 100) < 50;
        if (template.f_itemtype.IsWuQi() || template.f_itemtype.IsShuJi() || template.f_itemtype == ItemType.骏马)
            RollBonusLines(item, BonusOdds.Of(template.f_rare), leadsWithRating);
        if (template.f_isequipment) item.RollStats();
    }

    /// <summary>Draws each stat for which the item's template has a range. The upper end is never reached.</summary>
    public static void RollStats(this M_S_BaoWu item)
    {
        var template = item.f_baowu;
        item.f_gongji = Roll(template.f_gongji) ?? item.f_gongji;
        item.f_fangyu = Roll(template.f_fangyu) ?? item.f_fangyu;
        item.f_zhishi = Roll(template.f_zhishi) ?? item.f_zhishi;
        item.f_yidongli = Roll(template.f_yidongli) ?? item.f_yidongli;

        static int? Roll(List<int> range) => range is [var min, var max, ..] ? RandomA.Range(min, max) : null;
    }

    static void RollBonusLines(M_S_BaoWu item, BonusOdds odds, bool leadsWithRating)
    {
        var lines = odds.Lines + (RandomA.Range(0, 100) < odds.ExtraLineChance ? 1 : 0);
        if (leadsWithRating)
        {
            AddBonusLine(item, RandomA.One(M_G_Attribute.FindEntities(ability => ability.f_ismain)), maxValue: 10);
            lines--;
        }
        var unused = M_G_Attribute.FindEntities(ability => !ability.f_ismain);
        for (var line = 0; line < lines; line++) AddBonusLine(item, RandomA.Take(unused), odds.MaxValue, odds.MinValue);
    }

    static void AddBonusLine(M_S_BaoWu item, M_G_Attribute ability, int maxValue, int minValue = 1)
    {
        var line = M_S_BaoWuDetail.NewEntity();
        line.f_name = ID.create();
        line.f_baowu = item;
        line.f_attrname = ability.f_name;
        line.f_iszhushuxing = ability.f_ismain;
        line.f_value = RandomA.Range(minValue, maxValue + 1);
    }

    /// <summary>How many bonus lines an item of a grade gets, and how large they are.</summary>
    readonly record struct BonusOdds(int Lines, int ExtraLineChance, int MinValue, int MaxValue)
    {
        public static BonusOdds Of(Rare grade) => grade switch
        {
            Rare.凡品 => new(1, 30, 1, 3),
            Rare.上品 => new(1, 60, 2, 5),
            Rare.珍品 => new(2, 30, 4, 7),
            Rare.逸品 => new(2, 60, 6, 10),
            _ => new(1, 0, 1, 1),
        };
    }
}
