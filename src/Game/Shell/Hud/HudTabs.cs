namespace Fenggu.Game;

/// <summary>What the five tabs of the HUD do.</summary>
public static class HudTabs
{
    public static void OpenPlayer()
    {
        OpenTabPage(MainUI.ZhuJueTab, GamePage.ShowZhuJue);
        GameTutor.Next("主角");
    }

    public static void OpenFaction()
    {
        OpenTabPage(MainUI.ShiLiTab, GamePage.ShowShiLi);
        GameTutor.Next("势力");
    }

    public static void OpenIntelligence() => OpenTabPage(MainUI.QingBaoTab, GamePage.ShowXinXi);

    public static void OpenMap()
    {
        SE.Page.Play();
        MainUI.ToggleIndex = MainUI.DiTuTab;
        MainUI.UpdateAll();
        FuDiManager.Close();
        ZhengTingManager.Exit();
        ClosePages();
        if (Option.I.f_city == "" || MainScene.IsMapShown) CamaraManager.ShowMap();
        else CityManager.ShowMap();
        GameTutor.Next("地图");
        TutorMethod.StartTutor(TutorType.宝物, TutorType.太守, TutorType.君主);
    }

    public static void OpenMansion()
    {
        SE.Page.Play();
        MainUI.ToggleIndex = MainUI.FuDiTab;
        ClosePages();
        FuDiManager.Show();
        GameTutor.Next("府邸");
        TutorMethod.StartTutor(TutorType.将军府邸);
        JiaZu.CheckPeiOuLiWu();
    }

    static void ClosePages()
    {
        GamePage.Reset();
        GamePage.CloseAll();
    }

    /// <summary>Opens a page as the beginning of a new history.</summary>
    static void OpenTabPage(int tab, Action open)
    {
        SE.Page.Play();
        var earlier = GamePage.histories.Count;
        open();
        GamePage.histories.RemoveRange(0, earlier);
        MainUI.ToggleIndex = tab;
        FuDiManager.Close();
    }
}
