namespace Fenggu.Game;

/// <summary>建筑: a city's building slots as cards, one group for each scale of city.</summary>
public class CityJianZhu : HBox
{
    const int Rows = 3;

    readonly Dictionary<CityGuiMo, List<CityJianZhuSprite>> cards = [];

    public CityJianZhu(bool showsPrices = false, float cardHeight = 284) : base(gap: 44)
    {
        CityJianZhuSprite Card() => new(SelectJianZhu) { ShowsPrice = showsPrices, Height = cardHeight };
        Align = Align.Start;
        foreach (var scale in Enum.GetValues<CityGuiMo>())
        {
            var columns = scale == CityGuiMo.大 ? 3 : 2;
            cards[scale] = [.. Enumerable.Range(0, Rows * columns).Select(_ => Card())];
            Add(new Section($"{scale}城设施", gap: 20) { new Grid(columns, 14) { Children = { cards[scale] } } }.Grown(columns));
        }
    }

    public void Init(M_S_City city)
    {
        foreach (var (scale, group) in cards) InitSprites(group, [.. city.Slots().Where(slot => slot.f_guimo == scale)]);
    }

    /// <summary>A card was clicked. The governor's panel opens the window with a build action instead.</summary>
    protected virtual void SelectJianZhu(M_S_CityJianZhu slot) => GameWindow.ShowCityJianZhuWindow().Init(slot);

    static void InitSprites(List<CityJianZhuSprite> group, List<M_S_CityJianZhu> slots)
    {
        foreach (var (index, card) in group.Index())
            if (index < slots.Count) card.Init(slots[index]);
            else card.SetNull();
    }
}
