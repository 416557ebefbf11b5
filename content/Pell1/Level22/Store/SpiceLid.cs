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

    private static readonly Material Wood = new(new(206, 134, 74), Grain.Wood, 1, 0.25f), Floor = new(new(164, 170, 190), Grain.Stone, 1, 0.5f) { IsMatt = true };

    /// <summary>Enamel bowls, of another colour on each ring.</summary>
    private static readonly Material[] Bowls = [Glaze(new(74, 146, 164)), Glaze(new(112, 154, 84)), Glaze(new(222, 150, 62))];

    private static readonly Material Inside = Glaze(new(232, 224, 200));

    internal static Painting Ground { get; } = BoardPlate.Of("spice-lid-ground", StoreView.Light, p =>
    {
        p.Fill(Paths.Rect(0, 0, CloseUp.Width, CloseUp.Height), new(64, 70, 96));
        p.Sculpt((c, plan) =>
        {
            for (var i = 0; i < 12; i++)                         // the floor far below
            {
                var (column, row) = (i % 4, i / 4);
                plan.Slab(c, Floor.Lit(i * 5 % 7 * 0.025f - 0.08f), SKRect.Create(column * 380 - 190 + row % 2 * 110, row * 300 - 30, 368, 288), -14, -9, 1.4f);
            }
            plan.Disc(c, Wood.Lit(-0.2f), Middle.X, Middle.Y, 434, -9, -1, 1);
            using (plan.From(c, Middle.X, Middle.Y, -0.6f))
                c.Ring(Steel, default, 42.6f, 1.3f);
            foreach (var (thing, x, y, turn, size) in new[] { (Finds.Garlic, 1150f, 150f, 20f, 1.5f), (Finds.Onion, 1196, 730, -30, 1.3f), (Finds.Salt, 1098, 790, 0, 1.2f) })
                using (plan.From(c, x, y, -9, nod: 62, roll: turn, scale: size))
                    c.Put(thing);
            foreach (var (x, y, turn) in new[] { (1214f, 232f, 30f), (1204, 610, -60), (246, 806, 130) })
                using (plan.From(c, x, y, -9, nod: 90, scale: 0.7f))
                using (c.At(0, 0, 0, turn))
                    c.Put(Chilli!);
        });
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
        using (var disc = Paths.Circle(half, half, half - 6))
            p.Shadow(disc, 10, 0.7f);
        p.Sculpt(half, half, (c, plan) =>
        {
            plan.Disc(c, Wood.Lit(ring % 2 == 0 ? 0.08f : -0.1f), 0, 0, half - 8, 0, 2.4f, 0.7f);
            using (c.At(0, 0, 2.5f))
                c.Ring(Wood.Lit(-0.36f), default, half / 10 - 1.5f, 0.16f);
            for (var i = 0; i < 5; i++)
                plan.Bowl(c, Bowls[ring], PlaceOn(ring, i).X - half, PlaceOn(ring, i).Y - half, 47, 2.4f, Inside);
            if (ring == 2)
                c.Ball(Brass.Lit(0.1f), new(0, 0, 3), 2.8f);
        });
    }, brightness: 1);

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
            p.Sculpt(at.X, at.Y, (c, plan) => plan.Bowl(c, Bowls[row], 0, 0, size * 0.47f, inside: Inside));
            foreach (var (i, kind) in things.Index())
                Put(p, kind, at.X + Beside(i, things.Length, size).X, at.Y + Beside(i, things.Length, size).Y, scale);
        }
        Frame(p, x, y, size * 1.16f, size * 3.36f, scale);
    }

    private static void Frame(Painter p, float x, float y, float wide, float high, float scale) =>
        p.Sculpt(x, y, (c, plan) => plan.Loop(c, Ladled, Paths.Rect(-wide / 2, -high / 2, wide, high), 7 * scale, 1));

    private static readonly Material Ladled = Brass.Of(new(250, 206, 96)) with { Strength = 0.3f, Gloss = 0.4f };

    /// <summary>It comes from above, and its bowl reaches from the edge to the middle.</summary>
    private static Painting Ladle { get; } = Cutout.Piece("ladle-across", 150, 400, p => p.Sculpt(75, 220, (c, plan) =>
    {
        c.Rod(Ladled, 1.3f, 1.1f, 0, new(0, -25, 1), new(0, -17, 1));
        plan.Loop(c, Ladled, Paths.Rect(-58, -168, 116, 336), 8, 1);
    }), brightness: 1);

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
                    c.Turned(Bowls[ring], "M0 0L3.6 0L4.1 -0.5L0 -0.5Z", 0.2f);
                    c.Turned(Inside, "M0 -0.4L2.8 -0.4L2.8 -0.7L0 -0.7Z", 0.1f);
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
