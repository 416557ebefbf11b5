using System.Numerics;
using BrindleCove.Engine;

namespace BrindleCove.Game.Study;

/// <summary>Lies about and can be carried off. Let go over nothing that takes it, it glides back.</summary>
public sealed class LooseThing : Component, IDragHandler
{
    private const float SecondsBack = 0.25f;

    private Vector2 home;

    protected override void Started() => home = Object.Position;

    public void DragBegan(PointerEvent pointer)
    {
        Object.KillTweens();
        Object.MoveToFront();
        Object.Require<Image>().TakesHits = false;      // what lies below shall notice the drop
    }

    public void Dragged(PointerEvent pointer) => Object.Position = pointer.World;

    public void DragEnded(PointerEvent pointer)
    {
        Object.Require<Image>().TakesHits = true;
        if (Object.IsShown)
            Object.MoveTo(home, SecondsBack);
    }
}
