namespace Fenggu.Game;

/// <summary>A role's card. A locked one can be chosen too: the next page offers to unlock it.</summary>
public sealed class JueSeOption : Button
{
    readonly M_G_ZhuJue _JueSe;

    public JueSeOption(M_G_ZhuJue juese)
    {
        _JueSe = juese;
        AccessibleName = juese.f_showname;
        Skin = Skins.Card;
        Clicked = OnClick;
        Silent = true;
        Padding = 20;
        var picture = new PortraitFrame(360, 470, M_G_ZhuJueTouXiangs.GetEntity(juese.f_touxiang)?.BanShen());
        if (!juese.f_isunlock) picture.Add(new Chip($"未解锁 · {juese.f_cost}历练", Theme.Ebony).Anchored(Anchor.Bottom, y: -20));
        var specialties = new[] { juese.f_techang1, juese.f_techang2 }.OfType<M_G_TeChang>()
            .Select(specialty => new Chip(specialty.f_showname, TeChangSprite.GetColor(specialty.f_rare)) { Padding = (16, 0) });
        var words = new VBox(10)
        {
            new Text(juese.f_showname, 64) { Face = FontFace.Brush, LineSpacing = 1.25f },
            new Text(string.Join(" · ", juese.f_xingges), Theme.Small, Theme.Vermilion),
            new Divider(),
            new Text(juese.f_desc, Theme.Small) { Grow = 1 },
            new HBox(8) { specialties },
        };
        Add(new HBox(22) { Align = Align.Stretch, Children = { picture, words.Grown() } });
    }

    public void OnClick()
    {
        StartGameInfo.Info.jueSe = _JueSe;
        TestStart.ShowNewGamePage();
    }
}
