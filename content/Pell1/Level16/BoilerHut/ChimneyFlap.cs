/*
 * Wires the close-up of the chimney flap and models the pictures it needs. The scene method lays a
 * zoom shot over the hut and gives it a run of ordered steps: the chain comes off, the glove turns
 * the flap, and the long johns hold it ajar, at which the script is called. The pictures belong to
 * one set, built in Build and fetched by name, so a string given to Part must match one given to
 * Apart. Open and ajar are the same lid at two angles, and the steps swap one picture for the
 * other.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    private void AtChimneyFlap()
    {
        var boiler = ZoomShot(9, hut.Area("chimney", 868, 84, 108, 216).AlsoTouchedAt(SKRectI.Create(744, 300, 390, 295)).SaysAfterwards("Pell_L16_FlapIsShut"), ChimneyFlap.Ground);
        // The order of the statements below is the order of play: chain, glove, long johns. Moving
        // one of them moves its step.
        var steps = StepsIn(5, boiler, inOrder: true);
        // Ajar and wedge start hidden while the open flap shows. The clips below must hide one lid
        // at the very moment they show the other, or the pipe would hold two lids or none.
        var ajar = boiler.Part(ChimneyFlap.Ajar).Hidden();
        var open = boiler.Part(ChimneyFlap.Open);
        var wedge = boiler.Part(ChimneyFlap.Wedged).Hidden();
        var chain = boiler.Part(ChimneyFlap.Chain);
        boiler.Greets(Line(59), of: chain);
        steps.Click(chain).Sounds(HouseSounds.MetalClang).Plays(0.8f, clip => clip.Shift(chain, 0, -60, until: 0.4f).Vanish(chain, 0.2f, 0.5f));
        boiler.Area("hot wheel", 920, 340, 220, 220).Says(Line(10));
        // A drop counts on the gap as well as on the wheel, so the target joins both rectangles.
        // The second one repeats the "hot wheel" area above; change the two together.
        var flap = boiler.Spot("flap and its handle", SKRectI.Union(ChimneyFlap.Wedged.Area, SKRectI.Create(920, 340, 220, 220)));
        // The glove alone changes nothing for good: ajar replaces open at 0.4 and gives way to it
        // again at 1.5, so the flap ends as it began.
        steps.Drop(OvenGlove, flap).Says(Line(10)).SaysFirst(Line(62)).Sounds(HouseSounds.GearTurns)
            .Plays(1.9f, clip => clip.Show(ajar, 0.4f).Hide(open, 0.4f).Show(open, 1.5f).Hide(ajar, 1.5f).At(1.5f, Sound(HouseSounds.MetalClang).Play)).Completed.Says(Line(11));
        // Ajar is not taken back this time, and the johns fade in over it from 0.4 to 0.7. The
        // script is called on Started, so it hears of the wedge as the clip begins, not when it
        // ends.
        steps.Drop(LongJohns, flap).Says(Line(11)).SaysFirst(Line(62)).Sounds(HouseSounds.Cloth)
            .Plays(1.2f, clip => clip.Show(ajar, 0.3f).Hide(open, 0.3f).Appear(wedge, 0.4f, 0.7f)).ThenCloses(1).TellsOf(front, Line(12)).Started.Calls(script.Bg1AccessBg3Smoke);
    }
}

/// <summary>Where hut and house meet: one pipe, one flap, one chain, and a drawing for whoever is new.</summary>
internal sealed class ChimneyFlap() : HutView(900, 180, centimetre: 9, above: 3, far: 230)
{
    /// <summary>
    /// Must stay above the paintings: static initialisers run from top to bottom, and a painting
    /// placed higher would find View still null.
    /// </summary>
    private static readonly ChimneyFlap View = new();
    public static Painting Ground { get; } = View.Background("chimney-flap");
    public static Painting Chain { get; } = View.Part("chain-of-the-flap");
    public static Painting Open { get; } = View.Part("flap-open");
    public static Painting Ajar { get; } = View.Part("flap-ajar");
    public static Painting Wedged { get; } = View.Part("johns-in-the-gap");

    protected override void Build(Set set)
    {
        // The pipe, with a window for whoever wants to see the flap.
        set.Shape(c =>
        {
            c.Rod(HutClay.Copper, 25, 25, 0, new(0, -90, 0), new(0, 90, 0));
            // Cuts from z 14 forward into a pipe of radius 25. At that depth the pipe is about 41
            // wide, so a window of 40 just fits. The lining and embers go into a Shape of their
            // own, added after the cut.
            c.Block(HutClay.Copper, new(0, 2, 24), new(40, 44, 20), 1, cut: true);
        });
        set.Shape(c =>
        {
            c.Block(new(new(74, 42, 44), Grain.Stone), new(0, 2, 2), new(42, 46, 4), 0.6f);
            for (var i = 0; i < 5; i++)
                c.Ball(new(new(255, 140, 60), Grain.None) { Glow = 0.5f }, new(i * 8 - 16, 23, 8), new Vector3(6, 2.4f, 3));
            foreach (var y in new[] { -24f, 28 })
                using (c.At(0, y, 0, 0, 90))
                    c.Ring(Brass, default, 25.6f, 2.6f);
            for (var i = 0; i < 9; i++)
                foreach (var y in new[] { -24f, 28 })
                {
                    // Steps of 0.36 from -1.44 to 1.44 radians, about 82 degrees to either side,
                    // put nine rivets on the front half alone.
                    var (sin, cos) = MathF.SinCos((i - 4) * 0.36f);
                    c.Ball(Brass.Lit(0.14f), new(sin * 28, y, cos * 28), 1.7f);
                }
            c.Bend(HutClay.Copper.Lit(-0.14f), 13, 13, 0, new(-86, 30, -12), new(-58, 30, -12), new(-30, 36, -8), new(-12, 44, 0));
            c.Rod(Brass.Lit(-0.1f), 1.5f, 1.5f, 0, new(20, -36, 6), new(34, -36, 8));          // an arm of the pipe, for the chain
            c.Ball(Brass, new(34, -36, 8), 3);
        });
        set.Shape(c =>
        {
            using var plate = c.At(-48, -16, 4);
            c.Block(Glaze(new(240, 232, 212)), default, new(40, 32, 2), 1);
            c.Bolts(Brass, new(0, 0, 1), 35, 27, 1.1f);
            var ink = Glaze(new(58, 70, 108));
            c.Block(ink, new(-10, 7, 1.2f), new(13, 7, 1.4f), 0.6f);
            c.Cut(ink, "M4 10.5L4 4C4 -1 14 -1 14 4L14 10.5Z", 4, 0.4f);
            c.Rod(ink, 1, 1, 0, new(-10, 4, 1.4f), new(-10, -3, 1.4f), new(9, -3, 1.4f));
            c.Block(ink, new(9, -0.6f, 1.2f), new(5, 8, 1.4f), 0.2f);
            c.Block(ink, new(9, -4.8f, 1.2f), new(8, 1.6f, 1.8f), 0.2f);
            HutClay.DrawnSmoke(c, new(9, -6.8f, 1.4f), 1);
        });
        set.Put(new(c =>
        {
            c.Rod(Brass, 3, 3, 0, new(24, 2, 4), new(34, 2, 6));
            c.Ring(new(new(236, 92, 50), Grain.None, 1, 0, 0.4f) { Glow = 0.35f }, new(44, 2, 8), 9, 2.6f);
            for (var i = 0; i < 3; i++)
                using (c.At(44, 2, 8, roll: i * 120))
                    c.Rod(Brass, 1.3f, 1.3f, 0, default, new(0, -9, 0));
        }), 0, 0, 0);
        set.Apart("flap-open", Flap(78), 0, 2, 12);
        set.Apart("flap-ajar", Flap(22), 0, 2, 12);
        // The johns are moved 50 down before they are rolled and shrunk, so they turn about a
        // point 50 above their own origin and not about its end.
        set.Apart("johns-in-the-gap", new(c =>
        {
            using (c.At(16, 8, 18, 0, 0, 96, 0.52f))
            using (c.At(0, 50, 0))
                c.Put(HutFinds.LongJohns);
        }), 0, 0, 0);
        set.Apart("chain-of-the-flap", new(c =>
        {
            // Its upper end hangs at 34, -36, the knob on the pipe's arm. The chain is a part of
            // its own because the first step moves it and lets it vanish.
            c.Chain(Steel.Lit(0.1f), 3, new(34, -36, 12), new(40, -20, 14), new(44, -7, 15));
            c.Ring(Brass, new(34, -36, 12), 4, 1.2f);
        }), 0, 0, 0);
    }

    /// <summary>A round lid on an axle.</summary>
    /// <param name="turn">How far from lying flat.</param>
    private static Sculpture Flap(float turn) => new(c =>
    {
        c.Rod(Brass, 1.8f, 1.8f, 0, new(-21, 0, 0), new(21, 0, 0));
        // The lid is modelled facing the viewer, so 90 is taken off: 78 tips it by -12 and leaves
        // it nearly upright, 22 tips it by -68 and leaves it nearly flat.
        using (c.At(0, 0, 0, 0, turn - 90))
        {
            c.Ball(Steel.Lit(0.16f), default, new Vector3(18, 18, 1.6f));
            c.Ring(Steel, default, 17, 1.4f);
        }
    });
}
