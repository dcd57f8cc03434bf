namespace Fenggu.Samples;

/// <summary>The least that a window, a page or a talk needs to be shown alone: a landscape, the navigator and the window stack.</summary>
public sealed class SampleScene : Stack
{
    SampleScene() => Add(new Picture(Backdrops.WillowBank) { Fit = Fit.Cover, Background = Theme.Faded }, new GameWindow());

    /// <summary>No page is open at first.</summary>
    public static void Open()
    {
        var scene = Stage.Current.Load(() => new SampleScene());
        GamePage.histories.Add(new("", null, _ => { }));
        scene.Insert(1, new GamePage());
        GamePage.Reset();
    }
}
