namespace Fenggu.Tools;

/// <summary>A line a year of one life, and its milestones.</summary>
sealed class LifeStory
{
    readonly Dictionary<string, int> days = [];
    StoryYear current = null!;

    public List<StoryYear> Years { get; } = [];

    /// <summary>Hears of each year when it is over.</summary>
    public Action<StoryYear>? Written { get; set; }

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

    /// <summary>The days that each pastime has taken, the journeys included.</summary>
    public string Pastimes => string.Join(", ", days.OrderByDescending(each => each.Value).Select(each => $"{each.Key} {each.Value}"));

    public void NoteDays(string pastime, int spent) => days[pastime] = days.GetValueOrDefault(pastime) + spent;

    /// <summary>Once more in the year of his rising, which counts as a ruler's.</summary>
    public void Open() => current = new();

    public void NoteMission() => current.Missions++;

    public void NoteFight(FightResult result)
    {
        if (result == FightResult.Win) current?.Won += 1;
        else current?.Lost += 1;
    }

    /// <summary>When he has done all he meant to, before the year turns.</summary>
    public void TakeStock(int nextPrice)
    {
        current.NextPrice = nextPrice;
        current.Money = ZhuJue.f_gold;
        current.Soldiers = ZhuJue.I.GetBuQus().GetTotalBingLi();
        current.Mansion = Mansion.Buildings.Sum(building => building.f_lv);
        current.Colleagues = Colleagues.Invited.Count;
        current.IsMarried = JiaZu.PeiOu != null;
        current.Children = JiaZu.Children.Count;
        current.Ratings = Enum.GetValues<MissionAttr>().Sum(kind => ZhuJue.I.Rating(kind));
        current.Life = (Option.I.f_tipo, Option.I.f_mingshu);
        FollowReview();
    }

    /// <summary>A siege at the year's end still counts towards the target.</summary>
    public void FollowReview()
    {
        if (Option.I.f_nian == current.Year) current.Contribution = ZhuJue.f_niangongxian;
    }

    public void Close(string? ending)
    {
        Ending = ending;
        Years.Add(current);
        Written?.Invoke(current);
    }

    string AgeWhen(Predicate<StoryYear> isReached) => Years.Find(isReached)?.Age.ToString() ?? "-";
}
