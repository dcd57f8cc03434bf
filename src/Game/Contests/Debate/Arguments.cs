namespace Fenggu.Game;

// The fourteen kinds of argument: hit points, force, interval, targets, and the abilities they draw on.

/// <summary>天时.</summary>
sealed class LD_TianShi(CharacterNengLi n) : ILunDian(Rare.下品, 240, 10, 16, 1, n.f_wc_tianwen, n.f_wc_jingshi)
{
    const string _SkillName = "天时";

    public static void AddObjects(M_S_WuJiang wuJiang, List<ILunDian> currentlist, List<ILunDian> list) =>
        AddCommon(new LD_TianShi(wuJiang.GetNengLi()), _SkillName, "理论值240·速度↑", currentlist, list);
}

/// <summary>地利.</summary>
sealed class LD_DiLi(CharacterNengLi n) : ILunDian(Rare.下品, 250, 12, 20, 1, n.f_wc_dili, n.f_wc_shushu)
{
    const string _SkillName = "地利";

    public static void AddObjects(M_S_WuJiang wuJiang, List<ILunDian> currentlist, List<ILunDian> list) =>
        AddCommon(new LD_DiLi(wuJiang.GetNengLi()), _SkillName, "理论值250·影响力↑", currentlist, list);
}

/// <summary>人和.</summary>
sealed class LD_RenHe(CharacterNengLi n) : ILunDian(Rare.下品, 300, 11, 22, 1, n.f_wc_yunlv, n.f_wc_shici)
{
    const string _SkillName = "人和";

    public static void AddObjects(M_S_WuJiang wuJiang, List<ILunDian> currentlist, List<ILunDian> list) =>
        AddCommon(new LD_RenHe(wuJiang.GetNengLi()), _SkillName, "理论值300·速度↓", currentlist, list);
}

/// <summary>四面楚歌.</summary>
sealed class LD_SiMianChuGe(CharacterNengLi n) : ILunDian(Rare.凡品, 360, 6, 20, 2, n.f_wc_yunlv, n.f_wc_shushu)
{
    const string _SkillName = "四面楚歌";

    public static void AddObjects(M_S_WuJiang wuJiang, List<ILunDian> currentlist, List<ILunDian> list) =>
        AddIfLearned(wuJiang, _SkillName, n => new LD_SiMianChuGe(n), currentlist, list);
}

/// <summary>得陇望蜀.</summary>
sealed class LD_DeLongWangShu(CharacterNengLi n) : ILunDian(Rare.凡品, 320, 8, 14, 1, n.f_wc_dili, n.f_wc_jingshi)
{
    const string _SkillName = "得陇望蜀";

    public static void AddObjects(M_S_WuJiang wuJiang, List<ILunDian> currentlist, List<ILunDian> list) =>
        AddIfLearned(wuJiang, _SkillName, n => new LD_DeLongWangShu(n), currentlist, list);
}

/// <summary>绸缪未雨.</summary>
sealed class LD_ChouMouWeiYu(CharacterNengLi n) : ILunDian(Rare.凡品, 390, 12, 24, 1, n.f_wc_tianwen, n.f_wc_shici)
{
    const string _SkillName = "绸缪未雨";

    public static void AddObjects(M_S_WuJiang wuJiang, List<ILunDian> currentlist, List<ILunDian> list) =>
        AddIfLearned(wuJiang, _SkillName, n => new LD_ChouMouWeiYu(n), currentlist, list);
}

/// <summary>投桃报李.</summary>
sealed class LD_TouTaoBaoLi(CharacterNengLi n) : ILunDian(Rare.上品, 430, 9, 17, 1, n.f_wc_shici, n.f_wc_dili)
{
    const string _SkillName = "投桃报李";

    public static void AddObjects(M_S_WuJiang wuJiang, List<ILunDian> currentlist, List<ILunDian> list) =>
        AddIfLearned(wuJiang, _SkillName, n => new LD_TouTaoBaoLi(n), currentlist, list);
}

