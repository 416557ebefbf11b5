/*
 * Sets up the telephone riddle and paints the telephone. AtTelephone makes two close-ups, the card
 * with the numbers and the set itself, and ties the riddle's results to the script. TelephonePad
 * gives the riddle its code and takes pictures and positions from TelephoneView. There, KeyAt and
 * Window alone decide where keys and digits go, and ReceiverView draws the same set again through
 * Set and Window.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_10;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtTelephone()
    {
        var card = ZoomShot(1, bedroom.Area("bedside drawer", 938, 628, 148, 92), PhoneCard.Ground)
            .Refuses("Pell_L10_DrawerFull");
        card.Area("numbers", 120, 95, 960, 670).Says("Pell_L10_Numbers");
        card.Area("pencil", 1110, 480, 150, 200).AlsoTouchedAt(SKRectI.Create(0, 590, 110, 110)).Says("Pell_L10_CardPencil");
        var set = ZoomShot(3, bedroom.Area("telephone", 912, 540, 120, 84), TelephoneView.Ground);
        // Assigned before the lines below, which hand its rules, manager and solved event to the
        // script.
        telephone = Riddle(1, set, new TelephonePad(), tips: 0);
        // Spans 250 to 1010 across and 60 to 820 down, so it lies over the display and all the
        // keys. The result of CoveredBy goes to the script further down, which gives the script a
        // hold on this cover.
        var noNumber = set.Area("no number yet", 250, 60, 760, 760).Says("Pell_L10_NoNumber");
        set.Greets(Line(1), of: noNumber).Greets(Play("Phone"));
        telephone.Solved.Calls(script.BG1_MobileSolvingComplete);
        // Must come before the next line, which reads script.Calls to hook up the wrong number.
        script.Calls = telephone.Rules<CodeBoard>();
        script.Calls.Refused.Calls(script.AnswerWrongNumber);
        script.telephoneSolvingManager = telephone.Manager;
        script.bg1_solvingBlockText = telephone.CoveredBy(noNumber);
        telephone.Clue(card.Opened).KnownAs("BG1 Solving 1 Clue Viewed");
    }
}

/// <summary>An old set with keys. It knows all numbers, and shows none.</summary>
internal sealed class TelephoneView() : CloseUp(PensionLight.Bedroom)
{
    /// <summary>
    /// Shared with TelephonePad's digits and with ReceiverView, so the number looks the same while
    /// it is dialled and during the call.
    /// </summary>
    public static readonly SKColor Ink = new(36, 66, 48);

    /// <summary>
    /// Must be initialised before the paintings below, since they call View and static initialisers
    /// run in written order.
    /// </summary>
    private static readonly TelephoneView View = new();
    public static Painting Ground { get; } = View.Background("telephone-view");
    public static Painting Display { get; } = View.Part("telephone-display");

    /// <summary>From 0 to 9, and one that deletes.</summary>
    public static IReadOnlyList<Painting> Keys { get; } = [.. Enumerable.Range(0, 11)
        .Select(key => View.Part($"telephone-key-{key}", SKRectI.Round(KeyAt(key).Shrink(-CodePad.KeyMargin))))];

    /// <summary>Green, with a receiver.</summary>
    public static Painting Call { get; } = View.Part("telephone-call", SKRectI.Round(KeyAt(11).Shrink(-CodePad.KeyMargin)));

    /// <summary>
    /// Four digits stand at 534, 598, 662 and 726, which centres them on 630, the middle of the
    /// screen. A fifth would sit at 790, on its right edge.
    /// </summary>
    public static SKPoint Window(int number) => new(534 + number * 64, 268);

    private static SKRect KeyAt(int key)
    {
        // Keys 1 to 9 fill rows of three: key 8 gives column 1, row 2, so its corner is at (574,
        // 550). The bottom row is delete, 0, call. Key 0 needs its own case, as the formula would
        // give it column -1.
        var (column, row) = key switch { 0 => (1, 3), 10 => (0, 3), 11 => (2, 3), _ => ((key - 1) % 3, (key - 1) / 3) };
        return Paths.Rect(444 + column * 130, 358 + row * 96, 112, 76);
    }

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p => Set(p, isLifted: false));
        s.Apart("telephone-display", Screen);
        for (var i = 0; i <= 11; i++)
        {
            // A for loop has a single variable for all its rounds. Without this copy, a painter
            // that runs after the loop would see 12 for every key.
            var key = i;
            s.Apart(key == 11 ? "telephone-call" : $"telephone-key-{key}", p => Key(p, key));
        }
    }

    /// <summary>
    /// Paints the whole set with display and keys. ReceiverView calls it with isLifted true to get
    /// the telephone without its receiver.
    /// </summary>
    public static void Set(Painter p, bool isLifted)
    {
        p.Papered(new SKRect(0, 0, Width, 640), PensionLight.Mustard, 230);
        p.Form(new SKRect(-20, 620, 1280, 900), PensionLight.Wood.Lit(0.1f), 10);
        Furnishings.RoseLamp(p, 130, 690, 400);
        p.SoftFill(Paths.Oval(new SKRect(250, 730, 1010, 850)), Tone.Shade.Fade(0.6f), 18);
        p.Sculpt((c, plan) =>
        {
            var shell = Makings.Glaze(new(112, 204, 190));
            c.Cut(shell, "M-23 -24L23 -24C28 -24 29 -20 29.6 -16L37 32C37.4 36 35 38 32 38L-32 38C-35 38 -37.4 36 -37 32L-29.6 -16C-29 -20 -28 -24 -23 -24Z", 5, 1.9f);
            foreach (var x in new[] { 440f, 820 })      // the cradle
                plan.Slab(c, shell.Lit(-0.16f), Paths.Rect(x - 46, 130, 92, 86), 0, 3, 1.2f);
            plan.Slab(c, shell.Lit(0.1f), new(424, 338, 836, 744), 1, 3.2f, 1.6f);
            // Leaves only the sculpting lambda. The screen and keys after it are still painted
            // when the receiver is lifted.
            if (isLifted)
                return;
            var receiver = Makings.Glaze(new(250, 232, 200));
            plan.Bend(c, receiver, 36, (330, 134, 4), (420, 94, 5), (630, 80, 5.6f), (840, 94, 5), (930, 134, 4));
            foreach (var x in new[] { 322f, 938 })
            {
                c.Ball(receiver, plan.At(x, 142, 4), new Vector3(7.6f, 5.6f, 4.6f), join: 1.4f);
                plan.Slab(c, Makings.Glaze(new(222, 92, 84)), Paths.Rect(x - 62, 178, 124, 18), 2, 6.4f, 0.7f);
            }
        });
        // Painted after the shell so that they lie on top of it. Arrange also paints them as
        // separate parts, with the same methods, so both versions line up.
        Screen(p);
        for (var key = 0; key <= 11; key++)
            Key(p, key);
    }

    private static void Screen(Painter p)
    {
        var screen = new SKRect(470, 222, 790, 314);
        p.Plate(screen.Shrink(-10), new(new(58, 62, 82), Grain.None, Gloss: 0.3f), 14, 4);
        p.Blend(screen, new(206, 236, 178), new(154, 200, 140));
        p.Shining(Paths.Box(screen), 0.7f);
    }

    private static void Key(Painter p, int number)
    {
        var (key, ink) = (KeyAt(number), new SKColor(58, 52, 82));
        p.Shadow(key, 6, radius: 22);
        p.Form(key,
            new(number switch { 10 => new(214, 120, 112), 11 => new(96, 176, 112), _ => new(246, 240, 226) },
                Grain.None, Gloss: 0.2f),
            22);
        if (number < 10)
            p.Text($"{number}", key.MidX, key.MidY + 18, 54, ink);
        else if (number == 10)
            p.Line(Paths.Parse("M20 0L-20 0M-4 -16L-20 0L-4 16", key.MidX, key.MidY), ink, 7);
        else
            p.Print("game-icons:phone", key.MidX, key.MidY, 52, new(250, 250, 236));
    }
}

/// <summary>The telephone: the number below the steaming cup.</summary>
public sealed class TelephonePad() : CallPad(Code, LevelManager_10.TelephonePadSolved)
{
    /// <summary>
    /// Has to match the full cup's number in PhoneCard.Services. ReceiverView writes these digits
    /// on its display too, and there is room for four.
    /// </summary>
    internal const string Code = "5073";

    protected override Painting Plate => TelephoneView.Display;

    protected override Painting Call => TelephoneView.Call;

    protected override IReadOnlyList<Painting> Faces { get; } = FacesOf("telephone-digit", 64, TelephoneView.Ink);

    protected override IReadOnlyList<Painting> Keys => TelephoneView.Keys;

    protected override SKPoint Window(int number) => TelephoneView.Window(number);
}
