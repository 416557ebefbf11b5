using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The kitchen of Harrow House: warm wood, blue tiles, copper; moon and rain in the window.</summary>
/// <param name="isNight">Whether no lamp burns.</param>
internal sealed class KitchenRoom(bool isNight = false) : Room
{
    /// <summary>The front of the sideboard.</summary>
    private const float SideboardZ = 74;

    private static readonly Material Wood = HouseMaterials.KitchenWood;
    private static readonly SKRect Window = KitchenClay.Window, CellarDoor = KitchenClay.CellarDoor, Painting = KitchenClay.Harbour;
    private static readonly KitchenRoom View = new();
    public static Painting Ground { get; } = View.Background("kitchen");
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
    /// <summary>The writing desk with its roof up.</summary>
    public static Painting DeskOpen { get; } = View.Part("kitchen-desk-open");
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

    /// <summary>The first thing that a player sees: the dark before any lamp burns.</summary>
    public static Painting Night { get; } = KitchenNight.Over(View.Stage, Ground, new KitchenRoom(isNight: true).Background("kitchen-by-moon"),
        [CoatShutter, ShelfShutter, Mask, SideboardOpen, AlcoveShutter, DryingRack, HarbourOrdered, CellarDoorOpen, Hook]);

    protected override Stage Stage { get; } =
        new(Left: 290, Ceiling: 56, Right: 1680, Floor: 850) { Eye = new SKPoint(960, 400) };

    private KitchenClay.Cupboards Cupboards => new(InFront(new(392, 212, 898, 486)), InFront(new(556, 0, 556, 0)).Left,
        InFront(Paths.Rect(408, 250, 134, 402)), InFront(Paths.Rect(718, 250, 164, 212)));

    private SKRect InFront(SKRect place) => Stage.FromPicture(place, KitchenClay.Panelling);

    private SKRect Sideboard => Stage.FromPicture(Paths.Rect(566, 656, 248, 216), SideboardZ);

    protected override Finish Finish { get; } = new(new SKColor(50, 36, 96), Grain: isNight ? 0 : HouseLight.Grain);

    protected override void Furnish(Scenery s)
    {
        if (isNight)
            KitchenNight.Light(s);
        else
            Light(s);
        if (!isNight)
            s.Lamp(1230, 690, 780, new(255, 206, 146), 1.1f, reach: 200, size: 40);       // the apples at the front

        Shell(s);
        Shutters(s);
        Pans(s);
        Harbour(s);
        CellarWay(s);
        AtTheSideboard(s);
        s.Furnish(HouseFurniture.Dresser, 1624, 300, -90, centimetre: 2.6f);
        s.BeamedCeiling(Wood, 7);
        s.TieBeam(122, Wood.Lit(0.08f));
        s.LampHook("kitchen", new SKPoint(945, 120), 210);
        s.Apart("kitchen-chandelier", () =>
        {
            s.PutIn(HouseFurniture.Chandelier, 945, 246, 210, centimetre: 2.5f, turned: 14, hangs: true);
            s.On(Stage.Facing(210), new SKRect(740, 60, 1150, 400), p => p.Later(q => q.Glow(945, 214, 170, new(255, 206, 130), 0.5f)));
        });
        s.BraidedRug(970, 320, 300, 120, new(156, 66, 54), new(206, 170, 112), new(72, 104, 130));
        s.Furnish(UmbrellaStand.InTheRoom, 364, 108, centimetre: 1.9f);
        s.OutOfFocus(1.2f, () => s.StandIn(new SKRect(1320, 866, 1620, 1196), Finds.Basket, turned: -16));
        if (isNight)
            KitchenNight.OnTheFloor(s);
    }

    private static void Light(Scenery s)
    {
        s.Ambient = (new(86, 94, 146), new(82, 84, 126));
        s.Lamp(945, 250, 240, new(255, 200, 126), 2.2f, reach: 430, size: 40);
        s.Lamp(1090, 330, 90, new(130, 160, 250), 1f, reach: 200, size: 60);          // the moon, on the sill
        s.Lamp(300, 440, 300, new(130, 160, 250), 0.9f, reach: 200, size: 60);        // and through the door
        s.Lamp(330, 600, 400, new(255, 206, 136), 1, reach: 230, size: 60);       // so that nobody overlooks the umbrella stand
        s.Lamp(1440, 420, 420, new(255, 206, 136), 0.8f, reach: 280, size: 80);
    }

    /// <summary>What moves by lamplight only: at night it is a part of the room.</summary>
    private void Loose(Scenery s, string name, Action furnish)
    {
        if (isNight)
            furnish();
        else
            s.Apart(name, furnish);
    }

