namespace Fenggu.Samples;

/// <summary>A player who does only what he is told, for samples, tests and the pictures of the lessons.</summary>
public sealed class Pupil
{
    const int MostActs = 200;

    readonly Driver user = new();

    /// <summary>The page has shown its step and he knows where to click, or a line of the lesson is before him.</summary>
    public static bool IsAddressed => GameTutor.Page != null || GameDialogue.Running != null && GameDialogue._info is TutorCommon;

    /// <summary>Begins a life in which only this lesson is open, and walks into the moment at which the game offers it.</summary>
    public static Pupil Of(TutorType lesson, string? scenario = null, bool eventful = false)
    {
        QuickLife.Start(scenario, eventful: eventful);
        HeadStart.Give(lesson switch { TutorType.太守 => Standing.Governor, TutorType.君主 => Standing.Ruler, _ => Standing.Newcomer });
        var pupil = new Pupil();
        var row = M_S_Tutor.FindEntity(row => row.f_type == lesson)!;
        row.f_isfinish = lesson != TutorType.势力任务;
        SampleGame.Play(row.f_isfinish ? MainUI.DiTuTab : MainUI.ZhuJueTab);
        row.f_isfinish = false;
        pupil.Approach(lesson);
        for (var acts = 0; !GameTutor.isPlaying() && acts < MostActs; acts++) pupil.Act();
        pupil.Look();
        return pupil;
    }

    /// <summary>Goes on until this step is before him, or the lesson has ended.</summary>
    /// <param name="seeing">Is called for every step that he is shown.</param>
    public void Follow(Predicate<M_S_TutorDetail>? until = null, Action<M_S_TutorDetail>? seeing = null)
    {
        var lesson = GameTutor._CurrentTutor ?? throw new InvalidOperationException("no lesson is running");
        for (var acts = 0; GameTutor._CurrentTutor == lesson; acts++)
        {
            if (acts > MostActs) throw new InvalidOperationException($"{lesson._Type} doesn't get past step {lesson._Index}");
            if (IsAddressed && lesson.Shown is { } step)
            {
                seeing?.Invoke(step);
                if (until?.Invoke(step) == true) return;
            }
            Act();
        }
    }

    /// <summary>Where the guide is silent he reads on, gives the first answer, and has a battle fought for him.</summary>
    public void Act()
    {
        if (GameTutor.Page?.WayOn is { } point) user.ClickAt(point);
        else if (GameDialogue.Running is { } talk) user.Press(talk.Choices.Count > 0 ? Key.Digit1 : Key.Space);
        else if (BattleManager.instance is { } battle) user.Click(battle._battlePhase == BattlePhase.GameOver ? "离开" : "跳过");
        else if (GameResult.IsShowing) user.Press(Key.Space);
        Look();
    }

    /// <summary>The guide comes a frame after the screen's rest, and moves a little itself.</summary>
    public void Look()
    {
        user.Settle();
        user.Advance(2 * Stage.FixedStep);
        user.Settle();
    }

    static void Ripen(TutorType lesson)
    {
        switch (lesson)
        {
            case TutorType.体力: ZhuJue.f_tili = 55; break;
            case TutorType.空闲时间: M_S_MissionII.ForEachEntity(mission => mission.f_times = 0); break;
            case TutorType.战斗: Option.I.f_jingguo = 2; break;
            case TutorType.宝物: ShengChenUtil.CreateBaoWu(M_G_BaoWu.Require("金创药"), ZhuJue.I, false); break;
        }
        MainUI.UpdateAll();
    }

    void Approach(TutorType lesson)
    {
        if (lesson == TutorType.势力任务) return;
        Look();
        if (lesson == TutorType.势力功过) TutorMethod.StartTutor(lesson);
        else if (lesson == TutorType.将军府邸) user.Click("府邸");
        else if (lesson == TutorType.君主) user.Click("官署");
        else
        {
            user.Click("市集");
            Look();
            Ripen(lesson);
            user.Click("离开");
        }
        Look();
    }
}
