namespace Fenggu.Game;

/// <summary>独立: who has followed the player and who has left him; then his banner goes up.</summary>
public sealed class DuLiResultWindow : Window
{
    /// <summary>In two rows; a larger following stands closer together, in three.</summary>
    const int FacesInTwoRows = 10, FacesShown = 21;

    DuLiInfos _info = null!;

    public DuLiResultWindow() : base(Wide)
    {
        Title = "人心向背";
        CanGoBack = false;
        Buttons.Add("起兵", next);
    }

    public void init(DuLiInfos duLiInfos)
    {
        _info = duLiInfos;
        Body.Add(new HBox(64) { Align = Align.Start, Children = { Camp(DuLiTaiDu.支持, Theme.Jade), Camp(DuLiTaiDu.反对, Theme.Vermilion) } });
    }

    public void next()
    {
        SE.OK2.Play();
        Title = "自立";
        Body.DestroyChildren();
        Body.Add(Proclamation());
        // Another button, so that no press too many puts the proclamation away.
        Buttons.DestroyChildren();
        Buttons.Add("确定", close);
        Stage.Current.Input.ComeUp();
    }

    public void close()
    {
        if (_info.Who(DuLiTaiDu.反对) is [var first, ..])
            GameResult.Say($"{first.FullName()}等反对者返回了{first.GetShiLi()?.GetJunZhu()?.FullName()}处");
        Close();
        TutorMethod.StartTutor(TutorType.君主);
    }

    Node Camp(DuLiTaiDu attitude, Color color)
    {
        var generals = _info.Who(attitude);
        var share = new StatBar(attitude == DuLiTaiDu.支持 ? "愿随左右" : "挂印而去", color: color);
        share.Show(generals.Count, _info.Infos.Count, $"{generals.Count}人");
        var size = generals.Count > FacesInTwoRows ? 108 : 170;
        var faces = generals.Take(FacesShown).Select(general => new PortraitFrame(size, path: general.TouXiang()));
        Node names = generals.Count == 0 ? new Text("并无一人") : new NameRoll(generals);
        return new Section($"{attitude}", gap: 24)
        {
            share,
            new WrapBox(16) { MinHeight = 356, Children = { faces } },
            new Well { new ScrollView { Height = 190, Children = { names } } },
        }.Grown();
    }

    static Node Proclamation()
    {
        var player = ZhuJue.I;
        var SuduXian = Honour.Rays(1100);
        var portrait = new Picture(player.BanShen(), 650, 780).Anchored(Anchor.Bottom);
        var words = new VBox(20)
        {
            new Text($"{Option.I.f_nian}年,", 96, Theme.Gold) { Face = FontFace.Brush },
            new Text($"{player.FullName()}于{Rising.Place.ShowName()}起兵，\n建立新的势力", 64, Theme.Cream) { Face = FontFace.Brush },
            new Text($"据有{string.Join("、", Domain.OfFaction().Select(city => city.ShowName()))}。\n自今日起，不再听命于人。", color: Theme.Gold),
        };
        var stage = new Stack { Background = Theme.Oxblood, Clip = true, Children = { SuduXian, portrait } }.Sized(760, 800);
        return new HBox(48)
        {
            Background = Art.DarkPanel, Padding = (36, 36, 72, 36),
            Children = { stage, words.Grown(), Banner.Of(ZhuJue.ShiLi!, 200) },
        };
    }
}
