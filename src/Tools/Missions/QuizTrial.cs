namespace Fenggu.Tools;

/// <summary>How one run of a quiz ended: 0 failure, 1 success, 2 great success.</summary>
sealed record QuizRun(Calibre Calibre, int Result, bool IsPerfect, int Progress);

/// <summary>Plays a quiz through the real engine, without its window and its pay. Its fights are really fought.</summary>
sealed class QuizTrial(M_G_MissionII template)
{
    const int Purse = 2000;

    public M_G_MissionII Template => template;

    public List<QuizRun> Runs { get; } = [];

    /// <summary>The answers given on each page that has a choice.</summary>
    public Dictionary<M_G_MissionIIQA, List<int>> Choices { get; } = [];

    /// <summary>Every fight that was chosen, with the odds that the character had given himself.</summary>
    public List<(QADealType Kind, double Expected, bool IsWon)> Fights { get; } = [];

    public void Play(Calibre calibre)
    {
        using var _ = Umpire.Preside();
        var mission = Prepare(calibre);
        var kind = new MissionIIPlus();
        var mind = new SensiblePlayer(mission);
        kind.StartQA(mission);
        for (var page = kind.GetQA(); !page.showResult;)
        {
            var chain = M_G_MissionIIQA.By_mission(template.f_name).FindAll(row => row.f_eventname == page.eventname);
            M_G_MissionIIQA StepOf(MissionIIPlus.Answer answer) => chain.First(row => row.f_event_index == answer.id);
            var chosen = page.a.MaxBy(answer => mind.Worth(StepOf(answer)))!;
            if (page.a.Count > 1) Note(chain.First(row => row.f_main_deal_next.Contains(chosen.id)), chosen.id);
            if (kind.AnswerQA(chosen) is { qawindow: false, showResult: false }) Fight(kind, StepOf(chosen), mind);
            QuizNotes.Tell();
        }
        var isPerfect = template.f_level == MissionLevel.下级 ? mission.f_progress >= Msp_WJ1_ZhiAn.FullProgress : mission.f_plus == 1;
        Runs.Add(new(calibre, mission.f_result, isPerfect, mission.f_progress));
        mission.MissionObject().Clear();
    }

    void Fight(MissionIIPlus kind, M_G_MissionIIQA answer, SensiblePlayer mind)
    {
        var expected = mind.WinningOdds(answer);
        kind.LeaveForFight(outcome =>
        {
            Fights.Add((answer.f_main_dealtype, expected, outcome.IsWon));
            kind.BackAction(outcome);
        });
        kind.GetQA();
    }

    void Note(M_G_MissionIIQA page, int answer)
    {
        Choices.TryAdd(page, []);
        Choices[page].Add(answer);
    }

    /// <summary>On a middle mission every other character goes alone.</summary>
    M_S_MissionII Prepare(Calibre calibre)
    {
        var mission = M_S_MissionII.NewEntity();
        var helpers = template.f_level == MissionLevel.中级 ? RandomA.Range(0, 2) : template.f_duiyouqty;
        mission.f_mission = template;
        mission.f_days = template.f_days;
        mission.f_map_point = M_S_MapPoint.NewEntity();
        mission.f_duiyous = [.. M_S_WuJiang.All.Where(person => person.f_npctype == NPCType.武将 && person.isDengChang()).Take(helpers)];
        foreach (var person in mission.f_duiyous.Prepend(ZhuJue.I)) calibre.Shape(person, template);
        ZhuJue.f_gold = Purse;
        return mission;
    }
}
