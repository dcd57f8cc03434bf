namespace Fenggu.Game;

/// <summary>
/// The outcome of a mission, stratagem or battle: verdict, the contribution (贡献) by its sources, and how near the year's target is.
/// Putting away that of a finished mission reports it.
/// </summary>
sealed class MissionResult : ResultScroll
{
    const float BonusShare = 0.5f, CountSeconds = 0.25f;

    readonly MissionResultInfo _Info;
    readonly Text PlusGongXian = new() { Align = Align.End }, TotalGongXian = new("", Theme.Title, Theme.Vermilion) { Align = Align.End };
    readonly YearStanding standing = new();
    readonly GameButton TiJiaoButtonA, TiJiaoButtonB, decline;
    readonly bool _isTiJiao;

    public MissionResult(MissionResultInfo info) : this(info, new VBox(Theme.Gap)) { }

    MissionResult(MissionResultInfo info, VBox body) : base(info.Title, body)
    {
        _Info = info;
        var isDone = info.state == MissionState.完成;
        _isTiJiao = isDone && info.resultType == MissionResultType.任务 && GameMissionII.Taken?.IsDone() == true;
        body.Add(new HBox(64) { Align = Align.Stretch, Children = { Verdict(info).Grown(), Sources(info) } }, standing);
        Lookup.LinkNames(body);
        TiJiaoButtonA = Foot.Add(GameButton.Primary("汇报任务", close));
        TiJiaoButtonB = Foot.Add(GameButton.Primary($"赏画吟诗，贡献再加{Bonus}", GongXianAds));
        decline = Foot.Add(new GameButton("不必了", close));
        GameTutor.RegisterListener("汇报任务", TiJiaoButtonA);
        GameTutor.RegisterListener("年度考课", standing);
        var deservesBonus = _isTiJiao
            ? GameMissionII.Taken!.f_mission.f_level >= MissionLevel.中级
            : isDone && info.resultType == MissionResultType.献策;
        ShowButtons(deservesBonus && Ads.IsCanShow(AdsType.任务贡献));
        // What a ruler wins in the field brings him no nearer to his next rank.
        standing.Active = info.resultType != MissionResultType.其他 || !ZhuJue.I.IsRuler();
        if (!standing.Active && !M_G_JunZhuLevel.Of(Option.I.f_junzhu_lv).f_is_max)
            body.Add(new Text("晋爵只凭政厅的政绩，战功不计在内。", Theme.Small, Theme.Faded) { Align = Align.Center });
        ShowFigures(0);
    }

    int Bonus => Mathf.CeilToInt(_Info.TotalGongXian * BonusShare);

    protected override void OnWake()
    {
        base.OnWake();
        if (TiJiaoButtonB.Active) Stage.Current.Input.ComeUp(InputRouter.TimeToThink);
        if (_Info.state == MissionState.完成) SE.OK1.Play();
    }

    // No stray click throws the bonus away.
    protected override void Proceed()
    {
        if (!TiJiaoButtonB.Active) close();
    }

    protected override void Confirm()
    {
        if (TiJiaoButtonB.Active) GongXianAds();
        else close();
    }

    // A continuation takes the place of the talk about an illness.
    protected override void GoOn()
    {
        if (_isTiJiao) TiJiao();
        else if (Then == null) Readiness.AnnounceIllness();
        else Then();
    }

    static void TiJiao()
    {
        GameTutor.Next("汇报任务");
        GameDialogue.StartConversation(new D_TiJiaoRenWu());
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

    static Field Figure(string label, int points) => new(label, new Text($"{points}") { Align = Align.End });

    Node Sources(MissionResultInfo info) => new Well
    {
        Figure("基本贡献", info.JiBenGongXian),
        new Field("额外贡献", PlusGongXian),
        Figure("技能贡献", info.SkillGongXian).With(line => line.Active = info.SkillGongXian > 0),
        Figure("协力贡献", info.XieLiGongXian),
        Figure("完成贡献", info.WanChengGongXian).With(line => line.Active = info.WanChengGongXian > 0),
        new Divider(),
        new Field("合计", TotalGongXian),
    }.Sized(width: 500).Padded(36);

    void ShowButtons(bool offersBonus)
    {
        Active = true;
        TiJiaoButtonB.Active = offersBonus;
        decline.Active = offersBonus;
        TiJiaoButtonA.Active = !offersBonus && _isTiJiao;
        Hint.Active = !offersBonus && !_isTiJiao;
    }

    /// <param name="uncounted">What is paid already but still being counted up.</param>
    void ShowFigures(int uncounted)
    {
        PlusGongXian.Value = $"{_Info.PlusGongXian - uncounted}";
        TotalGongXian.Value = $"+{_Info.TotalGongXian - uncounted}";
        standing.Show(uncounted);
    }

    void GongXianAds()
    {
        Active = false;
        Ads.play(AdsType.任务贡献, AdsReward, fail: () => ShowButtons(offersBonus: false));
    }

    void AdsReward()
    {
        ShowButtons(offersBonus: false);
        AdsRewardAction();
    }

    void AdsRewardAction()
    {
        var bonus = Bonus;
        _Info.PlusGongXian += bonus;
        _Info.TotalGongXian += bonus;
        Contribution.Credit(bonus, countsForRank: true);
        DB.Save();
        Animate(bonus, 0, CountSeconds, left => ShowFigures(Mathf.RoundToInt(left)));
    }
}
