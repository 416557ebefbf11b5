using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>A path by the river, mist, and an iron gate. On its post sits somebody who likes brass.</summary>
internal sealed class RiverGate : OpenAir
{
    private static readonly RiverGate View = new();
    public static Painting Ground { get; } = View.Background("river-gate");
    public static Painting MonkeyAtTheGate { get; } = View.Part("monkey-at-the-gate");
    public static Painting VelmiraAtTheGate { get; } = View.Part("velmira-at-the-gate");

    protected override Finish Finish { get; } = new(new SKColor(18, 34, 66), Contrast: 0.22f, Bloom: 0.5f, Corners: 0.5f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(178, 190, 204), new(146, 160, 178));
        s.Lamp(917, 250, 120, new(255, 176, 90), 1.1f, reach: 260, size: 26);
        s.Lamp(1300, 100, 700, new(255, 236, 196), 0.3f, reach: 1000, size: 90);
        s.OnBack(p =>
        {
            p.Blend(Whole, new(156, 180, 196), new(206, 216, 214), new(226, 222, 206));
            for (var layer = 0; layer < 3; layer++)
                p.Firs(-40, 1960, 560 + layer * 60, 260 - layer * 20,
                    new SKColor(96, 126, 136).Mix(new(206, 216, 216), 0.66f - layer * 0.2f), p.Dice(Whole, layer));
            p.Mist(new SKRect(-200, 360, 2100, 720), 0.45f);
            using (var river = Paths.Parse("M-20 700L820 660L700 820L-20 1100Z"))
            {
                p.Blend(river, new SKPoint(0, 660), new SKPoint(0, 1080), new(206, 222, 224), new(110, 146, 164));
                using (p.Inside(river))
                    for (var i = 0; i < 40; i++)
                        p.Line(i * 31 % 700, 680 + i * 10, i * 31 % 700 + 90 + i * 3, 680 + i * 10, SKColors.White.Fade(0.4f), 3);
            }
            using (var bank = Paths.Parse("M820 660L1940 640L1940 1100L-20 1100L690 822Z"))
                p.Blend(bank, new SKPoint(0, 640), new SKPoint(0, 1080), new(120, 150, 116), new(58, 86, 74));
            using (var path = Paths.Parse("M1010 660L1150 660L1300 1100L500 1100Z"))
                p.Blend(path, new SKPoint(0, 660), new SKPoint(0, 1080), new(190, 186, 170), new(136, 136, 134));
            foreach (var x in new[] { 880f, 1250 })
            {
                p.Form(Paths.Rect(x, 330, 74, 400), Slate.Of(new(112, 130, 144)), 4, upright: true);
                p.Form(Paths.Rect(x - 12, 306, 98, 34), Slate.Of(new(140, 158, 168)), 5);
            }
            p.Swallow(1102, 356, 60, new(52, 66, 84), 2);
            foreach (var (x, sign) in new[] { (954f, 1), (1250, -1) })
            {
                foreach (var (y, fall) in new[] { (432f, -22f), (664, 34) })
                    p.Strand($"M{x} {y}L{x + sign * 92} {y + fall}", new(58, 74, 86), 12);
                for (var i = 0; i < 7; i++)
                {
                    var bar = x + sign * i * 15;
                    p.Strand($"M{bar} {700 + i * 7}L{bar} {390 - i * 5}", new(58, 74, 86), 8);
                    p.Ball(bar, 384 - i * 5, 8, Material.Iron.Lit(0.1f));
                }
            }
            foreach (var (x, y, size) in new[] { (780f, 760f, 150f), (1420, 800, 190), (1640, 760, 150), (420, 1020, 180) })
            {
                using (var below = Paths.Oval(Paths.Rect(x - size * 0.44f, y - size * 0.07f, size * 0.88f, size * 0.17f)))
                    p.SoftFill(below, new SKColor(24, 46, 44).Fade(0.7f), size * 0.05f);
                p.FernAt(x, y, size, Fern.Lit(-0.1f), 9);
                p.Grass(Paths.Rect(x - size * 0.3f, y - 8, size * 0.6f, 18), size * 0.2f, new(76, 112, 88), 60);
            }
            foreach (var x in new[] { 917f, 1287 })
                p.Grass(Paths.Rect(x - 62, 716, 124, 30), 34, new(84, 118, 96), 90);
            p.Mist(new SKRect(-200, 600, 2100, 860), 0.26f);
            // Somebody has left a light for whoever comes.
            p.PutAt(Finds.Lantern, 917, 308, 5, Footing.Free);
            p.Later(q =>
            {
                q.Glow(917, 250, 420, new(255, 170, 84), 0.5f);
                q.Glow(917, 250, 120, new(255, 214, 140), 0.8f);
            });
        });
        s.OutOfFocus(3, () => s.OnBack(p =>
        {
            p.FernAt(1840, 1110, 340, Fern.Lit(-0.34f), 11);
            p.FernAt(90, 1120, 300, Fern.Lit(-0.34f), 11);
        }));
        s.Apart("monkey-at-the-gate", p => p.PutAt(Thief.Sits.Seen(-30), 1288, 312, 2.7f));
        s.Apart("velmira-at-the-gate",
            p => p.Put(Puppets.Velmira.In(Pose.Run[1] with { Lean = 3, Wind = 3 }).Seen(196), 690, 1046, 430));
    }
}
