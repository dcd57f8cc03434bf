namespace Fenggu.Game;

/// <summary>One direction: its backers in a ring around its sign, and what it does to the year's growth.</summary>
public sealed class FangZhenButton : Button
{
    const float RingRadius = 165, FaceSize = 100, SmallestFace = 64;

    readonly M_S_FangZhen offer;

    public FangZhenButton(M_S_FangZhen offer)
    {
        this.offer = offer;
        AccessibleName = $"{FangZhen}";
        Clicked = OnClick;
        Skin = Skins.Card;
        Width = 530;
        Padding = (36, 32);
        Opacity = offer.f_can_select ? 1 : 0.55f;
        Add(new VBox(16)
        {
            new Text($"{FangZhen}", 76, Theme.Oxblood) { Face = FontFace.Brush, Align = Align.Center, LetterSpacing = 8 },
            Ring().Aligned(Align.Center),
            new Text(offer.f_can_select ? $"{offer.f_zanchengzhe.Count}人赞成" : "四邻无城可攻", color: Theme.Azure) { Align = Align.Center },
            new Spacer(),
            Effects(FangZhen),
            GameButton.Small("定此方针", OnClick, Skins.Red).With(button => button.Enabled = offer.f_can_select),
        });
    }

    public FangZhen FangZhen => offer.f_fangzhen;

    M_S_City City => offer.f_city;

    public static Well Effects(FangZhen direction) => new(6)
    {
        Effect("钱粮、繁荣", direction.CivilFactor()),
        Effect("城防、兵员", direction.MilitaryFactor()),
        new Field("岁末", new Text(direction switch { FangZhen.攻城略地 => "出兵攻城", FangZhen.领土守备 => "据城迎敌", _ => "休养生息" })
        {
            Align = Align.End, Color = direction.IsAtWar() ? Theme.Vermilion : Theme.Ink,
        }),
    };

    public void OnClick()
    {
        if (FangZhen != FangZhen.攻城略地) AskToConfirm();
        else if (YearsDirection.Targets(City) is not [_, ..] targets || !offer.f_can_select)
            GameResult.Say($"{City.ShowName()}当前周边没有可以攻打的城市");
        // A target that was picked and not confirmed may have been attacked from another city since.
        else if (targets.Contains(offer.f_target!)) AskToConfirm();
        else GameWindow.ShowGongDaMuBiaoWindow().init(City, targets.ConvertAll(city => city.f_name), selectGongDaCity);
    }

    public void selectGongDaCity(string cityname)
    {
        offer.f_target = M_S_City.GetEntity(cityname);
        DB.Save();
        AskToConfirm();
    }

    public static void ZhiDingFinish() => ZhengTingManager.ShowZhengTingMianPage().FangZhenReport();

    static Field Effect(string label, float factor) => new(label, new Text($"{Mathf.RoundToInt(factor * 100 - 100):+0'%';-0'%';如常}")
    {
        Align = Align.End, Color = factor > 1 ? Theme.Jade : factor < 1 ? Theme.Vermilion : Theme.Ink,
    });

    void AskToConfirm() => GameWindow.ShowFangZhenWindow().Init(City, FangZhen, ZhiDingFinish);

    Stack Ring()
    {
        var sign = FangZhen switch
        {
            FangZhen.充实内政 => "农垦",
            FangZhen.充实军备 => "步兵",
            FangZhen.攻城略地 => "攻城",
            FangZhen.领土守备 => "守关",
            _ => "韵律",
        };
        var ring = new Stack().Sized(2 * RingRadius + FaceSize, 2 * RingRadius + FaceSize);
        ring.Add(new Stack { Margin = FaceSize / 2, Background = new Surface(Theme.Ochre.WithAlpha(0.1f), RingRadius, Theme.Ochre, 3) });
        ring.Add(new Picture(M_G_Attribute.Require(sign).IconSprite(), 190, 190) { Anchor = Anchor.Center });
        var face = Math.Clamp(MathF.Tau * RingRadius / Math.Max(1, offer.f_zanchengzhe.Count), SmallestFace, FaceSize);
        foreach (var (index, backer) in offer.f_zanchengzhe.Index())
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * index / offer.f_zanchengzhe.Count);
            ring.Add(new PortraitFrame(face, path: backer.TouXiang()).Anchored(Anchor.Center, -sin * RingRadius, -cos * RingRadius));
        }
        return ring;
    }
}
