using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtMiniBar(Place day)
    {
        var bar = ZoomShot(36, day.Area("mini-bar", 356, 664, 220, 210), MiniBar.Ground);
        var cool = StepsIn(32, bar);
        bar.Area("bottles", 110, 140, 1040, 630).Says("Pell_L4_Bottles");
        bar.Area("chocolate", 655, 575, 190, 196).Says("Pell_L4_Chocolate");
        var battery = bar.Collectable(Battery, MiniBar.Battery).Hidden();
        battery.Taken.Says(Line(40));
        var door = bar.Part(MiniBar.Door);
        cool.Click(door).Sounds(HouseSounds.DoorOpen).Plays(0.6f, clip => clip.Show(battery).Vanish(door));
    }
}

/// <summary>Small bottles, and a battery between them. Father keeps them cool.</summary>
internal sealed class MiniBar() : CloseUp(HotelLight.Room)
{
    private static readonly MiniBar View = new();
    public static Painting Ground { get; } = View.Background("mini-bar");
    public static Painting Battery { get; } = View.Part("mini-bar-battery");
    public static Painting Door { get; } = View.Part("mini-bar-door");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Form(Whole.Shrink(-10), HotelMaterials.Cherry, 6);
            var inside = new SKRect(90, 60, 1170, 820);
            p.Blend(inside, new(132, 168, 192), new(92, 128, 160), new(56, 84, 118));
            p.Shining(Paths.Box(inside), 0.1f);
            p.Hollow(inside, 60, strength: 0.7f);
            foreach (var y in new[] { 400f, 770 })
                for (var i = 0; i < 3; i++)
                    p.Form(new SKRect(90, y + i * 16, 1170, y + i * 16 + 7), Material.Steel.Lit(0.3f), 3);
            SKColor[] drinks = [new(190, 60, 60), new(230, 160, 60), new(90, 160, 110), new(120, 90, 160), new(214, 110, 70)];
            for (var i = 0; i < 5; i++)
                p.Bottle(200 + i * 214, 400, 250 - i % 2 * 40, drinks[i], 0.75f);
            foreach (var (x, drink) in new[] { (190f, 3), (350, 1), (900, 0), (1060, 2) })
                p.Bottle(x, 770, 260, drinks[drink], 0.8f);
            p.Put(Finds.Chocolate, 750, 770, 190);
        });
        s.Apart("mini-bar-battery", p => p.Put(HotelItems.Battery, 560, 772, 250));
        s.Apart("mini-bar-door", p =>
        {
            p.CupboardDoor(new SKRect(40, 20, 1220, 850), HotelMaterials.Cherry.Lit(0.08f), hingesLeft: true);
            p.Engrave("game-icons:snowflake-1", 630, 430, 230, new(226, 238, 246), 0, 5);
        });
    }
}
