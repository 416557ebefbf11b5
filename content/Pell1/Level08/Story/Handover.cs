using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>Below, beside the tunnel: a paw, a hand, and a lock on its way from one to the other.</summary>
internal sealed class Handover : OpenAir
{
    private static readonly Handover View = new();
    public static Painting Ground { get; } = View.Background("handover");
    public static Painting HandoverLock { get; } = View.Part("handover-lock");

    protected override Finish Finish { get; } = new(new SKColor(18, 34, 66), Contrast: 0.24f, Bloom: 0.4f, Corners: 0.5f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(178, 190, 204), new(146, 158, 178));
        s.Lamp(1500, 60, 700, new(255, 240, 204), 0.5f, reach: 1100, size: 90);
        s.OutOfFocus(2.5f, () => s.OnBack(p =>
        {
            using (var wall = Paths.Box(Whole))
                p.Cliff(wall, new(96, 118, 138), 74);
            using (var hole = Paths.Arch(new SKRect(-120, 150, 400, 1100), 260))
            {
                p.Fill(hole, new(20, 26, 46));
                p.Hollow(hole, 60);
            }
            foreach (var (x, y, size) in new[] { (560f, 300f, 130f), (1600, 420, 170), (1780, 820, 210), (520, 930, 150) })
                p.FernAt(x, y, size, Fern, 9);
            p.Mist(new SKRect(-200, 560, 2100, 1100), 0.3f);
        }));
        s.OnBack(p =>
        {
            foreach (var (x, to) in new[] { (1050f, 950f), (1310, 1410) })
            {
                p.Strand($"M{x} -20L{x} 300", Hemp.Color.Lit(0.1f), 16);
                p.Line(x, 296, to, 812, Hemp.Color.Lit(0.2f), 13);
            }
            using var tray = Paths.Oval(new SKRect(910, 756, 1450, 876));
            p.Shadow(tray, 30, 0.6f);
            p.Form(tray, Material.Brass.Lit(0.05f), 14, 16);
            p.PutAt(WaterfallThings.BasketWith(Thief.Asks).Mirrored(), 1180, 822, Theft.Centimetre, Footing.Free);
        });
        s.OnBack(p => Theft.Velmira(p, Feeling.Glad));
        s.Apart("handover-lock", p => Theft.Lock(p, 1080, 600));
    }
}
