using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>Coats in a row, like guests who have fallen asleep standing. A mirror with bulbs doubles them, once there is
/// light.</summary>
internal sealed class CloakroomRoom(bool isLit) : Room
{
    private static readonly Material Plum = MuseumLight.Plum, Brass = Material.Brass,
        Wood = Material.Mahogany.Of(new(116, 60, 66));
    private static readonly SKColor Bulb = new(255, 226, 178), Glow = new(255, 64, 54);
    private static readonly SKRect Doors = new(1210, 346, 1502, 770);

    /// <summary>Loden, cape, oilskin and uniform: who owns which hook.</summary>
    internal static readonly (SKColor Cloth, string Sign)[] Hooks =
        [(new(74, 122, 84), "oak-leaf"), (new(196, 52, 58), "rose"), (new(236, 190, 66), "anchor"),
            (new(66, 98, 170), "pocket-watch")];

    private static readonly CloakroomRoom View = new(isLit: true), DarkCloakroomView = new(isLit: false);
    /// <summary>Coats that sleep standing.</summary>
    public static Painting Ground { get; } = View.Background("cloakroom");
    /// <summary>The same before there is light: a red dot in a keyhole.</summary>
    public static Painting InTheDark { get; } = DarkCloakroomView.Background("cloakroom-in-the-dark");
    public static Painting ShutDoubleDoor { get; } = View.Part("double-door");
    public static Painting SafeOpen { get; } = View.Part("safe-open");
    public static Painting HatOnTheShelf { get; } = View.Part("hat-on-the-shelf");
    public static Painting CoatsBeforeTheDoor { get; } = View.Part("coats-before-the-door");
    public static Painting CoatsOnTheirHooks { get; } = View.Part("coats-at-home");
    public static Painting BagOpen { get; } = View.Part("bag-open");
    public static Painting CoatOverTheStand { get; } = View.Part("coat-over-the-stand");
    public static Painting GreenDot { get; } = View.Part("green-dot");

    protected override Stage Stage { get; } =
        new(Left: 350, Ceiling: 24, Right: 1680, Floor: 770) { Eye = new SKPoint(960, 430) };

    protected override Finish Finish { get; } = new(new SKColor(70, 22, 80), Contrast: 0.16f, Bloom: 0.55f, Corners: 0.45f);

    protected override void Furnish(Scenery s)
    {
        if (isLit)
        {
            s.Ambient = (new(140, 112, 140), new(126, 100, 126));
            s.Lamp(1018, 640, 260, Bulb, 1.1f, reach: 520, size: 90);
            s.Lamp(420, 240, 260, new(150, 140, 230), 0.4f, reach: 420, size: 80);
        }
        else
        {
            s.Ambient = (new(66, 52, 92), new(58, 44, 80));
            s.Lamp(1420, 620, 70, Glow, 1.1f, reach: 150, size: 14);
            s.Lamp(270, 560, 340, new(150, 190, 170), 0.5f, reach: 260, size: 60);
        }
        Shell(s);
        s.OnBack(p =>
        {
            p.Line(560, 352, 950, 352, Brass.Color, 9);
            SKColor[] cloth = [new(86, 74, 112), new(120, 96, 98), new(70, 86, 110)];
            for (var i = 0; i < 3; i++)       // they sleep
                p.Put(new Prop(Coats.Of(cloth[i])) { Turn = i % 2 * 4 - 2 }, 594 + i * 54, 640,
                    288, Footing.Hanging);
            Safe(p, new SKRect(784, 378, 906, 500));
            Founder.Portrait(p, new SKRect(970, 196, 1142, 444), 16);
        });
        s.Apart("safe-open", p =>
        {
            var r = new SKRect(784, 378, 906, 500);
            p.Ball(r.MidX, r.MidY, 49, new(new(30, 24, 42), Grain.None));
            using var door = Paths.Oval(new SKRect(r.Left - 26, r.Top + 8, r.Left + 8, r.Bottom - 8));
            p.Form(door, Material.Iron.Of(new(84, 80, 98)), 4, 6);
        });
        Hats(s);
        DoubleDoor(s);
        Furs(s);
        Counter(s);
        Mirror(s);
        UmbrellaStand(s);
        Reader(s);
        s.Furnish(Furniture.SeaChest.Whole(0), s.Stage.FromPicture(new SKRect(860, 0, 0, 0), 600).Left, 600, turned: -16);
        if (isLit)
            s.Motes(new SKRect(380, 160, 1650, 900), 50, new(255, 230, 214));
        else
            s.InAir(p => p.Glow(1420, 620, 150, Glow, 0.8f));
    }

