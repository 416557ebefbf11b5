using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private ZoomShot AtSteelDoor()
    {
        var openInRoom = workshop.Part(WorkshopRoom.SteelDoorOpen).Hidden();
        var door = ZoomShot(32, workshop.Area("steel door", 1180, 250, 270, 560).Hidden(), SteelDoor.Ground);
        grandfather = workshop.Part(WorkshopRoom.Grandfather).Talks().Hidden();
        grandfather.Clicked.Calls(script.AskInTheWorkshop);
        var steps = StepsIn(28, door);
        var view = ZoomShot(33, door.Area("keypad", 930, 300, 270, 220), LockGrounds.WorkshopWall);
        var keypad = new DoorKeypad();
        doorCode = Riddle(7, view, keypad).Tips(-1, 11).Lacks("Pell_L1_NoCode_Clocks")
            .AsFound(door.Part(SteelDoor.DigitsAtFirst));
        doorCode.Solved.Calls(script.Bg4SolvingHasCompleted);
        keypad.Board.OnSideClueViewed.Calls(Hub.AddCustomStringToSaveData, "BG4NumSolvingHasSideHintViewd");
        script.SolvingBG4 = rules.Bg4NumSolvnig = keypad.Board;

        var wheel = door.Part(SteelDoor.Wheel).Says("Pell_L1_DoorWheel");
        steps.Automatic().Sounds(HouseSounds.GearTurns)
            .Plays(1.4f, clip => clip.Spin(wheel, 180, 0, 1.1f).At(1, Sound(HouseSounds.LockOpens).Play))
            .Hides(view).Shows(openInRoom, grandfather).ThenCloses(0).Completed.Calls(script.OnCutscene2Started);
        return door;
    }
}

/// <summary>The steel door of the strong room, its code lock at the right.</summary>
internal sealed class SteelDoor() : CloseUp(HouseLight.Workshop)
{
    private static readonly SKRect Leaf = new(230, 50, 850, 960);
    private static readonly SKRect Digits = new(944, 366, 1186, 452);
    private static readonly Material Steel = Material.Steel.Lit(-0.06f);

    private static readonly SteelDoor View = new();
    public static Painting Ground { get; } = View.Background("steel-door");
    /// <summary>What its keypad shows at first.</summary>
    public static Painting DigitsAtFirst { get; } = View.Part("steel-door-digits");
    /// <summary>The wheel that opens it. It can turn about the middle of its picture.</summary>
    public static Painting Wheel { get; } = View.Part("steel-door-wheel");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(Whole, HouseMaterials.WorkshopPaper, 230);
            p.Hollow(Whole, 90, strength: 0.6f);
            p.SteelDoor(Leaf, Steel);
            p.Swallow(540, 232, 110, Material.Brass.Color);
            Keypad(p);
        });
        s.Apart("steel-door-digits", p => Clocks(p, "0000"));
        s.Apart("steel-door-wheel", p => p.Wheel(540, 470, 128, Material.Brass, spokes: 6));
    }

    private static void Clocks(Painter p, string hours)
    {
        p.Plate(Digits, Material.Iron.Lit(-0.2f), 10, 3);
        for (var i = 0; i < hours.Length; i++)
            p.ClockFace(Digits.Left + Digits.Width * (i + 0.5f) / hours.Length, Digits.MidY, 27, hours[i] - '0');
    }

    /// <summary>As it looks from here; it opens nearer.</summary>
    public static void Keypad(Painter p)
    {
        var plate = new SKRect(930, 300, 1200, 520);
        p.Strand("M1065 520L1065 900", new(64, 60, 74), 18);
        p.Plate(plate, Steel, 14, 6);
        p.Rivets(plate, 18, 7, Steel);
        Clocks(p, DoorKeypad.Code);
        p.Knob(1065, 486, 17, new Material(new(186, 54, 44), Grain.None, Gloss: 0.5f));
    }
}

/// <summary>The lock of the steel door: four clocks, whose hands turn with their wheels.</summary>
public sealed class DoorKeypad() : Keypad(Code, "Bg4SolvingHasCompleted", hint: 139)
{
    internal const string Code = "6294";

    protected override Painting Plate { get; } =
        PlateOf("door-keypad-plate", HouseLight.Workshop, Material.Steel.Lit(-0.2f), wheels: 4,
            (p, number, x, y) => p.Text(new[] { "I", "II", "III", "IV" }[number], x, y + 22, 60, Material.Brass.Color));

    protected override IReadOnlyList<Painting> Faces { get; } =
        [.. Enumerable.Range(0, 12).Select(hour => KeypadPaintings.Face($"door-keypad-{hour}", hour, 12,
            (p, at, y) => p.ClockFace(KeypadPaintings.Width / 2f, y, 45, at)))];
}
