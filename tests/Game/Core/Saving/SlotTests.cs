namespace Fenggu.Game.Tests;

public sealed class SlotTests : DiskTest
{
    [Fact]
    public void Lives_keep_their_own_files_and_come_back_cell_for_cell()
    {
        var other = SaveLife(slot: 0, gold: 111);
        var untouched = File.ReadAllBytes(other);
        var file = SaveLife(slot: 3, gold: 333);
        for (ZhuJue.f_gold = 0; ZhuJue.f_gold < 5; DB.Save()) ZhuJue.f_gold++;
        var saved = Catalogue.Database.Hash();
        ZhuJue.f_gold = 999;

        Assert.Equal(LoadResult.Loaded, DB.Load(3));

        Assert.Equal((5, saved), (ZhuJue.f_gold, Catalogue.Database.Hash()));
        Assert.Equal([other, file], DB.LoadCunDang().Select(DB.getSavePath));
        Assert.Equal(untouched, File.ReadAllBytes(other));
    }

    [Fact]
    public void A_file_laid_into_another_slot_is_played_on_in_that_slot()
    {
        var file = SaveLife(slot: 0, gold: 111);
        File.Copy(file, SaveLife(slot: 3, gold: 333), overwrite: true);
        DB.Load(3);
        ZhuJue.f_gold = 222;
        DB.SaveAndWait();
        foreach (var (slot, gold) in new[] { (0, 111), (3, 222) })
            Assert.Equal((LoadResult.Loaded, gold, slot), (DB.Load(slot), ZhuJue.f_gold, Option.I.f_slotid));
    }

    [Theory]
    [InlineData(ShenFen.一般, 100, "伍长", "184年4月11日夏")]
    [InlineData(ShenFen.太守, 359, "伍长·洛阳太守", "184年12月30日夏")]
    [InlineData(ShenFen.君主, 361, "君主", "185年1月2日夏")]
    public void The_list_tells_office_and_date(ShenFen identity, int day, string office, string date)
    {
        var player = QuickLife.Start();
        player.f_shenfen = identity;
        player.f_guanzhi = "伍长";
        player.f_suoshu = "洛阳";
        player.f_old = 31;
        Option.I.f_nian = 184;
        Option.I.f_day = day;
        Option.I.f_jijie = JiJie.夏;
        DB.Save();
        Restart();

        var slot = Assert.Single(DB.LoadCunDang());
        Assert.Equal((office, date, "31岁", player.f_touxiang), (slot.guanzhi, slot.year, slot.old, slot.touxiang));
    }

    [Theory]
    [InlineData("missing", LoadResult.Missing)]
    [InlineData("empty", LoadResult.Damaged)]
    [InlineData("cut", LoadResult.Damaged)]
    [InlineData("flipped", LoadResult.Damaged)]
    [InlineData("foreign", LoadResult.Damaged)]
    public void A_spoiled_file_is_refused_and_the_running_life_stays(string how, LoadResult answer)
    {
        Spoil(SaveLife(slot: 0, gold: 111), how);
        SaveLife(slot: 1, gold: 222);
        var before = Catalogue.Database.Hash();

        Assert.Equal(answer, DB.Load(0));
        Assert.Equal(before, Catalogue.Database.Hash());
        Assert.Equal(2, DB.LoadCunDang().Count);
    }

    [Theory]
    [InlineData("missing"), InlineData("empty"), InlineData("cut"), InlineData("flipped")]
    public void The_previous_file_stands_in_for_a_spoiled_one_and_is_not_written_over_by_it(string how)
    {
        var file = SaveLife(slot: 0, gold: 111);
        ZhuJue.f_gold = 222;
        DB.SaveAndWait();
        Spoil(file, how);
        Restart();
        Assert.Equal((LoadResult.Restored, LoadResult.Restored, 111), (DB.Inspect(DB.GetCunDang(0)), DB.Load(0), ZhuJue.f_gold));

        DB.SaveAndWait();
        Spoil(file, how);
        Assert.Equal((LoadResult.Restored, 111), (DB.Load(0), ZhuJue.f_gold));
    }

