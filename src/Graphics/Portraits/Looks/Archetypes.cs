namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>The kinds of people. Each fills a whole look by chance; the further words of a looks cell then change it.</summary>
static class Archetypes
{
    static readonly Color[] Sober = [Soot, Crimson, Azurite, Wine, Teal, Purple, Olive, Ochre, Malachite];
    static readonly Color[] Quiet = [Celadon, Ash, Mist, Silk, Hemp, Teal, Azurite, Olive];
    static readonly Color[] Bold = [Crimson, Cinnabar, Azurite, Malachite, Teal, Ochre, Purple, Wine, Soot];
    static readonly Color[] Tender = [Peach, Celadon, Lilac, Apricot, Mist, Jade, Rouge];
    static readonly Color Fair = Color.Rgb(0xF0D2B2), Tanned = Color.Rgb(0xC89468), Powdered = Color.Rgb(0xF8E3D0);

    public static readonly Dictionary<string, Action<Look, Chance>> All = new()
    {
        ["文官"] = Official, ["谋士"] = Adviser, ["名士"] = Scholar, ["君主"] = Lord, ["宦官"] = Eunuch, ["道士"] = Taoist,
        ["医者"] = Physician, ["平民"] = Commoner, ["武将"] = Officer, ["猛将"] = Champion, ["儒将"] = Commander, ["黄巾"] = Rebel,
        ["羌胡"] = Nomad, ["南蛮"] = Southerner, ["淑女"] = Lady, ["女将"] = Heroine, ["兵卒"] = Soldier,
    };

    /// <summary>The face that a person is born with.</summary>
    public static Look Born(bool isWoman, Chance chance)
    {
        var spread = isWoman ? 0.8f : 1;
        float Size(float reach) => 1 + chance.Within(reach * spread);
        float Leaning(float reach = 1) => chance.Within(reach * spread);
        return new()
        {
            IsWoman = isWoman, Age = (int)(isWoman ? chance.Range(19, 28) : chance.Range(28, 52)), WhiteAt = (int)chance.Range(68, 80),
            Skin = isWoman ? Powdered.Mix(Fair, chance.Range(0, 0.9f)) : Fair.Mix(Tanned, chance.Range(0, 0.55f)),
            Build = Size(0.04f), FaceWidth = Size(0.07f), FaceLength = Size(0.07f), Jaw = Leaning(), Flesh = Leaning(0.7f),
            HeadTilt = isWoman ? chance.Range(-2, 4) : chance.Within(2), EyeOpening = Size(0.1f), EyeSlant = Leaning(1.3f),
            EyeSize = Size(0.07f), Gaze = chance.Pick(0, 0, 1), BrowWeight = Size(0.2f), BrowSlant = Leaning(), EarSize = Size(0.08f),
            Hairline = isWoman ? default : chance.Pick<Hairline>(Enum.GetValues<Hairline>()),
            NoseWidth = Size(0.1f), NoseLength = Size(0.08f), MouthDrop = Leaning(), MouthWidth = Size(0.08f), Lips = Size(0.12f),
            BrowLength = Size(0.1f), BeardLength = Size(0.25f), MoustacheDroop = chance.Range(0, 1),
            Armour = chance.Pick(Iron, Iron, Bronze, DarkIron, Leather, Silver), Motif = (int)chance.Range(0, 360),
            Chin = Leaning(0.6f), Cheekbones = Leaning(), Turn = chance.Range(isWoman ? 4 : 1, 14), EyeSpacing = Leaning(),
            BrowHeight = Leaning(),
        };
    }

    /// <summary>Gives a robe its colour, and a border that sets it off.</summary>
    public static void Dye(Look look, Color robe, Chance chance)
    {
        look.Robe = robe.Mix(chance.Pick(Ash, Ochre, Soot, Silk), chance.Range(0, 0.1f)).Mix(Hemp, 0.08f);
        look.Trim = robe.Luminance < 0.25f ? chance.Pick(Crimson, Ochre, Bronze)
            : look.IsWoman ? chance.Pick(robe.Deep(0.4f), Crimson, Teal)
            : chance.Pick(Soot, robe.Deep(0.6f), robe.Luminance > 0.5f ? Teal : Lacquer);
    }

