namespace Fenggu.Game;

/// <summary>Who meets, and what each says before they begin.</summary>
public abstract class OpeningWords
{
    public string player_name = "", enemy_name = "", player_word = "", enemy_word = "";
}
