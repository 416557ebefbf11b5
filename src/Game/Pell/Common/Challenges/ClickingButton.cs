using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common;

/// <summary>Which way a button turns a wheel. Any other than up is down.</summary>
public enum SolvingButton { Nothing, Increment, Decrement }

/// <summary>A wheel of a lock, with the buttons that turn it.</summary>
public sealed class ClickingButton
{
    private const float ShakeDegrees = 5, ShakeSeconds = 0.5f;

    private Tween? shake;

    public PushButton? upButton, downButton;
    public SolvingButton upButtonType = SolvingButton.Increment, downButtonType = SolvingButton.Decrement;
    public EachNumbers thisObjects = new();

    /// <summary>The wheel turns.</summary>
    [Runtime] public bool canClick;

    public void OnButtonClick(SolvingButton way) => Turn(way == SolvingButton.Increment ? 1 : -1);

    internal void Turn(int places)
    {
        if (canClick)
            thisObjects.Turn(places);
        else
            thisObjects.Jolt(places);
    }

    /// <summary>One shake at a time: it ends as the button was when it began.</summary>
    public void DoShakeRotation(PushButton button)
    {
        if (shake is not { IsRunning: true })
            shake = button.Object.ShakeAngle(ShakeDegrees, ShakeSeconds);
    }
}

/// <summary>The ring of signs on a wheel, of which one is shown.</summary>
public sealed class EachNumbers
{
    /// <summary>The place of the right sign.</summary>
    public int winIndex;

    public List<SceneObject> objectsToChange = [];

    [Runtime] public int currentIndex;

    public void SetToCorrectObject() => Show(winIndex);
    public bool CheckCorrect() => currentIndex == winIndex;

    /// <summary>Shows the sign so many places on; the last one and the first are neighbours.</summary>
    public void Turn(int places) => Show((currentIndex + places + objectsToChange.Count) % objectsToChange.Count);

    /// <summary>Something holds it.</summary>
    internal void Jolt(int way) => objectsToChange[0].Parent!.Get<RollingWheel>()?.Jolt(way);

    internal void Show(int index)
    {
        currentIndex = index;
        for (var i = 0; i < objectsToChange.Count; i++)
            objectsToChange[i].SelfShown = i == index;
    }
}
