/*
 * Runs the washing trough, where soap, a tap wheel and running water turn the sooty tiles wet.
 * AtTrough wires three steps in a fixed order: soap into the sieve, wheel onto the stem, then a
 * click on the tap. The last one plays the water and foam, closes the trough and shows the wet
 * tiles that lead to the puzzle on the wall. TroughView models the scene and splits it into
 * details that can be aimed at and parts that appear later.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    /// <summary>
    /// Takes the two tile layers from AtTileWall, which must have made them first.
    /// </summary>
    private void AtTrough(Thing dry, Thing wet)
    {
        var trough = ZoomShot(23, gateHall.Area("trough", GateHallRoom.Trough), TroughView.Ground).Refuses("Pell_L21_TinStaysDry", SoapTin);
        trough.Area(TroughView.Duck).Says("Pell_L21_TroughDuck");
        // The order matters, since the later steps rely on the earlier ones: the tap that is
        // clicked last stays hidden until the wheel has been dropped on the stem.
        var wash = StepsIn(17, trough, inOrder: true);
        var soap = trough.Part(TroughView.Soap).Hidden();
        // Kept as an array because the same four parts are used again and again in the clip. A
        // lazy query would make new ones at each pass.
        Thing[] turns = [.. TroughView.Tap.Select(look => trough.Part(look).Hidden())];
        var tap = turns[0];
        var (water, foam) = (trough.Part(TroughView.Water).Hidden(), trough.Part(TroughView.Foam).Hidden());
        gateHall.FromAfar(793, 553, width: 312, tap);
        wash.Drop(SoapBalls, TroughView.Sieve).Says("Pell_L21_EmptySieve").Sounds(HouseSounds.WaterDrop).Plays(0.5f, clip => clip.Appear(soap, until: 0.3f));
        wash.Drop(TapWheel, TroughView.Stem).Says(Line(39)).SaysFirst(Line(26)).Sounds(HouseSounds.LockNotch).Plays(0.5f, clip => clip.Appear(tap, until: 0.2f));
        // Three rounds of four looks and a last first look make 13 frames in 1.1, about 0.085
        // each, and leave the wheel as it stood before. Water starts at 0.4, while the wheel still
        // turns, and foam at 0.9, once the water runs. When the step ends, the trough and the
        // sooty tiles go and the wet tiles come.
        wash.Click(tap).Plays(2.4f, clip => clip.Frames([.. turns, .. turns, .. turns, tap], 0, 1.1f).Appear(water, 0.4f, 0.7f).At(0.4f, Sound(HouseSounds.WaterDrop).Play).At(0.9f, Sound(HouseSounds.WaterDrop).Play).Appear(foam, 0.9f, 2.2f))
            .Hides(trough, dry).Shows(wet).ThenCloses(1).Started.Says(Line(60));
    }
}

/// <summary>Zinc, cold water, and a sieve that waits for soap.</summary>
internal sealed class TroughView() : HallView(950, 620, centimetre: 10, above: 30, far: 230)
{
    /// <summary>
    /// Both are heights, and y grows downwards, so the water lies 7 below the rim.
    /// </summary>
    private const float Rim = 8, Level = 15;

    /// <summary>
    /// Must stay above the paintings. Their names have to match those in Build: a Detail is named
    /// there with Named, a Part with Apart.
    /// </summary>
    private static readonly TroughView View = new();
    public static Painting Ground { get; } = View.Background("trough-near");
    public static Painting Sieve { get; } = View.Detail("sieve-over-the-trough");
    public static Painting Stem { get; } = View.Detail("stem-of-the-tap");
    public static Painting Duck { get; } = View.Detail("duck-in-the-trough");
    public static Painting Soap { get; } = View.Part("soap-in-the-sieve");

    /// <summary>Its wheel turns from spoke to spoke.</summary>
    public static Painting[] Tap { get; } = [View.Part("tap-with-its-wheel"), .. Enumerable.Range(1, 3).Select(i => View.Part($"tap-turned-{i}"))];
    public static Painting Water { get; } = View.Part("water-runs");
    public static Painting Foam { get; } = View.Part("foam-in-the-trough");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            // The block is 20 high and its middle is 10 below Level, which puts the water's
            // surface exactly at Level.
            c.Block(Glaze(new(116, 176, 204)) with { Gloss = 0.8f }, new(0, Level + 10, 0), new(118, 20, 54), 0.6f);
            foreach (var side in AnimalParts.Sides)
            {
                c.Block(HallClay.Zinc, new(0, Rim + 16, side * 29), new(128, 34, 5), 2);
                c.Block(HallClay.Zinc, new(side * 62, Rim + 16, 0), new(5, 34, 62), 2);
            }
            foreach (var z in new[] { -29f, 29 })
                c.Rod(HallClay.Zinc.Lit(0.16f), 2.4f, 2.4f, 0, new(-63, Rim, z), new(63, Rim, z));
            foreach (var x in new[] { -62f, 62 })
                c.Rod(HallClay.Zinc.Lit(0.16f), 2.4f, 2.4f, 0, new(x, Rim, -30), new(x, Rim, 30));
            Material pipe = Brass.Lit(0.12f);                                       // square, along the rim, and down
            // Up from the rim, along, forwards, and down to a mouth at (15, 2, -12). The running
            // water is placed from that point, so move both together.
            c.Rod(pipe, 2.6f, 2.6f, 0, new(47, Rim, -29), new(47, -5, -29), new(15, -5, -26), new(15, -5, -12), new(15, 2, -12));
            c.Block(HallClay.Zinc.Lit(0.2f), new(47, Rim - 0.4f, -30), new(15, 5, 12), 1.4f);          // it stands on the rim
            foreach (var (x, y, z) in new[] { (47f, Rim - 4, -29f), (47, -5, -29), (15, -5, -26), (15, -5, -12) })
                using (c.At(x, y, z))
                    c.Turned(pipe.Lit(0.08f), "M0 2L4 2L4 -2L0 -2Z", 0.5f);
        });
        // The spindle reaches up to y -7 - 14.1 = -21.1. The wheel is put at -19 with the same x
        // and z, so it sits on the spindle.
        set.Named("stem-of-the-tap", new(c =>
        {
            c.Turned(Brass, "M0 0L4 0L4.4 -4L2 -5L2 -10L0 -10Z", 0.4f);
            c.Block(Steel, new(0, -11.6f, 0), new(2.4f, 5, 2.4f), 0.4f);
        }), 30, -7, -26);
        // Hangs from Rim - 2 = 6, and its bowl is 8.6 deep, so it ends at 14.6, just above the
        // water at 15. The soap uses the same origin and has to move with it.
        set.Named("sieve-over-the-trough", new(c =>
        {
            c.Ring(Steel, default, 0.1f, 0.1f);
            using (c.At(0, 0, 0, 0, 90))
                c.Ring(Steel.Lit(0.1f), default, 17, 1.4f);
            c.Turned(Steel, "M0 7L9 5.6L15 1L17 0L16 2.4L10 7L0 8.6Z", 0.3f);
            for (var i = 0; i < 22; i++)
            {
                // Turning 2.4 radians, close to the golden angle, spreads the holes evenly. They
                // move out from 3 to 12.7 while y rises from about 6.3 to 3.8, following the curve
                // of the bowl.
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                var far = 3 + i * 0.46f;
                c.Ball(Makings.Dark, new(sin * far, 6.4f - far * far * 0.016f, cos * far), new Vector3(0.8f, 0.7f, 0.8f));
            }
            c.Rod(HallClay.Wood, 1.8f, 2.4f, 0, new(-17, 0, 4), new(-38, -2, 12));
        }), -22, Rim - 2, 0);
        set.Put(Finds.Sponge, 50, Rim - 2, 29, 20, scale: 0.9f);
        set.Named("duck-in-the-trough", Finds.RubberDuck, 6, Level + 2, 8, -30);
        set.Shape(c =>        // a towel over its rim
        {
            using var towel = c.At(22, Rim, 0, roll: -2);
            c.Block(HallClay.Rose, new(0, -3.4f, 30), new(30, 2.4f, 11), 1.1f);
            c.Block(HallClay.Rose, new(0, 10, 35), new(30, 28, 2.4f), 1.1f, join: 1.4f);
            for (var i = 0; i < 4; i++)
                c.Rod(HallClay.Rose, 0.7f, 1.7f, 1.6f, new(i * 8 - 12, 0, 35.4f), new(i * 8.6f - 13, 23, 35.8f));
            foreach (var y in new[] { 15f, 19 })
                c.Block(HallClay.Linen, new(0, y, 36.4f), new(30.4f, 2, 2), 0.7f);
        });
        set.Apart("soap-in-the-sieve", new(c =>
        {
            foreach (var (i, (x, z)) in new[] { (-5f, 1f), (5, 2), (0, -6) }.Index())
                using (c.At(x, 1, z, 0, -20))
                    HallFinds.Ball(c, i, 5);
        }), -22, Rim - 2, 0);
        // Starts at y 4, just under the pipe's mouth, and runs 13 down to 17, which is 2 below the
        // surface, so no gap shows.
        set.Apart("water-runs", new(c =>
        {
            c.Rod(Glaze(new(190, 226, 240)), 1.8f, 2.4f, 0, new(0, 0, 0), new(0, 13, 2));
            for (var i = 0; i < 9; i++)
                c.Ball(HallClay.Clean, new(MathF.Sin(i * 2.1f) * 6, 12 - i % 3, 2 + MathF.Cos(i * 2.1f) * 5), 1.6f + i % 3 * 0.5f, i == 0 ? 0 : 0.4f);
        }), 15, 4, -12);
        set.Apart("foam-in-the-trough", new(c => HallClay.Foam(c, new(0, 0, 0), 9, 34)), 0, Level, 2);
        // Four looks, 18 degrees apart, from 0 to -54. The next step would be -72, so the rounds
        // join smoothly if the wheel looks the same after 72 degrees, as one with five even spokes
        // does. The names must match those that Tap asks for.
        for (var i = 0; i < 4; i++)
            set.Apart(i == 0 ? "tap-with-its-wheel" : $"tap-turned-{i}", Set.Lying(HallFinds.TapWheel, i * -18), 30, -19, -26, scale: 1.3f);
    }
}
