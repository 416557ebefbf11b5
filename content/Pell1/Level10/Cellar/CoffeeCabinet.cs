/*
 * Wires up the coffee cabinet and paints its close view. AtCoffeeCabinet makes the shots for the
 * cups, the tubes, the closed cabinet and its lock, ties the lock to a CoffeeKeypad, and prepares
 * a hidden shot of the open cabinet that the opening steps reveal. CoffeeCabinet paints the inside
 * as the background, and the tin, the door and the wheels as separate parts. It takes digits and
 * paint from CoffeeKeypad, so the door shows the same lock that the player turns.
 */
using System.Numerics;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_10;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtCoffeeCabinet(Place free, Thing ajar)
    {
        ZoomShot(30, free.Area("cups on hooks", 370, 262, 310, 180), CupsView.Ground)
            .Refuses("Pell_L10_HisOwnCup", WashedCup, SecondCup).Refuses("Pell_L10_Guarded_Cups");
        ZoomShot(32, free.Area("coffee tubes", 748, 256, 200, 262), TubesView.Ground).Refuses("Pell_L10_Guarded_Tubes");
        var cabinet = ZoomShot(33, free.Area("coffee cabinet", 745, 524, 200, 216), CoffeeCabinet.Ground);
        // The door is painted with the solved digits, so the wheels as found have to be laid over
        // it for as long as the cabinet is locked.
        cabinet.Part(CoffeeCabinet.Door);
        cabinet.Part(CoffeeCabinet.WheelsAsFound);
        cabinet.Greets(Line(53));
        // The area to click is the same rectangle in which the lock plate is painted, so the two
        // cannot drift apart.
        var plate = ZoomShot(34, cabinet.Area("lock of the cabinet", CoffeeCabinet.Lock), CoffeeCabinet.Ground);
        plate.Part(CoffeeCabinet.Door);
        plate.Greets(Play("Coffee"));
        var wheels = new CoffeeKeypad();
        // The field must be set before the clues below are added to it, and they look up shots 30
        // and 32, which are made above.
        coffeeLock = Lock(5, plate, wheels, script.BG5_SolvingCompleted).Tips(15, 6).Lacks("Pell_L10_NoCode_Coffee");
        // Cups and tubes hang where he has landed: nobody has to go near to read them.
        coffeeLock.Clue(Zoom(30).Opened).ReadFrom(free).KnownAs("BG 5 Solving 1 1st Clue Viewed");
        coffeeLock.Clue(Zoom(32).Opened).ReadFrom(free).KnownAs("BG 5 Solving 1 2nd Clue Viewed");

        // This shot covers the very rectangle of the closed cabinet. It starts hidden, and the
        // opening steps hide one and show the other, so that only one of them answers there.
        var inside = ZoomShot(38, free.Area("open cabinet", 745, 524, 200, 216).Hidden(), CoffeeCabinet.Ground);
        var opens = StepsIn(16, inside);
        inside.Area("mill", 170, 470, 230, 330).Says("Pell_L10_Mill");
        inside.Area("urn", 860, 500, 260, 280).Says("Pell_L10_China");
        inside.Area("cushion", 400, 600, 440, 170).Says("Pell_L10_Cushion");
        var coffee = inside.Collectable(GoodCoffee, CoffeeCabinet.Tin).Hidden();
        var door = inside.Part(CoffeeCabinet.Door);
        // While the door vanishes the tin appears, both within the same clip of 0.8. The closed
        // shot then gives way to the open one, and the door in the room is shown ajar.
        opens.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.8f, clip => clip.Show(coffee).Vanish(door))
            .Hides(cabinet).Shows(inside, ajar);
    }
}

/// <summary>An iron cabinet with a smell that one can almost see. In it stands one golden tin on velvet.</summary>
internal sealed class CoffeeCabinet() : SmallSet(PensionLight.Cellar, centimetre: 13, above: 9, far: 130)
{
    private static readonly CoffeeCabinet View = new();
    public static Painting Ground { get; } = View.Background("coffee-cabinet");
    public static Painting Tin { get; } = View.Part("coffee-cabinet-tin");
    public static Painting Door { get; } = View.Part("coffee-cabinet-door");
    public static Painting WheelsAsFound { get; } = View.Part("coffee-wheels-as-found");

    /// <summary>
    /// Ends at 820 across and 530 down. The clickable area, the plate and the digit windows are all
    /// measured from it.
    /// </summary>
    public static readonly SKRectI Lock = SKRectI.Create(440, 330, 380, 200);

    protected override void Behind(Painter p) => p.Shape(Whole, Material.Iron);

