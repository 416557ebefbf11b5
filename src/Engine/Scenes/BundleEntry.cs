using System.Text.Json.Serialization;

namespace BrindleCove.Engine;

/// <summary>One thing in a bundle. What it measures is known without reading it.</summary>
public sealed record BundleEntry
{
    /// <summary>A relative path such as <c>pictures/hall.webp</c>.</summary>
    public required string Name { get; init; }

    /// <summary>Length in bytes.</summary>
    public required int Size { get; init; }

    /// <summary>SHA-256 of the bytes, in lower-case hexadecimal digits.</summary>
    public required string Hash { get; init; }

    /// <summary>Width of a picture in pixels, 0 for anything else.</summary>
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingDefault)]
    public int Width { get; init; }

    /// <summary>Height of a picture in pixels, 0 for anything else.</summary>
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingDefault)]
    public int Height { get; init; }

    /// <summary>Length of a sound, 0 for anything else.</summary>
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingDefault)]
    public double Seconds { get; init; }

    /// <summary>
    /// What several scenes have lies once, in the bundle <see cref="BundleFolder.Common"/> under this name, and no byte of it here.
    /// Nothing for all else.
    /// </summary>
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingDefault)]
    public string? Common { get; init; }
}
