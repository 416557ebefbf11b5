using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtClock()
    {
        var clock = ZoomShot(12, lifts.Area("long-case clock", 1046, 205, 160, 530), ClockCase.Ground);
        var look = StepsIn(9, clock);
        var key = clock.Collectable(WindingKey, ClockCase.Key).Hidden();
        var pendulum = clock.Part(ClockCase.Pendulum);
        Swings(pendulum);
        var door = clock.Part(ClockCase.Door);
        look.Click(door).Sounds(HouseSounds.DoorOpen).Plays(0.7f, clip => clip.Show(key).Vanish(door));
    }
}

/// <summary>The case of the long clock. A key hangs beside the pendulum; it isn't for the clock.</summary>
internal sealed class ClockCase() : CloseUp(HotelLight.Lifts)
{
    private static readonly SKRect Hole = new(330, 20, 930, 900);
    private static readonly ClockCase View = new();
    public static Painting Ground { get; } = View.Background("clock-case");
    public static Painting Key { get; } = View.Part("clock-case-key");
    public static Painting Pendulum { get; } = View.Part("clock-case-pendulum");
    public static Painting Door { get; } = View.Part("clock-case-door");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, HotelMaterials.GreenMarble with { Grain = Grain.Stone }, 420, upright: true, length: 3000);
            p.Form(new SKRect(190, -40, 1070, 920), HotelMaterials.Mahogany, 10, upright: true);
            p.Planks(Hole, HotelMaterials.Mahogany.Lit(-0.4f), 200, upright: true, length: 3000);
            p.Hollow(Hole, 80);
            p.Ball(770, 300, 12, Material.Iron.Lit(0.3f));
        });
        s.Apart("clock-case-key", p => p.Put(HotelItems.WindingKey, 770, 500, 210, Footing.Hanging));
        s.Apart("clock-case-pendulum", p =>
        {
            p.Form(new SKRect(497, -40, 511, 560), HotelMaterials.Gold, 5, upright: true);
            p.Ball(504, 610, 104, HotelMaterials.Gold);
            using var ring = Paths.Circle(504, 610, 74);
            p.Sink(ring, 4);
        });
        s.Apart("clock-case-door", p =>
        {
            using (var glass = Paths.Box(Hole))
                p.Blend(glass, new SKPoint(330, 20), new SKPoint(930, 860), new(210, 255, 220, 130),
                    new(150, 210, 180, 40), new(210, 255, 220, 96));
            foreach (var side in new[] { new SKRect(290, -20, 352, 900), new SKRect(908, -20, 970, 900) })
                p.Form(side, HotelMaterials.Mahogany.Lit(0.12f), 8, upright: true);
            foreach (var bar in new[] { new SKRect(290, -20, 970, 40), new SKRect(290, 800, 970, 880) })
                p.Form(bar, HotelMaterials.Mahogany.Lit(0.12f), 8);
            p.Knob(938, 430, 24);
        });
    }
}
