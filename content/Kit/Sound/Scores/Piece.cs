using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Kit.Sound.Scores;

/// <summary>
/// Music: a score, the seconds that its hall echoes, and its loudness in LUFS. It loops, unless it is told to end.
/// </summary>
public sealed class Piece(string name, Score score, double hall, double loudness, double? endsAfter = null)
    : SoundRecipe(name, endsAfter ?? score.Seconds, loops: endsAfter == null)
{
    public Score Score => score;

    protected override int Kilobits => 112;

    protected override Wave Play()
    {
        var wave = Orchestra.Play(score, new Room(hall, 0.8, seed: 1), seed: 5, Loops);
        if (!Loops)
            wave.Cut(0, Seconds).Fade(0, 0.6);
        return wave.Compress().Master(loudness);
    }

    protected override IEnumerable<string> Problems(Wave heard) => ScoreCheck.Problems(score);
}
