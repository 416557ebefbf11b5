/*
 * Builds a picture cut into three rings that must be turned until it fits. Rings runs from the
 * outside in, and Arrange relies on that order to decide which dial carries which. Ring paints
 * each disc from the same harbour view, centred alike, so the parts join when the dials agree.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Samples.Boards;

/// <summary>Dials that take others along: a picture in three rings. The outer one carries the inner ones.</summary>
public sealed class RingPicture : PuzzleDesign
{
    private static readonly SKPoint Middle = new(630, 430);

    /// <summary>From the outermost, with the steps by which each is turned at first.</summary>
    private static readonly (string Name, int Radius, int Home)[] Rings = [("outer ring", 330, -2), ("middle ring", 225, -5), ("inner ring", 120, -6)];

    private static readonly Painting Plate = BoardPlate.Of("ring-picture-plate", Mood.Lamplight, p =>
    {
        var board = Paths.Rect(230, 30, 800, 800);
        p.Plate(board, Material.Walnut, 30, 7);
        p.Rivets(board, 44, 11, Material.Brass);
        using var rim = Paths.Circle(Middle.X, Middle.Y, 358);
        p.Shape(rim, Material.Brass);
        p.Raise(rim, 6);
        using var pit = Paths.Circle(Middle.X, Middle.Y, 334);
        p.Fill(pit, Tone.Shade);
    });

    private static readonly Painting Handle = Cutout.Of("ring-picture-grip", 60, 60, p => p.Knob(30, 28, 20));

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<DialBoard>();
        (board.Marker, board.AudioManager, board.WinSound) = ("Picture round", Audio(InterfaceSounds.SmallClick), Use(InterfaceSounds.Hint));
        var rings = new List<Dial>();
        foreach (var (name, radius, home) in Rings)
        {
            var picture = Put(name, Ring(name, radius), Middle, takesHits: true);
            picture.IsRound = true;
            var ring = picture.Object.Add<Dial>();
            (ring.StepDegrees, ring.Home) = (60, home);
            // The grip hangs on the ring and turns with it. At 54 below the ring's upper edge it
            // stays on the band that the next ring leaves open.
            Put("grip", Handle, new(radius, 54), takesHits: true, on: picture.Object);
            // The new ring joins the list after this line, so it never takes itself.
            rings.ForEach(outer => outer.Takes.Add(ring));
            rings.Add(ring);
        }
    }

    private static Painting Ring(string name, int radius) => Cutout.Of($"ring-picture-{name}", 2 * radius, 2 * radius, p =>
    {
        using var disc = Paths.Circle(radius, radius, radius - 3);
        // For the inner ring the view starts at 120 - 330 = -210, so its middle falls on the
        // disc's. The clip ends before the edge is drawn.
        using (p.Inside(disc))
            p.Harbour(SKRect.Create(radius - Rings[0].Radius, radius - Rings[0].Radius, 2 * Rings[0].Radius, 2 * Rings[0].Radius));
        p.Line(disc, Material.Brass.Color.Lit(-0.3f), 5);
        p.Raise(disc, 5);
    }, brightness: 0.95f);
}
