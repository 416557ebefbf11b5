/*
 * Lays out a puzzle of five compass dials on a steel door, where dial 0 is tied to dial 1 and dial
 * 2 to dial 3, while dial 4 stands alone. Plate is the fixed picture of door, rings and rods.
 * Arrange puts it down, adds the WinCheck, then adds a glow and a dial for each entry of Starts.
 * Place gives the spots to both, so picture and dials stay together. CompassDoor borrows Door,
 * Starts and Compass to show the same lock in its own pictures.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_3;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>Five compasses in a steel door. Brass rods show which one takes another along.</summary>
public sealed class CompassBoard : PuzzleDesign
{
    private const int Size = 200;

    /// <summary>
    /// Null until Arrange has run, so a reader such as AtCompassDoor must first have had the puzzle
    /// arranged.
    /// </summary>
    internal WinCheck Board { get; private set; } = null!;

    /// <summary>Eighths of a turn clockwise from upright.</summary>
    internal static readonly int[] Starts = [2, -2, -1, 4, -2];

    /// <summary>
    /// Static fields are set from top to bottom, so Starts and Door stand above Plate, whose
    /// drawing reads both.
    /// </summary>
    internal static readonly Material Door = Makings.Glaze(new(74, 168, 186)) with { Gloss = 0.25f };

    private static readonly Painting Plate = BoardPlate.Of("compass-board-plate", QuayLight.Computers, p => p.Sculpt((c, plan) =>
    {
        c.Reach = 8;
        var door = Door;
        plan.Slab(c, door.Lit(-0.16f), new SKRect(-20, -20, 1280, 880), -3, 0, 0.4f);
        var panel = new SKRect(34, 130, 1226, 730);
        plan.Tray(c, door, panel, 32, door.Lit(0.16f));
        plan.Screws(c, new SKRect(0, 0, 1260, 860), 50, 15, 0.2f);
        for (var i = 0; i < 12; i++)            // the sea, as on a chart
            foreach (var (y, from) in new[] { (66f, 110), (794, 160) })
                plan.Bend(c, door.Lit(0.24f), 5, (from + i * 88, y, 0.1f), (from + 22 + i * 88, y - 16, 0.1f), (from + 44 + i * 88, y, 0.1f), (from + 66 + i * 88, y + 10, 0.1f), (from + 88 + i * 88, y, 0.1f));
        c.Rod(ClayPlates.Gold, 2, 2, 0, plan.At(390, 656, 6), plan.At(870, 656, 6));       // to pull the door open
        foreach (var x in new[] { 420f, 840 })
            plan.Disc(c, ClayPlates.Gold.Lit(-0.08f), x, 656, 34, 1, 6, 0.6f);
        // The same pairs as at the end of Arrange. A rod goes down from one compass, along at y
        // 566 and up to the next, and the red arrow points right, from dial 0 to 1 and from 2 to
        // 3. Change both places together.
        foreach (var from in new[] { 0, 2 })
        {
            var (here, there, foot) = (Place(from), Place(from + 1), Place(from).Y + 146);
            c.Rod(ClayPlates.Gold, 0.9f, 0.9f, 0, plan.At(here.X, here.Y + 80, 2.6f), plan.At(here.X, foot, 2.6f), plan.At(there.X, foot, 2.6f), plan.At(there.X, there.Y + 80, 2.6f));
            using (plan.From(c, (here.X + there.X) / 2, foot, 3))
                c.Cut(Makings.Glaze(new(214, 66, 52)), "M-2.2 -2.4L2.8 0L-2.2 2.4Z", 2.4f, 0.4f);
        }
        for (var i = 0; i < Starts.Length; i++)
        {
            plan.Disc(c, ClayPlates.Gold, Place(i).X, Place(i).Y, 102, 1, 4.4f, 0.6f);
            plan.Disc(c, ClayPlates.Gold.Lit(-0.2f), Place(i).X, Place(i).Y, 86, 2.4f, 9, 0.3f, cut: true);
            using (plan.From(c, Place(i).X, Place(i).Y - 156, 2, scale: 0.078f))
                c.Cut(ClayPlates.Gold.Lit(0.1f), Engraving.SwallowOutline, 16, 3);
        }
    }));

    private static readonly Painting Dial =
        Cutout.Piece("compass-board-dial", Size, Size, p => Compass(p, 100, 100), brightness: 0.95f);

    /// <param name="eighths">Of a turn clockwise from upright.</param>
    internal static void Compass(Painter p, float x, float y, int eighths = 0, float scale = 1)
    {
        p.Sculpt(x, y, (c, plan) =>
        {
            plan.Disc(c, Makings.White.Lit(0.1f), 0, 0, 85, 0, 1, 0.3f);
            // Holds until the drawing ends, so strokes, needle and hub turn as one: 2 eighths are
            // 90 degrees, and 4 point the needle straight down.
            using var turned = c.At(0, 0, 0, roll: eighths * 45);
            for (var i = 0; i < 8; i++)
                using (c.At(0, 0, 1, roll: i * 45))
                    c.Block(Makings.Glaze(Makings.Navy), new(0, -7.2f, 0.4f), i % 2 == 0 ? new(0.7f, 1.8f, 0.5f) : new(0.5f, 1, 0.5f), 0.12f);
            c.Rod(Makings.Glaze(new(222, 58, 46)), 1.8f, 0.3f, 0, new(0, -0.6f, 1.4f), new(0, -6, 1.4f));
            c.Rod(Makings.Glaze(new(70, 96, 152)), 1.8f, 0.3f, 0, new(0, 0.6f, 1.4f), new(0, 6, 1.4f));
            c.Ball(ClayPlates.Gold, new(0, 0, 2.8f), 1.3f);
        }, 10 * scale);
    }

    protected override void Arrange()
    {
        Put(Plate);
        var board = Board = Field.Add<WinCheck>();
        (board.AudioManager, board.WinSound) = (Audio(HouseSounds.LockNotch), Use(HouseSounds.LockOpens));
        var glow = Knobs.Halo("compass-board-glow", 190, new(255, 214, 130));
        var dials = new List<Mainscript>();
        for (var i = 0; i < Starts.Length; i++)
        {
            var light = Unlit($"glow {i}", glow, Place(i));
            var item = Put($"dial {i}", Dial, Place(i), takesHits: true).Object;
            // Dials 0 and 2 need the type that has objectToScale, because they refer to a second
            // dial.
            Mainscript dial = i is 0 or 2 ? item.Add<NewMainScript>() : item.Add<Mainscript>();
            (dial.Home, dial.Glow) = (Starts[i], light);
            dials.Add(dial);
        }
        // A second pass, because dial i + 1 does not exist yet while dial i is being made.
        foreach (var i in new[] { 0, 2 })
            ((NewMainScript)dials[i]).objectToScale = dials[i + 1];
    }

    /// <summary>
    /// Dial 2 is in the middle at x 630 with 222 between neighbours, so dial 0 is at 186 and dial 4
    /// at 1074.
    /// </summary>
    private static SKPoint Place(int dial) => new(630 + (dial - 2) * 222, 420);
}
