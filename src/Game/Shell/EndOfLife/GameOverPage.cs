namespace Fenggu.Game;

/// <summary>The settlement of a life that has ended: its story and score, then the experience points it leaves to later lives.</summary>
[Help("历练")]
public sealed class GameOverPage : Page
{
    const float CountSeconds = 0.25f;

    readonly Biography summary = new();
    readonly HBox reward = new(100) { Justify = Align.Center, Active = false };
    readonly PortraitFrame figure = new(680, 880);
    readonly Text LiLianText = new("", 220, Theme.Vermilion) { Bold = true, LineSpacing = 1.2f };
    readonly Text adsText = new("历练已加倍", Theme.Large, Theme.Jade) { Align = Align.Center, Active = false };
    readonly Text source = new("", color: Theme.Faded);
    readonly GameButton next, adsButton;
    Action? _BackAction;
    int points;
    bool isSettled;

    public GameOverPage()
    {
        Title = "盖棺论定";
        adsButton = new GameButton("赏画读诗，历练加倍", AdsClick, Skins.Light);
        var words = new VBox(Theme.Gap) { Align = Align.Center };
        words.Add(
            new Text("此生所得历练", Theme.Title) { Face = FontFace.Brush, LetterSpacing = 12 },
            LiLianText,
            new Divider { Width = 900 },
            source,
            new Text("历练可以修习天赋、解锁角色，惠及来世。", color: Theme.Faded),
            new Stack { adsButton, adsText }.Sized(height: 92).With(offer => offer.Margin = (0, 40, 0, 0)));
        reward.Add(figure, words);
        Body.Add(summary.Grown(), reward.Grown());
        next = Buttons.Add("结算", Back);
        next.ReadsOn = true;
        next.BindKey(Key.Escape, Back);
        Header.Children.OfType<IconButton>().First().Active = false;
    }

    /// <summary>Settles the life in the tables at once, whatever the player clicks afterwards.</summary>
    public void Init(Action? action)
    {
        _BackAction = action;
        DB.HoldSaves();
        GameChengJiu.CheckAll();
        var score = LifeScore.Of(ZhuJue.I.f_wj_zhiye);
        var office = Life.GetGuanZhi(ZhuJue.I);
        summary.Show(HistoryManager.Describe(office, score.GetFenShu()));
        summary.ShowEpitaph(Epitaph.Of(ZhuJue.I, score.GetFenShu()));
        source.Value = $"生平成就已得 {score.Share * 100:0.#}%，评分与历练皆由此而来。";
        figure.Path = ZhuJue.I.BanShen();
        points = score.GetLiLian();
        isSettled = DB.Settle(HistoryManager.FilesOfLife(office, score.GetFenShu()), points);
        if (isSettled) return;
        next.Caption = "返回";
        GameResult.ShowResult("未能结算", "磁盘空间不足或无法写入，这段人生仍留在存档中。\n腾出空间后，可以再来结算。");
    }

    /// <summary>There is no way back into the life: every way leads on, to the points and then to the title.</summary>
    public override void Back()
    {
        if (summary.Active && isSettled) JieSuan();
        else Close();
    }

    public void JieSuan()
    {
        summary.Active = false;
        reward.Active = true;
        // Another button, so that no press too many gives the offer away.
        Buttons.DestroyChildren();
        Buttons.Add("完成", Back).BindKey(Key.Escape, Back);
        Stage.Current.Input.ComeUp(InputRouter.TimeToThink);
        adsButton.Active = Ads.IsCanShow(AdsType.双倍历练);
        Count(1, points);
    }

    public void AdsClick()
    {
        if (Ads.IsCanShow(AdsType.双倍历练)) Ads.play(AdsType.双倍历练, ShuangBeiLiLian);
    }

    public void ShuangBeiLiLian()
    {
        adsButton.Active = false;
        adsText.Active = true;
        Count(points + 1, 2 * points);
        Talents.Points += points;
    }

    public void Close()
    {
        _BackAction?.Invoke();
        DB.Clear();
        Destroy();
    }

    void Count(int from, int to)
    {
        LiLianText.Value = $"{from}点";
        Animate(from, to, CountSeconds, now => LiLianText.Value = $"{Mathf.RoundToInt(now)}点");
    }
}
