namespace Fenggu.Game;

/// <summary>选择势力: the player has lost his faction and chooses another of those that stand. It needs an answer.</summary>
public sealed class XuanZeShiLiWindow : FactionMapWindow
{
    Action<M_S_ShiLi>? _Action;

    public void Init(Action<M_S_ShiLi> confirmAction)
    {
        Title = "另投明主";
        CanGoBack = false;
        _Action = confirmAction;
        var standing = M_S_ShiLi.FindEntities(faction => faction.GetCities().Count > 0);
        ShowFactions(standing.ConvertAll(row => new FactionSummary(row)), null);
    }

    public override void Confirm()
    {
        Close();
        _Action?.Invoke((M_S_ShiLi)Chosen!.Faction);
    }

    protected override void ShowDetail(FactionSummary faction)
    {
        base.ShowDetail(faction);
        Lookup.LinkNames(Detail);
    }
}
