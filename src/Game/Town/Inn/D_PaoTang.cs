namespace Fenggu.Game;

/// <summary>跑堂: the inn's waiter has beds, banquets, the city's commissions and its gossip.</summary>
[Talk("跑堂", Roles = "paotang zhujue",
    Variables = Shared + "tili tianshu fullcost cost goldenough timeenough canyanhui canhuizhe hasweituo held detail reward accepted "
        + "jianwen techan",
    Keys = "xiuxi1 xiuxi3 xiuxi10 xiuxifull xiuxi canjiayanhui touhu qushuiliushang chengjieweituo jieshouweituo jianwen "
        + "tutortousu tutorpaotang")]
public sealed class D_PaoTang : TownTalk
{
    int _xiuxiday;
    Banquet? banquet;
    M_S_Event? _Event;

    public D_PaoTang(M_S_WuJiang wuJiang) : base("paotang", wuJiang)
    {
        OfferLodging();
        OfferBanquet();
        OfferCommissions();
        variables["techan"] = City.f_city.f_techan?.f_showname ?? "";
        actions["jianwen"] = () => variables["jianwen"] = RandomA.One(Rumours());
        actions["tutortousu"] = () => GameTutor.Next("投宿");
        actions["tutorpaotang"] = () => GameTutor.Next("跑堂");
    }

    static List<string> Rumours()
    {
        List<string> rumours = ["今天天气真好！"];
        if (Whereabouts("左慈") is { } altar) rumours.Add($"听说神仙[em1]左慈[/em1]正在[em1]{altar}[/em1]为当地百姓祈福消灾。");
        if (Whereabouts("华佗") is { } clinic) rumours.Add($"听说神医[em1]华佗[/em1]正在[em1]{clinic}[/em1]一带济世救人。");
        return rumours;

        static string? Whereabouts(string name) => M_G_City.GetEntity(M_S_WuJiang.Require(name).f_suozai)?.f_showname;
    }

    void OfferLodging()
    {
        var daysToFull = Lodging.DaysToFull;
        variables["tili"] = ZhuJue.f_tili;
        variables["tianshu"] = daysToFull < 1 ? "" : daysToFull;
        variables["fullcost"] = daysToFull * Lodging.PriceADay;
        variables["timeenough"] = !Readiness.IsOutOfDays(staysPut: true);
        foreach (var days in new[] { 1, 3, 10 }) actions[$"xiuxi{days}"] = () => BookRoom(days);
        actions["xiuxifull"] = () =>
        {
            BookRoom(daysToFull);
            GameTutor.Next("恢复体力");
        };
        actions["xiuxi"] = () => Lodging.Stay(_xiuxiday);
    }

    void BookRoom(int days)
    {
        _xiuxiday = days;
        variables["cost"] = $"{days * Lodging.PriceADay}";
        CanPay(days * Lodging.PriceADay);
    }

    void OfferBanquet()
    {
        variables["canyanhui"] = Banquet.Candidates(City).Count > 0;
        actions["canjiayanhui"] = canjiayanhui;
        actions["touhu"] = () => banquet!.Hold("投壶", suitsSoldiers: true, PlayerInCity);
        actions["qushuiliushang"] = () => banquet!.Hold("曲水流觞", suitsSoldiers: false, PlayerInCity);
    }

    public override Node? Aside() => banquet == null ? null : new GuestList(banquet);

    void canjiayanhui()
    {
        if (!CanPay(Banquet.Price) || Readiness.IsOutOfDays()) return;
        Pay(Banquet.Price);
        banquet = new Banquet(City);
        variables["canhuizhe"] = string.Join("，", banquet.Guests.Select(guest => $"[em1]{guest.FullName()}[/em1]"));
    }

    void OfferCommissions()
    {
        var held = M_S_Event.FindEntity(row => row is { f_isweituo: true, f_isaccept: true } && row.f_cityname == City.f_name);
        variables["held"] = held?.f_showname ?? "";
        variables["hasweituo"] = held == null && GameEvent.OpenIn(City.f_name).Count > 0;
        actions["chengjieweituo"] = () => GameWindow.ShowWeiTuoWindow().init(City.f_name, chengjieweituo);
        actions["jieshouweituo"] = jieshouweituo;
    }

    void chengjieweituo(M_S_Event sEvent)
    {
        _Event = sEvent;
        variables["detail"] = sEvent.EventObject().WeiTuoString();
        variables["reward"] = sEvent.f_reward;
        GoOnAt(1);
        GameDialogue.ContinueConversation();
    }

    void jieshouweituo()
    {
        GameEvent.EventAccept(_Event!);
        variables["accepted"] = _Event!.f_isaccept;
        if (!_Event.f_isaccept) return;
        GameResult.Say($"接受了委托「{_Event.f_showname}」");
        DB.Save();
    }
}
