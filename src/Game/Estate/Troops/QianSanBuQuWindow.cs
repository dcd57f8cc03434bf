namespace Fenggu.Game;

/// <summary>遣散部曲: asks how many soldiers of a unit are to be sent home.</summary>
public sealed class QianSanBuQuWindow : AmountWindow
{
    M_S_BuQu unit = null!;
    CityQianSanInfo? cityRecord;
    Action? then;

    protected override bool CanConfirm => cityRecord != null || base.CanConfirm;

    public void init(M_S_BuQu buQu, Action continuation)
    {
        unit = buQu;
        then = continuation;
        Title = "遣散 " + unit.f_bingzhong.f_showname;
        Speaker.Active = false;
        Body.Insert(0, new Picture(unit.f_bingzhong.IconSprite(), height: 220));
        Ask(0, unit.f_qty, $"/ {unit.f_qty}");
    }

    /// <summary>For a city's list: the number is only noted in the record.</summary>
    public void initCity(CityQianSanInfo record, Action continuation)
    {
        cityRecord = record;
        init(record.buQu, continuation);
        Amount.Value = record.qty;
    }

    public void confirmQianSan()
    {
        TrainingGround.Discharge(unit, Amount.Value);
        DB.Save();
        Finish();
    }

    protected override void OnConfirmed()
    {
        if (cityRecord != null)
        {
            cityRecord.qty = Amount.Value;
            Finish();
            return;
        }
        var question = $"{Amount.Value}名{unit.f_bingzhong.f_showname}即将被你遣散。此项操作将不能撤销，确定要遣散吗？";
        Question.YesOrNo("遣散", question, confirmQianSan).MakeGrave();
    }

    void Finish()
    {
        Close();
        then?.Invoke();
    }
}
