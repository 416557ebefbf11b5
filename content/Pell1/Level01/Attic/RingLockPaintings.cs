/*
 * Paints the pieces of the ring lock: door, rings, key with its glow, flap and bridge. Each piece
 * casts a flat shadow first and is then sculpted over it around its own middle, where ten pixels
 * make one unit. The track sizes come from RingLock, so picture and puzzle share one geometry. The
 * key's shadow and its glow are both made from KeyOutline, which must therefore agree with the
 * solid shape in DrawKey.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>Red lacquer, three rings of clay and much gold.</summary>
internal static class RingLockPaintings
{
    private const int Side = 860, FlapSide = 130;
    /// <summary>Around each ring, for its shadow.</summary>
    public const int RingMargin = 22;

    private const float Middle = Side / 2f, Band = 58;

    /// <summary>Of the key's bow.</summary>
    private static readonly (float X, float Y)[] Lobes = [(40, 424), (110, 424), (75, 476)];

    /// <summary>
    /// One stone for each ring, by its number. RingLock colours the turning buttons from the same
    /// list, which tells the player which button moves which ring.
    /// </summary>
    public static readonly Material[] Stones =
    [
        Material.Granite.Of(new(84, 136, 206)) with { Strength = 0.3f }, Material.Sandstone.Of(new(238, 184, 84)) with { Strength = 0.3f },
        Material.Granite.Of(new(214, 78, 70)) with { Strength = 0.3f },
    ];

    private static readonly Material Lacquer = Makings.Glaze(new(168, 44, 44)), Silk = Makings.Glaze(new(128, 30, 42)),
        Well = new(new(38, 34, 72), Grain.Plaster, 1, 0.3f), Gilt = Makings.Glaze(new(240, 190, 96));

    public static Painting Door { get; } = Cutout.Of("ring-lock-door", Side, Side, p =>
    {
        p.Shadow(Paths.Rect(24, 20, Side - 48, Side - 48), 10, 0.7f);
        p.Sculpt(Middle, Middle, (c, plan) =>
        {
            var door = Paths.Rect(16 - Middle, 14 - Middle, Side - 32, Side - 32);
            var panel = door.Shrink(48);
            plan.Slab(c, Lacquer, door, 0, 5, 1.6f);
            plan.Slab(c, Silk, panel, 2.4f, 9, 0.8f, cut: true);
            foreach (var side in new[] { -1, 1 })
            {
                // The panel is centred across, so its left edge is simply -panel.Right. It is not
                // centred in height (-368 to 364), which is why the next line picks Top or Bottom
                // by name.
                plan.Bend(c, Gilt, 7, (side * panel.Right, panel.Top, 4), (side * panel.Right, panel.Bottom, 4));
                plan.Bend(c, Gilt, 7, (panel.Left, side > 0 ? panel.Top : panel.Bottom, 4), (panel.Right, side > 0 ? panel.Top : panel.Bottom, 4));
            }
            plan.Disc(c, Gilt, 0, 0, RingLock.Outer + 52, 1, 4, 0.9f);
            // Cuts the well to a radius of 324 into a gilt disc of 340, leaving a rim of 16. The
            // outer ring reaches 317 and so has 7 to spare.
            plan.Disc(c, Well, 0, 0, RingLock.Outer + 36, 1.8f, 9, 0.6f, cut: true);
            foreach (var (x, y) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
            {
                // Two leaves at each corner, spread 62 degrees to both sides of the diagonal. At
                // the upper right that is 45 + 180 = 225, hence 163 and 287.
                foreach (var roll in new[] { -62, 62 })
                    c.Leaf(Gilt, plan.At(x * 312, y * 312, 2.8f), 6.4f, roll: (x < 0 ? -1 : 1) * (y < 0 ? 45 : 135) + 180 + roll);
                c.Blossom(Gilt.Lit(0.1f), Makings.Glaze(Makings.Sky), plan.At(x * 316, y * 316, 3.4f), 4, 5);
            }
        });
    });

    /// <summary>A ring with the lug that clasps the key, upright.</summary>
    public static Painting Ring(int number)
    {
        var radius = RingLock.Outer - RingLock.Gap * number;
        var side = (int)(2 * (radius + Band / 2 + RingMargin));
        return Cutout.Of($"ring-lock-ring-{number}", side, side, p =>
        {
            var (middle, near, far) = (side / 2f, (radius - Band / 2) / 10, (radius + Band / 2) / 10);
            using (var ring = Paths.Make(b =>
            {
                // Under the even-odd rule the inner circle becomes a hole, so the shadow falls
                // from the band alone and not from a full disc.
                b.AddCircle(middle, middle, far * 10);
                b.AddCircle(middle, middle, near * 10);
            }, SKPathFillType.EvenOdd))
                p.Shadow(ring, 7, 0.8f);
            p.Sculpt(middle, middle, (c, plan) =>
            {
                using (c.At(0, 0, 0, nod: 90))
                    c.Turned(Stones[number], FormattableString.Invariant($"M{near + 0.8f} 0L{far - 0.8f} 0L{far - 0.8f} -1.4L{near + 0.8f} -1.4Z"), 0.8f);
                // Starts at 1 because the lug takes the place at the top. Steps 3, 6 and 9 carry
                // blossoms at the quarters, and the other eight carry gold beads.
                for (var i = 1; i < 12; i++)
                    using (c.At(0, 0, 2.3f, roll: i * 30))
                        if (i % 3 == 0)
                            c.Blossom(Gilt, Makings.White, new(0, -radius / 10, 0), 2, 5);
                        else
                            c.Ball(Gilt, new(0, -radius / 10, 0), new Vector3(0.85f, 0.85f, 0.6f));
                var lug = -radius / 10;
                // The two jaws are 3.2 wide and centred at 2.8 to either side, so 2.4 stays free
                // between them. The key's shaft, 1.9 thick, passes through.
                foreach (var way in new[] { -1, 1 })
                {
                    c.Block(Material.Brass.Lit(0.1f), new(way * 2.8f, lug, 2.8f), new(3.2f, 5.2f, 2), 0.8f);
                    c.Ball(Makings.Steel, new(way * 3, lug, 3.9f), new Vector3(0.7f, 0.7f, 0.4f));
                }
            });
        });
    }

    /// <summary>The key hangs with its bow in the middle; its shaft runs up through the lugs.</summary>
    public static Painting Key { get; } = Cutout.Of("ring-lock-key", 150, 860, DrawKey);

    public static Painting KeyGlow { get; } = Cutout.Of("ring-lock-key-glow", 190, 860, p =>
    {
        using var shape = KeyOutline();
        // The picture is 190 wide and the key 150, so shifting by 20 brings the shaft from 75 to
        // 95, the new middle. The box below starts at -20 to make up for the shift.
        p.Canvas.Translate(20, 0);
        using var soft = new SKPaint { IsAntialias = true, Color = new(255, 214, 130), Style = SKPaintStyle.StrokeAndFill,
            StrokeWidth = 26, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 11) };
        p.Canvas.DrawPath(shape, soft);
        p.Shining(Paths.Box(new SKRect(-20, 0, 190, 860)));
    }, brightness: 1);

    private static void DrawKey(Painter p)
    {
        using var outline = KeyOutline();
        p.Shadow(outline, 10, 0.8f);
        p.Sculpt(75, Middle, (c, plan) =>
        {
            var brass = Material.Brass.Lit(0.12f);
            c.Rod(brass, 0.95f, 0.95f, 0, plan.At(0, 66 - Middle, 3), plan.At(0, 420 - Middle, 3));
            c.Block(brass, plan.At(22, 72 - Middle, 3), new(3.2f, 1.3f, 1.2f), 0.4f);
            c.Block(brass, plan.At(18, 89 - Middle, 3), new(2.4f, 1.1f, 1.2f), 0.4f);
            // Radius 2.05 and thickness 0.88 give an outer edge of about 29 pixels and a hole of
            // about 12, the circles that KeyOutline uses.
            foreach (var (x, y) in Lobes)
                c.Ring(brass, plan.At(x - 75, y - Middle, 3), 2.05f, 0.88f);
            c.Ball(brass, plan.At(0, 436 - Middle, 3), new Vector3(2.2f, 2.2f, 1.4f));
            c.Ball(Makings.Glaze(Knobs.Claret.Lit(0.3f)), plan.At(0, 436 - Middle, 4), new Vector3(1.3f, 1.3f, 1));
            // Collars at the same spacing of 77 as the tracks. The first covers 113 to 128, at the
            // upper end of the outer lug, which spans 116 to 168. At 42 wide they are broader than
            // the 24 between the jaws.
            foreach (var y in new[] { 165f, 242, 319 })
                plan.Slab(c, Material.Brass.Lit(0.24f), Paths.Rect(-21, y - 52 - Middle, 42, 15), 2.4f, 4.6f, 0.5f);
        });
    }

    /// <summary>A bow like a clover leaf, a shaft, and a bit at its upper end.</summary>
    private static SKPath KeyOutline()
    {
        using var solid = Paths.Make(b =>
        {
            foreach (var (x, y) in Lobes)
                b.AddCircle(x, y, 29);
            b.AddCircle(75, 436, 30);
            b.AddRoundRect(new SKRect(66, 62, 84, 420), 6, 6);
            b.AddRect(new SKRect(80, 66, 112, 78));
            b.AddRect(new SKRect(80, 84, 104, 94));
        });
        using var holes = Paths.Make(b =>
        {
            foreach (var (x, y) in Lobes)
                b.AddCircle(x, y, 12);
        });
        // First merges the overlapping circles and bars into one solid, then takes the holes out.
        // The round centre reaches into the lobes' holes and would partly fill them if they were
        // cut earlier.
        using var whole = solid.Simplify();
        return whole.Op(holes, SKPathOp.Difference);
    }

    /// <summary>A pawl: its blade lies on a track, below at first.</summary>
    public static Painting Flap { get; } = Cutout.Of("ring-lock-flap", FlapSide, FlapSide, p =>
    {
        const float middle = FlapSide / 2f;
        // Pixels around the pivot at 0, 0, with the long end downwards. The shadow uses it at full
        // size, while the sculpture scales it by 0.1 into its own units.
        const string shape = "M-11 -22C-11 -30 11 -30 11 -22L15 10L27 24L20 54L-20 54L-27 24L-15 10Z";
        using (var blade = Paths.Parse(shape, middle, middle))
            p.Shadow(blade, 8, 0.8f);
        p.Sculpt(middle, middle, (c, _) =>
        {
            using (c.At(0, 0, 0, scale: 0.1f))
            {
                c.Cut(Material.Steel.Lit(0.3f), shape, 16, 4);
                c.Cut(Makings.Glaze(Knobs.Claret.Lit(0.25f)), "M-22 38L22 38L20 55L-20 55Z", 20, 4);
            }
            c.Ball(Material.Brass, new(0, 0, 0.9f), new Vector3(1.1f, 1.1f, 0.9f));
        });
    });

    /// <summary>Carries the buttons across the rings.</summary>
    public static Painting Bridge { get; } = Cutout.Of("ring-lock-bridge", Side, 130, p =>
    {
        // The second beam mirrors the first: 860 - 92 - 256 = 512. With the picture centred on the
        // board they span 292 to 548 and 712 to 968, which takes in the buttons' centres.
        foreach (var x in new[] { 92f, Side - 92 - 256 })
        {
            var place = Paths.Rect(x, 40, 256, 50);
            using (var beam = Paths.Box(place, 25))
                p.Shadow(beam, 8, 0.8f);
            // The rod's ends add their radius: 10.3 + 2.5 = 12.8 to each side, the full 256 of the
            // shadow's beam.
            p.Sculpt(place.MidX, place.MidY, (c, _) => c.Rod(Lacquer, 2.5f, 2.5f, 0, new(-10.3f, 0, 0), new(10.3f, 0, 0)));
        }
    });
}
