namespace Fenggu.Game;

/// <summary>
/// 军队部署: a governing player raises up to five armies, by generals, units and formation, or all at one click. Each step works on a
/// copy, so that going back leaves the army as it was.
/// </summary>
[Help("编制")]
public sealed class JunDuiBuShuWindow() : SteppedWindow(2300)
{
    ArmyRoster roster = null!;
    BuShuJunDui _CurrentJunDui = null!, _TempJunDui = null!;

    public void Init(M_S_Battle battle, M_S_City city, List<M_S_WuJiang> wuJiangs) => Init(new ArmyRoster(battle, city, wuJiangs));

    public void Init(ArmyRoster armies)
    {
        roster = armies;
        Title = armies.Name;
        UpdateJunDuis();
    }

    public void UpdateJunDuis()
    {
        ShowStep(new JunDuiBuShuTab_JunDui(roster, SelectJunDui), null, ("出战", Confirm), ("自动编制", Auto));
        Buttons.Children[0].Enabled = roster.CanMarch;
    }

    public void Auto()
    {
        roster.AutoCreateJunDuis();
        UpdateJunDuis();
    }

    public void Confirm()
    {
        Close();
        GameDialogue.StartConversation(new D_ZhiShi2(roster.March()));
    }

    public void BuDui_WuJiang()
    {
        BeginEditing();
        var tab = new JunDuiBuShuTab_WuJiang(roster.GetWuJiang(_CurrentJunDui), _CurrentJunDui.wuJiangs);
        tab.ConfirmButton = ShowEditingStep(tab, () => Confirm_WuJiang(tab.GetSelectWuJiang()));
    }

    public void BuDui_BuQu()
    {
        BeginEditing();
        ShowUnits(roster.GetCityBuQus());
    }

    public void BuDui_ZhenXing()
    {
        BeginEditing();
        ShowFormations();
    }

    void SelectJunDui(BuShuJunDui entry)
    {
        _CurrentJunDui = entry;
        if (!entry.IsNew) ShowDetail();
        else if (roster.GetWuJiang(entry).Count == 0) GameResult.Say("没有可以随军的武将");
        else BuDui_WuJiang();
    }

    void ShowDetail() =>
        ShowStep(new JunDuiBuShuTab_BuDui(_CurrentJunDui, this), UpdateJunDuis, ("确定", UpdateJunDuis), ("解散", JieSan_BuDui));

    void JieSan_BuDui()
    {
        roster._JunDuis.Remove(_CurrentJunDui);
        UpdateJunDuis();
    }

    void Confirm_WuJiang(List<M_S_WuJiang> chosen)
    {
        _TempJunDui.SetWuJiang(ArmyRoster.SortWuJiang(chosen));
        ShowUnits(roster.GetCityBuQus(leftOut: _CurrentJunDui));
    }

    void ShowUnits(List<BuShuBuQu> pool)
    {
        var tab = new JunDuiBuShuTab_BuQu(_TempJunDui, pool);
        tab.ConfirmButton = ShowEditingStep(tab, Confirm_BuQu);
    }

    void Confirm_BuQu()
    {
        if (_TempJunDui.IsNew) ShowFormations();
        else KeepChanges();
    }

    void ShowFormations()
    {
        var tab = new JunDuiBuShuTab_ZhenXing(_TempJunDui);
        ShowEditingStep(tab, () => Select_ZhenXing(tab));
    }

    void Select_ZhenXing(JunDuiBuShuTab_ZhenXing tab)
    {
        if (tab.Accepts()) Confirm_ZhenXing(tab.GetCurrentZhenXing());
    }

    void Confirm_ZhenXing(ZhenXing formation)
    {
        _TempJunDui.zhenXing = formation;
        KeepChanges();
    }

    void BeginEditing()
    {
        _TempJunDui = roster.NewArmy();
        _TempJunDui.CopyBy(_CurrentJunDui);
    }

    void KeepChanges()
    {
        if (_CurrentJunDui.IsNew) roster._JunDuis.Add(_CurrentJunDui);
        _CurrentJunDui.CopyBy(_TempJunDui);
        _CurrentJunDui.IsNew = false;
        ShowDetail();
    }

    /// <returns>Its confirm button.</returns>
    Node ShowEditingStep(Node tab, Action confirm)
    {
        ShowStep(tab, _CurrentJunDui.IsNew ? UpdateJunDuis : ShowDetail, ("确定", confirm));
        return Buttons.Children[0];
    }
}
