using BrindleCove.Engine;
using Pell_Common.ReduVezov;

namespace BrindleCove.Game.Toys.ChemistsShelf;

/// <summary>Tiles differ a little, and carry a board where something can stand on them.</summary>
public sealed class TileLook : Component
{
    public List<Picture> Pictures = [];

    public Image? Face;

    public SceneObject? Ledge;

    internal void Show(Manager shelf, int row, int column)
    {
        Face!.Picture = Pictures[(row * 7 + column * 5 + row * column) % Pictures.Count];
        Ledge!.SelfShown = row > 0 && shelf.levelMat[row - 1, column] != Slots.Tile;
    }
}
