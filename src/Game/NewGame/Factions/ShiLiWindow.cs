namespace Fenggu.Game;

/// <summary>势力: chooses the faction that a new life begins in, with a warning before a doomed or thinly manned one.</summary>
public sealed class ShiLiWindow : FactionMapWindow
{
    Action<M_JB_ShiLi>? _Action;

    M_JB_ShiLi _CurrentShiLi => (M_JB_ShiLi)Chosen!.Faction;

    public void Init(Action<M_JB_ShiLi> confirmAction)
    {
        Title = "选择势力";
        _Action = confirmAction;
        var current = StartGameInfo.Info.shiLi!;
        ShowFactions(M_JB_ShiLi.By_juben(current.f_juben).ConvertAll(row => new FactionSummary(row)), current);
    }

    public override void Confirm()
    {
        var faction = _CurrentShiLi;
        var name = $"[{Chosen!.Name.Colored(Ink.Name)}]";
        if (!faction.f_is_unlock) GameResult.Say("尚未开放，敬请期待");
        else if (faction.f_is_alert) Warn($"根据历史发展，此势力{name}可能会在游戏开始后快速灭亡，确定要选择这个势力吗？", "势力灭亡之后，你可以另投他主。");
        else if (faction.f_is_hard) Warn($"此势力{name}武将较少，预计游戏体验较为困难，确定要选择这个势力吗？");
        else ConfirmTiXing();
    }

    public void ConfirmTiXing()
    {
        StartGameInfo.Info.shiLi = _CurrentShiLi;
        _Action?.Invoke(_CurrentShiLi);
        Close();
    }

    protected override void ShowDetail(FactionSummary faction)
    {
        base.ShowDetail(faction);
        (ConfirmButton.Caption, ConfirmButton.Skin) = _CurrentShiLi.f_is_unlock ? ("确定", Skins.Red) : ("敬请期待", Skins.Dark);
    }

    void Warn(string warning, string? comfort = null)
    {
        var reminder = Add(Question.Unasked("提醒", warning, ConfirmTiXing));
        reminder.SetButtonType(1);
        if (comfort != null) reminder.Body.Add(new Text(comfort, 36, Theme.Faded) { Align = Align.Center });
    }
}
