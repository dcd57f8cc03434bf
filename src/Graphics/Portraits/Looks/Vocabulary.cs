namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>The words of a looks cell that may follow its archetype, and what each does to a look.</summary>
static class Vocabulary
{
    static readonly Dictionary<string, Color> Dyes = new()
    {
        ["红"] = Cinnabar, ["赤"] = Cinnabar, ["绛"] = Crimson, ["绿"] = Malachite, ["蓝"] = Azurite, ["青"] = Celadon, ["紫"] = Purple,
        ["黄"] = Gamboge, ["褐"] = Ochre, ["白"] = Silk, ["素"] = Silk, ["灰"] = Ash, ["黑"] = Soot, ["粉"] = Peach, ["黛"] = Teal,
        ["杏"] = Apricot, ["藕"] = Lilac, ["月"] = Mist,
    };

    static readonly Dictionary<string, Color> Metals = new()
    {
        ["金"] = Gold, ["银"] = Silver, ["黑"] = DarkIron, ["铁"] = Iron, ["铜"] = Bronze, ["皮"] = Leather, ["藤"] = Rattan,
    };

    static readonly Dictionary<string, Action<Look>> Traits = new()
    {
        ["幼年"] = look => look.Age = 8,
        ["青年"] = look => look.Age = 24,
        ["壮年"] = look => look.Age = 34,
        ["中年"] = look => look.Age = 44,
        ["老年"] = look => look.Age = 70,
        ["白须"] = look =>
        {
            look.Age = 66;
            look.WhiteAt = 58;
        },
        ["魁梧"] = look =>
        {
            look.Build += 0.04f;
            look.Brawn = 0.5f;
            look.Jaw = 1.2f;
            look.FaceWidth = 1.08f;
        },
        ["雄壮"] = look =>
        {
            look.Build = 1.13f;
            look.Brawn = 1;
        },
        ["臃肿"] = look =>
        {
            look.Build = 1.2f;
            look.Flesh = 2.3f;
            look.FaceWidth = 1.17f;
            look.NoseWidth = 1.2f;
        },
        ["简朴"] = look => look.IsPlain = true,
        ["幼主"] = look => look.IsEnthroned = true,
        ["矮小"] = look =>
        {
            look.Build = 0.88f;
            look.FaceLength = 0.92f;
        },
        ["肥胖"] = look =>
        {
            look.Build = 1.1f;
            look.Flesh = 1.5f;
            look.FaceWidth = 1.1f;
            look.NoseWidth = 1.15f;
        },
        ["瘦削"] = look =>
        {
            look.Build = 0.92f;
            look.Flesh = -1;
            look.FaceWidth = 0.94f;
            look.Jaw = -0.6f;
        },
        ["俊美"] = Refine,
        ["正面"] = look => look.Turn = 13,
        ["侧面"] = look => look.Turn = 0,
        ["红脸"] = look => look.Skin = Color.Rgb(0xB8674F),
        ["黑脸"] = look => look.Skin = Color.Rgb(0xBA9470),
        ["黄脸"] = look => look.Skin = Color.Rgb(0xD9B56F),
        ["铜肤"] = look => look.Skin = Color.Rgb(0xD9A97E),
        ["白面"] = look => look.Skin = Color.Rgb(0xF3DAC0),
        ["碧眼"] = look => look.Iris = Color.Rgb(0x2F7F70),
        ["赤眼"] = look => look.Iris = Color.Rgb(0x9C2C1C),
        ["白眉"] = look =>
        {
            look.BrowDye = WhiteHair.Pale(0.6f);
            look.BrowWeight = 1.4f;
        },
        ["大耳"] = look => look.EarSize = 1.35f,
        ["黄须"] = look => look.BeardDye = Color.Rgb(0xA87830),
        ["紫髯"] = look =>
        {
            look.Beard = Beard.络腮;
            look.BeardDye = Color.Rgb(0x4B2840);
        },
        ["黄发"] = look => look.Hair = Color.Rgb(0x6B4524),
        ["道袍"] = look =>
        {
            look.Dress = Dress.鹤氅;
            look.Prop = Prop.木杖;
        },
        ["赤帻"] = look =>
        {
            look.Hat = Hat.平巾帻;
            look.Scarf = Cinnabar;
        },
    };

    public static readonly Dictionary<string, Action<Look, Chance>> All = Gather();

    static Dictionary<string, Action<Look, Chance>> Gather()
    {
        var words = Traits.ToDictionary(trait => trait.Key, trait => (Action<Look, Chance>)((look, _) => trait.Value(look)));
        void Blocks<T>(Action<Look, T> choose) where T : struct, Enum
        {
            foreach (var block in Enum.GetValues<T>()) words.Add($"{block}", (look, _) => choose(look, block));
        }
        Blocks<FaceShape>((look, shape) => look.FaceShape = shape);
        Blocks<Eye>((look, eye) => look.Eye = eye);
        Blocks<Brow>((look, brow) => look.Brow = brow);
        Blocks<Nose>((look, nose) => look.Nose = nose);
        Blocks<Mouth>((look, mouth) => look.Mouth = mouth);
        Blocks<Expression>((look, expression) => look.Expression = expression);
        Blocks<Hairline>((look, hairline) => look.Hairline = hairline);
        Blocks<Hat>((look, hat) => look.Hat = hat);
        Blocks<Beard>((look, beard) => look.Beard = beard);
        Blocks<Dress>((look, dress) => look.Dress = dress);
        Blocks<Prop>((look, prop) => look.Prop = prop);
        Blocks<Stance>((look, stance) => look.Stance = stance);
        Blocks<Mark>((look, mark) => look.Marks = mark == Mark.无痕 ? mark : look.Marks | mark);
        foreach (var (name, dye) in Dyes)
        {
            words[name + "袍"] = (look, chance) => Archetypes.Dye(look, dye, chance);
            words[name + "衣"] = words[name + "袍"];
            words[name + "缘"] = (look, _) => look.Trim = dye;
            words[name + "巾"] = (look, _) => look.Scarf = dye;
            words[name + "缨"] = words[name + "巾"];
        }
        foreach (var (name, metal) in Metals)
            words[name + "甲"] = (look, _) =>
            {
                look.Armour = metal;
                look.Dress = look.IsArmoured ? look.Dress : Dress.鱼鳞甲;
            };
        return words;
    }

    // Evens the measures out. What tells handsome people apart is the drawing of their features.
    static void Refine(Look look)
    {
        static float Near(float own, float ideal) => float.Lerp(own, ideal, 0.55f);
        look.FaceWidth = Near(look.FaceWidth, 0.98f);
        look.FaceLength = Near(look.FaceLength, 0.97f);
        look.Jaw = Near(look.Jaw, -0.4f);
        look.Flesh = Near(look.Flesh, 0);
        look.Chin = Near(look.Chin, 0);
        look.NoseWidth = Near(look.NoseWidth, 0.9f);
        look.NoseLength = Near(look.NoseLength, 0.98f);
        look.MouthWidth = Near(look.MouthWidth, 0.92f);
        look.EyeSpacing = Near(look.EyeSpacing, 0);
        look.EyeSize = 1.06f;
        look.Age = Math.Min(look.Age, 28);
        look.Fervour = 0.75f;
        if (!look.IsWoman) look.Skin = look.Skin.Mix(Color.Rgb(0xF3D8BC), 0.6f);
    }
}
