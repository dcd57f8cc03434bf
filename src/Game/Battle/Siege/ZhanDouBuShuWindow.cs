namespace Fenggu.Game;

/// <summary>战斗部署: both sides of a battlefield with their armies. The player may change his own army's formation, and sets out.</summary>
[Help("编制")]
public sealed class ZhanDouBuShuWindow() : SteppedWindow(Wide)
{
    const float RowHeight = 108;

    M_S_MapPoint _MapPoint = null!;

    public void init(M_S_MapPoint mapPoint)
    {
        _MapPoint = mapPoint;
        Title = mapPoint.f_showname;
        UpdateMain();
    }

    public void UpdateMain() => ShowStep(new Grid(2, 48) { Side(isAttacker: true), Side(isAttacker: false) }, null, ("出战", enterBattle));

    public void ShowArmy(M_S_Army army)
    {
        var sheet = new ArmySheet(ArmyFacts.Of(army), army.Generals());
        if (army.f_armytype == ArmyType.自军) sheet.Formation.Head.Add(GameButton.Small("更换阵形", () => ZhenXingClick(army)));
        ShowStep(sheet, UpdateMain);
    }

    public void enterBattle()
    {
        Close();
        GameDialogue.StartConversation(new D_ZhiShi(_MapPoint));
    }

    /// <summary>A side's main army first, then the stronger.</summary>
    static int SortArmy(M_S_Army x, M_S_Army y) => (y.f_iszhujiang, y.f_binngli).CompareTo((x.f_iszhujiang, x.f_binngli));

    void ZhenXingClick(M_S_Army army)
    {
        var board = new FormationBoard(army.Generals(), army.f_zhenxing);
        void SelectZhenXing()
        {
            if (!board.Accepts()) return;
            army.f_zhenxing = board.GetCurrentZhenXing();
            ShowArmy(army);
        }
        ShowStep(board, () => ShowArmy(army), ("确定", SelectZhenXing));
    }

    Section Side(bool isAttacker)
    {
        var rows = _MapPoint.Side(isAttacker);
        var main = rows.Order(Comparer<M_S_Army>.Create(SortArmy)).FirstOrDefault();
        var soldiers = rows.Sum(row => row.f_binngli + row.f_buqu);
        var morale = rows.Sum(row => row.f_binngli * row.f_shiqi + row.f_buqu * row.f_buqushiqi) / Math.Max(1, soldiers);
        var mainWall = _MapPoint.Armies(ArmyType.城).Find(wall => wall.f_showname == BattleGrid.MainCityName);
        int? walls = isAttacker ? null : mainWall?.f_binngli ?? 0;
        var list = rows.Select(row => new ZhanDouBuDuiOption { Height = RowHeight }.With(option => option.Init(row, ShowArmy)));
        return new Section(isAttacker ? "攻城部队" : "守城部队")
        {
            new SideSummary(main?.f_wujiang1, main?.f_shili, main?.f_suoshu, soldiers, morale, walls),
            new ScrollView { new VBox(10) { list } }.Sized(height: 5 * (RowHeight + 10)),
        };
    }
}
