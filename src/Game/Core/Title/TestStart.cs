namespace Fenggu.Game;

public sealed partial class TestStart : Stack
{
    public static StartActionType StartAction { get => Session.State<Arrival>().Action; set => Session.State<Arrival>().Action = value; }

    public static void Return(StartActionType action)
    {
        StartAction = action;
        GameScenes.LoadScene(Scenes.TestStart);
    }

    sealed class Arrival
    {
        public StartActionType Action;
    }
}
