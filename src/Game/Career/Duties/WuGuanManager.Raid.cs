namespace Fenggu.Game;

// 劫营: a fight with the guards of another faction's camp, for its supplies.
public static partial class WuGuanManager
{
    /// <summary>The row name of a raid's battlefield, which exists only while it is fought.</summary>
    public const string _JieYingPointID = "JieYingPointID";
    public const string CampGuard = "卫兵";
    public const int GuardArmies = 5;
    const int GuardsPerBarracks = 90;

    static readonly int[] RaidMoney = [350, 350, 350, 350, 350, 350, 450, 550, 650];
    static readonly int[] RaidWoodAndIron = [1000, 1000, 1000, 1000, 1000, 1000, 1200, 1350, 1500];
    static readonly int[] RaidGrain = [1200, 1200, 1200, 1200, 1200, 1200, 1500, 1900, 2400];
    static readonly int[] GuardRatings = [50, 50, 50, 50, 56, 62, 68, 74, 80];

    public static string GetJieYingReward(M_S_City city) => GetXunChengReward(city);

    public static string GetJieYingSpcialReward(M_S_City city) => GetXunChengSpcialReward(city);

    public static string GetJieYingNormalReward() => GetXunChengNormalReward();

    /// <summary>守军: the soldiers of each guard army.</summary>
    public static int GetJieYingShouJun(M_S_City city) => GuardsPerBarracks * (city.Buildings(CityJianZhuType.兵舍).Count() + 1);

    /// <summary>The guards' military rating, which keeps pace with the player's grade.</summary>
    public static int GetJieYingShouJunNengLi() => ByGrade(GuardRatings);

    public static M_S_MapPoint GetJieYingPoint() => M_S_MapPoint.NewEntity(field =>
    {
        field.f_name = _JieYingPointID;
        field.f_showname = _劫营;
        field.f_pos = new(-999, -999);
        field.f_ishide = true;
    });

    public static void StartJieYing(M_S_CityPoint point)
    {
        if (!Readiness.MayAct()) return;
        DeleteJieYingPoint();
        var skirmish = new Skirmish(GetJieYingPoint());
        var guard = M_S_WuJiang.Require(CampGuard);
        guard.f_r_junshi = GetJieYingShouJunNengLi();
        for (var place = 0; place < GuardArmies; place++) skirmish.AddFoe(place, guard, GetJieYingShouJun(point.City()), troopLevel: 1);
        DutyFight.Begin(skirmish, [], outcome => JieYingFinish(point, outcome.IsWon));
    }

    public static void JieYingFinish(M_S_CityPoint point, bool hasWon)
    {
        foreach (var field in RaidFields) DutyFight.Settle(field);
        DeleteJieYingPoint();
        if (hasWon) JieYingReward(point);
        Option.DayPass(DutyFight.Days, 0);
        point.StartCoolDown();
        MingShu.Do(XingWei.劫营);
        DB.Save();
        GameDialogue.StartConversation(new D_JieYing(hasWon));
    }

    public static void JieYingReward(M_S_CityPoint point)
    {
        var spoils = new Spoils();
        if (Spoils.SpecialityOf(point.City()) is { } speciality)
            spoils.AddMaterial(speciality, speciality.f_rare == Rare.逸品 ? RandomA.Range(6, 10) : RandomA.Range(10, 15));
        spoils.AddBook();
        spoils.AddGold(ByGrade(RaidMoney));
        spoils.AddResources(kinds: 3, ByGrade(RaidWoodAndIron), ByGrade(RaidGrain));
        Record(_劫营, point.City(), $"{spoils}");
    }

    public static void DeleteJieYingPoint() => RaidFields.ForEach(TempField.Remove);

    static List<M_S_MapPoint> RaidFields => M_S_MapPoint.FindEntities(point => point.f_name == _JieYingPointID);
}
