namespace Fenggu.Game.Tests;

/// <summary>A test in a new life, on the protagonist's page.</summary>
public abstract class PersonPageTest : GameTest
{
    protected PersonPageTest()
    {
        Player = Headless.StartWithStage(seed: 1);
        QuickLife.Start("赤壁之战");
        SampleGame.Play(MainUI.ZhuJueTab);
    }

    protected Driver Player { get; }

    protected static M_S_BaoWu Give(Func<M_G_BaoWu, bool> which) => ShengChenUtil.CreateBaoWu(M_G_BaoWu.All.First(which), ZhuJue.I, false);
}
