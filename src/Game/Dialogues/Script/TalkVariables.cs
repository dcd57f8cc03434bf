namespace Fenggu.Game;

/// <summary>The variables all conversations of a life share. They are set, never cleared.</summary>
public sealed class TalkVariables
{
    /// <summary>After `DM`: whether the class knew the key.</summary>
    public const string Known = "known";

    readonly Dictionary<string, object> values = [];

    public object this[string name]
    {
        get
        {
            if (values.TryGetValue(name, out var value)) return value;
            Log.Error($"A conversation reads ${name}, which nobody has set.");
            return "";
        }
        set => values[name] = value;
    }
}
