namespace Fenggu.Game;

/// <summary>One line of a raising: a light sweeps over it and leaves the outcome.</summary>
sealed class PeiYangResultOption : Stack
{
    const float Sweep = 540, SecondsApart = 0.2f;
    static readonly Color Good = Color.Bytes(11, 125, 0), Bad = Color.Bytes(171, 72, 72);

    readonly Box lightobj = new Box(Color.White.WithAlpha(0.55f)).Sized(120, 92).Anchored(Anchor.Center, -Sweep, 0);
    readonly Text result = new("", Theme.Large) { Wrap = false };
    readonly PeiYangResult outcome;
    readonly int index;

    public PeiYangResultOption(int index, PeiYangResult outcome)
    {
        this.index = index;
        this.outcome = outcome;
        Height = 92;
        Clip = true;
        Background = index % 2 == 1 ? Theme.Stripe : Color.Clear;
        Add(lightobj, new HBox(20) { new Picture(Emblem(outcome), 68, 68), new Text(outcome.title).Grown(), result }.Padded((16, 0)));
    }

    protected override void OnStart()
    {
        lightobj.MoveTo(new(Sweep, 0), 0.4f).Delayed(index * SecondsApart).Then(lightobj.Destroy);
        After(index * SecondsApart + 0.3f, () => result.Value = outcome.result.Colored(outcome.isGood ? Good : Bad));
    }

    static string Emblem(PeiYangResult outcome) => outcome.type switch
    {
        PeiYangResultType.技能 => M_G_Attribute.Main(M_G_Skill.Require(outcome.param).f_attrtype).IconSprite(),
        PeiYangResultType.阵形 => M_G_ZhenXing.Require(outcome.param).IconSprite(),
        _ => M_G_Attribute.Require(outcome.param).IconSprite(),
    };
}
