namespace Fenggu.Game;

// What a step gives and takes. Nothing falls below zero, and each change is told in a line.
public partial class QA_Common
{
    const int Full = 100;

    public void OtherDeal(M_G_MissionIIQA row)
    {
        foreach (var (type, words, numbers, shares) in row.Effects()) OtherDealOne(type, words, numbers, shares);
    }

    public void OtherDealOne(QADealType dealtype, List<string> param_str, List<int> param_int, List<float> param_float)
    {
        var amount = param_int.FirstOrDefault();
        switch (dealtype)
        {
            case QADealType.任务时间: ChangeDays(Math.Max(1 - _mission.f_days, amount)); break;
            case QADealType.主角体力: ChangeStamina(amount); break;
            case QADealType.资金: ChangeGold(amount); break;
            case QADealType.资金比例: ChangeGold(Mathf.RoundToInt(param_float[0] * -ZhuJue.f_gold)); break;
            case QADealType.增加部曲: Enlist((M_G_BingZhong)variables[QuizKeys.Troops], amount); break;
            case QADealType.减少部曲: LoseSoldiers(param_float[0]); break;
            case QADealType.资源: ChangeStock(M_G_CaiLiao.Require(param_str[0]), amount); break;
            case QADealType.宝物:
                var item = ShengChenUtil.CreateBaoWu((M_G_BaoWu)variables[QuizKeys.Item], ZhuJue.I, NeedCaiLiao: false);
                QuizNotes.Add($"获得了「{item.f_showname}」", ResultType.GOOD);
                break;
            case QADealType.命数:
                Option.I.f_mingshu = Math.Clamp(Option.I.f_mingshu + amount, 0, Full);
                Tell(amount, "你的命数提高了", "你的命数降低了");
                break;
            case QADealType.体魄:
                Option.I.f_tipo = Math.Clamp(Option.I.f_tipo + amount, 0, Full);
                Tell(amount, "你的体魄提升了", "你的体魄下降了");
                break;
            case QADealType.部曲士气:
                ZhuJue.I.f_shiqi = Math.Max(0, ZhuJue.I.f_shiqi + amount);
                Tell(amount, "部曲士气上升了", "部曲士气下降了");
                break;
        }
    }

    static void Tell(int change, string gain, string loss) =>
        QuizNotes.Add(change > 0 ? gain : loss, change > 0 ? ResultType.GOOD : ResultType.BAD);

    static void ChangeStamina(int amount)
    {
        var change = Math.Clamp(amount, -ZhuJue.f_tili, Full - ZhuJue.f_tili);
        ZhuJue.f_tili += change;
        if (amount < 1) ZhuJue.CheckTiLi();
        Tell(amount, $"体力+{change}", $"体力-{-change}");
    }

    static void ChangeGold(int amount)
    {
        var change = Math.Max(-ZhuJue.f_gold, amount);
        ZhuJue.f_gold += change;
        Tell(change, $"资金+{change}", $"资金-{-change}");
    }

    static void ChangeStock(M_G_CaiLiao material, int amount)
    {
        var stock = CangKu.GetCaiLiaoQty(material.f_name);
        if (stock < 1 && amount < 1) return;
        var change = Math.Max(-stock, amount);
        CangKu.AddCaiLiao(material.f_name, change);
        Tell(change, $"获得了「{material.f_showname}」×{change}", $"失去了「{material.f_showname}」×{-change}");
    }

    static void Enlist(M_G_BingZhong type, int offered)
    {
        var soldiers = Math.Min(offered, WuGuanManager.BuQuShengYuRenShu());
        if (soldiers < 1)
        {
            QuizNotes.Add("部曲编制已满,无法加入", ResultType.NORMAL);
            return;
        }
        ZhuJue.I.Enlist(type, soldiers);
        QuizNotes.Add($"获得了{soldiers}名「{type.f_showname}」", ResultType.GOOD);
    }

    /// <summary>Every unit keeps its last man.</summary>
    static void LoseSoldiers(float share)
    {
        var lost = 0;
        foreach (var unit in ZhuJue.I.GetBuQus().Where(unit => unit.f_qty > 0))
        {
            var loss = Math.Min(unit.f_qty - 1, Mathf.FloorToInt(share * unit.f_qty));
            unit.f_qty -= loss;
            lost += loss;
        }
        if (lost > 0) QuizNotes.Add($"失去了{lost}名士兵", ResultType.BAD);
    }

    void ChangeDays(int change)
    {
        _mission.f_days += change;
        if (change < 1) QuizNotes.Add($"任务天数-{-change}", ResultType.GOOD);
        else QuizNotes.Add($"任务天数+{change}", ResultType.BAD);
    }
}
