namespace Fenggu.Game;

// The rules on generals and townspeople.
public sealed partial class GameController
{
    public static void ResetWuJiang() => GeneralsYear.RenewGenerals();

    public static void WuJiangGuanJie() => GeneralsYear.GradeTheUngraded();

    public static void WuJiangDeadJieSuan() => Deaths.Settle();

    public static void CreateNewWuJiang(int qty) => NewGenerals.Create(qty);

    public static int RandomAttr(int currentAttr, int maxAttr) => NewGenerals.DrawAbility(currentAttr, maxAttr);

    public static int LiGongJiLv(WuJiang_Rare f_rare) => GeneralsReview.GoodYearChance(f_rare);

    public static void ShowShengGuan() => Promotion.HoldCeremony(LunGongXingShang);

    public static void CheckNpc() => Whereabouts.PlaceTownspeople();

    public static void SetShiLiNpc() => Whereabouts.OpenOffices();

    public static void RandomWuJiangSheShi() => Whereabouts.PlaceGenerals();
}
