using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtClock()
    {
        var clock = ZoomShot(12, lifts.Area("long-case clock", 1046, 205, 160, 530), ClockCase.Ground)
            .Refuses("Pell_L4_Clock", WindingKey);
        var look = StepsIn(9, clock);
        var behindGlass = clock.Part(ClockCase.Key);
        var key = clock.Collectable(WindingKey, ClockCase.Key).Hidden();
        var pendulum = clock.Part(ClockCase.Pendulum);
        var door = clock.Part(ClockCase.Door);
        lifts.BehindFromAfar(door, SKRectI.Create(450, 0, 400, 850), SKRectI.Create(1096, 404, 68, 180), things: [key, pendulum]);
        Swings(pendulum);
        look.Click(door).Sounds(HouseSounds.DoorOpen).Plays(0.7f, clip => clip.Show(key).Vanish(door)).Hides(behindGlass);
    }
}

/// <summary>The case of the long clock. A key hangs beside the pendulum; it isn't for the clock.</summary>
internal sealed class ClockCase() : SmallSet(HotelLight.Lifts, centimetre: 12, above: 3, far: 130)
{
    private static readonly Material Wood = HotelMaterials.Mahogany.Lit(0.08f);
    private static readonly ClockCase View = new();
    public static Painting Ground { get; } = View.Background("clock-case");
    public static Painting Key { get; } = View.Part("clock-case-key");
    public static Painting Pendulum { get; } = View.Part("clock-case-pendulum");
    public static Painting Door { get; } = View.Part("clock-case-door");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            foreach (var side in new[] { -1, 1 })
            {
                c.Block(HotelMaterials.GreenMarble, new(side * 52, 0, -26), new(44, 90, 4), 0.4f);
            }
        });
        set.Shape(c =>
        {
            c.Case(Wood, new(0, 0, -10), new(70, 84, 32), wall: 7);
            foreach (var side in new[] { -1, 1 })                                // turned columns at its edges
                using (c.At(side * 33, 40, 5))
                    c.Turned(Wood.Lit(0.1f), "M0 0L3.4 0L3.4 -5L2 -8L2.8 -20L2 -30L2.8 -42L2 -54L2.8 -66L2 -74L3.4 -78L3.4 -84L0 -84Z", 0.5f);
            c.Ball(Material.Iron.Lit(0.2f), new(14, -19, -20), new Vector3(1.4f, 1.4f, 3));
            foreach (var (x, y) in new[] { (-21f, 8f), (22, 25) })                // its weights
            {
                c.Chain(HotelMaterials.Gold, 0.9f, new(x, -36, -15), new(x, y - 16, -15));
                using (c.At(x, y, -15))
                    c.Turned(HotelMaterials.Gold, "M0 0L3 0L4 -1.4L4 -13L3 -15L0 -15Z", 0.4f);
            }
            c.Block(Paper, new(4, 27, -22.6f), new(11, 8, 0.6f), 0.2f);          // who wound it last, and when
            foreach (var y in new[] { 25f, 27, 29 })
                c.Rod(Makings.Dark, 0.2f, 0.2f, 0, new(0, y, -22), new(7 - y % 3, y, -22));
        });
        set.Apart("clock-case-key", HotelItems.WindingKey.Sculpture!, 14, 0, -14, roll: 4);
        set.Apart("clock-case-pendulum", new(c =>
        {
            c.Rod(HotelMaterials.Gold, 0.8f, 0.8f, 0, new(0, -44, 0), new(0, 10, 0));
            using (c.At(0, 14, 0, 0, 90))
            {
                c.Turned(HotelMaterials.Gold, "M0 1L9 1L9.4 0L9 -1L0 -1.6Z", 0.5f);
                c.Turned(HotelMaterials.Gold.Lit(-0.16f), "M0 -1L6.6 -1L6.6 -2L0 -2.2Z", 0.3f);
            }
        }), -5, 0, -10);
        set.Apart("clock-case-door", new(c =>
        {
            foreach (var side in new[] { -1, 1 })
                c.Block(Wood.Lit(0.14f), new(side * 25, 0, 8), new(8, 78, 3.4f), 1);
            foreach (var y in new[] { -36f, 0, 36 })
                c.Block(Wood.Lit(0.14f), new(0, y, 8), new(50, y == 0 ? 3 : 7, 3.2f), 1);
            c.Ball(HotelMaterials.Gold, new(24, 4, 11), 2);
            c.Block(HotelMaterials.Gold, new(24, 10, 10), new(3, 5, 0.8f), 0.4f);
            foreach (var (x, y) in new[] { (-10f, -18f), (8, 18) })               // what one sees of its glass
                using (c.At(x, y, 8, roll: 32))
                    foreach (var (off, wide) in new[] { (0f, 1.6f), (4, 0.7f) })
                        c.Block(new(new(178, 214, 196), Grain.None), new(off, 0, 0), new(wide, 20, 0.3f), 0.1f);
        }), 0, 0, 0);
    }
}
