/*
 * Lets the player cut a vine in the tunnel and take it away. CutVine ties the close-up to the
 * room: one drop of the shears removes the stem, brings out the coil to collect, and swaps the
 * vine seen from afar for what is left of it. WildVine supplies the close-up's pictures, with
 * Build modelling wall, leaves and stem, and Air adding the coil.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void CutVine()
    {
        var (whole, rest) = (tunnel.Part(TunnelRoom.WildVineFar), tunnel.Part(TunnelRoom.VineCut).Hidden());
        var vine = ZoomShot(7, tunnel.Area("wild vine", 560, 110, 320, 190).AlsoTouchedAt(SKRectI.Create(596, 300, 96, 130)),
            WildVine.Ground);
        var cut = StepsIn(30, vine);
        // Starts hidden because it shares the close-up with the uncut stem; only the cut below
        // brings it out.
        var coil = vine.Collectable(Vine, WildVine.VineCoil).Hidden();
        var stem = vine.Part(WildVine.VineStem);
        cut.Drop(Shears, WildVine.VineStem).Says("Pell_L8_Vine").Refuses(Line(8), Pincers)
            .Refuses("Pell_L8_VineKnife", CheeseKnife).Refuses(Line(57), Saw).Sounds(GardenSounds.Snip)
            .Plays(0.8f, clip => clip.Vanish(stem, 0.2f))
            .Hides(whole).Shows(coil, rest);
    }
}

/// <summary>A curtain of leaves, and one stem as thick as a thumb.</summary>
internal sealed class WildVine() : SmallSet(GardenLight.Tunnel, centimetre: 12, above: 0)
{
    private static readonly Material Bark = new(new(132, 104, 68), Grain.Wood, 1, 0.8f);

    /// <summary>
    /// Static initializers run from top to bottom, so View has to stay above the pictures taken
    /// from it.
    /// </summary>
    private static readonly WildVine View = new();
    public static Painting Ground { get; } = View.Background("wild-vine-close-up");
    public static Painting VineStem { get; } = View.Part("vine-stem", SKRectI.Create(Width, Height));
    public static Painting VineCoil { get; } = View.Part("vine-coil");

    protected override void Build(Set set)
    {
        set.Put(GardenClay.StoneWall(124, 84, new(114, 106, 110), 12, 9), 0, 44, -14);
        foreach (var (i, (x, y, wide, high)) in new[] { (-42f, -30f, 22f, 13f), (-16, -37, 18, 9), (26, -36, 20, 10),
            (46, -24, 16, 17), (-50, 0, 11, 20), (50, 12, 10, 20), (-45, 30, 12, 12) }.Index())
            set.Shape(c => c.Crown(new(x, y, -3), new(wide, high, 6), Fern.Lit(i % 3 * 0.09f - 0.06f), 66, 8));
        // Kept apart under the name VineStem asks for, so that it can vanish alone; modelled into
        // the background, it would still hang there after the cut.
        set.Apart("vine-stem", new(c =>
        {
            c.Bend(Bark, 2.2f, 1.9f, 0, new(-6, -46, 4), new(0, -26, 6), new(-9, -8, 5), new(-2, 8, 6), new(2, 22, 5),
                new(-3, 34, 6), new(1, 46, 5));
            c.Bend(Bark.Lit(-0.12f), 1.1f, 0.8f, 0, new(6, -46, 3), new(2, -28, 7), new(9, -12, 4), new(3, 6, 8), new(-3, 14, 5));
            // Leaves climb in steps of 7 from -38 to 39 and sway about x = -3. The remainders vary
            // the tilt without chance: -25, 15, 5, -5, -15, then the same again.
            for (var i = 0; i < 12; i++)
                c.Leaf(new(Fern.Lit(i % 3 * 0.1f), Grain.Paper, 1, 0.6f, 0.16f),
                    new(-3 + MathF.Sin(i * 1.3f) * 4, -38 + i * 7, 7), 9, i * 40 % 50 - 25, -20, i % 2 * 150 - 75);
        }), 0, 0, 0);
    }

    protected override void Air(Scenery s) => s.Apart("vine-coil", p => p.Put(TunnelThings.Vine, 630, 690, 420, Footing.Hanging));
}
