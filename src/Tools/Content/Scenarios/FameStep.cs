namespace Fenggu.Tools;

/// <summary>名声: a general begins a scenario as famous as his worth and his place make him.</summary>
sealed class FameStep : IContentStep
{
    const int PerGrade = 3, OfARuler = 30;

    static readonly int[] ByWorth = [5, 15, 30, 50, 70];

    public BuildStage Stage => BuildStage.Finish;

    public void Run(ContentBuild build)
    {
        foreach (var placed in M_JB_WuJiang.All)
            placed.f_mingsheng = ByWorth[(int)M_G_WuJiang.Require(placed.f_wujiangname).f_rare] + OfPlace(placed);
    }

    static int OfPlace(M_JB_WuJiang placed) =>
        placed.f_shili == placed.f_wujiangname ? OfARuler
        : placed.f_shili == "" || placed.f_guanjie == GuanJie.无 ? 0
        : PerGrade * (int)placed.f_guanjie;
}
