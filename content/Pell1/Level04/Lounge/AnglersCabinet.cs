using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtAnglersCabinet(Place way)
    {
        var cabinet = ZoomShot(21, way.Area("angler's cabinet", 1216, 300, 190, 500), AnglersCabinet.Ground);
        var opens = StepsIn(18, cabinet);
        var inside = cabinet.Group("inside").Hidden();
        inside.Area("rods", AnglersCabinet.Rods).Says("Pell_L4_Rods");
        inside.Area("more rods", AnglersCabinet.MoreRods).Says("Pell_L4_Rods");
        inside.Area("bucket", AnglersCabinet.Bucket).Says("Pell_L4_Bucket");
        var frame = cabinet.Collectable(NetFrame, AnglersCabinet.Frame).Hidden();
        var door = cabinet.Part(AnglersCabinet.Door);
        var asFound = cabinet.Part(AnglersCabinet.WheelsAsFound);
        var plate = ZoomShot(30, cabinet.Area("lock with shields", 390, 350, 480, 240), AnglersLock.Ground);
        opens.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.8f, clip => clip.Show(frame).Vanish(door))
            .Hides(plate, asFound).Shows(inside)
            .Started.Calls(Hub.InventoryObjectManager!.RemoveInventoryObject, CatchBook);
        var weights = new AnglerKeypad();
        anglersLock = Riddle(4, plate, weights).Tips(-1, 5).Lacks("Pell_L4_NoCode_Anglers").AsFound(asFound);
        anglersLock.Solved.Calls(script.BG4_SolvingSolved);
        script.bg4NumberSolving = weights.Board;
    }
}

/// <summary>An angler's cabinet. The shields on its lock are empty.</summary>
internal sealed class AnglersCabinet() : CloseUp(HotelLight.Lounge)
{
    private static readonly AnglersCabinet View = new();
    public static Painting Ground { get; } = View.Background("anglers-cabinet");
    public static Painting Frame { get; } = View.Part("anglers-cabinet-frame");
    public static Painting Door { get; } = View.Part("anglers-cabinet-door");
    public static Painting WheelsAsFound { get; } = View.Part("anglers-cabinet-wheels");

    public static readonly SKRect Plate = new(400, 360, 860, 580);
    public static readonly SKRectI Rods = SKRectI.Create(190, 90, 150, 730), MoreRods = SKRectI.Create(1040, 90, 90, 730),
        Bucket = SKRectI.Create(780, 590, 240, 230);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Form(Whole.Shrink(-10), HotelMaterials.Mahogany, 6, upright: true);
            var inside = new SKRect(110, 60, 1150, 830);
            p.Planks(inside, HotelMaterials.Mahogany.Lit(-0.35f), 200, upright: true, length: 3000);
            p.Hollow(inside, 100);
            foreach (var (x, color) in new[] { (210f, new SKColor(196, 150, 90)),
                (290, new(150, 90, 60)), (1060, new(176, 130, 84)) })
            {
                p.Form(Paths.Rect(x, 90, 15, 730), new(color, Grain.Wood), 6, upright: true);
                foreach (var y in new[] { 220f, 420, 560 })
                    p.MetalRing(x + 26, y, 15, 9, Material.Brass);
            }
            p.Put(Finds.Bucket, 900, 820, 240);
            p.Put(new Prop(Surgeries.SunHat(new(206, 88, 104))), 440, 260, 130, Footing.Hanging);
        });
        s.Apart("anglers-cabinet-frame", p => p.Put(HotelItems.NetFrame with { Turn = 6 }, 630, 680, 480, Footing.Hanging));
        s.Apart("anglers-cabinet-door", p =>
        {
            p.CupboardDoor(new SKRect(90, 30, 1170, 850), HotelMaterials.Mahogany.Lit(0.1f), hingesLeft: true);
            p.Engrave("game-icons:fishing-hook", 630, 200, 150, HotelMaterials.Gold.Color, 0, 4);
            p.Plate(Plate, HotelMaterials.Gold, 22, 8);
            for (var i = 0; i < 4; i++)
                Trophies.Shield(p, i, Plate.Left + 70 + i * 107, Plate.Top + 56, 0.32f, isEmpty: true);
            Wheels(p, AnglerKeypad.Code);
        });
        s.Apart("anglers-cabinet-wheels", p => Wheels(p, "0000"));
    }

    private static void Wheels(Painter p, string digits)
    {
        foreach (var (i, digit) in digits.Index())
        {
            var x = Plate.Left + 70 + i * 107;
            p.Form(Paths.Rect(x - 32, Plate.Top + 112, 64, 84), Material.Parchment, 8);
            p.Text($"{digit}", x, Plate.Top + 178, 64, new(60, 40, 50));
        }
    }
}

/// <summary>The wood around the lock of the cabinet.</summary>
internal sealed class AnglersLock() : CloseUp(HotelLight.Lounge)
{
    public static Painting Ground { get; } = new AnglersLock().Background("anglers-lock");

    protected override void Arrange(Scenery s) =>
        s.OnBack(p => p.Panel(Whole.Shrink(-30), HotelMaterials.Mahogany.Lit(0.1f), 18));
}

/// <summary>The lock of the angler's cabinet: who hangs on the wall, and what he weighed.</summary>
public sealed class AnglerKeypad() : Keypad(Code, "BG 4 Manually Solving Complete", hint: 72, clues: 2)
{
    internal const string Code = "3581";

    internal static readonly Painting Front = PlateOf(
        "angler-keypad-plate", HotelLight.Lounge, Material.Brass.Lit(-0.08f), wheels: 4,
        (p, i, x, y) => Trophies.Shield(p, i, x, y - 2, 0.5f, isEmpty: true));

    protected override Painting Plate => Front;
}