    /// <summary>In the dark nothing changes yet.</summary>
    private void Movable(Scenery s, string name, Action furnish)
    {
        if (isLit)
            s.Apart(name, furnish);
        else
            furnish();
    }

    private void Shell(Scenery s)
    {
        s.Floor((p, r) =>
        {
            for (var x = 0; x < 14; x++)
                for (var z = 0; z < 9; z++)
                    p.Shape(Paths.Rect(r.Left + x * 96, z * 96, 95, 95),
                        Material.Granite.Of((x + z) % 2 == 0 ? new(206, 186, 178) : new(108, 62, 100)), 1, depth: 0.4f);
        });
        s.Ceiling((p, r) => p.Planks(r, Plum.Lit(-0.4f), 130));
        s.Walls((p, r) =>
        {
            p.Shape(r, Plum);
            for (var x = r.Left + 30; x < r.Right; x += 62)        // hung with velvet
                p.SoftLine(Paths.Parse($"M{x} {r.Top}L{x + 4} {r.Bottom}"), Tone.Shade.Fade(0.42f), 20, 10);
            p.Moulding(new SKRect(r.Left, 92, r.Right, 112), Brass);
            p.Wainscot(new SKRect(r.Left, 628, r.Right, r.Bottom), Wood, 170);
        });
        s.On(s.Stage.LeftWall, new SKRect(30, 240, 340, 770), p =>
        {
            var gap = new SKRect(70, 330, 286, 770);
            p.Plate(gap.Shrink(-16, -18), Material.Iron.Of(new(116, 104, 126)), 4, 4);
            p.Blend(gap, new(44, 86, 68), new(104, 134, 84), new(44, 68, 58));
            using var open = Paths.Box(gap);
            p.Shining(open, 0.65f);
            p.Hollow(gap, 30);
        });
    }

    private void Hats(Scenery s)
    {
        s.Add(new Box(new SKRect(392, 300, 700, 314), 50, 50, Wood));
        s.On(s.Stage.Facing(30), new SKRect(380, 150, 730, 320), p =>
        {
            p.Put(Finds.TopHat, 440, 302, 74);
            p.Put(Founder.SunHat, 532, 304, 48);
            p.Put(Founder.Choices[0][0], 672, 302, 56);
        });
        Movable(s, "hat-on-the-shelf",
            () => s.On(s.Stage.Facing(34), new SKRect(380, 150, 730, 320),
                p => p.Put(new Prop(MuseumThings.BobbleHat), 606, 302, 74)));
    }

    private static void Furs(Scenery s)
    {
        s.On(s.Stage.Facing(70), new SKRect(330, 360, 600, 790), p =>
        {
            var fur = new Material(new(156, 108, 78), Grain.Cloth);
            p.Put(new Prop(Coats.Of(fur.Color, isFur: true)), 460, 748, 352, Footing.Hanging);
            var dice = p.Dice(new SKRect(0, 0, 7, 7));
            foreach (var (x, y, width, height) in new[] { (460f, 428f, 116f, 46f), (460, 728, 150, 40),
                (376, 592, 46, 30), (544, 592, 46, 30) })
                for (var i = 0; i < width * 2.4f; i++)      // where the fur shows
                {
                    var (left, top) = (x + dice.Between(-0.5f, 0.5f) * width, y + dice.Between(-0.5f, 0.5f) * height);
                    p.Line(left, top, left + dice.Between(-6, 6), top + dice.Between(10, 20),
                        fur.Color.Lit(dice.Between(-0.25f, 0.22f)), 4);
                }
            p.Line(490, 600, 534, 594, Tone.Shade, 7);
        });
    }