    private void Shell(Scenery s)
    {
        s.Floor((p, _) => p.Lay(KitchenClay.Flags));
        s.LeftWall((p, _) =>
        {
            p.Lay(KitchenClay.SideWall(KitchenClay.FrontDoor, KitchenClay.FrontDoorLeaf));
            foreach (var pane in KitchenClay.FrontDoorPanes)
                Pane(p, pane);
        });
        s.RightWall((p, _) => p.Lay(KitchenClay.SideWall()));
        s.On(Stage.Facing(-60), Window.Shrink(-30), p =>
        {
            var night = Window.Shrink(-24);
            p.Night(night, new SKPoint(0.66f, 0.26f));
            p.RainOnGlass(night);
            using var glass = Paths.Box(night);
            p.Shining(glass);
        });
        using (var between = Paths.Box(new(Stage.Left - 1, 0, Stage.Right + 1, 900)))
            s.Through(Stage.BackWall, between, () => s.Lay(KitchenClay.Wall(Cupboards)));
        s.Lay(KitchenClay.Bottles(isNight ? 0.5f : 0.12f));
    }

    /// <summary>The night in the front door.</summary>
    private static void Pane(Painter p, SKRect pane)
    {
        p.Blend(pane, new(40, 62, 132), new(110, 132, 192));
        p.RainOnGlass(pane);
        using var glass = Paths.Box(pane);
        p.Shining(glass, 0.8f);
        p.Hollow(pane, 9);
    }

    private void Shutters(Scenery s)
    {
        s.Apart("kitchen-coat-shutter", () => s.Lay(KitchenClay.Louvres(Cupboards.Coats)));
        s.Apart("kitchen-shelf-shutter", () => s.Lay(KitchenClay.Louvres(Cupboards.Shelf)));
        s.Apart("kitchen-mask", () => s.On(Stage.Facing(KitchenClay.Panelling), new SKRect(500, 200, 800, 520),
            p => p.Put(Items.Mask, Cupboards.Mask, KitchenClay.Cupboards.Chin, KitchenClay.Cupboards.Face, Footing.Hanging)));
        s.Apart("kitchen-tonic",
            () => s.On(Stage.Facing(-10), new SKRect(960, 560, 1040, 670), p => p.Flask(1002, 654, 54, new(196, 60, 60), 0.7f)));
        s.Apart("kitchen-desk-open", () => s.Lay(KitchenClay.OpenDesk));
        s.Apart("kitchen-alcove-shutter", () => s.Lay(KitchenClay.AlcoveShutter));
    }

    private void Pans(Scenery s)
    {
        s.PutIn(HouseFurniture.Pan, 1250, 224, 8, centimetre: 2, hangs: true);
        s.PutIn(HouseFurniture.Pan, 1384, 218, 8, centimetre: 1.8f, hangs: true);
        Loose(s, "kitchen-pan", () => s.PutIn(HouseFurniture.Pan, 1318, 238, 8, centimetre: 2.4f, hangs: true));
        var rack = Stage.FromPicture(Paths.Rect(1218, 335, 194, 160), 34);
        s.Apart("kitchen-drying-rack", () => s.On(Stage.Facing(34), rack.Shrink(-20), p => p.DryingRack(rack, Wood)));
        s.Apart("kitchen-drying-rack-folded",
            () => s.On(Stage.Facing(34), rack.Shrink(-20),
                p => p.DryingRack(new SKRect(rack.Left, rack.Top, rack.Left + 46, rack.Bottom), Wood)));
    }

    private static void Harbour(Scenery s)
    {
        s.OnBack(p => HarbourPicture.PaintMixed(p, Painting.Shrink(14)));
        s.Apart("kitchen-harbour-ordered", () => s.OnBack(p => p.PaintHarbour(Painting.Shrink(14))));
        s.Apart("kitchen-picture-lamp", () =>
        {
            s.Lay(new(KitchenClay.PictureLamp));
            s.OnBack(p => p.Later(q => q.Glow(Painting.MidX, Painting.Top + 6, 120, new(255, 214, 140), 0.6f)));
        });
    }

    private void CellarWay(Scenery s)
    {
        s.OnBack(p => p.Copy(LineLock.Plate, CellarDoor.Left + 28, 560, 0.08f));
        s.ApartBehind("kitchen-cellar-door-open", () =>
        {
            using (var hole = Paths.Box(CellarDoor))
                s.Through(Stage.BackWall, hole, () => s.Lay(KitchenClay.StairsDown));
            s.Lay(KitchenClay.CellarLeaf);
        });
        s.Apart("kitchen-cellar-shutter", () => s.Lay(KitchenClay.CellarShutter));
    }

    private void AtTheSideboard(Scenery s)
    {
        s.Furnish(HouseFurniture.Sideboard.Whole(), Sideboard.MidX, 42, 3, centimetre: 2.2f);
        s.Apart("kitchen-sideboard-open", () => s.Furnish(HouseFurniture.Sideboard.Whole(0.9f), Sideboard.MidX, 42, 3, centimetre: 2.2f));
        Loose(s, "kitchen-teapot", () => s.Stand(Finds.Teapot, 650, 40, 66, Sideboard.Top - 16));
        s.Stand(Finds.Loaf, 750, 40, 44, Sideboard.Top - 16);
    }
}
