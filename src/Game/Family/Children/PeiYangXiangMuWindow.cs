namespace Fenggu.Game;

/// <summary>培养项目: the three plans that are open to a child.</summary>
public sealed class PeiYangXiangMuWindow() : Window(1800)
{
    public void Init(M_S_JiaZu zisi)
    {
        if (!JiaZu.Plans(zisi).All(plan => JiaZu.CanBeFollowed(plan.Type, plan.Param)))
        {
            JiaZu.RandomPeiYang(zisi);
            DB.Save();
        }
        var child = zisi.f_chengyuan;
        var cishuLabel = new Text($"培养次数：{zisi.f_peiyang_times}/{JiaZu.MostRaisings}", Theme.Body, Theme.Vermilion) { Wrap = false };
        var question = new Text($"{Life.MingCi(child.FullName())}今年{child.f_old}岁了，该学些什么好？", 44) { Grow = 1 };
        var options = new Grid(3, Theme.Gap);
        foreach (var (index, (type, param)) in JiaZu.Plans(zisi).Index())
            options.Add(new PeiYangXiangMuOption(index, type, param, () => Select(zisi, type, param)));
        Title = "因材施教";
        Body.Add(new HBox(Theme.Gap) { new PortraitFrame(170, 170, JiaZu.PictureOf(zisi)), question, cishuLabel }, options);
    }

    public void Select(M_S_JiaZu zisi, PeiYangType type, string param)
    {
        var results = JiaZu.PeiYang(zisi, type, param);
        DB.Save();
        Close();
        JiaZuPage.UpdateInfo();
        GameWindow.ShowPeiYangResultWindow().Of(zisi).init(results);
    }
}
