using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level19.WorkshopClay;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>Where the collars are made that open doors. A hundred of them ride under the ceiling, like shirts at a cleaner's; below them a machine sleeps with its mouth open.</summary>
internal sealed class CollarWorkshop : Room
{
    private const float RailY = 198, DoorX = 1592, DoorRadius = 176, BenchX = 452, CornerX = 800, MachineX = 1120, MachineZ = 300, MachineSize = 2.75f;

    /// <summary>How high the round door stands open, in a cat.</summary>
    private static readonly float[] Lifts = [0, 40, 84, 120];

    private static readonly SKRect PortraitPlace = new(396, 231, 609, 496);

    private static readonly CollarWorkshop View = new();
    public static Painting Ground { get; } = View.Background("collar-workshop");
    public static Painting Collars { get; } = View.Part("a-hundred-collars");
    public static Painting LastCollar { get; } = View.Part("last-collar-on-the-rail");
    public static Painting GreenEye { get; } = View.Part("green-eye-on-the-rail");
    public static Painting GearsShut { get; } = View.Part("gearbox-with-its-lid");
    public static Painting DrillOpen { get; } = View.Part("drill-cabinet-open");
    public static Painting Shutter { get; } = View.Part("shutter-of-the-casting-corner");
    public static Painting CageHigh { get; } = View.Part("birdcage-under-the-ceiling");
    public static Painting CageLow { get; } = View.Part("birdcage-pulled-down");
    public static Painting CageOpen { get; } = View.Part("birdcage-open");

    /// <summary>The machine has eaten, and wears its hat.</summary>
    public static Painting Awake { get; } = View.Part("machine-is-awake");
    public static Painting Hat { get; } = View.Part("hat-of-the-machine");
    public static Painting Punches { get; } = View.Part("punches-on-the-bench");
    public static Painting[] Door { get; } = [.. Lifts.Select((_, i) => View.Part($"round-door-{i}"))];

    /// <summary>Matron, on her way through.</summary>
    public static Painting[] CatWalks { get; } = [View.Part("matron-walks-0"), View.Part("matron-walks-1")];
    public static Painting CatGoes { get; } = View.Part("matron-before-the-round-door");

    /// <summary>Where things are to be touched. Their shadows reach farther.</summary>
    public static readonly SKRectI
        Cage = SKRectI.Create(246, 166, 130, 250), Portrait = SKRectI.Create(392, 226, 220, 286), Plate = SKRectI.Create(488, 514, 118, 42), Cabinet = SKRectI.Create(1232, 300, 138, 130),
        Eye = SKRectI.Create(1000, 172, 90, 96), Gearbox = SKRectI.Create(1184, 166, 118, 80), RailEnd = SKRectI.Create(1450, 160, 140, 154), Rings = SKRectI.Create(172, 556, 322, 250),
        Tin = SKRectI.Create(646, 430, 94, 94), Tags = SKRectI.Create(741, 446, 100, 78), Jars = SKRectI.Create(843, 426, 98, 98), Casting = SKRectI.Create(660, 546, 206, 110),
        Machine = SKRectI.Create(976, 455, 410, 200), Drawer = SKRectI.Create(986, 748, 374, 80), RoundDoor = SKRectI.Create(1400, 350, 400, 406);

    public static void Behind(Painter p, float x, float y, float nearer = 2.4f) => p.BlurredAround(Ground, x, y, nearer);

    protected override Stage Stage { get; } = new(Left: 300, Ceiling: 24, Right: 1790, Floor: 738) { Eye = new SKPoint(960, 430) };

    protected override Finish Finish { get; } = new(new SKColor(56, 30, 92), Contrast: 0.22f, Bloom: 0.55f, Corners: 0.46f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(128, 112, 158), new(116, 98, 140));
        s.Lamp(1000, 330, 640, new(255, 210, 140), 1.8f, reach: 620, size: 60);
        s.Lamp(552, 240, 90, new(255, 210, 130), 1, reach: 260, size: 30);
        s.Lamp(700, 480, 900, new(255, 186, 124), 0.9f, reach: 380, size: 60);        // on the hides
        s.Lamp(1640, 520, 130, new(116, 176, 226), 0.9f, reach: 380, size: 120);

        s.Floor((p, r) =>
        {
            p.Planks(r, Bench.Lit(-0.16f), 110);
            p.Rug(new SKPoint(1020, r.MidY + 60));
            p.Later(q => q.Glow(1020, r.MidY + 40, 330, new(255, 186, 110), 0.34f));
        });
        s.Ceiling((p, r) => p.Planks(r, Night, 120));
        s.Walls((p, r) =>
        {
            p.Shape(r, Wall, depth: 0.5f);
            p.Planks(new SKRect(r.Left, 566, r.Right, r.Bottom), Night.Lit(0.06f), 62, upright: true, length: 400);
            p.Fill(new SKRect(r.Left, 556, r.Right, 568), new SKColor(176, 130, 74), 3);
        });
        WayOut(s);
        RoundDoorInTheWall(s);
        s.OnBack(p => PortraitOfSela.Draw(p, PortraitPlace, 15));
        s.PutIn(PortraitOfSela.Lamp, PortraitPlace.MidX, PortraitPlace.Top - 14, 10, 2, hangs: true);
        s.PutIn(PortraitOfSela.Ledge, PortraitPlace.MidX, PortraitPlace.Bottom + 18, 10, 2.2f, hangs: true);
        s.PutIn(NamePlateView.Half, 534, 548, 4, 2.4f, hangs: true);
        s.PutIn(DrillCabinet.Shut, 1296, 430, 12, 2.2f, hangs: true);
        s.Apart("drill-cabinet-open", () => s.PutIn(DrillCabinet.OpenInTheRoom, 1296, 430, 12, 2.2f, hangs: true));

