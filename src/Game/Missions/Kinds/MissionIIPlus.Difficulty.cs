namespace Fenggu.Game;

// The measures by which a mission is rated against the player.
public partial class MissionIIPlus
{
    public static float CountCanKaoNengLi(int s) => Prowess.Expected(s);

    public static Vector2 CountCanKaoNengLi(Vector2 ratings) => Prowess.Expected(ratings);

    public static float CountNengLi(float shuxing, float nengli) => Prowess.Of(shuxing, nengli);

    public static float CountDanTiaoNengLi(CharacterNengLi abilities) => Worth(abilities, MissionAttr.武艺);

    public static float CountSheZhanNengLi(CharacterNengLi abilities) => Worth(abilities, MissionAttr.文才);

    /// <param name="step">The soldiers it takes to stand any chance.</param>
    protected static MissionDifficult ByTroops(int step) => ZhuJue.I.GetBuQus().GetTotalBingLi() switch
    {
        var soldiers when soldiers < step => MissionDifficult.力有不逮,
        var soldiers when soldiers < 2 * step => MissionDifficult.勉为其难,
        var soldiers when soldiers <= 3 * step => MissionDifficult.力所能及,
        _ => MissionDifficult.游刃有余,
    };

    protected static MissionDifficult ByAbility(NengLiValue ability) => ByMarks(ability.total, 27, 41, 55);

    protected static MissionDifficult ByDuel()
    {
        const int opponentsRating = 70;
        var opponent = Prowess.Expected(opponentsRating);
        return ByMarks(CountDanTiaoNengLi(Abilities), 0.7f * opponent, opponent, 1.5f * opponent);
    }

    /// <summary>One grade easier for each mark that is passed.</summary>
    static MissionDifficult ByMarks(float value, params float[] marks) => (MissionDifficult)marks.Count(mark => value > mark);

    static float Worth(CharacterNengLi abilities, MissionAttr art)
    {
        var subs = M_G_Attribute.Subs(art);
        return Prowess.Of(abilities.Get(art.RatingColumn()).total, subs.Sum(sub => abilities.Get(sub.f_dbname).total) / subs.Count);
    }
}
