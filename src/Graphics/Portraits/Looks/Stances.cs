namespace Fenggu.Graphics.Portraits;

using static Stance;

/// <summary>Which stances go with a sitter's prop, dress and beard.</summary>
static class Stances
{
    const int BeardIsLongAt = 28;

    /// <summary>The stance asked for, or the plainest if that can't be taken. Where none is asked for, chance chooses.</summary>
    public static Stance Of(Look look, Chance chance)
    {
        Stance[] possible = [.. WithProp(look).Where(stance => Suits(stance, look))];
        return look.Stance is not { } wanted ? chance.Pick(possible) : possible.Contains(wanted) ? wanted : possible[0];
    }

    static Stance[] WithProp(Look look) => look.Prop switch
    {
        _ when look.IsChild => [侍立],
        Prop.拱手 or Prop.笏板 when look.IsArmoured => [抱拳],
        Prop.拱手 when look.IsWoman => [侍立],
        Prop.拱手 => [侍立, 捋须, 抱拳, 指点],
        Prop.垂手 => [侍立, 抱臂, 抱拳, 捋须],
        Prop.笏板 => [侍立, 侍立, 捋须],
        Prop.竹简 => [侍立, 展卷, 展卷, 捋须, 指点],
        Prop.佩剑 => [侍立, 拄剑, 拄剑, 抱臂, 抱拳, 指点, 捋须],
        Prop.羽扇 or Prop.拂尘 or Prop.酒爵 or Prop.玉玺 => [侍立, 指点],
        Prop.木杖 or Prop.九节杖 => [侍立, 捋须],
        Prop.长弓 or Prop.双剑 or Prop.双戟 => [侍立],
        _ when look.HoldsPole => [侍立, 横持, 横持, 肩扛, 肩扛, 抱臂, 捋须],
        _ when look.HoldsSidearm => [侍立, 肩扛],
        _ => [侍立],
    };

    static bool Suits(Stance stance, Look look) => stance switch
    {
        捋须 => look is { Beard: Beard.三绺 or Beard.垂须 or Beard.长髯, Age: >= BeardIsLongAt },
        抱臂 => !look.HasWideSleeves,
        _ => true,
    };
}
