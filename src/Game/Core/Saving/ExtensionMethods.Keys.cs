namespace Fenggu.Game;

public static partial class ExtensionMethods
{
    public static string ToKeyString(this DBKey key) => StoredKeys.NameOf(key);
}
