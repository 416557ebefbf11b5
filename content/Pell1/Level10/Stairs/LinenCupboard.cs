using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtLinenCupboard()
    {
        ZoomShot(27, stairs.Area("corridor", 756, 284, 570, 452), CorridorView.Ground).Greets(Line(40))
            .Opened.Calls(script.BG4_SolvingClueViwed);
        var cupboard = ZoomShot(26, stairs.Area("linen cupboard", 1470, 200, 212, 520), LinenCupboard.Ground);
        var open = StepsIn(13, cupboard);
        var shears = cupboard.Collectable(Shears, LinenCupboard.Shears, uses: 2).Hidden();
        var doors = cupboard.Part(LinenCupboard.Doors);
        var plate = ZoomShot(28, cupboard.Area("lock of the cupboard", LinenCupboard.Lock), LinenCupboard.Ground);
        var asFound = cupboard.Part(LinenCupboard.WheelsAsFound);
        open.Automatic().Sounds(HouseSounds.DoorOpen)
            .Plays(0.8f, clip => clip.Show(shears).Vanish(doors).Vanish(asFound)).Hides(plate);
        plate.Part(LinenCupboard.Doors);
        plate.Greets(Play("Shoes"));
        var shoes = new ShoeKeypad();
        linenLock = Riddle(4, plate, shoes).Tips(14, 5).Lacks("Pell_L10_NoCode_Shoes").AsFound(asFound);
        linenLock.Solved.Calls(script.BG4_SolvingComplete);
        script.bg4_Solving = shoes.Board;
    }
}

/// <summary>Towers of towels, and shears on a hook. At first two doors and a lock with four signs.</summary>
internal sealed class LinenCupboard() : CloseUp(PensionLight.Stairs)
{
    private static readonly LinenCupboard View = new();
    public static Painting Ground { get; } = View.Background("linen-cupboard");
    public static Painting Shears { get; } = View.Part("linen-shears");
    public static Painting Doors { get; } = View.Part("linen-doors");
    public static Painting WheelsAsFound { get; } = View.Part("linen-wheels-as-found");

    public static readonly SKRectI Lock = SKRectI.Create(450, 320, 360, 200);

    protected override void Arrange(Scenery s)
    {
        var wood = Material.Painted.Of(new(226, 196, 150));
        var boards = Grounds.BoardsOf(Whole, 2);
        s.OnBack(p =>
        {
            p.ShelfGround(Whole, wood, 2);
            foreach (var (x, foot, count) in new[] { (200f, boards[0], 5), (480, boards[0], 4), (220, boards[1], 6),
                (560, boards[1], 3), (1010, boards[1], 5) })
                p.PutAt(Towels((int)x, count), x, foot, 10);
            p.Ball(900, 60, 13, Material.Brass);
        });
        s.Apart("linen-shears", p => p.Put(PensionThings.Shears with { Turn = 180 }, 900, 360, 310, Footing.Hanging));
        s.Apart("linen-doors", p =>
        {
            p.Fill(new SKRect(606, -20, 654, 900), wood.Color.Lit(-0.6f));
            foreach (var leaf in new[] { new SKRect(30, -20, 626, 900), new SKRect(634, -20, 1230, 900) })
            {
                p.Form(leaf, wood, 6, upright: true);
                p.Panel(leaf.Shrink(64, 90), wood.Lit(0.12f), 18, upright: true);
            }
            var plate = SKRect.Create(Lock.Left, Lock.Top, Lock.Width, Lock.Height);
            p.Plate(plate, Material.Brass, 20, 8);
            for (var i = 0; i < 4; i++)
            {
                p.Cut(ShoeKeypad.Signs[i], plate.Left + 60 + i * 80, plate.Top + 54, 52, new(92, 56, 36), 0);
            }
            Wheels(p, ShoeKeypad.Code);
        });
        s.Apart("linen-wheels-as-found", p => Wheels(p, "0000"));
    }

    private static Sculpture Towels(int first, int count) => new(c =>
    {
        SKColor[] colors = [new(196, 84, 88), new(228, 214, 192), new(88, 122, 178), new(214, 160, 78), new(126, 168, 134)];
        for (var i = 0; i < count; i++)
        {
            var towel = Makings.Cloth(colors[(i + first) % 5]);
            c.Block(towel, new(i % 2 * 0.7f, -2.4f - i * 4.8f, 0), new(23, 4.7f, 16), 2.1f);
            c.Block(towel.Lit(-0.3f), new(i % 2 * 0.7f, -2.4f - i * 4.8f, 7.6f), new(21.4f, 0.5f, 1), 0.2f);
        }
    });

    private static void Wheels(Painter p, string digits)
    {
        foreach (var (i, digit) in digits.Index())
        {
            p.Fill(Paths.Rect(Lock.Left + 28 + i * 80, Lock.Top + 92, 64, 82), new(236, 220, 182), 8);
            p.Text($"{digit}", Lock.Left + 60 + i * 80, Lock.Top + 154, 56, new(48, 30, 38));
        }
    }
}

/// <summary>The lock of the linen cupboard: the shoes before each door.</summary>
public sealed class ShoeKeypad() : Keypad(Code, "BG 4 Solving Custom Complete", hint: 91)
{
    internal const string Code = "6132";

    internal static readonly string[] Signs = ["beveled-star", "moon", BoardSigns.Cloud, "sun"];

    protected override Painting Plate { get; } =
        PlateOf("shoe-keypad-plate", PensionLight.Stairs, Material.Brass.Lit(-0.06f), Signs);
}
