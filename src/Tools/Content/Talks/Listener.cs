namespace Fenggu.Tools;

/// <summary>A player whom an author may forget.</summary>
/// <param name="Titles">What nobody calls this player.</param>
/// <param name="Phrases">What is never true of this player.</param>
/// <param name="Boasts">What this player doesn't say.</param>
sealed record Listener(string Who, string Titles, string Phrases, string Boasts)
{
    public static readonly Listener[] All =
    [
        new("a woman", "兄弟|贤弟|老弟|仁兄|兄台|好汉|后生|公子|相公", "抵足|自称[^，。]{0,8}(外甥|侄儿|女婿)", "大丈夫")
        {
            Known = { ["isnv"] = true, ["duixiangchenghu"] = "公子" },
        },
        new("a man", "夫人|姑娘|娘子", "不让须眉", "妾身")
        {
            Known = { ["isnv"] = false, ["duixiangchenghu"] = "姑娘" },
        },
        new("old", "年轻人|后生|贤弟|老弟", "年纪轻轻", "晚生")
        {
            Known = { ["nianling"] = 60 },
        },
    ];

    /// <summary>What the conditions of talks know of this player.</summary>
    public Dictionary<string, object> Known { get; } = [];
}
