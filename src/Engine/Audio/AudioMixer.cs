namespace BrindleCove.Engine;

/// <summary>
/// Mixes all that sounds. The game steps its time and a sound device, if there is one, asks for samples from its own thread.
/// </summary>
/// <param name="warn">Hears of sounds that can't be decoded, on any thread.</param>
/// <param name="beside">Runs work beside the calling thread. Without it sounds are decoded in the call, as tests like it.</param>
public sealed class AudioMixer(Action<string> warn, Action<Action>? beside = null)
{
    public const string Music = "Music", Effects = "SFX";

    private const float SoftestGroup = 0.001f;
    private const float SameClick = 0.05f;      // seconds in which one click covers the next
    private const float UnderSpeech = 0.5f;     // -6 dB
    private const float Breath = 0.5f;          // seconds of silence within speech
    private const float Sinking = 0.3f;         // seconds in which the music makes room

    private readonly Lock turn = new();
    private readonly List<Voice> voices = [];
    private float musicVolume = 1, effectsVolume = 1;
    private float room = 1;
    private float silence = Breath;

    /// <summary>Holds all that sounds, and its time.</summary>
    public bool IsPaused { get; set; }

    /// <summary>A group's volume from 0 to 1, which is 20 · log10(volume) dB; nothing gets softer than -60 dB.</summary>
    public void SetVolume(string group, float volume)
    {
        volume = Math.Max(volume, SoftestGroup);
        if (group == Music)
            musicVolume = volume;
        else if (group == Effects)
            effectsVolume = volume;
        else
            throw new ArgumentException($"There is no group '{group}', only '{Music}' and '{Effects}'.", nameof(group));
    }

    /// <summary>
    /// Starts a clip. A short one is not heard while the same one has just begun, nor in a pause: all clicks of the pause would
    /// sound together at its end.
    /// </summary>
    /// <param name="lowersMusic">For speech and fanfares: while they can be heard, the music makes room.</param>
    /// <param name="fadeSeconds">How long it takes to come and to go.</param>
    public Voice Play(SoundClip clip, string group = Effects, float volume = 1, bool loops = false, bool lowersMusic = false, float fadeSeconds = 0)
    {
        lock (turn)
        {
            var isMute = clip.IsShort && (IsPaused || voices.Exists(voice => voice.Clip.Name == clip.Name && voice.BeganWithin(SameClick)));
            var voice = new Voice(clip, group) { Volume = volume, Loops = loops, LowersMusic = lowersMusic, IsMute = isMute, FadeSeconds = fadeSeconds };
            voices.Add(voice);
            return voice;
        }
    }

    /// <summary>Lets the game's real time pass, once a frame.</summary>
    public void Advance(float seconds)
    {
        if (IsPaused)
            return;
        lock (turn)
        {
            foreach (var voice in voices)
                voice.Advance(seconds);
            voices.RemoveAll(static voice => voice.IsForgotten);
        }
    }

    /// <summary>Fills in the next samples, left and right in turn, at 48 kHz. Called by the sound device.</summary>
    public void Mix(Span<float> stereo)
    {
        stereo.Clear();
        lock (turn)
        {
            MakeRoom((float)stereo.Length / 2 / OpusFile.Rate);
            foreach (var voice in voices)
            {
                if (!voice.IsMute)
                    Add(voice, stereo);
            }
        }
        foreach (ref var sample in stereo)
            sample = RoundOff(sample);
    }

    private void Add(Voice voice, Span<float> stereo)
    {
        try
        {
            voice.Sound ??= Open(voice.Clip);
            // The game's clock may still lag behind the device.
            voice.IsMute = !voice.AddTo(stereo, GainOf(voice), IsPaused);
        }
        catch (Exception error) when (beside is not null)
        {
            voice.IsMute = true;
            Warn(voice.Clip, error);
        }
    }

    private float GainOf(Voice voice) =>
        voice.Group != Music ? effectsVolume : voice.LowersMusic ? musicVolume : musicVolume * room;

    private void MakeRoom(float seconds)
    {
        silence = voices.Exists(static voice => voice is { LowersMusic: true, IsHeard: true, IsMute: false }) ? 0 : silence + seconds;
        var goal = silence < Breath ? UnderSpeech : 1;
        room += Math.Clamp(goal - room, -seconds / Sinking, seconds / Sinking);
    }

    // Many sounds together may pass full scale, where a device would cut them off with a crackle.
    private static float RoundOff(float sample)
    {
        const float Knee = 0.8f;
        var above = Math.Abs(sample) - Knee;
        return above <= 0 ? sample : MathF.CopySign(Knee + (1 - Knee) * MathF.Tanh(above / (1 - Knee)), sample);
    }

    private ISamples Open(SoundClip clip) => clip.Open(work =>
    {
        if (beside is null)
            work();
        else
            beside(() => Try(clip, work));
    });

    private void Try(SoundClip clip, Action work)
    {
        try
        {
            work();
        }
        catch (Exception error)
        {
            Warn(clip, error);
        }
    }

    private void Warn(SoundClip clip, Exception error) => warn($"The sound '{clip.Name}' can't be played: {error.Message}");
}
