namespace Fenggu.Game;

/// <summary>A switch with a tick and a caption.</summary>
public sealed class CheckBox : Toggle
{
    const float Side = 56;

    public CheckBox(string caption, bool isOn = false, Action<bool>? changed = null) : base(changed)
    {
        Caption = caption;
        Skin = Skins.Glimmer;
        Height = 72;
        Padding = (Side + 26, 0, 12, 0);
        Label.Align = Align.Start;
        SetQuietly(isOn);
    }

    protected override void DrawOverChildren(ICanvas canvas)
    {
        var box = new Rect(8, (Size.Y - Side) / 2, Side, Side);
        Skins.Light.Normal.Draw(canvas, box);
        if (IsOn) canvas.DrawPicture(Art.Check, box.Inset(4), new(Tint: Theme.Vermilion));
    }
}
