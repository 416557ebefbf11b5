using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The coast road at sunrise. Behind it, high on the mountain, somebody gives a sign with a lamp.</summary>
internal sealed class MorningRoad : Room
{
    private const float Shore = 600;

    /// <summary>The highest point of the mountain, and the lamp below it.</summary>
    public static readonly SKPoint Summit = new(372, 176), Signal = new(452, 262);

    private static readonly SKPoint Sun = new(1520, 566);
    private static readonly SKColor Paint = new(168, 50, 42), Gold = new(255, 206, 130), Heath = new(74, 82, 70);
    private static readonly Material Asphalt = new(new(96, 90, 108), Grain.Stone, 1.4f);

    private static readonly MorningRoad View = new();
    public static Painting Ground { get; } = View.Background("morning-road");
    /// <summary>The light on the mountain. It blinks four times.</summary>
    public static Painting MountainLight { get; } = View.Part("mountain-light");
    /// <summary>The old car on its way to the right, Biscuit's head out of the window.</summary>
    public static Painting OldCar { get; } = View.Part("morning-car");
    /// <summary>The garage with its gate open; the car comes out from behind it.</summary>
    public static Painting OpenGarage { get; } = View.Part("morning-garage");

    protected override Stage Stage { get; } =
        new(Left: -900, Ceiling: -600, Right: 2820, Floor: 740) { Eye = new SKPoint(960, 520) };

    protected override Finish Finish { get; } = new(new SKColor(58, 38, 96), Contrast: 0.16f, Bloom: 0.4f, Corners: 0.55f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(150, 136, 172), new(132, 112, 140));
        s.Lamp(1700, 300, 500, new(255, 190, 120), 1, reach: 1100, size: 100);

