namespace Fenggu.Graphics.Townscape;

/// <summary>A piece of ground in plan: east and north in cells.</summary>
readonly record struct Plot(float West, float South, float East, float North)
{
    public float Width => East - West;

    public float Depth => North - South;

    public float Middle => (West + East) / 2;

    public Plot Grown(float by) => new(West - by, South - by, East + by, North + by);

    public Plot Moved(float east, float north) => new(West + east, South + north, East + east, North + north);
}
