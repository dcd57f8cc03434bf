namespace Fenggu.Game;

/// <summary>One of the three choices of a stance, with what its present setting does.</summary>
sealed class StanceSlider : Well
{
    readonly (string Name, string Effect)[] settings;
    readonly Slider slider;
    readonly Text chosen = new("", 52, Theme.Oxblood) { Face = FontFace.Brush, Wrap = false }, effect = new("", Theme.Small, Theme.Faded);

    public StanceSlider(string name, params (string Name, string Effect)[] settings) : base(gap: 4)
    {
        this.settings = settings;
        slider = new Slider(0, settings.Length - 1, step: 1, _ => Change()) { AccessibleName = name };
        Add(new HBox { new Text(name, Theme.Body, Theme.Faded).Grown(), chosen }, slider, effect);
    }

    public int Value
    {
        get => (int)slider.Value;
        set
        {
            slider.SetQuietly(value);
            Describe();
        }
    }

    void Change()
    {
        SE.Click.Play();
        Describe();
    }

    void Describe() => (chosen.Value, effect.Value) = settings[Value];
}
