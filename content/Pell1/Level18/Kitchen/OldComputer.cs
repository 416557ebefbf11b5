/*
 * Runs the old computer, from signing in to ordering the last breakfast. The first keypad opens
 * the screen; what it then shows depends on whether there is a signal. On the plan of the houses
 * the one lit house is clicked, and that brings up the second keypad. OldComputer draws the close
 * view and its pictures, ScreenSigns the glowing signs, and the two keypad classes hold the codes
 * and the plates.
 */
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_18;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    /// <summary>
    /// Both are filled by AtComputer and are null until it has run.
    /// </summary>
    private Solving signIn = null!, breakfast = null!;

    /// <summary>It wants to know who works here. Later it wakes the houses.</summary>
    private void AtComputer(Thing egg, Thing chick)
    {
        kitchen.Area("plan of the houses", FeedKitchen.Computer).Says(Line(41));
        var screen = ZoomShot(30, kitchen.Area("computer", FeedKitchen.Computer), OldComputer.Ground).Refuses("Pell_L18_Answers");
        // Signal and signing in are kept apart: the groups answer to the signal, the things inside
        // them to the sign-in. So the two can happen in either order, and the screen still shows
        // the right picture.
        var (red, green) = (screen.Group("no signal"), screen.Group("signal"));
        green.Hidden();
        Step(17, 2).Hides(red).Shows(green);
        var noSignal = red.Part(OldComputer.NoSignal, OldComputer.Corner.X, OldComputer.Corner.Y).Says(Line(65)).Hidden();
        var houses = green.Group("plan of the houses");
        houses.Hidden();
        var plan = houses.Part(OldComputer.Plan, OldComputer.Corner.X, OldComputer.Corner.Y).Says("Pell_L18_Served");
        // Lies exactly on the gorilla's house in the plan. House 4 has its middle at (300, 330),
        // and half of the 190 wide picture taken off gives 205 and 235. Whoever moves House0 must
        // move this too.
        var gorilla = houses.Part(OldComputer.HisHouse, OldComputer.Corner.X + 205, OldComputer.Corner.Y + 235);
        signIn = Lock(2, screen, new SignInKeypad(), tips: 4, script.ComputersolvingCompleted).Recalls("Pell_L18_Recalls_Flour");
        breakfast = Lock(3, screen, new BreakfastKeypad(), tips: 6, script.afterCompletedThreedigitsolving).Recalls("Pell_L18_Recalls_Slate");
        breakfast.Hidden();
        // With the lit picture gone, the plain house of the plan is seen again beneath it. The
        // same click turns the egg in the kitchen into the chick.
        StepsIn(37, houses).Click(gorilla).Sounds(KitchenSounds.Beep).Hides(gorilla, egg).Shows(breakfast, chick).Started.Says(Line(40));
        screen.Greets(Line(66), of: signIn).Greets(Line(65), of: red).Greets(Line(40), of: breakfast);
        // Shows both, but only the one whose group is visible can be seen.
        script.SignedIn.Hides(signIn).Shows(noSignal, houses);
        kitchen.FromAfar(1310, 414, 262, noSignal, plan);
    }
}

/// <summary>Older than the elephants' youngest, and it has never forgotten a breakfast either.</summary>
internal sealed class OldComputer() : SmallSet(ZooLight.Kitchen, centimetre: 16.4f, above: 4, far: 190)
{
    /// <summary>
    /// The size of the screen's pictures; OnScreen, and the places in the drawings, are measured by
    /// it.
    /// </summary>
    private const int Wide = 600, High = 420;

    public static readonly SKPointI Corner = new(324, 94);
    private static readonly SKColor Phosphor = new(150, 255, 190);

    /// <summary>Who lives where, column by column. All but one have had their breakfast.</summary>
    private static readonly string[] Houses = ["elephant", "penguin", "lion", "flamingo", "gorilla", "turtle"];

    private static readonly OldComputer View = new();
    public static Painting Ground { get; } = View.Background("old-computer-near");

    /// <summary>A mast, and waves that don't arrive.</summary>
    public static Painting NoSignal { get; } = OnScreen("no-signal", p =>
    {
        p.Sign("radio-tower", 300, 220, 250, Phosphor.Fade(0.8f));
        p.Later(q => q.Glow(300, 112, 70, new(255, 60, 50), 0.9f));
        p.Fill(Paths.Circle(300, 112, 17), new SKColor(255, 90, 70));
        foreach (var side in AnimalParts.Sides)
            p.Sign("cancel", 300 + side * 190, 190, 90, new(255, 110, 90));
    });

    public static Painting Plan { get; } = OnScreen("plan-of-the-houses", p =>
    {
        // One line across with a branch to each house. The branches end inside the walls, at 130
        // and 290, and the houses are drawn afterwards and cover the ends.
        using (var paths = Paths.Parse("M100 210L500 210M100 210L100 130M300 210L300 130M500 210L500 130M100 210L100 290M300 210L300 290M500 210L500 290"))
            p.Line(paths, Phosphor.Fade(0.5f), 6);
        for (var i = 0; i < Houses.Length; i++)
            House(p, i, House0(i).X, House0(i).Y);
    });

    public static Painting HisHouse { get; } = Cutout.Piece("house-of-the-gorilla", 190, 190, p =>
    {
        p.Later(q => q.Glow(95, 95, 92, new(255, 206, 90), 0.8f));
        // The 4 is the gorilla's place in Houses and has to follow if that list changes its order.
        House(p, 4, 95, 95, new(255, 226, 130));
    }, brightness: 1);

    protected override void Behind(Painter p) => FeedKitchen.Behind(p, 1380, 380, 3.4f);

