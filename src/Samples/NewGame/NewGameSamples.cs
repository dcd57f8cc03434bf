namespace Fenggu.Samples;

/// <summary>The way into a new life with sample choices.</summary>
static class NewGameSamples
{
    [Sample("newgame/scenarios")]
    static void Scenarios()
    {
        SampleGame.Title();
        TestStart.ShowJuBenPage();
    }

    [Sample("newgame/roles")]
    static void RoleCards()
    {
        SampleGame.Title();
        TestStart.ShowJueSePage();
    }

    [Sample("newgame/character")]
    static void Character() => Creation();

    [Sample("newgame/character-locked")]
    static void Locked() => Creation("名门才女");

    [Sample("newgame/portraits")]
    static void Portraits() => Creation().ChangeTouXiang();

    [Sample("newgame/grades")]
    static void Grades()
    {
        Creation();
        NewGamePage.ShowDetailAttribute();
    }

    [Sample("newgame/factions")]
    static void Factions() => Creation().ShowShiLi();

    [Sample("newgame/factions-in-play")]
    static void FactionsInPlay()
    {
        QuickLife.Start("赤壁之战");
        SampleGame.Play();
        GameWindow.ShowXuanZeShiLiWindow().Init(_ => { });
        new Driver().Click("孙权");
    }

    [Sample("newgame/talents")]
    static void TalentTiles()
    {
        Talents.Points = 900;
        foreach (var kind in (string[])["威", "威", "富", "义"]) Talents.Buy(kind);
        SampleGame.Title().ShowTianFu();
    }

    [Sample("newgame/talent")]
    static void Talent()
    {
        TalentTiles();
        new Driver().Find<TianFuPage>().SelectTianFu("威");
    }

    static NewGamePage Creation(string role = "良家子")
    {
        SampleGame.Title();
        DB.LoadJueSe();
        StartGameInfo.Info = new() { juBen = M_JB_JuBen.GetEntity("反董诸侯"), jueSe = M_G_ZhuJue.GetEntity(role) };
        return TestStart.ShowPage(new NewGamePage());
    }
}
