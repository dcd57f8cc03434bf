namespace Fenggu.Game;

/// <summary>One troop type: its ratings, and the player's tallies of it. Only the older drill hall leads here.</summary>
[Unopened(typeof(BingZhongOption))]
public sealed class BingZhongInfoWindow() : Window(Medium)
{
    public void init(M_S_ZhuJueBingZhong tally)
    {
        var type = tally.f_bingzhong;
        Title = type.f_showname;
        var facts =
            new VBox(10) { new Picture(type.IconSprite(), height: 260), new Field("兵种", type.f_type), new Field("军符", Tallies.Held(type)) };
        var ratings = new Lacquer { Justify = Align.Center, Children = { BingZhongAttrStar.Of(type, against: type) } };
        Body.Add(new HBox(60) { Align = Align.Stretch, Children = { facts.Grown(), ratings.Sized(width: 760) } }, new Text(type.f_desc));
    }
}
