namespace Fenggu.Game;

public sealed partial class GameController
{
    /// <summary>升官: the ceremony of the player's promotion.</summary>
    public static void ShowShengGuan(Action next)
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
