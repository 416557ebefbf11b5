using System.Numerics;
using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>
/// Arranges a button's symbol, text and note in its middle. A long text shrinks to four fifths, then takes two lines; it is never cut.
/// </summary>
public sealed class ButtonFace : Layout
{
    private const float Gap = 14, LineGap = 7;

    public Drawable? Symbol { get; set; }
    public Label? Text { get; set; }

    /// <summary>A smaller line below the text.</summary>
    public Label? Note { get; set; }

    public bool IsSymbolAtEnd { get; set; }

    protected override void Arrange()
    {
        var size = Box.Size;
        var edge = Math.Min(28, size.Y * 0.35f);
        var symbol = Symbol is { Object.SelfShown: true } ? size.Y * 0.5f : 0;
        var before = symbol > 0 ? symbol + Gap : 0;
        var room = size.X - 2 * edge - before;

        var text = SizeOf(Text, room);
        var note = SizeOf(Note, room);
        var width = Math.Max(text.X, note.X);
        var start = (size.X - width - before) / 2;
        Symbol?.Object.AddBox().PutAt(IsSymbolAtEnd ? start + width + Gap : start, (size.Y - symbol) / 2, new(symbol));

        var left = IsSymbolAtEnd ? start : start + before;
        if (note == Vector2.Zero)
        {
            Text?.Object.AddBox().PutAt(left, 0, new(width, size.Y));
            return;
        }
        var top = (size.Y - text.Y - LineGap - note.Y) / 2;
        Text?.Object.AddBox().PutAt(left, top, new(width, text.Y));
        Note?.Object.AddBox().PutAt(left, top + text.Y + LineGap, new(width, note.Y));
    }

    // A hair more, or rounding would break the line again.
    private static Vector2 SizeOf(Label? label, float room) =>
        label is { Text: not "", Object.SelfShown: true } ? label.SizeIn(room) + new Vector2(0.5f, 0) : Vector2.Zero;
}
