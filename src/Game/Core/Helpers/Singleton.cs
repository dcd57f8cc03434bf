namespace Fenggu.Game;

/// <summary>Base of the behaviours of which a life has one object each.</summary>
public abstract class Singleton<T> where T : class, new()
{
    public static T GetInstance() => Session.State<T>();
}
