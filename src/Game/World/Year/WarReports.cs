using System.Text.RegularExpressions;

namespace Fenggu.Game;

/// <summary>Tells the player the year's reports and what follows from them for him.</summary>
public delegate void ReportsHook(WarReports reports, Action next);

/// <summary>The player has been posted to another city and may go there at once.</summary>
public delegate void MoveHook(Action next);

/// <summary>The player's faction has fallen. He joins another with `Service.JoinAsPlayer` and goes on, or the life ends here.</summary>
public delegate void NewFactionHook(Action next);

/// <summary>One faction is left, and the life ends with this news.</summary>
public delegate void UnificationHook(string news, Action next);

/// <summary>What the reports mean for the player. The last that applies holds.</summary>
public enum ReportsEnding { None, Move, FactionLost, Unification }

/// <summary>报告: the news of one year end, in conversation markup.</summary>
public sealed record WarReports(IReadOnlyList<string> Messages, ReportsEnding Ending)
{
    public static M_S_XiaoXi Add(string message)
    {
        var report = M_S_XiaoXi.NewEntity();
        report.f_name = ID.create();
        report.f_message = message;
        return report;
    }

    /// <summary>Puts the player into his home city, out of any facility.</summary>
    public static void MoveHome()
    {
        if (ZhuJue.City is not { } home) return;
        var option = Option.I;
        (option.f_city, option.f_sheshi, option.f_worldpos) = (home.f_name, "", home.f_city!.f_pos);
    }

    /// <summary>Writes the unification into the chronicle.</summary>
    /// <returns>The line.</returns>
    public static string RecordUnification()
    {
        var victor = M_S_ShiLi.FindEntity(faction => !faction.f_isfinished)?.GetJunZhu() ?? ZhuJue.I;
        var line = $"{Life.MingCi(victor.FullName())}消灭了其他势力，统一天下。";
        Life.Add(line);
        return line;
    }

    /// <summary>After the reading: asks the hook of the ending, if there is one.</summary>
    public void Conclude(Action next)
    {
        switch (Ending)
        {
            case ReportsEnding.Unification: Hooks.Top<UnificationHook>()!(RecordUnification(), next); break;
            case ReportsEnding.FactionLost: Hooks.Top<NewFactionHook>()!(next); break;
            case ReportsEnding.Move: Hooks.Top<MoveHook>()!(next); break;
            default: next(); break;
        }
    }

    [Step<YearEnd>(YearEnd.Reports)]
    static void ReadReports(Action next)
    {
        var rows = M_S_XiaoXi.All.ToList();
        var reports = new WarReports(rows.ConvertAll(row => row.f_message), rows.Select(EndingOf).DefaultIfEmpty().Max());
        foreach (var row in rows) row.Delete();
        if (rows.Count == 0) next();
        else Hooks.Top<ReportsHook>()!(reports, next);
    }

    static ReportsEnding EndingOf(M_S_XiaoXi report) =>
        report.f_istongyi ? ReportsEnding.Unification
        : report.f_ismiewang ? ReportsEnding.FactionLost
        : report.f_isrendi ? ReportsEnding.Move
        : ReportsEnding.None;

    [Hook<ReportsHook>]
    static void ShowOnScroll(WarReports reports, Action next)
    {
        var text = Regex.Replace(string.Join("\n", reports.Messages), @"\[em\d\](.*?)\[/em\d\]", name => Life.MingCi(name.Groups[1].Value));
        GameResult.ShowResult($"{Option.I.f_nian}年 天下战报", text, () => reports.Conclude(next));
    }

    [Hook<MoveHook>]
    public static void AcceptMove(Action next)
    {
        MoveHome();
        GameController.LoadCity();
        next();
    }

    [Hook<NewFactionHook>]
    public static void JoinAnyFaction(Action next)
    {
        Service.JoinAsPlayer(RandomA.Pick(M_S_ShiLi.FindEntities(faction => !faction.f_isfinished))!);
        AcceptMove(next);
    }

    [Hook<UnificationHook>]
    static void EndWithUnification(string news, Action next) => GameResult.ShowResult("天下一统", news, GameController.EndLife);
}
