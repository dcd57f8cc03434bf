namespace Fenggu.Game;

/// <summary>论功行赏: the ruler of the player's faction rewards the three who did best this year.</summary>
static class RewardMeeting
{
    const int MostAttendees = 8;

    static readonly int[] GoldByPlace = [0, 1000, 500];
    static readonly Rare[] PrizeRarities = [Rare.上品, Rare.上品, Rare.上品, Rare.上品, Rare.上品, Rare.珍品, Rare.珍品];

    /// <summary>The ruler's officers, by how they did this year.</summary>
    public static List<M_S_WuJiang> Ranking() => [.. Members().OrderByDescending(member => member.f_p_niangongxian)];

    static List<M_S_WuJiang> Members() => ZhuJue.ShiLi?.Officers().FindAll(officer => !officer.IsRuler()) ?? [];

    [Step<YearEnd>(YearEnd.RewardMeeting)]
    static void HoldRewardMeeting(Action next)
    {
        var members = Members();
        if (members.Count == 0 || ZhuJue.ShiLi?.GetJunZhu() is not { } ruler)
        {
            next();
            return;
        }
        var board = Ranking().Take(GoldByPlace.Length).ToList();
        var prize = GivePrize(board[0]);
        foreach (var (member, gold) in board.Zip(GoldByPlace)) member.f_gold += gold;
        var meeting = new HuiYiJiLu(ruler, Attendees(members, board), board)
        {
            Rewards = [prize == null ? "" : $"赐 {prize}", .. GoldByPlace[1..].Select(gold => $"赏 {gold}资金")],
        };
        WriteScript(meeting, board, prize);
        meeting.Hold(next);
    }

    static List<M_S_WuJiang> Attendees(List<M_S_WuJiang> members, List<M_S_WuJiang> board) =>
    [
        .. members.Where(member => member.IsPlayer()).Union(board).Union(members.OrderByDescending(member => member.f_guanjie))
            .Take(MostAttendees).OrderByDescending(member => member.f_guanjie),
    ];

    /// <returns>The prize's name in the colour of its rarity.</returns>
    static string? GivePrize(M_S_WuJiang winner)
    {
        var rarity = RandomA.One(PrizeRarities);
        bool Fits(M_G_BaoWu kind) => kind.f_rare == rarity && kind.f_itemtype is not
            (ItemType.文集 or ItemType.骏马 or ItemType.佩剑 or ItemType.佩刀 or ItemType.大刀 or ItemType.长兵 or ItemType.弓);
        var unowned = M_S_BaoWu.FindEntities(item => item is { f_wujiang: null, f_baowu.f_isunique: true } && Fits(item.f_baowu));
        var kinds = M_G_BaoWu.FindEntities(kind => !kind.f_isunique && Fits(kind));
        if (RandomA.Pick([.. kinds, .. unowned.Select(item => item.f_baowu)]) is not { } drawn) return null;
        var prize = unowned.Find(item => item.f_baowu == drawn) ?? ShengChenUtil.CreateBaoWu(drawn, winner, false);
        prize.f_wujiang = winner;
        var name = prize.f_showname.DarkRareColorText(rarity);
        if (winner.IsPlayer())
            Life.Add($"{Life.MingCi(winner.FullName())}本年在{Life.MingCi(winner.f_shili.ShiLiShowName())}势力中表现首屈一指，得到了赏赐{name}。");
        return name;
    }

    static void WriteScript(HuiYiJiLu meeting, List<M_S_WuJiang> board, string? prize)
    {
        void Host(string line) => meeting.AddDialogue(meeting.zhuchi, line);
        var names = board.ConvertAll(member => member.f_zi == "" ? member.FullName() : member.f_zi);
        Host("人都到齐了吗？\n那么现在开始，进行本年度的论功行赏。");
        Host("先让我们回顾一下各位今年的表现。");
        meeting.AddDialogue(null, HuiYiJiLu.ShowPaiHangBang);
        Host($"{names[0]}，今年你的表现实在是令人赞叹，真可谓是国之栋梁啊。");
        if (prize != null) Host($"这{prize}是你应得的奖赏，请收下吧。");
        meeting.AddDialogue(board[0], "多谢主公。");
        if (board.Count == 3) Host($"{names[1]}和{names[2]}的表现也同样非常出色，你们也会获得应得的奖赏。");
        if (board.Count == 2) Host($"{names[1]}的表现也同样非常出色，也会获得应得的奖赏。");
        Host("大家辛苦了，为了黎民百姓，天下苍生，各位请继续努力吧!");
    }
}
