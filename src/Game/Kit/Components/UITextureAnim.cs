namespace Fenggu.Game;

/// <summary>A picture that runs through frames.</summary>
public sealed class UITextureAnim(IReadOnlyList<string> TextureFrames) : Picture(TextureFrames.FirstOrDefault())
{
    int frame;
    float waited;

    public float FPS { get; set; } = 20;

    public bool AutoPlay { get; set; }

    public bool Loop { get; set; }

    public bool IsPlaying { get; private set; }

    public bool Forward { get; private set; } = true;

    public int FrameCount => TextureFrames.Count;

    public void Play()
    {
        IsPlaying = true;
        Forward = true;
    }

    public void PlayReverse()
    {
        IsPlaying = true;
        Forward = false;
    }

    public void Pause() => IsPlaying = false;

    public void Resume() => IsPlaying = true;

    public void Stop()
    {
        frame = 0;
        SetTexture(frame);
        Pause();
    }

    public void Rewind()
    {
        Stop();
        Play();
    }

    public void SetTexture(int idx) => Path = TextureFrames.ElementAtOrDefault(idx);

    protected override void OnStart()
    {
        if (AutoPlay) Play();
    }

    protected override void OnFrame(float seconds)
    {
        if (!IsPlaying || FrameCount == 0) return;
        waited += seconds;
        if (waited <= 1 / FPS) return;
        waited = 0;
        var next = frame + (Forward ? 1 : -1);
        if (!Loop && (next < 0 || next >= FrameCount))
        {
            Pause();
            return;
        }
        frame = (next + FrameCount) % FrameCount;
        SetTexture(frame);
    }
}
