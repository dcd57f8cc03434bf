namespace Fenggu.Tools;

sealed class SampleOpener : ISampleOpener
{
    public void Open(string name, ulong seed)
    {
        var sample = ScreenStudio.Samples.FirstOrDefault(known => known.Name == name)
            ?? throw new UsageException($"no screen is called {name}");
        Headless.StartWithStage(seed);
        sample.Open();
    }
}
