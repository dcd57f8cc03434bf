namespace Fenggu.Game;

/// <summary>The front of the older city missions: it rolls what a city offers, and passes everything else to a mission's runner.</summary>
public static class GameMission
{
    public const int _MaxMissionQty = 8;

    /// <summary>A template that weighs more is always offered.</summary>
    const int SureAbove = 100;

    /// <summary>Each template at most once. Only the player's own missions, in his home city, get a place on the map.</summary>
    public static void RandomCityMission(M_S_City city)
    {
        var weighed = M_G_Mission.FindEntities(template => !template.f_isshilimission)
            .ConvertAll(template => (Template: template, Weight: template.MissionObject().GetCityMissionPercent(city, template)))
            .FindAll(entry => entry.Weight > 0);
        var own = city == ZhuJue.City ? DrawOwn([.. weighed.Select(entry => entry.Template).Where(CanDo)]) : [];
        var offered = weighed.Where(entry => entry.Weight > SureAbove).Select(entry => entry.Template).Union(own).ToList();
        var pool = weighed.ExceptBy(offered, entry => entry.Template)
            .SelectMany(entry => Enumerable.Repeat(entry.Template, entry.Weight)).ToList();
        while (offered.Count < _MaxMissionQty && RandomA.Pick(pool) is { } drawn)
        {
            offered.Add(drawn);
            pool.RemoveAll(template => template == drawn);
        }
        foreach (var template in offered)
        {
            var runner = template.MissionObject();
            runner.Create(city, template);
            if (own.Contains(template)) runner.SetMapPoint();
        }
    }

    /// <summary>Factions roll no missions of this line.</summary>
    public static void RandomShiLiMission(M_S_ShiLi shili) { }

    public static bool CanDo(M_G_Mission mission) => ZhuJue.I.IsRuler() || ZhuJue.I.f_guanjie >= mission.f_guanjie[0];

    public static MissionInfo GetMissionInfo(M_S_Mission mission) => mission.MissionObject().Info();

    public static void MissionStart(M_S_Mission mission) => mission.MissionObject().Start();

    public static void ReceipetMsg(QuestInfo info) => M_S_Mission.FindEntity(row => row.f_iscurrent)?.MissionObject().ReceiveMsg(info);

    /// <summary>Has it carried out without the player, and deletes it.</summary>
    public static void AutoFinish(M_S_Mission mission)
    {
        var runner = mission.MissionObject();
        if (!mission.f_isfinish) runner.AutoFinish();
        runner.Clear();
    }

    static List<M_G_Mission> DrawOwn(List<M_G_Mission> candidates)
    {
        var count = Math.Min(candidates.Count, M_G_GuanJie.Of(ZhuJue.I.f_guanjie).f_missionqty);
        return [.. Enumerable.Range(0, count).Select(_ => RandomA.Take(candidates))];
    }
}
