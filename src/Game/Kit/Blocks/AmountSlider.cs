namespace Fenggu.Game;

/// <summary>A whole number chosen with a slider, a step down, a step up and "all"; the arrow keys step too.</summary>
public sealed class AmountSlider : HBox
{
    readonly Slider slider;

    public AmountSlider(int min, int max, Action<int>? changed = null) : base(gap: 20)
    {
        Changed = changed;
        slider = new Slider(min, max, step: 1, _ => Changed?.Invoke(Value)) { Grow = 1 };
        Add(
            IconButton.Left("减少", () => Value--, 68).With(less => less.Shortcut = Key.Left),
            slider,
            IconButton.Right("增加", () => Value++, 68).With(more => more.Shortcut = Key.Right),
            GameButton.Small("最大", () => slider.Value = slider.Max));
    }

    public Action<int>? Changed { get; set; }

    public int Value { get => Mathf.RoundToInt(slider.Value); set => slider.Value = value; }

    public void SetRange(int min, int max) => slider.SetRange(min, max);
}
