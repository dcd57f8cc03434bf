namespace Fenggu.Game;

/// <summary>Work at home that takes days. Its fruits are booked first, so that they land in one save with its days.</summary>
public static class Toil
{
    public const string TimePasses = "时间经过...";

    public static int Stamina(int days) => days / 2;

    /// <summary>The last step of the work's rule.</summary>
    public static void Spend(int days)
    {
        Option.DayPassAndTiLi(days, 1);
        DB.Save();
    }

    /// <summary>Lets the mansion be seen while a bar fills, and brings the page back.</summary>
    public static void Show(string work, Action then)
    {
        GamePage.ShowHide(false);
        GameResult.ShowProgress(work, () =>
        {
            GamePage.ShowHide(true);
            then();
        });
    }
}
