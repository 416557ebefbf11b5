/*
 * Builds the steel door in three layers: the scene's steps, the modelled pictures and the code
 * lock. AtSteelDoor joins them: the door's close view leads to the keypad's, and an automatic step
 * turns the wheel and reveals the open door with grandfather in the room. SteelDoor models the
 * close view and also gives the workshop its small versions of door and keypad. DoorKeypad.Code
 * feeds the lock as well as the clocks in both views, so the pictures follow the code.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_1;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    /// <summary>
    /// Wires the door into the scene and returns its close view, which starts hidden. AtTornCable
    /// takes such a view and shows it once the cable is taped, hiding the "dead lock" area that has
    /// the same rectangle until then.
    /// </summary>
    private ZoomShot AtSteelDoor()
    {
        var openInRoom = workshop.Part(WorkshopRoom.SteelDoorOpen).Hidden();
        var door = ZoomShot(32, workshop.Area("steel door", 1180, 250, 270, 560).AlsoTouchedAt(SteelDoor.KeypadInTheRoom).Hidden(), SteelDoor.Ground);
        grandfather = workshop.Part(WorkshopRoom.Grandfather).Talks().Hidden();
        grandfather.Refuses("Pell_L1_HasAll").Clicked.Calls(script.AskInTheWorkshop);
        var steps = StepsIn(28, door);
        // The rectangle is that of SteelDoor.Plate, 930 to 1200 across and 300 to 520 down, so the
        // two have to move together.
        var view = ZoomShot(33, door.Area("keypad", 930, 300, 270, 220), LockGrounds.WorkshopWall);
        var keypad = new DoorKeypad();
        doorCode = Lock(7, view, keypad, script.Bg4SolvingHasCompleted).Tips(-1, 11).Lacks("Pell_L1_NoCode_Clocks")
            .AsFound(door.Part(SteelDoor.DigitsAtFirst));
        doorCode.Clue(Step(7, 0)).KnownAs("BG4SolvingClueHaSVied");
        keypad.Board.OnSideClueViewed.Calls(Hub.AddCustomStringToSaveData, LevelManager_1.DoorKeypadNoted);
        // Script and rules get the same board, so both see one state of the wheels.
        script.SolvingBG4 = rules.Bg4NumSolvnig = keypad.Board;

        var wheel = door.Part(SteelDoor.Wheel).Says("Pell_L1_DoorWheel");
        // The pivot has to be the point where Handwheel puts its hub, or the wheel would wobble
        // instead of turning in place.
        TurnsAbout(wheel, SteelDoor.Wheel, new(540, 440));
        // The parts shown here are the two hidden at the top of the method. The cutscene call
        // hangs on Completed, so it comes after the step and not at its start.
        steps.Automatic().Sounds(HouseSounds.GearTurns)
            .Plays(1.4f, clip => clip.Spin(wheel, 180, 0, 1.1f).At(1, Sound(HouseSounds.LockOpens).Play))
            .Hides(view).Shows(openInRoom, grandfather).ThenCloses(0).Completed.Calls(script.OnCutscene2Started);
        return door;
    }
}

/// <summary>The steel door of the strong room, its code lock at the right.</summary>
internal sealed class SteelDoor() : SmallSet(HouseLight.Workshop, centimetre: 10, above: 3, far: 300)
{
    /// <summary>
    /// Plan takes places in pixels of the picture and gives clay units, ten pixels to one: the
    /// clocks have radius 2.7 here and 27 in Keypad.
    /// </summary>
    private static readonly Elevation Plan = new(10);
    private static readonly SKRect Leaf = new(230, 50, 850, 960), Plate = new(930, 300, 1200, 520), Digits = new(944, 366, 1186, 452);
    private static readonly Material Steel = new(new(140, 152, 166), Grain.Plaster, 1, 0.2f, 0.5f);

    /// <summary>Beside the door, as the workshop shows it.</summary>
    public static readonly SKRectI KeypadInTheRoom = SKRectI.Create(1448, 470, 42, 44);

    /// <summary>
    /// Has to stay above the paintings: static initialisers run in the order they are written, and
    /// each painting calls View.
    /// </summary>
    private static readonly SteelDoor View = new();
    public static Painting Ground { get; } = View.Background("steel-door");
    /// <summary>What its keypad shows at first.</summary>
    public static Painting DigitsAtFirst { get; } = View.Part("steel-door-digits");
    /// <summary>The wheel that opens it. It can turn about the middle of its picture.</summary>
    public static Painting Wheel { get; } = View.Part("steel-door-wheel");

    /// <summary>
    /// The ground carries the clocks with the code already set. The digits part lays clocks at zero
    /// over them, so the solved hours show as soon as that part is gone. The names given to Apart
    /// must match those passed to View.Part.
    /// </summary>
    protected override void Build(Set set)
    {
        set.Paper(-6);
        set.Shape(Door);
        set.Shape(Lock);
        set.Shape(c => Clocks(c, DoorKeypad.Code));
        set.Apart("steel-door-digits", new(c =>
        {
            using (c.At(0, 0, 1))           // over the hands of the others
                Clocks(c, "0000");
        }), 0, 0, 0);
        set.Apart("steel-door-wheel", new(Handwheel), 0, 0, 0);
    }

    private static void Door(Clay c)
    {
        Plan.Slab(c, Steel.Lit(-0.34f), Leaf.Shrink(-34), -6, -1, 1.2f);
        for (var y = 50f; y < 860; y += 130)
            foreach (var x in new[] { Leaf.Left - 18, Leaf.Right + 18 })
                c.Ball(Steel, Plan.At(x, y, -0.9f), new Vector3(0.9f, 0.9f, 0.5f));
        // Six pixels wider than the leaf and lying lower, it shows as the dark gap between leaf
        // and frame.
        Plan.Slab(c, Makings.Dark, Leaf.Shrink(-6), -2, -0.8f, 0.8f);
        Plan.Slab(c, Steel, Leaf, -2, 3, 1.6f);
        foreach (var y in new[] { 104f, 640 })
        {
            Plan.Slab(c, Steel.Lit(0.1f), Paths.Rect(Leaf.Left + 8, y, Leaf.Width - 16, 54), 2.4f, 4, 0.7f);
            for (var i = 0; i < 7; i++)
                c.Ball(Steel.Lit(0.16f), Plan.At(Leaf.Left + Leaf.Width * (i + 0.5f) / 7, y + 27, 4), new Vector3(1.1f, 1.1f, 0.7f));
        }
        foreach (var y in new[] { 210f, 500, 730 })
        {
            Plan.Hinge(c, Steel.Lit(0.06f), Leaf.Left - 10, y, 90, 2.4f, 15);
            // Each bolt runs from 24 pixels inside the leaf to 26 beyond its edge, and so ends on
            // the frame, which reaches 34 beyond.
            Plan.Bend(c, Material.Steel.Lit(0.2f), 11, (Leaf.Right - 24, y + 45, 3), (Leaf.Right + 26, y + 45, 3));
        }
        Plan.Disc(c, Steel.Lit(-0.12f), 540, 440, 76, 2.4f, 3.8f);
        using (Plan.From(c, 540, 226, 3.2f, scale: 0.135f))
            c.Cut(Material.Brass, Engraving.SwallowOutline, 8, 2);
        c.Blush(Steel, new(112, 92, 92, 120), Plan.At(760, 780, 3), 12);
    }

    /// <summary>As it stands in the workshop, with its frame: 53 wide and 109 high.</summary>
    public static Sculpture InTheRoom { get; } = new(c =>
    {
        // Here the floor is at y 0 and up is negative. A block is placed by its middle, so the
        // frame of height 108.8 sits at -54.4.
        const float wide = 42.4f, high = 104;
        c.Block(Steel.Lit(-0.34f), new(0, -54.4f, -1), new(wide + 10.4f, 108.8f, 3), 0.8f);
        c.Block(Makings.Dark, new(0, -high / 2, 0.4f), new(wide + 1.4f, high + 0.6f, 1.4f), 0.4f);
        c.Block(Steel, new(0, -high / 2, 1.6f), new(wide, high, 3), 0.9f);
        foreach (var y in new[] { -96f, -52, -9 })
        {
            c.Block(Steel.Lit(0.1f), new(0, y, 3.2f), new(wide - 1, 5.4f, 1.2f), 0.4f);
            for (var i = 0; i < 6; i++)
                c.Ball(Steel.Lit(0.18f), new(wide * ((i + 0.5f) / 6 - 0.5f), y, 3.9f), new Vector3(0.9f, 0.9f, 0.5f));
        }
        foreach (var y in new[] { -86f, -44, -22 })
        {
            c.Rod(Steel, 1.5f, 1.5f, 0, new(-wide / 2 - 0.6f, y, 2.6f), new(-wide / 2 - 0.6f, y + 9, 2.6f));
            c.Rod(Material.Steel.Lit(0.2f), 1.1f, 1.1f, 0, new(wide / 2 - 2, y + 4, 3), new(wide / 2 + 3, y + 4, 3));
        }
        using (c.At(0, -77, 3.3f, scale: 0.1f))
            c.Cut(Material.Brass, Engraving.SwallowOutline, 8, 2);
        // The same wheel as in the close view, at nine tenths of its size.
        using (c.At(0, -60, 0.6f, scale: 0.9f))
            Spokes(c);
    });

    private static void Handwheel(Clay c)
    {
        using var hub = Plan.From(c, 540, 440);
        Spokes(c);
    }

    /// <summary>Six spokes, far enough from the door for a hand.</summary>
    private static void Spokes(Clay c)
    {
        // Everything below is placed from a hub 7 in front of the caller's origin. The axle
        // reaches back 4 of these, to 3, where the front of the leaf lies in the close view.
        using var hub = c.At(0, 0, 7);
        c.Ring(Material.Brass, default, 11.6f, 1.4f);
        for (var i = 0; i < 6; i++)
            using (c.At(0, 0, 0, roll: i * 60))
                c.Rod(Material.Brass, 1, 0.9f, 0, new(0, -1, 0.4f), new(0, -11, 0));
        c.Rod(Material.Steel, 2, 2, 0, new(0, 0, -4), new(0, 0, 0));
        c.Ball(Material.Brass.Lit(-0.1f), new(0, 0, 0.6f), new Vector3(3.4f, 3.4f, 2));
        c.Ball(Material.Steel, new(0, 0, 2.4f), 1.1f);
    }

    /// <summary>Its plate, its cable, and the knob below the clocks.</summary>
    private static void Lock(Clay c)
    {
        Plan.Bend(c, Makings.Dark, 9, (1065, 500, -5), (1065, 920, -5));
        foreach (var y in new[] { 600f, 760 })
            Plan.Slab(c, Steel, Paths.Rect(1045, y, 40, 18), -6, -3.8f, 0.5f);
        Plan.Slab(c, Steel, Plate, -6, -1.4f, 1.4f);
        Plan.Slab(c, Makings.Dark, Digits, -2, -1.2f, 0.6f);
        Plan.Screws(c, Plate, 18, 7, -1.3f);
        Plan.Disc(c, Material.Brass, 1065, 486, 20, -1.6f, -0.8f);
        c.Ball(Makings.Glaze(new(196, 56, 46)), Plan.At(1065, 486, -0.6f), new Vector3(1.5f, 1.5f, 1.2f));
    }

    /// <summary>
    /// Spreads the clocks evenly over Digits and turns each hour hand by its digit's share of
    /// twelve. For "6294" the first stands at 974.25 and its hand makes half a turn; the second
    /// makes a sixth. A digit 0 points straight up.
    /// </summary>
    private static void Clocks(Clay c, string hours)
    {
        for (var i = 0; i < hours.Length; i++)
            c.Dial(Plan.At(Digits.Left + Digits.Width * (i + 0.5f) / hours.Length, Digits.MidY, -1), 2.7f, Material.Brass, (hours[i] - '0') / 12f, 0);
    }

    /// <summary>Its lock as it looks from the room.</summary>
    public static void Keypad(Painter p)
    {
        p.Strand("M1065 520L1065 900", new(64, 60, 74), 18);
        p.Plate(Plate, Material.Steel.Lit(-0.06f), 14, 6);
        p.Plate(Digits, Material.Iron.Lit(-0.2f), 10, 3);
        // ClockFace is given the hour itself, where Dial takes the share of a turn.
        for (var i = 0; i < DoorKeypad.Code.Length; i++)
            p.ClockFace(Digits.Left + Digits.Width * (i + 0.5f) / DoorKeypad.Code.Length, Digits.MidY, 27, DoorKeypad.Code[i] - '0');
        p.Knob(1065, 486, 17, new Material(new(186, 54, 44), Grain.None, Gloss: 0.5f));
    }
}

/// <summary>The lock of the steel door: four clocks, whose hands turn with their wheels.</summary>
public sealed class DoorKeypad() : Keypad(Code, LevelManager_1.DoorKeypadSolved, hint: 139)
{
    /// <summary>
    /// One character for each wheel, read as a digit by subtracting '0', so the hours used are 0 to
    /// 9 although the wheels offer twelve. Its length has to agree with the number of wheels below.
    /// </summary>
    internal const string Code = "6294";

    /// <summary>
    /// The four numerals are picked by wheel number, so a fifth wheel would need a fifth numeral.
    /// </summary>
    protected override Painting Plate { get; } =
        PlateOf("door-keypad-plate", Mood.Board, Makings.Glaze(new(110, 138, 158)), wheels: 4,
            (p, number, x, y) => p.Sculpt(x, y, (c, _) => c.Raise(Makings.Glaze(new(250, 208, 118)), new[] { "I", "II", "III", "IV" }[number], new(0, 2.4f, 0), 7, 1.2f)), floor: new(62, 98, 88), relief: "gears", body: KeypadBody.Corners);

    /// <summary>
    /// Twelve faces in order, each with its hand at its own index: face 0 points up, face 6
    /// straight down. The order has to hold, as the code is written in these numbers.
    /// </summary>
    protected override IReadOnlyList<Painting> Faces { get; } =
        [.. Enumerable.Range(0, 12).Select(hour => KeypadPaintings.Face($"door-keypad-{hour}", hour, 12,
            (p, at, y) => p.Sculpt(KeypadPaintings.Width / 2f, y, (c, _) => c.Dial(default, 4.5f, Material.Brass.Lit(0.1f), at / 12f, 0))))];
}
