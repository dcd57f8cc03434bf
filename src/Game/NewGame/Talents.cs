namespace Fenggu.Game;

/// <summary>天赋: ladders of advantages, bought between lives with banked 历练 points. Only the highest owned level counts.</summary>
public static class Talents
{
    /// <summary>Standing in every city.</summary>
    public const string Trust = "信";
    /// <summary>Intimacy with the faction's generals.</summary>
    public const string Courtesy = "礼";
    /// <summary>Gold.</summary>
    public const string Wealth = "富";
    /// <summary>Grain, wood and iron.</summary>
    public const string Nobility = "贵";
    /// <summary>Room for companions.</summary>
    public const string Honour = "义";

    /// <summary>The talents that raise a rating, in the order of <see cref="MissionAttr"/>.</summary>
    static readonly string[] OfRatings = ["威", "贤", "智", "雅", "勇"];

    public static IReadOnlyList<string> Kinds { get; } = [.. OfRatings, Trust, Courtesy, Wealth, Nobility, Honour];

    /// <summary>历练: the points that past lives have banked. They pay for talents and roles.</summary>
    public static int Points
    {
        get => DB.LoadKeyToInt(DBKey.LiLianPoint);
        set => DB.SaveKey(DBKey.LiLianPoint, value);
    }

    public static bool AnyCanBeRaised => Kinds.Any(CanBeRaised);

    /// <summary>Marks the owned levels in the table, which clearing and loading forget. Call it before the questions below.</summary>
    public static void Restore()
    {
        var bought = DB.LoadKeyToList(DBKey.TianFu);
        foreach (var level in M_G_TianFu.All) level.f_isunlock = level.f_lv == 0 || bought.Contains(level.f_name);
    }

    public static M_G_TianFu? Current(string kind) =>
        M_G_TianFu.FindEntities(level => level.f_type == kind && level.f_isunlock).MaxBy(level => level.f_lv);

    public static int Value(string kind) => Current(kind)?.f_value ?? 0;

    public static int RatingBonus(MissionAttr rating) => Math.Max(0, Value(OfRatings[(int)rating]));

    public static bool CanBeRaised(string kind) => Current(kind) is { f_cost: > 0 } level && Points >= level.f_cost;

    /// <summary>One of a level's descriptions with its value filled in.</summary>
    public static string Fill(string description, M_G_TianFu level) => description.Replace("[value]", level.f_value.ToString());

    /// <summary>Buys the next level, or tells the player why not.</summary>
    public static bool Buy(string kind)
    {
        Restore();
        if (Current(kind) is not { f_cost: > 0 } level || Level(kind, level.f_lv + 1) is not { } next)
        {
            GameResult.Say("已满级", ResultType.NORMAL);
            return false;
        }
        if (!CanAfford(level.f_cost)) return false;
        next.f_isunlock = true;
        SaveTianFu();
        Points -= level.f_cost;
        DS.SendEvent(level.f_ds_event);
        return true;
    }

    /// <summary>Gives back what all bought levels have cost.</summary>
    public static void RefundAll()
    {
        Restore();
        var bought = M_G_TianFu.FindEntities(level => level is { f_isunlock: true, f_lv: > 0 });
        Points += bought.Sum(level => Level(level.f_type, level.f_lv - 1)?.f_cost ?? 0);
        bought.ForEach(level => level.f_isunlock = false);
        SaveTianFu();
    }

    /// <summary>Tells the player when the points are too few.</summary>
    internal static bool CanAfford(int cost)
    {
        if (Points < cost) GameResult.Say("历练不足", ResultType.BAD);
        return Points >= cost;
    }

    public static M_G_TianFu? Level(string kind, int lv) =>
        M_G_TianFu.FindEntity(level => level.f_type == kind && level.f_lv == lv);

    static void SaveTianFu() => DB.SaveKey(DBKey.TianFu, M_G_TianFu.All.Where(level => level.f_isunlock).Select(level => level.f_name));
}
