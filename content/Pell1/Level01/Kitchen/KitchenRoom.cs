using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The kitchen of Harrow House: warm wood, blue tiles, copper; moon and rain in the window.</summary>
internal sealed class KitchenRoom : Room
{
    /// <summary>How far the panelled cupboards stand out from the wall, and the front of the sideboard.</summary>
    private const float Panelling = 40, SideboardZ = 74;

    private static readonly Material Wood = HouseMaterials.KitchenWood, Tiles = HouseMaterials.KitchenTiles,
        Iron = Material.Iron.Lit(0.16f);
    private static readonly SKColor China = new(226, 222, 208);
    private static readonly SKRect Window = new(1006, 176, 1176, 470), Alcove = new(848, 552, 1184, 850),
        Lift = new(1232, 330, 1398, 850), CellarDoor = new(1468, 402, 1624, 850);
    private static readonly SKRect Painting = new(1470, 182, 1620, 332);
    private static readonly Beam Moonlight =
        new(Windows.Panes(Window), Vector3.Normalize(new(-0.2f, 0.8f, 0.62f)), new SKColor(150, 174, 240), 0.55f);

    private static readonly KitchenRoom View = new();
    public static Painting Ground { get; } = View.Background("kitchen");
    /// <summary>The first thing that a player sees: the dark before any lamp burns.</summary>
    public static Painting Night { get; } = KitchenNight.In(View.Stage, Window);
    /// <summary>The hook on the beam, empty.</summary>
    public static Painting Hook { get; } = View.Part("kitchen-hook");
    /// <summary>The hook with the lamp on it.</summary>
    public static Painting Lamp { get; } = View.Part("kitchen-lamp");
    /// <summary>The shutter before the coat niche.</summary>
    public static Painting CoatShutter { get; } = View.Part("kitchen-coat-shutter");
    public static Painting ShelfShutter { get; } = View.Part("kitchen-shelf-shutter");
    /// <summary>The mask in the hollow between the shutters.</summary>
    public static Painting Mask { get; } = View.Part("kitchen-mask");
    /// <summary>The sideboard with its doors open.</summary>
    public static Painting SideboardOpen { get; } = View.Part("kitchen-sideboard-open");
    /// <summary>The teapot on the sideboard. It hops.</summary>
    public static Painting Teapot { get; } = View.Part("kitchen-teapot");
    /// <summary>One of the copper pans. It swings about the middle of its upper edge.</summary>
    public static Painting Pan { get; } = View.Part("kitchen-pan");
    /// <summary>The flask with the heart tonic on the stove.</summary>
    public static Painting Tonic { get; } = View.Part("kitchen-tonic");
    /// <summary>The roller shutter before stove and writing desk.</summary>
    public static Painting AlcoveShutter { get; } = View.Part("kitchen-alcove-shutter");
    /// <summary>The rack of herbs across the gate of the lift.</summary>
    public static Painting DryingRack { get; } = View.Part("kitchen-drying-rack");
    /// <summary>The same, folded to the side.</summary>
    public static Painting DryingRackFolded { get; } = View.Part("kitchen-drying-rack-folded");
    /// <summary>The harbour painting, when its tiles are in order.</summary>
    public static Painting HarbourOrdered { get; } = View.Part("kitchen-harbour-ordered");
    /// <summary>The light of the lamp over the painting.</summary>
    public static Painting LampOverThePicture { get; } = View.Part("kitchen-picture-lamp");
    /// <summary>The cellar door open, with the stairs going down.</summary>
    public static Painting CellarDoorOpen { get; } = View.Part("kitchen-cellar-door-open");
    /// <summary>The iron shutter before the cellar door.</summary>
    public static Painting CellarShutter { get; } = View.Part("kitchen-cellar-shutter");
    /// <summary>The chandelier, alight. It hangs where the lamp hung.</summary>
    public static Painting Chandelier { get; } = View.Part("kitchen-chandelier");

    protected override Stage Stage { get; } =
        new(Left: 290, Ceiling: 56, Right: 1680, Floor: 850) { Eye = new SKPoint(960, 400) };

    private SKRect Coats => Stage.FromPicture(Paths.Rect(408, 250, 134, 402), Panelling);

    private SKRect Shelf => Stage.FromPicture(Paths.Rect(718, 250, 164, 212), Panelling);

