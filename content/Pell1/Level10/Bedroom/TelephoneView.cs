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
        telephone = Riddle(1, set, new TelephonePad(), tips: 0);
        var noNumber = set.Area("no number yet", 250, 60, 760, 760).Says("Pell_L10_NoNumber");
        set.Greets(Line(1), of: noNumber).Greets(Play("Phone"));
        telephone.Solved.Calls(script.BG1_MobileSolvingComplete);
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
    public static readonly SKColor Ink = new(36, 66, 48);

    private static readonly TelephoneView View = new();
    public static Painting Ground { get; } = View.Background("telephone-view");
    public static Painting Display { get; } = View.Part("telephone-display");

    /// <summary>From 0 to 9, and one that deletes.</summary>
    public static IReadOnlyList<Painting> Keys { get; } = [.. Enumerable.Range(0, 11)
        .Select(key => View.Part($"telephone-key-{key}", SKRectI.Round(KeyAt(key).Shrink(-CodePad.KeyMargin))))];

    /// <summary>Green, with a receiver.</summary>
    public static Painting Call { get; } = View.Part("telephone-call", SKRectI.Round(KeyAt(11).Shrink(-CodePad.KeyMargin)));

    public static SKPoint Window(int number) => new(534 + number * 64, 268);

    private static SKRect KeyAt(int key)
    {
        var (column, row) = key switch { 0 => (1, 3), 10 => (0, 3), 11 => (2, 3), _ => ((key - 1) % 3, (key - 1) / 3) };
        return Paths.Rect(444 + column * 130, 358 + row * 96, 112, 76);
    }

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p => Set(p, isLifted: false));
        s.Apart("telephone-display", Screen);
        for (var i = 0; i <= 11; i++)
        {
            var key = i;
            s.Apart(key == 11 ? "telephone-call" : $"telephone-key-{key}", p => Key(p, key));
        }
    }

    public static void Set(Painter p, bool isLifted)
    {
        p.Papered(new SKRect(0, 0, Width, 640), PensionLight.Mustard, 230);
        p.Form(new SKRect(-20, 620, 1280, 900), PensionLight.Wood.Lit(0.1f), 10);
        var shell = new Material(new(196, 208, 190), Grain.None, Gloss: 0.3f);
        p.SoftFill(Paths.Oval(new SKRect(250, 730, 1010, 850)), Tone.Shade.Fade(0.6f), 18);
        foreach (var x in new[] { 440f, 820 })      // the cradle
        {
            p.Form(new SKRect(x - 22, 130, x + 22, 230), shell.Lit(-0.2f), 10, upright: true);
            p.Form($"M{x - 72} 84C{x - 72} 146 {x + 72} 146 {x + 72} 84L{x + 50} 84C{x + 50} 116 {x - 50} 116 {x - 50} 84Z",
                shell, 6, 8);
        }
        p.Form("M390 190L870 190C910 190 920 230 924 270L1000 760C1002 800 980 810 950 810L310 810"
            + "C280 810 258 800 260 760L336 270C340 230 350 190 390 190Z",
            shell, 12, 14);
        if (!isLifted)
            p.Form("M250 170C210 60 300 40 380 56C520 84 740 84 880 56C960 40 1050 60 1010 170C990 210 870 206 860 160"
                + "C850 130 410 130 400 160C390 206 270 210 250 170Z",
                shell.Lit(-0.12f), 12, 14);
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
    internal const string Code = "5073";

    protected override Painting Plate => TelephoneView.Display;

    protected override Painting Call => TelephoneView.Call;

    protected override IReadOnlyList<Painting> Faces { get; } = FacesOf("telephone-digit", 64, TelephoneView.Ink);

    protected override IReadOnlyList<Painting> Keys => TelephoneView.Keys;

    protected override SKPoint Window(int number) => TelephoneView.Window(number);
}
