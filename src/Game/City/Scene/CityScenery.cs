namespace Fenggu.Game;

/// <summary>The painting of a city, seen whole or close to one facility, with the people who stand there.</summary>
public sealed class CityScenery : Camera
{
    const int Columns = 64, Rows = 30;

    /// <summary>The side of a cell in canvas units, inside a facility and from above.</summary>
    const float Cell = 112, FarCell = Stage.Width / Columns;

    const float GlideSeconds = 0.2f, WalkSeconds = 0.6f;

    /// <summary>The view rests this many cells above a facility's own, so that it holds both the yard and the roof.</summary>
    static readonly Vector2 Gaze = new(0, 2.7f);

    static readonly Rect Whole = new(0, 0, Columns * Cell, Rows * Cell);

    /// <summary>Of the painting, in canvas units, while the whole city is seen.</summary>
    public static readonly Vector2 SizeFromAbove = Whole.Size * FarCell / Cell;

    readonly Picture cityImage = new(null, Whole.Width, Whole.Height) { Fit = Fit.Stretch };
    readonly Node charNode = new();
    Walker? zhujue;

    public CityScenery()
    {
        Limits = Whole;
        Add(cityImage, charNode);
    }

    /// <summary>In the season that is, under its owner's banners.</summary>
    public static string PictureOf(M_G_City city)
    {
        var owner = M_S_City.GetEntity(city.f_name)?.GetShiLi();
        return new CityPicture($"{Option.I.f_jijie}", city.f_name)
        {
            Banner = owner == null ? null : (owner.Pigment(), owner.Mark()),
        }.Path;
    }

    /// <summary>Where a cell lies in the view while the whole city is seen.</summary>
    public static Vector2 FromAbove(Vector2 cell) => CenterOf(cell) * FarCell / Cell;

    /// <summary>The view stops at the end of the painting, so such a facility is seen to the right of the middle.</summary>
    public static bool IsAtRightEdge(M_G_SheShi facility) => CenterOf(facility.f_zuobiao).X > Whole.Right - Stage.Width / 2;

    public void Paint(M_G_City? city) => cityImage.Path = city == null ? null : PictureOf(city);

    /// <summary>Shows a facility, or with none the whole city, at once.</summary>
    public void LookAt(M_G_SheShi? facility)
    {
        StopTweens();
        (Center, Zoom) = ViewOf(facility);
    }

    public void GlideTo(M_G_SheShi? facility, Action then)
    {
        StopTweens();
        var fromCenter = Center;
        var fromZoom = Zoom;
        var (toCenter, toZoom) = ViewOf(facility);
        // The width in view changes at the pace of the centre, so that every point of the painting moves on a straight line.
        float ZoomAt(float part) => part == 1 ? toZoom : 1 / float.Lerp(1 / fromZoom, 1 / toZoom, part);
        Animate(GlideSeconds, part =>
        {
            Center = Vector2.Lerp(fromCenter, toCenter, part);
            Zoom = ZoomAt(part);
        }).Then(then);
    }

    public void Populate(M_G_SheShi facility, List<M_S_WuJiang> persons, Vector2 playersCell)
    {
        Clear();
        foreach (var (index, person) in persons.Take(Gathering.MostShown).Index())
        {
            var offset = Gathering.GetNPCPos(index, persons.Count);
            charNode.Add(new SheShiNPC().At(CenterOf(facility.f_zuobiao + offset), Anchor.Center)).init(person, offset);
        }
        zhujue = charNode.Add(new Walker().At(CenterOf(playersCell), Anchor.Center));
    }

    public void Walk(IEnumerable<Vector2> cells) => zhujue?.Walk([.. cells.Skip(1).Select(CenterOf)], WalkSeconds);

    public void Clear()
    {
        charNode.DestroyChildren();
        zhujue = null;
    }

    static Vector2 CenterOf(Vector2 cell) => new Vector2((int)cell.X + 0.5f, Rows - (int)cell.Y - 0.5f) * Cell;

    static (Vector2 Center, float Zoom) ViewOf(M_G_SheShi? facility) =>
        facility == null ? (Whole.Center, FarCell / Cell) : (CenterOf(facility.f_zuobiao) - Gaze * Cell, 1);
}
