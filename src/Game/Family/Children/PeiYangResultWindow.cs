namespace Fenggu.Game;

/// <summary>培养结果: what a raising has done, told line by line.</summary>
public sealed class PeiYangResultWindow : Window
{
    public PeiYangResultWindow() : base(Medium)
    {
        Title = "培养结果";
        Buttons.Add("确定", Close);
    }

    public void init(List<PeiYangResult> results, M_S_JiaZu zisi)
    {
        var lines = new Well(8) { Grow = 1, Justify = Align.Center };
        lines.Add(results.Select((result, index) => new PeiYangResultOption(index, result)));
        if (results.Count == 0) lines.Add(new Text("这一门已学到了头，再无可教的了。", Theme.Body, Theme.Faded) { Align = Align.Center });
        var name = new Text(zisi.f_chengyuan!.FullName(), Theme.Large) { Align = Align.Center };
        var pupil = new VBox(8) { new PortraitFrame(400, 480, JiaZu.Likeness(zisi)), name };
        Body.Add(new HBox(36) { Align = Align.Stretch, Children = { pupil, lines } });
        GameResult.Begin();
        (SpouseHelp.Announce(JiaZu.GoodTeacher) ? SE.OK2 : SE.OK1).Play();
    }
}
