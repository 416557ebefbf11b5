/*
 * Paints the morning view from the clinic's garden, with the lit window and the walking Velmira as
 * loose parts. Furnish works from far to near: sky and river, trees, lawn and path, house, gate,
 * loudspeaker, and last the dark things close by. Far tints single things with mist, and Haze lays
 * a veil over what has been painted so far, so the order of the calls makes the depth. The
 * sculptures further down are only shapes; where they stand and how large they are is decided in
 * Furnish. Start, Stop and Horizon are shared with the cutscene that moves her.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level06;
using BrindleCove.Content.Pell1.Level08;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>The first sun beside the river. The clinic lies behind her, its gate before her, and it stands
/// open.</summary>
internal sealed class MorningPath : OpenAir
{
    /// <summary>Where she comes from, and where she stops: her feet.</summary>
    public static readonly SKPoint Start = new(830, 1150), Stop = new(1060, 930);

    /// <summary>The path runs towards this height: whoever is as near to it is as small.</summary>
    public const float Horizon = 470;

    private static readonly SKColor Mist = new(242, 220, 206);

    private static readonly Material Stone = Material.Granite.Of(new(150, 160, 160)), Iron = new(new(62, 78, 86), Grain.Stone, 0.5f, 0.5f, 0.3f),
        Bark = new(new(128, 98, 84), Grain.Wood, 1.4f, 1, 0.06f);

    /// <summary>
    /// Three daisies are modelled once, the middle one paler, and used again for the whole meadow.
    /// </summary>
    private static readonly Sculpture[] Daisies = [.. Enumerable.Range(0, 3).Select(i => GardenClay.Daisy(i == 1 ? new(232, 228, 206) : new(240, 200, 84), i).Seen(0, 20))];

    private static readonly MorningPath View = new();
    public static Painting Ground { get; } = View.Background("morning-path");
    public static Painting RedWindow { get; } = View.Part("red-window");
    /// <summary>
    /// The area reaches down to 1240, below the picture's edge, because her feet start at 1150. Its
    /// middle is 830, the same as Start, so half its width is where she stands.
    /// </summary>
    public static Painting VelmiraInTheMist { get; } = View.Part("velmira-in-the-mist", new(500, 270, 1160, 1240));     // her feet are below the picture at first

    protected override Finish Finish { get; } = new(new SKColor(62, 48, 96), Contrast: 0.26f, Bloom: 0.4f, Corners: 0.3f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(146, 142, 178), new(132, 128, 160));
        // The lamp hangs above the painted sun, at the same 1420 across; shadows and glitter are
        // reckoned from there too.
        s.Lamp(1420, 380, 420, new(255, 206, 140), 0.8f, reach: 1000, size: 260);
        s.OnBack(p =>
        {
            p.Blend(Whole, new(84, 128, 196), new(226, 190, 184), new(250, 212, 160));
            // Both rounds start a new Dice from the same rectangle and so make the same clouds.
            // The first, darker and 16 lower, shows as the underside of the second.
            foreach (var (down, colour) in new[] { (16f, new SKColor(120, 126, 176, 130)), (0, new(250, 206, 176, 150)) })
                p.Clouds(new SKRect(300, 70 + down, 1920, 330 + down), 9, colour, 330, new Dice(Whole));
            p.SoftFill(Paths.Circle(1420, 470, 190), new SKColor(255, 226, 160).Fade(0.8f), 90);       // the sun is on its way
            // Beyond the river: rocks, and the wood above them.
            Ridge(p, new(190, 166, 178), new(226, 186, 168), 640, (-20, 420), (500, 380), (860, 470), (1180, 500), (1420, 530), (1700, 470), (1940, 420));
            p.Crowns(560, 1960, 590, 110, new(168, 156, 156), p.Dice(Whole, 1));
            p.Blend(new SKRect(400, 566, 1940, 620), new(176, 176, 200), new(244, 206, 170));
            // i * 0.618 % 1 scatters the glints evenly without chance, and the width grows from
            // 240 to 1068, so they lie thickest about 1420. For i = 1 the glint starts near 1450
            // across and at 579 down.
            for (var i = 0; i < 70; i++)           // the river glitters where the sun is
                p.Line(1420 + (i * 0.618f % 1 - 0.5f) * (240 + i * 12), 572 + i * 7 % 40, 1444 + (i * 0.618f % 1 - 0.5f) * (240 + i * 12), 572 + i * 7 % 40,
                    new SKColor(255, 238, 196).Fade(0.8f), 2);
            Lit(p, Whole, 0.7f);
        });
        // Painted before the lawn, which then covers their feet.
        foreach (var (x, size) in new[] { (1176f, 1.1f), (1010, 1.4f), (1620, 1.3f), (1800, 1.6f), (850, 1.7f) })
            Far(s, 0.3f, p => p.PutAt(GardenClay.Tree, x, 630, size, Footing.Free));
        s.OnBack(p =>
        {
            // From here on grass and shadows are clipped to the lawn, so blades and long shadows
            // cannot run over the river.
            using (var lawn = Paths.Parse("M-40 700C300 650 760 612 1200 600C1500 594 1760 600 1980 606L1980 1120L-40 1120Z"))
            {
                p.Blend(lawn, new SKPoint(0, 590), new SKPoint(0, 1080), new(196, 200, 122), new(112, 156, 84), new(50, 100, 64));
                using var inside = p.Inside(lawn);
                p.Grass(new SKRect(-20, 610, 1940, 1090), 44, new(112, 158, 78), 2600);
                // The sun is low: all that stands throws its shadow towards the viewer.
                foreach (var (x, y, wide, far) in new[] { (880f, 634f, 7f, 1.9f), (1010, 632, 8, 2.2f), (1150, 632, 9, 2.8f),
                    (1280, 690, 16, 3.2f), (1472, 690, 16, 3.2f), (1560, 900, 5, 0.7f), (1690, 790, 34, 1.4f) })
                {
                    // A shadow runs away from the point (1420, 556) below the sun, and far says
                    // how many times that distance is added. The left gatepost at (1280, 690) with
                    // 3.2 gives -448 across and about 429 down. The posts, the loudspeaker and the
                    // nearer lime are placed again further below, so whoever moves one must move
                    // its shadow here.
                    var (across, down) = ((x - 1420) * far, (y - 556) * far);
                    // The far end is wider than the foot: 16 to each side becomes 16 * 4.2, about
                    // 67.
                    using var shadow = Paths.Polygon(new(x - wide, y), new(x + wide, y), new(x + across + wide * (1 + far), y + down),
                        new(x + across - wide * (1 + far), y + down));
                    p.SoftFill(shadow, new SKColor(40, 56, 84).Fade(0.45f), 5);
                }
            }
            using (var path = Paths.Parse("M560 1120C760 930 1080 760 1340 610L1410 610C1430 760 1340 950 1330 1120Z"))
            {
                // The dark soft edge goes first; the path then covers its inner half, and it looks
                // sunk into the grass.
                p.SoftLine(path, new SKColor(46, 62, 52).Fade(0.6f), 22, 8);
                p.Blend(path, new SKPoint(0, 600), new SKPoint(0, 1080), new(250, 216, 168), new(196, 158, 124), new(138, 106, 94));
                using (p.Inside(path))
                    Pebbles(p, new SKRect(540, 600, 1440, 1090), new(190, 158, 132), 620);
            }
            Lit(p, new SKRect(0, 590, 1920, 1080), 0.4f);
        });
        s.OnBack(p => p.PutAt(House, HouseAt.X, HouseAt.Y, HouseSize));
        // The veil lies over the house but not over the gate, which is painted after it and so
        // seems nearer.
        Haze(s, 0.12f, 620, 720);
        s.OnBack(p => p.PutAt(Gate.Seen(-8, 6), 1376, 690, 1.18f));
        Haze(s, 0.26f, 590, 690);
        Far(s, 0.14f, p => p.PutAt(Trunk(1), 1690, 790, 1.25f, Footing.Free));
        s.OnBack(p =>
        {
            // Tufts 22 wide are strewn about the foot of the lime at 790. Their own foot sinks by
            // 0.6 a step, so later tufts stand in front of earlier ones.
            for (var i = 0; i < 60; i++)            // in tufts, the farthest first
                Grass(p, 1440 + i * 0.618f % 1 * 500, 1462 + i * 0.618f % 1 * 500, 796 + i * 0.6f, 30, 2);
        });
        s.OnBack(p =>
        {
            for (var i = 0; i < 54; i++)            // the farthest first
            {
                // near goes from 0 to just under 1. Its square spaces the rows wider towards the
                // viewer, while the flowers grow and keep further left. For i = 27 it is 0.5: up
                // to 570 across from 40, 792.5 down, size 44.
                var near = i / 54f;
                p.Put(Daisies[i % 3], 40 + i * 0.618f % 1 * (700 - near * 260), 730 + near * near * 250, 24 + near * 40, Footing.Free);
            }
            p.PutAt(Loudspeaker, 1560, 900, 2.1f);
        });
        Haze(s, 0.08f, 780, 900);
        s.Apart("red-window", p =>
        {
            // The same place, size and view as the house, so that the glowing pane lies exactly on
            // its window. The glow below uses RedPane, a fixed point that does not follow if the
            // house is moved.
            p.PutAt(NightLight, HouseAt.X, HouseAt.Y, HouseSize, Footing.Free);
            p.Later(q => q.Glow(RedPane.X, RedPane.Y, 110, ClinicLight.Red, 0.6f));
        });
        // The sheet is 1240 high instead of the picture's 1080, or her feet at 1150 would be cut
        // off before she walks into view.
        s.Apart("velmira-in-the-mist", () => s.On(s.Stage.BackWall, new SKRect(0, 0, 1920, 1240), p =>
            p.PutAt(Puppets.Velmira.In(Pose.Walking with { Look = 34, Tilt = 3 }).Seen(turned: 158, above: 6), Start.X,
                Start.Y, 4.6f)));
        s.OnBack(p =>          // what stands near the viewer is dark and wet
        {
            // Trunk and grass have their feet below 1080, out of sight, so they seem to rise from
            // beside the viewer.
            p.PutAt(Trunk(0).Seen(0, 4), 1880, 1190, 2.9f, Footing.Free);
            Grass(p, -40, 700, 1100, 120, 110);
            Grass(p, 1400, 1960, 1104, 130, 90);
        });
    }

    /// <summary>
    /// Static fields are set in the order in which they are written, so these and the sculptures
    /// below come after View. They are read inside the painting lambdas.
    /// </summary>
    private static readonly SKPoint HouseAt = new(372, 690), RedPane = new(468, 438);

    private const float HouseSize = 5.7f;

    /// <summary>What stands in the mist takes on its colour.</summary>
    private static void Far(Scenery s, float mist, Action<Painter> paint) => s.OnBack(p =>
    {
        // SrcATop lays the mist only where the layer has paint and keeps its transparency, so the
        // air around a tree stays clear. The layer is needed so that the tree is tinted once as a
        // whole, when Restore closes it.
        using var air = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(Mist.Fade(mist), SKBlendMode.SrcATop) };
        p.Canvas.SaveLayer(air);
        paint(p);
        p.Canvas.Restore();
    });

    private static void Haze(Scenery s, float strength, float top, float foot) => s.OnBack(p =>
    {
        // Five ovals, 820 wide and 430 apart, overlap and cover the whole width; in the overlaps
        // the veil is denser. The remainders by 3 and 2 shift the upper and lower edges, so that
        // no straight band shows.
        for (var i = 0; i < 5; i++)
            p.SoftFill(Paths.Oval(new SKRect(-260 + i * 430, top + i % 3 * 16, 560 + i * 430, foot + i % 2 * 24)),
                Mist.Fade(strength), 36);
    });

    /// <summary>An old lime: roots, a rough trunk, and boughs that are lost in the mist.</summary>
    private static Sculpture Trunk(int kind) => new(c =>
    {
        // Kind 0 leans 14 to the left, kind 1 leans 2 to the right. Up is negative in these
        // shapes, and the ground is at 0.
        var lean = kind * 16 - 14f;
        c.Bend(Bark, 30, 19, 0, new(0, 0, 0), new(lean * 0.2f, -110, 0), new(lean * 0.5f, -260, 0), new(lean, -430, 0));
        c.Bend(Bark, 20, 2, 8, new(lean, -420, 0), new(lean + 12, -490, 4), new(lean - 4, -560, 2), new(lean + 16, -640, 0));
        // The roots begin 46 up inside the trunk and end 4 below the ground, so neither end shows.
        foreach (var (x, z, thick) in new[] { (-46f, 12f, 13f), (-18, 30, 14), (20, 30, 13), (48, 10, 13) })
            c.Bend(Bark, thick * 1.5f, thick * 0.3f, 12, new(x * 0.2f, -46, z * 0.3f),
                new(x * 0.7f, -12, z * 0.7f), new(x * 1.4f, 4, z));
        for (var i = 0; i < 9; i++)
        {
            // Nine ridges of bark from -1.36 to 1.36 radians, so they cover only the side towards
            // the viewer. They take the trunk's lean at 0.2, 0.5 and 1 as the trunk itself does;
            // change its curve and they come loose from it.
            var (sin, cos) = MathF.SinCos((i - 4) * 0.34f);
            c.Bend(Bark.Lit(i % 3 * 0.1f - 0.18f), 4.4f, 2.4f, 1.4f, new(sin * 34, -8, cos * 34),
                new(sin * 26 + lean * 0.2f + i % 2 * 2, -120, cos * 26),
                new(sin * 22 + lean * 0.5f, -250, cos * 22), new(sin * 18 + lean, -420, cos * 18));
        }
        foreach (var (side, y, reach) in new[] { (-1, -250f, 150f), (1, -300, 170), (-1, -360, 130), (1, -400, 120) })
        {
            // The bough starts on the trunk's line at half its lean; the two twigs after it start
            // at 0.72 and 0.6 of its reach. With side -1, y -250 and reach 150 it ends at (-150,
            // -370).
            c.Bend(Bark, 12, 1.2f, 8, new(lean * 0.5f, y, 0), new(side * reach * 0.5f, y - 50, 8), new(side * reach, y - 120, 4));
            c.Bend(Bark, 4, 0.8f, 3, new(side * reach * 0.72f, y - 78, 6), new(side * reach * 0.76f, y - 116, 8), new(side * reach * 0.9f, y - 156, 6));
            c.Bend(Bark, 5, 1.6f, 4, new(side * reach * 0.6f, y - 62, 6), new(side * reach * 0.9f, y - 50, 12),
                new(side * reach * 1.3f, y - 84, 10));
            foreach (var (x, up) in new[] { (1.25f, 96f), (0.8f, 132) })            // young leaves
                c.Crown(new(side * reach * x, y - up, 8), new(70, 34, 30), new(142, 172, 88), 190, 17);
        }
    });

    /// <summary>Wet blades, dark below and light at their tips.</summary>
    private static void Grass(Painter p, float left, float right, float foot, float high, int tufts)
    {
        // The dice are thrown from the left and right edges, so the same strip grows the same
        // grass each time it is painted.
        var dice = p.Dice(new SKRect(left, 1, right, 9));
        for (var i = 0; i < tufts * 5; i++)
        {
            // The order of the throws is part of the picture: one more, one less or two exchanged
            // changes the blades that follow. With high 30, tall 24 and lean 0.25 the tip stands
            // 24 up and 6 to the side.
            var (x, tall, lean) = (dice.Between(left, right), high * dice.Between(0.5f, 1), dice.Between(-0.3f, 0.3f));
            using var blade = Paths.Parse($"M{x - high * 0.04f} {foot}Q{x + tall * lean * 0.2f} {foot - tall * 0.6f} "
                + $"{x + tall * lean} {foot - tall}Q{x + tall * lean * 0.3f + high * 0.05f} {foot - tall * 0.5f} {x + high * 0.05f} {foot}Z");
            p.Blend(blade, new SKPoint(x, foot), new SKPoint(x, foot - tall), new SKColor(40, 84, 60),
                new SKColor(120, 172, 92).Lit(dice.Between(-0.3f, 0.2f)));
        }
    }

    /// <summary>The clinic from its garden: a round glass door stands open.</summary>
    private static readonly Sculpture House = new Sculpture(c =>
    {
        c.Put(Arrival.ClinicWalls);
        for (var i = 0; i < 5; i++)
        {
            // The pane goes in first, at a depth of 0.2; the sunlight and the bars lie before it
            // at 0.5 and 0.4 beyond that.
            Pane(c, i, Makings.Glaze(new(92, 120, 176)));
            using var window = c.At(Arrival.Window(i).X, Arrival.Window(i).Y, 0.5f);                 // the first sun lies in it
            c.Cut(Makings.Glaze(new(255, 196, 140)) with { Glow = 0.4f }, "M-6.4 10.8L-6.4 2L6.4 -5L6.4 10.8Z", 0.5f, 0.1f);
            c.Rod(Stone.Lit(0.3f), 0.5f, 0.5f, 0, new(0, -11, 0.4f), new(0, 11, 0.4f));
            c.Rod(Stone.Lit(0.3f), 0.5f, 0.5f, 0, new(-6.6f, -1, 0.4f), new(6.6f, -1, 0.4f));
        }
        using (c.At(22, -13, 0.6f, scale: 0.15f))          // where she has come out
        {
            c.Ball(Makings.Glaze(new(236, 196, 128)) with { Glow = 0.7f }, default, new Vector3(58, 58, 5));
            c.Ring(Material.Brass, new(0, 0, 5), 60, 8);
            // The leaf hangs from the left edge of the ring: its own centre is another 60 to the
            // left of the hinge, so the turn of 74 swings it open about that edge.
            using (c.At(-60, 0, 8, turn: 74))
            {
                c.Ring(Material.Brass, new(-60, 0, 0), 58, 6);
                c.Ball(Makings.Glass(new(150, 184, 196)), new(-60, 0, 0), new Vector3(55, 55, 3));
            }
        }
        c.Block(Stone.Lit(0.06f), new(22, -0.8f, 5), new(24, 2.4f, 9), 0.5f);
        // The bushes are modelled ten times too large and scaled by 0.1. The remainders vary their
        // depth and height, which goes 54, 68, 82 and round again.
        foreach (var (i, x) in new[] { -54f, -44, -33, -23, -12, 47, 55 }.Index())
            using (c.At(x, -4.4f, 5.4f + i % 2, scale: 0.1f))
                c.Bush(default, new Vector3(64, 54 + i % 3 * 14, 46), 60);
    }).Seen(34, 4);

    /// <summary>Somebody's night light, in its place in the house.</summary>
    private static readonly Sculpture NightLight =
        new Sculpture(c => Pane(c, Arrival.RedWindow, Makings.Glaze(new(255, 206, 116)) with { Glow = 1 })).Seen(34, 4);

    private static void Pane(Clay c, int number, Material glass)
    {
        // House and NightLight both set their glass through here, so the lit pane has the same
        // outline and depth as the dark one.
        using var window = c.At(Arrival.Window(number).X, Arrival.Window(number).Y, 0.2f);
        c.Cut(glass, "M-6.6 11L-6.6 -5C-6.6 -13.6 6.6 -13.6 6.6 -5L6.6 11Z", 0.6f, 0.1f);
    }

    /// <summary>Two posts, and two leaves that stand open.</summary>
    private static readonly Sculpture Gate = new(c =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(Stone, new(side * 82, -92, 0), new(30, 184, 30), 4);
            c.Block(Stone.Lit(0.1f), new(side * 82, -188, 0), new(40, 12, 40), 3);
            c.Ball(Stone, new(side * 82, -208, 0), 16);
            // The zero point moves to the hinge, at the inner side of the post, and the bars are
            // counted from there towards the middle, 4 to 64. Side also turns the angle round, so
            // the two leaves open as mirror images.
            using (c.At(side * 66, 0, 4, turn: side * 68))
                for (var i = 0; i < 6; i++)
                {
                    c.Rod(Iron, 2, 2, 0, new(-side * (4 + i * 12), -8, 0), new(-side * (4 + i * 12), -150 - i * 4, 0));
                    c.Ball(Iron, new(-side * (4 + i * 12), -154 - i * 4, 0), 3);
                    // A rail joins a bar to the next one, so the sixth bar has none.
                    if (i < 5)
                        foreach (var y in new[] { 20f, 84, 140 })
                            c.Rod(Iron, 2.2f, 2.2f, 0, new(-side * (4 + i * 12), -y, 0), new(-side * (16 + i * 12), -y, 0));
                }
            // The fence outside the posts, thirteen bars from 110 to 338; its two rails run a
            // little past them at both ends.
            for (var i = 0; i < 13; i++)
            {
                c.Rod(Iron, 2, 2, 0, new(side * (110 + i * 19), 2, 0), new(side * (110 + i * 19), -126, 0));
                c.Ball(Iron, new(side * (110 + i * 19), -130, 0), 3.4f);
            }
            foreach (var y in new[] { 16f, 110 })
                c.Rod(Iron, 2.4f, 2.4f, 0, new(side * 96, -y, 0), new(side * 344, -y, 0));
        }
    });

    /// <summary>Somebody is very polite in it.</summary>
    private static readonly Sculpture Loudspeaker = new(c =>
    {
        c.Block(Stone, new(0, -5, 0), new(30, 12, 24), 3);
        c.Rod(Iron, 4, 3.4f, 0, new(0, 0, 0), new(0, -216, 0));
        using (c.At(0, -234, 6, turn: -22, nod: -4))
        {
            c.Ball(ClinicLight.Steel.Lit(-0.1f), new(0, 0, -5), new Vector3(28, 28, 15));
            c.Ring(Material.Brass, new(0, 0, 5), 25, 3.4f);
            c.Ball(Makings.Glaze(new(40, 66, 72)), new(0, 0, 3), new Vector3(23, 23, 6));
            // A turn of 2.4 radians with a radius that grows by the square root spreads the dots
            // evenly over the disc. The last, i = 18, lies at about 18.7, inside the dark glass of
            // 23. The depth falls from 9.4 to about 6.9, so the dots follow its curve.
            for (var i = 0; i < 19; i++)
                c.Ball(Makings.Glaze(new(120, 214, 206)) with { Glow = 0.4f },
                    new(MathF.Sin(i * 2.4f) * MathF.Sqrt(i) * 4.4f, MathF.Cos(i * 2.4f) * MathF.Sqrt(i) * 4.4f, 9.4f - i * 0.14f),
                    1.5f);
        }
    });
}
