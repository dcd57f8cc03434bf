namespace Fenggu.Game;

/// <summary>What a siege does to its two cities, whether the player fought it or it was resolved by itself.</summary>
static class Conquest
{
    const int LowestMorale = 50, LeastWalls = 100;

    /// <summary>The morale that a city takes from its armies, weighed by their soldiers.</summary>
    public static int Morale(List<(int Soldiers, int Morale)> armies, bool capped = true)
    {
        var soldiers = armies.Sum(army => army.Soldiers);
        var weighed = armies.Sum(army => army.Soldiers * army.Morale);
        return soldiers < 1 ? LowestMorale : Math.Clamp(weighed / soldiers, LowestMorale, capped ? 100 : int.MaxValue);
    }

    public static void Capture(M_S_City city, M_S_City attacker)
    {
        var victor = attacker.f_shili.ShiLiShowName();
        var name = city.ShowName();
        WarReports.Add(city.HasOwner()
            ? $"[em2]{city.f_shili.ShiLiShowName()}[/em2]治下的[em2]{name}[/em2]被[em2]{victor}[/em2]攻陷了。"
            : $"[em2]{victor}[/em2]占领了[em2]{name}[/em2]。");
        if (city.HasOwner()) DriveOutOfficers(city);
        city.f_shili = attacker.f_shili;
        city.f_ismianzhan = true;
        var player = ZhuJue.I;
        if (attacker.IsGovernedByPlayer()) GrantMemorial();
        var fallsToPlayer = attacker.IsGovernedByPlayer() || (attacker.f_shili == player.f_shili && player.IsRuler());
        city.f_taishou = fallsToPlayer ? player.f_name : "";
    }

    public static void GrantMemorial() => Option.I.f_zouzhang = Math.Min(TalentProposals.MostMemorials, Option.I.f_zouzhang + 1);

    /// <summary>The durability a city keeps when so much is left of the walls that were fought over.</summary>
    public static int WallsLeft(M_S_City city, float left, float total) =>
        total <= 0 ? LeastWalls : Math.Max(LeastWalls, Mathf.RoundToInt(left * city.f_naijiu / total));

    /// <summary>What ruses leave of walls: without any, a city would fall before the first blow.</summary>
    public static int Undermined(int walls, int loss) => Math.Max(walls - loss, Math.Min(walls, LeastWalls));

    public static void Ravage(M_S_City city, int wallsLeft, int prosperityLost, int peopleLost)
    {
        var damage = Mathf.RoundToInt(ZhengCe.NaiJiuDownPercent(city.f_name) * (city.f_naijiu - wallsLeft));
        city.f_naijiu = Math.Max(0, city.f_naijiu - damage);
        city.f_fanrongdu = Math.Max(0, city.f_fanrongdu - prosperityLost);
        city.f_renkou = Math.Max(0, city.f_renkou - peopleLost);
    }

    public static float RollProsperityLoss() => RandomA.Range(0.9f, 1.5f);

    public static int RollPeopleLoss() => RandomA.Range(150, 300);

    static void DriveOutOfficers(M_S_City city)
    {
        var governor = city.GetTaiShou();
        city.f_taishou = "";
        var refuge = governor?.Seat();
        if (refuge != null && city == ZhuJue.City) WarReports.Add($"您率部退守[em1]{refuge.ShowName()}[/em1]。").f_isrendi = true;
        foreach (var officer in city.GetWuJiangs())
        {
            if (refuge != null) officer.ServeIn(refuge);
            else
            {
                Posting.Release(officer);
                officer.LoseOffice();
            }
        }
    }
}
