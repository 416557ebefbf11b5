using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Baking;

/// <summary>A picture, a sound or a table of texts. It takes time to make, and is made once.</summary>
/// <param name="Name">Its name in the bundle.</param>
/// <param name="FindKey">Finds the key. That takes a while, and who only checks or plays a scene never asks for it.</param>
/// <param name="Make">Makes the finished file, on any thread.</param>
public sealed record Product(string Name, Func<string> FindKey, Func<byte[]> Make)
{
    private readonly Lazy<string> key = new(FindKey);

    // Below it the fine grain of the paintings is lost, and dark walls show steps.
    private const int Quality = 90;

    private Product(string name, Func<byte[]> make) : this(name, () => Fingerprint.Of(make), make) { }

    /// <summary>Changes whenever the finished file may come out differently.</summary>
    public string Key => key.Value;

    public int Width { get; init; }

    public int Height { get; init; }

    public double Seconds { get; init; }

    /// <param name="scale">Pixels a unit of the canvas.</param>
    public static Product Of(Painting painting, float scale)
    {
        var size = painting.PixelSize(scale);
        return new(BundleFolder.PictureEntry(painting.Name), Encode) { Width = size.Width, Height = size.Height };

        byte[] Encode()
        {
            using var image = painting.Render(scale);
            using var file = image.Encode(SKEncodedImageFormat.Webp, Quality);
            return file.ToArray();
        }
    }

    public static Product Of(SoundRecipe sound) => new(BundleFolder.SoundEntry(sound.Name), sound.Render) { Seconds = sound.Seconds };

    public static Product Of(TextTable texts) => new(BundleFolder.TextsEntry, () => Packed.Of(TextSource.SeparateThaiWords(texts).ToBytes()));
}
