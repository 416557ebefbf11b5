/*
 * Builds a rainy street before a library as a modelled set, with painted layers behind and in
 * front of it. Light paints the sky and the blurred reading room on the back, Build sets up
 * paving, houses, library, figure and cat, and Air lays glow, wet reflections and rain over them.
 * Library cuts a real hole for the window, through which the painted room is seen, so the two have
 * to stay in line. Heights go upwards as negative y.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>Ten to nine, and rain. Inside it is warm; outside somebody holds a photo into the light of the window.</summary>
internal sealed class BeforeNine() : WideSet(centimetre: 2.6f, above: 4, far: 1000)
{
    /// <summary>
    /// The window is 192 wide. Its straight sides go from 68 to 172 above the street, and a half
    /// circle of radius 96 takes it up to 268.
    /// </summary>
    private const float Street = 86, Wall = -60, WindowX = 110, Half = 96, Spring = 172, Sill = 68, DoorX = 296;

    /// <summary>How large the reading room is behind its window.</summary>
    private const float Near = 0.92f;

    private static readonly Material
        Stone = new(new(120, 130, 158), Grain.Stone, 1, 0.5f) { IsMatt = true }, Flag = new(new(88, 100, 136), Grain.Stone, 1, 0.5f) { IsMatt = true },
        Wood = Material.Walnut.Lit(0.1f), Red = Makings.Cloth(new(204, 48, 50));

    /// <summary>An umbrella in one hand, and in the other a photo that stays dark.</summary>
    private static readonly Sculpture Reads = Puppets.Velmira.In(Pose.Standing with
    {
        LeftHand = new(-25, -108, 17), LeftGrip = 0.9f, RightHand = new(17, -122, 33), RightGrip = 0.7f, Look = 12, Nod = 2, Face = Feeling.Worried,
    }, (c, pose) =>
    {
        // Umbrella and photo are placed from the fists of the finished pose, so they follow when
        // the hands are moved.
        var (holds, reads) = (pose.Fist(-1), pose.Fist(1));
        using (c.At(holds.X, holds.Y, holds.Z, nod: 3, roll: 3))
        {
            c.Rod(Material.Steel, 0.9f, 0.9f, 0, default, new(0, -114, 0));
            c.Bend(Material.Oak, 1.6f, 1.6f, 0, new(0, -4, 0), new(0, 12, 0), new(4, 18, 0), new(9, 14, 0));
            using var top = c.At(0, -78, 0);
            c.Turned(Red, "M0 -33C24 -33 50 -21 63 0L60 0C48 -18 22 -30 0 -30Z", 0.5f);
            // Eight ribs, 45 degrees apart, follow the outline of the cloth one unit outside it,
            // so that they show on top.
            for (var i = 0; i < 8; i++)
                using (c.At(0, 0, 0, i * 45 + 12))
                {
                    c.Bend(Red.Lit(-0.24f), 0.9f, 0.9f, 0, new(0, -34, 0), new(26, -29, 0), new(48, -16, 0), new(64, 1, 0));
                    c.Ball(Material.Brass, new(65, 2, 0), 1.6f);
                }
            c.Rod(Material.Brass, 1.4f, 0.6f, 0, new(0, -33, 0), new(0, -43, 0));
        }
        using var photo = c.At(reads.X + 3, reads.Y - 11, reads.Z + 3, -54, -6, 4);
        c.Block(new(new(236, 214, 172), Grain.Paper), default, new(33, 23, 0.8f), 0.3f);
        c.Block(new(new(46, 30, 28), Grain.None, 1, 0, 0.3f), new(0, 0, 0.5f), new(29, 19, 0.5f), 0.2f);
        // The head rises with the height, but the feet stay level: a body is centred on 10.6 -
        // high / 2 and is high - 3 tall, so its lower end is always at 9.1. The dark field ends at
        // 9.5.
        foreach (var (x, high) in new[] { (-7f, 10f), (-0.5f, 8), (6, 11) })        // black as tea, with somebody in it
        {
            Material shade = new(new(74, 52, 46), Grain.None);
            c.Ball(shade, new(x, 9 - high, 0.7f), new Vector3(1.9f, 2.2f, 0.3f));
            c.Block(shade, new(x, 10.6f - high / 2, 0.7f), new(5, high - 3, 0.4f), 1.6f);
        }
    });

    private static readonly BeforeNine View = new();
    public static Painting Ground { get; } = View.Background("ten-to-nine");

    protected override Finish Finish { get; } = new(new SKColor(22, 36, 84), Contrast: 0.18f, Bloom: 0.5f, Corners: 0.4f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(132, 142, 168), new(108, 116, 144));
        s.Lamp(-1800, -1600, 2400, new(176, 200, 255), 0.45f, reach: 20000, size: 300);
        s.Lamp(1220, 380, 330, new(255, 200, 118), 1.1f, reach: 620, size: 120);
        s.Lamp(1140, 420, 900, new(255, 204, 130), 1.9f, reach: 560, size: 80);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 800), new(70, 88, 136), new(128, 146, 190), new(176, 184, 210));
            p.Clouds(new SKRect(0, 20, 800, 240), 8, new(52, 62, 100, 190), 460, p.Dice(Whole));
            // This is in picture coordinates and does not follow WindowX. The point (1150, 130) of
            // the reading room falls on its upper left corner, and a part placed at x = 1250 comes
            // to 960 + 100 * 0.92 = 1052. The room and its parts go through the same sum and so
            // stay together.
            var window = new SKRect(960, 60, 1500, 620);
            using (p.Inside(window))
                foreach (var part in new[] { ReadingRoom.Ground, ReadingRoom.MuddledBacks, ReadingRoom.FernUpright })
                    p.Blurred(part, window.Left + (part.Place.X - 1150) * Near, window.Top + (part.Place.Y - 130) * Near, Near, 2);
            Lit(p, Whole, 0.9f);
            // The clip above has ended by the time this is drawn, so the window is clipped again.
            p.Later(q =>
            {
                using (q.Inside(window))
                    q.Glow(window.MidX, window.MidY + 60, 420, new(255, 186, 90), 0.5f);
            });
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 46;
        set.Shape(c => c.Block(Flag.Lit(-0.5f), new(0, Street + 6, -100), new(2400, 6, 1240), 1));
        set.Stones(Flag, 0, Street, 190, 1700, 640, 34);
        foreach (var (i, (x, z, high)) in new[] { (-330f, -240f, 190f), (-470, -170, 160), (-600, -260, 220), (-220, -400, 230), (-430, -460, 250) }.Index())
            set.Put(NarrowHouse.Of(new(new SKColor(96, 104, 148).Lit(i % 3 * 0.07f - 0.05f), Grain.Plaster) { IsMatt = true }, high, lit: i), x, Street, z);
        set.Shape(Library);
        set.Put(Reads, -96, Street, 400, 40);
        // The ledge under the window has its top at 69, one above Sill, and that is where the cat
        // sits.
        set.Put(Critter.BlackCat.SittingAnd(-40), WindowX + 58, Street - Sill - 1, Wall + 20, -150, scale: 1.1f);        // waits for nine, too
    }

    private static void Library(Clay c)
    {
        using var house = c.At(0, Street, Wall);
        c.Block(Stone.Lit(-0.2f), new(190, -200, -12), new(800, 420, 20), 2);
        // The block opens the straight part from 68 to 172, and the ball adds the arch. The ball's
        // lower half reaches down only to 76 and is no wider than the block, so it cuts nothing
        // more. Both are 60 deep or more and go right through the wall of 20.
        c.Block(Stone, new(WindowX, -(Spring + Sill) / 2, -12), new(Half * 2, Spring - Sill, 60), 1, cut: true);
        c.Ball(Stone, new(WindowX, -Spring, -12), new Vector3(Half, Half, 60), cut: true);
        for (var row = 0; row < 10; row++)
            for (var i = 0; i < 13; i++)
            {
                var (x, y) = (i * 62f - 178 + row % 2 * 31, -20 - row * 38f);
                // The distance from the stone's near edge to the middle of the arch; below Spring
                // only the sideways part counts. In row 5 the lower edge is at 192, so dy is 20.
                // The stone at x = -23 has dx = 103, a distance of about 105, and stays. The one
                // at x = 163 has dx = 23 and is left out.
                var (dx, dy) = (MathF.Max(0, MathF.Abs(x - WindowX) - 30), MathF.Max(0, -y - 18 - Spring));
                if ((y < -Sill + 18 && new Vector2(dx, dy).Length() < Half + 4) || (MathF.Abs(x - DoorX) < 62 && y > -220))
                    continue;
                c.Block(Stone.Lit((i * 5 + row * 3) % 7 * 0.03f - 0.1f), new(x, y, 0), new(61, 37, 12), 2.4f);
            }
        // Fifteen stones fan from -90 to 90 degrees. At their middle radius of 111 a step of 12.86
        // degrees is about 25 long, which is their width, so they close up. Number 7 is upright
        // and the brightest.
        for (var i = 0; i < 15; i++)
            using (c.At(WindowX, -Spring, 4, 0, 0, i * 12.86f - 90))
                c.Block(Stone.Lit(i == 7 ? 0.3f : i % 2 * 0.08f + 0.1f), new(0, -Half - 15, 0), new(25, 32, 26), 2);
        // Three stones on either side fill the height from Sill to just under Spring, where the
        // arch begins.
        foreach (var side in AnimalParts.Sides)
            for (var row = 0; row < 3; row++)
                c.Block(Stone.Lit(row % 2 * 0.08f + 0.1f), new(WindowX + side * (Half + 15), -Sill - 17 - row * 34.6f, 4), new(32, 34, 26), 2);
        c.Block(Stone.Lit(0.2f), new(WindowX, -Sill + 6, 12), new(Half * 2 + 76, 14, 44), 3);
        // Each upright ends on the arch: at 64 from the middle that is 172 + √(96² - 64²), or
        // about 244, and in the middle 268.
        foreach (var x in new[] { -64f, 0, 64 })
            c.Rod(Wood, 2.4f, 2.4f, 0, new(WindowX + x, -Sill, -4), new(WindowX + x, -Spring - MathF.Sqrt(Half * Half - x * x), -4));
        foreach (var y in new[] { 120f, Spring, 222 })
        {
            // Above Spring the bar is shortened to the arch, so at 222 it reaches about 82 to
            // either side instead of 96.
            var half = y > Spring ? MathF.Sqrt(Half * Half - (y - Spring) * (y - Spring)) : Half;
            c.Rod(Wood, 2, 2, 0, new(WindowX - half, -y, -4), new(WindowX + half, -y, -4));
        }
        Door(c);
    }

    /// <summary>Shut, with a clock over it that takes its time.</summary>
    private static void Door(Clay c)
    {
        using var door = c.At(DoorX, 0, 0, scale: 0.93f);
        for (var i = 0; i < 3; i++)
            c.Block(Stone.Lit(0.1f + i * 0.05f), new(0, -5 - i * 10, 40 - i * 14), new(170 - i * 22, 10, 60), 2);
        c.Block(Stone.Lit(0.2f), new(0, -128, 2), new(122, 210, 16), 3);
        var green = LibraryLight.Green.Lit(0.14f);
        c.Block(green, new(0, -124, 8), new(96, 194, 10), 2);
        foreach (var side in AnimalParts.Sides)
            foreach (var (y, high) in new[] { (-178f, 66f), (-88, 90) })
                c.Block(green.Lit(0.1f), new(side * 22, y, 13), new(34, high, 5), 2.4f);
        c.Ball(Material.Brass, new(38, -120, 18), 4.4f);
        c.Block(Stone.Lit(0.26f), new(0, -236, 16), new(150, 12, 40), 3);
        using var clock = c.At(0, -274, 14);
        c.Ball(Material.Brass, default, new Vector3(33, 33, 6));
        c.Ball(new(new(250, 232, 190), Grain.None) { Glow = 0.3f }, new(0, 0, 3), new Vector3(28, 28, 5));
        for (var i = 0; i < 12; i++)
            using (c.At(0, 0, 8, 0, 0, i * 30))
                c.Block(Makings.Dark, new(0, -22, 0), new(i % 3 == 0 ? 3 : 1.6f, 5, 1.4f), 0.3f);
        // The short, thick hand shows the hour. Ten to nine puts the long one at 50 * 6 = 300
        // degrees and the short one at 8 * 30 + 25 = 265, so a new time has to change both.
        foreach (var (turn, far, thick) in new[] { (265f, 13f, 2.2f), (300, 19, 1.5f) })
            using (c.At(0, 0, 9, 0, 0, turn))
                c.Rod(Makings.Dark, thick, thick * 0.7f, 0, new(0, 3, 0), new(0, -far, 0));
    }

    protected override void Air(Scenery s) => s.InAir(p =>
    {
        p.Glow(1230, 330, 460, new(255, 196, 110), 0.22f);
        using (var pool = Paths.Oval(new SKRect(820, 770, 1640, 940)))
            p.SoftFill(pool, new SKColor(255, 196, 110).Fade(0.34f), 44);
        // Each glow is flattened about its own centre, so it stays at its place on the ground: a
        // radius of 190 is only about 17 high.
        foreach (var (x, y, wide, strength) in new[] { (1220f, 784f, 190f, 0.8f), (1250, 826, 150, 0.7f), (1196, 866, 240, 0.6f), (1236, 910, 200, 0.5f) })
            using (p.In(SKMatrix.CreateScale(1, 0.09f, x, y)))        // wet stones
                p.Glow(x, y, wide, new(255, 190, 100), strength);
        p.Rain(Whole, 0.5f);
    });
}
