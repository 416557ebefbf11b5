using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The attic of Harrow House: rafters, dust, and stars in a round window.</summary>
internal sealed class AtticRoom : Room
{
    private static readonly Material Wood = Material.Oak.Lit(-0.2f);

    protected override Stage Stage { get; } = new(Left: 200, Ceiling: 60, Right: 1760, Floor: 860) { Eye = new SKPoint(960, 430) };

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(104, 108, 146), new(92, 86, 112));
        s.Lamp(945, 300, 260, new(255, 206, 136), 1.1f, reach: 500, size: 40);

        s.Floor((p, r) => p.Planks(r, Wood, 84, upright: true));
        s.Walls((p, r) => p.Planks(r, Wood.Lit(-0.05f), 74, upright: true, length: 900));
        s.OnBack(p => p.RoundWindow(980, 200, 66, Wood.Lit(0.1f), (q, r) => q.Night(r, new SKPoint(0.7f, 0.3f))));
        s.PitchedRoof(330, Wood);
        s.Trunk(new SKRect(310, 740, 590, 880), 60, 90, Material.Leather);
        s.Cupboard(new SKRect(1015, 320, 1290, 860), 40, 70, Wood.Lit(0.1f), hasKeyhole: true);
        s.Desk(new SKRect(645, 640, 960, 860), 40, 70, Wood);
        s.On(s.Stage.Facing(20), new SKRect(680, 420, 920, 640), p =>
        {
            p.HatBox(760, 624, 120, new(150, 96, 108));
            p.HatBox(850, 624, 90, new(104, 130, 126));
            p.HatBox(770, 560, 96, new(196, 168, 118));
        });
        s.OnBack(p => p.LiftGate(new SKRect(1600, 380, 1735, 860), Wood));
    }
}
