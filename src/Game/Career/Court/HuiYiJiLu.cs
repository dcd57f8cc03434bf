namespace Fenggu.Game;

/// <summary>One line of a meeting; without a speaker it is a marker for the scene.</summary>
public sealed record HuiYiDialogue(M_S_WuJiang? wuJiang, string dialogue);

/// <summary>会议记录: the script of a court meeting. Whatever it grants is booked already.</summary>
public sealed class HuiYiJiLu
{
    public const string ShowPaiHangBang = "[ShowPaiHangBang]", ShowJinSheng = "[ShowJinSheng]", ShowDuLiYiJian = "[ShowDuLiYiJian]";

    /// <summary>A ceremony for one official.</summary>
    public HuiYiJiLu(M_S_WuJiang zhuchi, M_S_WuJiang xiashu) : this(zhuchi, [xiashu], "加官晋阶") => isShengGuan = true;

    /// <summary>The reward meeting.</summary>
    public HuiYiJiLu(M_S_WuJiang zhuchi, List<M_S_WuJiang> xiashus, List<M_S_WuJiang> paihang) : this(zhuchi, xiashus, "论功行赏") =>
        paihangbang = paihang;

    /// <summary>The council on independence.</summary>
    public HuiYiJiLu(M_S_WuJiang zhuchi, List<M_S_WuJiang> xiashus, DuLiInfos duLiInfos) : this(zhuchi, xiashus, "共议大事") =>
        this.duLiInfos = duLiInfos;

    HuiYiJiLu(M_S_WuJiang host, List<M_S_WuJiang> attendees, string occasion)
    {
        zhuchi = host;
        xiashus = attendees;
        Occasion = occasion;
    }

    public M_S_WuJiang zhuchi { get; }

    public List<M_S_WuJiang> xiashus { get; }

    /// <summary>The heading of the scene.</summary>
    public string Occasion { get; init; }

    /// <summary>One official stands before the host, instead of rows on both sides.</summary>
    public bool isShengGuan { get; }

    /// <summary>The ranking board, best first.</summary>
    public List<M_S_WuJiang> paihangbang { get; } = [];

    /// <summary>What each on the board has received.</summary>
    public List<string> Rewards { get; init; } = [];

    public DuLiInfos? duLiInfos { get; }

    public List<HuiYiDialogue> dialogues { get; } = [];

    public void AddDialogue(M_S_WuJiang? speaker, string line) => dialogues.Add(new HuiYiDialogue(speaker, line));

    /// <summary>Plays it in the court. Without a stage it is passed over.</summary>
    public void Hold(Action next)
    {
        HuiYiManager.HuiYiJiLu = this;
        if (GameApp.HasStage) SideTrip.Court(this, next);
        else next();
    }
}
