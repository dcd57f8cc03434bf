namespace Fenggu.Game;

// 巡城: a month of keeping order in a city.
public static partial class WuGuanManager
{
    public const int PatrolDays = 30;
    const int PatrolStanding = 2;

    static readonly int[] PatrolMoney = [40, 50, 60, 70, 85, 100, 120, 160, 200];
    static readonly int[] PatrolResourceKinds = [1, 1, 2, 2, 2, 3, 3, 3, 3];
    static readonly int[] PatrolWoodAndIron = [400, 516, 644, 784, 936, 1100, 1276, 1464, 1664];
    static readonly int[] PatrolGrain = [500, 645, 805, 980, 1170, 1375, 1595, 1830, 2080];

    /// <summary>How many of wood, iron and grain a patrol brings.</summary>
    public static int PatrolKinds => ByGrade(PatrolResourceKinds);

    public static void StartXunCheng(M_S_CityPoint point)
    {
        if (!Readiness.MayAct()) return;
        Option.DayPassAndTiLi(PatrolDays, 1);
        GameResult.ShowProgress("巡城...", () => XunChengFinish(point));
    }

    public static void XunChengFinish(M_S_CityPoint point) => GameDialogue.StartConversation(new D_XunCheng(() => XunChengReward(point)));

    public static void XunChengReward(M_S_CityPoint point)
    {
        var city = point.City();
        city.f_guanxi += PatrolStanding;
        var spoils = new Spoils();
        if (Spoils.SpecialityOf(city) is { } speciality) spoils.AddMaterial(speciality, RandomA.Range(3, 6));
        spoils.AddBook();
        spoils.AddGold(2 * ByGrade(PatrolMoney));
        spoils.AddResources(PatrolKinds, ByGrade(PatrolWoodAndIron), ByGrade(PatrolGrain));
        GameJiYaoManager.XunCheng();
        MingShu.Do(XingWei.巡城);
        Record(_巡城, city, $"{spoils}");
        DB.Save();
    }

    public static string GetXunChengReward(M_S_City city) => new[] { GetXunChengSpcialReward(city), GetXunChengNormalReward() }.Join(" · ");

    /// <summary>The city's speciality; empty where the player would get none.</summary>
    public static string GetXunChengSpcialReward(M_S_City city) =>
        Spoils.SpecialityOf(city) is { } speciality ? speciality.f_showname.DarkRareColorText(speciality.f_rare) : "";

    public static string GetXunChengNormalReward() =>
        GradeTables.BookRarities(ZhuJue.I.f_guanjie).Select(rarity => $"{rarity}书籍".DarkRareColorText(rarity)).Join(" · ")
        + " · 资金 · 木材 · 铁矿 · 粮食";
}
