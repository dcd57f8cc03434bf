namespace Fenggu.Game;

/// <summary>A troop type with the player's tallies of it; faint while he lacks the tally that it takes.</summary>
public sealed class BingZhongOption : Button
{
    public BingZhongOption(M_G_BingZhong type)
    {
        var tally = Tallies.Of(type);
        Skin = Skins.Card;
        Padding = 16;
        Opacity = type.f_lv > 1 && tally.f_qty < 1 ? 0.5f : 1;
        Clicked = () => GameWindow.ShowBingZhongInfoWindow().init(tally);
        Add(new VBox
        {
            new Picture(type.IconSprite(), height: 140), new Text(type.f_showname) { Align = Align.Center },
            new Text(Tallies.Held(type), Theme.Small, Theme.Faded) { Align = Align.Center },
        });
    }
}
