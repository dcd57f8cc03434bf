namespace Fenggu.Game;

/// <summary>佐官: at the start of the year the governor asks the player, his aide, what to build or whom to entrust with a task.</summary>
[Talk("太守", Roles = Roles, Variables = Variables, Keys = Keys, Finish = "finish")]
public sealed class D_ZuoGuan : DialogueInfo
{
    // The script is shared with D_TaiShou, so both classes name all that it uses.
    public const string Roles = "taishou zhangshi zhujue";
    public const string Variables = "start wenti daan1 daan2 daan3 huifu zhujuechenghu zhujuexingming zhujuexing cityname attackcity "
        + "shuliang isqianxian fangzhendialogue";
    public const string Keys = "huida1? huida2? huida3? kaishifangzhen? neizheng? junbei? wuwei? chuzheng?";

    const int MostAnswers = 3, BestAdvice = 4, GoodAdvice = 3;

    static readonly (string Caption, string Ability)[] Tasks =
    [
        ("训练步兵", "js_bubing"), ("训练骑兵", "js_qibing"), ("训练弓兵", "js_gongbing"), ("消灭水贼", "js_shuizhan"),
        ("生产兵器", "nz_shengchan"), ("抓捕一名大盗", "r_wuyi"), ("修补城墙", "nz_xiuzhu"), ("警戒巡逻周边地区", "nz_jingbei"),
        ("破坏敌方城墙", "ml_pohuai"), ("烧毁敌方粮草", "ml_huoji"), ("拉拢附近山民", "ml_longluo"),
    ];

    public D_ZuoGuan(List<M_S_CityJianZhu> jianZhuWenTi)
    {
        var city = ZhuJue.City!;
        var slots = Draw([.. jianZhuWenTi.DistinctBy(slot => slot.f_jianzhu.f_showname)]);
        Ask($"我准备在{city.ShowName()}修建一座军事设施，请问将军你认为修建哪一样比较合适呢？", slots, slot => slot.f_jianzhu.f_showname, slot =>
        {
            CitySettlement.Build(city, slot);
            Agree(BestAdvice);
        });
    }

    public D_ZuoGuan()
    {
        var (caption, ability) = RandomA.One(Tasks);
        var generals = Draw(Candidates());
        var ranked = generals.OrderByDescending(general => general.GetNengLi().Get(ability).total).ToList();
        Ask($"我想要[em1]{caption}[/em1]，{Address}觉得此事交给谁来处理比较合适呢？", generals, general => general.FullName(), named =>
        {
            if (named == ranked[0]) Agree(BestAdvice);
            else if (named == ranked[1] && RandomA.Percent(50)) Agree(GoodAdvice);
            else variables["huifu"] = $"虽说{Address}的意见也有一定道理，但兹事体大，依我看来还是交给{ranked[0].FullName()}{ranked[0].ChengHuAfterName()}更为妥当。";
        });
    }

    static string Address => ZhuJue.I.GetChengHu();

    /// <summary>The generals of the player's city below its governor.</summary>
    internal static List<M_S_WuJiang> Candidates() =>
        M_S_WuJiang.By_suoshu(ZhuJue.I.f_suoshu).FindAll(person => person.IsGeneralInPlay() && person.f_shenfen.isNormal());

    static List<T> Draw<T>(List<T> all) => [.. Enumerable.Range(0, Math.Min(MostAnswers, all.Count)).Select(_ => RandomA.Take(all))];

    void Ask<T>(string question, List<T> answers, Func<T, string> caption, Action<T> answered)
    {
        WuJiangs["taishou"] = ZhuJue.City!.f_taishou;
        variables["start"] = 0;
        variables["wenti"] = question;
        foreach (var index in Enumerable.Range(0, MostAnswers))
        {
            variables[$"daan{index + 1}"] = index < answers.Count ? caption(answers[index]) : "";
            actions[$"huida{index + 1}"] = () => answered(answers[index]);
        }
        actions["finish"] = () => Allegiance.Leave(GameTaiShous.finish);
    }

    void Agree(int closeness)
    {
        var governor = M_S_WuJiang.Require(WuJiangs["taishou"]);
        governor.f_qinmi += closeness;
        variables["huifu"] = $"好，这事就照{Address}所说来办吧。";
        SE.OK1.Play();
        GameResult.Say($"与{governor.FullName()}的关系更加亲密了", ResultType.GOOD);
    }
}
