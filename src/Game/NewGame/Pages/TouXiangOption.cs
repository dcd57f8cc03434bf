namespace Fenggu.Game;

/// <summary>头像: one of the portraits that a new character can have.</summary>
public sealed class TouXiangOption : Card
{
    public TouXiangOption(M_G_ZhuJueTouXiangs portrait, Action<M_G_ZhuJueTouXiangs> picked) : base(() => picked(portrait))
    {
        Padding = 14;
        AccessibleName = portrait.f_name;
        Body.Add(new PortraitFrame(232, path: portrait.TouXiang()) { AlignSelf = Align.Center });
    }
}
