namespace Fenggu.Game;

/// <summary>How a general speaks to the player: in words of his own if he is famous, else by his foremost trait.</summary>
public sealed class Manner(M_S_WuJiang general)
{
    public const int Acquainted = 30;

    /// <summary>The rows for one without traits, and for the player's children.</summary>
    public const string Plain = "寻常", Filial = "子女";

    static M_S_WuJiang Player => ZhuJue.I;

    /// <summary>What he is to the player.</summary>
    public string Footing => (general.f_shili == Player.f_shili, general.f_shenfen) switch
    {
        (false, _) when JiaZu.isChild(general) => "游子",
        _ when JiaZu.isChild(general) => "子女",
        _ when JiaZu.isTongZu(Player, general) => "手足",
        (true, ShenFen.君主) => "主君",
        (true, _) when Player.IsRuler() => "臣下",
        (true, _) when Player.f_shenfen == ShenFen.太守 && general.IsSubordinate() => "下属",
        (true, _) when general.f_isteammate => "同僚",
        (true, ShenFen.太守) => "太守",
        (true, _) => "同袍",
        _ when Relations.IsHostile(Player.f_shili, general.f_shili) => "敌将",
        (false, ShenFen.君主) => "诸侯",
        _ => "外臣",
    };

    /// <summary>What he calls the player in thanks and in a lesson, however close they are.</summary>
    public string Title
    {
        get
        {
            if (JiaZu.isChild(general)) return Player.f_sex == Sex.女 ? "母亲" : "父亲";
            return general.f_shili == Player.f_shili ? Player.ChengHuByHisOwn() : Player.GetChengHu();
        }
    }

    public string Address => Footing switch
    {
        "子女" or "游子" or "臣下" => Title,
        "下属" => "府君",
        _ when general.f_qinmi >= Closeness.Friend && Player.f_zi != "" => Player.f_zi,
        _ when Player.IsRuler() && general.f_shili != Player.f_shili => "明公",
        _ => Title,
    };

    public string Greeting => Fill((M_G_WenHou.GetEntity(general.f_name) ?? Temper) switch
    {
        var lines when general.f_qinmi >= Closeness.Friend => lines.f_zhijiao,
        var lines when !KnowsPlayer => lines.f_chujian,
        { f_xiangshi: not "" } lines => lines.f_xiangshi,
        _ => Temper.f_xiangshi,
    });

    public string Refusal => Fill(Temper.f_wanju);

    public string Consent => Fill(Temper.f_yingyun);

    /// <summary>Lord and officer know each other, and so do colleagues, kin and a city's governor, however little they have spoken.</summary>
    public bool KnowsPlayer =>
        general.f_qinmi >= Acquainted || Footing is "主君" or "臣下" or "下属" or "同僚" or "手足"
            || (Footing is "太守" && general.f_suoshu == Player.f_suoshu);

    M_G_WenHou Temper => M_G_WenHou.Require(JiaZu.isChild(general) ? Filial : general.f_xingges.FirstOrDefault(Plain));

    string Fill(string line) => line.Replace(M_G_WenHou.Player, Address);
}
