namespace Fenggu.Game;

/// <summary>A city's governor and his aides, beside the policies that they keep in force.</summary>
public sealed class CityStaffTab : HBox
{
    const int AidesAPost = 3;

    readonly CityRenShiSprite TaiShouSprite = new(440, 600);
    readonly List<CityRenShiSprite> JunWeiSprites = Cards(), JunChengSprites = Cards();
    readonly ScrollViewContentVertical<CityZhengCeOption> ZhengCeScrollView = new(CityZhengCeOption.RowHeight) { EmptyText = "尚无政策" };

    public CityStaffTab() : base(gap: 56)
    {
        Align = Align.Stretch;
        Add(
            new Section("太守") { TaiShouSprite }.Sized(width: 440),
            new VBox(20) { Post("郡尉", JunWeiSprites), Post("郡丞", JunChengSprites) }.Sized(width: 780),
            new Section("政策") { ZhengCeScrollView }.Grown());
    }

    public void ShowRenShi(M_S_City city)
    {
        Seat(TaiShouSprite, city.GetTaiShou());
        Seat(JunWeiSprites, city, ShenFen.郡尉);
        Seat(JunChengSprites, city, ShenFen.郡丞);
        var built = city.Slots().Where(slot => slot.f_status == BuildStatus.已修建)
            .OrderByDescending(slot => slot.f_is_zhengce_active).ThenBy(slot => slot.f_jianzhu.f_zhengce_rare).ToList();
        ZhengCeScrollView.init(built.Count, (index, row) => row.init(built[index], index));
    }

    static List<CityRenShiSprite> Cards() => [.. Enumerable.Range(0, AidesAPost).Select(_ => new CityRenShiSprite(244, 300))];

    static Section Post(string name, List<CityRenShiSprite> cards) => new(name) { new HBox(Theme.Gap) { cards } };

    static void Seat(List<CityRenShiSprite> cards, M_S_City city, ShenFen post)
    {
        var holders = M_S_WuJiang.By_suoshu(city.f_name).FindAll(person => person.f_shenfen == post);
        foreach (var (index, card) in cards.Index()) Seat(card, holders.ElementAtOrDefault(index));
    }

    static void Seat(CityRenShiSprite card, M_S_WuJiang? person)
    {
        card.init(person);
        card.Silent = true;
        card.IgnoresPointer = person == null;
        card.Clicked = () => CityPage.ShowPerson(person!);
    }
}
