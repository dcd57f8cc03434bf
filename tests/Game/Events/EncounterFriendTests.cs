namespace Fenggu.Game.Tests;

public sealed class EncounterFriendTests : EncounterTest
{
    [Fact]
    public void A_friend_borrows_only_what_there_is_and_remembers_the_answer()
    {
        for (var visit = 0; visit < 20; visit++)
        {
            var isLent = visit % 2 == 0;
            CangKu.Qty_LiangShi = 1000;
            CangKu.Qty_MuCai = 499;
            CangKu.Qty_TieKuang = 0;
            Befriend(closeness: 40);
            Assert.Matches("粮食.*1000", Meet("需求材料"));
            var quantity = Offered<int>("qty");
            Assert.InRange(quantity, 500, 1000);
            Answer(isLent ? 0 : 1);
            Assert.Equal(isLent ? 1000 - quantity : 1000, CangKu.Qty_LiangShi);
            Assert.Equal(isLent ? 40 + quantity * 0.03 : 30, Guest.f_qinmi, tolerance: 0.5);
            Assert.Equal(
                isLent ? $"失去了{quantity}「粮食」 与{Guest.FullName()}的关系变得亲密了" : $"与{Guest.FullName()}的关系变得疏远了", Told);
        }
    }

    [Fact]
    public void Coaching_brings_friends_closer_and_half_the_time_both_learn()
    {
        const int visits = 100;
        var lessons = 0;
        for (var visit = 0; visit < visits; visit++)
        {
            Option.I.f_day = 0;
            Befriend(closeness: 20);
            Meet("指导好友");
            var field = Enum.Parse<MissionAttr>(Offered<string>("attrname"));
            int Knowledge(M_S_WuJiang person) => 100 * person.Rating(field) + person.Get<int>(field.ExperienceColumn());
            var his = Knowledge(Guest);
            var ours = Knowledge(ZhuJue.I);
            var rating = ZhuJue.I.Rating(field);
            Answer(0);
            var isFruitful = Knowledge(Guest) > his;
            var rise = ZhuJue.I.Rating(field) - rating;
            Assert.Equal(isFruitful, Knowledge(ZhuJue.I) > ours);
            Assert.Equal(isFruitful ? 35 : 27, Guest.f_qinmi);
            Assert.Equal(
                $"与{Guest.FullName()}的关系更加亲密了" + (isFruitful ? $" {field}经验增加了" : "") + (rise > 0 ? $" {field}+{rise}" : ""), Told);
            Assert.Contains(isFruitful ? "豁然开朗" : "又糊涂了", Tale);
            if (isFruitful) lessons++;
        }
        Assert.InRange(lessons, visits * 0.3, visits * 0.7);
    }

    [Fact]
    public void Each_of_the_friends_horses_is_no_faster_than_its_rival()
    {
        EnterGame();
        Befriend(closeness: 20);
        var before = M_S_BaoWu.All.ToList();
        Meet("体验赛马");
        Answer(0);
        var rivals = Player.All<SaiMaSprite>().Select(place => place.SelectedMa).OfType<M_S_BaoWu>().ToList();
        var ours = M_S_BaoWu.All.Except(before).Except(rivals).ToList();
        Assert.Equal([Rare.凡品, Rare.上品, Rare.珍品], rivals.Select(horse => horse.f_baowu.f_rare));
        Assert.Equal(3, ours.Count);
        Assert.All(rivals.Zip(ours), pair => Assert.True(pair.First.f_yidongli >= pair.Second.f_yidongli));
    }

    [Theory]
    [InlineData(FightResult.Win, "资金 +500 与{来客}的关系更加亲密了", "怎么换个次序就赢了", true)]
    [InlineData(FightResult.Lost, "", "马不如人", false)]
    public void A_race_won_for_a_friend_is_told_and_remembered(FightResult outcome, string told, string tale, bool isRemembered)
    {
        Befriend(closeness: 20);
        Meet("体验赛马");
        SJE_01_SaiMa.GetInstance().saiMaBack(outcome);
        Assert.Equal(told.Replace("{来客}", Guest.FullName()), Told);
        Assert.Contains(tale, Tale);
        Assert.Equal(isRemembered, M_S_Life.All.Any(line => line.f_desc.Contains(Guest.FullName()) && line.f_desc.Contains("赛马")));
    }
}
