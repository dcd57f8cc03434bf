namespace Fenggu.Game;

/// <summary>练武场: all the player's units with what can be done for them, or one of them with the tree of its types.</summary>
[Help("练武场")]
public sealed class LianWuChangPage : FacilityPage, ISelectsBuQu
{
    readonly YardPicture picture = new() { Grow = 1 };
    readonly Text summary = new("", 36, Theme.Cream);
    readonly ScrollViewContentVertical<LianWuChangOption> list = new(TroopRow.RowHeight, gap: 12)
    {
        Columns = 2, Padding = 12, EmptyText = "帐下尚无一兵一卒。官至七品，便可到各城的农场募兵。",
    };
    readonly Grid orders = new(3, 20);
    readonly GameButton upgradeAll;
    readonly HBox muster;
    readonly Stack inspection = new() { Grow = 1 };
    M_S_BuQu? current;

    public LianWuChangPage()
    {
        upgradeAll = new GameButton("批量升级", UpgradeAll, Skins.Light) { new AlertDot() };
        var side = new Lacquer(18) { picture, summary, upgradeAll }.Sized(width: 560).Padded(36);
        muster = new(Theme.Gap) { Align = Align.Stretch, Grow = 1, Children = { side, new VBox(20) { list, orders }.Grown() } };
        Body.Add(muster, inspection);
    }

    protected override M_S_FuDiSheShi Facility => TrainingGround.Building;

    protected override SE? BackSound => current == null ? SE.Page : SE.Click;

    public override void Refresh()
    {
        base.Refresh();
        if (current != null && !TrainingGround.Units.Contains(current)) current = null;
        muster.Active = current == null;
        inspection.Active = current != null;
        var picked = inspection.Children is [UnitSheet shown] ? shown.Picked : null;
        inspection.DestroyChildren();
        if (current == null) UpdateInfo();
        else inspection.Add(new UnitSheet(current, picked, UpgradeFinish));
    }

    public void SelectBuQu(M_S_BuQu unit)
    {
        current = unit;
        UpgradeFinish();
    }

    /// <summary>The unit has changed: its sheet starts afresh, or gives way to the list if the unit is no more.</summary>
    public void UpgradeFinish()
    {
        inspection.DestroyChildren();
        Refresh();
    }

    public void BackToMain()
    {
        current = null;
        Refresh();
    }

    public override void Back()
    {
        if (current == null) base.Back();
        else BackToMain();
    }

    public void HuiFuShiQi()
    {
        TrainingGround.RestoreMorale();
        Refresh();
    }

    public void HuiFuShiBing()
    {
        TrainingGround.Refill(TrainingGround.Units, "没有需要恢复兵力的部队", "兵力已恢复到最大值");
        Refresh();
    }

    public void UpgradeAll() => GameWindow.ShowPiLiangShengJiBuQuWindow().init(Refresh);

    public void XunLian() => Question.Confirm("训练",
        $"训练将会持续{TrainingGround.Days.Colored(Ink.Price)}天（今年剩余{GameDay.LeftInYear.Colored(Ink.Price)}天）时间。确定开始训练吗？"
        + $"\n{StaminaWords.Warning(ZhuJue.StaminaAfter(TrainingGround.Days))}".TrimEnd(),
        StartXunLian);

    public void StartXunLian()
    {
        if (!Readiness.MayAct()) return;
        var news = TrainingGround.Train();
        Toil.Show("训练部曲...", () => XunLianFinish(news));
    }

    void XunLianFinish(List<string> news)
    {
        GameResult.Begin();
        foreach (var line in news) GameResult.Append(line, ResultType.GOOD);
        Refresh();
        Readiness.AnnounceIllness();
    }

    void UpdateInfo()
    {
        var units = TrainingGround.Units;
        var morale = ZhuJue.I.f_shiqi;
        var (gold, grain) = units.Upkeep();
        picture.Show(Facility);
        summary.Value = $"编制 {units.GetMaxBingLi()}，上限 {TrainingGround.Capacity}\n每年耗资金 {gold}、粮食 {grain}";
        upgradeAll.Active = units.Exists(TroopUpgrade.IsDue);
        list.init(units.Count, (index, row) => row.With(card => card.Margin = (6, 0)).init(units[index]), keepOffset: true);
        var feast = OrderCard.Price(CangKu.LiangShi, TrainingGround.GetHuiFuLiangShi(units, morale));
        var learners = units.Sum(Troops.Learners);
        var fruit = learners > 0 ? $"{learners}人分得经验{TrainingGround.Experience}"
            : (units.Count == 0 ? "无兵可练" : "眼下无人能再长进").Colored(Theme.Vermilion);
        var effort = $"{TrainingGround.Days}天　体力-{Toil.Stamina(TrainingGround.Days)}";
        orders.DestroyChildren();
        orders.Add(
            OrderCard.Strength(units, HuiFuShiBing),
            new OrderCard("士气", $"{morale}%", feast, new("恢复士气", HuiFuShiQi), (float)morale / TrainingGround.FullMorale),
            new OrderCard("操练", effort, fruit, GameButton.Primary("训练", XunLian)));
    }
}
