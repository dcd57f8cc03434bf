namespace Fenggu.Game;

/// <summary>剧本: the scenarios, side by side in the order of their years.</summary>
public sealed class JuBenPage : Page
{
    public JuBenPage()
    {
        Title = "选择剧本";
        Header.Add(new Text("你要生在哪一个年代？", Theme.Body, Theme.Faded) { Wrap = false });
        var cards = M_JB_JuBen.FindEntities(row => row.f_isshow).OrderBy(row => row.f_nianfen).Select(row => new JuBenOption(row));
        Body.Add(new ScrollView { Grow = 1, Children = { new Grid(5, 20) { Children = { cards } } } });
    }
}
