namespace Fenggu.Game;

/// <summary>The outcome of a mission, stratagem or battle: verdict, stars, and the contribution (贡献) by its sources.</summary>
sealed class MissionResult(MissionResultInfo info)
    : ResultScroll(info.Title, new HBox(64) { Align = Align.Stretch, Children = { Verdict(info).Grown(), Contribution(info) } })
{
    protected override void OnWake()
    {
        base.OnWake();
        if (info.state == MissionState.完成) SE.OK1.Play();
    }

    // A continuation takes the place of the talk about an illness.
    protected override void GoOn()
    {
        if (Then == null) GameController.CheckShengBing();
        else Then();
    }

    static VBox Verdict(MissionResultInfo info)
    {
        var verdict = new VBox(Theme.Gap) { Justify = Align.Center };
        if (info.state != MissionState.无) verdict.Add(new Seal($"{info.state}", 150).Aligned(Align.Center));
        if (info.star > 0) verdict.Add(new Stars(info.star, info.star, 64).Aligned(Align.Center));
        verdict.Add(new Text(info.Desc) { Align = Align.Center, LineSpacing = 1.6f });
        if (info.NengLiUp is { } ability)
            verdict.Add(new Text($"{ZhuJue.I.FullName()}的{ability}提升了 !!", color: Theme.Jade) { Align = Align.Center });
        return verdict;
    }

    static Node Contribution(MissionResultInfo info) => new Well
    {
        Figure("基本贡献", info.JiBenGongXian),
        Figure("额外贡献", info.PlusGongXian),
        Figure("技能贡献", info.SkillGongXian).With(line => line.Active = info.SkillGongXian > 0),
        Figure("协力贡献", info.XieLiGongXian),
        Figure("完成贡献", info.WanChengGongXian).With(line => line.Active = info.WanChengGongXian > 0),
        new Divider(),
        new Field("合计", new Text($"+{info.TotalGongXian}", Theme.Title, Theme.Vermilion) { Align = Align.End }),
    }.Sized(width: 500).Padded(36);

    static Field Figure(string label, int points) => new(label, new Text($"{points}") { Align = Align.End });
}
