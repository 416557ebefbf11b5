using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>A text in the box of a canvas object. By itself it takes no hits.</summary>
public sealed class Label : CanvasElement
{
    private TextLayout? layout;

    public string Text
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            TextChanged();
        }
    } = "";

    public TextStyle Style
    {
        get;
        set
        {
            field = value;
            TextChanged();
        }
    } = new();

    /// <summary>Where the lines stand in the height of the box.</summary>
    public Align Vertical { get; set; } = Align.Center;

    /// <summary>How many letters are shown, in reading order; for texts that are written letter by letter.</summary>
    [Runtime]
    public int ShownLetters
    {
        get;
        set
        {
            field = value;
            Changed();
        }
    } = int.MaxValue;

    [Runtime] public int LetterCount => Prepared.LetterCount;
    [Runtime] public int LineCount => Prepared.LineCount;

    /// <summary>Width of the longest line and height of all, as the box holds them.</summary>
    [Runtime]
    public Vector2 TextSize
    {
        get
        {
            var size = Prepared.Size;
            return new(size.Width, size.Height);
        }
    }

    /// <summary>The box is too small: the text is cut, some word is broken inside, or lines stand over the edge.</summary>
    [Runtime] public bool IsCramped => Prepared.IsCramped;

    /// <summary>Some letters are in no font, and left out.</summary>
    [Runtime] public bool LacksGlyphs => Prepared.LacksGlyphs;

    /// <summary>The size that the text would have in a box of this width.</summary>
    public Vector2 SizeIn(float width)
    {
        var text = Prepared;
        (text.Width, text.Height) = (width, float.PositiveInfinity);
        return new(text.Size.Width, text.Size.Height);
    }

    /// <summary>How far a character stands from where a single line begins.</summary>
    public float PlaceOf(int character) => Prepared.PlaceOf(character);

    protected internal override void Draw(SKCanvas canvas, float opacity)
    {
        var text = Prepared;
        var (min, max) = Bounds;
        var free = max.Y - min.Y - text.Size.Height;
        text.Draw(canvas, min.X, -max.Y + Vertical switch { Align.Center => free / 2, Align.End => free, _ => 0 }, Colour.WithOpacity(opacity));
    }

    protected override void Destroyed() => layout?.Dispose();

    private TextLayout Prepared
    {
        get
        {
            var text = layout ??= new TextLayout(Host.Fonts);
            (text.Text, text.Style, text.ShownLetters) = (Text, Style, ShownLetters);
            (text.Language, text.RightToLeft) = (Host.Language.Tag, Host.Language.IsRightToLeft);
            (text.Width, text.Height) = (Bounds.Max.X - Bounds.Min.X, Bounds.Max.Y - Bounds.Min.Y);
            return text;
        }
    }

    private void TextChanged()
    {
        Changed();
        if (HasObject)
            Object.GetAbove<Layout>()?.ContentChanged();
    }
}
