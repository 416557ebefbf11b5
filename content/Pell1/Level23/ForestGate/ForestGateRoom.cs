/*
 * Lays out the night scene at the gate and offers it as one background painting and separate parts
 * for what changes. The single View passes its lens numbers to WideSet, whose overrides here
 * supply light, set and air. Build turns points of the picture into places on the ground with
 * Lens.On, then puts sculptures there: Put and Shape add to the fixed scene, while Apart names a
 * piece that can be shown by itself. Those names are the ones the static paintings ask for, so a
 * name has to be changed in both places.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level21;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>Night falls. Two old oaks hold hands over a round gate, and forty paper lanterns hold their breath.</summary>
internal sealed class ForestGateRoom() : WideSet(Centimetre, Above, Far)
{
    /// <summary>
    /// The first three go both to the base class and to Lens; were they to differ, things would
    /// miss the picture points they are meant for. Soil is the y of the ground in the set, so a
    /// height h above it is written Soil - h.
    /// </summary>
    private const float Centimetre = 1.9f, Above = 5, Far = 1050, Soil = 150;

    /// <summary>
    /// A point in the picture, not in the set. Gate, trees and lantern strings are all placed from
    /// it, and the stone path aims at it.
    /// </summary>
    private const float GateX = 966, GateY = 792;

    /// <summary>
    /// Used to paint the mountain and to find its lit window, so the light and the cable's end move
    /// with the peak.
    /// </summary>
    private static readonly SKRect MountainPlace = new(1206, 158, 2006, 630);

    private static StageLens Lens => new(Centimetre, Above, Far, Soil);

    /// <summary>
    /// Has to stand above the paintings: static initialisers run from top to bottom, and those
    /// below call methods on it.
    /// </summary>
    private static readonly ForestGateRoom View = new();
    public static Painting Ground { get; } = View.Background("forest-gate");
    public static Painting GateShut { get; } = View.Part("round-gate-shut");
    public static Painting GateOpen { get; } = View.Part("round-gate-open");
    public static Painting Lanterns { get; } = View.Part("string-of-lanterns");
    public static Painting Owl { get; } = View.Part("owl-in-its-booth");
    public static Painting Shutter { get; } = View.Part("owl-shuts-its-window");
    public static Painting Berries { get; } = View.Part("strawberries-from-afar");
    public static Painting Arms { get; } = View.Part("turnstile-arms-shut");
    public static Painting ArmsOpen { get; } = View.Part("turnstile-arms-open");

    /// <summary>One window is lit, right at the top.</summary>
    public static SKPoint LitWindow => PeaMountain.Pea(MountainPlace);

    protected override Finish Finish { get; } = new(new SKColor(34, 16, 62), Contrast: 0.2f, Bloom: 0.6f, Corners: 0.4f);

    /// <summary>
    /// Paints the finished Ground, blurred around the given point. The other Behind, further down,
    /// puts the inn and the waggon into the set.
    /// </summary>
    public static void Behind(Painter p, float x, float y, float nearer = 2.2f) => p.BlurredAround(Ground, x, y, nearer);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(118, 100, 150), new(96, 76, 118));
        // Three warm lamps at left, middle and right lie near the upper glows in Air, so they
        // should be moved together. The fourth is bluish, far off and high, and keeps the shadows
        // cool.
        s.Lamp(960, 300, 420, new(255, 176, 110), 0.95f, reach: 760, size: 160);
        s.Lamp(420, 300, 420, new(255, 130, 100), 0.5f, reach: 520, size: 120);
        s.Lamp(1480, 300, 420, new(255, 196, 130), 0.5f, reach: 480, size: 120);
        s.Lamp(-900, -1500, 1800, new(150, 150, 230), 0.36f, reach: 6000, size: 400);
        // Painted from far to near: sky, stars in its upper part, then the mountain over them. The
        // window and its cable are left to Later, with a painter of their own.
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 560), new(30, 22, 74), new(72, 40, 108), new(150, 66, 116), new(226, 112, 108));
            p.Stars(new SKRect(0, 0, 1920, 260), 130, p.Dice(Whole));
            p.Mountain(MountainPlace, PeaMountain.Evening, layers: 5);
            Lit(p, Whole, 0.86f);
            p.Later(q =>
            {
                var pea = LitWindow;
                q.Glow(pea.X, pea.Y - 5, 60, new(255, 210, 130), 0.7f);
                using (var window = Paths.Circle(pea.X, pea.Y - 5, 4.6f))
                    q.Fill(window, new(255, 240, 200));
                // The cable bends from (900, 352) to the very point LitWindow gives. Invariant
                // formatting keeps a comma from getting into the numbers of the path.
                using var cable = Paths.Parse(FormattableString.Invariant($"M900 352Q1330 330 {pea.X} {pea.Y}"));
                q.SoftLine(cable, new SKColor(24, 14, 48), 3, 0.5f);
            });
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 34;
        set.Shape(Floor);
        Behind(set);
        set.Shape(Hedges);
        var (x, z) = Lens.On(GateX, GateY);
        set.Put(ForestGateClay.GateFrame, x, Soil, z);
        // Shut and open share one place and differ only in the sculpture, so either fits the fixed
        // frame.
        set.Apart("round-gate-shut", ForestGateClay.GateShut, x, Soil, z);
        set.Apart("round-gate-open", ForestGateClay.GateOpen, x, Soil, z);
        // The trunks stand Hand.X + 6 from the gate's middle, which puts the hands 6 short of it
        // on either side. Fingers reach 24 beyond the hand, so they cross by 36.
        set.Put(ForestGateClay.Tree(1), x - ForestGateClay.Hand.X - 6, Soil, z + 16);
        set.Put(ForestGateClay.Tree(-1, wide: 0.7f), x + ForestGateClay.Hand.X + 6, Soil, z + 16);
        var (wx, wz) = Lens.On(520, 800);
        // A twig to hang the wreath on. The wreath's top is 30 * 1.15 = 34.5 above its middle, at
        // Soil - 200.5, close to the twig's Soil - 202.
        set.Shape(c => c.Bend(ForestGateClay.Bark, 5, 3, 0, new(wx + 40, Soil - 196, wz + 10), new(wx + 10, Soil - 202, wz + 24), new(wx - 8, Soil - 212, wz + 28)));
        set.Put(ForestGateClay.Wreath, wx, Soil - 166, wz + 26, 80, scale: 1.15f);
        Booth(set);
        Lights(set, x, z);
        var (bx, bz) = Lens.On(420, 884);
        set.Put(ForestGateClay.StrawberryLeaves, bx, Soil, bz, scale: 1.4f);
        // Only the fruit is apart; the leaves stay in the background, and the berries stand 26 in
        // front of them so that they are not hidden.
        set.Apart("strawberries-from-afar", ForestGateClay.Strawberries, bx + 4, Soil - 2, bz + 26, scale: 1.15f);
        foreach (var (i, (px, py, size)) in new[] { (200f, 780f, 74f), (560, 836, 40), (1300, 820, 44), (110, 940, 90), (600, 1050, 60), (1390, 1050, 62), (1850, 1010, 84), (1870, 830, 70) }.Index())
        {
            var (fx, fz) = Lens.On(px, py);
            set.Put(ClearingClay.FernBush(size, i), fx, Soil, fz);
        }
    }

    private static void Floor(Clay c)
    {
        // Three slabs of moss with their tops at Soil overlap by 20, so no crack shows between
        // them. They widen towards the back, where the view takes in more ground.
        foreach (var (from, to, wide) in new[] { (420f, 60f, 1100f), (80, -420, 1500), (-400, -1000, 2300) })
            c.Block(ForestGateClay.Moss, new(0, Soil + 30, (from + to) / 2), new(wide, 60, from - to), 0.05f);
        for (var row = 0; row < 11; row++)        // a path of flat stones to the gate
        {
            // Squaring the row spreads the rows towards the viewer, as distance would: 812, 814.5,
            // 822, and 1062 for the last.
            var py = 812 + row * row * 2.5f;
            for (var i = -1; i < 2; i++)
            {
                var (x, z) = Lens.On(GateX - 4 + (i + row % 2 * 0.5f - 0.25f) * (74 + row * 9), py + (row * 7 + i * 5) % 9);
                // The ball's middle is at ground level, so only a flat cap of 3.4 stands out. In
                // the first rows the remainders can be negative, which merely makes a stone
                // smaller: row 1 with i = -1 gives 19 - 4 = 15.
                c.Ball(ForestGateClay.Soil.Lit((row * 5 + i * 3) % 7 * 0.05f - 0.1f), new(x, Soil, z), new Vector3(19 + (row * 3 + i * 7) % 6, 3.4f, 11 + (row + i * 2) % 3));
            }
        }
        for (var i = 0; i < 12; i++)            // and one to the right, past the owl
        {
            var (x, z) = Lens.On(1150 + i * 37, 876 + i % 2 * 16 - i * i * 0.9f);
            c.Ball(ForestGateClay.Soil.Lit(i % 4 * 0.05f - 0.08f), new(x, Soil, z), new Vector3(16 + i * 5 % 6, 3.4f, 10));
        }
        // Takes up the path where the loop above ends, near (1557, 783), and leads it up the
        // picture towards the lamp at (1560, 640).
        for (var i = 0; i < 5; i++)
        {
            var (x, z) = Lens.On(1572 + i * 5, 756 - i * 22);
            c.Ball(ForestGateClay.Soil.Lit(i % 3 * 0.05f), new(x, Soil, z), new Vector3(20, 3.4f, 15));
        }
        foreach (var (px, py, wide, count) in new[] { (330f, 900f, 340f, 60), (700, 960, 220, 40), (1240, 960, 220, 40), (1600, 900, 260, 40), (300, 1040, 260, 40), (1560, 1040, 240, 40) })
        {
            var (x, z) = Lens.On(px, py);
            c.Grass(new(x, Soil, z), wide, 60, count, 15, ForestGateClay.Leafy);
        }
    }

    private static void Behind(Set set)
    {
        var (x, z) = Lens.On(862, 650);
        set.Put(ForestGateClay.Inn, x, Soil, z, 12);
        (x, z) = Lens.On(1086, 676);
        set.Put(ForestGateClay.Waggon, x, Soil, z, -22, scale: 1.1f);
    }

    private static void Hedges(Clay c)
    {
        // The wide gap between 580 and 1330 keeps the view through the gate open, and the one
        // between 1440 and 1706 leaves room for the path to the lamp.
        foreach (var (i, px) in new[] { 30f, 170, 310, 450, 580, 1330, 1440, 1706, 1820, 1930 }.Index())
        {
            var (x, z) = Lens.On(px, 700 + i * 7 % 12);
            c.Leaves(ForestGateClay.Leafy.Lit(-0.16f - i % 3 * 0.04f), new(x, Soil - 34, z), new(72, 74 + i * 37 % 30, 44), 150, 12);
        }
    }

    /// <summary>Owl, sign, turnstile: nobody gets past all three.</summary>
    private static void Booth(Set set)
    {
        // Box, window, owl and shutter share this place and the turn of -10, so the heights inside
        // them can be read as those of the booth.
        var (x, z) = Lens.On(1420, 812);
        set.Put(ForestGateClay.Booth, x, Soil, z, -10);
        set.Put(new(ForestGateClay.BoothWindow), x, Soil, z, -10);
        set.Apart("owl-in-its-booth", new(c =>
        {
            using (c.At(0, -139, 34, scale: 0.98f))
                c.Put(ForestGateClay.TinOwl);
        }), x, Soil, z, -10);
        set.Apart("owl-shuts-its-window", new(c =>
        {
            // The shutter is 29 in radius against the window's 27. It lies from z 56 to 60, since
            // the owl's beak comes forward to about 54 and would otherwise poke through.
            using (c.At(0, -170, 58, nod: 90))
                c.Turned(ForestGateClay.Plank.Lit(0.1f), "M0 2L29 2L29 -2L0 -2Z", 1);
            c.Ball(Makings.Brass, new(0, -150, 62), 3.4f);
        }), x, Soil, z, -10);
        var (tx, tz) = Lens.On(1668, 826);
        set.Put(ForestGateClay.TurnstilePost, tx, Soil, tz, -14);
        set.Apart("turnstile-arms-shut", ForestGateClay.TurnstileArms, tx, Soil, tz, -14);
        // The same arms, a quarter turn further than the shut ones at -14, while the post stays in
        // the background.
        set.Apart("turnstile-arms-open", ForestGateClay.TurnstileArms, tx, Soil, tz, -104);
        var (lx, lz) = Lens.On(1560, 640);
        set.Shape(c =>                          // where the way leads: a lamp with a green shade
        {
            using var lamp = c.At(lx, Soil, lz);
            c.Rod(Makings.Dark, 5, 4, 0, new(0, 6, 0), new(0, -190, 0));
            c.Turned(Makings.Glaze(new(50, 128, 92)), "M0 -200L10 -200L38 -178L0 -180Z", 1);
            c.Ball(ForestGateClay.Window, new(0, -176, 0), new Vector3(16, 10, 16));
        });
        var (nx, nz) = Lens.On(1776, 806);
        set.Put(ForestGateClay.NoseSign, nx, Soil, nz, -6);
    }

    /// <summary>Strings from arm to arm; everybody has brought one.</summary>
    private static void Lights(Set set, float gateX, float gateZ)
    {
        var number = 0;
        // The ends hang 44 above the hands, but a sag of 72 brings the middle to Soil - 278, which
        // is 28 below them.
        String(new(gateX - 290, Soil - 350, gateZ + 60), new(gateX + 290, Soil - 350, gateZ + 60), 72, 14);          // below the hands
        String(new(gateX - 470, Soil - 320, gateZ + 30), new(gateX - 210, Soil - 300, gateZ + 66), 34, 6);
        String(new(gateX + 210, Soil - 300, gateZ + 66), new(gateX + 470, Soil - 320, gateZ + 20), 34, 6);
        String(new(gateX - 580, Soil - 250, gateZ + 60), new(gateX - 400, Soil - 320, gateZ + 60), 30, 5);
        // Numbers its lanterns from 1 and leaves the shared count alone. The points already lie in
        // the set's own measure, hence the place 0, 0, 0.
        set.Apart("string-of-lanterns", new(c =>
        {
            var (from, to) = (new Vector3(gateX - 450, Soil - 290, gateZ + 100), new Vector3(gateX - 290, Soil - 314, gateZ + 90));
            Draw(c, from, to, 24, 4, 1);
        }), 0, 0, 0);

        void String(Vector3 from, Vector3 to, float sag, int count)
        {
            // The lambda may run after number has moved on, so it needs a copy of its own. The
            // four strings start at 0, 14, 20 and 26, and colours carry on from one to the next.
            var first = number;
            set.Shape(c => Draw(c, from, to, sag, count, first));
            number += count;
        }
    }

    private static void Draw(Clay c, Vector3 from, Vector3 to, float sag, int count, int first)
    {
        // A parabola laid over the straight line: nothing at the ends, three quarters of the sag
        // at t = 0.25, the full sag in the middle.
        Vector3 At(float t) => Vector3.Lerp(from, to, t) + new Vector3(0, sag * 4 * t * (1 - t), 0);
        c.Bend(Makings.Dark, 0.9f, 0.9f, 0, At(0), At(0.25f), At(0.5f), At(0.75f), At(1));
        // Half a step is left free at both ends: four lanterns hang at t 0.125, 0.375, 0.625 and
        // 0.875. Sizes go round through 1.05, 1.21 and 1.37, and a count of 0 leaves a bare cord.
        for (var i = 0; i < count; i++)
            using (c.At(At((i + 0.5f) / count).X, At((i + 0.5f) / count).Y, At((i + 0.5f) / count).Z))
                c.Put(ForestGateClay.Lantern(first + i, 1.05f + (first + i) % 3 * 0.16f));
    }

    protected override void Air(Scenery s) => s.InAir(p =>
    {
        p.Glow(960, 330, 460, new(255, 150, 90), 0.2f);
        p.Glow(966, 850, 420, new(255, 150, 90), 0.13f);
        p.Glow(480, 300, 320, new(255, 110, 90), 0.14f);
        p.Glow(1420, 290, 320, new(255, 170, 110), 0.14f);
    });
}
