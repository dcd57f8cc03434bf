namespace Fenggu.Game;

/// <summary>A window that does somebody honour. It has one way on, which Enter and Esc both take.</summary>
public abstract class Honour : Window
{
    readonly Action? then;

    protected Honour(string title, string answer, float width, Action? then = null) : base(width)
    {
        this.then = then;
        Title = title;
        Buttons.Add(answer, Close);
    }

    public override void Close()
    {
        base.Close();
        then?.Invoke();
    }

    /// <summary>A figure on lacquer, before rays that turn slowly.</summary>
    protected static Stack Glory(M_S_WuJiang person, float width)
    {
        const float secondsATurn = 120;
        var SuduXian = new Picture("Texture/Effect/Ray", width * 1.9f, width * 1.9f) { Tint = Theme.Gold, Anchor = Anchor.Center };
        SuduXian.Animate(0, 360, secondsATurn, degrees => SuduXian.Rotation = degrees).Eased(Ease.Linear).Looped();
        var frame = new PortraitFrame(width, width * 1.2f, person.BanShen()) { Background = Theme.Oxblood };
        frame.Insert(0, new Stack { Clip = true, Children = { SuduXian } });
        return frame;
    }

    protected override void OnWake() => SE.OK2.Play();
}
