namespace Fenggu.Game;

/// <summary>The rules of a duel, without a screen: its terms, the whole fight decided at once, and what its end leaves behind.</summary>
public sealed class DuelMatch
{
    const int FavouredLead = 10, Favour = 15, Runs = 3, RetryRuns = 5, FullHealth = 100, LastBreath = 5;

    public DuelMatch(M_S_WuJiang champion, M_S_WuJiang opponent)
    {
        Player = champion.GetNengLi();
        Enemy = Contestants.AbilitiesOf(opponent, MissionAttr.武艺).GetNengLi();
        PlayerHp = champion.f_tili;
        EnemyHp = opponent.f_tili;
    }

    public CharacterNengLi Player { get; }

    /// <summary>The opponent's abilities, or those of the general who stands in for him.</summary>
    public CharacterNengLi Enemy { get; }

    public int PlayerHp { get; private set; }

    public int EnemyHp { get; private set; }

    public bool IsRetry { get; private set; }

    public int Lead => Player.f_r_wuyi.total - Enemy.f_r_wuyi.total;

    /// <summary>必胜: the player's side fights above itself, with its best move against the other's plainest.</summary>
    public bool IsBiSheng => IsRetry ? Lead > -Contestants.RetryBonus : Lead >= FavouredLead;

    public void Retry()
    {
        IsRetry = true;
        PlayerHp = FullHealth;
        EnemyHp = Enemy.f_wujiang.f_tili;
    }

    public List<DanTiaoHuiHe> Decide(Stance stance)
    {
        List<List<DanTiaoHuiHe>> runs = [.. Enumerable.Range(0, IsRetry ? RetryRuns : Runs).Select(_ => Fight(stance))];
        return Contestants.Choose(runs, run => run[^1].player.hp, Option.I.f_dantiao_record, Lead, isHelped: IsRetry || IsBiSheng);
    }

    /// <summary>The stamina a fight has taken. A retry starts from full health, and must not give any back.</summary>
    public int Stake(List<DanTiaoHuiHe> fight) => Math.Max(0, Player.f_wujiang.f_tili - fight[^1].player.hp);

    public void Book(bool hasWon, bool isQieCuo)
    {
        if (hasWon) GameChengJiu.Up(ChengJiu.单挑);
        else if (Player.f_wujiang.f_npctype == NPCType.主角) ZhuJue.JianTiPo(isQieCuo, RandomA.Range(5, 8));
        Option.I.f_dantiao_record = Contestants.Recorded(Option.I.f_dantiao_record, hasWon);
    }

    /// <summary>Where both fall in one round, the one less hurt stays in the saddle; the player's side if they are alike.</summary>
    internal static DanTiaoHuiHe Round(DanTiaoChar player, DanTiaoChar enemy) =>
        !player.HasFallen || !enemy.HasFallen ? new(player, enemy)
        : enemy.hp > player.hp ? new(player, enemy with { hp = LastBreath })
        : new(player with { hp = LastBreath }, enemy);

    List<DanTiaoHuiHe> Fight(Stance stance)
    {
        var enemyStance = Stance.Random();
        var player = new DanTiaoWj(Player, PlayerHp, stance, Contestants.RollForm() + (IsBiSheng ? Favour : 0));
        var enemy = new DanTiaoWj(Enemy, EnemyHp, enemyStance, Contestants.RollForm());
        List<IZhaoShi> playerMoves = Repertoire.GetZhaoShiList(player), enemyMoves = Repertoire.GetZhaoShiList(enemy);
        List<DanTiaoHuiHe> rounds = [];
        while (player.hp > 0 && enemy.hp > 0)
        {
            player.zhaoShi = RandomA.One(playerMoves);
            enemy.zhaoShi = RandomA.One(enemyMoves);
            player.trueZhaoShi = IsBiSheng ? playerMoves[^1] : player.zhaoShi;
            enemy.trueZhaoShi = IsBiSheng ? enemyMoves[RandomA.Range(0, 2)] : enemy.zhaoShi;
            rounds.Add(Round(Blow.GetHuiHeZhuangTai(enemy, player), Blow.GetHuiHeZhuangTai(player, enemy)));
            player.UpdateBoost();
            enemy.UpdateBoost();
        }
        return rounds;
    }
}
