namespace Fenggu.Game;

/// <summary>A framed column that can be clicked and chosen. Cards that share a `Group` exclude each other.</summary>
public class Card : Toggle
{
    public Card(Action? chosen = null, float gap = 12)
    {
        Skin = Skins.Card;
        OnSkin = Skins.ChosenCard;
        Padding = 26;
        Changed = isOn =>
        {
            if (isOn) chosen?.Invoke();
        };
        Body = Add(new VBox(gap));
    }

    public VBox Body { get; }
}
