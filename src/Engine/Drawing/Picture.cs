using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>A picture by name. Its size is known at once; it is decoded when first wanted.</summary>
public sealed record Picture(string Name, int Width, int Height)
{
    /// <summary>Empty where a scene that was fetched names none: then there is nothing to see.</summary>
    public string Name { get; init; } = Name ?? "";

    public override string ToString() => Name;
}

/// <summary>Where pictures come from.</summary>
public interface IPictureSource
{
    /// <summary>Decodes a picture on any thread; none when there is nothing of that name.</summary>
    SKImage? Decode(string name);
}

internal sealed class NoPictures : IPictureSource
{
    public SKImage? Decode(string name) => null;
}
