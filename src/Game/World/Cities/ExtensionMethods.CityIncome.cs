namespace Fenggu.Game;

public static partial class ExtensionMethods
{
    /// <summary>资金收入: the funds a city earns in a year.</summary>
    public static int ZiJinIn(this M_S_City city) => CityIncome.Funds(city);

    /// <summary>资金支出: the salaries a city pays in a year.</summary>
    public static int ZiJinOut(this M_S_City city) => CityIncome.Salaries(city);

    /// <summary>粮草收入: the grain a city harvests in a year.</summary>
    public static int LiangCaoIn(this M_S_City city) => CityIncome.Harvest(city);

    /// <summary>粮草支出: the grain a city's garrison eats in a year.</summary>
    public static int LiangCaoOut(this M_S_City city) => CityIncome.Rations(city);
}
