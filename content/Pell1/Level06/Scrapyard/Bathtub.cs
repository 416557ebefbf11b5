/*
 * Builds the bathtub close-up in the scrapyard, where lifting a hubcap uncovers the brush, and
 * models the picture for it. AtBathtub places the three paintings that Bathtub offers; Build
 * shapes the sand, the tub and the heap of hubcaps, and sets brush and top hubcap apart under the
 * names their paintings ask for.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void AtBathtub()
    {
        var bathtub = ZoomShot(10, scrapyard.Area("bathtub", 345, 768, 232, 160), Bathtub.Ground);
        var lift = StepsIn(7, bathtub);
        var brush = bathtub.Collectable(Brush, Bathtub.Brush).Hidden();
        var hubcap = bathtub.Part(Bathtub.Hubcap);
        lift.Click(hubcap).Sounds(DesertSounds.Hubcaps).Plays(0.5f, clip => clip.Show(brush).Vanish(hubcap));
    }
}

/// <summary>Hubcaps like plates in a sink.</summary>
internal sealed class Bathtub() : SmallSet(DesertLight.Afternoon, centimetre: 12, above: 46, far: 170)
{
    private static readonly SKColor[] Rings =
        [new(206, 96, 84), new(90, 146, 176), new(226, 182, 90), new(120, 160, 130), new(186, 120, 160)];

    /// <summary>
    /// Must stay above the three paintings: static members are set in order, and they call it at
    /// once.
    /// </summary>
    private static readonly Bathtub View = new();
    public static Painting Ground { get; } = View.Background("bathtub-close-up");
    public static Painting Brush { get; } = View.Part("bathtub-brush");
    public static Painting Hubcap { get; } = View.Part("bathtub-hubcap");

    protected override void Build(Set set)
    {
        Material white = Makings.Glaze(new(212, 208, 198)), sand = new(new(208, 158, 118), Grain.Stone, 1.3f);
        set.Shape(c =>
        {
            c.Block(sand, new(0, 46, 0), new(220, 10, 200), 2);
            c.Rubble(new(176, 120, 96), new(-62, 40, 34), 14, 8);
        });
        set.Shape(c =>
        {
            c.Ball(white, new(0, 6, 0), new Vector3(54, 40, 36));
            // Cuts away everything above y 0, where the rim lies; y grows downwards. The smaller
            // ball then hollows the tub, leaving a wall of about 6. The brass comes later and so
            // is not cut.
            c.Block(white, new(0, -50, 0), new(300, 100, 200), 0.4f, cut: true);
            c.Ball(white.Lit(-0.1f), new(0, 4, 0), new Vector3(48, 34, 30), cut: true);
            // Point 24 falls on point 0 again, which closes the rim. Its radii, 53 and 35, are
            // about those of the outer ball at y 0.
            c.Bend(white, 2.8f, 2.8f, 0,
                [.. Enumerable.Range(0, 25)
                    .Select(i => new Vector3(MathF.Cos(i * MathF.Tau / 24) * 53, 0, MathF.Sin(i * MathF.Tau / 24) * 35))]);
            c.Bend(Material.Brass, 2, 1.7f, 0, new(0, 2, -38), new(0, -13, -38), new(0, -16, -31), new(0, -10, -27));
            foreach (var x in new[] { -9f, 9 })
            {
                c.Rod(Material.Brass, 1.4f, 1.4f, 0, new(x, 0, -37), new(x, -7, -37));
                c.Rod(Material.Brass.Lit(0.1f), 1, 1, 0, new(x - 4, -8, -37), new(x + 4, -8, -37));
            }
            c.Blush(white, new(150, 92, 60, 170), new(30, 2, 34), 8);
        });
        set.Shape(c =>
        {
            // The first entry's floats make the whole array float. Nine caps share five colours,
            // so the sixth starts again with the first.
            foreach (var (i, (x, y, z, size, turn, nod)) in new[] { (-32f, 9f, -12f, 15f, 30f, -42f),
                (-12, 7, -20, 14, 10, -50), (14, 8, -19, 15, -14, -48),
                (34, 10, -9, 14, -34, -44), (-36, 10, 8, 13, 50, -66), (-16, 12, 15, 14, 14, -76),
                (17, 12, 16, 14, -16, -74), (37, 11, 10, 12, -40, -64),
                (0, 17, 0, 17, 0, -84) }.Index())
                DesertThings.Hubcap(c, new(x, y, z), size, Rings[i % 5], turn, nod);
        });
        // The brush lies at 10 and the hubcap at 5, which is higher, so the cap covers it.
        set.Apart("bathtub-brush", DesertThings.Brush, 1, 10, 4, turn: 22, nod: 14, scale: 1.1f);
        set.Apart("bathtub-hubcap", new Sculpture(c => DesertThings.Hubcap(c, default, 20, DesertCars.Turquoise, 0, -76)), 0,
            5, 4);
    }
}
