namespace Fenggu.Tools;

/// <summary>Makes every profession's chains of achievements, with their rewards, from the one sheet.</summary>
sealed class AchievementStep : IContentStep
{
    public const string File = "achievements/achievements.csv";

    /// <summary>What the mansion pays out.</summary>
    public static readonly string[] RewardKinds = ["资金", "木材", "铁矿", "粮食"];

    public BuildStage Stage => BuildStage.Finish;

    public void Run(ContentBuild build)
    {
        var chains = build.Sheet(File).ToLookup(line => line["type"]);
        foreach (var profession in Enum.GetValues<ZhiYe>())
            foreach (var (level, line) in chains.SelectMany(chain => chain.Index()))
            {
                var achievement = build.From(line, Achievement(line, profession, level));
                foreach (var kind in RewardKinds.Where(kind => line[kind] != ""))
                    build.From(line, Reward(achievement, kind, line.Int(kind)));
                build.From(line, Reward(achievement, Achievements.Points, achievement.f_point));
            }
    }

    static M_S_ChengJiu Achievement(SheetLine line, ZhiYe profession, int level)
    {
        var row = M_S_ChengJiu.NewEntity();
        row.f_name = $"{profession}_{line["type"]}_{level}";
        row.f_zhiye = profession;
        row.f_type = line["type"];
        row.f_lv = level;
        row.f_iscurrent = level == 0;
        row.f_maxvalue = line.Int("target");
        row.f_desc = $"{line["title"]}：{line["text"].Replace("{}", line["target"])}";
        row.f_point = line.Int(profession.ToString());
        return row;
    }

    static M_S_ChengJiuReward Reward(M_S_ChengJiu achievement, string kind, int amount)
    {
        var row = M_S_ChengJiuReward.NewEntity();
        row.f_name = $"{achievement.f_name}_{kind}";
        row.f_chengjiu = achievement;
        row.f_type = kind;
        row.f_qty = amount;
        return row;
    }
}