    private SKRect Sideboard => Stage.FromPicture(Paths.Rect(566, 656, 248, 216), SideboardZ);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(126, 120, 144), new(112, 98, 114));
        s.Lamp(945, 250, 240, new(255, 206, 136), 1.15f, reach: 520, size: 40);
        s.Lamp(1090, 300, 40, new(130, 156, 236), 0.45f, reach: 280, size: 80);
        s.Lamp(330, 600, 400, new(255, 206, 136), 1, reach: 230, size: 60);       // so that nobody overlooks the umbrella stand
        s.Lamp(1440, 420, 420, new(255, 206, 136), 0.6f, reach: 240, size: 80);
        s.Beam(Moonlight);

        Shell(s);
        LiftAndCellar(s);
        Stove(s);
        Cupboards(s);
        s.Furnish(HouseFurniture.Dresser, 1624, 300, -90, centimetre: 2.6f);
        s.CrossBeam(s.Stage.FromPicture(new SKRect(0, 0, 0, 122), 220).Bottom, 230, 40, Wood.Lit(-0.06f));
        s.LampHook("kitchen", new SKPoint(945, 120), 210);
        s.Apart("kitchen-chandelier", () =>
        {
            s.PutIn(HouseFurniture.Chandelier, 945, 246, 210, centimetre: 2.5f, turned: 14, hangs: true);
            s.On(Stage.Facing(210), new SKRect(740, 60, 1150, 400), p => p.Later(q => q.Glow(945, 214, 170, new(255, 206, 130), 0.5f)));
        });
        s.BraidedRug(970, 320, 300, 120, new(156, 66, 54), new(206, 170, 112), new(72, 104, 130));
        s.Furnish(UmbrellaStand.InTheRoom, 364, 108, centimetre: 1.9f);
    }

    private static void Shell(Scenery s)
    {
        s.Floor((p, r) => p.Blocks(r, HouseMaterials.KitchenFloor, 120, 120, 4, 0, 0.14f));
        s.Ceiling((p, r) => p.Planks(r, Wood.Lit(-0.42f), 110));
        s.Walls((p, r) =>
        {
            p.Shape(r, HouseMaterials.KitchenWall);
            p.Blocks(new SKRect(r.Left, 500, r.Right, r.Bottom), Tiles, 52, 52, 3, 0, 0.16f, 2);
            p.Moulding(new SKRect(r.Left, 488, r.Right, 508), Wood);
            p.Moulding(new SKRect(r.Left, r.Top, r.Right, r.Top + 24), Wood);
        });
        s.Joists(Wood.Lit(-0.24f), 7);
        s.On(s.Stage.LeftWall, new SKRect(0, 200, 330, 850), p => FrontDoor(p, new SKRect(60, 330, 270, 850)));
        s.OnBack(p => p.ClockFace(342, 320, 32, 9.7f));
        s.Window(Window, Wood, (p, r) =>
        {
            p.Night(r, new SKPoint(0.66f, 0.26f));
            p.RainOnGlass(r);
        });
    }

    /// <summary>The front door from inside; the night shows in its upper panels.</summary>
    private static void FrontDoor(Painter p, SKRect r)
    {
        p.Door(r, Material.Painted, panels: 3, hingesLeft: false);
        foreach (var pane in new[] { new SKRect(r.Left + 30, r.Top + 32, r.MidX - 14, r.Top + 158),
            new SKRect(r.MidX + 14, r.Top + 32, r.Right - 30, r.Top + 158) })
        {
            p.Blend(pane, new(40, 62, 132), new(110, 132, 192));
            p.RainOnGlass(pane);
            using var glass = Paths.Box(pane);
            p.Shining(glass, 0.8f);
            p.Hollow(pane, 9);
            p.Sink(pane, 3);
        }
    }

    private void LiftAndCellar(Scenery s)
    {
        s.OnBack(p =>
        {
            p.LiftGate(Lift, Wood);
            using (p.In(SKMatrix.CreateScale(-1, 1, CellarDoor.MidX, 0)))         // its hinges are at the right
                p.PlankDoor(CellarDoor, Material.Oak, Iron, Wood);
            p.Copy(LineLock.Plate, CellarDoor.Left + 28, 560, 0.08f);
            p.RollerBox(CellarDoor, Iron);
            p.Plate(Paths.Rect(1645, 512, 28, 58), Iron, 5);
            p.Knob(1659, 538, 7);
            HarbourPicture.PaintMixed(p, p.Frame(Painting, Material.Gilt, 14));
            PictureLamp(p);
            p.PanRail(1216, 1416, 152);
        });
        s.PutIn(HouseFurniture.Pan, 1250, 224, 8, centimetre: 2, hangs: true);
        s.PutIn(HouseFurniture.Pan, 1384, 218, 8, centimetre: 1.8f, hangs: true);
        s.Apart("kitchen-pan", () => s.PutIn(HouseFurniture.Pan, 1318, 238, 8, centimetre: 2.4f, hangs: true));
        s.Apart("kitchen-harbour-ordered", () => s.OnBack(p => p.Harbour(Painting.Shrink(14))));
        s.Apart("kitchen-picture-lamp", () => s.OnBack(p =>
        {
            PictureLamp(p);
            p.Later(q => q.Glow(Painting.MidX, Painting.Top + 6, 120, new(255, 214, 140), 0.6f));
        }));
        s.ApartBehind("kitchen-cellar-door-open", () =>
        {
            s.Recess(CellarDoor, 0, 330, HouseMaterials.CellarStone, () => StairsDown(s));
            var leaf = new SKRect(0, CellarDoor.Top, 120, CellarDoor.Bottom);
            s.On(s.Stage.Side(CellarDoor.Right), leaf, p => p.PlankDoor(leaf, Material.Oak.Lit(-0.1f), Iron, Wood));
        });
        s.Apart("kitchen-cellar-shutter", () => s.OnBack(p => p.Slats(CellarDoor, Iron)));
        var rack = Stage.FromPicture(Paths.Rect(1218, 335, 194, 160), 34);
        s.Apart("kitchen-drying-rack", () => s.On(Stage.Facing(34), rack.Shrink(-20), p => p.DryingRack(rack, Wood)));
        s.Apart("kitchen-drying-rack-folded",
            () => s.On(Stage.Facing(34), rack.Shrink(-20),
                p => p.DryingRack(new SKRect(rack.Left, rack.Top, rack.Left + 46, rack.Bottom), Wood)));
    }

    /// <summary>From up here one sees how the rail goes down, and light from below.</summary>
    private static void StairsDown(Scenery s)
    {
        var (left, right, floor) = (CellarDoor.Left, CellarDoor.Right, s.Stage.Floor);
        s.Lamp(CellarDoor.MidX - 30, floor + 40, -170, new(255, 196, 120), 1.6f, reach: 130);
        s.On(s.Stage.Side(right), new SKRect(-330, CellarDoor.Top, 0, floor), p =>
        {
            p.Blocks(new SKRect(-330, CellarDoor.Top, 0, floor), HouseMaterials.CellarBrick.Lit(-0.2f), 60, 30, 4);
            for (var z = -14f; z > -330; z -= 38)
            {
                var y = floor - 210 - z * 0.76f;
                p.Line(z, y, z, y + 150, Tone.Shade.Fade(0.6f), 13);
                p.Line(z, y, z, y + 150, Wood.Color.Lit(0.1f), 8);
            }
            foreach (var (from, wide) in new[] { (210, 15), (60, 26) })
            {
                p.Line(0, floor - from + 10, -330, floor - from + 260, Tone.Shade.Fade(0.5f), wide);
                p.Line(0, floor - from, -330, floor - from + 250, Wood.Color.Lit(0.2f), wide);
            }
        });
        var hole = new SKRect(left, -330, right, -24);
        s.On(s.Stage.FloorPlane, hole, p => p.Blend(hole, new(70, 44, 40), new(16, 12, 24)));
    }

    private static void PictureLamp(Painter p)
    {
        var shade = Paths.Rect(Painting.MidX - 40, Painting.Top - 18, 80, 13);
        p.Line(Painting.MidX, Painting.Top + 4, Painting.MidX, shade.Bottom, Material.Brass.Color.Lit(-0.3f), 5);
        p.Shadow(shade, 8);
        p.Form(shade, Material.Brass, 6);
    }

    /// <summary>Stove and writing desk in their alcove.</summary>
    private void Stove(Scenery s)
    {
        s.Recess(Alcove, 0, 90, Tiles.Lit(0.1f), () =>
        {
            s.On(Stage.Facing(-86), Alcove, p =>
            {
                p.Blocks(Alcove, Tiles.Lit(-0.2f), 44, 44, 3, 0, 0.14f, 2);
                p.Hollow(Alcove, 40);
            });
            s.On(Stage.Facing(-50), new SKRect(850, 550, 1030, 670), p =>
            {
                p.Pipe(878, 540, 878, 654, 11, Material.Copper);
                p.Pipe(878, 588, 954, 588, 9, Material.Copper);
                p.Pipe(952, 584, 952, 602, 11, Material.Brass);
                p.Knob(878, 616, 8);
            });
            s.PutIn(HouseFurniture.Range, 937, 849, -42, centimetre: 2.3f);
            s.PutIn(HouseFurniture.LetterDesk, 1108, 849, -42, centimetre: 2.25f, turned: -4);
        });
        s.OnBack(p => p.RollerBox(Alcove, Wood));
        s.Apart("kitchen-tonic",
            () => s.On(Stage.Facing(-10), new SKRect(960, 560, 1040, 670), p => p.Flask(1002, 654, 54, new(196, 60, 60), 0.7f)));
        s.Apart("kitchen-alcove-shutter", () => s.OnBack(p => p.Slats(Alcove, Wood)));
    }

    /// <summary>Coats at the left, a shelf at the right, each behind a shutter. Whoever fits the mask between them opens
    /// both.</summary>
    private void Cupboards(Scenery s)
    {
        var front = Stage.FromPicture(new SKRect(392, 212, 898, 486), Panelling);
        var closet = front with { Right = Stage.FromPicture(new SKRect(0, 0, 556, 0), Panelling).Right, Bottom = Stage.Floor };
        s.Add(new Box(closet, Panelling, Panelling,
            Wood) { OnFront = p => p.Panel(new SKRect(closet.Left + 14, Coats.Bottom + 22, closet.Right - 12, closet.Bottom - 20),
                Wood, 7, upright: true) });
        s.Add(new Box(front with { Left = closet.Right }, Panelling, Panelling, Wood)
        {
            OnFront = p =>
            {
                p.Panel(new SKRect(closet.Right + 12, Coats.Top - 10, Shelf.Left - 14, front.Bottom - 16), Wood,
                    8, upright: true);
                p.MaskHollow((closet.Right + Shelf.Left) / 2, 456, 142, Wood);
            },
        });
        s.Slab(front, Panelling, Panelling, Wood, 18);
        s.Recess(Coats, Panelling, 36, Wood.Lit(-0.1f), () =>
        {
            s.On(Stage.Facing(8), Coats, p =>
            {
                p.Moulding(Paths.Rect(Coats.Left, Coats.Top + 42, Coats.Width, 12), Wood.Lit(0.1f));
                p.Put(Finds.TopHat, Coats.MidX - 16, Coats.Top + 42, 36);
                p.Put(Finds.Boot, Coats.MidX + 22, Coats.Bottom - 2, 44);
                p.Put(CoatNiche.Coat, Coats.MidX - 4, Coats.Top + 234, 170, Footing.Hanging);
                p.Put(CoatNiche.Umbrella, Coats.Left + 17, Coats.Top + 216, 150, Footing.Hanging);
                p.Put(Finds.Scarf, Coats.Right - 26, Coats.Top + 136, 70, Footing.Hanging);
            });
        });
        s.Recess(Shelf, Panelling, 36, Wood.Lit(-0.1f), () =>
        {
            var board = Shelf.Top + 96;
            s.Add(new Box(new SKRect(Shelf.Left, board, Shelf.Right, board + 8), 34, 30, Wood));
            s.Stand(HouseFinds.Jar(new(176, 62, 46), 0.85f), Shelf.Left + 28, 20, 62, board);
            s.Stand(Finds.Teapot, Shelf.Left + 80, 20, 50, board);
            s.Stand(HouseFinds.Jar(new(104, 66, 44), 0.8f), Shelf.Left + 132, 20, 62, board);
            s.Stand(HouseFinds.Jar(new(186, 196, 200), 0.4f), Shelf.Left + 34, 20, 60, Shelf.Bottom);
            s.Stand(Crockery.Plates(China), Shelf.Left + 112, 20, 44, Shelf.Bottom);
        });
        s.Apart("kitchen-coat-shutter",
            () => s.On(Stage.Facing(Panelling), Coats.Shrink(-12), p => p.Louvres(Coats.Shrink(-4), Wood.Lit(0.05f))));
        s.Apart("kitchen-shelf-shutter",
            () => s.On(Stage.Facing(Panelling), Shelf.Shrink(-12), p => p.Louvres(Shelf.Shrink(-4), Wood.Lit(0.05f))));
        s.Apart("kitchen-mask",
            () => s.On(Stage.Facing(Panelling), new SKRect(500, 200, 800, 520),
                p => p.Put(Items.Mask, (closet.Right + Shelf.Left) / 2, 456, 142, Footing.Hanging)));

        s.Furnish(HouseFurniture.Sideboard.Whole(), Sideboard.MidX, 42, 3, centimetre: 2.2f);
        s.Apart("kitchen-sideboard-open", () => s.Furnish(HouseFurniture.Sideboard.Whole(0.9f), Sideboard.MidX, 42, 3, centimetre: 2.2f));
        s.Apart("kitchen-teapot", () => s.Stand(Finds.Teapot, 650, 40, 66, Sideboard.Top - 16));
        s.Stand(Finds.Loaf, 750, 40, 44, Sideboard.Top - 16);
    }
}
