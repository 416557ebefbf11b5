using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Toys.ChemistsShelf;

namespace Pell_Common.ReduVezov;

/// <summary>Cells on the bench, which show what lies in them.</summary>
public sealed class ScreenGridLevel : Component
{
    public int rows, columns;

    /// <summary>Row by row from the top left.</summary>
    public List<Image> Cells = [];

    /// <summary>How hungry the Inspector is that lies there.</summary>
    public List<Label> Hunger = [];

    /// <summary>-1, -1 for a point beside them.</summary>
    public (int Row, int Column) GetCellByPosition(Vector2 world)
    {
        var box = Object.AddBox();
        if (!box.Contains(world))
            return (-1, -1);
        var place = (Object.WorldToLocal(world) - box.Min) / box.Size;
        return (Math.Min((int)((1 - place.Y) * rows), rows - 1), Math.Min((int)(place.X * columns), columns - 1));
    }

    /// <param name="cell">Counted like <see cref="Cells"/>.</param>
    /// <param name="thing">One of <see cref="Slots"/>.</param>
    /// <param name="model">Null for nothing.</param>
    public void Show(int cell, int thing, SceneObject? model)
    {
        Cells[cell].Picture = PictureOf(model);
        Cells[cell].Object.SelfShown = model is not null;
        Hunger[cell].Text = thing is >= Slots.Inspector and <= Slots.GreedyInspector ? $"{thing - Slots.Inspector + 1}" : "";
    }

    public static Picture? PictureOf(SceneObject? model) => (model?.Get<TileLook>()?.Face ?? model?.Get<BoxLook>()?.Picture)?.Picture;
}
