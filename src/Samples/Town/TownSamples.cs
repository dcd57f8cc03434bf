namespace Fenggu.Samples;

/// <summary>The inn, its commissions, the academy, the masters and the mailbox.</summary>
public static class TownSamples
{
    /// <summary>Brings the player to a town person of the trade, in his own city where it has one, and addresses him.</summary>
    public static Driver Address(string trade, int gold = 5000, Action? before = null)
    {
        var player = CitySamples.Arrive();
        YearsGoods.RenewGoods();
        GameEvent.RandomEvent();
        var townsman = M_S_WuJiang.GetEntity(trade) is { f_npctype: NPCType.NPC, f_sheshi: not "" } named ? named
            : M_S_WuJiang.All.Where(person => person.f_zhiye == trade).OrderBy(person => person.f_suozai != Option.I.f_city).First();
        if (townsman.f_suozai != CityPoints.Everywhere) Option.I.f_city = townsman.f_suozai;
        Option.I.f_sheshi = townsman.f_sheshi;
        ZhuJue.f_gold = gold;
        before?.Invoke();
        CityManager.ShowMap();
        Meetings.Address(townsman);
        player.Settle();
        return player;
    }

    /// <summary>Reads on to each menu and takes the choice that begins so.</summary>
    public static void Answer(this Driver player, params string[] choices)
    {
        foreach (var choice in choices)
        {
            while (GameDialogue.Running is { Choices: [] }) GameDialogue.Advance();
            var offered = GameDialogue.Running!.Choices.ToList();
            var index = offered.FindIndex(answer => answer.Text.StartsWith(choice, StringComparison.Ordinal));
            GameDialogue.Choose(index >= 0 ? index : throw new InvalidOperationException($"「{choice}」 is not on offer"));
            player.Settle();
        }
    }

    [Sample("town/inn")]
    static void Inn() => Address("跑堂", before: () => ZhuJue.f_tili = 35).Answer("投宿");

    [Sample("town/banquet-guests")]
    static void Guests() => Address("跑堂").Answer("宴会", "设宴");

    [Sample("town/banquet")]
    static void Feast()
    {
        var player = Address("跑堂");
        player.Answer("宴会", "设宴", "投壶");
        GameDialogue.Advance();
        player.Settle();
    }

    [Sample("town/commissions")]
    static void Commissions() => Address("跑堂").Answer("委托");

    [Sample("town/commission-told")]
    static void Told()
    {
        var player = Address("跑堂");
        player.Answer("委托");
        player.Click(player.All<WeiTuoOption>().First());
        player.Settle();
    }

    [Sample("town/encounters")]
    static void Encounters()
    {
        var player = CitySamples.Arrive();
        GameEvent.RandomEvent();
        player.Click("出城");
        player.Settle();
    }

    [Sample("town/physician")]
    static void Physician() => Address("华佗").Answer("针灸");

    [Sample("town/treatment")]
    static void Treatment() => Address("医师_南皮", before: () => ZhuJue.f_isshengbing = true).Answer("看病");

    [Sample("town/fortune")]
    static void Fortune() => Address("左慈", before: MingShu.Random).Answer("占卜");

    [Sample("town/academy")]
    static void Academy()
    {
        var player = Address("军事博士");
        player.Click(player.All<KeChengBook>().ElementAt(1));
    }

    [Sample("town/mailbox")]
    static void Mailbox()
    {
        CitySamples.Arrive();
        M_S_Mail.All[0].f_isread = true;
        GamePage.ShowYouJian();
    }

    [Sample("town/letter")]
    static void Letter()
    {
        Mailbox();
        YouJianPage.SelectMail(M_S_Mail.All[^1].f_name);
    }
}
