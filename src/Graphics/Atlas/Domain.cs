namespace Fenggu.Graphics.Atlas;

/// <summary>The land that is nearer to one city than to any other, as far as its arm reaches. It is measured in cells.</summary>
sealed class Domain
{
    const int RoundCorners = 40;
    const float Reach = 14, Step = 0.3f;

    /// <summary>Each corner with the neighbour beyond the side that begins at it; none where the wilds begin.</summary>
    List<(Vector2 Place, Claim? Beyond)> corners;

    public Domain(Claim seat, IEnumerable<Claim> all)
    {
        corners = [.. Enumerable.Range(0, RoundCorners).Select(i => (seat.Place + Reach * Toward(2f * i / RoundCorners), (Claim?)null))];
        foreach (var other in all.Where(other => other.Place != seat.Place)) Cede(seat.Place, other);
    }

    /// <summary>All round it, each as a winding line that ends where the next begins.</summary>
    public IEnumerable<(Vector2[] Line, Claim? Beyond)> Sides => corners.Select((corner, i) =>
    {
        var end = corners[(i + 1) % corners.Count].Place;
        var points = 2 + (int)(Vector2.Distance(corner.Place, end) / Step);
        return (Brush.Trace(points, part => Meander(Vector2.Lerp(corner.Place, end, part))), corner.Beyond);
    });

    static Vector2 Toward(float halfTurns) => new(float.CosPi(halfTurns), float.SinPi(halfTurns));

    static Vector2 Meander(Vector2 place) => place - new Vector2(
        MathF.Sin(place.Y * 0.43f + place.X * 0.17f) * 0.8f + MathF.Sin(place.Y * 1.1f - place.X * 0.5f) * 0.3f,
        MathF.Sin(place.X * 0.39f - place.Y * 0.21f) * 0.8f + MathF.Sin(place.X * 1.2f + place.Y * 0.4f) * 0.3f);

    /// <summary>Cuts off what lies nearer to another city.</summary>
    void Cede(Vector2 seat, Claim other)
    {
        float Past(Vector2 place) => Vector2.Dot(place - (seat + other.Place) / 2, other.Place - seat);
        List<(Vector2, Claim?)> kept = [];
        foreach (var (i, corner) in corners.Index())
        {
            var next = corners[(i + 1) % corners.Count].Place;
            var from = Past(corner.Place);
            var to = Past(next);
            if (from <= 0) kept.Add(corner);
            if (from <= 0 != to <= 0) kept.Add((Vector2.Lerp(corner.Place, next, from / (from - to)), from <= 0 ? other : corner.Beyond));
        }
        corners = kept;
    }
}
