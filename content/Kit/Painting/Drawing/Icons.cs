using System.Collections.Concurrent;
using System.Text;
using System.Text.Json;
using SkiaSharp;
using Svg.Skia;

namespace BrindleCove.Content.Kit;

/// <summary>
/// The drawings of two npm packages: <c>old-key</c> is a coloured thing of "noto", <c>game-icons:owl</c> a one-colour sign.
/// </summary>
internal static class Icons
{
    /// <param name="Bounds">The box that is really drawn on.</param>
    public sealed record Icon(SKPicture Picture, SKRect Bounds);

    private const string Signs = "game-icons";

    private static readonly Lazy<byte[]> Things = new(() => File.ReadAllBytes(Packages.PathOf("@iconify-json/noto", "icons.json")));
    private static readonly Lazy<byte[]> SignFile = new(() => File.ReadAllBytes(Packages.PathOf("@iconify-json/game-icons", "icons.json")));
    private static readonly ConcurrentDictionary<string, Lazy<Icon>> Loaded = [];

    public static Icon Get(string name) => Loaded.GetOrAdd(name, key => new Lazy<Icon>(() => Load(key))).Value;

    /// <summary>The outline of a sign as an SVG path, for symbols that the game draws itself.</summary>
    public static string OutlineOf(string sign)
    {
        const string start = " d=\"";
        var body = Body(SignFile.Value, sign) ?? throw new ArgumentException($"There is no icon '{sign}' in {Signs}.", nameof(sign));
        return string.Concat(body.Split(start).Skip(1).Select(part => part[..part.IndexOf('"')]));
    }

    private static Icon Load(string name)
    {
        var isSign = name.StartsWith(Signs + ":", StringComparison.Ordinal);
        var body = isSign ? Body(SignFile.Value, name[(Signs.Length + 1)..]) : Body(Things.Value, name);
        if (body == null)
            throw new ArgumentException($"There is no icon '{name}' in {(isSign ? Signs : "noto")}.", nameof(name));
        var size = isSign ? 512 : 128;
        using var svg = new SKSvg();
        var picture = svg.FromSvg(
            $"<svg xmlns='http://www.w3.org/2000/svg' xmlns:xlink='http://www.w3.org/1999/xlink' viewBox='0 0 {size} {size}' " +
            $"width='{size}' height='{size}'>{body.Replace("currentColor", "#fff")}</svg>")!;
        using var recorder = new SKPictureRecorder(); // the SKSvg takes its own picture with it
        recorder.BeginRecording(new SKRect(0, 0, size, size)).DrawPicture(picture);
        var copy = recorder.EndRecording();
        return new Icon(copy, Extent(copy, size));
    }

    /// <summary>Finds one icon without reading the whole file of many megabytes.</summary>
    private static string? Body(byte[] file, string name)
    {
        var key = Encoding.UTF8.GetBytes($"\"{name}\": {{");
        var at = file.AsSpan().IndexOf(key);
        if (at < 0)
            return null;
        var reader = new Utf8JsonReader(file.AsSpan(at + key.Length - 1));
        using var icon = JsonDocument.ParseValue(ref reader);
        return icon.RootElement.TryGetProperty("body", out var body) ? body.GetString() : null;
    }

    /// <summary>The box around what is really drawn.</summary>
    private static SKRect Extent(SKPicture picture, float size)
    {
        const int count = 128;
        using var bitmap = new SKBitmap(new SKImageInfo(count, count, SKColorType.Alpha8, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Scale(count / size);
            canvas.DrawPicture(picture);
        }
        var pixels = bitmap.GetPixelSpan();
        var (left, top, right, bottom) = (count, count, 0, 0);
        for (var y = 0; y < count; y++)
            for (var x = 0; x < count; x++)
                if (pixels[y * bitmap.RowBytes + x] > 90)
                    (left, top, right, bottom) = (Math.Min(left, x), Math.Min(top, y), Math.Max(right, x + 1), Math.Max(bottom, y + 1));
        return new SKRect(left * size / count, top * size / count, right * size / count, bottom * size / count);
    }
}
