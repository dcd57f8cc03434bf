namespace Fenggu.Game;

static class YearSamples
{
    /// <summary>Ends years until one has news.</summary>
    [Sample("year/reports")]
    static void Reports()
    {
        QuickLife.Start();
        SampleScene.Open();
        GameController.SeasonStart();
        var driver = new Driver();
        for (var year = 0; year < 10 && !driver.Sees("天下战报"); year++)
        {
            GameController.SeaonFinish();
            driver.Advance(2);
        }
    }

    [Sample("year/reports-pointed-at")]
    static void PointedAt()
    {
        Reports();
        var driver = new Driver();
        driver.Hover(driver.Find<TextLink>());
    }

    [Sample("year/reports-name")]
    static void NameInReports()
    {
        Reports();
        var driver = new Driver();
        driver.Click(driver.All<TextLink>().First());
    }
}
