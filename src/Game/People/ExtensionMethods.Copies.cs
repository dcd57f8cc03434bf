namespace Fenggu.Game;

// Copying and deleting a person or an item together with the rows that belong to it.
public static partial class ExtensionMethods
{
    public static M_S_WuJiang DuplicateWithDetails(this M_S_WuJiang person) => Belongings.Double(person);

    public static void DeleteWithDetails(this M_S_WuJiang person) => Belongings.Delete(person);

    public static void DeleteWithDetail(this M_S_BaoWu item) => Belongings.Delete(item);
}
