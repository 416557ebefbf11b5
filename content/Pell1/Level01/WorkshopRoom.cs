/*
 * Furnishes one room: light first, then floor, ceiling and walls, then the things fixed to the
 * left and back walls, and last the named parts. Steady scenery is drawn directly, while a piece
 * that has more than one state goes through Apart under its own name, so that it is kept separate
 * from the rest. The parts for door, cable and cabinet rely on the coordinates of the steady
 * things they belong to, so both have to move together.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The workshop of Aldous, a clockmaker: brass and clocks in electric light.</summary>
internal sealed class WorkshopRoom : Room
{
    private static readonly Material Wood = HouseMaterials.WorkshopWood;
    /// <summary>
    /// Used twice, for the closed door on the back wall and for the dark fill of the open one, so
    /// the opening covers the door exactly. Its bottom edge is the stage's floor, 800.
    /// </summary>
    private static readonly SKRect SteelDoor = new(1208, 278, 1424, 800);

    protected override Stage Stage { get; } = new(Left: 366, Ceiling: 60, Right: 1590, Floor: 800) { Eye = new SKPoint(960, 420) };

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(128, 120, 136), new(104, 92, 108));
        s.Lamp(860, 230, 260, new(255, 222, 164), 1.1f, reach: 520, size: 30);
        s.Floor((p, r) => p.Planks(r, Material.Oak.Lit(-0.1f), 74, upright: true));
        s.Ceiling((p, r) => p.Planks(r, Wood.Lit(-0.3f), 90));
        s.Walls((p, r) =>
        {
            p.Papered(new SKRect(r.Left, r.Top, r.Right, 600), HouseMaterials.WorkshopPaper, 80);
            p.Wainscot(new SKRect(r.Left, 596, r.Right, r.Bottom), Wood, 160);
        });
        s.On(s.Stage.LeftWall, new SKRect(0, 200, 420, 800), p => p.LiftGate(new SKRect(40, 330, 330, 800), Wood));
        s.OnBack(p =>
        {
            p.StarChart(new SKRect(425, 175, 645, 355), [new(0.16f, 0.24f), new(0.5f, 0.52f), new(0.24f, 0.78f), new(0.5f, 0.82f), new(0.84f, 0.76f), new(0.8f, 0.5f), new(0.52f, 0.2f)]);
            p.SteelDoor(SteelDoor, Material.Steel.Lit(-0.1f));
            p.KeyCabinet(new SKRect(1010, 300, 1140, 470), Wood);
            p.Plate(new SKRect(1030, 590, 1130, 700), Material.Iron, 6);
        });
        s.Apart("workshop-cable-mended", () => s.OnBack(p => p.Cable(new(64, 58, 70), 8, new(1080, 590), new(1160, 640))));
        s.Apart("workshop-cable-torn", () => s.OnBack(p => p.Cable(new(64, 58, 70), 8, new(1080, 590), new(1120, 640))));
        // The glow is centred on 1120, 640, where the torn cable ends; the mended one runs 40
        // further, to 1160. Move the end and the glow together.
        s.Apart("workshop-sparks", () => s.OnBack(p => p.Later(q => q.Glow(1120, 640, 40, new(170, 210, 255)))));
        s.Apart("workshop-steel-door-open", () => s.OnBack(p => p.Fill(SteelDoor, Tone.Shade)));
        s.Apart("workshop-key-cabinet-open", () => s.OnBack(p => p.Fill(new SKRect(1030, 370, 1120, 450), Tone.Shade)));
        s.Desk(s.Stage.FromPicture(new SKRect(436, 630, 684, 810), 50) with { Bottom = 800 }, 50, 50, Wood);
        s.Apart("workshop-mantel-clock", () => s.Stand("mantelpiece-clock", 500, 40, 80, 610));
        s.Apart("workshop-hanging-lamp", () => s.Pendant(860, 260, 200, new(255, 222, 164)));
    }
}
