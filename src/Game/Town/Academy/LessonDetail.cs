namespace Fenggu.Game;

/// <summary>A course of the academy (太学) in one sub-ability. Its terms follow from what the player knows already.</summary>
/// <param name="limit">Where the next volume begins. It is only shown: the gain may pass it.</param>
public sealed record LessonDetail(M_G_Attribute Subject, string Volume, string Cover, int cost, int limit, (int Min, int Max) add, int day)
{
    public const int Highest = 100;

    public int Level { get; } = Subject.In(ZhuJue.NengLi);

    public string lessonname => Subject.f_showname + Volume;

    public static LessonDetail Of(M_G_Attribute subject) => subject.In(ZhuJue.NengLi) switch
    {
        >= 90 => new(subject, "·特", "wuyi", cost: 500, limit: 100, add: (4, 8), day: 30),
        >= 70 => new(subject, "·下", "moulue", cost: 150, limit: 90, add: (5, 10), day: 20),
        >= 40 => new(subject, "·中", "neizheng", cost: 50, limit: 70, add: (8, 15), day: 15),
        _ => new(subject, "·上", "wencai", cost: 20, limit: 40, add: (10, 20), day: 10),
    };

    public void Take()
    {
        var reached = Math.Min(Highest, Level + RandomA.Range(add.Min, add.Max + 1));
        ZhuJue.f_gold -= cost;
        ZhuJue.NengLi.Set(Subject.f_dbname, reached);
        Option.DayPassAndTiLi(day, 0.5f);
        DB.Save();
        var gain = $"【{Subject.f_showname}】  {Level} => {reached} （+{reached - Level}）";
        GameResult.ShowResult(lessonname, gain);
    }
}
