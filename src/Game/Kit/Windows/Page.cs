namespace Fenggu.Game;

/// <summary>
/// A sheet that fills its parent, under a header with the way back and the title. Its body takes all the room that is left.
/// </summary>
public class Page : Screen
{
    readonly BrushTitle title = new();

    public Page()
    {
        Background = Theme.Ebony;
        Padding = 16;
        var back = IconButton.Left("返回", TurnBack);
        back.Shortcut = Key.Escape;
        back.Silent = true;
        Header = new HBox(20) { back, title, new Spacer() };
        Frame = Add(new Panel { Header, Body.Grown(), Buttons }.Padded((72, 52, 72, 56)));
        Frame.Add(Help.Anchored(Anchor.TopRight, -2, 2));
        GameTutor.RegisterListener("返回", back);
    }

    public Panel Frame { get; }

    /// <summary>What is added to it stands at its right end.</summary>
    public HBox Header { get; }

    public string Title { get => title.Value; set => title.Value = value; }

    /// <summary>How the way back sounds; none where it leads to something that has a sound of its own.</summary>
    protected virtual SE? BackSound => SE.Page;

    /// <summary>What Esc and the arrow do: a step back in the history, or, outside the navigator, away.</summary>
    public virtual void Back()
    {
        if (Ancestor<GamePage>() != null) GamePage.Back();
        else Destroy();
    }

    void TurnBack()
    {
        BackSound?.Play();
        Back();
    }
}
