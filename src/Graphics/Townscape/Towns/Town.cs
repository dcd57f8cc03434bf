namespace Fenggu.Graphics.Townscape;

/// <summary>A walled town: two bands of wards and facilities, a street before each, an avenue from the gate, and the land around.</summary>
abstract class Town
{
    /// <summary>The south and north walls, and the south edges of the two bands, in rows of the scene.</summary>
    public const float SouthWall = 7, NorthWall = 26.5f, LowerBand = 10.1f, UpperBand = 19.1f;

    const float AvenueHalf = 1.5f;

    /// <summary>Who enters a facility of the upper band stops here, in the street: no tree before it may reach his feet.</summary>
    const float Footway = UpperBand - 0.85f;

    readonly Diorama diorama;
    readonly List<Facility> facilities;

    protected Town(Diorama diorama, TownFace face, float west, float east)
    {
        var facilities = Facility.Of(face.Plan);
        Face = face;
        this.diorama = diorama;
        Walls = new(west, SouthWall, east, NorthWall);
        this.facilities = facilities.FindAll(facility => facility.Name != Facility.Gate);
        Gate = facilities.First(facility => facility.Name == Facility.Gate).Cell.X + 0.5f;
        var places = this.facilities.Select(facility => facility.SiteIn(diorama).Place);
        Taken = [.. places.Select(place => Facility.Grounds.Moved(place.X, place.Y))];
        Taken.Add(new(Gate - AvenueHalf, SouthWall, Gate + AvenueHalf, UpperBand));
        diorama.Headroom = place =>
            place.X > west && place.X < east && place.Y is > LowerBand and < Footway - 0.8f ? Footway - place.Y : float.PositiveInfinity;
    }

    protected Site Land => diorama.Origin;

    protected Plot Walls { get; }

    /// <summary>How far east the gate stands.</summary>
    protected float Gate { get; }

    /// <summary>Ground that the wards must leave free.</summary>
    protected List<Plot> Taken { get; }

    protected TownFace Face { get; }

    protected bool IsOnRiver => Face.Water != Waterside.Moat;

    /// <summary>The middle of the front of its landmark.</summary>
    protected abstract Site LandmarkSite { get; }

    public void Paint(SKSize size)
    {
        Countryside.Meadow(Land, size);
        Horizons.Paint(Land, size, Face.Backdrop);
        PaintStreets();
        Taken.Add(Landmarks.Premises.Moved(LandmarkSite.Place.X, LandmarkSite.Place.Y));
        PaintLand();
        Landmarks.Raise(LandmarkSite, Face.Landmark);
        foreach (var facility in facilities) facility.Paint(diorama);
        foreach (var south in new[] { LowerBand, UpperBand })
            Wards.Fill(Land, new(Walls.West + 0.5f, south, Walls.East - 0.5f, south + Facility.Grounds.Depth), Taken);
        Land.TownWall(Walls, Gate, storeys: (int)Face.Size);
        PaintForecourt(Land.At(Gate, SouthWall));
        PaintTraffic();
        PaintWeeds();
        diorama.PaintStanding();
        Landmarks.Inscribe(LandmarkSite.At(-2.5f, 0, 4.4f), Face.Inscription);
        Skies.Birds(Land, size);
        Skies.Weather(Land, size);
    }

    /// <summary>Its waters, roads, fields and hills.</summary>
    protected abstract void PaintLand();

    /// <summary>The course of a moat along the south wall, which swings out around the forecourt of the gate.</summary>
    protected (float, float)[] MoatBetween(float west, float east) =>
    [
        (west, 4.9f), (Gate - 9, 4.8f), (Gate - 4.5f, 3.2f), (Gate - 1, 1.6f),
        (Gate + 4.5f, 1.6f), (Gate + 8, 4), (Gate + 12, 4.8f), (east, 4.9f),
    ];

    /// <summary>The town's bank of a river, from west to east, around the forecourt of the gate.</summary>
    protected (float, float)[] NearBank(float west, float east) =>
    [
        (west, 5.2f), (Gate - 15, 4.9f), (Gate - 8, 5.1f), (Gate - 3.6f, 3.3f), (Gate - 1, 2.3f), (Gate + 4.5f, 2.3f), (Gate + 7.5f, 4.2f),
        (Gate + 12, 5.1f), (east - 4, 5), (east, 5.1f),
    ];

    /// <summary>The other bank, from east to west: only the spit that the bridge lands on is in the picture.</summary>
    protected (float, float)[] FarBank => [(Gate + 12, -1), (Gate + 5.5f, 0.5f), (Gate, 0.6f), (Gate - 5, -0.8f), (Gate - 15, -1.5f)];

