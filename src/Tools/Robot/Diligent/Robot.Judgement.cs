namespace Fenggu.Tools;

// What the diligent robot does where the curious one would throw dice: in quizzes, fights and hearings.
sealed partial class Robot
{
    const int ShortLife = 50;

    /// <summary>In 武艺, over an opponent whom he can expect to beat.</summary>
    const int SafeLead = 8;

    (M_S_MissionII Mission, SensiblePlayer Mind)? quizzed;

    /// <summary>In points of progress. Fate does not grow back.</summary>
    static int DreadOfFate => Option.I.f_mingshu < ShortLife ? 40 : 12;

    /// <summary>A lost duel costs physique; the nearer that is to his age, the more progress he gives up to avoid one.</summary>
    static int DreadOfWounds => IsFrail ? 80 : 15;

    /// <summary>From his fortieth year on, physique that is lost stays lost.</summary>
    static bool IsFrail => Option.I.f_tipo < ZhuJue.f_old + 40 || ZhuJue.f_old >= 40;

    /// <summary>Makes one act, as a detour does.</summary>
    bool UseJudgement()
    {
        if (GameTutor.isPlaying() || HelpManager.IsShowing) return false;
        if (GameWindow.Top is ZhiShiWuJiangSelectWindow && Button("确定") == null) return false;
        if (GameResult.IsShowing && Any<GameButton>(button => button.Caption.StartsWith("赏画吟诗")) != null) Hand.Press(Key.Escape);
        else if (BattleManager.instance is { } battle) FightSensibly(battle);
        else if (Stage.Current.Scene is ContestScene) ContendSensibly();
        else if (SensibleStep() is { } step) Hand.Click(step);
        else if (GameDialogue.Running is { Choices.Count: 0 } && GameDialogue._info is D_GameOver) Hand.Press(Key.Enter);
        else return false;
        return true;
    }

    Clickable? SensibleStep() => GameWindow.Top switch
    {
        MissionSelectionWindow { Page: { } page } => BestAnswer(page),
        JunDuiBuShuWindow or ZhanDouBuShuWindow => Button("出战", "自动编制"),
        ShuZhaiDuShuWindow => Any<ShuZhaiDuShuOption>(choice => choice.AccessibleName != "跳过"),
        _ => TownChoice("罢了，上路罢", "领罪上路", "甘愿领罚", "另投明主"),
    };

    Clickable? BestAnswer(MissionIIPlus.QA page)
    {
        var mission = GameMissionII.Taken!;
        if (quizzed?.Mission != mission) quizzed = (mission, new(mission));
        var chain = M_G_MissionIIQA.By_mission(mission.f_mission.f_name).FindAll(row => row.f_eventname == page.eventname);
        var mind = quizzed.Value.Mind;
        double Worth(M_G_MissionIIQA step) => mind.Worth(step) - step.Main() switch
        {
            { Type: QADealType.单挑 } => (1 - mind.WinningOdds(step)) * DreadOfWounds,
            { Type: QADealType.性格判定, Words: [var trait, ..] } when XingGe.isNegative(trait, ZhuJue.I) => DreadOfFate,
            _ => step.Effects().Any(effect => effect is { Type: QADealType.命数, Numbers: [< 0, ..] }) ? DreadOfFate : 0,
        };
        var best = page.a.MaxBy(answer => Worth(chain.First(row => row.f_event_index == answer.id)));
        return Any<MissionSelectionOption>(option => option.GetAnswer() == best);
    }

    void FightSensibly(BattleManager scene)
    {
        if (Button("离开") is { } leave)
        {
            Story.NoteFight(scene.Battle.Outcome!.Value);
            Hand.Click(leave);
        }
        else if (scene._battlePhase != BattlePhase.战前部署 && Button("跳过") is { } skip) Hand.Click(skip);
        else Hand.Press(Key.Enter);
    }

    void ContendSensibly()
    {
        if (Button("离开") is { } leave)
        {
            Story.NoteFight(((ContestScene)Stage.Current.Scene!).Outcome.Result);
            Hand.Click(leave);
            return;
        }
        if (Button("追加论点", "开始", "继续") is { } step) Hand.Click(step);
        Hand.Press(Key.Escape);
    }
}
