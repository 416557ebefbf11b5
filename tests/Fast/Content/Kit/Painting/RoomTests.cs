using BrindleCove.Content.Baking;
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
    public void BoxThatTheCodeWorksOutMustNotCutItsPart()
    {
        var part = new Chamber(keyLiesApart: true).Part(Chamber.Key, SKRectI.Create(140, 80, 20, 20));
        var error = Assert.Throws<BakeException>(() => Bake(part, isDetail: false));
        Assert.Contains("doesn't fit its box", error.Message);
    }

    [Theory]
    [InlineData("moved", 190, 16, false)]
    [InlineData("grown", 150, 40, false)]
    [InlineData("shrunk", 150, 3, false)]
    [InlineData("moved in the background", 190, 16, true)]
    public void BoxFollowsWhatIsPainted(string what, float x, float height, bool isDetail)
    {
        var before = PaintingOf(what, 150, 16);
        Bake(before, isDetail);
        var old = before.Area;

        var after = PaintingOf(what, x, height);
        Assert.Equal(old, after.Area);
        Bake(after, isDetail);
        Assert.NotEqual(old, after.Area);
        Assert.Equal(PaintingOf($"{what}, seen for the first time", x, height).Area, after.Area);

        Painting PaintingOf(string name, float x, float height)
        {
            var room = new Chamber(keyLiesApart: !isDetail) { Name = name, X = x, Height = height };
            return isDetail ? room.Detail(name) : room.Part(name);
        }
    }

    [Fact]
    public void BoxesAreMeasuredOnceAndKeptWhoeverElseWritesMeanwhile()
    {
        var file = Path.GetTempFileName();
        var room = new Chamber(keyLiesApart: true);
        var (one, other) = (new BoxFile(file), new BoxFile(file));
        one.Find(room, "old key", _ => KeyArea);
        other.Find(room, "key", _ => KeyArea);
        Assert.Equal(["Chamber.old key"], one.Save());
        Assert.Equal(["Chamber.key"], other.Save());
        Assert.Empty(other.Save());

        Assert.Equal(["Chamber.key 110 60 110 90", "Chamber.old key 110 60 110 90"], File.ReadAllLines(file));
        Assert.Equal(KeyArea, new BoxFile(file).Find(room, "old key", _ => throw new InvalidOperationException("measured again")));
        File.Delete(file);
    }

    private static void Bake(Painting painting, bool isDetail)
    {
        var folder = Directory.CreateTempSubdirectory("boxes-").FullName;
        new Baker(folder).Bake(() => [isDetail ? new("Hall", [1], [], []) { Details = [Product.Of(painting, 1)] } : new("Hall", [1], [Product.Of(painting, 1)], [])]);
        Directory.Delete(folder, recursive: true);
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

        public string Name { get; init; } = Key;

        public float X { get; init; } = 150;

        public float Height { get; init; } = 16;

        protected override Stage Stage { get; } = new(60, 10, 260, 130) { Picture = new SKSizeI(320, 180), Eye = new SKPoint(160, 70), Distance = 300 };

        protected override Finish Finish { get; } = new(new SKColor(50, 36, 96), Bloom: 0);

        protected override void Furnish(Scenery s)
        {
            s.Lamp(80, 40, 60, new SKColor(255, 190, 120), reach: 90);
            s.Floor((p, r) => p.Planks(r, Material.Oak, 20, upright: true));
            s.Walls((p, r) => p.Shape(r, Material.Plaster));
            s.Add(new Box(new SKRect(200, 90, 240, 130), 40, 30, Material.Walnut));
            if (keyLiesApart)
                s.Apart(Name, () => LayKey(s));
            else
                s.Named(Name, () => LayKey(s));
        }

        private void LayKey(Scenery s) => s.Lay(Keys.Old(Material.Brass), X, z: 60, Height);
    }
}
