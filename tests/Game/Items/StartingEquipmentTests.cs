namespace Fenggu.Game.Tests;

public sealed class StartingEquipmentTests : ThingsTest
{
    [Theory]
    [InlineData(59, 59, WuJiang_Rare.丙, "")]
    [InlineData(60, 79, WuJiang_Rare.乙, "凡品武器 凡品文集 凡品骏马")]
    [InlineData(80, 93, WuJiang_Rare.甲, "上品武器 上品文集 上品骏马")]
    [InlineData(94, 100, WuJiang_Rare.绝, "珍品武器 逸品文集 珍品骏马")]
    [InlineData(100, 10, WuJiang_Rare.丁, "逸品武器")]
    public void A_general_gets_what_fits_his_ratings(int martial, int literary, WuJiang_Rare rank, string expected)
    {
        var general = General(martial, literary, rank);
        general.CreateChuShiZhuangBei();

        var templates = Equipped(general).Select(item => item.f_baowu).ToList();
        var slots = templates.Select(item => $"{item.f_rare}{(item.f_itemtype.IsWuQi() ? ItemType.武器 : item.f_itemtype)}");
        Assert.Equal(expected, string.Join(' ', slots));
        Assert.DoesNotContain(templates, item => item.f_isunique);
    }

    [Theory]
    [InlineData(50, 999, "精钢剑")]
    [InlineData(94, 1, "点钢枪")]
    [InlineData(94, 999, null)]
    public void Only_the_strongest_owned_weapon_is_measured_against_the_grade(int martial, int swordAttack, string? kept)
    {
        var general = General(martial);
        Make("精钢剑", general).f_gongji = swordAttack;
        Make("点钢枪", general);
        general.CreateChuShiZhuangBei();

        var weapon = Assert.Single(Equipped(general));
        Assert.Equal(kept == null ? 3 : 2, M_S_BaoWu.CountEntities);
        Assert.Same(kept == null ? M_S_BaoWu.All[^1] : M_S_BaoWu.FindEntity(item => item.f_showname == kept), weapon);
    }

    [Fact]
    public void An_owned_horse_is_mounted_but_a_history_book_is_no_collection()
    {
        var general = General(literary: 80, rank: WuJiang_Rare.绝);
        var horse = Make("踏雪乌骓", general);
        horse.f_params_int = [];
        Make("史记", general);
        general.CreateChuShiZhuangBei();

        Assert.Equal([ItemType.骏马, ItemType.文集], Equipped(general).Select(item => item.f_baowu.f_itemtype));
        Assert.Equal([1], horse.f_params_int);
    }

    [Theory]
    [InlineData("子建", "《曹植文集》 《曹植集》 《曹子建文集》 《曹子建集》")]
    [InlineData("", "《曹植文集》 《曹植集》")]
    public void A_collection_is_named_after_its_author(string courtesyName, string titles)
    {
        var poet = Person(person =>
        {
            person.f_xing = "曹";
            person.f_ming = "植";
            person.f_zi = courtesyName;
        });
        var books = Enumerable.Range(0, 40).Select(_ => poet.CreateWenji(Rare.珍品)!).ToList();

        Assert.Equal(titles.Split(' ').ToHashSet(), books.Select(book => book.f_showname).ToHashSet());
        Assert.Equal("收录了曹植创作的诗词和文章。", books[0].f_desc);
    }

    static M_S_WuJiang General(int martial = 0, int literary = 0, WuJiang_Rare rank = WuJiang_Rare.丁) =>
        Person(person =>
        {
            person.f_r_wuyi = martial;
            person.f_r_wencai = literary;
            person.f_rare = rank;
        });

    static List<M_S_BaoWu> Equipped(M_S_WuJiang person) => M_S_BaoWu.By_wujiang(person).FindAll(item => item.f_zhuangbeizhong);
}
