namespace Fenggu.Game;

/// <summary>An attacker and its target weighed against each other, figure by figure.</summary>
sealed class SiegeScales() : Well(10)
{
    public void Show(M_S_City attacker, M_S_City? target)
    {
        var morale = target == null ? attacker.f_shiqi : Sieges.MoraleOnArrival(attacker, target);
        DestroyChildren();
        Add(new HBox { Side(attacker), new Seal("攻", 84), Side(target) },
            Line("兵力", attacker.Soldiers(), target?.Soldiers()),
            Line("武将", attacker.GetWuJiangs().Count, target?.GetWuJiangs().Count),
            Line("士气", morale, target?.f_shiqi),
            Line("耐久", null, target?.f_naijiu));
        if (target != null && Relations.Friendliness(attacker.f_shili, target.f_shili) is { } friendliness)
            Add(new Text($"属{target.GetShiLi()!.ShowName()}，与我方关系{Word(friendliness)}", 36) { Align = Align.Center });
    }

    static string Word(int friendliness) =>
        ShiLiWaiJIaoOption.GetGuanXiText(friendliness).Colored(ShiLiWaiJIaoOption.GetGuanXiColor(friendliness));

    static Node Side(M_S_City? city)
    {
        var governor = city?.GetTaiShou();
        var face = new PortraitFrame(130, path: governor?.TouXiang() ?? "Texture/TouXiang/0");
        if (governor == null) face.Picture.Tint = Color.Black;
        var name = new Chip(city?.ShowName() ?? "未定", city?.GetShiLi()?.Pigment() ?? Color.White);
        return new VBox(8) { Align = Align.Center, Grow = 1, Children = { face, name } };
    }

    static HBox Line(string label, int? ours, int? theirs) => new()
    {
        Figure(ours, ours > theirs ? Theme.Jade : Theme.Ink),
        new Text(label, 36, Theme.Faded) { Width = 84, Align = Align.Center, Wrap = false },
        Figure(theirs, theirs > ours ? Theme.Vermilion : Theme.Ink),
    };

    static Text Figure(int? value, Color color) =>
        new(value?.ToString() ?? "—", color: color) { Grow = 1, Align = Align.Center, Wrap = false };
}
