namespace Fenggu.Game;

/// <summary>配置: one kind of troops in a recruiting plan: how many there are, and a slider for how many are to be added.</summary>
public sealed class PeiZhiInfo : HBox
{
    readonly Slider slider;
    readonly Text value = Line("");

    /// <param name="asked">The player wants so many more; the window decides what he gets.</param>
    public PeiZhiInfo(string caption, BingZhongType type, int present, int room, Action<PeiZhiInfo, int> asked) : base(gap: 20)
    {
        currentQty = present;
        Height = 104;
        slider = new Slider(0, room, step: 1, wanted => asked(this, (int)wanted)) { Grow = 1 };
        Add(new Picture(type.GetTypeIcon(), 72, 72), new Node { Line(caption) }.Sized(260, 104), new Node { value }.Sized(380, 104));
        Add(GameButton.Small("最小", () => asked(this, 0)), slider, GameButton.Small("最大", () => asked(this, room)));
    }

    public int currentQty { get; }

    /// <summary>Below 0 while an old plan wants fewer than there are.</summary>
    public int addQty
    {
        get;
        set
        {
            field = value;
            slider.SetQuietly(value);
            this.value.Value = value > 0 ? $"{currentQty} <size=36><b>>></b></size> {qiwangQty}" : $"{currentQty}";
        }
    }

    /// <summary>期望: the planned number.</summary>
    public int qiwangQty => currentQty + addQty;

    static Text Line(string words) => new(words) { Anchor = Anchor.Left, Pivot = Anchor.Left, Wrap = false };
}
