using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace BrindleCove.Desktop;

/// <summary>
/// Plays the game's mixer on the default sound device. Without one the game is silent; it is heard as soon as one appears.
/// </summary>
internal sealed unsafe class SoundDevice : IDisposable
{
    private const int Frequency = 48000;
    private const int Channels = 2;

    private readonly AudioMixer mixer;
    private readonly GameLog log;
    private readonly float[] buffer = new float[Frequency / 10 * Channels];
    private GCHandle self;
    private SDL_AudioStream* stream;

    public SoundDevice(AudioMixer mixer, GameLog log)
    {
        this.mixer = mixer;
        this.log = log;
        self = GCHandle.Alloc(this);
        SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        Open();
        // The devices that are there already are announced, too.
        SDL_PumpEvents();
        SDL_FlushEvent((uint)SDL_EventType.SDL_EVENT_AUDIO_DEVICE_ADDED);
    }

    public void Handle(in SDL_Event happened)
    {
        // An open stream moves to a new default device by itself.
        if (happened.Type == SDL_EventType.SDL_EVENT_AUDIO_DEVICE_ADDED && stream == null)
            Open();
    }

    public void Pause() => SDL_PauseAudioStreamDevice(stream);

    public void Resume() => SDL_ResumeAudioStreamDevice(stream);

    public void Dispose()
    {
        SDL_DestroyAudioStream(stream);
        self.Free();
    }

    private void Open()
    {
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = Channels, freq = Frequency };
        stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Feed, GCHandle.ToIntPtr(self));
        if (stream == null)
            log.Info($"no sound: {SDL_GetError()}");
        else
            Resume();
    }

    // Runs on the device's thread.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Feed(IntPtr target, SDL_AudioStream* stream, int bytesWanted, int bytesQueuedAndWanted)
    {
        var device = (SoundDevice)GCHandle.FromIntPtr(target).Target!;
        for (var left = bytesWanted / sizeof(float); left > 0;)
        {
            var part = device.buffer.AsSpan(0, Math.Min(left, device.buffer.Length));
            device.mixer.Mix(part);
            fixed (float* samples = part)
                SDL_PutAudioStreamData(stream, (IntPtr)samples, part.Length * sizeof(float));
            left -= part.Length;
        }
    }
}