    static void Wear(Look look, Chance chance, Color[] colors, Hat[] hats, Beard[] beards, Dress[] dresses, Prop[] props)
    {
        look.Hat = chance.Pick(hats);
        look.Beard = chance.Pick(beards);
        look.Dress = chance.Pick(dresses);
        look.Prop = chance.Pick(props);
        Dye(look, chance.Pick(colors), chance);
    }

    static void Harden(Look look, float amount)
    {
        look.Build += 0.07f * amount;
        if (look.IsWoman) return;
        look.Jaw += 0.5f * amount;
        look.FaceWidth += 0.035f * amount;
        look.NoseWidth += 0.05f * amount;
        look.BrowWeight += 0.1f * amount;
        look.BrowSlant += 0.6f * amount;
        look.Skin = look.Skin.Mix(Tanned, 0.3f * amount);
    }

    // There are so many of them that they must differ more than others do.
    static void Official(Look look, Chance chance)
    {
        Wear(look, chance, [.. Sober, .. Quiet], [Hat.进贤冠, Hat.进贤冠, Hat.进贤冠, Hat.平巾帻, Hat.高冠, Hat.束发冠, Hat.幅巾],
            [Beard.三绺, Beard.垂须, Beard.山羊须, Beard.髭须, Beard.短髯, Beard.长髯, Beard.鼠须],
            [Dress.深衣, Dress.深衣, Dress.鹤氅], [Prop.拱手, Prop.拱手, Prop.笏板, Prop.竹简]);
        var girth = chance.Within(1);
        look.Flesh += 0.5f * girth;
        look.Build += 0.05f * girth;
        look.FaceWidth += 0.03f * girth;
    }

    static void Adviser(Look look, Chance chance)
    {
        Wear(look, chance, [.. Sober, .. Quiet], [Hat.进贤冠, Hat.幅巾, Hat.束发冠, Hat.高冠, Hat.纶巾], [Beard.三绺, Beard.垂须, Beard.山羊须],
            [Dress.深衣, Dress.鹤氅],
            [Prop.拱手, Prop.竹简]);
        look.Flesh -= 0.2f;
    }

    static void Scholar(Look look, Chance chance) =>
        Wear(look, chance, Quiet, [Hat.幅巾, Hat.缁撮, Hat.束发冠], [Beard.三绺, Beard.垂须, Beard.山羊须], [Dress.深衣, Dress.鹤氅],
            [Prop.竹简, Prop.拱手, Prop.拂尘]);

    static void Lord(Look look, Chance chance)
    {
        Wear(look, chance, Sober, [Hat.远游冠, Hat.远游冠, Hat.束发冠], [Beard.三绺, Beard.垂须, Beard.短髯], [Dress.深衣, Dress.鹤氅], [Prop.佩剑, Prop.拱手]);
        Harden(look, 0.4f);
        look.Marks |= Mark.锦袍;
    }

    static void Eunuch(Look look, Chance chance)
    {
        Wear(look, chance, Sober, [Hat.高冠], [Beard.无须], [Dress.深衣], [Prop.拂尘, Prop.拱手]);
        look.Skin = Powdered;
        look.BrowWeight = 0.5f;
        look.Flesh = 0.5f;
    }

    static void Taoist(Look look, Chance chance) =>
        Wear(look, chance, Quiet, [Hat.道冠], [Beard.三绺, Beard.长髯], [Dress.鹤氅], [Prop.拂尘, Prop.木杖]);

    static void Physician(Look look, Chance chance) =>
        Wear(look, chance, Quiet, [Hat.幅巾, Hat.缁撮], [Beard.三绺], [Dress.深衣], [Prop.竹简, Prop.木杖]);

    static void Commoner(Look look, Chance chance)
    {
        Wear(look, chance, [Hemp, Ash, Olive, Ochre], [Hat.缁撮, Hat.包巾], [Beard.髭须, Beard.短髯, Beard.山羊须], [Dress.布衣], [Prop.垂手, Prop.拱手]);
        look.IsPlain = true;
        if (look.IsWoman) look.Hat = Hat.垂髻;
        else look.Skin = look.Skin.Mix(Tanned, 0.5f);
    }

