namespace Fenggu.Game;

/// <summary>What a patrol or a raid brings in. Each gain is booked and announced as it is added.</summary>
sealed class Spoils
{
    const float Least = 0.8f, Most = 1.2f;

    readonly List<string> gains = [];

    public Spoils() => GameResult.Begin();

    /// <summary>A fifth more or less.</summary>
    public static int Vary(int amount) => Mathf.RoundToInt(amount * RandomA.Range(Least, Most));

    /// <summary>So many of wood, iron and grain, in this order, each with its varied amount.</summary>
    public static List<(string Name, int Amount)> DrawResources(int kinds, int woodAndIron, int grain)
    {
        List<string> names = [CangKu.MuCai, CangKu.TieKuang, CangKu.LiangShi];
        while (names.Count > kinds) RandomA.Take(names);
        return names.ConvertAll(name => (name, Vary(name == CangKu.LiangShi ? grain : woodAndIron)));
    }

    /// <summary>特产: the city's own material, unless it is rarer than the player's grade allows.</summary>
    public static M_G_CaiLiao? SpecialityOf(M_S_City city) =>
        city.f_city.f_techan is { } material && WuGuanManager.GetCaiLiaoRareList().Contains(material.f_rare) ? material : null;

    public void AddMaterial(M_G_CaiLiao material, int amount)
    {
        CangKu.AddCaiLiao(material.f_name, amount);
        gains.Add(amount + material.f_showname);
        Tell(material.f_showname.BanKuoHao() + Util.ChengHao + amount);
    }

    public void AddBook()
    {
        if (GradeTables.DrawBook(ZhuJue.I.f_guanjie) is not { } book) return;
        book.f_qty++;
        gains.Insert(0, Tell("书籍" + book.f_lessonname.BanKuoHao()));
    }

    public void AddGold(int about)
    {
        var amount = Vary(about);
        ZhuJue.f_gold += amount;
        gains.Add(Tell(amount + "资金"));
    }

    public void AddResources(int kinds, int woodAndIron, int grain)
    {
        foreach (var (name, amount) in DrawResources(kinds, woodAndIron, grain))
        {
            CangKu.AddCaiLiao(name, amount);
            gains.Add(Tell(amount + name));
        }
    }

    /// <summary>As the chronicle lists them: the book first.</summary>
    public override string ToString() => gains.Join("、");

    static string Tell(string gain)
    {
        GameResult.Append("获得了" + gain, ResultType.GOOD);
        return gain;
    }
}
