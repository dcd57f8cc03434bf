namespace Fenggu.Tools;

sealed class SoundCommand : IDevCommand
{
    public string Name => "sound";

    public string Usage => "[NAME] --out DIR  writes music and effects as WAV files";

    public int Run(Arguments arguments)
    {
        var wanted = arguments.Plain.Count > 0 ? string.Join(' ', arguments.Plain) : "*";
        var scores = Assets.List("sound", $"{wanted}.score").ToList();
        if (scores.Count == 0) throw new UsageException($"no score is called {wanted}");
        var folder = Directory.CreateDirectory(arguments.Text("out") ?? throw new UsageException("--out is missing")).FullName;
        foreach (var file in scores)
        {
            var name = Path.GetFileNameWithoutExtension(file);
            var samples = Performance.RenderOnce(Score.Load(file));
            WriteWave(Path.Combine(folder, name + ".wav"), samples);
            var loudness = 10 * Math.Log10(samples.Average(sample => sample * sample));
            Console.WriteLine($"{name} {samples.Length / 2f / Audio.Rate:0.0} s, peak {samples.Max(Math.Abs):0.00}, mean {loudness:0} dB");
        }
        return 0;
    }

    static void WriteWave(string path, float[] stereo)
    {
        const int pcmInStereo = 1 | 2 << 16, bytesInPairAndBits = 4 | 16 << 16;
        using var wave = new BinaryWriter(File.Create(path));
        wave.Write("RIFF"u8);
        wave.Write(36 + stereo.Length * 2);
        wave.Write("WAVEfmt "u8);
        foreach (var field in (int[])[16, pcmInStereo, Audio.Rate, Audio.Rate * 4, bytesInPairAndBits]) wave.Write(field);
        wave.Write("data"u8);
        wave.Write(stereo.Length * 2);
        foreach (var sample in stereo) wave.Write((short)(sample * short.MaxValue));
    }
}
