namespace Fenggu.Game;

/// <summary>The audience hall: the host before the throne, the officials along the carpet, and the words of whoever speaks.</summary>
sealed class CourtHall : Stack
{
    const float Middle = Stage.Width / 2f, HostsFoot = 850, HostsWidth = 390, EntryDistance = 900;

    /// <summary>From the dais towards the door: how far from the carpet's middle, where the desk stands, how large he is.</summary>
    static readonly (float Aside, float Foot, float Width)[] Rows =
        [(360, 985, 290), (590, 1120, 320), (835, 1265, 350), (1085, 1420, 380)];
    static readonly (float Aside, float Foot, float Width) BeforeTheThrone = (760, 1410, 680);

    readonly HuiYiNPC zhuchi;
    readonly List<HuiYiNPC> xiashus;
    readonly Node xiashuNode = new();
    readonly SpeechBubble zhuchitalk = new SpeechBubble(1240).Anchored(Anchor.Top, 0, 70);
    readonly SpeechBubble xiashutalk = new SpeechBubble(780).Anchored(Anchor.Bottom, 0, -170);

    public CourtHall(HuiYiJiLu meeting)
    {
        zhuchi = new(meeting.zhuchi, Middle, HostsFoot, HostsWidth);
        var places = meeting.isShengGuan ? [BeforeTheThrone] : Rows.SelectMany(row => new[] { row, row with { Aside = -row.Aside } });
        xiashus = [.. meeting.xiashus.Zip(places, (official, place) =>
            new HuiYiNPC(official, Middle - place.Aside, place.Foot, place.Width, isInRow: !meeting.isShengGuan))];
        xiashuNode.Add(xiashus);
        var year = new Text($"{Option.I.f_nian}年", 36, Theme.Cream) { Align = Align.Center };
        var heading = new Lacquer(0) { Lacquer.Caption(meeting.Occasion, 72), year };
        Add(new Picture(Backdrops.AudienceHall) { Fit = Fit.Cover, Background = Theme.Ebony }, new Node { zhuchi }, xiashuNode);
        Add(heading.Anchored(Anchor.TopLeft, 48, 48), zhuchitalk, xiashutalk);
    }

    public void LetIn(float delay, float seconds)
    {
        xiashuNode.Position = new(0, EntryDistance);
        xiashuNode.MoveTo(Vector2.Zero, seconds).Delayed(delay);
    }

    /// <summary>A speaker who has no place speaks from the first.</summary>
    public void Speak(M_S_WuJiang speaker, string words)
    {
        if (speaker == zhuchi.Person || xiashus.Count == 0)
        {
            zhuchitalk.Say(speaker, words, Anchor.Bottom);
            return;
        }
        var place = xiashus.Find(official => official.Person == speaker) ?? xiashus[0];
        foreach (var other in xiashus.Where(official => official != place)) other.StandBack();
        place.StepForward();
        xiashutalk.Say(speaker, words, place.IsOnRight ? Anchor.Right : Anchor.Left);
    }

    public void Hush()
    {
        zhuchitalk.Active = false;
        xiashutalk.Active = false;
        foreach (var official in xiashus) official.ResetPosition();
    }
}
