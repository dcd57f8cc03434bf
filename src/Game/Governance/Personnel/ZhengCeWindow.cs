namespace Fenggu.Game;

/// <summary>政策: what a building's policy does, and which aides it needs.</summary>
[Help("佐官")]
public sealed class ZhengCeWindow : Window
{
    public void init(M_S_CityJianZhu cityJianZhu)
    {
        var kind = cityJianZhu.f_jianzhu;
        var (staffing, color) = Staffing(cityJianZhu);
        var facility = new HBox(24) { new Field("设施", kind.f_showname).Grown(), new Chip(staffing, color) };
        var facts = new VBox(12) { facility, new Text(kind.f_zhengce_desc) };
        Title = kind.f_zhengce_showname;
        Body.Add(
            new HBox(36) { new Picture(kind.PolicySprite(), 200, 200), facts.Grown() },
            new Section("生效条件") { new Well { Conditions(cityJianZhu).Select(condition => new Text(condition)) } });
        Buttons.Add("确定", Close);
    }

    /// <summary>What aides can answer for. Under which direction a policy counts, its own text says.</summary>
    public static (string Word, Color Color) Staffing(M_S_CityJianZhu slot) =>
        slot.f_is_zhengce_active ? ("佐官齐备", Theme.Jade) : ("佐官不足", Theme.Faded);

    /// <summary>Each in blue where the city meets it, and in red where not.</summary>
    public static IEnumerable<string> Conditions(M_S_CityJianZhu slot) =>
        M_G_ZhengCe.FindEntities(need => need.f_name == slot.f_jianzhu.f_zhengce).Select(need => ZhengCe.GetString(need, slot.f_cityname));
}
