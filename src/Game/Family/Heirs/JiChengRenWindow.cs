namespace Fenggu.Game;

/// <summary>继承人: chooses who carries on the house, and tells what he is handed. The year waits, so it can't be left without one.</summary>
public sealed class JiChengRenWindow : Window
{
    static readonly string[] Columns = ["性别", "年龄", "军事", "内政", "谋略", "文才", "武艺"];

    readonly WuJiangScrollView WuJiangScroll = new();
    readonly BequestView bequest = new();
    readonly GameButton confirmButton;
    List<M_S_WuJiang> _WuJiangs = [];
    Action? _Action;

    public JiChengRenWindow() : base(Wide, Tall)
    {
        Title = "薪火相传";
        CanGoBack = false;
        Body.Add(WuJiangScroll, bequest);
        confirmButton = Buttons.Add("继承家业", Confirm);
    }

    M_S_WuJiang? Chosen => _WuJiangs.Find(person => person.f_isselected);

    public void Init(Action action)
    {
        _Action = action;
        _WuJiangs = JiaZu.Heirs;
        _WuJiangs.ForEach(person => person.f_isselected = false);
        WuJiangScroll.Init(_WuJiangs, (index, person, row) => row.init(person, index, SelectWuJiang));
        WuJiangScroll.AddItems(Columns);
        WuJiangScroll.ShowScrollView();
    }

    public void SelectWuJiang(M_S_WuJiang wuJiang)
    {
        foreach (var person in _WuJiangs) person.f_isselected = person == wuJiang && !person.f_isselected;
        Refresh();
    }

    public override void Refresh()
    {
        confirmButton.Enabled = Chosen != null;
        bequest.Show(Chosen);
    }

    public void Confirm()
    {
        if (Chosen is not { } heir)
        {
            GameResult.Say("请选择继承人");
            return;
        }
        heir.f_isselected = false;
        Close();
        JiaZu.JiCheng(heir);
        SE.OK2.Play();
        GameResult.Say($"{heir.FullName()}继承了家业", ResultType.GOOD);
        ZhuJuePage.NextSeasonFinish();
        _Action?.Invoke();
    }
}
