namespace Fenggu.Game;

/// <summary>联姻: a close friend presents one of his kin, and the player takes that hand or declines it.</summary>
public static class Marriage
{
    public const int Closeness = 90;
    const int MatchmakersJoy = 10, FirstHopeOfChildren = 200;

    /// <summary>Stands in the place of a trade while a person waits for the player's answer.</summary>
    const string Waiting = "待聘";

    const string BorderFace = "主角_山花";

    public static bool MayAsk(M_S_WuJiang general) => JiaZu.PeiOu == null && !JiaZu.isTongZu(ZhuJue.I, general);

    public static M_S_WuJiang Candidate(M_S_WuJiang matchmaker)
    {
        DropUnanswered();
        var sex = ZhuJue.I.f_sex == Sex.女 ? Sex.男 : Sex.女;
        var partner = M_S_WuJiang.NewEntity();
        partner.f_name = ID.create();
        partner.f_zhiye = Waiting;
        partner.f_sex = sex;
        partner.f_isdengchang = true;
        partner.f_rare = WuJiang_Rare.绝;
        (partner.f_xing, partner.f_ming, partner.f_zi) = XingMing.RandomName(sex, ClanName(matchmaker), 0);
        var isOfTheBorder = M_G_WuJiang.GetEntity(matchmaker.f_name) is { f_is_shaoshuminzu: true };
        partner.f_touxiang = RandomA.One(Faces(sex, isOfTheBorder).FindAll(face => !face.f_ispijia)).f_touxiang;
        return partner;
    }

    public static void Wed(M_S_WuJiang partner, M_S_WuJiang matchmaker)
    {
        D_WuJiang.addQinMi(matchmaker, MatchmakersJoy);
        partner.f_zhiye = "";
        var spouse = M_S_JiaZu.NewEntity();
        spouse.f_name = ID.create();
        spouse.f_chengyuan = partner;
        spouse.f_ispeiou = true;
        spouse.f_shenfen = partner.f_sex == Sex.女 ? "夫人" : "相公";
        spouse.f_songli_cd = SpouseGift.NextDay();
        spouse.f_techang = DrawSpeciality();
        Option.I.f_shengzijilv = FirstHopeOfChildren;
        Life.Add($"{Life.MingCi(ZhuJue.I.FullName())}与{Life.MingCi(partner.FullName())}在{Life.MingCi(matchmaker.FullName())}的介绍下结为夫妻。");
        DB.Save();
    }

    public static void Decline(M_S_WuJiang partner, M_S_WuJiang matchmaker)
    {
        partner.Delete();
        matchmaker.f_has_jieshao = true;
        DB.Save();
    }

    /// <summary>What the player's kin may look like. Only the border peoples' own wear feathers and hides.</summary>
    public static List<M_G_ZhuJueTouXiangs> Faces(Sex sex, bool isOfTheBorder = false) =>
        M_G_ZhuJueTouXiangs.FindEntities(face => face.f_sex == sex && (isOfTheBorder || face.f_name != BorderFace));

    /// <summary>A talk that was broken off leaves its candidate behind.</summary>
    public static void DropUnanswered() => M_S_WuJiang.FindEntities(person => person.f_zhiye == Waiting).ForEach(person => person.Delete());

    static string ClanName(M_S_WuJiang person) =>
        person.f_yuanxing == "" && M_G_WuJiang.GetEntity(person.f_name) is { f_zuxing: not "" } known ? known.f_zuxing : person.f_xing;

    static M_G_TeChang? DrawSpeciality() =>
        RandomA.Pick([.. M_G_TeChang.All.Where(row => row.f_is_peiou).SelectMany(row => Enumerable.Repeat(row, 4 - (int)row.f_rare))]);
}
