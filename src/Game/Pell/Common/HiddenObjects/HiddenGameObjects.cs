using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>A thing that is hidden in a picture, and its two looks in the list.</summary>
public sealed class HiddenGameObjects
{
    private const float FlightSeconds = 0.5f, Growth = 1.5f;

    /// <summary>In the middle of the picture, where the player sees what was found.</summary>
    private static readonly Vector2 Middle = new(0, 1);

    private Tween? flight;
    private (Vector2 Place, Vector2 Scale, int Order)? home;

    /// <summary>The thing in the picture. Its button reports to the scene that it was found.</summary>
    public SceneObject? HiddenGameObject;

    /// <summary>The same without what covers it: this flies to the list.</summary>
    public SceneObject? Whole;

    /// <summary>In the list, found and still to be found.</summary>
    public SceneObject? SlotGameObject, AlphaSlotObject;

    /// <summary>Remembers that it was found.</summary>
    public string Marker = "";

    /// <summary>How it lies for a player who has finished the level before.</summary>
    public SceneObject? NextTime, WholeNextTime;

    private SceneObject Flying => Whole ?? HiddenGameObject!;

    internal void FlyToList()
    {
        HiddenGameObject!.Get<PushButton>()?.IsInteractable = false;
        HiddenGameObject.Hide();
        var thing = Flying;
        home ??= (thing.LocalPosition, thing.LocalScale, thing.SiblingIndex);
        thing.Show();
        thing.Get<Image>()?.TakesHits = false;      // the next thing may lie under its way
        thing.MoveToFront();
        flight = thing.Sequence()
            .Next(thing.MoveTo(Middle, FlightSeconds).With(Ease.InFlash))
            .Along(thing.ScaleTo(Growth * thing.LocalScale.X, FlightSeconds))
            .Next(thing.MoveTo(SlotGameObject!.Position, FlightSeconds).With(Ease.InFlash))
            .Then(SetFound);
    }

    internal void SetFound()
    {
        HiddenGameObject?.Hide();
        Whole?.Hide();
        AlphaSlotObject?.Hide();
        SlotGameObject?.Show();
    }

    /// <summary>Hides it in the picture again.</summary>
    internal void PutBack()
    {
        flight?.Kill();
        if (home is { } old)
            (Flying.LocalPosition, Flying.LocalScale, Flying.SiblingIndex) = old;
        Whole?.Hide();
        HiddenGameObject?.Get<Image>()?.TakesHits = true;
        HiddenGameObject?.Show();
        SlotGameObject?.Hide();
    }

    /// <summary>The list names it, and it can be found. Until then a click on it is a miss like any other.</summary>
    internal void SetWanted(bool value)
    {
        AlphaSlotObject?.SelfShown = value;
        HiddenGameObject?.Get<PushButton>()?.IsInteractable = value;
        HiddenGameObject?.Get<Image>()?.TakesHits = value;
    }
}

/// <summary>Things that are searched for at the same time.</summary>
public sealed class HiddenGameSplits
{
    /// <summary>Their places in the list of all things.</summary>
    public List<int> HiddenGameObjectIndex = [];

    [Runtime] public int collectCount;
}
