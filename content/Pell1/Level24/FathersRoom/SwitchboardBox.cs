/*
 * Sets up the puzzle of the tangled cords in Father's room and makes the pictures for it.
 * AtSwitchboard lays the lid from SwitchboardWires over the open box from SwitchboardBox and locks
 * the box with the wire design. Once that is solved, a clip reveals the board and slides the lid
 * away, and the room shows the switchboard with its cords out. SwitchboardWires draws its plate in
 * two states with one method, while SwitchboardBox models what lies behind it.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_24;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level24.TowerClay;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    /// <summary>
    /// Null until AtSwitchboard has run, so nothing may use it earlier.
    /// </summary>
    private Solving cords = null!;

    /// <summary>Four lamps, and each has lost its socket in the tangle.</summary>
    private void AtSwitchboard()
    {
        var open = fathersRoom.Part(NoonRoom.CordsAreOut).Hidden();
        var box = ZoomShot(34, fathersRoom.Area("cords", NoonRoom.CordsAt), SwitchboardBox.Ground);
        box.Area(SwitchboardBox.Tin).Says("Pell_L24_His_Supper");
        box.Area(SwitchboardBox.Sandwich).Says("Pell_L24_His_Supper");
        var board = box.Collectable(Board, SwitchboardBox.Board).Hidden();
        var lid = box.Framed("lid of the switchboard", NearFather.Whole).Part(SwitchboardWires.Lid);
        fathersRoom.BehindFromAfar(lid, SKRectI.Create(109, 79, 969, 715), SKRectI.Create(1277, 350, 132, 140), things: board);
        cords = Lock(5, box, new SwitchboardWires(), script.BG5_WireSolvingCompleted, tips: 5);
        box.Greets("Pell_L24_Cords", of: cords);
        // The board is shown before the lid starts to move at 1.2, so it is already in place when
        // uncovered. The lid's slide ends at 2.1, just inside the 2.2 of the clip.
        StepsIn(21, box).Automatic().Sounds(HouseSounds.Telephone).Plays(2.2f, clip => clip.Show(board).Shift(lid, 1300, 0, 1.2f, 2.1f, Engine.Ease.InQuad)).Hides(cords, lid).Shows(open).Started.Says("Pell_L24_Cords_Soup");
    }
}

/// <summary>A house telephone. Grey cords lead from the lamps through the tangle to the sockets; who follows one knows where its colour belongs.</summary>
public sealed class SwitchboardWires() : WireDesign<Solving_1BG4>(Plate, ("red", Cords.Colours[0], Cords.SocketOf(0)), ("blue", Cords.Colours[1], Cords.SocketOf(1)), ("green", Cords.Colours[2], Cords.SocketOf(2)), ("yellow", Cords.Colours[3], Cords.SocketOf(3)))
{
    /// <summary>From the lamps, in their order. No two crossings are near each other.</summary>
    private static readonly string[] Tangle =
    [
        "M390 190C483 190 473 310 582 310C698 310 709 510 830 510", "M390 350C485 350 543 650 667 650C773 650 752 190 830 190",
        "M390 510C454 510 450 580 551 580C681 580 723 670 830 670", "M390 670C467 670 447 360 569 360C682 360 739 350 830 350",
    ];

    /// <summary>
    /// Tangle has to stay above this and Lid: statics are initialised in textual order, and both
    /// plates are given Draw, which reads it.
    /// </summary>
    private static readonly Painting Plate = BoardPlate.Of("switchboard-plate", NearFather.Light, Draw);

    /// <summary>The same when all is in its place.</summary>
    internal static Painting Lid { get; } = BoardPlate.Of("switchboard-lid", NearFather.Light, p => Draw(p, areDone: true));

    private static void Draw(Painter p) => Draw(p, areDone: false);

    /// <summary>
    /// Only the cords differ between the two states: pale while unsolved, in their own colours when
    /// done. All else is shared, so lid and plate match.
    /// </summary>
    private static void Draw(Painter p, bool areDone)
    {
        p.Planks(Paths.Rect(0, 0, CloseUp.Width, CloseUp.Height), Wood.Lit(0.2f) with { Strength = 0.4f }, 170, length: 4000);
        var plate = Paths.Rect(56, 30, 1148, 800);
        p.Shadow(plate, 16, 0.7f, 30);
        p.Sculpt((c, plan) =>
        {
            c.Reach = 7;
            var enamel = Makings.Glaze(new(84, 148, 196)) with { Gloss = 0.2f };
            plan.Tray(c, enamel, plate, 28, enamel.Lit(0.1f));
            plan.Screws(c, plate, 14, 8, 4.2f);
            foreach (var x in new[] { 330f, 880 })
                plan.Slab(c, Oil.Lit(0.1f) with { Strength = 0.3f }, new SKRect(x - 80, 92, x + 80, 768), 1, 3, 0.9f);
            // Path i starts at the height 190 + 160 * i and ends at the height of a socket: the
            // first runs from 190 to 510, the third socket. These ends must agree with
            // Cords.SocketOf, from which the design takes its answers.
            foreach (var (i, data) in Tangle.Index())
            {
                using var way = Paths.Parse(data);
                // Measures by distance, so the 25 points lie evenly along the cord: step 0 is its
                // start, 12 half its length, 24 its end. The spread reads them at once, before
                // path and measure are disposed.
                using var length = new SKPathMeasure(way);
                var cord = areDone ? Makings.Cloth(Cords.Colours[i]) : Makings.Cloth(new(250, 238, 214));
                // Each lies higher than the one before: who follows one sees over which it goes.
                plan.Bend(c, cord, 8, [.. Enumerable.Range(0, 25).Select(step => length.GetPosition(length.Length * step / 24f)).Select(at => (at.X, at.Y, 3.2f + i * 0.9f))]);
            }
            // Heights 190, 350, 510 and 670, the same at which the paths of Tangle end.
            for (var i = 0; i < 4; i++)
                plan.Socket(c, ClayPlates.Gold, 880, 190 + i * 160, 30, 3.4f);
            using (plan.From(c, 1084, 220, 2, roll: 38, scale: 0.12f))
                c.Cut(Makings.Glaze(new(40, 56, 120)), Engraving.SwallowOutline, 12, 2);
            c.Sign(Makings.Glaze(new(40, 56, 120)), "phone", plan.At(1084, 450, 2), 12, 1.2f);
            c.Sign(Makings.Glaze(new(40, 56, 120)), "phone", plan.At(158, 430, 2), 8.4f, 1.2f);
        });
    }
}

/// <summary>Behind the lid he keeps what the guards would call a machine part.</summary>
internal sealed class SwitchboardBox() : NearFather(1329, 424, centimetre: 14, above: 4, far: 190)
{
    /// <summary>
    /// Comes first because the paintings below are made from it during static initialisation.
    /// </summary>
    private static readonly SwitchboardBox View = new();
    public static Painting Ground { get; } = View.Background("inside-the-switchboard");
    public static Painting Tin { get; } = View.Detail("tin-behind-the-cords", Finds.Tin);
    public static Painting Sandwich { get; } = View.Detail("sandwich-behind-the-cords", Finds.Sandwich);
    /// <summary>
    /// Shares its name with the Apart call in Build. Being apart, it can be hidden and collected,
    /// while tin and sandwich are put into the set itself.
    /// </summary>
    public static Painting Board { get; } = View.Part("board-in-the-switchboard");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Case(Wood, new(0, 0, -8), new(84, 60, 28), 4, 3);
            c.Block(new(new(64, 78, 96), Grain.Metal, 1, 0.4f), new(0, 0, -20), new(80, 56, 2), 0.6f);
            // The shelf: its top is at 17 - 1.5 = 15.5, the height at which tin and sandwich are
            // put.
            c.Block(Oil, new(0, 17, -6), new(78, 3, 24), 0.8f);
            // Five cords share four colours, so the last takes the first colour again. The
            // remainders keep them from hanging alike: for i = 4 the bend passes (26, -12, -10)
            // and (20, -2, -15).
            for (var i = 0; i < 5; i++)
                c.Bend(Makings.Cloth(Cords.Colours[i % 4]), 0.8f, 0.8f, 0, new(-30 + i * 14, -27, -16), new(-34 + i * 15, -12, -10 + i % 2 * 4), new(-20 + i * 10, -6 + i % 3 * 4, -15), new(-26 + i * 13, 15, -16));
        });
        set.Put(Finds.Tin, -28, 15.5f, -6, 20, scale: 0.9f);
        set.Put(Finds.Sandwich, 28, 15.5f, -6, -24, scale: 0.8f);
        set.Apart("board-in-the-switchboard", FathersFinds.Board, 0, 15.4f, 0, -8, -8, scale: 1.1f);
    }
}
