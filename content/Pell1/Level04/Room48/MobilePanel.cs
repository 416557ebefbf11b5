/*
 * Sets up the puzzle of the mobile and paints its pictures. MendMobile wires the order of play:
 * the back comes off, the battery goes in and the lit front appears; a four-digit code and a
 * two-digit call are prepared as hidden riddles, and the script hears when the mobile is lit and
 * when either is solved. MobilePanel paints two grounds and the parts that lie over them, and
 * MobilePad and MobileCall hand those paintings to the riddles. Window and KeyAt hold the shared
 * geometry. A part's name must be the same in its static property and in Arrange.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_4;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void MendMobile()
    {
        InnerPanel(3, Photo, PhotoPanel.Ground).Opened.Calls(script.BG5_Solving2ClueViewed);
        var mobile = InnerPanel(4, Mobile, MobilePanel.Ground);
        // In order, because the bay lies under the back: the battery can be dropped only once the
        // back is off.
        var mends = StepsIn(33, mobile, inOrder: true);
        var fitted = mobile.Part(MobilePanel.Battery).Hidden();
        var back = mobile.Part(MobilePanel.Back);
        var front = mobile.Part(MobilePanel.Front).Hidden();
        // The back fades from 0.4 to 0.8 while it still slides up until 0.7, so it melts away in
        // motion and does not stop in view first.
        mends.Click(back).Sounds(HouseSounds.LockNotch)
            .Plays(0.8f, clip => clip
                .Shift(back, 0, -330, until: 0.7f, ease: Ease.InOutSine)
                .Vanish(back, 0.4f, 0.8f));
        // The battery is in by 0.3 and the front starts only at 1.1, which leaves 0.8 to see it in
        // the bay before the lit side covers it.
        mends.Drop(Battery, MobilePanel.Bay).Says(Line(41)).SaysFirst(Line(41)).Sounds(HouseSounds.LockNotch)
            .Plays(1.2f, clip => clip.Appear(fitted, until: 0.3f).Appear(front, 1.1f, 1.2f)).Completed.Calls(script.MobileIsLit);
        // Both riddles are built here but hidden at once; the script gets their managers below,
        // and with them its hold on when they are played.
        mobileCode = Riddle(6, mobile, new MobilePad(), tips: 7);
        mobileCode.Object.Hide();
        mobileCode.Solved.Calls(script.MobileIsUnlocked);
        mobileCall = Riddle(7, mobile, new MobileCall()).Tips(-1, 9);
        mobileCall.Object.Hide();
        mobileCall.Solved.Calls(script.BG5_CellPhoneSolvingCompleted);
        (script.mobileSolving, script.mobileCalling) = (mobileCode.Manager, mobileCall.Manager);
        // Two covers of the same size, 400 to 860 across and 60 to 830 down, lie over the screen
        // and all twelve keys. This one belongs to the code riddle, the next is the script's own;
        // both start hidden.
        script.mobileBlockText = mobileCode.CoveredBy(mobile.Area("no code known", 400, 60, 460, 770).Says(Line(42)).Hidden());
        script.deafTelephone = mobile.Area("nothing can ring yet", 400, 60, 460, 770).Says(Line(42)).Hidden();
    }
}

/// <summary>The mobile that nobody has mended: from behind, and then lit.</summary>
/// <param name="isLit">Already turned round.</param>
internal sealed class MobilePanel(bool isLit = false) : TrayTablePanel
{
    private static readonly Material Shell = ClayPlates.Matt(new(72, 122, 208)), Rubber = ClayPlates.Matt(new(52, 54, 78));

    /// <summary>
    /// Static fields are set from top to bottom, so View has to stand above the paintings that are
    /// taken from it, and the materials above View.
    /// </summary>
    private static readonly MobilePanel View = new();
    public static Painting Ground { get; } = View.Background("mobile-panel");
    public static Painting Lit { get; } = new MobilePanel(isLit: true).Background("mobile-panel-lit");
    public static Painting Battery { get; } = View.Part("mobile-panel-battery");
    public static Painting Back { get; } = View.Part("mobile-panel-back");

    /// <summary>Turned round, and lit: four windows below keys.</summary>
    public static Painting Front { get; } = View.Part("mobile-panel-front");

    /// <summary>Its next question: two windows below a bed.</summary>
    public static Painting WhomToCall { get; } = View.Part("mobile-panel-whom");

    /// <summary>From 0 to 9, and one that deletes.</summary>
    public static IReadOnlyList<Painting> Keys { get; } = [.. Enumerable.Range(0, 11)
        .Select(key => View.Part($"mobile-panel-key-{key}", SKRectI.Round(KeyAt(key).Shrink(-CodePad.KeyMargin))))];

    /// <summary>Green once there is somebody to be called.</summary>
    public static Painting Call { get; } = View.Part("mobile-panel-call", SKRectI.Round(KeyAt(11).Shrink(-CodePad.KeyMargin)));

    /// <summary>
    /// Serves both as the target for the dropped battery and as the hollow that Arrange carves, so
    /// moving it moves both.
    /// </summary>
    public static readonly SKRectI Bay = SKRectI.Create(490, 300, 280, 380);
    public static readonly SKColor Ink = new(36, 62, 44);

    /// <summary>
    /// Centres a row of windows on x 630, 96 apart. Four windows give 486, 582, 678 and 774; two
    /// give 582 and 678.
    /// </summary>
    public static SKPoint Window(int number, int count) => new(630 + (number - (count - 1) / 2f) * 96, 240);

    private static SKRect KeyAt(int key)
    {
        // Keys 1 to 9 fill three rows of three: key 6 gives 5 % 3 = 2 and 5 / 3 = 1, the right end
        // of the second row. The fourth row holds call (11), 0 and delete (10), from left to
        // right.
        var (column, row) = key switch { 0 => (1, 3), 10 => (2, 3), 11 => (0, 3), _ => ((key - 1) % 3, (key - 1) / 3) };
        return Paths.Rect(427 + column * 140, 384 + row * 106, 126, 84);
    }

    protected override void Arrange(Scenery s)
    {
        s.OnBack(isLit ? Face : p =>
        {
            Body(p, new(420, 80, 840, 820), 486);
            var bay = SKRect.Create(Bay.Left, Bay.Top, Bay.Width, Bay.Height);
            p.Sculpt((c, plan) =>
            {
                // A negative shrink widens, so the rim stands out 14 around the hollow that is cut
                // next.
                plan.Slab(c, Shell.Lit(-0.1f), bay.Shrink(-14), 3.4f, 5, 0.8f);
                plan.Slab(c, Rubber.Lit(-0.2f), bay, 3.6f, 9, 0.4f, cut: true);
                foreach (var x in new[] { 560f, 630, 700 })
                    plan.Slab(c, ClayPlates.Gold, Paths.Rect(x - 14, bay.Top + 6, 28, 32), 3.6f, 4.6f, 0.4f);
                c.Sign(Rubber.Lit(0.2f), "battery-pack", plan.At(630, 520, 3.6f), 12, 0.4f);
            });
        });
        s.Apart("mobile-panel-battery", p => p.Put(HotelItems.Battery, 630, 672, 350, Footing.Lying));
        s.Apart("mobile-panel-front", Face);
        // Paints a whole new screen in the same place as the first one, so the four windows and
        // their keys vanish beneath it.
        s.Apart("mobile-panel-whom", p =>
        {
            Screen(p, windows: 2);
            p.Print("game-icons:bed", 630, 138, 90, Ink);
        });
        s.Apart("mobile-panel-call", p => Key(p, 11));
        for (var i = 0; i <= 10; i++)
        {
            // Each painter needs its own copy, because a lambda keeps the loop variable itself,
            // which has reached 11 when the loop is over.
            var key = i;
            s.Apart($"mobile-panel-key-{key}", p => Key(p, key));
        }
        s.Apart("mobile-panel-back", p => p.Sculpt((c, plan) =>
        {
            // Reaches beyond the bay and its rim on every side, so nothing of them shows until it
            // is moved.
            plan.Slab(c, Shell.Lit(0.12f), new(440, 260, 820, 790), 3, 5.4f, 1.1f);
            for (var i = 0; i < 5; i++)
                plan.Slab(c, Rubber, Paths.Rect(560, 640 + i * 22, 140, 9), 4.6f, 9, 0.3f, cut: true);
            using (plan.From(c, 630, 316, 5.4f))
                c.Cut(HotelMaterials.Enamel, "M-3.2 -1.8L3.2 -1.8L0 2Z", 0.8f, 0.3f);
            c.Patch(Makings.Cloth(new(240, 188, 92)), Makings.Paper, plan.At(744, 470, 5.4f), 4.4f, roll: 14);
        }));
    }

    private static void Body(Painter p, SKRect place, float antenna)
    {
        p.Shadow(place, 18, radius: 60);
        p.Sculpt((c, plan) =>
        {
            plan.Bend(c, Rubber, 28, (antenna, place.Top + 60, 0), (antenna, place.Top - 24, 0));
            plan.Slab(c, Shell, place, -5, 4, 4);
        });
    }

    /// <summary>What it shows when it lies on its back: the first question, and its keys.</summary>
    private static void Face(Painter p)
    {
        // Larger on every side than the body seen from behind (420 to 840, 80 to 820), so as a
        // part it hides that one completely.
        Body(p, new(370, 28, 890, 838), 470);
        Screen(p, windows: 4);
        for (var i = 0; i < 4; i++)
            p.Print("game-icons:key", Window(i, 4).X, 138, 56, Ink);
        for (var key = 0; key <= 10; key++)
            Key(p, key);
        // Grey here; the green one is a part of its own, laid over the same place.
        Key(p, 11, isLit: false);
    }

    private static void Screen(Painter p, int windows)
    {
        var screen = new SKRect(404, 72, 856, 330);
        p.Sculpt((c, plan) => plan.Slab(c, Rubber, screen.Shrink(-18), 3, 4.8f, 0.8f));
        using (var glass = Paths.Box(screen, 14))
        {
            p.Blend(glass, new SKPoint(0, screen.Top), new SKPoint(0, screen.Bottom), new(214, 240, 176), new(164, 206, 134));
            p.Shining(glass);
        }
        for (var i = 0; i < windows; i++)
            p.Line(Paths.Box(Paths.Rect(Window(i, windows).X - 36, Window(i, windows).Y - 46, 72, 92), 8), Ink, 4);
    }

    private static void Key(Painter p, int number, bool isLit = true)
    {
        var (key, ink) = (KeyAt(number), new SKColor(50, 56, 80));
        p.Shadow(key.Shrink(4), 6, radius: 20);
        // The lit case must come before the plain 11, which would otherwise take both.
        p.Sculpt(key, ClayPlates.Matt(number switch { 10 => new(220, 116, 106), 11 when isLit => new(84, 190, 108), 11 => new(112, 128, 138), _ => new(216, 220, 226) }));
        if (number < 10)
            p.Text($"{number}", key.MidX, key.MidY + 18, 54, ink);
        else if (number == 11)
            p.Print("game-icons:phone", key.MidX, key.MidY, 54, isLit ? new(250, 250, 236) : ink);
        else
            p.Line(Paths.Parse("M20 0L-20 0M-4 -16L-20 0L-4 16", key.MidX, key.MidY), ink, 7);
    }
}

/// <summary>What the mobile asks first: the teeth of four keys. It judges the last digit by itself.</summary>
public sealed class MobilePad() : CodePad("4253", LevelManager_4.MobilePadSolved)
{
    /// <summary>
    /// The code in the base call has to agree with PhotoPanel.Teeth, whose 4, 2, 5 and 3 are drawn
    /// from top to bottom on the photo; change the two together.
    /// </summary>
    protected override Painting Plate => MobilePanel.Front;

    protected override IReadOnlyList<Painting> Faces { get; } = FacesOf("mobile-digit", 64, MobilePanel.Ink);

    protected override IReadOnlyList<Painting> Keys => MobilePanel.Keys;

    protected override SKPoint Window(int number) => MobilePanel.Window(number, 4);
}

/// <summary>Then whom to call: the only number that it knows, and the green key.</summary>
public sealed class MobileCall() : CallPad("48", LevelManager_4.MobileCallSolved)
{
    protected override Painting Plate => MobilePanel.WhomToCall;

    protected override Painting Call => MobilePanel.Call;

    /// <summary>
    /// Same size and ink as in MobilePad, so the digits look alike on both screens.
    /// </summary>
    protected override IReadOnlyList<Painting> Faces { get; } = FacesOf("mobile-digit", 64, MobilePanel.Ink);

    protected override IReadOnlyList<Painting> Keys => MobilePanel.Keys;

    protected override SKPoint Window(int number) => MobilePanel.Window(number, 2);
}
