using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Game.Interface;

/// <summary>All that a symbol's picture depends on.</summary>
public readonly record struct SignLook(string Name, Colour Top, Colour Foot, float Shade, bool IsFlipped);

/// <summary>A one-colour symbol in the middle of its box.</summary>
public sealed class Sign : PaintedElement<SignLook>
{
    /// <summary>One of <see cref="Signs"/>.</summary>
    public string Name { get; set => Set(ref field, value); } = "";

    /// <summary>Colour of its lower end; without one it has a single colour.</summary>
    public Colour? Foot { get; set => Set(ref field, value); }

    /// <summary>Strength of its shadow.</summary>
    public float Shade { get; set => Set(ref field, value); } = 0.45f;

    protected override SignLook Look =>
        new(Name, Colour.WithOpacity(1), Foot ?? Colour.WithOpacity(1), Shade, Name is Signs.Next or Signs.Back or Signs.Skip && Object.AddBox().IsMirrored);

    protected override float Overhang => 6;

    protected override void Paint(SKCanvas canvas, SKRect box, SignLook look)
    {
        if (InterfaceStore.Of(Host).Sign(look.Name) is not { } path)
            return;
        var size = Math.Min(box.Width, box.Height);
        using var placed = new SKPath(path);
        placed.Transform(SKMatrix.CreateScale(look.IsFlipped ? -size : size, size).PostConcat(SKMatrix.CreateTranslation(box.MidX, box.MidY)));
        if (look.Shade > 0)
            canvas.Shadow(placed, size * 0.05f, size * 0.016f, look.Shade, Colour.Black);
        canvas.Fill(placed, look.Top, look.Foot);
    }

    private void Set<T>(ref T field, T value)
    {
        field = value;
        Changed();
    }
}
