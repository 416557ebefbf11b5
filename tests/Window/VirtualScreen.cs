using System.Buffers.Binary;
using System.Diagnostics;
using BrindleCove.Playthrough;
using SkiaSharp;

namespace BrindleCove.Window;

/// <summary>A display without a monitor, with a real mouse and a picture that can be read.</summary>
public sealed class VirtualScreen : IMouse, IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("screen").FullName;
    private readonly Process server;

    public VirtualScreen(int width, int height)
    {
        (Width, Height) = (width, height);
        server = Process.Start(new ProcessStartInfo("Xvfb",
        [
            "-displayfd", "1", "-screen", "0", $"{width}x{height}x24", "-fbdir", folder, "-nolisten", "tcp",
        ])
        { RedirectStandardOutput = true })!;
        Name = ":" + server.StandardOutput.ReadLine();
    }

    public int Width { get; }

    public int Height { get; }

    /// <summary>For the environment variable DISPLAY.</summary>
    public string Name { get; }

    /// <summary>What a monitor would show now.</summary>
    public SKBitmap Picture()
    {
        // The server keeps an X window dump up to date: a header of 32-bit numbers, the colour table, then the pixels.
        var dump = File.ReadAllBytes(Path.Combine(folder, "Xvfb_screen0"));
        int Number(int index) => (int)BinaryPrimitives.ReadUInt32BigEndian(dump.AsSpan(4 * index));
        var (headerBytes, width, height, rowBytes, colours) = (Number(0), Number(4), Number(5), Number(12), Number(19));
        const int ColourBytes = 12;

        var picture = new SKBitmap(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque));
        var pixels = dump.AsSpan(headerBytes + ColourBytes * colours, rowBytes * height);
        pixels.CopyTo(picture.GetPixelSpan());
        return picture;
    }

    public void MoveTo(float x, float y) => Mouse("mousemove", $"{(int)x}", $"{(int)y}");

    public void Press() => Mouse("mousedown", "1");

    public void Release() => Mouse("mouseup", "1");

    private void Mouse(params string[] words)
    {
        using var mouse = Process.Start(new ProcessStartInfo("xdotool", words) { Environment = { ["DISPLAY"] = Name } })!;
        mouse.WaitForExit();
    }

    public void Dispose()
    {
        server.Kill();
        server.WaitForExit();
        server.Dispose();
        Directory.Delete(folder, recursive: true);
    }
}
