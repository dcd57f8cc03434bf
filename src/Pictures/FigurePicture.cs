namespace Fenggu.Pictures;

/// <summary>A small figure that rests or gallops to the right: "Texture/Figure/Horse/Rest", "Texture/Figure/Rider/女/0".</summary>
public sealed record FigurePicture
{
    /// <summary>Pale, to be tinted.</summary>
    public static readonly FigurePicture Horse = new("Horse"), Foal = new("Foal");

    readonly string name;

    FigurePicture(string name) => this.name = name;

    public RidingPose Pose { get; init; }

    public string Path => $"Texture/Figure/{name}/{Pose.ToWord()}";

    /// <summary>The player on the map.</summary>
    public static FigurePicture Rider(string sex) => new($"Rider/{sex}");
}
