namespace Fenggu.Game;

/// <summary>A building on the mansion screen: it opens the building's page, or says what it takes to build it.</summary>
public sealed class FuDiButton : YardSign
{
    readonly M_S_FuDiSheShi facility;

    public FuDiButton(M_S_FuDiSheShi facility) : base(facility.f_showname)
    {
        this.facility = facility;
        Clicked = OnClick;
    }

    public string F_Name => facility.f_name;

    public void OnClick()
    {
        (facility.f_isunlock ? SE.Page : SE.Click).Play();
        if (facility.f_isunlock) Open();
        else if (Obstacle() is { } obstacle) GameResult.Say(obstacle);
    }

    protected override void KeepUp()
    {
        var name = facility.f_showname;
        var isBuilt = facility.f_isunlock;
        Show(isBuilt && facility.f_haslv ? $"{facility.f_lv}级{name}" : name, isBuilt);
        RedPoint.Active = isBuilt && MansionMarks.WaitsIn(name);
        if (IsPointedAt) Hint = isBuilt ? facility.GivesNow() : "尚未建造。" + Prospect();
    }

    void Open()
    {
        switch (facility.f_showname)
        {
            case Mansion.Residence: GamePage.ShowJiangJunFu(); break;
            case Mansion.Council: GamePage.ShowYiShiTing(); break;
            case Mansion.Library: GamePage.ShowWanJuanLou(); break;
            case Workshop.Name: GamePage.ShowShengChan(facility); break;
            case Stable.Name: GamePage.ShowMaShe(); break;
            case "库藏": GamePage.ShowKuCang(); break;
            case Drill.HallName: GamePage.ShowYanWuTang(); break;
            case Bookroom.Name: GamePage.ShowShuZhai(); break;
            case TrainingGround.Name: GamePage.ShowLianWuChang(); break;
            // The pavilion and the armoury have no page: they serve the study and the training ground.
            default: GameResult.Say(facility.GivesNow()); break;
        }
    }

    /// <summary>A promotion builds what waits for its grade.</summary>
    string Prospect() => new BuildPlan(facility) switch
    {
        { IsConditionMet: true } => "可在将军府动工。",
        { Next.f_needguanjie: not GuanJie.无 and var grade } => $"官至{grade}，自会落成。",
        { Next: var level } => $"将军府达到{level?.f_needzhengtinglv}级，便可动工。",
    };

    string? Obstacle()
    {
        if (facility.NextLevel() is not { } level) return null;
        var isMet = new BuildPlan(facility).IsConditionMet;
        if (level.f_needguanjie != GuanJie.无) return isMet ? null : $"官阶达到{level.f_needguanjie}解锁";
        return isMet ? "前往将军府建造" : $"将军府达到{level.f_needzhengtinglv}级解锁";
    }
}
