namespace Fenggu.Game;

/// <summary>Asks for a review in the store, in builds whose host has one. Accepting once or declining twice ends the asking.</summary>
[Unopened(typeof(VelmorWindow))]
public sealed class VelmorWindow : Window
{
    /// <summary>The stored states of a prompt; 0 is never answered.</summary>
    public const int DeclinedOnce = 1, Settled = -1;

    public VelmorWindow()
    {
        Title = "留下评语";
        Body.Add(new Text("这一生过得可还称心？\n愿意去商店留下几句评语吗？", 44) { Align = Align.Center });
        Buttons.Add(("前往", Confirm), ("下次再说", Reject));
    }

    public void Confirm()
    {
        DB.SaveKey(DBKey.VelmorStatus, Settled);
        Close();
        DS.ShowVelmor();
        DS.setEvent(DS_Event.pinglun);
    }

    public void Reject()
    {
        Decline(DBKey.VelmorStatus);
        Close();
    }

    internal static void Decline(DBKey prompt) => DB.SaveKey(prompt, DB.LoadKeyToInt(prompt) == 0 ? DeclinedOnce : Settled);

    public static bool IsDue => Ads.SubPackID == "270" && DB.LoadKeyToInt(DBKey.VelmorStatus) != Settled && ZhuJue.f_old > 20;

    [Step<YearStart>(YearStart.StorePrompt)]
    static void AskAtYearStart()
    {
        if (IsDue) GameWindow.ShowVelmorWindow();
    }
}
