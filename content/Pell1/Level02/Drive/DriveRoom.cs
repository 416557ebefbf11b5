using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>Half past five in the morning: Oriska's villa like a small ship, the old car before it, and steps in the dew down to
/// the sea.</summary>
/// <param name="isArriving">The car is just coming, and nobody has touched anything yet.</param>
/// <param name="isLongAgo">The summer in which the doctor moved in. She was there, and her coat hung on its hook.</param>
internal sealed class DriveRoom(bool isArriving = false, bool isLongAgo = false) : Room
{
    private const float Horizon = 250, Foot = 660;

    private static readonly SKRect Wall = new(196, 236, 1310, Foot), Gate = Villa.Gate;
    private static readonly SKPoint Sun = new(1560, 206);
    private static readonly SKColor Lawn = new(108, 146, 104), Leaf = new(92, 140, 88);
    private static readonly Material Slabs = Material.Sandstone.Of(new(206, 186, 178));

    private static readonly DriveRoom View = new(), Arriving = new(isArriving: true);
    public static Painting Ground { get; } = View.Background("drive");
    public static Painting Arrival { get; } = Arriving.Background("arrival");
    public static Painting ArrivingCar { get; } = Arriving.Part("arriving-car");
    public static Painting GarageGate { get; } = View.Part("garage-gate");
    public static Painting Pump { get; } = View.Part("drive-pump");
    public static Painting Secateurs { get; } = View.Part("drive-secateurs");
    public static Painting Biscuit { get; } = View.Part("drive-biscuit");
    public static Painting Asleep { get; } = View.Part("drive-sleeper");
    public static Painting Honey { get; } = View.Part("drive-honey");
    public static Painting CoatHook { get; } = View.Part("coat-hook");
    public static Painting Bicycle { get; } = View.Part("drive-bicycle");
    public static ThenAndNow ThenAndNow { get; } = new("drive", new(166, 40), 1248,
        [new DriveRoom(isLongAgo: true).Background("drive-long-ago")], [Ground, CoatHook, GarageGate, Bicycle, Asleep, Biscuit]);

    protected override Stage Stage { get; } =
        new(Left: -900, Ceiling: -700, Right: 2820, Floor: Foot) { Eye = new SKPoint(960, Horizon) };

    protected override Finish Finish { get; } =
        new(new SKColor(52, 34, 86), Contrast: 0.3f, Bloom: 0.36f, Corners: 0.4f, Grain: 2.4f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(146, 146, 196), new(132, 126, 172));
        s.Lamp(1900, 60, 620, new(255, 200, 148), 1.35f, reach: 1200, size: 90);

