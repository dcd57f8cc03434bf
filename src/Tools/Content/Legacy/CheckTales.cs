namespace Fenggu.Tools;

/// <summary>The rows and lines of the story and of the older events are what their classes expect, and the works fit their talks.</summary>
sealed class CheckTales : IContentCheck
{
    const int LongestLine = 110, LongestAnswer = 24;
    const string Opponent = ZX_TianXiaWuShuang5_0.Opponent;

    public void Check(ContentBuild build)
    {
        var steps = Talks<ZhuXianCommon, M_S_ZhuXian>(build, row => row.f_classname, M_S_ZhuXianDetail.All);
        var events = Talks<LSEventCommon, M_S_LiShiEvent>(build, row => row.f_classname, M_S_LiShiEventDetail.All);
        steps.ForEach(step => CheckStep(build, step));
        foreach (var played in events.OfType<PlayedEvent>()) CheckEvent(build, played);
        foreach (var chapter in M_S_ZhuXian.All.GroupBy(step => step.f_step))
            build.Expect(chapter.First(), chapter.Count(step => step is { f_index: 0, f_progress: > 0 }) == 1,
                "needs one opening with a target");
        CheckWorks(build);
    }

    /// <summary>The talks of a family that have their row.</summary>
    static List<TTalk> Talks<TTalk, TRow>(ContentBuild build, Func<TRow, string> classOf, IEnumerable<ISpokenLine> lines)
        where TTalk : LineTalk where TRow : Row<TRow>, IRowClass
    {
        List<TTalk> talks = [.. Behaviours.Names<TTalk>().Select(name => Behaviours.Create<TTalk>(name)!)];
        build.Require<TRow>(talks.Select(talk => talk._EventName));
        foreach (var row in Row<TRow>.All)
            build.Expect(row, Behaviours.Create<TTalk>(classOf(row))?._EventName == row.f_name, "doesn't name its own class");
        foreach (var line in lines) build.Find<TRow>(build.PlaceOf((Row)line), "eventname", line.f_eventname);
        return talks.FindAll(talk => Row<TRow>.GetEntity(talk._EventName) != null);
    }

    static void CheckStep(ContentBuild build, ZhuXianCommon step)
    {
        string[] roles = step is ZX_TianXiaWuShuang5_0 ? [Opponent] : [];
        CheckLines(build, step.Row, step.Lines, roles, ["zhujuexing", "zhujuexingming", .. roles]);
        foreach (var index in step.Answers.Keys)
            build.Expect(step.Row, step.Lines.Exists(line => line.f_index == index && line.IsAnswer), $"needs an answer as line {index}");
    }

    static void CheckEvent(ContentBuild build, PlayedEvent played)
    {
        var row = played.Row;
        var lines = played.Lines;
        CheckLines(build, row, lines, [], []);
        build.Expect(row, M_MapTile.At(row.f_pos)?.f_tile_type == TileType.大地图_其他, "must lie on open ground");
        var answers = played is DebatedEvent or LS_HuoShaoChiBi ? LineTalk.MostAnswers : 0;
        build.Expect(row, lines.Count(line => line.IsAnswer) == answers, $"needs {answers} answers");
        foreach (var outcome in new[] { ShiLiDialogueType.结果1, ShiLiDialogueType.结果2 })
            build.Expect(row, played is not DebatedEvent || lines.Exists(line => line.f_type == outcome), $"needs a line of {outcome}");
    }

    static void CheckLines(ContentBuild build, Row owner, List<ISpokenLine> lines, string[] roles, string[] variables)
    {
        build.Expect(owner, lines is [{ IsAnswer: false }, ..], "must begin with a spoken line");
        build.Expect(owner, lines.DistinctBy(line => line.f_index).Count() == lines.Count, "has two lines of one index");
        foreach (var line in lines)
        {
            var place = build.PlaceOf((Row)line);
            if (line.f_wujiang is not ("" or LineTalk.Player) && !roles.Contains(line.f_wujiang))
                build.Find<M_G_WuJiang>(place, "speaker", line.f_wujiang);
            foreach (var name in LineMarks.Variables(line.f_dialogue).Except(variables))
                build.Unknown(place, "variable", name, variables);
            var most = line.IsAnswer ? LongestAnswer : LongestLine;
            if (LineMarks.PlainLength(line.f_dialogue) > most) build.Error(place, $"is longer than the {most} characters that fit");
        }
    }

    static void CheckWorks(ContentBuild build)
    {
        build.Require<M_G_Work>("开发农田", "破坏城墙");
        foreach (var work in M_G_Work.All)
        {
            build.Expect(work, work.f_maxpeople <= WorkTalk.Places, $"takes more than the {WorkTalk.Places} people its talk knows");
            build.Expect(work, M_S_WuJiang.Table.FindColumn(work.f_nengli) != null, "names no column of the person table");
        }
    }
}
