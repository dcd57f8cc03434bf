namespace Fenggu.Game;

/// <summary>A sub-ability after a reading; its gain runs up.</summary>
public sealed class ShuZhaiDuShuResult : Stack
{
    readonly StatBar bar;
    readonly int before, gain;

    public ShuZhaiDuShuResult(string name, int value, int gain)
    {
        before = value - gain;
        this.gain = gain;
        bar = Add(new StatBar(name, before, color: gain > 0 ? Color.Bytes(36, 188, 5) : Theme.Faded) { Figure = { MinWidth = 230 } });
    }

    protected override void OnStart()
    {
        if (gain > 0) Animate(before, before + gain, GrowthPlate.Seconds, now => Show(Mathf.RoundToInt(now)));
    }

    void Show(int value) => bar.Show(value, figure: GrowthPlate.Rise(before, value, "#009319"));
}