    [Fact]
    public void One_wrong_bit_in_the_slot_list_or_the_keys_is_never_believed()
    {
        SaveLife(slot: 0, gold: 1);
        DB.SaveKey(DBKey.LiLianPoint, 5000);
        DB.SaveAndWait();
        var listed = DB.LoadCunDang();
        foreach (var file in (string[])[ListFile, Path.Combine(Folder, "keys")])
        {
            var whole = File.ReadAllBytes(file);
            for (var at = 0; at < whole.Length; at++)
            {
                File.WriteAllBytes(file, [.. whole[..at], (byte)(whole[at] ^ 1), .. whole[(at + 1)..]]);
                DataFolder.Use(new DiskFolder(Folder));
                Assert.Equal(listed, DB.LoadCunDang());
                Assert.Equal(5000, Talents.Points);
            }
            File.WriteAllBytes(file, whole);
        }
    }

    [Fact]
    public void A_slow_disk_gets_only_the_last_of_the_saves_that_wait()
    {
        using var disk = new ManualResetEventSlim();
        List<byte> written = [];
        DataFile Slow(string name, byte content) => new(name, () =>
        {
            disk.Wait();
            written.Add(content);
            return [content];
        });
        DataFolder.Current.Write(Slow("list", 0));
        for (byte save = 1; save <= 9; save++) DataFolder.Current.Write(Slow("save", save));
        disk.Set();
        Assert.True(DataFolder.Current.Flush());
        Assert.Equal([0, 9], written);
    }

    [Fact]
    public void Small_files_without_a_checksum_are_still_read()
    {
        File.WriteAllText(Path.Combine(Folder, "keys"), $"{{\"{DBKey.LiLianPoint.ToKeyString()}\":70}}");
        Restart();
        Assert.Equal(70, Talents.Points);
    }

    [Fact]
    public void A_second_copy_is_kept_out_but_a_lock_file_alone_keeps_nobody_out()
    {
        using (var first = FolderLock.Take(Folder))
        {
            Assert.NotNull(first);
            Assert.Null(FolderLock.Take(Folder));
        }
        using var later = FolderLock.Take(Folder);
        Assert.NotNull(later);
    }

    [Theory, InlineData("keys"), InlineData("list"), InlineData("index"), InlineData("nothing")]
    public void Ending_a_life_on_a_full_disk_is_all_or_nothing(string blocked)
    {
        SaveLife(slot: 0, gold: 1);
        Obstruct(blocked == "list" ? ListFile : Path.Combine(Folder, blocked == "index" ? DBKey.HistoryList.ToKeyString() : blocked));
        new GameOverPage().Init(null);
        var done = blocked == "nothing" ? 1 : 0;
        Assert.Equal((done, done, 1 - done), (Talents.Points, HistoryManager.LoadList().list.Count, DB.LoadCunDang().Count));
        Restart();
        Assert.Equal((done, done, 1 - done), (Talents.Points, HistoryManager.LoadList().list.Count, DB.LoadCunDang().Count));
    }

