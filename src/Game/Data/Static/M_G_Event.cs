namespace Fenggu.Game;

/// <summary>委托: the template of a city's request or of an event in the field.</summary>
[Table]
public sealed partial class M_G_Event
{
    /// <summary>Display name.</summary>
    public partial string f_showname { get; set; }

    /// <summary>Description; some kinds fill "[var=wujiang]" or "[var=didian]".</summary>
    public partial string f_desc { get; set; }

    /// <summary>Days, copied to the map marker.</summary>
    public partial int f_lastday { get; set; }

    /// <summary>Title of a conversation, for the kinds that have their own.</summary>
    public partial string f_dialogue { get; set; }

    /// <summary>The behaviour class that runs it.</summary>
    public partial string f_classname { get; set; }

    /// <summary>May be drawn, when it is also usual.</summary>
    public partial bool f_canrandom { get; set; }

    /// <summary>Is usual: drawn only when this and the flag before are both set.</summary>
    public partial bool f_isusual { get; set; }

    /// <summary>Pays in the city's speciality, and so needs a fitting one.</summary>
    public partial bool f_iscailiaoreward { get; set; }

    /// <summary>The kind that the speciality must be.</summary>
    public partial CaiLiaoType f_cailiaotype { get; set; }
}
