namespace Fenggu.Tools;

/// <summary>Some years of the robot in the real program. Between them these plays go through the whole game.</summary>
sealed record DrawnPlay(string Name, int Seed, int Years, RobotOrders Orders)
{
    static readonly string RichLife = Path.Combine(RealProgram.Checkout, "tests", "Tools", "Saves", "rich-life.save");

    public static IReadOnlyList<DrawnPlay> All { get; } =
    [
        new("newcomer", 2, 2, new()),
        new("officer", 1, 2, new("群英荟萃", Standing.Officer)),
        new("governor", 3, 2, new("群雄逐鹿", Standing.Governor)),
        new("ruler", 5, 2, new("赤壁之战", Standing.Ruler)),
        new("late-life", 4, 2, new() { SavedLife = RichLife }),
        new("diligent", 7, 2, new() { IsDiligent = true }),
        new("diligent-late-life", 1, 2, new() { IsDiligent = true, SavedLife = RichLife }),
    ];

    /// <summary>False, and the reason is told, when the robot met a fault.</summary>
    /// <param name="perform">Carries out an act, which it is told with its screen.</param>
    /// <param name="isOver">Breaks the play off.</param>
    public bool Run(Action<string, Action> perform, Action<float> letPass, Func<bool>? isOver = null)
    {
        var isBrokenOff = false;
        using var robot = new Robot(Seed, new Album(Path.GetTempPath()), Orders);
        robot.Hand.LetPass = letPass;
        robot.Hand.Perform = (what, act) =>
        {
            isBrokenOff = isOver?.Invoke() == true;
            if (isBrokenOff) throw new OperationCanceledException();
            // The robot spares itself saves and the work that a window does ahead. A player has both.
            DB.SavingOff = false;
            Stage.Current.IsRealTime = true;
            perform($"{robot.Hand.Screen}: {what}", act);
        };
        if (robot.Play(Years) is not { } failure || isBrokenOff) return true;
        Console.Error.WriteLine($"{Name}: {failure}");
        return false;
    }
}
