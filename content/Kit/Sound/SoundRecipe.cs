using BrindleCove.Engine;

namespace BrindleCove.Content.Kit.Sound;

/// <summary>
/// A sound that the bake can make. Its length is written down, not measured: a scene that uses it can be baked without
/// rendering a single sound.
/// </summary>
public abstract class SoundRecipe
{
    protected SoundRecipe(string name, double seconds, bool loops)
    {
        var length = Wave.Samples(seconds);
        (Name, Seconds, Loops) = (name, (double)length / Wave.Rate, loops);
        Clip = new SoundClip(name, (float)Seconds, Render);
    }

    public string Name { get; }

    public double Seconds { get; }

    /// <summary>Its end leads into its start.</summary>
    public bool Loops { get; }

    /// <summary>What a scene puts on its audio sources. Reading it renders the sound.</summary>
    public SoundClip Clip { get; }

    public static implicit operator SoundClip(SoundRecipe recipe) => recipe.Clip;

    /// <summary>Makes the Opus file: the same bytes each time, on any thread.</summary>
    public byte[] Render() => OpusWriter.Write(Play(), Kilobits);

    protected abstract int Kilobits { get; }

    /// <summary>The finished sound, exactly as long as Seconds says.</summary>
    protected abstract Wave Play();
}
