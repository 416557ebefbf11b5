/*
 * Sets up a puzzle of seven weights on a hexagon of knots, where each of six triangular meshes
 * asks for a sum. Arrange makes the knots, derives the sums from Answer, and then lays the weights
 * out by Start. Knot gives the points for all three.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_23.Puzzle_1;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>A net of seven knots, each with a lead weight. A mesh whose three corners make its number closes like an eye.</summary>
public sealed class NetBoard : PuzzleDesign
{
    private const int Radius = 270;

    /// <summary>The weights on the middle knot, then from the top on clockwise.</summary>
    private static readonly int[] Start = [4, 6, 7, 5, 3, 2, 1], Answer = [3, 1, 5, 6, 4, 7, 2];

    protected override void Arrange()
    {
        Put(Blank.View("net-plate"));
        var board = Field.Add<Manager>();
        (board.Marker, board.AudioManager, board.WinSound) = ("BG2PuzzleHasCompleted", Audio(HouseSounds.LockNotch, InterfaceSounds.SmallClick), Use(HouseSounds.Cloth));
        for (var knot = 0; knot < Start.Length; knot++)
            Touchable($"knot {knot}", Knot(knot), 110, 110).Add<Slot>();
        // Mesh 6 takes knot 1 as its next, which closes the ring. Mesh 1 wants 3 + 1 + 5 = 9 but
        // starts with 4 + 6 + 7 = 17; no mesh has its sum at the start.
        for (var mesh = 1; mesh < Start.Length; mesh++)
        {
            var next = mesh % 6 + 1;
            var middle = new SKPoint((Knot(0).X + Knot(mesh).X + Knot(next).X) / 3, (Knot(0).Y + Knot(mesh).Y + Knot(next).Y) / 3);
            var wanted = Answer[0] + Answer[mesh] + Answer[next];
            Put($"wanted {mesh}", Blank.Part($"{wanted}", width: 70, height: 60), middle);
            board.Meshes.Add(new() { Knots = [0, mesh, next], Wanted = wanted, Closed = Unlit($"closed {mesh}", Blank.Part($"shines-{wanted}", width: 90, height: 80), middle) });
        }
        foreach (var (knot, weight) in Start.Index())
        {
            // Start and Answer must hold the same weights, each once, or IndexOf gives -1 or the
            // wrong knot. Weight 4 starts on knot 0 and belongs on knot 4.
            var piece = Put($"weight {weight}", Blank.Part($"weight-{weight}", width: 96, height: 96), Knot(knot), takesHits: true).Object.Add<Weight>();
            (piece.Dots, piece.Home, piece.Answer) = (weight, knot, Array.IndexOf(Answer, weight));
            Glows(piece, Blank.Part("picked", width: 110, height: 110));
        }
    }

    private static SKPoint Knot(int number)
    {
        // Knot 1 is at the top. For knot 0 the angle is worked out but not used.
        var (x, y) = MathF.SinCos((number - 1) * MathF.Tau / 6);
        return number == 0 ? new(630, 430) : new(630 + Radius * x, 430 - Radius * y);
    }
}
