namespace Fenggu.Tools.Tests;

public sealed class MissionErrandTests : IDisposable
{
    readonly DirectoryInfo pictures = Directory.CreateTempSubdirectory("fenggu-test-");

    public void Dispose() => pictures.Delete(recursive: true);

    [Fact]
    public void An_officer_with_troops_takes_travels_plays_and_reports()
    {
        using var robot = new Robot(seed: 2, new Album(pictures.FullName), new(Standing: Standing.Officer) { Errands = ["DoMission"] });
        using var fights = SideTrip.StandIn(_ => FightResult.Win);
        var (isEquipped, hasMetQuiz) = (false, false);
        robot.Meddler = () =>
        {
            hasMetQuiz |= GameWindow.Top is MissionSelectionWindow;
            if (isEquipped || GameController.instance == null || MissionOffice.Offers.Count == 0 || GameController.IsYearTurning) return;
            isEquipped = true;
            MissionSamples.Equip();
            GameMissionII.SeasonFinish();
            GameMissionII.RandomMission();
            foreach (var offer in MissionOffice.Offers.FindAll(offer => offer.f_map_point == null)) offer.MissionObject().Clear();
            DB.Save();
            MainUI.UpdateAll();
            (GamePage.Current as Screen)?.Refresh();
        };
        var failure = robot.Play(years: 1);
        Assert.True(failure == null, $"{failure}");
        Assert.True(hasMetQuiz);
    }
}
