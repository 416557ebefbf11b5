/*
 * Sets up the computer, first as a lock that asks for four digits and then as a plan of the house
 * on which the player chooses a way. Computer lays three spots on one place: the plain answer, the
 * hidden plan and the log-in. Logging in swaps the log-in for the plan, and either choice hides
 * the plan and leaves the plain answer. Screen paints the plan and LogIn the locked computer with
 * its keys, while MoonPad is the lock and takes its question, keys and windows from LogIn.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_7;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    private void Computer()
    {
        var place = ControlRoom.Lens.On(740, 520, 244, 268);
        control.Area("computer", place).Says("Pell_L7_PlanKnown");
        var plan = ZoomShot(12, control.Area("plan on the screen", place).Hidden(), Screen.Ground);
        plan.Greets("Pell_L7_ThePlan");
        // Keeps the ward on the plan as a second way to the choice, for a player who has closed
        // the pop-up without deciding.
        think = plan.Area("ward on the plan", 170, 80, 920, 650).Refuses("Pell_L7_OnlyAPlan");
        choice = Choice("Pell_L7_Choice_0", "Pell_L7_Choice_A", "Pell_L7_Choice_B", canWait: true);
        think.Clicked.Calls(choice.ShowDynamicGameplayPopUp);
        var reads = plan.Group("she reads the plan").Object.Add<Animator>();
        reads.Entry = "reads";
        // The pop-up opens by itself after 5 s of reading, inside a clip of 5.2 s.
        reads.Clip("reads", 5.2f).At(5, choice.ShowDynamicGameplayPopUp);
        // The answers only tell the script. What changes in the room hangs on DoorChosen and
        // ShaftChosen.
        choice.OnOptionA.Calls(script.OptionA);
        choice.OnOptionB.Calls(script.OptionB);

        var logIn = ZoomShot(11, control.Area("computer, locked", place), LogIn.Ground);
        computerLock = Riddle(1, logIn, new MoonPad(), tips: 2);
        computerLock.Solved.Calls(script.ComputerSystemCompletedBG2);
        (script.moons, script.unknownMoons) = (computerLock.Manager,
            computerLock.CoveredBy(logIn.Area("nights not seen yet", 60, 40, 1140, 780).Says("Pell_L7_NoCode_Moons")));
        script.LoggedIn.Hides(logIn).Shows(plan, control.Part(ControlRoom.PlanOnTheComputer).Hidden());
        script.ShaftChosen.Hides(plan);
        script.DoorChosen.Hides(plan);
    }
}

/// <summary>The computer: first it asks for a number, then it shows a plan of the house.</summary>
internal sealed class Screen() : CloseUp(ClinicLight.Control)
{
    private static readonly SKRect Glass = new(170, 80, 1090, 730);
    private static readonly SKColor Line = new(190, 255, 230);

    /// <summary>The ward on the plan.</summary>
    public static readonly SKRect Ward = new(560, 190, 800, 420);

    /// <summary>
    /// Stands before Ground, which is asked of it as soon as the class is set up.
    /// </summary>
    private static readonly Screen View = new();
    public static Painting Ground { get; } = View.Background("screen");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Blocks(Whole, Material.Tile.Of(new(64, 108, 118)), 280, 190, 10, vary: 0.1f);
        p.Form(new SKRect(90, 14, 1170, 812), ClinicLight.Enamel.Lit(-0.16f), 80);
        using var glass = Paths.Box(Glass, 60);
        p.Blend(glass, new SKPoint(0, Glass.Top), new SKPoint(0, Glass.Bottom), new(38, 130, 122), new(16, 66, 80));
        // The dark lines and the plan are clipped to the rounded glass, and the shine comes after
        // them so that it lies on top.
        using (p.Inside(glass))
        {
            for (var y = Glass.Top; y < Glass.Bottom; y += 12)
                p.Line(Glass.Left, y, Glass.Right, y, new SKColor(8, 40, 50).Fade(0.3f), 4);
            Plan(p);
        }
        p.Shining(glass, 0.84f);
        p.Hollow(glass, 34, 0.7f);
        p.Ball(1040, 770, 15, new(new(130, 255, 170), Grain.None, Gloss: 0.5f));
    });

    /// <summary>Gatehouse, control room, ward and records, and two ways into the ward.</summary>
    private static void Plan(Painter p)
    {
        foreach (var r in new[] { new SKRect(240, 470, 460, 640), Ward, new SKRect(860, 230, 1020, 420) })
            using (var room = Paths.Box(r, 6))
                p.Line(room, Line, 9);
        // The control room is round. Its left edge is 600 - 92 = 508, just where the passage from
        // the gatehouse ends, so the radius and that line must change together.
        using (var drum = Paths.Circle(600, 556, 92))
            p.Line(drum, Line, 9);
        p.Line(460, 556, 508, 556, Line, 9);
        p.Line(800, 320, 860, 320, Line, 9);
        using (var duct = Paths.Parse("M524 502C500 440 510 330 556 310"))      // narrow and round about
            p.Line(duct, Line.Fade(0.75f), 6);
        // Three short strokes at 464, 448 and 432 climb from the top of the round room toward the
        // ward, whose lower edge is 420. They mark the way past the door, and the curve above
        // marks the shaft.
        for (var i = 0; i < 3; i++)
            p.Line(620, 464 - i * 16, 656, 464 - i * 16, Line, 6);
        p.Engrave("game-icons:bed", Ward.MidX, Ward.MidY, 110, Line, 0, 0);
        p.Fill(Paths.Circle(Ward.MidX + 84, Ward.MidY - 70, 15), ClinicLight.Red);
        p.Later(q => q.Glow(Ward.MidX + 84, Ward.MidY - 70, 70, ClinicLight.Red, 0.9f));
        p.Print("game-icons:character", 600, 556, 80, Line);
        p.Print("game-icons:person-in-bed", 350, 556, 90, Line);
        p.Print("game-icons:film-strip", 940, 326, 80, Line);
    }
}

/// <summary>The same computer before it knows anybody: four moons, a window for each, and its keys.</summary>
internal sealed class LogIn() : CloseUp(ClinicLight.Control)
{
    private static readonly SKRect Glass = new(210, 60, 1050, 500);

    private static readonly LogIn View = new();
    public static Painting Ground { get; } = View.Background("log-in");
    public static Painting Question { get; } = View.Part("log-in-question");

    /// <summary>From 0 to 9, and one that deletes.</summary>
    public static IReadOnlyList<Painting> Keys { get; } = [.. Enumerable.Range(0, 11)
        .Select(key => View.Part($"log-in-key-{key}", SKRectI.Round(KeyAt(key).Shrink(-CodePad.KeyMargin))))];

    /// <summary>
    /// Spreads the four windows evenly about the middle of the glass at 630: their centres are 366,
    /// 542, 718 and 894. The painted frames and the lock's digits both use it, so they agree.
    /// </summary>
    public static SKPoint Window(int number) => new(Glass.MidX + (number - 1.5f) * 176, 330);

    /// <summary>
    /// Lays the keys out as 1 to 9, then 0, then the one that deletes. Key 1 gives (1 + 9) % 10 = 0
    /// and starts at 128, key 0 gives 9 and starts at 956, and key 10 takes place 10 at 1048.
    /// </summary>
    private static SKRect KeyAt(int key) => Paths.Rect(128 + (key == 10 ? 10 : (key + 9) % 10) * 92, 668, 80, 88);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, Material.Tile.Of(new(92, 148, 156)), 280, 190, 8, vary: 0.06f);
            p.Sculpt((c, plan) =>
            {
                var (shell, desk) = (ClinicLight.Enamelled(new(236, 232, 206)), Makings.Oak.Of(new(222, 142, 84)) with { Carved = 1 });
                plan.Slab(c, desk, new SKRect(-60, 602, 1320, 960), -4, -1, 0.6f);
                plan.Slab(c, shell, new SKRect(130, -60, 1130, 590), -2, 4, 2.6f);
                plan.Slab(c, shell.Lit(-0.3f), Glass.Shrink(-22), 2, 9, 1.6f, cut: true);
                plan.Slab(c, shell.Lit(-0.08f), new SKRect(560, 560, 700, 640), -3, 0, 1);
                plan.Slab(c, shell, new SKRect(80, 634, 1180, 900), -2, 3, 1.6f);
                foreach (var (x, colour) in new[] { (176f, new SKColor(236, 96, 76)), (216, new(246, 196, 84)) })
                    c.Ball(Makings.Glaze(colour), plan.At(x, 552, 4), new Vector3(1.1f, 1.1f, 0.7f));
            });
            // The keys are painted on the ground here and again as parts below, both through Key,
            // so that they match.
            for (var key = 0; key <= 10; key++)
                Key(p, key);
            p.Ball(1084, 552, 11, new(new(130, 255, 170), Grain.None, Gloss: 0.5f));
        });
        s.Apart("log-in-question", p =>
        {
            using var screen = Paths.Box(Glass, 50);
            p.Blend(screen, new SKPoint(0, Glass.Top), new SKPoint(0, Glass.Bottom), new(38, 130, 122), new(16, 66, 80));
            using (p.Inside(screen))
                for (var y = Glass.Top; y < Glass.Bottom; y += 12)
                    p.Line(Glass.Left, y, Glass.Right, y, new SKColor(8, 40, 50).Fade(0.3f), 4);
            for (var i = 0; i < 4; i++)
            {
                // Moon i stands above window i, and that pairing tells the player which digit
                // belongs to which depth of sleep.
                MoonPad.Moon(p, i, Window(i).X, 168, 46);
                using var window = Paths.Box(Paths.Rect(Window(i).X - 56, Window(i).Y - 70, 112, 140), 12);
                p.Line(window, ClinicLight.Screen, 5);
            }
            p.Shining(screen, 0.84f);
            p.Hollow(screen, 34, 0.7f);
        });
        for (var i = 0; i <= 10; i++)
        {
            // The loop has a single i for all rounds, so a painter that ran after the loop would
            // find 11 in it. The copy gives each key its own number.
            var key = i;
            s.Apart($"log-in-key-{key}", p => Key(p, key));
        }
    }

    private static void Key(Painter p, int number) => CodePad.PaintKey(p, KeyAt(number), number, ClinicLight.Enamel, new SKColor(34, 66, 76));
}

/// <summary>The computer asks how deep somebody sleeps, four times in a night.</summary>
public sealed class MoonPad() : CodePad(Code, LevelManager_7.MoonPadSolved)
{
    internal const string Code = "5241";

    protected override Painting Plate => LogIn.Question;

    protected override IReadOnlyList<Painting> Faces { get; } = FacesOf("moon-digit", 110, ClinicLight.Screen);

    protected override IReadOnlyList<Painting> Keys => LogIn.Keys;

    protected override SKPoint Window(int number) => LogIn.Window(number);

    /// <summary>From a thin sickle to full.</summary>
    internal static void Moon(Painter p, int number, float x, float y, float radius)
    {
        p.Ball(x, y, radius, new(new(38, 54, 82), Grain.None));
        // The lit part is clipped to this disc, a little smaller than the dark ball, which leaves
        // a dark rim.
        using var disc = Paths.Circle(x, y, radius * 0.9f);
        // Number 3 fills the whole disc. The others take a bite out of it with a second circle
        // that runs the other way round, so the overlap cancels out; what sticks out of the disc
        // on the left is cut off by the clip.
        using (p.Inside(disc))
            p.Fill(number == 3 ? disc : Paths.Make(b =>
            {
                b.AddCircle(x, y, radius * 0.9f);
                // The bite moves left and shrinks as the number grows. With radius 1 its right
                // edge is at 0.95 - 0.34 = 0.61 for number 0, which leaves a sickle 0.29 wide, at
                // 0.05 for number 1 and at -0.51 for number 2.
                b.AddCircle(x - radius * (0.34f + number * 0.5f), y, radius * (0.95f - number * 0.06f),
                    SKPathDirection.CounterClockwise);
            }), new SKColor(255, 244, 196));
    }
}