    internal static void Safe(Painter p, SKRect r)
    {
        p.Plate(r, Material.Iron.Of(new(104, 98, 118)), r.Width * 0.06f, r.Width * 0.03f);
        p.Ball(r.MidX, r.MidY, r.Width * 0.4f, Material.Iron.Of(new(64, 60, 78)) with { Gloss = 0.6f });
        using (var rim = Paths.Circle(r.MidX, r.MidY, r.Width * 0.4f))
            p.Raise(rim, r.Width * 0.03f);
        p.Ball(r.MidX, r.MidY, r.Width * 0.09f, Material.Steel.Lit(0.2f));      // worn bright
        p.Hinge(Paths.Rect(r.Left + r.Width * 0.03f, r.MidY - r.Width * 0.1f, r.Width * 0.1f, r.Width * 0.2f), Material.Steel);
    }

    private static void Counter(Scenery s)
    {
        const float z = 130;
        var r = s.Stage.FromPicture(new SKRect(722, 716, 962, 0), z) with { Bottom = s.Stage.Floor };
        s.Add(new Box(r, z, 70, Wood) { OnFront = p => p.Panel(r.Shrink(12), Wood.Lit(0.12f), 6) });
        s.Slab(r, z, 70, Wood.Lit(0.2f), 12);
        s.On(s.Stage.Facing(z - 24), new SKRect(r.Left - 20, r.Top - 170, r.Right + 20, r.Top),
            p => Bag(p, r.MidX, r.Top - 12, 118));
        s.Apart("bag-open",
            () => s.On(s.Stage.Facing(z - 22), new SKRect(r.Left - 20, r.Top - 190, r.Right + 20, r.Top),
                p => Bag(p, r.MidX, r.Top - 12, 118, isOpen: true)));
    }

    /// <summary>Square and violet. Another doctor has one like it.</summary>
    internal static void Bag(Painter p, float x, float foot, float height, bool isOpen = false)
    {
        using var place = p.At(x, foot, 0, height / 120);
        var leather = Material.Leather.Of(new(134, 84, 176));
        if (isOpen)
        {
            p.Form("M-78 -92L78 -92L66 -128L-66 -128Z", leather.Lit(-0.2f), 3, 3);
            p.Fill(Paths.Rect(-76, -98, 152, 16), new(42, 24, 50), 4);
        }
        else
        {
            using var grip = Paths.Parse("M-30 -92C-30 -124 30 -124 30 -92");
            p.Line(grip, leather.Color.Lit(-0.5f), 11);
            p.Line(grip, leather.Color.Lit(0.1f), 6);
        }
        p.Form(Paths.Rect(-82, -92, 164, 92), leather, 10);
        p.Form(Paths.Rect(-82, -92, 164, 20), Brass, 5);
        p.Plate(Paths.Rect(-34, -78, 68, 30), Brass, 4, 2);
        foreach (var side in new[] { -1, 1 })
            p.Ball(side * 18, -63, 6, Brass.Lit(-0.4f));
    }

    /// <summary>Tall, with a frame of bulbs. It stands in the room and shows it once more.</summary>
    private void Mirror(Scenery s)
    {
        const float z = 90;
        var r = s.Stage.FromPicture(new SKRect(974, 470, 1076, 880), z) with { Bottom = s.Stage.Floor - 4 };
        s.On(s.Stage.Facing(z), r.Shrink(-60), p =>
        {
            p.Plate(r, Brass.Lit(isLit ? 0 : -0.4f), 26, 5);
            var glass = r.Shrink(20);
            using var plate = Paths.Box(glass, 12);
            p.Blend(plate, new(0, glass.Top), new(0, glass.Bottom),
                isLit ? [new(188, 142, 176), new(236, 204, 196), new(150, 100, 140)] : [new(48, 34, 66), new(30, 22, 48)]);
            using (p.Inside(plate))
                for (var i = 0; i < 3; i++)
                    p.Put(new Prop(Coats.Of(new[] { new SKColor(112, 84, 128), new(96, 104, 134), new(142, 92, 104) }[i])),
                        glass.Left + 8 + i * 26, glass.Bottom - 40, 190, Footing.Free);
            p.Shining(plate, isLit ? 0.55f : 0.1f);
            foreach (var at in Bulbs(r))
            {
                p.Ball(at.X, at.Y, 9, new(isLit ? new(255, 248, 226) : new(116, 100, 120), Grain.None, Gloss: 0.5f));
                if (!isLit)
                    continue;
                p.Shining(Paths.Circle(at.X, at.Y, 9));
                p.Later(q => q.Glow(at.X, at.Y, 42, Bulb, 0.6f));
            }
        });
    }

