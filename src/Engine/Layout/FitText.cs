namespace BrindleCove.Engine;

/// <summary>Makes the box as high as the text of its label, or as wide too.</summary>
public sealed class FitText : Layout
{
    private bool fitsWidth;
    private float widest = float.PositiveInfinity;

    /// <summary>The width follows the text as well, up to <see cref="Widest"/>.</summary>
    public bool FitsWidth { get => fitsWidth; set => Set(ref fitsWidth, value); }

    public float Widest { get => widest; set => Set(ref widest, value); }

    protected override void Arrange()
    {
        if (Object.Get<Label>() is not { } label)
            return;
        var size = label.SizeIn(fitsWidth ? widest : Box.Width);
        Box.Size = new(fitsWidth ? MathF.Ceiling(size.X) : Box.Width, size.Y);
    }
}
