namespace Fenggu.Game;

public sealed partial class HuiYiJiLu
{
    public const string ShowDuLiYiJian = "[ShowDuLiYiJian]";

    /// <summary>The opinions that a council on independence shows at its marker.</summary>
    public DuLiInfos? duLiInfos { get; init; }
}
