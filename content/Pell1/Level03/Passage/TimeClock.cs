using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtTimeClock(Place inside, Thing lockerInRoom)
    {
        var clock = ZoomShot(6, inside.Area("time clock", 545, 255, 180, 550), TimeClock.Ground);
        var punch = StepsIn(5, clock);
        var spanner = clock.Collectable(Spanner, TimeClock.Spanner).Hidden();
        var card = clock.Part(TimeClock.Card).Hidden();
        var locker = clock.Part(TimeClock.Door);
        punch.Drop(TimeCard, SKRectI.Create(120, 480, 430, 180)).Says(Line(15)).Sounds(HouseSounds.LockNotch)
            .Plays(1, clip => clip.Appear(card, until: 0.3f).At(0.5f, Sound(HouseSounds.ShipBell).Play))
            .ThenNext().Started.Calls(script.PlayAnimationCard);
        punch.Automatic().Sounds(HouseSounds.LockOpens).Plays(0.7f, clip => clip.Show(spanner).Vanish(locker))
            .Hides(lockerInRoom).Completed.Says(Line(16));
    }
}

/// <summary>The time clock: who punches in may open the tool locker below.</summary>
internal sealed class TimeClock() : CloseUp(QuayLight.Passage)
{
    private static readonly SKRect Locker = new(620, 300, 1120, 790);

    private static readonly TimeClock View = new();
    public static Painting Ground { get; } = View.Background("time-clock");
    public static Painting Spanner { get; } = View.Part("time-clock-spanner");
    public static Painting Card { get; } = View.Part("time-clock-card");
    public static Painting Door { get; } = View.Part("time-clock-door");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, Material.Oak.Lit(-0.06f), 190, length: 2200);
            p.ClockFace(330, 250, 180, 8.2f, Material.Brass);
            p.Plate(new SKRect(120, 500, 540, 640), Material.Brass, 16, 7);
            p.Fill(new SKRect(180, 556, 480, 580), Tone.Shade, 8);
            p.Lever(new SKRect(290, 670, 370, 830), isUp: true);
            p.Shape(Locker, Material.Oak.Lit(-0.6f), 6);
            p.Hollow(Locker, 50);
            foreach (var x in new[] { 720f, 1020 })
                p.Hook(x, 344, 60);
            p.Form(new SKRect(Locker.Left, 740, Locker.Right, 764), Material.Oak.Lit(-0.2f), 2);
        });
        s.Apart("time-clock-spanner", p => p.Put(QuayProps.Spanner with { Turn = -34 }, 870, 700, 300, Footing.Hanging));
        s.Apart("time-clock-card", p => p.Put(QuayProps.TimeCard with { Turn = 4 }, 330, 566, 200, Footing.Lying));
        s.Apart("time-clock-door", p =>
        {
            var green = Material.Painted.Of(new(66, 108, 86));
            p.Plate(Locker.Shrink(-8), green, 10, 8);
            p.Panel(Locker.Shrink(44), green.Lit(0.08f), 9);
            p.Engrave("game-icons:spanner", Locker.MidX, Locker.MidY, 220, Material.Brass.Color, 30, 2);
            p.Knob(Locker.Left + 40, Locker.MidY, 20);
        });
    }
}
