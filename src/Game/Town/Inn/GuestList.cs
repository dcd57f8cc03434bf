namespace Fenggu.Game;

/// <summary>Beside the choice of a banquet's game: who has come, of what calling, and how close each is already.</summary>
sealed class GuestList : Lacquer
{
    public GuestList(Banquet banquet) : base(gap: 6)
    {
        Add(new HBox(12) { Caption("座上宾", 52), new Spacer(), Cell("亲密", Theme.Gold) }, new Divider());
        Add(banquet.Guests.Select(guest => new HBox(16)
        {
            new PortraitFrame(60, path: guest.TouXiang()),
            Cell(guest.FullName(), Theme.Cream).Grown(),
            Cell($"{guest.f_wj_zhiye}", Theme.Gold),
            Cell($"{Closeness.Shown(guest)}", Theme.Cream).Sized(width: 70).With(cell => cell.Align = Align.End),
        }));
    }

    static Text Cell(string words, Color color) => new(words, Theme.Small, color) { Wrap = false };
}
