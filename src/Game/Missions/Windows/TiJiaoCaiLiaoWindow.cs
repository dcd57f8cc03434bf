namespace Fenggu.Game;

/// <summary>提交材料: how much of a material to hand in.</summary>
public sealed class TiJiaoCaiLiaoWindow : AmountWindow
{
    public void Init(M_G_CaiLiao material, int minimum, int maximum, Action<int> action)
    {
        var stock = CangKu.GetCaiLiaoQty(material.f_name);
        Title = material.f_showname;
        Speaker.Show(MissionOffice.Registrar);
        Speaker.Words.Value = $"交足[em1]{minimum}[/em1]份即可销差。\n多交另计贡献，至多收[em1]{maximum}[/em1]份。";
        Speaker.Add(new ItemIcon(200).Show(material, stock));
        Body.Add(new Field("体力", StaminaWords.After(GameMissionII.Taken!.f_mission.f_days)));
        Ask(Math.Min(minimum, stock), Math.Min(maximum, stock), "份", action);
    }
}
