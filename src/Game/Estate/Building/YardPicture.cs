namespace Fenggu.Game;

/// <summary>One building of the mansion close up, in a thin frame, as it looks at a level in this season.</summary>
public sealed class YardPicture : Picture
{
    public YardPicture(float? width = null, float? height = null) : base(null, width, height)
    {
        Fit = Fit.Cover;
        Clip = true;
        Lingers = true;
        Background = Theme.Paper;
    }

    public YardPicture Show(M_S_FuDiSheShi facility, int? level = null)
    {
        // The older rows of a hall share the picture of the building that bears their name.
        var name = facility.GrowsByItself() ? facility.f_name : facility.f_showname;
        Path = MansionArt.Yard(name == Mansion.HallOfFame ? Mansion.Residence : name, level ?? facility.f_lv);
        return this;
    }

    protected override void DrawOverChildren(ICanvas canvas) => canvas.DrawBox(LocalBounds, Color.Clear, 0, Theme.Faded, 3);
}
