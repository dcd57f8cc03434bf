namespace Fenggu.Game;

/// <summary>The marks on the cells that the player chooses from. Nothing else shows the grid.</summary>
public sealed class CellMarkers(FieldView view) : Node
{
    const float RingDelay = 0.05f, SealSize = 88;

    // As a pigment, cyan would be lost in a river: it is deepened.
    static readonly Color Deploy = Color.Lerp(Pigment.Deep(Color.Bytes(6, 215, 255)), Theme.Azure, 0.6f);
    static readonly Color Strike = BattleArea.GetColor(isMoveArea: false);

    /// <summary>What must stand above the armies, which hide most of a mark.</summary>
    public Node Seals { get; } = new() { IgnoresPointer = true };

    public void Clear()
    {
        DestroyChildren();
        Seals.DestroyChildren();
    }

    public void ShowBuShuArea(IEnumerable<BattleCell> cells)
    {
        foreach (var cell in cells) Mark(cell).Wash(Deploy, 0.26f);
    }

    /// <summary>The marks spread in rings from the army. A red lozenge tells that somebody can be struck from there.</summary>
    public void ShowMoveArea(BattleCell start, IEnumerable<BattleCell> cells, Func<BattleCell, bool> hasTarget)
    {
        foreach (var cell in cells)
        {
            var mark = Mark(cell).ShowArea(isMoveArea: true);
            mark.Background = mark.Background with { Edge = Theme.Ochre };
            if (hasTarget(cell)) mark.Add(new Picture(Art.Diamond, 40, 40) { Tint = Strike, Anchor = Anchor.Center });
            mark.Appear().Delayed((start.GetDistance(cell) - 1) * RingDelay);
        }
    }

    public void ShowSelectArea(BattleCell cell) => Mark(cell).Wash(Color.White, 0.3f);

    /// <summary>In place of all marks: the army's cell, the ring within its range, and the targets in it.</summary>
    public void ShowAttackArea(BattleCell from, List<BattleCell> targets)
    {
        Clear();
        foreach (var cell in BattleCell.All.Where(cell => from.GetDistance(cell) is 1 or 2))
            if (targets.Contains(cell)) ShowTarget(cell, isAdjacent: from.GetDistance(cell) == 1);
            else Mark(cell).Wash(Strike.WithAlpha(0.35f), 0.1f);
        ShowSelfArea(from);
    }

    void ShowTarget(BattleCell cell, bool isAdjacent)
    {
        Mark(cell).ShowArea(isMoveArea: false).Pulse();
        var word = new Text(isAdjacent ? "攻" : "射", 60, Theme.Vermilion) { Face = FontFace.Brush, Wrap = false, Anchor = Anchor.Center };
        var disc = new Stack { Background = new Surface(Theme.Cream, SealSize / 2, Theme.Gold, 5), Children = { word } };
        Seals.Add(disc.Sized(SealSize, SealSize).At(view.CentreOf(cell), Anchor.Center));
    }

    void ShowSelfArea(BattleCell cell) => Mark(cell).ShowArea(isMoveArea: true).Pulse();

    BattleArea Mark(BattleCell cell) => Add(new BattleArea().At(view.CentreOf(cell), Anchor.Center));
}

/// <summary>The mark on one cell: a wash of colour within an edge.</summary>
sealed class BattleArea : Box
{
    const float Gap = 14, Growth = 0.1f;

    // As a pigment, yellow would be lost on autumn grass: it is thinned.
    static readonly Color Move = Color.Lerp(Color.Bytes(255, 246, 130), Color.White, 0.55f), Strike = Color.Bytes(241, 66, 2);

    public BattleArea() : base(Color.Clear, 26) => this.Sized(FieldLayout.CellSize.X - Gap, FieldLayout.CellSize.Y - Gap);

    public static Color GetColor(bool isMoveArea) => isMoveArea ? Move : Strike;

    /// <summary>As a cell to move to, or else as one to strike.</summary>
    public BattleArea ShowArea(bool isMoveArea) => Wash(GetColor(isMoveArea), isMoveArea ? 0.42f : 0.55f);

    public BattleArea Wash(Color color, float strength)
    {
        Background = Background with { Fill = color.WithAlpha(strength), Edge = color, EdgeWidth = 4 };
        return this;
    }

    public Tween Appear()
    {
        Scale = 0;
        return ScaleTo(1, Growth);
    }

    public void Pulse() => Appear().Then(() => ScaleTo(1.08f, 0.75f).Eased(Ease.InOut).Looped(yoyo: true));
}
