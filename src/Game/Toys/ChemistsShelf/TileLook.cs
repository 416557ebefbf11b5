using BrindleCove.Engine;
using Pell_Common.ReduVezov;

namespace BrindleCove.Game.Toys.ChemistsShelf;

/// <summary>Tiles differ a little. Some deep in the wall are painted, and where something can stand on them they carry a board.</summary>
public sealed class TileLook : Component
{
    /// <summary>One in so many is painted.</summary>
    private const int Rarity = 4;

    public List<Picture> Plain = [], Painted = [];

    public Image? Face;

    public SceneObject? Ledge;

    internal void Show(Manager shelf, int row, int column)
    {
        var chance = new Random(shelf.levelIndex * 1000 + row * GameData.cols + column).Next(1000);
        Face!.Picture = chance % Rarity == 0 && !IsOpen(0, 1) && !IsOpen(0, -1) && !IsOpen(1, 0) && !IsOpen(-1, 0)
            ? Painted[chance / Rarity % Painted.Count]
            : Plain[chance % Plain.Count];
        Ledge!.SelfShown = IsOpen(-1, 0);

        bool IsOpen(int down, int right) =>
            Manager.IsInside(row + down, column + right) && shelf.levelMat[row + down, column + right] != Slots.Tile;
    }
}
