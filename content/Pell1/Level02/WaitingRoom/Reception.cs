using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using Pell_Common.LevelKit;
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
        toSurgery = LeadsOn(corner.Way("to the surgery", surgery, 1350, 350, 170, 390), 0).Sounds(HouseSounds.Footstep1).Hidden();
        toSurgery.Clicked.Calls(script.EnterSurgery);
        var counter = ZoomShot(25, corner.Area("reception", 1350, 350, 170, 390), Reception.Ground);
        var steps = StepsIn(15, counter, inOrder: true);
        var lit = counter.Part(Reception.Board).Hidden();
        var called = counter.Part(Reception.Called).Hidden();
        var lamp = counter.Part(Reception.Lamp).Hidden();
        var cradle = counter.Part(Reception.Cradle);
        var phone = counter.Part(Reception.Phone).Hidden();
        var question = counter.Part(Reception.Question).Hidden();
        TapDecoration(counter.Part(Reception.Bell).Says(Line(31), Line(77)), ShakeEffect.ShakeScale, HouseSounds.ShipBell);
        var board = counter.Area("dark board", 470, 40, 640, 290).Says(Line(32));
        var rings = counter.Over(Reception.Bell).Hidden();
        var screen = ZoomShot(26, counter.Area("telephone in its cradle", 210, 240, 320, 370).Hidden(), ReceptionWall.Ground);
        var display = ZoomShot(27, counter.Area("number board", 470, 40, 640, 290).Hidden(), ReceptionWall.Ground);
        var sheet = counter.Part(Reception.Sheet);

        var uncover = steps.Click(sheet).Says(Line(29)).Sounds(HouseSounds.Cloth)
            .Plays(0.7f, clip => clip.Vanish(sheet)).Hides(sheetInRoom);
        var laid = Waits(steps.Drop(Phone, Reception.Cradle).Says(Line(30)).Sounds(HouseSounds.LockNotch)
            .Plays(0.7f, clip => clip.Vanish(cradle, 0.2f).Appear(phone)));
        uncover.Shows(laid);
        laid.Hides(laid, cradle).Shows(phone, rings);
        steps.Click(rings).Says(Line(31)).Sounds(HouseSounds.ShipBell)
            .Plays(0.5f, clip => clip.Appear(question, 0.3f)).Hides(rings).Shows(screen)
            .Completed.Says(Line(59));
        steps.Automatic().Sounds(HouseSounds.GearTurns)
            .Plays(1.6f, clip => clip.At(0.7f, Sound(HouseSounds.GearTurns).Play).At(1.3f, Sound(HouseSounds.DoorOpen).Play))
            .Hides(counter, counterInRoom).Shows(openInRoom, toSurgery)
            .ThenCloses(0.5f).Completed.Says(Line(33)).Calls(script.WallTurned);

        var eyeTest = new EyeTestKeypad();
        phoneCode = Riddle(4, screen, eyeTest).Tips(-1, 4).Lacks("Pell_L2_NoCode_Eyes");
        phoneCode.Solved.Calls(script.MoblieSolving_2Completed);
        script.M_2SolvingobjectsToDeactivate = [screen.Trigger, board, question];
        script.M_2SolvingobjectsToEnable = [display.Trigger, lit];
        script.MoblieSolving = eyeTest.Board;

        number = Riddle(5, display, new WaitingNumber(), tips: 5);
        number.Manager.CanShowSolvingCanvas = true;
        number.Solved.Calls(script.SceretDoorSolving);
        (script.SceretDoorToDeactivate, script.SceretDoorobjectsToEnable) = ([display.Trigger], [called, lamp]);
    }
}

