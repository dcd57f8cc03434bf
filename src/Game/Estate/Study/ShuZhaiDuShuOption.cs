namespace Fenggu.Game;

/// <summary>A choice in a volume. The one that the teacher recommends bears his face.</summary>
public sealed class ShuZhaiDuShuOption : Button
{
    const float PictureSize = 140;

    public ShuZhaiDuShuOption(M_G_Attribute subject, M_S_WuJiang? teacher, Action clicked)
        : this(subject.f_showname, Theme.Ink, Emblem(subject, teacher), clicked)
    {
        if (teacher != null) Add(new Seal("荐", 64).Anchored(Anchor.TopRight, 14, -14));
    }

    ShuZhaiDuShuOption(string caption, Color color, Node picture, Action clicked) : base(clicked)
    {
        ReadsOn = true;
        Skin = Skins.Card;
        Width = 250;
        Height = 260;
        AccessibleName = caption;
        Background = new Surface(Theme.Paper, 12);
        var label = new Text(caption, 46, color) { Face = FontFace.Brush, Align = Align.Center };
        Add(new VBox(6) { Justify = Align.Center, Children = { picture.Aligned(Align.Center), label } });
    }

    public static ShuZhaiDuShuOption skip(Action clicked) => new("跳过", Color.Bytes(147, 0, 0),
        new Picture(Art.Arrow, PictureSize, PictureSize) { Tint = Theme.Faded, Rotation = 90, Scale = 0.5f }, clicked);

    static Node Emblem(M_G_Attribute subject, M_S_WuJiang? teacher) => teacher == null
        ? new Picture(subject.IconSprite(), PictureSize, PictureSize)
        : new PortraitFrame(PictureSize, path: teacher.TouXiang());
}
