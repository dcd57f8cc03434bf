namespace Fenggu.Game;

// What happens in the household by itself.
public static partial class JiaZu
{
    public const int MostMinors = 3, LastFertileAge = 69;
    const int CertainAbove = 450;

    public static M_S_WuJiang RandomDuiXiang(M_S_WuJiang wuJiang) => Marriage.Candidate(wuJiang);

    /// <summary>配偶礼物: on coming home, the spouse's gift if it is due.</summary>
    public static void CheckPeiOuLiWu()
    {
        if (GameTutor.isPlaying() || GameDialogue.Running != null || PeiOuJZ is not { } spouse || Option.f_day < spouse.f_songli_cd) return;
        GameDialogue.StartConversation(new D_JiaZu(D_JiaZu.JiaZuDialogueType.送礼));
    }

    /// <summary>A first birthday, or else perhaps a birth. True when a talk has begun, which takes the year start on.</summary>
    public static bool SeasonStart()
    {
        if (Minors.Find(child => child.f_chengyuan.f_old == 1) is { } toddler)
            GameDialogue.StartConversation(new D_JiaZu(D_JiaZu.JiaZuDialogueType.周岁, toddler));
        else if (IsChildBorn()) BringChild();
        else return false;
        return true;
    }

    /// <summary>A child is born, and the talk that leads to its naming begins.</summary>
    public static void BringChild() => GameDialogue.StartConversation(new D_JiaZu(D_JiaZu.JiaZuDialogueType.起名, RandomZiSi()));

    [Step<YearStart>(YearStart.Family)]
    static void BeginYearAtHome(Action next)
    {
        Marriage.DropUnanswered();
        Companionship.DropVoidWishes();
        if (!SeasonStart()) next();
    }

    /// <summary>The hope of a child grows with each year without one, and faster while the player is young.</summary>
    static bool IsChildBorn()
    {
        var life = Option.I;
        if (PeiOu == null || ZhuJue.f_old > LastFertileAge) return false;
        var youth = LastFertileAge + 2 - ZhuJue.f_old;
        var chance = Mathf.RoundToInt(life.f_tipo * youth * life.f_shengzijilv / 10000f);
        var isBorn = Minors.Count < MostMinors && (RandomA.Percent(chance) || life.f_shengzijilv > CertainAbove);
        life.f_shengzijilv = isBorn ? 0 : life.f_shengzijilv + youth;
        return isBorn;
    }
}
