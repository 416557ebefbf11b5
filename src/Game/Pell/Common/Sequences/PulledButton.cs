using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>Lets a button be pulled as well as clicked: levers, flaps and bolts ask for it, and whatever can be taken.</summary>
public sealed class PulledButton : Component, IDragHandler
{
    public void DragBegan(PointerEvent pointer) => Object.Require<PushButton>().Press();
    public void Dragged(PointerEvent pointer) { }
}