/// <summary>Under the sheet: the counter of a reception, with a cradle for a telephone, a bell that says please, and a board that
/// calls numbers.</summary>
internal sealed class Reception() : CloseUp(SurgeryLight.Neon)
{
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

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(Whole, SurgeryMaterials.WaitingRoomPaper, 170);
            using (var seam = Paths.Box(new SKRect(60, -20, 1200, 900)))
                p.Line(seam, Tone.Shade.Fade(0.7f), 7);
            p.Hollow(Whole, 90, strength: 0.7f);
            p.Plate(new SKRect(470, 40, 1110, 330), SurgeryMaterials.Chrome, 34, 8);
            p.Fill(new SKRect(500, 70, 1080, 300), new(34, 34, 62), 18);
            p.Hollow(new SKRect(500, 70, 1080, 300), 30, 18);
            Digits(p, new SKColor(96, 88, 120));
            p.Plate(new SKRect(120, 90, 390, 250), SurgeryMaterials.Cream, 14, 5);
            p.Put(Items.Ticket, 255, 226, 112, Footing.Hanging);
            p.Form(new SKRect(778, 326, 802, 366), SurgeryMaterials.Chrome, 3, upright: true);
            p.MetalRing(790, 390, 38, 26, SurgeryMaterials.Chrome);
            using (var bulb = Paths.Circle(790, 390, 27))
                p.Form(bulb, new Material(new(58, 112, 84), Grain.None, Gloss: 0.7f), 4);
            p.Form(new SKRect(-20, 600, 1280, 900), SurgeryMaterials.MintEnamel.Lit(-0.14f), 10);
            for (var x = 20; x < 1260; x += 120)
                p.Line(x, 690, x, 870, Tone.Shade.Fade(0.3f), 6);
            p.Form(new SKRect(-20, 590, 1280, 680), SurgeryMaterials.CreamEnamel, 20);
            Please(p);
        });
        s.Apart("reception-cradle", Stand);
        s.Apart("reception-phone", p =>
        {
            p.Put(Items.Phone, 380, 580, 320, Footing.Hanging);
            p.Form("M206 560L524 560L540 620L190 620Z", SurgeryMaterials.Chrome.Lit(0.05f), 6, 8);
        });
        s.Apart("reception-question", p =>
        {
            // The glass of the telephone as it stands in its cradle.
            const float Scale = 320 / 220f;
            var glass = SKRect.Create(351 + OriskasTelephone.Screen.Left * Scale,
                580 + (OriskasTelephone.Screen.Top - 108) * Scale, OriskasTelephone.Screen.Width * Scale,
                OriskasTelephone.Screen.Height * Scale);
            p.Fill(glass, new(24, 60, 74), 4);
            p.Eye(glass.MidX, glass.Top + 62, 84, new(180, 255, 232));
            for (var line = 0; line < 4; line++)
                p.Line(glass.MidX - 18 - line * 10, glass.Top + 122 + line * 30, glass.MidX + 18 + line * 10,
                    glass.Top + 122 + line * 30, line == 3 ? new SKColor(255, 216, 120) : new(120, 190, 190), 10);
            p.Later(q => q.Glow(glass.MidX, glass.MidY, 170, new(120, 240, 220), 0.35f));
        });
        s.Apart("reception-bell", p => p.Put(Finds.DeskBell, 760, 622, 190));
        s.Apart("reception-board", p => LitBoard(p, "00"));
        s.Apart("reception-called", p => LitBoard(p, "48"));
        s.Apart("reception-lamp", p =>
        {
            using var bulb = Paths.Circle(790, 390, 24);
            p.Form(bulb, new Material(new(130, 250, 150), Grain.None, Gloss: 0.4f), 4);
            p.Shining(bulb);
            p.Later(q => q.Glow(790, 390, 90, new(120, 255, 150), 0.7f));
        });
        s.Apart("reception-sheet", Cloth);
    }

    private static void Stand(Painter p)
    {
        p.Form("M220 600L250 420L480 420L510 600Z", SurgeryMaterials.Chrome, 6, 14);
        p.Fill(new SKRect(270, 436, 460, 580), Tone.Shade.Lit(0.14f), 10);
        p.Hollow(new SKRect(270, 436, 460, 580), 20, 10);
        p.Form("M206 560L524 560L540 620L190 620Z", SurgeryMaterials.Chrome.Lit(0.05f), 6, 8);
    }

    private static void Please(Painter p)
    {
        p.Form("M940 616L962 496L1128 496L1150 616Z", SurgeryMaterials.Cream, 5, 8);
        p.Text("Please", 1045, 570, 50, new(150, 50, 84));
    }

    /// <summary>One cloth over the board, one over the counter: what lies under them can be guessed.</summary>
    private static void Cloth(Painter p)
    {
        var cloth = SurgeryMaterials.Cream with { Grain = Grain.Cloth };
        p.Cover(new SKRect(70, 4, 1160, 446), cloth.Lit(-0.16f), 22, q =>
        {
            q.Fill(new SKRect(470, 40, 1110, 330), SKColors.Black, 34);
            q.Fill(new SKRect(120, 90, 390, 250), SKColors.Black, 14);
        });
        p.Cover(new SKRect(40, 380, 1224, 880), cloth, 26,
            q =>
            {
                Stand(q);
                q.Put(Finds.DeskBell, 760, 622, 190, Footing.Free);
                Please(q);
            },
            q => q.Fill(new SKRect(96, 600, 1164, 900), SKColors.Black, 10));
    }

    private static void LitBoard(Painter p, string number)
    {
        p.Fill(new SKRect(500, 70, 1080, 300), new(44, 38, 72), 18);
        Digits(p, new SKColor(255, 214, 120), number);
        p.Later(q => q.Glow(790, 186, 330, new(255, 196, 110), 0.4f));
    }

    private static void Digits(Painter p, SKColor color, string number = "00")
    {
        foreach (var (x, digit) in new[] { (680f, number[..1]), (900, number[1..]) })
        {
            p.Fill(Paths.Rect(x - 96, 90, 192, 190), new SKColor(24, 22, 44), 12);
            p.Text(digit, x, 250, 180, color);
            p.Line(x - 96, 185, x + 96, 185, Tone.Shade, 5);
        }
    }
}

/// <summary>The wallpaper around the telephone in its cradle, and around the board that calls numbers.</summary>
internal sealed class ReceptionWall() : CloseUp(SurgeryLight.Neon)
{
    public static Painting Ground { get; } = new ReceptionWall().Background("reception-wall");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Papered(Whole, SurgeryMaterials.WaitingRoomPaper, 170);
        p.Hollow(Whole, 100);
    });
}

/// <summary>What the telephone asks in its cradle: line four of the eye test.</summary>
public sealed class EyeTestKeypad() : Keypad("6083", "MoblieSolving_2Completed", hint: 109)
{
    private static readonly SKColor Glass = new(150, 226, 206), Lit = new(255, 216, 120);

    protected override Painting Plate { get; } =
        PlateOf("eye-test-plate", SurgeryLight.Neon, new(new(70, 62, 96), Grain.None, Gloss: 0.2f), wheels: 4, (p, i, x, y) =>
    {
        if (i == 1)
            p.Eye(x - 60, y, 90, Glass);
        if (i != 2)
            return;
        for (var line = 0; line < 4; line++)      // four lines, the last one lit
            p.Line(x - 96, y - 36 + line * 24, x + 20 + line * 24, y - 36 + line * 24, line == 3 ? Lit : Glass.Fade(0.4f), 9);
    });
}
