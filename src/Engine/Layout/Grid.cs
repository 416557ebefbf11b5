using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>Puts children into rows of equal cells, from the start to the end and from top to bottom.</summary>
public sealed class Grid : Layout
{
    private int columns;
    private bool fillsWidth;
    private bool fitsHeight;
    private Vector2 cell = new(100);
    private Vector2 spacing;

    /// <summary>Cells in a row; 0 for as many as the width holds.</summary>
    public int Columns { get => columns; set => Set(ref columns, value); }

    public Vector2 Cell { get => cell; set => Set(ref cell, value); }

    public Vector2 Spacing { get => spacing; set => Set(ref spacing, value); }

    /// <summary>Cells grow wider until the row is full.</summary>
    public bool FillsWidth { get => fillsWidth; set => Set(ref fillsWidth, value); }

    /// <summary>The box becomes as high as its rows.</summary>
    public bool FitsHeight { get => fitsHeight; set => Set(ref fitsHeight, value); }

    protected override void Arrange()
    {
        var children = Object.Children.Where(LayoutItem.Counts).ToList();
        var width = Box.Size.X;
        var inRow = columns > 0 ? columns : Math.Max(1, (int)((width + spacing.X + 0.01f) / (cell.X + spacing.X)));
        var size = fillsWidth ? cell with { X = (width - spacing.X * (inRow - 1)) / inRow } : cell;
        var step = size + spacing;
        if (fitsHeight)
        {
            var rows = (children.Count + inRow - 1) / inRow;
            Box.Height = Math.Max(0, rows * step.Y - spacing.Y);
        }
        for (var i = 0; i < children.Count; i++)
            children[i].Box!.PutAt(i % inRow * step.X, i / inRow * step.Y, size);
    }
}
