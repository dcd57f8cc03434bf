namespace Fenggu.Game;

/// <summary>态度: for the player's rising, undecided, or against it.</summary>
public enum DuLiTaiDu { 支持 = 0, 观望 = 1, 反对 = 2 }

/// <summary>What one general thinks of the player's declaring independence (独立).</summary>
public sealed class DuLiWuJiangInfo
{
    const int SiblingBonus = 50, ClanPenalty = 30;

    public DuLiWuJiangInfo(M_S_WuJiang wuJiang, M_S_WuJiang junZhu)
    {
        var player = ZhuJue.I;
        var name = wuJiang.f_name;
        this.wuJiang = wuJiang;
        isZhongXin = M_G_ZhongCheng.All.Any(row => row.f_junzhu == junZhu.f_name && row.f_wujiangs.Contains(name));
        isJiaZu = M_G_JiaZu.All.Any(clan => clan.f_chengyuans.Contains(junZhu.f_name) && clan.f_chengyuans.Contains(name));
        value = wuJiang.f_qinmi - 20 * wuJiang.f_yili + 60;
        // Nobody's parents are on record but those of children born in play: until an heir takes over, this favours everybody.
        if (wuJiang.f_fuqin == player.f_fuqin || wuJiang.f_muqin == player.f_muqin) value += SiblingBonus;
        if (isJiaZu) value -= ClanPenalty;

        if (isZhongXin)
        {
            taidu = DuLiTaiDu.反对;
            value = 0;
        }
        else if (JiaZu.isChild(wuJiang))
        {
            taidu = DuLiTaiDu.支持;
            value = 100;
        }
    }

    public M_S_WuJiang wuJiang { get; }

    public DuLiTaiDu taidu { get; set; } = DuLiTaiDu.观望;

    /// <summary>He is of the ruler's clan.</summary>
    public bool isJiaZu { get; }

    /// <summary>He is sworn to the ruler, and nothing moves him.</summary>
    public bool isZhongXin { get; }

    /// <summary>His leaning toward the rising; from 80 on he is sure to follow.</summary>
    public int value { get; set; }

    /// <summary>He makes up his mind after the council. Only a debate that was won reaches those who are against.</summary>
    public void Change(bool isWin)
    {
        if (taidu == DuLiTaiDu.支持 || isZhongXin || (taidu == DuLiTaiDu.反对 && !isWin)) return;
        taidu = RandomA.Range(0, 100) < Bonus(isWin) + value ? DuLiTaiDu.支持 : DuLiTaiDu.反对;
    }

    int Bonus(bool isWin)
    {
        if (!isWin) return isJiaZu ? -10 : 10;
        return 20 + (taidu == DuLiTaiDu.观望 ? 20 : 0) + (isJiaZu ? 0 : 20);
    }
}
