/*
 * Shows one of two areas, for sending or for deleting, and slides the letters' box to an offset of
 * -100 or back to 0.
 */
using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>Moves the letters aside, so that beside each lies what throws it away.</summary>
public sealed class DeleteMessageMode : Component
{
    private const float Aside = -100;

    public MessageContainer? Container;
    public SceneObject? DeleteMessageArea, SendMessageArea;
    public float TransitionTime = 0.25f;    // seconds

    [Runtime] public bool IsActive { get; private set; }

    public void SetActive(bool isOn)
    {
        IsActive = isOn;
        (DeleteMessageArea!.SelfShown, SendMessageArea!.SelfShown) = (isOn, !isOn);
        var box = Container!.Object.AddBox();
        // IsActive has changed before the slide begins, so whoever asks meanwhile hears the new
        // state.
        this.Change(box.Offset.X, isOn ? Aside : 0, TransitionTime, x => box.Offset = box.Offset with { X = x }).InRealTime();
    }

    protected override void Created() => DeleteMessageArea!.Hide();
}
