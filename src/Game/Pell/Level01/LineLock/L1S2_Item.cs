using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_1.Solving_1;

/// <summary>
/// A card with some lines. Drawn up or down it scrolls the list, drawn to the right it comes out; touched, it waits for a slot. -1 is its
/// place in the list.
/// </summary>
public sealed class L1S2_Item : Piece, IClickHandler, IDragHandler
{
    /// <summary>How far to the right of its place the pointer takes it out.</summary>
    private const float Away = 24;

    private const float SizeInList = 116 / 150f;

    private bool isDragged;

    /// <summary>Its place in the list.</summary>
    public SceneObject? slot;

    /// <summary>The numbers of the lines that it lights.</summary>
    public List<int> lines = [];

    private L1S2_Manager Manager => (L1S2_Manager)Board;

    private SceneObject Holder => At < 0 ? slot! : Manager.Nodes[At].Object;

    private float Size => At < 0 ? SizeInList : 1;

    public void Clicked(PointerEvent pointer) => Manager.Touch(this);

    public void DragBegan(PointerEvent pointer)
    {
        isDragged = At < 0 && Manager.TryPick(this);
        if (!isDragged)
            return;
        // What lies under it must hear where it is dropped.
        Object.Require<Image>().TakesHits = false;
        Manager.scrollRect!.DragBegan(pointer);
    }

    public void Dragged(PointerEvent pointer)
    {
        if (!isDragged)
            return;
        if (Manager.Object.WorldToLocal(pointer.World).X < Manager.Object.WorldToLocal(slot!.Position).X + Away)
        {
            Stand();
            Manager.scrollRect!.Dragged(pointer);
            return;
        }
        Manager.scrollRect!.Stop();
        Manager.scrollRect.DragEnded(pointer);
        Object.SetParent(Manager.initialPosition, keepPlace: true);
        Object.LocalScale = new(1);
        Object.Position = pointer.World;
    }

    public void DragEnded(PointerEvent pointer)
    {
        if (!isDragged)
            return;
        isDragged = false;
        Manager.scrollRect!.DragEnded(pointer);
        Object.Require<Image>().TakesHits = true;
        if (At < 0)
            Lead(Home, Manager.PutSeconds);
    }

    protected override void Stand()
    {
        Object.SetParent(Holder, keepPlace: false);
        Object.LocalPosition = default;
        Object.LocalScale = new(Size);
    }

    protected override Tween Travel(float seconds)
    {
        Object.SetParent(Manager.initialPosition, keepPlace: true);
        return Object.Sequence().Next(Object.MoveTo(Holder.Position, seconds).With(Ease.InFlash)).Along(Object.ScaleTo(Size, seconds));
    }
}
