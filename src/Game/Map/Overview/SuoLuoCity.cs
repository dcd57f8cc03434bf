namespace Fenggu.Game;

/// <summary>缩略城: a city's name on the overview map, on a plate of its owner's colour.</summary>
public class SuoLuoCity : Button
{
    const float Radius = 8;

    public SuoLuoCity()
    {
        Clicked = OnClick;
        Height = 46;
        MinWidth = 52;
        Padding = (7, 0);
        Skin = new(default(Surface), new Surface(Color.White.WithAlpha(0.3f), Radius), new Surface(Color.Black.WithAlpha(0.15f), Radius));
        Label.FontSize = Theme.Small;
        Label.LineSpacing = 1;
        Tint = Theme.Paper;
    }

    public string CityName { get; private set; } = "";

    public SuoLueMap Map { get; private set; } = null!;

    /// <summary>The colour of its plate; paper for a city without owner.</summary>
    public Color Tint
    {
        get;
        set
        {
            field = value;
            Background = new Surface(value, Radius, Theme.Ink.WithAlpha(0.8f));
            Label.Color = value.Lettering();
            Map?.Wash();
        }
    }

    /// <summary>Wears a golden ring.</summary>
    public bool IsChosen { get; set => Repaint(ref field, value); }

    internal Color? WashColor => Tint == Theme.Paper || Tint == Color.White ? null : Tint;

    public virtual void OnClick() => Map.ClickCity(CityName);

    internal void Join(SuoLueMap map, M_G_City city)
    {
        Map = map;
        CityName = city.f_name;
        Caption = city.f_showname;
    }

    /// <summary>Once, when it starts. Override it where the owners are not those of the life being played.</summary>
    protected virtual void ShowOwner()
    {
        if (M_S_City.GetEntity(CityName)?.GetShiLi() is { } owner) Tint = owner.Pigment();
    }

    protected override void OnStart() => ShowOwner();

    protected override void DrawOverChildren(ICanvas canvas)
    {
        if (!IsChosen) return;
        canvas.DrawBox(LocalBounds.Inset(-9), Color.Clear, Radius + 9, Theme.Vermilion, 4);
        canvas.DrawBox(LocalBounds.Inset(-5), Color.Clear, Radius + 5, Theme.Gold, 5);
    }
}
