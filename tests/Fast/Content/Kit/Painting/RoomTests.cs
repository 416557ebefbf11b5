using BrindleCove.Content.Kit;
using SkiaSharp;
using Xunit;

namespace BrindleCove.Tests.Content.Kit;

public sealed class RoomTests
{
    private static readonly SKRectI KeyArea = SKRectI.Create(110, 60, 110, 90);

    [Fact]
    public void PaintsTheSameBytesOnAllThreads()
    {
        var painting = new Chamber(keyLiesApart: false).Background("chamber");
        var pictures = new byte[8][];
        Parallel.For(0, pictures.Length, i => pictures[i] = Pixels(painting));
        Assert.All(pictures, picture => Assert.Equal(pictures[0], picture));
    }

    [Fact]
    public void PartLaidOverTheBackgroundLooksAsIfPaintedWithIt()
    {
        var room = new Chamber(keyLiesApart: true);
        using var laid = SKSurface.Create(new SKImageInfo(320, 180, SKColorType.Rgba8888));
        using (var background = room.Background("empty").Render())
            laid.Canvas.DrawImage(background, 0, 0, SKSamplingOptions.Default);
        var part = room.Part(Chamber.Key, KeyArea);
        using (var key = part.Render())
            laid.Canvas.DrawImage(key, part.Place.X, part.Place.Y, SKSamplingOptions.Default);

        using var image = laid.Snapshot();
        var differences = Pixels(image).Zip(Pixels(new Chamber(keyLiesApart: false).Background("whole")), (a, b) => Math.Abs(a - b)).ToArray();
        Assert.True(differences.Average() < 1, $"The pictures differ by {differences.Average():0.0} on average.");
        Assert.True(differences.Count(d => d > 24) < 60, $"{differences.Count(d => d > 24)} colours differ clearly.");
    }

    [Fact]
    public void BoxThatCutsItsPartIsAnErrorWithTheRightOne()
    {
        var part = new Chamber(keyLiesApart: true).Part(Chamber.Key, SKRectI.Create(140, 80, 20, 20));
        var error = Assert.Throws<InvalidOperationException>(() => part.Render());
        Assert.Contains("It needs SKRectI.Create(", error.Message);
    }

    private static byte[] Pixels(Painting painting)
    {
        using var image = painting.Render();
        return Pixels(image);
    }

    private static byte[] Pixels(SKImage image)
    {
        using var bitmap = SKBitmap.FromImage(image);
        return bitmap.Bytes;
    }

    /// <summary>A small room with a lamp, a wooden box and a key on the floor.</summary>
    private sealed class Chamber(bool keyLiesApart) : Room
    {
        public const string Key = "key";

        protected override Stage Stage { get; } = new(60, 10, 260, 130) { Picture = new SKSizeI(320, 180), Eye = new SKPoint(160, 70), Distance = 300 };

        protected override Finish Finish { get; } = new(new SKColor(50, 36, 96), Bloom: 0);

        protected override void Furnish(Scenery s)
        {
            s.Lamp(80, 40, 60, new SKColor(255, 190, 120), reach: 90);
            s.Floor((p, r) => p.Planks(r, Material.Oak, 20, upright: true));
            s.Walls((p, r) => p.Shape(r, Material.Plaster));
            s.Add(new Box(new SKRect(200, 90, 240, 130), 40, 30, Material.Walnut));
            if (keyLiesApart)
                s.Apart(Key, () => LayKey(s));
            else
                LayKey(s);
        }

        private static void LayKey(Scenery s) => s.Lay(Keys.Old(Material.Brass), x: 150, z: 60, height: 16);
    }
}
