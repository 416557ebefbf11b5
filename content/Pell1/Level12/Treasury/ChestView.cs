/*
 * Sets up the chest in the treasury, its lock with three animal wheels, and the cold lamp inside.
 * AtChest nests two zooms: the chest, and within it the wheels, which carry the ChestKeypad riddle
 * and an empty bed for the brass plate. When the board is completed it calls the script, and an
 * automatic step plays the opening, closes the wheels and changes the chest in the room. The
 * chestLock field is also given clues by TheBook, so this method must run before that one.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_12;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtChest()
    {
        // Three states of the chest in the room. Opening hides the shut one and shows the empty
        // and the lit one together; taking the lamp hides the lit one, and the empty one remains.
        var (empty, lit, shut) = (treasury.Part(TreasuryRoom.ChestEmpty).Hidden(), treasury.Part(TreasuryRoom.ChestOpen).Hidden(),
            treasury.Part(TreasuryRoom.ChestShut));
        var chest = ZoomShot(19, treasury.Area("chest", 796, 798, 258, 158), ChestView.Ground);
        var open = StepsIn(16, chest);
        var straw = chest.Part(ChestView.ChestLidOpen).Hidden();
        var lamp = chest.Collectable(ColdLamp, ChestView.ColdLampOnStraw).Hidden().Hides(lit);
        var lid = chest.Part(ChestView.ChestLidShut);
        var asFound = chest.Part(ChestView.ChestWheelsAsFound);
        var dotsFromAfar = chest.Part(ChestView.DotsOverTheWheels).Hidden();
        // The same dots are shown small in the treasury, so laying the plate changes both views.
        treasury.FromAfar(758, 742, width: 348, dotsFromAfar);
        var wheels = ZoomShot(33, chest.Area("chest lock", ChestView.Lock), ChestView.Ground);
        // The straw is there by 0.1 s, before the lid has faded at 0.3 s, so that nobody looks
        // into a chest without a floor.
        open.Automatic().Sounds(HouseSounds.LockOpens)
            .Plays(1.2f, clip => clip.Appear(straw, until: 0.1f).Show(lamp).Vanish(lid, 0.3f))
            .Hides(wheels, asFound, shut).Shows(lit, empty);

        wheels.Refuses("Pell_L12_FromMe", Book);
        var keypad = new ChestKeypad();
        chestLock = Riddle(2, wheels, keypad).Tips(6, 2).Lacks("Pell_L12_NoCode_Chest", "Pell_L12_NoCode_Bed").AsFound(asFound);
        keypad.Board.OnCompleted.Calls(script.AftercompletedTressuresolving2);
        keypad.Board.OnSideClueViewed.Calls(Hub.AddCustomStringToSaveData, LevelManager_12.ChestKeypadNoted);
        script.Solving2 = keypad.Board;
        // Put at the corner of Bed, which is also where the plate is dropped and where the window
        // is sculpted. The dots start hidden and appear when the plate is laid.
        var dots = wheels.Part(ChestKeypad.Dots, ChestKeypad.Bed.Left, ChestKeypad.Bed.Top).Hidden();
        StepsOn(29, wheels.Spot("empty bed", ChestKeypad.Bed).SaysAfterwards("Pell_L12_BedIsMade")).Drop(BrassPlate).Says(Line(13)).Sounds(HouseSounds.LockNotch)
            .Plays(0.5f, clip => clip.Appear(dots)).Shows(dotsFromAfar);
    }
}

/// <summary>Iron bands, straw, and a lock that asks for animals.</summary>
internal sealed class ChestView() : SmallSet(LibraryLight.Treasury, centimetre: 13.4f, above: 9, far: 150)
{
    /// <summary>The lock in its front.</summary>
    public static readonly SKRectI Lock = SKRectI.Create(420, 480, 420, 264);

    /// <summary>
    /// Has to be built before the paintings below ask it for their pieces.
    /// </summary>
    private static readonly ChestView View = new();
    public static Painting Ground { get; } = View.Background("chest");
    public static Painting ChestLidOpen { get; } = View.Part("chest-lid-open");
    public static Painting ColdLampOnStraw { get; } = View.Part("cold-lamp-on-straw");
    public static Painting ChestLidShut { get; } = View.Part("chest-lid-shut");
    public static Painting ChestWheelsAsFound { get; } = View.Part("chest-wheels-as-found");

    public static Painting DotsOverTheWheels { get; } = View.Part("dots-over-the-wheels");

    protected override void Behind(Painter p) => p.Blurred(TreasuryRoom.Ground, -1600, -1500, 2.4f);

    protected override void Build(Set set)
    {
        set.VaultFloor(31);
        set.Put(Finds.Urn, -53, 31, -12, turn: 20, scale: 1.5f);
        set.Put(Finds.Candlestick, 50, 31, -6, scale: 1.3f);
        // Lids, wheels and dots share one position, so that each fits over the others. Move them
        // together.
        set.Apart("chest-lid-open", LibraryFurniture.ChestEmpty, 0, 31, -14);
        set.Apart("cold-lamp-on-straw", new(LampInStraw), 0, 0, 0);
        set.Apart("chest-lid-shut", LibraryFurniture.ChestLocked(LibraryFurniture.ChestOpensTo), 0, 31, -14);
        set.Apart("chest-wheels-as-found", LibraryFurniture.ChestWheels("octopus", "octopus", "octopus"), 0, 31, -14);
        set.Apart("dots-over-the-wheels", LibraryFurniture.ChestDots, 0, 31, -14);
    }

    /// <summary>The front of the chest hides its foot, and some of the straw has fallen over it.</summary>
    private static void LampInStraw(Clay c)
    {
        // The lamp brings its own place, which is why Build sets this piece at the origin.
        using (c.At(0, 15, -10, roll: 7, scale: 1.25f))
            c.Put(LibraryFinds.ColdLamp);
        // The straw below reaches no lower than 6, so it stays above this cut at 6.4 and hides the
        // edge.
        c.CutBelow(6.4f);
        var straw = new Material(new(222, 180, 98), Grain.Cloth);
        for (var i = 0; i < 16; i++)
        {
            // Remainders stand in for chance, so the straw lies the same each time: x goes from
            // -14 to 14.5 in steps of 1.9, and lean repeats -2, 0, 2, -1, 1.
            var (x, lean) = (i * 1.9f - 14, i * 7 % 5 - 2);
            c.Rod(straw.Lit(i % 4 * 0.07f - 0.16f), 0.6f, 0.4f, 0, new(x - 4, 6 - i % 3, -2), new(x, 3.6f + lean * 0.5f, -1), new(x + 4, 6 - i % 2, -3));
        }
    }
}

/// <summary>Three animals. The recipe says who comes when, and so does a plate that belongs over the wheels.</summary>
public sealed class ChestKeypad() : Keypad("402", LevelManager_12.ChestKeypadSolved, hint: 82)
{
    /// <summary>The empty bed over the wheels.</summary>
    public static readonly SKRectI Bed = SKRectI.Create(241, 114, 498, 154);

    /// <summary>What belongs there.</summary>
    public static Painting Dots { get; } =
        Cutout.Piece("chest-keypad-dots", 498, 154, p => LibraryThings.DrawDots(p, new SKRect(8, 6, 486, 142)));

    protected override Painting Plate { get; } = PlateOf(
        "chest-keypad-plate", Mood.Board, ClayPlates.Gold, wheels: 3, (p, i, _, _) =>
    {
        // The bed is sculpted for i = 0 alone; for higher values there is nothing to add.
        if (i > 0)
            return;
        p.Sculpt((c, plan) => plan.Window(c, ClayPlates.Gold.Lit(0.1f), SKRect.Create(Bed.Location, Bed.Size), 14));
    }, floor: new(176, 74, 66), relief: "locked-chest", body: KeypadBody.Barrel);

    /// <summary>
    /// Order matters: counted from zero, places 4, 0 and 2 are gorilla, octopus and egyptian-bird,
    /// the three animals of the book's recipe.
    /// </summary>
    protected override IReadOnlyList<Painting> Faces { get; } =
        KeypadPaintings.Signs("chest-keypad", "octopus", "snail", "egyptian-bird", "bee", "gorilla", "owl");
}
