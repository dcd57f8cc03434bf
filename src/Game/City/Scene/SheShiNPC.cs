namespace Fenggu.Game;

/// <summary>A person who stands in a facility, with his name on a tablet beside him. The figure leaves when he does.</summary>
public sealed class SheShiNPC : Button
{
    const string WantedKeeper = "通缉";

    readonly Picture halo = new(Signs.Halo, 130, 220) { Fit = Fit.Stretch, Active = false, Anchor = Anchor.Center };
    readonly Picture figure = new(null, Walker.FigureWidth, Walker.FigureHeight) { Anchor = Anchor.Bottom };
    readonly Stack tablet = new() { Padding = (7, 10) };
    readonly Text nameLabel = new("", 38, Color.White) { Vertical = true, Wrap = false, LineSpacing = 1.1f };
    readonly Seal jiaoBiao = new("缉", 60) { Anchor = Anchor.BottomLeft, Position = new(10, -30), Active = false };
    M_S_WuJiang? _wuJiang;
    string _SuoZai = "";

    public SheShiNPC()
    {
        Width = 200;
        Height = 216;
        Clicked = onClick;
        HoverChanged = isOver => halo.Active = isOver;
        tablet.Add(nameLabel);
        Add(halo, figure, tablet, jiaoBiao);
    }

    public static Color TextColor(WuJiang_Rare rare) => ((Rare)rare).LightColor();

    public static string ColoredName(M_S_WuJiang person) =>
        person.f_npctype == NPCType.武将 ? person.FullName().Colored(TextColor(person.f_rare)) : person.FullName();

    /// <param name="offset">From the facility's cell: those on the right look to the left.</param>
    public void init(M_S_WuJiang person, Vector2 offset)
    {
        var isTownsman = person.f_npctype == NPCType.NPC;
        _wuJiang = person;
        _SuoZai = person.f_suozai;
        AccessibleName = person.FullName();
        figure.Path = person.QuanShen(facesLeft: offset.X > 0);
        nameLabel.Value = ColoredName(person);
        tablet.Background = isTownsman ? Signs.TownTablet : Signs.CourtTablet;
        tablet.Anchored(Anchor.TopRight, 12, 0);
        jiaoBiao.Active = isTownsman && person.f_zhiye == WantedKeeper;
        if (isTownsman) GameTutor.RegisterListener(person.f_zhiye, this);
        Watch(FollowPerson);
    }

    public void onClick() => Meetings.Address(_wuJiang!);

    void FollowPerson()
    {
        if (_wuJiang is not { IsDeleted: false, f_isdengchang: true } || _wuJiang.f_suozai != _SuoZai) Destroy();
    }
}
