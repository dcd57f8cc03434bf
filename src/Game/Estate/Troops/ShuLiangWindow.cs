namespace Fenggu.Game;

/// <summary>数量: how many copies of one blueprint a unit is to learn from; none is an answer too.</summary>
sealed class ShuLiangWindow : AmountWindow
{
    readonly M_S_ShengChanTuZhi blueprint;
    readonly Action changed;

    public ShuLiangWindow(M_S_ShengChanTuZhi blueprint, Action changed)
    {
        this.blueprint = blueprint;
        this.changed = changed;
        Title = $"图纸「{blueprint.f_showname}」";
        Speaker.Active = false;
        Body.Insert(0, new ItemIcon(200) { AlignSelf = Align.Center }.Show(blueprint.f_chanchu[0]));
        Ask(0, blueprint.f_qty, $"/ {blueprint.f_qty}", ShuLiangConfirm);
        Amount.Value = blueprint.f_select_qty;
    }

    protected override bool CanConfirm => true;

    void ShuLiangConfirm(int copies)
    {
        blueprint.f_select_qty = copies;
        changed();
    }
}