    static void Soldier(Look look, Chance chance)
    {
        Wear(look, chance, [Crimson, Ochre, Olive, Wine], [Hat.平巾帻, Hat.包巾], [Beard.髭须, Beard.短髯], [Dress.札甲], [Prop.长戟, Prop.长枪]);
        Harden(look, 0.5f);
        look.IsPlain = true;
        look.Armour = chance.Pick(Leather, Iron, DarkIron);
    }

    static void Officer(Look look, Chance chance)
    {
        Wear(look, chance, Bold, [Hat.兜鍪, Hat.兜鍪, Hat.札盔, Hat.札盔, Hat.凤翅盔, Hat.武弁, Hat.平巾帻, Hat.包巾],
            [Beard.髭须, Beard.短髯, Beard.短髯, Beard.山羊须, Beard.络腮, Beard.垂须], [Dress.札甲, Dress.札甲, Dress.鱼鳞甲, Dress.明光甲, Dress.战袍],
            [Prop.长枪, Prop.长枪, Prop.佩剑, Prop.佩剑, Prop.大刀, Prop.垂手, Prop.环首刀, Prop.画戟]);
        Harden(look, 0.8f);
        if (chance.OneIn(2)) look.Marks |= Mark.披风;
    }

    static void Champion(Look look, Chance chance)
    {
        Wear(look, chance, Bold, [Hat.凤翅盔, Hat.兜鍪, Hat.角盔, Hat.包巾], [Beard.络腮, Beard.短髯], [Dress.鱼鳞甲, Dress.明光甲],
            [Prop.大刀, Prop.长枪, Prop.大斧, Prop.铁锤]);
        Harden(look, 1.4f);
        look.Brawn = 0.3f;
        look.Marks |= Mark.披风;
    }

    static void Commander(Look look, Chance chance)
    {
        Wear(look, chance, Bold, [Hat.束发冠, Hat.武弁, Hat.凤翅盔], [Beard.垂须, Beard.髭须, Beard.山羊须], [Dress.战袍], [Prop.佩剑, Prop.佩剑, Prop.竹简]);
        Harden(look, 0.3f);
    }

    static void Rebel(Look look, Chance chance)
    {
        Wear(look, chance, [Ochre, Hemp, Olive, Ash], [Hat.包巾, Hat.抹额], [Beard.络腮, Beard.短髯, Beard.髭须], [Dress.布衣, Dress.札甲],
            [Prop.大刀, Prop.长枪, Prop.大斧]);
        Harden(look, 1);
        look.Scarf = Gamboge;
        look.Armour = Leather;
        look.IsPlain = true;
    }

    static void Nomad(Look look, Chance chance)
    {
        Wear(look, chance, [Ochre, Wine, Teal, Leather], [Hat.皮帽], [Beard.络腮, Beard.髭须], [Dress.轻裘], [Prop.长弓, Prop.铁锤, Prop.佩剑]);
        Harden(look, 1.2f);
        look.Marks |= Mark.耳环 | Mark.披发;
    }

    static void Southerner(Look look, Chance chance)
    {
        Wear(look, chance, [Crimson, Teal, Ochre, Azurite], [Hat.羽冠], [Beard.无须, Beard.络腮, Beard.短髯], [Dress.兽皮],
            [Prop.长枪, Prop.大斧, Prop.铁锤]);
        Harden(look, 1.3f);
        look.Skin = look.Skin.Mix(Tanned.Deep(0.12f), 0.55f);
        look.Marks = Mark.耳环 | Mark.纹面 | Mark.披发;
    }

    static void Lady(Look look, Chance chance)
    {
        Wear(look, chance, Tender, [Hat.高髻, Hat.堕马髻, Hat.双环髻, Hat.垂髻], [Beard.无须], [Dress.襦裙], [Prop.团扇, Prop.拱手, Prop.花枝]);
        look.Marks |= Mark.耳环 | chance.Pick(Mark.无痕, Mark.无痕, Mark.无痕, Mark.刘海);
    }

    static void Heroine(Look look, Chance chance)
    {
        Wear(look, chance, Bold, [Hat.马尾], [Beard.无须], [Dress.鱼鳞甲, Dress.战袍], [Prop.佩剑, Prop.长枪]);
        Harden(look, 0.5f);
        look.Marks |= Mark.披风;
    }
}
