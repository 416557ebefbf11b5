using BrindleCove.Content.Kit.Sound.Waves;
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
    /// <exception cref="InvalidDataException">The sound is not what its recipe promises.</exception>
    public byte[] Render()
    {
        var file = OpusWriter.Write(Play(), Kilobits);
        var heard = OpusWaves.Read(file);
        var problems = Flaws(heard).Concat(Problems(heard)).ToList();
        return problems.Count == 0 ? file : throw new InvalidDataException($"The sound '{Name}' is not right: {string.Join("; ", problems)}.");
    }

    protected abstract int Kilobits { get; }

    /// <summary>The finished sound, exactly as long as Seconds says.</summary>
    protected abstract Wave Play();

    /// <summary>What is wrong with this kind of sound, measured on what the player will hear.</summary>
    protected abstract IEnumerable<string> Problems(Wave heard);

    private IEnumerable<string> Flaws(Wave heard)
    {
        if (heard.Length != Wave.Samples(Seconds))
            yield return $"it lasts {heard.Seconds:0.000} s instead of {Seconds:0.000}";
        if (heard.Peak() > 0.99)
            yield return "it clips";
        if (Measure.Offset(heard) > 0.002)
            yield return "it does not swing around zero";
        if (Loops && Measure.Seam(heard) > 1.5)
            yield return "the loop clicks";
    }
}
