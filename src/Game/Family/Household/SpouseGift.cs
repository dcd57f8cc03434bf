namespace Fenggu.Game;

/// <summary>What the spouse brings home about once a year: money, a treasure or materials, to suit the player's grade.</summary>
/// <param name="Shown">What the spouse calls it.</param>
public sealed record SpouseGift(SpouseGift.Sort Kind, string Shown, Action HandOver)
{
    public enum Sort { Money = 0, Treasure = 1, Material = 2 }

    static readonly int[] MoneyByGrade = [133, 266, 400, 533, 666, 800, 933, 1066, 1200];

    /// <summary>By grade: of ten gifts, how many are 凡品, 上品, 珍品 and 逸品.</summary>
    static readonly int[][] RaritiesByGrade =
        [[8, 2, 0, 0], [7, 3, 0, 0], [6, 4, 0, 0], [4, 6, 0, 0], [2, 5, 3, 0], [1, 3, 6, 0], [0, 3, 5, 2], [0, 1, 4, 5], [0, 1, 2, 7]];

    static readonly ItemType[] Treasures = [ItemType.宝物, ItemType.美酒, ItemType.乐器];

    /// <summary>One who stands above the grades counts as the highest.</summary>
    static int Grade => Math.Min((int)ZhuJue.I.f_guanjie, (int)GuanJie.一品);

    public static int NextDay() => Option.f_day + RandomA.Range(250, 400);

    public static SpouseGift Draw() => (Sort)RandomA.Range(0, 3) switch
    {
        Sort.Treasure => Treasure(DrawRarity(), RandomA.One(Treasures)),
        Sort.Material => Material(DrawRarity()),
        _ => null,
    } ?? Money();

    public void Receive()
    {
        HandOver();
        JiaZu.PeiOuJZ!.f_songli_cd = NextDay();
        DB.Save();
    }

    static Rare DrawRarity() =>
        RandomA.One([.. RaritiesByGrade[Grade].SelectMany((count, step) => Enumerable.Repeat(Rare.凡品 + step, count))]);

    static SpouseGift Money() => new(Sort.Money, JiaZu.PeiOu!.f_sex == Sex.女 ? "首饰" : "书籍", () =>
    {
        var amount = Mathf.RoundToInt((ZhuJue.I.IsRuler() ? MoneyByGrade[^1] : MoneyByGrade[Grade]) * RandomA.Range(0.8f, 1.2f));
        ZhuJue.f_gold += amount;
        SE.Coin.Play();
        GameResult.Say($"获得了{amount}资金", ResultType.GOOD);
    });

    static SpouseGift? Treasure(Rare rare, ItemType kind)
    {
        var treasure = RandomA.Pick(M_G_BaoWu.FindEntities(row => row.f_rare == rare && row.f_itemtype == kind && !row.f_isunique));
        return treasure == null ? null : new(Sort.Treasure, treasure.GetDialogueText(), () =>
        {
            ShengChenUtil.CreateBaoWu(treasure, ZhuJue.I, NeedCaiLiao: false);
            Announce(treasure.f_showname.BanKuoHao());
        });
    }

    static SpouseGift? Material(Rare rare)
    {
        var quantity = rare == Rare.逸品 ? RandomA.Range(6, 10) : RandomA.Range(10, 15);
        var material = RandomA.Pick(M_G_CaiLiao.FindEntities(row => row.f_rare == rare));
        return material == null ? null : new(Sort.Material, material.f_showname.GetDialogueText(rare), () =>
        {
            CangKu.AddCaiLiao(material.f_name, quantity);
            Announce($"{material.f_showname.BanKuoHao()}×{quantity}");
        });
    }

    static void Announce(string thing)
    {
        SE.OK1.Play();
        GameResult.Say($"获得了{thing}", ResultType.GOOD);
    }
}
