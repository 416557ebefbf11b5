using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>A lock with four number wheels, each with a sign above it, and a button that tries the number.</summary>
public abstract class Keypad : SolvingDesign
{
    private const float WheelX = 262, Between = 166, WindowY = 474;

    public BaseNumberSolving Board { get; private set; } = null!;

    protected abstract string Code { get; }
    protected abstract Painting Plate { get; }

    protected static SKPoint Wheel(int number) => new(WheelX + Between * number, WindowY);

    protected static SKPoint Lock { get; } = new(972, WindowY);

    /// <summary>Its wrapper only brings the help.</summary>
    public override void Join(SolvingManager wrapper)
    {
        Board.SideSolvingManager = wrapper;
        wrapper.OnSolvingSkipped.Calls(Board.AutoSolveSolving);
    }

    protected override void Arrange()
    {
        Put(Plate).TakesHits = true;
        Board = Field.Add<BaseNumberSolving>();
        Board.AudioManager = Audio(HouseSounds.LockNotch, HouseSounds.LockOpens);
        Board.NumberOfClues = [false];
        for (var i = 0; i < Code.Length; i++)
            Board.ObjButtons.Add(WheelButtons(i));
        Board.LockButton = Button(KeypadPaintings.LockButton, Lock);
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
        buttons.thisObjects.winIndex = Code[number] - '0';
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
