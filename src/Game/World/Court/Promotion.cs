namespace Fenggu.Game;

/// <summary>升官: the step to the next grade.</summary>
public static class Promotion
{
    public static bool IsOneMeritShort(M_S_WuJiang person) => person.f_gong + 1 >= M_G_GuanJie.Of(person.f_guanjie).f_gong;

    public static void RaiseGrade(M_S_WuJiang person)
    {
        person.TakeGrade(person.f_guanjie + 1);
        person.f_gong = 0;
        person.f_guo = 0;
        GuanZhi.RandomGuanZhi(person);
    }

    /// <summary>The ceremony of the player's promotion.</summary>
    public static void HoldCeremony(Action next)
    {
        var player = ZhuJue.I;
        if (ZhuJue.ShiLi?.GetJunZhu() is not { } ruler)
        {
            next();
            return;
        }
        var ceremony = new HuiYiJiLu(ruler, player);
        ceremony.AddDialogue(ruler, $"{player.f_xing}{player.GetChengHu()}一直以来为我军立下的众多功劳。");
        ceremony.AddDialogue(ruler, $"现在决定任命你为{Life.Good(player.f_guanzhi)},位居{Life.Good($"{player.f_guanjie}")}。");
        ceremony.AddDialogue(ruler, $"希望{player.GetChengHu()}能再接再厉，为我军立下更多的功劳。");
        ceremony.AddDialogue(player, "在下能得主公如此器重，誓必赴汤蹈火在所不辞，以不负主公的厚望。");
        ceremony.AddDialogue(null, HuiYiJiLu.ShowJinSheng);
        ceremony.Hold(next);
    }
}
