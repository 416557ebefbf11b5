using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_22;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>
/// The lid of the spice barrel: three rings of dishes with a ladle across, which takes exactly three of a kind. Each three chillies need one dish
/// of the outer ring, each three anise one of the middle: so there is one way to divide them, in any order.
/// </summary>
public sealed class SpiceLid : PuzzleDesign
{
    private const int Dish = 100, Thing = 60;

    private static readonly SKPoint Middle = new(630, 440);

    /// <summary>From the outermost on: what lies in each dish, clockwise from the ladle. C is a chilli, A a star anise.</summary>
    private static readonly string[][] Rings = [["C", "A", "C", "", "CC"], ["A", "C", "A", "", "C"], ["", "A", "C", "AA", "CC"]];

    /// <summary>The same dishes: which of them go into the soup together.</summary>
    private static readonly int[][] Spoonfuls = [[1, 3, 2, 4, 0], [3, 0, 4, 2, 1], [0, 3, 1, 4, 2]];

    private static readonly Material Wood = new(new(176, 116, 70), Grain.Wood, 1, 0.8f);

    internal static Painting Ground { get; } = BoardPlate.Of("spice-lid-ground", StoreView.Light, p =>
    {
        p.Shape(Paths.Rect(0, 0, CloseUp.Width, CloseUp.Height), new Material(new(92, 102, 130), Grain.Stone, 1, 0.6f), depth: 0);
        using var rim = Paths.Circle(630, 440, 426);
        p.Shadow(rim, 20, 0.7f);
        p.Shape(rim, Steel.Lit(-0.2f));
        p.Raise(rim, 8);
        foreach (var (sign, y) in new[] { ("bubbling-bowl", 140f), ("spoon", 730) })
            p.Cut(sign, 1138, y, 96, new SKColor(62, 70, 96), 3);
        Example(p, 116, 150, 0.74f, "C", "C", "C");
        Example(p, 116, 718, 0.74f, "CC", "C", "");
    });

    internal static Painting SmallTip { get; } = TipPage.Of("spices-three-of-a-kind", p =>
    {
        Example(p, 210, 230, 1.12f, "C", "C", "C");
        Example(p, 410, 230, 1.12f, "CC", "C", "");
        Example(p, 610, 230, 1.12f, "", "A", "AA");
    });

    /// <summary>What goes together has rings of one colour.</summary>
    internal static Painting BigTip { get; } = TipPage.Of("spices-divided", p =>
    {
        SKColor[] colours = [new(36, 104, 206), new(58, 146, 66), new(150, 66, 176), new(238, 146, 24), new(40, 40, 52)];
        using var place = p.At(410, 230, scale: 0.53f);
        foreach (var (ring, dishes) in Rings.Index())
        {
            var half = SizeOf(ring) / 2f;
            p.Copy(RingOf(ring), -half, -half, 1);
            foreach (var (i, things) in dishes.Index())
            {
                var at = PlaceOn(ring, i) - new SKPoint(half, half);
                foreach (var (thing, kind) in things.Index())
                    Put(p, kind, at.X + Beside(thing, things.Length, Dish).X, at.Y + Beside(thing, things.Length, Dish).Y, 1);
                using var line = Paths.Circle(at.X, at.Y, 48);
                p.Line(line, colours[Spoonfuls[ring][i]], 11);
            }
        }
    });

    protected override void Arrange()
    {
        var board = Field.Add<SpiceRings>();
        (board.Marker, board.AudioManager, board.WinSound) = (LevelManager_22.SpiceLidSolved, Audio(HouseSounds.GearTurns, HouseSounds.GlassClink), Use(HouseSounds.LockOpens));
        foreach (var (ring, dishes) in Rings.Index())
        {
            var dial = Ring(ring);
            foreach (var (place, things) in dishes.Index())
            {
                var corner = PlaceOn(ring, place) - new SKPoint(Dish / 2f, Dish / 2f);
                var dish = dial.Object.Area($"dish {place}", SKRectI.Round(SKRect.Create(corner, new(Dish, Dish)))).Add<RingPlace>();
                (dish.Ring, dish.Place, dish.Large) = (dial, place, 1.15f);
                foreach (var (i, kind) in things.Index())
                {
                    var look = Put($"{kind} {i}", Look(kind), new SKPoint(Dish / 2f, Dish / 2f) + Beside(i, things.Length, Dish), on: dish.Object);
                    var spice = look.Object.Add<Spice>();
                    (spice.Dish, spice.Kind, spice.Look) = (dish, kind, look);
                }
            }
        }
        Put("ladle", Ladle, new(Middle.X, Middle.Y - 255));
    }

    private static int SizeOf(int ring) => 800 - 220 * ring;

    /// <summary>In pixels of the ring.</summary>
    private static SKPoint PlaceOn(int ring, int place)
    {
        var ((sin, cos), half) = (MathF.SinCos(place * MathF.Tau / 5), SizeOf(ring) / 2f);
        return new(half + (half - 55) * sin, half - (half - 55) * cos);
    }

    /// <summary>From the middle of a dish to what lies in it, alone or as one of two.</summary>
    private static SKPoint Beside(int thing, int of, float dish) => of == 1 ? default : new((thing - 0.5f) * dish * 0.38f, (0.5f - thing) * dish * 0.32f);

    private Dial Ring(int ring)
    {
        var picture = Put($"ring {ring}", RingOf(ring), Middle, takesHits: true);
        picture.IsRound = true;
        var dial = picture.Object.Add<Dial>();
        dial.StepDegrees = 360f / 5;
        return dial;
    }