    protected override void Build(Set set)
    {
        set.Put(KitchenClay.FlourBarrel, 0, 96, -6, scale: 1.1f);
        set.Put(KitchenClay.Computer, 3, 22, 0, scale: 1);
        set.Put(Finds.Mug, 37, 22, 8, -20, scale: 0.9f);
    }

    private static Painting OnScreen(string name, Action<Painter> draw) => Cutout.Piece(name, Wide, High, p =>
    {
        p.Fill(new SKRect(4, 4, Wide - 4, High - 4), new SKColor(20, 62, 58), 60);
        p.Later(q => q.Glow(Wide / 2f, High / 2f, 300, new(70, 220, 170), 0.22f));
        draw(p);
        // The dark lines come last so that they cross the drawing as well: 2 high, one every 7.
        for (var y = 10; y < High - 8; y += 7)
            p.Fill(new SKRect(12, y, Wide - 12, y + 2), new SKColor(0, 20, 24).Fade(0.24f));
    }, brightness: 1);

    /// <summary>
    /// Three to a row: 0 to 2 stand above at 90, 3 to 5 below at 330. So 4 gives column 1 and row
    /// 1, which is (300, 330).
    /// </summary>
    private static SKPoint House0(int number) => new(100 + number % 3 * 200, 90 + number / 3 * 240);

    private static void House(Painter p, int number, float x, float y, SKColor? light = null)
    {
        // Without a light of its own a house is drawn in the screen's green.
        var ink = light ?? Phosphor.Fade(0.85f);
        using (var walls = Paths.Parse(FormattableString.Invariant($"M{x - 66} {y - 26}L{x} {y - 70}L{x + 66} {y - 26}L{x + 66} {y + 62}L{x - 66} {y + 62}Z")))
        {
            p.Fill(walls, new SKColor(24, 84, 74));
            p.Line(walls, ink, 5);
        }
        p.Sign(Houses[number], x, y + 14, 76, ink);
    }
}

internal static class ScreenSigns
{
    /// <summary>What computers are made of, from near.</summary>
    public static readonly Material Casing = Makings.Glaze(new(236, 214, 172)) with { Gloss = 0.15f };

    /// <summary>A sign as a screen draws it: flat, of light.</summary>
    public static void Sign(this Painter p, string sign, float x, float y, float size, SKColor ink)
    {
        using var outline = Paths.Parse(Icons.OutlineOf(sign));
        var box = outline.TightBounds;
        // The longer side of the sign becomes size, whatever measure the icon was drawn in: 24 by
        // 12 at size 96 is enlarged four times, to 96 by 48.
        using var there = p.At(x, y, 0, size / MathF.Max(box.Width, box.Height));
        // Brings the middle of the outline to zero, so that it is the sign's middle, not its
        // corner, that lands on x and y.
        outline.Transform(SKMatrix.CreateTranslation(-box.MidX, -box.MidY));
        p.Fill(outline, ink);
    }

    /// <summary>A small screen above a wheel.</summary>
    public static void SmallScreen(this Painter p, float x, float y, float wide = 132)
    {
        // x and y are the middle of the glass. The casing reaches 9 further on every side, which
        // neighbours have to leave room for.
        var r = Paths.Rect(x - wide / 2, y - 68, wide, 136);
        p.Plate(r.Shrink(-9), Casing.Lit(-0.1f), 22, 3);
        using var glass = Paths.Box(r, 18);
        p.Blend(glass, new(0, r.Top), new(0, r.Bottom), new(38, 104, 94), new(18, 58, 58));
        p.Hollow(glass, 8, 0.6f);
    }
}

/// <summary>Who came first, second, third? Whoever walked through the flour.</summary>
public sealed class SignInKeypad() : Keypad("253", LevelManager_18.SignInKeypadSolved, hint: 73)
{
    protected override Painting Plate { get; } = PlateOf("sign-in-plate", Mood.Board, ScreenSigns.Casing, 3, (p, i, x, y) =>
    {
        p.SmallScreen(x, y - 50);
        p.Text($"{i + 1}", x, y - 18, 92, new(150, 255, 190));
        // This runs once for each of the three wheels, but the screen beside them is wanted once,
        // so only the first round goes on.
        if (i > 0)
            return;
        p.SmallScreen(Lock(3).X, y - 50, 170);
        p.Sign("exit-door", Lock(3).X, y - 50, 104, new(150, 255, 190));
    });

    /// <summary>
    /// The code above is written in digits, so the order of these faces must not be changed without
    /// it.
    /// </summary>
    protected override IReadOnlyList<Painting> Faces { get; } = KeypadPaintings.Signs("who-works-here", "elephant", "goat", "goose", "rubber-boot", "chicken", "cat");
}

/// <summary>Bananas, mangoes, eggs, at sunrise.</summary>
public sealed class BreakfastKeypad() : Keypad("472", LevelManager_18.BreakfastKeypadSolved, hint: 131)
{
    protected override Painting Plate { get; } = PlateOf("breakfast-plate", Mood.Board, ScreenSigns.Casing, 3, (p, i, x, y) =>
    {
        p.SmallScreen(x, y - 50);
        var food = (i == 0 ? Finds.Banana : i == 1 ? Feed.Of(3) : KitchenClay.TheEgg).Seen();
        // Fits the food into 106 wide and 104 high without bending it. A picture of 200 by 100
        // becomes 53 high; one of 100 by 200 would need 212 and is held at 104.
        p.Put(food, x, y + 2, MathF.Min(104, 106 / food.Bounds.Width * food.Bounds.Height), Footing.Free);
        if (i > 0)
            return;
        p.SmallScreen(Lock(3).X, y - 50, 170);
        p.Sign("sunrise", Lock(3).X, y - 50, 120, new(255, 214, 110));
    });
}
