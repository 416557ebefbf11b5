/*
 * Paints the round court as one ground and a set of separate parts that the scene can show, hide
 * or move. Furnish sets the lamps and then calls the painters from the sky forwards to the petals,
 * and much rests on that order: there is no real opening in the wall, only later paint upon
 * earlier. WallAt gives the line of the wall, which the paving, the coping, the grass and the
 * shadows follow. Solid things are Sculptures held in static fields and put on the flat painting
 * at a scale, often 4.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>A round yard under a white sky: a ring of wall, one full-moon door, and before it the stone bed on its
/// rails.</summary>
internal sealed class CourtRoom : OpenAir
{
    /// <summary>
    /// The middle of the round door, and the point from which the wall curves. Door, portal,
    /// orchard and paving are placed by it, but the bolts, the gear box and the bed are given in
    /// plain numbers and would not follow.
    /// </summary>
    public static readonly SKPoint Moon = new(980, 440);

    /// <summary>
    /// In pixels, while Portal and MoonDoor are modelled to fit it at a scale of 4. A change here
    /// needs new measures there.
    /// </summary>
    public const float Radius = 148;

    private static readonly SKColor Plaster = new(226, 224, 214), Sky = new(226, 232, 234);

    /// <summary>
    /// Stands before the paintings because they call it while the statics are being set. Sculptures
    /// such as Portal come later in the text and are still null at that point, so drawing has to
    /// wait until the type is initialised.
    /// </summary>
    private static readonly CourtRoom View = new();
    public static Painting Ground { get; } = View.Background("court");
    public static Painting LadderInOrchard { get; } = View.Part("ladder-in-the-orchard");
    public static Painting RoundDoorFar { get; } = View.Part("round-door");
    public static Painting MatchesInNiche { get; } = View.Part("matches-in-their-niche");
    public static Painting HookInNiche { get; } = View.Part("hook-in-its-niche");
    public static Painting IvyHeapFar { get; } = View.Part("ivy-heap");
    public static Painting IvyFar { get; } = View.Part("ivy");
    public static Painting SwanFar { get; } = View.Part("swan");
    public static Painting CogwheelInFountain { get; } = View.Part("cogwheel-in-the-fountain");
    public static Painting HatOnBench { get; } = View.Part("hat-on-the-bench");
    public static Painting OuterBolt { get; } = View.Part("outer-bolt");
    public static Painting OuterBoltOpen { get; } = View.Part("outer-bolt-open");
    public static Painting SwarmFar { get; } = View.Part("swarm");
    public static Painting BeeOnItsWay { get; } = View.Part("bee-on-its-way");
    public static Painting KeyCaseOpen { get; } = View.Part("key-case-open");
    public static Painting QuiltInHollow { get; } = View.Part("quilt-in-the-hollow");
    public static Painting BedFar { get; } = View.Part("bed");
    public static Painting BedAside { get; } = View.Part("bed-aside");
    public static Painting RopeToTunnel { get; } = View.Part("rope-to-the-tunnel");
    public static Painting RakeInLeaves { get; } = View.Part("rake-in-the-leaves");
    public static Painting MonkeyOnWall { get; } = View.Part("monkey-on-the-wall");

    protected override Finish Finish { get; } = new(new SKColor(52, 52, 90), Contrast: 0.2f, Bloom: 0.3f, Corners: 0.42f, Grain: 2.2f);

    /// <summary>
    /// Later calls cover earlier ones. The name given to Apart must be the same as the one given to
    /// View.Part above, as that is what ties a painting to its field.
    /// </summary>
    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(140, 154, 196), new(116, 126, 172));
        s.Lamp(1500, 120, 620, new(255, 196, 118), 1.6f, reach: 1150, size: 100);
        s.Lamp(Moon.X, Moon.Y + 130, 260, new(255, 226, 166), 0.55f, reach: 460, size: 120);
        // A small warm light for the candles: it lies inside their niche and reaches only 110, so
        // the wall around stays cool.
        s.Lamp(520, 560, 90, new(255, 150, 70), 0.6f, reach: 110, size: 14);
        s.OnBack(Heaven);
        s.OnBack(Ring);
        s.OnBack(Orchard);
        // The ladder stands in the orchard behind the wall, so it is clipped to the opening and
        // nothing of it shows on the plaster.
        s.Apart("ladder-in-the-orchard", p =>
        {
            using var moon = Paths.Circle(Moon.X, Moon.Y, Radius);
            using (p.Inside(moon))
                p.Put(new Prop(OrchardThings.Ladder(true)) { Turn = 9 }, Moon.X - 4, 560, 150, Footing.Free);
        });
        s.Apart("round-door", RoundDoor);
        // After the wall but before window and rose, so the shadow lies on the plaster and not
        // across them.
        s.OnBack(ShadowOfBranch);
        s.OnBack(p => p.PutAt(Lattice, 1500, 560, 4, Footing.Free));
        s.OnBack(p => p.PutAt(Rose, 1716, 706, 4, Footing.Free));
        s.OnBack(TunnelMouth);
        s.OnBack(CandleNiche);
        s.Apart("matches-in-their-niche", p => p.Put(CourtThings.Matches, 526, 590, 17, Footing.Free));
        s.OnBack(SwanNiche);
        s.Apart("hook-in-its-niche", p => p.Put(CourtThings.Hook, 690, 470, 58, Footing.Hanging));
        s.Apart("ivy", Ivy);
        s.OnBack(Paving);
        s.OnBack(Grass);
        s.Apart("ivy-heap", IvyHeap);
        // The rose was put before the paving, which hides the lowest bit of its stem. Its shade
        // falls on the stones and so has to wait until they are there.
        s.OnBack(p => Shade(p, new SKRect(1660, 694, 1776, 722)));
        s.OnBack(Fountain);
        s.Apart("swan", Swan);
        s.Apart("cogwheel-in-the-fountain",
            p => p.Put(new Prop(CourtThings.Cogwheel) { Turn = 20 }, 1362, 688, 26, Footing.Free));
        s.OnBack(Bench);
        s.Apart("hat-on-the-bench", p => p.Put(CourtThings.Hat, 1590, 714, 74));
        s.OnBack(ShadowOnStones);
        s.OnBack(BelowTheBed);
        s.OnBack(GearBox);
        // Both states use one drawing, 42 apart. The opening ends at 980 + 148 = 1128: the shut
        // bolt begins at 1104 and so reaches over the door, the open one begins at 1146 and is
        // clear of it.
        s.Apart("outer-bolt", p => Bolt(p, 1104));
        s.Apart("outer-bolt-open", p => Bolt(p, 1146));
        s.Apart("swarm", Swarm);
        s.Apart("bee-on-its-way", p =>
        {
            // Sets x to 1197 - x and y to y + 470, so the bee is mirrored and sits at (1197, 470).
            using var place = p.In(new SKMatrix(-1, 0, 1197, 0, 1, 470, 0, 0, 1));
            OrchardThings.Bee(p, 0, 0, 24);
        });
        s.Apart("key-case-open", p =>
        {
            p.PutAt(HatchOpen, Hatch.X, Hatch.Y, 4, Footing.Free);
        });
        s.Apart("quilt-in-the-hollow", p =>
        {
            // Scales to 0.19 across but only 0.1 down, which presses the quilt flat as if it lay
            // on the ground, at the place of Nest.
            using var lying = p.In(new SKMatrix(0.19f, 0, 912, 0, 0.1f, 828, 0, 0, 1));
            CourtThings.Quilt(p);
        });
        // At 836 the bed hides the nest and the hatch; at 416 it ends near 840, just left of the
        // nest. Both were painted into the ground before, so hiding one part and showing the other
        // is enough to uncover them.
        s.Apart("bed", p => Bed(p, 836));
        s.Apart("bed-aside", p => Bed(p, 416));
        s.Apart("rope-to-the-tunnel", p =>
        {
            p.Strand("M282 640C340 800 560 860 838 826", Hemp.Color, 12);
            p.Put(new Prop(CourtThings.Hook) { Turn = -80 }, 836, 850, 50, Footing.Free);
        });
        s.OnBack(Leaves);
        s.Apart("rake-in-the-leaves", p =>
        {
            p.Line(330, 838, 388, 676, Ash.Color.Lit(-0.4f), 11);
            p.Line(330, 838, 388, 676, Ash.Color.Lit(0.1f), 7);
        });
        s.Apart("monkey-on-the-wall", Thief.Far(Thief.OnTheWall, 1336, 315, 2.5f, new(228, 222, 214)));
        s.OnBack(p =>
        {
            // Who was read to, until she fell asleep.
            Shade(p, new SKRect(1340, 946, 1476, 992));
            Shade(p, new SKRect(1456, 958, 1600, 1004));
            p.PutAt(Finds.Teddy.Seen(-34, 16), 1424, 974, 5);
            p.PutAt(Finds.OpenBook.Seen(20, 30), 1536, 990, 4.4f);
        });
        s.OnBack(Branch);
        s.OnBack(Petals);
        s.OnBack(p => p.PutAt(GardenClay.FernBush(20, 6).Seen(30, 12), 190, 1096, 5.4f, Footing.Free));
    }

    /// <summary>
    /// The clouds are painted three times, dark and low first, then lighter and higher, so a dark
    /// rim remains below. Each pass makes new dice from the same rectangle instead of going on with
    /// used ones, so that the layers keep one shape.
    /// </summary>
    private static void Heaven(Painter p)
    {
        var sky = new SKRect(0, 0, 1920, 620);
        p.Blend(sky, new(150, 184, 210), new(226, 216, 204), new(255, 222, 170));
        // Clouds of the morning: their bellies are still in the night.
        foreach (var (down, colour) in new[] { (26f, new SKColor(142, 148, 184, 150)), (6, new(236, 190, 172, 170)), (-10, new(255, 232, 196, 190)) })
            p.Clouds(new SKRect(0, 96 + down, 1920, 250 + down), 7, colour, 400, new Dice(sky));
        // From far to near: each row of trees stands 34 lower, is 26 less high and has less sky
        // mixed in, 0.72, then 0.52, then 0.32.
        for (var layer = 0; layer < 3; layer++)
            p.Crowns(-40, 1960, 330 + layer * 34, 150 - layer * 26,
                new SKColor(150, 172, 170).Mix(Sky, 0.72f - layer * 0.2f), p.Dice(sky, layer));
        p.Mist(new SKRect(-100, 160, 2020, 420), 0.3f, Sky);
        Lit(p, sky, 0.7f);
    }

    /// <summary>Where the wall begins and ends at x: it comes nearer to both sides.</summary>
    private static (float Top, float Foot) WallAt(float x)
    {
        // Runs from about -1 to 1 with 0 at the door. There the wall goes from 336 to 622; at x =
        // 20 it goes from 262 to 750. The square makes both sides grow alike.
        var side = (x - Moon.X) / 960;
        return (336 - 74 * side * side, 622 + 128 * side * side);
    }

    /// <summary>
    /// A strip along the wall, walked to the right on its upper edge and back on its lower one. It
    /// starts above pixels over the chosen line and ends below pixels under it. A below of more
    /// than 100 is a signal, not a length: the strip then goes down to the foot, so Band(0, 1000)
    /// is the whole wall.
    /// </summary>
    private static SKPath Band(float above, float below, bool atFoot = false) => Paths.Make(b =>
    {
        for (var x = -20; x <= 1940; x += 40)
        {
            var at = atFoot ? WallAt(x).Foot : WallAt(x).Top;
            if (x == -20)
                b.MoveTo(x, at - above);
            else
                b.LineTo(x, at - above);
        }
        for (var x = 1940; x >= -20; x -= 40)
            b.LineTo(x, (atFoot || below > 100 ? WallAt(x).Foot : WallAt(x).Top) + (below > 100 ? 0 : below));
        b.Close();
    });

    private static void Ring(Painter p)
    {
        using (var wall = Band(0, 1000))
        {
            p.Shape(wall, new(Plaster, Grain.Plaster));
            using (p.Inside(wall))
            {
                var dice = p.Dice(wall.Bounds);
                for (var i = 0; i < 70; i++)
                {
                    var x = dice.Between(0, 1920);
                    var (top, foot) = WallAt(x);
                    p.SoftLine(Paths.Parse($"M{x} {top}L{x + dice.Between(-6, 6)} {top + dice.Between(40, foot - top)}"),
                        new SKColor(120, 134, 130).Fade(0.16f), dice.Between(6, 26), 7);
                }
            }
        }
        // The shadow goes on first, since the coping then covers its upper part and leaves only
        // what falls below the edge.
        using (var shade = Band(0, 34))
            p.SoftFill(shade, new SKColor(60, 66, 96).Fade(0.42f), 8);
        using (var coping = Band(26, 8))
            p.Form(coping, Slate.Of(new(118, 130, 142)), 4, 6);
        for (var x = -10; x < 1930; x += 26)
            p.Ball(x, WallAt(x).Top + 4, 11, Slate.Of(new(132, 146, 156)));
        // The portal stands higher than the wall.
        var gate = new SKRect(Moon.X - 206, 262, Moon.X + 206, 628);
        // A block from 262 to 628 around the door, 74 higher than the wall there. Its foot is 6
        // too low on purpose of the order: the paving starts at 622 and covers the rest.
        p.Form(gate, new(Plaster.Lit(0.2f), Grain.Plaster), 4);
        p.Form($"M{gate.Left - 46} 270C{gate.Left + 20} 250 {gate.Left + 40} 222 {gate.Left + 60} 214"
            + $"L{gate.Right - 60} 214C{gate.Right - 40} 222 {gate.Right - 20} 250 {gate.Right + 46} 270"
            + $"L{gate.Right + 20} 284L{gate.Left - 20} 284Z",
            Slate.Of(new(104, 118, 134)), 5, 10);
        for (var x = gate.Left - 10; x < gate.Right + 14; x += 24)
            p.Ball(x, 278, 10, Slate.Of(new(132, 146, 156)));
        p.PutAt(Portal, Moon.X, Moon.Y, 4, Footing.Free);
        p.Swallow(Moon.X, Moon.Y - Radius - 13, 26, new(120, 104, 70), 1);
    }

    /// <summary>
    /// Twenty-four stones of 15 degrees each. They sit 40.6 out and are 7.4 high, so their inner
    /// edge is at 36.9, or 147.6 pixels at a scale of 4, right at the edge of the opening.
    /// </summary>
    private static readonly Sculpture Portal = new Sculpture(c =>
    {
        for (var i = 0; i < 24; i++)
            using (c.At(0, 0, 0, 0, 0, i * 15))
                c.Block(new(new SKColor(160, 164, 168).Lit(i * 5 % 4 * 0.04f - 0.06f), Grain.Stone, 0.8f, 0.7f), new(0, -40.6f, 0), new(10.3f, 7.4f, 8), 1);
    }).Seen(0, 0);

    /// <summary>What the moon door shows.</summary>
    private static void Orchard(Painter p)
    {
        // Paints over the plaster inside the circle, so it must follow Ring. The rim's inner
        // shadow comes after the trees and falls on them, which gives the wall its thickness.
        using var moon = Paths.Circle(Moon.X, Moon.Y, Radius);
        p.Blend(moon, new SKPoint(0, 290), new SKPoint(0, 590), new(132, 180, 214), new(232, 228, 190), new(126, 160, 84));
        using (p.Inside(moon))
        {
            p.Crowns(Moon.X - 170, Moon.X + 170, 540, 76, new(150, 186, 130), p.Dice(moon.Bounds));
            p.SoftFill(Paths.Oval(Paths.Rect(Moon.X - 200, 510, 400, 140)), new(126, 166, 82), 6);
            p.PutAt(GardenClay.Tree, Moon.X + 34, 572, 1.5f, Footing.Free);
            p.Put(OrchardThings.BeeVilla(new(168, 204, 226)), Moon.X - 76, 560, 90);
            p.Grass(Paths.Rect(Moon.X - 160, 548, 320, 60), 24, Apple, 90);
        }
        p.Hollow(moon, 16);
        p.Shining(moon, 0.4f);
    }

    private static void RoundDoor(Painter p)
    {
        p.PutAt(MoonDoor, Moon.X, Moon.Y, 4, Footing.Free);
    }

    /// <summary>
    /// The disc is turned around an upright axis and then nodded by 90 to face the viewer. Its
    /// radius of 37.4 becomes 149.6 pixels, a little more than the opening, so no orchard shows
    /// around a shut door.
    /// </summary>
    private static readonly Sculpture MoonDoor = new Sculpture(c =>
    {
        var (stone, star) = (Slate.Of(new(120, 134, 146)), Marble.Of(new(222, 214, 182)));
        using (c.At(0, 0, -2, nod: 90))
            c.Turned(stone, "M0 -2L33 -2L34 -4L37.4 -4L37.4 3L0 3Z", 0.6f);
        c.Ring(Material.Brass.Lit(-0.1f), new(0, 0, 1.4f), 31.4f, 1.5f);
        c.Cut(Marble.Of(new(214, 214, 206)), "M7 -17C-7 -18 -18 -9 -18 0C-18 9 -7 18 7 17C-2 13 -6 7 -6 0C-6 -7 -2 -13 7 -17Z", 5, 1.4f);
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8 + 0.4f);
            using (c.At(cos * 24.6f, sin * 24.6f, 0.6f))
                c.Cut(star, Makings.Cog(4, 0.9f, 3.4f, 0.06f), 1.6f, 0.3f);
        }
    }).Seen(-8, 4);

    private static void TunnelMouth(Painter p)
    {
        // Arch frames this hole: 34 by 90 at a scale of 4 is 136 by 360, against 136 by 358 here.
        // Change both together.
        var hole = new SKRect(226, 310, 362, 668);
        using (var arch = Paths.Arch(hole, 68))
        {
            p.Blend(arch, new SKPoint(0, 310), new SKPoint(0, 668), new(44, 48, 74), new(96, 96, 108));
            using (p.Inside(arch))
                for (var ring = 1; ring < 5; ring++)            // and at its end the morning
                {
                    // Each ring is smaller than the last, and its left side moves in by 15 but its
                    // right by only 11, so the tunnel bends to the right. Ring 4 is 32 wide and
                    // takes the morning colour; the others only grow lighter.
                    using var inner = Paths.Arch(new SKRect(226 + ring * 15, 310 + ring * 30, 362 - ring * 11, 668 - ring * 10), 68 - ring * 12);
                    p.Shadow(inner, 7, 0.8f);
                    p.Fill(inner, ring == 4 ? new(255, 226, 168) : new SKColor(62, 66, 92).Mix(new(190, 160, 132), ring * 0.2f));
                }
            p.Later(q => q.Glow(298, 540, 90, new(255, 214, 150), 0.5f));
            p.Hollow(arch, 18);
        }
        p.PutAt(Arch, hole.MidX, hole.Bottom, 4, Footing.Free);
    }

    private static readonly Sculpture Arch = new Sculpture(c => c.Arch(new(124, 136, 146), 34, 90, 6.6f)).Seen(-6, 4);

    /// <summary>A window in the wall, for whoever only wants to see how far the orchard is.</summary>
    private static readonly Sculpture Lattice = new Sculpture(c =>
    {
        var (stone, wood) = (Slate.Of(new(128, 140, 150)), new Material(new(122, 84, 64), Grain.Wood));
        c.Cut(stone, "M-25 0C-14 -5 14 -5 25 0L34 -30C16 -39 -16 -39 -34 -30Z", 6, 1.6f);
        c.Cut(new(new(150, 182, 128), Grain.Cloth), "M-21 -4C-12 -8 12 -8 21 -4L28.6 -27C14 -34 -14 -34 -28.6 -27Z", 7, 0.4f);
        // The squares bend the ends of the bars along the curved frame: the middle one runs from
        // -6 to -31.4, the outer ones from -4 to -28.
        foreach (var x in new[] { -1f, -0.5f, 0, 0.5f, 1 })
            c.Rod(wood, 0.9f, 0.9f, 0, new(x * 18, -6 + x * x * 2, 4), new(x * 24.6f, -31.4f + x * x * 3.4f, 4));
        foreach (var y in new[] { -14f, -22 })
            c.Bend(wood, 0.8f, 0.8f, 0, new(-23 + y * 0.14f, y + 3, 4.4f), new(0, y - 1, 4.4f), new(23 - y * 0.14f, y + 3, 4.4f));
    }).Seen(10, 3);

    private static void CandleNiche(Painter p)
    {
        using var niche = Paths.Arch(new SKRect(466, 430, 586, 588), 58);
        p.Blend(niche, new SKPoint(0, 430), new SKPoint(0, 588), new(96, 84, 96), new(156, 126, 108));
        p.Hollow(niche, 20);
        // The same half ring as in the close-up, seen flatter. Stub 0 stands at about (480, 581)
        // and stub 5, the furthest back, at (526, 562).
        for (var i = 0; i < 11; i++)
        {
            var turn = MathF.PI * (i + 0.5f) / 11;
            CourtThings.Stub(p, i, 526 - MathF.Cos(turn) * 46, 584 - MathF.Sin(turn) * 22, 8, 9 + i * 5 % 8);
        }
        p.Raise(niche, 3);
        Pennants(p);
    }

    /// <summary>Left from a birthday.</summary>
    private static void Pennants(Painter p)
    {
        // Eight points for seven pennants. The cord sags as a parabola: the ends are at 424 and
        // the two middle points about 25 lower.
        SKPoint[] cord = [.. Enumerable.Range(0, 8).Select(i => new SKPoint(456 + i * 20, 424 + 26 * (1 - MathF.Pow((i - 3.5f) / 3.5f, 2))))];
        for (var i = 0; i < 7; i++)
        {
            var (from, to) = (cord[i], cord[i + 1]);
            using var pennant = Paths.Polygon(from, to, new((from.X + to.X) / 2 + 1, (from.Y + to.Y) / 2 + 24));
            p.Form(pennant, CourtThings.Party(i), 1.6f, 2);
            p.Line(from.X, from.Y, to.X, to.Y, Hemp.Color.Lit(-0.2f), 2.4f);
        }
        foreach (var end in new[] { cord[0], cord[^1] })
            p.Ball(end.X, end.Y, 4, Material.Brass);
    }

    private static void SwanNiche(Painter p)
    {
        using var niche = Paths.Arch(new SKRect(640, 384, 740, 548), 50);
        p.Blend(niche, new SKPoint(0, 384), new SKPoint(0, 548), new(118, 124, 134), new(168, 172, 172));
        p.Hollow(niche, 18);
        using (p.Inside(niche))
            p.PutAt(CourtThings.Swan, 690, 552, 1.9f, Footing.Free);
        p.Raise(niche, 3);
    }

    /// <summary>
    /// Kept apart from the ground, where the niche and its swan are already painted, so hiding the
    /// ivy bares them.
    /// </summary>
    private static void Ivy(Painter p)
    {
        using (var mass = Paths.Parse("M604 372C620 340 760 336 776 376C790 440 770 500 782 560C760 596 640 600 606 566"
            + "C590 500 612 440 604 372Z"))
            p.Foliage(mass, new(74, 122, 84), 19);
        foreach (var (x, y) in new[] { (640f, 420f), (720, 470), (670, 530), (744, 400) })
            p.Blossom(x, y, 8, Petal);
    }

    /// <summary>What lies below the niche once it was raked aside.</summary>
    private static void IvyHeap(Painter p)
    {
        Shade(p, new SKRect(600, 630, 790, 670));
        p.PutAt(RakedIvy, 692, 654, 4, Footing.Free);
    }

    private static readonly Sculpture RakedIvy = new Sculpture(c =>
    {
        foreach (var (x, y, wide, high, leaves) in new[] { (-13f, -3f, 14f, 7f, 70), (12, -3, 15, 7, 70), (0, -7, 13, 8, 70) })
            c.Crown(new(x, y, y), new(wide, high, 8), new(74, 122, 84), leaves, 5);
        foreach (var (x, y) in new[] { (-14f, -8f), (3, -13), (17, -7) })
            c.Blossom(new(Petal, Grain.Paper, 1, 0.3f), Makings.Glaze(Honey), new(x, y, 10), 2.4f);
    }).Seen(0, 14);

    /// <summary>Nobody mows where the wall begins.</summary>
    private static void Grass(Painter p)
    {
        // Tufts grow along the foot of the wall at uneven steps, but not before the portal, 190 to
        // either side, nor before the tunnel between 216 and 376. They get larger away from the
        // door, as the wall comes nearer there.
        var dice = p.Dice(new SKRect(0, 600, 1920, 760));
        for (var x = 10f; x < 1920; x += dice.Between(18, 150))
            if (MathF.Abs(x - Moon.X) > 190 && x is < 216 or > 376)
                p.PutAt(Tufts[dice.Below(3)], x, WallAt(x).Foot + dice.Between(4, 12), dice.Between(1.1f, 2.4f) + MathF.Abs(x - Moon.X) / 900, Footing.Free);
    }

    /// <summary>
    /// Three kinds are made once and used again and again. The kind goes into the rectangle of the
    /// dice, so that they do not come out alike.
    /// </summary>
    private static readonly Sculpture[] Tufts = [.. Enumerable.Range(0, 3).Select(kind => new Sculpture(c =>
    {
        var dice = new Dice(new SKRect(kind, 0, 20, 20));
        for (var i = 0; i < 22; i++)
        {
            var (x, high, lean) = (dice.Between(-7, 7), dice.Between(6, 16), dice.Between(-5, 5));
            c.Bend(new(new SKColor(96, 122, 84).Lit(dice.Between(-0.34f, 0.04f)), Grain.None), 0.8f, 0.2f, 0, new(x, 0, i % 5), new(x + lean * 0.3f, -high * 0.6f, i % 5), new(x + lean, -high, i % 5 + 1));
        }
    }).Seen(0, 6))];

    /// <summary>Rings of stones around the place where one wakes up.</summary>
    private static readonly Sculpture Stones = new Sculpture(c =>
    {
        const float wide = 27;
        var dice = new Dice(new SKRect(0, 0, 400, 400));
        // A dark bed below the stones, its top 1.2 down. It is what one sees in the joints.
        c.Block(new(new(104, 112, 96), Grain.Cloth) { IsMatt = true }, new(0, 3.2f, 60), new(900, 4, 800), 0.1f);
        // Ring 1 has 9 stones and ring 15 has 51, and a stone's length is worked out from its ring
        // and count, from about 10 to about 48, less 0.9 for the joint.
        for (var ring = 1; ring <= 15; ring++)
            for (var (i, count) = (0, 6 + ring * 3); i < count; i++)
            {
                // Odd rings are turned by half a stone, so joints do not run on from one ring to
                // the next.
                var turn = (i + ring % 2 * 0.5f) * 360 / count;
                var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
                Vector3 at = new(sin * (ring - 0.5f) * wide, 2 + dice.Between(-0.3f, 0.3f), cos * (ring - 0.5f) * wide);
                // Leaves out stones that would not be seen. At a scale of 4 around x = 980 these
                // limits are -100 and 2020, just past both sides of the picture.
                if (at.X is < -270 or > 260 || at.Z is < -190 or > 260)
                    continue;
                using (c.At(at.X, at.Y, at.Z, turn, dice.Between(-0.6f, 0.6f)))
                    c.Block(new(new SKColor(164, 170, 176).Lit(dice.Between(-0.14f, 0.08f)), Grain.Stone, 0.8f, 0.7f) { IsMatt = true }, default,
                        new(MathF.Tau * (ring - 0.42f) * wide / count - 0.9f, 4, wide - 0.9f), 1.4f);
            }
    }).Seen(0, 16.7f);

    private static void Paving(Painter p)
    {
        // Steps through the same x values as Band, so the edge of the ground lies exactly on the
        // foot of the wall and no sliver opens between them.
        using (var ground = Paths.Make(b =>
        {
            b.MoveTo(-20, WallAt(-20).Foot);
            for (var x = 20; x <= 1940; x += 40)
                b.LineTo(x, WallAt(x).Foot);
            b.LineTo(1940, 1100);
            b.LineTo(-20, 1100);
            b.Close();
        }))
        {
            p.Blend(ground, new SKPoint(0, 620), new SKPoint(0, 1080), new(182, 188, 182),
                new(164, 172, 172), new(134, 146, 154));
            using (p.Inside(ground))
                p.PutAt(Stones, Moon.X, 812, 4, Footing.Free);
        }
        foreach (var (x, y, size) in new[] { (300f, 800f, 260f), (900, 1020, 300), (1500, 930, 240),
            (1750, 820, 200), (640, 700, 180) })
            using (var moss = Paths.Oval(Paths.Rect(x - size / 2, y - 14, size, 30)))
                p.SoftFill(moss, Moss.Fade(0.42f), 10);
        // Last, because the shadow of the wall has to lie on the stones and the moss.
        using (var shade = Band(0, 26, atFoot: true))
            p.SoftFill(shade, new SKColor(50, 56, 84).Fade(0.36f), 8);
    }

    private static void Fountain(Painter p)
    {
        Shade(p, new SKRect(1270, 742, 1436, 790));
        p.PutAt(CourtThings.Fountain.Seen(0, 15), 1370, 772, 4);
    }

    /// <summary>Where a thing touches the stones. The sun stands to the right, so its shadow falls to the left.</summary>
    private static void Shade(Painter p, SKRect r)
    {
        // The long shadow is r stretched by half its width to the left and drawn in by a tenth on
        // the right: 1270 to 1436 becomes 1187 to 1419. The darker one below marks the contact.
        // Call this before the thing itself, or it would lie on top of it.
        using (var cast = Paths.Oval(new SKRect(r.Left - r.Width * 0.5f, r.Top + r.Height * 0.2f, r.Right - r.Width * 0.1f, r.Bottom + r.Height * 0.1f)))
            p.SoftFill(cast, new SKColor(48, 48, 92).Fade(0.42f), 9);
        using var below = Paths.Oval(r);
        p.SoftFill(below, new SKColor(40, 42, 66).Fade(0.6f), 10);
    }

    private static void Swan(Painter p) => p.PutAt(CourtThings.Swan.Mirrored(), 1396, 678, 1.7f, Footing.Free);

    private static void Bench(Painter p)
    {
        Shade(p, new SKRect(1440, 814, 1720, 858));
        p.PutAt(CourtThings.Bench.Seen(0, 12), 1601, 838, 2.4f);
    }

    /// <summary>Rails, a hollow lined with moss, and an iron plate with a moon.</summary>
    private static void BelowTheBed(Painter p)
    {
        // The rails reach from 384 to 1298, far enough for the bed in both its places, which
        // together take 400 to 1260.
        foreach (var y in new[] { 866f, 892 })
        {
            using var groove = Paths.Box(new SKRect(384, y - 9, 1298, y + 8), 8);
            p.Fill(groove, new(74, 78, 92));
            p.Hollow(groove, 6);
            p.Raise(groove, 2);
            p.Form(Paths.Rect(392, y - 3, 898, 7), Material.Steel.Lit(0.1f), 2.4f);
        }
        p.PutAt(Nest, 914, 830, 4, Footing.Free);
        Shade(p, new SKRect(1020, 826, 1160, 858));
        p.PutAt(HatchShut, Hatch.X, Hatch.Y, 4, Footing.Free);
    }

    /// <summary>Where the foot of the hatch is, between the rails and the door.</summary>
    private static readonly SKPoint Hatch = new(1088, 846);

    /// <summary>A hollow in the paving: stones around it, and moss in it.</summary>
    private static readonly Sculpture Nest = new Sculpture(c =>
    {
        c.Ball(new(new(42, 56, 44), Grain.Cloth) { IsMatt = true }, new(0, 0.4f, 0), new Vector3(14, 0.8f, 14));
        for (var i = 0; i < 40; i++)
        {
            // Tufts wind outwards by 2.4 radians each, from 1.3 to 11.9, and the root keeps them
            // equally dense. They stay inside the stones at 14.6.
            var ((sin, cos), far) = (MathF.SinCos(i * 2.4f), MathF.Sqrt((i + 0.5f) / 40) * 12);
            c.Ball(new(Moss.Lit(i % 5 * 0.05f - 0.2f), Grain.Cloth), new(sin * far, 0.2f, cos * far), new Vector3(2.4f, 1, 2.4f));
        }
        for (var i = 0; i < 15; i++)
            using (c.At(0, 0, 0, i * 24))
                c.Block(Slate.Of(new SKColor(140, 148, 156).Lit(i * 5 % 4 * 0.05f - 0.08f)), new(0, -0.4f, 14.6f), new(5.8f, 2.6f, 4), 0.9f);
    }).Seen(0, 18);

    /// <summary>
    /// The shut hatch is in the ground and the open one is a part laid over it, so both must be put
    /// at the same point and scale.
    /// </summary>
    private static readonly Sculpture HatchShut = LeaningHatch(isOpen: false), HatchOpen = LeaningHatch(isOpen: true);

    /// <summary>An iron plate with a moon leans on its frame of stone, like that of a cellar. Below it are hooks for keys.</summary>
    private static Sculpture LeaningHatch(bool isOpen) => new Sculpture(c =>
    {
        var iron = Material.Iron.Of(new(92, 104, 122));
        // Frame, plate and moon are built upright and leaned back together. The lean pushes a
        // corner of the frame below the floor, which CutBelow at the end takes off.
        using (c.At(0, -5.6f, -8, nod: -58))
        {
            c.Block(Slate.Of(new(146, 152, 158)), new(0, 0, -7), new(38, 21, 15), 1.2f);
            c.Block(isOpen ? Makings.Dark : iron, new(0, 0, 0.4f), new(33, 16, 1.8f), 0.7f);
            if (isOpen)
                for (var i = 0; i < 5; i++)
                    c.Rod(Material.Brass.Lit(0.1f), 0.8f, 0.8f, 0, new(i * 6 - 12, -5, 1.6f), new(i * 6 - 12, 5, 1.6f));
            else
            {
                foreach (var (x, y) in new[] { (-14.6f, -6f), (14.6f, -6), (-14.6f, 6), (14.6f, 6) })
                    c.Ball(Material.Steel, new(x, y, 1.4f), 0.9f);
                using (c.At(0.8f, 0, 1.6f, scale: 0.07f))
                    c.Cut(Material.Gilt.Lit(0.1f), "M30 -88C-40 -110 -96 -54 -96 0C-96 54 -40 110 30 88C-18 66 -36 30 -36 0C-36 -30 -18 -66 30 -88Z", 20, 6);
            }
        }
        c.CutBelow(0);
    }).Seen(0, 16.7f);

    private static void GearBox(Painter p)
    {
        var box = Paths.Rect(1146, 612, 90, 130);
        p.Plate(box, Material.Iron.Of(new(104, 116, 126)), 8, 4);
        p.Fill(new SKRect(1152, 668, 1230, 714), new(44, 50, 66), 4);
        // The two wheels are about 48 apart and do not touch; between them there is only the brass
        // pin.
        CourtThings.EightTeeth(p, 1166, 690, 14);
        p.Ball(1193, 690, 3.4f, Material.Brass);
        CourtThings.EightTeeth(p, 1213, 702, 8);
        // Its arm reaches up beside the door.
        p.Strand("M1196 616L1196 420C1196 396 1180 386 1160 386", Material.Iron.Color.Lit(0.2f), 12);
        p.Form(Paths.Rect(1150, 364, 16, 44), Enamel(new(198, 60, 56)), 7);
    }

    private static void Bolt(Painter p, float x)
    {
        p.Form(Paths.Rect(x, 532, 68, 18), Material.Steel.Lit(0.1f), 7);
        p.Ball(x + 54, 541, 12, Material.Brass);
    }

    /// <summary>Bees that hang on the lever's arm like a brown pear.</summary>
    private static void Swarm(Painter p)
    {
        // Puts the point (650, 130) of the swarm's own drawing at (1196, 396) on the lever's arm,
        // by taking away that point times the scale.
        using var place = p.At(1196 - 650 * 0.27f, 396 - 130 * 0.27f, 0, 0.27f);
        OrchardThings.Swarm(p);
    }

    /// <summary>
    /// Here x is the left edge; the bed itself is put by its middle, 210 further. Both shadows are
    /// painted first and move along with it, since they belong to the same part.
    /// </summary>
    private static void Bed(Painter p, float x)
    {
        Shade(p, Paths.Rect(x - 16, 852, 440, 48));
        p.SoftFill(Paths.Box(Paths.Rect(x + 22, 820, 380, 60)), new(44, 46, 66), 7);     // what lies below it is in its shade
        p.Put(StoneBed.Asleep, x + 210, 890, 292, Footing.Free);
    }

    private static void Leaves(Painter p)
    {
        var dice = p.Dice(new SKRect(230, 760, 430, 900));
        using (var below = Paths.Oval(new SKRect(214, 812, 446, 900)))
            p.SoftFill(below, new SKColor(60, 44, 50).Fade(0.5f), 12);
        SKColor[] colours = [new(196, 116, 66), new(172, 84, 60), new(222, 164, 84), new(140, 84, 64)];
        // From back to front, so nearer leaves cover the others. The rows go from y 780 to 879 and
        // widen from 18 to 105 on each side, and x * x lowers the edges, which makes a round heap.
        for (var i = 0; i < 170; i++)
        {
            var (row, x) = (i / 170f, dice.Between(-1, 1));
            p.Leaf(330 + x * (18 + row * 88), 780 + row * 100 + x * x * 18, dice.Between(24, 38), dice.Between(0, 360),
                colours[dice.Below(4)].Lit(dice.Between(-0.2f, 0.1f)));
        }
    }

    /// <summary>A tree in blossom leans in from the right.</summary>
    private static void Branch(Painter p) => p.PutAt(CourtThings.BlossomBranch, 1700, 150, 5, Footing.Free);

    /// <summary>The sun throws it on the wall.</summary>
    private static void ShadowOfBranch(Painter p)
    {
        // SrcIn keeps only the outline of the branch and fills it with this half-clear blue.
        using var dark = SKColorFilter.CreateBlendMode(new SKColor(84, 80, 128, 136), SKBlendMode.SrcIn);
        using var soft = SKImageFilter.CreateBlur(4, 4);
        using var paint = new SKPaint { ColorFilter = dark, ImageFilter = soft };
        using var wall = p.Inside(new SKRect(1200, 330, 1920, 760));
        // The layer gathers the whole branch, so colour and blur work on it once and not leaf by
        // leaf. Restore puts it on the wall, and it has to come before the clip ends.
        p.Canvas.SaveLayer(paint);
        p.PutAt(CourtThings.BlossomBranch, 1660, 470, 5.6f, Footing.Free);
        p.Canvas.Restore();
    }

    /// <summary>Another branch is behind the viewer: it lies across the stones.</summary>
    private static void ShadowOnStones(Painter p)
    {
        using var dark = SKColorFilter.CreateBlendMode(new SKColor(58, 60, 108, 120), SKBlendMode.SrcIn);
        using var soft = SKImageFilter.CreateBlur(4, 3);
        using var paint = new SKPaint { ColorFilter = dark, ImageFilter = soft };
        // Sends (x, y) to (700 - x + y / 2, 1010 + 0.46 * y): mirrored, slanted and pressed flat.
        // A twig 400 above the origin lands at (500, 826), on the paving.
        using var flat = p.In(new SKMatrix(-1, 0.5f, 700, 0, 0.46f, 1010, 0, 0, 1));
        p.Canvas.SaveLayer(paint);
        p.PutAt(CourtThings.BlossomBranch, 0, 0, 11, Footing.Free);
        p.Canvas.Restore();
    }

    /// <summary>Somebody planted it where the wall is warm.</summary>
    private static readonly Sculpture Rose = new Sculpture(c =>
    {
        Material bark = new(new(112, 84, 66), Grain.Wood), petals = new(new(214, 132, 112), Grain.Paper, 1, 0.4f);
        c.Bend(bark, 1.8f, 1, 0, new(0, 2, 2), new(-3, -16, 2), new(4, -34, 2), new(-2, -56, 2));
        c.Bend(bark, 1.2f, 0.7f, 0.6f, new(2, -30, 2), new(14, -42, 2), new(26, -44, 2));
        foreach (var (x, y, wide, high, leaves) in new[] { (-4f, -62f, 17f, 11f, 70), (-14, -46, 12, 9, 50), (12, -52, 14, 9, 60), (26, -44, 13, 8, 50), (2, -34, 10, 7, 36) })
            c.Crown(new(x, y, 3), new(wide, high, 6), new(92, 128, 78), leaves, 5.4f);
        // Blossoms wind outwards from the middle of the bush by 2.4 radians each, so they spread
        // without a pattern. At z = 10 they stand before the leaves.
        for (var i = 0; i < 15; i++)
            c.Blossom(petals.Lit(i % 3 * 0.08f), Makings.Glaze(Honey), new(2 + MathF.Sin(i * 2.4f) * MathF.Sqrt(i + 0.5f) * 7, -50 - MathF.Cos(i * 2.4f) * MathF.Sqrt(i + 0.5f) * 4.6f, 10), 2.6f + i % 3 * 0.5f, 7, i % 5 * 10 - 20);
    }).Seen(0, 4);

    /// <summary>Below their branch.</summary>
    private static void Petals(Painter p)
    {
        var dice = p.Dice(new SKRect(0, 700, 1920, 1080));
        for (var i = 0; i < 44; i++)
        {
            // One throw sets both height and size, so petals low in the picture are larger: 7 by 4
            // at y = 690 and 18 by 10 at 1070.
            var near = dice.Between(0, 1);
            using var petal = Paths.Oval(Paths.Rect(0, 0, 7 + near * 11, 4 + near * 6));
            using (p.At(dice.Between(1300, 1920), 690 + near * 380, dice.Between(-40, 40)))
                p.Fill(petal, Petal.Lit(dice.Between(0, 0.4f)).Fade(0.9f));
        }
    }
}
