namespace Fenggu.Game;

/// <summary>访客: a visitor in the council hall pays a call, brings a present or asks a question. Then he leaves, however it went.</summary>
[Talk("访客", Roles = "zhujue fangke",
    Variables = "zhujuexingming zhujuechenghu type liwu wenti daan1 daan2 daan3 zhengquedaan iscorrect jijie wuren zhijiao guanxi " +
        "zuncheng lun",
    Keys = "baifangfinish liwufinish answer1 answer2 answer3")]
public sealed partial class D_FangKe : DialogueInfo
{
    const int MostChoices = 3, Wordings = 2;
    readonly M_S_FangKe _FangKe;
    readonly Action? _FinishAction;

    public D_FangKe(M_S_FangKe fangKe, Action? action)
    {
        _FangKe = fangKe;
        _FinishAction = action;
        var visitor = fangKe.f_wujiang!;
        var manner = new Manner(visitor);
        (WuJiangs["zhujue"], WuJiangs["fangke"]) = (ZhuJue.I.f_name, visitor.f_name);
        variables["zhujuexingming"] = ZhuJue.I.FullName();
        variables["zhujuechenghu"] = ZhuJue.I.GetChengHu();
        variables["jijie"] = $"{Option.I.f_jijie}";
        variables["wuren"] = visitor.f_wj_zhiye == ZhiYe.武官;
        variables["zhijiao"] = visitor.f_qinmi >= Closeness.Friend;
        variables["guanxi"] = manner.Footing;
        variables["zuncheng"] = manner.Address;
        var type = fangKe.f_shijian switch { Visits.Call => "baifang", Visits.Gift => "songli", _ => "wenti" };
        variables["type"] = type;
        variables["lun"] = Turns.Next(type, Wordings);
        variables["liwu"] = fangKe.f_shijian == Visits.Gift ? Visits.PresentOf(fangKe).f_showname : "";
        variables["wenti"] = fangKe.f_question;
        variables["zhengquedaan"] = fangKe.f_zhengquedaan;
        actions["baifangfinish"] = () => Finish(wentWell: true, SE.OK1);
        actions["liwufinish"] = actions["baifangfinish"];
        for (var number = 1; number <= MostChoices; number++)
        {
            var choice = fangKe.f_answers.ElementAtOrDefault(number - 1) ?? "";
            variables[$"daan{number}"] = choice;
            actions[$"answer{number}"] = () => Answer(choice);
        }
    }

    void Answer(string choice)
    {
        var isCorrect = choice == _FangKe.f_true_answer;
        variables["iscorrect"] = isCorrect;
        Finish(isCorrect, SE.OK2);
    }

    void Finish(bool wentWell, SE sound)
    {
        if (!M_S_FangKe.All.Contains(_FangKe)) return;
        if (wentWell)
        {
            sound.Play();
            Visits.Receive(_FangKe);
        }
        else _FangKe.Delete();
        _FinishAction?.Invoke();
        DB.Save();
    }
}
