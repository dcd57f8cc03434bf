namespace Fenggu.Desktop;

/// <summary>Lends window, renderer and sound to a guest, so that what is measured of his play is what a player meets.</summary>
sealed class GuestWindow(GameDisplay display, Renderer renderer) : IGameWindow
{
    /// <summary>He looks at the title for this long before he takes over.</summary>
    public const float TitleSeconds = 1.5f;

    int hasNewPictures;

    public bool IsPainting => renderer.Pictures.IsLacking;

    public int Host(string assembly, string[] words)
    {
        renderer.Pictures.Painted += () => hasNewPictures = 1;
        return Guests.Find<IGuest>(assembly).Play(this, words);
    }

    public void Show()
    {
        SDL_PumpEvents();
        SDL_FlushEvents((uint)SDL_EventType.SDL_EVENT_FIRST, (uint)SDL_EventType.SDL_EVENT_LAST);
        if (Interlocked.Exchange(ref hasNewPictures, 0) == 1 || Stage.Current.NeedsDraw) display.Show(Stage.Current, renderer);
    }
}
