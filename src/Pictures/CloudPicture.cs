namespace Fenggu.Pictures;

/// <summary>A cloud that drifts over a map, a city or a battlefield, in one of three shapes: "Texture/Map/Cloud0" to "2".</summary>
public sealed record CloudPicture(int Shape)
{
    const string Start = "Texture/Map/Cloud";

    public string Path => $"{Start}{Shape}";

    /// <summary>Null for the path of another kind of picture.</summary>
    public static CloudPicture? Read(string path) => int.TryParse(path.After(Start), out var shape) ? new(shape) : null;
}
