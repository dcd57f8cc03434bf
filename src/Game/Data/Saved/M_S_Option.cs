namespace Fenggu.Game;

/// <summary>The one row of everything about a life that belongs to no person, city or faction; reached as <c>Option.I</c>.</summary>
[Table]
public sealed partial class M_S_Option
{
    /// <summary>Name of the scenario.</summary>
    public partial string f_juben { get; set; }
    /// <summary>The year.</summary>
    public partial int f_nian { get; set; }
    /// <summary>Day of the year from 0; may pass 359 until the player ends the year.</summary>
    public partial int f_day { get; set; }
    /// <summary>The first year start has run.</summary>
    public partial bool f_gamestarted { get; set; }
    /// <summary>The season: stored, it may lag behind the day.</summary>
    public partial JiJie f_jijie { get; set; }
    /// <summary>The scene the life began in.</summary>
    public partial Scenes f_scene { get; set; }
    /// <summary>The player's cell on the world map.</summary>
    public partial Vector2 f_worldpos { get; set; }
    /// <summary>The city the player is in; empty on the map.</summary>
    public partial string f_city { get; set; }
    /// <summary>The facility the player is in; empty for none.</summary>
    public partial string f_sheshi { get; set; }
    /// <summary>The persons present in that facility.</summary>
    public partial List<M_S_WuJiang> f_sheshi_wujiangs { get; set; }
    /// <summary>Step of the early tutorial.</summary>
    public partial int f_jiaochengstep { get; set; }
    /// <summary>Journeys start without their preview.</summary>
    public partial bool f_quickmove { get; set; }
    /// <summary>The map's mission panel is unfolded.</summary>
    public partial bool f_map_showmission { get; set; }
    /// <summary>Unused.</summary>
    public partial MissionAttr f_missionattr { get; set; }
    /// <summary>Outcomes of the last ten duels, oldest first.</summary>
    public partial List<bool> f_dantiao_record { get; set; }
    /// <summary>Outcomes of the last debates.</summary>
    public partial List<bool> f_shezhan_record { get; set; }
    /// <summary>The player fell ill and has not been told yet.</summary>
    public partial bool f_tili_alter { get; set; }
    /// <summary>The player's first troop types.</summary>
    public partial List<M_G_BingZhong> f_zhujuebingzhongs { get; set; }
    /// <summary>Formation of the armies the player leads.</summary>
    public partial ZhenXing f_zhujuezhenxing { get; set; }
    /// <summary>The life goal.</summary>
    public partial RenShengMuBiao f_renshengmubiao { get; set; }
    /// <summary>Progress toward the next step of the life's story.</summary>
    public partial int f_zhuxianprogress { get; set; }
    /// <summary>Progress needed for it.</summary>
    public partial int f_zhuxianprogressmax { get; set; }
    /// <summary>Whether a step of the story runs.</summary>
    public partial ZhuXianZhuangTai f_zhuxian_status { get; set; }
    /// <summary>Year in which that step began.</summary>
    public partial int f_zhuxian_year { get; set; }
    /// <summary>Day on which it began.</summary>
    public partial int f_zhuxian_day { get; set; }
    /// <summary>Days allowed for it.</summary>
    public partial int f_zhuxian_maxday { get; set; }
    /// <summary>Number of the current step.</summary>
    public partial int f_zhuxian_step { get; set; }
    /// <summary>体魄: physique, 0 to 100; held against the player's age every year.</summary>
    public partial int f_tipo { get; set; }
    /// <summary>命数: fate, 0 to 100; held against the player's age every year.</summary>
    public partial int f_mingshu { get; set; }
    /// <summary>Added to physique at every year start.</summary>
    public partial int f_char_tipo { get; set; }
    /// <summary>The life's gift for fate.</summary>
    public partial int f_char_mingshu { get; set; }
    /// <summary>The player has raced this year.</summary>
    public partial bool f_has_saima { get; set; }
    /// <summary>Zoom of the world map.</summary>
    public partial float f_map_scale { get; set; }
    /// <summary>政令: edict tokens left this year.</summary>
    public partial int f_zhengling { get; set; }
    /// <summary>Days until a transfer may be proposed again; below 1 none.</summary>
    public partial int f_diaodong_cd { get; set; }
    /// <summary>宜: this year's favoured activity.</summary>
    public partial XingWei f_ming_yi { get; set; }
    /// <summary>忌: this year's unfavoured activity.</summary>
    public partial XingWei f_ming_ji { get; set; }
    /// <summary>This year's contribution for fixing the city policy was credited.</summary>
    public partial bool f_fangzhen_gongxian { get; set; }
    /// <summary>Years begun in this life.</summary>
    public partial int f_jingguo { get; set; }
    /// <summary>The save slot.</summary>
    public partial int f_slotid { get; set; }
    /// <summary>The player's first speciality.</summary>
    public partial M_G_TeChang? f_techang1 { get; set; }
    /// <summary>The player's second speciality.</summary>
    public partial M_G_TeChang? f_techang2 { get; set; }
    /// <summary>奏章: memorials for personnel proposals, 0 to 3.</summary>
    public partial int f_zouzhang { get; set; }
    /// <summary>Abilities on offer for a talent search.</summary>
    public partial List<string> f_rencai_nenglis { get; set; }
    /// <summary>Edict tokens spent on stratagems this year.</summary>
    public partial int f_use_zhengling { get; set; }
    /// <summary>爵位: level of noble rank.</summary>
    public partial int f_junzhu_lv { get; set; }
    /// <summary>Experience toward the next rank.</summary>
    public partial int f_junzhu_exp { get; set; }
    /// <summary>An invented scenario, in which others don't age.</summary>
    public partial bool f_is_huanxiang { get; set; }
    /// <summary>Points toward the birth of a child.</summary>
    public partial int f_shengzijilv { get; set; }
}
