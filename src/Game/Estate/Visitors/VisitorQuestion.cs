namespace Fenggu.Game;

/// <summary>What a visitor asks, made from the world as it stands. A kind has no question when it finds nothing to ask about.</summary>
public sealed record VisitorQuestion(string Text, List<string> Choices, string Answer, string Explanation)
{
    const int WrongChoices = 2, Famous = 70;
    static readonly (int From, int To) Able = (65, 76), Outstanding = (82, 94);

    // By the kind of ability: 军事, 内政, 谋略, 文才, 武艺.
    static readonly string[] Praises = ["骁勇善战", "有经世之才", "料事如神", "出口成章", "有万夫不当之勇"];
    static readonly string[] Renowns = ["治军", "政事", "智谋", "学识", "勇武"];

    public static M_G_Attribute DrawAbility() => RandomA.One(M_G_Attribute.FindEntities(ability => ability.f_ismain));

    public static VisitorQuestion? WhoseGeneral(M_G_Attribute ability)
    {
        var famous = Foreigners().FindAll(person => person.Ability(ability) >= Famous && person.GetShiLi()?.GetJunZhu() != null);
        if (RandomA.Pick(famous) is not { } general) return null;
        var name = Em(general.FullName());
        var ruler = general.GetShiLi()!.GetJunZhu()!.FullName();
        // A namesake's lord would be a second right answer.
        var lords = Generals().Where(other => other.FullName() == general.FullName()).Select(other => other.f_shili).ToList();
        var others = Standing().Where(faction => !lords.Contains(faction.f_name)).Select(faction => faction.GetJunZhu()?.FullName());
        return new($"最近常常听到{name}{general.ChengHuAfterName()}的传闻，大家都称赞他{Praises[(int)ability.f_type]}，你知道他跟随的是哪位主君吗？",
            Offer(ruler, others), ruler, LordOf(general));
    }

    public static VisitorQuestion? WhoseCity()
    {
        var cities = M_S_City.FindEntities(city =>
            city.f_shili != ZhuJue.I.f_shili && city.f_city.f_techan != null && city.GetShiLi()?.GetJunZhu() != null);
        if (RandomA.Pick(cities) is not { } city) return null;
        var holder = city.GetShiLi()!;
        return new($"{Em(city.f_city.f_showname)}以盛产{city.f_city.f_techan!.f_showname}闻名，请问此地现在是在谁的控制之下呢？",
            Offer(holder.ShowName(), Standing().Select(faction => faction.ShowName())), holder.ShowName(),
            HolderOf(city));
    }

    public static VisitorQuestion? WhoIsBetter(M_G_Attribute ability)
    {
        var generals = Foreigners();
        // Nobody could tell which of two namesakes is meant.
        var namesakes = Generals().CountBy(person => person.FullName()).Where(name => name.Value > 1).Select(name => name.Key).ToList();
        string? Draw((int From, int To) band) => RandomA.Pick(generals.FindAll(person =>
            person.Ability(ability) >= band.From && person.Ability(ability) <= band.To
                && !namesakes.Contains(person.FullName())))?.FullName();
        if (Draw(Able) is not { } lesser || Draw(Outstanding) is not { } better) return null;
        var pair = Offer(better, [lesser]);
        var kind = ability.f_type;
        return new($"{Em(pair[0])}与{Em(pair[1])}皆以{Renowns[(int)kind]}闻名，你觉得两人之中谁的{kind}更胜一筹呢？",
            pair, better, $"就{kind}而言，还是{Em(better)}更胜一筹。");
    }

    public static VisitorQuestion WhereToFind()
    {
        var material = RandomA.One(M_G_CaiLiao.FindEntities(row => row.f_rare >= Rare.凡品));
        var name = Em(material.f_showname);
        var city = RandomA.One(material.f_chandis).f_showname;
        return new($"我最近需要一些{name}，请问应该去哪里筹备比较好呢？",
            Offer(city, M_G_City.All.Except(material.f_chandis).Select(other => other.f_showname)), city, $"{Em(city)}才是{name}的产地。");
    }

    /// <summary>Neither the player nor the visitor is asked after.</summary>
    public static VisitorQuestion? WhoGoverns(M_S_WuJiang visitor)
    {
        var cities = M_S_City.FindEntities(city => city.f_shili != "" && city.f_name != ZhuJue.I.f_suoshu
            && city.GetTaiShou() is { } governor && governor != ZhuJue.I && governor != visitor);
        if (RandomA.Pick(cities) is not { } city) return null;
        var governor = city.GetTaiShou()!.FullName();
        var others = M_S_WuJiang.All.Where(person => person.f_shenfen == ShenFen.太守 && person.isDengChang())
            .Select(person => person.FullName());
        return new($"最近常听到有往来的商贩称赞{Em(city.f_city.f_showname)}治理得当，人人安居乐业，你知道那里的太守是谁吗？",
            Offer(governor, others), governor, GovernorOf(city));
    }

    public static VisitorQuestion WhereToRecruit()
    {
        var troop = RandomA.One(M_G_BingZhong.FindEntities(row => row is { f_isbasic: false, f_cost: 0, f_city: not null }));
        var city = troop.f_city!.f_showname;
        return new($"我曾听说有一支所向无前，战无不胜的{troop.f_type}部队，号{Em($"“{troop.f_showname}”")}，你知道在哪里才能招募得到这种士兵吗？",
            Offer(city, M_G_City.All.Select(other => other.f_showname)), city, $"只有在{Em(city)}才有机会招募得到{Em(troop.f_showname)}。");
    }

    /// <summary>Posts and allegiances can change within the year; then the visitor's answer is no longer true.</summary>
    public static bool IsOutdated(M_S_FangKe visit) => visit.f_shijian switch
    {
        "武将势力" => !Generals().Exists(general => LordOf(general) == visit.f_zhengquedaan),
        "城市势力" => !M_S_City.All.Any(city => HolderOf(city) == visit.f_zhengquedaan),
        "太守" => !M_S_City.All.Any(city => GovernorOf(city) == visit.f_zhengquedaan),
        _ => false,
    };

    /// <summary>The answer among wrong ones, none of which reads like it or like another.</summary>
    static List<string> Offer(string answer, IEnumerable<string?> others)
    {
        var pool = others.OfType<string>().Except([answer, ""]).ToList();
        List<string> choices = [answer];
        while (choices.Count <= WrongChoices && pool.Count > 0) choices.Add(RandomA.Take(pool));
        return choices.RandomSequence();
    }

    static string LordOf(M_S_WuJiang general) => $"{Em(general.FullName())}的主君是{Em(general.GetShiLi()?.GetJunZhu()?.FullName() ?? "")}。";

    static string HolderOf(M_S_City city) =>
        $"{Em(city.f_city.f_showname)}现在是在{Em(city.GetShiLi()?.GetJunZhu()?.FullName() ?? "")}的控制之下。";

    static string GovernorOf(M_S_City city) => $"{Em(city.f_city.f_showname)}现在的太守是{Em(city.GetTaiShou()?.FullName() ?? "")}。";

    static string Em(string name) => $"[em1]{name}[/em1]";

    static List<M_S_ShiLi> Standing() => M_S_ShiLi.FindEntities(faction => !faction.f_isfinished);

    static List<M_S_WuJiang> Generals() => M_S_WuJiang.FindEntities(person => person.f_npctype == NPCType.武将 && person.isDengChang());

    static List<M_S_WuJiang> Foreigners() =>
        Generals().FindAll(person => person is { f_shili: not "", f_shenfen: not ShenFen.君主 } && person.f_shili != ZhuJue.I.f_shili);
}
