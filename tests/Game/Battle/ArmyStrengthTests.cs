using static Fenggu.Game.ArmyType;

namespace Fenggu.Game.Tests;

/// <summary>What an army on the field is worth: by its generals, their skills and the city that it fights for.</summary>
public class ArmyStrengthTests : FieldTest
{
    /// <summary>On land, on water and from a wall: attack, defence, shooting; then the destruction of walls on land and on water.</summary>
    static float[] Strengths(Army army) =>
    [
        army.Att_Ground, army.Def_Ground, army.Sht_Ground, army.Att_Water, army.Def_Water, army.Sht_Water,
        army.Att_City, army.Def_City, army.Sht_City, army.Ruin_Ground, army.Ruin_Water,
    ];

    [Fact]
    public void Deputies_count_a_fifth_and_walls_towers_and_skills_come_on_top()
    {
        var row = Put(敌军, 2, 8, skill: "奋战");
        row.f_wujiang2 = Person("马谡");
        row.f_suoshu = City("许昌");
        Build("许昌", "箭楼");
        Build("许昌", "瓮城", BuildStatus.修建中);
        float Staff(string column) => row.f_wujiang1!.GetNengLi().Get(column).total + row.f_wujiang2.GetNengLi().Get(column).total / 5f;
        var leadership = Staff("r_junshi") * (Staff("js_bubing") / 100 + 0.5f) / 30;
        var siegecraft = Staff("js_shouguan") / 700 + 1;
        Army inField = new(row, BattleGroundType.野平原), atWalls = new(row, BattleGroundType.平原);
        Assert.Equal(leadership * 13 + 20, inField.Att_Ground, 0.01f);
        Assert.Equal(leadership * 13 * siegecraft + 20, atWalls.Att_Ground, 0.01f);
        Assert.Equal(leadership * 6 * siegecraft + 10, atWalls.Sht_Ground, 0.01f);
    }

    [Fact]
    public void Each_ability_counts_where_it_is_asked_for()
    {
        var row = Put(自军, 2, 2);
        var leader = row.f_wujiang1!;
        var abilities = leader.NengLiRow()!;
        string RaisedBy(Action<int> train)
        {
            train(20);
            var weak = Strengths(new(row, BattleGroundType.野平原));
            train(90);
            var strong = Strengths(new(row, BattleGroundType.野平原));
            return string.Concat(strong.Zip(weak, (more, less) => more > less ? 1 : 0));
        }
        Assert.Equal("11100000000", RaisedBy(skill => abilities.f_js_bubing = skill));
        Assert.Equal("00000000000", RaisedBy(skill => abilities.f_js_qibing = skill));
        Assert.Equal("00011100001", RaisedBy(skill => abilities.f_js_shuizhan = skill));
        Assert.Equal("00000011100", RaisedBy(skill => abilities.f_js_shouguan = skill));
        Assert.Equal("00000000010", RaisedBy(skill => abilities.f_js_gongcheng = skill));
        Assert.Equal("11111111111", RaisedBy(leadership => leader.f_r_junshi = leadership));
    }

    [Theory, InlineData(自军), InlineData(敌军)]
    public void Before_a_city_siegecraft_raises_every_strength_and_its_works_only_those_of_the_defenders(ArmyType side)
    {
        var row = Put(side, 2, 2);
        row.f_suoshu = City("许昌");
        Build("许昌", "箭楼");
        Build("许昌", "瓮城");
        var abilities = row.f_wujiang1!.GetNengLi();
        var factor = (side == 自军 ? abilities.f_js_gongcheng : abilities.f_js_shouguan).total / 700f + 1;
        float[] works = side == 自军 ? new float[11] : [5, 5, 10, 5, 5, 10, 5, 5, 10, 0, 0];
        var expected = Strengths(new(row, BattleGroundType.野平原)).Zip(works, (plain, bonus) => factor * plain + bonus);
        Assert.All(expected.Zip(Strengths(new(row, BattleGroundType.平原))), pair => Assert.Equal(pair.First, pair.Second, 0.01f));
    }

    [Fact]
    public void Siegecraft_counts_before_a_city_and_nowhere_else()
    {
        var row = Put(自军, 2, 2);
        var inTheOpen = new Army(row, BattleGroundType.野平原).Att_Ground;
        var before = Enum.GetValues<BattleGroundType>().Where(ground => new Army(row, ground).Att_Ground > inTheOpen);
        Assert.Equal(["水战", "单桥", "双桥", "要塞1", "要塞2", "平原", "密林"], before.Select(ground => $"{ground}"));
    }

    [Fact]
    public void A_leader_of_whom_no_abilities_are_known_fights_like_another_of_his_rating()
    {
        var row = Put(敌军, 2, 2);
        row.f_wujiang1!.f_r_junshi = 70;
        row.f_wujiang1.NengLiRow()!.Delete();
        var army = new Army(row, BattleGroundType.野平原);
        Assert.InRange(army.WuJiangList.Single().f_r_junshi, 67, 73);
        Assert.True(army.Att_Ground > 0);
    }

    [Fact]
    public void Archers_and_riders_are_led_by_skills_of_their_own_and_mounted_archers_by_both()
    {
        var leader = Person("关羽");
        var abilities = leader.NengLiRow()!;
        abilities.f_js_bubing = 10;
        abilities.f_js_gongbing = 20;
        abilities.f_js_qibing = 30;
        Staff staff = new([leader]);
        string[] kinds = ["步兵", "弓兵", "骑兵", "白马义从"];
        Assert.Equal([10, 20, 30, 30], kinds.Select(kind => staff.Skill(M_G_BingZhong.Require(kind), shooting: false)));
        Assert.Equal([10, 20, 30, 20], kinds.Select(kind => staff.Skill(M_G_BingZhong.Require(kind), shooting: true)));
    }
}
