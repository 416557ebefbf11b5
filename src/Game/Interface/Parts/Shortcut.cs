using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>Lets a key press the button of the same object, wherever the mouse could press it, too.</summary>
public sealed class Shortcut : Component
{
    public Key Key { get; set; }

    protected override void Frame()
    {
        if (Host.Keyboard.WentDown(Key) && Host.Pointer.Reaches(Object))
            Get<PushButton>()?.Press();
    }
}
