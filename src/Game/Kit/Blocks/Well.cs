namespace Fenggu.Game;

/// <summary>A column in a shallow hollow of the paper: sets figures or a description apart.</summary>
public class Well : VBox
{
    public Well(float gap = 12) : base(gap)
    {
        Background = Art.Well;
        Padding = (32, 22);
    }
}
