namespace Fenggu.Game;

/// <summary>医师: the physician cures illness and sells medicine; 华佗 also has his needles.</summary>
[Talk("医生", Roles = "yishi", Variables = Shared + "step ishuatuo isjiankang cost goldenough hasused zhenjiucost tipo",
    Keys = "kanbing zhiliao zhiliao2 maiyao buyback zhenjiu")]
public sealed class D_YiShi : TownTalk
{
    const int Fee = 300, Recovery = 90;

    public D_YiShi(M_S_WuJiang wuJiang) : base("yishi", wuJiang)
    {
        var needles = MastersArt.Acupuncture;
        variables["step"] = 0;
        variables["ishuatuo"] = wuJiang.f_name == needles.Master;
        variables["hasused"] = needles.IsUsed;
        variables["zhenjiucost"] = needles.Price;
        variables["tipo"] = needles.Level;
        actions["kanbing"] = kanbing;
        actions["zhiliao"] = () => CanPay(Fee);
        actions["zhiliao2"] = zhiliao2;
        actions["maiyao"] = () => GameWindow.ShowBuyWindow().Init(wuJiang);
        actions["buyback"] = () => Step(2);
        actions["zhenjiu"] = () =>
        {
            if (CanPay(needles.Price) && !needles.IsUsed) needles.Perform(PlayerInCity);
        };
    }

    void kanbing()
    {
        variables["isjiankang"] = !ZhuJue.f_isshengbing;
        variables["cost"] = Fee;
    }

    void zhiliao2()
    {
        Pay(Fee);
        ZhuJue.f_tili = Math.Min(100, ZhuJue.f_tili + Recovery);
        ZhuJue.f_isshengbing = false;
        Step(1);
        DB.Save();
        GameResult.ShowProgress("治疗中...", GameDialogue.ContinueConversation);
    }

    void Step(int step)
    {
        variables["step"] = step;
        GoOnAt(step);
    }
}
