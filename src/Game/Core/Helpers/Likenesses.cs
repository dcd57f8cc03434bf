namespace Fenggu.Game;

/// <summary>With whose face a person is shown, and at what age.</summary>
public static class Likenesses
{
    const string Emperor = "汉献帝";
    const int EmperorsBirth = 181;

    public static Likeness Of(M_S_WuJiang person) => AgeOf(person) is { } age ? new(person.f_touxiang, age) : new(FaceOf(person));

    // The face that is picked is the face the life begins with.
    public static Likeness Of(M_G_ZhuJueTouXiangs portrait) => new(portrait.f_touxiang, FirstPersons.PlayersAge);

    public static Likeness Of(M_G_WuJiang person, M_JB_JuBen scenario) =>
        new(person.f_touxiang, scenario.f_is_huanxiang || person.f_chusheng <= 0 ? null : scenario.f_nianfen - person.f_chusheng);

    // Physicians and teachers are stored with the stock faces of all townsfolk, and shown with those of their trades.
    static string FaceOf(M_S_WuJiang person) =>
        person is { f_touxiang: "2" or "3", f_zhiye: "医师" or [.., '博', '士'] } ? person.f_zhiye : person.f_touxiang;

    // Townsfolk have no year of birth, and in the invented scenarios only the player's years mean anything.
    static int? AgeOf(M_S_WuJiang person)
    {
        var isInvented = Option.Exists && Option.I.f_is_huanxiang;
        if (person.f_touxiang == Emperor && Option.Exists && !isInvented) return Option.I.f_nian - EmperorsBirth;
        return person is { f_chusheng: > 0, f_old: >= 0 } && (person.f_npctype == NPCType.主角 || !isInvented) ? person.f_old : null;
    }
}
