namespace Fenggu.Game;

/// <summary>The memos on the player's service: his mission, his contribution, what his grade expects of him.</summary>
static class ServiceMemos
{
    static readonly string[] Command = ["js_bubing", "js_gongbing", "js_qibing", "js_shuizhan", "js_gongcheng", "js_shouguan"];
    static readonly string[] Arms = ["wy_pizhan", "wy_tuci", "wy_fanji", "wy_shanbi", "wy_zhaojia", "wy_xuzhao"];

    /// <summary>By grade, 九品 to 一品, and for one without.</summary>
    static readonly int[] ColleaguesExpected = [0, 0, 1, 2, 2, 4, 6, 6, 6, 6];

    static string Office => Life.MingCi(ZhuJue.City?.ShowName() + "官署");

    static string LastDemerit => ZhuJue.I.IsOnLastWarning() ? "此过一记，便要革职发配！" : "";

    public static string? Mission()
    {
        if (GameMissionII.Taken is { } mission) return Progress(mission);
        if (Option.I.f_zhengling < 1) return null;
        return ZhuJue.I.f_shenfen.isNormal() ? $"当前没有任务在身，请前往{Office}接受任务。" : $"请前往{Office}的{Life.MingCi("政厅")}处理政务。";
    }

    public static (string? Text, bool IsBad) Contribution()
    {
        if (ZhuJue.I.IsRuler()) return default;
        var grade = M_G_GuanJie.Of(ZhuJue.I.f_guanjie);
        var earned = ZhuJue.f_niangongxian;
        if (Option.I.f_zhengling != 0)
            return Option.I.f_jijie >= JiJie.秋 && earned < grade.f_mubiao
                ? ("今年时间已过半，你取得贡献尚未达标，再继续下去将会被记「过」处分。" + LastDemerit, true) : default;
        if (earned < grade.f_chengfa) return ("你今年未能取得足够的贡献，将会被记「过」处分。" + LastDemerit, true);
        return earned >= grade.f_ligong && grade.EarnsMerits ? ("你今年取得了优异的贡献，将会记下一「功」。", false) : default;
    }

    public static bool LagsInCommand() => Lags(GuanJie.六品, "r_junshi", Command);

    public static bool LagsInArms() => Lags(GuanJie.八品, "r_wuyi", Arms);

    public static bool LacksColleagues() => !ZhuJue.I.IsRuler() && Colleagues.All.Count < ColleaguesExpected[(int)ZhuJue.I.f_guanjie];

    /// <summary>How it is said that the goods of a hand-in mission are at hand; none for an ordinary one.</summary>
    public static string? Gathered(M_S_MissionII mission) =>
        mission.Material() is { } material ? "已筹集到了足够的" + material.f_showname
        : mission.Blueprint() is { } design ? "已拥有" + design.f_showname
        : null;

    /// <summary>Stock and need, for a mission that asks for a material.</summary>
    public static string? Tally(M_S_MissionII mission) => mission.Material() is { } material
        ? $"{CangKu.GetCaiLiaoQty(material.f_name)}/{mission.f_param_int.FirstOrDefault()}"
        : null;

    static string Progress(M_S_MissionII mission)
    {
        mission.CheckGoods();
        if (!mission.f_isfinish) return Tally(mission) is { } tally ? $"{mission.f_desc}(数量：{tally})" : mission.f_desc;
        return Gathered(mission) is { } gathered && !mission.IsDone() ? $"{gathered}，返回{Office}交给主记。" : $"任务已完成，请返回{Office}领取任务奖励。";
    }

    static bool Lags(GuanJie from, string rating, string[] parts)
    {
        var player = ZhuJue.I;
        if (player.IsRuler() || player.f_guanjie < from || player.NengLiRow() == null) return false;
        var expected = player.f_guanjie == GuanJie.无 ? 75 : 60 + 5 * (int)player.f_guanjie;
        var abilities = player.GetNengLi();
        var mean = (float)parts.Sum(part => abilities.Get(part).total) / parts.Length;
        return Prowess.Expected(expected) > Prowess.Of(abilities.Get(rating).total, mean);
    }
}
