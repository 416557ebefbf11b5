namespace BrindleCove.Engine;

/// <summary>
/// Left stays left below this object, whichever way the language reads: for scenes, boards, figures and whatever is dragged from
/// one side to the other.
/// </summary>
[RunOrder(RunOrder.Engine)]
public sealed class FixedSides : Component
{
    /// <summary>Here begins something to read, whose own sides change again.</summary>
    public bool EndsHere;
}
