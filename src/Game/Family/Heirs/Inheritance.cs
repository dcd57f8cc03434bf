namespace Fenggu.Game;

/// <summary>继承: an heir takes the player's place in the world, and becomes the player.</summary>
public sealed class Inheritance(M_S_WuJiang heir)
{
    readonly M_S_WuJiang elder = ZhuJue.I;

    /// <summary>An heir who already stands higher keeps his own standing, city and lord.</summary>
    public bool PassesStanding => heir.f_shenfen >= elder.f_shenfen;

    public bool PassesGrade => heir.f_guanjie <= elder.f_guanjie;

    public void Settle()
    {
        List<M_S_City?> homes = [elder.GetSuoShuCity(), heir.GetSuoShuCity()];
        if (PassesStanding) PassStanding();
        if (PassesGrade) PassGrade();
        PassPossessions();
        BeginAfresh();
        PassFriendships();
        DissolveHousehold();
        Life.Add($"{Life.MingCi(heir.FullName())}成为了{Life.MingCi(elder.FullName())}的继承人。");
        FreeHeirOfHisPast();
        LayElderToRest();
        heir.f_npctype = NPCType.主角;
        Transfers.Resettle([elder, heir], homes);
        if (!PassesStanding) KeepOwnPost();
        if (!PassesStanding || !PassesGrade) LayOutOwnWork();
        ZhengTingManager.ResetCityPoints();
        Whereabouts.OpenOffices();
        MainUI.UpdateAll();
    }

    void PassStanding()
    {
        if (heir.IsRuler() && heir.GetShiLi() is { } own && own != elder.GetShiLi()) new Succession(heir, own).Abdicate();
        heir.LeaveSeats();
        foreach (var city in Domain.Governed()) city.f_taishou = heir.f_name;
        if (elder.IsRuler()) elder.GetShiLi()?.f_junzhu = heir.f_name;
        heir.f_shenfen = elder.f_shenfen;
        heir.f_shili = elder.f_shili;
        heir.f_suoshu = elder.f_suoshu;
        heir.f_suozai = elder.f_suozai;
    }

    void KeepOwnPost()
    {
        PlayersYear.GrantEdicts(heir.f_shenfen);
        GameTaiShous.Forget();
    }

    /// <summary>The missions and duties that the year held were meant for the elder's post and grade.</summary>
    static void LayOutOwnWork()
    {
        GameMissionII.DrawAnew();
        ZhiQuanManager.LayOut();
    }

    void PassGrade()
    {
        heir.TakeGrade(elder.f_guanjie);
        heir.f_guanzhi = elder.f_guanzhi;
        heir.f_fenglu = elder.f_fenglu;
        heir.f_gong = 0;
        heir.f_guo = 0;
    }

    void PassPossessions()
    {
        heir.f_gold = elder.f_gold;
        foreach (var item in elder.Items().ToList())
        {
            item.f_zhuangbeizhong = false;
            item.f_wujiang = heir;
        }
        M_S_BuQu.FindEntities(unit => unit.f_wujiang == heir && !unit.f_istemp).ForEach(unit => unit.Delete());
        M_S_BuQu.FindEntities(unit => unit.f_wujiang == elder && !unit.f_istemp).ForEach(unit => unit.f_wujiang = heir);
    }

    void BeginAfresh()
    {
        var life = Option.I;
        if (heir.KnownFormations() is [var first, ..]) life.f_zhujuezhenxing = first.f_zhenxing;
        life.f_tipo = RandomA.Range(40, 60);
        life.f_mingshu = RandomA.Range(50, 70);
        life.f_char_tipo = RandomA.Range(0, 16);
        life.f_char_mingshu = RandomA.Range(0, 16);
        life.f_shengzijilv = 0;
        life.f_tili_alter = false;
        heir.f_rare = WuJiang_Rare.绝;
        heir.f_sheshi = "";
        heir.f_pos = elder.f_pos;
    }

    /// <summary>The friends of the house take to the heir as far as their characters agree.</summary>
    void PassFriendships()
    {
        foreach (var friend in M_S_WuJiang.FindEntities(person => person.IsGeneralInPlay() && person.f_qinmi > 0))
        {
            if (JiaZu.isChild(friend) || JiaZu.isTongZu(heir, friend)) continue;
            var affinity = XingGe.XiangXing(heir, friend);
            var change = Mathf.RoundToInt(RandomA.Range(affinity - 0.5f, affinity + 0.5f) * 10);
            friend.f_qinmi = Math.Clamp(friend.f_qinmi + change, 1, Closeness.Most);
        }
    }

    static void DissolveHousehold()
    {
        List<Row> rows = [.. M_S_ChildAttribute.All, .. M_S_ChildSkill.All, .. M_S_JiaZu.All];
        rows.ForEach(row => row.Delete());
    }

    /// <summary>He can't be his own colleague, visitor or host.</summary>
    void FreeHeirOfHisPast()
    {
        Colleagues.Dissolve(heir);
        M_S_FangKe.FindEntities(visit => visit.f_wujiang == heir).ForEach(visit => visit.Delete());
        Option.I.f_sheshi_wujiangs = [.. Option.I.f_sheshi_wujiangs.Where(person => person != heir)];
        foreach (var mission in M_S_MissionII.FindEntities(mission => mission.f_duiyous.Contains(heir)))
            mission.f_duiyous = [.. mission.f_duiyous.Where(person => person != heir)];
    }

    void LayElderToRest()
    {
        elder.LeaveSeats();
        elder.f_npctype = NPCType.NPC;
        elder.f_isdead = true;
        elder.f_shili = "";
        elder.f_suoshu = "";
        elder.f_sheshi = "";
    }
}
