namespace Fenggu.Game;

/// <summary>功绩结算: the player's contribution of the year, judged against the quota of his grade.</summary>
public static class MeritReview
{
    static readonly PerLife<int> forgiven = new();

    /// <summary>The year that ends was another lord's, or the player's own reign: his new lord doesn't blame him for it.</summary>
    public static void ForgiveYear() => forgiven.Value = Option.I.f_nian;

    /// <summary>The chronicle's line for a demerit that the player accepts.</summary>
    public static void RecordDemerit() => Life.Add($"{Life.MingCi(ZhuJue.I.FullName())}今年疏于职守，被记{Life.Bad("过").BanKuoHao()}一次。");

    /// <summary>The buildings of the player's mansion that come with a grade, each with its first level.</summary>
    public static IEnumerable<(M_S_FuDiSheShi Facility, M_G_FuDiSheShiLv Level)> FacilitiesOpenedAt(GuanJie grade) =>
        from level in M_G_FuDiSheShiLv.All
        where level.f_lv == 1 && level.f_needguanjie == grade
        let facility = M_S_FuDiSheShi.GetEntity(level.f_sheshiname)
        where facility?.f_zhiye == ZhuJue.I.f_wj_zhiye
        select (facility, level);

    [Step<YearEnd>(YearEnd.PlayerReview)]
    static void ReviewPlayer(Action next)
    {
        var player = ZhuJue.I;
        if (player.IsRuler())
        {
            next();
            return;
        }
        var grade = M_G_GuanJie.Of(player.f_guanjie);
        player.f_p_niangongxian = (float)player.f_niangongxian / grade.f_ligong;
        if (player.f_niangongxian >= grade.f_ligong && grade.EarnsMerits) Commend(player, next);
        else if (player.f_niangongxian < grade.f_mubiao && forgiven.Value != Option.I.f_nian) Reprimand(player, grade, next);
        else next();
    }

    static void Commend(M_S_WuJiang player, Action next)
    {
        var name = Life.MingCi(player.FullName());
        if (!Promotion.IsOneMeritShort(player))
        {
            player.f_gong++;
            Life.Add($"{name}今年表现出色，被记下一{Life.Good("功").BanKuoHao()}。");
            Hear(() => new D_JiDuGongGuo(isGong: true), next);
            return;
        }
        Promotion.RaiseGrade(player);
        OpenMansionFacilities(player);
        GameChengJiu.Up(ChengJiu.官阶);
        var faction = Life.MingCi(player.f_shili.ShiLiShowName());
        var post = Life.MingCi(player.f_guanzhi);
        var grade = Life.MingCi($"{player.f_guanjie}");
        Life.Add($"{name}多年来为{faction}立下了汗马之劳，擢升为{post}，官至{grade}。");
        Promotion.HoldCeremony(GameController.LunGongXingShang);
    }

    static void Reprimand(M_S_WuJiang player, M_G_GuanJie grade, Action next)
    {
        if (player.f_guo + 1 >= grade.f_guo)
        {
            Hear(() => new D_GameOver(), next);
            return;
        }
        player.f_guo++;
        Hear(() => new D_JiDuGongGuo(isGong: false), RecordDemerit + next);
    }

    static void OpenMansionFacilities(M_S_WuJiang player)
    {
        foreach (var (facility, level) in FacilitiesOpenedAt(player.f_guanjie))
        {
            if (facility.f_lv > 0) continue;
            facility.f_lv = level.f_lv;
            facility.f_params_int = [.. level.f_params_int];
            facility.f_params_str = [.. level.f_params_str];
            facility.f_isunlock = true;
        }
    }

    /// <summary>The talk hands the year on by itself. Without a stage there is no hearing and nobody is dismissed.</summary>
    static void Hear(Func<DialogueInfo> verdict, Action unheard)
    {
        if (GameApp.HasStage) GameDialogue.StartConversation(verdict());
        else unheard();
    }
}
