/*
 * Builds a number lock from a code and a plate that the derived classes supply. Arrange creates
 * the board, one wheel with two arrows for each digit of the code, and the lock button with its
 * two padlocks. Join then ties the board to the manager around it, and so has to come after
 * Arrange. LiftKeypad and DoorKeypad add their own plate, hint number and save key.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.Boards;

/// <summary>A lock with four number wheels, each with a sign above it, and a button that tries the number.</summary>
public abstract class Keypad : SolvingDesign
{
    /// <summary>
    /// Puts the wheels at x 262, 428, 594 and 760, with the lock to their right at 972.
    /// </summary>
    private const float WheelX = 262, Between = 166, WindowY = 474;

    /// <summary>
    /// Null until Arrange has run.
    /// </summary>
    public BaseNumberSolving Board { get; private set; } = null!;

    /// <summary>
    /// Digits only, since each character is turned into a number by subtracting '0'. Its length
    /// decides how many wheels are made, and the plate must have as many signs.
    /// </summary>
    protected abstract string Code { get; }
    protected abstract Painting Plate { get; }

    protected static SKPoint Wheel(int number) => new(WheelX + Between * number, WindowY);

    protected static SKPoint Lock { get; } = new(972, WindowY);

    /// <summary>Its wrapper only brings the help.</summary>
    public override void Join(SolvingManager wrapper)
    {
        Board.SideSolvingManager = wrapper;
        // Skipping in the wrapper lets the board solve itself, so both end up solved.
        wrapper.OnSolvingSkipped.Calls(Board.AutoSolveSolving);
    }

    protected override void Arrange()
    {
        Put(Plate).TakesHits = true;
        Board = Field.Add<BaseNumberSolving>();
        Board.AudioManager = Audio(HouseSounds.LockNotch, HouseSounds.LockOpens);
        (Board.KeyClueNotViewed, Board.KeyLockButtonPress, Board.NumberOfClues) = ("Pell_L1_Inter_20", "Pell_L1_Inter_21", [false]);
        for (var i = 0; i < Code.Length; i++)
            Board.ObjButtons.Add(WheelButtons(i));
        Board.LockButton = Button(KeypadPaintings.LockButton, Lock);
        // Both padlocks lie in the same place; the open one is hidden so that only the shut one
        // shows at first.
        Board.LockImage = Put("shut", KeypadPaintings.Padlock(isOpen: false), Lock).Object;
        Board.UnlockImage = Put("open", KeypadPaintings.Padlock(isOpen: true), Lock).Object;
        Board.UnlockImage.Hide();
    }

    private ClickingButton WheelButtons(int number)
    {
        var (x, y) = (Wheel(number).X, Wheel(number).Y);
        var buttons = new ClickingButton
        {
            upButton = Button(Knobs.Arrow($"keypad-up-{number}", 64), new(x, y - 166)),
            downButton = Button(Knobs.Arrow($"keypad-down-{number}", 64, 180), new(x, y + 166)),
        };
        // An index into the digits added below. They are added in order from 0 to 9, so index and
        // digit agree: in "3715", wheel 2 wins at '1' - '0' = 1.
        buttons.thisObjects.winIndex = Code[number] - '0';
        // The window clips, the drum inside it carries the digits and rolls. The shade is put on
        // the window instead, so it stays still while they move.
        var window = Field.Area($"wheel {number}", SKRectI.Round(KeypadPaintings.Window(Wheel(number))));
        window.Add<ClipArea>();
        var drum = window.AddChild("digits");
        drum.AddBox().Stretch();
        drum.Add<RollingWheel>().Step = KeypadPaintings.Step;
        var middle = new SKPoint(KeypadPaintings.Width / 2f, KeypadPaintings.Height / 2f);
        for (var digit = 0; digit < 10; digit++)
            buttons.thisObjects.objectsToChange.Add(Put($"digit {digit}", KeypadPaintings.Digit(digit), middle, on: drum).Object);
        Put("shade", KeypadPaintings.Shade, middle, on: window);
        return buttons;
    }
}

/// <summary>The code of the lift: what the harbour painting counts.</summary>
public sealed class LiftKeypad : Keypad
{
    /// <summary>
    /// In the order of the wheels: with "3715" the sailboat stands above 3, the seagull above 7,
    /// the lighthouse above 1 and the cloud above 5.
    /// </summary>
    private static readonly string[] Signs = ["sailboat", "seagull", "lighthouse", BoardSigns.Cloud];

    protected override string Code => "3715";

    /// <summary>
    /// An initialiser can't use instance members, which is why Wheel and Lock are static.
    /// </summary>
    protected override Painting Plate { get; } = BoardPlate.Of("lift-keypad-plate", HouseLight.Kitchen, KeypadPaintings.Plate(
        Material.Brass.Lit(-0.1f), [.. Signs.Select((_, i) => Wheel(i))], Lock, (p, i, x, y) => p.Cut(Signs[i], x, y, 70, Material.Brass.Color.Lit(-0.7f), 3)));

    protected override void Arrange()
    {
        // Has to come first, because it creates the Board that the next line fills.
        base.Arrange();
        (Board.HintUniqueID, Board.SaveCompleteString) = (19, "BG1Solving1HasCopmpleted");
    }
}

/// <summary>The code of the steel door: the hours of four clocks.</summary>
public sealed class DoorKeypad : Keypad
{
    protected override string Code => "6294";

    /// <summary>
    /// The clocks are painted empty, so the plate doesn't give the hours away.
    /// </summary>
    protected override Painting Plate { get; } = BoardPlate.Of("door-keypad-plate", HouseLight.Workshop, KeypadPaintings.Plate(
        Material.Steel.Lit(-0.2f), [.. Enumerable.Range(0, 4).Select(Wheel)], Lock, (p, _, x, y) => p.EmptyClock(x, y, 42)));

    protected override void Arrange()
    {
        base.Arrange();
        (Board.HintUniqueID, Board.SaveCompleteString) = (139, "Bg4SolvingHasCompleted");
    }
}
