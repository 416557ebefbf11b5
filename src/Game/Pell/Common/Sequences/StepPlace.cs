using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>A place that waits for a thing and lies outside its sequence: who touches it hears what the step lacks. What is a button has an answer of its own.</summary>
public sealed class StepPlace : HeldCaption
{
    public AnimationController? Steps;

    public bool IsButton => Object.Get<PushButton>() is not null;

    public override string? ChooseText() => IsButton ? null : Steps!.ChooseText();
}
