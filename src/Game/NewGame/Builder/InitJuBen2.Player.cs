namespace Fenggu.Game;

// The player: his rows, the row of his life, what his talents bring, the first line of his chronicle.
public static partial class InitJuBen2
{
    /// <summary>A roll within [least, greatest], both included.</summary>
    public static int GetAttributeValue(IReadOnlyList<int> values) => RandomA.Range(values[0], values[1] + 1);

    static void initZhuJue(M_JB_JuBen juBen)
    {
        var info = StartGameInfo.Info;
        var player = FirstPersons.Player(juBen);
        player.f_sex = info.sex;
        player.f_xing = info.xing;
        player.f_ming = info.ming;
        player.f_zi = info.zi;
        player.f_rare = WuJiang_Rare.绝;
        player.f_wj_zhiye = info.zhiYe;
        player.f_xingges = [.. info.jueSe!.f_xingges];
        player.f_touxiang = info.touXiang!.f_touxiang;
        player.f_shiqi = 100;
        player.f_gold = 500;
        player.f_fenglu = 500;
        FirstPersons.Settle(player, info.shiLi!.f_junzhu, info.shiLi.f_default_city);
        FirstPersons.Rate(player, info.junshi, info.neizheng, info.moulue, info.wuyi, info.wencai);
        RandomSkill(player, RollNengLi(player, Roles.Ranges(info.jueSe)));
        GuanZhi.RandomGuanZhi(player);
    }

    static M_S_NengLi RollNengLi(M_S_WuJiang player, M_G_ZhuJueNengLi ranges)
    {
        var row = FirstPersons.NengLi(player, player.f_name);
        foreach (var ability in M_G_Attribute.SubAbilities)
            row.Set(ability.f_dbname, GetAttributeValue(ranges.Get<List<int>>(ability.f_dbname)));
        foreach (var formation in M_G_ZhenXing.All) row.Set(formation.f_dbname, ranges.Get<bool>(formation.f_dbname));
        return row;
    }

    static void initOption(M_JB_JuBen juBen, int slotid)
    {
        var info = StartGameInfo.Info;
        var life = FirstRows.Option(juBen, mingshu: RandomA.Range(50, 70));
        life.f_name = ID.create();
        life.f_slotid = slotid;
        life.f_techang1 = info.jueSe!.f_techang1;
        life.f_techang2 = info.jueSe.f_techang2;
        life.f_is_huanxiang = juBen.f_is_huanxiang;
        if (!info.hasTutor) M_S_Tutor.ForEachEntity(lesson => lesson.f_isfinish = true);
    }

    static void initTianFuEffect()
    {
        if (Talents.Value(Talents.Wealth) is > 0 and var gold) ZhuJue.I.f_gold += gold;
        if (Talents.Value(Talents.Nobility) is > 0 and var goods)
        {
            CangKu.Qty_LiangShi += goods;
            CangKu.Qty_MuCai += goods;
            CangKu.Qty_TieKuang += goods;
        }
        if (Talents.Value(Talents.Honour) is > 0 and var companions) WidenMansion(companions);
    }

    static void WidenMansion(int companions)
    {
        if (Mansion.Find(Mansion.Residence) is not { f_params_int.Count: > 0 } hall) return;
        hall.f_params_int[0] += companions;
        hall.f_value_int = companions;
    }

    static void initLife()
    {
        var player = ZhuJue.I;
        Life.Add($"{Life.MingCi(player.FullName())}开始在{Life.MingCi(player.f_shili.ShiLiShowName())}麾下担任"
            + $"{Life.MingCi(player.f_guanzhi)}，官居{Life.MingCi(player.f_guanjie.ToString())}");
    }
}
