using Fenggu.Graphics.Portraits;
using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

/// <summary>Persons on horseback, with the heads of their portraits on small jointed figures.</summary>
sealed class ChampionPainter : IPainter
{
    const float HeadScale = 0.185f, PoleScale = 0.23f;

    static readonly SKRect View = SKRect.Create(-210, -340, 420, 356);

    static readonly Gait Rearing =
        new([96, 10, -30], [66, -30, -70], [48, -4, 34, 56], [34, -16, 18, 46]) { Pitch = -27, Wind = 0.5f, Nod = 12 };

    static readonly Dictionary<RidingPose, Pose> Poses = new()
    {
        [RidingPose.Rest] = Pose.Rest,
        [RidingPose.Stride0] = Pose.Stride[0] with { Lean = 9 },
        [RidingPose.Stride1] = Pose.Stride[1] with { Lean = 13 },
        [RidingPose.Stride2] = Pose.Stride[2] with { Lean = 11 },
        [RidingPose.Stride3] = Pose.Stride[3] with { Lean = 6 },
        [RidingPose.Raise] = Pose.Strike[0] with { Gait = Gait.Gallop[2] },
        [RidingPose.Strike] = Pose.Strike[1] with { Lean = 18 },
        [RidingPose.Reel] = Pose.Stride[3] with { Lean = -34 },
        [RidingPose.Rear] = Pose.Rest with { Gait = Rearing, Lean = 20 },
        [RidingPose.Bare] = Pose.Rest with { Gait = Gait.Gallop[2] },
        [RidingPose.Down] = new([88, -4], [-8, -92], [50, 96], [10, 20], Gait.Standing) { Lean = 16 },
    };

    static readonly Dictionary<string, Coat> Coats = new()
    {
        ["黄"] = Coat.Dun, ["白"] = Coat.White, ["黑"] = Coat.Black, ["红"] = Coat.Chestnut,
    };

    static readonly ChampionPicture[] Samples =
    [
        .. Poses.Keys.Select(pose => new ChampionPicture(ChampionPicture.OwnWeapon, "红", new("关羽")) { Pose = pose }),
        new(ChampionPicture.OwnWeapon, "黑", new("张飞")) { Pose = RidingPose.Raise },
        new(ChampionPicture.OwnWeapon, "白", new("赵云")) { Pose = RidingPose.Strike },
        new(ChampionPicture.OwnWeapon, "红", new("吕布")) { Pose = RidingPose.Rear },
        new("剑", "黄", new("刘备")) { Pose = RidingPose.Strike },
        new("锤", "棕", new("许褚")) { Pose = RidingPose.Raise },
        new(ChampionPicture.Unarmed, "白", new("孙尚香")) { Pose = RidingPose.Stride2 },
        new("刀", "棕", new("诸葛亮")),
    ];

    public IEnumerable<string> Paths => Samples.Select(champion => champion.Path);

    public PictureInfo? Describe(string path) =>
        ChampionPicture.Read(path) != null ? new(View.Width, View.Height) { Slow = true } : null;

    public void Paint(SKCanvas canvas, string path, SKSize size)
    {
        var champion = ChampionPicture.Read(path)!;
        var pose = Poses[champion.Pose];
        using var restore = new SKAutoCanvasRestore(canvas);
        canvas.Scale(size.Width / View.Width, size.Height / View.Height);
        canvas.Translate(-View.Left, -View.Top);
        using var pen = new Pen(canvas);
        var outfit = Dress(LookBook.Shipped.Of(champion.Rider), champion.Weapon) with
        {
            Mount = Coats.GetValueOrDefault(champion.Coat, Coat.Bay),
        };
        FigurePainter.Grounded(champion.Pose switch
        {
            RidingPose.Bare => new Horse(outfit.Mount, pose.Gait) { Trappings = outfit.Cape ?? outfit.Cloth }.Paint,
            RidingPose.Down => Put(new Figure(outfit with { Mount = null }, pose).Paint, 0, 0, 0.9f),
            _ => new Figure(outfit, pose).Paint,
        })(pen);
    }

    static Outfit Dress(Look look, string weapon)
    {
        var (grip, arm) = Arm(look, weapon);
        return new(look.Robe, Hat.Topknot, grip)
        {
            Armour = look.IsArmoured ? look.Armour : null,
            Cape = look.IsArmoured ? look.Robe.Deep(0.15f) : null,
            HasLongRobe = !look.IsArmoured,
            Head = Put(pen => new Sitter(pen, look, withArms: true).PaintHead(), -1, -3, HeadScale),
            Arm = arm,
        };
    }

    /// <summary>How it is wielded, and how it looks. Nobody rides a charge with a bow.</summary>
    static (Weapon, Motif?) Arm(Look look, string weapon)
    {
        Motif Pole(Prop kind) => Put(pen => new Weapons(pen, look with { Prop = kind }).Paint(), 0, 0, PoleScale);
        static Motif Short(Motif blade, float grip) => Put(Put(blade, 0, -grip), 0, 0, 0.44f);
        return (weapon, look.Prop) switch
        {
            (ChampionPicture.Unarmed, _) => (Weapon.None, null),
            ("矛", not (Prop.蛇矛 or Prop.龙胆枪 or Prop.虎头枪 or Prop.霸王枪)) => (Weapon.Spear, Pole(Prop.长枪)),
            ("三尖刀", _) => (Weapon.Axe, Pole(Prop.三尖刀)),
            ("蛇矛", _) => (Weapon.Spear, Pole(Prop.蛇矛)),
            ("大刀", var own) => (Weapon.Axe, Pole(own is Prop.偃月刀 or Prop.三尖刀 ? own : Prop.大刀)),
            ("戟" or "双戟", var own) => (Weapon.Halberd, Pole(own == Prop.方天戟 ? own : Prop.画戟)),
            ("斧", var own) => (Weapon.Axe, Pole(own == Prop.开山斧 ? own : Prop.大斧)),
            ("刀", _) => (Weapon.Sabre, Short(Arms.Sabre, 80)),
            ("弯刀", _) => (Weapon.Sabre, Short(Arms.Crescent, 80)),
            ("剑" or "双剑", _) => (Weapon.Sabre, Short(Arms.Sword, 88)),
            ("锤", _) => (Weapon.Axe, Short(Arms.Mace, 70)),
            ("铁拳", _) => (Weapon.Axe, Short(Arms.IronFist, 70)),
            (_, Prop.木杖 or Prop.长弓 or Prop.令旗) => Arm(look, look.IsArmoured ? "矛" : "剑"),
            (_, Prop.大刀 or Prop.大斧 or Prop.锄头 or Prop.偃月刀 or Prop.三尖刀 or Prop.开山斧) => (Weapon.Axe, Pole(look.Prop)),
            _ when look.HoldsPole => (Weapon.Spear, Pole(look.Prop)),
            _ when look.HoldsSidearm => (Weapon.Sabre, Put(pen => new Sidearms(pen, look).Paint(), 0, 0, PoleScale * 0.8f)),
            _ => Arm(look, look.IsArmoured && look.Prop != Prop.佩剑 ? "矛" : "剑"),
        };
    }
}