    private static Painting RingOf(int ring) => Cutout.Piece($"spice-ring-{ring}", SizeOf(ring), SizeOf(ring), p =>
    {
        var half = SizeOf(ring) / 2f;
        using var disc = Paths.Circle(half, half, half - 4);
        p.Shadow(disc, 10, 0.6f);
        p.Shape(disc, Wood.Lit(ring % 2 == 0 ? 0.04f : -0.16f));
        p.Raise(disc, 5);
        for (var i = 0; i < 5; i++)
            DishAt(p, PlaceOn(ring, i).X, PlaceOn(ring, i).Y, Dish);
        if (ring == 2)
            p.Ball(half, half, 30, Brass);
    }, brightness: 0.94f);

    private static void DishAt(Painter p, float x, float y, float size)
    {
        using var dish = Paths.Circle(x, y, size * 0.47f);
        p.Fill(dish, new SKColor(236, 222, 190));
        p.Sink(dish, 5);
    }

    private static Painting Look(char kind) => Cutout.Piece(kind == 'C' ? "spice-chilli" : "spice-anise", Thing, Thing, p => Put(p, kind, Thing / 2f, Thing / 2f, 1), brightness: 1);

    private static void Put(Painter p, char kind, float x, float y, float scale) => p.PutAt((kind == 'C' ? Chilli : Anise).Seen(0, 90), x, y, 3.3f * scale, Footing.Free);

    /// <summary>Something that the ladle takes.</summary>
    private static void Example(Painter p, float x, float y, float scale, params string[] dishes)
    {
        var size = Dish * scale;
        foreach (var (row, things) in dishes.Index())
        {
            var at = new SKPoint(x, y + (row - 1) * size * 1.1f);
            p.Later(q => q.Glow(at.X, at.Y, 100, new(255, 206, 110), 0.22f));
            DishAt(p, at.X, at.Y, size);
            foreach (var (i, kind) in things.Index())
                Put(p, kind, at.X + Beside(i, things.Length, size).X, at.Y + Beside(i, things.Length, size).Y, scale);
        }
        Frame(p, x, y, size * 1.16f, size * 3.36f, scale);
    }

    private static void Frame(Painter p, float x, float y, float wide, float high, float scale)
    {
        using var frame = Paths.Box(Paths.Rect(x - wide / 2, y - high / 2, wide, high), wide / 2);
        p.Line(frame, new SKColor(60, 40, 44).Fade(0.5f), 17 * scale);
        p.Line(frame, new SKColor(246, 206, 104), 11 * scale);
        p.Line(frame, new SKColor(255, 242, 196), 3 * scale);
    }

    /// <summary>It comes from above, and its bowl reaches from the edge to the middle.</summary>
    private static Painting Ladle { get; } = Cutout.Piece("ladle-across", 150, 400, p =>
    {
        p.Line(75, -20, 75, 46, new SKColor(60, 40, 44).Fade(0.5f), 26);
        p.Line(75, -20, 75, 48, new(246, 206, 104), 20);
        p.Line(72, -20, 72, 48, new(255, 242, 196), 4);
        Frame(p, 75, 220, 116, 336, 1);
    }, brightness: 1);

    /// <summary>Seen from above, about 15 wide.</summary>
    private static Sculpture Chilli { get; } = new(c =>
    {
        c.Bend(Glaze(new(214, 52, 44)), 2.6f, 0.5f, 0, new(-4, -2, -4), new(2, -2, -2), new(5, -2, 2), new(5.4f, -2, 6));
        c.Bend(Green, 1.3f, 0.8f, 0, new(-4, -2, -4), new(-6, -2, -5), new(-7, -2, -7));
    });

    /// <inheritdoc cref="Chilli"/>
    private static Sculpture Anise { get; } = new(c =>
    {
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
            c.Rod(Glaze(new(150, 88, 48)), 1.6f, 0.5f, 0, new(sin * 1.6f, -1.4f, cos * 1.6f), new(sin * 7, -1.4f, cos * 7));
            c.Ball(Glaze(new(232, 172, 96)), new(sin * 3.8f, -2.6f, cos * 3.8f), 0.9f);
        }
    });

    /// <summary>The lid in true perspective, with its first dishes. 66 wide, the ladle towards the back.</summary>
    internal static Sculpture Small(bool isEmpty) => new(c =>
    {
        foreach (var (ring, dishes) in Rings.Index())
        {
            var (top, radius) = (-ring * 1.4f, 33 - ring * 9.2f);
            using (c.At(0, top + 2.4f, 0))
                c.Turned(Wood.Lit(ring % 2 == 0 ? 0.12f : -0.06f), FormattableString.Invariant($"M0 0L{radius} 0L{radius} -2.4L0 -2.4Z"), 0.6f);
            foreach (var (place, things) in dishes.Index())
            {
                var (sin, cos) = MathF.SinCos(place * MathF.Tau / 5);
                using (c.At(sin * (radius - 4.6f), top, -cos * (radius - 4.6f)))
                {
                    c.Turned(Glaze(new(236, 222, 190)), "M0 0L3.6 0L4.1 -0.5L0 -0.5Z", 0.2f);
                    foreach (var (i, kind) in (isEmpty ? "" : things).Index())
                        using (c.At(Beside(i, things.Length, 8).X, -0.4f, Beside(i, things.Length, 8).Y, scale: 0.28f))
                            c.Put(kind == 'C' ? Chilli : Anise);
                }
            }
        }
        c.Ball(Brass, new(0, -3.4f, 0), 2.4f);
        c.Bend(Brass.Lit(0.1f), 0.5f, 0.5f, 0, [.. Enumerable.Range(0, 25).Select(i =>
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 24);
            return new Vector3(sin * 4.8f, -4, -19.4f - MathF.Sign(cos) * 9.2f - cos * 4.8f);
        })]);
    });
}
