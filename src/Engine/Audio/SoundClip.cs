namespace BrindleCove.Engine;

/// <summary>
/// A sound by name. Its exact length comes with the scene, so that nothing is read to know it: spoken lines last as long
/// as their clip, also in a game that has no sound device.
/// </summary>
public sealed class SoundClip(string name, float seconds, Func<byte[]> read)
{
    private const float LongestDecoded = 10;

    private DecodedSound? kept;
    private WeakReference<DecodedSound>? played;

    public string Name => name;

    public float Seconds => seconds;

    /// <summary>A click, a knock, a step: it is heard to its end whatever happens to its source.</summary>
    public bool IsShort => seconds < 1;

    /// <summary>The sound as an Opus file: out of its bundle in the game, freshly made while scenes are baked.</summary>
    public byte[] Read() => read();

    public override string ToString() => $"{name} ({seconds:0.00} s)";

    /// <summary>
    /// The samples for one voice. Clicks stay decoded, other sounds only while they play, and music is decoded while it plays.
    /// </summary>
    /// <param name="run">Runs what takes a while, maybe on another thread.</param>
    internal ISamples Open(Action<Action> run)
    {
        if (seconds > LongestDecoded)
        {
            var music = new LongSound(read);
            run(music.Open);
            return music;
        }
        if (played is not null && played.TryGetTarget(out var sound))
            return sound;
        sound = new DecodedSound(read);
        played = new(sound);
        kept = IsShort ? sound : null;
        run(sound.Decode);
        return sound;
    }
}
