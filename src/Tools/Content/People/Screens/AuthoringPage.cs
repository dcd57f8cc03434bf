namespace Fenggu.Tools;

/// <summary>Walks an author through the persons whom none of the three authoring screens has saved yet, with a proposal for each.</summary>
abstract class AuthoringPage : Page
{
    readonly SettledPersons settled;
    readonly PortraitFrame portrait = new(96);

    protected AuthoringPage(string title, SettledPersons settled)
    {
        Title = title;
        this.settled = settled;
        Header.Add(hasave, namelable, portrait);
        Buttons.Add(("保存", Save), ("重新随机", ProposeAgain), ("下一个", Next));
    }

    public Text namelable { get; } = new("", Theme.Large) { Wrap = false };

    /// <summary>Shown once everything has been written.</summary>
    public Chip hasave { get; } = new("已保存", Theme.Jade) { Active = false };

    public M_G_WuJiang? _currentWuJiang { get; private set; }

    protected static List<M_G_WuJiang> Unsaved => M_G_WuJiang.FindEntities(person => !person.f_hsasave);

    /// <summary>Shows the first unsaved person, so the same one again unless he was saved. With none left nothing changes.</summary>
    public void Next()
    {
        if (Unsaved is not [var person, ..]) return;
        _currentWuJiang = person;
        hasave.Active = false;
        portrait.Path = new PortraitPicture(PortraitView.Head, new(person.f_touxiang)).Path;
        if (AbilitiesOf(person) is not { } abilities) return;
        Show(person, abilities);
        Propose(person, abilities);
    }

    public void Save()
    {
        if (_currentWuJiang is not { } person || AbilitiesOf(person) is not { } abilities) return;
        hasave.Active = false;
        if (!Write(person, abilities)) return;
        person.f_hsasave = true;
        settled.Store(person, abilities);
        hasave.Active = true;
    }

    protected override void OnStart()
    {
        base.OnStart();
        Next();
    }

    protected void ProposeAgain()
    {
        if (_currentWuJiang is { Abilities: { } abilities } person) Propose(person, abilities);
    }

    protected abstract void Show(M_G_WuJiang person, M_G_NengLi abilities);

    protected abstract void Propose(M_G_WuJiang person, M_G_NengLi abilities);

    /// <summary>Copies what the screen holds into the tables; false, with nothing written, when it cannot.</summary>
    protected abstract bool Write(M_G_WuJiang person, M_G_NengLi abilities);

    /// <summary>Columns of equal width that take all the room, one for each rating.</summary>
    protected void AddColumns(IEnumerable<Node> columns)
    {
        var row = Body.Add(new HBox(40) { Align = Align.Stretch, Grow = 1 });
        foreach (var column in columns) row.Add(column.Grown());
    }

    static M_G_NengLi? AbilitiesOf(M_G_WuJiang person)
    {
        if (person.Abilities == null) Log.Warning("无能力：" + person.f_name);
        return person.Abilities;
    }
}
