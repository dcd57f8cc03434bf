namespace Fenggu.Game;

/// <summary>One building slot with its policy. A governor may order it to be built here; the order itself is his caller's.</summary>
public sealed class CityJianZhuWindow : Window
{
    readonly Field GuimoLabel = new("规模"), StatusLabel = new("状态"), type = new("类别");
    readonly Field CostLabel = new("资金") { Active = false };
    readonly Picture picture = new(null, 200, 200), edict = new(null, 150, 150);
    readonly Stars DescLabel = new(size: 44);
    readonly Text ZhengCeTitle = new("", Theme.Large) { Face = FontFace.Brush }, ZhengCeDesc = new();
    readonly VBox ZhengCeTiaoJians = new(4);
    readonly CityRenShiSprite DanDangTouXiang = new(170, 200) { ShowsName = false };
    readonly Text DanDangName = new("", color: Theme.Faded), JinDuLabel = new("", color: Theme.Faded);
    readonly ProgressBar JinDuBar = new() { Height = 20 };
    readonly Section progress = new("工程") { Active = false };
    Action? _BuildAction;
    M_S_CityJianZhu? _CityJianZhu;

    public CityJianZhuWindow() : base(Medium)
    {
        progress.Add(new HBox(36) { DanDangTouXiang, new VBox(14) { DanDangName, JinDuLabel, JinDuBar }.Grown() });
        var policy = new VBox(4) { ZhengCeTitle, ZhengCeDesc };
        var facts = new Grid(2, 16) { type, GuimoLabel, new Field("等级", DescLabel), StatusLabel, CostLabel };
        Body.Add(
            new Well { new HBox(48) { picture, facts.Grown() } },
            new Section("政策") { new HBox(28) { edict, policy.Grown(), Conditions() } },
            progress);
    }

    M_S_City City => M_S_City.Require(_CityJianZhu!.f_cityname);

    public void Init(M_S_CityJianZhu cityJianZhu, Action buildAction)
    {
        _BuildAction = buildAction;
        Init(cityJianZhu, isTaiShou: true);
    }

    public void Init(M_S_CityJianZhu slot, bool isTaiShou = false)
    {
        _CityJianZhu = slot;
        var kind = slot.f_jianzhu;
        Title = kind.f_showname;
        GuimoLabel.Value = $"{slot.f_guimo}";
        StatusLabel.Value = $"{slot.f_status}";
        type.Value = $"{kind.f_type}";
        picture.Path = kind.IconSprite();
        edict.Path = kind.PolicySprite();
        DescLabel.Lit = int.Parse(kind.f_desc) + 1;
        ShowPolicy(kind, slot.f_cityname);
        if (slot.f_status == BuildStatus.修建中) ShowProgress(slot);
        else if (slot.f_status == BuildStatus.未修建 && isTaiShou) OfferBuilding(slot);
    }

    public void Build()
    {
        if (_CityJianZhu!.f_guimo > City.f_guimo) GameResult.Say("城市规模不足", ResultType.BAD);
        else if (City.f_zijin < ZhengCe.XiuJianZiJin(_CityJianZhu)) GameResult.Say("城市资金不足", ResultType.BAD);
        else
        {
            _BuildAction?.Invoke();
            Close();
        }
    }

    Well Conditions() => new Well(4) { new Text("生效条件", Theme.Small, Theme.Faded), ZhengCeTiaoJians }.Sized(width: 560);

    void ShowPolicy(M_G_CityJianZhu kind, string city)
    {
        ZhengCeTitle.Value = kind.f_zhengce_showname;
        ZhengCeTitle.Color = kind.f_zhengce_rare.NameColor();
        ZhengCeDesc.Value = kind.f_zhengce_desc;
        ZhengCeTiaoJians.DestroyChildren();
        foreach (var need in M_G_ZhengCe.FindEntities(need => need.f_name == kind.f_zhengce))
            ZhengCeTiaoJians.Add(new Text(ZhengCe.GetString(need, city)));
    }

    void ShowProgress(M_S_CityJianZhu slot)
    {
        var leader = Construction.Leader(slot);
        progress.Active = true;
        JinDuBar.Value = slot.f_buildpercent / 100f;
        JinDuLabel.Value = $"进度：<color=#000000>{slot.f_buildpercent}%</color>";
        DanDangName.Value = $"担当：<color=#000000>{leader?.FullName() ?? "—"}</color>";
        DanDangTouXiang.init(leader);
        foreach (var link in new Node[] { DanDangTouXiang, DanDangName })
        {
            link.Clicked = () => ShowBuilder(slot, leader!);
            link.IgnoresPointer = leader == null || CityPage.instance == null;
        }
    }

    /// <summary>Outside a lookup pages lie beneath windows, so this one makes way and opens again on the way back.</summary>
    void ShowBuilder(M_S_CityJianZhu slot, M_S_WuJiang leader)
    {
        if (!Lookup.IsOpen) Close();
        CityPage.ShowPerson(leader, afterReturn: () => GameWindow.ShowCityJianZhuWindow().Init(slot));
    }

    void OfferBuilding(M_S_CityJianZhu slot)
    {
        CostLabel.Active = true;
        CostLabel.ShowCost(ZhengCe.XiuJianZiJin(slot), City.f_zijin);
        Buttons.Add(("修建", Build), ("取消", Close));
    }
}
