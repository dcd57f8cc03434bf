namespace Fenggu.Game;

/// <summary>A window that does somebody honour. It has one way on, which Enter, Esc and the space bar all take.</summary>
public abstract class Honour : Window
{
    readonly Action? then;

    protected Honour(string title, string answer, float width, Action? then = null) : base(width)
    {
        this.then = then;
        Title = title;
        var wayOn = Buttons.Add(answer, Close);
        wayOn.ReadsOn = true;
        wayOn.BindKey(Key.Space, Close);
    }

    public override void Close()
    {
        base.Close();
        then?.Invoke();
    }

    /// <summary>Golden rays that turn slowly.</summary>
    public static Picture Rays(float size)
    {
        const float secondsATurn = 120;
        var SuduXian = new Picture(EffectPicture.Ray, size, size) { Tint = Theme.Gold, Anchor = Anchor.Center };
        SuduXian.Animate(0, 360, secondsATurn, degrees => SuduXian.Rotation = degrees).Eased(Ease.Linear).Looped();
        return SuduXian;
    }

    /// <summary>A figure on lacquer, before the rays.</summary>
    protected static Stack Glory(M_S_WuJiang person, float width)
    {
        var frame = new PortraitFrame(width, width * 1.2f, person.BanShen()) { Background = Theme.Oxblood };
        frame.Insert(0, new Stack { Clip = true, Children = { Rays(width * 1.9f) } });
        return frame;
    }

    protected override void OnWake() => SE.OK2.Play();
}