/// <summary>约法三章.</summary>
sealed class LD_YueFaSanZhang(CharacterNengLi n) : ILunDian(Rare.上品, 330, 15, 22, 1, n.f_wc_jingshi, n.f_wc_shushu)
{
    const string _SkillName = "约法三章";

    public static void AddObjects(M_S_WuJiang wuJiang, List<ILunDian> currentlist, List<ILunDian> list) =>
        AddIfLearned(wuJiang, _SkillName, n => new LD_YueFaSanZhang(n), currentlist, list);
}

/// <summary>曲高和寡.</summary>
sealed class LD_QuGaoHeGua(CharacterNengLi n) : ILunDian(Rare.上品, 400, 8, 25, 2, n.f_wc_tianwen, n.f_wc_yunlv)
{
    const string _SkillName = "曲高和寡";

    public static void AddObjects(M_S_WuJiang wuJiang, List<ILunDian> currentlist, List<ILunDian> list) =>
        AddIfLearned(wuJiang, _SkillName, n => new LD_QuGaoHeGua(n), currentlist, list);
}

/// <summary>非攻: lends force to the others of its side.</summary>
sealed class LD_FeiGong(CharacterNengLi n) : ILunDian(Rare.珍品, 340, 9, 18, 1, n.f_wc_tianwen, n.f_wc_dili, n.f_wc_shushu)
{
    const string _SkillName = "非攻";

    protected override (int HP, float A) Support => (0, 2);

    public static void AddObjects(M_S_WuJiang wuJiang, List<ILunDian> currentlist, List<ILunDian> list) =>
        AddIfLearned(wuJiang, _SkillName, n => new LD_FeiGong(n), currentlist, list);
}

/// <summary>兼爱: lends hit points to the others of its side.</summary>
sealed class LD_JianAi(CharacterNengLi n) : ILunDian(Rare.珍品, 330, 11, 21, 1, n.f_wc_jingshi, n.f_wc_shici, n.f_wc_yunlv)
{
    const string _SkillName = "兼爱";

    protected override (int HP, float A) Support => (60, 0);

    public static void AddObjects(M_S_WuJiang wuJiang, List<ILunDian> currentlist, List<ILunDian> list) =>
        AddIfLearned(wuJiang, _SkillName, n => new LD_JianAi(n), currentlist, list);
}

/// <summary>田忌赛马.</summary>
sealed class LD_TianJiSaiMa(CharacterNengLi n) : ILunDian(Rare.逸品, 420, 7, 23, 3, n.f_wc_tianwen, n.f_wc_shushu)
{
    public const string _SkillName = "田忌赛马";

    public static void AddObjects(M_S_WuJiang wuJiang, List<ILunDian> currentlist, List<ILunDian> list) =>
        AddIfLearned(wuJiang, _SkillName, n => new LD_TianJiSaiMa(n), currentlist, list);
}

/// <summary>他山之石.</summary>
sealed class LD_TaShanZhiShi(CharacterNengLi n) : ILunDian(Rare.逸品, 450, 13, 19, 1, n.f_wc_dili, n.f_wc_yunlv)
{
    public const string _SkillName = "他山之石";

    public static void AddObjects(M_S_WuJiang wuJiang, List<ILunDian> currentlist, List<ILunDian> list) =>
        AddIfLearned(wuJiang, _SkillName, n => new LD_TaShanZhiShi(n), currentlist, list);
}

/// <summary>唇亡齿寒.</summary>
sealed class LD_ChunHanChiWang(CharacterNengLi n) : ILunDian(Rare.逸品, 480, 8, 13, 1, n.f_wc_jingshi, n.f_wc_shici)
{
    public const string _SkillName = "唇亡齿寒";

    public static void AddObjects(M_S_WuJiang wuJiang, List<ILunDian> currentlist, List<ILunDian> list) =>
        AddIfLearned(wuJiang, _SkillName, n => new LD_ChunHanChiWang(n), currentlist, list);
}
