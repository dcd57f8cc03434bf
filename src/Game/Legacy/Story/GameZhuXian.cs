namespace Fenggu.Game;

/// <summary>主线: the story of the player's life goal. Progress earns a chapter, which must then be played within a year.</summary>
public static class GameZhuXian
{
    static readonly Dictionary<RenShengMuBiao, ILifeGoal> classDictionary = new() { [RenShengMuBiao.天下无双] = new RSMB_TianXiaWuShuang() };

    static M_S_Option Life => Option.I;

    public static void EventStart(M_S_ZhuXian eventg)
    {
        if (eventg.EventObject() is { } step) GameDialogue.StartConversation(step);
    }

    public static void ProgressUp(RenShengMuBiao muBiao)
    {
        if (Life.f_renshengmubiao != muBiao || Life.f_zhuxian_status != ZhuXianZhuangTai.等待中) return;
        Life.f_zhuxianprogress++;
        if (Life.f_zhuxianprogress < Life.f_zhuxianprogressmax) return;
        Life.f_zhuxian_status = ZhuXianZhuangTai.进行中;
        Life.f_zhuxian_year = Life.f_nian;
        Life.f_zhuxian_day = Life.f_day;
        Life.f_zhuxian_maxday = GameDay.DaysInYear;
        NextStep(muBiao);
        CamaraManager.ShowMap();
    }

    /// <summary>Fails a chapter whose time is up.</summary>
    public static void CheckZhuXian()
    {
        var elapsed = (Life.f_nian - Life.f_zhuxian_year) * GameDay.DaysInYear + Life.f_day - Life.f_zhuxian_day;
        if (Life.f_zhuxian_status == ZhuXianZhuangTai.进行中 && elapsed > Life.f_zhuxian_maxday) Fail();
    }

    /// <summary>The chapter is played; the next waits to be earned.</summary>
    public static void NextPart()
    {
        Life.f_zhuxian_step++;
        AwaitProgress();
    }

    /// <summary>The chapter must be earned and played again.</summary>
    public static void Fail()
    {
        Fail(Life.f_renshengmubiao);
        AwaitProgress();
        CamaraManager.ShowMap();
    }

    public static void Finish() => Life.f_zhuxian_status = ZhuXianZhuangTai.已完成;

    public static void NextStep(RenShengMuBiao muBiao) => classDictionary[muBiao].NextStep();

    public static void NextPart(RenShengMuBiao muBiao) => classDictionary[muBiao].NextPart();

    public static void Fail(RenShengMuBiao muBiao) => classDictionary[muBiao].Fail();

    public static Difficult GetDifficult(RenShengMuBiao muBiao) => classDictionary[muBiao].GetDifficult();

    public static string GetDesc(RenShengMuBiao muBiao) => classDictionary[muBiao].GetDesc();

    static void AwaitProgress()
    {
        Life.f_zhuxian_status = ZhuXianZhuangTai.等待中;
        Life.f_zhuxianprogress = 0;
        NextPart(Life.f_renshengmubiao);
    }
}
