/*
 * Puts the hotel computer into the scene and paints it in close-up. AtComputer opens the view with
 * the question showing and the record hidden, then lays a code pad over it. HotelComputer paints
 * the background, the question, the record and eleven keys as separate pictures. ComputerPad takes
 * its plate, keys and window positions from there, so what is drawn and what is pressed share one
 * set of numbers. Solving the code calls the script, and the step called answers brings up the
 * record.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_4;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtComputer(Place counter)
    {
        var computer = ZoomShot(1, counter.Area("computer", 1030, 396, 176, 166), HotelComputer.Ground).Stays()
            .Refuses("Pell_L4_WantsNumbers", GuestCard)
            .Refuses("Pell_L4_OnlyNumbers");
        var answers = StepsIn(4, computer);
        // The question is not taken away when the record comes up. It need not be, because the
        // record paints a whole screen of its own over it.
        var (question, record) = (computer.Part(HotelComputer.Question), computer.Part(HotelComputer.Record).Hidden());
        counter.FromAfar(1024, 415, width: 183, question, record);
        answers.Automatic().Sounds(InterfaceSounds.SmallClick).Plays(0.6f, clip => clip.Appear(record));
        computerCode = Riddle(1, computer, new ComputerPad(), tips: 0);
        computerCode.Solved.Calls(script.BG1_ComputerSolvingSolved);
        script.computerSolving = computerCode.Manager;
        // The cover reaches from (60, 40) to (1200, 820), which takes in the screen and the whole
        // row of keys at y 706 to 790.
        script.computerText = computerCode.CoveredBy(computer.Area("no code yet", 60, 40, 1140, 780).Says(Line(5)));
    }
}

/// <summary>The computer of the reception. Somebody has stuck a drawn safe beside its screen.</summary>
internal sealed class HotelComputer() : CloseUp(HotelLight.Reception)
{
    public static readonly SKRect Screen = new(190, 70, 950, 540);
    public static readonly SKColor Bright = new(236, 255, 190);

    private static readonly SKColor Light = new(110, 214, 150);
    /// <summary>
    /// Static initialisers run from top to bottom, so View has to stand above the paintings taken
    /// from it. Below them it would still be null.
    /// </summary>
    private static readonly HotelComputer View = new();
    public static Painting Ground { get; } = View.Background("hotel-computer");

    /// <summary>Four windows below the drawn safe, two below a bed.</summary>
    public static Painting Question { get; } = View.Part("hotel-computer-question");

    /// <summary>From 0 to 9, and one that deletes.</summary>
    public static IReadOnlyList<Painting> Keys { get; } = [.. Enumerable.Range(0, 11)
        .Select(key => View.Part($"hotel-computer-key-{key}", SKRectI.Round(KeyAt(key).Shrink(-CodePad.KeyMargin))))];

    /// <summary>Rooms 41 to 48, each with the three signs of its card. The last one counts.</summary>
    public static Painting Record { get; } = View.Part("hotel-computer-record");

    /// <summary>
    /// Screen.MidX is 570, so window 0 sits at 290 and window 5 at 850, and the row of six is
    /// centred on the screen.
    /// </summary>
    public static SKPoint Window(int number) => new(Screen.MidX + (number - 2.5f) * 112, 350);

    /// <summary>As on a telephone, 0 comes after 9.</summary>
    private static SKRect KeyAt(int key) => Paths.Rect(106 + (key == 10 ? 10 : (key + 9) % 10) * 96, 706, 84, 84);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, HotelMaterials.Mahogany);
            p.Hollow(Whole, 80);
            p.Form(new SKRect(90, -30, 1170, 640), HotelMaterials.Enamel.Of(new(232, 218, 186)), 60);
            p.Plate(Screen.Shrink(-46), HotelMaterials.Enamel.Of(new(206, 190, 158)), 44, 9);
            DeskThings.Screen(p, Screen);
            p.Ball(1110, 596, 13, new(new(110, 236, 150), Grain.None));
            p.Form(new SKRect(60, 664, 1200, 900), HotelMaterials.Enamel.Of(new(218, 202, 170)), 26);
            for (var key = 0; key <= 10; key++)
                Key(p, key);
            Note(p);
        });
        for (var i = 0; i <= 10; i++)
        {
            // The loop has one i for all its turns. A painter that ran after the loop would find
            // 11 in it, so each gets a copy.
            var key = i;
            s.Apart($"hotel-computer-key-{key}", p => Key(p, key));
        }
        s.Apart("hotel-computer-question", p =>
        {
            DeskThings.Screen(p, Screen);
            // Windows 0 and 3 lie at 290 and 626, so the safe stands at 458, above the middle of
            // its four. The bed stands at 794, between 738 and 850.
            using (p.At((Window(0).X + Window(3).X) / 2, 178))
                Safe(p, Light);
            p.Print("game-icons:bed", (Window(4).X + Window(5).X) / 2, 182, 120, Light);
            for (var i = 0; i < 6; i++)
                p.Line(Paths.Box(Paths.Rect(Window(i).X - 46, Window(i).Y - 58, 92, 116), 10), Light, 5);
        });
        s.Apart("hotel-computer-record", p =>
        {
            DeskThings.Screen(p, Screen);
            for (var room = 0; room < 8; room++)
            {
                // Room 41 is at y 116 and each next one 42 lower, down to 47 at 368. Room 48
                // leaves the list for y 442, larger and brighter, inside the box drawn below.
                var (y, color) = (room < 7 ? 116f + room * 42 : 442, room < 7 ? Light.Fade(0.55f) : Bright);
                var size = room < 7 ? 34f : 58;
                p.Text($"{41 + room}", 270, y + size * 0.34f, size * 1.1f, color);
                for (var i = 0; i < 3; i++)
                    p.Print($"game-icons:{CardKeypad.SignOf(room, i)}", 380 + i * (room < 7 ? 62 : 84), y, size * 1.1f, color);
                if (room < 7)
                    p.Line(600, y, 640 + room * 37 % 170, y, Light.Fade(0.35f), 7);
            }
            p.Text("18:00", 760, 450, 46, Bright);
            p.Text("Key: Director", 772, 500, 40, Bright);
            using var line = Paths.Box(new SKRect(222, 404, 920, 520), 12);
            p.Line(line, Bright.Fade(0.8f), 4);
            p.Later(q => q.Glow(570, 450, 380, Light, 0.22f));
        });
    }

    /// <summary>
    /// Background and loose keys both come through here, so each loose key lies exactly on its
    /// painted twin. Slots are 96 apart: key 1 is at x 106, key 0 at 970 and key 10 at 1066.
    /// </summary>
    private static void Key(Painter p, int number) => CodePad.PaintKey(p, KeyAt(number), number, HotelMaterials.Enamel, new SKColor(96, 62, 54));

    /// <summary>The safe of the photo, in pencil.</summary>
    private static void Note(Painter p)
    {
        using var place = p.At(1096, 190, 6);
        p.Form(Paths.Rect(-92, -96, 184, 192), Material.Parchment.Of(new(252, 226, 120)), 4);
        p.Shadow(Paths.Rect(-92, -96, 184, 192), 3, 0.2f);
        Safe(p, new(84, 60, 70));
    }

    /// <summary>About (0, 0).</summary>
    private static void Safe(Painter p, SKColor ink)
    {
        // Callers must move the origin first. The note and the screen share this drawing, which is
        // how the player can match one to the other.
        p.Line(Paths.Box(Paths.Rect(-56, -62, 112, 122), 8), ink, 6);
        for (var i = 0; i < 4; i++)
            p.Line(Paths.Box(Paths.Rect(-44 + i * 23, -46, 18, 26)), ink, 4);
        p.Line(Paths.Circle(0, 20, 18), ink, 5);
        p.Line(-26, 20, 26, 20, ink, 4);
    }
}

/// <summary>What the hotel's computer asks: the code of the drawn safe, then a room.</summary>
public sealed class ComputerPad() : CodePad("839648", LevelManager_4.ComputerPadSolved)
{
    /// <summary>
    /// The code has six digits for the six windows of this plate, and its last two are the room in
    /// the bright row of the record.
    /// </summary>
    protected override Painting Plate => HotelComputer.Question;

    protected override IReadOnlyList<Painting> Faces { get; } = FacesOf("computer-digit", 96, HotelComputer.Bright);

    protected override IReadOnlyList<Painting> Keys => HotelComputer.Keys;

    protected override SKPoint Window(int number) => HotelComputer.Window(number);
}
