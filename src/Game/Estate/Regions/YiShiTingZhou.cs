namespace Fenggu.Game;

/// <summary>州: a region as the council hall knows it.</summary>
public sealed class YiShiTingZhou(Zhou zhou)
{
    readonly List<string> holders =
        [.. M_S_City.All.Where(city => city.f_shili != "" && city.f_city.f_zhou == zhou).Select(city => city.f_shili).Distinct()];

    /// <summary>The surveyed one, then those open to the player, the least visited first.</summary>
    public static List<YiShiTingZhou> All =>
    [
        .. Enum.GetValues<Zhou>().Select(region => new YiShiTingZhou(region))
            .OrderBy(region => (!region.isSending, !region.isCanSend, region.sendTimes)),
    ];

    public Zhou zhou { get; } = zhou;

    /// <summary>The factions that hold cities there, the player's own in green.</summary>
    public List<string> shili =>
        holders.ConvertAll(name => name == ZhuJue.I.f_shili ? $"<color=#045200>{name.ShiLiShowName()}</color>" : name.ShiLiShowName());

    public List<M_S_TeChan> techan => [.. M_S_TeChan.All.Where(row => row.f_zhou == zhou).OrderBy(row => row.f_cailiao.f_rare)];

    public bool isCanSend => holders.Contains(ZhuJue.I.f_shili);

    public bool isSending => RegionSurvey.IsSurveyed(zhou);

    /// <summary>It has had its turn: its people are still on their way, or another region waits for a visit.</summary>
    public bool isBarred => isSending && (RegionSurvey.IsUnderWay || All.Exists(other => other.isCanSend && other.zhou != zhou));

    public int sendTimes => M_S_YiShiTingRecord.All.Count(record => record.f_zhou == zhou);
}
