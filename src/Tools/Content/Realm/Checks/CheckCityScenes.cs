namespace Fenggu.Tools;

/// <summary>Every kind of city scene has its facilities, each with room for the people in it.</summary>
sealed class CheckCityScenes : IContentCheck
{
    static readonly string[] Everywhere = ["官邸", "官署", "校场", "酒馆", "城门", "农场", "市集", "工坊", "学舍"];
    static readonly string[] Facilities = [.. Everywhere, "马场", "医馆", "观星台"];
    static readonly Vector2 LastCell = new(63, 29), RoomFrom = new(-2, -1), RoomTo = new(2, 3);

    public void Check(ContentBuild build)
    {
        foreach (var city in M_G_City.All.DistinctBy(city => city.f_citytype))
            foreach (var name in Everywhere.Append(city.SpecialFacility).OfType<string>())
                build.Expect(city, M_G_SheShi.Of(city.f_citytype, name) != null, $"has the scene {city.f_citytype}, which lacks a {name}");
        foreach (var facility in M_G_SheShi.All) Check(build, facility);
    }

    static void Check(ContentBuild build, M_G_SheShi facility)
    {
        if (!Facilities.Contains(facility.f_sheshiname))
            build.Unknown(build.PlaceOf(facility), "sheshiname", facility.f_sheshiname, Facilities);
        build.Expect(facility, M_G_SheShi.Of(facility.f_citytype, facility.f_sheshiname) == facility, "stands twice in its scene");
        build.Expect(facility, facility.f_enterpath.Count > 0, "needs an enterpath");
        Vector2[] cells = [facility.f_zuobiao + RoomFrom, facility.f_zuobiao + RoomTo, .. facility.f_enterpath];
        build.Expect(facility, cells.All(cell => Vector2.Clamp(cell, Vector2.Zero, LastCell) == cell), "reaches out of the scene");
        foreach (var other in M_G_SheShi.By_citytype(facility.f_citytype).Where(other => other.Index < facility.Index))
        {
            var apart = Vector2.Abs(other.f_zuobiao - facility.f_zuobiao);
            var room = RoomTo - RoomFrom;
            build.Expect(facility, apart.X > room.X || apart.Y > room.Y, $"shares its standing room with the {other.f_sheshiname}");
        }
    }
}
