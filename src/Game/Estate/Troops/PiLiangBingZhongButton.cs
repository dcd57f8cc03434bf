namespace Fenggu.Game;

/// <summary>A type that a unit of the batch upgrade can become; faint unless it is the chosen one.</summary>
public sealed class PiLiangBingZhongButton : Button
{
    public PiLiangBingZhongButton(int index, ShengJiBuQuInfo info, Action changed)
    {
        var type = info.shengJiBingZhongs[index];
        Skin = Skins.Glimmer;
        Width = 400;
        Opacity = index == info.bingZhongIndex ? 1 : 0.5f;
        Add(new HBox(12) { new Picture(type.IconSprite(), 130, 130), new Chip(type.f_showname, TroopLooks.GetRareColor(type.f_lv)) });
        Clicked = () =>
        {
            info.bingZhongIndex = index;
            changed();
        };
    }
}