        s.Furnish(CastingClay.Corner, CornerX, 60, 0, 2.5f);
        s.Apart("punches-on-the-bench", () => s.PutIn(WorkshopFinds.Punches, CornerX + 106, s.Stage.Floor - 40.6f * 2.5f, 84, 2.9f, -10));
        s.Apart("shutter-of-the-casting-corner", () => s.PutIn(CastingClay.Shutter, CornerX, s.Stage.Floor, 60, 2.5f));

        s.Furnish(RingBench.InTheRoom, BenchX, 270, 10, 2.3f);
        s.Furnish(Stool, 634, 430, 0, 2.3f);
        s.Furnish(MachineClay.Whole, MachineX, MachineZ, 0, MachineSize);
        var top = s.Stage.Floor - 43 * MachineSize;
        s.Apart("machine-is-awake", () => s.PutIn(MachineClay.Eyes(1), MachineX, top, MachineZ, MachineSize));
        s.Apart("hat-of-the-machine", () => s.PutIn(WashroomFinds.SolderMachine, MachineX + MachineClay.Nest.X * MachineSize, top + (MachineClay.Nest.Y - 1) * MachineSize, MachineZ, MachineSize));
        s.PutIn(WorkLamp, MachineX - 76, s.Stage.Floor - 101 * MachineSize, MachineZ - 14, MachineSize, -12);

