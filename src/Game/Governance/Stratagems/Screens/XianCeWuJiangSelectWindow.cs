namespace Fenggu.Game;

/// <summary>Chooses up to three officers for a proposal, and shows at once what they make of its coins, chance and days.</summary>
[Help("献策")]
public sealed class XianCeWuJiangSelectWindow : Window
{
    const float CountSeconds = 0.25f;

    readonly WuJiangScrollView wuJiangScrollView = new();
    readonly Text success = new("", 120, Theme.Vermilion) { Align = Align.Center, LineSpacing = 1.1f };
    readonly Text ChengGongLv = new("", 36) { Align = Align.Center }, outlook = new("", 36) { Align = Align.Center };
    readonly Text rule = new("", Theme.Small, Theme.Faded);
    readonly Field DayText = new("耗时"), TaiShouText = new("主官", new Text("") { Wrap = false, ShrinkToFit = true }), ZhengLingCostText = new("政令"), cost = new("资金");
    readonly CoinRow coins = new(88);
    readonly GameButton ConfirmButton;
    M_S_XianCe XianCe = null!;
    List<M_S_WuJiang> WuJiangs = [];
    Job? counting;

    public XianCeWuJiangSelectWindow() : base(2300, Tall)
    {
        var odds = new Section("胜算", gap: 14)
        {
            new Well { new Text("事成的把握", Theme.Small, Theme.Faded) { Align = Align.Center }, success, outlook, coins, ChengGongLv },
            rule, TaiShouText, DayText, ZhengLingCostText, cost,
        };
        Body.Add(new HBox(48) { Grow = 1, Align = Align.Stretch, Children = { wuJiangScrollView, odds.Sized(width: 680) } });
        ConfirmButton = Buttons.Add("确定", Confirm);
        Buttons.Add("取消", Close);
    }

    public XianCeJudge Judge { get; private set; } = null!;

    List<M_S_WuJiang> Chosen => WuJiangs.FindAll(officer => officer.f_isselected);

    /// <summary>The city's officers, the player among them: the likeliest to bring it off alone come first.</summary>
    public static List<M_S_WuJiang> ByFitness(M_S_XianCe xianCe)
    {
        var coins = xianCe.f_xiance.CoinAbility().f_dbname;
        var chance = xianCe.f_xiance.ChanceAbility().f_dbname;
        int Share(CharacterNengLi officer) => officer.Get(coins).workValue + officer.Get(chance).workValue;
        var byOdds = Domain.Home.GetWuJiangs().OrderByDescending(officer => OddsAlone(xianCe, officer));
        return [.. byOdds.ThenByDescending(officer => Share(officer.GetNengLi()))];
    }

    public void init(M_S_XianCe xianCe)
    {
        XianCe = xianCe;
        var template = xianCe.f_xiance;
        M_G_Attribute[] abilities = [template.CoinAbility(), template.ChanceAbility()];
        Title = template.f_caozuo;
        TaiShouText.Value = string.Join(" · ", abilities.Select(PlayersValue));
        rule.Value = $"{abilities[0].f_showname}定筹码的枚数，{abilities[1].f_showname}定几率。\n三枚得手即成，五枚为大成。\n每派一人，用去一枚政令。";
        cost.ShowCost(template.f_cost, Domain.Home.f_zijin);

        WuJiangs = ByFitness(xianCe);
        foreach (var officer in WuJiangs) officer.f_isselected = false;
        wuJiangScrollView.Offer(WuJiangs, SelectWujiang);
        var skills = template.HelpfulSkills();
        foreach (var skill in skills) wuJiangScrollView.SetColumn("技" + skill.f_name, officer => officer.HasSkill(skill));
        wuJiangScrollView.SetColumn("独任", officer => OddsAlone(xianCe, officer), officer => $"{OddsAlone(xianCe, officer)}%");
        wuJiangScrollView.ShowPages(
            string.Join(' ', abilities.Select(ability => $"{ability.f_showname}_w:{ability.f_showname}")) + " 状态 独任",
            string.Join(' ', skills.Select(skill => $"技{skill.f_name}:{skill.f_showname[..2]}")));
        UpdateInfo();
    }

    public void SelectWujiang(M_S_WuJiang wuJiang)
    {
        if (!wuJiang.f_isselected && Chosen.Count >= XianCeJudge.MostOfficers)
        {
            GameResult.Say("人数已满！");
            return;
        }
        wuJiang.f_isselected = !wuJiang.f_isselected;
        UpdateInfo();
    }

    public void UpdateInfo()
    {
        var before = Judge;
        var chosen = Chosen;
        Judge = new XianCeJudge(XianCe, chosen);
        ConfirmButton.Enabled = chosen.Count > 0;
        ZhengLingCostText.Value = $"× {chosen.Count}".Colored(chosen.Count > Option.I.f_zhengling ? Theme.Vermilion : Theme.Ink)
            + $"（现有{Option.I.f_zhengling}）".Colored(Theme.Faded);
        coins.Show(Judge);
        outlook.Value = chosen.Count == 0 ? "请选派一至三人" : Outlook(Judge);

        counting?.Stop();
        if (before == null) ShowFigures(Judge, 1);
        else counting = Animate(0, 1, CountSeconds, progress => ShowFigures(before, progress));
    }

    public void Confirm()
    {
        var chosen = Chosen;
        if (ZhengTingManager.IsTimeOut()) Close();
        else if (Option.I.f_zhengling < chosen.Count)
        {
            GameResult.Say("政令不足", ResultType.BAD);
            GameResult.Append($"剩余政令：{Option.I.f_zhengling}", ResultType.NORMAL);
        }
        else
        {
            Close();
            XianCeManager.StartXianCe(XianCe, chosen, Judge);
            ZhengTingManager.ShowXianCeResult(XianCe, chosen, Judge);
        }
    }

    protected override void OnDestroy() => WuJiangs.ForEach(officer => officer.f_isselected = false);

    static int OddsAlone(M_S_XianCe xianCe, M_S_WuJiang officer) => new XianCeJudge(xianCe, [officer]).SuccessPercent;

    // An ability prints its bonus in sizes that are meant for larger figures.
    static string PlayersValue(M_G_Attribute ability) =>
        $"{ability.f_showname} {ZhuJue.I.GetNengLi().Get(ability.f_dbname)}".Replace("=80>", "=34>").Replace("=60>", "=34>");

    static string Outlook(XianCeJudge judge) =>
        judge.coinsQty < XianCeJudge.CoinsForSuccess ? "不足三枚，必败无疑".Colored(Theme.Vermilion)
        : $"大成功 {judge.Percent(XianCeJudge.CoinsForTriumph)}%";

    void ShowFigures(XianCeJudge before, float progress)
    {
        int Between(int from, int to) => Mathf.RoundToInt(from + (to - from) * progress);
        DayText.Value = DayWords.Taking(Between(before.day, Judge.day));
        success.Value = $"{Between(before.SuccessPercent, Judge.SuccessPercent)}<size=60>%</size>";
        ChengGongLv.Value = $"每枚得手 {Between(before.onePercent, Judge.onePercent)}%"
            + (Judge.HelpedChance() - Judge.onePercent is > 0 and var help ? $"，时运相助 +{help}%" : "");
    }
}