    private static IEnumerable<SKPoint> Bulbs(SKRect r)
    {
        for (var y = r.Top + 12; y < r.Bottom - 8; y += 47)
            foreach (var x in new[] { r.Left + 10, r.Right - 10 })
                yield return new(x, y);
        yield return new(r.MidX, r.Top + 10);
    }

    /// <summary>Something stands below a coat.</summary>
    private void UmbrellaStand(Scenery s)
    {
        const float z = 170;
        var r = s.Stage.FromPicture(new SKRect(574, 640, 690, 834), z) with { Bottom = s.Stage.Floor };
        s.On(s.Stage.Facing(z), r.Shrink(-70), p =>
        {
            using (var ground = Paths.Oval(new SKRect(r.Left - 6, r.Bottom - 10, r.Right + 14, r.Bottom + 12)))
                p.SoftFill(ground, Tone.Shade.Fade(0.7f), 8);
            Umbrellas(p, new SKRect(r.Left + 4, r.Top - 30, r.Right - 4, r.Bottom - 20));
            p.Form(Paths.Rect(r.Left, r.Top + r.Height * 0.5f, r.Width, r.Height * 0.5f), Brass.Lit(-0.1f), 6, upright: true);
        });
        Movable(s, "coat-over-the-stand", () => s.On(s.Stage.Facing(z + 3), r.Shrink(-70), p =>
            p.Put(Coats.LeftOver, r.MidX, r.Bottom - 4,
                r.Height + 110, Footing.Hanging)));
    }

    /// <summary>Which handles point up.</summary>
    internal static readonly bool[] HandlesUp = [false, true, false, false, true];

    /// <summary>Five in a row, some of them upside down.</summary>
    private static void Umbrellas(Painter p, SKRect r)
    {
        for (var i = 0; i < HandlesUp.Length; i++)
            Umbrella(p, i, new(r.Left + r.Width * (i + 0.5f) / 5, r.MidY), r.Height / 200);
    }

    internal static readonly SKColor[] Cloth = [new(84, 130, 190), new(206, 72, 76), new(232, 184, 84), new(96, 160, 120), new(170, 104, 176)];

    internal static void Umbrella(Painter p, int number, SKPoint middle, float size) =>
        p.Put(new Prop(MuseumClay.Umbrella(Cloth[number])) { Turn = HandlesUp[number] ? 0 : 180 }, middle.X, middle.Y + size * 100, size * 200, Footing.Free);

