namespace Fenggu.Game;

/// <summary>进攻: the plain attack.</summary>
sealed class ZS_JinGong : IZhaoShi
{
    public ZS_JinGong(DanTiaoWj f) : base(f, Rare.下品, f.NengLi.f_wy_tuci, f.NengLi.f_wy_pizhan, f.NengLi.f_wy_xuzhao) =>
        A = Attack(0.5f);

    public override int Weight(Stance s) => Pressing(s);
}

/// <summary>防守: the plain defence.</summary>
sealed class ZS_FangShou : IZhaoShi
{
    public ZS_FangShou(DanTiaoWj f) : base(f, Rare.下品, f.NengLi.f_wy_zhaojia, f.NengLi.f_wy_shanbi, f.NengLi.f_wy_fanji) =>
        D = Defence(0.5f);

    public override int Weight(Stance s) => Waiting(s);
}

/// <summary>回马枪: a feigned flight.</summary>
sealed class ZS_HuiMaQiang : IZhaoShi
{
    public ZS_HuiMaQiang(DanTiaoWj f) : base(f, Rare.凡品, f.NengLi.f_wy_shanbi, f.NengLi.f_wy_fanji) =>
        (H, N) = (Chance(1), 1 + Chance(1));

    public override int Weight(Stance s) => Mathf.RoundToInt(1.5f * (Waiting(s) + s.Z(0, 1, 2)));
}

/// <summary>十字劈: a cross cut.</summary>
sealed class ZS_ShiZiPi : IZhaoShi
{
    public ZS_ShiZiPi(DanTiaoWj f) : base(f, Rare.凡品, f.NengLi.f_wy_pizhan, f.NengLi.f_wy_zhaojia) =>
        (A, D, M) = (Attack(2), Defence(1), Chance(-1));

    public override int Weight(Stance s) => Mathf.RoundToInt(1.5f * (Pressing(s) + s.Z(0, 1, 2)));
}

/// <summary>二连刺: a double thrust.</summary>
sealed class ZS_ErLianCi : IZhaoShi
{
    public ZS_ErLianCi(DanTiaoWj f) : base(f, Rare.凡品, f.NengLi.f_wy_shanbi, f.NengLi.f_wy_fanji) =>
        (A, M, B) = (Attack(1), Chance(1), Critical);

    public override int Weight(Stance s) => Mathf.RoundToInt(1.5f * (Pressing(s) + s.Z(2, 1, 0)));
}

/// <summary>回头望月: a dodge and a blow over the shoulder.</summary>
sealed class ZS_HuiTouWangYue : IZhaoShi
{
    public ZS_HuiTouWangYue(DanTiaoWj f) : base(f, Rare.上品, f.NengLi.f_wy_xuzhao, f.NengLi.f_wy_shanbi) =>
        (M, H, B) = (Chance(1), Chance(2), Critical);

    public override int Weight(Stance s) => 2 * (Waiting(s) + 1);
}

/// <summary>蟒蛇出洞: a thrust from behind the guard.</summary>
sealed class ZS_MangSheChuDong : IZhaoShi
{
    public ZS_MangSheChuDong(DanTiaoWj f) : base(f, Rare.上品, f.NengLi.f_wy_tuci, f.NengLi.f_wy_zhaojia) =>
        (A, D) = (Attack(1), Defence(2));

    public override int Weight(Stance s) => 2 * (s.X(0, 0, 0, 0, 1) + s.Z(2, 1, 0) + 3);
}

/// <summary>横扫千军: a wide sweep.</summary>
sealed class ZS_HengSaoQianJun : IZhaoShi
{
    public ZS_HengSaoQianJun(DanTiaoWj f) : base(f, Rare.上品, f.NengLi.f_wy_pizhan, f.NengLi.f_wy_fanji) =>
        (A, M, N) = (Attack(2), Chance(-1), 1 + Chance(2));

    public override int Weight(Stance s) => 2 * (s.X(3, 2, 2, 1, 1) + s.Y(1, 0, 1) + s.Z(0, 1, 2) + 1);
}

/// <summary>抱虎归山: the firmest guard.</summary>
sealed class ZS_BaoHuGuiShan : IZhaoShi
{
    public ZS_BaoHuGuiShan(DanTiaoWj f) : base(f, Rare.珍品, f.NengLi.f_wy_shanbi, f.NengLi.f_wy_zhaojia) =>
        (D, M, H) = (Defence(3), Chance(-1), Chance(2));

    public override int Weight(Stance s) => 4 * (s.X(1, 1, 2, 3, 4) + s.Y(0, 1, 2) + 1);
}

/// <summary>白蛇吐信: flickering thrusts that feed his rage.</summary>
sealed class ZS_BaiSheTuXin : IZhaoShi
{
    public ZS_BaiSheTuXin(DanTiaoWj f) : base(f, Rare.珍品, f.NengLi.f_wy_tuci, f.NengLi.f_wy_fanji) =>
        (A, N) = (Attack(1), 1 + Chance(3));

    public override int Weight(Stance s) => 4 * (s.Y(3, 3, 5) + s.Z(1, 1, 0));
}

/// <summary>丹凤穿花: a cut hidden among feints.</summary>
sealed class ZS_DanFengChuanHua : IZhaoShi
{
    public ZS_DanFengChuanHua(DanTiaoWj f) : base(f, Rare.珍品, f.NengLi.f_wy_pizhan, f.NengLi.f_wy_xuzhao) =>
        (A, M, B) = (Attack(3), Chance(1), Critical);

    public override int Weight(Stance s) => 4 * (s.X(4, 3, 2, 1, 1) + s.Y(2, 1, 0) + s.Z(2, 1, 0));
}

/// <summary>霸王举鼎: sheer strength, in guard and blow.</summary>
sealed class ZS_BaWangJuDing : IZhaoShi
{
    public ZS_BaWangJuDing(DanTiaoWj f) : base(f, Rare.逸品, f.NengLi.f_wy_zhaojia, f.NengLi.f_wy_shanbi, f.NengLi.f_wy_tuci) =>
        (A, D, H, B) = (Attack(2), Defence(3), Chance(1), Critical);

    public override int Weight(Stance s) => 7 * (s.X(4, 3, 3, 4, 5) + s.Z(0, 1, 3));
}

/// <summary>青龙三摆尾: three cuts in one.</summary>
sealed class ZS_QingLongSanBaiWei : IZhaoShi
{
    public ZS_QingLongSanBaiWei(DanTiaoWj f) : base(f, Rare.逸品, f.NengLi.f_wy_xuzhao, f.NengLi.f_wy_fanji, f.NengLi.f_wy_pizhan) =>
        (A, M, N, B) = (Attack(3), Chance(2), 1 + Chance(1), Critical);

    public override int Weight(Stance s) => 7 * (s.X(4, 3, 2, 2, 2) + s.Y(3, 1, 3) + s.Z(3, 1, 0));
}
