namespace Fenggu.Game;

/// <summary>The two cities of a siege weighed against each other, figure by figure, the player's on the left.</summary>
sealed class SiegeScales() : Well(10)
{
    public const string Advice = "兵须有将来带：至多五军出战，\n每军以官阶为限，另加武将私兵。";

    public void Show(M_S_City attacker, M_S_City? target)
    {
        var morale = target == null ? attacker.f_shiqi : Sieges.MoraleOnArrival(attacker, target);
        Weigh(attacker, "攻", target, Line("士气", morale, target?.f_shiqi), Line("耐久", null, target?.f_naijiu));
    }

    public void ShowDefence(M_S_City defender, M_S_City attacker) => Weigh(defender, "守", attacker,
        Line("士气", defender.f_shiqi, Sieges.MoraleOnArrival(attacker, defender)), Line("耐久", defender.f_naijiu, null));

    void Weigh(M_S_City ours, string seal, M_S_City? theirs, params Node[] standing)
    {
        DestroyChildren();
        Add(new HBox { Side(ours), new Seal(seal, 84), Side(theirs) },
            Line("兵力", ours.Soldiers(), theirs?.Soldiers()),
            Line("可出战", FieldStrength(ours), theirs == null ? null : FieldStrength(theirs)),
            Line("武将", ours.GetWuJiangs().Count, theirs?.GetWuJiangs().Count));
        Add(standing);
        if (theirs != null && Relations.Friendliness(ours.f_shili, theirs.f_shili) is { } friendliness)
            Add(new Text($"属{theirs.GetShiLi()!.ShowName()}，与我方关系{Word(friendliness)}", 36) { Align = Align.Center });
    }

    static int FieldStrength(M_S_City city) => GameAutoBattle.FieldStrength(city.GetWuJiangs(), city.Soldiers(), city == Domain.Home);

    static string Word(int friendliness) =>
        ShiLiWaiJIaoOption.GetGuanXiText(friendliness).Colored(ShiLiWaiJIaoOption.GetGuanXiColor(friendliness));

    static Node Side(M_S_City? city)
    {
        var governor = city?.GetTaiShou();
        var face = new PortraitFrame(130, path: governor?.TouXiang());
        var name = new Chip(city?.ShowName() ?? "未定", city?.GetShiLi()?.Pigment() ?? Color.White);
        return new VBox(8) { Align = Align.Center, Grow = 1, Children = { face, name } };
    }

    static HBox Line(string label, int? ours, int? theirs) => new()
    {
        Figure(ours, ours > theirs ? Theme.Jade : Theme.Ink),
        new Text(label, 36, Theme.Faded) { Width = 120, Align = Align.Center, Wrap = false },
        Figure(theirs, theirs > ours ? Theme.Vermilion : Theme.Ink),
    };

    static Text Figure(int? value, Color color) =>
        new(value?.ToString() ?? "—", color: color) { Grow = 1, Align = Align.Center, Wrap = false };
}
