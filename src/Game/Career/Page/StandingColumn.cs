namespace Fenggu.Game;

/// <summary>Where the player stands: whom he serves, on which of the nine rungs, and how his year is going.</summary>
sealed class StandingColumn : VBox
{
    readonly PortraitFrame lord = new(290, 348);
    readonly NameLink ShiLi = new(), SuoShu = new();
    readonly Field identity = new("身份"), post = new("官职");
    readonly Section ladder = new("官阶", 10) { Grow = 1 };
    readonly VBox rungs = new(12);
    readonly ContributionPanel contribution = new();

    public StandingColumn() : base(gap: 18)
    {
        Width = 800;
        ladder.Add(rungs);
        var service = new VBox(12) { new Field("势力", ShiLi), new Field("所属", SuoShu), identity, post };
        Add(new HBox(36) { lord, service.Grown() }, ladder, contribution);
    }

    public void Show(M_S_WuJiang player)
    {
        lord.Path = ZhuJue.ShiLi?.GetJunZhu()?.BanShen();
        ShiLi.Show(ZhuJue.ShiLi);
        SuoShu.Show(ZhuJue.City);
        identity.Value = $"{player.f_shenfen}";
        post.Value = player.IsRuler() || player.f_guanzhi == "" ? "—" : player.f_guanzhi;
        ladder.Heading.Value = player.IsRuler() ? "基业" : "官阶";
        rungs.DestroyChildren();
        if (player.IsRuler()) ShowRealm(ZhuJue.ShiLi!);
        else ShowGrade(player);
        contribution.Show(player);
    }

    static Picture Rung(GuanJie grade, GuanJie held)
    {
        var size = grade == held ? 136 : 76;
        return new(grade.IconSprite(), size, size) { Grey = grade > held, Opacity = grade > held ? 0.45f : 1 };
    }

    static string Outlook(M_S_WuJiang player) =>
        player.IsOnLastWarning() && player.f_niangongxian < M_G_GuanJie.Of(player.f_guanjie).f_mubiao
            ? "今年若再不达标，便要革职发配！".Colored(Theme.Vermilion)
        : player.f_guanjie >= GuanJie.一品 ? "位极人臣，无可复加。"
        : $"再立{Math.Max(1, player.f_gong_max - player.f_gong).ChnNumber()}功，可升{player.f_guanjie + 1}。";

    static string Prospects(GuanJie next)
    {
        var opened = HuiYiJinSheng.Functions(next).Select(CardOf).Concat(HuiYiJinSheng.Buildings(next)).Join("、");
        return next > GuanJie.一品 || opened == "" ? "" : $"{next}可得：{opened}";
    }

    /// <summary>The ceremony has names of its own for two duties.</summary>
    static string CardOf(string function) => function switch { "缉捕" => WuGuanManager._通缉, "强盗" => WuGuanManager._剿匪, _ => function };

    void ShowGrade(M_S_WuJiang player) => rungs.Add(
        new HBox(6) { Enum.GetValues<GuanJie>().Where(grade => grade != GuanJie.无).Select(grade => Rung(grade, player.f_guanjie)) }
            .With(row => GameTutor.RegisterListener("官阶", row)),
        new HBox(48)
        {
            GongGuoSprite.Row("功", player.f_gong, player.f_gong_max, Theme.Jade),
            GongGuoSprite.Row("过", player.f_guo, player.f_guo_max, Theme.Vermilion),
            new Spacer(),
            new Text($"俸禄 {player.f_fenglu}", Theme.Small, Theme.Faded) { Wrap = false },
        }.With(row => GameTutor.RegisterListener("功过", row)),
        new Text(Outlook(player), 38),
        new Text(Prospects(player.f_guanjie + 1), Theme.Small, Theme.Faded) { Wrap = false, ShrinkToFit = true });

    void ShowRealm(M_S_ShiLi faction) => rungs.Add(new Well
    {
        new Field("城池", $"{faction.GetCities().Count} / {M_S_City.CountEntities}"),
        new Field("武将", faction.Officers().Count),
        new Field("兵力", faction.GetCities().Sum(city => city.Soldiers())),
    });
}
