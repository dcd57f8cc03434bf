namespace Fenggu.Game;

/// <summary>Three bouts before the throne, the last against the strongest general alive. One defeat loses the whole chapter.</summary>
public sealed class ZX_TianXiaWuShuang5_0() : ZhuXianCommon("御前比武", Backdrops.AudienceHall, "九重阙下三通鼓 四海英雄第一人")
{
    /// <summary>As a line's speaker: the general who was drawn for the coming bout.</summary>
    public const string Opponent = "duishou";

    public const string Prize = "七星宝刀";

    const int FirstBoutLine = 6, LastBoutLine = 15, Seeded = 6;
    const string StandIn = "对手";

    public override Dictionary<int, Action> Answers => new()
    {
        [2] = GoOn,
        [7] = MeetOpponent,
        [12] = () => battle("史阿3"),
        [16] = MeetOpponent,
        [20] = AcceptPrize,
        [23] = End,
        [24] = gameover,
    };

    protected override string CityName => "洛阳";

    string OpponentName => (string)variables["duishouname"];

    public static int sortWuJiang(M_S_WuJiang x, M_S_WuJiang y) => y.f_r_wuyi - x.f_r_wuyi;

    /// <summary>The emperor's own blade; if somebody has it, another famous weapon; if all are taken, a new one as fine.</summary>
    public static void getReward()
    {
        var famous = M_S_BaoWu.FindEntities(item => item is { f_wujiang: null, f_baowu: { f_isunique: true } kind } && IsFinest(kind));
        var prize = famous.Find(item => item.f_baowu.f_name == Prize) ?? RandomA.Pick(famous) ?? Forge();
        if (prize == null) return;
        prize.f_wujiang = ZhuJue.I;
        GameResult.Say($"获得了「{prize.f_showname}」", ResultType.GOOD);
    }

    /// <summary>Back to the title, which empties the tables.</summary>
    public void gameover()
    {
        Leave();
        TestStart.StartAction = StartActionType.返回界面;
        GameScenes.LoadScene(Scenes.TestStart);
    }

    protected override void OpenNext() => GameZhuXian.Finish();

    protected override void AfterDefeat()
    {
        base.AfterDefeat();
        GameZhuXian.Fail();
    }

    protected override M_S_WuJiang? Speaker(string name) => base.Speaker(name == Opponent ? OpponentName : name);

    protected override void setVariables(ISpokenLine line)
    {
        if (line.f_index is not (FirstBoutLine or LastBoutLine)) return;
        List<M_S_WuJiang> best = [.. M_S_WuJiang.FindEntities(person => person.f_npctype == NPCType.武将 && person.isDengChang())
            .Order(Comparer<M_S_WuJiang>.Create(sortWuJiang)).Take(Seeded)];
        var drawn = line.f_index == LastBoutLine ? best.FirstOrDefault() : RandomA.Pick([.. best.Skip(1)]);
        var opponent = drawn ?? M_S_WuJiang.Require(StandIn);
        variables[Opponent] = opponent.FullName();
        variables["duishouname"] = opponent.f_name;
    }

    static bool IsFinest(M_G_BaoWu kind) => kind.f_rare == Rare.逸品 && kind.f_itemtype.IsWuQi();

    static M_S_BaoWu? Forge() => RandomA.Pick(M_G_BaoWu.FindEntities(kind => !kind.f_isunique && IsFinest(kind))) is { } kind
        ? ShengChenUtil.CreateBaoWu(kind, ZhuJue.I, NeedCaiLiao: false)
        : null;

    void MeetOpponent() => battle(OpponentName);

    void AcceptPrize()
    {
        getReward();
        GoOn();
    }
}
