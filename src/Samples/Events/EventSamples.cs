namespace Fenggu.Samples;

/// <summary>Events as the player meets them: the frontispiece, a speaker, a question, and the scroll of what has changed.</summary>
static class EventSamples
{
    [Sample("events/opening", Seconds = 4)]
    static void Opening() => Begin("反董诸侯开场");

    [Sample("events/emperor", Seconds = 3)]
    static void Emperor() => Begin("反董诸侯开场", linesRead: 3);

    [Sample("events/challenge", Seconds = 3)]
    static void Challenge() => Begin("虎牢关之战_盟", linesRead: 3);

    [Sample("events/encounter", Seconds = 3)]
    static void Encounter() => Begin("算命", linesRead: 2);

    [Sample("events/books", Seconds = 3)]
    static void Books() => Begin("交换书籍", linesRead: 2, () => M_S_LessonII.All.ToList().ForEach(book => book.f_qty = 1));

    [Sample("events/outcome", Seconds = 2)]
    static void Outcome() => Begin("界桥之战_其", linesRead: 5);

    static void Begin(string name, int linesRead = 0, Action? prepare = null)
    {
        SampleGame.Play();
        prepare?.Invoke();
        GameEventII.Begin(M_S_GameEvent.Require(name));
        for (var line = 0; line < linesRead; line++) GameDialogue.Advance();
    }
}
