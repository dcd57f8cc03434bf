namespace Fenggu.Game;

// The rules on factions and their plans.
public sealed partial class GameController
{
    public static void ShiLiFinishMieWang(M_S_ShiLi shili) => FactionFall.EndIfLandless(shili);

    /// <summary>Gives the faction's cities their quotas of officers and releases the surplus.</summary>
    /// <returns>The cities to be staffed.</returns>
    public static List<M_S_City> ShiLiChongFenPeiCities(M_S_ShiLi shili) => Staffing.Plan(shili);

    /// <summary>Sends every waiting officer of the faction to one of these cities.</summary>
    public static void ShiLiChongFenPeiWuJiangs(M_S_ShiLi shili, List<M_S_City> totalcities) => new Posting(shili, totalcities).Run();

    public static List<M_S_City> GetQianXian(List<M_S_City> totalcities) => Relations.Front(totalcities);

    public static List<M_S_City> GetBianGuan(List<M_S_City> totalcities) => Relations.Borderland(totalcities);

    public static string? getShiLiName(M_S_ShiLi? shili) => shili?.f_name;

    public static void RandomCityFangZhen() => Directions.Decide();

    public static FangZhen RandomCityFangZhen(M_S_City city) => Directions.OwnChoice(city);

    public static bool IsGongDaFangZhen(M_S_City city) => Directions.FavoursAttack(city);

    public static int GetCityZhanLi(M_S_City city, bool isDefender) => CityStrength.Of(city, isDefender);

    public static int GetCityZhanLi2(M_S_City city, bool isDefender) => CityStrength.Led(city, isDefender);

    public static bool ShouDaoWeiXie(M_S_City city) => CityStrength.IsThreatened(city);

    public static bool ZhunBeiJinGong(M_S_City city) => CityStrength.HasPrey(city);
}
