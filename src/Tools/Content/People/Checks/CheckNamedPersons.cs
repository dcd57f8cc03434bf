namespace Fenggu.Tools;

/// <summary>The persons whom rules, events and conversations look up by name exist, and are of the kind they are taken for.</summary>
sealed class CheckNamedPersons : IContentCheck
{
    const string Generals = """
        诸葛亮 简雍 程昱 徐晃 孙权 徐庶 庞统 曹操 于禁 毛玠 曹仁 黄盖 程普 周瑜 鲁肃 陈矫 牛金 曹洪 曹纯 甘宁
        赵云 金旋 刘度 韩玄 赵范 关羽 张飞 刘循 张任 刘璝 吴懿 邓贤 刘备 魏延 黄忠 夏侯渊 张郃 夏侯尚 曹休 法正
        刘封 庞德 关平 周仓 吕蒙 潘璋 朱然 诸葛瑾 陆逊 王甫 孟获 祝融 孟优 带来洞主 兀突骨 王平 马超 马岱 许褚 陈武
        徐盛 凌统 蒋钦 张辽 乐进 李典 赵累 冯习 马良 吴班 黄权 丁奉 马谡 申仪 申耽 郭淮 公孙瓒 严纲 田楷 公孙范
        邹丹 袁绍 麴义 颜良 文丑 刘繇 严白虎 王朗 笮融 太史慈 孙策 吕布 陈宫 高顺 臧霸 夏侯惇 淳于琼 高览 吕威璜 荀彧
        华雄 胡车儿 黄月英 诸葛均 刘表 刘琮 夏侯恩 刘璋 苏飞 李严 伊籍 霍峻 向朗 潘濬 刘琦 刘磐 鄂焕 孙尚香 貂蝉 蒋干
        蔡瑁 张允 阚泽
        """;

    const string ServicePersons = """
        传令兵 司马徽 说书先生 百姓 司仪 老妇 矿工 樵夫 村长 村民 女平民 乡绅 官员 商人 将军 老翁 门卫 卫兵 恶霸 无赖
        强盗 刺客2 对手 A守城武将 贼首 贼徒 郡尉0 郡尉1 郡尉2 郡丞0 郡丞1 郡丞2 王越 刘崇1 刘崇2 史阿1 史阿2 史阿3 韩龙
        """;

    public void Check(ContentBuild build)
    {
        Require(build, Generals, NPCType.武将);
        Require(build, ServicePersons, NPCType.NPC);
        foreach (var person in M_G_WuJiang.FindEntities(person => person.f_name is "传令兵" or "官员" or "村民" or "卫兵"))
            build.Expect(person, person.f_xing + person.f_ming == person.f_name, "is also looked up by the name shown");
    }

    static void Require(ContentBuild build, string list, NPCType type)
    {
        var names = list.Split([' ', '\r', '\n'], StringSplitOptions.RemoveEmptyEntries);
        build.Require<M_G_WuJiang>(names);
        foreach (var person in M_G_WuJiang.FindEntities(person => names.Contains(person.f_name) && person.f_type != type))
            build.Error(person, $"must be of the type {type}");
    }
}
