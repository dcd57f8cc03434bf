namespace Fenggu.Game;

/// <summary>外交: how a faction stands toward every other that is still standing.</summary>
sealed class FactionRelations : MultipleScrollView<M_S_ShiLiGuanXi, ShiLiWaiJIaoOption>
{
    public FactionRelations(M_S_ShiLi faction) : base("势力")
    {
        Init(M_S_ShiLiGuanXi.By_shili1(faction).FindAll(relation => relation.f_shili2 is { f_isfinished: false }),
            (index, relation, row) => row.Init(relation, index));
        SetColumn("关系", relation => relation.f_youhao, relation => ShiLiWaiJIaoOption.GetGuanXiText(relation.f_youhao),
            relation => ShiLiWaiJIaoOption.GetGuanXiColor(relation.f_youhao));
        SetColumn("君主", relation => relation.f_shili2!.GetJunZhu()?.FullName());
        SetLink("君主", relation => PageJump.Link(this, relation.f_shili2!.GetJunZhu(), ruler => GamePage.ShowCharacter(ruler)));
        SetColumn("接壤", relation =>
            faction.GetCities().SelectMany(city => city.Neighbours()).Any(city => city.GetShiLi() == relation.f_shili2));
        SetColumn("城市", relation => relation.f_shili2!.GetCities().Count);
        SetColumn("武将", relation => relation.f_shili2!.Officers().Count);
        SetColumn("兵力", relation => relation.f_shili2!.GetCities().Sum(city => city.Soldiers()));
        this.ShowPages("关系 君主 接壤", "城市 武将 兵力");
    }
}

/// <summary>The row of another faction; it leads to that faction's page.</summary>
public sealed class ShiLiWaiJIaoOption : MultipleScrollOption
{
    static readonly (int From, string Word, Color Color)[] Grades =
    [
        (80, "亲密", Color.Bytes(14, 154, 15)), (60, "友好", Color.Bytes(25, 130, 166)), (40, "一般", Color.Bytes(50, 50, 50)),
        (21, "不和", Color.Bytes(154, 112, 41)), (int.MinValue, "险恶", Color.Bytes(152, 0, 0)),
    ];

    readonly PortraitFrame TouXiang;

    public ShiLiWaiJIaoOption()
    {
        TouXiang = Lead(new PortraitFrame(80));
        Silent = true;
    }

    public static string GetGuanXiText(int youhao) => Grades.First(grade => youhao >= grade.From).Word;

    public static Color GetGuanXiColor(int youhao) => Grades.First(grade => youhao >= grade.From).Color;

    public void Init(M_S_ShiLiGuanXi waiJiao, int Index)
    {
        var other = waiJiao.f_shili2!;
        TouXiang.Path = other.GetJunZhu()?.TouXiang();
        Bind(Index, other.ShowName(), () => PageJump.From(this, () => GamePage.ShowShiLiInfo(other)));
    }
}
