namespace Fenggu.Game;

/// <summary>下级: work in the home city, whose days pass first, or goods handed in. None of it can fail.</summary>
public sealed class Lv1Misson : LevelRunner
{
    const string Working = "执行任务中...";

    public override void Start()
    {
        if (_Mission.IsDone() || !_Mission.IsHandIn() && !GameMissionII.CanSetOut()) return;
        _Mission.f_iscurrent = true;
        if (!_Mission.IsHandIn()) Work();
        else if (_Mission.Material() is { } material) AskForMaterial(material, _Mission.f_param_int[0]);
        else if (_Mission.Blueprint() is { } blueprint) GameWindow.ShowTiJiaoBaoWuWindow().initByTuZhi(blueprint, HandIn);
    }

    public override void Finish()
    {
        if (!_Mission.IsDone()) Show(Settle());
    }

    static void Show(MissionResultInfo info)
    {
        GameResult.ShowMissionResult(info);
        GameTutor.Next("进行任务");
    }

    void Work()
    {
        Option.DayPass(_Mission.f_days, DaysSeconds);
        if (Template.f_qaround > 0)
        {
            GameResult.ShowProgress(Working, StartQuiz);
            return;
        }
        var info = Settle();
        GameResult.ShowProgress(Working, () => Show(info));
    }

    void AskForMaterial(M_G_CaiLiao material, int asked) => GameWindow.ShowTiJiaoCaiLiaoWindow().Init(material, asked, 2 * asked, given =>
    {
        _Mission.f_progress = given;
        CangKu.AddCaiLiao(material.f_name, -given);
        GameResult.Say($"失去了「{material.f_showname}」×{given}", ResultType.BAD);
        Finish();
    });

    void HandIn(M_S_BaoWu item)
    {
        _Mission.f_plus = item.f_baowu.f_rare > _Mission.Blueprint()!.f_rare ? 1 : 0;
        GameResult.Say($"失去了「{item.f_showname}」", ResultType.BAD);
        item.DeleteWithDetail();
        Finish();
    }

    MissionResultInfo Settle()
    {
        var info = Pay();
        if (_Mission.IsHandIn()) MissionGoods.MarkHandedIn(_Mission);
        ZhuJue.UseTiLi(Template.f_days);
        Record(info, isPerfect: false);
        DB.Save();
        return info;
    }
}
