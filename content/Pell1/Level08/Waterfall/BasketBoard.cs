/*
 * Builds the puzzle in which six bamboo sticks are set into the notches of a basket's rim. Static
 * sculptures and paintings make up the look, and Arrange lays out the slots, the sticks and the
 * WeavingFrame that holds the puzzle's settings. Slots are told apart by number alone: first the
 * six resting places, then the twelve notches. Angles, homes and answers all rely on that order.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_8;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>The rim of a basket with twelve notches like a clock, and six sticks.</summary>
public sealed class BasketBoard : SolvingDesign
{
    private const int Length = 250, Sticks = 6;

    /// <summary>
    /// Centre of both the painted rim and the circle of notches, so picture and slots move
    /// together.
    /// </summary>
    private static readonly SKPoint Middle = new(760, 430);

    /// <summary>The half-woven bottom in its rim, and a mat for the sticks, seen from above.</summary>
    private static readonly Sculpture Rim = new Sculpture(c =>
    {
        var bark = new Material(new(132, 98, 62), Grain.Wood);
        var mat = new Material(new(226, 112, 92), Grain.Cloth);
        // Drawn at 10 to the unit, this offset puts the mat's middle at 760 - 574 = 186, the
        // middle column of the resting places.
        using (c.At(-57.4f, 0, 0))
        {
            c.Block(mat, default, new(29, 1.6f, 66), 0.7f);
            using (c.At(-14.5f, 0, 33, 45))
                c.Block(mat, default, new(9, 6, 9), 0.1f, cut: true);
            using (c.At(0, -1, 0, nod: -90))            // a corner has turned over
                c.Cut(mat.Lit(0.3f), "M-14.2 26.8L-8.2 32.8L-8.2 26.8Z", 0.8f, 0.3f);
            foreach (var (z, wide) in new[] { (-29f, 1.8f), (-26, 0.8f), (23, 0.8f) })
                c.Block(Makings.Cloth(new(244, 214, 160)), new(0, -0.66f, z), new(28.8f, 0.6f, wide), 0.2f);
            // The first three threads are left out on one side, because the mat's corner has been
            // cut away there.
            for (var i = 0; i < 11; i++)
                foreach (var side in i < 3 ? new[] { -1 } : [-1, 1])
                    c.Rod(mat.Lit(0.16f), 0.4f, 0.3f, 0, new(-13 + i * 2.6f, 0, side * 32),
                        new(-13 + i * 2.6f + i % 2, 0.6f, side * 35.4f));
        }
        using (c.At(0, -0.4f, 0, scale: 0.96f))
            c.Put(WaterfallThings.Woven);
        // Radius 35 comes out as 350 on the plate, the same radius Arrange uses for the grips.
        c.Hoop(bark, -1, 35, 2.3f);
        foreach (var (i, at) in Makings.Circle(12, 35, -2.2f).Index())
            c.Ball(bark.Lit(-0.5f), at, new Vector3(1.5f, 2.4f, 1.5f), 0.3f, cut: true);
        // A second shoot winds about the first.
        c.Bend(bark.Lit(0.12f), 0.8f, 0.8f, 0, [.. Enumerable.Range(0, 97).Select(i =>
        {
            // The first pair goes once round the rim in 96 steps, the second winds about it twelve
            // times. Point 96 falls on point 0 again, hence 97 points for a closed ring.
            var ((sin, cos), (up, side)) = (MathF.SinCos(i * MathF.Tau / 96), MathF.SinCos(i * MathF.Tau / 8 + 0.4f));
            return new Vector3(sin * (35 + side * 2.7f), -1 - up * 2.7f, cos * (35 + side * 2.7f));
        })]);
        foreach (var (i, at) in Makings.Circle(9, 37.6f, -1.4f).Index())
            using (c.At(at.X, at.Y, at.Z, i * 40 + 14, 70, i % 2 * 60 - 30))
                c.Leaf(Makings.Green.Lit(i % 3 * 0.08f - 0.1f), default, 4.4f);
        foreach (var (i, at) in Makings.Circle(4, 39.4f, -1).Index())
            c.Ball(Material.Brass, at, 1.2f);
    }).Seen(0, 90);

    internal static readonly Painting Plate = BoardPlate.Of("basket-board-plate", GardenLight.Waterfall, p =>
    {
        p.PutAt(Rim, Middle.X, Middle.Y, 10, Footing.Lying);
    });

    private static readonly Sculpture Cane = GardenClay.Cane(22.6f, 1.4f, WaterfallThings.Bamboo, 0).Seen(0, 0);

    private static readonly Painting Stick = Cutout.Piece("basket-board-stick", 60, Length, p =>
    {
        p.PutAt(Cane, 28, Length - 10, 10, Footing.Lying);
    }, brightness: 0.95f);

    /// <summary>
    /// Larger than the stick by 30 across and 20 along, so that the outline shows around it.
    /// </summary>
    private static readonly Painting Glow = Cutout.Piece("basket-board-glow", 90, Length + 20, p =>
    {
        using var edge = Paths.Box(new SKRect(18, 16, 72, Length + 4), 22);
        p.Line(edge, new(255, 226, 140), 7);
        p.Shining(edge);
    }, brightness: 1);

    /// <summary>
    /// Null until Arrange has run, in spite of its type.
    /// </summary>
    public WeavingFrame Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Plate);
        Board = Field.Add<WeavingFrame>();
        Board.Marker = LevelManager_8.BasketBoardSolved;
        Board.AudioManager = Audio(InterfaceSounds.WoodKnock, InterfaceSounds.SmallClick);
        Board.WinSound = Use(HouseSounds.LockNotch);
        // Slot numbers from here on are notches; lower ones are places on the mat.
        Board.FirstNotch = Sticks;
        Board.Reach = 130;
        // Has to come before the loop over the hours, as it fills slots 0 to 5. Sticks rest
        // upright, at angle 0.
        for (var i = 0; i < Sticks; i++)
        {
            Touchable($"rest {i}", Rest(i), 78, Length).Add<Slot>();
            Board.Angles.Add(0);
        }
        for (var hour = 1; hour <= 12; hour++)
        {
            var place = Touchable($"hour {hour}", On(hour, 262), 100, 100);
            place.Add<Slot>();
            // The grip lies 88 further out than the slot, from radius 262 to 350, where the notch
            // is painted. At hour 3 the shift is (88, 0).
            Grip(place,
                SKRectI.Round(Paths.Rect(On(hour, 350).X - On(hour, 262).X, On(hour, 350).Y - On(hour, 262).Y, 100, 100)));
            // One angle per slot, in the order the slots are added; hour 3 gives -90.
            Board.Angles.Add(-30 * hour);
        }
        for (var i = 0; i < Sticks; i++)
        {
            // Notches count from 1 while slots count from 0, hence the -1. A stick for notch 3
            // belongs in slot 6 + 3 - 1 = 8.
            var stick = Put($"stick {i}", Stick, Rest(i), takesHits: true).Object.Add<Stick>();
            (stick.Home, stick.Answer) = (i, Sticks + WaterfallThings.Notches[i] - 1);
            Glows(stick, Glow);
        }
    }

    /// <summary>
    /// Two rows of three: stick 4 lies at (98 + 88, 270 + 320) = (186, 590).
    /// </summary>
    private static SKPoint Rest(int number) => new(98 + number % 3 * 88, 270 + number / 3 * 320);

    private static SKPoint On(int hour, float radius)
    {
        // Clockwise from the top. Hour 12 gives cos 1 and lies straight above Middle, as y grows
        // downwards; hour 3 lies to its right.
        var (sin, cos) = MathF.SinCos(hour * MathF.Tau / 12);
        return new(Middle.X + sin * radius, Middle.Y - cos * radius);
    }
}
