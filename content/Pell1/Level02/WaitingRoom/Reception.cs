/*
 * Runs the reception puzzle and models its pictures. AtReception builds the counter's zoom shot
 * and an ordered run of steps: pull off the sheet, lay the telephone in its cradle, ring the bell,
 * and last the turning wall, which opens the way to the surgery. The bell gives access to the
 * first of two locks, the eye test on the telephone; the second is the number board, and script
 * receives the lists of things to exchange after either. Reception and ReceptionWall model the
 * close views, and EyeTestKeypad holds the code 6083 and its plate.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_2;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    /// <summary>The telephone, the bell, and a number to be called: then the wall turns.</summary>
    private void AtReception(Place corner)
    {
        var openInRoom = corner.Part(GarageRoom.CounterOpen).Hidden();
        var counterInRoom = corner.Part(GarageRoom.Counter);
        var sheetInRoom = corner.Part(GarageRoom.CounterSheet);
        // The way out and the counter's zoom area share one rectangle, so the last step has to
        // hide the counter as it shows the way.
        toSurgery = LeadsOn(corner.Way("to the surgery", surgery, 1350, 350, 170, 390), 0).Sounds(HouseSounds.Footstep1).Hidden();
        toSurgery.Clicked.Calls(script.EnterSurgery);
        var counter = ZoomShot(25, corner.Area("reception", 1350, 350, 170, 390), Reception.Ground);
        // In order: the telephone cannot go into the cradle before the sheet is off, nor the bell
        // count before the telephone lies there.
        var steps = StepsIn(15, counter, inOrder: true);
        var lit = counter.Part(Reception.Board).Hidden();
        var called = counter.Part(Reception.Called).Hidden();
        var lamp = counter.Part(Reception.Lamp).Hidden();
        var cradle = counter.Part(Reception.Cradle);
        var phone = counter.Part(Reception.Phone).Hidden();
        var question = counter.Part(Reception.Question).Hidden();
        TapDecoration(counter.Part(Reception.Bell).Says(Line(31), "Pell_L2_BellAndPhone"), ShakeEffect.ShakeScale, HouseSounds.ShipBell);
        Letter(counter.Area("sign beside the bell", 946, 508, 224, 112).Says(Line(31), "Pell_L2_BellAndPhone"), "Pell_L2_Please", width: 200, by: TextStyles.OldHand.At(58).Centred().Shrinking(0.6f), y: 0);
        // Covers the same rectangle as display. The two are exchanged after the eye test, when the
        // dark board becomes one that can be opened.
        var board = counter.Area("dark board", 470, 40, 640, 290).Says(Line(32));
        // An overlay on the bell. While it is hidden, a tap just shakes the bell; once the
        // telephone is in, the tap is a step.
        var rings = counter.Over(Reception.Bell).Hidden();
        var screen = ZoomShot(26, counter.Area("telephone in its cradle", 210, 240, 320, 370).Hidden(), ReceptionWall.Ground);
        var display = ZoomShot(27, counter.Area("number board", 470, 40, 640, 290).Hidden(), ReceptionWall.Ground);
        var sheet = counter.Framed("sheets").Part(Reception.Sheet);

        var uncover = steps.Click(sheet).Says(Line(29)).Sounds(HouseSounds.Cloth)
            .Plays(1.2f, clip => clip.Turn(sheet, 5, 0, 0.5f, Ease.InQuad).Shift(sheet, -60, 70, 0, 0.4f, Ease.InOutSine).Shift(sheet, -420, -900, 0.4f, 1.1f, Ease.InQuad)
                .Vanish(sheet, 0.9f)).Hides(sheetInRoom);
        uncover.Completed.Says(Line(108));
        // The drop, held as a thing that can be shown and hidden: it waits until uncover shows it,
        // and hides itself once used.
        var laid = Waits(steps.Drop(Phone, Reception.Cradle).Says(Line(30)).Sounds(HouseSounds.LockNotch)
            .Plays(0.7f, clip => clip.Vanish(cradle, 0.2f).Appear(phone)));
        uncover.Shows(laid);
        laid.Hides(laid, cradle).Shows(phone, rings).Completed.Says("Pell_L2_PhoneIsIn");
        steps.Click(rings).Says(Line(31)).Sounds(HouseSounds.ShipBell)
            .Plays(0.5f, clip => clip.Appear(question, 0.3f)).Hides(rings).Shows(screen)
            .Completed.Says(Line(59));
        // No tap belongs to this step. It takes the counter away, both the close view and the one
        // in the room, puts the open wall and the way in its place, and tells the script.
        steps.Automatic().Sounds(HouseSounds.GearTurns)
            .Plays(1.6f, clip => clip.At(0.7f, Sound(HouseSounds.GearTurns).Play).At(1.3f, Sound(HouseSounds.DoorOpen).Play))
            .Hides(counter, counterInRoom).Shows(openInRoom, toSurgery)
            .ThenCloses(0.5f).Completed.Says(Line(33)).Calls(script.WallTurned);

        var eyeTest = new EyeTestKeypad();
        // Kept in a field because WaitingRoom later ties the eye chart to it as a clue.
        phoneCode = Lock(4, screen, eyeTest, script.MoblieSolving_2Completed).Tips(-1, 4).Lacks("Pell_L2_NoCode_Eyes");
        // The first list holds what the solved telephone makes idle, the second what began hidden:
        // the number board's trigger and its lit digits.
        script.M_2SolvingobjectsToDeactivate = [screen.Trigger, board, question];
        script.M_2SolvingobjectsToEnable = [display.Trigger, lit];

        number = Lock(5, display, new WaitingNumber(), script.SceretDoorSolving, tips: 5);
        (script.SceretDoorToDeactivate, script.SceretDoorobjectsToEnable) = ([display.Trigger], [called, lamp]);
    }
}

/// <summary>Under the sheet: the counter of a reception, with a cradle for a telephone, a bell that says please, and a board that
/// calls numbers.</summary>
internal sealed class Reception() : SmallSet(SurgeryLight.Neon, centimetre: 12, above: 6, far: 170)
{
    /// <summary>
    /// Height of the counter's surface, with y growing downwards. The slab is 3.2 thick around Top
    /// + 1.6, so its upper face is at Top.
    /// </summary>
    private const float Top = 15;

    /// <summary>
    /// Digits compares with Amber to tell lit from unlit, so another colour would be drawn without
    /// ground or glow.
    /// </summary>
    private static readonly SKColor Unlit = new(96, 88, 120), Amber = new(255, 206, 110);

    private static readonly Reception View = new();
    public static Painting Ground { get; } = View.Background("reception");
    public static Painting Cradle { get; } = View.Part("reception-cradle");
    public static Painting Phone { get; } = View.Part("reception-phone");
    public static Painting Question { get; } = View.Part("reception-question");
    public static Painting Bell { get; } = View.Part("reception-bell");
    public static Painting Board { get; } = View.Part("reception-board");
    public static Painting Called { get; } = View.Part("reception-called");
    public static Painting Lamp { get; } = View.Part("reception-lamp");
    public static Painting Sheet { get; } = View.Part("reception-sheet");

    protected override void Build(Set set)
    {
        set.PaperedWall(60, -20, 190, 11);
        set.Shape(c =>
        {
            c.Block(SurgeryMaterials.CreamEnamel.Lit(-0.12f), new(0, Top + 1.6f, 2), new(110, 3.2f, 36), 1.4f);
            c.Rod(SurgeryMaterials.Chrome, 0.8f, 0.8f, 0, new(-54, Top + 2, 20.4f), new(54, Top + 2, 20.4f));
            // Nine panels at a step of 12.2 and 11.8 wide leave gaps of 0.4; i - 4 centres them on
            // 0, from -48.8 to 48.8.
            for (var i = 0; i < 9; i++)
                c.Block(SurgeryMaterials.MintEnamel.Lit(-0.22f), new((i - 4) * 12.2f, Top + 22, 14), new(11.8f, 36, 6), 1.6f);
        });
        set.Shape(c =>
        {
            foreach (var x in new[] { -10f, 36 })
                c.Rod(SurgeryMaterials.Chrome, 1.3f, 1.3f, 0, new(x, Top, -11), new(x, -14, -11));
            c.Block(SurgeryMaterials.Chrome.Lit(-0.1f), new(13, -20.6f, -11), new(54, 24, 6), 3);
            c.Block(Makings.Glaze(new(34, 32, 60)), new(13, -20.6f, -8), new(48, 18.6f, 2), 1);
            foreach (var x in new[] { 1.6f, 24.4f })
                c.Block(Makings.Glaze(new(50, 44, 80)), new(x, -20.6f, -7), new(20, 16.4f, 1.6f), 1);
            c.Ring(SurgeryMaterials.Chrome, new(13, -5.4f, -9), 2.6f, 0.7f);
            // The dark lamp. The lit one, reception-lamp, sits at the same spot, 0.2 nearer and
            // 0.2 bigger, so it covers this.
            c.Ball(Makings.Glaze(new(62, 112, 86)), new(13, -5.4f, -9), 2.3f);
            c.Rod(SurgeryMaterials.Chrome, 0.9f, 0.9f, 0, new(13, -9, -10), new(13, -7, -10));
        });
        set.Shape(c =>
        {
            c.Block(SurgeryMaterials.CreamEnamel.Lit(-0.14f), new(-33, -19, -18), new(25, 16, 2.4f), 1.4f);
            c.Block(new(new(236, 168, 172), Grain.Paper, 1, 0.4f), new(-33, -18.6f, -16.4f), new(19, 10.6f, 0.8f), 0.3f);
            c.Ball(SurgeryMaterials.Chrome, new(-33, -25.4f, -16.4f), 1.1f);
        });
        set.Put(new(c => c.Block(SurgeryMaterials.CreamEnamel.Lit(-0.08f), new(0, -4.6f, 0), new(17, 9.4f, 1), 0.4f)), 35, Top,
            9, -8, -14);
        set.Put(Finds.Hibiscus, 49, Top, -6, -20, scale: 0.9f);
        set.Apart("reception-cradle", new(Holder), -21, Top, 3, 6);
        // Brings its own holder, because the cradle is hidden once the telephone is in.
        set.Apart("reception-phone", new(c =>
        {
            Holder(c);
            using (c.At(0, -2.4f, -0.6f, nod: -12, scale: 1.5f))
                Phones.Case(c, new(96, 186, 166));
        }), -21, Top, 3, 6);
        // Repeats the telephone's place and tilt exactly, so that the question fits its screen.
        set.Apart("reception-question", new(c =>
        {
            using (c.At(0, -2.4f, -0.6f, nod: -12, scale: 1.5f))
                Phones.EyeTest(c);
        }), -21, Top, 3, 6);
        set.Apart("reception-bell", Finds.DeskBell, 11, Top, 8, scale: 1.25f);
        set.Apart("reception-lamp", new(c => c.Ball(Makings.Glaze(new(120, 246, 146)) with { Glow = 0.9f }, default, 2.5f)),
            13, -5.4f, -8.8f);
        set.Apart("reception-sheet", new(Cloth), 0, 0, 0);
    }

    protected override void Air(Scenery s)
    {
        s.OnBack(p =>
        {
            Digits(p, Unlit, "00");
            // The number on the pink paper, the same that the board shows when reception-called
            // appears.
            p.Text("48", 262, 242, 82, new(150, 44, 72), by: Writing.Sign);
        });
        s.Apart("reception-board", p => Digits(p, Amber, "00"));
        s.Apart("reception-called", p => Digits(p, Amber, "48"));
    }

    /// <summary>A stand of chrome with a lip that a telephone leans in.</summary>
    private static void Holder(Clay c)
    {
        c.Block(SurgeryMaterials.Chrome, new(0, -1.2f, 0), new(17, 2.4f, 13), 1);
        using (c.At(0, -2, -3.4f, nod: -12))
            c.Block(SurgeryMaterials.Chrome.Lit(-0.1f), new(0, -7, 0), new(11, 15, 1.6f), 0.8f);
        c.Block(SurgeryMaterials.Chrome.Lit(0.06f), new(0, -3, 3.4f), new(15, 3, 1.6f), 0.7f);
    }

    /// <summary>A sheet over each thing, none of them long enough: one sees a rim of the boards, and the button of the bell.</summary>
    private static void Cloth(Clay c)
    {
        c.Over(new(13, -34, -4.4f), 57, 21, 10);
        c.Over(new(-33, -28.4f, -13), 28, 14.4f, 6);
        c.Patch(Makings.Cloth(new(214, 150, 96)), Makings.Cloth(Makings.Navy), new(29, -22, -3.2f), 4.4f, roll: -12);
        // Same place and scale as reception-bell. If the bell, the cradle or the card moves in
        // Build, its cover here has to follow.
        using (c.At(11, Top, 8, scale: 1.25f))
        {
            c.Over(DustSheets.Bell);
            c.Ball(Makings.Glaze(Makings.Red), new(0, -10.9f, 0), new Vector3(1.8f, 0.9f, 1.8f));
        }
        using (c.At(-21, Top, 3, 6))
            c.Over(new(Holder), peep: 0.6f);
        using (c.At(35, Top, 9, -8, -14))
            c.Over(new(0, -10, 1.8f), 18.6f, 9.4f, 3, 0.5f);
        c.Block(DustSheets.Linen, new(0, Top - 0.1f, 2), new(112, 0.8f, 40), 0.4f);
        // The linen is 40 deep around z = 2, so its front edge, where the fall begins, is at 22.
        c.Fall(new(0, Top, 22), 112, 6, 0.8f);
    }

    /// <summary>
    /// Paints two digits from a string of two: 48 gives 4 at x = 649 and 8 at 911. An empty string
    /// would throw at number[..1].
    /// </summary>
    private static void Digits(Painter p, SKColor color, string number)
    {
        foreach (var (x, digit) in new[] { (649f, number[..1]), (911, number[1..]) })
        {
            // Lit digits need a ground of their own to hide the dull 00 beneath them.
            if (color == Amber)
                p.Fill(Paths.Rect(x - 106, 104, 212, 178), new SKColor(58, 48, 84), 10);
            p.Text(digit, x, 256, 168, color);
            // Drawn over the digit, at half the height of its ground: 104 + 178 / 2 = 193.
            p.Line(x - 112, 193, x + 112, 193, Tone.Shade.Fade(0.8f), 5);
        }
        // One glow for both digits, from the middle between them: (649 + 911) / 2 = 780.
        if (color == Amber)
            p.Later(q => q.Glow(780, 193, 330, new(255, 196, 110), 0.4f));
    }
}

/// <summary>The wallpaper around the telephone in its cradle, and around the board that calls numbers.</summary>
internal sealed class ReceptionWall() : SmallSet(SurgeryLight.Neon, centimetre: 20, above: 9, far: 130)
{
    private const float Top = 19;

    /// <summary>
    /// One picture serves two zoom shots, that of the telephone and that of the number board.
    /// </summary>
    public static Painting Ground { get; } = new ReceptionWall().Background("reception-wall");

    protected override void Build(Set set)
    {
        set.PaperedWall(Top, -9, 90, 7);
        set.Shape(c =>
        {
            c.Block(SurgeryMaterials.CreamEnamel.Lit(-0.12f), new(0, Top + 1.6f, 0), new(90, 3.2f, 22), 1);
            c.Rod(SurgeryMaterials.Chrome, 0.6f, 0.6f, 0, new(-45, Top + 2, 11.4f), new(45, Top + 2, 11.4f));
        });
        set.Put(Set.Lying(new(Finds.Pencil), 76), -18, Top, 5, scale: 0.36f);
        set.Put(Finds.RubberStamp, 22, Top, 3, turn: 20, scale: 0.42f);
    }
}

/// <summary>What the telephone asks in its cradle: line four of the eye test.</summary>
public sealed class EyeTestKeypad() : Keypad("6083", LevelManager_.EyeTestKeypadSolved, hint: 109)
{
    private static readonly Material Glass = Makings.Glaze(new(150, 226, 206)), Lit = new(new(255, 216, 120), Grain.None) { Glow = 0.5f };

    /// <summary>
    /// Four wheels, one for each digit of 6083.
    /// </summary>
    protected override Painting Plate { get; } = PlateOf("eye-test-plate", Mood.Board, Makings.Glaze(new(156, 104, 176)), wheels: 4, (p, i, x, y) =>
    {
        if (i == 1)
            p.Sculpt(x + 83, y, (c, _) =>
            {
                c.Cut(Makings.White, "M-19 0C-16 -4.4 -10 -4.4 -7 0C-10 4.4 -16 4.4 -19 0Z", 1.6f, 0.6f);
                c.Ball(Makings.Glaze(new(60, 150, 160)), new(-13, 0, 0.8f), new Vector3(2.2f, 2.2f, 0.9f));
                c.Ball(Makings.Dark, new(-13, 0, 1.4f), new Vector3(1.1f, 1.1f, 0.6f));
                // The rods lie at -3.9, -1.3, 1.3 and 3.9 and grow by 2.6 in length. The lowest,
                // with line == 3, is lit and points to the fourth row of the chart.
                for (var line = 0; line < 4; line++)      // four lines, the last one lit
                    c.Rod(line == 3 ? Lit : Glass, 0.6f, 0.6f, 0, new(-1, line * 2.6f - 3.9f, 0), new(9 + line * 2.6f, line * 2.6f - 3.9f, 0));
            });
    }, floor: new(92, 60, 128), relief: "spectacles", body: KeypadBody.Round);
}
