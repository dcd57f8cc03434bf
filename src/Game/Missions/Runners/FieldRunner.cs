namespace Fenggu.Game;

/// <summary>A mission out in the field: a quiz decides it, its days pass when that ends, and a failure uses up a run.</summary>
public abstract class FieldRunner : LevelRunner
{
    public override void Start()
    {
        if (_Mission.IsDone() || !GameMissionII.CanSetOut()) return;
        _Mission.f_iscurrent = true;
        StartQuiz();
    }

    public override void Finish()
    {
        if (_Mission.IsDeleted || _Mission.IsDone()) return;
        var info = Pay();
        Option.DayPassAndTiLi(_Mission.f_days, DaysSeconds);
        if (info.state == MissionState.失败) MissionFinish();
        else Record(info, isPerfect: _Mission.f_plus == 1);
        GameResult.ShowMissionResult(info);
        MapUI.UpdateMission();
        DB.Save();
    }
}

/// <summary>中级: one colleague may go along.</summary>
public sealed class Lv2Misson : FieldRunner;

/// <summary>上级: as many colleagues as the template names must go along.</summary>
public sealed class Lv3Misson : FieldRunner;
