using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using BrindleCove.Game.Toys.ChemistsShelf;

namespace Pell_Common.ReduVezov;

/// <summary>Where the cells lie. It comes so near that the open part of the level fills the board.</summary>
public sealed class ScreenGrid : Component, IPressHandler
{
    /// <summary>In its own space.</summary>
    public const float CellSize = 162;

    /// <summary>All keep their pixels sharp on small windows, too.</summary>
    private static readonly float[] scales = [1, 5 / 6f, 4 / 6f];

    public Manager? manager;

    /// <summary>What the player sees of the shelf.</summary>
    public Vector2 Opening;

    /// <summary>From back to front: tiles, wires and light, and all that lies in front of them.</summary>
    public SceneObject? Walls, Wires, Things;

    /// <summary>The flash of a ray.</summary>
    public SceneObject? Beam;

    public Colour WireColour;

    private Manager Board => manager!;

    /// <summary>Nothing but the wall.</summary>
    public void Pressed(PointerEvent pointer) => Host.Sound(Sounds.Tick);

    /// <summary>Relative to the middle of the grid.</summary>
    public Vector2 GetCellCenter(int row, int column) =>
        new((column - (GameData.cols - 1) / 2f) * CellSize, ((GameData.rows - 1) / 2f - row) * CellSize);

    /// <summary>Lays out the level that the manager has taken.</summary>
    public void DrawGrid()
    {
        List<Box> fromboxes = [], toboxes = [], magnets = [], switches = [];
        for (var row = 0; row < GameData.rows; row++)
        {
            for (var column = 0; column < GameData.cols; column++)
            {
                var code = Board.levelMat[row, column];
                if (code == Slots.Empty)
                    continue;
                var box = Lay(SlotOf(code), row, column);
                if (Math.Abs(code) >= Slots.FirstTube)
                {
                    box.code = code;
                    (box.isFrom ? fromboxes : box.isTo ? toboxes : box.isMagnet ? magnets : switches).Add(box);
                }
                if (box.isProps)
                    Board.setValuesDataOnPropsMatrix(box, row, column);
                else
                    Board.setValuesDataOnMatrix(box, row, column);
                Board.addToTotalBoxes(box);
            }
        }
        foreach (var entrance in fromboxes)
            entrance.toBox = toboxes.Find(exit => exit.code == -entrance.code);
        Wires!.DestroyChildren();
        foreach (var scales in switches)
        {
            scales.MagnetBox = magnets.Find(magnet => magnet.code == -scales.code);
            if (scales.MagnetBox is { } magnet)
                Join(scales, magnet);
        }
        ComeNear();
        foreach (var box in Board.TotalBoxes)
            box.Begin();
        Board.ApplyGravity();
    }

    /// <summary>Makes a box in a cell; the layers don't know it yet.</summary>
    internal Box Lay(int template, int row, int column)
    {
        var item = Board.getLevelObjects(template).Copy(template == Slots.Tile ? Walls! : Things!);
        item.LocalPosition = GetCellCenter(row, column);
        var box = item.Require<Box>();
        (box.manager, box.screenGrid) = (Board, this);
        return box;
    }

    /// <summary>A wire along the wall shows what belongs together.</summary>
    private void Join(Box scales, Box magnet)
    {
        var (from, to) = (scales.Object.LocalPosition, magnet.Object.LocalPosition);
        foreach (var (width, colour) in new[] { (15f, Colour.Black.WithOpacity(0.4f)), (9f, WireColour) })
        {
            var wire = Wires!.AddChild("wire");
            wire.AddBox();
            var line = wire.Add<Stroke>();
            (line.Places, line.Width, line.Colour) = ([from, new(to.X, from.Y), to], width, colour);
        }
    }

    internal static int SlotOf(int code) => code switch
    {
        <= -Slots.FirstMagnet => Slots.Scales,
        <= -Slots.FirstTube => Slots.Bend,
        < 0 => 0,
        >= Slots.FirstMagnet => Slots.Magnet,
        >= Slots.FirstTube => Slots.Funnel,
        _ => code,
    };

    private void ComeNear()
    {
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        for (var row = 0; row < GameData.rows; row++)
        {
            for (var column = 0; column < GameData.cols; column++)
            {
                if (Board.levelMat[row, column] == Slots.Tile)
                    continue;
                var place = GetCellCenter(row, column);
                (min, max) = (Vector2.Min(min, place), Vector2.Max(max, place));
            }
        }
        // With half a tile on each side.
        var room = max - min + new Vector2(2 * CellSize);
        var scale = Array.Find(scales, scale => room.X * scale <= Opening.X && room.Y * scale <= Opening.Y);
        Object.LocalScale = new(scale > 0 ? scale : scales[^1]);
        var middle = -(min + max) / 2 * Object.LocalScale;
        // No look below the last row of tiles.
        middle.Y = Math.Min(middle.Y, GameData.rows * CellSize * Object.LocalScale.Y / 2 - Opening.Y / 2);
        Object.LocalPosition = middle;
    }
}
