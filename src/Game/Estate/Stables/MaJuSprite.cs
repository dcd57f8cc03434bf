namespace Fenggu.Game;

/// <summary>马驹: a foal in the paddock, as large as it is old. It capers under the pointer; a grown one is led out by a click.</summary>
public sealed class MaJuSprite : Button
{
    const float Newborn = 140, Growth = 110;
    readonly M_S_MaShe foal;
    readonly Action changed;

    public MaJuSprite(M_S_MaShe foal, Vector2 hooves, Action changed)
    {
        this.foal = foal;
        this.changed = changed;
        var side = Newborn + Growth * Math.Min(foal.Age(), foal.f_maxday) / foal.f_maxday;
        var figure = new Picture(FigurePicture.Foal.Path, side, side) { Tint = Coat(foal), FlipX = (int)hooves.X % 2 == 0 };
        var label = IsGrown ? new Chip("已成熟", Theme.Jade) { new AlertDot() } : new Chip($"天数 {foal.Age()}/{foal.f_maxday}", Theme.Ebony);
        Add(new VBox { Align = Align.Center, Children = { figure, label } });
        Clicked = OnClick;
        HoverChanged = isOver => figure.Path = (FigurePicture.Foal with { Pose = isOver ? RidingPose.Stride1 : RidingPose.Rest }).Path;
        this.At(hooves + new Vector2(0, label.Height!.Value), Anchor.Bottom);
    }

    public bool IsGrown => foal.IsGrown();

    /// <summary>At full strength the colour would drown the painting.</summary>
    public static Color Coat(M_S_MaShe foal) => Color.Lerp(foal.f_type.GetColor(), Theme.Gold, 0.2f);

    public void OnClick()
    {
        if (IsGrown)
        {
            var horse = Stable.Collect(foal);
            Windfall.Show(horse, isFine: horse.f_baowu.f_rare >= Rare.珍品);
            changed();
        }
        else GameWindow.ShowMaJuWindow().With(window => window.WhenReleased = changed).Init(foal);
    }
}
