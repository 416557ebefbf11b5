using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>A picture to be searched: deep shelves from near, full of things. What is wanted stands apart.</summary>
/// <param name="boards">The heights that things stand on, from the top.</param>
public abstract class FullShelves(params float[] boards) : Room
{
    /// <summary>Walls and boards of wood.</summary>
    /// <param name="edge">How far the boards come forward.</param>
    protected void Planks(Scenery s, Material wood, float edge)
    {
        s.Floor((p, r) => p.Planks(r, wood, 84));
        s.Ceiling((p, r) => p.Planks(r, wood.Lit(-0.3f), 84));
        s.Walls((p, r) => p.Planks(r, wood.Lit(-0.36f), 100, upright: true, length: 2000));
        Boards(s, wood, edge);
    }

    /// <summary>The boards alone; the lowest one is the floor.</summary>
    protected void Boards(Scenery s, Material wood, float edge)
    {
        foreach (var y in boards[..^1])
            s.Add(new Box(new SKRect(Stage.Left, y, Stage.Right, y + 16), edge, edge, wood));
    }

    /// <summary>Things that nobody looks for: what, where, how high.</summary>
    protected void Row(Scenery s, int board, float z, params (Prop Thing, float X, float Height)[] things)
    {
        foreach (var (thing, x, height) in things)
            s.Stand(thing, x, z, height, boards[board]);
    }

    /// <param name="above">It lies so high above the board, on something else.</param>
    protected void Wanted(Scenery s, string name, Prop thing, float x, float z, float height, int board, float above = 0) =>
        s.ApartBehind(name, () => s.Stand(thing, x, z, height, boards[board] - above));
}
