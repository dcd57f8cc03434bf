namespace Fenggu.Game.Tests;

public sealed class EncounterFindTests : EncounterTest
{
    [Fact]
    public void As_many_volunteers_join_as_he_was_told_of_if_he_has_room()
    {
        Room("练武场").f_params_int = [5000];
        for (var visit = 0; visit < 10; visit++)
        {
            ZhuJue.I.f_mingsheng = 50;
            var before = ZhuJue.I.GetBuQus().GetTotalBingLi();
            Meet("获得部曲");
            var offer = Offered<string>("shibing");
            Answer(0);
            var joined = ZhuJue.I.GetBuQus().GetTotalBingLi() - before;
            Assert.InRange(joined, 150, 249);
            Assert.StartsWith($"{joined}名", offer);
            Assert.Equal($"获得了{offer}", Told.Replace("「", "").Replace("」", ""));
            Assert.All(ZhuJue.I.GetBuQus(), unit => Assert.True(unit.f_bingzhong.f_isbasic));
            Assert.Equal(52, ZhuJue.I.f_mingsheng);
        }
    }

    [Fact]
    public void The_scholar_takes_three_books_that_stand_on_the_shelf_and_no_second_copy()
    {
        Room("书斋").f_lv = 5;
        var shelf = M_S_LessonII.FindEntities(book => book.f_rare == Rare.珍品)[..3];
        for (var visit = 0; visit < 10; visit++)
        {
            FillShelf(copies: 0);
            shelf.ForEach(book => book.f_qty = 1);
            var said = Meet("交换书籍");
            Assert.All(shelf, book => Assert.Contains($"「{book.f_lessonname}」 × 1", said));
            Answer(0);
            Answer(4);
            var gained = Assert.Single(M_S_LessonII.All, book => book.f_qty != 0);
            Assert.Equal((1, Rare.逸品, MissionAttr.武艺), (gained.f_qty, gained.f_rare, gained.f_type));
            Assert.All(shelf, book => Assert.Contains($"失去书籍「{book.f_lessonname}」 × 1", Told));
            Assert.EndsWith($"获得武艺书籍「{gained.f_lessonname}」", Told);
            Assert.StartsWith("好眼力", Tale);
        }
    }

    [Fact]
    public void The_treasure_is_as_good_as_his_workshop_could_make_and_costs_ten_days()
    {
        Room("冶兵坊").f_lv = 3;
        var blueprints = M_S_ShengChanTuZhi.FindEntities(blueprint => blueprint.f_requirelv is 2 or 3);
        foreach (var material in M_G_CaiLiao.All) CangKu.SetCaiLiao(material.f_name, 100);
        for (var search = 0; search < 30; search++)
        {
            Option.I.f_day = 0;
            Meet("探寻宝藏");
            var before = ZhuJue.I.Items();
            Answer(0);
            Assert.Equal(10, Option.f_day);
            if (ZhuJue.I.Items().Except(before).SingleOrDefault() is { } find)
            {
                Assert.Contains(blueprints, blueprint => blueprint.f_chanchu.Contains(find.f_baowu));
                Assert.Equal($"获得了「{find.f_showname}」", Told);
                Assert.Contains(find.f_showname, Tale);
            }
            else Assert.Contains("破瓦罐", Tale);
        }
        Assert.All(M_S_CangKu.All, stock => Assert.Equal(100, stock.f_qty));
    }

    [Fact]
    public void The_old_man_gives_books_for_the_study_or_one_without_equal_or_nothing()
    {
        Room("书斋").f_lv = 3;
        var rareBooks = 0;
        var refusals = 0;
        for (var walk = 0; walk < 400; walk++)
        {
            FillShelf(copies: 0);
            var before = ZhuJue.I.Items();
            Meet("仙人赠书");
            Answer(0);
            if (ZhuJue.I.Items().Except(before).SingleOrDefault() is { } work)
            {
                rareBooks++;
                Assert.True(work.f_baowu is { f_isunique: true, f_rare: >= Rare.珍品 } kind && kind.f_itemtype.IsShuJi());
                Assert.Equal($"获得了{work.f_showname}", Told);
                Assert.Contains(work.f_showname, Tale);
                work.f_wujiang = null;
            }
            else if (M_S_LessonII.All.FirstOrDefault(book => book.f_qty > 0) is { } book)
            {
                Assert.Equal((3, Rare.上品), (book.f_qty, book.f_rare));
                Assert.Equal($"获得了「{book.f_lessonname}」×3", Told);
                Assert.Contains("垫了多年案脚", Tale);
            }
            else
            {
                refusals++;
                Assert.Contains("缘分未到", Tale);
            }
        }
        Assert.InRange(rareBooks, 4, 42);
        Assert.InRange(refusals, 40, 112);
    }
}
