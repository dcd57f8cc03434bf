namespace Fenggu.Game;

/// <summary>单挑布署: both fighters side by side, and the stance that the player chooses.</summary>
[Help("单挑")]
public sealed class DanTiaoBuShu : Window
{
    static readonly string[] Abilities = ["突刺", "劈斩", "反击", "招架", "虚招", "闪避"];

    readonly DuelMatch match;
    readonly StanceSlider XinTaiSlider = new("心态",
        ("全力进攻", "互不设防，双方受创都重得多"), ("进攻", "多用攻招，双方受创略重"), ("均衡", "攻守各半"),
        ("防守", "多用守招，双方受创略轻"), ("全力防守", "严守门户，双方受创都轻得多"));
    readonly StanceSlider JieZouSlider = new("节奏",
        ("速战速决", "出手更重，怒气积得慢"), ("均衡", "不疾不徐"), ("后发制人", "出手较轻，怒气积得快"));
    readonly StanceSlider FengGeSlider = new("风格",
        ("稳打稳扎", "少受奇招所制，胜负少凭运气"), ("均衡", "奇正相济"), ("险中求胜", "专走险招，胜负多凭运气"));

    public DanTiaoBuShu(DuelMatch match, Stance stance) : base(width: 2360)
    {
        this.match = match;
        Title = DanTiaoManager.isQieCuo ? "切磋" : "单挑";
        CanGoBack = false;
        (XinTaiSlider.Value, JieZouSlider.Value, FengGeSlider.Value) = stance;

        List<(string, Rare)> ours = MovesOf(match.Player), theirs = MovesOf(match.Enemy);
        var figures = new VBox { new CompareRow("体力").SetNengLi(match.PlayerHp, match.EnemyHp) }.Grown();
        figures.Add(new CompareRow("攻击").SetNengLi(match.Player.f_gongjili, match.Enemy.f_gongjili));
        figures.Add(Abilities.Select(name => CompareRow.OfAbility(name, match.Player, match.Enemy, match.IsRetry)));
        Body.Add(
            new HBox(Theme.Gap)
            {
                Align = Align.Start,
                Children =
                {
                    Card(DanTiaoManager.PlayerWuJiang, match.Player, ours, isPlayer: true), figures,
                    Card(DanTiaoManager.EnemyWuJiang, match.Enemy, theirs, isPlayer: false),
                },
            },
            new Text(Outlook.Of(match, ours.Count - theirs.Count), 42) { Align = Align.Center },
            new Grid(3, Theme.Gap) { XinTaiSlider, JieZouSlider, FengGeSlider });
        Buttons.Add("开始", DanTiaoStart).Silent = true;
    }

    public Stance Stance => new(XinTaiSlider.Value, JieZouSlider.Value, FengGeSlider.Value);

    public void DanTiaoStart()
    {
        if (!IsDestroyed) DanTiaoManager.StartBattle(match.Decide(Stance));
    }

    static List<(string, Rare)> MovesOf(CharacterNengLi fighter) =>
        [.. Repertoire.NamedMoves(new(fighter, 1, default, form: 0)).Select(move => (move.ZhaoShiName, move.rare))];

    ContenderCard Card(M_S_WuJiang person, CharacterNengLi fighter, List<(string, Rare)> moves, bool isPlayer) => new(
        person, isPlayer, $"武艺 {fighter.f_r_wuyi.total}{CompareRow.BonusMark(isPlayer && match.IsRetry)}",
        fighter.f_wuqi is { } weapon ? $"【{weapon.f_showname}】" : "-", moves);
}
