namespace Fenggu.Game;

/// <summary>Base of the behaviours of which a life has one object each.</summary>
public abstract class Singleton<T> where T : class, new()
{
    public static T GetInstance() => Session.State<T>();
}

/// <summary>Gives a family that has a base of its own the `GetInstance` of a <see cref="Singleton{T}"/>.</summary>
public interface IOnePerLife;

/// <summary>The members that come with <see cref="IOnePerLife"/>.</summary>
public static class OnePerLife
{
    extension<T>(T) where T : class, IOnePerLife, new()
    {
        public static T GetInstance() => Singleton<T>.GetInstance();
    }
}
