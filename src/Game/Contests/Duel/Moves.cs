namespace Fenggu.Game;

// The thirteen moves. `f` is the fighter, `s` his stance and `n` his abilities.

/// <summary>进攻: the plain attack.</summary>
sealed class ZS_JinGong : IZhaoShi
{
    ZS_JinGong(DanTiaoWj f, CharacterNengLi n) : base(f, n, Rare.下品, n.f_wy_tuci, n.f_wy_pizhan, n.f_wy_xuzhao) => A = Attack(0.5f);

    public static void AddObjects(DanTiaoWj f, Stance s, List<IZhaoShi> list, CharacterNengLi n) =>
        new ZS_JinGong(f, n).Add("进攻", list, weight: Pressing(s));
}

/// <summary>防守: the plain defence.</summary>
sealed class ZS_FangShou : IZhaoShi
{
    ZS_FangShou(DanTiaoWj f, CharacterNengLi n) : base(f, n, Rare.下品, n.f_wy_zhaojia, n.f_wy_shanbi, n.f_wy_fanji) => D = Defence(0.5f);

    public static void AddObjects(DanTiaoWj f, Stance s, List<IZhaoShi> list, CharacterNengLi n) =>
        new ZS_FangShou(f, n).Add("防守", list, weight: Waiting(s));
}

/// <summary>回马枪: a feigned flight.</summary>
sealed class ZS_HuiMaQiang : IZhaoShi
{
    const string _SkillName = "回马枪";

    ZS_HuiMaQiang(DanTiaoWj f, CharacterNengLi n) : base(f, n, Rare.凡品, n.f_wy_shanbi, n.f_wy_fanji)
    {
        H = Chance(1);
        N = 1 + Chance(1);
    }

    public static void AddObjects(DanTiaoWj f, Stance s, List<IZhaoShi> list, CharacterNengLi n) =>
        new ZS_HuiMaQiang(f, n).AddIfLearned(_SkillName, list, weight: Mathf.RoundToInt(1.5f * (Waiting(s) + s.Z(0, 1, 2))));
}

/// <summary>十字劈: a cross cut.</summary>
sealed class ZS_ShiZiPi : IZhaoShi
{
    const string _SkillName = "十字劈";

    ZS_ShiZiPi(DanTiaoWj f, CharacterNengLi n) : base(f, n, Rare.凡品, n.f_wy_pizhan, n.f_wy_zhaojia)
    {
        A = Attack(2);
        D = Defence(1);
        M = Chance(-1);
    }

    public static void AddObjects(DanTiaoWj f, Stance s, List<IZhaoShi> list, CharacterNengLi n) =>
        new ZS_ShiZiPi(f, n).AddIfLearned(_SkillName, list, weight: Mathf.RoundToInt(1.5f * (Pressing(s) + s.Z(0, 1, 2))));
}

/// <summary>二连刺: a double thrust.</summary>
sealed class ZS_ErLianCi : IZhaoShi
{
    const string _SkillName = "二连刺";

    ZS_ErLianCi(DanTiaoWj f, CharacterNengLi n) : base(f, n, Rare.凡品, n.f_wy_shanbi, n.f_wy_fanji)
    {
        A = Attack(1);
        M = Chance(1);
        B = Critical;
    }

    public static void AddObjects(DanTiaoWj f, Stance s, List<IZhaoShi> list, CharacterNengLi n) =>
        new ZS_ErLianCi(f, n).AddIfLearned(_SkillName, list, weight: Mathf.RoundToInt(1.5f * (Pressing(s) + s.Z(2, 1, 0))));
}

/// <summary>回头望月: a dodge and a blow over the shoulder.</summary>
sealed class ZS_HuiTouWangYue : IZhaoShi
{
    const string _SkillName = "回头望月";

    ZS_HuiTouWangYue(DanTiaoWj f, CharacterNengLi n) : base(f, n, Rare.上品, n.f_wy_xuzhao, n.f_wy_shanbi)
    {
        M = Chance(1);
        H = Chance(2);
        B = Critical;
    }

    public static void AddObjects(DanTiaoWj f, Stance s, List<IZhaoShi> list, CharacterNengLi n) =>
        new ZS_HuiTouWangYue(f, n).AddIfLearned(_SkillName, list, weight: 2 * (Waiting(s) + 1));
}

/// <summary>蟒蛇出洞: a thrust from behind the guard.</summary>
sealed class ZS_MangSheChuDong : IZhaoShi
{
    const string _SkillName = "蟒蛇出洞";

    ZS_MangSheChuDong(DanTiaoWj f, CharacterNengLi n) : base(f, n, Rare.上品, n.f_wy_tuci, n.f_wy_zhaojia)
    {
        A = Attack(1);
        D = Defence(2);
    }

    public static void AddObjects(DanTiaoWj f, Stance s, List<IZhaoShi> list, CharacterNengLi n) =>
        new ZS_MangSheChuDong(f, n).AddIfLearned(_SkillName, list, weight: 2 * (s.X(0, 0, 0, 0, 1) + s.Z(2, 1, 0) + 3));
}

