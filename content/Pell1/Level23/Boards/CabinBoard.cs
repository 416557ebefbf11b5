/*
 * Sets up a puzzle in which six cabins move between ten joined pegs. Arrange makes the pegs, joins
 * them, then lays out the labels and the cabins; PlaceOf turns a peg number into a point. That
 * number is the key throughout: it indexes the list of pegs, their ways and both columns of
 * Cabins.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>Six cabins on a ring with a hub and three docks. Each goes home to the peg that bears its animal.</summary>
public sealed class CabinBoard : PuzzleDesign
{
    private const int Hub = 0, RingRadius = 182, DockRadius = 340;

    /// <summary>Outside of each second peg of the ring.</summary>
    private const int FirstDock = 7, ThirdDock = 8, FifthDock = 9;

    private static readonly SKPoint Middle = new(630, 430);

    /// <summary>
    /// Home is where a cabin starts, Answer the peg that gets its label. The fox starts on 8 and
    /// belongs on 7.
    /// </summary>
    private static readonly (string Animal, int Home, int Answer)[] Cabins =
        [("fox", ThirdDock, FirstDock), ("owl", Hub, ThirdDock), ("hare", 6, FifthDock), ("frog", 5, 2), ("snail", 1, 4), ("bee", 3, 6)];

    protected override void Arrange()
    {
        Put(Blank.View("cabins-plate"));
        var board = Field.Add<NodeMover>();
        (board.Marker, board.FindsItsWay, board.MoveSeconds) = ("BG5PuzzleHasComPeleted", true, 0.2f);
        (board.AudioManager, board.WinSound) = (Audio(HouseSounds.GearTurns), Use(HouseSounds.ShipBell));
        var pegs = Enumerable.Range(0, 10).Select(peg => Touchable($"node {peg}", PlaceOf(peg), 110, 110).Add<Stop>()).ToList();
        foreach (var (i, peg) in pegs.Index())
            peg.Light = Unlit($"light {i}", Blank.Part("open-peg", width: 120, height: 120), PlaceOf(i));
        for (var peg = 1; peg <= 6; peg++)
        {
            Join(Hub, peg);
            Join(peg, peg % 6 + 1);
        }
        // Dock 7 hangs on peg 1, dock 8 on 3 and dock 9 on 5, the pegs that PlaceOf puts them
        // outside of.
        for (var dock = FirstDock; dock <= FifthDock; dock++)
            Join(dock, (dock - FirstDock) * 2 + 1);
        foreach (var (animal, home, answer) in Cabins)
        {
            Put($"peg of the {animal}", Blank.Part($"peg-{animal}", width: 110, height: 40), PlaceOf(answer));
            var cabin = Put(animal, Blank.Part($"cabin-{animal}", width: 90, height: 90), PlaceOf(home), takesHits: true).Object.Add<Walker>();
            (cabin.Home, cabin.Answer) = (home, answer);
            Glows(cabin, Blank.Part("picked", width: 104, height: 104));
        }

        void Join(int one, int other)
        {
            pegs[one].Ways.Add(other);
            pegs[other].Ways.Add(one);
        }
    }

    private static SKPoint PlaceOf(int peg)
    {
        // Sine goes to x and cosine is taken off y, so peg 1 is at the top and the others follow
        // clockwise. Dock 8 gives 2 sixths of a turn, like peg 3. The hub's angle doesn't matter,
        // as its radius is 0.
        var (x, y) = MathF.SinCos((peg < FirstDock ? peg - 1 : (peg - FirstDock) * 2) * MathF.Tau / 6);
        var radius = peg == Hub ? 0 : peg < FirstDock ? RingRadius : DockRadius;
        return new(Middle.X + radius * x, Middle.Y - radius * y);
    }
}
