/*
 * Runs the winch box of the tea lift, from its locked lid to the lift going down, and paints its
 * close-ups. AtWinchBox builds four steps that must be done in order: the lid slides away, the
 * spanner takes off the nut, the lever brings the tray, and the button on it sends the tray back.
 * WinchKeypad is the lock on the lid, opened through the number plate's close-up. WinchBox paints
 * background and moving parts in the same coordinates as the touch areas, so a change to one has
 * to be carried over to the other. The keypad's code is also what the lid's numbers are painted
 * from.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_8;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    /// <summary>Who sends up nothing gets a button. Who sends that back is asked for more.</summary>
    private Step AtWinchBox()
    {
        var box = ZoomShot(4, tunnel.Area("winch box", 1000, 440, 146, 206), WinchBox.Ground);
        // In order, so the sequence of the calls on wind below is the sequence of play; moving one
        // of them changes the puzzle.
        var wind = StepsIn(6, box, inOrder: true);
        var hatch = box.Framed("hatch", WinchBox.Hatch);
        var tray = hatch.Part(WinchBox.WinchTray).Hidden();
        var hand = hatch.Part(WinchBox.WinchHand).Hidden();
        var nut = box.Part(WinchBox.WinchNut);
        var spanner = box.Part(WinchBox.WinchSpanner).Hidden();
        // The turning point is the middle of the Nut rectangle (560 + 140, 380 + 140), where drum
        // and nut are painted too. Move one and the spanner no longer turns about the nut.
        TurnsAbout(spanner, WinchBox.WinchSpanner, new(700, 520));
        var lever = box.Part(WinchBox.WinchLever);
        TurnsAbout(lever, WinchBox.WinchLever, WinchBox.Pivot);
        // Two areas on the same rectangle: the first only explains that the lever is held, the
        // second is the one that works. The spanner step swaps them, so just one is there at a
        // time.
        var (held, pull) = (box.Area("held lever", 920, 300, 190, 480).Says("Pell_L8_HeldLever"),
            box.Area("free lever", 920, 300, 190, 480).Hidden());
        // Covers the tray's oval (140 to 480 across, 510 to 610 down) with a small margin. It
        // stays hidden until the lever step, as there is no tray to touch before that.
        var button = box.Area("coat button on the tray", 130, 460, 360, 170).Hidden();
        var shut = box.Framed("lid");
        // Lid and numbers are grouped so that one shift carries both away. The number plate hangs
        // on the frame instead, which is why the first step has to hide it by name.
        var lid = shut.Group("lid with its numbers");
        lid.Part(WinchBox.WinchLid).Says(Line(3));
        // Hidden from the start and handed to the script; no step in this method shows it.
        script.numbersInOrder = lid.Part(WinchBox.WinchNumbers).Hidden();
        box.Greets(Line(3), of: lid);
        var plate = ZoomShot(9, shut.Area("number plate", WinchBox.Plate), NumberPlate.Ground).Refuses("Pell_L8_BoxLocked").Refuses("Pell_L8_NumberFirst", Spanner);

        // Has no click or drop of its own, unlike the three steps after it. Hiding plate and lid
        // at the end clears the way to the hatch and the nut.
        wind.Automatic().Refuses("Pell_L8_LiftLocked", Peach, Basket).Sounds(HouseSounds.DoorOpen)
            .Plays(1.6f, clip => clip.Shift(lid, -1270, 0, 0.9f, ease: Ease.InQuad))
            .Hides(plate, lid);
        // The spanner is in sight only while it works: there by 0.2, turned by 120 until 0.9, then
        // gone together with the nut. Giving up the held lever for the free one is what makes the
        // next step possible.
        var free = wind.Drop(Spanner, WinchBox.Nut).Says(Line(20)).SaysFirst("Pell_L8_NumberFirst")
            .Refuses("Pell_L8_TrayIsUp", Peach, Basket).Refuses("Pell_L8_Slips", Pincers).Sounds(HouseSounds.GearTurns)
            .Plays(1.2f, clip => clip.Appear(spanner, until: 0.2f).Turn(spanner, 120, 0.2f, 0.9f, Ease.InOutSine)
                .Vanish(spanner, 0.9f).Vanish(nut, 0.9f))
            .Hides(held).Shows(pull);
        // Read while the tray is still where the layout put it. The clip sets the tray here at
        // time 0, and taking the same 340 off again brings it back exactly to its painted place.
        var high = tray.Object.Box!.Offset + new Vector2(0, 340);
        // The tray starts moving at 0.3, just when the lever has reached its full 50, so the pull
        // seems to cause it. Tray and button appear together, which readies the last step.
        wind.Click(pull).Says("Pell_L8_DrumIsFree").Refuses("Pell_L8_TrayIsUp", Peach, Basket).Sounds(GardenSounds.Pulley)
            .Hides(pull).Shows(tray, button)
            .Plays(1.8f, clip => clip.Turn(lever, 50, until: 0.3f).Turn(lever, 0, 0.4f, 0.8f)
                .Move(tray, high, until: 0).Appear(tray, 0, 0.1f)
                .Move(tray, high - new Vector2(0, 340), 0.3f, ease: Ease.InOutSine))
            .Completed.Says(Line(21));
        // The hand is set 300 off at time 0, before it appears, and comes to its painted place by
        // 0.9. From 1.1 to 2 hand and tray leave with the same easing, so it looks as if the one
        // takes the other.
        var back = wind.Click(button).Says(Line(21)).Refuses("Pell_L8_ButtonFirst", Peach, Basket).Sounds(GardenSounds.Chatter)
            .Hides(button, tray, box).ThenCloses(0.2f)
            .Plays(2.4f, clip => clip.Shift(hand, 0, 300, until: 0).Appear(hand, 0, 0.1f)
                .Shift(hand, 0, 0, 0.2f, 0.9f, Ease.InOutSine)
                .Shift(hand, 0, 360, 1.1f, 2, Ease.InQuad)
                .Move(tray, high, 1.1f, 2, Ease.InQuad));
        // Hangs on the step's completion, so the script lowers the lift only after the button has
        // been sent back.
        back.Completed.Calls(script.LiftDownInBg);

        var keypad = new WinchKeypad();
        // The keypad opens from the plate on the lid, and the field keeps the riddle for other
        // parts of the scene. Its clue is tied to the opening of zoom 6.
        winchLock = Riddle(0, plate, keypad).Tips(-1, 10).Lacks("Pell_L8_NoCode");
        winchLock.Clue(Zoom(6).Opened).KnownAs("Bg1SolvingClueviewed");
        keypad.Board.OnCompleted.Calls(script.Bg1SolvingCompleted);
        script.Bg1SolvingPanaelBtn = plate.Trigger.Object;
        // Gives back the spanner step, not the last one, so whatever a caller hangs on it follows
        // the freeing of the drum.
        return free;
    }
}

/// <summary>The works of the tea lift: a hatch, a drum held by one nut, and a lever. On an enamel plate a basket and a
/// peach.</summary>
internal sealed class WinchBox() : CloseUp(GardenLight.Tunnel)
{
    /// <summary>
    /// Whole-number rectangles used both as touch areas and as measures for the painting below.
    /// </summary>
    public static readonly SKRectI Hatch = SKRectI.Create(110, 250, 400, 520), Nut = SKRectI.Create(560, 380, 280, 280),
        Plate = SKRectI.Create(400, 330, 460, 290);

    /// <summary>
    /// The lever is painted from this point and turned about it, so its foot stays put while the
    /// handle swings.
    /// </summary>
    public static readonly SKPoint Pivot = new(1010, 660);

    private static readonly Material Box = Ash.Of(new(164, 108, 74));

    /// <summary>
    /// Eight spokes, 45 degrees apart, each ending in a steel knob. Drum and Box stand above View
    /// because static initializers run in textual order.
    /// </summary>
    private static readonly Sculpture Drum = new Sculpture(c =>
    {
        c.Ring(Material.Brass.Lit(-0.1f), default, 13, 2.2f);
        for (var i = 0; i < 8; i++)
            using (c.At(0, 0, 0, 0, 0, i * 45))
            {
                c.Rod(Material.Brass, 1.1f, 0.9f, 0, new(0, -4, 0.6f), new(0, -12, 0));
                c.Ball(Material.Steel, new(0, -13, 2), new Vector3(0.9f, 0.9f, 0.6f));
            }
        using (c.At(0, 0, 1, nod: 90))
            c.Turned(Material.Steel, "M0 -2L4.6 -2L5.8 0L5.8 3L0 3Z", 0.6f);
    }).Seen(-10, 6);

    private static readonly WinchBox View = new();
    public static Painting Ground { get; } = View.Background("winch-box-close-up");
    public static Painting WinchNut { get; } = View.Part("winch-nut");
    public static Painting WinchSpanner { get; } = View.Part("winch-spanner");
    public static Painting WinchLever { get; } = View.Part("winch-lever");
    public static Painting WinchTray { get; } = View.Part("winch-tray");
    public static Painting WinchHand { get; } = View.Part("winch-hand");
    public static Painting WinchLid { get; } = View.Part("winch-lid");
    public static Painting WinchNumbers { get; } = View.Part("winch-numbers");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Boards(Whole, Box, 7);
            p.Form(Paths.Rect(330, 40, 600, 180), Enamel(new(240, 232, 206)), 24);
            // Basket, plus sign and peach are painted again on the lid at the same coordinates.
            // Keep both copies alike, or the sign will change when the lid slides off.
            p.Put(WaterfallThings.Basket, 500, 202, 136, Footing.Free);
            p.Put(OrchardThings.Peach, 750, 202, 140, Footing.Free);
            p.Text("+", 626, 150, 80, new(96, 70, 66));
            var hatch = SKRect.Create(Hatch.Location, Hatch.Size);
            // Shrinking by a negative amount widens the rectangle, so 18 of iron shows around the
            // opening painted over it.
            p.Form(hatch.Shrink(-18), Material.Iron.Lit(0.2f), 14);
            p.Blend(hatch, new(24, 30, 48), new(52, 62, 82));
            p.Hollow(hatch, 44);
            // Both ropes run from 250 to 770, the full height of the hatch.
            foreach (var x in new[] { 200f, 420 })
                p.Strand($"M{x} 250L{x} 770", Hemp.Color, 13);
            p.PutAt(Drum, 700, 520, 10, Footing.Hanging);
            p.Form(Paths.Rect(930, 620, 170, 150), Material.Iron.Lit(0.15f), 18);
        });
        s.Apart("winch-nut", p => p.Nut(700, 520, 48, Material.Steel.Lit(0.2f)));
        s.Apart("winch-spanner", p => p.Put(new Prop(Finds.Spanner) { Turn = 100 }, 818, 660, 330, Footing.Lying));
        s.Apart("winch-lever", p =>
        {
            // A dark line of 40 under a light one of 29 leaves a dark edge of about 5 on either
            // side of the bar.
            p.Line(Pivot.X, Pivot.Y, 1010, 380, Material.Steel.Color.Lit(-0.4f), 40);
            p.Line(Pivot.X, Pivot.Y, 1010, 380, Material.Steel.Color.Lit(0.1f), 29);
            p.Nut(Pivot.X, Pivot.Y, 40, Material.Brass);
            p.Form(Paths.Rect(926, 332, 168, 58), Enamel(new(206, 54, 48)), 26);
        });
        s.Apart("winch-tray", p =>
        {
            // The outlines are disposed as soon as they have been painted, so they must not be
            // kept for later use.
            using (var tray = Paths.Oval(new SKRect(140, 510, 480, 610)))
                p.Form(tray, Material.Brass, 9, 8);
            using (var well = Paths.Oval(new SKRect(170, 522, 450, 590)))
            {
                p.Shape(well, Ash);
                p.Sink(well, 7);
            }
            p.Put(TunnelThings.CoatButton, 310, 572, 78, Footing.Lying);
        });
        s.Apart("winch-hand", p =>
        {
            // Drawn inside the hatch's edges, because the arm is larger than what should be seen
            // of it through the opening.
            using (p.Inside(new SKRect(Hatch.Left, Hatch.Top, Hatch.Right, Hatch.Bottom)))
                p.Put(new Prop(Monkey.ReachingDown) { Turn = 0 }, 310, 530, 460, Footing.Free);
        });
        s.Apart("winch-lid", p =>
        {
            p.Boards(Whole, Box.Lit(0.06f), 8);
            p.Form(Paths.Rect(330, 40, 600, 180), Enamel(new(240, 232, 206)), 24);
            p.Put(WaterfallThings.Basket, 500, 202, 136, Footing.Free);
            p.Put(OrchardThings.Peach, 750, 202, 140, Footing.Free);
            p.Text("+", 626, 150, 80, new(96, 70, 66));
            p.Plate(SKRect.Create(Plate.Location, Plate.Size), WinchKeypad.Paint, 26, 8);
            // The four signs stand in the order of the wheels, each with a zero under it.
            for (var i = 0; i < 4; i++)
            {
                ChalkWall.Sign(p, i, 460 + i * 112, 400, 56, new(84, 56, 40), 5);
                Digit(p, i, '0');
            }
            foreach (var y in new[] { 90f, 700 })
                p.Hinge(Paths.Rect(30, y, 56, 110));
        });
        // Goes through Digit like the zeros on the lid, so the code's figures cover them exactly.
        // Code needs at least four characters here: a shorter one throws, a longer one loses its
        // end.
        s.Apart("winch-numbers", p =>
        {
            for (var i = 0; i < 4; i++)
                Digit(p, i, WinchKeypad.Code[i]);
        });
    }

    private static void Digit(Painter p, int wheel, char digit)
    {
        // Wheels stand 112 apart: wheel 0 at 460, wheel 3 at 796. The last tile ends at 838, still
        // within the plate, which reaches 860.
        var x = 460 + wheel * 112f;
        p.Form(Paths.Rect(x - 42, 450, 84, 120), Enamel(new(240, 226, 190)), 8);
        p.Text($"{digit}", x, 540, 84, new(52, 34, 40));
    }
}

/// <summary>The lock of the winch, very near.</summary>
internal sealed class NumberPlate() : CloseUp(GardenLight.Tunnel)
{
    private static readonly NumberPlate View = new();
    public static Painting Ground { get; } = View.Background("number-plate-close-up");

    protected override void Arrange(Scenery s) =>
        s.OnBack(p => p.Boards(Whole, Ash.Of(new(172, 114, 80)), 8));
}

/// <summary>The lock of the tea lift: what stands on a chalk table.</summary>
public sealed class WinchKeypad() : Keypad(Code, LevelManager_8.WinchKeypadSolved, hint: 136)
{
    /// <summary>
    /// Shared with the small plate on the lid, so the lock has the same glaze from afar and near.
    /// </summary>
    internal static readonly Material Paint = Makings.Glaze(new(92, 174, 186));

    /// <summary>
    /// The single source for both the lock's answer and the numbers painted on the lid; a change
    /// here reaches both.
    /// </summary>
    internal const string Code = "4683";

    protected override Painting Plate { get; } =
        PlateOf("winch-keypad-plate", GardenLight.Tunnel, Paint, wheels: 4, (p, i, x, y) =>
    {
        p.Sculpt(Paths.Rect(x - 68, y - 74, 136, 128), Makings.Glaze(new(255, 244, 214)));
        // The wheel's index picks both picture and size, so PartyThings, the four sizes and the
        // wheel count have to keep the same length and order.
        p.Put(PartyThings[i], x, y + 46, new[] { 82f, 106, 86, 112 }[i], Footing.Free);
    }, floor: new(180, 96, 66), relief: "gears", body: KeypadBody.Barrel);

    /// <summary>As on the chalk wall: a cup, a spoon, a biscuit, a chair.</summary>
    private static readonly Sculpture[] PartyThings =
    [
        Finds.Mug.Seen(20), new(c =>
        {
            c.Rod(Material.Steel.Lit(0.2f), 0.7f, 0.9f, 0, new(0, -11, 0), new(0, 0, 0));
            c.Ball(Material.Steel.Lit(0.24f), new(0, -14, 0), new Vector3(3, 4, 1.2f), join: 0.8f);
            // Cuts instead of adding: a smaller ball, moved 1.6 forward, hollows the front of the
            // spoon's bowl.
            c.Ball(Material.Steel, new(0, -14, 1.6f), new Vector3(2.2f, 3, 1), cut: true);
        }), new(c =>
        {
            using (c.At(0, -6, 0, nod: 90))
                c.Turned(Makings.Crust.Of(new(226, 160, 86)), "M0 0L5.6 0L5.4 -1.6L0 -2Z", 0.6f);
            foreach (var (x, y) in new[] { (-2.6f, -7.6f), (2.4f, -8.2f), (0.2f, -5), (-2.8f, -3.4f), (3, -4) })
                c.Ball(Makings.Glaze(Makings.Cocoa), new(x, y, 2.2f), 0.9f);
        }), Finds.Chair.Seen(-24),
    ];
}
