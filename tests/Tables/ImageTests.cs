using System.Text;

namespace Fenggu.Tables.Tests;

public sealed class ImageTests : TablesTest
{
    [Fact]
    public void An_image_brings_back_every_kind_of_value_with_ids_and_order()
    {
        var town = Town("邺");
        Tables.MakePack();
        var hero = Hero("甲", "魏");
        var gone = Hero("亡");
        var later = M_S_Hero.NewEntity(new RowId(5, 6));
        hero.f_health = int.MinValue;
        hero.f_luck = 0.1f;
        hero.f_alive = true;
        hero.f_mood = Mood.Angry;
        hero.f_place = new(-999, 2.5f);
        hero.f_color = new(1, 0.5f, 0.25f, 0.125f);
        hero.f_lord = later;
        hero.f_home = town;
        hero.f_words = ["", "𠮷"];
        hero.f_scores = [-1, int.MaxValue];
        hero.f_shares = [0.3f];
        hero.f_marks = [true, false];
        hero.f_moods = [Mood.Merry, Mood.Calm];
        hero.f_way = [new(1, 2)];
        hero.f_friends = [later, gone, hero];
        later.f_lord = gone;
        gone.Delete();
        var image = Tables.MakeImage();
        hero.f_scores.Add(0);

        Tables.LoadImage(image.ToBytes());

        hero.f_scores.RemoveAt(2);
        var back = M_S_Hero.GetEntity(0);
        var laterBack = M_S_Hero.GetEntity(1);
        Assert.True(hero.IsDeleted);
        Assert.Equal([hero.Id, later.Id], M_S_Hero.All.Select(row => row.Id));
        Assert.All(M_S_Hero.Table.Columns.Where(c => !c.IsLink), c => Assert.Equal(hero.GetCell(c.Position), back.GetCell(c.Position)));
        Assert.Same(town, back.f_home);
        Assert.Same(laterBack, back.f_lord);
        Assert.Equal([laterBack, back], back.f_friends);
        Assert.Null(laterBack.f_lord);
        Assert.NotEqual(gone.Id, Hero("新").Id);
    }

    [Fact]
    public void Clearing_returns_to_the_shipped_content_and_keeps_static_objects()
    {
        Town("邺").f_founder = Hero("甲");
        Tables.LoadPack(Tables.MakePack());
        var town = M_G_Town.GetEntity(0);
        var shipped = Tables.Hash();
        town.f_visited = true;
        town.f_founder!.Delete();
        Hero("乙");
        Assert.NotEqual(shipped, Tables.Hash());

        Tables.Clear();

        Assert.Equal(shipped, Tables.Hash());
        Assert.Same(town, M_G_Town.GetEntity(0));
        Assert.False(town.f_visited);
        Assert.Same(M_S_Hero.GetEntity("甲"), town.f_founder);
    }

    [Fact]
    public void An_old_save_gains_newly_shipped_rows_but_not_those_it_deleted()
    {
        Town("宛");
        var town = Town("邺");
        var kept = Hero("留");
        var deleted = Hero("删");
        Tables.MakePack();
        kept.f_health = 1;
        kept.f_home = town;
        deleted.Delete();
        var save = Tables.MakeImage().ToBytes();

        Tables.Empty();
        town = Town("邺");
        Hero("新").f_lord = Hero("留");
        Hero("删");
        Tables.MakePack();
        Tables.LoadImage(save);
        Tables.LoadImage(Tables.MakeImage().ToBytes());

        Assert.Equal("新 留", Names(M_S_Hero.All));
        Assert.Equal(1, M_S_Hero.Require("新").f_lord!.f_health);
        Assert.Same(town, M_S_Hero.Require("留").f_home);
    }

    [Fact]
    public void A_correction_reaches_a_running_life_where_play_has_not_changed_the_cell()
    {
        var played = Hero("甲", "错");
        Hero("乙", "错");
        var withdrawn = Hero("丙");
        Tables.MakePack();
        played.f_health = 7;
        withdrawn.f_health = 7;
        played.f_scores.Add(3);
        Hero("丁").f_friends = [withdrawn, played];
        var save = Tables.MakeImage().ToBytes();

        Tables.Empty();
        Hero("甲", "对").f_health = 50;
        Hero("乙", "对").f_health = 50;
        Tables.MakePack();
        Tables.LoadImage(save);

        Assert.Equal(["甲对7", "乙对50", "丁100"], M_S_Hero.All.Select(hero => $"{hero.f_name}{hero.f_side}{hero.f_health}"));
        Assert.Equal([3], M_S_Hero.Require("甲").f_scores);
        Assert.Equal("甲", Names(M_S_Hero.Require("丁").f_friends));
    }

