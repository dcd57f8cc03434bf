namespace Fenggu.Tools.Tests;

public sealed class RealmChecksTests : RealmTest
{
    [Fact]
    public void Each_slip_of_an_author_is_reported()
    {
        (IContentCheck Check, Action Slip, string Report)[] slips =
        [
            (new CheckCities(), () => City("宛").f_bingzhongbili = [5, 3, 2], "「宛」 needs a bingzhongbili"),
            (new CheckCities(), () => M_G_CaiLiao.Require("松木").f_chandi = "许倡", "did you mean 「许昌」"),
            (new CheckCityScenes(), () => M_G_SheShi.Of("01", "酒馆")!.f_zuobiao = M_G_SheShi.Of("01", "市集")!.f_zuobiao,
                "shares its standing room"),
            (new CheckCityScenes(), () => M_G_SheShi.Of("02", "医馆")!.Delete(), "lacks a 医馆"),
            (new CheckTownPeople(), () => M_G_NPC.Require("左慈").f_suozai = "北平", "「左慈」 stands in no facility"),
            (new CheckTownPeople(), () => M_G_NPC.Require("主簿_吴").Delete(), "「吴」 has no 主簿"),
            (new CheckRoads(), () => M_NearestRoad.By_startpoint(M_NearestRoad.All[0].f_startpoint).ForEach(way => way.Delete()),
                "reaches no road"),
            (new CheckWorldLayout(), () => Cell(56, 63).f_tile_type = TileType.大地图_其他, "(56, 63) lies in the water"),
            (new CheckWorldLayout(), () => City("宛").f_pos += Vector2.UnitX, "「宛」 is not on the map"),
            (new CheckRoads(), () => M_CityBestPath.Between(City("邺"), City("吴"))!.Delete(), "「邺」 has 0 routes"),
            (new CheckRoads(), () => M_CityPath.By_startpoint(City("襄平"))[0].Delete(), "has 1 legs on the map"),
            (new CheckBattlefields(), () => Terrain(BattleGroundType.双桥, 4, 2, BattleGroundTileType.障碍), "(4, 2) is needed for a line-up"),
            (new CheckBattlefields(), () => Terrain(BattleGroundType.水战, 3, 6, BattleGroundTileType.平地), "must have a 主 and a 支"),
            (new CheckTroops(), () => M_G_BingZhong.Require("象兵").f_cost = 300, "「象兵」 must have a cost exactly"),
            (new CheckFormations(), () => M_G_ZhenXing.Of(ZhenXing.数阵).f_dbname = "shu1zhen", "flag column of another"),
            (new CheckFormations(), () => M_G_ZhenXing.Of(ZhenXing.钩形阵).f_skills = [], "a formation with 先登"),
            (new CheckOffices(), () => M_G_GuanJie.Of(GuanJie.八品).f_gongji13max++, "「七品」 needs a merit band"),
            (new CheckOffices(), () => M_G_GuanWei.ForEachEntity(post => post.f_zhiye = ZhiYe.武官), "a 谋士 post of 八品"),
            (new CheckBuildings(), () => M_G_CityJianZhu.Require("会馆").f_zhengce = "地区复兴", "did you mean 「地区振兴」"),
            (new CheckCitySlots(), () => M_G_CityJianZhu.Require("铸钱监").f_zhengce_value = 1, "「洛阳」 could reach 100 %"),
            (new CheckMansionLevels(), () => M_G_FuDiSheShiLv.Of("武官_马舍", 2)!.Delete(), "「武官_马舍」 needs one level row"),
        ];
        Slips.AssertEachIsReported(slips);
    }

    static void Terrain(BattleGroundType ground, int x, int y, BattleGroundTileType terrain) =>
        M_BattleTile.At(ground, x, y)!.f_tile_type = terrain;
}
