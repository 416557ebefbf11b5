using System.Reflection;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound.Scores;
using Xunit;

namespace BrindleCove.Tests;

public sealed class ScoreTests
{
    public static TheoryData<Piece> Pieces =>
        [.. from type in ContentTypes.All
            from member in type.GetFields(BindingFlags.Static | BindingFlags.Public)
            where member.FieldType == typeof(Piece)
            select (Piece)member.GetValue(null)!];

    [Theory]
    [MemberData(nameof(Pieces))]
    public void TheMusicIsWellWritten(Piece piece) => Assert.Empty(ScoreCheck.Problems(piece.Write()));

    [Theory]
    [InlineData("c5:3 | c5:3", "g4:3 | c4:3")]
    [InlineData("c5:3 | d5:3", "g4:3 | g4:3", "bar 2, celesta d5: hangs beside C")]
    [InlineData("c5:3 | c3:3", "g4:3 | g4:3", "bar 2, celesta c3: out of range")]
    [InlineData("g5:3 | e5:3", "c5:3 | a4:3", "bar 2, vibraphone a4: hangs beside C", "bar 2: parallels of celesta and vibraphone")]
    public void MistakesAreFound(string celesta, string vibraphone, params string[] problems)
    {
        var score = new Score(tempo: 60, beatsPerBar: 3, sharps: 0, "C C")
            .Melody(Instrument.Celesta, celesta, level: -20)
            .Melody(Instrument.Vibraphone, vibraphone, level: -20);
        Assert.Equal(problems, ScoreCheck.Problems(score));
    }

    [Fact]
    public void LettersFollowTheKey()
    {
        var dark = Melody.Read("a4 d5 e | f:2 b | _:2 f=", beatsPerBar: 3, sharps: -1, fromBar: 1);
        Assert.Equal([69, 74, 76, 77, 82, 77], dark.Select(note => note.Pitch));
        Assert.Equal([1, 1, 1, 2, 3, 1], dark.Select(note => note.Beats));

        var bright = Melody.Read("a4 d5 e | f:2 b | _:2 f=", beatsPerBar: 3, sharps: 2, fromBar: 1);
        Assert.Equal([69, 74, 76, 78, 83, 77], bright.Select(note => note.Pitch));
        Assert.Throws<FormatException>(() => Melody.Read("a b | c:3", beatsPerBar: 3, sharps: 0, fromBar: 1));
    }
}
