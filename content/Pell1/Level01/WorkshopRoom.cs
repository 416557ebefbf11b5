using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The workshop of Aldous, a clockmaker: brass and clocks in electric light.</summary>
internal sealed class WorkshopRoom : Room
{
    private static readonly Material Wood = HouseMaterials.WorkshopWood;

    protected override Stage Stage { get; } = new(Left: 180, Ceiling: 60, Right: 1740, Floor: 810) { Eye = new SKPoint(960, 420) };

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(128, 120, 136), new(104, 92, 108));
        s.Floor((p, r) => p.Planks(r, Material.Oak.Lit(-0.1f), 74, upright: true));
        s.Ceiling((p, r) => p.Planks(r, Wood.Lit(-0.3f), 90));
        s.Walls((p, r) =>
        {
            p.Papered(new SKRect(r.Left, r.Top, r.Right, 600), HouseMaterials.WorkshopPaper, 80);
            p.Wainscot(new SKRect(r.Left, 596, r.Right, r.Bottom), Wood, 160);
        });
        s.OnBack(p =>
        {
            p.LiftGate(new SKRect(215, 320, 345, 810), Wood);
            p.StarChart(new SKRect(420, 175, 650, 360), [new(0.16f, 0.24f), new(0.5f, 0.52f), new(0.24f, 0.78f), new(0.5f, 0.82f), new(0.84f, 0.76f), new(0.8f, 0.5f), new(0.52f, 0.2f)]);
            float[] hours = [12, 3.2f, 7.6f, 10.1f, 5.5f];
            for (var i = 0; i < hours.Length; i++)
                p.ClockFace(730 + i * 92, 200 + i % 2 * 74, 30 + i * 7 % 12, hours[i]);
            p.SteelDoor(new SKRect(1200, 280, 1430, 810), Material.Steel.Lit(-0.1f));
            p.Wheel(1315, 520, 60, Material.Brass);
            p.KeyCabinet(new SKRect(1010, 300, 1140, 470), Wood);
            p.Plate(new SKRect(1030, 590, 1130, 700), Material.Iron, 6);
            p.Cable(new(64, 58, 70), 8, new(1080, 590), new(1080, 480));
        });
        s.LongCaseClock(new SKRect(1530, 250, 1630, 810), 50, 50, Wood, 11.97f);
        s.Desk(new SKRect(430, 610, 690, 810), 60, 90, Wood);
        s.Stand("mantelpiece-clock", 520, 40, 80, 594);
        s.Stand("alarm-clock", 620, 40, 54, 594);
        s.Pendant(860, 200, 150, new(255, 222, 164));
    }
}
