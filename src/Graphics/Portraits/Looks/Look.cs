namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>Everything that tells one portrait from another. Sizes are 1 and leanings 0 for the average face.</summary>
sealed record Look
{
    public const int ChildUntil = 14;

    public bool IsWoman { get; set; }
    public int Age { get; set; }

    /// <summary>The drawing will be flipped, so that the sitter looks to the left.</summary>
    public bool IsMirrored { get; init; }

    /// <summary>The age by which the hair is white.</summary>
    public int WhiteAt { get; set; } = 72;

    public Color Skin { get; set; }
    public Color Hair { get; set; } = BlackHair;
    public Color? BeardDye { get; set; }
    public Color? BrowDye { get; set; }
    public Color Iris { get; set; } = Color.Rgb(0x3A2318);

    public float Build { get; set; } = 1;

    /// <summary>From 0 to 1: how much broader the shoulders are than the waist.</summary>
    public float Brawn { get; set; }
    public float FaceWidth { get; set; } = 1;
    public float FaceLength { get; set; } = 1;
    public float Jaw { get; set; }

    /// <summary>From -1, gaunt, to 1, fat.</summary>
    public float Flesh { get; set; }
    public float Chin { get; set; }
    public float Cheekbones { get; set; }
    public float HeadTilt { get; set; }

    /// <summary>From 0, three-quarter view, to about 12, nearly full face.</summary>
    public float Turn { get; set; }
    public float EyeSpacing { get; set; }
    public float BrowHeight { get; set; }
    public float BrowLength { get; set; } = 1;
    public float EyeOpening { get; set; } = 1;
    public float EyeSlant { get; set; }
    public float EyeSize { get; set; } = 1;
    public float Gaze { get; set; }
    public float BrowWeight { get; set; } = 1;
    public float BrowSlant { get; set; }
    public float NoseWidth { get; set; } = 1;
    public float NoseLength { get; set; } = 1;
    public float MouthWidth { get; set; } = 1;
    public float Lips { get; set; } = 1;
    public float MouthDrop { get; set; }
    public float EarSize { get; set; } = 1;
    public float BeardLength { get; set; } = 1;
    public float MoustacheDroop { get; set; }

    public FaceShape FaceShape { get; set; }
    public Eye Eye { get; set; }
    public Brow Brow { get; set; }
    public Nose Nose { get; set; }
    public Mouth Mouth { get; set; }
    public Expression Expression { get; set; }
    public Hairline Hairline { get; set; }

    /// <summary>How much of the expression shows, up to 1.</summary>
    public float Fervour { get; set; } = 1;

    public Hat Hat { get; set; }
    public Beard Beard { get; set; }
    public Dress Dress { get; set; }
    public Prop Prop { get; set; }
    public Stance? Stance { get; set; }
    public Mark Marks { get; set; }

    /// <summary>A commoner's gear: wood, iron and leather, with no gold, mask or tassel.</summary>
    public bool IsPlain { get; set; }

    /// <summary>Crowned before he was grown up, he wears no child's tufts.</summary>
    public bool IsEnthroned { get; set; }

    public Color Robe { get; set; }
    public Color Trim { get; set; }
    public Color Armour { get; set; }

    /// <summary>The colour of a cap or scarf of cloth, and of a helmet's tassel.</summary>
    public Color? Scarf { get; set; }

    /// <summary>Chooses among patterns and the small variants of a block.</summary>
    public int Motif { get; set; }

    public Mien Mien => Mien.Of(Expression).Tempered(Fervour * (IsSoft ? 0.85f : 1));
    public bool IsChild => Age < ChildUntil;
    public bool IsSoft => IsWoman || IsChild;
    public bool IsArmoured => Dress is Dress.札甲 or Dress.鱼鳞甲 or Dress.明光甲 or Dress.战袍;
    public bool HasWideSleeves => Dress is Dress.深衣 or Dress.鹤氅 or Dress.襦裙 or Dress.战袍
        || !IsArmoured && Prop is Prop.拱手 or Prop.笏板 && Stance == Portraits.Stance.侍立;
    public bool HasWideFarSleeve => HasWideSleeves && !IsArmoured;
    public bool HoldsSidearm => Prop is >= Prop.铁锤 and < Prop.长枪;
    public bool HoldsPole => Prop >= Prop.长枪;
    public bool IsArmed => Prop is >= Prop.佩剑 and not (Prop.令旗 or Prop.锄头 or Prop.木杖 or Prop.九节杖);
    public bool CoversBrow => HasHelmet || Hat is <= Hat.高冠 or Hat.纶巾 or Hat.幅巾 or Hat.包巾 or Hat.斗笠 or Hat.皮帽;
    public bool HasFullBeard => Beard is Beard.短髯 or Beard.络腮 or Beard.虬髯 or Beard.长髯;
    public bool HasHelmet => Hat is Hat.兜鍪 or Hat.凤翅盔 or Hat.狮盔 or Hat.札盔 or Hat.角盔;

    /// <summary>The motif on the borders of the robe, if they have one.</summary>
    public int? Embroidery => Dress == Dress.布衣 || IsPlain ? null : Motif;

    /// <summary>0 for most, about 1 for the fat.</summary>
    public float Paunch => IsSoft ? 0 : Math.Max(0, Flesh - 0.7f);

    /// <summary>From 0, smooth, to 1.</summary>
    public float Wrinkles => Math.Clamp((Age - (IsWoman ? 44 : 32)) / 38f, 0, 1);

    public Color HairColor => Greyed(Hair);
    public Color BeardColor => Greyed(BeardDye ?? Hair);
    public Color BrowColor => BrowDye ?? HairColor;

    /// <summary>The glaze that models the skin.</summary>
    public Color Shadow(float strength) => new(Skin.R * 0.68f, Skin.G * 0.48f, Skin.B * 0.38f, strength);

    public Color SkinLine(float strength = 1) => SkinInk.Mix(Ink, Math.Clamp((0.72f - Skin.Luminance) * 4, 0, 1)).WithAlpha(strength);

    public bool Has(Mark mark) => (Marks & mark) != 0;

    Color Greyed(Color color) => color.Mix(WhiteHair, MathF.Pow(Math.Clamp(1 - (WhiteAt - Age) / 26f, 0, 1), 1.4f));
}
