namespace Fenggu.Game;

/// <summary>映射: ties a city's name in the scenario sheets to its name in the game.</summary>
[Table]
public sealed partial class M_T_JBCityYingShe
{
    /// <summary>The name in the sheets.</summary>
    public partial string f_citynamein13 { get; set; }
    /// <summary>The name in the game.</summary>
    public partial string f_citynamedb { get; set; }
    /// <summary>With 替代 the city also takes its start from that sheet city; otherwise only persons are moved.</summary>
    public partial string f_yingshetype { get; set; }
}
