namespace Fenggu.Game;

/// <summary>Sends a faction's waiting officers to the cities below their quota; the best become governors.</summary>
public sealed class Posting(M_S_ShiLi faction, List<M_S_City> targets)
{
    /// <summary>The home city of an officer who waits for a post. Nobody keeps it beyond the year end.</summary>
    public const string Waiting = "待分配";

    static readonly PerLife<string> playersLastPost = new();

    readonly List<M_S_WuJiang> waiting = [.. faction.Officers().Where(IsWaiting).OrderBy(Precedence).ThenByDescending(Talent)];
    readonly List<M_S_City> cities = [.. targets.OrderBy(city => city.f_taishou != "").ThenByDescending(city => city.f_temp_int)];

    public static bool IsWaiting(M_S_WuJiang officer) => officer.f_suoshu == Waiting;

    public static void Release(M_S_WuJiang officer)
    {
        if (officer.IsPlayer() && !IsWaiting(officer)) playersLastPost.Value = officer.f_suoshu;
        officer.f_suoshu = Waiting;
    }

    internal static string Named(M_S_WuJiang officer) => $"[em1]{officer.FullName()}[/em1]{officer.ChengHuAfterName()}";

    /// <summary>Moves an officer and reports it. A ruler takes the city over from its governor.</summary>
    internal static void Send(M_S_WuJiang officer, M_S_City city)
    {
        var isNews = !StaysPut(officer, city);
        if (!officer.IsRuler()) officer.MoveTo(city);
        else
        {
            if (!officer.IsPlayer() && city.IsGovernedByPlayer())
                WarReports.Add($"[em2]{officer.FullName()}[/em2]移驻[em1]{city.ShowName()}[/em1]，您交还了太守印绶。", Concern.Personal);
            officer.TakeSeat(city);
        }
        if (isNews) Report(officer, city, ZhuJue.I);
    }

    public void Run()
    {
        while (waiting.Count > 0 && cities.Count > 0)
        {
            var before = waiting.Count;
            foreach (var city in cities.TakeWhile(_ => waiting.Count > 0)) Visit(city);
            if (waiting.Count < before) continue;
            foreach (var officer in Enumerable.Reverse(waiting)) Send(officer, cities[0]);
            return;
        }
    }

    /// <summary>The player was free for another post, and the lot fell on the city he serves in: for him nothing has happened.</summary>
    static bool StaysPut(M_S_WuJiang officer, M_S_City city) =>
        officer.IsPlayer() && IsWaiting(officer) && playersLastPost.Value == city.f_name && !city.IsGovernedByPlayer();

    static int Precedence(M_S_WuJiang officer)
    {
        if (officer.IsRuler()) return 0;
        if (officer.f_guanjie >= GuanJie.五品) return officer.IsPlayer() ? 1 : 2;
        return officer.IsPlayer() ? 4 : 3;
    }

    static int Talent(M_S_WuJiang officer) =>
        officer.f_r_junshi + officer.f_r_neizheng + officer.f_r_moulue + officer.f_r_wencai + officer.f_r_wuyi;

    void Visit(M_S_City city)
    {
        if (city.GetWuJiangs().Count < city.f_temp_int)
        {
            var officer = city.f_taishou == "" ? AppointGovernor(city) : RandomA.Take(waiting);
            var isNews = !StaysPut(officer, city);
            Send(officer, city);
            if (officer.IsPlayer() && isNews) Life.Add($"{Life.MingCi(officer.FullName())}被任命到{Life.MingCi(city.ShowName())}赴任。");
        }
        if (city.ResetAllZuoGuan()) GameTaiShous.NewShenFen(ZhuJue.I.f_shenfen);
        ZhengCe.UpdateZhengCe(city.f_name);
    }

    M_S_WuJiang AppointGovernor(M_S_City city)
    {
        var officer = waiting[0];
        waiting.RemoveAt(0);
        if (!officer.IsRuler()) officer.f_shenfen = ShenFen.太守;
        city.f_taishou = officer.f_name;
        if (officer.IsPlayer()) GameTaiShous.NewShenFen(ZhuJue.I.f_shenfen);
        return officer;
    }

    static void Report(M_S_WuJiang officer, M_S_City city, M_S_WuJiang player)
    {
        var place = $"[em1]{city.ShowName()}[/em1]";
        if (officer.IsPlayer())
        {
            var appointment = WarReports.Add($"任命{player.FullName()}{player.GetChengHu()}前往{place}赴任。");
            appointment.f_isrendi = playersLastPost.Value != city.f_name;
        }
        else if (player.f_shenfen != ShenFen.太守 || player.f_shili != officer.f_shili) return;
        else if (player.f_suoshu == city.f_name)
        {
            var bond = officer.IsSubordinate() ? "仍为您的下属。" : "成为您的下属。";
            WarReports.Add($"{Named(officer)}被调任到您治下的{place}，{bond}", Concern.OwnSide);
        }
        else if (officer.IsSubordinate()) WarReports.Add($"您的下属{Named(officer)}被调离至{place}赴任。", Concern.OwnSide);
    }
}
