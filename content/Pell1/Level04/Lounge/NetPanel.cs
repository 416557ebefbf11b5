/*
 * Makes the landing net on a tray: the pocket net goes into the ring first, then the cue becomes
 * its handle. The scene method wires the two drops and swaps the pictures, while NetPanel paints
 * them and says where each item must be dropped. All pictures lie in the same panel coordinates,
 * so one can replace another without a jump.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void MakeLandingNet()
    {
        var make = Container(2, NetFrame, NetPanel.Ground);
        var knot = StepsIn(29, make, inOrder: true);
        // Hidden until the first drop lets it appear. The second drop takes it away again together
        // with the ring and shows the finished net.
        var net = make.Part(NetPanel.Net).Hidden();
        var ring = make.Part(NetPanel.Frame);
        var landing = Empties(NetFrame, make.Collectable(LandingNet, NetPanel.Landing)).Hidden();
        knot.Drop(PocketNet, NetPanel.Rim).Says(Line(31)).Sounds(HouseSounds.Cloth).Plays(0.5f, clip => clip.Appear(net));
        knot.Drop(Cue, NetPanel.Grip).Says(Line(32)).SaysFirst(Line(31)).Sounds(HouseSounds.LockNotch)
            .Plays(0.7f, clip => clip.Vanish(net, 0.2f).Vanish(ring, 0.2f).Appear(landing, 0.2f));
    }
}

/// <summary>A ring on a joint, and what can be made of it.</summary>
internal sealed class NetPanel : TrayTablePanel
{
    /// <summary>
    /// Must stay the first static field: the paintings below call it while they are initialised,
    /// and it would still be null if it stood after them.
    /// </summary>
    private static readonly NetPanel View = new();
    public static Painting Ground { get; } = View.Background("net-panel");
    public static Painting Net { get; } = View.Part("net-panel-net");
    public static Painting Frame { get; } = View.Part("net-panel-frame");
    public static Painting Landing { get; } = View.Part("net-panel-landing");

    /// <summary>
    /// Given as left, top, width and height. Rim reaches from (200, 160) to (720, 720) and holds
    /// the whole outline of the net.
    /// </summary>
    public static readonly SKRectI Rim = SKRectI.Create(200, 160, 520, 560), Grip = SKRectI.Create(700, 300, 420, 280);

    protected override void Arrange(Scenery s)
    {
        // The names here must match those given to Part above.
        s.Apart("net-panel-net",
            p => HotelItems.Netting(p,
                "M252 430C252 300 360 210 470 216C600 220 690 320 690 430C690 560 590 640 470 640C350 640 252 560 252 430Z",
                new(92, 176, 116), 44, 9));
        s.Apart("net-panel-frame", p => p.Put(HotelItems.NetFrame with { Turn = -90 }, 530, 742, 620, Footing.Lying));
        s.Apart("net-panel-landing", p => p.Put(HotelItems.LandingNet with { Turn = -90 }, 630, 970, 1080, Footing.Lying));
    }
}
