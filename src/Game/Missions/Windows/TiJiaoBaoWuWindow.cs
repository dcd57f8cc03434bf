namespace Fenggu.Game;

/// <summary>提交宝物: which of the items forged from a blueprint to hand in.</summary>
public sealed class TiJiaoBaoWuWindow : ItemChooserWindow
{
    public void initByTuZhi(M_S_ShengChanTuZhi blueprint, Action<M_S_BaoWu> action)
    {
        Title = blueprint.f_showname;
        var finer = $"品质高于{blueprint.f_rare}者，另计贡献。".Colored(Theme.Faded);
        Body.Insert(0, new HBox(28)
        {
            new Text($"选择要提交的{blueprint.f_showname}　{finer}").Grown(),
            new Field("体力", StaminaWords.After(GameMissionII.Taken!.f_mission.f_days)),
        });
        Ask(MissionGoods.Products(blueprint), chosen => action(chosen[0]));
    }
}