        s.OnBack(Morning);
        s.On(Stage.FloorPlane, new SKRect(-900, 0, 2820, 1000), Road);
        Wall(s);
        s.On(Stage.Facing(70), new SKRect(-100, 640, 2000, 800), p => p.Grass(new SKRect(-60, 720, 1980, 752), 30, Heath, 260));
        s.Apart("mountain-light", () => s.InAir(p =>
        {
            p.Glow(Signal.X, Signal.Y, 74, new(255, 236, 180), 0.9f);
            p.Glow(Signal.X, Signal.Y, 14, SKColors.White);
        }));
        s.Apart("morning-car", () => s.On(Stage.Facing(300), new SKRect(560, 420, 1560, 800), Car));
        s.Apart("morning-garage", () => Garage(s));
        s.OutOfFocus(4,
            () => s.On(Stage.Facing(700), new SKRect(0, 560, 1960, 900),
                p => p.Grass(new SKRect(300, 760, 1640, 850), 70, Heath.Lit(-0.3f), 80)));
    }

    private static void Morning(Painter p)
    {
        var sky = new SKRect(0, 0, 1920, Shore);
        var dice = p.Dice(sky);
        p.Blend(sky, new(40, 52, 118), new(96, 88, 152), new(176, 126, 150), new(226, 168, 140), new(248, 212, 162));
        p.Stars(new SKRect(0, 0, 1100, 260), 70, dice);
        p.Glow(Sun.X, Sun.Y, 520, new(255, 180, 120), 0.42f);
        p.Clouds(new SKRect(500, 120, 1920, 420), 9, new(232, 176, 164, 80), 460, dice);
        p.Clouds(new SKRect(700, 330, 1920, 500), 7, new(140, 100, 146, 110), 420, dice);
        using (var disc = Paths.Circle(Sun.X, Sun.Y, 52))
            p.Fill(disc, new(255, 246, 214));
        Sea(p, dice);
        Mountains(p);
        using var whole = Paths.Box(new SKRect(0, 0, 1920, 760));
        p.Shining(whole, 0.94f);
    }

    private static void Sea(Painter p, Dice dice)
    {
        var sea = new SKRect(0, Shore, 1920, 760);
        p.Blend(sea, new(246, 176, 130), new(150, 112, 146), new(72, 76, 132));
        for (var i = 0; i < 150; i++)
        {
            var depth = dice.Between(0.02f, 1);
            var (x, half) = (Sun.X + dice.Between(-1, 1) * (70 + depth * 260), dice.Between(8, 34) * (0.4f + depth));
            p.Line(x - half, sea.Top + depth * 140, x + half, sea.Top + depth * 140,
                new SKColor(255, 226, 170).Fade(0.7f - depth * 0.4f), 1.4f + depth * 2);
        }
        p.Ferry(1180, Shore + 12, 70);
    }

    private static void Mountains(Painter p)
    {
        HighMountain(p, [new(74, 70, 132), new(104, 88, 146), new(158, 116, 148)], new(240, 214, 214), new(255, 176, 140));
        using (var near = Paths.Parse("M-20 760L-20 500C80 470 180 500 280 540C420 590 560 600 700 640C760 660 800 700 840 760Z"))
            p.Fill(near, new(58, 54, 100));
        p.Firs(-20, 620, 668, 120, new(44, 42, 86), p.Dice(new SKRect(0, 0, 620, 668)));
        p.Crowns(-40, 760, 770, 110, new(36, 36, 72), p.Dice(new SKRect(0, 0, 760, 770)));
    }

    /// <summary>The one to remember.</summary>
    /// <param name="rock">Its colours from the summit down.</param>
    /// <param name="light">What falls on its ridges.</param>
    public static void HighMountain(Painter p, SKColor[] rock, SKColor snowColor, SKColor light)
    {
        using (var far = Paths.Parse("M-20 620L-20 400C60 360 120 380 180 320C240 260 300 200 372 176"
            + "C420 190 440 250 500 300C560 350 600 380 660 420C740 470 820 520 900 560L980 620Z"))
        {
            p.Blend(far, new SKPoint(0, 170), new SKPoint(0, 620), rock);
            using (p.Inside(far))
                foreach (var (ridge, width) in new[] { ("M372 176C366 240 330 300 340 380C344 440 300 520 310 620", 60f),
                    ("M440 250C430 320 470 380 450 450C440 520 470 560 460 620", 50),
                    ("M180 320C200 380 170 440 190 520C196 560 180 590 184 620", 44) })
                    using (var line = Paths.Parse(ridge))
                    {
                        p.SoftLine(line, new SKColor(44, 44, 100).Fade(0.5f), width, 16);
                        using (p.At(width * 0.6f, 0))
                            p.SoftLine(line, light.Fade(0.26f), width * 0.5f, 12);
                    }
        }
        using (var snow = Paths.Parse("M372 176C346 186 322 204 304 224C322 232 334 214 350 226C366 238 376 220 392 232"
            + "C402 238 412 232 420 224C410 204 396 184 372 176Z"))
            p.SoftFill(snow, snowColor, 2);
    }

    private static void Road(Painter p)
    {
        p.Shape(new SKRect(-900, 0, 2820, 1000), new Material(Heath, Grain.Stone, 1.8f));
        var lane = new SKRect(-900, 120, 2820, 560);
        p.Shape(lane, Asphalt, depth: 0);
        foreach (var z in new[] { lane.Top + 16, lane.Bottom - 20 })
            p.Fill(new SKRect(lane.Left, z, lane.Right, z + 7), new SKColor(226, 214, 190).Fade(0.7f));
        for (var x = lane.Left; x < lane.Right; x += 190)
            p.Fill(Paths.Rect(x, 336, 96, 10), new SKColor(226, 214, 190).Fade(0.8f));
    }

    /// <summary>The low wall between the road and the sea.</summary>
    private static void Wall(Scenery s)
    {
        var wall = new SKRect(-900, 692, 2820, 740);
        s.Add(new Box(wall, 50, 30, Material.Granite.Of(new(132, 118, 128)))
        {
            OnFront = p => p.Blocks(wall, Material.Granite.Of(new(136, 122, 130)), 78, 24, 4, 0.5f, 0.2f, 6),
        });
    }

    private static void Car(Painter p)
    {
        const float scale = 0.72f;
        using (var ground = Paths.Oval(new SKRect(660, 724, 1260, 752)))
            p.SoftFill(ground, Tone.Shade.Fade(0.7f), 9);
        using (p.At(680, 740, 0, scale))
        {
            Cars.Saloon(Paint).Draw(p);
            Passengers(p);
            p.Put(new Prop(Dogs.InTheWind()) { Flip = true }, 352, -142, 92, Footing.Free);
            p.Form("M262 -158L404 -158L404 -150L258 -150Z", new Material(Paint.Lit(0.1f), Grain.None, Gloss: 0.4f), 1);
            p.Later(q =>
            {
                q.Glow(764, -112, 110, new(255, 240, 196), 0.9f);
                using var beam = Paths.Parse("M770 -124L1200 -190L1200 -6L770 -98Z");
                q.SoftFill(beam, new SKColor(255, 232, 170).Fade(0.2f), 16);
            });
        }
    }

    /// <summary>Two heads behind the front window.</summary>
    public static void Passengers(Painter p)
    {
        using var window = Paths.Parse("M420 -220C506 -222 552 -198 588 -154L420 -154Z");
        using (p.Inside(window))
            foreach (var (person, x) in new[] { (Cast.Aldous, 414f), (Cast.Velmira, 476) })
                using (p.At(x, -208, 0, 0.35f))
                    p.Head(person);
        p.Line(window, Material.Steel.Color.Lit(0.5f), 4.5f);
    }

    /// <summary>The garage with its gate rolled up, at the left edge. The car comes out from behind its corner.</summary>
    private static void Garage(Scenery s)
    {
        const float z = 360;
        var house = new SKRect(-400, 300, 330, 740);
        s.Add(new Box(house, z, 320, Material.Brick)
        {
            OnFront = p =>
            {
                p.Blocks(house, Material.Brick, 62, 26, 4);
                var window = new SKRect(120, 440, 250, 560);
                p.Plate(window.Shrink(-12), Material.Painted, 3, 3);
                p.Blend(window, new(255, 230, 160), new(255, 190, 100));
                using var glass = Paths.Box(window);
                p.Shining(glass);
                p.Shape(Paths.Rect(window.MidX - 4, window.Top, 8, window.Height), Material.Painted, upright: true);
                p.Shape(Paths.Rect(window.Left, window.MidY - 4, window.Width, 8), Material.Painted);
                p.Later(q => q.Glow(window.MidX, window.MidY, 170, Gold, 0.4f));
            },
            OnSide = p =>
            {
                var gate = new SKRect(z - 290, 430, z - 30, 740);
                p.Blocks(new SKRect(z - 320, 300, z, 740), Material.Brick.Lit(-0.1f), 62, 26, 4);
                p.Blend(gate, new(255, 214, 140), new(196, 130, 84));
                using var mouth = Paths.Box(gate);
                p.Shining(mouth, 0.8f);
                p.Hollow(gate, 20);
                p.Shape(new SKRect(gate.Left - 8, gate.Top - 10, gate.Right + 8, gate.Top + 18), Material.Steel);
            },
        });
        s.On(s.Stage.Facing(z + 20), new SKRect(-440, 180, 400, 330), p =>
        {
            using var roof = Paths.Polygon(new(-440, 312), new(-440, 200), new(290, 200), new(368, 312));
            using (p.Inside(roof))
                p.Blocks(roof.Bounds, Material.Granite.Of(new(86, 80, 116)), 48, 28, 3, 0.5f, 0.2f, 7);
            p.Raise(roof, 4);
        });
    }
}
