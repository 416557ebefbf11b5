using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The kitchen of Harrow House: warm wood, blue tiles, copper; the moon in the window.</summary>
internal sealed class KitchenRoom : Room
{
    private static readonly Material Wood = HouseMaterials.KitchenWood, Tiles = HouseMaterials.KitchenTiles, Wall = HouseMaterials.KitchenWall;
    private static readonly SKRect Window = new(900, 180, 1130, 430), Lift = new(1230, 330, 1400, 850), CellarDoor = new(1470, 400, 1620, 850);

    protected override Stage Stage { get; } = new(Left: 210, Ceiling: 70, Right: 1720, Floor: 850) { Eye = new SKPoint(960, 400) };

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(122, 118, 140), new(108, 94, 108));
        s.Lamp(945, 300, 260, new(255, 206, 136), 1.1f, reach: 520, size: 40);
        s.Lamp(1015, 300, 40, new(130, 156, 236), 0.4f, reach: 260, size: 80);

        s.Floor((p, r) => p.Blocks(r, HouseMaterials.KitchenFloor, 120, 120, 4, 0, 0.14f));
        s.Ceiling((p, r) => p.Planks(r, Wood.Lit(-0.3f), 110));
        s.Walls((p, r) =>
        {
            p.Shape(r, Wall);
            p.Blocks(new SKRect(r.Left, 500, r.Right, r.Bottom), Tiles, 52, 52, 3, 0, 0.16f, 2);
            p.Moulding(new SKRect(r.Left, 488, r.Right, 508), Wood);
            p.Moulding(new SKRect(r.Left, r.Top, r.Right, r.Top + 24), Wood);
        });

        s.OnBack(p =>
        {
            p.Door(new SKRect(250, 330, 380, 850), Material.Painted, panels: 3);
            p.LiftGate(Lift, Wood);
            p.RollerShutter(CellarDoor, Material.Iron.Lit(0.16f));
            p.Harbour(p.Frame(new SKRect(1450, 190, 1636, 324), Material.Gilt, 16));
            p.PanRail(1180, 1420, 190, 4, Material.Copper);
        });
        s.Window(Window, Wood, (p, r) => p.Night(r, new SKPoint(0.66f, 0.26f)));
        s.Cupboard(new SKRect(410, 250, 870, 480), 40, 40, Wood);
        s.Range(new SKRect(856, 610, 1020, 850), 50, 50, Material.Iron);
        s.RollTopDesk(new SKRect(1040, 570, 1170, 850), 50, 50, Wood);
        s.On(s.Stage.Facing(34), new SKRect(860, 500, 1020, 620), p => p.Pot(940, 604, 84, Material.Copper));
        s.On(s.Stage.Facing(20), new SKRect(1200, 320, 1430, 520), p => p.DryingRack(new SKRect(1218, 335, 1412, 495), Wood));
        s.Cupboard(new SKRect(560, 660, 810, 850), 70, 70, Wood.Lit(0.06f));
        s.Stand("teapot", 640, 40, 64, 644);
        s.Stand("bread", 740, 40, 44, 644);
        s.CrossBeam(158, 200, 40, Wood.Lit(-0.1f), hookAt: 950);
        s.UmbrellaStand(300, 60, 190);
    }
}
