namespace Fenggu.Game;

/// <summary>The name board of a yard in the painting of the mansion. The whole yard behind it takes the click.</summary>
public class YardSign : Button
{
    static readonly Color Locked = Color.Bytes(200, 200, 200);
    readonly Stack IconBack = new() { Height = 72, Padding = (30, 0), Anchor = Anchor.Bottom };
    readonly Text SheShiName = new("", 38) { Align = Align.Center, VerticalAlign = Align.Center, Wrap = false };

    public YardSign(string yard, Action? clicked = null) : base(clicked)
    {
        Width = 270;
        Height = 320;
        AccessibleName = yard;
        Silent = true;
        Add(IconBack).Add(SheShiName, RedPoint);
        this.At(MansionArt.Signs[yard], Anchor.Bottom);
        HoverChanged = Light;
        Show(yard, isOpen: true);
    }

    public AlertDot RedPoint { get; } = new() { Active = false };

    /// <summary>What the bar under the painting says while the pointer is over the yard.</summary>
    public string Hint { get; set; } = "";

    public bool IsPointedAt { get; private set; }

    protected void Show(string caption, bool isOpen)
    {
        SheShiName.Value = caption;
        SheShiName.Color = isOpen ? Color.White : Locked;
        IconBack.Background =
            Art.Tinted(Art.Ground(IsPointedAt ? "Red" : "Dark", "normal"), isOpen ? Color.White : Color.Bytes(128, 128, 128));
        IconBack.Opacity = isOpen || IsPointedAt ? 1 : 0.8f;
    }

    protected virtual void KeepUp() => Show(AccessibleName!, isOpen: true);

    protected override void OnStart()
    {
        GameTutor.RegisterListener(AccessibleName!, IconBack);
        KeepUp();
        Watch(KeepUp);
    }

    void Light(bool isOver) => IsPointedAt = isOver;
}
