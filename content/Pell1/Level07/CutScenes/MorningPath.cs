/*
 * Paints a misty riverside with a house, a fence, a two-leaved gate and a pole. Furnish lays the
 * still scenery on the back from far to near, so each layer covers the one behind it, and then
 * sets apart the red window, both gate leaves and the walking figure as named pieces. GateX,
 * GateFoot and Leaf hold step, fence and leaves together, while HouseLeft and HouseTop do so for
 * the house and its window.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level06.CutScenes;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07.CutScenes;

/// <summary>Grey mist beside the river, before the sun. The clinic lies behind her, its gate before her.</summary>
internal sealed class MorningPath : Room
{
    /// <summary>Where she sets out, before the gate, and beyond it.</summary>
    public static readonly SKPoint Start = new(1130, 960), BeforeTheGate = new(1268, 690), Beyond = new(1300, 616);

    /// <summary>The path runs towards this height: whoever is as near to it is as small.</summary>
    public const float Horizon = 530;

    /// <summary>
    /// GateX is where the leaves meet. With a Leaf of 70 the gate spans x 1216 to 1356, and
    /// GateFoot is the ground height from which bars and posts are measured upwards.
    /// </summary>
    private const float GateFoot = 660, GateX = 1286, Leaf = 70;

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(60, 78, 96), Contrast: 0.18f, Bloom: 0.16f, Corners: 0.4f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(226, 230, 232), new(214, 220, 222));
        s.OnBack(p =>
        {
            var all = new SKRect(0, 0, 1920, 1080);
            p.Blend(all, new(112, 132, 156), new(184, 194, 198), new(140, 156, 156));
            // Each tree is a blurred trunk under five blurred discs, all scaled by height. For the
            // first, height 300, the discs have radius 60 and start 72 left of the trunk; every
            // second one hangs 42 lower.
            foreach (var (x, height, fade) in new[] { (1180f, 300f, 0.24f), (1560, 420, 0.3f), (820, 340, 0.24f), (1790, 560, 0.45f), (40, 620, 0.3f) })
            {
                p.SoftLine(Paths.Parse($"M{x} 590L{x + 8} {590 - height}"), new SKColor(82, 104, 112).Fade(fade), height * 0.06f, 6);
                for (var i = 0; i < 5; i++)
                    p.SoftFill(Paths.Circle(x + (i - 2) * height * 0.12f, 570 - height + i % 2 * height * 0.14f, height * 0.2f), new SKColor(92, 118, 120).Fade(fade * 0.8f), 22);
            }
            // No red window is painted into the house here. It is a piece of its own further down,
            // drawn from the same offset so that it falls into place.
            using (p.At(HouseLeft, HouseTop))
                Arrival.House(p, redWindow: null);
            using (var river = Paths.Parse("M-20 630C300 600 620 610 900 586L1100 582C900 700 700 900 640 1100L-20 1100Z"))
                p.Blend(river, new SKPoint(0, 580), new SKPoint(0, 1080), new(196, 210, 216), new(130, 156, 170));
            using (var bank = Paths.Parse("M640 1100C720 880 980 680 1240 560L1420 558C1500 640 1640 790 1940 820L1940 1100Z"))
                p.Blend(bank, new SKPoint(0, 700), new SKPoint(0, 1080), new(166, 184, 166), new(92, 124, 110));
            // Narrows from 540 wide at the bottom edge to 34 at y 558, which gives the ground its
            // depth. It comes after river and bank because it lies over both.
            using (var path = Paths.Parse("M900 1100C1010 910 1190 690 1298 558L1332 558C1332 690 1370 910 1440 1100Z"))
                p.Blend(path, new SKPoint(0, 700), new SKPoint(0, 1080), new(216, 214, 198), new(170, 164, 144));
            // The fence goes in before the mist, which veils it, and the pole after, so that it
            // stays clear.
            Fence(p);
            // Each oval is 760 wide and the next begins 380 further on, so neighbours overlap by
            // half and leave no gap.
            for (var i = 0; i < 6; i++)
                p.SoftFill(Paths.Oval(Paths.Rect(-200 + i * 380, 520 + i % 3 * 90, 760, 90)), new SKColor(216, 224, 226).Fade(0.32f), 34);
            Pole(p);
            p.Shining(Paths.Box(all), 0.75f);
        });
        s.Apart("red-window", p =>
        {
            using (p.At(HouseLeft, HouseTop))
                Arrival.Pane(p, Arrival.RedWindow, new(236, 70, 54));
            p.Shining(Paths.Box(Paths.Rect(340, 310, 140, 160)));
            // 1711 and 505 are measured within the house drawing; with the offset they land at
            // (411, 421), inside the pane's shining patch.
            p.Later(q => q.Glow(HouseLeft + 1711, HouseTop + 505, 90, ClinicLight.Red, 0.7f));
        });
        s.Apart("gate-leaf-0", p => GateLeaf(p, GateX - Leaf));
        s.Apart("gate-leaf-1", p => GateLeaf(p, GateX));
        s.Apart("velmira-in-the-mist", p => p.WalkingAway(Cast.Velmira, Start.X, Start.Y, 330));
    }

    /// <summary>The house of the arrival, seen from the garden.</summary>
    private const float HouseLeft = -1300, HouseTop = -84;

    private static readonly SKColor Iron = new(74, 92, 102);

    /// <summary>On both sides of the gate it runs into the mist.</summary>
    private static void Fence(Painter p)
    {
        p.Form(Paths.Rect(GateX - Leaf - 12, GateFoot - 4, Leaf * 2 + 24, 15), Material.Granite.Of(new(196, 200, 196)), 4);       // the step
        foreach (var side in new[] { -1, 1 })
        {
            // Bars pale with distance from the gate: 0.738 for the first, 0.056 for the twelfth. A
            // thirteenth would fall below zero, so a longer fence needs a smaller step.
            for (var i = 1; i < 13; i++)
            {
                var x = GateX + side * (Leaf + 10 + i * 20);
                p.Line(x, GateFoot, x, GateFoot - 104, Iron.Fade(0.8f - i * 0.062f), 5);
            }
            // The rails are laid in pieces of 20, since one line has one colour and could not fade
            // along its length.
            foreach (var y in new[] { 22f, 88 })
                for (var i = 0; i < 12; i++)
                    p.Line(GateX + side * (Leaf + 10 + i * 20), GateFoot - y, GateX + side * (Leaf + 30 + i * 20), GateFoot - y, Iron.Fade(0.8f - i * 0.066f), 5);
            // The post is 18 wide and centred 9 beyond the leaf, so its inner edge meets the
            // leaf's outer edge exactly.
            var post = GateX + side * (Leaf + 9);
            p.Form(Paths.Rect(post - 9, GateFoot - 188, 18, 192), ClinicLight.Steel.Lit(-0.2f), 3, upright: true);
            p.Ball(post, GateFoot - 196, 13, ClinicLight.Steel);
        }
    }

    private static void GateLeaf(Painter p, float left)
    {
        for (var i = 0; i < 5; i++)
        {
            // Five bars from left + 6 to left + 64, 14.5 apart. The first and last, where i % 4 is
            // 0, are thicker and form the frame.
            var x = left + 6 + i * (Leaf - 12) / 4;
            p.Line(x, GateFoot - 8, x, GateFoot - 168, Iron, i % 4 == 0 ? 8 : 5);
        }
        foreach (var y in new[] { 18f, 84, 156 })
            p.Line(left + 4, GateFoot - y, left + Leaf - 4, GateFoot - y, Iron, 7);
    }

    private static void Pole(Painter p)
    {
        p.Form(Paths.Rect(1596, 330, 20, 640), ClinicLight.Steel.Lit(-0.1f), 6, upright: true);
        using (p.At(1606, 340))
        {
            p.Ball(0, 0, 66, ClinicLight.Steel);
            using var grille = Paths.Circle(0, 0, 50);
            p.Fill(grille, new(52, 74, 82));
            // Turning 2.4 radians, about the golden angle, while the radius grows with the root of
            // i spreads the dots evenly, as in a sunflower. The last lies 42.4 out, so with its
            // radius of 4 it still fits the grille of 50.
            for (var i = 0; i < 19; i++)
                p.Fill(Paths.Circle(MathF.Sin(i * 2.4f) * MathF.Sqrt(i) * 10, MathF.Cos(i * 2.4f) * MathF.Sqrt(i) * 10, 4), new SKColor(150, 226, 220));
        }
    }
}
