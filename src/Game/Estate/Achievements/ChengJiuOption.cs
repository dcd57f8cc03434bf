namespace Fenggu.Game;

/// <summary>One achievement: its goal, how far it has come, its rewards and the button that claims them.</summary>
public sealed class ChengJiuOption : HBox
{
    readonly Text goal = new("", 36) { Wrap = false, ShrinkToFit = true, LineSpacing = 1.2f };
    readonly Text figure = new("", Theme.Small, Theme.Faded) { Wrap = false, ShrinkToFit = true, Align = Align.Center, LineSpacing = 1.2f };
    readonly ProgressBar bar = new() { Height = 12 };
    readonly HBox rewards = new(14);
    readonly GameButton button = GameButton.Small("领取", null, Skins.Red).With(claim => claim.Silent = true);
    readonly Text state = new("", Theme.Small, Theme.Faded) { Height = 68, Align = Align.Center, Wrap = false };

    public ChengJiuOption() : base(gap: 20)
    {
        Padding = (28, 0);
        Add(new VBox(6) { goal, bar, rewards }.Grown(), new VBox(2) { button, state, figure }.Sized(width: 230));
    }

    public void init(M_S_ChengJiu chengJiu, Action<M_S_ChengJiu> claim)
    {
        var canClaim = Achievements.CanClaim(chengJiu);
        goal.Value = chengJiu.f_desc.Split('：') is [var title, var text] ? $"{title.Colored(Theme.Oxblood)}：{text}" : chengJiu.f_desc;
        bar.Value = (float)chengJiu.f_currentvalue / chengJiu.f_maxvalue;
        bar.Fill = Art.BarFill(bar.Value < 1 ? Theme.Ochre : Theme.Jade);
        figure.Value = $"{chengJiu.f_currentvalue}/{chengJiu.f_maxvalue}";
        rewards.DestroyChildren();
        var paid = Achievements.RewardsOf(chengJiu).ToList();
        rewards.Add(paid.Select(reward => new ChengJiuReward(reward, isCrowded: paid.Count > 4)));
        button.Active = canClaim;
        state.Active = !canClaim;
        state.Value = chengJiu.f_isgeted ? "已领取" : "未完成";
        button.Clicked = () =>
        {
            SE.Page.Play();
            claim(chengJiu);
        };
    }
}
