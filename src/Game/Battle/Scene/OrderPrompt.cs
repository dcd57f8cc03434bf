namespace Fenggu.Game;

/// <summary>What to do next with the army that the player has picked; its figures have taken the place of the hint below.</summary>
sealed class OrderPrompt : HBox
{
    readonly Text words = new("", 36, Theme.Cream) { Wrap = false };

    public OrderPrompt()
    {
        Background = new Surface(Theme.Ink.WithAlpha(0.8f), 30);
        Padding = (36, 6);
        IgnoresPointer = true;
        Add(words);
    }

    public void Show(BattleManager scene)
    {
        words.Value = (scene._battlePhase, scene.currentArmy, scene.tempPos) switch
        {
            (BattlePhase.自军移动, not null, _) => "点黄格行军，带红印的格子可以接敌；再点本队，则原地出击。",
            (BattlePhase.自军攻击, { } army, { } from) => scene.Battle.Grid.AttacksFrom(from, army).Any()
                ? "点「攻」或「射」出击，技能由武将自行发动。空格待命，Esc 或点别处撤回。"
                : "射程之内没有敌军。空格待命，Esc 或点别处撤回。",
            _ => "",
        };
        Active = words.Value != "";
    }
}
