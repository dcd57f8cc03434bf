namespace Fenggu.Game;

/// <summary>The milestones that <see cref="DS"/> tells of, by these names.</summary>
public enum DS_Event
{
    bz_kaishiyouxi, bz_chuangjiancundang, bz_xuanzejuben, bz_chuangjianjuese, cishu_renshengju, yindao_tiaoguo,
    guanjie, guanjie_taishou, nianling, pinglun, xingbie_boy, xingbie_girl, time, guanjie_junzhu,
}