    [Fact]
    public void A_save_that_fails_loses_nothing_and_the_list_does_not_claim_it()
    {
        var file = SaveLife(slot: 0, gold: 111);
        var listed = DB.GetCunDang(0);
        Obstruct(file);
        ZhuJue.f_gold = 222;
        Option.f_day = 50;

        Assert.False(DB.SaveAndWait());

        Restart();
        Assert.Equal(listed, DB.GetCunDang(0));
        Assert.Equal((LoadResult.Loaded, 111), (DB.Load(0), ZhuJue.f_gold));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void At_the_end_a_failed_save_is_reported_only_if_no_later_one_succeeded(bool savesAgain)
    {
        var file = SaveLife(slot: 0, gold: 111);
        using var failed = new ManualResetEventSlim();
        DataFolder.Current.Failed += failed.Set;
        Obstruct(file);
        DB.Save();
        Assert.True(failed.Wait(TimeSpan.FromSeconds(30), TestContext.Current.CancellationToken));

        Directory.Delete(file + ".new");
        DB.SaveKey(DBKey.LiLianPoint, 1);
        if (savesAgain) DB.Save();
        Assert.Equal(savesAgain, GameApp.Stop());
    }

    [Fact]
    public void A_year_that_is_being_settled_is_not_saved_and_the_hold_ends_with_the_life()
    {
        SaveLife(slot: 0, gold: 111);
        DB.HoldSaves();
        ZhuJue.f_gold = 222;
        Assert.False(DB.SaveAndWait());
        DB.Load(0);
        Assert.Equal(111, ZhuJue.f_gold);

        ZhuJue.f_gold = 333;
        DB.Save();
        DB.Load(0);
        Assert.Equal(333, ZhuJue.f_gold);
    }

    [Theory]
    [InlineData("")]
    [InlineData("../escaped")]
    [InlineData("/tmp/escaped")]
    [InlineData("keys")]
    public void A_file_name_that_no_save_gave_is_neither_read_nor_written(string name)
    {
        SaveLife(slot: 0, gold: 111);
        CunDang2Manager.Save([DB.GetCunDang(0) with { savepath = name }]);
        Assert.Equal(LoadResult.Missing, DB.Load(0));

        ZhuJue.f_gold = 222;
        Assert.True(DB.SaveAndWait());

        Restart();
        Assert.Matches("^[0-9]+$", DB.GetCunDang(0).savepath);
        Assert.Equal((LoadResult.Loaded, 222), (DB.Load(0), ZhuJue.f_gold));
    }

    [Theory]
    [InlineData("cut"), InlineData("foreign"), InlineData("missing")]
    public void The_copy_steps_in_for_a_spoiled_list_and_the_next_save_keeps_the_other_slots(string how)
    {
        SaveLife(slot: 4, gold: 1);
        var listed = DB.LoadCunDang();
        Spoil(ListFile, how);
        Restart();
        Assert.Equal(listed, DB.LoadCunDang());

        SaveLife(slot: 0, gold: 2);
        Restart();
        Assert.Equal((LoadResult.Loaded, 1), (DB.Load(4), ZhuJue.f_gold));
    }

    [Fact]
    public void Deleting_takes_a_slot_off_both_lists_and_leaves_its_file()
    {
        var file = SaveLife(slot: 0, gold: 1);
        SaveLife(slot: 1, gold: 2);
        DB.DeleteCunDang(0);
        Restart();
        Assert.Equal(1, Assert.Single(DB.LoadCunDang()).slotid);
        Spoil(ListFile, "cut");
        Assert.Equal(1, Assert.Single(DB.LoadCunDang()).slotid);
        Assert.True(File.Exists(file));
    }

    [Fact]
    public void Short_lists_of_the_stored_form_give_defaults()
    {
        var slots = CunDang2Manager.GetSave(new CunDangNew { savepath = ["a", "b"], slotid = [5], isplaying = [true], uid = [null!] });
        Assert.Equal([new() { savepath = "a", slotid = 5 }, new() { savepath = "b", slotid = 0, isplaying = false }], slots);
    }

    [Theory]
    [InlineData(5, 1)]
    [InlineData(6, 0)]
    public void Only_an_old_installation_gets_its_list_from_the_copy(int version, int slots)
    {
        SaveLife(slot: 0, gold: 1);
        CunDang2Manager.Save([]);
        DB.SaveKey(DBKey.VersionCode, version);
        Version.UpdateVersion();
        Assert.Equal((slots, 20), (DB.LoadCunDang().Count, DB.LoadKeyToInt(DBKey.VersionCode)));
    }

    [Fact]
    public void Losing_the_key_store_does_not_empty_the_slot_list()
    {
        SaveLife(slot: 0, gold: 1);
        foreach (var file in Directory.GetFiles(Folder, "keys*")) File.Delete(file);
        Restart();
        Version.UpdateVersion();
        Assert.Single(DB.LoadCunDang());
    }

    [Fact]
    public void A_key_store_full_of_nonsense_does_not_empty_the_slot_list()
    {
        SaveLife(slot: 0, gold: 1);
        DB.SaveKey(DBKey.VersionCode, "?");
        DB.SaveKey(DBKey.CunDangs, "?");
        Version.UpdateVersion();
        Assert.Single(DB.LoadCunDang());
    }

    [Fact]
    public void Mail_read_in_one_slot_is_read_in_the_next()
    {
        SaveLife(slot: 0, gold: 1);
        SaveLife(slot: 1, gold: 2);
        M_S_Mail.All[0].f_isread = true;
        DB.Save();
        DB.Load(0);
        Assert.Equal((true, false), (M_S_Mail.All[0].f_isread, M_S_Mail.All[0].f_isdelete));
    }
}
