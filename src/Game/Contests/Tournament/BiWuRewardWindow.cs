namespace Fenggu.Game;

/// <summary>The prizes of a tournament: the player picks as many blueprints as his rounds have earned.</summary>
public sealed class BiWuRewardWindow : Window
{
    const int KindColumn = 0, GradeColumn = 1;

    readonly Speaker host = new(M_S_WuJiang.GetEntity("司仪"));
    readonly HBox scrollTitles = new() { Background = Theme.Ebony, Height = 72, Align = Align.Stretch };
    readonly ScrollViewContentVertical<BiWuRewardOption> scrollView = new(BiWuRewardOption.RowHeight);
    readonly GameButton confirmButton;
    List<BiWuRewardOptionInfo> _List = [];
    M_S_CityPoint _CityPoint = null!;
    int _RewardQty, _LunShu;

    public BiWuRewardWindow() : base(Medium, Tall)
    {
        MultipleScrollTitle Column(int index, string caption) => new(caption, 0, index, SortClick) { Width = BiWuRewardOption.CellWidth };
        scrollTitles.Add(new Spacer(), Column(KindColumn, "类型"), Column(GradeColumn, "品质"));
        Body.Add(host, new VBox { scrollTitles, scrollView }.Grown());
        confirmButton = Buttons.Add("领取", Confirm);
        confirmButton.Silent = true;
    }

    List<M_S_ShengChanTuZhi> Picked => [.. _List.Where(prize => prize.isSelectet && prize.isTuZhi).Select(prize => prize.tuZhi!)];

    public static IEnumerable<M_S_ShengChanTuZhi> Blueprints(M_S_CityPoint point) =>
        DutyPrizes.Of(WuGuanManager._比武, point.f_name).Select(prize => prize.Blueprint()).OfType<M_S_ShengChanTuZhi>();

    public void init(M_S_CityPoint cityPoint, int qty, Rare maxRare, int lunShu)
    {
        _CityPoint = cityPoint;
        _RewardQty = qty;
        _LunShu = lunShu;
        _List = [.. from blueprint in Blueprints(cityPoint) where blueprint.f_rare <= maxRare select new BiWuRewardOptionInfo(blueprint)];
        host.Words.Value = $"闯过第{lunShu.ChnNumber()}轮，{$"{maxRare}".DarkRareColorText(maxRare)}及以下的图纸任凭挑选。过时不候。";
        SortClick(new(GradeColumn, SortUpDown.Down));
    }

    public override void Refresh()
    {
        Title = $"可挑选{_RewardQty}件奖品（{Picked.Count}/{_RewardQty}）";
        confirmButton.Enabled = Picked.Count == _RewardQty;
    }

    public void selectReward(BiWuRewardOptionInfo info)
    {
        if (info.isSelectet || Picked.Count < _RewardQty) info.isSelectet = !info.isSelectet;
        else GameResult.Say($"只能挑选{_RewardQty}件奖品", ResultType.NORMAL);
        Refresh();
    }

    public void SortClick(MultipleSort sortType)
    {
        var direction = sortType.type == SortUpDown.Up ? 1 : -1;
        _List = [.. _List.OrderBy(prize => direction * (sortType.index == GradeColumn ? (int)prize.rare : prize.KindOrder))];
        foreach (var title in scrollTitles.Children.OfType<MultipleScrollTitle>()) title.MSV_SetArrow(sortType);
        scrollView.init(_List.Count, (index, row) => row.init(_List[index], index, selectReward));
    }

    public void Confirm()
    {
        if (IsDestroyed) return;
        SE.OK1.Play();
        GameResult.Begin();
        foreach (var blueprint in Picked)
        {
            blueprint.f_qty++;
            GameResult.Append($"获得了图纸「{blueprint.f_showname}」", ResultType.GOOD);
        }
        Leave(Remember);
    }

    /// <summary>
    /// The prizes can't be fetched later, so a stray Esc must not throw them away. Who does give them up has still fought:
    /// without its days a tournament would yield standing and stamina for ever.
    /// </summary>
    protected override void Back()
    {
        if (_List.Count < _RewardQty) Close();
        else Question.YesOrNo("放弃奖品", "彩头过时不候，当真空手而去？", () => Leave()).MakeGrave();
    }

    void Leave(Action? then = null)
    {
        Close();
        Tournament.End(_CityPoint, then);
    }

    void Remember()
    {
        MingShu.Do(XingWei.比武);
        var prizes = string.Join('、', Picked.Select(blueprint => $"图纸「{blueprint.f_showname}」"));
        Life.Add($"{Life.MingCi(ZhuJue.I.FullName())}参加了{Life.MingCi(_CityPoint.City().ShowName())}的比武大会，" +
            $"并成功闯过了{_LunShu}轮比试，获得了{prizes}。");
    }
}