        s.PutIn(Rail, 930, RailY, 130, 2.2f, hangs: true);
        s.Apart("a-hundred-collars", () => s.PutIn(OnTheRail, 930, RailY, 130, 2.2f, hangs: true));
        var end = OnRail(1);
        s.Apart("last-collar-on-the-rail", () => s.PutIn(GuestsCollar, 930 + end.X * 2.2f, RailY + end.Y * 2.2f + 12, 130 + end.Z * 2.2f, 3.8f, 40, hangs: true));
        var (eye, gears) = (OnRail(0.595f), OnRail(0.74f));
        s.PutIn(RedEye.Eye(RedEye.Waits), 930 + eye.X * 2.2f, RailY + eye.Y * 2.2f, 140 + eye.Z * 2.2f, 2.2f, hangs: true);
        s.Apart("green-eye-on-the-rail", () => s.PutIn(RedEye.Eye(RedEye.Runs), 930 + eye.X * 2.2f, RailY + eye.Y * 2.2f, 140 + eye.Z * 2.2f, 2.2f, hangs: true));
        s.PutIn(GearboxView.OpenOnTheRail, 930 + gears.X * 2.2f, RailY + gears.Y * 2.2f, 140 + gears.Z * 2.2f, 2.2f, hangs: true);
        s.Apart("gearbox-with-its-lid", () => s.PutIn(GearboxView.Shut, 930 + gears.X * 2.2f, RailY + gears.Y * 2.2f, 140 + gears.Z * 2.2f, 2.2f, hangs: true));
        foreach (var (name, chain, isOpen) in new[] { ("birdcage-under-the-ceiling", 24f, false), ("birdcage-pulled-down", 60, false), ("birdcage-open", 60, true) })
            s.Apart(name, () => s.PutIn(Birdcage.Hanging(chain, isOpen), 420, 150, 260, 2.7f, hangs: true));
        for (var step = 0; step < 2; step++)
            s.Apart($"matron-walks-{step}", () => s.PutIn(Matron.Walking(step), DoorX - 40, s.Stage.Floor, 120, 2.7f, 78));
        s.Apart("matron-before-the-round-door", () => s.PutIn(Matron.Sitting(), DoorX, s.Stage.Floor, 110, 2.7f, 180));
        s.Scraps();
        s.Furnish(Finds.TapeMeasure, 900, 520, 24, 6);
        s.Furnish(Reel, 560, 800, 20, 1.9f);
        s.Motes(new SKRect(340, 120, 1700, 900), 40, new(255, 220, 160));
    }

    /// <summary>Thread for a machine of this size.</summary>
    private static Sculpture Reel { get; } = new(c =>
    {
        using var large = c.At(0, 0, 0, scale: 9.4f);
        c.Put(Finds.Thread);
    });

    /// <summary>What falls off when straps are cut.</summary>
    internal static Sculpture Scrap(int number) => new(c =>
    {
        for (var i = 0; i < 5; i++)
            using (c.At(i * 13 % 21 - 10, -0.4f, i * 7 % 13 - 6, i * 50, -90))
                c.Cut((i + number) % 3 == 0 ? Felt : (i + number) % 3 == 1 ? Leather.Lit(0.1f) : DarkLeather.Lit(0.12f), i % 2 == 0 ? "M-4 -1L3 -2L4 1L-3 2Z" : "M0 -3C3 -3 3 3 0 3C-3 3 -3 -3 0 -3Z", 0.6f, 0.2f);
    });

    /// <summary>The washroom: mint tiles, and steam.</summary>
    private static void WayOut(Scenery s) => s.LeftWall((p, _) =>
    {
        var r = new SKRect(40, 260, 250, 738);
        p.Plate(r.Shrink(-18), Material.Steel.Of(new(140, 132, 164)), 8, 5);
        using var opening = Paths.Box(r, 4);
        p.Blend(opening, new(0, r.Top), new(0, r.Bottom), new(156, 214, 190), new(196, 232, 214), new(120, 172, 156));
        using (p.Inside(opening))
            for (var i = 0; i < 14; i++)
                p.Line(r.Left, r.Top + i * 36, r.Right, r.Top + i * 36, new SKColor(96, 150, 136).Fade(0.4f), 2);
        p.Shining(opening, 0.5f);
        p.Later(q => q.Glow(r.MidX, r.MidY, 200, new(170, 236, 206), 0.14f));
    });

    /// <summary>No keyhole, no handle. It goes up, exactly as far as somebody is high.</summary>
    private static void RoundDoorInTheWall(Scenery s)
    {
        var middle = new SKPoint(DoorX, s.Stage.Floor - DoorRadius - 10);
        var hole = Paths.Circle(middle.X, middle.Y, DoorRadius);
        s.OnBack(p =>
        {
            using (p.Inside(hole))
                Tunnel(p, middle);
            p.Hollow(hole, 26);
        });
        s.PutIn(TunnelDoor.Frame, DoorX, s.Stage.Floor, 10, 2.2f);
        foreach (var (i, lift) in Lifts.Index())
            s.Apart($"round-door-{i}", () => s.Through(s.Stage.BackWall, hole, () => s.PutIn(TunnelDoor.Leaf, DoorX, middle.Y + DoorRadius - lift, -2, 2.2f, hangs: true)));
    }

    /// <summary>A brick arch, rails, and the first grey light at its end.</summary>
    private static void Tunnel(Painter p, SKPoint middle)
    {
        p.Fill(Paths.Circle(middle.X, middle.Y, DoorRadius + 4), new SKColor(40, 44, 78));
        for (var ring = 0; ring < 5; ring++)
            for (var i = 0; i < 22; i++)
            {
                var (size, at) = (MathF.Pow(0.7f, ring), (i + ring % 2 * 0.5f) * MathF.Tau / 22);
                var (sin, cos) = MathF.SinCos(at);
                using (p.At(middle.X + 8 * (1 - size) + sin * DoorRadius * size * 0.86f, middle.Y + 60 * (1 - size) + cos * DoorRadius * size * 0.86f, -at * 180 / MathF.PI, size))
                    p.Fill(Paths.Rect(-22, -24, 44, 48), new SKColor((byte)(96 + i * 7 % 5 * 5), (byte)(72 + i * 7 % 5 * 4), 98).Lit(ring * 0.1f), 5);
            }
        using (var morning = Paths.Circle(middle.X + 8, middle.Y + 50, 34))
            p.SoftFill(morning, new SKColor(176, 206, 226), 5);
        foreach (var side in AnimalParts.Sides)
            p.Line(middle.X + side * 70, middle.Y + DoorRadius, middle.X + 8 + side * 9, middle.Y + 76, new(196, 190, 204), 6);
        p.Later(q => q.Glow(middle.X + 10, middle.Y + 66, 90, new(170, 210, 240), 0.3f));
    }
}

internal static class WorkshopFloor
{
    /// <summary>Round, of felt, where feet are that work a treadle.</summary>
    public static void Rug(this Painter p, SKPoint middle)
    {
        foreach (var (radius, colour) in new[] { (290f, new SKColor(104, 62, 116)), (262, new(148, 92, 134)), (214, new(104, 62, 116)), (196, new(172, 118, 116)), (120, new(148, 92, 134)) })
            using (var disc = Paths.Oval(new SKRect(middle.X - radius, middle.Y - radius * 0.62f, middle.X + radius, middle.Y + radius * 0.62f)))
                p.Shape(disc, new Material(colour, Grain.Cloth, 1, 0.8f), depth: 0.3f);
    }

    public static void Scraps(this Scenery s)
    {
        foreach (var (i, (x, z)) in new[] { (820f, 520f), (1290, 470), (700, 360), (1380, 300), (560, 560) }.Index())
            s.PutIn(CollarWorkshop.Scrap(i), x, s.Stage.Floor, z, 2.2f);
    }
}
