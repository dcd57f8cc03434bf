namespace Fenggu.Tools;

/// <summary>One year of a life; it is made on that year's first day.</summary>
sealed class StoryYear
{
    readonly int cities = ZhuJue.ShiLi!.GetCities().Count;
    readonly int governed = ZhuJue.I.IsGovernorOrRuler() ? Domain.Cities().Count : 0;
    readonly string rank = ZhuJue.I.IsRuler()
        ? M_G_JunZhuLevel.Of(Option.I.f_junzhu_lv).f_showlv
        : $"{ZhuJue.I.f_guanjie}";
    readonly string post = $"{ZhuJue.ShiLi!.ShowName()} {ZhuJue.City?.ShowName()}";
    readonly int merit = M_G_GuanJie.Of(ZhuJue.I.f_guanjie).f_ligong;

    public int Year { get; } = Option.I.f_nian;
    public int Age { get; } = ZhuJue.f_old;
    public GuanJie Grade { get; } = ZhuJue.I.f_guanjie;
    public ShenFen Identity { get; } = ZhuJue.I.f_shenfen;

    /// <summary>A ruler has none.</summary>
    public int Target { get; } = ZhuJue.I.IsRuler() ? 0 : M_G_GuanJie.Of(ZhuJue.I.f_guanjie).f_mubiao;

    public int Contribution { get; set; }
    public int Money { get; set; }

    /// <summary>Of the cheapest building that his grade allows him; 0 where there is none.</summary>
    public int NextPrice { get; set; }

    /// <summary>Missions taken or stratagems adopted.</summary>
    public int Missions { get; set; }

    public int Won { get; set; }
    public int Lost { get; set; }
    public int Soldiers { get; set; }

    /// <summary>The levels of all its buildings together.</summary>
    public int Mansion { get; set; }

    public int Colleagues { get; set; }
    public bool IsMarried { get; set; }
    public int Children { get; set; }

    /// <summary>All five together.</summary>
    public int Ratings { get; set; }

    /// <summary>He may die once his age is above either.</summary>
    public (int Physique, int Fate) Life { get; set; }

    string Verdict => Target > 0 && Contribution < Target ? "过"
        : Target > 0 && Contribution >= merit && Grade < GuanJie.一品 ? "功"
        : "　";

    public override string ToString() =>
        $"{Year} age {Age} {rank.PadRight(3, '　')} {Identity} {Contribution,4}/{Target,-4} {Verdict} money {Money,5}/{NextPrice,-5} " +
        $"missions {Missions} fights {Won,2}:{Lost,-2} soldiers {Soldiers,4} mansion {Mansion,2} colleagues {Colleagues} " +
        $"children {(IsMarried ? Children : "-")} ratings {Ratings} life {Life.Physique}/{Life.Fate}  {post} ({governed} of {cities})";
}
