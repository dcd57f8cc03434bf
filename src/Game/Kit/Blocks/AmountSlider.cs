namespace Fenggu.Game;

/// <summary>A whole number chosen with a slider, a step down, a step up and "the most"; the arrow keys step too.</summary>
public sealed class AmountSlider : HBox
{
    readonly Slider slider;

    public AmountSlider(int min, int max, Action<int>? changed = null) : base(gap: 20)
    {
        Changed = changed;
        slider = new Slider(min, max, step: 1, _ => Slide()) { Grow = 1 };
        Add(
            IconButton.Left("减少", () => Value -= Stride, 68).With(less => less.Shortcut = Key.Left),
            slider,
            IconButton.Right("增加", () => Value += Stride, 68).With(more => more.Shortcut = Key.Right),
            GameButton.Small("最大", () => Value = Math.Min(Most, (int)slider.Max)));
    }

    public Action<int>? Changed { get; set; }

    /// <summary>What the player can pay for, where the range may go beyond that.</summary>
    public int Most { get; set; } = int.MaxValue;

    /// <summary>How far a step goes.</summary>
    public int Stride { get; init; } = 1;

    /// <summary>The slider clicks as it is moved.</summary>
    public bool Ticks { get; init; }

    public int Value
    {
        get => Mathf.RoundToInt(slider.Value);
        set
        {
            var before = Value;
            slider.SetQuietly(value);
            if (Value != before) Changed?.Invoke(Value);
        }
    }

    public void SetRange(int min, int max) => slider.SetRange(min, max);

    void Slide()
    {
        if (Ticks) SE.Click.Play();
        Changed?.Invoke(Value);
    }
}
