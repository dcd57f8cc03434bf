namespace Fenggu.Game;

/// <summary>The name of the city the player is in; it leads to the city's page.</summary>
public sealed class CityNameLabel : Button
{
    readonly TitlePlate plate = new() { MinWidth = 400 };

    public CityNameLabel() : base(CityManager.ShowDetail)
    {
        Add(plate);
        HoverChanged = isOver => Scale = isOver ? 1.04f : 1;
    }

    public string Value { get => plate.Value; set => plate.Value = value; }
}
