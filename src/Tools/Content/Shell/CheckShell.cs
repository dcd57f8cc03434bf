namespace Fenggu.Tools;

/// <summary>Every offer has its counter, every mail a readable expiry, every verse a landscape, and no offered name is banned.</summary>
sealed class CheckShell : IContentCheck
{
    const int Landscapes = 8;

    public void Check(ContentBuild build)
    {
        foreach (var type in Enum.GetValues<AdsType>().Where(type => M_S_Ads.All.Count(row => row.f_type == type) != 1))
            build.Error("shell/M_S_Ads.csv", $"「{type}」 needs exactly one row");

        foreach (var mail in M_S_Mail.FindEntities(mail => mail.f_timeout != "" && mail.Expiry == null))
            build.Error(mail, $"expiry 「{mail.f_timeout}」 is no date; write yyyy-MM-dd HH:mm");

        foreach (var verse in Verse.All.Where(verse => verse.Picture is < 0 or >= Landscapes))
            build.Error("shell/verses.txt", $"「{verse.Title}」 names landscape {verse.Picture}; there are 0 to {Landscapes - 1}");

        var names = M_G_WuJiang.All.SelectMany(person => new[] { person.f_xing, person.f_ming, person.f_zi })
            .Concat(M_G_Xing.All.Select(row => row.f_name)).Concat(M_G_Ming.All.Select(row => row.f_name));
        foreach (var name in names.Where(zb_check.isBan))
            build.Error("shell/banned-words.txt", $"bans 「{name}」, which is part of a person's name");
    }
}
