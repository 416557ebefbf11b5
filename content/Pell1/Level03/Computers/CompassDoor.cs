using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtCompassDoor()
    {
        var ajar = computers.Part(ComputerRoom.CompassDoorAjar).Hidden();
        toPrintRoom = LeadsOn(computers.Way("to the print room", printRoom, 235, 220, 265, 570), 0).Hidden();
        var door = ZoomShot(17, computers.Area("compass door", 235, 220, 265, 570), CompassDoor.Ground);
        var unscrew = StepsIn(17, door, inOrder: true);
        var swing = StepsIn(8, door);
        var asFound = door.Part(CompassDoor.CompassesAsFound);
        compasses = door.Area("compasses", 110, 290, 1040, 280).Hidden();
        var plate = door.Part(CompassDoor.Cover);
        var screws = door.Part(CompassDoor.Screws);
        var loose = door.Part(CompassDoor.LooseCover).Hidden();
        var coverInRoom = computers.Part(ComputerRoom.CompassCover);
        unscrew.Drop(Screwdriver, SKRectI.Create(280, 80, 700, 700)).Says(Line(23)).Refuses(Line(51))
            .Sounds(HouseSounds.GearTurns)
            .Plays(0.9f, clip => clip.Vanish(screws, 0.3f))
            .Hides(plate).Shows(loose).Started.Calls(Hub.AddCustomStringToSaveData, "ScrewInventory");
        unscrew.Click(loose).Sounds(HouseSounds.MetalClang).Plays(0.6f, clip => clip.Vanish(loose)).Hides(coverInRoom)
            .Started.Calls(script.FirstDoorOpen).Calls(Hub.AddCustomStringToSaveData, "PuzzleClickBG5")
            .Says("Pell_L3_Swallows");
        swing.Automatic().Shows(compasses);
        swing.Automatic().Sounds(HouseSounds.DoorOpen).Hides(door).Shows(ajar, toPrintRoom).ThenCloses();
        var board = new CompassBoard();
        var needles = Puzzle(2, compasses, CompassDoor.Ground, board).Tips("Pell_L3_Tip_2", "Pell_L3_Tip_3").AsFound(asFound);
        needles.Says(board.Board.AllAstray, "Pell_L3_Astray");
        needles.Solved.Calls(script.SecondDoorOpen1);
        script.puzzle5Zoom = compasses;
    }
}

/// <summary>A round cover plate with Father's swallow. Behind it are five compasses.</summary>
internal sealed class CompassDoor() : CloseUp(QuayLight.Computers)
{
    private static readonly SKPoint Middle = new(630, 430);

    private static readonly CompassDoor View = new();
    public static Painting Ground { get; } = View.Background("compass-door");
    public static Painting CompassesAsFound { get; } = View.Part("compass-door-compasses");
    public static Painting Cover { get; } = View.Part("compass-door-plate");
    public static Painting Screws { get; } = View.Part("compass-door-screws");
    public static Painting LooseCover { get; } = View.Part("compass-door-plate-loose");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            var steel = Material.Steel.Of(new(96, 112, 130));
            p.Plate(Whole.Shrink(-20), steel, 0, 6);
            p.Rivets(Whole, 44, 16, steel);
            var well = new SKRect(110, 290, 1150, 570);
            p.Plate(well.Shrink(-18), Material.Brass.Lit(-0.2f), 40, 8);
            p.Fill(well, new(30, 32, 48), 28);
            p.Hollow(well, 40, 28);
            Compasses(p, new int[5]);
            for (var i = 0; i < 5; i++)
                CompassBoard.SwallowOver(p, 230 + i * 200, 313, 42);
            p.Swallow(630, 690, 90, new(46, 58, 80), 2);
        });
        s.Apart("compass-door-compasses", p => Compasses(p, CompassBoard.Starts));
        s.Apart("compass-door-plate", p => Plate(p, 0));
        s.Apart("compass-door-screws", p =>
        {
            p.Screw(Middle.X - 290, Middle.Y, 34, Material.Steel, 24);
            p.Screw(Middle.X + 290, Middle.Y, 34, Material.Steel, 70);
        });
        s.Apart("compass-door-plate-loose", p => Plate(p, 13));
    }

    private static void Compasses(Painter p, int[] eighths)
    {
        foreach (var (i, turn) in eighths.Index())
        {
            p.Ball(230 + i * 200, Middle.Y, 92, Material.Brass.Lit(-0.1f));
            CompassBoard.Compass(p, 230 + i * 200, Middle.Y, turn, 0.9f);
        }
    }

    private static void Plate(Painter p, float turn)
    {
        using var place = p.At(Middle.X, Middle.Y + turn * 2, turn);
        using var plate = Paths.Circle(0, 0, 350);
        p.Shadow(plate, 20 + turn, 0.8f);
        p.Shape(plate, Material.Brass.Lit(-0.08f));
        p.Raise(plate, 12);
        using (var ring = Paths.Circle(0, 0, 240))
            p.Sink(ring, 6);
        p.Swallow(0, 0, 260, new(84, 54, 32), 4);
        foreach (var x in new[] { -290f, 290 })
            p.Ball(x, 0, 24, new(new(40, 30, 34), Grain.None));
    }
}
