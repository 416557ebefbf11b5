using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level22.YardClay;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>Under the open sky: a lit canteen window, gold on wet stones, and a water tower with a round head.</summary>
internal sealed class YardRoom() : WideSet(centimetre: 2.1f, above: 6, far: 1150)
{
    /// <summary>How far below the middle of the picture the stones lie, and where the wall stands.</summary>
    private const float Floor = 130, Back = -170;

    private static readonly YardRoom View = new();
    public static Painting Tap { get; } = View.Part("tap-in-the-yard");
    public static Painting Found { get; } = View.Part("found-in-the-heap");
    public static Painting Ground { get; } = View.Background("hose-yard");
    public static SKRectI BayDoor { get; } = SKRectI.Create(425, 365, 190, 386);
    public static SKRectI Steps { get; } = SKRectI.Create(1560, 280, 320, 510);
    public static SKRectI Pipe { get; } = SKRectI.Create(656, 488, 166, 336);
    public static SKRectI Cabinet { get; } = SKRectI.Create(898, 396, 216, 232);
    public static SKRectI Heap { get; } = SKRectI.Create(880, 700, 450, 190);
    public static SKRectI Boots { get; } = SKRectI.Create(1320, 470, 182, 160);
    public static Painting Mallet { get; } = View.Part("mallet");
    public static Painting WinchHandle { get; } = View.Part("winch-handle");
    public static Painting CraneWheel { get; } = View.Part("crane-wheel");
    public static SKRectI BackDoor { get; } = SKRectI.Create(176, 352, 170, 430);
    public static Painting Bolted { get; } = View.Part("back-door-bolted");
    public static Painting Open { get; } = View.Part("back-door-open");

    protected override Finish Finish { get; } = new(new SKColor(16, 38, 84), Contrast: 0.24f, Bloom: 0.62f, Corners: 0.4f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(42, 64, 116), new(32, 50, 88));
        s.Lamp(780, 380, 220, new(255, 176, 84), 2.1f, reach: 540, size: 70);        // out of the canteen
        s.Lamp(800, 720, 420, new(255, 180, 96), 1.1f, reach: 420, size: 70);        // and over the stones
        s.Lamp(1640, 560, 240, new(90, 240, 186), 0.6f, reach: 360, size: 60);
        s.Lamp(1900, -600, 1500, new(140, 170, 255), 0.2f, reach: 9000, size: 300);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 800), new(10, 24, 64), new(24, 54, 104), new(52, 92, 136));
            p.Stars(new SKRect(0, 0, 1920, 340), 170, p.Dice(Whole));
            Lit(p, Whole, 0.85f);
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 30;
        set.Shape(Cobbles);
        set.Put(WaterTower, 318, Floor - 132, -460, -8, scale: 0.53f);
        set.Put(new(c => YardClay.Wall(c, 1160, 270)), 0, Floor, Back);
        set.Put(CanteenWindow, -98, Floor - 214, Back + 18);
        set.Shape(Vines);
        set.Put(DoorToTheBay, -242, Floor, Back + 14);
        set.Put(new(c => YardClay.Wall(c, 330, 268, 3)), -412, Floor, -30, 42);
        set.Apart("back-door-bolted", BoltedDoor, -352, Floor, -50, 42);
        set.Apart("back-door-open", DoorToTheFence, -352, Floor, -50, 42);
        set.Put(StepsToTheDock, 384, Floor, -66, -26);

        set.Put(YardClay.HoseCabinet, 24, Floor - 130, Back + 28);
        set.Put(ToolBoard, 206, Floor - 190, Back + 20);
        set.Apart("mallet", YardFinds.Mallet, 136, Floor - 192, Back + 32, scale: 1.2f);
        set.Apart("winch-handle", YardFinds.WinchHandle, 188, Floor - 190, Back + 32, scale: 1.1f);
        set.Apart("crane-wheel", YardFinds.CraneWheel, 254, Floor - 184, Back + 32, scale: 1.1f);
        set.Put(BootRack, 244, Floor - 112, Back + 24, scale: 1.1f);
        set.Put(StandpipeView.Column, -112, Floor, 10, 8, scale: 0.84f);
        set.Apart("tap-in-the-yard", GateFinds.Tap, -152, Floor - 61, 12, 180);
        set.Put(YardClay.Heap, 56, Floor, 108, scale: 1.14f);
        set.Apart("found-in-the-heap", YardClay.FoundInTheHeap, 56, Floor, 108, scale: 1.14f);
        set.Shape(c => c.Bend(YardFinds.Hose, 5, 5, 0, new(-420, Floor - 4, 236), new(-330, Floor - 4, 214), new(-230, Floor - 4, 276),
            new(-60, Floor - 4, 300), new(60, Floor - 4, 268), new(50, Floor - 4, 208), new(-50, Floor - 4, 190), new(-132, Floor - 5, 226), new(-110, Floor - 13, 280), new(0, Floor - 13, 286), new(18, Floor - 13, 232),
            new(-60, Floor - 12, 204), new(-124, Floor - 8, 150), new(-122, Floor - 4, 60), new(-112, Floor - 10, 20)));
        set.Put(HoseDrum, -262, Floor, 352, 28, scale: 0.94f);
        set.Put(Critter.BlackCat.SittingAnd(-30), -210, Floor, 96, 20, scale: 1.3f);
    }

    private static void Cobbles(Clay c)
    {
        for (var row = 0; row < 15; row++)
            for (var i = -9; i <= 9; i++)
                c.Block(Cobble.Lit((row * 5 + i * 3 + 40) % 7 * 0.035f - 0.1f), new(i * 66 + row % 2 * 33, Floor + 10, 410 - row * 42), new(63, 22, 39), 7);
        c.Block(MossGreen.Lit(-0.2f), new(0, Floor + 14, 110), new(1300, 20, 660), 0.1f);
    }

    private static void Vines(Clay c)
    {
        const float z = Back + 22;
        Vine(c, -178, -30, Floor - 268, 3, 90, z, true);
        Vine(c, -30, 62, Floor - 262, 30, 54, z, false);
        Vine(c, 62, 160, Floor - 264, 22, 44, z, true);
        Vine(c, 160, 302, Floor - 262, 4, 130, z, true);
        Vine(c, -330, -186, Floor - 262, 40, 126, z, false);
    }

    protected override void Air(Scenery s) => s.InAir(p =>
    {
        p.Glow(780, 300, 330, new(255, 190, 100), 0.2f);
        foreach (var (x, y, wide, strength) in new[] { (790f, 790f, 130f, 0.9f), (778, 842, 170, 0.8f), (800, 900, 210, 0.7f), (784, 962, 250, 0.5f), (1650, 830, 130, 0.7f), (1640, 890, 160, 0.5f), (1500, 934, 90, 0.6f) })
            using (p.In(SKMatrix.CreateScale(1, 0.13f, x, y)))        // wet stones
                p.Glow(x, y, wide, x > 1000 ? new(90, 250, 190) : new(255, 196, 104), strength);
    });
}
