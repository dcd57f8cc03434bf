namespace Fenggu.Game;

/// <summary>A person who stands in a facility. The figure leaves when he does.</summary>
public sealed class SheShiNPC : Button
{
    const string WantedKeeper = "通缉";

    readonly Picture halo = new(CityArt.Halo) { Fit = Fit.Stretch, Active = false };
    readonly Picture stand = new() { Fit = Fit.Stretch };
    readonly Picture portrait = new(null, 152, 152) { Fit = Fit.Cover, Focus = Anchor.Top, Anchor = Anchor.Top, Position = new(0, 10) };
    readonly Text nameLabel = new("", Theme.Small, Color.White)
    {
        Anchor = Anchor.Bottom, Width = 152, Height = 52, Align = Align.Center, VerticalAlign = Align.Center,
        Wrap = false, ShrinkToFit = true,
    };
    readonly Seal jiaoBiao = new("缉", 60) { Anchor = Anchor.TopRight, Position = new(20, -14), Active = false };
    M_S_WuJiang? _wuJiang;
    string _SuoZai = "";

    public SheShiNPC()
    {
        (Width, Height, Clicked) = (172, 214, onClick);
        HoverChanged = isOver => halo.Active = isOver;
        Add(halo, stand, portrait, nameLabel, jiaoBiao);
    }

    public static Color TextColor(WuJiang_Rare rare) => ((Rare)rare).LightColor();

    public static string ColoredName(M_S_WuJiang person) =>
        person.f_npctype == NPCType.武将 ? person.FullName().Colored(TextColor(person.f_rare)) : person.FullName();

    /// <param name="offset">From the facility's cell: those on the right look to the left.</param>
    public void init(M_S_WuJiang person, Vector2 offset)
    {
        var isTownsman = person.f_npctype == NPCType.NPC;
        (_wuJiang, _SuoZai, AccessibleName) = (person, person.f_suozai, person.FullName());
        (portrait.Path, nameLabel.Value) = (offset.X > 0 ? person.TouXiang().TurnedLeft() : person.TouXiang(), ColoredName(person));
        stand.Path = isTownsman ? CityArt.TownStand : CityArt.CourtStand;
        jiaoBiao.Active = isTownsman && person.f_zhiye == WantedKeeper;
        if (isTownsman) Tutorial.Mark(person.f_zhiye, this);
        Watch(FollowPerson);
    }

    public void onClick() => Meetings.Address(_wuJiang!);

    void FollowPerson()
    {
        if (_wuJiang is not { IsDeleted: false, f_isdengchang: true } || _wuJiang.f_suozai != _SuoZai) Destroy();
    }
}
