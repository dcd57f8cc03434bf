namespace Fenggu.Game;

/// <summary>Somebody's portrait and name beside what he says: the head of many windows.</summary>
public sealed class Speaker : HBox
{
    readonly PortraitFrame portrait = new(200);
    readonly Text name = new("", 36, Theme.Oxblood);

    public Speaker(M_S_WuJiang? person = null, string words = "") : base(Theme.Gap)
    {
        Words = new CommonWindowTalk(words);
        Add(portrait, new Well(4) { name, Words }.Grown().Aligned(Align.Stretch));
        Show(person);
    }

    public CommonWindowTalk Words { get; }

    /// <summary>In place of his name, for one who is known by his office.</summary>
    public string Title { set => name.Value = value; }

    public void Show(M_S_WuJiang? person)
    {
        portrait.Active = person != null;
        name.Active = person != null;
        portrait.Path = person?.TouXiang();
        name.Value = person?.FullName() ?? "";
    }

    /// <summary>Words that nobody is there to say take no room.</summary>
    public void Show(M_S_WuJiang? person, string words)
    {
        Active = person != null;
        Show(person);
        Words.Say(words);
    }
}
