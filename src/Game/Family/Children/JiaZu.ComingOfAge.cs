namespace Fenggu.Game;

// 元服: a child becomes a general.
public static partial class JiaZu
{
    public static void YuanFu(M_S_JiaZu zisi)
    {
        var player = ZhuJue.I;
        var child = zisi.f_chengyuan;
        zisi.f_is_chengnian = true;
        TakeService(child, player);
        Mature(child);
        child.CreateChuShiZhuangBei();
        GuanZhi.RandomGuanZhi(child);
        Life.Add($"{Life.MingCi(player.FullName())}的{zisi.f_shenfen}{Life.MingCi(child.FullName())}元服，" +
            $"加入{Life.MingCi(child.f_shili.ShiLiShowName())}势力。");
    }

    static void TakeService(M_S_WuJiang child, M_S_WuJiang player)
    {
        child.f_npctype = NPCType.武将;
        child.f_shili = player.f_shili;
        child.f_suoshu = player.f_suoshu;
        child.f_suozai = player.f_suozai;
        child.f_isdengchang = true;
        child.f_isknow = true;
        child.f_zhongcheng = 100;
        child.f_tili = 100;
        child.f_shiqi = 100;
        child.TakeGrade(GuanJie.九品);
    }

    /// <summary>Everything that the child was promised becomes the general's own, whether or not it had come to light.</summary>
    static void Mature(M_S_WuJiang child)
    {
        var abilities = M_S_NengLi.NewEntity();
        abilities.f_name = ID.create();
        abilities.f_wujiang = child;
        foreach (var growth in M_S_ChildAttribute.By_child(child).ToList())
        {
            Row holder = growth.f_attribute.f_ismain ? child : abilities;
            holder.Set(growth.f_attribute.f_dbname, growth.Promise());
            growth.Delete();
        }
        foreach (var learned in M_S_ChildSkill.By_child(child).ToList())
        {
            if (learned.f_zhenxing is { } formation) abilities.Set(formation.f_dbname, learned.f_islearn);
            else if (learned.f_skill is { } skill) M_S_Skill.Create(child, skill, learned.f_islearn);
            learned.Delete();
        }
    }
}
