namespace Fenggu.Game;

/// <summary>能力值: one ability of one person, with what illness, items and overwork make of it.</summary>
public sealed class NengLiValue(bool IsMain, bool IsShengBing, int Work_times)
{
    /// <summary>The bonus of his best item.</summary>
    public int plus;
    public bool isshengbing = IsShengBing;
    /// <summary>The stored value.</summary>
    public int Value;
    public bool ismain = IsMain;
    public int work_times = Work_times;

    /// <summary>The value after illness.</summary>
    public int value
    {
        get => isshengbing ? Mathf.CeilToInt(Value * 0.5f) : Value;
        set => Value = value;
    }

    /// <summary>What nearly every rule reckons with.</summary>
    public int total => value + plus;

    /// <summary>What he brings to a stratagem: less the more he has worked this year, whether ill or not.</summary>
    public int workValue => Mathf.CeilToInt(Value * work_times switch { < 2 => 1f, 2 => 0.75f, _ => 0.5f }) + plus;

    public Color color => isshengbing ? Color.Bytes(208, 161, 217) : ismain ? Color.White : GradeColor(Value);

    /// <summary>The colour of a figure on the scale of abilities.</summary>
    public static Color GradeColor(int figure) => figure switch
    {
        >= 80 => Color.Bytes(26, 244, 123),
        >= 60 => Color.Bytes(251, 245, 114),
        >= 30 => Color.White,
        _ => Color.Bytes(180, 180, 180),
    };

    public override string ToString()
    {
        if (plus < 1) return value.ToString();
        return ismain ? $"{value} <size=80>（+{plus}）</size>" : $"{value}<size=60> (+{plus})</size>";
    }
}
