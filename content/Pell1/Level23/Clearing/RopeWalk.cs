/*
 * Turns bast into rope in two chains of ordered steps. In the wide view the hook and then the bast
 * go on the post, which swaps the idle machine for one that opens a close view. There the crank,
 * the wax and a click on the wheel follow, and the rope can be taken. MachineNear models that
 * close view and gives the axle about which wheel and crank turn.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    /// <summary>Bast from post to post, smoothed with wax and twisted by a crank.</summary>
    private void RopeWalk(Thing hook, Thing strands)
    {
        // One rectangle serves three areas: the remark for afterwards, the idle machine and the
        // threaded one.
        var machineAt = SKRectI.Create(1536, 500, 170, 270);
        Afterwards(clearing, machineAt, "Pell_L23_Machine_Done");
        var idle = clearing.Area("rope machine, for later", machineAt).Says(Line(14)).Refuses(Line(14));
        var threaded = clearing.Area("rope machine", machineAt).Hidden();
        // The idle machine takes the same drops as the post, so bast may be carried to either end.
        var post = StepsOn(15, clearing.Spot("post", 320, 366, 100, 340).SaysAfterwards("Pell_L23_Post_Done"), inOrder: true).AlsoOn(idle);
        // The shift of 40 at second 0 sets the start; the hook then slides home in 0.3.
        post.Drop(Hook).Says(Line(12)).Sounds(InterfaceSounds.WoodKnock).Plays(0.5f, clip => clip.Show(hook).Shift(hook, 40, 0, 0, 0).Shift(hook, 0, 0, 0, 0.3f));
        // From here on the machine can be opened: threaded, shown now, is what leads to the close
        // view.
        post.Drop(Bast).Says(Line(13)).Sounds(HouseSounds.Cloth).Plays(1, clip => clip.Appear(strands, 0, 0.9f)).Hides(idle).Shows(threaded);

        var machine = ZoomShot(17, threaded, MachineNear.Ground);
        var twist = StepsIn(16, machine, inOrder: true);
        var rope = machine.Collectable(Rope, MachineNear.Rope).Hidden();
        var (rough, smooth, twisted) = (machine.Part(MachineNear.Rough), machine.Part(MachineNear.Smooth).Hidden(), machine.Part(MachineNear.Twisted).Hidden());
        var wheel = machine.Part(MachineNear.Wheel);
        var crank = machine.Part(MachineNear.CrankOnPeg).Hidden();
        // Wheel and crank are given the same axle, or they would drift apart in the clip that
        // turns both by the same angle.
        TurnsAbout(wheel, MachineNear.Wheel, MachineNear.Axle);
        TurnsAbout(crank, MachineNear.CrankOnPeg, MachineNear.Axle);
        // Hidden until the wax is on, so nobody can turn the wheel before the strands are smooth.
        var turn = machine.Area("wheel to turn", MachineNear.Wheel.Area).Hidden();
        twist.Drop(Crank, MachineNear.CrankOnPeg).Says(Line(15)).Sounds(InterfaceSounds.BrassLatch).Plays(0.5f, clip => clip.Appear(crank, 0, 0.3f));
        twist.Drop(Wax, MachineNear.Rough).Says(Line(16)).Sounds(HouseSounds.Cloth).Plays(1, clip => clip.Appear(smooth, 0, 0.9f).Vanish(rough, 0.5f, 1)).Hides(rough).Shows(turn);
        // Minus 720 is two whole turns, so wheel and crank stop as they started. Smooth strands
        // give way to twisted ones between 0.4 and 1.6, and those to the rope from 1.8 on. The
        // strands hidden at the end are the ones in the wide view, so the post is bare when one
        // steps back.
        twist.Click(turn).Sounds(ClearingSounds.RopeTurns).Plays(2.2f, clip => clip.Turn(wheel, 0, 0, 0).Turn(wheel, -720, 0, 1.8f, Ease.InOutQuad).Turn(crank, 0, 0, 0).Turn(crank, -720, 0, 1.8f, Ease.InOutQuad)
            .Appear(twisted, 0.4f, 1.4f).Vanish(smooth, 0.8f, 1.6f).Vanish(twisted, 1.8f, 2.1f).Appear(rope, 1.8f, 2.2f)).Hides(turn, smooth, strands);
    }
}

/// <summary>It twists whatever is tied to its three hooks, and has never asked what for.</summary>
internal sealed class MachineNear() : ClearingView(1540, 640, centimetre: 6, above: 9, far: 330, nearer: 1.7f)
{
    private const float Soil = 56, Turned = -24;

    private static readonly MachineNear View = new();
    public static Painting Ground { get; } = View.Background("machine-near");
    public static Painting Wheel { get; } = View.Part("twisting-wheel");
    /// <summary>
    /// Measured from the little steel ball in Build, which has the wheel's place and turn. Move the
    /// machine there and the pivot comes along.
    /// </summary>
    public static SKPoint Axle => new(View.Detail("axle-of-the-machine").Area.MidX, View.Detail("axle-of-the-machine").Area.MidY);
    public static Painting CrankOnPeg { get; } = View.Part("crank-on-its-peg");
    public static Painting Rough { get; } = View.Part("rough-strands");
    public static Painting Smooth { get; } = View.Part("smooth-strands");
    public static Painting Twisted { get; } = View.Part("strands-become-one");
    public static Painting Rope { get; } = View.Part("rope-on-the-grass");

    protected override void Build(Set set)
    {
        Meadow(set, Soil, 330, 170, 90, 9);
        set.Put(ClearingClay.MachineFrame, 30, Soil, 0, Turned);
        set.Put(ClearingClay.FernBush(40, 2), 104, Soil, -36);
        set.Put(Finds.Basket, -92, Soil, -26, 20, scale: 1.5f);
        set.Apart("rough-strands", Strands(ClearingClay.Bast.Lit(-0.1f), true), 0, 0, 0);
        set.Apart("smooth-strands", Strands(ClearingClay.Bast with { Grain = Grain.None, Gloss = 0.4f }, false), 0, 0, 0);
        set.Apart("strands-become-one", new(c =>
        {
            for (var strand = 0; strand < 3; strand++)
                c.Rod(ClearingClay.Bast.Lit(strand * 0.08f - 0.06f), 1.7f, 1.7f, 0, [.. Enumerable.Range(0, 61).Select(i =>
                {
                    // Three strands, a third of a turn apart, wind around one straight line at a
                    // distance of 2. Sixty steps of 0.5 make 30 radians, nearly five turns.
                    var (sin, cos) = MathF.SinCos(i * 0.5f + strand * MathF.Tau / 3);
                    return Vector3.Lerp(new(-120, -46, 20), new(14, -34, 28), i / 60f) + new Vector3(0, sin * 2, cos * 2);
                })]);
        }), 0, 0, 0);
        set.Named("axle-of-the-machine", new(c => c.Ball(Makings.Steel, new(0, -84, 12), 4)), 30, Soil, 0, Turned);
        set.Apart("twisting-wheel", ClearingClay.MachineWheel, 30, Soil, 0, Turned);
        // Heights count downwards, so Soil - 84 is 84 above the ground, as high as the axle.
        set.Apart("crank-on-its-peg", CliffFinds.Crank, 17.5f, Soil - 84, 46, Turned);
        set.Apart("rope-on-the-grass", ClearingFinds.Rope, -34, Soil, -2, scale: 1.5f);
    }

    private static Sculpture Strands(Material bast, bool isRough) => new(c =>
    {
        for (var strand = 0; strand < 3; strand++)
        {
            var (sin, cos) = MathF.SinCos(strand * MathF.Tau / 3 + 0.5f);
            // The hooks sit around the axle's height, 17 to the side and 19 up or down. On the
            // post the strands start 9 apart, one below the other.
            var to = new Vector3(22 + sin * 17, Soil - 84 + cos * 19, 30);
            var from = new Vector3(-124, -44 + strand * 9, 16);
            c.Bend(bast.Lit(strand * 0.06f - 0.05f), 1.7f, 1.7f, 0, from, Vector3.Lerp(from, to, 0.5f) + new Vector3(0, 5, 0), to);
            // Without isRough the loop ends before its first turn, and the strand stays smooth.
            for (var i = 0; isRough && i < 13; i++)
            {
                // Follows the sag of the strand: nothing is added at i = 0 and 12, and the full 5
                // in the middle, at i = 6.
                var at = Vector3.Lerp(from, to, (i + 0.5f) / 13) + new Vector3(0, 5 * (1 - MathF.Pow(i / 6f - 1, 2)), 0);
                c.Rod(bast.Lit(0.1f), 0.5f, 0.2f, 0, at, at + new Vector3(i % 2 * 6 - 3, i % 3 * 4 - 5, 3));
            }
        }
    });
}
