namespace Fenggu.Game;

/// <summary>Marks up to three generals for an army.</summary>
public sealed class JunDuiBuShuTab_WuJiang : Section
{
    static readonly string[] Columns = ["军事", "指挥", "部曲", "步兵", "弓兵", "骑兵", "水战", "攻城", "守关"];

    readonly List<M_S_WuJiang> _WuJiangs;

    public JunDuiBuShuTab_WuJiang(List<M_S_WuJiang> candidates, List<M_S_WuJiang> serving) : base("点将：至多三人，位高者为主将")
    {
        _WuJiangs = candidates;
        Grow = 1;
        foreach (var general in candidates) general.f_isselected = serving.Contains(general);
        var list = Add(new WuJiangScrollView());
        list.Init([.. candidates], (index, general, row) => row.init(general, index, SelectWuJiang));
        list.AddItems(Columns.Concat(M_G_ZhenXing.All.Select(formation => formation.f_showname)));
        list.ShowScrollView();
    }

    public Node? ConfirmButton
    {
        get;
        set
        {
            field = value;
            UpdateConfirmButton();
        }
    }

    public List<M_S_WuJiang> GetSelectWuJiang() => _WuJiangs.FindAll(general => general.f_isselected);

    public void SelectWuJiang(M_S_WuJiang general)
    {
        if (!general.f_isselected && GetSelectWuJiang().Count >= GameAutoBattle.GeneralsAnArmy) GameResult.Say("人数已满");
        else general.f_isselected = !general.f_isselected;
        UpdateConfirmButton();
    }

    void UpdateConfirmButton() => ConfirmButton?.Enabled = GetSelectWuJiang().Count > 0;

    protected override void OnDestroy()
    {
        foreach (var general in _WuJiangs) general.f_isselected = false;
    }
}
