namespace Fenggu.Game;

/// <summary>The host of the desktop program: its films are interludes, and what it is told goes to the log and no further.</summary>
public sealed class LocalHost : Host
{
    protected override void Invoke(string method, string argument)
    {
        switch (method)
        {
            case "loadAD":
                Ads.ReturnInfo(Ads.Loaded);
                break;
            case "playAD":
                Ads.OnApplicationFocus(false);
                Interlude.Show(FilmEnded);
                break;
            case "setEvent" or "SendError":
                Log.Info($"{method} {argument}");
                break;
            default:
                throw new MissingMethodException(nameof(LocalHost), method);
        }
    }

    static void FilmEnded()
    {
        Ads.ReturnInfo(Ads.Rewarded);
        Ads.ReturnInfo(Ads.Loaded);
        Ads.OnApplicationFocus(true);
    }
}