    private void DoubleDoor(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Plate(Doors.Shrink(-18, -22), Brass.Lit(-0.1f), 5, 5);
            p.Blend(Doors, new(40, 54, 116), new(120, 142, 204), new(176, 190, 226));
            using var open = Paths.Box(Doors);
            using (p.Inside(open))       // columns, and one of light
            {
                foreach (var x in new[] { 1232f, 1282, 1414, 1464 })
                    p.Form(Paths.Rect(x, 380, 22, 330), MuseumLight.Marble, 4, upright: true);
                p.Form(new SKRect(1200, 366, 1510, 384), MuseumLight.Marble, 3);
                p.SoftFill(Paths.Parse("M1340 340L1372 340L1400 720L1312 720Z"), new SKColor(240, 246, 255).Fade(0.9f), 10);
            }
            p.Shining(open, 0.8f);
            p.Hollow(Doors, 30);
        });
        Movable(s, "double-door", () => s.OnBack(p =>
        {
            foreach (var leaf in new[] { Doors with { Right = Doors.MidX - 1 }, Doors with { Left = Doors.MidX + 1 } })
            {
                p.Form(leaf, Wood.Lit(0.08f), 4, upright: true);
                p.Panel(new SKRect(leaf.Left + 16, leaf.Top + 20, leaf.Right - 16, leaf.Top + 190), Wood.Lit(0.16f),
                    8, upright: true);
                p.Panel(new SKRect(leaf.Left + 16, leaf.Top + 212, leaf.Right - 16, leaf.Bottom - 20), Wood.Lit(0.16f),
                    8, upright: true);
            }
            p.Keyhole(1420, 620, 12);
            p.Handle(Doors.MidX - 40, 600, 46);
        }));
        // A ring of rail hangs before the door. Its hooks stand outside.
        s.On(s.Stage.Facing(Rail), new SKRect(1100, 100, 1620, 300), p =>
        {
            using var ring = Paths.Oval(new SKRect(1214, 186, 1500, 252));
            foreach (var (from, to) in new[] { (1216f, HomeLeft - 14), (1498, HomeRight + 46) })
                p.Line(from, 219, to, 219, Brass.Color, 9);
            foreach (var x in new[] { 1240f, 1474 })
                p.Form(Paths.Rect(x - 8, 96, 16, 112), Brass.Lit(-0.15f), 5, upright: true);
            p.Line(ring, Brass.Color.Lit(-0.5f), 21);
            p.Line(ring, Brass.Color, 15);
            using (p.At(0, -2))
                p.Line(ring, Brass.Color.Lit(0.6f), 2.4f);
        });
        Movable(s, "coats-before-the-door", () => HangingCoats(s, 72, 1246, 58));
        s.Apart("coats-at-home", () =>
        {
            CoatsAtHome(s, HomeLeft, 0);
            CoatsAtHome(s, HomeRight, 2);
        });
    }

    /// <summary>How far before the wall the ring of rail hangs, and where its outer hooks begin.</summary>
    private const float Rail = 60, HomeLeft = 1172, HomeRight = 1534;

    /// <summary>Two beside the door, seen from the side.</summary>
    private static void CoatsAtHome(Scenery s, float x, int first) =>
        s.On(s.Stage.Facing(Rail + 2), new SKRect(1040, 180, 1680, 720), p =>
    {
        for (var i = 0; i < 2; i++)
        {
            p.Line(x + i * 32, 219, x + i * 32, 284, Material.Steel.Color, 5);
            using (p.At(x + i * 32, 0))
            using (p.In(SKMatrix.CreateScale(0.5f, 1)))
                p.Put(new Prop(Coats.Of(Hooks[first + i].Cloth)), 0, 606, 330, Footing.Hanging);
        }
    });

    private static void HangingCoats(Scenery s, float z, float x, float step) =>
        s.On(s.Stage.Facing(z), new SKRect(1120, 200, 1640, 720), p =>
    {
        for (var i = 0; i < Hooks.Length; i++)
        {
            p.Line(x + i * step, 222, x + i * step, 250, Material.Steel.Color, 5);
            p.Put(new Prop(Coats.Of(Hooks[i].Cloth)), x + i * step, 652, 384, Footing.Hanging);
        }
    });

    private static void Reader(Scenery s)
    {
        var r = new SKRect(1610, 484, 1672, 596);
        s.OnBack(p =>
        {
            p.Plate(r, MuseumLight.Enamel, 8, 4);
            p.Fill(Paths.Rect(r.Left + 12, r.Top + 62, r.Width - 24, 9), Tone.Shade, 3);
            Dot(p, r.MidX, r.Top + 30, new(255, 74, 60));
        });
        s.Apart("green-dot", p => Dot(p, r.MidX, r.Top + 30, new(110, 236, 120)));
    }

    internal static void Dot(Painter p, float x, float y, SKColor colour, float radius = 9)
    {
        p.Ball(x, y, radius * 1.35f, Material.Steel);
        p.Ball(x, y, radius, new(colour, Grain.None, Gloss: 0.5f));
        p.Shining(Paths.Circle(x, y, radius), 0.8f);
        p.Later(q => q.Glow(x, y, radius * 4, colour, 0.6f));
    }
}
