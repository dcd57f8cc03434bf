namespace Fenggu.Game;

/// <summary>建筑: a city's building slots as cards, one column for each scale of city.</summary>
public class CityJianZhu : HBox
{
    const int CardsAScale = 6;

    readonly Dictionary<CityGuiMo, List<CityJianZhuSprite>> cards = [];

    public CityJianZhu() : base(gap: 56)
    {
        Align = Align.Start;
        foreach (var scale in Enum.GetValues<CityGuiMo>())
        {
            cards[scale] = [.. Enumerable.Range(0, CardsAScale).Select(_ => new CityJianZhuSprite(SelectJianZhu))];
            Add(new Section($"{scale}城设施", gap: 20) { new Grid(2, 20) { Children = { cards[scale] } } }.Grown());
        }
    }

    public void Init(M_S_City city)
    {
        foreach (var (scale, column) in cards)
        {
            var slots = city.Slots().Where(slot => slot.f_guimo == scale).ToList();
            foreach (var (index, card) in column.Index())
                if (index < slots.Count) card.Init(slots[index]);
                else card.SetNull();
        }
    }

    /// <summary>A card was clicked. The governor's panel opens the window with a build action instead.</summary>
    protected virtual void SelectJianZhu(M_S_CityJianZhu slot) => GameWindow.ShowCityJianZhuWindow().Init(slot);
}
