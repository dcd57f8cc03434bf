namespace Fenggu.Game;

/// <summary>同僚: the generals of his faction who stand with the player. A ruler calls them 亲信.</summary>
public static class Colleagues
{
    /// <summary>Colleagues and subordinates.</summary>
    public static List<M_S_WuJiang> All =>
        M_S_WuJiang.By_shili(ZhuJue.I.f_shili).FindAll(person => person.f_isteammate && person.isDengChang());

    /// <summary>Those who are with him by choice.</summary>
    public static List<M_S_WuJiang> Invited => All.FindAll(person => person.f_teammate_type == TeammateType.同僚);

    public static int Most => Mansion.Find(Mansion.Residence)?.f_params_int.FirstOrDefault() ?? 0;

    public static string Word => ZhuJue.I.IsRuler() ? "亲信" : "同僚";

    public static void Dissolve(M_S_WuJiang person)
    {
        person.f_isteammate = false;
        person.f_teammate_type = TeammateType.无;
    }
}
