namespace Fenggu.Game;

/// <summary>The eight formations to pick from, beside the figures and skills of the one that is picked.</summary>
public class FormationBoard : HBox
{
    const int HighestModifier = 8;

    readonly List<M_S_WuJiang> generals;
    readonly VBox detail = new(14) { Width = 640 };
    ZhenXing _CurrentZhenXing;

    /// <param name="canSelect">Which of them can be looked at; all, if it is not given.</param>
    public FormationBoard(List<M_S_WuJiang> generals, ZhenXing inUse, Predicate<ZhenXing>? canSelect = null) : base(48)
    {
        this.generals = generals;
        Align = Align.Start;
        var group = new ToggleGroup();
        var cards = M_G_ZhenXing.All.Select(formation => CardOf(formation, formation.f_zhenxing == inUse, canSelect, group));
        Add(new Grid(4, 16) { cards }.Grown(), detail);
        ShowZhenXing(inUse);
    }

    public Action? Picked { get; init; }

    /// <summary>Generals who have learned no formation at all can still form a square.</summary>
    public static bool IsCanUse(List<M_S_WuJiang> generals, ZhenXing formation) =>
        generals.Know(formation) || formation == ZhenXing.方阵 && generals.TrueForAll(general => general.KnownFormations().Count == 0);

    public ZhenXing GetCurrentZhenXing() => _CurrentZhenXing;

    /// <summary>Whether the formation shown may be taken; if not, the player is told why.</summary>
    public bool Accepts()
    {
        if (IsCanUse(generals, _CurrentZhenXing)) return true;
        GameResult.Say("无法使用未学会的阵型", ResultType.BAD);
        return false;
    }

    Card CardOf(M_G_ZhenXing formation, bool isInUse, Predicate<ZhenXing>? canSelect, ToggleGroup group)
    {
        var isLearned = IsCanUse(generals, formation.f_zhenxing);
        var card = new Card(() => Pick(formation.f_zhenxing), gap: 10) { Group = group };
        card.Enabled = canSelect?.Invoke(formation.f_zhenxing) ?? true;
        card.SetQuietly(isInUse);
        card.AccessibleName = formation.f_showname;
        card.Body.Align = Align.Center;
        card.Body.Add(
            new Picture(formation.IconSprite(), 220, 220) { Grey = !isLearned, Opacity = isLearned ? 1 : 0.45f },
            new Text(formation.f_showname, 44, isLearned ? Theme.Ink : Theme.Faded) { Wrap = false },
            new Text(isLearned ? $"【{formation.f_type}】" : "未学会", Theme.Small, Theme.Faded) { Wrap = false });
        if (isInUse) card.Add(new Picture(Art.Check, 52, 52) { Tint = Theme.Vermilion, Anchor = Anchor.TopRight });
        GameTutor.RegisterListener(formation.f_showname, card);
        return card;
    }

    void Pick(ZhenXing formation)
    {
        ShowZhenXing(formation);
        Picked?.Invoke();
    }

    void ShowZhenXing(ZhenXing shown)
    {
        _CurrentZhenXing = shown;
        var formation = M_G_ZhenXing.Of(shown);
        (string Name, int Value)[] modifiers =
        [
            ("攻击", formation.f_gongji), ("守备", formation.f_shoubei), ("射击", formation.f_sheji), ("破坏", formation.f_pohuai),
            ("机动", formation.f_jidong),
        ];
        detail.DestroyChildren();
        detail.Add(
            new Section(formation.Described()) { new Text(formation.f_desc, 36) { MinHeight = 110 } },
            new Well(8) { modifiers.Select(modifier => new StatBar(modifier.Name, modifier.Value, HighestModifier, Theme.Ochre)) },
            new Section("技能") { new HBox(14) { formation.SkillChips(generals) } });
    }
}
