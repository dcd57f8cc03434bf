namespace Fenggu.Game;

/// <summary>The end of the year start: the ceremony of a new post, or the governor's question to the player, his aide.</summary>
public static class GameTaiShous
{
    const int QuestionPercent = 40;

    static Pending Due => Session.State<Pending>();

    /// <summary>The player's post has changed.</summary>
    public static void NewShenFen(ShenFen shenFen) => Due._isNewShenFen = true;

    /// <summary>The governor would leave the choice among these slots to the player.</summary>
    /// <returns>Whether the question will be put to him; if not, the governor chooses.</returns>
    public static bool NewWenTi(List<M_S_CityJianZhu> slots)
    {
        if (Due._isNewShenFen || !GameApp.HasStage) return false;
        Due._jianZhuWenTi = slots;
        return true;
    }

    /// <summary>Whoever follows the player has a post of his own: neither the ceremony nor the question is for him.</summary>
    public static void Forget() => Due.Clear();

    /// <returns>Whether the year start now waits for <see cref="finish"/>.</returns>
    public static bool SeasonStart() => Due._isNewShenFen ? HoldCeremony() : Consult();

    public static bool hasWenti() => D_ZuoGuan.Candidates().Count > 1;

    public static void finish()
    {
        Due.Clear();
        GameController.SeasonStartEnd2();
    }

    /// <summary>A new governor's first audience, in place of <see cref="finish"/>. Nothing in play asks for it.</summary>
    public static void finishtaishourenming()
    {
        GamePage.ShowCity(ZhuJue.City!);
        GameDialogue.StartConversation(new D_TaiShou(isFirst: true));
        Due.Clear();
    }

    [Step<YearStart>(YearStart.Appointment)]
    static void Attend(Action next)
    {
        ZhuJuePage.NextSeasonFinish();
        if (SeasonStart()) return;
        Due.Clear();
        next();
    }

    static bool Consult()
    {
        if (!GameApp.HasStage || ZhuJue.I.f_shenfen is not (ShenFen.郡丞 or ShenFen.郡尉) || ZhuJue.City?.GetTaiShou() is null) return false;
        if (Due._jianZhuWenTi is [_, ..] slots) GameDialogue.StartConversation(new D_ZuoGuan(slots));
        else if (RandomA.Percent(QuestionPercent) && hasWenti()) GameDialogue.StartConversation(new D_ZuoGuan());
        else return false;
        return true;
    }

    /// <summary>Nobody is appointed to be an ordinary officer or a ruler.</summary>
    static bool HoldCeremony()
    {
        var player = ZhuJue.I;
        if (player.f_shenfen is ShenFen.一般 or ShenFen.君主) return false;
        if (ZhuJue.City is not { } city || ZhuJue.ShiLi?.GetJunZhu() is not { } ruler) return false;
        var ceremony = player.f_shenfen == ShenFen.太守 ? OfGovernor(ruler, player, city) : OfAide(city.GetTaiShou() ?? ruler, player, city);
        Life.Add($"{Life.MingCi(player.FullName())}被任命为{Life.MingCi(city.ShowName() + player.f_shenfen)}。");
        ceremony.Hold(finish);
        return true;
    }

    static HuiYiJiLu OfGovernor(M_S_WuJiang ruler, M_S_WuJiang player, M_S_City city)
    {
        var ceremony = new HuiYiJiLu(ruler, player) { Occasion = "授印牧民" };
        ceremony.AddDialogue(ruler, $"任命{Life.Good(player.FullName())}为{Life.Good(city.ShowName() + player.f_shenfen)}。");
        ceremony.AddDialogue(ruler, "请以你的才干来协助我成就大业吧！");
        ceremony.AddDialogue(player, "能得到主公的赏识，真是荣幸之极。今后一定会殚精竭虑，为主公效劳。");
        return ceremony;
    }

    static HuiYiJiLu OfAide(M_S_WuJiang governor, M_S_WuJiang player, M_S_City city)
    {
        var ceremony = new HuiYiJiLu(governor, player) { Occasion = "辟任佐官" };
        var post = city.ShowName() + Life.Good($"{player.f_shenfen}");
        ceremony.AddDialogue(governor, $"任命{Life.Good(player.f_xing)}{player.GetChengHu()}为{post}。");
        ceremony.AddDialogue(governor, $"请以你的才干来辅助我治理{Life.Good(city.ShowName())}。");
        ceremony.AddDialogue(player, $"在下不才，一定会尽心尽力，辅助{governor.FullName()}{governor.ChengHuAfterName()}。");
        return ceremony;
    }

    sealed class Pending
    {
        public bool _isNewShenFen;
        public List<M_S_CityJianZhu>? _jianZhuWenTi;

        public void Clear()
        {
            _isNewShenFen = false;
            _jianZhuWenTi = null;
        }
    }
}
