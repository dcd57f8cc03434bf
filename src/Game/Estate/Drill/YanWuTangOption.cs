namespace Fenggu.Game;

/// <summary>A place in the drill hall: its guest with his two ratings and his formations, those new to the player in green.</summary>
public sealed class YanWuTangOption : Button
{
    public YanWuTangOption(M_S_WuJiang? guest, bool isBuilt, Action clicked) : base(clicked)
    {
        Skin = Skins.Card;
        Padding = 24;
        Grow = 1;
        Enabled = isBuilt;
        Add(guest == null ? Vacancy(isBuilt) : Sheet(guest));
    }

    static VBox Vacancy(bool isBuilt) => new(16)
    {
        Justify = Align.Center, Opacity = isBuilt ? 1 : 0.6f,
        Children =
        {
            new Picture(M_G_BingZhong.Basic(BingZhongType.步兵)!.IconSprite(), height: 280) { Grey = true, Opacity = isBuilt ? 0.55f : 0.2f },
            new Text(isBuilt ? "邀请同僚" : "扩建后可用", 48, Theme.Faded) { Face = FontFace.Brush, Align = Align.Center },
        },
    };

    static VBox Sheet(M_S_WuJiang guest)
    {
        int Total(MissionAttr kind) => guest.GetNengLi().Get(kind.RatingColumn()).total;
        var formations = guest.KnownFormations().Select(formation =>
            Research.HasZhenXing(ZhuJue.I, formation) ? formation.f_showname : $"<color=#009A10>{formation.f_showname}</color>");
        var name = new Text(guest.FullName(), 52) { Face = FontFace.Brush, Grow = 1 };
        return new(6)
        {
            new PortraitFrame(380, 540, guest.BanShen()) { AlignSelf = Align.Center },
            new HBox { name, new Text($"{guest.f_rare}", 44, guest.f_rare.NameColor()) },
            new Text($"军事：{Total(MissionAttr.军事)}　武艺：{Total(MissionAttr.武艺)}", 36) { Wrap = false, ShrinkToFit = true },
            new Divider(),
            new Text(formations.Join("·"), Theme.Small, Theme.Faded) { Grow = 1, ShrinkToFit = true },
        };
    }
}
