namespace Fenggu.Game;

/// <summary>人才提案: for a memorial (奏章) the lord sends the player a general: a colleague by name, or one with certain abilities.</summary>
public static class TalentProposals
{
    public const int AbilitiesOffered = 9, MostAbilities = 3, MostMemorials = 3;
    const int Shortlist = 6, AideObjection = 30;

    public static List<M_S_WuJiang> Colleagues() =>
        M_S_WuJiang.FindEntities(person => ServesElsewhere(person) && person is { f_isteammate: true, f_teammate_type: TeammateType.同僚 });

    /// <summary>How likely somebody at court speaks against it, in percent.</summary>
    public static int ObjectionChance(M_S_WuJiang colleague) =>
        colleague.f_shenfen switch { ShenFen.太守 => 100, ShenFen.郡丞 or ShenFen.郡尉 => AideObjection, _ => 0 };

    public static bool MeetsObjection(M_S_WuJiang colleague) =>
        ObjectionChance(colleague) is > 0 and var chance && RandomA.Range(0, 100) < chance;

    /// <summary>The abilities that can be asked for. They stay the same until a general has been sent for them.</summary>
    public static List<string> OfferedAbilities()
    {
        if (Option.I.f_rencai_nenglis.Count < AbilitiesOffered)
        {
            var pool = M_G_Attribute.FindEntities(ability => !ability.f_ismain);
            Option.I.f_rencai_nenglis = [.. Enumerable.Range(0, AbilitiesOffered).Select(_ => RandomA.Take(pool).f_showname)];
        }
        return Option.I.f_rencai_nenglis;
    }

    /// <summary>One of the six best of a class that is drawn; the lord keeps his two highest classes to himself.</summary>
    public static M_S_WuJiang? RandomWuJiang(List<string> abilityNames)
    {
        var classes = M_S_WuJiang.All
            .Where(person => ServesElsewhere(person) && person.f_shenfen.isNormal() && person.f_guanjie <= ZhuJue.I.f_guanjie)
            .Select(person => person.NengLiRow()).OfType<M_S_NengLi>().ToLookup(row => row.f_wujiang!.f_rare);
        WuJiang_Rare[] preferred = RandomA.Range(0, 100) switch
        {
            < 10 => [WuJiang_Rare.乙, WuJiang_Rare.丙, WuJiang_Rare.丁],
            < 45 => [WuJiang_Rare.丙, WuJiang_Rare.丁, WuJiang_Rare.乙],
            _ => [WuJiang_Rare.丁, WuJiang_Rare.丙, WuJiang_Rare.乙],
        };
        var abilities = M_G_Attribute.FindEntities(ability => !ability.f_ismain && abilityNames.Contains(ability.f_showname));
        return preferred.Where(classes.Contains).Select(rare => GetRandomWuJiang(classes[rare], abilities)).FirstOrDefault();
    }

    public static void Grant(M_S_WuJiang general)
    {
        var name = general.FullName();
        var city = Domain.Home.ShowName();
        Option.I.f_zouzhang--;
        Transfers.Summon(general);
        WuGuanShiLiPage.UpdateTongLiao();
        Life.Add($"{Life.MingCi(ZhuJue.I.FullName())}通过提案将{Life.MingCi(name)}调动至{Life.MingCi(city)}。");
        GameResult.Say($"{name}已调动至{city}", ResultType.GOOD);
        DB.Save();
    }

    static M_S_WuJiang? GetRandomWuJiang(IEnumerable<M_S_NengLi> rows, List<M_G_Attribute> abilities) =>
        RandomA.Pick([.. rows.OrderByDescending(row => TotalAttr(row, abilities)).Take(Shortlist)])?.f_wujiang;

    static int TotalAttr(M_S_NengLi row, List<M_G_Attribute> abilities) => abilities.Sum(ability => row.Get<int>(ability.f_dbname));

    // Not the lord himself: he would be left a ruler in name and a subordinate in fact.
    static bool ServesElsewhere(M_S_WuJiang person) => person.IsGeneralInPlay() && !person.IsRuler()
        && person.f_shili == ZhuJue.I.f_shili && person.GetSuoShuCity()?.IsGovernedByPlayer() != true;
}
