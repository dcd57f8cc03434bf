namespace Fenggu.Tools;

/// <summary>The abilities that rules name are there, each with its columns and with a caption of its own in the person list.</summary>
sealed class CheckAbilities : IContentCheck
{
    static readonly Dictionary<MissionAttr, string> Subs = new()
    {
        [MissionAttr.军事] = "步兵 弓兵 骑兵 水战 攻城 守关",
        [MissionAttr.内政] = "农垦 商才 生产 筹集 修筑 警备",
        [MissionAttr.谋略] = "火计 破坏 煽动 伪报 离间 笼络",
        [MissionAttr.文才] = "天文 地理 经史 术数 诗词 韵律",
        [MissionAttr.武艺] = "突刺 劈斩 反击 招架 虚招 闪避",
    };

    public void Check(ContentBuild build)
    {
        foreach (var (kind, subs) in Subs)
        {
            build.Require<M_G_Attribute>(subs.Split(' ').Prepend($"{kind}"));
            if (!M_G_Attribute.Subs(kind).Select(sub => sub.f_name).SequenceEqual(subs.Split(' ')))
                build.Error(build.FileOf<M_G_Attribute>(), $"{kind} needs the sub-abilities {subs}, in this order");
        }
        var captions = "年龄 字 势力 所属 性别 身份 官阶 亲密 忠诚 评价 关系 官职 职别 士气 状态".Split(' ').ToHashSet();
        foreach (var ability in M_G_Attribute.All)
        {
            build.Expect(ability, HasItsColumns(ability), "names a column that isn't there");
            build.Expect(ability, captions.Add(ability.f_showname), "is shown like another column of the person list");
        }
    }

    static bool HasItsColumns(M_G_Attribute ability) => ability.f_ismain
        ? M_S_WuJiang.Table.FindColumn(ability.f_dbname) != null && M_S_WuJiang.Table.FindColumn(ability.f_dbexpname) != null
        : M_S_NengLi.Table.FindColumn(ability.f_dbname) != null;
}
