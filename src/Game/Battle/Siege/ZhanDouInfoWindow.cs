namespace Fenggu.Game;

/// <summary>战斗: the two sides of the siege that awaits the player's city at the year end.</summary>
public sealed class ZhanDouInfoWindow : Window
{
    public ZhanDouInfoWindow() : base(Wide)
    {
        if (M_S_Battle.FindEntity(Sieges.TouchesPlayersHome) is { f_attack_city: { } from, f_defence_city: { } city } battle)
            ShowInfo(battle, from, city);
        else Body.Add(new Text("四境无事，今年并无战事。") { Align = Align.Center });
    }

    void ShowInfo(M_S_Battle battle, M_S_City from, M_S_City city)
    {
        var isHistory = battle.f_islishi;
        Title = Sieges.NameOf(battle);
        var attacker = isHistory ? battle.f_attack_wujiang.FirstOrDefault() : from.GetTaiShou();
        var defender = isHistory ? battle.f_defen_wujiang.FirstOrDefault() : city.GetTaiShou();
        var attackers = new SideSummary(attacker, from.GetShiLi(), from, battle.f_attack_shibing, battle.f_attack_shiqi, null);
        var defenders = new SideSummary(
            defender, defender is null ? null : city.GetShiLi(), city, battle.f_defen_shibing, battle.f_defen_shiqi, battle.f_defen_naijiu);
        var hint = isHistory ? "历史事件：战斗结果将会基于史实而产生。" : "两军将于岁末交锋。趁此时日练兵秣马，届时随军出战。";
        Body.Add(
            new Grid(2, 48) { new Section("攻城部队") { attackers }, new Section("守城部队") { defenders } },
            new Well { new Text(hint, color: Theme.Oxblood) { Align = Align.Center } });
    }
}