    [Fact]
    public void Shipped_rows_that_play_left_alone_take_no_room_in_a_save()
    {
        var empty = Tables.MakeImage().ToBytes().Length;
        for (var i = 0; i < 3000; i++) Hero($"{i}", $"{i * 7919}");
        Tables.MakePack();
        Assert.InRange(Tables.MakeImage().ToBytes().Length, 0, empty + 8);
    }

    [Fact]
    public void A_row_whose_kind_is_gone_is_dropped_with_what_was_part_of_it()
    {
        var renamed = Town("宛");
        var kept = Town("邺");
        Tables.MakePack();
        var lost = M_S_House.NewEntity(house => house.f_town = renamed);
        M_S_House.NewEntity(house =>
        {
            house.f_town = kept;
            house.f_main = lost;
        });
        M_S_House.NewEntity(house =>
        {
            house.f_name = "留";
            house.f_town = kept;
        });
        Hero("甲").f_home = renamed;
        var save = Tables.MakeImage().ToBytes();

        Tables.Empty();
        _ = (Town("南阳"), Town("邺"));
        Tables.MakePack();
        Tables.LoadImage(save);

        Assert.Equal(("留", "甲"), (Names(M_S_House.All), Names(M_S_Hero.All)));
    }

    [Fact]
    public void A_column_the_game_no_longer_has_is_passed_over_and_a_new_one_keeps_its_default()
    {
        Hero("甲", "魏").f_health = 5;
        var tables = Envelope.Save.Open(Tables.MakeImage().ToBytes());
        Encoding.UTF8.GetBytes("wealth").CopyTo(tables, tables.AsSpan().IndexOf("health"u8));
        Tables.LoadImage(Envelope.Save.Seal(tables));
        Assert.Equal(("魏", 100), (M_S_Hero.GetEntity(0).f_side, M_S_Hero.GetEntity(0).f_health));
    }

    [Fact]
    public void A_damaged_or_foreign_image_is_refused_before_anything_is_touched()
    {
        var pack = Tables.MakePack();
        var hero = Hero("甲");
        hero.f_friends = [hero];
        var good = Tables.MakeImage().ToBytes();
        var inner = Envelope.Save.Open(good);
        byte[][] bad =
        [
            pack, [.. "hello, this is no save at all"u8], [.. good, 0],
            .. Enumerable.Range(1, good.Length - 1).Select(length => good[..length]),
            .. Enumerable.Range(0, good.Length).Select(at => Flip(good, at)),
            .. Enumerable.Range(0, inner.Length).Select(length => Envelope.Save.Seal(inner[..length])),
        ];
        Assert.All(bad, image => Assert.Throws<InvalidDataException>(() => Tables.LoadImage(image)));
        Assert.Same(hero, Assert.Single(M_S_Hero.All));
    }

    [Fact]
    public void Nonsense_under_a_right_checksum_is_loaded_or_refused_but_never_crashes()
    {
        var hero = Hero("甲");
        hero.f_friends = [hero];
        hero.f_lord = Hero("乙");
        hero.f_words = ["字"];
        var inner = Envelope.Save.Open(Tables.MakeImage().ToBytes());
        for (var at = 0; at < inner.Length; at++)
            Assert.True(Record.Exception(() => Tables.LoadImage(Envelope.Save.Seal(Flip(inner, at)))) is null or InvalidDataException);
    }

    [Fact]
    public void A_forged_image_is_refused_before_it_takes_much_memory()
    {
        var claim = new byte[15 << 20];
        Array.Fill(claim, byte.MaxValue);
        // A list of fourteen million.
        ((byte[])[0x80, 0x80, 0x80, 7]).CopyTo(claim, 0);
        foreach (var forged in new[] { claim, new byte[200 << 20] }.Select(Envelope.Save.Seal))
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            Assert.Throws<InvalidDataException>(() => Tables.LoadImage(forged));
            Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 32 << 20);
        }
    }

    static byte[] Flip(byte[] bytes, int at) => [.. bytes[..at], (byte)~bytes[at], .. bytes[(at + 1)..]];
}
