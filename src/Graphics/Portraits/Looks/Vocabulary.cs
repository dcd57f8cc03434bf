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
        ["白须"] = look => (look.Age, look.WhiteAt) = (66, 58),
        ["魁梧"] = look => (look.Build, look.Jaw, look.FaceWidth) = (look.Build + 0.07f, 1.2f, 1.08f),
        ["矮小"] = look => (look.Build, look.FaceLength) = (0.88f, 0.92f),
        ["肥胖"] = look => (look.Build, look.Flesh, look.FaceWidth, look.NoseWidth) = (1.14f, 1.5f, 1.1f, 1.15f),
        ["瘦削"] = look => (look.Build, look.Flesh, look.FaceWidth, look.Jaw) = (0.92f, -1, 0.94f, -0.6f),
        ["长脸"] = look => (look.FaceLength, look.FaceWidth, look.NoseLength) = (1.17f, 0.93f, 1.08f),
        ["方脸"] = look => (look.Jaw, look.FaceWidth) = (1.6f, 1.05f),
        ["圆脸"] = look => (look.Flesh, look.FaceLength) = (look.IsWoman ? 0.45f : 0.7f, 0.95f),
        ["俊美"] = Refine,
        ["红脸"] = look => look.Skin = Color.Rgb(0xB8674F),
        ["黑脸"] = look => look.Skin = Color.Rgb(0xA07558),
        ["黄脸"] = look => look.Skin = Color.Rgb(0xD9B56F),
        ["铜肤"] = look => look.Skin = Color.Rgb(0xD9A97E),
        ["白面"] = look => look.Skin = Color.Rgb(0xF3DAC0),
        ["细眼"] = look => (look.EyeOpening, look.EyeSlant) = (0.66f, 0.6f),
        ["凤眼"] = look => (look.EyeOpening, look.EyeSlant, look.EyeSize) = (look.IsWoman ? 0.9f : 0.78f, 1.5f, 1.08f),
        ["杏眼"] = look => (look.EyeOpening, look.EyeSlant) = (1.18f, 0),
        ["环眼"] = look => (look.EyeOpening, look.EyeSize, look.Frown) = (1.7f, 1.06f, 1.2f),
        ["鹰目"] = look => (look.EyeOpening, look.EyeSlant, look.Frown, look.NoseHook, look.BrowSlant, look.Gaze) =
        (0.78f, 1.3f, 1, 2, 1.3f, -0.5f),
        ["碧眼"] = look => look.Iris = Color.Rgb(0x2F7F70),
        ["赤眼"] = look => look.Iris = Color.Rgb(0x9C2C1C),
        ["浓眉"] = look => look.BrowWeight = 1.9f,
        ["剑眉"] = look => (look.BrowSlant, look.BrowArch) = (1.4f, -0.8f),
        ["愁眉"] = look => (look.BrowSlant, look.EyeSlant, look.Smile) = (-1.6f, -0.8f, -0.4f),
        ["白眉"] = look => (look.BrowDye, look.BrowWeight) = (WhiteHair.Pale(0.6f), 1.6f),
        ["蚕眉"] = look => (look.BrowWeight, look.BrowArch, look.BrowSlant, look.BrowLength) = (1.6f, 1, 1.3f, 1.1f),
        ["狮鼻"] = look => (look.NoseWidth, look.NoseBulb, look.NoseLength, look.NoseHook) = (1.28f, 1.5f, 0.9f, -1),
        ["高颧"] = look => (look.Cheekbones, look.Flesh) = (1.7f, -0.6f),
        ["含笑"] = look => (look.Smile, look.Frown) = (1.2f, 0),
        ["怒容"] = look => (look.Smile, look.Frown, look.BrowSlant) = (-1, 1.3f, 1.6f),
        ["大耳"] = look => look.EarSize = 1.35f,
        ["黄须"] = look => look.BeardDye = Color.Rgb(0xA87830),
        ["紫髯"] = look => (look.Beard, look.BeardDye) = (Beard.络腮, Color.Rgb(0x4B2840)),
        ["黄发"] = look => look.Hair = Color.Rgb(0x6B4524),
        ["道袍"] = look => (look.Dress, look.Prop) = (Dress.鹤氅, Prop.木杖),
        ["赤帻"] = look => (look.Hat, look.Scarf) = (Hat.平巾帻, Cinnabar),
    };

    public static readonly Dictionary<string, Action<Look, Chance>> All = Gather();

    static Dictionary<string, Action<Look, Chance>> Gather()
    {
        var words = Traits.ToDictionary(trait => trait.Key, trait => (Action<Look, Chance>)((look, _) => trait.Value(look)));
        foreach (var hat in Enum.GetValues<Hat>()) words[$"{hat}"] = (look, _) => look.Hat = hat;
        foreach (var beard in Enum.GetValues<Beard>()) words[$"{beard}"] = (look, _) => look.Beard = beard;
        foreach (var dress in Enum.GetValues<Dress>()) words[$"{dress}"] = (look, _) => look.Dress = dress;
        foreach (var prop in Enum.GetValues<Prop>()) words[$"{prop}"] = (look, _) => look.Prop = prop;
        foreach (var mark in Enum.GetValues<Mark>())
            words[$"{mark}"] = (look, _) => look.Marks = mark == Mark.无痕 ? mark : look.Marks | mark;
        foreach (var (name, dye) in Dyes)
        {
            words[name + "袍"] = words[name + "衣"] = (look, chance) => Archetypes.Dye(look, dye, chance);
            words[name + "缘"] = (look, _) => look.Trim = dye;
            words[name + "巾"] = words[name + "缨"] = (look, _) => look.Scarf = dye;
        }
        foreach (var (name, metal) in Metals)
            words[name + "甲"] = (look, _) => (look.Armour, look.Dress) = (metal, look.IsArmoured ? look.Dress : Dress.鱼鳞甲);
        return words;
    }

    // Draws the features towards the ideal, leaving enough of their own to tell handsome men apart.
    static void Refine(Look look)
    {
        float Near(float own, float ideal) => float.Lerp(own, ideal, look.IsWoman ? 0.4f : 0.6f);
        (look.FaceWidth, look.FaceLength, look.Jaw, look.Flesh) =
            (Near(look.FaceWidth, 0.97f), Near(look.FaceLength, 0.95f), Near(look.Jaw, -1.1f), Near(look.Flesh, -0.2f));
        (look.EyeOpening, look.EyeSlant, look.EyeSize) = (Near(look.EyeOpening, 1.05f), Near(look.EyeSlant, 0.6f), 1.07f);
        (look.NoseWidth, look.NoseHook, look.MouthWidth) = (Near(look.NoseWidth, 0.82f), 0, Near(look.MouthWidth, 0.92f));
        (look.Smile, look.Frown, look.Age) = (Near(look.Smile, look.IsWoman ? 0.9f : 0.4f), look.Frown * 0.3f, Math.Min(look.Age, 28));
        (look.Chin, look.Cheekbones, look.NoseLength) = (Near(look.Chin, -0.5f), Near(look.Cheekbones, 0), Near(look.NoseLength, 1));
        (look.EyeSpacing, look.Lips, look.Turn) = (Near(look.EyeSpacing, 0), Near(look.Lips, 0.95f), Near(look.Turn, 8));
        (look.NoseBulb, look.HasLidFold) = (-0.5f, true);
        if (look.IsWoman) return;
        (look.BrowWeight, look.BrowSlant, look.BrowArch) =
            (Near(look.BrowWeight, 0.95f), Near(look.BrowSlant, 0.8f), Near(look.BrowArch, -0.7f));
        look.BrowHeight = -0.5f;
        look.Skin = look.Skin.Mix(Color.Rgb(0xF3D8BC), 0.75f);
    }
}
