namespace Fenggu.Game;

// The ways from the title into a life: loading a slot, and building a new one.
public sealed partial class TestStart
{
    public void StartGame()
    {
        SE.Page.Play();
        DS.setEvent(DS_Event.bz_kaishiyouxi);
        ShowChooser();
    }

    public void SelectCunDang(int slotid, CunDang? cunDang)
    {
        if (cunDang != null)
        {
            LoadGameAsync(slotid);
            return;
        }
        DS.setEvent(DS_Event.bz_chuangjiancundang);
        StartGameInfo.NewInfo(slotid);
        ShowJuBenPage();
    }

    /// <summary>A slot that can't be read says so and leaves the chooser open.</summary>
    public void LoadGameAsync(int slotid)
    {
        var result = DB.Load(slotid);
        if (result == LoadResult.Restored) GameResult.Say("最近的存档已损坏，已读取此前的一份");
        if (result.HasLife()) RunBehindLoadingScreen("加载中", EnterLoadedLife());
        else GameResult.Say(result == LoadResult.Missing ? "存档文件已丢失，无法读取" : "存档已损坏，无法读取", ResultType.BAD);
    }

    /// <summary>Deleting a slot ends its life. One that can't be read has nothing to settle and is only taken off the list.</summary>
    public void DeleteCunDang(int slotid)
    {
        if (DB.Load(slotid).HasLife()) ShowGameOverPage();
        else
        {
            DB.DeleteCunDang(slotid);
            ShowChooser();
        }
    }

    /// <summary>Builds the life that <see cref="StartGameInfo.Info"/> describes behind the loading screen, and enters it.</summary>
    public static void StartNewGame() => instance?.RunBehindLoadingScreen("初始化", InitJuBen2.InitDB());

    void ShowChooser() => ShowPage(new CunDangWindow()).Init(SelectCunDang, DeleteCunDang);

    IEnumerable<Wait> EnterLoadedLife()
    {
        // Who left in the middle of the first lesson would else be without a guide until the next year.
        GameController.BackAction = () =>
        {
            if (GameMissionII.Taken == null) TutorMethod.StartTutor(TutorType.势力任务);
        };
        LoadingLayer.AddProgress(0.5f, "加载存档");
        yield return 1f;
        foreach (var wait in GameScenes.BackToGameAsync(part => LoadingLayer.AddProgress(part * 0.5f + 0.5f, "即将完成"))) yield return wait;
    }

    void RunBehindLoadingScreen(string label, IEnumerable<Wait> work)
    {
        CloseWindows();
        LoadingLayer.StartProgress(label);
        RunRoutine(Watch(RunRoutine(work)));
    }

    // Work that succeeds takes this scene away. If it is still here when the work has ended, the player gets his menu back.
    IEnumerable<Wait> Watch(Job work)
    {
        yield return work;
        LoadingLayer.Active = false;
        DB.Clear();
        GameResult.Say("未能进入游戏", ResultType.BAD);
    }
}
