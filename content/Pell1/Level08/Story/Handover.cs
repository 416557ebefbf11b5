/*
 * Paints the place where a lock changes hands, with the lock as a part of its own, apart from the
 * ground. Behind lies the tunnel's picture, blurred and veiled in blue; before it come the basket
 * on its tray and Velmira, drawn with the help of Theft.
 */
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
        s.OnBack(p =>
        {
            p.Blurred(TunnelRoom.Ground, -1178, -550, 2, 6);
            p.Recede(Whole, new(36, 50, 84), 0.2f);
        });
        s.OnBack(p =>
        {
            // Each rope hangs straight to y 300 and then spreads outwards by 100. The lower piece
            // begins at 296, so no gap shows at the bend. Tray and basket hang at x 1180, midway
            // between the ropes.
            foreach (var (x, to) in new[] { (1050f, 950f), (1310, 1410) })
            {
                p.Strand($"M{x} -20L{x} 300", Hemp.Color.Lit(0.1f), 16);
                p.Strand($"M{x} 296L{to} 812", Hemp.Color.Lit(0.2f), 14);
            }
            p.PutAt(Tray, 1180, 836, Theft.Centimetre, Footing.Free);
            p.PutAt(WaterfallThings.BasketWith(Thief.Asks).Mirrored(), 1180, 822, Theft.Centimetre, Footing.Free);
        });
        s.OnBack(p => Theft.Velmira(p, Feeling.Glad));
        s.Apart("handover-lock", p => Theft.Lock(p, 1080, 600));
    }

    /// <summary>Round, of one board, with a rim.</summary>
    internal static Sculpture Tray { get; } = new Sculpture(c =>
    {
        // The outline is half a section, turned about the middle: 32 from centre to rim, 4 high,
        // with a floor 1.4 thick.
        c.Turned(Ash.Of(new(186, 132, 84)), "M0 0L30 0L32 -4L30.4 -4L28.6 -1.4L0 -1.4Z", 0.6f);
        c.Hoop(Material.Brass, -2, 31.6f, 0.7f);
    }).Seen(0, 14);
}
