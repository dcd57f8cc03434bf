namespace Fenggu.Game;

/// <summary>A ruler has died: his kin or his highest officer takes over, or the faction falls.</summary>
sealed class Succession(M_S_WuJiang dead, M_S_ShiLi faction)
{
    readonly M_S_City? seat = dead.GetSuoShuCity();

    public void Settle()
    {
        if ((FamilyHeir() ?? FactionHeir()) is not { } heir)
        {
            FactionFall.End(faction, $"{Passing(seat)}[em2]{faction.ShowName()}[/em2]势力因此灭亡了。");
            return;
        }
        var oldHome = heir.GetSuoShuCity();
        Enthrone(heir);
        var passing = Passing(dead.HomeOrWhereabouts());
        if (heir.IsPlayer())
        {
            WarReports.Add($"{passing}你被众人推举成为了新的君主。", Concern.Personal).f_isrendi = heir.GetSuoShuCity() != oldHome;
            Life.Add($"{Life.MingCi(dead.FullName())}去世,{Life.MingCi(heir.FullName())}推举成为了新的君主。");
            return;
        }
        var concern = faction == ZhuJue.ShiLi ? Concern.Personal : Concern.Others;
        WarReports.Add($"{passing}[em2]{heir.FullName()}[/em2]继承遗志，成为了新的君主。", concern);
    }

    /// <summary>He lives, but is called away to rule his parent's faction: his own goes to its highest officer.</summary>
    public void Abdicate()
    {
        var leaving = $"[em2]{dead.FullName()}[/em2]归家继业，";
        var name = faction.ShowName();
        dead.f_shili = "";
        if (FactionHeir() is { } heir)
        {
            Enthrone(heir);
            WarReports.Add($"{leaving}[em2]{heir.FullName()}[/em2]成为了新的君主。");
        }
        else FactionFall.End(faction, $"{leaving}[em2]{name}[/em2]势力就此散去了。");
    }

    M_S_WuJiang? FamilyHeir()
    {
        var kin = dead.Clan()
            .Where(member => member is { f_npctype: NPCType.武将, f_isdead: false })
            .Where(member => member.f_shili == "" || member.f_shili == dead.f_shili)
            .ToList();
        return kin.Find(member => member.f_isdengchang) ?? kin.Find(member => member.f_chusheng < Option.I.f_nian);
    }

    M_S_WuJiang? FactionHeir() => faction.Officers().MaxBy(officer =>
        !officer.IsPlayer() ? (int)officer.f_guanjie : officer.f_guanjie >= GuanJie.二品 ? int.MaxValue : -1);

    void Enthrone(M_S_WuJiang heir)
    {
        var staysAtHome = heir.IsPlayer() && heir.f_shenfen == ShenFen.太守;
        if (!staysAtHome)
        {
            heir.LeaveSeats();
            heir.f_suoshu = dead.f_suoshu;
            if (seat != null) heir.MoveTo(seat);
        }
        seat?.f_taishou = heir.f_name;
        heir.TakeThrone(faction);
    }

    string Passing(M_S_City? place) => $"[em2]{dead.FullName()}[/em2]{(place is null ? "" : $"在[em2]{place.ShowName()}[/em2]")}去世了，";
}
