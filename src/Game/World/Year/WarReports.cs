namespace Fenggu.Game;

/// <summary>What the reports mean for the player. The last that applies holds.</summary>
public enum ReportsEnding { None = 0, Move = 1, FactionLost = 2, Unification = 3 }

/// <summary>报告: the news of one year end, in conversation markup.</summary>
public static class WarReports
{
    public static M_S_XiaoXi Add(string message, Concern concern = Concern.Others)
    {
        var report = M_S_XiaoXi.NewEntity();
        report.f_name = ID.create();
        report.f_message = message;
        report.f_concern = concern;
        return report;
    }

    /// <summary>The player stands neither in his home city nor at its gate.</summary>
    public static bool IsAway => ZhuJue.City is { } home && Option.I.f_worldpos != home.f_city.f_pos;

    /// <summary>Puts the player into his home city, out of any facility.</summary>
    public static void MoveHome()
    {
        if (ZhuJue.City is not { } home) return;
        var option = Option.I;
        option.f_sheshi = "";
        option.f_worldpos = home.f_city.f_pos;
        option.f_city = home.f_name;
    }

    /// <summary>Writes the unification into the chronicle.</summary>
    /// <returns>The victor.</returns>
    public static M_S_WuJiang RecordUnification()
    {
        var victor = M_S_ShiLi.FindEntity(faction => !faction.f_isfinished)?.GetJunZhu() ?? ZhuJue.I;
        Life.Add($"{Life.MingCi(victor.FullName())}消灭了其他势力，统一天下。");
        return victor;
    }

    /// <summary>Deletes the reports that were read.</summary>
    public static ReportsEnding File(List<M_S_XiaoXi> reports)
    {
        var ending = reports.Select(EndingOf).DefaultIfEmpty().Max();
        foreach (var report in reports) report.Delete();
        return ending;
    }

    /// <summary>What changes his own life is his concern, and what names his lord, his faction or his city is that of his side.</summary>
    public static Concern ConcernOf(M_S_XiaoXi report)
    {
        if (EndingOf(report) != ReportsEnding.None) return Concern.Personal;
        return report.f_concern == Concern.Others && NamesOwnSide(report) ? Concern.OwnSide : report.f_concern;
    }

    static bool NamesOwnSide(M_S_XiaoXi report)
    {
        var side = ZhuJue.ShiLi ?? FallenSide();
        string?[] names = [side?.GetJunZhu()?.FullName(), side?.ShowName(), ZhuJue.City?.ShowName()];
        return names.OfType<string>().Any(name => IsNamed(name, report));
    }

    /// <summary>The faction that the player served until this year end, when its fall is among the reports.</summary>
    static M_S_ShiLi? FallenSide() => M_S_XiaoXi.FindEntity(report => report.f_ismiewang) is { } fall
        ? M_S_ShiLi.FindEntity(faction => faction.f_isfinished && IsNamed(faction.ShowName(), fall))
        : null;

    static bool IsNamed(string name, M_S_XiaoXi report) => report.f_message.Contains($"]{name}[");

    /// <summary>The talk hands the year on by itself.</summary>
    [Step<YearEnd>(YearEnd.Reports)]
    static void ReadReports(Action next)
    {
        var reports = M_S_XiaoXi.All.ToList();
        if (reports.Count > 0 && GameApp.HasStage)
        {
            GameDialogue.StartConversation(new D_XiaoXi(reports));
            return;
        }
        FollowUnasked(File(reports));
        next();
    }

    static ReportsEnding EndingOf(M_S_XiaoXi report) =>
        report.f_istongyi ? ReportsEnding.Unification
        : report.f_ismiewang ? ReportsEnding.FactionLost
        : report.f_isrendi ? ReportsEnding.Move
        : ReportsEnding.None;

    /// <summary>Without a stage, as in a simulation, the player goes where he is sent and serves whoever is left.</summary>
    public static void FollowUnasked(ReportsEnding ending)
    {
        if (ending == ReportsEnding.None) return;
        if (ending == ReportsEnding.Unification) RecordUnification();
        if (ending == ReportsEnding.FactionLost) MeritReview.ForgiveYear();
        if (ZhuJue.ShiLi is null) Service.JoinAsPlayer(RandomA.One(M_S_ShiLi.FindEntities(faction => !faction.f_isfinished)));
        MoveHome();
    }
}
