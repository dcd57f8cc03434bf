namespace Fenggu.Game;

/// <summary>势力任务: a faction mission offered to the player this year.</summary>
[Table]
public sealed partial class M_S_MissionII
{
    /// <summary>The template it was made from.</summary>
    [Vital] public partial M_G_MissionII f_mission { get; set; }
    /// <summary>Title.</summary>
    public partial string f_showname { get; set; }
    /// <summary>Text parameters of its behaviour class.</summary>
    public partial List<string> f_param_str { get; set; }
    /// <summary>Number parameters of its behaviour class.</summary>
    public partial List<int> f_param_int { get; set; }
    /// <summary>Where it is played on the world map, if there.</summary>
    public partial M_S_MapPoint? f_map_point { get; set; }
    /// <summary>Where it is played in the city view, if there.</summary>
    public partial M_S_CityPoint? f_city_point { get; set; }
    /// <summary>It has been started.</summary>
    public partial bool f_iscurrent { get; set; }
    /// <summary>Played to its end, or the goods are ready to hand in.</summary>
    public partial bool f_isfinish { get; set; }
    /// <summary>Difficulty.</summary>
    public partial int f_stars { get; set; }
    /// <summary>Accepted on the board.</summary>
    public partial bool f_isaccept { get; set; }
    /// <summary>Unused.</summary>
    public partial float f_random { get; set; }
    /// <summary>Description.</summary>
    public partial string f_desc { get; set; }
    /// <summary>The quiz's progress points, or the quantity handed in.</summary>
    public partial int f_progress { get; set; }
    /// <summary>Quiz rounds started.</summary>
    public partial int f_currentround { get; set; }
    /// <summary>The colleagues taking part.</summary>
    public partial List<M_S_WuJiang> f_duiyous { get; set; }
    /// <summary>The city it is aimed at.</summary>
    public partial M_S_City? f_targetcity { get; set; }
    /// <summary>2 full success, 1 partial success, anything else failure.</summary>
    public partial int f_result { get; set; }
    /// <summary>1 when it was done perfectly.</summary>
    public partial int f_plus { get; set; }
    /// <summary>Days it takes.</summary>
    public partial int f_days { get; set; }
    /// <summary>The quiz events already played, in order.</summary>
    public partial List<string> f_qas { get; set; }
    /// <summary>Repetitions left this year.</summary>
    public partial int f_times { get; set; }
    /// <summary>Repetitions it was offered with.</summary>
    public partial int f_maxtimes { get; set; }
}
