namespace Fenggu.Game;

/// <summary>The end of a portrait's path: whose face, and at what age.</summary>
public static class PortraitKeys
{
    public static string Of(M_S_WuJiang person) => HasKnownAge(person) ? $"{person.f_touxiang}@{person.f_old}" : FaceOf(person);

    // The face that is picked is the face the life begins with.
    public static string Of(M_G_ZhuJueTouXiangs portrait) => $"{portrait.f_touxiang}@{FirstPersons.PlayersAge}";

    public static string Of(M_G_WuJiang person, M_JB_JuBen scenario) =>
        person.f_touxiang + (scenario.f_is_huanxiang || person.f_chusheng <= 0 ? "" : $"@{scenario.f_nianfen - person.f_chusheng}");

    // A town's physician is stored with the same stock face as its merchant, and shown with that of his trade.
    static string FaceOf(M_S_WuJiang person) => person is { f_zhiye: "医师", f_touxiang: "2" } ? "医师" : person.f_touxiang;

    // Townsfolk have no year of birth, and in the invented scenarios only the player's years mean anything.
    static bool HasKnownAge(M_S_WuJiang person) =>
        person is { f_chusheng: > 0, f_old: >= 0 } && (person.f_npctype == NPCType.主角 || !(Option.Exists && Option.I.f_is_huanxiang));
}
