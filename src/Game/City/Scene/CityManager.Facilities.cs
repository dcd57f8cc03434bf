namespace Fenggu.Game;

// Entering and leaving a facility. The state changes and is saved at once; zoom and walk only show it.
public sealed partial class CityManager
{
    const string LeaveKey = "离开";

    /// <param name="wuJiangs">Whom to show in place of those who are usually there.</param>
    public void EnterSheShi(M_G_SheShi sheshi, List<M_S_WuJiang>? wuJiangs = null)
    {
        Option.I.f_sheshi = sheshi.f_sheshiname;
        Option.I.f_sheshi_wujiangs = wuJiangs ?? [];
        ShowInside(sheshi, sheshi.f_enterpath.FirstOrDefault(sheshi.f_zuobiao));
        GameTutor.Next(sheshi.f_sheshiname);
        scenery.GlideTo(sheshi, () => WalkIn(sheshi));
        TargetLocation.EnterSheShi();
        DB.Save();
    }

    public void ExitSheShi()
    {
        if (Option.I.f_sheshi == "") return;
        GameTutor.Next(LeaveKey);
        Option.I.f_sheshi = "";
        DB.Save();
        scenery.IgnoresPointer = true;
        pointNode.IgnoresPointer = true;
        scenery.GlideTo(null, () =>
        {
            ShowStreets();
            GameTutor.Next(LeaveKey);
            TutorMethod.StartTutor(TutorType.体力, TutorType.空闲时间, TutorType.宝物, TutorType.战斗, TutorType.太守);
        });
    }

    void showSheShi(M_G_SheShi sheshi)
    {
        ShowInside(sheshi, sheshi.f_enterpath.LastOrDefault(sheshi.f_zuobiao));
        scenery.LookAt(sheshi);
    }

    void WalkIn(M_G_SheShi sheshi)
    {
        scenery.Walk(sheshi.f_enterpath);
        GameTutor.Next(sheshi.f_sheshiname);
        TutorMethod.StartTutor(TutorType.宝物, TutorType.太守, TutorType.君主);
    }

    void ShowInside(M_G_SheShi sheshi, Vector2 playersCell)
    {
        var city = Option.I.f_city;
        var hosts = Option.I.f_sheshi_wujiangs;
        // A year may have turned during the visit, and the host have died or been sent elsewhere.
        var atHome = hosts.Where(host => !host.f_isdead && host.f_suoshu == city);
        var persons = Gathering.SortSheShiWuJiang(hosts.Count > 0 ? atHome : Gathering.In(city, sheshi.f_sheshiname));
        sky.Active = false;
        buttonNode.Active = false;
        scenery.IgnoresPointer = false;
        pointNode.IgnoresPointer = false;
        scenery.Populate(sheshi, persons, playersCell);
        pointNode.DestroyChildren();
        pointNode.Anchor = CityScenery.IsAtRightEdge(sheshi) ? Anchor.Left : Anchor.Right;
        foreach (var point in CityPoints.In(city, sheshi.f_sheshiname)) pointNode.Add(new CityPointButton()).init(point);
        bar.ShowFacility(sheshi.f_sheshiname, hasPeople: persons.Count > 0);
    }
}
