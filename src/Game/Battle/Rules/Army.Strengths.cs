namespace Fenggu.Game;

// What an army is worth: by its generals, its units, its formation and the walls it fights for.
public sealed partial class Army
{
    /// <summary>Attack, defence, destruction and shooting: on land, on water and from a wall.</summary>
    public float Att_Ground, Def_Ground, Ruin_Ground, Sht_Ground, Att_Water, Def_Water, Ruin_Water, Sht_Water, Att_City, Def_City, Sht_City;

    /// <summary>行动力: the points it may spend on one move.</summary>
    public int XingDongLi { get; private set; }

    /// <summary>The formation's skills that one of the generals has learned.</summary>
    public List<string> skills { get; private set; } = [];

    public bool Has(string skill) => skills.Contains(skill);

    public void CountShuXing()
    {
        var formation = M_G_ZhenXing.Of(ZhenXing);
        var staff = new Staff(WuJiangList);
        CountUnits(formation, staff);
        skills = formation.f_skills.FindAll(skill => WuJiangList.Exists(one => one.HasSkill(skill))).ConvertAll(skill => skill.f_name);
        if (ground < BattleGroundType.野水战) AddSiegecraft(staff.Siegecraft(isAttacker));
        AddSkills();
    }

    void CountUnits(M_G_ZhenXing formation, Staff staff)
    {
        var units = Attribute.f_buqus;
        var soldiers = Math.Max(1, MaxShiBing);
        var onWater = staff["js_shuizhan"];
        var onWalls = staff["js_shouguan"];
        float Mean(Func<M_G_BingZhong, float> skill, Func<M_G_BingZhong, int> arms) => units.Aggregate(0f, (sum, unit) =>
            sum + staff.Worth(skill(unit.f_bingzhong), arms(unit.f_bingzhong)) * unit.f_qty) / soldiers;
        (float Land, float Water, float Wall) Everywhere(Func<M_G_BingZhong, int> arms, bool shooting = false) =>
            (Mean(troops => staff.Skill(troops, shooting), arms), Mean(_ => onWater, arms), Mean(_ => onWalls, arms));

        (Att_Ground, Att_Water, Att_City) = Everywhere(troops => troops.f_gongji + formation.f_gongji);
        (Def_Ground, Def_Water, Def_City) = Everywhere(troops => troops.f_shoubei + formation.f_shoubei);
        (Sht_Ground, Sht_Water, Sht_City) = Everywhere(troops => troops.f_sheji + formation.f_sheji, shooting: true);
        Ruin_Ground = Mean(_ => staff["js_gongcheng"], troops => troops.f_pohuai + formation.f_pohuai);
        Ruin_Water = Mean(_ => onWater, troops => troops.f_pohuai + formation.f_pohuai);
        XingDongLi = units.Sum(unit => unit.f_qty * (unit.f_bingzhong.f_jidong + formation.f_jidong)) / soldiers / 2;
    }

    void AddSiegecraft(float factor)
    {
        var (shooting, melee) = !isAttacker && Attribute.f_suoshu is { } home ? Ramparts.Of(home) : (0, 0);
        RaiseMelee(factor, melee);
        Sht_Ground = shooting + factor * Sht_Ground;
        Sht_Water = shooting + factor * Sht_Water;
        Sht_City = shooting + factor * Sht_City;
        Ruin_Ground = factor * Ruin_Ground;
        Ruin_Water = factor * Ruin_Water;
    }

    void AddSkills()
    {
        if (Has("强攻"))
        {
            Ruin_Ground += 30;
            Ruin_Water += 30;
        }
        if (Has("冲撞")) Att_Water += 60;
        if (Has("奋战")) RaiseMelee(1, 20);
    }

    void RaiseMelee(float factor, int bonus)
    {
        Att_Ground = bonus + factor * Att_Ground;
        Att_Water = bonus + factor * Att_Water;
        Att_City = bonus + factor * Att_City;
        Def_Ground = bonus + factor * Def_Ground;
        Def_Water = bonus + factor * Def_Water;
        Def_City = bonus + factor * Def_City;
    }
}
