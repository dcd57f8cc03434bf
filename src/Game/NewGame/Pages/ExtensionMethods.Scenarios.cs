namespace Fenggu.Game;

// Names and pictures of what is chosen before a life exists.
public static partial class ExtensionMethods
{
    public static string FullName(this M_G_WuJiang person) => person.f_xing + person.f_ming;

    public static M_G_WuJiang GetJunZhu(this M_JB_ShiLi faction) => M_G_WuJiang.Require(faction.f_junzhu);

    /// <summary>The state title, else the ruler's name.</summary>
    public static string ShowName(this M_JB_ShiLi faction) => faction.f_guohao != "" ? faction.f_guohao : faction.GetJunZhu().FullName();

    public static string TouXiang(this M_G_WuJiang person, M_JB_JuBen scenario) =>
        new PortraitPicture(PortraitView.Head, Likenesses.Of(person, scenario)).Path;

    public static string BanShen(this M_G_WuJiang person, M_JB_JuBen scenario) =>
        new PortraitPicture(PortraitView.HalfLength, Likenesses.Of(person, scenario)).Path;

    public static string TouXiang(this M_G_ZhuJueTouXiangs portrait) =>
        new PortraitPicture(PortraitView.Head, Likenesses.Of(portrait)).Path;

    public static string BanShen(this M_G_ZhuJueTouXiangs portrait) =>
        new PortraitPicture(PortraitView.HalfLength, Likenesses.Of(portrait)).Path;
}
