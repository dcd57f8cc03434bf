namespace Fenggu.Game;

/// <summary>战斗: a simulated battle with borrowed generals. Nothing is saved while it is fought, and nothing of it stays.</summary>
public sealed class TT_06_ZhanDou() : Lesson(TutorType.战斗)
{
    const string Enter = "进入模拟战", Deploy = "调整位置", Reward = "获得兵书", Return = "结束战斗";
    const string Foe = "将军", Ally = "关羽", Deputy = "赵云", Book = "兵道";
    const int FoesRating = 60, Rounds = 30, MidYear = 180, TooLate = 5;

    static readonly (int Soldiers, int X, int Y)[] Foes = [(2000, 2, 8), (1500, 1, 5), (500, 1, 4), (500, 3, 5)];

    Job? _sequence;
    M_S_MapPoint? ground;
    int foesOwnRating;

    public override string[] Events => [Enter, Deploy, Reward];

    public override bool IsInItsScene => base.IsInItsScene || BattleManager.instance is { _battlePhase: not BattlePhase.GameOver };

    /// <summary>A win on this field is no achievement.</summary>
    public static bool IsSimulated(M_S_MapPoint field) => field == TT_06_ZhanDou.GetInstance().ground;

    public override bool CanStart() =>
        IsAtHome && IsViewFree && Option.I.f_jingguo < TooLate && (Option.I.f_jingguo > 1 || Option.f_day >= MidYear);

    public override void TutorMsg(string event_name)
    {
        switch (event_name)
        {
            case Enter: OfferChoice(Enter, enterBattle); break;
            case Deploy when _IsHolding: EndDemonstration(); break;
            case Deploy: _sequence = BattleManager.StartTiaoZhengTutor(); break;
            case Reward: GiveBook(); break;
        }
    }

    public void enterBattle()
    {
        DB.Save();
        DB.HoldSaves();
        var field = TempField.Open("模拟战", BattleGroundType.平原, MapPointType.事件);
        ground = field.Point;
        Muster(field);
        BattleManager._isAuto = false;
        SideTrip.Battle(field.Point, Rounds, [BattleShengLiTiaoJian.攻陷], _ => battleBack(field.Point));
    }

    public void battleBack(M_S_MapPoint point)
    {
        TempField.Remove(point);
        M_S_WuJiang.Require(Foe).f_r_junshi = foesOwnRating;
        DB.ReleaseSaves();
        // The battle may have been fought out before all of its steps were shown.
        if (_Details.Find(step => step.f_key == Return) is { } last)
        {
            _Index = last.f_index;
            _IsHolding = true;
        }
        GameTutor.Next(Return);
        DB.Save();
    }

    void Muster(TempField field)
    {
        var foot = M_G_BingZhong.Basic(BingZhongType.步兵)!;
        var horse = M_G_BingZhong.Basic(BingZhongType.骑兵)!;
        var foe = M_S_WuJiang.Require(Foe);
        foesOwnRating = foe.f_r_junshi;
        foe.f_r_junshi = FoesRating;
        foreach (var (soldiers, x, y) in Foes) field.AddArmy(ArmyType.敌军, isAttacker: false, foe, ZhenXing.圆阵, foot, soldiers, (x, y));
        field.AddWall(BattleGrid.MainCityName, 150, (2, 8));
        field.AddWall(BattleGrid.OutworkName, 100, (1, 5));
        field.AddArmy(ArmyType.友军, isAttacker: true, M_S_WuJiang.GetEntity(Ally) ?? foe, ZhenXing.钩形阵, foot, 3000, (1, 0));
        field.AddArmy(ArmyType.自军, isAttacker: true, ZhuJue.I, ZhenXing.方阵, horse, 5000, (3, 0)).f_wujiang2 = M_S_WuJiang.GetEntity(Deputy);
    }

    static void GiveBook()
    {
        var book = M_S_LessonII.Require(Book);
        book.f_qty++;
        GameResult.Say("获得书籍" + book.f_lessonname.BanKuoHao(), ResultType.GOOD);
    }

    void EndDemonstration()
    {
        _sequence?.Stop();
        BattleManager.EndTiaoZhengTutor();
    }
}
