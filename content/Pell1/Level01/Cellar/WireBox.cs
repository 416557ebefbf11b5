/*
 * Makes the wire box in the locker, where four wires are fitted into clamps before the riddle on
 * its board can be opened. AtWireBox sets up the zoom shot, a drop for each wire and the riddle,
 * and links them through the shared script and rules: each drop reports to the script, whose
 * BGwireAllDragged shows the lit board and the way to the riddle. The class WireBox models the box
 * and keeps each wire, and the lit board, as a picture apart. Its Plan takes places in picture
 * points, with z towards the viewer.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_1;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    /// <summary>Four wires, and a board on which they are to be joined.</summary>
    private void AtWireBox(ZoomShot locker)
    {
        var lid = FuseLocker.WireBoxLid;
        // The spot lies exactly on the lid as the locker paints it; the casts drop any fraction of
        // a point. It begins hidden, and its trigger is handed to the script below.
        var box = ZoomShot(14, locker.Area("wire box", (int)lid.Left, (int)lid.Top, (int)lid.Width, (int)lid.Height).Hidden(),
            WireBox.Ground);
        box.Greets("Pell_L1_BareHands").Refuses("Pell_L1_BareHands", Gloves);
        script.SolvingBTNOpen = box.Trigger;
        var clamps = StepsIn(23, box);
        // Wire and picture are paired here by hand, so this order is free and need not follow that
        // of Wires.
        foreach (var (wire, look) in new[]
        {
            (BlueWire, WireBox.Blue), (RedWire, WireBox.Red), (CyanWire, WireBox.Cyan), (GreenWire, WireBox.Green),
        })
        {
            // The fitted wire is a hidden part of its own, which the drop's clip brings in at the
            // same place.
            var fitted = box.Part(look).Hidden();
            // Only this wire is accepted on this clamp. The refusal lists all four colours, so the
            // same list serves each pass of the loop.
            clamps.Drop(wire, look).Says("Pell_L1_Inter_12").Sounds(HouseSounds.LockNotch)
                .Plays(0.4f, clip => clip.Appear(fitted)).Refuses("Pell_L1_OwnColour", BlueWire, RedWire, CyanWire, GreenWire).Refuses("Pell_L1_BareHands", Gloves)
                .Started.Calls(script.BG3WireDrag);
        }

        // The lit board and the zoom shot over it are both hidden here and are shown together by
        // the script's event, so the riddle cannot be opened from here before that.
        var ready = box.Part(WireBox.BoardReady).Hidden();
        var view = ZoomShot(38, box.Over(WireBox.BoardReady).Hidden(), LockGrounds.WireBox);
        view.Opened.Calls(rules.OnHintObjectSolved, 163);
        script.BGwireAllDragged.Shows(ready, view);
        wires = Riddle(4, view, new WireBoard(), tips: 5);
        wires.Manager.OnSolvingSideHint.Calls(Hub.AddCustomStringToSaveData, LevelManager_1.WiresNoted);
        wires.Says(wires.Manager.OnSolvingOpened, "Pell_L1_Wires");
        wires.Solved.Calls(script.BG3WireSolvingHasCompleted);
        // Script and rules must hold the same manager, the one that the riddle has just made.
        script.solvingManager3WireSolving = rules.BG3WireSolving = wires.Manager;
        script.MainSolvingCanavas = wires;
    }
}

/// <summary>The box in the locker: four clamps in colours without wires, and the hinged board that they feed.</summary>
internal sealed class WireBox() : SmallSet(HouseLight.Cellar, centimetre: 10, above: 3, far: 300)
{
    private static readonly Elevation Plan = new(10);
    private static readonly SKRect Field = new(60, 50, 1200, 810), Board = new(650, 130, 1130, 720), Bar = new(128, 640, 588, 720);
    private static readonly Material Iron = HouseMaterials.CellarIron with { Strength = 0.3f, Gloss = 0.35f }, Enamel = Makings.Glaze(new(104, 128, 122)) with { Gloss = 0.15f };

    /// <summary>The wires, from left to right.</summary>
    private static readonly (string Name, SKColor Color)[] Wires =
        [("red", new(206, 56, 46)), ("blue", new(60, 100, 206)), ("green", new(80, 164, 74)), ("cyan", new(74, 196, 210))];

    /// <summary>
    /// The pictures below call View, and static fields are set in the order of the text, so it has
    /// to come before them.
    /// </summary>
    private static readonly WireBox View = new();
    public static Painting Ground { get; } = View.Background("wire-box");
    /// <summary>The blue wire in its clamp.</summary>
    public static Painting Blue { get; } = View.Part("wire-box-blue");
    public static Painting Red { get; } = View.Part("wire-box-red");
    public static Painting Cyan { get; } = View.Part("wire-box-cyan");
    public static Painting Green { get; } = View.Part("wire-box-green");
    /// <summary>The hinged board with its light on, once all wires are in.</summary>
    public static Painting BoardReady { get; } = View.Part("wire-box-board-ready");

    /// <summary>
    /// The clamps stand at x = 180, 298, 416 and 534, all of them over the copper bar, which runs
    /// from 128 to 588.
    /// </summary>
    private static SKPoint Clamp(int number) => new(180 + number * 118, 210);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            Plan.Slab(c, Iron, new(-40, -40, 1300, 900), -14, 0, 1.2f);
            // The cut reaches from -11 out to 20, well past the front of the iron at 0, so that
            // the box is open towards the viewer.
            Plan.Slab(c, Iron.Lit(-0.5f), Field, -11, 20, 1.6f, cut: true);
            // A negative shrink makes the enamel 10 larger on each side, which tucks its edges
            // under the iron frame.
            Plan.Slab(c, Enamel, Field.Shrink(-10), -13, -10.4f, 0.2f);
            foreach (var (x, y, reach) in new[] { (90f, 760f, 9f), (1160, 90, 8), (620, 780, 7) })
                c.Blush(Enamel, new(112, 110, 94), Plan.At(x, y, -10.4f), reach);
            Plan.Screws(c, new(0, 0, 1260, 860), 30, 12, 0.2f);
            Plan.Slab(c, Material.Copper.Lit(-0.06f), Bar, -10.6f, -7, 0.8f);
        });
        for (var i = 0; i < Wires.Length; i++)
        {
            // Copies for the lambdas: the loop has a single i for all its passes, and a lambda
            // that ran after the loop would find it at 4. The i within the Range calls below is
            // the number of a point on the wire.
            var (name, color, at, turn) = (Wires[i].Name, Wires[i].Color, Clamp(i), i);
            set.Shape(c => Terminal(c, at, color));
            set.Shape(c =>          // the enamel is pale where a wire has lain for years
                Plan.Bend(c, Enamel.Lit(0.2f), 11, [.. Enumerable.Range(0, 15).Select(i => Hanging(at, i / 14f, -11.3f))]));
            set.Apart($"wire-box-{name}", new(c =>
            {
                // Fifteen points with t from 0 to 1. Hanging starts and ends at the clamp's x and
                // swings out between: for the first clamp t = 0.25 gives about (213.5, 360) and t
                // = 0.5 gives (185, 460). The remainder of x by 50 gives each wire a bow of its
                // own, and the sine in z lifts its middle from -4 to -1.
                Plan.Bend(c, Makings.Glaze(color), 15, [.. Enumerable.Range(0, 15).Select(i => i / 14f).Select(t => Hanging(at, t, -4 + MathF.Sin(t * MathF.PI) * 3))]);
                // Bare copper at both ends, from 240 to 262 and from 652 to 674, overlaps the ends
                // of the coloured wire at 260 and 660.
                foreach (var y in new[] { at.Y + 42, 664 })
                    Plan.Bend(c, Material.Copper.Lit(0.14f), 9, (at.X, y - 12, -5), (at.X, y + 10, -4.4f));
            }), 0, 0, 0);
            set.Shape(c =>
            {
                // The wire's number turns each screw differently: 20, 60, 100 and 140 degrees.
                using (Plan.From(c, at.X, 686, -6.8f, roll: 20 + turn * 40))
                    c.Screw(default, 1.7f);
            });
        }
        set.Shape(c => PaintBoard(c, isReady: false));
        // The same board is built again with its lamp lit. The small step forward keeps the two
        // from lying in the same plane.
        set.Apart("wire-box-board-ready", new(c =>
        {
            using (c.At(0, 0, 0.12f))           // it covers the other one
                PaintBoard(c, isReady: true);
        }), 0, 0, 0);
    }

    protected override void Air(Scenery s)
    {
        s.OnBack(Plate);
        // The lit board covers the one on the ground together with the plate painted there, so the
        // plate has to be painted again on this part. The glow lies around the lamp at 890, 190.
        s.Apart("wire-box-board-ready", p =>
        {
            Plate(p);
            p.Later(q => q.Glow(890, 190, 110, new(120, 230, 110), 0.6f));
        });
    }

    /// <summary>
    /// The riddle's own plate in small, so that the board here shows what the riddle shows. It
    /// starts 4 to the right of and 6 below the corner of the panel in PaintBoard.
    /// </summary>
    private static void Plate(Painter p) => p.Copy(WireBoard.Plate, Board.Left + 8, 278, 0.37f);

    /// <summary>The way of a wire from its clamp down to the bar, from 0 to 1.</summary>
    private static (float X, float Y, float Z) Hanging(SKPoint clamp, float t, float z) =>
        (clamp.X + MathF.Sin(t * MathF.Tau) * 30 + MathF.Sin(t * MathF.PI) * (clamp.X % 50 - 25), float.Lerp(clamp.Y + 50, 660, t), z);

    private static void Terminal(Clay c, SKPoint at, SKColor color)
    {
        var r = new SKRect(at.X - 46, at.Y - 80, at.X + 46, at.Y + 70);
        // The colour plate and the brass start at -7, behind the front of this block at -6.4, and
        // so stand in it without a gap.
        Plan.Slab(c, Makings.Glaze(new(226, 220, 204)), r, -10.6f, -6.4f, 1.3f);
        Plan.Slab(c, Makings.Glaze(color), new(r.Left + 12, r.Top + 14, r.Right - 12, r.Top + 54), -7, -5.4f, 0.9f);
        Plan.Slab(c, Material.Brass, new(at.X - 21, at.Y - 14, at.X + 21, at.Y + 60), -7, -4.8f, 0.5f);
        Plan.Disc(c, Makings.Dark, at.X, at.Y + 34, 12, -5, -4.7f, 0.1f);
        c.Screw(Plan.At(at.X, at.Y + 4, -4.7f), 1);
    }

    /// <summary>
    /// Models the hinged board for both states; only the lamp's material depends on isReady, so the
    /// two versions match in all their edges.
    /// </summary>
    private static void PaintBoard(Clay c, bool isReady)
    {
        Plan.Slab(c, Material.Walnut.Lit(0.12f) with { Carved = 1 }, Board, -10, -1.4f, 1.2f);
        Plan.Slab(c, Material.Walnut.Lit(-0.1f) with { Carved = 1 }, new(Board.Left + 4, 272, Board.Right - 4, 600), -2, -1.2f, 0.3f);
        foreach (var y in new[] { 170f, 626 })
            Plan.Hinge(c, Material.Brass, Board.Left - 4, y, 66, -1);
        // The lamp's x of 890 is the middle of Board, between 650 and 1130. It is written out here
        // and in the glow, so both must move together.
        Plan.Disc(c, Material.Brass, 890, 190, 34, -1.6f, -0.4f);
        c.Ball(isReady ? Makings.Glaze(new(130, 226, 110)) with { Glow = 0.8f } : Makings.Glaze(new(70, 92, 70)), Plan.At(890, 190, -0.4f),
            new Vector3(2.4f, 2.4f, 1.8f));
        c.Ball(Material.Brass, Plan.At(1092, 656, 0), 1.9f);
        Plan.Screws(c, Board, 30, 8, -1.2f);
    }
}
