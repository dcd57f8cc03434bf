namespace Fenggu.Game;

public static class GameScenes
{
    public static void LoadScene(Scenes scenes) { }

    public static void BackToGame() => LoadScene(Scenes.MainTest);
}
