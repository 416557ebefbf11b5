using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_22;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>The lid of the spice barrel, with a ladle across. A ring takes the smaller ones along.</summary>
public sealed class SpiceLid : PuzzleDesign
{
    private const int Dish = 104;

    private static readonly SKPoint Middle = new(630, 440);

    /// <summary>From the outermost on: what lies on each ring, clockwise from the ladle.</summary>
    private static readonly string[][] Rings = [["pepper", "chilli", "clove", "anise", "bay"], ["chilli", "clove", "anise", "bay", "pepper"], ["clove", "pepper", "anise", "bay", "chilli"]];

    private static readonly string[] Spices = ["pepper", "chilli", "clove", "anise", "bay"];

    private static readonly Material Wood = new(new(176, 116, 70), Grain.Wood, 1, 0.8f);

    internal static Painting Ground { get; } = BoardPlate.Of("spice-lid-ground", StoreView.Light, p =>
    {
        p.Shape(Paths.Rect(0, 0, CloseUp.Width, CloseUp.Height), new Material(new(92, 102, 130), Grain.Stone, 1, 0.6f), depth: 0);
        using var rim = Paths.Circle(630, 440, 426);
        p.Shadow(rim, 20, 0.7f);
        p.Shape(rim, Steel.Lit(-0.2f));
        p.Raise(rim, 8);
        foreach (var (sign, x, y) in new[] { ("hot-spices", 122f, 140f), ("bubbling-bowl", 1138, 140), ("cool-spices", 122, 730), ("spoon", 1138, 730) })
            p.Cut(sign, x, y, 96, new SKColor(62, 70, 96), 3);
    });

    protected override void Arrange()
    {
        var board = Field.Add<RotateComboManager>();
        (board.Marker, board.AudioManager, board.WinSound) = (LevelManager_22.SpiceLidSolved, Audio(HouseSounds.GearTurns), Use(HouseSounds.LockOpens));
        var dials = Rings.Select((_, ring) => Ring(ring)).ToList();
        (dials[0].Takes, dials[1].Takes) = ([dials[1], dials[2]], [dials[2]]);
        var heaps = Rings.Select((spices, ring) => spices.Select((spice, place) => Put(spice, Heap(spice), PlaceOn(ring, place), on: dials[ring].Object)).ToList()).ToList();
        foreach (var spice in Spices)
        {
            var three = Spot($"three times {spice}", Middle).Add<WinCombo>();
            three.Places = [.. Rings.Select(ring => Array.IndexOf(ring, spice))];
            three.Signs = [.. three.Places.Select((place, ring) => heaps[ring][place])];
        }
        Put("ladle", Ladle, new(Middle.X, Middle.Y - 245));
    }

    private static int SizeOf(int ring) => 800 - 220 * ring;

    /// <summary>In pixels of the ring.</summary>
    private static SKPoint PlaceOn(int ring, int place)
    {
        var ((sin, cos), half) = (MathF.SinCos(place * MathF.Tau / Spices.Length), SizeOf(ring) / 2f);
        return new(half + (half - 55) * sin, half - (half - 55) * cos);
    }

    private Dial Ring(int ring)
    {
        var picture = Put($"ring {ring}", RingOf(ring), Middle, takesHits: true);
        picture.IsRound = true;
        var dial = picture.Object.Add<Dial>();
        dial.StepDegrees = 360f / Spices.Length;
        return dial;
    }

    /// <summary>What a spice looks like from the door.</summary>
    internal static Material Of(int spice) => Glaze(new[] { new SKColor(60, 52, 56), new(214, 52, 44), new(120, 70, 44), new(206, 138, 64), new(104, 156, 78) }[spice]);

    private static Painting RingOf(int ring) => Cutout.Of($"spice-ring-{ring}", SizeOf(ring), SizeOf(ring), p =>
    {
        var half = SizeOf(ring) / 2f;
        using var disc = Paths.Circle(half, half, half - 12);
        p.Shadow(disc, 10, 0.6f);
        p.Shape(disc, Wood.Lit(ring % 2 == 0 ? 0.04f : -0.16f));
        p.Raise(disc, 6);
        for (var i = 0; i < Spices.Length; i++)
        {
            var place = PlaceOn(ring, i);
            using var dish = Paths.Circle(place.X, place.Y, 41);
            p.Fill(dish, new SKColor(236, 222, 190));
            p.Sink(dish, 5);
        }
        if (ring == 2)
            p.Ball(half, half, 30, Brass);
    }, brightness: 0.94f);

    private static Painting Heap(string spice) => Cutout.Of($"spice-{spice}", Dish, Dish, p => p.PutAt(Heaps[Array.IndexOf(Spices, spice)].Seen(0, 90), Dish / 2f, Dish / 2f, 5, Footing.Free), brightness: 1);

    /// <summary>Its bowl lies at the edge, its handle ends in the middle.</summary>
    private static Painting Ladle { get; } = Cutout.Of("ladle-across", 140, 350, p =>
    {
        using var frame = Paths.Box(new SKRect(20, 14, 120, 336), 50);
        p.Line(frame, new SKColor(60, 40, 44).Fade(0.5f), 17);
        p.Line(frame, new SKColor(246, 206, 104), 11);
        p.Line(frame, new SKColor(255, 242, 196), 3);
    }, brightness: 1);

    /// <summary>Seen from above, about 15 wide.</summary>
    private static Sculpture[] Heaps { get; } =
    [
        new(c =>
        {
            for (var i = 0; i < 8; i++)
                c.Ball(Of(0), new(MathF.Sin(i * 2.4f) * 1.9f * MathF.Sqrt(i), -1.6f, MathF.Cos(i * 2.4f) * 1.9f * MathF.Sqrt(i)), 2.1f);
        }),
        new(c =>
        {
            c.Bend(Of(1), 2.6f, 0.5f, 0, new(-4, -2, -4), new(2, -2, -2), new(5, -2, 2), new(5.4f, -2, 6));
            c.Bend(Green, 1.3f, 0.8f, 0, new(-4, -2, -4), new(-6, -2, -5), new(-7, -2, -7));
        }),
        new(c =>
        {
            foreach (var (x, turn) in new[] { (-3.4f, -24f), (3, 20) })
                using (c.At(x, -1.6f, 0, turn))
                {
                    c.Rod(Of(2), 1.5f, 0.8f, 0, new(0, 0, -3), new(0, 0, 6));
                    c.Ball(Of(2).Lit(0.3f), new(0, -0.6f, -4.6f), 2.2f);
                    foreach (var side in AnimalParts.Sides)
                        c.Rod(Of(2), 0.8f, 0.3f, 0, new(0, 0, -3), new(side * 3, 0, -5.6f));
                }
        }),
        new(c =>
        {
            for (var i = 0; i < 8; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
                c.Rod(Of(3), 1.6f, 0.5f, 0, new(sin * 1.6f, -1.4f, cos * 1.6f), new(sin * 7, -1.4f, cos * 7));
                c.Ball(Of(2), new(sin * 3.8f, -2.6f, cos * 3.8f), 0.9f);
            }
        }),
        new(c =>
        {
            using (c.At(0, -1.6f, 7.4f, 0, -90, 18))
                c.Leaf(Of(4), default, 14);
        }),
    ];
}
