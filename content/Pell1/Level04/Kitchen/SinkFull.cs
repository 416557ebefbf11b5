using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtSink()
    {
        var sink = ZoomShot(22, kitchen.Area("sink", 496, 500, 264, 300), SinkFull.Ground);
        var drains = StepsIn(13, sink);
        var foamInRoom = kitchen.Part(KitchenPassage.Foam);
        var wrench = sink.Collectable(Wrench, SinkFull.Wrench).Hidden();
        var foam = sink.Part(SinkFull.Foam).Says(Line(17));
        var plug = sink.Part(SinkFull.Plug);
        drains.Click(plug).Sounds(HouseSounds.WaterDrop)
            .Plays(1.5f, clip => clip.Show(wrench).Vanish(plug, until: 0.3f).Vanish(foam, 0.3f, 1.4f)
                .At(0.6f, Sound(HotelSounds.Splash).Play))
            .Hides(foamInRoom);
    }
}

/// <summary>A stone sink full of foam. Something iron lies under it.</summary>
internal sealed class SinkFull() : CloseUp(HotelLight.Kitchen)
{
    private static readonly SKRect Basin = new(120, 150, 1140, 780);
    private static readonly SinkFull View = new();
    public static Painting Ground { get; } = View.Background("sink");
    public static Painting Wrench { get; } = View.Part("sink-wrench");
    public static Painting Foam { get; } = View.Part("sink-foam");
    public static Painting Plug { get; } = View.Part("sink-plug");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, Material.Granite.Lit(0.22f));
            p.Form(Basin.Shrink(-44), Material.Granite.Lit(0.3f), 60);
            using var inside = Paths.Box(Basin, 50);
            p.Shape(inside, Material.Granite.Lit(-0.1f));
            p.Hollow(inside, 110);
            p.MetalRing(850, 560, 66, 44, Material.Brass);
            p.Fill(Paths.Circle(850, 560, 44), Tone.Shade);
            p.Pipe(630, -20, 630, 120, 54, Material.Copper);
        });
        s.Apart("sink-wrench", p => p.Put(HotelItems.Wrench with { Turn = 24 }, 440, 620, 420, Footing.Lying));
        s.Apart("sink-foam", p =>
        {
            using var water = Paths.Box(Basin, 50);
            p.Blend(water, new SKPoint(0, 150), new SKPoint(0, 780), new(150, 176, 190), new(96, 120, 146));
            using var clip = p.Inside(water);
            using var foam = Paths.Box(Basin.Shrink(-30));
            p.Foam(foam, 56);
        });
        s.Apart("sink-plug", p =>
        {
            p.Strand("M850 566C920 480 980 400 1000 260C1006 190 1040 150 1090 130", new(204, 206, 210), 13);
            p.Ball(850, 568, 54, new(new(62, 52, 60), Grain.Leather));
            p.MetalRing(850, 560, 22, 12, Material.Brass);
        });
    }
}
