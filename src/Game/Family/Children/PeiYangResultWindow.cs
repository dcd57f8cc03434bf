namespace Fenggu.Game;

/// <summary>培养结果: what a raising has done, told line by line.</summary>
public sealed class PeiYangResultWindow : Window
{
    readonly VBox pupil = new(8);
    readonly Well lines = new(8) { Grow = 1, Justify = Align.Center };

    public PeiYangResultWindow() : base(Medium)
    {
        Title = "培养结果";
        Body.Add(new HBox(36) { Align = Align.Stretch, Children = { pupil, lines } });
        Buttons.Add("确定", Close);
    }

    public PeiYangResultWindow Of(M_S_JiaZu zisi)
    {
        var name = new Text(zisi.f_chengyuan.FullName(), Theme.Large) { Align = Align.Center };
        pupil.Add(new PortraitFrame(400, 480, JiaZu.PictureOf(zisi)), name);
        return this;
    }

    public void init(List<PeiYangResult> results)
    {
        lines.Add(results.Select((result, index) => new PeiYangResultOption(index, result)));
        if (results.Count == 0) lines.Add(new Text("这一门已学到了头，再无可教的了。", Theme.Body, Theme.Faded) { Align = Align.Center });
        GameResult.Begin();
        (SpouseHelp.Announce(JiaZu.GoodTeacher) ? SE.OK2 : SE.OK1).Play();
    }
}
