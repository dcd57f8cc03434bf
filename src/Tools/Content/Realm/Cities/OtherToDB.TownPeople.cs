namespace Fenggu.Tools;

// The town people of the observatories, the infirmaries and the drill grounds.
static partial class OtherToDB
{
    public static void CreateZhuShi() => new TownJob("术", "士", "观星台", "得道高人_中年").HireWhereFeatured();

    public static void CreateYiShi() => new TownJob("医", "师", "医馆", "2").HireWhereFeatured();

    public static void CreateZhuJi() => new TownJob("主", "记", "校场", "1").HireEverywhere();
}
