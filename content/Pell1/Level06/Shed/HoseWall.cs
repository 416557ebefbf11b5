/*
 * Models the close-up of the wall with the nozzles: ribbed tin, three shields and two coiled
 * hoses. Build sets up the whole scene once, with the nozzle that can be taken set apart from the
 * rest; Ground and HosesNozzle are then asked of the one View, which is why View is declared
 * before them.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>Nozzles on shields, like hunting trophies.</summary>
internal sealed class HoseWall() : SmallSet(DesertLight.Shed, centimetre: 11, above: 4, far: 190)
{
    private static readonly HoseWall View = new();
    public static Painting Ground { get; } = View.Background("hose-wall-close-up");
    public static Painting HosesNozzle { get; } = View.Part("hoses-nozzle");

    protected override void Build(Set set)
    {
        Material tin = new(new(66, 108, 98), Grain.Metal, 1, 0.5f, 0.15f);
        set.Shape(c =>
        {
            // The ribs run from x -63 to 61.8 in steps of 4.8. Four shades take turns, from -0.05
            // to 0.04, so that the tin doesn't look like one flat sheet.
            for (var i = 0; i < 27; i++)
                c.Rod(tin.Lit(i % 4 * 0.03f - 0.05f), 2.7f, 2.7f, i == 0 ? 0 : 0.6f, new(-63 + i * 4.8f, -48, -10),
                    new(-63 + i * 4.8f, 48, -10));
        });
        foreach (var (x, y, size) in new[] { (-37f, -10f, 0.9f), (0, -4, 1.25f), (38, -11, 0.9f) })
            set.Shape(c =>
            {
                using var shield = c.At(x, y, -6, 0, 0, 0, size);
                c.Cut(Material.Mahogany.Lit(0.1f), "M-15 -19L15 -19C16.4 0 12 14 0 22C-12 14 -16.4 0 -15 -19Z", 3, 1.2f);
                c.Cut(Material.Mahogany.Lit(0.24f), "M-12.6 -16.6L12.6 -16.6C13.6 -1 10 11 0 18C-10 11 -13.6 -1 -12.6 -16.6Z",
                    4, 0.8f);
                c.Block(Material.Brass, new(0, 9.4f, 2.2f), new(14, 3.6f, 0.8f), 0.4f);
                foreach (var side in new[] { -1, 1 })
                    c.Ball(Makings.Dark, new(side * 5.6f, 9.4f, 2.7f), 0.4f);
                c.Bend(Material.Brass, 0.7f, 0.7f, 0, new(0, -5, 2), new(0, -4, 5), new(1.4f, -6, 6));
                // The middle shield stays bare here, because its nozzle is the piece set apart
                // below. The shields at the sides carry old ones that can't be taken.
                if (x != 0)
                    using (c.At(-12, 7, 5, 0, 0, x < 0 ? -8 : 6, 0.9f))
                        c.Put(DesertThings.OldNozzle);
            });
        foreach (var (x, colour) in new[] { (-38f, new SKColor(158, 66, 56)), (39, new(74, 100, 96)) })
            set.Shape(c =>
            {
                // Five rings make one coil. Each lies 1.7 nearer and 0.8 lower than the last, and
                // every other one is shifted and a little smaller, so that it looks wound by hand.
                for (var i = 0; i < 5; i++)
                    using (c.At(x + i % 2 * 1.4f, 27 + i * 0.8f, -5 + i * 1.7f, i * 3 - 6))
                        c.Ring(DesertThings.Enamel(colour.Lit(i * 0.05f - 0.1f)), default, 13 - i % 2 * 0.8f, 1.5f);
                c.Rod(Material.Steel, 1.1f, 1, 0, new(x, 12.6f, -9), new(x, 12, 7));
            });
        // Placed by eye on the middle shield. Its scale of 1.1 is close to that of the old nozzles
        // on a shield this size, 0.9 * 1.25.
        set.Apart("hoses-nozzle", DesertThings.Nozzle, -15.6f, 7.6f, 2, scale: 1.1f);
    }

    protected override void Air(Scenery s) => s.InAir(p => UnderTheBench.Gleams(p, 7));
}
