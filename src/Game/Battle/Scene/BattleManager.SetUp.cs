namespace Fenggu.Game;

/// <summary>The battle scene. Callers go through <see cref="SideTrip.Battle"/>, which tells them the outcome.</summary>
public sealed partial class BattleManager : Stack
{
    /// <summary>The battlefield: every army row that stands on it takes part.</summary>
    public static M_S_MapPoint BattleMapPoint { get => Terms.Field; set => Terms.Field = value; }

    /// <summary>胜利条件: the ways to win.</summary>
    public static List<BattleShengLiTiaoJian> ShengLiTiaoJian => Terms.Victories;

    public static int _MaxRound => Terms.Rounds;

    public static FightResult Result => Terms.Result;

    /// <summary>The computer leads the player's armies too; it stays so from one battle to the next.</summary>
    public static bool _isAuto { get => Terms.IsAuto; set => Terms.IsAuto = value; }

    public static bool IsAuto => _isAuto;

    internal static BattleTerms Terms => Session.State<BattleTerms>();

    public static void Init(int MaxRound, List<BattleShengLiTiaoJian> tiaojian)
    {
        Terms.Rounds = MaxRound;
        Terms.Victories = tiaojian;
    }

    internal sealed class BattleTerms : FightTerms
    {
        public M_S_MapPoint Field = null!;
        public List<BattleShengLiTiaoJian> Victories = [];
        public int Rounds;
        public bool IsAuto;

        protected override M_S_WuJiang Champion => ZhuJue.I;
    }
}
