/*
 * Sets up the steel door of the guardroom, which takes a pass in its slit and then shows a sliding
 * puzzle of six bolts. AtSteelDoor joins the near view, the pass step and the BoltBoard lock, and
 * lets script.SteelDoor replace the shut door with the way to the gate hall. SteelDoorView paints
 * the plate with the slit. BoltBoard holds the starting and solved places of the bolts, and
 * BoltWindow paints the case behind them from the board's own measures.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_21;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    private Solving bolts = null!;

    /// <summary>As it is seen from the guardroom, as long as it is down.</summary>
    private Thing gateFromAfar = null!;

    private void AtSteelDoor()
    {
        // Covers the same rectangle as the zoom area of the steel door. The way starts hidden, and
        // script.SteelDoor hides the zoom shot as it shows the way, so the two take turns at that
        // spot.
        var toGate = guardroom.Way("to the gate hall", gateHall, 1516, 276, 222, 486).Hidden();
        gateFromAfar = guardroom.Part(GuardroomRoom.GateDown);
        var shut = guardroom.Part(GuardroomRoom.SteelDoor);
        var steel = ZoomShot(12, guardroom.Area("steel door", 1516, 276, 222, 486), SteelDoorView.Ground);
        var read = steel.Part(SteelDoorView.Pass).Hidden();
        // The drop area is as wide as the gold plate, 330 to 930, and reaches well past the slit,
        // so the pass needn't be dropped exactly. A blank card has a refusal of its own, apart
        // from the general answer.
        var pass = StepsIn(10, steel).Drop(Pass, SKRectI.Create(330, 300, 600, 330)).Says(Line(22)).Refuses("Pell_L21_Blank", BlankCard).Sounds(HouseSounds.LockNotch)
            .Plays(1.2f, clip => clip.Appear(read, until: 0.2f).Shift(read, 0, -70, 0.3f, 0.7f).Vanish(read, 0.5f, 0.8f).At(0.8f, Sound(HouseSounds.GearTurns).Play));
        bolts = Lock(3, steel, new BoltBoard(), script.afterCompletedSwipeSolving, tips: 2);
        bolts.Hidden();        // over the slit, which has done its work
        // Has to follow the creation of the lock, as the step needs the object it is to show.
        // Until the pass is accepted the bolts stay hidden and the slit can be seen.
        pass.Shows(bolts);
        script.SteelDoor.Hides(steel, shut).Shows(toGate);
    }
}

/// <summary>A plate with a slit, and a swallow. Above it sits a window, shut.</summary>
internal sealed class SteelDoorView() : GuardroomView(1640, 480, centimetre: 13, above: 3, far: 220)
{
    /// <summary>
    /// Has the same 13 as the centimetre of the view, and is set before View and Ground because
    /// Build reads it.
    /// </summary>
    private static readonly Elevation Plan = new(13);

    private static readonly SteelDoorView View = new();
    public static Painting Ground { get; } = View.Background("steel-door-near");
    public static Painting Pass { get; } = View.Part("pass-in-the-slit");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            Plan.Slab(c, GuardroomClay.Steel, new(-60, -80, 1320, 960), -4, 0, 0.4f);
            foreach (var y in new[] { 60f, 790 })
            {
                Plan.Slab(c, GuardroomClay.Steel.Lit(0.16f), new(-60, y - 46, 1320, y + 46), -1, 1.6f, 1);
                for (var i = 0; i < 8; i++)
                    c.Ball(GuardroomClay.Steel.Lit(0.34f), Plan.At(70 + i * 160, y, 1.8f), new System.Numerics.Vector3(1.9f, 1.9f, 1.2f));
            }
            Plan.Slab(c, ClayPlates.Gold.Lit(-0.24f), new(330, 160, 930, 690), -1, 1.4f, 2.4f);
            Plan.Screws(c, new(330, 160, 930, 690), 36, 13, 1.5f);
            GuardroomClay.Swallow(c, Plan.At(630, 306, 1.6f), 0.13f);
            Plan.Slab(c, ClayPlates.Gold.Lit(-0.46f), new(440, 440, 820, 560), 0, 2.2f, 1.2f);
            Plan.Slab(c, Makings.Dark, new(474, 486, 786, 514), 0, 2.6f, 0.3f);
            Plan.Disc(c, new(new(226, 76, 62), Grain.None) { Glow = 0.6f }, 860, 500, 13, 0, 2.2f, 0.4f);
            c.Raise(Makings.Dark, "PASSES, PLEASE", Plan.At(630, 636, 1.5f), 3.4f, 0.3f);
        });
        set.Put(Finds.Plume, 35, 22, 1, 0, 0, 20, 1.4f);
        GuardroomRoom.Picture(set, -36, 12, 0.4f, 20, 2, 5);
        // Kept apart from the background so the scene can show and move it. The name has to match
        // the one in View.Part, and the depth of 2.6 is that of the slit's front.
        set.Apart("pass-in-the-slit", ComputersFinds.Pass, 0, 10.6f, 2.6f, scale: 1.7f);
    }
}

/// <summary>Six bolts behind glass. The red one leaves through a gap at the right, once the long one is out of its row.</summary>
public sealed class BoltBoard : SolvingDesign
{
    /// <summary>
    /// Size counts the cells on each side, the rest are in the picture's units: the grid covers 260
    /// to 920 across and 100 to 760 down.
    /// </summary>
    internal const int Size = 6, Cell = 110, Left = 260, Top = 100;

    /// <summary>Line, place at first and in the solution, and length. The first one is red.</summary>
    private static readonly (int Line, int Home, int Answer, int Length, bool IsUpright)[] Bolts =
        [(2, 1, 4, 2, false), (4, 0, 3, 3, true), (3, 1, 0, 2, false), (3, 3, 2, 2, false), (3, 4, 0, 2, true), (4, 4, 2, 2, false)];

    protected override void Arrange()
    {
        Put(BoltWindow.Ground).TakesHits = true;
        var board = Field.Add<BoltCase>();
        (board.Marker, board.AudioManager, board.WinSound) = (LevelManager_21.BoltBoardSolved, Audio(HouseSounds.LockNotch), Use(HouseSounds.LockOpens));
        (board.Size, board.Cell) = (Size, Cell);
        // Line is a row for a lying bolt and a column for an upright one, while Home and Answer
        // name its first cell along that line, counted from 0. Bolt 1 thus stands in column 4,
        // moving from rows 0 to 2 down to rows 3 to 5. A place has to lie between 0 and Size -
        // Length, and neither the homes nor the answers may overlap.
        foreach (var (i, (line, home, answer, length, isUpright)) in Bolts.Index())
        {
            var (along, across) = (length * Cell, Cell);
            var (width, height) = isUpright ? (across, along) : (along, across);
            // This is the bolt's middle when its first cell is cell 0, so Home isn't counted in;
            // it is handed to Bolt separately. The red bolt gets 260 + 110 = 370 and 100 + 2.5 *
            // 110 = 375.
            var edge = isUpright ? new SKPoint(Left + (line + 0.5f) * Cell, Top + along / 2f) : new SKPoint(Left + along / 2f, Top + (line + 0.5f) * Cell);
            var bolt = Put($"bolt {i}", BoltOf(i, width, height), edge, takesHits: true).Object.Add<Bolt>();
            (bolt.Line, bolt.Home, bolt.Answer, bolt.Length, bolt.IsUpright, bolt.Edge, bolt.StandsAnywhere) = (line, home, answer, length, isUpright, Local(edge), i > 0);
        }
    }

    /// <summary>With a groove on each end, and a knob for a thumb.</summary>
    private static Painting BoltOf(int number, int width, int height) => Cutout.Piece($"bolt-{number}", width, height, p => p.PutAt(new Sculpture(c =>
    {
        // The red bolt is known by its index alone: number 0 gets the colour and the arrow here,
        // and false for StandsAnywhere in Arrange. It has to stay first in the list.
        var (metal, isUpright) = (Glaze(number == 0 ? new(214, 56, 50) : new(246, 186, 76)), height > width);
        using var way = c.At(0, 0, 0, roll: isUpright ? 90 : 0);
        // The bolt is modelled lying down and rolled if upright, so the longer side is its length.
        // At ten pixels to the unit, 220 gives 22, and the 1 taken off leaves a little air at the
        // ends.
        var length = MathF.Max(width, height) / 10f - 1;
        c.Block(metal, default, new(length, 9.4f, 3), 2.6f);
        foreach (var side in AnimalParts.Sides)
            c.Block(metal.Lit(-0.3f), new(side * (length / 2 - 2.6f), 0, 1.4f), new(0.8f, 7.4f, 0.8f), 0.3f);
        c.Ball(metal.Lit(0.14f), new(0, 0, 1.6f), new System.Numerics.Vector3(3, 3, 1.8f));
        if (number == 0)
            c.Arrow(GuardroomClay.Milk, new(length / 2 - 5.6f, 0, 1.8f));
    }).Seen(0, 0), width / 2f, height / 2f, 10, Footing.Free), brightness: 1);
}

/// <summary>A window in the door. A gap waits at its right side, lined with red.</summary>
internal sealed class BoltWindow() : GuardroomView(1640, 480, centimetre: 10, above: 0, far: 460)
{
    private static readonly Elevation Plan = new(10);

    private static readonly BoltWindow View = new();
    public static Painting Ground { get; } = View.Background("bolts-ground");

    protected override void Build(Set set) => set.Shape(c =>
    {
        // Taken from BoltBoard, so the window moves and grows with the grid on which the bolts are
        // placed.
        const int left = BoltBoard.Left, top = BoltBoard.Top, cell = BoltBoard.Cell, wide = BoltBoard.Size * BoltBoard.Cell;
        Plan.Slab(c, GuardroomClay.Steel, new(-80, -80, 1340, 940), -6, -3, 0.3f);
        foreach (var y in Enumerable.Range(0, 8))        // rivets of the door, on both sides of its window
            foreach (var x in new[] { 70f, 1190 })
                c.Ball(Glaze(new(136, 178, 216)), Plan.At(x, 60 + y * 106, -3), new System.Numerics.Vector3(2.4f, 2.4f, 1.4f));
        Plan.Slab(c, Glaze(new(38, 52, 92)), new(left - 4, top - 4, left + wide + 170, top + wide + 4), -4, -2, 0.2f);
        // Adding the row number shifts the pattern by one in each row. Size is even, so without it
        // the cells would form stripes: cell 6, below cell 0, gives (6 + 1) % 2 = 1.
        for (var i = 0; i < BoltBoard.Size * BoltBoard.Size; i++)
            Plan.Slab(c, Glaze(new(70, 92, 150)).Lit((i + i / BoltBoard.Size) % 2 * 0.06f), SKRect.Create(left + i % BoltBoard.Size * cell + 3, top + i / BoltBoard.Size * cell + 3, cell - 6, cell - 6), -3, -1.8f, 0.4f);
        // The red lining lies in row 2, the line of the red bolt. That row is written out here and
        // in the frame below, so a change of the bolt's line has to be made in these places too.
        Plan.Slab(c, Glaze(new(214, 56, 50)), SKRect.Create(left + wide + 3, top + 2 * cell + 3, 150, cell - 6), -3, -1.7f, 0.4f);
        // The right side of the frame is in two pieces, which leave row 2 open from 319 to 431.
        // The last strip closes the far end of that gap.
        foreach (var edge in new[]
        {
            new SKRect(left - 64, top - 64, left + wide + 190, top - 2), new(left - 64, top + wide + 2, left + wide + 190, top + wide + 64), new(left - 64, top - 64, left - 2, top + wide + 64),
            new(left + wide + 2, top - 64, left + wide + 190, top + 2 * cell - 1), new(left + wide + 2, top + 3 * cell + 1, left + wide + 190, top + wide + 64), new(left + wide + 154, top - 64, left + wide + 190, top + wide + 64),
        })
            Plan.Slab(c, Glaze(new(250, 226, 178)), edge, -3, 0, 0.8f);
        foreach (var (x, y) in new[] { (left - 33, top - 33), (left + wide + 100, top - 33), (left - 33, top + wide + 33), (left + wide + 100, top + wide + 33) })
            c.Screw(Plan.At(x, y, 0.1f), 2);
        GuardroomClay.Swallow(c, Plan.At(left + wide + 80, top + 96, 0.2f), 0.11f);
        c.Arrow(Glaze(new(214, 56, 50)), Plan.At(left + wide + 80, top + 3 * cell + 60, 0.2f), 1.5f);
        for (var i = 0; i < 3; i++)        // a brush, for a guard never knows
            c.Ball(Brass, Plan.At(left + wide + 80, top + 4 * cell + 60 + i * 50, 0), new System.Numerics.Vector3(1.4f, 1.4f, 0.8f));
    });
}

/// <summary>
/// Adds a cut arrow to Clay, used for the red bolt and for the sign below the gap.
/// </summary>
internal static class Arrows
{
    /// <summary>Points to the right.</summary>
    public static void Arrow(this Clay c, Material m, System.Numerics.Vector3 at, float size = 1)
    {
        // Position and scale hold for this one cut and end with the using. The tip lies 3 * size
        // to the right of the given point.
        using (c.At(at.X, at.Y, at.Z, scale: size))
            c.Cut(m, "M-2.6 -0.8L0 -0.8L0 -2.4L3 0L0 2.4L0 0.8L-2.6 0.8Z", 0.8f, 0.2f);
    }
}
