namespace Fenggu.Tools;

/// <summary>A line a year of one life, and its milestones.</summary>
public sealed class Annals
{
    AnnalYear current = null!;

    public List<AnnalYear> Years { get; } = [];

    /// <summary>Hears of each year when it is over.</summary>
    public Action<AnnalYear>? Written { get; set; }

    /// <summary>"died" or "dismissed"; null while he lives.</summary>
    public string? Ending { get; private set; }

    public string Milestones => Years.Count == 0 ? "" : string.Join(", ",
        $"began at {Years[0].Age}",
        $"promoted at {AgeWhen(year => year.Grade != Years[0].Grade)}",
        $"governor at {AgeWhen(year => year.Identity is ShenFen.太守 or ShenFen.都督)}",
        $"first grade at {AgeWhen(year => year.Grade == GuanJie.一品)}",
        $"ruler at {AgeWhen(year => year.Identity == ShenFen.君主)}",
        $"married at {AgeWhen(year => year.IsMarried)}",
        $"{Years.Count(year => year.Contribution < year.Target)} years below the target",
        $"{Ending ?? "alive"} at {Years[^1].Age}");

    public void Open() => current = new();

    public void NoteMission() => current.Missions++;

    public void NoteFight(FightResult result)
    {
        if (result == FightResult.Win) current?.Won += 1;
        else current?.Lost += 1;
    }

    /// <summary>When he has done all he meant to, before the year turns.</summary>
    public void TakeStock()
    {
        current.Money = ZhuJue.f_gold;
        current.Soldiers = ZhuJue.I.GetBuQus().GetTotalBingLi();
        current.Mansion = Mansion.Buildings.Sum(building => building.f_lv);
        current.Colleagues = Colleagues.Invited.Count;
        current.IsMarried = JiaZu.PeiOu != null;
        current.Children = JiaZu.Children.Count;
        current.DaysLeft = Math.Max(0, GameDay.DaysInYear - Option.f_day);
        FollowReview();
    }

    /// <summary>A siege at the year's end still counts towards the target.</summary>
    public void FollowReview() => current.Contribution = Math.Max(current.Contribution, ZhuJue.f_niangongxian);

    public void Close(string? ending)
    {
        Ending = ending;
        Years.Add(current);
        Written?.Invoke(current);
    }

    string AgeWhen(Predicate<AnnalYear> isReached) => Years.Find(isReached)?.Age.ToString() ?? "-";
}

/// <summary>One year of a life; it is made on that year's first day.</summary>
public sealed class AnnalYear
{
    readonly int year = Option.I.f_nian, cities = ZhuJue.ShiLi!.GetCities().Count;
    readonly string post = $"{ZhuJue.ShiLi!.ShowName()} {ZhuJue.City?.ShowName()}";
    readonly int merit = M_G_GuanJie.Of(ZhuJue.I.f_guanjie).f_ligong;

    public int Age { get; } = ZhuJue.f_old;
    public GuanJie Grade { get; } = ZhuJue.I.f_guanjie;
    public ShenFen Identity { get; } = ZhuJue.I.f_shenfen;

    /// <summary>A ruler has none.</summary>
    public int Target { get; } = ZhuJue.I.IsRuler() ? 0 : M_G_GuanJie.Of(ZhuJue.I.f_guanjie).f_mubiao;

    public int Contribution { get; set; }
    public int Money { get; set; }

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
    public int DaysLeft { get; set; }

    string Verdict => Target == 0 ? "　" : Contribution < Target ? "过" : Contribution >= merit ? "功" : "　";

    public override string ToString() =>
        $"{year} age {Age} {(Grade == GuanJie.无 ? "　　" : Grade)} {Identity} {Contribution,4}/{Target,-4} {Verdict} money {Money,5} " +
        $"missions {Missions} fights {Won,2}:{Lost,-2} soldiers {Soldiers,4} mansion {Mansion,2} colleagues {Colleagues} " +
        $"children {(IsMarried ? Children : "-")} idle days {DaysLeft,3}  {post} ({cities})";
}
