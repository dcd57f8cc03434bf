namespace Fenggu.Game;

/// <summary>A scenario's card: its year, the situation and the leading faces.</summary>
public sealed class JuBenOption : Button
{
    readonly M_JB_JuBen _JuBen;

    public JuBenOption(M_JB_JuBen juBen)
    {
        _JuBen = juBen;
        AccessibleName = juBen.f_showname;
        Skin = Skins.Card;
        Clicked = OnClick;
        Silent = juBen.f_isunlock;
        Height = 1170;
        Padding = 20;
        var faces = juBen.f_faces.Select(name => M_G_WuJiang.Require(name)).ToList();
        var year = new Text($"{juBen.f_nianfen}年", 44, Theme.Vermilion) { Align = Align.Center, LineSpacing = 1.2f };
        var name = new Text(juBen.f_showname, 80) { Face = FontFace.Brush, Align = Align.Center, LineSpacing = 1.2f };
        var situation = new Text(juBen.f_desc, Theme.Small) { Grow = 1, Margin = (8, 4), LineSpacing = 1.42f };
        var heads = new HBox(12) { Justify = Align.Center, Children = { faces.Skip(1).Select(Head) } };
        Add(new VBox(8) { Cover(faces.FirstOrDefault()), year, name, new Divider(), situation, heads });
    }

    public void OnClick()
    {
        if (!_JuBen.f_isunlock)
        {
            GameResult.Say("敬请期待");
            return;
        }
        DS.setEvent(DS_Event.bz_xuanzejuben);
        StartGameInfo.Info.juBen = _JuBen;
        TestStart.ShowJueSePage();
    }

    PortraitFrame Cover(M_G_WuJiang? leader)
    {
        var cover = new PortraitFrame(420, 520, leader?.BanShen(_JuBen)) { AlignSelf = Align.Center };
        cover.Picture.Grey = !_JuBen.f_isunlock;
        if (_JuBen.f_is_huanxiang) cover.Add(new Seal("幻想", 116).Anchored(Anchor.TopLeft, 22, 22));
        if (!_JuBen.f_isunlock) cover.Add(new Chip("未开放", Theme.Ebony).Anchored(Anchor.Bottom, y: -22));
        return cover;
    }

    NamedHead Head(M_G_WuJiang person) => new(person.FullName(), person.TouXiang(_JuBen));
}
