namespace Fenggu.Game;

/// <summary>工作: a piece of work for the player and his companions, titled by its name.</summary>
[Table]
public sealed partial class M_G_Work
{
    /// <summary>Days it takes.</summary>
    public partial int f_time { get; set; }

    /// <summary>The most workers at once.</summary>
    public partial int f_maxpeople { get; set; }

    /// <summary>Stamina each worker needs and spends.</summary>
    public partial int f_tili { get; set; }

    /// <summary>Label of the ability shown beside each candidate.</summary>
    public partial string f_nenglistring { get; set; }

    /// <summary>The column of the person table that holds this ability.</summary>
    public partial string f_nengli { get; set; }
}
