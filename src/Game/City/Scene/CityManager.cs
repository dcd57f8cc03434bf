namespace Fenggu.Game;

/// <summary>The city from above with the signs of its facilities, and the inside of the facility that the player has entered.</summary>
public sealed partial class CityManager : VBox
{
    const string Residence = "官邸";
    const float TargetDelay = 0.1f;

    readonly CityScenery scenery = new();
    readonly CitySky sky = new();
    readonly Node buttonNode = new();
    readonly VBox pointNode = new(Theme.Gap) { Margin = 72 };
    readonly CityBar bar;

    public CityManager()
    {
        bar = new CityBar(ShowDetail, ExitCity, ExitSheShi);
        Add(new Stack { scenery, sky, buttonNode, pointNode }.Grown().With(view => view.Clip = true), bar);
    }

    public static CityManager? instance { get; private set; }

    static M_G_City? City => M_G_City.GetEntity(Option.I.f_city);

    public static void ShowHide(bool isShow) => instance?.Active = isShow;

    public static void ShowMap() => instance?.UpdateCityMap();

    public static void ChangeSeason() => instance?.scenery.Paint(City);

    public static void SheShiClick(M_G_SheShi? sheshi)
    {
        if (sheshi != null) instance?.onClick(sheshi);
    }

    /// <summary>Visits a person at home.</summary>
    public static void EnterFuDi(M_S_WuJiang wuJiang)
    {
        if (instance != null && Facility(Residence) is { } residence) instance.EnterSheShi(residence, [wuJiang]);
    }

    public static void ShowDetail()
    {
        if (M_S_City.GetEntity(Option.I.f_city) is { } city) GamePage.ShowCity(city);
    }

    public void onClick(M_G_SheShi sheshi)
    {
        if (sheshi.f_sheshiname != Residence)
        {
            EnterSheShi(sheshi);
            return;
        }
        TargetLocation.EnterSheShi();
        GameWindow.ShowBaiFangWindow().init();
    }

    public void ExitCity()
    {
        Option.I.f_city = "";
        Option.I.f_sheshi = "";
        DB.Save();
        GameController.LoadMap();
    }

    protected override void OnWake() => instance = this;

    protected override void OnShown() => init();

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
    }

    static M_G_SheShi? Facility(string? name) => City is { } city && name != null ? M_G_SheShi.Of(city.f_citytype, name) : null;

    void init()
    {
        UpdateCityMap();
        if (Option.I.f_sheshi != "") return;
        if (Facility(TargetLocation.EnterCity()) is { } target) this.scheduleOnce(() => onClick(target), TargetDelay);
        else TutorMethod.StartTutor(TutorType.体力, TutorType.空闲时间, TutorType.宝物, TutorType.战斗, TutorType.太守, TutorType.君主);
    }

    void UpdateCityMap()
    {
        scenery.Paint(City);
        scenery.LookAt(null);
        buttonNode.DestroyChildren();
        foreach (var facility in M_G_SheShi.By_citytype(City?.f_citytype ?? ""))
            buttonNode.Add(new SheShiButton(facility).At(CityScenery.FromAbove(facility.f_zuobiao), Anchor.Bottom));
        ShowStreets();
        if (Facility(Option.I.f_sheshi) is { } entered) showSheShi(entered);
        else Option.I.f_sheshi = "";
    }

    void ShowStreets()
    {
        sky.Active = true;
        buttonNode.Active = true;
        scenery.Clear();
        pointNode.DestroyChildren();
        bar.ShowStreets();
    }
}