    protected override void Build(Set set)
    {
        var (iron, velvet) = (Material.Iron.Of(new(112, 118, 138)), new Material(new(128, 38, 58), Grain.Cloth, 1, 0.7f));
        set.Shape(c =>
        {
            c.Block(iron, new(0, 0, -6), new(100, 72, 44), 3);
            // The cut runs from z = -21 to 29, past the front at 16, so the box is open towards
            // the viewer and keeps a back wall 7 thick. Heights are counted from the middle here,
            // with negative values above it.
            c.Block(velvet.Lit(-0.3f), new(0, 0, 4), new(78, 52, 50), 3, cut: true);
            // Seven rivets above and seven below sit at 31, midway between the hollow's edge at 26
            // and the outer edge at 36.
            for (var i = -3; i <= 3; i++)
                foreach (var y in new[] { -31f, 31 })
                    c.Ball(iron.Lit(0.2f), new(i * 14, y, 16), new Vector3(1.7f, 1.7f, 1.1f));
        });
        // Lined as a jeweller would.
        set.Shape(c =>
        {
            // The padding is nine by five cushions, with a brass button set half a step off, where
            // four of them meet. Only the very first takes 0, having no cushion before it.
            for (var x = -4; x <= 4; x++)
                for (var y = -2; y <= 2; y++)
                {
                    c.Ball(velvet, new(x * 9, y * 10.4f, -19), new Vector3(5.4f, 6, 2.6f), x == -4 && y == -2 ? 0 : 0.8f);
                    c.Ball(Brass, new(x * 9 + 4.5f, y * 10.4f + 5, -17.4f), 0.7f);
                }
        });
        set.Shape(c =>
        {
            c.Block(velvet.Lit(0.16f), new(0, 21, 0), new(34, 9, 26), 4);
            foreach (var (x, z) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
                c.Ball(Brass, new(x * 17, 22, z * 12), 1.8f);
            // A shallow dent in the cushion, in which the tin stands at 17.4.
            c.Ball(velvet.Lit(0.08f), new(0, 17, 0), new Vector3(12, 1.4f, 9), cut: true);
        });
        set.Put(Finds.CoffeeMill, -29, 25.6f, 0, turn: 24, scale: 0.9f);
        set.Put(Finds.Urn, 29, 25.6f, -2, turn: -16, scale: 0.8f);
        set.Apart("coffee-cabinet-tin", PensionThings.GoodCoffee.Sculpture!, 0, 17.4f, 0, turn: -4, scale: 2);
    }

    protected override void Air(Scenery s)
    {
        var iron = Material.Iron.Of(new(124, 130, 150));
        s.Apart("coffee-cabinet-door", p =>
        {
            // The door reaches 14 beyond the picture on each side, so its edges are not seen.
            p.Form(Whole.Shrink(-14), iron, 10);
            p.Plate(Whole.Shrink(70, 50), iron.Lit(0.1f), 26, 12);
            p.Rivets(Whole.Shrink(70, 50), 40, 14, iron);
            using (var lantern = Paths.Oval(new SKRect(-300, 300, 700, 1160)))
                p.SoftFill(lantern, new SKColor(255, 160, 80).Fade(0.3f), 110);
            // Whoever carries beans past it loses some.
            foreach (var (x, turn) in new[] { (300f, 20f), (352, -50), (640, 70), (690, 10), (728, -30), (930, 40) })
                using (p.At(x, 793, turn))
                {
                    using var bean = Paths.Oval(new SKRect(-19, -13, 19, 13));
                    p.Form(bean, Makings.Glaze(new(104, 62, 42)), 6, 6);
                    p.Line(Paths.Parse("M-15 2C-6 -6 6 6 15 -2"), new(52, 28, 24), 4);
                }
            var plate = SKRect.Create(Lock.Left, Lock.Top, Lock.Width, Lock.Height);
            p.Plate(plate, CoffeeKeypad.Paint, 20, 8);
            // The door carries the solved digits because it is still in view, without the zeros,
            // when the cabinet opens.
            Wheels(p, CoffeeKeypad.Code);
            // Each wisp is one S-curve that leans out and back: for x = 360 it passes its control
            // points at 420 and 300 and ends above its start.
            foreach (var (x, lean) in new[] { (360f, 60f), (630, -50), (900, 50) })
                p.SoftLine(Paths.Parse($"M{x} 300C{x + lean} 250 {x - lean} 200 {x} 130"), new(255, 226, 176, 120), 20, 7);
        });
        s.Apart("coffee-wheels-as-found", p => Wheels(p, "0000"));
    }

    private static void Wheels(Painter p, string digits)
    {
        foreach (var (i, digit) in digits.Index())
        {
            // The windows start at 474, 556, 638 and 720, each 66 wide, which leaves 34 free at
            // either end of the plate. Filling the window first covers a digit painted there
            // earlier, and that is how the zeros hide the code.
            p.Fill(Paths.Rect(Lock.Left + 34 + i * 82, Lock.Top + 44, 66, 112), new(236, 220, 182), 8);
            p.Text($"{digit}", Lock.Left + 67 + i * 82, Lock.Top + 122, 62, new(48, 30, 38));
        }
    }
}

/// <summary>The lock of the good coffee. It shows no signs: the cups have them, and the tubes the numbers.</summary>
public sealed class CoffeeKeypad() : Keypad(Code, LevelManager_10.CoffeeKeypadSolved, hint: 104)
{
    internal static readonly Material Paint = Makings.Glaze(new(214, 96, 72));

    /// <summary>
    /// Its length has to agree with the four wheels of the plate, with the spacing in
    /// CoffeeCabinet.Wheels and with the four labels on the safe in the room.
    /// </summary>
    internal const string Code = "7235";

    /// <summary>
    /// The function draws the ornament around the given x and y. The disc is turned about an
    /// upright axis, so it is tipped by 90 to face the viewer, and the brown ring lies just in
    /// front of it.
    /// </summary>
    protected override Painting Plate { get; } =
        PlateOf("coffee-keypad-plate", PensionLight.Cellar, Paint, wheels: 4, (p, _, x, y) => p.Sculpt(x, y - 10, (c, _) =>
        {
            // Where a cup has stood.
            using (c.At(0, 0, 0, nod: 90))
                c.Turned(Makings.Glaze(new(250, 240, 216)), "M0 0L5.6 0L5.2 -1L0 -1Z", 0.3f);
            c.Ring(Makings.Glaze(new(142, 84, 54)), new(0, 0, 1), 3.2f, 0.36f);
        }), floor: new(92, 62, 54), relief: "coffee-beans", body: KeypadBody.Barrel);
}
