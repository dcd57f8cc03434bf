namespace Fenggu.Engine;

/// <summary>Lets music come without a click and go without a jolt.</summary>
public sealed class Fader
{
    /// <summary>The rise is too short to blunt a first drumbeat.</summary>
    const float Rise = 1 / (0.01f * Audio.Rate), Fall = 1 / (0.6f * Audio.Rate);

    float level;

    public bool IsSilent => level == 0;

    public void Apply(Span<float> stereo, bool isWanted)
    {
        for (var i = 0; i < stereo.Length; i += 2)
        {
            level = Math.Clamp(level + (isWanted ? Rise : -Fall), 0, 1);
            stereo[i] *= level;
            stereo[i + 1] *= level;
        }
    }
}
