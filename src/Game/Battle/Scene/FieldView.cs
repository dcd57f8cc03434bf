namespace Fenggu.Game;

/// <summary>The painted field with its armies and walls. It is mirrored where that brings the player's side to the left.</summary>
public sealed partial class FieldView : Stack
{
    readonly FieldBattle battle;
    readonly bool isMirrored;
    readonly Dictionary<Army, ArmyFigures> figures = [];
    readonly Dictionary<Army, CityInfo> walls = [];
    readonly Node effects = new() { IgnoresPointer = true };

    public FieldView(FieldBattle battle)
    {
        this.battle = battle;
        float MeanRow(Func<Army, bool> side) =>
            battle._Armies.Where(side).Select(army => (float)army.Cell.Y).DefaultIfEmpty(4.5f).Average();
        isMirrored = MeanRow(army => army.armyType is ArmyType.自军 or ArmyType.友军) > MeanRow(army => army.armyType == ArmyType.敌军);
        Background = Theme.Paper;
        Markers = new(this);
        Cells = [.. BattleCell.All.Select(cell => new CellButton(cell).At(CentreOf(cell), Anchor.Center))];
        Node ranks = new() { IgnoresPointer = true }, plates = new() { IgnoresPointer = true };
        foreach (var army in battle._Armies.OrderBy(army => army.Cell.X))
        {
            if (army.IsWall) walls[army] = plates.Add(new CityInfo(army));
            else
            {
                figures[army] = ranks.Add(new ArmyFigures(army, this));
                plates.Add(figures[army].Info);
            }
        }
        var ground = PictureOf(Option.I.f_jijie, battle.Grid.groundType);
        Add(new Picture(ground.Path) { Fit = Fit.Stretch, FlipX = isMirrored }, new BattleSky());
        Add(Markers, new Node { Cells }, ranks, plates, Markers.Seals, effects);
        Watch(PlaceWallPlates);
    }

    public CellMarkers Markers { get; }

    public List<CellButton> Cells { get; }

    public ArmyFigures this[Army army] => figures[army];

    public static string GetMapPng(JiJie jiJie, BattleGroundType battleGroundType) => PictureOf(jiJie, battleGroundType).Name;

    public Vector2 CentreOf(BattleCell cell) => FieldLayout.CentreOf(new(cell.X, isMirrored ? BattleCell.Rows - 1 - cell.Y : cell.Y));

    public BattleCell? CellAt(Vector2 onCanvas) => Cells.Find(button => button.Bounds.Contains(onCanvas))?.Cell;

    public bool IsWater(BattleCell cell) => battle.Grid[cell].f_tile_type == BattleGroundTileType.水;

    /// <summary>Lights the armies that can still act, and puts the nearer ones in front.</summary>
    public void ShowReadiness()
    {
        foreach (var (army, block) in figures.OrderBy(pair => pair.Key.Cell.X))
        {
            block.BringToFront();
            block.CanAction(!army.ActionFinished);
        }
    }

    /// <summary>Catches up with all that the rules have done unseen.</summary>
    public void ShowAsItStands()
    {
        foreach (var (army, block) in figures) block.StandOn(army.Cell);
        foreach (var army in battle._Armies) UpdateInfo(army);
    }

    static BattleGroundPicture PictureOf(JiJie season, BattleGroundType ground) => new($"{season}", (int)ground + 1);

    /// <summary>Beneath the garrison's plate, and beside the banner of whoever stands before the wall.</summary>
    void PlaceWallPlates()
    {
        foreach (var (wall, plate) in walls)
        {
            BattleCell before = new(wall.Cell.X + 1, wall.Cell.Y);
            var facesLeft = figures.Any(pair => pair.Key.IsAlive && pair.Key.Cell == before && pair.Value.FacesLeft);
            plate.At(CentreOf(wall.Cell) + new Vector2(facesLeft ? -38 : 38, 118), Anchor.Center);
        }
    }

    void UpdateInfo(Army army)
    {
        if (army.IsWall) walls[army].updateInfo();
        else figures[army].UpdateInfo();
    }
}

/// <summary>A cell as something to click. It shows only under the pointer.</summary>
public sealed class CellButton : Button
{
    public CellButton(BattleCell cell)
    {
        Cell = cell;
        AccessibleName = $"B_{cell.X}_{cell.Y}";
        Silent = true;
        Skin = new(default(Surface), new Surface(Color.White.WithAlpha(0.12f), 26, Color.White.WithAlpha(0.6f), 3));
        this.Sized(FieldLayout.CellSize.X, FieldLayout.CellSize.Y);
    }

    public BattleCell Cell { get; }
}
