namespace Fenggu.Game;

/// <summary>Lets the player mark one or several of some things and confirm. Subclasses show the things and hand clicks to `Pick`.</summary>
public abstract class ChooserWindow<T> : Window where T : class
{
    readonly List<T> picked = [];
    readonly Text tally = new("", 36, Theme.Faded) { Anchor = Anchor.Left, Wrap = false };
    readonly GameButton confirm;
    Action<IReadOnlyList<T>>? chosen;
    int most = 1;

    protected ChooserWindow(float width, float? height) : base(width, height)
    {
        confirm = Buttons.Add("确定", Confirm);
        Buttons.Add("取消", Back);
        Buttons.Add(tally);
    }

    public override void Refresh()
    {
        confirm.Enabled = picked.Count > 0;
        tally.Value = most > 1 ? $"已选 {picked.Count} / {most}" : "";
    }

    /// <summary>Shows that a thing is picked, or no longer.</summary>
    protected abstract void Mark(T thing, bool isPicked);

    protected void Begin(IEnumerable<T> things, int most, Action<IReadOnlyList<T>> chosen)
    {
        this.most = most;
        this.chosen = chosen;
        picked.Clear();
        foreach (var thing in things) Mark(thing, false);
    }

    /// <summary>Where one is wanted a click moves the mark; where several are, it sets or lifts one.</summary>
    protected void Pick(T thing)
    {
        if (most == 1) Lift();
        if (picked.Remove(thing)) Mark(thing, false);
        else if (picked.Count == most) GameResult.Say($"最多只能选择{most}个", ResultType.BAD);
        else
        {
            picked.Add(thing);
            Mark(thing, true);
        }
        Refresh();
    }

    protected override void OnDestroy() => Lift();

    void Lift()
    {
        foreach (var thing in picked) Mark(thing, false);
        picked.Clear();
    }

    void Confirm()
    {
        List<T> answer = [.. picked];
        Close();
        chosen?.Invoke(answer);
    }
}
