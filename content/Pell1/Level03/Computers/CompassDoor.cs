/*
 * Wires up the steel door to the print room and paints its close-up. The screwdriver loosens the
 * round cover, a click takes it off, and the compass puzzle behind it calls the level script when
 * solved; a separate run of automatic steps reveals the compasses, then swings the door open and
 * shows the way through. CompassDoor supplies the pictures: a ground with the needles upright, and
 * parts laid over it for the needles as found, the cover, its screws and the loosened cover.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtCompassDoor()
    {
        var ajar = computers.Part(ComputerRoom.CompassDoorAjar).Hidden();
        toPrintRoom = LeadsOn(computers.Way("to the print room", printRoom, 235, 220, 265, 570), 0).Hidden();
        var door = ZoomShot(17, computers.Area("compass door", 235, 220, 265, 570), CompassDoor.Ground);
        // These steps go in order: the cover must be unscrewed before the loose one is there to be
        // clicked.
        var unscrew = StepsIn(17, door, inOrder: true);
        var swing = StepsIn(8, door);
        var asFound = door.Part(CompassDoor.CompassesAsFound);
        compasses = door.Area("compasses", 110, 290, 1040, 280).Hidden();
        var plate = door.Part(CompassDoor.Cover);
        var screws = door.Part(CompassDoor.Screws);
        var loose = door.Part(CompassDoor.LooseCover).Hidden();
        var coverInRoom = computers.Part(ComputerRoom.CompassCover);
        // The drop area is the square around the cover: a circle of radius 350 about (630, 430)
        // reaches from 280 to 980 across and from 80 to 780 down.
        unscrew.Drop(Screwdriver, SKRectI.Create(280, 80, 700, 700)).Says(Line(23)).Refuses(Line(51))
            .Sounds(HouseSounds.GearTurns)
            .Plays(0.9f, clip => clip.Vanish(screws, 0.3f))
            .Hides(plate).Shows(loose).Started.Calls(Hub.AddCustomStringToSaveData, "ScrewInventory");
        // The small cover in the picture of the room goes at the same step, or the room would
        // still show a plate that has been taken off here.
        unscrew.Click(loose).Sounds(HouseSounds.MetalClang).Plays(0.6f, clip => clip.Vanish(loose)).Hides(coverInRoom)
            .Started.Calls(script.FirstDoorOpen).Calls(Hub.AddCustomStringToSaveData, "PuzzleClickBG5")
            .Says("Pell_L3_Swallows");
        swing.Automatic().Shows(compasses);
        swing.Automatic().Sounds(HouseSounds.DoorOpen).Hides(door).Shows(ajar, toPrintRoom).ThenCloses();
        var board = new CompassBoard();
        // Puzzle must come before the next line: board.Board is null until the design's Arrange
        // has run, and AllAstray is read from it there.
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

    /// <summary>
    /// Stands above the paintings because static members are set in order and they are made from
    /// it. The names given to Part are those used with Apart in Arrange, so rename them in pairs.
    /// </summary>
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
            p.Sculpt((c, plan) =>
            {
                c.Reach = 8;
                var door = CompassBoard.Door;
                plan.Slab(c, door.Lit(-0.06f), new SKRect(-20, -20, 1280, 880), -3, 0, 0.4f);
                plan.Tray(c, door.Lit(0.06f), new SKRect(60, 250, 1200, 610), 26, door.Lit(0.16f));
                plan.Screws(c, new SKRect(0, 0, 1260, 860), 44, 13, 0.2f);
                // The rings stand at x 230, 430, 630, 830 and 1030. Compasses repeats this sum for
                // the faces, so the two must change together.
                for (var i = 0; i < 5; i++)
                {
                    plan.Disc(c, ClayPlates.Gold, 230 + i * 200, Middle.Y + 14, 92, 1, 4, 0.6f);
                    using (plan.From(c, 230 + i * 200, 306, 2.2f, scale: 0.052f))
                        c.Cut(ClayPlates.Gold.Lit(0.1f), Engraving.SwallowOutline, 16, 3);
                }
                // Waves 3 to 8 of each row are left out, which keeps the middle clear: the upper
                // row stops at x 336 and goes on at 888.
                foreach (var (y, first) in new[] { (132f, 60f), (728, 104) })          // waves, as on the lock behind it
                    for (var i = 0; i < 12; i++)
                        if (i is < 3 or > 8)
                            plan.Bend(c, door.Lit(0.24f), 6, (first + i * 92, y, 0.1f), (first + 24 + i * 92, y - 18, 0.1f), (first + 48 + i * 92, y, 0.1f), (first + 70 + i * 92, y + 11, 0.1f), (first + 92 + i * 92, y, 0.1f));
                using (plan.From(c, 630, 716, 0.2f, roll: 38, scale: 0.12f))
                    c.Cut(door.Lit(-0.4f), Engraving.SwallowOutline, 12, 2);
            });
            // Five zeros draw the needles upright, as the ground of the solved lock; the part with
            // Starts is painted on the same spots and so covers them.
            Compasses(p, new int[5]);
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
            CompassBoard.Compass(p, 230 + i * 200, Middle.Y + 14, turn, 0.9f);
        }
    }

    /// <summary>
    /// The turn also lowers the plate and deepens its shadow, so that it seems to hang loose: 13
    /// degrees give a drop of 26 and a shadow of 33 instead of 20.
    /// </summary>
    private static void Plate(Painter p, float turn)
    {
        using var place = p.At(Middle.X, Middle.Y + turn * 2, turn);
        using var plate = Paths.Circle(0, 0, 350);
        p.Shadow(plate, 20 + turn, 0.8f);
        p.Sculpt(0, 0, (c, plan) =>
        {
            plan.Disc(c, ClayPlates.Gold, 0, 0, 344, 0, 3, 0.8f);
            c.Ring(ClayPlates.Gold.Lit(0.1f), new(0, 0, 3.4f), 24, 1);
            // Steps of 11.25 degrees make a full round of 32. Numbers 7 to 9 and 23 to 25 are
            // skipped, around 90 and 270 degrees, to leave room for the two screws. That leaves 26
            // strokes, six of them long.
            for (var i = 0; i < 32; i++)          // a card of the winds: eight long strokes, and short ones between them
                using (c.At(0, 0, 3.9f, roll: i * 11.25f))
                    if (i % 16 is not (7 or 8 or 9))
                        c.Block(Makings.Glaze(new(150, 104, 56)), new(0, i % 4 == 0 ? -28.4f : -29.6f, 0), new(i % 4 == 0 ? 1.3f : 0.8f, i % 4 == 0 ? 6 : 3, 0.5f), 0.2f);
            using (c.At(0, 0, 4, roll: 38, scale: 0.27f))
                c.Cut(Makings.Glaze(new(150, 78, 48)), Engraving.SwallowOutline, 7, 2);
            foreach (var x in new[] { -29f, 29 })
                c.Ball(Makings.Dark, new(x, 0, 3.4f), new System.Numerics.Vector3(2.4f, 2.4f, 0.8f));
        });
    }
}
