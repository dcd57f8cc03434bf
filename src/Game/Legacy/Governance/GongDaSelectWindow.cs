namespace Fenggu.Game;

/// <summary>Picks the target of an attack from a list, for the governor's first audience, which nothing in play starts.</summary>
[Unopened(typeof(D_TaiShou))]
public sealed class GongDaSelectWindow : Window
{
    readonly CityScrollView cityScrollView = new();

    public GongDaSelectWindow() : base(Medium, 900)
    {
        Title = "攻打目标";
        Body.Add(cityScrollView);
    }

    public void Init(List<M_S_City> cities, Action<string> selectAction) => cityScrollView.Show(cities, name =>
    {
        Close();
        selectAction(name);
    }, "太守 兵力 士气", "武将 耐久 粮食");
}
