namespace Fenggu.Game;

/// <summary>A duty that can be begun here and now: its emblem beside what it takes and brings.</summary>
public abstract class DutyWindow : Window
{
    readonly Text desc = new("", 44);

    protected DutyWindow(string title, string icon, int days) : base(1900)
    {
        Title = title;
        Terms.Add(new Field("耗时", DayWords.Taking(days)));
        var emblem = new Lacquer { new Picture(icon, 300, 300) }.With(plate => plate.Justify = Align.Center);
        Body.Add(new HBox(40) { emblem, new VBox(20) { desc, Terms.Grown() }.Grown() }.With(row => row.Align = Align.Stretch));
        GameTutor.RegisterListener("开始职权", Buttons.Add("开始", startAction));
        Buttons.Add("取消", Close);
    }

    protected string Description { set => desc.Value = value; }

    /// <summary>Takes a `Field` for each further term.</summary>
    protected Well Terms { get; } = new(14);

    public abstract void startAction();
}
