namespace Fenggu.Game;

/// <summary>What a life was worth, from the share of its career's achievement points that it earned.</summary>
public readonly record struct LifeScore(float Share)
{
    const int PointsOfAFullLife = 2500;

    static readonly (float Share, float Score)[] Curve = [(0, 0), (0.05f, 2), (0.15f, 4), (0.4f, 6), (0.75f, 8), (1, 10)];

    public static LifeScore Of(ZhiYe career)
    {
        var rows = M_S_ChengJiu.All.Where(row => row.f_zhiye == career).ToList();
        var all = rows.Sum(row => row.f_point);
        var earned = rows.Where(row => row.f_isfinished || row.f_currentvalue >= row.f_maxvalue).Sum(row => row.f_point);
        return new LifeScore(all > 0 ? (float)earned / all : 0);
    }

    /// <summary>分数: 0 to 10. The first achievements count most.</summary>
    public float GetFenShu()
    {
        foreach (var (low, high) in Curve.Zip(Curve.Skip(1)))
            if (Share <= high.Share) return float.Lerp(low.Score, high.Score, (Share - low.Share) / (high.Share - low.Share));
        return Curve[^1].Score;
    }

    /// <summary>历练: the experience points banked for later lives.</summary>
    public int GetLiLian() => Math.Max(1, Mathf.RoundToInt(Share * PointsOfAFullLife));

    /// <summary>A score cut down to one decimal. A float that lies a hair below a tenth is that tenth.</summary>
    public static string Text(float score) => (Mathf.FloorToInt(score * 10 + 0.001f) / 10f).ToString("0.0");
}
