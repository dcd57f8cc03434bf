namespace Fenggu.Game;

/// <summary>A person's half-length picture over a plate with his name, office and marks: the left side of his pages.</summary>
public sealed class PersonBanner : VBox
{
    public const float Breadth = 660;
    static readonly Color Demerit = Color.Bytes(255, 127, 127);

    readonly PortraitFrame TouXiang = new(Breadth) { Height = null, Grow = 1 };
    readonly Text NameLabel = Line(80, Theme.Cream).With(name => name.Face = FontFace.Brush);
    readonly Text GuanWeiLabel = Line(38, Theme.Gold);
    readonly Text RareText = new("", 64) { Face = FontFace.Brush, Align = Align.Center, VerticalAlign = Align.Center, Wrap = false };
    readonly Stack RareImg = new Stack().Sized(96, 96).Anchored(Anchor.TopLeft, 30, 30);
    readonly Picture gradeSeal = new Picture(null, 128, 128).Anchored(Anchor.BottomLeft, 24, -24);
    readonly HBox marks = new(36) { Justify = Align.Center, Height = 50 };

    public PersonBanner() : base(gap: 12)
    {
        Width = Breadth;
        RareImg.Add(RareText);
        TouXiang.Add(RareImg, gradeSeal);
        Add(TouXiang, new Lacquer(4) { NameLabel, GuanWeiLabel, marks }.Padded((30, 22)));
    }

    public void Show(M_S_WuJiang person)
    {
        ShowName(person);
        var office = person.f_isdead && !person.IsPlayer() ? "已故" : person.OfficeText();
        TouXiang.Path = person.BanShen();
        GuanWeiLabel.Value = $"【 {office} 】";
        RareImg.Active = person.ShownRank() != null;
        RareText.Value = $"{person.f_rare}";
        RareImg.Background = new Surface(person.f_rare.LightColor(), 48, Theme.Ink, 3);
        if (!person.HoldsGrade()) return;
        gradeSeal.Path = person.f_guanjie.IconSprite();
        marks.DestroyChildren();
        marks.Add(
            GongGuoSprite.Row("功", person.f_gong, person.f_gong_max, Theme.Gold),
            GongGuoSprite.Row("过", person.f_guo, person.f_guo_max, Demerit));
    }

    public void ShowChild(M_S_WuJiang child)
    {
        ShowName(child);
        TouXiang.Path = JiaZu.ChildPicture(child);
        RareImg.Active = false;
    }

    static Text Line(float size, Color color) =>
        new("", size, color) { Align = Align.Center, Wrap = false, ShrinkToFit = true, LineSpacing = 1.3f };

    static Picture Ornament() => new(Art.Diamond, 24, 24) { Tint = Theme.Gold.WithAlpha(0.6f) };

    void ShowName(M_S_WuJiang person)
    {
        NameLabel.Value = person.FullName() + (person.f_zi == "" ? "" : $"<size={Theme.Large}>  字 {person.f_zi}</size>");
        gradeSeal.Path = null;
        marks.DestroyChildren();
        marks.Add(Ornament(), Ornament(), Ornament());
    }
}
