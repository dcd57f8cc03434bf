using System.Globalization;

namespace Fenggu.Game;

public sealed partial class M_S_Mail
{
    public static bool AnyUnread => All.Any(mail => !mail.f_isread && !mail.f_isdelete && mail.IsVisible);

    /// <summary>Meant for this build's channel and not expired.</summary>
    public bool IsVisible => YouJianPage.IsQuDao(this) && YouJianPage.NotTimeOut(this);

    /// <summary>Null when there is none or it can't be read.</summary>
    public DateTime? Expiry => DateTime.TryParse(f_timeout, CultureInfo.InvariantCulture, out var moment) ? moment : null;
}
