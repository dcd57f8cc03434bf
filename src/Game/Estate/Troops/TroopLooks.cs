namespace Fenggu.Game;

/// <summary>The icons and colours by which troops are known on every screen.</summary>
public static class TroopLooks
{
    public static string? GetTypeIcon(this BingZhongType type) => type switch
    {
        BingZhongType.步兵 or BingZhongType.骑兵 or BingZhongType.弓兵 => PictureFolder.Icons.PathOf($"兵种_{type}"),
        BingZhongType.弓骑兵 => PictureFolder.Icons.PathOf("兵种_弓骑"),
        _ => null,
    };

    public static string IconSprite(this M_G_BingZhong type) => PictureFolder.Icons.PathOf(type.f_tupian);

    public static Color GetRareColor(int f_lv) => f_lv switch
    {
        2 => Color.Bytes(123, 150, 223),
        3 => Color.Bytes(150, 136, 234),
        4 => Color.Bytes(217, 162, 82),
        _ => Color.Bytes(127, 181, 123),
    };
}
