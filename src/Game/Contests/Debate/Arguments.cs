namespace Fenggu.Game;

// The fourteen kinds of argument: hit points, force, interval, targets, and the abilities they draw on.

/// <summary>天时.</summary>
sealed class LD_TianShi(CharacterNengLi n) : ILunDian(Rare.下品, 240, 10, 16, 1, n.f_wc_tianwen, n.f_wc_jingshi);

/// <summary>地利.</summary>
sealed class LD_DiLi(CharacterNengLi n) : ILunDian(Rare.下品, 250, 12, 20, 1, n.f_wc_dili, n.f_wc_shushu);

/// <summary>人和.</summary>
sealed class LD_RenHe(CharacterNengLi n) : ILunDian(Rare.下品, 300, 11, 22, 1, n.f_wc_yunlv, n.f_wc_shici);

/// <summary>四面楚歌.</summary>
sealed class LD_SiMianChuGe(CharacterNengLi n) : ILunDian(Rare.凡品, 360, 6, 20, 2, n.f_wc_yunlv, n.f_wc_shushu);

/// <summary>得陇望蜀.</summary>
sealed class LD_DeLongWangShu(CharacterNengLi n) : ILunDian(Rare.凡品, 320, 8, 14, 1, n.f_wc_dili, n.f_wc_jingshi);

/// <summary>绸缪未雨.</summary>
sealed class LD_ChouMouWeiYu(CharacterNengLi n) : ILunDian(Rare.凡品, 390, 12, 24, 1, n.f_wc_tianwen, n.f_wc_shici);

/// <summary>投桃报李.</summary>
sealed class LD_TouTaoBaoLi(CharacterNengLi n) : ILunDian(Rare.上品, 430, 9, 17, 1, n.f_wc_shici, n.f_wc_dili);

/// <summary>约法三章.</summary>
sealed class LD_YueFaSanZhang(CharacterNengLi n) : ILunDian(Rare.上品, 330, 15, 22, 1, n.f_wc_jingshi, n.f_wc_shushu);

/// <summary>曲高和寡.</summary>
sealed class LD_QuGaoHeGua(CharacterNengLi n) : ILunDian(Rare.上品, 400, 8, 25, 2, n.f_wc_tianwen, n.f_wc_yunlv);

/// <summary>非攻: lends force to the others of its side.</summary>
sealed class LD_FeiGong(CharacterNengLi n) : ILunDian(Rare.珍品, 340, 9, 18, 1, n.f_wc_tianwen, n.f_wc_dili, n.f_wc_shushu)
{
    protected override (int HP, float A) Support => (0, 2);
}

/// <summary>兼爱: lends hit points to the others of its side.</summary>
sealed class LD_JianAi(CharacterNengLi n) : ILunDian(Rare.珍品, 330, 11, 21, 1, n.f_wc_jingshi, n.f_wc_shici, n.f_wc_yunlv)
{
    protected override (int HP, float A) Support => (60, 0);
}

/// <summary>田忌赛马.</summary>
sealed class LD_TianJiSaiMa(CharacterNengLi n) : ILunDian(Rare.逸品, 420, 7, 23, 3, n.f_wc_tianwen, n.f_wc_shushu);

/// <summary>他山之石.</summary>
sealed class LD_TaShanZhiShi(CharacterNengLi n) : ILunDian(Rare.逸品, 450, 13, 19, 1, n.f_wc_dili, n.f_wc_yunlv);

/// <summary>唇亡齿寒.</summary>
sealed class LD_ChunHanChiWang(CharacterNengLi n) : ILunDian(Rare.逸品, 480, 8, 13, 1, n.f_wc_jingshi, n.f_wc_shici);
