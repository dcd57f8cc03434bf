namespace Fenggu.Game;

/// <summary>The moves that a fighter has: two plain ones, and those whose skill he has learned.</summary>
public static class Repertoire
{
    // The order matters: a favoured fighter always uses the last he has.
    static readonly (string SkillName, Func<DanTiaoWj, IZhaoShi> Make)[] Named =
    [
        ("回马枪", fighter => new ZS_HuiMaQiang(fighter)),
        ("十字劈", fighter => new ZS_ShiZiPi(fighter)),
        ("二连刺", fighter => new ZS_ErLianCi(fighter)),
        ("回头望月", fighter => new ZS_HuiTouWangYue(fighter)),
        ("蟒蛇出洞", fighter => new ZS_MangSheChuDong(fighter)),
        ("横扫千军", fighter => new ZS_HengSaoQianJun(fighter)),
        ("抱虎归山", fighter => new ZS_BaoHuGuiShan(fighter)),
        ("白蛇吐信", fighter => new ZS_BaiSheTuXin(fighter)),
        ("丹凤穿花", fighter => new ZS_DanFengChuanHua(fighter)),
        ("霸王举鼎", fighter => new ZS_BaWangJuDing(fighter)),
        ("青龙三摆尾", fighter => new ZS_QingLongSanBaiWei(fighter)),
    ];

    public static IEnumerable<IZhaoShi> NamedMoves(DanTiaoWj fighter)
    {
        foreach (var (skillName, make) in Named)
        {
            if (Contestants.Learned(fighter.WuJiang, skillName) is not { } skill) continue;
            var move = make(fighter);
            move.ZhaoShiName = skill.f_showname;
            yield return move;
        }
    }

    /// <summary>Each move as often as its weight, to be drawn from.</summary>
    public static List<IZhaoShi> GetZhaoShiList(DanTiaoWj fighter)
    {
        IZhaoShi[] moves =
            [new ZS_JinGong(fighter) { ZhaoShiName = "进攻" }, new ZS_FangShou(fighter) { ZhaoShiName = "防守" }, .. NamedMoves(fighter)];
        return [.. moves.SelectMany(move => Enumerable.Repeat(move, move.Weight(fighter.Stance)))];
    }
}
