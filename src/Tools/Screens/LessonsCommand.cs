namespace Fenggu.Tools;

sealed class LessonsCommand : IDevCommand
{
    public string Name => "lessons";

    public string Usage => "[NAME…] --out DIR [--width 1280]  plays the tutorial's lessons and writes the picture of every step";

    public int Run(Arguments arguments)
    {
        var known = Enum.GetNames<TutorType>();
        if (arguments.Plain.Except(known).Any()) throw new UsageException($"the lessons are {string.Join(", ", known)}");
        var folder = Directory.CreateDirectory(arguments.Text("out") ?? throw new UsageException("say where the pictures go: --out DIR"));
        var studio = new ScreenStudio();
        var width = arguments.Number("width", 1280);
        var flaws = 0;
        foreach (var lesson in Enum.GetValues<TutorType>().Where(type => arguments.Plain.Count == 0 || arguments.Plain.Contains($"{type}")))
        {
            Headless.StartWithStage(ScreenStudio.Seed);
            Pupil.Of(lesson).Follow(seeing: step =>
            {
                using var image = studio.Renderer.Snapshot(Stage.Current, width, width * 9 / 16);
                ScreenStudio.Write(image, Path.Combine(folder.FullName, $"{(int)lesson + 1}-{step.f_index:00}.png"));
                var found = Inspection.Flaws(Stage.Current);
                if (GameTutor.Page is { IsLost: true }) found.Add($"「{step.f_special_front}」 isn't there");
                found.ForEach(flaw => Console.WriteLine($"{step.f_name}: {flaw}"));
                flaws += found.Count;
            });
        }
        return flaws > 0 ? 1 : 0;
    }
}
