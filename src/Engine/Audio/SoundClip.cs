namespace BrindleCove.Engine;

/// <summary>
/// A sound by name. Its exact length comes with the scene, so that nothing is read to know it: spoken lines last as long
/// as their clip, also in a game that has no sound device.
/// </summary>
public sealed class SoundClip(string name, float seconds, Func<byte[]> read)
{
    public string Name => name;

    public float Seconds => seconds;

    /// <summary>The sound as an Opus file: out of its bundle in the game, freshly made while scenes are baked.</summary>
    public byte[] Read() => read();

    public override string ToString() => $"{name} ({seconds:0.00} s)";
}
