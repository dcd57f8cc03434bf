namespace Fenggu.Game;

/// <summary>One side of a siege at a glance: who leads it, for whom, from where, and with how many.</summary>
public sealed class SideSummary : HBox
{
    /// <param name="walls">The durability behind which it stands; none for the attackers.</param>
    public SideSummary(M_S_WuJiang? leader, M_S_ShiLi? faction, M_S_City? city, int soldiers, int morale, int? walls) : base(28)
    {
        var name = leader != null && (faction != null || city == null) ? leader.FullName() + "军" : city?.ShowName() + "守军";
        var portrait = (leader ?? M_S_WuJiang.GetEntity(M_S_WuJiang.StandIn))?.TouXiang(facesLeft: walls != null);
        var figures = new Grid(2, 8)
        {
            new Field("势力", faction?.ShowName() ?? "—"), new Field("据点", city?.ShowName() ?? "—"),
            new Field("兵力", soldiers), new Field("士气", morale),
        };
        if (walls != null) figures.Add(new Field("耐久", walls));
        Align = Align.Start;
        Add(
            new PortraitFrame(220, 256, portrait),
            new VBox(4) { new Text(name, 56) { Face = FontFace.Brush, Wrap = false }, figures }.Grown());
    }
}
