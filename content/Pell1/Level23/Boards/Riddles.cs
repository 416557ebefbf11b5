/*
 * Holds two riddles: a keypad that only adds brass bars to its plate, and a line to be drawn over
 * a net of seven points. The second makes its nodes first, because segments and cursor are placed
 * by node number.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_23.Solving_5;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>How many candles? A cake above each pair of wheels.</summary>
public sealed class CakeKeypad() : Keypad("1111", "BG7SolvingHasCompleted", hint: 147)
{
    protected override Painting Plate { get; } = PlateOf("cakes-plate", Mood.Lamplight, Material.Steel, 4, (p, wheel, x, y) =>
    {
        // Only every second wheel draws a bar, so four wheels get two, one for each pair.
        if (wheel % 2 == 0)
            p.Form(Paths.Rect(x + 30, y - 20, 106, 40), Material.Brass, 8);
    });
}

/// <summary>The mountain above the cove, drawn on dark glass from foot to foot, where a finger always goes.</summary>
public sealed class MountainLine : SolvingDesign
{
    private const int LeftFoot = 0, Peak = 1, Moon = 2, Saddle = 3, Hump = 4, Lake = 5, RightFoot = 6;

    /// <summary>
    /// The order is that of the constants above, which serve as indices here.
    /// </summary>
    private static readonly SKPoint[] Places = [new(342, 622), new(486, 248), new(660, 142), new(630, 440), new(774, 344), new(630, 660), new(918, 622)];

    private static readonly (int From, int To)[] Lines =
        [(LeftFoot, Peak), (LeftFoot, Saddle), (LeftFoot, Lake), (Peak, Moon), (Peak, Saddle), (Moon, Hump), (Saddle, Hump), (Saddle, Lake), (Saddle, RightFoot), (Hump, RightFoot), (Lake, RightFoot)];

    /// <summary>
    /// The way that counts: 0, 1, 3, 4, 6. Moon and Lake are only on false ways. Each pair must
    /// stand in Lines with the same direction, because Contains compares From with From and To with
    /// To.
    /// </summary>
    private static readonly (int From, int To)[] Ridge = [(LeftFoot, Peak), (Peak, Saddle), (Saddle, Hump), (Hump, RightFoot)];

    protected override void Arrange()
    {
        Put(Blank.View("dark-glass"));
        var board = Field.Add<DragButton>();
        (board.AudioManager, board.WinSound) = (Audio(Chimes.Notes), Use(HouseSounds.LockOpens));
        var nodes = Places.Select((place, i) => Node($"node {i}", place)).ToList();
        foreach (var line in Lines)
            Strokes.Segment(Field, nodes, line.From, line.To, Ridge.Contains(line));
        Strokes.Hand(board, Put("cursor", Blank.Part("fingertip", width: 80, height: 80), Places[LeftFoot], takesHits: true), LeftFoot, RightFoot);
    }
}
