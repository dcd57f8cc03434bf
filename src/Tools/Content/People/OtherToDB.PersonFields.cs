namespace Fenggu.Tools;

// The columns of a historical person that come from the rosters or follow from his others.
static partial class OtherToDB
{
    /// <summary>Yes, in a roster's cell.</summary>
    public const string YesMark = "○";

    public static void CreateWuJiangRare()
    {
        foreach (var person in M_G_WuJiang.All)
        {
            var letter = M_T_WuJiang12.GetEntity(person.f_name)?.f_gefu;
            if (letter == null) Log.Warning("NNN:" + person.f_name);
            person.f_rare = letter switch
            {
                "Ｓ" => WuJiang_Rare.绝,
                "Ａ" => WuJiang_Rare.甲,
                "Ｂ" => WuJiang_Rare.乙,
                "Ｃ" => WuJiang_Rare.丁,
                _ => person.f_rare,
            };
        }
    }

    public static void SetWuJiangOtherInfo()
    {
        foreach (var person in M_G_WuJiang.All)
        {
            if (M_T_WuJiang12.GetEntity(person.f_name) is { } row)
            {
                person.f_yili = row.f_yili;
                person.f_yongmeng = row.f_yongmeng;
            }
            else Log.Warning(person.f_name);
        }
    }

    public static void SetYeXin()
    {
        foreach (var person in M_G_WuJiang.All)
        {
            var row = M_T_WuJiang9.GetEntity(person.f_name)
                ?? M_T_WuJiang9.FindEntity(other => other.f_zi != "" && other.f_zi == person.f_zi);
            if (row == null) Log.Warning(person.f_name);
            person.f_yexin = row?.f_yexin ?? -1;
        }
    }

    /// <summary>Sets likes and clears none. The roster has no column for instruments; its books stand for them.</summary>
    public static void CreateWuJiangLike()
    {
        foreach (var person in M_G_WuJiang.All)
        {
            if (M_T_WuJiang13.GetEntity(person.f_name) is not { } row)
            {
                Log.Warning(person.f_name + "No13");
                continue;
            }
            person.f_l_yueqi |= row.f_l_shuji == YesMark;
            person.f_l_baowu |= row.f_l_baowu == YesMark;
            person.f_l_jiu |= row.f_l_jiu == YesMark;
            var marks = new[] { row.f_l_shuji, row.f_l_baowu, row.f_l_jiu }.Count(cell => cell == YesMark);
            if (marks != 1) Log.Info($"{person.f_name}:{marks}");
        }
    }

    public static void SetZuXing()
    {
        foreach (var person in M_G_WuJiang.FindEntities(person => !person.f_is_shaoshuminzu)) person.f_zuxing = person.f_xing;
    }

    /// <summary>The career of the highest of 军事, 内政 and 谋略; ties go to 谋士, then to 文臣.</summary>
    public static void CreateWuJiangZhiYe()
    {
        foreach (var person in M_G_WuJiang.All)
        {
            var best = Math.Max(person.f_r_junshi, Math.Max(person.f_r_neizheng, person.f_r_moulue));
            person.f_zhiye = best == person.f_r_moulue ? ZhiYe.谋士 : best == person.f_r_neizheng ? ZhiYe.文臣 : ZhiYe.武官;
        }
        Log.Info($"{Count(ZhiYe.武官)}/{Count(ZhiYe.谋士)}/{Count(ZhiYe.文臣)}");

        static int Count(ZhiYe career) => M_G_WuJiang.All.Count(person => person.f_zhiye == career);
    }

    /// <summary>Whoever has no troop type gets that of his best arm, of level 2 if he is peerless.</summary>
    public static void CreateWuJiangBingZhong()
    {
        foreach (var person in M_G_WuJiang.FindEntities(person => person.f_bingzhong == ""))
        {
            var level = person.f_rare == WuJiang_Rare.绝 ? 2 : 1;
            if (person.Abilities is { } abilities && M_G_BingZhong.Basic(BestArm(abilities), level) is { } troop)
                person.f_bingzhong = troop.f_name;
            else Log.Warning("无兵种：" + person.f_name);
        }
    }

    public static void CreateWuJiangSpecialLike()
    {
        foreach (var person in M_G_WuJiang.All) ChooseFavourite(person);
    }

    /// <summary>The gift he likes best: one of his grade, of a kind that he likes.</summary>
    public static void ChooseFavourite(M_G_WuJiang person)
    {
        var grade = (Rare)Math.Min((int)person.f_rare + 1, (int)Rare.逸品);
        var items = LikedKinds(person)
            .SelectMany(kind => M_G_BaoWu.FindEntities(item => item.f_itemtype == kind && item.f_rare == grade && !item.f_isunique));
        if (Session.Dice.Pick([.. items]) is { } liked) person.f_special_like = liked.f_name;
        else Log.Info(person.f_name + "NoLike");
    }

    /// <summary>Pools the characters of the women's courtesy names.</summary>
    public static void createZi()
    {
        foreach (var row in M_T_WuJiang9.FindEntities(row => row.f_xingbie == nameof(Sex.女))) NamePools.AddCourtesyName(row.f_zi, Sex.女);
    }

    static BingZhongType BestArm(M_G_NengLi abilities) =>
        abilities.f_js_bubing > Math.Max(abilities.f_js_qibing, abilities.f_js_gongbing) ? BingZhongType.步兵
        : abilities.f_js_gongbing > Math.Max(abilities.f_js_qibing, abilities.f_js_bubing) ? BingZhongType.弓兵
        : BingZhongType.骑兵;

    static IEnumerable<ItemType> LikedKinds(M_G_WuJiang person)
    {
        if (person.f_l_yueqi) yield return ItemType.乐器;
        if (person.f_l_jiu) yield return ItemType.美酒;
        if (person.f_l_baowu) yield return ItemType.宝物;
    }
}
