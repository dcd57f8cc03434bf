using static Fenggu.Game.Annals;

namespace Fenggu.Game;

/// <summary>The fire attack. It ends the war whether the player sails with it or not; a victory of his own earns a little more.</summary>
public sealed class LS_HuoShaoChiBi() : AlliedEpisode(eventName, Backdrops.RiverPass, "一夜东风吹烈焰 千艘楼橹化飞灰", contribution: 30)
{
    public const string eventName = "火烧赤壁";

    const int ShakenMorale = 50;

    bool isWon;

    protected override int Bonus => isWon ? 20 : 0;

    protected override string Outcome => $"{Named("黄盖")}率领火船冲向曹营，顷刻间，浓烟烈火，遮天蔽日，曹军人马烧死和淹死的不计其数。"
        + $"{Named("周瑜")}率军紧随其后，曹军大败。";

    static BattleOrder LineUp => new(BattleGroundType.野水战, BattleShengLiTiaoJian.全歼, PlayerAttacks: false)
    {
        Enemies = [Ablaze("曹操", 2), Ablaze("于禁", 0), Ablaze("毛玠", 1), Ablaze("程昱", 3), Ablaze("曹仁", 4)],
        Friends = [new("黄盖", 6000, "弓兵", 2, 8), new("程普", 6000, "弓兵", 0, 5), new("周瑜", 6000, "弓兵", 1, 5), new("鲁肃", 6000, "弓兵", 3, 5)],
        Player = new("", 6400, "弓兵", 4, 5),
    };

    public static bool FuHeTiaoJian() => IsWarOn && Serve("孙权", "周瑜", "黄盖", "程普", "鲁肃") && Alive("曹操", "于禁", "毛玠", "程昱", "曹仁");

    public static void InitEvent()
    {
        if (FuHeTiaoJian()) Open(eventName, withMarker: ServesAnAlly);
    }

    public static void SeasonFinish() => TakeItsCourse(eventName, EventChange);

    public override void select1()
    {
        var plan = LineUp;
        var point = Row.f_mappoint!;
        TempField.Clear(point);
        plan.DrawUp(new TempField(point, plan.Ground));
        if (Siege(LS_ChiBiZhiZhan.eventName) is { f_attack_city: { } attacker, f_defence_city: { } defender })
            point.f_param = [.. point.f_param, attacker.f_name, defender.f_name];
        SideTrip.Battle(point, plan.Rounds, [plan.Victory], battleBack);
    }

    public override void select2() => End();

    public void battleBack(FightOutcome outcome)
    {
        isWon = outcome.IsWon;
        End();
    }

    /// <summary>江陵 loses half its soldiers: each unit its half, the odd men of two units counting as one.</summary>
    public static void EventChange()
    {
        var city = M_S_City.Require("江陵");
        city.f_bingli /= 2;
        city.f_shiqi = ShakenMorale;
        var odd = 0;
        foreach (var unit in city.GetBuQus())
        {
            (var left, odd) = Math.DivRem(unit.f_qty + odd, 2);
            if (left == 0) unit.Delete();
            else
            {
                unit.f_maxqty = left;
                unit.f_qty = left;
            }
        }
    }

    protected override void ChangeWorld() => EventChange();

    protected override void OpenNext()
    {
        LS_ChiBiZhiZhan.Finish();
        LS_YiShiCaoCao.InitEvent();
    }

    static BattleOrder.Corps Ablaze(string general, int column) => new(general, 20000, "骑兵", column, 9, Morale: 0, Burns: true);
}
