/*
 * Builds the locked pantry, from the riddle of its wheels to the syringe behind the doors.
 * AtPantry stacks a close view of the wheels on a close view of the cupboard; once the lock is
 * solved the doors fade, and taking the syringe uncovers the shelves that lead to the larder
 * search. Pantry draws the shelves with the doors as a separate part, and PantryKeypad draws the
 * plate, which is also copied onto those doors.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_7;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    private void AtPantry()
    {
        // Two areas share this place. The script's MashFound hides the cupboard, and the searched
        // pantry then answers in its stead.
        var place = SKRectI.Create(1208, 306, 188, 446);
        var roomOpen = ward.Part(WardRoom.PantryOpen).Hidden();
        ward.Area("searched pantry", place).Says("Pell_L7_PantryDone");
        var cupboard = ZoomShot(20, ward.Area("pantry", place), Pantry.Ground).Stays();
        var open = StepsIn(18, cupboard);
        // The jars and the shelves cover the same rectangle at different times: the jars come with
        // the open doors, the shelves only with the syringe. That keeps the larder search shut
        // until the syringe has been taken.
        var jars = cupboard.Area("jars and tins", 60, 40, 1140, 780).Says("Pell_L7_Jars").Hidden();
        search = cupboard.Area("shelves", 60, 40, 1140, 780).Refuses("Pell_L7_MealFirst", Syringe).Hidden();
        var syringe = cupboard.Collectable(Syringe, Pantry.PantrySyringe).Hidden().Shows(search);
        var doors = cupboard.Part(Pantry.PantryDoors);
        var wheels = ZoomShot(18, cupboard.Area("pantry wheels", 300, 200, 660, 460), Pantry.Ground);
        // The syringe appears within the first 0.1, while the doors still cover it, and they begin
        // to fade at 0.2. So it seems to have lain there all along.
        open.Automatic().Sounds(HouseSounds.DoorOpen)
            .Plays(0.9f, clip => clip.Appear(syringe, until: 0.1f).Vanish(doors, 0.2f))
            .Hides(wheels).Shows(jars);
        // Both close views use the same background, which has no doors in it. The wheels therefore
        // need the door part laid over them again, or the shelves would show before the lock is
        // solved.
        wheels.Refuses("Pell_L7_WindsSomethingUp", WindingKey).Part(Pantry.PantryDoors);
        wheels.Opened.Calls(script.SolvingBG3Text);
        var keypad = new PantryKeypad();
        pantryLock = Riddle(5, wheels, keypad, tips: 10).Lacks("Pell_L7_NoCode_Pantry");
        keypad.Board.OnCompleted.Calls(script.Solving1COmpletedBG3);
        pantryLock.Clue(Step(17, 0));
        pantryLock.Clue(Step(17, 1));
        script.PantryOpen.Shows(roomOpen);
        script.MashFound.Hides(cupboard, search);
    }
}

/// <summary>Shelves full of jars. A syringe lies on a dish.</summary>
internal sealed class Pantry() : SmallSet(ClinicLight.Records, centimetre: 13.5f, above: 10, far: 130)
{
    private static readonly Material Wood = Material.Oak.Of(new(150, 116, 80));

    private static readonly Pantry View = new();
    public static Painting Ground { get; } = View.Background("pantry");
    public static Painting PantrySyringe { get; } = View.Part("pantry-syringe");
    public static Painting PantryDoors { get; } = View.Part("pantry-doors");

    protected override void Build(Set set)
    {
        set.Wall(Wood.Lit(-0.3f), 0, 46, -17, 116, 100, 9);
        foreach (var x in new[] { -48f, 48 })
            set.Shape(c => c.Block(Wood, new(x, 0, -3), new(4, 110, 28), 0.8f));
        // The boards lie at -5 and 25, and everything put on them repeats that number as its own
        // height. Move a board and its goods have to move with it.
        foreach (var y in new[] { -5f, 25 })
            set.Boards(Wood, 0, y, -3, 94, 27, 2.6f, 2);
        set.Put(Jar(new(206, 134, 56), 0.8f), -38, -5, -9);
        set.Put(Jar(new(132, 156, 72), 0.6f), -25, -5, -6, turn: 20);
        set.Put(Finds.BiscuitJar, -8, -5, -7);
        set.Put(Jar(new(216, 190, 120), 0.9f), 8, -5, -10);
        set.Put(Jar(new(160, 76, 60), 0.7f), 17, -5, -3, turn: -14);
        set.Put(SoupTins.Tower, 30, -5, -7, scale: 1.1f);
        set.Put(Finds.Onion, -15, -5, 5, turn: 30, scale: 0.6f);
        set.Put(SoupTins.Pyramid, -30, 25, -8, scale: 1.15f);
        set.Put(Finds.Salt, -40, 25, 3, turn: 24, scale: 0.6f);
        set.Put(Finds.Teapot, 33, 25, -6, turn: 24, scale: 0.75f);
        set.Put(Jar(new(222, 206, 170), 0.5f), 14, 25, -11, scale: 0.9f);
        set.Put(Finds.Loaf, 1, 25, -11, turn: 8, scale: 0.8f);
        set.Shape(c =>
        {
            using (c.At(0, 25, 3))
            {
                c.Turned(ClinicLight.Enamelled(new(196, 214, 212)), "M0 0L6 0L13 -2.6L12.4 -3.4L5.6 -1.2L0 -1.2Z", 0.3f);
                c.Hoop(ClinicLight.Mint, -3, 12.7f, 0.4f);
            }
        });
        // The dish stands on the board at 25, so 22.6 lifts the syringe 2.4 above the board, below
        // the highest edge of the rim at 3.4. It is kept apart because the game shows and takes
        // it.
        set.Apart("pantry-syringe", Set.Lying(ClinicItems.Syringe, 12), 0, 22.6f, 3, scale: 0.8f);
    }

    protected override void Air(Scenery s) => s.Apart("pantry-doors", p =>
    {
        // The leaves end at 626 and begin again at 634. This dark strip lies behind them and shows
        // through the gap of 8 as the crack between the doors.
        p.Fill(new SKRect(600, -20, 660, 900), Material.Oak.Color.Lit(-0.6f));
        foreach (var leaf in new[] { new SKRect(-20, -20, 626, 900), new SKRect(634, -20, 1280, 900) })
        {
            p.Form(leaf, Material.Oak.Of(new(176, 142, 100)), 6, upright: true);
            p.Panel(leaf.Shrink(64, 80), Material.Oak.Of(new(186, 152, 110)), 18, upright: true);
        }
        p.Copy(PantryKeypad.Front, 312, 214, 0.5f);
    });

    /// <summary>Preserves under a cloth cap.</summary>
    internal static Sculpture Jar(SKColor content, float full) => new(c =>
    {
        // The filling rises with full: 0.8 gives -11.2, and 1 reaches -14, where the glass starts
        // to narrow. The text is made in the invariant culture because a decimal comma would spoil
        // the path.
        c.Turned(Makings.Glaze(content), FormattableString.Invariant($"M0 -0.6L5 -0.6L5.2 {-14 * full}L0 {-14 * full}Z"), 0.6f);
        c.Turned(Material.Glass, "M0 0L5.8 0L5.8 -14L4.6 -16L0 -16Z", 0.5f);
        c.Turned(Makings.Cloth(content.Lit(0.3f)), "M0 -15.6L5.6 -14.6L5.8 -16.6L0 -18Z", 0.5f);
        c.Hoop(Makings.Cloth(Makings.Straw), -15.4f, 5.2f, 0.4f);
    });
}

/// <summary>The pantry: who locks up porridge? The queue begins at the swallow.</summary>
public sealed class PantryKeypad() : Keypad("3618", LevelManager_7.PantryKeypadSolved, hint: 71)
{
    /// <summary>
    /// One picture serves both the keypad and, at half size, the pantry doors. The first wheel is
    /// marked with a swallow and the other three with a ball, so the plate shows where to begin
    /// reading.
    /// </summary>
    internal static readonly Painting Front =
        PlateOf("pantry-keypad-plate", ClinicLight.Records, Makings.Glaze(new(74, 150, 130)), wheels: 4, (p, i, x, y) =>
    {
        if (i == 0)
            p.Swallow(x - 8, y, 88, new(86, 54, 40), 3);
        else
            p.Ball(x, y, 9, new(new(86, 54, 40), Grain.None));
    }, floor: new(238, 222, 180), relief: "cooking-pot", body: KeypadBody.Pot);

    protected override Painting Plate => Front;
}
