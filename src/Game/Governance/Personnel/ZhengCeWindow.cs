namespace Fenggu.Game;

/// <summary>政策: what a building's policy does, and which aides it needs.</summary>
[Help("佐官")]
public sealed class ZhengCeWindow : Window
{
    public void init(M_S_CityJianZhu cityJianZhu)
    {
        var kind = cityJianZhu.f_jianzhu!;
        var state = cityJianZhu.f_is_zhengce_active ? new Chip("施行中", Theme.Jade) : new Chip("未生效");
        var facts = new VBox(12) { new HBox(24) { new Field("设施", kind.f_showname).Grown(), state }, new Text(kind.f_zhengce_desc) };
        Title = kind.f_zhengce_showname;
        Body.Add(
            new HBox(36) { new Picture(kind.PolicySprite(), 200, 200), facts.Grown() },
            new Section("生效条件") { new Well { Conditions(cityJianZhu).Select(condition => new Text(condition)) } });
        Buttons.Add("确定", Close);
    }

    /// <summary>Each in blue where the city meets it, and in red where not.</summary>
    public static IEnumerable<string> Conditions(M_S_CityJianZhu slot) =>
        M_G_ZhengCe.FindEntities(need => need.f_name == slot.f_jianzhu!.f_zhengce).Select(need => ZhengCe.GetString(need, slot.f_cityname));
}