        s.OnBack(Morning);
        s.On(Stage.FloorPlane, new SKRect(-900, 0, 2820, 900), Garden);
        Hedge(s);
        Meadow(s);
        House(s);
        if (isLongAgo)
            FirstRose(s);
        else
            Roses(s);
        Garage(s);
        if (isLongAgo)
            DoctorIsIn(s);
        Bees(s);
        Loose(s, "drive-bicycle",
            () => s.Stand(new Prop(Bicycles.Basket(SurgeryMaterials.MintEnamel.Color.Lit(-0.1f), isFlat: true)), 1166, 100, 142));
        if (isLongAgo)
            ChairForTheNight(s);
        else
            NightBell(s);
        if (isArriving)
        {
            s.OnBack(p => p.PutAt(Critter.GreyCat.SittingAnd(24).Seen(-20, 4), 1046, 218, 1.7f, Footing.Free));        // sees everything from the roof
            CarArrives(s);
        }
        else
            GrandfathersCar(s);
        s.OutOfFocus(1.6f, () => s.StandIn(new SKRect(1226, 860, 1536, 1190), MeadowThings.Tub, 12));
        s.Apart("drive-pump", () => s.Stand(Items.Pump, 984, 380, 70));
        s.Apart("drive-secateurs", () => s.Lay(Items.Secateurs, 1160, 430, 40));
        s.Motes(new SKRect(1100, 260, 1900, 800), 50, new(255, 214, 160));
    }

    /// <summary>What the player will take or move stands in its place while he arrives.</summary>
    private void Loose(Scenery s, string name, Action furnish)
    {
        if (isArriving || isLongAgo)
            furnish();
        else
            s.Apart(name, furnish);
    }

    private static void Morning(Painter p)
    {
        var sky = new SKRect(0, 0, 1920, Horizon);
        var dice = p.Dice(sky);
        p.Blend(sky with { Bottom = Horizon + 2 }, new(140, 152, 204), new(212, 176, 204),
            new(250, 194, 186), new(255, 218, 182));
        p.Glow(Sun.X, Sun.Y, 420, new(255, 190, 130), 0.3f);
        p.Clouds(new SKRect(900, 40, 1920, 190), 9, new(255, 206, 196, 110), 360, dice);
        p.Clouds(new SKRect(0, 50, 900, 200), 5, new(190, 146, 186, 90), 380, dice);
        using (var disc = Paths.Circle(Sun.X, Sun.Y, 42))
            p.Fill(disc, new(255, 248, 220));
        var sea = new SKRect(0, Horizon, 1920, Foot);
        p.Blend(sea, new(226, 180, 176), new(156, 150, 190), new(112, 138, 176));
        for (var i = 0; i < 150; i++)
        {
            var depth = dice.Between(0.01f, 0.5f);
            var (x, half) = (Sun.X + dice.Between(-1, 1) * (50 + depth * 330), dice.Between(6, 26) * (0.4f + depth * 2));
            p.Line(x - half, sea.Top + depth * 400, x + half, sea.Top + depth * 400,
                new SKColor(255, 238, 196).Fade(0.85f - depth), 1.4f + depth * 4);
        }
        p.Lighthouse(new(1840, Horizon + 4), 1.3f);
        using var whole = Paths.Box(new SKRect(0, 0, 1920, Foot));
        p.Shining(whole, 0.92f);
    }

    /// <summary>Lawn under dew, and the paved drive.</summary>
    private static void Garden(Painter p)
    {
        var lawn = new SKRect(-900, 0, 2820, 900);
        p.Shape(lawn, new Material(Lawn, Grain.Stone, 1.8f, 0.7f), depth: 0);
        var dew = p.Dice(lawn);
        for (var i = 0; i < 900; i++)
            using (var drop =
                Paths.Oval(SKRect.Create(dew.Between(1280, 2300), dew.Between(0, 700), dew.Between(2, 7), dew.Between(2, 5))))
                p.Fill(drop, new SKColor(236, 244, 238).Fade(dew.Between(0.15f, 0.5f)));
        var drive = new SKRect(250, 0, 1286, 900);
        p.Shadow(drive, 6);
        p.Blocks(drive, Slabs, 148, 96, 6, 0.5f, 0.1f, 10);
        // long shadows of the low sun
        foreach (var (x, z, length, width) in new[] { (1500f, 120f, 700f, 60f), (1640, 170, 620, 50), (1130, 90, 420, 34) })
            using (var shade = Paths.Polygon(new(x, z - width / 2), new(x - length, z + length * 0.34f - width * 0.2f),
                new(x - length, z + length * 0.34f + width), new(x, z + width / 2)))
                p.SoftFill(shade, new SKColor(70, 50, 100).Fade(0.3f), 9);
        Puddle(p);
        var petals = p.Dice(new SKRect(0, 0, 900, 500));
        for (var i = 0; i < 46; i++)        // the wind has been at the roses
            using (p.At(petals.Between(300, 1180), petals.Between(40, 760), petals.Between(0, 360), petals.Between(0.7f, 1.3f)))
                p.Form("M-9 0C-6 -7 6 -8 10 0C6 6 -6 7 -9 0Z", new(new SKColor(240, 130, 146).Lit(petals.Between(-0.1f, 0.2f)), Grain.None), 1, 2);
    }

    /// <summary>It rained in the night. The morning lies in the hollow of the drive.</summary>
    private static void Puddle(Painter p)
    {
        var place = new SKRect(740, 540, 1130, 680);
        using var water = Paths.Puddle(place, p.Dice(place));
        p.SoftFill(water, new SKColor(74, 48, 92).Fade(0.5f), 12);
        p.Blend(water, new SKPoint(0, place.Top), new SKPoint(0, place.Bottom), new(255, 206, 170), new(236, 164, 180), new(140, 126, 186));
        using (p.Inside(water))
        {
            var dice = p.Dice(water.Bounds);
            for (var i = 0; i < 26; i++)
            {
                var (x, z, half) = (dice.Between(980, 1080), dice.Between(place.Top, place.Bottom), dice.Between(8, 40));
                p.Line(x - half, z, x + half, z, new SKColor(255, 246, 214).Fade(dice.Between(0.3f, 0.9f)), 3);
            }
        }
        p.Line(water, new SKColor(255, 226, 214).Fade(0.6f), 2.4f);
        p.Shining(water, 0.85f);
    }

    /// <summary>Somebody has walked down to the sea, in shoes with heels.</summary>
    private static void Steps(Painter p)
    {
        const int steps = 12;
        for (var i = 0; i < steps; i++)
        {
            var t = i / (steps - 1f);
            var (x, z, side) = (1350 + t * 510 + MathF.Sin(t * 5) * 26, 330 - t * 284 + MathF.Sin(t * 4) * 20, i % 2 == 0 ? -17 : 17);
            using var place = p.At(x, z + side, -28, 1.3f);
            using var shoe = Paths.Parse("M-3 -5C4 -9 12 -8 17 -4C20 -1 20 3 16 6C10 9 2 8 -3 5C-5 2 -5 -2 -3 -5Z"
                + "M-17 -4C-14 -6 -10 -6 -8 -4C-7 -2 -7 2 -8 4C-10 6 -14 6 -17 4C-19 2 -19 -2 -17 -4Z");
            p.SoftLine(shoe, new SKColor(190, 214, 190).Fade(0.34f), 3, 1.6f);
            p.SoftFill(shoe, new SKColor(36, 66, 52).Fade(0.86f), 1);
        }
    }

    private static void Hedge(Scenery s)
    {
        s.OnBack(p =>
        {
            foreach (var x in new[] { 54f, 130, 1356 })
                using (var cypress =
                    Paths.Parse("M0 -100C12 -60 15 -20 9 0L-9 0C-15 -20 -12 -60 0 -100Z", x, 640, 3.2f, x > 1000 ? 2.6f : 4.6f))
                    p.Foliage(cypress, Leaf.Lit(-0.24f), 11);
            using (var dune = Paths.Parse("M1700 676L1700 640C1760 636 1800 622 1850 626C1890 629 1930 638 1960 640L1960 676Z"))
                p.Shape(dune, new Material(new(226, 198, 160), Grain.None));
            p.Grass(new SKRect(1790, 622, 1892, 640), 34, new(170, 168, 112), 30);
            foreach (var (left, right) in new[] { (-60f, 200f), (1300, 1784), (1896, 2000) })
                using (var hedge = Paths.Box(new SKRect(left, 474, right, 668), 34))
                    p.Foliage(hedge, Leaf, 12, new SKColor(250, 196, 196));
            p.Form(new SKRect(1776, 520, 1794, 664), SurgeryMaterials.Cream, 2, upright: true);
            p.Form(new SKRect(1886, 520, 1904, 664), SurgeryMaterials.Cream, 2, upright: true);
        });
    }

    /// <summary>The lawn beside the drive, to its edge: tufts, daisies, and stones to walk on.</summary>
    private static void Meadow(Scenery s)
    {
        Grass(s);
        s.On(s.Stage.FloorPlane, new SKRect(1290, 0, 2000, 420), Steps);
        foreach (var (x, z, size) in new[] { (1420f, 560f, 1f), (1500, 470, 0.9f), (1600, 500, 1.1f), (1560, 380, 0.8f), (1700, 330, 1), (1390, 420, 0.8f),
            (1800, 250, 0.9f), (1450, 640, 1.2f), (1350, 200, 0.8f) })
            s.PutIn(MeadowThings.Daisies((int)x), x, Foot, z, 2.6f * size);
    }

    private static void Grass(Scenery s)
    {
        const int rows = 16;
        for (var i = 0; i < rows; i++)
        {
            var near = i / (float)rows;
            var (y, left) = (676 + near * near * 400, 1306 + near * near * 310);
            s.OnBack(p => p.Grass(new SKRect(left, y, 1920, y + 8 + near * 50), 9 + near * 34, Lawn.Lit(0.04f + near * 0.1f), 34 + (int)(near * 20)));
        }
    }

    private static void House(Scenery s)
    {
        s.Blocks(Wall, 0, 200);
        s.OnBack(GarageInside);
        s.PutIn(Villa.Front, Villa.Middle, Foot, 0, Villa.Unit);
    }

    /// <summary>As tidy as a kitchen.</summary>
    private static void GarageInside(Painter p)
    {
        using var mouth = Paths.Box(Gate.Shrink(-6));
        using var inside = p.Inside(mouth);
        var floor = Foot - 62;
        p.Blocks(new SKRect(Gate.Left, Gate.Top, Gate.Right, floor), SurgeryMaterials.Mint.Lit(-0.1f), 34, 34, 2, 0,
            0.06f, 2);
        var bench = new SKRect(Gate.Left + 26, floor - 80, Gate.Left + 160, floor);
        p.Form(bench, SurgeryMaterials.MintEnamel, 3);
        p.Form(new SKRect(bench.Left - 6, bench.Top - 8, bench.Right + 6, bench.Top), SurgeryMaterials.CreamEnamel, 2);
        for (var i = 0; i < 4; i++)
            p.Drawer(Paths.Rect(bench.Left + 8 + i % 2 * 61, bench.Top + 8 + i / 2 * 36, 57, 32), SurgeryMaterials.CreamEnamel);
        p.FloorGround(new SKRect(Gate.Left, floor, Gate.Right, Foot), 80,
            (q, r) => q.Blocks(r, SurgeryMaterials.Cream, 60, 40, 2, 0, 0.05f), 1.1f);
        p.PutAt(TyreRackThings.Rack.Seen(0, 3), Gate.Right - 76, floor + 12, 0.98f);
        p.Put(OriskasCar.Whole.Seen(-78, 6), Gate.MidX, Foot - 12, 176);
        p.Hollow(Gate, 36);
    }

    /// <summary>The hook for the doctor's coat, and the gate.</summary>
    private void Garage(Scenery s)
    {
        Loose(s, "coat-hook", () => s.OnBack(p =>
        {
            p.Form(new SKRect(715, 484, 731, 500), SurgeryMaterials.Chrome, 3);
            using var hook = Paths.Parse("M0 0L0 22C0 36 -18 36 -17 22", 723, 496);
            p.Line(hook, Tone.Shade.Fade(0.5f), 7);
            p.Line(hook, SurgeryMaterials.Chrome.Color, 4.5f);
        }));
        Loose(s, "garage-gate", () =>
        {
            using var mouth = Paths.Box(Gate.Shrink(-1));
            s.Through(s.Stage.BackWall, mouth, () => s.PutIn(Villa.Shutter, Gate.MidX, Foot, 14, Villa.Unit));
        });
    }

    /// <summary>Oriska herself, her coat on its hook, and a dog that still fits into a basket.</summary>
    private static void DoctorIsIn(Scenery s)
    {
        s.PutIn(Finds.Coat, 723, 604, 4, 2.4f, hangs: true);
        s.On(s.Stage.FloorPlane, new SKRect(780, 0, 1000, 110), p => p.SoftFill(Paths.Oval(new SKRect(820, 36, 936, 84)), Tone.Shade.Fade(0.6f), 8));
        s.PutIn(Puppets.Oriska.In(Pose.Standing with { RightHand = new(34, -150, 10), Face = Feeling.Glad }), 900, Foot, 60, 1.4f);
        s.PutIn(Dog.Biscuit.Sitting, 1090, 560, 94, 1.2f, -20);
    }

    /// <summary>Before there was a night bell, patients sat down and rang.</summary>
    private static void ChairForTheNight(Scenery s)
    {
        const float x = 1290, z = 180, size = 1.5f;
        s.Furnish(Furniture.KitchenChair, x, z, -20, size);
        s.PutIn(Finds.Bell, x, Foot - 48 * size, z, 2.4f);
    }

    private static void Trellis(Painter p)
    {
        for (var i = 0; i < 4; i++)
            p.Form(Paths.Rect(219 + i * 52, 300, 11, 368), Slat, 2, upright: true);
        foreach (var y in new[] { 344f, 436, 528 })
            p.Form(Paths.Rect(210, y - 5, 188, 10), Slat, 2);
    }

    private static readonly Material Slat = SurgeryMaterials.CreamEnamel.Lit(-0.08f) with { Grain = Grain.Wood, Strength = 0.6f };

    /// <summary>The trellis was far too large, they said.</summary>
    private static void FirstRose(Scenery s) => s.OnBack(p =>
    {
        Trellis(p);
        p.Strand("M306 668C300 640 312 620 304 590", Leaf.Lit(-0.2f), 5);
        foreach (var (y, turn) in new[] { (640f, 30f), (622, 150) })
            p.Leaf(306, y, 24, turn, Leaf);
        p.Rose(304, 580, 17, new(236, 108, 128));
    });

    /// <summary>Roses on cane and wire, at the left end of the house.</summary>
    private static void Roses(Scenery s) => s.OnBack(p =>
    {
        Trellis(p);
        using (var lower = Paths.Parse("M200 668C196 560 214 470 236 420C262 440 262 520 290 560C318 500 330 420 362 380"
            + "C398 430 410 560 404 668Z"))
            p.Foliage(lower, Leaf, 13, new SKColor(236, 112, 130), 0.8f);
        using (var upper = Paths.Parse("M214 330C236 290 300 300 330 286C372 276 410 300 402 336C372 352 340 336 318 356"
            + "C282 380 236 366 214 330Z"))
            p.Foliage(upper, Leaf.Lit(0.05f), 12, new SKColor(240, 130, 142), 0.9f);
        foreach (var (x, y, size) in new[] { (246f, 318f, 12f), (300, 334, 14), (364, 312, 13), (226, 470, 13), (344, 440, 14),
            (388, 500, 12), (256, 546, 14), (330, 566, 12) })
            p.Rose(x, y, size, new(236, 108, 128));
    });

    private void Bees(Scenery s)
    {
        s.Stand(new Prop(Hives.Tower(SurgeryMaterials.Mint)), 1462, 70, 170);
        s.Stand(new Prop(Hives.Tower(SurgeryMaterials.Pink, 4)), 1568, 84, 212);
        s.Stand(new Prop(Hives.Tower(SurgeryMaterials.Cream)), 1676, 70, 170);
        foreach (var (x, turn) in new[] { (-46f, 30f), (-34, -50), (-24, 70), (25, -20), (35, 40), (46, -70) })
            s.PutIn(Finds.Bee, 1568 + x, Foot - 211, 84, 0.7f, turn);         // full of honey, and asleep
        Loose(s, "drive-honey", () => s.Stand(Items.Honey, 1568, 84, 42, on: Foot - 208));
    }

    /// <summary>A pillar for patients who come at night: window, slot and button, and a lid below.</summary>
    private static void NightBell(Scenery s)
    {
        const float x = 1306, z = 210;
        s.Furnish(Level02.NightBell.InRoom, x, z, centimetre: 1.7f);
    }

    private void GrandfathersCar(Scenery s)
    {
        const float x = 672, z = 640, centimetre = 2.85f;
        s.ShadeBelowCar(x, z - 56, 4, centimetre);
        s.Blocks(new SKRect(x - 160, Foot - 190, x + 160, Foot), z, 90);
        Put(ParkedCar.Car.Without(0, 1), Footing.Standing);
        Loose(s, "drive-sleeper", () => Put(ParkedCar.Car.Only(0), Footing.Free));
        if (!isLongAgo)
            s.Apart("drive-biscuit", () => Put(ParkedCar.Car.Only(1), Footing.Free));

        void Put(Sculpture seen, Footing footing) => s.On(s.Stage.Facing(z), new SKRect(x - 300, Foot - 330, x + 300, Foot + 50),
            p => p.PutAt(seen, x, Foot, centimetre, footing));
    }

    /// <summary>It stops before the gate: Velmira at the wheel, Grandfather beside her, and the dog in the wind.</summary>
    private static void CarArrives(Scenery s) => s.Apart("arriving-car", () =>
        s.On(s.Stage.Facing(300), new SKRect(380, Foot - 420, 1300, Foot + 60), p =>
        {
            p.Put(Machines.RedCarOnTheRoad.Seen(-16, 9).Mirrored(), 880, Foot, 300);
            p.Later(q => q.Glow(660, Foot - 96, 90, new(255, 240, 196), 0.7f));
        }));
}
