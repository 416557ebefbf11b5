using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The kitchen of Harrow House: warm wood, blue tiles, copper; the moon in the window.</summary>
internal sealed class KitchenRoom : Room
{
    private const float Panelling = 40, SideboardZ = 74;

    private static readonly Material Wood = HouseMaterials.KitchenWood, Tiles = HouseMaterials.KitchenTiles, Wall = HouseMaterials.KitchenWall, Iron = Material.Iron.Lit(0.16f);
    private static readonly SKRect Window = new(1006, 176, 1176, 470), Alcove = new(848, 552, 1184, 850), Lift = new(1232, 330, 1398, 850), CellarDoor = new(1468, 402, 1624, 850);
    private static readonly Beam Moonlight = new(Windows.Panes(Window), Vector3.Normalize(new(-0.2f, 0.8f, 0.62f)), new SKColor(150, 174, 240), 0.55f);

    protected override Stage Stage { get; } = new(Left: 290, Ceiling: 56, Right: 1680, Floor: 850) { Eye = new SKPoint(960, 400) };

    private SKRect Coats => Stage.FromPicture(Paths.Rect(408, 250, 134, 402), Panelling);

    private SKRect Shelf => Stage.FromPicture(Paths.Rect(718, 250, 164, 212), Panelling);

    private SKRect Sideboard => Stage.FromPicture(Paths.Rect(566, 656, 248, 216), SideboardZ);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(126, 120, 144), new(112, 98, 114));
        s.Lamp(945, 250, 240, new(255, 206, 136), 1.15f, reach: 520, size: 40);
        s.Lamp(1090, 300, 40, new(130, 156, 236), 0.45f, reach: 280, size: 80);
        s.Beam(Moonlight);

        Shell(s);
        Openings(s);
        Cupboards(s);
        s.LampHook("kitchen", new SKPoint(945, 120), 220);
        s.UmbrellaStand(350, 108, 204);
    }

    private void Shell(Scenery s)
    {
        s.Floor((p, r) => p.Blocks(r, HouseMaterials.KitchenFloor, 120, 120, 4, 0, 0.14f));
        s.Ceiling((p, r) => p.Planks(r, Wood.Lit(-0.3f), 110));
        s.Walls((p, r) =>
        {
            p.Shape(r, Wall);
            p.Blocks(new SKRect(r.Left, 500, r.Right, r.Bottom), Tiles, 52, 52, 3, 0, 0.16f, 2);
            p.Moulding(new SKRect(r.Left, 488, r.Right, 508), Wood);
            p.Moulding(new SKRect(r.Left, r.Top, r.Right, r.Top + 24), Wood);
        });
        s.On(s.Stage.LeftWall, new SKRect(0, 200, 330, 850), p => p.Door(new SKRect(60, 330, 270, 850), Material.Painted, panels: 3, hingesLeft: false));
        s.Window(Window, Wood, (p, r) => p.Night(r, new SKPoint(0.66f, 0.26f)));
    }

    private void Openings(Scenery s)
    {
        s.OnBack(p =>
        {
            p.LiftGate(Lift, Wood);
            p.Door(CellarDoor, Material.Oak, panels: 2);
            p.RollerBox(CellarDoor, Iron);
            p.Harbour(p.Frame(new SKRect(1456, 196, 1634, 326), Material.Gilt, 15));
            p.PanRail(1216, 1420, 176, 3, Material.Copper);
        });
        s.Apart("kitchen-harbour-ordered", () => s.OnBack(p => p.Harbour(new SKRect(1471, 211, 1619, 311))));
        s.Apart("kitchen-picture-lamp", () => s.OnBack(p => p.Later(q => q.Glow(1545, 230, 110, new(255, 214, 140), 0.5f))));
        s.Apart("kitchen-pan", () => s.OnBack(p => p.PanRail(1300, 1380, 176, 1, Material.Copper)));
        s.Apart("kitchen-cellar-door-open", () => s.OnBack(p => p.Shape(CellarDoor, Material.Granite.Lit(-0.6f))));
        s.Apart("kitchen-cellar-shutter", () => s.OnBack(p => p.Slats(CellarDoor, Iron)));
        var rack = Stage.FromPicture(Paths.Rect(1218, 335, 194, 160), 34);
        s.Apart("kitchen-drying-rack", () => s.On(Stage.Facing(34), rack.Shrink(-20), p => p.DryingRack(rack, Wood)));
        s.Apart("kitchen-drying-rack-folded", () => s.On(Stage.Facing(34), rack.Shrink(-20), p => p.DryingRack(new SKRect(rack.Left, rack.Top, rack.Left + 46, rack.Bottom), Wood)));

        s.Recess(Alcove, 0, 90, Tiles, () =>
        {
            s.Range(new SKRect(856, 652, 1018, 848), -6, 70, Material.Iron);
            s.On(Stage.Facing(-30), new SKRect(860, 560, 1020, 660), p => p.Pot(952, 648, 78, Material.Copper));
            s.RollTopDesk(new SKRect(1042, 590, 1172, 848), -6, 70, Wood);
        });
        s.OnBack(p => p.RollerBox(Alcove, Wood));
        s.Apart("kitchen-tonic", () => s.On(Stage.Facing(-10), new SKRect(960, 560, 1040, 670), p => p.Flask(1000, 650, 56, new(196, 60, 60), 0.7f)));
        s.Apart("kitchen-alcove-shutter", () => s.OnBack(p => p.Slats(Alcove, Wood)));
        s.Apart("kitchen-chandelier", () => s.Pendant(945, 220, 190, new(255, 214, 150)));
    }

    private void Cupboards(Scenery s)
    {
        var closet = Stage.FromPicture(new SKRect(392, 206, 558, 858), Panelling);
        var wallCupboard = Stage.FromPicture(new SKRect(558, 206, 898, 486), Panelling);
        s.Add(new Box(closet with { Bottom = Stage.Floor }, Panelling, Panelling, Wood));
        s.Add(new Box(wallCupboard, Panelling, Panelling, Wood));
        s.Recess(Coats, Panelling, 36, Wood);
        s.Recess(Shelf, Panelling, 36, Wood);
        s.Apart("kitchen-coat-shutter", () => s.On(Stage.Facing(Panelling), Coats.Shrink(-12), p => p.Louvres(Coats.Shrink(-4), Wood)));
        s.Apart("kitchen-shelf-shutter", () => s.On(Stage.Facing(Panelling), Shelf.Shrink(-12), p => p.Louvres(Shelf.Shrink(-4), Wood)));
        s.Apart("kitchen-mask", () => s.On(Stage.Facing(Panelling), new SKRect(500, 200, 800, 520), p => p.Put(Items.Mask, 640, 455, 130, Footing.Hanging)));

        s.Cupboard(Sideboard, SideboardZ, 70, Wood.Lit(0.06f));
        s.Apart("kitchen-sideboard-open", () => s.OpenCupboard(Sideboard, SideboardZ, 70, Wood.Lit(0.06f), 1, (_, _) => { }));
        s.Apart("kitchen-teapot", () => s.Stand("teapot", 640, 40, 64, Sideboard.Top - 16));
        s.Stand("bread", 740, 40, 44, Sideboard.Top - 16);
    }
}
