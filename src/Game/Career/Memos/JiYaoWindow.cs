namespace Fenggu.Game;

/// <summary>记要: all open memos. Each leads to its affair or is dismissed.</summary>
public sealed class JiYaoWindow : Window
{
    readonly VBox slips = new(14) { Margin = (0, 0, 26, 0) };
    readonly Text empty = new("诸事已毕，别无挂怀。", Theme.Large, Theme.Faded) { Align = Align.Center, MinHeight = 200 };

    public JiYaoWindow() : base(1800)
    {
        Title = "记要";
        Body.Add(new ScrollView { MaxHeight = 940, Children = { slips } }, empty);
        Body.Add(new Text("划去的事项，今年不再提醒。", Theme.Small, Theme.Faded) { Align = Align.Center });
    }

    public override void Refresh() => ShowList();

    public void ShowList()
    {
        slips.DestroyChildren();
        slips.Add(GameJiYaoManager.OpenEntries.Select(memo => new JiYaoOption(memo, Close, CloseJiYao)));
        empty.Active = slips.Children.Count == 0;
    }

    public void CloseJiYao(M_S_JiYao memo)
    {
        memo.f_isclose = true;
        DB.Save();
        ShowList();
    }
}
