namespace Fenggu.Game;

/// <summary>A speciality of the spouse that helps in the mansion.</summary>
public static class SpouseHelp
{
    /// <summary>Whether the spouse has it; if so, the current message says that it takes effect.</summary>
    public static bool Announce(string speciality)
    {
        if (!JiaZu.hasTeChang(speciality)) return false;
        GameResult.Append(JiaZu.PeiOuTeChang!.f_showname.BanKuoHao() + "生效", ResultType.GOOD);
        return true;
    }
}
