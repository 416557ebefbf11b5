/*
 * Builds a puzzle in which two boats move along drawn ways to their harbours. The Sea map serves
 * both the painted ways and the nodes, and Boats gives each boat and its harbour the same sign and
 * colour. A boat's index ties all this together: capital letters in the map are starts, and small
 * letters are goals.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Samples.Boards;

/// <summary>Pieces on ways: two boats, each to the harbour with its sign.</summary>
public sealed class Ferries : PuzzleDesign
{
    private static readonly (string Sign, SKColor Enamel)[] Boats = [("sailboat", new(168, 46, 40)), ("anchor", new(196, 140, 40))];

    /// <summary>
    /// Columns are four characters apart and rows two lines apart, so the links fit between. Thus A
    /// lies at (330, 550), a at (930, 550), B at (730, 300) and b at (330, 300).
    /// </summary>
    private static readonly WayMap Sea = new(new(330, 300), across: 200, down: 250, """
        b - o - B
        |   v   |
        A - o > o - a
        """);

    private static readonly Painting Plate = BoardPlate.Of("ferries-plate", Mood.Lamplight, p =>
    {
        var frame = Paths.Rect(170, 90, 920, 680);
        p.Plate(frame, Material.Brass.Lit(-0.1f), 40, 7);
        p.Rivets(frame, 26, 8, Material.Brass);
        var sea = frame.Shrink(48);
        p.Shape(sea, new Material(new(46, 92, 118), Grain.Paper, 1, 0.8f, 0.2f), 20);
        foreach (var (x, y) in new[] { (400f, 215f), (640, 200), (905, 235), (980, 330), (430, 425), (640, 440), (830, 415), (345, 660), (600, 665), (860, 670) })
            Wave(p, x, y);
        p.Hollow(sea, 16);
        p.Ways(Sea, Material.Brass);
        for (var i = 0; i < Boats.Length; i++)
        {
            // Index 0 gives a and index 1 gives b, so a further boat needs its own pair of letters
            // in the map.
            var goal = Sea.PlaceOf((char)('a' + i));
            using var ring = Paths.Circle(goal.X, goal.Y, 40);
            p.Line(ring, Boats[i].Enamel.Lit(0.1f), 9);
            p.Raise(ring, 2);
            p.Cut(Boats[i].Sign, goal.X, goal.Y - 86, 64, Boats[i].Enamel.Lit(0.15f));
        }
    });

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<NodeMover>();
        (board.Marker, board.AudioManager, board.WinSound) = ("Ferries home", Audio(InterfaceSounds.WoodKnock), Use(HouseSounds.ShipBell));
        Nodes(Sea, light: Knobs.Halo("ferries-open", 56, new(255, 226, 150)));
        for (var i = 0; i < Boats.Length; i++)
        {
            var start = (char)('A' + i);
            var boat = Put($"boat {i}", Knobs.Sign($"ferries-boat-{i}", 100, Boats[i].Enamel, Boats[i].Sign), Sea.PlaceOf(start), takesHits: true).Object.Add<Walker>();
            (boat.Home, boat.Answer) = (Sea.Find(start), Sea.Find((char)('a' + i)));
            Glows(boat, Knobs.Halo("ferries-picked", 100, new(255, 204, 112)));
        }
    }

    private static void Wave(Painter p, float x, float y)
    {
        // The path is drawn around zero and moved to x, y. Each T mirrors the bend before it,
        // which makes crest, trough, crest and trough, 16 wide each.
        using var wave = Paths.Parse("M-30 0Q-22 -10 -14 0T2 0T18 0T34 0", x, y);
        p.Line(wave, new SKColor(190, 224, 226).Fade(0.4f), 4);
    }
}
