using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>The time clock: who punches in may open the tool locker below.</summary>
internal sealed class TimeClock() : CloseUp(QuayLight.Passage)
{
    private static readonly SKRect Locker = new(620, 300, 1120, 790);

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
