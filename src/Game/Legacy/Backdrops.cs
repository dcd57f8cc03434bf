namespace Fenggu.Game;

/// <summary>The paintings before which the story and the older events are told.</summary>
static class Backdrops
{
    public const string River = "Texture/Background/Title", Willows = "Texture/Background/Talk";
    public const string Armies = "Texture/Background/Duel", Pavilion = "Texture/Background/Debate", Hall = "Texture/Background/Court";
    public const string Waves = "Texture/Interlude/0", Moonlight = "Texture/Interlude/1", Frontier = "Texture/Interlude/2";
    public const string Autumn = "Texture/Interlude/3", Peaks = "Texture/Interlude/4", Snow = "Texture/Interlude/5";
}
