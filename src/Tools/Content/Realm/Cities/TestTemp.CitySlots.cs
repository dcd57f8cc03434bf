using static Fenggu.Game.CityGuiMo;

namespace Fenggu.Tools;

// Fills the empty building slots of the city sheet by chance. Camps are never drawn.
static partial class TestTemp
{
    /// <summary>Adds up to two small buildings a city.</summary>
    public static void RandomCityInfo1()
    {
        Sweep(小, info => OwnKinds(info, lowTier: 1) ?? OtherKinds(info, highTier: 1));
        Sweep(小, info => OtherKinds(info, highTier: 1));
    }

    public static void RandomCityInfo2()
    {
        for (var pass = 0; pass < 6; pass++)
        {
            if (pass is 0 or 2) Sweep(中, info => OwnKinds(info, lowTier: 2) ?? OtherKinds(info, highTier: 2));
            Sweep(中, info => OtherKinds(info, highTier: 2));
        }
    }

    /// <summary>Gives each city its quota of its own type, then adds up to six large buildings that even the types out.</summary>
    public static void RandomCityInfo3()
    {
        foreach (var info in Unfinished(大))
            if (OwnType(info) is { } type) FillQuota(info, type);
        for (var pass = 0; pass < 6; pass++) Sweep(大, info => CreateList2(info, OtherCandidates(info, highTier: 3), 4));
    }

    public static int JianZhuQty(M_T_CityInfos info, CityGuiMo group) => Filled(info, group).Count();

    public static int GetJianZhuQtyByType(M_T_CityInfos info, CityJianZhuType type) =>
        Enum.GetValues<CityGuiMo>().SelectMany(group => Filled(info, group)).Count(name => M_G_CityJianZhu.GetEntity(name)?.f_type == type);

    public static void AddNextJianZhu(M_T_CityInfos info, M_G_CityJianZhu kind, CityGuiMo group)
    {
        if (SlotColumns(group).FirstOrDefault(column => info.Get<string>(column) == "") is { } empty)
            info.SetCell(info.Owner.Column(empty).Position, kind.f_name);
    }

    /// <summary>A list to draw from in which each kind stands base − tier times.</summary>
    public static List<M_G_CityJianZhu> CreateList(IEnumerable<M_G_CityJianZhu> kinds, int @base) => Weighted(kinds, _ => @base);

    /// <summary>The same, but a type below its fifth of the city is favoured and one above it drops out.</summary>
    public static List<M_G_CityJianZhu> CreateList2(M_T_CityInfos info, IEnumerable<M_G_CityJianZhu> kinds, int @base)
    {
        var share = Mathf.CeilToInt(ShareOfOneType(info));
        return Weighted(kinds, kind => @base + (GetJianZhuQtyByType(info, kind.f_type) - share) switch { 0 => 0, < 0 => 5, > 0 => -99 });
    }

    /// <summary>-1 where the text is no number; such a kind is never drawn.</summary>
    public static int Tier(M_G_CityJianZhu kind) => int.TryParse(kind.f_desc, out var tier) ? tier : -1;

    public static int Target(M_T_CityInfos info, CityGuiMo group) => group switch { 小 => info.f_qty1, 中 => info.f_qty2, _ => info.f_qty3 };

    static void Sweep(CityGuiMo group, Func<M_T_CityInfos, List<M_G_CityJianZhu>> weighted)
    {
        foreach (var info in Unfinished(group)) PlaceOne(info, weighted(info), group);
    }

    static void FillQuota(M_T_CityInfos info, CityJianZhuType type)
    {
        var missing = Mathf.FloorToInt(ShareOfOneType(info)) + 2 - GetJianZhuQtyByType(info, type);
        if (missing < 1) Log.Info($"{type}：{info.f_name}");
        var weighted = CreateList(KindsOfTwoTiers(type, lowTier: 3), 7);
        for (var i = 0; i < missing; i++) PlaceOne(info, weighted, 大);
    }

    static void PlaceOne(M_T_CityInfos info, List<M_G_CityJianZhu> weighted, CityGuiMo group)
    {
        if (Session.Dice.Pick(weighted) is { } kind) AddNextJianZhu(info, kind, group);
    }

    /// <summary>Null for a plain city, which has no type of its own.</summary>
    static List<M_G_CityJianZhu>? OwnKinds(M_T_CityInfos info, int lowTier) =>
        OwnType(info) is { } type ? CreateList(KindsOfTwoTiers(type, lowTier), lowTier + 2) : null;

    static List<M_G_CityJianZhu> OtherKinds(M_T_CityInfos info, int highTier) => CreateList(OtherCandidates(info, highTier), highTier + 1);

    static List<M_G_CityJianZhu> KindsOfTwoTiers(CityJianZhuType type, int lowTier) =>
        M_G_CityJianZhu.FindEntities(kind => kind.f_type == type && Tier(kind) - lowTier is 0 or 1);

    static List<M_G_CityJianZhu> OtherCandidates(M_T_CityInfos info, int highTier) =>
        M_G_CityJianZhu.FindEntities(kind =>
            kind.f_type != CityJianZhuType.军营 && kind.f_type != OwnType(info) && Tier(kind) >= 0 && Tier(kind) <= highTier);

    static List<M_G_CityJianZhu> Weighted(IEnumerable<M_G_CityJianZhu> kinds, Func<M_G_CityJianZhu, int> baseOf) =>
        [.. kinds.SelectMany(kind => Enumerable.Repeat(kind, Math.Max(0, baseOf(kind) - Tier(kind))))];

    static CityJianZhuType? OwnType(M_T_CityInfos info) =>
        info.f_isnongye ? CityJianZhuType.农业
        : info.f_ishangye ? CityJianZhuType.商业
        : info.f_ischengsai ? CityJianZhuType.城建
        : null;

    static float ShareOfOneType(M_T_CityInfos info) => (info.f_qty1 + info.f_qty2 + info.f_qty3) / 5f;

    static List<M_T_CityInfos> Unfinished(CityGuiMo group) =>
        M_T_CityInfos.FindEntities(info => JianZhuQty(info, group) < Target(info, group));

    static IEnumerable<string> Filled(M_T_CityInfos info, CityGuiMo group) =>
        SlotColumns(group).Select(info.Get<string>).Where(name => name != "");

    static IEnumerable<string> SlotColumns(CityGuiMo group) =>
        Enumerable.Range(1, group == 大 ? 9 : 6).Select(number => $"{"sml"[(int)group]}{number}");
}
