namespace Fenggu.Game;

// Levels and opponents. A row keeps first the opponent's place in the template's list and last the level; mostly they are one number.
public abstract partial class MissionWork
{
    protected const int FullStamina = 100;

    /// <summary>A duel that is only a bout.</summary>
    protected virtual bool IsSparring => false;

    /// <summary>The opponent comes as tired as the work is advanced.</summary>
    public override void PrepareBattle(M_S_Mission mission)
    {
        if (!Talent.IsFought) return;
        var opponent = Cast(mission);
        opponent.f_tili = Mathf.RoundToInt((1 - mission.f_percent) * FullStamina);
        if (Talent.Rating == MissionAttr.文才)
        {
            SheZhanManager.PlayerWuJiang = ZhuJue.I;
            SheZhanManager.EnemyWuJiang = opponent;
            return;
        }
        DanTiaoManager.PlayerWuJiang = ZhuJue.I;
        DanTiaoManager.EnemyWuJiang = opponent;
        DanTiaoManager.isQieCuo = IsSparring;
    }

    /// <summary>The place in the template's lists; 0 for a mission without levels.</summary>
    protected static int Level(M_S_Mission mission) => mission.f_param_int.LastOrDefault();

    protected static string OpponentName(M_S_Mission mission) => mission.f_mission.f_duishous[mission.f_param_int.FirstOrDefault()];

    /// <summary>By the player's grade in his own city, elsewhere by the city's size.</summary>
    protected static int GradeLevel(M_S_City city, M_G_Mission template) => city != ZhuJue.City ? (int)city.f_guimo
        : ZhuJue.I.f_guanjie >= template.f_guanjie[2] ? 2
        : ZhuJue.I.f_guanjie >= template.f_guanjie[1] ? 1
        : 0;

    protected virtual List<int> Levels(M_S_City city, M_G_Mission template) => [];

    /// <summary>The opponent, given the rating of the level for good.</summary>
    protected virtual M_S_WuJiang Cast(M_S_Mission mission)
    {
        var opponent = M_S_WuJiang.Require(OpponentName(mission));
        opponent.Set(Talent.Rating.RatingColumn(), mission.f_mission.f_nenglivalue[Level(mission)]);
        return opponent;
    }
}
