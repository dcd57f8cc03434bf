namespace Fenggu.Tools;

/// <summary>Notes the tables' hash when a life is left for the title, and compares it when that life has been loaded again.</summary>
public sealed class SaveWatch
{
    readonly Dictionary<string, string> left = [];
    GameController? watched;

    public int Compared { get; private set; }

    /// <summary>Call it after every frame: it must see a game scene before the player does anything in it.</summary>
    public void Observe()
    {
        if (GameController.instance is not { } scene || scene == watched) return;
        watched = scene;
        scene.WhenDestroyed(NoteLeaving);
        if (!left.Remove(Option.I.f_name, out var expected)) return;
        Compared++;
        if (Catalogue.Database.Hash() is var found && found != expected)
            throw new FaultFound($"the save did not come back the same: its hash was {expected} and is {found}");
    }

    void NoteLeaving()
    {
        if (TestStart.StartAction is StartActionType.返回界面 or StartActionType.切换存档) left[Option.I.f_name] = Catalogue.Database.Hash();
    }
}
