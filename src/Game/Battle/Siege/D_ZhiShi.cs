namespace Fenggu.Game;

/// <summary>致师: before the armies meet, the player may meet a champion. The loser's side goes into the battle disheartened.</summary>
[Talk("致师", Roles = Roles, Variables = Variables, Keys = Keys)]
public class D_ZhiShi : DialogueInfo
{
    protected const string Roles = "chuanlingbing zhujue", Keys = "enterbattle enteryingzhan enterdantiao entershezhan";
    protected const string Variables = "start zhujuexingming chenghu jiaozhen xingwei duishou isduijue result iswin";

    const int Challenged = 0, MayChallenge = 1, AfterContest = 2, NoChampions = 3;
    const int ChallengePercent = 50, Rounds = 15;
    const float MoraleKept = 0.7f;

    readonly string _PointName;
    readonly Dictionary<bool, M_S_WuJiang> opponents = [];

    public D_ZhiShi(M_S_MapPoint battlePoint) : this(battlePoint, challengesToDuel: () => IsWarrior) { }

    protected D_ZhiShi(M_S_MapPoint battlePoint, Func<bool> challengesToDuel)
    {
        _PointName = battlePoint.f_name;
        WuJiangs["chuanlingbing"] = D_ZhanDouKaiShi.Herald;
        WuJiangs["zhujue"] = ZhuJue.I.f_name;
        variables["zhujuexingming"] = ZhuJue.I.FullName();
        variables["chenghu"] = ZhuJue.I.ChengHuByHisOwn();
        variables["isduijue"] = IsWarrior;
        variables["start"] = GeneralsOf(ArmyType.敌军).Count == 0 ? NoChampions : MayChallenge;
        actions["enterbattle"] = EnterBattle;
        actions["enterdantiao"] = () => Contest(isDuel: true);
        actions["enteryingzhan"] = actions["enterdantiao"];
        actions["entershezhan"] = () => Contest(isDuel: false);
        if (variables["start"] is MayChallenge && RandomA.Percent(ChallengePercent)) BeChallenged(challengesToDuel());
    }

    static bool IsWarrior => ZhuJue.I.f_wj_zhiye == ZhiYe.武官;

    M_S_MapPoint Field => M_S_MapPoint.Require(_PointName);

    /// <summary>Whether the attacking city belongs to the player's faction.</summary>
    public static bool IsAttacking(M_S_MapPoint field) =>
        M_S_City.GetEntity(field.f_param.ElementAtOrDefault(1) ?? "")?.f_shili == ZhuJue.I.f_shili;

    protected List<M_S_WuJiang> GeneralsOf(ArmyType side) => [.. Field.Armies(side).SelectMany(army => army.Generals())];

    protected virtual void ChooseChampion(bool isDuel, M_S_WuJiang opponent, Action<M_S_WuJiang> send) => send(ZhuJue.I);

    static string Deed(bool isDuel) => isDuel ? "决战" : "论战";

    /// <summary>The same one comes out again for a player who has thought it over.</summary>
    M_S_WuJiang Opponent(bool isDuel) =>
        opponents.GetOrAdd(isDuel, _ => RandomA.DuiShou(GeneralsOf(ArmyType.敌军), isDuel ? "r_wuyi" : "r_wencai")!);

    void BeChallenged(bool isDuel)
    {
        variables["start"] = Challenged;
        variables["jiaozhen"] = isDuel ? "叫阵" : "骂阵";
        variables["xingwei"] = Deed(isDuel);
        variables["duishou"] = Opponent(isDuel).FullName();
        actions["enteryingzhan"] = () => Contest(isDuel);
    }

    void Contest(bool isDuel) => ChooseChampion(isDuel, Opponent(isDuel), champion =>
    {
        if (isDuel) SideTrip.Duel(champion, Opponent(isDuel), isQieCuo: false, outcome => Dishearten(isDuel, outcome.IsWon));
        else SideTrip.Debate(champion, Opponent(isDuel), outcome => Dishearten(isDuel, outcome.IsWon));
    });

    void Dishearten(bool isDuel, bool isWin)
    {
        if (isWin) SE.OK2.Play();
        List<M_S_Army> losers = isWin ? Field.Armies(ArmyType.敌军) : [.. Field.Armies(ArmyType.自军), .. Field.Armies(ArmyType.友军)];
        foreach (var army in losers) army.f_shiqi = Mathf.FloorToInt(army.f_shiqi * MoraleKept);
        variables["result"] = isWin ? $"因{Deed(isDuel)}胜利，敌军现在士气消沉。" : $"因{Deed(isDuel)}失利，我军现在士气消沉。";
        variables["iswin"] = isWin;
        variables["start"] = AfterContest;
        GameDialogue.ContinueConversation();
    }

    void EnterBattle() => SideTrip.Battle(Field, Rounds, [IsAttacking(Field) ? BattleShengLiTiaoJian.攻陷 : BattleShengLiTiaoJian.坚守],
        outcome => SiegeView.Finish(_PointName, outcome.Result));
}

/// <summary>致师 for a player who commands: he sends one of his generals, who goes rested.</summary>
[Talk("致师2", Roles = Roles, Variables = Variables, Keys = Keys)]
public sealed class D_ZhiShi2(M_S_MapPoint battlePoint) : D_ZhiShi(battlePoint, challengesToDuel: () => RandomA.Percent(50))
{
    protected override void ChooseChampion(bool isDuel, M_S_WuJiang opponent, Action<M_S_WuJiang> send)
    {
        var chooser = GameWindow.ShowZhiShiWuJiangSelectWindow();
        chooser.ShowOpponent(opponent, isDuel);
        chooser.init(GeneralsOf(ArmyType.自军), isDuel, champion =>
        {
            champion.f_tili = 100;
            send(champion);
        });
    }
}
