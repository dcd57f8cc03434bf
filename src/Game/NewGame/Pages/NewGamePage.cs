namespace Fenggu.Game;

/// <summary>Makes the character: name, sex, portrait, ratings, profession and faction. Every choice goes into `StartGameInfo`.</summary>
[Help("出身")]
public sealed partial class NewGamePage : Page
{
    readonly StartGameInfo info = StartGameInfo.Info;
    readonly M_G_ZhuJue role = StartGameInfo.Info.jueSe!;
    readonly PointsTag points = new();
    readonly PortraitFrame TouXiang = new(PersonBanner.Breadth) { Height = null, Grow = 1 };
    readonly RatingBars ratings = new() { Grow = 1 };
    readonly Text TotalValue = new("", Theme.Body, Theme.Oxblood) { Wrap = false };
    readonly NameForm names;
    readonly FactionChoice faction;
    readonly GameButton NewGameButton, UnlockObj;

    public NewGamePage()
    {
        Title = "创建角色";
        info.sex = role.f_sex;
        info.zhiYe = role.f_default_zhiye;
        info.shiLi = Roles.DefaultFaction(info.juBen!);
        names = new(() => info.sex, sex => role.f_name == "汉室宗亲" ? XingMing.RandomName(sex, "刘", 0) : XingMing.RandomName(sex));
        faction = new(ShowShiLi);
        NewGameButton = LargeButton("踏入乱世", NewGame, Skins.Red);
        UnlockObj = LargeButton("", UnLock, Skins.Dark);
        NewGameButton.Shortcut = Key.Enter;
        UnlockObj.AccessibleName = "解锁";
        Header.Add(new Text($"{info.juBen!.f_nianfen}年 · {info.juBen.f_showname}", color: Theme.Faded) { Wrap = false }, points);
        Body.Add(new HBox(48) { Grow = 1, Align = Align.Stretch, Children = { Likeness(), Identity().Grown(), Prospects().Sized(760) } });

        foreach (var portrait in M_G_ZhuJueTouXiangs.All) portrait.f_is_select = portrait.f_name == role.f_touxiang;
        ShowSelectTouXiang();
        RandomNengLi();
        faction.SetShiLiButton(info.shiLi!);
    }

    public override void Refresh()
    {
        points.Refresh();
        NewGameButton.Active = role.f_isunlock;
        UnlockObj.Active = !role.f_isunlock;
        UnlockObj.Caption = $"解锁 · {$"{role.f_cost}".Colored(PointsTag.CostColor(role.f_cost))} 历练";
    }

    /// <summary>An Enter right after the click on the role was meant to confirm that card, not a character nobody has seen.</summary>
    protected override void OnWake()
    {
        base.OnWake();
        Stage.Current.Input.ComeUpUnasked();
    }

    protected override SE? BackSound => null;

    public override void Back() => TestStart.ShowJueSePage();

    public void RandomNengLi()
    {
        Roles.RollRatings(info);
        int[] rolled = [info.junshi, info.neizheng, info.moulue, info.wencai, info.wuyi];
        foreach (var kind in Enum.GetValues<MissionAttr>()) ratings.Show(kind, AbilityFigure.Plain(rolled[(int)kind]));
        TotalValue.Value = $"总和 {rolled.Sum()}";
    }

    /// <summary>The marked portrait, or the first of the chosen sex while the mark is on one of the other.</summary>
    public void ShowSelectTouXiang()
    {
        info.touXiang = TouXiangWindow.Current(info.sex);
        TouXiang.Path = info.touXiang.BanShen();
    }

    public void ChangeSex(Sex sex)
    {
        info.sex = sex;
        names.ChangeSex(sex);
        ShowSelectTouXiang();
    }

    public void ChangeTouXiang() => TestStart.ShowTouXiangWindow().Init(info.sex, ShowSelectTouXiang);

    public static void ShowDetailAttribute() => TestStart.ShowAttributeWindow().init();

    public void ShowShiLi()
    {
        SE.Page.Play();
        TestStart.ShowShiLiWindow().Init(faction.SetShiLiButton);
    }

    public void UnLock()
    {
        Roles.Unlock(role);
        Refresh();
    }

    /// <summary>The first life of an installation always has the guidance; later ones ask.</summary>
    public void NewGame()
    {
        if (names.Objection != null) GameResult.Say("这个名字不合礼数，请换一个。", ResultType.BAD);
        else if (DB.LoadKeyToInt(DBKey.DS人生剧) < 1) StartGame(true);
        else TestStart.ShowWindow(TutorConfirmNode());
    }

    public void StartGame(bool hasTutor)
    {
        DS.setEvent(DS_Event.bz_chuangjianjuese);
        DS.SendEvent(info.shiLi!.f_ds_event);
        DS.SendEvent(info.juBen!.f_ds_event);
        DS.setEvent(DS_Event.cishu_renshengju);
        DS.setEvent(info.sex == Sex.女 ? DS_Event.xingbie_girl : DS_Event.xingbie_boy);
        info.xing = names.XingInput.Value;
        info.ming = names.MingInput.Value;
        info.zi = names.ZiInput.Value;
        info.hasTutor = hasTutor;
        TestStart.StartNewGame();
    }
}
