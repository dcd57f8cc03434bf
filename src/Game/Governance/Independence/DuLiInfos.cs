namespace Fenggu.Game;

/// <summary>How the generals of the player's cities stand to his rising, highest grade first.</summary>
public sealed class DuLiInfos
{
    const int SureToFollow = 80;

    public DuLiInfos(List<M_S_WuJiang> wuJiangs, M_S_WuJiang junZhu)
    {
        var opinions = wuJiangs.ConvertAll(general => new DuLiWuJiangInfo(general, junZhu));
        var undecided = opinions.Where(IsUndecided).OrderByDescending(opinion => opinion.value).ToList();

        // A council wants a voice on either side.
        if (undecided.Count > 0) undecided[0].taidu = DuLiTaiDu.支持;
        if (undecided.Count > 1 && undecided.Count == opinions.Count) undecided[^1].taidu = DuLiTaiDu.反对;
        foreach (var opinion in opinions.Where(IsUndecided)) opinion.taidu = Draw(opinion.value);

        Infos = [.. opinions.OrderByDescending(opinion => opinion.wuJiang.f_guanjie)];
    }

    public List<DuLiWuJiangInfo> Infos { get; }

    /// <summary>The council argued it out, and the player's speaker won.</summary>
    public bool HasWonDebate { get; set; }

    /// <summary>The generals of one mind.</summary>
    public List<M_S_WuJiang> Who(DuLiTaiDu attitude) =>
        [.. Infos.Where(opinion => opinion.taidu == attitude).Select(opinion => opinion.wuJiang)];

    static bool IsUndecided(DuLiWuJiangInfo opinion) => opinion.taidu == DuLiTaiDu.观望;

    static DuLiTaiDu Draw(int leaning)
    {
        if (leaning >= SureToFollow) return DuLiTaiDu.支持;
        var roll = RandomA.Range(0, 100);
        return roll < leaning ? DuLiTaiDu.支持 : roll < 2 * leaning ? DuLiTaiDu.观望 : DuLiTaiDu.反对;
    }
}
