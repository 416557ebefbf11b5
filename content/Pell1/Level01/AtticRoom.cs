/*
 * Paints the attic as one room picture with loose pieces. What Furnish draws directly belongs to
 * the ground, while what it wraps in Apart becomes a piece of its own, such as the plank,
 * suitcases and gloves that the scene hides during play. Positions are partly given on the stage
 * and partly as picture rectangles, which FromPicture turns into stage measures for a given depth.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The attic of Harrow House: rafters, dust, and stars in a round window.</summary>
internal sealed class AtticRoom : Room
{
    private static readonly Material Wood = HouseMaterials.AtticWood;

    protected override Stage Stage { get; } = new(Left: 250, Ceiling: 60, Right: 1586, Floor: 840) { Eye = new SKPoint(960, 430) };

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(118, 120, 152), new(108, 100, 122));
        s.Lamp(945, 320, 260, new(255, 206, 136), 1.2f, reach: 520, size: 40);

        s.Floor((p, r) => p.Planks(r, Wood, 84, upright: true));
        s.Walls((p, r) => p.Planks(r, Wood.Lit(-0.05f), 74, upright: true, length: 900));
        s.On(s.Stage.RightWall, new SKRect(0, 300, 420, 840), p => p.LiftGate(new SKRect(60, 380, 280, 840), Wood));
        s.OnBack(p => p.RoundWindow(900, 250, 56, Wood.Lit(0.1f), (q, r) => q.Night(r, new SKPoint(0.7f, 0.3f))));
        s.PitchedRoof(eaves: 330, Wood);
        s.CrossBeam(170, 200, 36, Wood.Lit(0.06f));
        s.LampHook("attic", new SKPoint(945, 130), 190);
        s.Apart("attic-bulb", () => s.Pendant(945, 200, 210, new(255, 214, 150)));

        var cabinet = s.Stage.FromPicture(Paths.Rect(1356, 546, 198, 294), 40);
        // Bottom is set to 840, the floor of the stage, so that the cabinet stands on it whatever
        // the conversion gives.
        s.Cupboard(cabinet with { Bottom = 840 }, 40, 40, Material.Mahogany);
        s.Apart("attic-heap", () => s.Trunk(new SKRect(1330, 620, 1540, 840), 110, 60, Material.Linen));
        s.Apart("attic-spyglass", () => s.Stand("telescope", 1330, 150, 150));
        var cupboard = s.Stage.FromPicture(Paths.Rect(1016, 312, 278, 546), 60) with { Bottom = 840 };
        // The shut cupboard is part of the ground. The open one below uses the same rectangle,
        // depths and wood, so that it covers the shut one exactly; change both together.
        s.Cupboard(cupboard, 60, 60, Wood.Lit(0.1f), hasKeyhole: true);
        s.Apart("attic-cupboard-open", () => s.OpenCupboard(cupboard, 60, 60, Wood.Lit(0.1f), 3, (_, _) => { }));
        s.Desk(new SKRect(650, 610, 950, 840), 60, 70, Wood);
        // The third box is drawn last and 56 higher, so it rests on the two others.
        s.Apart("attic-hat-boxes", () => s.On(s.Stage.Facing(40), new SKRect(660, 400, 940, 640), p =>
        {
            p.HatBox(750, 590, 100, new(160, 104, 116));
            p.HatBox(846, 590, 80, new(110, 138, 132));
            p.HatBox(760, 534, 84, new(204, 176, 126));
        }));
        // Faces the viewer at 80, in front of the cupboard's 60, and so lies across its doors.
        s.Apart("attic-plank", () => s.On(s.Stage.Facing(80), new SKRect(880, 500, 1320, 660), p => p.Plate(new SKRect(900, 560, 1270, 592), Wood.Lit(0.2f))));
        s.Apart("attic-suitcases", () => s.Trunk(new SKRect(1060, 740, 1230, 840), 130, 50, Material.Leather.Lit(0.06f)));
        // In the picture it spans 306 to 596 by 750 to 930, which the trigger areas in AtTrunk
        // enclose. It reaches below 840 because it stands far forward.
        s.Trunk(s.Stage.FromPicture(new SKRect(306, 750, 596, 930), 200), 200, 100, Material.Leather.Lit(0.06f));
        s.Apart("attic-gloves", () => s.Lay(Items.Gloves, 470, 180, 50, 690));
        s.Apart("attic-spider", () => s.On(s.Stage.Facing(200), new SKRect(600, 100, 700, 400), p =>
        {
            p.Line(650, 130, 650, 270, SKColors.White.Fade(0.4f), 1.4f);
            p.Put("spider", 650, 310, 44, Footing.Free);
        }));
        // Sits relative to the cupboard's top, and so follows when that is moved.
        s.Apart("attic-teddy-bear", () => s.Stand("teddy-bear", 1110, 50, 90, cupboard.Top - 16));
        s.Motes(new SKRect(500, 260, 1400, 900), 60, new(255, 226, 170));
    }
}
