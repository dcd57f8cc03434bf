namespace Fenggu.Game;

/// <summary>晋升: the seal of the player's new grade, his salary and post, and what the grade opens to him.</summary>
public sealed class HuiYiJinSheng(Action then) : Honour("晋升", "谢恩", 1800, then)
{
    const string Opened = "64B7FF";

    /// <summary>The powers that come with a grade.</summary>
    public static string[] Functions(GuanJie grade) => grade switch
    {
        GuanJie.八品 => ["比武", "调动"],
        GuanJie.七品 => ["缉捕", "募兵"],
        GuanJie.六品 => ["劫营"],
        GuanJie.四品 => ["强盗"],
        _ => [],
    };

    public static IEnumerable<string> Buildings(GuanJie grade) =>
        MeritReview.FacilitiesOpenedAt(grade).Select(opened => opened.Facility.f_showname);

    public void Show()
    {
        var player = ZhuJue.I;
        var grade = M_G_GuanJie.Of(player.f_guanjie);
        var former = player.f_guanjie > GuanJie.九品 ? M_G_GuanJie.Of(player.f_guanjie - 1) : null;
        var seals = new HBox(40) { Justify = Align.Center };
        if (former != null) seals.Add(Grade(former, 170), new Picture(Art.Arrow, 64, 64) { Tint = Theme.Vermilion, Rotation = 90 });
        seals.Add(Stamped(Grade(grade, 250)));

        var post = new Text($"官拜 {player.f_guanzhi.Colored(Theme.Vermilion)}", 68) { Face = FontFace.Brush, Align = Align.Center };
        var lines = Functions(player.f_guanjie).Select(function => "功能解锁" + function.BanKuoHao(Opened))
            .Concat(Buildings(player.f_guanjie).Select(building => $"府邸建筑{building.BanKuoHao(Opened)}解锁"))
            .DefaultIfEmpty("位望日隆，巡城与内府所得随之增厚。");
        var unlocks = new Lacquer(2) { lines.Select(line => new Text(line, 38, Theme.Cream) { Align = Align.Center }) };
        Body.Add(new HBox(56) { Glory(player, 640), new VBox(20) { seals, post, unlocks }.Grown() });
    }

    static VBox Grade(M_G_GuanJie grade, float size) => new VBox
    {
        new Picture(grade.f_guanjie.IconSprite(), size, size),
        new Text($"{grade.f_guanjie}", size / 4, Theme.Oxblood) { Face = FontFace.Brush, Wrap = false, LineSpacing = 1.2f },
        new Text($"俸禄 {grade.f_fenglu}", 36, Theme.Faded) { Wrap = false },
    }.With(column => column.Align = Align.Center);

    static Node Stamped(Node seal)
    {
        seal.Scale = 1.8f;
        seal.ScaleTo(1, 0.35f);
        return seal;
    }
}
