namespace Fenggu.Game;

/// <summary>锻造: forge an item from a lent blueprint. One finer than the blueprint earns the bonus.</summary>
public sealed class Msp_WJ1_DuanZao : HandInMission<M_S_ShengChanTuZhi>
{
    const string Smithy = "武官_冶兵坊";

    public override (int Least, int Most) GetPay(M_S_MissionII mission) => (Tier(mission).Pay, Tier(mission).Pay + Tier(mission).Bonus);

    public override MissionResultInfo GetResult(M_S_MissionII mission)
    {
        var (pay, bonus, experience) = Tier(mission);
        var isFiner = mission.f_plus == 1;
        Home.GetBuQus().AddExp(isFiner ? 2 * experience : experience, autoUpgrade: true);
        return Result(mission, pay, isFiner ? bonus : 0, $"{Marked(Home.ShowName())}的士兵经验增加了。");
    }

    protected override List<M_S_ShengChanTuZhi> Candidates() =>
        M_S_FuDiSheShi.GetEntity(Smithy) is { } smithy ? M_S_ShengChanTuZhi.FindEntities(row => row.f_requirelv <= smithy.f_lv) : [];

    protected override void AskFor(M_S_ShengChanTuZhi blueprint, M_S_MissionII mission)
    {
        mission.f_showname = $"锻造{blueprint.f_showname}";
        mission.f_desc = $"锻造1把{Life.MingCi(blueprint.f_showname)}。";
        mission.f_param_str = [blueprint.f_name];
        mission.f_stars = blueprint.f_rare switch { Rare.珍品 => 6, Rare.上品 => 4, _ => 2 };
    }

    static (int Pay, int Bonus, int Experience) Tier(M_S_MissionII mission) =>
        mission.f_stars switch { 2 => (30, 20, 2000), 4 => (54, 36, 3000), _ => (138, 92, 5000) };
}
