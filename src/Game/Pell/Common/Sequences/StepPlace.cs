using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>A place that waits for a thing and lies outside its sequence: who touches it hears what the step lacks. What is a button has an answer of its own.</summary>
public sealed class StepPlace : HeldCaption
{
    public AnimationController? Steps;

    public override string? ChooseText() => Object.Get<PushButton>() is null ? Steps!.ChooseText() : null;
}
