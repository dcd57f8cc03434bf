namespace Fenggu.Engine.Tests;

public sealed class SoundTests
{
    static Score Parse(string text) => new ScoreParser().Parse(text);

    [Fact]
    public void Shorter_parts_repeat_and_sections_follow_each_other()
    {
        var score = Parse("tempo 120\nvoice a 琴 1 0 0\nvoice b 鼓 1 0 -1\ntune long 6,. 1'_ 3 - |\ntune short 1 0\nplay p a=long b=short\nrest 2\nplay f a=short");
        Assert.Equal([(-3, 0), (-12, 0), (12, 0.75), (4, 1), (-12, 1), (0, 3)], score.Notes.Select(note => (note.Pitch, note.Start)));
        Assert.Equal(4, score.Seconds);
    }

    [Theory]
    [InlineData("tempo 60\ntune a 1 2 3 - | 1 2_ 3 - |", 2, "bar 2 has 3.5 beats")]
    [InlineData("tune a 1 8", 1, "「8」")]
    [InlineData("\n\nvoice a 钢琴 1 0 0", 3, "「钢琴」")]
    [InlineData("voice a 琴 1 0 0\nplay f a=b", 2, "「b」")]
    public void A_slip_names_its_line(string text, int line, string words)
    {
        var wrong = Assert.Throws<ScoreException>(() => Parse(text));
        Assert.Equal(line, wrong.Line);
        Assert.Contains(words, wrong.Message);
    }

    [Theory]
    [InlineData("琴", 98)]
    [InlineData("筝", 440)]
    [InlineData("琵琶", 1175)]
    [InlineData("笛", 880)]
    [InlineData("角", 147)]
    public void Instruments_are_in_tune(string name, float frequency)
    {
        var instrument = Orchestra.Instruments[name];
        var stroke = new Stroke(frequency, 1, 0.8f, Ornament.None);
        var samples = new float[instrument.LengthOf(stroke)];
        instrument.Play(stroke, samples, new Random(1));
        double Strength(int cents)
        {
            var step = Math.Tau * frequency * Math.Pow(2, cents / 1200.0) / Audio.Rate;
            return samples.Select((sample, i) => System.Numerics.Complex.FromPolarCoordinates(sample, step * i)).Aggregate((a, b) => a + b).Magnitude;
        }
        Assert.InRange(Enumerable.Range(-25, 51).Select(n => n * 4).MaxBy(Strength), -8, 8);
    }

    [Fact]
    public void A_note_rings_on_over_the_seam_of_a_loop_without_a_click()
    {
        var performance = new Performance(Parse("tempo 120\nroom 0.5\nvoice a 埙 0.5 0 -1\ntune t 1 5\nplay f a=t"), endless: true);
        var stereo = new float[Audio.Rate * 2 * 3];
        foreach (var block in Enumerable.Range(0, stereo.Length / 1050)) performance.Read(stereo.AsSpan(block * 1050, 1050));
        var left = stereo.Where((_, i) => i % 2 == 0).ToArray();
        Assert.True(left[(Audio.Rate * 2)..(Audio.Rate * 2 + 400)].Max() > 0.02f);
        Assert.True(left.Zip(left.Skip(1), (a, b) => Math.Abs(a - b)).Max() < 0.03f);
    }

    [Fact]
    public void Music_rises_without_a_click_and_fades_away()
    {
        var fader = new Fader();
        var stereo = new float[Audio.Rate * 2];
        void Play(bool isWanted)
        {
            stereo.AsSpan().Fill(1);
            fader.Apply(stereo, isWanted);
        }
        Play(isWanted: true);
        Assert.True(stereo[0] < 0.01f && stereo[Audio.Rate / 20] == 1);
        Play(isWanted: false);
        Assert.True(stereo[0] > 0.99f && stereo[Audio.Rate / 2] > 0.4f && fader.IsSilent);
    }
}
