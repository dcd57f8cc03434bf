namespace Fenggu.Game;

/// <summary>Tells the player of the merit or demerit that has been booked. A pardon takes the demerit back.</summary>
public delegate void MeritHook(bool isMerit, Action next);

/// <summary>The player's demerits are full. A pardon or an heir goes on with `next`; else the life ends here.</summary>
public delegate void DismissalHook(Action next);

/// <summary>功绩结算: the player's contribution of the year, judged against the quota of his grade.</summary>
public static class MeritReview
{
    /// <summary>The chronicle's line for a demerit that the player accepts.</summary>
    public static void RecordDemerit() => Life.Add($"{Life.MingCi(ZhuJue.I.FullName())}今年疏于职守，被记{Life.Bad("过").BanKuoHao()}一次。");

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
        if (player.f_niangongxian >= grade.f_ligong && player.f_guanjie < GuanJie.一品) Commend(player, next);
        else if (player.f_niangongxian < grade.f_mubiao) Reprimand(player, grade, next);
        else next();
    }

    static void Commend(M_S_WuJiang player, Action next)
    {
        var name = Life.MingCi(player.FullName());
        if (!GameController.IsOneMeritShort(player))
        {
            player.f_gong++;
            Life.Add($"{name}今年表现出色，被记下一{Life.Good("功").BanKuoHao()}。");
            Hooks.Top<MeritHook>()!(true, next);
            return;
        }
        GameController.RaiseGrade(player);
        OpenMansionFacilities(player);
        GameChengJiu.Up(ChengJiu.官阶);
        var faction = Life.MingCi(player.f_shili.ShiLiShowName());
        var (post, grade) = (Life.MingCi(player.f_guanzhi), Life.MingCi($"{player.f_guanjie}"));
        Life.Add($"{name}多年来为{faction}立下了汗马之劳，擢升为{post}，官至{grade}。");
        GameController.ShowShengGuan(next);
    }

    static void Reprimand(M_S_WuJiang player, M_G_GuanJie grade, Action next)
    {
        if (player.f_guo + 1 >= grade.f_guo)
        {
            Hooks.Top<DismissalHook>()!(next);
            return;
        }
        player.f_guo++;
        Hooks.Top<MeritHook>()!(false, next);
    }

    static void OpenMansionFacilities(M_S_WuJiang player)
    {
        foreach (var level in M_G_FuDiSheShiLv.All.Where(level => level.f_lv == 1 && level.f_needguanjie == player.f_guanjie))
        {
            if (M_S_FuDiSheShi.GetEntity(level.f_sheshiname) is not { } facility || facility.f_zhiye != player.f_wj_zhiye) continue;
            if (facility.f_lv > 0) continue;
            facility.f_lv = level.f_lv;
            facility.f_params_int = [.. level.f_params_int];
            facility.f_params_str = [.. level.f_params_str];
            facility.f_isunlock = true;
        }
    }

    [Hook<MeritHook>]
    static void Accept(bool isMerit, Action next)
    {
        var player = ZhuJue.I;
        if (!isMerit) RecordDemerit();
        Announce(isMerit
            ? $"表现出色，记{Life.Good("功").BanKuoHao()}一次（{player.f_gong}/{player.f_gong_max}）。"
            : $"疏于职守，记{Life.Bad("过").BanKuoHao()}一次（{player.f_guo}/{player.f_guo_max}）。", next);
    }

    /// <summary>Nobody is dismissed without a hearing.</summary>
    [Hook<DismissalHook>]
    static void Pardon(Action next) => Announce("屡次失职，本当罢官；念在用人之际，暂且留任。", next);

    static void Announce(string verdict, Action next)
    {
        var grade = M_G_GuanJie.Of(ZhuJue.I.f_guanjie);
        var figures = $"今年贡献 {ZhuJue.I.f_niangongxian}（目标 {grade.f_mubiao}，立功 {grade.f_ligong}）";
        GameResult.ShowResult($"{Option.I.f_nian}年 考评", $"{figures}\n{verdict}", next);
    }
}
