namespace Fenggu.Desktop;

/// <summary>The sound device: a stream for the music, fed by a thread of its own, and a pool of streams for effects. SDL mixes them.</summary>
sealed unsafe class Speaker : IAudioDevice, IDisposable
{
    const int EffectPlayers = 8;

    /// <summary>A twentieth of a second of stereo pairs. Four such blocks of music are kept ready.</summary>
    const int Block = Audio.Rate / 20 * 2, BytesAhead = 4 * Block * sizeof(float);

    readonly SDL_AudioDeviceID device;
    readonly SDL_AudioStream* music;
    readonly SDL_AudioStream*[] effects = new SDL_AudioStream*[EffectPlayers];
    readonly AutoResetEvent changed = new(false);
    readonly Thread feeder;
    volatile Performance? wanted;
    volatile bool closing;

    Speaker(SDL_AudioDeviceID device)
    {
        this.device = device;
        music = OpenStream(SDL_AUDIO_F32);
        for (var i = 0; i < effects.Length; i++) effects[i] = OpenStream(SDL_AUDIO_S16);
        feeder = new Thread(Feed) { IsBackground = true, Name = "music" };
        feeder.Start();
    }

    public float MusicGain { set => SDL_SetAudioStreamGain(music, value); }

    /// <summary>Null where there is no sound device: the game plays on without.</summary>
    public static Speaker? Open()
    {
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO) && SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null) is not 0 and var device)
            return new Speaker(device);
        Log.Warning($"没有可用的声音设备，游戏将静音运行。({SDL_GetError()})");
        return null;
    }

    public void PlayMusic(Performance? music)
    {
        wanted = music;
        changed.Set();
    }

    public void PlayEffect(short[] samples, float gain)
    {
        foreach (var player in effects)
        {
            if (SDL_GetAudioStreamQueued(player) > 0) continue;
            SDL_SetAudioStreamGain(player, gain);
            Put(player, samples);
            SDL_FlushAudioStream(player);
            return;
        }
    }

    public void Dispose()
    {
        closing = true;
        changed.Set();
        feeder.Join();
        SDL_DestroyAudioStream(music);
        foreach (var player in effects) SDL_DestroyAudioStream(player);
        SDL_CloseAudioDevice(device);
    }

    static void Put<T>(SDL_AudioStream* stream, T[] samples) where T : unmanaged
    {
        fixed (T* first = samples) SDL_PutAudioStreamData(stream, (nint)first, samples.Length * sizeof(T));
    }

    SDL_AudioStream* OpenStream(SDL_AudioFormat sample)
    {
        var format = new SDL_AudioSpec { format = sample, channels = 2, freq = Audio.Rate };
        var stream = SDL_CreateAudioStream(&format, &format);
        SDL_BindAudioStream(device, stream);
        return stream;
    }

    void Feed()
    {
        var block = new float[Block];
        var fader = new Fader();
        Performance? playing = null;
        while (!closing)
        {
            playing ??= wanted;
            if (playing == null || SDL_GetAudioStreamQueued(music) >= BytesAhead)
            {
                changed.WaitOne(playing == null ? Timeout.Infinite : 40);
                continue;
            }
            playing.Read(block);
            fader.Apply(block, isWanted: playing == wanted);
            if (fader.IsSilent)
            {
                playing.Pause();
                playing = null;
            }
            Put(music, block);
        }
    }
}
