namespace Fenggu.Game;

/// <summary>The round question mark that opens a topic of the help.</summary>
public sealed class HelpButton : Button
{
    const string Name = "帮助";

    /// <summary>On the topic that its owner's class is marked with; hidden where there is none.</summary>
    public HelpButton(object? owner, float size = 68) : base("?")
    {
        helpType = HelpAttribute.TopicOf(owner);
        AccessibleName = Name;
        Clicked = onClick;
        Skin = Skins.Round with { TextColor = Theme.Gold };
        (Width, Height) = (size, size);
        Padding = 0;
        Label.FontSize = size * 0.6f;
        Label.LineSpacing = 1;
        Label.Bold = true;
        GameTutor.RegisterListener(Name, this);
    }

    public string? helpType
    {
        get;
        set
        {
            field = value;
            Active = value != null;
        }
    }

    public void onClick() => HelpManager.ShowHelp(helpType!);
}
