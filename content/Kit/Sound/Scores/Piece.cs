using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Kit.Sound.Scores;

/// <summary>
/// Music that loops, or ends after its seconds. Hall is the time that its echo takes to die away, loudness counts in LUFS. The
/// score is only written when the music is played: chords that find their own voices take a while.
/// </summary>
public sealed class Piece(string name, double seconds, bool loops, double hall, double loudness, Func<Score> write)
    : SoundRecipe(name, seconds, loops)
{
    public Score Write() => write();

    protected override int Kilobits => 80;

    protected override Wave Play()
    {
        var score = write();
        if (Loops && Wave.Samples(score.Seconds) != Wave.Samples(Seconds))
            throw new InvalidDataException($"The music '{Name}' has bars for {score.Seconds:0.000} s, but lasts {Seconds:0.000}.");
        var wave = Orchestra.Play(score, new Reverb(hall, 0.8, seed: 1), seed: 5, Loops);
        if (!Loops)
            wave.Cut(0, Seconds).Fade(0, 0.6);
        return wave.Compress().Master(loudness);
    }

    protected override IEnumerable<string> Problems(Wave heard) => ScoreCheck.Problems(write());
}
