using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The attic of Harrow House: rafters, dust, and stars in a round window.</summary>
internal sealed class AtticRoom : Room
{
    private static readonly Material Wood = HouseMaterials.AtticWood;

    protected override Stage Stage { get; } = new(Left: 200, Ceiling: 60, Right: 1760, Floor: 860) { Eye = new SKPoint(960, 430) };

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(118, 120, 152), new(108, 100, 122));
        s.Lamp(945, 320, 260, new(255, 206, 136), 1.2f, reach: 520, size: 40);

        s.Floor((p, r) => p.Planks(r, Wood, 84, upright: true));
        s.Walls((p, r) => p.Planks(r, Wood.Lit(-0.05f), 74, upright: true, length: 900));
        s.OnBack(p =>
        {
            p.RoundWindow(980, 250, 56, Wood.Lit(0.1f), (q, r) => q.Night(r, new SKPoint(0.7f, 0.3f)));
            p.LiftGate(new SKRect(1600, 380, 1735, 860), Wood);
            p.Harbour(p.Frame(new SKRect(330, 470, 520, 610), Material.Gilt.Lit(-0.2f), 14), boats: 2, gulls: 3);
        });
        s.PitchedRoof(eaves: 330, Wood);

        s.CrossBeam(170, 200, 36, Wood.Lit(0.06f), hookAt: 950);
        var boards = s.Shelves(new SKRect(1350, 540, 1560, 860), 50, 50, Wood, 3);
        s.Stand("teddy-bear", 1400, 30, 74, boards[0]);
        s.Stand("top-hat", 1500, 30, 54, boards[0]);
        s.Stand("crystal-ball", 1400, 30, 70, boards[1]);
        s.Stand("accordion", 1495, 30, 76, boards[1]);
        s.Desk(new SKRect(645, 640, 960, 860), 40, 70, Wood);
        s.On(s.Stage.Facing(20), new SKRect(660, 400, 940, 640), p =>
        {
            p.HatBox(760, 624, 120, new(160, 104, 116));
            p.HatBox(862, 624, 90, new(110, 138, 132));
            p.HatBox(770, 560, 96, new(204, 176, 126));
        });
        s.Cupboard(new SKRect(1015, 320, 1290, 860), 40, 70, Wood.Lit(0.1f), hasKeyhole: true);
        s.Trunk(new SKRect(310, 740, 590, 860), 120, 90, Material.Leather.Lit(0.06f));
        s.Motes(new SKRect(500, 260, 1400, 900), 60, new(255, 226, 170));
    }
}
