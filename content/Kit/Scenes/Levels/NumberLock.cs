using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Wheels with signs, and a button that tries them.</summary>
public sealed class NumberLock
{
    private const int ArrowSize = 64, LockSize = 110;

    internal NumberLock(Solving solving, SKRectI wheels, IReadOnlyList<Painting> signs, IReadOnlyList<int> answer)
    {
        var plate = solving.Object.Area("lock", wheels);
        plate.Add<Image>().Opacity = 0;     // touched anywhere, it may ask for clues
        Record = plate.Add<BaseNumberSolving>();
        Record.SideSolvingManager = solving.Manager;
        var pictures = signs.Select(solving.Level.Take).ToArray();
        for (var i = 0; i < answer.Count; i++)
            Record.ObjButtons.Add(Wheel(plate, i, answer.Count, pictures, answer[i]));

        Record.LockButton = plate.RoundButton(Signs.Lock).At(Side.Bottom, 0, -LockSize - ArrowSize - 40, LockSize, LockSize);
        solving.Manager.OnSolvingSkipped.Calls(Record.AutoSolveSolving);
    }

    public BaseNumberSolving Record { get; }

    public SceneEvent Opened => Record.OnCompleted;

    private static ClickingButton Wheel(SceneObject plate, int index, int count, Picture[] signs, int answer)
    {
        var wheel = plate.AddChild($"wheel {index + 1}");
        var box = wheel.AddBox();
        (box.AnchorMin, box.AnchorMax, box.SizeDelta) = (new(index / (float)count, 0), new((index + 1f) / count, 1), new(-10, -10));
        wheel.Add<NumberWheel>().Number = index;
        wheel.Add<Image>().Opacity = 0;
        var ring = new EachNumbers { winIndex = answer };
        foreach (var sign in signs)
        {
            var picture = wheel.Thing(sign);
            picture.Object.SelfShown = ring.objectsToChange.Count == 0;
            ring.objectsToChange.Add(picture.Object);
        }
        return new()
        {
            thisObjects = ring,
            upButton = wheel.RoundButton(Signs.Up).At(Side.Top, 0, -ArrowSize - 14, ArrowSize, ArrowSize),
            downButton = wheel.RoundButton(Signs.Down).At(Side.Bottom, 0, -ArrowSize - 14, ArrowSize, ArrowSize),
        };
    }
}
