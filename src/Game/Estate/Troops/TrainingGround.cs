namespace Fenggu.Game;

/// <summary>练武场: the player's own soldiers are made whole, heartened, trained and sent home.</summary>
public static class TrainingGround
{
    public const string Name = "练武场", Armoury = "军械处";
    public const int FullMorale = 100;
    const float MoraleAGrain = 40;

    public static M_S_FuDiSheShi Building => Mansion.Facility(Name);

    public static List<M_S_BuQu> Units => ZhuJue.I.GetBuQus();

    public static int Capacity => Building.f_params_int.ElementAtOrDefault(0);

    public static int Days => Building.f_params_int.ElementAtOrDefault(1);

    public static int Experience => WithCare(Building.f_params_int.ElementAtOrDefault(2));

    public static int WithCare(int experience) => TeChang.Contains("善养士卒") ? Mathf.RoundToInt(experience * 1.25f) : experience;

    public static int GetHuiFuLiangShi(List<M_S_BuQu> units, int morale) =>
        units.Sum(unit => Mathf.RoundToInt(unit.f_qty * Math.Max(0, FullMorale - morale) * unit.f_bingzhong.f_lv / MoraleAGrain));

    public static int GetHuiFuGold(List<M_S_BuQu> units) =>
        units.Sum(unit => unit.f_bingzhong.f_lv * Math.Max(0, unit.f_maxqty - unit.f_qty));

    public static void RestoreMorale()
    {
        var cost = new BuildCost(CangKu.LiangShi, GetHuiFuLiangShi(Units, ZhuJue.I.f_shiqi));
        if (ZhuJue.I.f_shiqi >= FullMorale) GameResult.Say("士气已满");
        else if (cost.IsShort) GameResult.Say("粮食不足", ResultType.BAD);
        else
        {
            cost.Pay();
            ZhuJue.I.f_shiqi = FullMorale;
            GameResult.Say("士气已恢复到最大值", ResultType.GOOD);
            DB.Save();
        }
    }

    /// <param name="needless">What the player is told when nobody is missing.</param>
    /// <param name="done">And when the ranks are filled.</param>
    public static void Refill(List<M_S_BuQu> units, string needless, string done)
    {
        var cost = new BuildCost(BuildCost.Money, GetHuiFuGold(units));
        if (cost.Needed == 0) GameResult.Say(needless);
        else if (cost.IsShort) GameResult.Say("资金不足", ResultType.BAD);
        else
        {
            SE.Coin.Play();
            cost.Pay();
            units.ForEach(unit => unit.f_qty = unit.f_maxqty);
            GameResult.Say(done, ResultType.GOOD);
            GameChengJiu.Up(ChengJiu.部曲);
            DB.Save();
        }
    }

    /// <summary>Shares the experience among the units by their soldiers who can still learn.</summary>
    /// <returns>A line for each unit in which soldiers have become ready.</returns>
    public static List<string> Train()
    {
        List<string> news = [];
        var learners = Units.Sum(Troops.Learners);
        foreach (var unit in Units.FindAll(unit => Troops.Learners(unit) > 0))
        {
            var before = unit.f_upgradenumbers;
            Troops.SetExperience(unit, unit.f_exp + Mathf.RoundToInt((float)Experience * Troops.Learners(unit) / learners));
            if (unit.f_upgradenumbers > before) news.Add($"{unit.f_upgradenumbers - before}名{unit.f_bingzhong.f_showname}达到了升级条件");
        }
        MingShu.Do(XingWei.训练);
        Toil.Spend(Days);
        return news;
    }

    /// <summary>Soldiers leave a unit together with their places; a unit without places is no more.</summary>
    public static void Discharge(M_S_BuQu unit, int soldiers)
    {
        unit.Grow(-soldiers);
        unit.f_upgradenumbers = Math.Min(unit.f_upgradenumbers, unit.f_qty);
        if (unit.f_maxqty < 1) unit.Delete();
    }
}
