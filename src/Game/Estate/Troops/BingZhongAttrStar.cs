namespace Fenggu.Game;

/// <summary>One rating of a troop type in stars, for a dark ground, and by how much it differs from another type's.</summary>
public sealed class BingZhongAttrStar : HBox
{
    const float PointsAStar = 4;
    const int MostStars = 8;

    static readonly (string Name, Func<M_G_BingZhong, int> Of)[] Ratings =
    [
        ("攻击", type => type.f_gongji), ("守备", type => type.f_shoubei), ("射击", type => type.f_sheji),
        ("破坏", type => type.f_pohuai), ("机动", type => type.f_jidong),
    ];

    BingZhongAttrStar(string name, int value, int lead) : base(gap: 14)
    {
        Height = 66;
        var difference = lead == 0 ? "" : $" <color={(lead > 0 ? "#6FFF5F" : "#FF9090")}>{lead:+0;-0}</color>";
        Add(new Text(name, 36, Theme.Gold) { Wrap = false }, new Stars(value / PointsAStar, MostStars, 44),
            new Text($"{value}{difference}", 36, Theme.Cream) { Wrap = false });
    }

    public static IEnumerable<BingZhongAttrStar> Of(M_G_BingZhong type, M_G_BingZhong against) =>
        Ratings.Select(rating => new BingZhongAttrStar(rating.Name, rating.Of(type), rating.Of(type) - rating.Of(against)));
}
