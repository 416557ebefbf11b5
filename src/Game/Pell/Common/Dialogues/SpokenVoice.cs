using BrindleCove.Engine;
using Orvel_Kestrin;

namespace Pell_Common;

/// <summary>
/// The voice of the person on this portrait: an instrument that says a note for each syllable. The player can turn all of them off.
/// </summary>
public sealed class SpokenVoice : Component
{
    private const float Unstressed = 0.75f;

    /// <summary>A few notes, the lowest first.</summary>
    public List<SoundClip> Notes = [];

    public float SyllableSeconds = 0.17f;

    /// <summary>How far it wanders about, from 0 to 1.</summary>
    public float Liveliness = 0.5f;

    private AudioSource Source => Object.GetOrAdd<AudioSource>();

    /// <summary>Begins to say a line instead of the last one. It ends when the portrait is hidden.</summary>
    /// <returns>How many seconds it takes.</returns>
    public float Say(string line)
    {
        StopRoutines();
        var syllables = Syllables.Of(line, Liveliness);
        if (syllables.Count == 0)
            return 0;
        Run(Speak(syllables));
        return (syllables[^1].At + 1) * SyllableSeconds;
    }

    protected override void Created() => Source.LowersMusic = true;

    private IEnumerator<Wait> Speak(List<Syllable> syllables)
    {
        var now = 0f;
        foreach (var syllable in syllables)
        {
            if (syllable.At > now)
                yield return Wait.Seconds((syllable.At - now) * SyllableSeconds);
            now = syllable.At;
            if (BaseDataManager.Instance?.GetIsVoiceOverOn() == false)
                continue;
            Source.Volume = syllable.IsStressed ? 1 : Unstressed;
            Source.PlayOneShot(Notes[(int)MathF.Round(syllable.Height * (Notes.Count - 1))]);
        }
    }
}
