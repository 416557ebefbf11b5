using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtCoffeeCabinet(Place free, Thing ajar)
    {
        ZoomShot(30, free.Area("cups on hooks", 370, 262, 310, 180), CupsView.Ground)
            .Opened.Calls(script.BG5_SolvingOneFirstClueViewed);
        ZoomShot(32, free.Area("coffee tubes", 748, 256, 200, 262), TubesView.Ground)
            .Opened.Calls(script.BG5_SolvingOneSecondClueViewed);
        var cabinet = ZoomShot(33, free.Area("coffee cabinet", 745, 524, 200, 216), CoffeeCabinet.Ground);
        cabinet.Part(CoffeeCabinet.Door);
        cabinet.Part(CoffeeCabinet.WheelsAsFound);
        cabinet.Greets(Line(53));
        var plate = ZoomShot(34, cabinet.Area("lock of the cabinet", CoffeeCabinet.Lock), CoffeeCabinet.Ground);
        plate.Part(CoffeeCabinet.Door);
        plate.Greets(Play("Coffee"));
        var wheels = new CoffeeKeypad();
        coffeeLock = Riddle(5, plate, wheels).Tips(15, 6).Lacks("Pell_L10_NoCode_Coffee");
        coffeeLock.Solved.Calls(script.BG5_SolvingCompleted);
        script.bg5_SolvingOne = wheels.Board;

        var inside = ZoomShot(38, free.Area("open cabinet", 745, 524, 200, 216).Hidden(), CoffeeCabinet.Ground);
        var opens = StepsIn(16, inside);
        var coffee = inside.Collectable(GoodCoffee, CoffeeCabinet.Tin).Hidden();
        var door = inside.Part(CoffeeCabinet.Door);
        opens.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.8f, clip => clip.Show(coffee).Vanish(door))
            .Hides(cabinet).Shows(inside, ajar);
    }
}

/// <summary>An iron cabinet with a smell that one can almost see. In it stands one golden tin on velvet.</summary>
internal sealed class CoffeeCabinet() : CloseUp(PensionLight.Cellar)
{
    private static readonly CoffeeCabinet View = new();
    public static Painting Ground { get; } = View.Background("coffee-cabinet");
    public static Painting Tin { get; } = View.Part("coffee-cabinet-tin");
    public static Painting Door { get; } = View.Part("coffee-cabinet-door");
    public static Painting WheelsAsFound { get; } = View.Part("coffee-wheels-as-found");

    public static readonly SKRectI Lock = SKRectI.Create(440, 330, 380, 200);

    protected override void Arrange(Scenery s)
    {
        var iron = Material.Iron.Of(new(124, 130, 150));
        s.OnBack(p =>
        {
            p.Shape(Whole, iron.Lit(-0.2f));
            var inside = new SKRect(130, 70, 1130, 790);
            p.Fill(inside, new(120, 40, 60), 20);
            p.Drape("M130 790L130 70C360 120 900 120 1130 70L1130 790Z", Material.Velvet.Of(new(146, 46, 70)), 40,
                "M330 90C300 320 340 560 320 790", "M630 110C620 340 650 560 630 790", "M930 90C960 320 920 560 940 790");
            p.Hollow(inside, 80, 20);
            p.Form(Paths.Oval(new SKRect(410, 650, 850, 760)), Material.Velvet.Of(new(188, 66, 90)), 16, 12);
            p.Later(q => q.Glow(630, 460, 420, new(255, 206, 120), 0.34f));
        });
        s.Apart("coffee-cabinet-tin", p => p.Put(PensionThings.GoodCoffee, 630, 706, 420));
        s.Apart("coffee-cabinet-door", p =>
        {
            p.Form(Whole.Shrink(-14), iron, 10);
            p.Plate(Whole.Shrink(70, 50), iron.Lit(0.1f), 26, 12);
            p.Rivets(Whole.Shrink(70, 50), 40, 14, iron);
            var plate = SKRect.Create(Lock.Left, Lock.Top, Lock.Width, Lock.Height);
            p.Plate(plate, Material.Brass, 20, 8);
            Wheels(p, CoffeeKeypad.Code);
            foreach (var (x, lean) in new[] { (360f, 60f), (630, -50), (900, 50) })
                p.SoftLine(Paths.Parse($"M{x} 300C{x + lean} 250 {x - lean} 200 {x} 130"), new(255, 226, 176, 120), 20, 7);
        });
        s.Apart("coffee-wheels-as-found", p => Wheels(p, "0000"));
    }

    private static void Wheels(Painter p, string digits)
    {
        foreach (var (i, digit) in digits.Index())
        {
            p.Fill(Paths.Rect(Lock.Left + 34 + i * 82, Lock.Top + 44, 66, 112), new(236, 220, 182), 8);
            p.Text($"{digit}", Lock.Left + 67 + i * 82, Lock.Top + 122, 62, new(48, 30, 38));
        }
    }
}

/// <summary>The lock of the good coffee. It shows no signs: the cups have them, and the tubes the numbers.</summary>
public sealed class CoffeeKeypad() : Keypad(Code, "BG 5 Solving 1 Custom Complete", hint: 104, clues: 2)
{
    internal const string Code = "7235";

    protected override Painting Plate { get; } =
        PlateOf("coffee-keypad-plate", PensionLight.Cellar, Material.Iron.Lit(0.24f), wheels: 4, (p, _, x, y) =>
        p.Line(Paths.Oval(Paths.Rect(x - 30, y - 30, 60, 60)), new(70, 52, 62), 5));
}
