namespace Fenggu.Game;

/// <summary>A unit's line in the batch upgrade: its tick, and the types it can become.</summary>
public sealed class PiLiangBuQuOption : HBox
{
    public PiLiangBuQuOption(ShengJiBuQuInfo info, Action changed) : base(gap: 20)
    {
        var type = info.buQu.f_bingzhong;
        Background = Art.Card;
        Padding = (28, 0);
        Height = 160;
        Opacity = info.isSelect ? 1 : 0.5f;
        Add(new CheckBox(type.f_showname, info.isSelect, GouOnClick).Sized(width: 320), new Picture(type.IconSprite(), 130, 130),
            new Text($"{info.Upgrade.Soldiers}人", Theme.Large).Grown(),
            new Picture(Art.Arrow, 48, 48) { Tint = Theme.Ochre, Rotation = 90, Margin = (30, 0) });
        Add(info.shengJiBingZhongs.Select((_, index) => new PiLiangBingZhongButton(index, info, changed)));

        void GouOnClick(bool isOn)
        {
            info.isSelect = isOn;
            changed();
        }
    }
}
