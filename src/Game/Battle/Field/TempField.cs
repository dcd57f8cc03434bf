namespace Fenggu.Game;

/// <summary>Puts armies on a map point for one battle, and takes them off again.</summary>
public sealed class TempField
{
    public const int ActionPoints = 8;

    /// <summary>Makes a marker that stands already a battlefield of this ground.</summary>
    public TempField(M_S_MapPoint point, BattleGroundType ground)
    {
        Point = point;
        point.f_param = [$"{ground}"];
    }

    public M_S_MapPoint Point { get; }

    /// <summary>A new, hidden point off the map. A battle on a 历史事件 point starts at once, any other with deployment.</summary>
    public static TempField Open(string showName, BattleGroundType ground, MapPointType type = MapPointType.战场)
    {
        var point = M_S_MapPoint.NewEntity();
        point.f_name = ID.create();
        point.f_showname = showName;
        point.f_type = type;
        point.f_pos = new Vector2(-999, -999);
        point.f_ishide = true;
        return new(point, ground);
    }

    /// <summary>Deletes the army rows with the units made up for them. Generals keep their own units.</summary>
    public static void Clear(M_S_MapPoint point)
    {
        foreach (var row in M_S_Army.By_zhanchang(point))
        {
            foreach (var unit in row.f_buqus.FindAll(unit => unit.f_istemp)) unit.Delete();
            row.Delete();
        }
    }

    /// <summary>Clears the field and deletes its point.</summary>
    public static void Remove(M_S_MapPoint point)
    {
        Clear(point);
        point.Delete();
    }

    /// <summary>An army of one unit that is made up for this battle.</summary>
    public M_S_Army AddArmy(
        ArmyType side, bool isAttacker, M_S_WuJiang leader, ZhenXing formation, M_G_BingZhong troops, int soldiers, (int X, int Y) cell,
        int morale = 100)
    {
        var unit = M_S_BuQu.Create(leader, troops, soldiers);
        unit.f_wujiang = null;
        unit.f_istemp = true;
        return Led(NewRow(leader.FullName(), side, isAttacker, cell), leader, formation, [unit], morale);
    }

    /// <summary>An attacking army of the player's: a general with his own units and his own morale.</summary>
    public M_S_Army AddRetinue(M_S_WuJiang leader, ZhenXing formation, (int X, int Y) cell) =>
        Led(NewRow(leader.FullName(), ArmyType.自军, true, cell), leader, formation, leader.GetBuQus(), leader.f_shiqi);

    /// <param name="name">"主城" or "支城".</param>
    public M_S_Army AddWall(string name, int durability, (int X, int Y) cell)
    {
        var row = NewRow(name, ArmyType.城, isAttacker: false, cell);
        row.f_binngli = durability;
        return row;
    }

    static M_S_Army Led(M_S_Army row, M_S_WuJiang leader, ZhenXing formation, List<M_S_BuQu> units, int morale)
    {
        row.f_wujiang1 = leader;
        row.f_zhenxing = formation;
        row.f_buqus = units;
        row.f_binngli = units.GetTotalBingLi();
        row.f_shiqi = morale;
        row.f_xingdongli = ActionPoints;
        return row;
    }

    M_S_Army NewRow(string name, ArmyType side, bool isAttacker, (int X, int Y) cell)
    {
        var row = M_S_Army.NewEntity();
        row.f_name = ID.create();
        row.f_zhanchang = Point;
        row.f_showname = name;
        row.f_armytype = side;
        row.f_isattacker = isAttacker;
        (row.f_x, row.f_y) = cell;
        return row;
    }
}
