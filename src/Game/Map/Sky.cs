namespace Fenggu.Game;

/// <summary>Clouds in a wind that dies down a few seconds after the last input, so that an idle screen is not drawn again.</summary>
public abstract class Sky : Node
{
    const float WindSeconds = 5, LullSeconds = 2;

    Job? wind;
    double blownAt;

    protected Sky()
    {
        IgnoresPointer = true;
        Watch(Blow);
    }

    static float Strength => GamePage.isShowing() || GameWindow.isShowing()
        ? 0
        : Math.Clamp((WindSeconds - Stage.Current.Input.IdleSeconds) / LullSeconds, 0, 1);

    /// <summary>Moves the clouds on by so many fixed steps.</summary>
    protected abstract void Drift(float steps);

    protected override void OnHidden() => Calm();

    void Blow()
    {
        if (Strength == 0) Calm();
        else if (wind == null)
        {
            blownAt = Stage.Current.Time;
            wind = EveryFrame(Gust);
        }
    }

    void Gust()
    {
        Drift(Strength * (float)(Stage.Current.Time - blownAt) / Stage.FixedStep);
        blownAt = Stage.Current.Time;
    }

    void Calm()
    {
        wind?.Stop();
        wind = null;
    }
}
