/*
 * Shows the old boat on the shore from close by, and lets the player take the blade that serves as
 * its rudder. AtOldBoat opens the close-up from the boat's area in the shore room and uses the
 * three paintings of BoatView: the ground, the name and the blade. BoatView models the stern in
 * Build and lays light and shade over it in Air. The blade is a part of its own, so that it can
 * leave the picture while the boat stays.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    private void AtOldBoat()
    {
        var boat = ZoomShot(33, shore.Area(ShoreRoom.Boat), BoatView.Ground);
        boat.Area(BoatView.Name).Says("Pell_L21_Boat");
        boat.Collectable(Blade, BoatView.Blade);
    }
}

/// <summary>The stern of a boat that has flowers now. Its rudder has been many things.</summary>
internal sealed class BoatView() : ShoreView(560, 720, centimetre: 8, above: 13, far: 260)
{
    /// <summary>
    /// The level of the sand under the boat. Heights are counted from here and negative is up, so
    /// Low - 64 is the rail.
    /// </summary>
    private const float Low = 34;

    /// <summary>
    /// View has to stand before the paintings: static initialisers run from top to bottom, and each
    /// painting below calls it. The names they ask for are those used in Build.
    /// </summary>
    private static readonly BoatView View = new();
    public static Painting Ground { get; } = View.Background("boat-near");
    public static Painting Name { get; } = View.Detail("name-of-the-boat");
    public static Painting Blade { get; } = View.Part("blade-as-a-rudder");

    protected override void Build(Set set)
    {
        Beach(set, Low, 330, 190, -20);
        Material paint = new(new(120, 158, 176), Grain.Wood, 1.4f);
        set.Shape(c =>
        {
            using (c.At(0, Low + 3, -14, nod: -4))
            {
                c.Cut(paint, "M-84 -66C-82 -34 -66 -8 -30 0L30 0C66 -8 82 -34 84 -66Z", 18, 3);
                // Each half width follows the curve of the hull at its height. The 9 in depth is
                // half the hull's thickness of 18, which puts the seams on its face.
                foreach (var (y, half) in new[] { (-14f, 55f), (-27, 69), (-40, 77), (-53, 81) })        // planks
                    c.Bend(paint.Lit(-0.4f), 0.7f, 0.7f, 0, new(-half, y - 4, 9), new(-half * 0.5f, y, 9), new(0, y + 1.6f, 9), new(half * 0.5f, y, 9), new(half, y - 4, 9));
                // Whole-number division makes i / 4 either 0 or 1, so the rivets form two columns
                // at -50 and 50, with four in each.
                for (var i = 0; i < 8; i++)
                    c.Ball(ShoreFinds.Rust, new(i / 4 * 100 - 50, -20 - i % 4 * 13, 9), 1.2f);
            }
            foreach (var y in new[] { -44f, -26 })        // where the rudder hung, when she went to sea
                c.Block(ShoreFinds.Rust.Lit(-0.2f), new(-6, Low + y, -4.4f), new(22, 3.4f, 3), 1);
            c.Block(ShoreClay.Chalk, new(0, Low - 64, -8), new(158, 6, 24), 2.6f);
            c.Block(paint.Lit(-0.5f), new(0, Low - 69, -34), new(138, 6, 40), 1);
            // Nine flowers from -60 to 60. The lean repeats every three and the height every four,
            // so neighbours differ. Stalk and blossom use the same two terms and must be changed
            // together, or the blossoms come off their stalks.
            for (var i = 0; i < 9; i++)
            {
                var x = -60 + i * 15f;
                c.Rod(ShoreClay.Weed, 0.7f, 0.5f, 0, new(x, Low - 66, -26), new(x + i % 3 * 3 - 3, Low - 74 - i * 5 % 4 * 2.4f, -22));
                c.Blossom(Makings.Glaze(i % 3 == 0 ? new(240, 148, 160) : i % 3 == 1 ? new(250, 214, 120) : new(236, 236, 226)), Makings.Brass, new(x + i % 3 * 3 - 3, Low - 75 - i * 5 % 4 * 2.4f, -21), 5);
            }
            c.Ball(new(new(26, 24, 44), Grain.None) { IsMatt = true }, new(-46, Low - 20, -4.6f), new System.Numerics.Vector3(12, 7.4f, 2));
            // Eleven splinters start just outside the rim of the dark oval and point inwards,
            // their tips between 0.4 and 0.88 of the way out from its middle. They lie a little in
            // front of it, so the dark does not swallow them.
            for (var i = 0; i < 11; i++)        // a rock has been here
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 11 + i % 3 * 0.14f);
                var into = 0.4f + i * 7 % 5 * 0.12f;
                c.Rod(paint.Lit(i % 2 * 0.2f), 2.4f - i % 3 * 0.4f, 0.3f, 0, new(-46 + sin * 12.6f, Low - 20 + cos * 8, -3.4f), new(-46 + sin * 12 * into, Low - 20 + cos * 7.4f * into, -2.4f));
            }
        });
        set.Named("name-of-the-boat", new(c => c.Raise(ShoreClay.Chalk, "LADLE II", default, 12, 1)), 38, -10, -1);
        set.Put(Machines.Gull, -58, Low - 67, -6, 30, scale: 1.1f);
        set.Put(Finds.Bucket, 78, Low, 34, 20, scale: 1.3f);
        set.Apart("blade-as-a-rudder", new(c =>
        {
            // Only the blade is enlarged; the two straps below are outside this scope and keep
            // their size. They belong to the blade's own part, whereas the fittings on the stern
            // are in the fixed shape and stay behind.
            using (c.At(0, 0, 0, scale: 1.35f))
                c.Put(ShoreFinds.Blade);
            foreach (var y in new[] { -39f, -30 })
                c.Block(ShoreFinds.Rust.Lit(-0.2f), new(0, y, 2.4f), new(14, 3, 2), 0.8f);
        }), -8, Low - 1, 3, roll: 5);
    }

    /// <summary>The sun comes in low, from the left.</summary>
    protected override void Air(Scenery s) => s.InAir(p =>
    {
        using (var ray = Paths.Polygon(new(-80, 160), new(-80, 430), new(900, 940), new(1240, 940)))
            p.SoftFill(ray, new SkiaSharp.SKColor(255, 226, 168).Fade(0.26f), 34);
        // The shade fills the upper right, away from the ray, and is painted after it.
        using var shade = Paths.Polygon(new(700, -80), new(1360, -80), new(1360, 700));
        p.SoftFill(shade, new SkiaSharp.SKColor(34, 40, 92).Fade(0.3f), 60);
    });
}
