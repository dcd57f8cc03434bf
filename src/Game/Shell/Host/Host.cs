namespace Fenggu.Game;

/// <summary>The program around the game, called by method name. It answers through <see cref="Ads.ReturnInfo"/>.</summary>
public abstract class Host
{
    public static Host Current { get; set; } = new LocalHost();

    /// <summary>False when the call failed; the game goes on either way.</summary>
    public static bool Call(string method, string argument = "")
    {
        try
        {
            Current.Invoke(method, argument);
            return true;
        }
        catch (Exception error)
        {
            Log.Warning("callSdk error:" + error.Message);
            return false;
        }
    }

    protected abstract void Invoke(string method, string argument);
}
