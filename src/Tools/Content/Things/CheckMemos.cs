namespace Fenggu.Tools;

/// <summary>There is one row for each kind of reminder, with a text unless play writes it.</summary>
sealed class CheckMemos : IContentCheck
{
    static readonly string[] WrittenInPlay =
        ["任务", "往季贡献", "更好的武器", "更好的文集", "更好的坐骑", "部曲招募", "部曲士气", "部曲开销", "府邸升级", "高级图纸", "马驹成熟"];

    static readonly string[] ShownOnce = ["第一次读书", "第一次巡城"];

    static readonly string[] Kinds =
    [
        .. WrittenInPlay, .. ShownOnce, "军事能力", "武艺能力", "部曲升级", "同僚数量", "更多门客", "空闲门客", "门客任务",
        "马舍空位", "访客", "成就", "命数", "体魄", "生病", "华佗五圣丹", "资源上交", "培养子女", "元服",
    ];

    public void Check(ContentBuild build)
    {
        foreach (var kind in Kinds) build.ExpectSome<M_S_JiYao>($"the reminder 「{kind}」", memo => memo.f_type == kind);
        foreach (var memo in M_S_JiYao.All) CheckMemo(build, memo);

    }

    static void CheckMemo(ContentBuild build, M_S_JiYao memo)
    {
        if (!Kinds.Contains(memo.f_type)) build.Unknown(build.PlaceOf(memo), "reminder", memo.f_type, Kinds);
        build.Expect(memo, M_S_JiYao.FirstBy_type(memo.f_type) == memo, "repeats a kind");
        build.Expect(memo, memo.f_desc != "" || WrittenInPlay.Contains(memo.f_type), "has no text");
        var staysDismissed = memo.f_chuli_type == JiYaoChuLiType.一次性;
        build.Expect(memo, staysDismissed == ShownOnce.Contains(memo.f_type), "must be 一次性 exactly when it is a first-time hint");
    }
}
