namespace Fenggu.Game;

/// <summary>主角: the player. What is written through here shows on the HUD at once.</summary>
public static class ZhuJue
{
    /// <summary>The stamina below which effort makes him ill, and from which a rest or an elixir cures him.</summary>
    public const int IllBelow = 30, CuredFrom = 60;

    /// <summary>What one task teaches, by tens of the rating.</summary>
    static readonly float[] ExperienceByRating = [40, 35, 30, 25, 20, 16.5f, 14.5f, 12.5f, 10.5f, 8.3f, 6.6f, 4, 1];

    static readonly PerLife<M_S_WuJiang> known = new();

    /// <summary>Whether a life is built or loaded.</summary>
    public static bool Exists => Find() is not null;

    public static M_S_WuJiang I => Find() ?? throw new InvalidOperationException("No life is being played.");

    public static M_S_NengLi NengLi => I.NengLiRow() ?? throw new InvalidOperationException("The player has no sub-abilities.");

    public static M_S_City? City => I.GetSuoShuCity();

    public static M_S_ShiLi? ShiLi => I.GetShiLi();

    public static int f_gold
    {
        get => I.f_gold;
        set { I.f_gold = value; MainUI.UpdateMian(I); }
    }

    public static int f_old
    {
        get => I.f_old;
        set { I.f_old = value; MainUI.UpdateMian(I); }
    }

    public static int f_tili
    {
        get => I.f_tili;
        set { I.f_tili = value; MainUI.UpdateTiLi(I); }
    }

    public static int f_niangongxian
    {
        get => I.f_niangongxian;
        set { I.f_niangongxian = value; MainUI.UpdateGongJi(I); }
    }

    public static bool f_isshengbing
    {
        get => I.f_isshengbing;
        set { I.f_isshengbing = value; MainUI.UpdateTiLi(I); }
    }

    /// <summary>The higher the rating, the less is learned; never more than one point at a time.</summary>
    /// <returns>Whether the rating rose.</returns>
    public static bool AddExp(MissionAttr attr, float percent = 1)
    {
        if (!Enum.IsDefined(attr)) return false;
        var rating = I.Rating(attr);
        var gain = Mathf.CeilToInt(ExperienceByRating[Math.Clamp(rating / 10, 0, ExperienceByRating.Length - 1)] * percent);
        var experience = I.Get<int>(attr.ExperienceColumn()) + gain;
        var rises = experience >= 100;
        I.Set(attr.ExperienceColumn(), rises ? experience - 100 : experience);
        if (rises) I.Set(attr.RatingColumn(), rating + 1);
        return rises;
    }

    /// <summary>Spends stamina on an effort, and may fall ill of it.</summary>
    public static void UseTiLi(int tili)
    {
        Tire(tili);
        CheckTiLi();
    }

    /// <summary>Low stamina makes him ill, which costs physique once.</summary>
    public static void CheckTiLi()
    {
        if (f_tili >= IllBelow || f_isshengbing) return;
        f_isshengbing = true;
        Option.I.f_tili_alter = true;
        JianTiPo(true, RandomA.Range(30, 40));
    }

    /// <summary>减体魄: lowers physique, twice as much when it was in earnest.</summary>
    public static void JianTiPo(bool isQieCuo, int f_j_tipo) => Option.I.f_tipo = Lowered(Option.I.f_tipo, f_j_tipo, isQieCuo);

    /// <summary>减命数: lowers fate, twice as much after a failure.</summary>
    public static void JianMingShu(bool isFinish, int f_j_mingshu) =>
        Option.I.f_mingshu = Lowered(Option.I.f_mingshu, f_j_mingshu, isFinish);

    public static void Reset() => known.Value = null;

    /// <summary>An effort, or a day of it, costs half a point.</summary>
    internal static void Tire(int effort) => f_tili = StaminaAfter(effort);

    internal static int StaminaAfter(int effort) => Math.Max(0, f_tili - Mathf.FloorToInt(effort * 0.5f));

    static int Lowered(int value, int amount, bool gently) => Math.Clamp(value - (gently ? amount : 2 * amount), 0, 100);

    // A succession hands the kind 主角 to the heir, so the remembered row is tested at every use.
    static M_S_WuJiang? Find()
    {
        if (known.Value is not { f_npctype: NPCType.主角, IsDeleted: false })
            known.Value = M_S_WuJiang.FindEntity(person => person.f_npctype == NPCType.主角);
        return known.Value;
    }
}
