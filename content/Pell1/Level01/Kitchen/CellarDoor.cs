using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void AtCellarDoor()
    {
        cellarStairs = LeadsOn(kitchen.ByMoon.Way("cellar stairs", cellar.Room, 1450, 380, 190, 480), 180)
            .Sounds(HouseSounds.Footstep1).Hidden();
        cellarStairs.Clicked.Calls(script.FloorChangeBTN);
        var openInRoom = kitchen.ByLight.Part(KitchenRoom.CellarDoorOpen).Hidden();
        var shutterInRoom = kitchen.ByLight.Part(KitchenRoom.CellarShutter);
        var winderInRoom = SKRectI.Create(1640, 500, 42, 76);
        var door = ZoomShot(25, kitchen.ByLight.Area("cellar door", 1450, 380, 190, 480).AlsoTouchedAt(winderInRoom),
            CellarDoor.Ground);
        var winder = StepsIn(22, door);
        var plate = ZoomShot(12, door.Area("line lock", 340, 270, 390, 290).Hidden(), LockGrounds.CellarDoor);
        var open = door.Part(CellarDoor.Open).Hidden();
        var shutter = door.Shutter(CellarDoor.Shutter);
        var crank = door.Part(CellarDoor.Crank).Hidden();

        winder.Drop(Crank, CellarDoor.Crank).Says("Pell_L1_Inter_5").Sounds(HouseSounds.GearTurns)
            .Plays(2, clip => clip.Appear(crank, until: 0.2f).Spin(crank, -540, 0.2f).Raise(shutter, 0.3f)
                .At(0.9f, Sound(HouseSounds.GearTurns).Play))
            .Hides(shutter, shutterInRoom).Shows(plate);
        winder.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.9f, clip => clip.Appear(open))
            .Hides(door, plate).Shows(openInRoom, cellarStairs).ThenCloses(0.6f);

        var board = new LineLock();
        lineLock = Riddle(2, plate, board, tips: 1);
        lineLock.Manager.CanShowSolvingCanvas = true;
        lineLock.Opened.Calls(script.OpenSolvingTutorialCanvasDelayed);
        lineLock.Manager.OnSolvingSideHint.Calls(Hub.AddCustomStringToSaveData, "BG1Solving2SideHintHasViewd");
        lineLock.Solved.Calls(script.BG1Solving2HasCompleted);
        board.Board.sideHintEvent.Calls(script.BG2Solving2IssidehintHasviewd);
        (script.L1S2_Manager, script.SolvingManager1, rules.BG1Solving2) = (board.Board, lineLock.Manager, lineLock.Manager);
    }
}

/// <summary>The oak door to the cellar with the line lock in its middle, and the winder of its shutter at the right.</summary>
internal sealed class CellarDoor() : CloseUp(HouseLight.Kitchen)
{
    private static readonly SKRect Leaf = new(230, 60, 830, 920);
    private static readonly SKPoint Socket = new(1040, 470);
    private static readonly Material Iron = Material.Iron.Lit(0.14f);

    private static readonly CellarDoor View = new();
    public static Painting Ground { get; } = View.Background("cellar-door");
    /// <summary>The iron shutter before the door.</summary>
    public static Painting Shutter { get; } = View.Part("cellar-door-shutter");
    /// <summary>The crank in the winder. It can turn about the middle of its picture.</summary>
    public static Painting Crank { get; } = View.Part("cellar-door-crank");
    /// <summary>The door open, with the stairs going down.</summary>
    public static Painting Open { get; } = View.Part("cellar-door-open");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, HouseMaterials.KitchenTiles, 180, 180, 8, 0, 0.16f, 4);
            p.Hollow(Whole, 80, strength: 0.6f);
            p.Plate(new SKRect(170, 0, 890, 900), HouseMaterials.KitchenWood.Lit(0.04f), 0, 8);
            p.Fill(Leaf.Shrink(-8), Tone.Shade);
            Oak(p);
            p.Copy(LineLock.Plate, 340, 292, 0.3f);
            Winder(p);
        });
        s.Apart("cellar-door-open", p =>
        {
            p.StairsDown(Leaf, Material.Granite.Lit(-0.3f));
            using var leaf = Paths.Polygon(new(Leaf.Right, Leaf.Top), new(Leaf.Right + 104, Leaf.Top - 64),
                new(Leaf.Right + 104, 970), new(Leaf.Right, Leaf.Bottom));
            p.Form(leaf, Material.Oak.Lit(-0.04f), 6, 26, upright: true);
            foreach (var y in new[] { 170f, 640 })
                p.Form($"M{Leaf.Right} {y}L{Leaf.Right + 84} {y - 20}L{Leaf.Right + 84} {y + 28}L{Leaf.Right} {y + 40}Z", Iron,
                    3, 6);
        });
        s.Apart("cellar-door-shutter", p => p.RollerShutter(new SKRect(196, 50, 864, 880), Iron, 62));
        s.Apart("cellar-door-crank", p =>
        {
            p.Put(Items.HandWheel with { Turn = 20 }, Socket.X, Socket.Y + 112, 224, Footing.Hanging);
            p.Nut(Socket.X, Socket.Y, 20, Material.Steel);
        });
    }

    private static void Oak(Painter p)
    {
        p.Planks(Leaf, Material.Oak, 150, upright: true, length: 3000);
        p.Hollow(Leaf, 30);
        using var mirrored = p.In(SKMatrix.CreateScale(-1, 1, Leaf.MidX, 0));       // the hinges are at the right
        foreach (var y in new[] { 150f, 660 })
        {
            using var band = Paths.Parse($"M230 {y}L700 {y + 8}C750 {y - 30} 770 {y - 20} 780 {y + 28}"
                + $"C770 {y + 76} 750 {y + 86} 700 {y + 48}L230 {y + 56}Z");
            p.Form(band, Iron, 5, 8);
            foreach (var x in new[] { 270f, 400, 540, 670, 742 })
                p.Rivet(x, y + 28, 9, Iron);
        }
    }

    private static void Winder(Painter p)
    {
        p.Strand("M1040 330L1040 -20", Iron.Color.Lit(0.1f), 14);
        var box = new SKRect(940, 320, 1140, 620);
        p.Plate(box, Iron, 22, 7);
        p.Rivets(box, 24, 9, Material.Steel);
        using (var ring = Paths.Circle(Socket.X, Socket.Y, 66))
            p.Form(ring, Material.Brass.Lit(-0.08f), 6, 8);
        using (var hollow = Paths.Circle(Socket.X, Socket.Y, 42))
        {
            p.Fill(hollow, Tone.Shade);
            p.Sink(hollow, 5);
        }
        p.Fill(new SKRect(Socket.X - 20, Socket.Y - 20, Socket.X + 20, Socket.Y + 20), Tone.Shade.Lit(0.14f), 2);
        p.Engrave("game-icons:anticlockwise-rotation", Socket.X, 582, 44, Iron.Color.Lit(-0.6f));
    }
}
