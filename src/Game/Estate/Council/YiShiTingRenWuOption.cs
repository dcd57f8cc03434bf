namespace Fenggu.Game;

/// <summary>One task of the retainers: what it brings, how many it takes, and what can be done about it now.</summary>
public sealed class YiShiTingRenWuOption : HBox
{
    static readonly int[] Steps = [-10, -1, 1, 10];
    readonly M_S_MenKeRenWu task;
    readonly YiShiTingIIPage page;

    public YiShiTingRenWuOption(M_S_MenKeRenWu task, YiShiTingIIPage page) : base(gap: 22)
    {
        this.task = task;
        this.page = page;
        Background = task.f_issend ? Art.ChosenCard : Art.Card;
        Padding = (28, 0);
        Height = 294;
        var icon = new ItemIcon(160).Show(task.f_cailiao?.IconSprite() ?? PictureFolder.Items.PathOf("资金"), task.f_rare);
        var name = new Text(task.f_showname, 46, task.f_rare.NameColor()) { Face = FontFace.Brush, Wrap = false };
        var reward = new Text($"{task.f_cailiao?.f_showname ?? "资金"} <color=#007428>+{task.f_rewardqty}</color>", 38);
        Add(icon, new VBox(14) { new HBox { name, new Spacer(), State() }, reward, Controls() }.Grown());
    }

    public void PaiQian()
    {
        if (Retainers.Send(task)) page.Settle();
    }

    public void QuXiao()
    {
        task.f_issend = false;
        page.Settle();
    }

    public void LingQu() => page.LingQuReward(task);

    public void ChangeQty(int value)
    {
        if (Retainers.Idle < value) return;
        Retainers.Employ(task, task.f_renshu_qty + value);
        page.Settle();
    }

    Node State() =>
        task.f_isfinish ? new Chip("已办妥", Theme.Jade)
        : task.f_issend ? new Chip("岁末归来", Theme.Azure)
        : new Text(task.f_isrenwu ? $"{task.f_rare}" : $"每人{task.f_eachqty}", Theme.Small, Theme.Faded) { Wrap = false };

    HBox Controls()
    {
        if (task is { f_isrenwu: false, f_isfinish: false }) return Stepper();
        var hands = new Text($"门客数：<color=#000000><size=44>{task.f_renshu_qty}</size></color>", 36, Theme.Faded);
        var button = task.f_isfinish ? GameButton.Small("领取", LingQu, Skins.Dark)
            : task.f_issend ? GameButton.Small("取消", QuXiao)
            : GameButton.Small("派遣", PaiQian, Skins.Dark);
        return new() { hands.Grown(), button };
    }

    HBox Stepper()
    {
        var steps = Array.ConvertAll(Steps, step => GameButton.Small($"{step:+0;-0}", () => ChangeQty(step))
            .With(button => button.Enabled = step < 0 ? task.f_renshu_qty > 0 : step <= Retainers.Idle
                && task.f_renshu_qty < task.f_maxrenshu));
        var count = new Text($"{task.f_renshu_qty} / {task.f_maxrenshu}", 38) { Align = Align.Center, Wrap = false, Grow = 1 };
        return new(8) { steps[0], steps[1], count, steps[2], steps[3] };
    }
}
