/*
 * Models the front of a truck with its door open and offers that one model as a background, as
 * separate parts and as close-ups. Build fills the set, and names tie it to the paintings: what
 * goes in with Apart is asked for with Part, what goes in with Named is asked for with Detail, so
 * a name must be spelled alike in both places. Throughout, y grows downwards and z comes towards
 * the viewer. Door adds its clay to the same shape as the cab.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>The truck's front wheel, an open door, and somebody who was there before the road.</summary>
internal sealed class TruckStep() : CampGround(800, 560, centimetre: 4.4f, above: 9, far: 330)
{
    /// <summary>
    /// The soil and both tortoises take their height from here. The wheel, the arch and the cab
    /// have numbers of their own, so they must be moved by hand if this changes.
    /// </summary>
    private const float Road = 62;

    private static readonly Material Green = Makings.Glaze(new(44, 108, 76)), Rubber = new(new(58, 54, 64), Grain.Leather, 1, 0.5f), Inside = new(new(70, 84, 78), Grain.Leather);

    /// <summary>
    /// Static initialisers run from top to bottom, so this instance has to stand above the
    /// paintings: they call it at once, and would find null.
    /// </summary>
    private static readonly TruckStep View = new();
    public static Painting Ground { get; } = View.Background("step-of-the-truck");
    public static Painting Tortoise { get; } = View.Part("tortoise-under-the-wheel");
    public static Painting Walking { get; } = View.Part("tortoise-walks-on");
    public static Painting Brake { get; } = View.Part("handbrake");
    public static Painting Papers { get; } = View.Detail("papers-with-an-anchor");
    public static Painting Postcard { get; } = View.Detail("postcard-in-the-truck");
    public static Painting Tag { get; } = View.Detail("tag-in-the-truck");
    public static Painting Scrap { get; } = View.Detail("scrap-in-the-truck");
    public static Painting Spoon { get; } = View.Detail("spoon-on-the-truck");

    protected override void Build(Set set)
    {
        Soil(set, Road, 420, 190, 10);
        set.Shape(c =>
        {
            // The cab, with a hole where its door is open.
            c.Cut(Green, "M-150 46L-150 -100L60 -100C74 -98 84 -60 92 -34L150 -30L150 46Z", 60, 7);
            // The hole is 10 shallower than the cab but pushed 14 forward, so it opens the front
            // and leaves a wall at the back. It comes before the floor, which it would otherwise
            // cut away too.
            using (c.At(0, 0, 14))
                c.Cut(Inside, "M-52 34L-52 -80L40 -80C50 -78 60 -44 62 -26L62 34Z", 50, 4, cut: true);
            c.Block(Inside.Lit(-0.2f), new(4, 33, 4), new(114, 5, 50), 1.4f);
            c.Block(Green.Lit(-0.2f), new(4, 40, 34), new(126, 9, 18), 3);
            Door(c);
            using (c.At(98, 30, 30))        // from the running board to the bumper
                c.Cut(Green, "M-51 12L-51 0C-51 -28.2 -28.2 -51 0 -51C28.2 -51 51 -28.2 51 0L51 12L41 12L41 0C41 -22.6 22.6 -41 0 -41C-22.6 -41 -41 -22.6 -41 0L-41 12Z", 40, 3);
        });
        set.Shape(c =>
        {
            // Nodding by 90 turns the wheel's axis towards the viewer. The tyre's curve bulges to
            // 26 / 4 + 34 * 3 / 4 = 32, so it ends at 28 + 32 = 60, close to Road, and stays
            // inside the arch's inner radius of 41.
            using var wheel = c.At(98, 28, 30, nod: 90);
            c.Turned(Rubber, "M0 -11L26 -11C34 -10 34 10 26 11L0 11Z", 1);
            c.Turned(Makings.Glaze(new(196, 44, 44)), "M0 -13L8 -15L19 -12L19 12L0 12Z", 0.8f);
            for (var i = 0; i < 5; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5);
                c.Ball(Material.Brass, new(sin * 12.6f, -14.4f, cos * 12.6f), 2.6f);
            }
        });
        set.Shape(c =>
        {
            c.Block(Makings.Hide, new(-20, 14, 6), new(52, 16, 34), 6);
            c.Block(Makings.Hide.Lit(0.08f), new(-42, -20, 6), new(13, 58, 34), 6);
            c.Block(Green.Lit(-0.12f), new(54, -16, 4), new(24, 17, 46), 5);
            // The panel's front is at 4 + 46 / 2 = 27 in z, and the dials sit right on it.
            foreach (var x in new[] { 46f, 54 })
                c.Ball(Makings.White, new(x, -15, 27), new Vector3(3, 3, 1.2f));
            c.Rod(Makings.Dark, 2.2f, 2.2f, 0, new(33, -19, 10), new(52, -8, 8));
            // The pedals stand on the floor: 26 + 9 / 2 and 33 - 5 / 2 are both 30.5.
            foreach (var x in new[] { 38f, 47 })
                c.Block(Material.Steel, new(x, 26, 12), new(6, 9, 5), 1.4f);
            using (c.At(32, -20, 10, 64, 0, 0))
            {
                c.Ring(Makings.Dark, default, 17, 2.2f);
                c.Rod(Makings.Dark, 1.6f, 1.6f, 0, new(-17, 0, 0), new(17, 0, 0));
            }
        });
        // On the seat, whose top is at 14 - 16 / 2 = 6.
        set.Put(Finds.Sunglasses, -18, 5, 22, 20, scale: 0.8f);
        set.Named("papers-with-an-anchor", new(c =>
        {
            using var leaning = c.At(0, 0, 0, 0, -30);
            c.Block(Makings.Paper, new(0, -9, 0), new(17, 19, 1), 0.3f);
            using (c.At(0, -5, 0.8f, scale: 0.24f))
                c.Put(Finds.Anchor);
        }), 49, -24, 16, -14);
        set.Named("postcard-in-the-truck", new(c =>
        {
            // Each layer's front lies before the one it is laid on, or the picture would sink into
            // the paper.
            c.Block(Makings.Paper, default, new(22, 15, 0.6f), 0.3f);
            c.Block(Makings.Glaze(Makings.Sky), new(0, -2, 0.4f), new(19, 9, 0.5f), 0.2f);
            c.Ball(Makings.Glaze(Makings.Straw), new(5, -3, 0.8f), new Vector3(2, 2, 0.5f));
            c.Ball(Makings.Glaze(Makings.Teal), new(-4, 2.4f, 0.7f), new Vector3(7, 1.4f, 0.5f));
        }), -10, -60, -8, roll: -7);
        set.Named("scrap-in-the-truck", Finds.PushPin, 20, -56, -9, 0, 70, scale: 0.6f);
        set.Named("tag-in-the-truck", Finds.Tag, 8, -34, -8, 0, 0, 12, 0.8f);
        // In the door's pocket: its rim is at 12 - 16 = -4, and it fills z from 35.5 to 42.5.
        set.Named("spoon-on-the-truck", Finds.Spoon, -100, -2, 36, 0, 0, 8, 1.3f);
        set.Apart("handbrake", new(c =>
        {
            c.Block(Makings.Dark, new(0, 0, 0), new(9, 5, 9), 1.4f);
            using var lever = c.At(0, -2, 0, 0, 0, 9);
            c.Block(Material.Steel, new(0, -14, 0), new(4, 28, 2.4f), 0.6f);
            c.Block(Makings.Glaze(Makings.Red), new(0, -31, 0), new(19, 6, 5), 2);
        }), 12, 20, 27);
        // The tyre's front face is at 30 + 11 = 41 in z, so at 42 the sleeper lies right before
        // it.
        set.Apart("tortoise-under-the-wheel", Animals.TortoiseAsleep, 52, Road, 42, 52, scale: 1.25f);
        set.Apart("tortoise-walks-on", Animals.Tortoise, 6, Road, 62, -62, scale: 1.25f);
    }

    /// <summary>Thrown open as far as it goes, with a pocket for whatever a cook needs on the way.</summary>
    private static void Door(Clay c)
    {
        using var leaf = c.At(-104, 0, 33);
        c.Cut(Green.Lit(-0.06f), "M-46 36L-46 -82C-46 -92 -40 -96 -32 -96L44 -96L46 36Z", 5, 2);
        // The glass needs no hole: it is 6 thick in a leaf of 5, and so it shows.
        c.Cut(Makings.Glaze(new(120, 168, 178)), "M-37 -46L-37 -80C-37 -85 -34 -87 -29 -87L36 -87L37 -46Z", 6, 1.4f);
        c.Rod(Material.Steel, 1.6f, 1.6f, 0, new(-38, -43, 3), new(38, -43, 3));
        c.Block(Inside.Lit(0.24f), new(0, -4, 2.4f), new(78, 66, 2), 3);
        c.Bend(Material.Steel, 1.8f, 1.8f, 0, new(20, -28, 3), new(22, -28, 8), new(34, -28, 8), new(36, -28, 3));
        c.Block(Makings.Hide, new(0, 12, 6), new(66, 32, 7), 3);
        c.Stitches(Makings.Paper, 14, new(-29, 1, 9.6f), new(29, 1, 9.6f), 0.4f);
        // Two hinges, on the edge of the leaf that is next to the cab's opening.
        foreach (var y in new[] { -70f, 18 })
            c.Rod(Material.Steel, 2.4f, 2.4f, 0, new(47, y - 6, 2), new(47, y + 6, 2));
    }
}
