namespace Fenggu.Pictures;

/// <summary>How much of the sitter is seen.</summary>
public enum PortraitView { Head, HalfLength, Standing }

/// <summary>
/// A person's portrait: 头像 the head, "Texture/TouXiang/关羽@42"; 半身 half length, "Texture/BanShen/关羽@42@unarmed@left";
/// 全身 on his feet, to stand in a scene, "Texture/QuanShen/关羽@42".
/// </summary>
public sealed record PortraitPicture(PortraitView View, Likeness Sitter)
{
    const string Unarmed = "unarmed", Left = "left";

    static readonly Dictionary<PortraitView, string> Folders = new()
    {
        [PortraitView.Head] = "Texture/TouXiang/",
        [PortraitView.HalfLength] = "Texture/BanShen/",
        [PortraitView.Standing] = "Texture/QuanShen/",
    };

    /// <summary>Before a lord and at a wedding weapons stay outside.</summary>
    public bool IsUnarmed { get; init; }

    /// <summary>He looks to the left. Flipping the picture would close the robe the wrong way.</summary>
    public bool FacesLeft { get; init; }

    public string Path => $"{Folders[View]}{Sitter}" + (IsUnarmed ? "@" + Unarmed : "") + (FacesLeft ? "@" + Left : "");

    /// <summary>Null for the path of another kind of picture.</summary>
    public static PortraitPicture? Read(string path)
    {
        foreach (var (view, folder) in Folders)
            if (path.After(folder) is { } key) return Read(view, key);
        return null;
    }

    static PortraitPicture Read(PortraitView view, string key)
    {
        var words = key.Split('@');
        return new(view, Likeness.Read(key))
        {
            IsUnarmed = words is [_, .., Unarmed] or [_, .., Unarmed, Left],
            FacesLeft = words is [_, .., Left],
        };
    }
}