    protected void Upland(float east, float north, float height) => Land.At(east, north).Upland(height, Face.Backdrop);

    /// <summary>Water outside the walls, with wild banks.</summary>
    protected void Flood(params Vector2[][] waters)
    {
        Land.Water(waters);
        Land.Banks(waters[0], spot => MathF.Abs(spot.Place.X - Gate - 2) > 3 && spot.Place.Y < UpperBand);
    }

    /// <summary>Trees along a bank or a road.</summary>
    protected void Row(float west, float east, float north, TreeKind? kind, float pitch = 2)
    {
        foreach (var along in Site.Spread(west, east, pitch))
            Land.At(along + Land.Chance.Within(0.6f), north + Land.Chance.Within(0.15f)).Tree(kind);
    }

    void PaintStreets()
    {
        Land.Earth(Walls, Land.Style.Earth.Pale(0.12f));
        Land.Earth(new(Gate - 3, 2.4f, Gate + 4.2f, SouthWall));
        Land.Track(1.8f, (Gate + 2.6f, -1), (Gate + 2.2f, 1), (Gate + 1.5f, 4));
        Land.Paving(new(Gate - 1, SouthWall, Gate + 1, UpperBand));
        Land.Paving(new(Gate - 1.6f, 2.9f, Gate + 3.2f, SouthWall));
        foreach (var north in new[] { LowerBand - 0.7f, UpperBand - 0.8f })
            Land.Brush.Line(Land.Stream(0.35f, (Walls.West + 1, north), (Walls.East - 1, north)), 0.6f, Land.Style.Earth.Deep(0.18f));
    }

    void PaintForecourt(Site gate)
    {
        gate.At(2.3f, -6.7f).Bridge(2, 2.55f);
        foreach (var side in new[] { -1, 1 })
        {
            var flank = gate.At(0.6f + side * 3.3f, -1.7f);
            if (Face.Size == TownSize.Small) flank.Standard(2.2f);
            else flank.Que(side, Face.Size == TownSize.Great ? 2.8f : 2.1f);
            foreach (var east in new[] { 0.85f, 1.9f }) gate.At(side * east, -0.6f).Soldier();
        }
        gate.At(4.4f, -3).Stall();
        gate.Crowd(new(3.6f, -3.6f, 4.8f, -3.1f), 3);
        if (gate.Season == Season.Spring) gate.At(-7.6f, -1.3f).KiteFlyer();
        gate.At(-4.4f, -2.1f).Cart();
        gate.At(-5, -1.1f).Table(0.7f, Pigments.Silk);
        gate.At(-5, -1.15f).Shelter(1.3f, 0.6f, Roofing.Thatch);
        gate.At(-5.9f, -1.2f).ShopFlag("浆", Pigments.Malachite, 1.4f);
        gate.At(-1.9f, -3.5f).Pedlar();
        gate.At(5.6f, -1.6f).Horse(ridden: true);
        gate.Crowd(new(-2.4f, -3, -1.2f, -1.8f), 4);
    }

    // Scrub and fallen stones at the foot of the south wall.
    void PaintWeeds()
    {
        var berm = Land.At(0, SouthWall - 0.15f);
        foreach (var east in Site.Spread(Walls.West + 1, Walls.East - 1, 0.45f).Where(east => MathF.Abs(east - Gate) > 4))
        {
            var spot = berm.At(east, -berm.Chance.Range(0, 0.25f));
            if (Noise.At(east * 0.7f) > 0.3f) spot.Shrub();
            else if (spot.Chance.OneIn(9)) spot.Boulders(0.2f);
            else if (spot.Chance.OneIn(5)) spot.At(0, -0.9f).Flowers();
        }
    }

    void PaintTraffic()
    {
        Plot[] streets =
        [
            new(Walls.West + 1, LowerBand - 1.1f, Walls.East - 1, LowerBand - 0.2f),
            new(Gate - 1.1f, LowerBand, Gate + 1.1f, UpperBand - 2),
            new(Walls.West + 1, UpperBand - 0.55f, Walls.East - 1, UpperBand - 0.15f),
        ];
        foreach (var street in streets)
        {
            var length = Math.Max(street.Width, street.Depth * 2);
            var count = (int)(length * 0.7f * (int)Face.Size);
            var spots = Enumerable.Range(0, count).Select(_ => Land.Somewhere(street)).Where(spot => spot.IsClear);
            foreach (var (index, spot) in spots.Index())
                if (index % 20 == 5) spot.Cart();
                else if (index % 20 == 15) spot.Horse(ridden: true);
                else spot.Person();
        }
    }
}
