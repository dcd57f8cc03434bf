using System.Text.Json.Nodes;

namespace Fenggu.Game;

// The key-value store. A value that is absent, or of another type, reads as "", 0, true or an empty list.
public static partial class DB
{
    static KeyStore Keys => DataFolder.Current.Keys;

    public static void SaveKey(DBKey key, string value) => Keys.Store(key, value);

    public static void SaveKey(DBKey key, int value) => Keys.Store(key, value);

    public static void SaveKey(DBKey key, bool value) => Keys.Store(key, value);

    public static void SaveKey(DBKey key, IEnumerable<string> value) => Keys.Store(key, new JsonArray([.. value]));

    public static string LoadKeyToString(DBKey key) => KeyStore.As(Keys[key], "");

    public static int LoadKeyToInt(DBKey key) => KeyStore.As(Keys[key], 0);

    public static bool LoadKeyToBool(DBKey key) => KeyStore.As(Keys[key], true);

    public static List<string> LoadKeyToList(DBKey key) =>
        Keys[key] is JsonArray list ? [.. list.Select(entry => KeyStore.As<string?>(entry, null)).OfType<string>()] : [];

    public static bool ExistsKey(DBKey key) => Keys[key] != null;

    public static int IncKeyToInt(DBKey key)
    {
        var next = LoadKeyToInt(key) + 1;
        SaveKey(key, next);
        return next;
    }

    public static void SaveMail()
    {
        SaveKey(DBKey.MailReadList, M_S_Mail.All.Where(mail => mail.f_isread).Select(mail => mail.f_name));
        SaveKey(DBKey.MailDeleteList, M_S_Mail.All.Where(mail => mail.f_isdelete).Select(mail => mail.f_name));
    }

    public static void LoadMail()
    {
        var read = LoadKeyToList(DBKey.MailReadList);
        var deleted = LoadKeyToList(DBKey.MailDeleteList);
        foreach (var mail in M_S_Mail.All)
        {
            mail.f_isread |= read.Contains(mail.f_name);
            mail.f_isdelete |= deleted.Contains(mail.f_name);
        }
    }

    public static void SaveJueSe() => SaveKey(DBKey.JueSe, M_G_ZhuJue.All.Where(role => role.f_isunlock).Select(role => role.f_name));

    public static void LoadJueSe()
    {
        var unlocked = LoadKeyToList(DBKey.JueSe);
        foreach (var role in M_G_ZhuJue.All) role.f_isunlock = role.f_cost == 0 || unlocked.Contains(role.f_name);
    }
}
