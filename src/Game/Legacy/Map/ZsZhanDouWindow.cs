namespace Fenggu.Game;

/// <summary>战斗: the preview of a battlefield: both sides, the armies of one, or one army. In play all fields lie off the map.</summary>
[Unopened(typeof(GameMapPoint))]
public sealed class ZsZhanDouWindow : TravelPreview
{
    const float PanelHeight = 640, RowHeight = 110;

    readonly Stack panel = new() { Height = PanelHeight };
    M_S_MapPoint _Point = null!;
    bool listsAttackers;
    Action? stepBack;

    public ZsZhanDouWindow() : base(Narrow) => Body.Add(panel);

    public void init(M_S_MapPoint point, MapPath? path)
    {
        _Point = point;
        Title = point.f_showname;
        JunDuiBack();
        Plan(point, path);
        ShowDaysOf(path);
    }

    public void JunDuiBack() => Show(new Grid(2, 28) { SideCard(isAttacker: true), SideCard(isAttacker: false) }, back: null);

    public void ShowJunDui(bool isAttacker)
    {
        listsAttackers = isAttacker;
        var armies = Armies(isAttacker);
        var list = new ScrollViewContentVertical<ZhanDouBuDuiOption>(RowHeight);
        Show(Headed(SideName(isAttacker), list), JunDuiBack);
        list.init(armies.Count, (index, row) => row.Init(armies[index], ShowArmy));
    }

    public void ShowArmy(M_S_Army army)
    {
        M_S_WuJiang?[] generals = [army.f_wujiang1, army.f_wujiang2, army.f_wujiang3];
        var (troops, morale) = Strength([(army.f_binngli, army.f_shiqi), (army.f_buqu, army.f_buqushiqi)]);
        var formation = M_G_ZhenXing.Of(army.f_zhenxing);
        var present = generals.OfType<M_S_WuJiang>().ToList();
        var skills = formation.f_skills.Select(skill => new SkillSprite().With(chip => chip.init(skill, present)));
        var figures = new Grid(3, 20) { new Field("兵力", troops), new Field("士气", morale), new Field("阵形", formation.f_showname) };
        var details = new VBox(20)
        {
            new Grid(3, 20) { generals.Select(GeneralCard) },
            new Well { figures, new Text(formation.f_desc, Theme.Small) },
            new WrapBox(12) { skills },
        };
        Show(Headed(army.f_showname, details), BuDuiBack);
    }

    public void BuDuiBack() => ShowJunDui(listsAttackers);

    protected override void Back() => (stepBack ?? Close)();

    static string SideName(bool isAttacker) => isAttacker ? "攻城部队" : "守城部队";

    /// <summary>All the men, and their mean morale.</summary>
    static (int Troops, int Morale) Strength(List<(int Men, int Morale)> parts)
    {
        var troops = parts.Sum(part => part.Men);
        return (troops, troops == 0 ? 0 : parts.Sum(part => part.Men * part.Morale) / troops);
    }

    List<M_S_Army> Armies(bool isAttacker) =>
        M_S_Army.By_zhanchang(_Point).FindAll(army => army.f_isattacker == isAttacker && army.f_armytype != ArmyType.城);

    void Show(Node content, Action? back)
    {
        panel.DestroyChildren();
        panel.Add(content);
        stepBack = back;
    }

    Section Headed(string heading, Node content) => new Section(heading) { content }.With(it => it.Head.Add(GameButton.Small("返回", Back)));

    Well SideCard(bool isAttacker)
    {
        var armies = Armies(isAttacker);
        var main = armies.FindLast(army => army.f_iszhujiang);
        var (troops, morale) = Strength(armies.ConvertAll(army => (army.f_binngli, army.f_shiqi)));
        var leader = main?.f_wujiang1;
        var name = leader == null ? new NameLink() : new NameLink(leader.FullName() + "军", () => GamePage.ShowCharacter(leader));
        return new Well(8)
        {
            new PortraitFrame(220, path: leader?.TouXiang()).Aligned(Align.Center), name.With(Lead).Aligned(Align.Center),
            new Field("势力", new NameLink().Show(main?.f_shili).With(Lead)), new Field("据点", new NameLink().Show(main?.f_suoshu).With(Lead)),
            new Field("兵力", troops), new Field("士气", morale), new Spacer(8),
            GameButton.Small(SideName(isAttacker), () => ShowJunDui(isAttacker)),
        };
    }

    VBox GeneralCard(M_S_WuJiang? general) => new(6)
    {
        Align = Align.Center,
        Children = { new PortraitFrame(190, path: general?.TouXiang()), new NameLink().Show(general).With(Lead) },
    };
}
