namespace Fenggu.Game;

/// <summary>募兵: the two ways of recruiting side by side, for money and for a weapon.</summary>
public sealed partial class MuBingWindow : Window
{
    const int FootPrice = 150, HorsePrice = 200;
    static readonly BingZhongType[] Arms = [BingZhongType.步兵, BingZhongType.弓兵, BingZhongType.骑兵];

    readonly Text zijindesc = new(), wuqidesc = new("挑一件闲置的兵器作筹码。兵器越好，来投的壮士越多、越精。", 36);
    readonly Text wuqibingzhongs = new("", 36);
    readonly Field currentgold = new("现有资金"), uesgold = new("花费");
    readonly BaoWuScrollView scrollView = new();
    readonly GameButton weaponButton;
    M_S_CityPoint _CityPoint = null!;
    BingZhongType _BingZhongType;
    M_S_BaoWu? _WuQi;
    List<WuQiBingZhong> _WuQiBingZhongList = [];

    public MuBingWindow() : base(2200, Tall)
    {
        Title = "募兵";
        weaponButton = new("以兵器招募", ConfirmWuQi) { Enabled = false, AlignSelf = Align.Center };
        var group = new ToggleGroup();
        var forMoney = new Section("资金募兵", 20)
        {
            zijindesc, new Grid(Arms.Length, 16) { Arms.Select(arm => new MuBingBingZhongOption(arm, this) { Group = group }) },
            new Well { currentgold, uesgold, new Field("可募", Hopes) }, new Spacer(),
            GameButton.Primary("以资金招募", ConfirmZiJin).Aligned(Align.Center).With(button => button.Shortcut = Key.Enter),
        };
        var forWeapon = new Section("兵器募兵") { wuqidesc, MayStakeWeapons ? scrollView : Lock(), wuqibingzhongs, weaponButton };
        forWeapon.Head.Add(new Text("兵器赠与壮士，不再归还", Theme.Small, Theme.Faded) { Wrap = false });
        var room = new Field("部曲空额", RoomText);
        var stamina = new Field("体力", StaminaWords.After(WuGuanManager.RecruitingDays));
        Body.Add(new Well { new Grid(3) { new Field("耗时", GetDayText()), stamina, room } });
        Body.Add(new HBox(56) { Grow = 1, Align = Align.Stretch, Children = { forMoney.Sized(width: 860), forWeapon.Grown() } });
    }

    public static bool MayStakeWeapons => ZhuJue.I.f_guanjie >= GuanJie.五品;

    public static string RoomText =>
        WuGuanManager.BuQuShengYuRenShu() is > 0 and var room ? $"{room}人" : ("无" + WayToRoom).Colored(Theme.Vermilion);

    public static string ColoredName(M_G_BingZhong type) => type.f_showname.DarkRareColorText((Rare)type.f_lv);

    public static string GetDayText() => DayWords.Taking(WuGuanManager.RecruitingDays);

    public void init(M_S_CityPoint cityPoint)
    {
        _CityPoint = cityPoint;
        zijindesc.Value = $"在{CityName}使用资金招募士兵。";
        currentgold.Value = $"{ZhuJue.f_gold}";
        SelectBingZhong(BingZhongType.步兵);
        var weapons = ZhuJue.I.Items().FindAll(item => !item.f_zhuangbeizhong && item.f_baowu.f_itemtype.IsWuQi());
        weapons.ForEach(weapon => weapon.f_selected = false);
        scrollView.ScrollView.EmptyText = "没有闲置的兵器";
        scrollView.Init(weapons, (index, weapon, row) => row.init(weapon, index, ToWuQiZhaoMu));
        scrollView.AddItems("类型", "品质", "攻击", "防御");
        scrollView.ShowScrollView();
    }

    public void SelectBingZhong(BingZhongType type)
    {
        _BingZhongType = type;
        uesgold.Value = $"-{GetBingZhongCost()}".Colored(Theme.Vermilion);
    }

    public bool IsCurrentBingZhong(BingZhongType type) => type == _BingZhongType;

    public int GetBingZhongCost() => _BingZhongType is BingZhongType.步兵 or BingZhongType.弓兵 ? FootPrice : HorsePrice;

    public void ToWuQiZhaoMu(M_S_BaoWu weapon)
    {
        Unmark();
        _WuQi = weapon;
        _WuQiBingZhongList = Candidates(weapon.f_baowu, _CityPoint.City());
        weapon.f_selected = true;
        weaponButton.Enabled = true;
        wuqidesc.Value = $"以{Life.MingCi(weapon.f_showname)}为筹码，在{CityName}招募壮丁。";
        wuqibingzhongs.Value = _WuQiBingZhongList.Select(chance => ColoredName(chance.bingZhong)).Join(" · ")
            + "\n" + "（按招募概率排序）".Colored(Ink.Bad);
    }

    public void ConfirmZiJin()
    {
        if (!CheckRoom()) return;
        if (ZhuJue.f_gold < GetBingZhongCost())
        {
            GameResult.Say("资金不足", ResultType.BAD);
            return;
        }
        Close();
        WuGuanManager.StartZiJinMuBing(_BingZhongType, GetBingZhongCost(), _CityPoint);
    }

    public void ConfirmWuQi()
    {
        if (!CheckRoom()) return;
        Close();
        WuGuanManager.StartWuQiMuBing(_WuQiBingZhongList, _WuQi!, _CityPoint);
    }

    protected override void OnDestroy() => Unmark();

    static string Hopes => WuGuanManager.BuQuShengYuRenShu() switch { < 1 => "0人", < 300 and var room => $"至多{room}人", _ => "二三百人" };

    static string WayToRoom =>
        TrainingGround.Building.NextLevel() is not { } next ? "" : next.f_lv > 1 ? "，须扩建练武场" : "，须修建练武场";

    string CityName => Life.MingCi(_CityPoint.City().ShowName());

    static bool CheckRoom()
    {
        var hasRoom = WuGuanManager.BuQuShengYuRenShu() > 0;
        if (!hasRoom) GameResult.Say("部曲编制已满", ResultType.BAD);
        return hasRoom;
    }

    static Node Lock() => new Well
    {
        new Picture(GuanJie.五品.IconSprite(), 220, 220) { Grey = true, AlignSelf = Align.Center },
        new Text("官至五品，方可以兵器募兵", 44, Theme.Faded) { Align = Align.Center },
    }.Grown().With(well => well.Justify = Align.Center);

    void Unmark() => _WuQi?.f_selected = false;
}

/// <summary>One of the arms that can be raised for money.</summary>
public sealed class MuBingBingZhongOption : Card
{
    public MuBingBingZhongOption(BingZhongType arm, MuBingWindow window) : base(() => window.SelectBingZhong(arm))
    {
        AccessibleName = $"{arm}";
        Body.Add(
            new Picture(M_G_BingZhong.Basic(arm)!.IconSprite(), 210, 230) { AlignSelf = Align.Center },
            new Text($"{arm}", Theme.Large) { Face = FontFace.Brush, Align = Align.Center });
        SetQuietly(window.IsCurrentBingZhong(arm));
    }
}
