namespace Fenggu.Game;

/// <summary>A text that addresses the player: "[var=chenghu]" becomes his form of address, "[var=zhujuecity]" his city.</summary>
public sealed class CommonWindowTalk(string words = "") : Text(words)
{
    /// <summary>For words that come after the text's first frame.</summary>
    public void Say(string words)
    {
        const string address = "[var=chenghu]", city = "[var=zhujuecity]";
        if (words.Contains(address)) words = words.Replace(address, ZhuJue.I.GetChengHu());
        if (words.Contains(city)) words = words.Replace(city, ZhuJue.I.GetSuoShuCity()?.f_city.f_showname);
        Value = words;
    }

    protected override void OnStart() => Say(Value);
}
