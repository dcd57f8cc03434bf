namespace Fenggu.Game;

/// <summary>Beside the talk with a general: how close the two are, what that opens, and what he likes.</summary>
sealed class BondCard : Lacquer
{
    static readonly Color Reached = Color.Rgb(0x8FD9A0), Wanting = Color.Rgb(0xF0A090), Dim = Theme.Cream.WithAlpha(0.55f);

    public BondCard(M_S_WuJiang general, int closenessAtFirst) : base(gap: 12)
    {
        var closeness = Closeness.Shown(general);
        var gain = general.f_qinmi > closenessAtFirst ? $" +{general.f_qinmi - closenessAtFirst}".Colored(Reached) : "";
        Add(new HBox(12) { Caption(Tier(closeness), 52), new Spacer(), Line($"亲密 {closeness}{gain}") });
        Add(Bar(Color.Rgb(0xE0705A)).With(bar => bar.Value = closeness / (float)Closeness.Most));
        if (Companionship.MayAsk(general)) AddTermsOfJoining(general, closeness);
        Add(Milestone(Teaching.Closeness, "可请教技能", closeness));
        if (Marriage.MayAsk(general)) Add(Milestone(Marriage.Closeness, "可托其说亲", closeness));
        Add(new Divider(), Fact("性情", Agreement(XingGe.XiangXing(general, ZhuJue.I))));
        if (general.Likes().Any()) Add(Fact("心爱", string.Join(" · ", general.Likes())));
        Add(Fact("合用", Gifts.Useful(general.f_wj_zhiye)));
        Add(Fact("眼界", Gifts.AtLeast(general.GetLiWuRare()).LightRareColorText(general.GetLiWuRare())));
        if (Companionship.MayAsk(general) && Companionship.Wish(general) is { } wish)
            Add(Fact("所求", wish.f_showname.LightRareColorText(wish.f_rare)));
    }

    void AddTermsOfJoining(M_S_WuJiang general, int closeness)
    {
        void Lack(string words) => Add(Line(words, Wanting).With(line => line.Margin = (46, 0, 0, 0)));
        Add(Milestone(Closeness.Friend, $"可邀为{Colleagues.Word}", closeness));
        if (Companionship.HouseLacking(general) is { } level) Lack($"另须 {level}级将军府");
        if (Companionship.GradeLacking(general) is { } grade) Lack($"另须 官至{grade}");
        if (Companionship.IsFull) Lack($"{Colleagues.Word}人数已满");
    }

    static string Tier(int closeness) => closeness switch
    {
        >= Marriage.Closeness => "莫逆",
        >= Teaching.Closeness => "知己",
        >= Closeness.Friend => "好友",
        >= Manner.Acquainted => "相熟",
        _ => "初识",
    };

    static string Agreement(int affinity) => affinity switch
    {
        > 0 => "相投，交情易深".Colored(Reached),
        < 0 => "相左，交情难深".Colored(Wanting),
        _ => "无甚异同",
    };

    static HBox Milestone(int needed, string opens, int closeness)
    {
        var color = closeness >= needed ? Reached : Dim;
        var mark = new Picture(closeness >= needed ? Art.Check : Art.Diamond, 30, 30) { Tint = color };
        return new(16) { mark, Line($"{needed}  {opens}", color) };
    }

    static HBox Fact(string label, string words) => new(20) { Line(label, Theme.Gold), Line(words).Grown() };

    static Text Line(string words, Color? color = null) => new(words, Theme.Small, color ?? Theme.Cream) { Wrap = false };
}
