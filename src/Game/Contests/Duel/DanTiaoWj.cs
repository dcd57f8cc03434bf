namespace Fenggu.Game;

/// <summary>A fighter in the course of one duel.</summary>
public sealed class DanTiaoWj(CharacterNengLi nengLi, int health, Stance stance, int form)
{
    public const int FullRage = 30;

    public int hp = Math.Max(1, health);

    /// <summary>Rage. When it is full he is boosted, until it is spent.</summary>
    public int mp;
    public bool isboost;

    /// <summary>The move he is seen to use, and the one whose numbers count.</summary>
    public IZhaoShi zhaoShi = null!, trueZhaoShi = null!;

    /// <summary>调整: his form of the day, added to his martial values.</summary>
    public int tiaozheng => form;

    public M_S_WuJiang WuJiang => nengLi.f_wujiang;

    public CharacterNengLi NengLi => nengLi;

    public Stance Stance => stance;

    public void UpdateBoost() => isboost = isboost ? mp > 0 : mp >= FullRage;
}
