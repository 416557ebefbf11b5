namespace BrindleCove.Engine;

/// <summary>
/// What is drawn later lies nearer to the player: camera, sorting layer, order, depth, place in the tree.
/// The things on a canvas share the canvas' key and differ only by their place in the tree.
/// </summary>
internal readonly record struct SortKey(int Camera, int Scene, int Layer, int Order, float Depth, int CanvasIndex, int TreeIndex)
    : IComparable<SortKey>
{
    public int CompareTo(SortKey other)
    {
        var result = Camera.CompareTo(other.Camera);
        if (result == 0)
            result = Layer.CompareTo(other.Layer);
        if (result == 0)
            result = Order.CompareTo(other.Order);
        if (result == 0)
            result = other.Depth.CompareTo(Depth);
        if (result == 0)
            result = Scene.CompareTo(other.Scene);
        if (result == 0)
            result = CanvasIndex.CompareTo(other.CanvasIndex);
        return result == 0 ? TreeIndex.CompareTo(other.TreeIndex) : result;
    }
}
