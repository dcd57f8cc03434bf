namespace Fenggu.Samples;

/// <summary>The kinds of step, and the help. `./dev lessons` shows every step of every lesson.</summary>
static class TutorialSamples
{
    [Sample("tutorial/line")]
    static void Line() => Pupil.Of(TutorType.势力任务);

    [Sample("tutorial/look")]
    static void Look() => Pupil.Of(TutorType.势力功过).Follow(until: step => step.f_special_front == "贡献考课");

    [Sample("tutorial/click")]
    static void Click() => Pupil.Of(TutorType.势力任务).Follow(until: step => step.f_special_front == "官署");

    [Sample("tutorial/target-gone", Seconds = 2)]
    static void TargetGone()
    {
        Click();
        CityManager.ShowHide(false);
    }

    [Sample("tutorial/way-home")]
    static void WayHome()
    {
        var pupil = Pupil.Of(TutorType.势力任务);
        Option.I.f_sheshi = "酒馆";
        pupil.Follow(until: step => step.f_special_front == "前往官署");
    }

    [Sample("tutorial/help")]
    static void Help()
    {
        SampleGame.Play(MainUI.ZhuJueTab);
        ZhuJuePage.instance!.Help.onClick();
    }
}
