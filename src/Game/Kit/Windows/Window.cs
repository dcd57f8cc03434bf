namespace Fenggu.Game;

/// <summary>
/// A framed sheet on a veiled screen, in the middle of the room below the HUD, as high as its body needs.
/// Esc and the cross lead back, Enter confirms.
/// </summary>
public class Window : Screen
{
    public const float Narrow = 1100, Medium = 1500, Wide = 2100;

    /// <summary>The height for windows whose body grows: lists, long texts. None is higher, or its title would lie on the HUD.</summary>
    public const float Tall = 1240;

    const float PlateAbove = 44, RoomBelow = 36;

    readonly TitlePlate plate = new() { Anchor = Anchor.Top, Position = new(0, -PlateAbove), Active = false };
    readonly IconButton cross;

    public Window(float width = Narrow, float? height = null)
    {
        Background = Theme.Veil;
        cross = new IconButton("关闭", Art.Close, Back) { Shortcut = Key.Escape }.Anchored(Anchor.TopRight, 30, -30);
        Body.Grow = height == null ? 0 : 1;
        Frame = Add(new Panel(gap: 36) { Body, Buttons, plate, cross }.Sized(width, height > Tall ? Tall : height));
        Frame.Anchored(Anchor.Center, 0, (MainUI.BarHeight + PlateAbove - RoomBelow) / 2);
        Frame.Padding = (80, 96, 80, 64);
        Frame.Add(Help.Anchored(Anchor.TopRight, -70, -22));
        GameTutor.RegisterListener("窗口", Frame);
        GameTutor.RegisterListener("关闭", cross);
    }

    public Panel Frame { get; }

    public string Title
    {
        get => plate.Value;
        set
        {
            plate.Value = value;
            plate.Active = value != "";
        }
    }

    /// <summary>Off for the few windows that need an answer: they have no cross, and Esc does nothing.</summary>
    public bool CanGoBack { get => cross.Active; set => cross.Active = value; }

    /// <summary>It wants some thought: a key that reads on confirms nothing in it a beat longer.</summary>
    protected virtual bool IsWeighty => false;

    public virtual void Close() => Destroy();

    /// <summary>As Esc and the cross do.</summary>
    public void Leave()
    {
        if (CanGoBack && !IsDestroyed) Back();
    }

    /// <summary>What Esc and the cross do. Override it where leaving must tell somebody.</summary>
    protected virtual void Back() => Close();

    protected override void OnWake()
    {
        base.OnWake();
        if (IsWeighty) Stage.Current.Input.ComeUp(InputRouter.TimeToThink);
    }

    /// <summary>Adds the button that leaves a window which closes without a sound.</summary>
    protected void AddQuietExit(string caption)
    {
        Buttons.Add(caption, Close).Silent = true;
        cross.Silent = true;
    }
}