/// <summary>横扫千军: a wide sweep.</summary>
sealed class ZS_HengSaoQianJun : IZhaoShi
{
    const string _SkillName = "横扫千军";

    ZS_HengSaoQianJun(DanTiaoWj f, CharacterNengLi n) : base(f, n, Rare.上品, n.f_wy_pizhan, n.f_wy_fanji)
    {
        A = Attack(2);
        M = Chance(-1);
        N = 1 + Chance(2);
    }

    public static void AddObjects(DanTiaoWj f, Stance s, List<IZhaoShi> list, CharacterNengLi n) =>
        new ZS_HengSaoQianJun(f, n).AddIfLearned(_SkillName, list, weight: 2 * (s.X(3, 2, 2, 1, 1) + s.Y(1, 0, 1) + s.Z(0, 1, 2) + 1));
}

/// <summary>抱虎归山: the firmest guard.</summary>
sealed class ZS_BaoHuGuiShan : IZhaoShi
{
    const string _SkillName = "抱虎归山";

    ZS_BaoHuGuiShan(DanTiaoWj f, CharacterNengLi n) : base(f, n, Rare.珍品, n.f_wy_shanbi, n.f_wy_zhaojia)
    {
        D = Defence(3);
        M = Chance(-1);
        H = Chance(2);
    }

    public static void AddObjects(DanTiaoWj f, Stance s, List<IZhaoShi> list, CharacterNengLi n) =>
        new ZS_BaoHuGuiShan(f, n).AddIfLearned(_SkillName, list, weight: 4 * (s.X(1, 1, 2, 3, 4) + s.Y(0, 1, 2) + 1));
}

/// <summary>白蛇吐信: flickering thrusts that feed his rage.</summary>
sealed class ZS_BaiSheTuXin : IZhaoShi
{
    const string _SkillName = "白蛇吐信";

    ZS_BaiSheTuXin(DanTiaoWj f, CharacterNengLi n) : base(f, n, Rare.珍品, n.f_wy_tuci, n.f_wy_fanji)
    {
        A = Attack(1);
        N = 1 + Chance(3);
    }

    public static void AddObjects(DanTiaoWj f, Stance s, List<IZhaoShi> list, CharacterNengLi n) =>
        new ZS_BaiSheTuXin(f, n).AddIfLearned(_SkillName, list, weight: 4 * (s.Y(3, 3, 5) + s.Z(1, 1, 0)));
}

/// <summary>丹凤穿花: a cut hidden among feints.</summary>
sealed class ZS_DanFengChuanHua : IZhaoShi
{
    const string _SkillName = "丹凤穿花";

    ZS_DanFengChuanHua(DanTiaoWj f, CharacterNengLi n) : base(f, n, Rare.珍品, n.f_wy_pizhan, n.f_wy_xuzhao)
    {
        A = Attack(3);
        M = Chance(1);
        B = Critical;
    }

    public static void AddObjects(DanTiaoWj f, Stance s, List<IZhaoShi> list, CharacterNengLi n) =>
        new ZS_DanFengChuanHua(f, n).AddIfLearned(_SkillName, list, weight: 4 * (s.X(4, 3, 2, 1, 1) + s.Y(2, 1, 0) + s.Z(2, 1, 0)));
}

/// <summary>霸王举鼎: sheer strength, in guard and blow.</summary>
sealed class ZS_BaWangJuDing : IZhaoShi
{
    const string _SkillName = "霸王举鼎";

    ZS_BaWangJuDing(DanTiaoWj f, CharacterNengLi n) : base(f, n, Rare.逸品, n.f_wy_zhaojia, n.f_wy_shanbi, n.f_wy_tuci)
    {
        A = Attack(2);
        D = Defence(3);
        H = Chance(1);
        B = Critical;
    }

    public static void AddObjects(DanTiaoWj f, Stance s, List<IZhaoShi> list, CharacterNengLi n) =>
        new ZS_BaWangJuDing(f, n).AddIfLearned(_SkillName, list, weight: 7 * (s.X(4, 3, 3, 4, 5) + s.Z(0, 1, 3)));
}

/// <summary>青龙三摆尾: three cuts in one.</summary>
sealed class ZS_QingLongSanBaiWei : IZhaoShi
{
    const string _SkillName = "青龙三摆尾";

    ZS_QingLongSanBaiWei(DanTiaoWj f, CharacterNengLi n) : base(f, n, Rare.逸品, n.f_wy_xuzhao, n.f_wy_fanji, n.f_wy_pizhan)
    {
        A = Attack(3);
        M = Chance(2);
        N = 1 + Chance(1);
        B = Critical;
    }

    public static void AddObjects(DanTiaoWj f, Stance s, List<IZhaoShi> list, CharacterNengLi n) =>
        new ZS_QingLongSanBaiWei(f, n).AddIfLearned(_SkillName, list, weight: 7 * (s.X(4, 3, 2, 2, 2) + s.Y(3, 1, 3) + s.Z(3, 1, 0)));
}
