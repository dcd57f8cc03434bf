namespace Fenggu.Game;

/// <summary>自立: a governor of the first grade rises against his lord, holds council, and founds a faction of his own.</summary>
public static class Rising
{
    const int Seats = 8, Colours = 10, TowardFormerLord = 20, TowardOthers = 50;

    /// <summary>The city that the chronicle names: where he stands, or else where he sits.</summary>
    public static M_S_City Place => Option.GetCurrentCity() ?? Domain.Home;

    static M_S_WuJiang Player => ZhuJue.I;

    static M_S_WuJiang Lord => ZhuJue.ShiLi!.GetJunZhu()!;

    public static DuLiInfos SoundOut()
    {
        var cities = Domain.Governed().ConvertAll(city => city.f_name);
        return new(
            M_S_WuJiang.FindEntities(person => person.IsGeneralInPlay() && person != Lord && cities.Contains(person.f_suoshu)), Lord);
    }

    public static HuiYiJiLu Council(DuLiInfos opinions)
    {
        var supporter = opinions.Who(DuLiTaiDu.支持).FirstOrDefault() ?? Aides.StandIn(ShenFen.郡尉, 0);
        var dissenter = opinions.Infos.Find(opinion => opinion.taidu != DuLiTaiDu.支持)?.wuJiang ?? Aides.StandIn(ShenFen.郡丞, 0);
        var attendees = new[] { supporter, dissenter }.Union(opinions.Infos.Select(opinion => opinion.wuJiang)).Take(Seats);
        var lord = Lord.FullName();
        var address = Player.GetChengHu();

        var council = new HuiYiJiLu(Player, [.. attendees.OrderByDescending(person => person.f_guanjie)], opinions);
        council.AddDialogue(Player, $"{lord}昏庸无道，是非不辨，致四方大乱。");
        council.AddDialogue(Player, "今日当是我起兵夺取天下之时！");
        council.AddDialogue(dissenter, $"{address}深受{lord}重用。今日叛变，恐怕为天下人所不耻，难得众人的支持啊！");
        council.AddDialogue(supporter, $"这天下，有德能者居之。而今{Player.f_xing}{address}功盖寰区，威加海内，起兵乃是顺天而为，有何不可！");
        council.AddDialogue(Player, "（...似乎有些不同得声音，让我看一下众人的意见...)");
        council.AddDialogue(null, HuiYiJiLu.ShowDuLiYiJian);
        return council;
    }

    /// <summary>Everybody takes sides. The player's cities and supporters become his faction; the others return to their lord.</summary>
    public static void Found(DuLiInfos opinions, bool wonDebate)
    {
        var former = ZhuJue.ShiLi!;
        var lord = Lord;
        foreach (var opinion in opinions.Infos) opinion.Change(wonDebate);

        var faction = RaiseBanner();
        foreach (var city in Domain.Governed()) city.f_shili = faction.f_name;
        Player.TakeThrone(faction);
        foreach (var other in M_S_ShiLi.FindEntities(other => !other.f_isfinished && other != faction))
        {
            Relate(faction, other, other == former ? TowardFormerLord : TowardOthers);
            Relate(other, faction, other == former ? TowardFormerLord : TowardOthers);
        }

        foreach (var supporter in opinions.Who(DuLiTaiDu.支持)) supporter.f_shili = faction.f_name;
        foreach (var opponent in opinions.Who(DuLiTaiDu.反对)) SendBack(opponent, lord);
        Transfers.Resettle([Player, .. opinions.Infos.Select(opinion => opinion.wuJiang)], Domain.Governed());
        YearsDirection.DropOffers();
        if (Domain.Home.f_fangzhen_confirm) XianCeManager.RandomXianCe();
        Whereabouts.OpenOffices();
        Life.Add($"{Life.MingCi(Player.FullName())}在{Place.ShowName()}起兵,宣告自立。");
        DB.Save();
    }

    // Factions are found by name, so one that he founded before and lost rises again rather than getting a twin.
    static M_S_ShiLi RaiseBanner()
    {
        var earlier = M_S_ShiLi.GetEntity(Player.f_name);
        var faction = earlier is { f_isfinished: true } ? earlier : M_S_ShiLi.NewEntity();
        faction.f_name = earlier == null || earlier == faction ? Player.f_name : ID.create();
        faction.f_isfinished = false;
        faction.f_guohao = "";
        faction.f_color = FactionColors._colors[$"ZhuJue{RandomA.Range(0, Colours)}"];
        return faction;
    }

    static void Relate(M_S_ShiLi faction, M_S_ShiLi toward, int friendliness)
    {
        var relation = M_S_ShiLiGuanXi.By_shili1(faction).Find(known => known.f_shili2 == toward) ?? M_S_ShiLiGuanXi.NewEntity();
        relation.f_name = ID.create();
        (relation.f_shili1, relation.f_shili2) = (faction, toward);
        relation.f_youhao = friendliness;
    }

    static void SendBack(M_S_WuJiang opponent, M_S_WuJiang lord)
    {
        opponent.ServeIn(lord.GetSuoShuCity()!);
        if (opponent.f_isteammate)
        {
            opponent.f_isteammate = false;
            opponent.f_teammate_type = TeammateType.无;
        }
    }
}
