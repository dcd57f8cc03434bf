namespace Fenggu.Game;

/// <summary>人生目标: a life goal, told in chapters.</summary>
public interface ILifeGoal
{
    /// <summary>Places the first step of the current chapter.</summary>
    void NextStep();

    /// <summary>Sets the progress that earns the current chapter.</summary>
    void NextPart();

    /// <summary>Takes back every step of the current chapter.</summary>
    void Fail();

    Difficult GetDifficult();

    string GetDesc();
}

/// <summary>天下无双: to be without equal under heaven.</summary>
public sealed class RSMB_TianXiaWuShuang : ILifeGoal
{
    const RenShengMuBiao _RenShengMuBiao = RenShengMuBiao.天下无双;
    const Difficult _Difficult = Difficult.困难;

    static List<M_S_ZhuXian> Chapter =>
        M_S_ZhuXian.FindEntities(step => step.f_renshengmubiao == _RenShengMuBiao && step.f_step == Option.I.f_zhuxian_step);

    static M_S_ZhuXian? Opening => Chapter.Find(step => step.f_index == 0);

    public void NextStep() => Behaviours.Create<ZhuXianCommon>(Opening?.f_classname ?? "")?.InitEvent();

    public void NextPart() => Option.I.f_zhuxianprogressmax = Opening?.f_progress ?? 0;

    public void Fail()
    {
        foreach (var step in Chapter)
        {
            step.f_status = LiShiEventStatus.未发生;
            step.f_mappoint?.Delete();
        }
    }

    public Difficult GetDifficult() => _Difficult;

    public string GetDesc() => Option.I.f_zhuxian_status switch
    {
        ZhuXianZhuangTai.等待中 => "获得对决胜利",
        ZhuXianZhuangTai.进行中 => Chapter.Find(step => step.f_status == LiShiEventStatus.发生中)?.f_title ?? "",
        _ => "已完成",
    };
}
