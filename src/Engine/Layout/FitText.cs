namespace BrindleCove.Engine;

/// <summary>Makes the box as high as the text of its label, or as wide too.</summary>
public sealed class FitText : Layout
{
    private bool fitsWidth;
    private float widest;

    /// <summary>The width follows the text as well, up to <see cref="Widest"/>.</summary>
    public bool FitsWidth { get => fitsWidth; set => Set(ref fitsWidth, value); }

    /// <summary>0 for any width.</summary>
    public float Widest { get => widest; set => Set(ref widest, value); }

    protected override void Arrange()
    {
        if (Object.Get<Label>() is not { } label)
            return;
        var size = label.SizeIn(!fitsWidth ? Box.Width : widest > 0 ? widest : float.PositiveInfinity);
        Box.Size = new(fitsWidth ? MathF.Ceiling(size.X) : Box.Width, size.Y);
    }
}
