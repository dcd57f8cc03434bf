namespace Fenggu.Game;

// Names and pictures of what is chosen before a life exists.
public static partial class ExtensionMethods
{
    public static string FullName(this M_G_WuJiang person) => person.f_xing + person.f_ming;

    public static M_G_WuJiang GetJunZhu(this M_JB_ShiLi faction) => M_G_WuJiang.GetEntity(faction.f_junzhu)!;

    /// <summary>The state title, else the ruler's name.</summary>
    public static string ShowName(this M_JB_ShiLi faction) => faction.f_guohao != "" ? faction.f_guohao : faction.GetJunZhu().FullName();

    public static string TouXiang(this M_G_WuJiang person, M_JB_JuBen scenario) => "Texture/TouXiang/" + PortraitKey(person, scenario);

    public static string BanShen(this M_G_WuJiang person, M_JB_JuBen scenario) => "Texture/BanShen/" + PortraitKey(person, scenario);

    public static string TouXiang(this M_G_ZhuJueTouXiangs portrait) => "Texture/TouXiang/" + PortraitKey(portrait);

    public static string BanShen(this M_G_ZhuJueTouXiangs portrait) => "Texture/BanShen/" + PortraitKey(portrait);

    // The face that is picked is the face the life begins with.
    static string PortraitKey(M_G_ZhuJueTouXiangs portrait) => $"{portrait.f_touxiang}@{FirstPersons.PlayersAge}";

    static string PortraitKey(M_G_WuJiang person, M_JB_JuBen scenario) =>
        person.f_touxiang + (scenario.f_is_huanxiang || person.f_chusheng <= 0 ? "" : $"@{scenario.f_nianfen - person.f_chusheng}");
}
