namespace Fenggu.Game;

/// <summary>An old man asks for help against a bully.</summary>
public sealed class ZX_TianXiaWuShuang1_0() : ZhuXianCommon("老翁求见", Backdrops.WillowBank, "白发当途诉不平 青锋在匣夜长鸣")
{
    protected override bool KeepsItsCell => true;

    protected override void OpenNext() => new ZX_TianXiaWuShuang1_1().InitEvent();
}

/// <summary>The bully is taught a lesson.</summary>
public sealed class ZX_TianXiaWuShuang1_1() : ZhuXianCommon("教训刘崇", Backdrops.AutumnGeese, "学得三招便欺人 不知天外有高云")
{
    public override Dictionary<int, Action> Answers => new() { [3] = () => battle("刘崇1") };

    protected override void OpenNext() => new ZX_TianXiaWuShuang1_2().InitEvent();
}

/// <summary>His master, the greatest swordsman of the age, takes notice.</summary>
public sealed class ZX_TianXiaWuShuang1_2() : ZhuXianCommon("结识王越", Backdrops.PineOnPeak, "昔年一剑动京洛 今日空山扫落花");

/// <summary>The bully, a better man now, brings word of a challenger.</summary>
public sealed class ZX_TianXiaWuShuang2_0() : ZhuXianCommon("刘崇到访", Backdrops.OpenPavilion, "负荆不为前嫌至 传语还因剑客来")
{
    protected override bool KeepsItsCell => true;

    protected override void OpenNext() => new ZX_TianXiaWuShuang2_1().InitEvent();
}

/// <summary>Two bouts with the master's first pupil: one with the sword in its sheath, one without.</summary>
public sealed class ZX_TianXiaWuShuang2_1() : ZhuXianCommon("对战高手", Backdrops.RiverPass, "渡口白衣人独立 一川寒水照霜锋")
{
    public override Dictionary<int, Action> Answers => new() { [8] = battle1, [15] = battle2 };

    public void battle1() => battle("史阿1");

    public void battle2() => battle("史阿2");
}

/// <summary>A man of the frontier tries his blade before he goes to avenge his village.</summary>
public sealed class ZX_TianXiaWuShuang3_0() : ZhuXianCommon("侠客韩龙", Backdrops.Frontier, "十年磨刃黄沙里 一诺轻生紫塞前")
{
    public override Dictionary<int, Action> Answers => new() { [12] = () => battle("韩龙") };
}

/// <summary>The way to the master's door leads past his pupils.</summary>
public sealed class ZX_TianXiaWuShuang4_0() : ZhuXianCommon("拜访王越", Backdrops.SnowyRoad, "重来石径苔痕老 守户已非旧日人")
{
    public override Dictionary<int, Action> Answers => new() { [6] = () => battle("刘崇2") };

    protected override void AfterVictory() => End();

    protected override void OpenNext() => new ZX_TianXiaWuShuang4_1().InitEvent(Row.f_pos);
}

/// <summary>The second door, on the same spot and at once.</summary>
public sealed class ZX_TianXiaWuShuang4_1() : ZhuXianCommon("再战史阿", Backdrops.MoonAndMagpies, "松间月照双锋冷 灯下人传一纸书")
{
    public override Dictionary<int, Action> Answers => new() { [6] = () => battle("史阿2") };

    public void InitEvent(Vector2 pos)
    {
        Place(pos);
        GameZhuXian.EventStart(Row);
    }
}
