/*
 * Puts the dry fountain of the court and its close-up in place. AtDryFountain lays zoom 14 over
 * the fountain and makes the cogwheel in it collectable; taking it also hides the small cogwheel
 * in the court view. DryFountain paints the close-up: Build models wall, bowl, coins and swan and
 * sets the cogwheel apart as its own picture, and Air adds water and rings. The scene reaches both
 * pictures through static properties that share one View.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void AtDryFountain()
    {
        var cog = court.Part(CourtRoom.CogwheelInFountain);
        var wishes = ZoomShot(14, court.Area("fountain", 1282, 652, 180, 118), DryFountain.Ground);
        wishes.Area("coins", 200, 170, 860, 560).Says("Pell_L8_Coins");
        wishes.Collectable(Cogwheel, DryFountain.FountainCog).Hides(cog);
    }
}

/// <summary>Wishes, and a cogwheel among them.</summary>
internal sealed class DryFountain() : CourtNear(centimetre: 13, above: 52)
{
    /// <summary>
    /// View has to stand above Ground and FountainCog: static initialisers run from top to bottom,
    /// and both call it.
    /// </summary>
    private static readonly DryFountain View = new();
    public static Painting Ground { get; } = View.Background("dry-fountain-close-up");
    public static Painting FountainCog { get; } = View.Part("fountain-cog");

    private static readonly Material Bowl = new(new(176, 178, 172), Grain.Plaster, 1, 0.16f, 0.2f);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            // Adding 40 keeps the sum positive, since a negative one would give a negative
            // remainder. Row 0 with i = -4 gives 20, remainder 0, shade -0.22; the next block
            // gives 25, remainder 1, shade -0.17. Odd rows move 8 sideways so that the joints
            // don't line up.
            for (var row = 0; row < 6; row++)
                for (var i = -4; i <= 4; i++)
                    c.Block(Stone.Lit((row * 3 + i * 5 + 40) % 4 * 0.05f - 0.22f),
                        new(i * 17 + row % 2 * 8, 19, row * 15 - 44), new(16.4f, 6, 14.4f), 1);
            using (c.At(0, 15, 0, scale: 1.06f))
            {
                c.Turned(Bowl, "M0 0L26 0L37 -11L41 -11L41 -15L0 -15Z", 0.8f);
                c.Turned(Enamel(new(72, 146, 168)), "M0 -3L24 -3L34 -15L35 -22L0 -22Z", 0.6f, cut: true);
                // Waves that somebody has painted on the glaze.
                foreach (var (y, radius, light) in new[] { (-11.6f, 31.6f, 0.5f), (-8.4f, 28.9f, 0.28f), (-5.2f, 26.2f, 0.12f) })
                    c.Bend(Enamel(new SKColor(120, 186, 196).Lit(light)), 0.34f, 0.34f, 0, [.. Enumerable.Range(0, 97).Select(i =>
                    {
                        // The 97th point falls on the first again, which closes the ring. A wave
                        // takes six steps, so 16 fit into the 96 and the ends meet without a jump.
                        var (sin, cos) = MathF.SinCos(i * MathF.Tau / 96);
                        var wave = MathF.Sin(i * MathF.Tau / 6) * 0.7f;
                        // The glazed wall widens by 10 over a height of 12. Where a wave dips by
                        // 0.7 the radius shrinks by 0.56, so the line keeps close to that slope.
                        return new Vector3(sin * (radius - wave * 0.8f), y + wave, cos * (radius - wave * 0.8f));
                    })]);
            }
        });
        set.Shape(c =>
        {
            foreach (var (x, z, size) in new[] { (-17f, 9f, 7f), (14, -13, 6), (-6, -16, 4), (21, 8, 4) })
                c.Ball(new(Moss.Lit(-0.2f), Grain.Cloth), new(x, 12, z), new Vector3(size, 1.2f, size * 0.7f));
            for (var i = 0; i < 38; i++)
            {
                // Steps of 2.4 radians, near the golden angle, keep the coins from forming spokes.
                // With the root, far runs from about 0.34 to just under 1, so the middle stays
                // free and the outer coins don't thin out.
                var ((sin, cos), far) = (MathF.SinCos(i * 2.4f), 0.25f + 0.75f * MathF.Sqrt((i + 0.5f) / 38));
                var coin = (i % 3 == 0 ? Material.Steel : i % 3 == 1 ? Material.Copper : Material.Brass).Lit(-0.2f);
                // The tilt runs from 80 to 99 degrees, which lays the thin discs nearly flat, but
                // not all alike.
                using (c.At(sin * far * 22, 10.6f - i % 3 * 0.5f, cos * far * 20, i * 40, 90 + i * 7 % 20 - 10,
                    0, 0.9f + i % 4 * 0.1f))
                {
                    c.Ball(coin, default, new Vector3(2.1f, 2.1f, 0.34f));
                    c.Ring(coin.Lit(0.16f), default, 1.8f, 0.3f);
                }
            }
        });
        // The swan that once poured water sits on the rim and looks into the bowl.
        set.Shape(c =>
        {
            var stone = Bowl.Lit(0.1f);
            c.Ball(stone, new(39, -5, -25), new Vector3(11, 7, 9));
            foreach (var (i, (x, y, z)) in new[] { (38f, -12f, -24f), (37, -11.4f, -20.6f), (36.6f, -10, -17.6f) }.Index())
                using (c.At(x, y, z, 0, -50, 62 + i * 14, 0.78f - i * 0.06f))
                    c.Cut(stone.Lit(0.03f - i * 0.05f), "M0 5C-4 1 -4 -8 1 -15C5 -8 5 1 0 5Z", 2, 0.8f);
            c.Bend(stone, 4.6f, 3.2f, 0, new(33, -6, -22), new(32, -16, -23), new(24, -19, -20), new(18, -13, -15));
            c.Ball(stone, new(17.6f, -12.4f, -14.4f), new Vector3(5, 4.8f, 4.8f));
            c.Rod(new(new(204, 124, 72), Grain.Stone), 2.9f, 1.2f, 0, new(15.4f, -10.6f, -12), new(11.4f, -6.6f, -8.6f));
            foreach (var side in new[] { -1, 1 })
                c.Ball(Makings.Dark, new(17.2f + side * 2.8f, -14.9f + side * 1.1f, -11.9f + side * 1.4f), 0.9f);
        });
        Petals(set, 9.4f, 44, 40, 14);
        Petals(set, 15.4f, 96, 76, 18);
        // FountainCog asks for this piece by name, so the two names have to match.
        set.Apart("fountain-cog", CourtThings.Cogwheel, 1, 10, 6, nod: -90, roll: 14, scale: 1.1f);
    }

    /// <summary>A little rain has stayed in it.</summary>
    protected override void Air(Scenery s) => s.InAir(p =>
    {
        using var water = Paths.Oval(new SKRect(262, 236, 998, 806));
        p.SoftFill(water, new SKColor(96, 190, 214).Fade(0.2f), 8);
        // Two drops have fallen, each with a strong small ring and a faint wide one. The factor
        // 0.76 flattens them: size 60 gives an oval 120 wide and about 91 high.
        foreach (var (x, y, size, strength) in new[] { (520f, 420f, 60f, 0.5f), (520, 420, 118, 0.3f), (800, 640, 50, 0.4f), (800, 640, 104, 0.24f) })
            using (var ring = Paths.Oval(new SKRect(x - size, y - size * 0.76f, x + size, y + size * 0.76f)))
                p.SoftLine(ring, new SKColor(222, 248, 255).Fade(strength), 4, 1.4f);
        p.SoftLine(Paths.Parse("M330 400C370 320 440 276 530 262"), SKColors.White.Fade(0.6f), 11, 4);
        p.SoftLine(Paths.Parse("M310 470C312 452 316 440 320 430"), SKColors.White.Fade(0.6f), 11, 4);
    });
}
