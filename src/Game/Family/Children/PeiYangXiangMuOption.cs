namespace Fenggu.Game;

/// <summary>A plan's card. It pops up in its turn, and can't be taken before it stands.</summary>
public sealed class PeiYangXiangMuOption : Button
{
    const float PopSeconds = 0.15f;

    readonly int index;
    bool canSelect;

    public PeiYangXiangMuOption(int index, PeiYangType type, string param, Action chosen)
    {
        var host = type == PeiYangType.拜访 ? M_S_WuJiang.GetEntity(param) : null;
        var (text, promise) = Words(type, host?.FullName() ?? M_G_Attribute.GetEntity(param)?.f_showname);
        this.index = index;
        Skin = Skins.Card;
        Padding = 36;
        Scale = 0;
        Shortcut = Key.Digit1 + index;
        Clicked = () =>
        {
            if (canSelect) chosen();
        };
        Node icon = host != null
            ? new PortraitFrame(280, path: host.TouXiang())
            : new Picture(PictureFolder.Upbringings.PathOf($"{type}"), 280, 280);
        Add(new VBox(16)
        {
            icon.Aligned(Align.Center),
            new Text(text, 52) { Align = Align.Center, Wrap = false, ShrinkToFit = true },
            new Divider(),
            new Text(promise, Theme.Small, Theme.Faded) { Align = Align.Center, MinHeight = 110 },
        });
    }

    protected override void OnStart() =>
        Sequence(() => ScaleTo(1.05f, PopSeconds).Delayed(index * PopSeconds), () => ScaleTo(1, 0.02f)).Then(() => canSelect = true);

    static (string Text, string Promise) Words(PeiYangType type, string? subject) => type switch
    {
        PeiYangType.钻研 => ($"钻研{subject?.Colored(Ink.Bad)}", $"专攻一门，只长{subject}的\n能力与技能。"),
        PeiYangType.名师 => ("名师指导", "延师授业，\n五项主能力各有长进。"),
        PeiYangType.游历 => ("游历四方", "行万里路，\n五种专长大有长进。"),
        PeiYangType.拜访 => ($"拜访{subject?.Colored(Ink.Bad)}", "登门求教，\n学其所长，习其技能。"),
        _ => ("自由发展", "顺其天性，能力、技能、\n阵形皆可能有所得。"),
    };
}
