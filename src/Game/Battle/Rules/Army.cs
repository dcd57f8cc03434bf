namespace Fenggu.Game;

/// <summary>An army or a city wall in a battle on the grid. Its losses, morale and kills go back into its row as they happen.</summary>
public sealed partial class Army
{
    const string Ablaze = "赤壁";

    readonly BattleGroundType ground;

    public Army(M_S_Army armyInfo, BattleGroundType ground)
    {
        this.ground = ground;
        Attribute = armyInfo;
        Cell = new(armyInfo.f_x, armyInfo.f_y);
        ShiQi = armyInfo.f_shiqi;
        _MaxShiQi = armyInfo.f_shiqi;
        ShiBing = armyInfo.f_binngli;
        MaxShiBing = armyInfo.f_binngli;
        ZhenXing = armyInfo.f_zhenxing;
        XingDongLi = armyInfo.f_xingdongli;
        isAttacker = armyInfo.f_isattacker;
        armyType = armyInfo.f_armytype;
        armyName = armyInfo.f_showname;
        WuJiangList = IsWall ? [] : armyInfo.Generals().ConvertAll(AbleGeneral);
        if (!IsWall) CountShuXing();
    }

    public M_S_Army Attribute { get; }
    public bool isAttacker { get; }
    public ArmyType armyType { get; }
    public string armyName { get; }

    /// <summary>The generals whose abilities count, the commander first.</summary>
    public List<M_S_WuJiang> WuJiangList { get; }

    public BattleCell Cell { get; set; }
    public ZhenXing ZhenXing { get; private set; }

    /// <summary>士气: morale, from 0 to 100 or a little more, now and at the start.</summary>
    public float ShiQi { get; set; }
    public int _MaxShiQi { get; }

    /// <summary>士兵: soldiers, or a wall's durability, now and at the start.</summary>
    public int ShiBing { get; private set; }
    public int MaxShiBing { get; }
    public int DeadShiBing { get; private set; }
    public int TotalMakeDamage { get; private set; }

    public bool ActionFinished { get; set; } = true;

    /// <summary>What the run-up of this action adds to a charge.</summary>
    public float p { get; set; } = 1;

    public bool IsWall => armyType == ArmyType.城;
    public bool IsAlive => ShiBing > 0;

    /// <summary>A field army that still has soldiers.</summary>
    public bool IsInField => IsAlive && !IsWall;

    /// <summary>An army on fire never acts.</summary>
    public bool IsAblaze => Attribute.f_special_param == Ablaze;

    public bool isZhuJue() => Attribute.Generals().Contains(ZhuJue.I);

    public bool Opposes(Army other) => isAttacker != other.isAttacker;

    public bool CanActionArmy(ArmyType Turn) => armyType == Turn && IsAlive && !IsAblaze;

    public void StartRound(ArmyType Turn) => ActionFinished = !CanActionArmy(Turn);

    /// <summary>For this battle only; a formation that the player knows himself becomes the one he prefers.</summary>
    public void UpdateZhenXing(ZhenXing zhenXing)
    {
        if (WuJiangList.Contains(ZhuJue.I) && ArmyRows.Know([ZhuJue.I], zhenXing)) Option.I.f_zhujuezhenxing = zhenXing;
        ZhenXing = zhenXing;
        CountShuXing();
    }

    public void BeHurt(int damage)
    {
        ShiBing = Math.Max(0, ShiBing - damage);
        DeadShiBing += damage;
        Attribute.f_dead = DeadShiBing;
        Attribute.f_shiqi = Mathf.RoundToInt((ShiQi + _MaxShiQi) * 0.5f);
    }

    public void MakeDamge(int damage)
    {
        TotalMakeDamage += damage;
        Attribute.f_kill = TotalMakeDamage;
    }

    /// <summary>Somebody without abilities of his own borrows those of a general of about his rating.</summary>
    static M_S_WuJiang AbleGeneral(M_S_WuJiang person)
    {
        if (M_S_NengLi.FirstBy_wujiang(person) != null) return person;
        M_S_WuJiang? Within(int span) => RandomA.Pick(
            M_S_WuJiang.FindEntities(other => other.f_npctype == NPCType.武将 && Math.Abs(other.f_r_junshi - person.f_r_junshi) < span));
        return Within(4) ?? Within(11) ?? person;
    }
}
