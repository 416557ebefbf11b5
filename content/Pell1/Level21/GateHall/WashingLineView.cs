/*
 * Runs the washing line, where the soap tin hangs, and the panel in which that tin is opened.
 * AtWashingLine lets the player take the tin, then makes it a container whose lid hides the soap
 * balls. Those balls are what the sieve in the trough takes, while the trough refuses the closed
 * tin. WashingLineView and SoapTinPanel each model one of the two pictures and hand out its loose
 * parts.
 */
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    private void AtWashingLine()
    {
        var line = ZoomShot(22, gateHall.Area("washing line", GateHallRoom.WashingLine), WashingLineView.Ground);
        line.Area(WashingLineView.Duck).Says("Pell_L21_Duck");
        // The collectable made for the close-up is also what the hall shows from afar, so there is
        // one tin to take and not two.
        gateHall.FromAfar(878, 102, 335, line.Collectable(SoapTin, WashingLineView.Tin));
        var tin = Container(3, SoapTin, SoapTinPanel.Ground);
        var unlid = StepsIn(29, tin);
        var balls = tin.Collectable(SoapBalls, SoapTinPanel.Balls).Hidden();
        var aside = tin.Part(SoapTinPanel.LidAside).Hidden();
        var lid = tin.Part(SoapTinPanel.Lid);
        // The balls show from the start, still under the lid. The lid is gone by 0.4, while the
        // one beside the tin fades in from 0.3 to 0.6.
        unlid.Click(lid).Plays(0.6f, clip => clip.Show(balls).Shift(lid, 0, 50, until: 0.3f).Vanish(lid, 0.2f, 0.4f).Appear(aside, 0.3f, 0.6f)).Shows(Empties(SoapTin, balls));
    }
}

/// <summary>Grey socks, and whatever else has to dry.</summary>
internal sealed class WashingLineView() : HallView(900, 200, centimetre: 9, above: -2, far: 260)
{
    /// <summary>
    /// The height at which things hang. Socks, duck and tin are all put at Rope + 1, with their
    /// pegs near their own zero, so a change here moves them along with the rope.
    /// </summary>
    private const float Rope = -30;

    /// <summary>
    /// Set before the paintings below, since they call it.
    /// </summary>
    private static readonly WashingLineView View = new();
    public static Painting Ground { get; } = View.Background("washing-line-near");
    public static Painting Tin { get; } = View.Part("soap-tin-on-a-peg");
    public static Painting Duck { get; } = View.Detail("duck-on-a-peg");

    protected override void Build(Set set)
    {
        Wall(set, -24, 200, 130);
        set.Shape(c =>
        {
            // The ends are at -36 and the middle at -28.6. As y grows downwards, the rope sags.
            c.Bend(HallClay.Linen, 0.9f, 0.9f, 0, new(-90, Rope - 6, 0), new(-40, Rope, 0), new(0, Rope + 1.4f, 0), new(40, Rope, 0), new(90, Rope - 6, 0));
            foreach (var (i, x, roll) in new[] { (0, -61f, 3f), (3, -40f, -4f), (1, -8, 2), (0, 59, -3) })
                using (c.At(x, Rope + 1, 0, i * 5 - 6, 0, roll, 1.05f))
                    HallClay.Hang(c, i);
            // Placed by hand over the sock at x -61 and a little in front of it. It does not
            // follow if that sock is moved.
            using (c.At(-57, Rope + 22, 2.2f, roll: 8))        // darned with what there was
                c.Patch(Cloth(new(206, 86, 76)), HallClay.Linen, default, 7);
        });
        set.Named("duck-on-a-peg", new(c =>
        {
            using (c.At(0, 22, 0, -30, 0, 0, 1.15f))
                c.Put(Finds.RubberDuck);
            c.Turned(HallClay.Wood, "M0 30L9 30L11 17L0 17Z", 0.6f);        // in a little tub, on two cords
            c.Hoop(Brass, 20, 10.8f, 0.7f);
            foreach (var side in AnimalParts.Sides)
            {
                c.Rod(HallClay.Linen, 0.5f, 0.5f, 0, new(side * 10.6f, 19, 0), new(side * 10.6f, 0, 0));
                c.Block(HallClay.Peg, new(side * 10.6f, 0, 1), new(2.4f, 8, 3.6f), 0.6f);
            }
        }), 49, Rope + 1, 4);
        // Its cord spans 26 - 11.6 to 26 + 11.6, or 14.4 to 37.6, which just clears the duck's
        // cords, the nearer of which hangs at 38.4.
        set.Apart("soap-tin-on-a-peg", new(c =>
        {
            c.Bend(HallClay.Linen, 0.5f, 0.5f, 0, new(-11.6f, 20, 0), new(-9, 8, 0), new(0, 2, 0), new(9, 8, 0), new(11.6f, 20, 0));
            c.Block(HallClay.Peg, new(0, 0, 1), new(2.4f, 8, 3.6f), 0.6f);
            using (c.At(0, 25, 0, 0, 0, -4))
                c.Put(HallFinds.SoapTin);
        }), 26, Rope + 1, 3);
    }
}

/// <summary>The soap tin on the edge of the trough.</summary>
internal sealed class SoapTinPanel() : HallView(950, 640, centimetre: 17, above: 42, far: 170)
{
    private const float Level = 10;

    private static readonly SoapTinPanel View = new();
    public static Painting Ground { get; } = View.Background("soap-tin-near");
    public static Painting Lid { get; } = View.Part("lid-of-the-soap-tin");
    public static Painting LidAside { get; } = View.Part("lid-beside-the-soap-tin");
    public static Painting Balls { get; } = View.Part("balls-in-the-soap-tin");

    protected override void Build(Set set)
    {
        WetTiles(set, Level, 110, 80);
        set.Put(Finds.Sponge, -32, Level, -12, 24);
        set.Put(Finds.RubberDuck, 34, Level, -18, -30);
        set.Shape(c => HallClay.Foam(c, new(-22, Level, 18), 2.2f, 9));
        set.Put(HallFinds.OpenTin, 0, Level, 0, scale: 1.25f);
        // Modelled at full size, not scaled by 1.25 like the tin around them, so a new scale for
        // the tin needs new places and a new radius here.
        set.Apart("balls-in-the-soap-tin", new(c =>
        {
            foreach (var (i, (x, z)) in new[] { (-5.6f, 2.6f), (5.6f, 2.6f), (0, -6.4f) }.Index())
                using (c.At(x, -7.4f, z, 0, -40))
                    HallFinds.Ball(c, i, 5.2f);
        }), 0, Level, 0);
        // The lid's model carries the height at which it sits on the tin. Lowering it by 8.4, or
        // 10.5 after scaling, brings it down to the tiles.
        set.Apart("lid-beside-the-soap-tin", new(c =>
        {
            using (c.At(0, 8.4f, 0))
                c.Put(HallFinds.TinLid);
        }), 29, Level - 1, 14, scale: 1.25f);
        // Shares origin and scale with the open tin, and so closes it exactly.
        set.Apart("lid-of-the-soap-tin", HallFinds.TinLid, 0, Level, 0, scale: 1.25f);
    }
}
