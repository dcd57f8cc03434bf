namespace Fenggu.Game;

/// <summary>方针报告: a messenger tells the direction of the player's city and its goal.</summary>
[Talk("方针报告", Roles = "chuanlingbing", Variables = "suoshu fangzhen mubiao")]
public sealed class D_FangZhenBaoGao : DialogueInfo
{
    public D_FangZhenBaoGao()
    {
        var city = ZhuJue.City!;
        WuJiangs["chuanlingbing"] = Allegiance.Messenger;
        variables["suoshu"] = city.ShowName();
        variables["fangzhen"] = $"{city.f_fangzhen}".BanKuoHao();
        variables["mubiao"] = city.f_fangzhen switch
        {
            FangZhen.充实内政 or FangZhen.充实军备 => Goal("修建", M_S_CityJianZhu.GetEntity(city.f_fangzhentarget)?.f_jianzhu.f_showname),
            FangZhen.攻城略地 => Goal("占领", M_G_City.GetEntity(city.f_fangzhentarget)?.f_showname),
            _ => "",
        };
    }

    static string Goal(string verb, string? target) => target == null ? "" : $"，目标是{verb}[em5]{target.BanKuoHao()}[/em5]";
}
