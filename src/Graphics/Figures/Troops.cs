/*
 * Holds the outfit of each type of troops, by name. Types joins four basic types with the pairs in
 * Lines, where a veteran's outfit isn't listed but derived from the first type's by Promoted.
 * Outfits are records, so variants are copies made with "with" and leave their source unchanged.
 */
using static Fenggu.Graphics.Pigments;
using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

/// <summary>兵种: how each type of troops is turned out.</summary>
static class Troops
{
    /// <summary>
    /// Static fields are set in the order they are written. Foot must precede HeavyFoot, and these
    /// must precede Lines, or a copy would be made from null.
    /// </summary>
    static readonly Outfit Foot = new(Red, Hat.Scarf, Weapon.Sabre) { Shield = Timber },
        Archer = new(Gamboge, Hat.Scarf, Weapon.Bow),
        Lancer = new(Blue, Hat.Helmet, Weapon.Spear) { Mount = Coat.Bay, Armour = Leather.Pale(0.2f) },
        MountedArcher = new(Blue, Hat.Helmet, Weapon.Bow) { Mount = Coat.White, Armour = Steel },
        Crossbowman = new(Malachite, Hat.Helmet, Weapon.Crossbow) { Armour = Leather.Pale(0.2f) },
        HeavyFoot = Foot with { Hat = Hat.Helmet, Armour = Steel, Shield = Crimson };

    /// <summary>Each line's first type and the one it rises to, which gains a cape, a plume and finer armour.</summary>
    static readonly (string Name, string Veteran, Outfit Outfit)[] Lines =
    [
        ("重步兵", "精锐步兵", HeavyFoot),
        ("重骑兵", "精锐骑兵", Lancer with { Armour = Steel }),
        ("弩兵", "精锐弩兵", Crossbowman),
        ("虎豹骑", "虎豹宿卫", new(Gamboge, Hat.Helmet, Weapon.Halberd) { Mount = Coat.Black, Armour = Iron }),
        ("青州兵", "青州锐士", new(Gamboge, Hat.Scarf, Weapon.Spear) { Armour = Iron }),
        ("大戟士", "大戟亲卫", new(Violet, Hat.Helmet, Weapon.Halberd) { Armour = Steel }),
        ("陷阵士", "陷阵死士", new(Wine, Hat.Helmet, Weapon.Axe) { Armour = Iron, Shield = Soot }),
        ("白马义从", "白马飞骑", MountedArcher with { Cloth = Silk }),
        ("乌桓骑", "幽州突骑", new(Teal, Hat.Fur, Weapon.Bow) { Mount = Coat.Dun }),
        ("西凉骑兵", "西凉铁骑", new(Crimson, Hat.Fur, Weapon.Spear) { Mount = Coat.Chestnut, Armour = Steel }),
        ("丹阳兵", "解烦卫", new(Teal, Hat.Scarf, Weapon.Sabre) { Armour = Bronze, Shield = Malachite }),
        ("连弩兵", "元戎弩士", Crossbowman with { Cloth = Red, Hat = Hat.Scarf, Armour = Steel }),
        ("无当飞军", "无当神锋", new(Azurite, Hat.Feathers, Weapon.Bow) { Armour = Bronze }),
        ("藤甲兵", "乌戈藤甲兵", new(Olive, Hat.Rattan, Weapon.Sabre) { Armour = Rattan, Shield = Rattan }),
    ];

    public static readonly Outfit Tribesman = new(Ochre, Hat.Feathers, Weapon.Axe);

    /// <summary>
    /// Builds a new dictionary on each call. Assigning by key means that a repeated name silently
    /// replaces the earlier outfit.
    /// </summary>
    public static Dictionary<string, Outfit> Types()
    {
        Dictionary<string, Outfit> types = new() { ["步兵"] = Foot, ["骑兵"] = Lancer, ["弓兵"] = Archer, ["南蛮兵"] = Tribesman };
        foreach (var (name, veteran, outfit) in Lines) (types[name], types[veteran]) = (outfit, Promoted(outfit));
        return types;
    }

    /// <summary>
    /// Fur and rattan wearers keep their hat and armour, with steel if they had none: 乌桓骑 becomes
    /// 幽州突骑 in fur and steel, unbarded because of the bow. Feathers stay too, but with brass
    /// armour.
    /// </summary>
    static Outfit Promoted(Outfit outfit) => outfit with
    {
        Cape = Red,
        Hat = outfit.Hat is Hat.Helmet or Hat.Scarf ? Hat.Plumed : outfit.Hat,
        Armour = outfit.Hat is Hat.Rattan or Hat.Fur ? outfit.Armour ?? Steel : Brass,
        IsBarded = outfit.Weapon != Weapon.Bow,
    };
}
