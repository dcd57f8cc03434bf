using static Fenggu.Graphics.TreeKind;

namespace Fenggu.Graphics.Townscape;

/// <summary>How each part of the realm builds, by the names in `content/realm/townscapes.csv`.</summary>
static class RegionalStyles
{
    public static readonly Dictionary<string, TownStyle> Named = new()
    {
        ["塞北"] = Of(0xD6CBA8, 0x9E9C92, 0xD8CDB4, 0x666B6E, 0x46565A, Fir, Fir, Pine, Leafy) with
        {
            Barrenness = 0.3f,
            ThatchOneIn = 4,
            HasBrickWalls = true,
            HasHerds = true,
        },
        ["河西"] = Of(0xEBD2A0, 0xD9B277, 0xE2C08A, 0xA8906C, 0x4F8484, Fir, Fir, Willow) with
        {
            Barrenness = 1,
            Homes = Dwelling.FlatRoofed,
            HasHerds = true,
        },
        ["黄土"] = TownStyle.Northern with { HasHerds = true, Barrenness = 0.65f },
        ["河北"] = Of(0xDDCDA6, 0xB8A486, 0xDDD2BA, 0x77797A, 0x505E6E, Leafy, Leafy, Fir, Willow) with
        {
            Barrenness = 0.3f,
            ThatchOneIn = 6,
        },
        ["中原"] = Of(0xE2CFA2, 0xC6AA7C, 0xEBDAB4, 0x8A8072, 0x5A6468, Leafy, Leafy, Leafy, Willow) with
        {
            Barrenness = 0.2f,
            ThatchOneIn = 6,
        },
        ["京畿"] = TownStyle.Royal,
        ["淮泗"] = Of(0xDDD0A9, 0xA9A592, 0xEAE2CA, 0x74807C, 0x4A6E70, Willow, Willow, Leafy) with
        {
            HasBrickWalls = true,
            GrowsRice = true,
            ThatchOneIn = 7,
        },
        ["江南"] = TownStyle.Southern with { Tiles = Color.Rgb(0x525E68), Trees = [Leafy, Willow, Willow, Bamboo] },
        ["荆楚"] = Of(0xD9C49E, 0x9C9A88, 0xD9BC94, 0x57524E, 0x493F42, Leafy, Leafy, Bamboo, Pine) with
        {
            HasBrickWalls = true,
            GrowsRice = true,
            ThatchOneIn = 9,
        },
        ["巴蜀"] = Of(0xD8BC9C, 0xB98670, 0xF2EAD6, 0x5E6A66, 0x3F6A60, Bamboo, Bamboo, Leafy, Fir) with
        {
            HasBrickWalls = true,
            GrowsRice = true,
            ThatchOneIn = 9,
        },
        ["南疆"] = Of(0xD6A882, 0xB07A58, 0xBE9868, 0x7C6A56, 0x6A5444, Bamboo, Leafy, Pine, Palm) with
        {
            GrowsRice = true,
            IsEvergreen = true,
            Homes = Dwelling.Stilted,
            ThatchOneIn = 1,
        },
        ["岭南"] = Of(0xE2C49A, 0xB58E6E, 0xE6D2A6, 0xA96A4C, 0x9A553E, Palm, Palm, Palm, Leafy) with
        {
            GrowsRice = true,
            IsEvergreen = true,
            Homes = Dwelling.Stilted,
            ThatchOneIn = 3,
        },
    };

    static TownStyle Of(uint earth, uint rampart, uint plaster, uint tiles, uint glaze, params TreeKind[] trees) =>
        new(Color.Rgb(earth), Color.Rgb(rampart), Color.Rgb(plaster), Color.Rgb(tiles), Color.Rgb(glaze), trees);
}
