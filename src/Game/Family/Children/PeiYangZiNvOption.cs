namespace Fenggu.Game;

/// <summary>A child to choose, with its age and the raisings it has in hand.</summary>
public sealed class PeiYangZiNvOption : Button
{
    public PeiYangZiNvOption(M_S_JiaZu zisi, Action<M_S_JiaZu> chosen)
    {
        var child = zisi.f_chengyuan;
        var color = zisi.f_peiyang_times switch { JiaZu.MostRaisings => Theme.Vermilion, 0 => Color.Bytes(200, 200, 200), _ => Theme.Jade };
        _ZiSi = zisi;
        Skin = Skins.Card;
        Padding = 26;
        Clicked = () => chosen(zisi);
        Add(new VBox(12)
        {
            Align = Align.Center,
            Children =
            {
                new PortraitFrame(340, 380, JiaZu.PictureOf(zisi)),
                new Text(child.FullName(), Theme.Large) { Wrap = false },
                new Text($"{zisi.f_shenfen} · {child.f_old}岁", Theme.Small, Theme.Faded) { Wrap = false },
                new Chip($"培养次数 {zisi.f_peiyang_times}/{JiaZu.MostRaisings}", color),
            },
        });
    }

    public M_S_JiaZu _ZiSi { get; }
}
