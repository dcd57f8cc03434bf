namespace Fenggu.Game;

/// <summary>回合: the banner that sweeps across the field for a second and tells whose turn begins.</summary>
public sealed class HuiHeFlow : Stack
{
    const float Offstage = 1700, Drift = 12;

    readonly Stack band = new Stack().Sized(1700, 360).Anchored(Anchor.Center, 90);
    readonly Text jundui = new("", 140, Theme.Cream) { Face = FontFace.Brush, Wrap = false, LetterSpacing = 20 };
    readonly Text huihe = new("", 60, Theme.Gold) { Wrap = false, LetterSpacing = 8 };

    public HuiHeFlow()
    {
        Active = false;
        IgnoresPointer = true;
        Add(band, jundui, huihe);
    }

    public static string Whose(ArmyType armyType) => armyType switch { ArmyType.敌军 => "敌军行动", ArmyType.友军 => "友军行动", _ => "我军行动" };

    public void ShowHuiHe(ArmyType armyType, int round)
    {
        Active = true;
        band.Background = Art.Tinted(Art.Stroke, armyType.BannerColor());
        jundui.Value = Whose(armyType);
        huihe.Value = $"第{round}回合";
        Sweep(huihe, -1, 78);
        Sweep(jundui, 1, -44).Then(() => Active = false);
    }

    static Job Sweep(Text text, int way, float y)
    {
        text.StopTweens();
        text.Anchored(Anchor.Center, -way * Offstage, y);
        Job To(float x, float seconds) => text.MoveTo(new(way * x, y), seconds);
        return text.Sequence(() => To(-Drift, 0.125f), () => To(Drift, 0.75f), () => To(Offstage, 0.125f));
    }
}
