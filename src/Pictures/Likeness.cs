namespace Fenggu.Pictures;

/// <summary>Whose face, and at what age: "关羽@42". Without an age he is as old as his looks say.</summary>
public sealed record Likeness(string Face, int? Age = null)
{
    /// <summary>Whatever else may follow is no part of it.</summary>
    public static Likeness Read(string key)
    {
        var words = key.Split('@');
        return new(words[0], words is [_, var age, ..] && int.TryParse(age, out var years) ? years : null);
    }

    public override string ToString() => Age == null ? Face : $"{Face}@{Age}";
}
