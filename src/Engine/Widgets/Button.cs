namespace Fenggu.Engine;

/// <summary>Something to click: a caption on the default skin, or any children on none.</summary>
public class Button : Stack
{
    const float DisabledOpacity = 0.5f;

    Text? label;

    public Button(Action? clicked = null) => Clicked = clicked;

    public Button(string caption, Action? clicked = null) : this(clicked)
    {
        Caption = caption;
        Skin = Skin.Default;
        Padding = (40, 16);
    }

    /// <summary>Hears every click on a button before its own action: for the sound.</summary>
    public static Action<Button>? AnyClicked { get; set; }

    public Text Label => label ??= Add(new Text(color: CurrentSkin.TextColor) { Align = Align.Center, Wrap = false, ShrinkToFit = true });

    public string Caption { get => label?.Value ?? ""; set => Label.Value = value; }

    public Skin Skin
    {
        get;
        set
        {
            field = value;
            ApplySkin();
        }
    } = Skin.None;

    /// <summary>A key that clicks it.</summary>
    public Key Shortcut { get; set; }

    /// <summary>It leads on in something that is read, so the player may press its key once too often for what comes up next.</summary>
    public bool ReadsOn { get; set; }

    /// <summary>Not reported to <see cref="AnyClicked"/>.</summary>
    public bool Silent { get; set; }

    internal override bool TakesClicks => true;

    private protected virtual Skin CurrentSkin => Skin;

    private protected override float DrawnOpacity => Enabled || CurrentSkin.Disabled != null ? Opacity : Opacity * DisabledOpacity;

    protected override void Draw(ICanvas canvas)
    {
        var skin = CurrentSkin;
        var state = !IsUsable ? skin.Disabled : IsPressed ? skin.Pressed ?? skin.Hover : IsHovered ? skin.Hover : null;
        (state ?? skin.Normal).Draw(canvas, LocalBounds);
    }

    internal override void HandleClick(Vector2 point)
    {
        if (!Silent) Guard.Run(this, AnyClicked);
        Activate();
        base.HandleClick(point);
    }

    /// <summary>With Shift too: some keyboards have no digits without it.</summary>
    public bool IsShortcut(KeyPress press) => Shortcut != Key.None && press with { Shift = false } == new KeyPress(Shortcut);

    internal override bool HandleKey(KeyPress press)
    {
        if (!IsShortcut(press)) return base.HandleKey(press);
        HandleClick(Size / 2);
        return true;
    }

    internal bool AnswersTo(KeyPress press) => !press.Repeat && (press.Key == Shortcut || Binds(press.Key));

    private protected virtual void Activate() { }

    private protected override void OnPointerState() => Redraw();

    private protected void ApplySkin()
    {
        if (label != null && CurrentSkin.TextColor is { } color) label.Color = color;
        Redraw();
    }
}
