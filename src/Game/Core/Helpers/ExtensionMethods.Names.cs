namespace Fenggu.Game;

/// <summary>The short questions that the whole game asks of rows; rules are only forwarded to. This part: names.</summary>
public static partial class ExtensionMethods
{
    public static string FullName(this M_S_WuJiang person) => person.f_xing + person.f_ming;

    /// <summary>称呼: how a person is addressed.</summary>
    public static string GetChengHu(this M_S_WuJiang person) => person.f_wj_zhiye == ZhiYe.武官 ? "将军" : "先生";

    /// <summary>How his own soldiers and officials address him.</summary>
    public static string ChengHuByHisOwn(this M_S_WuJiang person) => person.IsRuler() ? "主公" : person.GetChengHu();

    /// <summary>The address that follows a person's name. A name such as 甘夫人 is one already.</summary>
    public static string ChengHuAfterName(this M_S_WuJiang person) => person.f_ming == "夫人" ? "" : person.GetChengHu();

    public static string ShowName(this M_S_City city) => city.f_city.f_showname;

    /// <summary>The state title, else the ruler's name.</summary>
    public static string ShowName(this M_S_ShiLi faction) =>
        faction.f_guohao != "" ? faction.f_guohao : faction.GetJunZhu()?.FullName() ?? faction.f_junzhu;

    /// <summary>The shown name of the faction with this row name; empty when there is none.</summary>
    public static string ShiLiShowName(this string factionName) => M_S_ShiLi.GetEntity(factionName)?.ShowName() ?? "";
}
