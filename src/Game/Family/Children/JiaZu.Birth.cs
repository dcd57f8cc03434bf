namespace Fenggu.Game;

// A newborn and its gifts, which owe nothing to its parents'.
public static partial class JiaZu
{
    const int SubAbilityCap = 85, InbornFormationAbove = 65, BudgetSpan = 60, Lifespan = 100;

    /// <summary>By a roll of a hundred: the rank, the least sum of the five ratings, and about the most that one of them gets.</summary>
    static readonly (int Roll, WuJiang_Rare Rank, int Budget, int Cap)[] Ranks =
    [
        (15, WuJiang_Rare.绝, 280, 86), (40, WuJiang_Rare.甲, 250, 80), (70, WuJiang_Rare.乙, 220, 74),
        (90, WuJiang_Rare.丙, 175, 65), (100, WuJiang_Rare.丁, 130, 56),
    ];

    /// <summary>The formations in the order that settles a tie, each with the sub-ability that leads to it.</summary>
    static readonly (ZhenXing Formation, string? Ability)[] Inclinations =
    [
        (ZhenXing.方阵, null), (ZhenXing.圆阵, "守关"), (ZhenXing.疏阵, "水战"), (ZhenXing.数阵, null),
        (ZhenXing.箕形阵, "步兵"), (ZhenXing.钩形阵, "攻城"), (ZhenXing.锥形阵, "骑兵"), (ZhenXing.雁形阵, "弓兵"),
    ];

    /// <summary>子嗣: a child is born to the player and the spouse. It has no name yet.</summary>
    public static M_S_JiaZu RandomZiSi()
    {
        var child = Newborn();
        var title = GetShenFen(child.f_sex, CountChildren(child.f_sex) + 1);
        var member = M_S_JiaZu.NewEntity();
        member.f_name = ID.create();
        member.f_chengyuan = child;
        member.f_shenfen = title;
        GiveNature(child);
        GiveGifts(child);
        RandomPeiYang(member);
        return member;
    }

    public static List<int> RandomValues(int total, int qty, int cap) => [.. AbilityDraw.Spread(total, cap - 1, qty)];

    public static int RandomValue(int value) => AbilityDraw.RandomValue(value);

    /// <summary>属性: the six sub-abilities under a rating.</summary>
    public static void SetShuXing(MissionAttr type, int value, M_S_WuJiang child) =>
        Endow(child, M_G_Attribute.Subs(type), RandomValue(value), SubAbilityCap);

    public static void RandomSkills(MissionAttr type, int value, M_S_WuJiang child)
    {
        foreach (var skill in SkillDraw.Draw(type, value, ability => child.Growth(ability)?.f_max ?? 0, getNum(value)))
            NewSkillRow(child).f_skill = skill;
    }

    /// <summary>How many skills a child is born with under a rating.</summary>
    public static int getNum(int value) => value switch
    {
        > 110 => RandomA.Range(6, 9),
        > 100 => RandomA.Range(5, 8),
        > 95 => RandomA.Range(4, 7),
        > 90 => RandomA.Range(3, 6),
        > 80 => RandomA.Range(2, 4),
        > 70 => 1,
        > 60 => RandomA.Range(0, 2),
        _ => 0,
    };

    public static void RandomZhenXing(M_S_WuJiang child)
    {
        int Strength(string? ability) => ability == null ? 0 : child.Growth(M_G_Attribute.Require(ability))!.f_max;
        var inclination = Inclinations.MaxBy(entry => Strength(entry.Ability));
        if (Strength(inclination.Ability) <= InbornFormationAbove) inclination = RandomA.One(Inclinations);
        NewSkillRow(child).f_zhenxing = M_G_ZhenXing.Of(inclination.Formation);
    }

    static M_S_WuJiang Newborn()
    {
        var child = M_S_WuJiang.NewEntity();
        child.f_name = ID.create();
        child.f_qinmi = Closeness.Most;
        child.f_sex = (Sex)RandomA.Range(0, 2);
        child.f_fuqin = ZhuJue.I.f_name;
        child.f_muqin = PeiOu!.f_name;
        child.f_chusheng = Option.I.f_nian;
        child.f_siwang = Option.I.f_is_huanxiang ? NewGenerals.FantasyDeathYear : child.f_chusheng + Lifespan;
        child.f_join_tiaojian = GongShiTiaoJian.同意;
        child.f_yili = RandomA.Range(0, 5);
        child.f_yexin = RandomA.Range(0, 16);
        return child;
    }

    /// <summary>Its temper and likings are those of some person of history; its face is never a parent's.</summary>
    static void GiveNature(M_S_WuJiang child)
    {
        var model = RandomA.One(M_G_WuJiang.FindEntities(person => person.f_chusheng > 0));
        child.f_yuanxing = model.f_name;
        child.f_xingges = [.. model.f_xingges];
        child.f_l_yueqi = model.f_l_yueqi;
        child.f_l_baowu = model.f_l_baowu;
        child.f_l_jiu = model.f_l_jiu;
        child.f_special_like = model.f_special_like;
        string[] taken = [ZhuJue.I.f_touxiang, PeiOu!.f_touxiang];
        var faces = Marriage.Faces(child.f_sex).FindAll(face => !taken.Contains(face.f_touxiang));
        child.f_touxiang = RandomA.One(faces).f_touxiang;
    }

    static void GiveGifts(M_S_WuJiang child)
    {
        var roll = RandomA.Range(0, 100);
        var ratings = M_G_Attribute.Ratings;
        var (_, rank, budget, cap) = Ranks.First(line => roll < line.Roll);
        child.f_rare = rank;
        Endow(child, ratings, RandomA.Range(budget, budget + BudgetSpan), cap);
        // A skill may ask for a sub-ability of any rating, so all of those come first.
        foreach (var rating in ratings) SetShuXing(rating.f_type, child.Growth(rating)!.f_max, child);
        foreach (var rating in ratings) RandomSkills(rating.f_type, child.Growth(rating)!.f_max, child);
        RandomZhenXing(child);
    }

    static void Endow(M_S_WuJiang child, List<M_G_Attribute> abilities, int budget, int cap)
    {
        foreach (var (ability, potential) in abilities.Zip(RandomValues(budget, abilities.Count, cap)))
        {
            var growth = M_S_ChildAttribute.NewEntity();
            growth.f_name = ID.create();
            growth.f_child = child;
            growth.f_attribute = ability;
            growth.f_max = potential;
        }
    }

    static M_S_ChildSkill NewSkillRow(M_S_WuJiang child, bool isShown = false)
    {
        var row = M_S_ChildSkill.NewEntity();
        row.f_name = ID.create();
        row.f_child = child;
        row.f_islearn = true;
        row.f_isshow = isShown;
        return row;
    }
}
