namespace Fenggu.Game;

public static partial class ExtensionMethods
{
    /// <summary>Black or white, whichever can be read on this ground.</summary>
    public static Color Lettering(this Color ground) => ground.Luminance > 0.5f ? Color.Black : Color.White;
}
