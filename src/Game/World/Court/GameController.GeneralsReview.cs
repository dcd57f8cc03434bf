namespace Fenggu.Game;

public sealed partial class GameController
{
    /// <summary>立功几率: a general's chance of a good year, in percent.</summary>
    public static int LiGongJiLv(WuJiang_Rare f_rare) => 10 + 5 * (int)f_rare;

    /// <summary>The generals of all factions earn merits by chance, and rise when these are full and a post is free.</summary>
    [Step<YearEnd>(YearEnd.GeneralsReview)]
    static void ReviewGenerals()
    {
        foreach (var general in M_S_WuJiang.FindEntities(person => person.IsGeneralInPlay() && person.f_shili != "" && !person.IsRuler()))
        {
            if (general.f_guanjie == GuanJie.无) general.f_guanjie = GuanJie.九品;
            var isOneShort = IsOneMeritShort(general);
            var goodYear = (!isOneShort || GuanZhi.CanShengGuan(general)) && RandomA.Percent(LiGongJiLv(general.f_rare));
            general.f_p_niangongxian = goodYear ? RandomA.Range(1.01f, 1.04f) : RandomA.Range(0.6f, 0.99f);
            if (!goodYear || general.f_guanjie == GuanJie.一品) continue;
            if (isOneShort)
            {
                RaiseGrade(general);
                GrantPostsTroops(general);
            }
            else general.f_gong++;
        }
    }

    internal static bool IsOneMeritShort(M_S_WuJiang person) => person.f_gong + 1 >= M_G_GuanJie.Of(person.f_guanjie).f_gong;

    internal static void RaiseGrade(M_S_WuJiang person)
    {
        person.TakeGrade(person.f_guanjie + 1);
        person.f_gong = person.f_guo = 0;
        GuanZhi.RandomGuanZhi(person);
    }

    /// <summary>Fills the retinue up to what goes with the post, in the troop type that the general or his model is known for.</summary>
    static void GrantPostsTroops(M_S_WuJiang general)
    {
        var units = general.GetBuQus();
        var missing = (general.Post()?.f_buquqty ?? 0) - units.GetMaxBingLi();
        var historical = M_G_WuJiang.GetEntity(general.f_yuanxing == "" ? general.f_name : general.f_yuanxing);
        if (missing < 1 || M_G_BingZhong.GetEntity(historical?.f_bingzhong) is not { } type) return;
        (units.Find(unit => unit.f_bingzhong == type) ?? M_S_BuQu.Create(general, type, 0)).Grow(missing);
    }
}
