using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_18;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>A sun of dark sockets, and six boxes full of bulbs. A swipe from a box lights the line before it.</summary>
public sealed class SunBoard : PuzzleDesign
{
    private const string Names = "ABCDEM";
    private const float Between = 112;

    /// <summary>Capitals are boxes, small letters the sockets that their bulbs belong to. Each second line is set off by half a place.</summary>
    private static readonly string[] Sun =
    [
        "      c           E",
        "        c   c   e",
        "      a   C   e   b",
        "a   a   A   M   B   b   b",
        "      a   m   D   d",
        "        m   d   d",
        "      m           d",
    ];

    protected override void Arrange()
    {
        Put(Blank.View("unlit-sun"));
        var board = Field.Add<GemFillManager>();
        (board.Between, board.AudioManager, board.WinSound) = (Between, Audio(InterfaceSounds.SmallClick), Use(HouseSounds.LampOn));
        board.Boxes = [.. Names.Select(_ => (GemContainer)null!)];
        foreach (var (row, places) in Sun.Index())
            foreach (var (column, sign) in places.Index().Where(place => place.Item != ' '))
            {
                var middle = new SKPoint(630 + (column - 12) * Between / 4, 430 + (row - 3) * Between * 0.866f);
                if (Names.IndexOf(sign) is var box and not -1)
                    board.Boxes[box] = Box(sign, middle);
                else
                    Socket($"socket {row} {column}", middle, Names.IndexOf(char.ToUpperInvariant(sign)) + 1);
            }
    }

    /// <param name="answer">0 is dark, then comes a look for the bulbs of each box.</param>
    private void Socket(string name, SKPoint middle, int answer)
    {
        var socket = Touchable(name, middle, 90, 90).Add<CycleCell>();
        socket.Looks = [.. Names.Prepend('-').Select(box => Put($"bulb {box}", Blank.Part(box == '-' ? "dark" : $"lit-by-{box}", width: 80, height: 80), new(45, 45), on: socket.Object))];
        socket.Answer = answer;
        socket.Object.Add<GemPoint>();
    }

    private GemContainer Box(char name, SKPoint middle)
    {
        var box = Put($"box {name}", Blank.Part($"box-{name}", width: 96, height: 96), middle, takesHits: true).Object.Add<GemContainer>();
        box.Glow = Unlit("chosen", Blank.Part("chosen", width: 60, height: 24), new(48, 76), box.Object);
        var count = string.Concat(Sun).Count(sign => sign == char.ToLowerInvariant(name));
        box.Bulbs = [.. Enumerable.Range(0, count).Select(bulb => (Engine.Drawable)Put($"bulb {bulb}", Blank.Part("bulb", width: 18, height: 18), new(18 + bulb * 20, 48), on: box.Object))];
        return box;
    }
}
