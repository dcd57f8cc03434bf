namespace Fenggu.Graphics.Portraits;

/// <summary>Who looks how: the looks cells of the content's sheets, by portrait key.</summary>
public sealed class LookBook
{
    /// <summary>The sheets that have the columns name, sex and looks.</summary>
    public static readonly IReadOnlyList<string> Sheets =
        ["people/people.csv", "people/service.csv", "people/portraits.csv", "portraits/looks.csv"];

    static readonly Lazy<LookBook> shipped = new(() => new(Assets.Root));
    readonly Dictionary<string, (bool IsWoman, string[] Words)> entries = [];

    public LookBook(string contentFolder)
    {
        foreach (var sheet in Sheets) Read(Path.Combine(contentFolder, sheet));
    }

    public static LookBook Shipped => shipped.Value;

    /// <summary>The words that a looks cell begins with.</summary>
    public static IReadOnlyCollection<string> ArchetypeWords => Archetypes.All.Keys;

    public static IReadOnlyCollection<string> FeatureWords => Vocabulary.All.Keys;

    public IReadOnlyCollection<string> Keys => entries.Keys;

    internal Look Of(PortraitPicture portrait) =>
        Of(portrait.Sitter, portrait.IsUnarmed) with { IsMirrored = portrait.FacesLeft };

    /// <summary>A face that no sheet has gets its look by chance.</summary>
    internal Look Of(Likeness sitter, bool isUnarmed = false)
    {
        var face = sitter.Face;
        var chance = new Chance(face);
        var (isWoman, words) = entries.TryGetValue(face, out var entry) ? entry : Guess(face, chance);
        var look = Archetypes.Born(isWoman, chance);
        Archetypes.All.GetValueOrDefault(words.FirstOrDefault() ?? "", Archetypes.All["平民"])(look, chance);
        Physiognomy.Of(isWoman, words).Give(look, new Chance(face + "相"));
        foreach (var word in words.Skip(1)) Vocabulary.All.GetValueOrDefault(word)?.Invoke(look, chance);
        if (sitter.Age is { } age) look.Age = Math.Clamp(age, 0, 90);
        look = AtItsAge(look);
        if (isUnarmed) look = Disarmed(look);
        return look with { Stance = Stances.Of(look, new Chance(face + "姿")) };
    }

    static Look Disarmed(Look look) => look with
    {
        Prop = look.IsArmed ? Prop.拱手 : look.Prop,
        Marks = look.Marks & ~(Mark.箭囊 | Mark.背戟),
    };

    static Look AtItsAge(Look look)
    {
        if (look.IsChild)
            return look with
            {
                Hat = look.IsEnthroned ? look.Hat : look.IsWoman ? Hat.双丫 : Hat.总角,
                Beard = Beard.无须,
                Dress = Dress.深衣,
                Prop = Prop.拱手,
                Marks = Mark.无痕,
                Build = 1,
                Skin = look.Skin.Pale(0.2f),
                FaceLength = 0.88f,
                FaceWidth = 1,
                Flesh = 0.4f,
                Jaw = 0,
                Chin = -0.3f,
                Turn = 11,
                FaceShape = FaceShape.圆脸,
                Nose = Nose.翘鼻,
                Mouth = Mouth.弓唇,
                EyeOpening = 1.25f,
                NoseLength = 1,
                NoseWidth = 1,
                Brow = look.Brow is Brow.浓眉 or Brow.一字眉 ? Brow.一字眉 : Brow.弯眉,
                Brawn = 0,
                Expression = look.Mien.Smile > 1 ? look.Expression : Expression.平和,
            };
        if (look is { IsWoman: true, Dress: Dress.布衣 }) return look with { Hat = Hat.垂髻, Prop = Prop.拱手, Marks = Mark.无痕 };
        if (look.IsWoman) return look with { Beard = Beard.无须 };
        if (look.Age < 20)
            return look with
            {
                Beard = Beard.无须,
                Build = look.Build * 0.93f,
                Jaw = look.Jaw - 0.6f,
                FaceLength = look.FaceLength * 0.95f,
                NoseWidth = look.NoseWidth * 0.92f,
                EyeOpening = look.EyeOpening * 1.08f,
            };
        return look with { BeardLength = look.BeardLength * Math.Min(1, 0.5f + (look.Age - 20) / 24f) };
    }

    static (bool, string[]) Guess(string key, Chance chance)
    {
        var isWoman = key.Any("女妇娘姬妃".Contains) || key.Contains("夫人");
        var archetype = isWoman ? "淑女" : ArchetypeWords.FirstOrDefault(key.Contains) ?? chance.Pick("文官", "武将", "名士", "儒将", "谋士");
        return (isWoman, [archetype, .. key.Split('_')]);
    }

    void Read(string file)
    {
        foreach (var line in Csv.Read(file).Where(line => line.Cells.Length > line.Headers.IndexOf("looks")))
            entries[line["name"]] = (line["sex"] == "女", line["looks"].Split('|'));
    }
}
