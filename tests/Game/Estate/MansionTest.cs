namespace Fenggu.Game.Tests;

/// <summary>A new officer on the mansion tab.</summary>
public abstract class MansionTest : GameTest
{
    protected MansionTest()
    {
        Player = Headless.StartWithStage(seed: 1);
        QuickLife.Start("赤壁之战");
        SampleGame.Play(MainUI.FuDiTab);
    }

    protected Driver Player { get; }

    protected static string Told => GameResult.Lines.Select(line => line.Text).Join("|");

    protected static void Stock(params (string Name, int Amount)[] goods)
    {
        foreach (var (name, amount) in goods)
            if (name == BuildCost.Money) ZhuJue.f_gold = amount;
            else CangKu.SetCaiLiao(name, amount);
    }

    /// <summary>Raises a building by the real rule, with exactly what each level takes.</summary>
    protected static M_S_FuDiSheShi Build(string name, int level)
    {
        var facility = Mansion.Facility(name);
        ZhuJue.I.f_guanjie = GuanJie.一品;
        while (facility.f_lv < level)
        {
            var plan = new BuildPlan(facility);
            if (!plan.IsConditionMet) Build(Mansion.Residence, plan.Next!.f_needzhengtinglv);
            Stock([.. plan.Costs.Select(cost => (cost.Name, cost.Needed))]);
            Assert.True(plan.Build());
        }
        return facility;
    }

    protected static void Marry(string speciality)
    {
        var spouse = M_S_JiaZu.NewEntity();
        spouse.f_ispeiou = true;
        spouse.f_chengyuan = M_S_WuJiang.FindEntity(person => person.f_sex != ZhuJue.I.f_sex && person.isDengChang())!;
        spouse.f_techang = M_G_TeChang.Require(speciality);
    }

    protected void Click(params string[] captions)
    {
        foreach (var caption in captions)
        {
            Player.Advance(0.1f);
            Player.Click(caption);
        }
        Player.Advance(0.1f);
    }
}
