/*
 * Paints the stairs that lead towards the villa. Sky, woods, hill, villa and stairs form the
 * background, and the mist is a separate part above it, so that ShowsTheVilla can uncover the
 * villa by letting the mist vanish. Velmira with the monkey exists twice, climbing and pointing,
 * both drawn through Climbs. Woods and villa are borrowed from the painters of Level09, so changes
 * to those show here as well.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>Steps in the mist. When it opens there is a villa, and one amber window.</summary>
internal sealed class VillaSteps : OpenAir
{
    private static readonly VillaSteps View = new();
    public static Painting Ground { get; } = View.Background("villa-steps");
    public static Painting StepsMist { get; } = View.Part("steps-mist");
    public static Painting StepsVelmira { get; } = View.Part("steps-velmira");
    public static Painting StepsMonkeyPoints { get; } = View.Part("steps-monkey-points");

    protected override Finish Finish { get; } = new(new SKColor(26, 32, 66), Contrast: 0.22f, Bloom: 0.4f, Corners: 0.5f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(180, 186, 204), new(146, 154, 178));
        // A small warm lamp with a reach of only 130. It has its own picture coordinates and does
        // not follow the villa's frame below.
        s.Lamp(1000, 330, 90, new(255, 190, 100), 0.5f, reach: 130, size: 30);
        s.OnBack(p =>
        {
            p.Blend(Whole, new(128, 146, 178), new(190, 196, 208), new(226, 210, 196));
            p.Clouds(new SKRect(0, 40, 1920, 360), 10, new(232, 210, 206, 120), 420, p.Dice(Whole));
            Lit(p, Whole, 0.6f);
            Level09.BeforeTheGate.Wood(p, -20, 1960, 650, 2.2f, new(150, 166, 190));
            using (var hill = Paths.Parse("M-20 640C400 590 700 540 1000 530C1300 540 1600 600 1940 640L1940 1100L-20 1100Z"))
            {
                p.Blend(hill, new SKPoint(0, 540), new SKPoint(0, 1080), new(122, 142, 140), new(64, 100, 88));
                using (p.Inside(hill))
                    p.Grass(new SKRect(-20, 560, 1940, 1090), 48, new(92, 132, 104), 1500);
            }
            Level09.BeforeTheGate.Wood(p, -20, 420, 760, 3.2f, new(112, 140, 156));
            Level09.BeforeTheGate.Wood(p, 1560, 1960, 770, 3.2f, new(112, 140, 156));
            // Brings the point 1006, 758 of the villa's own picture to 768, 536 here at a scale of
            // 0.46. The frame therefore starts at about 305, 187; a new scale has to be changed in
            // all three places to keep that point fixed.
            using (p.At(768 - 1006 * 0.46f, 536 - 758 * 0.46f, 0, 0.46f))
                Level09.GardenRoom.VillaFromAfar(p);
            p.PutAt(Stairs, 1000, 1100, 12.6f, Footing.Free);
            foreach (var (x, y, size) in new[] { (640f, 720f, 130f), (1400, 730, 140), (420, 860, 210), (1600, 880, 220) })
                p.FernAt(x, y, size, Fern.Lit(-0.15f), 9);
        });
        // Nearly opaque down to the middle and clear at y 640, so the villa is covered while the
        // stairs and the figures remain in view without a hard edge.
        s.Apart("steps-mist", p =>
        {
            var mist = new SKRect(-40, -40, 1960, 640);
            p.Blend(mist, new SKColor(206, 212, 218), new SKColor(214, 218, 222).Fade(0.97f), new SKColor(220, 222, 222).Fade(0));
            p.Mist(new SKRect(-200, 100, 2100, 700), 0.7f);
        });
        s.Apart("steps-velmira", p => Climbs(p, ButtonTheMonkey.Sitting()));
        s.Apart("steps-monkey-points", p => Climbs(p, ButtonTheMonkey.HoldingOutHand()));
    }

    /// <summary>Worn in the middle, and no two of them alike.</summary>
    private static readonly Sculpture Stairs = new Sculpture(c =>
    {
        // Sixteen rows of three slabs. Slabs are 36 deep but rows only 33 apart, so they overlap;
        // a width of 39.4 on a spacing of 40 leaves a thin joint. The remainder shifts each row by
        // -2 to 2, for instance -2, 0, 2, -1, 1 for the first five.
        for (var i = 0; i < 16; i++)
            for (var k = 0; k < 3; k++)
                c.Block(Slate.Of(new SKColor(112, 128, 166).Lit((i * 5 + k * 3) % 7 * 0.04f - 0.12f)), new((k - 1) * 40 + i * 7 % 5 - 2, 2.5f - i * 5, -i * 33), new(39.4f, 6, 36), 1.2f);
    }).SeenFrom(new(0, -40, 110), 0);

    /// <summary>
    /// Same pose, turn, place and scale for both parts, so only the monkey seems to move when one
    /// replaces the other.
    /// </summary>
    private static void Climbs(Painter p, Sculpture monkey) =>
        p.PutAt(Companions.VelmiraWithButton(Pose.Run[1] with { Lean = 6, Wind = 4 }, monkey).Seen(204).Mirrored(),
            640, 980, 2.7f);
}
