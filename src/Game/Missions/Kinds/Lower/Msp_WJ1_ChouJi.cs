namespace Fenggu.Game;

/// <summary>筹集: gather a material. Twice the amount earns twice the contribution.</summary>
public sealed class Msp_WJ1_ChouJi : HandInMission<M_G_CaiLiao>
{
    const int Asked = 5;

    public override (int Least, int Most) GetPay(M_S_MissionII mission) => (Tier(mission).Pay, 2 * Tier(mission).Pay);

    public override MissionResultInfo GetResult(M_S_MissionII mission)
    {
        var (pay, prosperity) = Tier(mission);
        float asked = mission.f_param_int[0], given = mission.f_progress;
        Prosper(Home, Math.Min(2 * prosperity, Mathf.RoundToInt(prosperity * given / asked)));
        var bonus = Mathf.RoundToInt(Math.Clamp((given - asked) / asked, 0, 1) * pay);
        return Result(mission, pay, bonus, $"{Marked(Home.ShowName())}的繁荣度增加了。");
    }

    protected override List<M_G_CaiLiao> Candidates() => M_G_CaiLiao.FindEntities(material =>
        material.f_rare is Rare.凡品 or Rare.上品 or Rare.珍品 && WuGuanManager.GetCaiLiaoRareList().Contains(material.f_rare)
        && MissionGoods.Sources(material).Count > 0);

    protected override void AskFor(M_G_CaiLiao material, M_S_MissionII mission)
    {
        mission.f_showname = $"筹集{material.f_showname}";
        mission.f_desc = $"筹集{Life.MingCi($"{Asked}")}份{Life.MingCi(material.f_showname)}。";
        mission.f_param_str = [material.f_name];
        mission.f_param_int = [Asked];
        mission.f_stars = material.f_rare switch { Rare.珍品 => 6, Rare.上品 => 4, _ => 3 };
    }

    static (int Pay, int Prosperity) Tier(M_S_MissionII mission) => mission.f_stars switch { 3 => (32, 2), 4 => (50, 3), _ => (130, 4) };
}
