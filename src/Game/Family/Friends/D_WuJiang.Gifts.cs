namespace Fenggu.Game;

// Gifts, and the lessons that a fitting gift earns.
public sealed partial class D_WuJiang
{
    void HandOverGift()
    {
        if (Gifts.Giftable.Find(item => item.f_selected) is { } gift) Give(General, gift);
        else ResumeAt(Start.Menu);
        DB.Save();
    }

    void Give(M_S_WuJiang general, M_S_BaoWu gift)
    {
        var liking = Gifts.Liking(general, gift);
        gift.f_wujiang = general;
        gift.f_selected = false;
        addQinMi(general, Gifts.Gain(general, gift, liking));
        if (liking == SongLiWindow.XiAiLevel.任务物品) GrantWish(general, gift);
        else Thank(general, gift, liking);
        SayCloser();
        Life.Add($"{Named(Player)}向{Named(general)}赠送了{gift.f_showname.DarkRareColorText(gift.f_baowu.f_rare)}，双方的关系更加亲密了。");
    }

    void GrantWish(M_S_WuJiang general, M_S_BaoWu gift)
    {
        Companionship.Agree(general);
        variables["yaoqingwuqi"] = gift.GetDialogueText();
        variables["yaoqingwuqileixing"] = gift.f_baowu.f_itemtype switch
        {
            ItemType.弓 => "弓",
            ItemType.长兵 => "枪",
            ItemType.佩剑 => "剑",
            _ => "刀",
        };
        ResumeAt(Start.WishGranted);
    }

    void Thank(M_S_WuJiang general, M_S_BaoWu gift, SongLiWindow.XiAiLevel liking)
    {
        var address = JiaZu.isChild(general) ? Title + "大人" : Title;
        if (liking != SongLiWindow.XiAiLevel.不喜欢) (liking == SongLiWindow.XiAiLevel.个人喜好 ? SE.OK2 : SE.OK1).Play();
        variables["text"] = liking switch
        {
            SongLiWindow.XiAiLevel.个人喜好 => $"知我者莫若{address}啊！\n这正是我梦寐以求的{gift.GetDialogueText()}，{Delight(gift, address)}。",
            SongLiWindow.XiAiLevel.职业喜好 => $"能收到{address}如此厚礼，真是非常荣幸。",
            _ => $"既然是{address}的一番好意，那我便却之不恭了。",
        };
        var isWorthy = gift.f_baowu.f_rare >= GetLiWuRare(general);
        var offersLesson = isWorthy && general.f_qinmi >= Teaching.Closeness && IsAtHisHome && Teaching.CanTeach(general);
        general.f_has_songli |= isWorthy;
        variables["canqingjiao"] = offersLesson;
        ResumeAt(offersLesson ? Start.Afterword : Start.Thanks);
    }

    static string Delight(M_S_BaoWu gift, string address) => gift.f_baowu.f_itemtype switch
    {
        ItemType.宝物 => "真是感激不尽啊",
        ItemType.美酒 => "我们一起来品尝一下吧",
        _ => $"请{address}听我演奏一曲",
    };

    void AskForLesson()
    {
        var general = General;
        variables["canqingjiao"] = false;
        if (general.f_qinmi < Teaching.Closeness)
        {
            variables["answer"] = "抱歉，我现在身有要事，请恕我拒绝。";
            Refuse(TryAgain($"亲密度达到{Teaching.Closeness}"));
        }
        else if (Teaching.CanTeach(general)) GrantLesson(general);
        else
        {
            variables["answer"] = $"实在抱歉...\n当下没有能够传授{Title}的技能。";
            variables["showyuanyin"] = false;
        }
    }

    void GrantLesson(M_S_WuJiang general)
    {
        var rare = GetLiWuRare(general);
        variables["canqingjiao"] = true;
        variables["hassongli"] = general.f_has_songli;
        variables["liwurare"] = Gifts.AtLeast(rare).GetDialogueText(rare);
        actions["qingjiaozengyu"] = () => GameWindow.ShowSongLiWindow().Init(rare, [.. General.Likes()], General.f_wj_zhiye);
        if (general.f_has_songli) GameWindow.ShowQingJiaoWindow().init(general);
    }

    void CloseLesson()
    {
        var skill = QingJiaoWindow.GetLearnSkillName().BanKuoHao();
        var address = Title;
        variables["text"] = $"我现在将这[em1]{skill}[/em1]传授{address}，希望能对{address}有所帮助。";
        variables["canqingjiao"] = false;
        ResumeAt(Start.Afterword);
    }
}
