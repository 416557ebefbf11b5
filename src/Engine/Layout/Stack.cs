/*
 * Lays children out in one pass, with each size turned so that X runs along the stack and Y across
 * it; the same arithmetic then serves both directions. Arrange first lets FitContent resize the
 * box, and only then reads the box for the free room. That room goes to children with a share, or
 * else shifts the whole row by its alignment. Place turns sizes back before they reach a child's
 * box.
 */
using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>Puts children side by side or, when it is vertical, one below the other. They keep their own sizes.</summary>
public sealed class Stack : Layout
{
    private bool isVertical;
    private bool fitsLength;
    private bool fitsBreadth;
    private float spacing;
    private Edges padding;
    private Align align;
    private Align across = Align.Center;

    public bool IsVertical { get => isVertical; set => Set(ref isVertical, value); }

    public float Spacing { get => spacing; set => Set(ref spacing, value); }

    public Edges Padding { get => padding; set => Set(ref padding, value); }

    /// <summary>Along the stack. <see cref="Align.Fill"/> gives all children the same share.</summary>
    public Align Align { get => align; set => Set(ref align, value); }

    /// <summary>Across the stack.</summary>
    public Align Across { get => across; set => Set(ref across, value); }

    /// <summary>The box becomes as long as its content.</summary>
    public bool FitsLength { get => fitsLength; set => Set(ref fitsLength, value); }

    /// <summary>The box becomes as broad as its broadest child.</summary>
    public bool FitsBreadth { get => fitsBreadth; set => Set(ref fitsBreadth, value); }

    protected override void Arrange()
    {
        var children = Object.Children.Where(LayoutItem.Counts).ToList();
        var edges = isVertical ? new Vector2(padding.High, padding.Wide) : new Vector2(padding.Wide, padding.High);
        var gaps = spacing * Math.Max(0, children.Count - 1);
        FitContent(children, edges, gaps);

        var room = Turned(Box.Size) - edges;
        // Children with a share count as 0 here, since their length is about to be replaced. With
        // room 300, spacing 10, one fixed child of 80 and shares of 1 and 3, 200 is left, which
        // gives 50 and 150.
        var left = room.X - gaps - children.Sum(child => ShareOf(child) > 0 ? 0 : Turned(child.Box!.Size).X);
        var shares = children.Sum(ShareOf);
        // Shares use up the free room, so alignment shifts the row only without them. If the
        // content is too long, left is negative and Center lets it stick out equally at both ends.
        var at = (isVertical ? padding.Top : padding.Start) + (shares > 0 ? 0 : Before(align, left));
        foreach (var child in children)
        {
            var size = Turned(child.Box!.Size);
            if (ShareOf(child) is > 0 and var share)
                size.X = Math.Max(0, left * share / shares);
            if (across == Align.Fill)
                size.Y = room.Y;
            Place(child.Box, at, (isVertical ? padding.Start : padding.Top) + Before(across, room.Y - size.Y), size);
            at += size.X + spacing;
        }
    }

    private void FitContent(List<SceneObject> children, Vector2 edges, float gaps)
    {
        if (!fitsLength && !fitsBreadth)
            return;
        var size = Turned(Box.Size);
        // Sharing children count with their present length, so Fill turns 30 and 50 into 40 each
        // and the total stays the same.
        if (fitsLength)
            size.X = edges.X + gaps + children.Sum(child => Turned(child.Box!.Size).X);
        // DefaultIfEmpty yields 0 without children, where Max alone would throw.
        if (fitsBreadth)
            size.Y = edges.Y + children.Select(child => Turned(child.Box!.Size).Y).DefaultIfEmpty().Max();
        Box.Size = Turned(size);
    }

    private void Place(Box box, float along, float side, Vector2 size)
    {
        size = Turned(size);
        var (x, y) = isVertical ? (side, along) : (along, side);
        box.PutAt(x, y, size);
    }

    private float ShareOf(SceneObject child) => align == Align.Fill ? 1 : child.Get<LayoutItem>()?.Share ?? 0;

    /// <summary>Length first, then breadth; and back.</summary>
    private Vector2 Turned(Vector2 size) => isVertical ? new(size.Y, size.X) : size;

    private static float Before(Align align, float left) => align switch
    {
        Align.Center => left / 2,
        Align.End => left,
        _ => 0,
    };
}
