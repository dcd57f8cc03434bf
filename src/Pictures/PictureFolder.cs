namespace Fenggu.Pictures;

/// <summary>A folder whose pictures have nothing but a name: "Texture/Item/玉璧".</summary>
public sealed record PictureFolder(string Name)
{
    /// <summary>Items, materials and books.</summary>
    public static readonly PictureFolder Items = new("Item");

    /// <summary>Troops, and the resources of a household.</summary>
    public static readonly PictureFolder Icons = new("Icons");

    /// <summary>The five ratings and their sub-abilities.</summary>
    public static readonly PictureFolder Abilities = new("Ability");

    /// <summary>The ratings and sub-abilities again, on coins that are thrown, and 失败 (failure).</summary>
    public static readonly PictureFolder Coins = new("Mission");

    /// <summary>What marks a point on the map, stands for it in a list, or offers a duty in a city.</summary>
    public static readonly PictureFolder MapPoints = new("MapPoint");

    public static readonly PictureFolder Buildings = new("Building");
    public static readonly PictureFolder Policies = new("Policy");
    public static readonly PictureFolder Formations = new("Formation");

    /// <summary>官阶: the seals of the officers, "九品" to "一品".</summary>
    public static readonly PictureFolder Grades = new("Grade");

    public static readonly PictureFolder Courses = new("Study");

    /// <summary>The ways to raise a child.</summary>
    public static readonly PictureFolder Upbringings = new("Plan");

    public static readonly PictureFolder Family = new("Family");
    public static readonly PictureFolder Marks = new("Mark");

    public string PathOf(string name) => $"Texture/{Name}/{name}";
}
