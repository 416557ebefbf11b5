using System.Reflection;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Shows paintings without a scene around them. A name such as <c>yard+piano</c> lays things where they belong on a background.</summary>
public static class PaintingSheet
{
    private const int CellWidth = 640, CellHeight = 400, Columns = 3, Gap = 8;

    private static readonly SKColor Paper = new(120, 120, 126);

    /// <param name="owner">The class that holds the paintings: <c>KitchenRoom</c>.</param>
    /// <param name="names">One gives a picture of its full size, several a sheet, none a sheet of all.</param>
    /// <returns>A PNG.</returns>
    /// <exception cref="ArgumentException">A class or a painting isn't there, or paintings can't be painted: all of them are named.</exception>
    public static byte[] Draw(string owner, IReadOnlyList<string> names)
    {
        var paintings = ListOf(owner);
        var cells = names.Count == 0 ? [.. paintings.Select(painting => new[] { painting })] : names.Select(name => Find(name, owner, paintings)).ToList();
        using var sheet = cells.Count == 1 ? Lay(cells[0], 1) : Arrange(cells);
        using var file = sheet.Encode(SKEncodedImageFormat.Png, 90);
        return file.ToArray();
    }

    private static List<Painting> ListOf(string owner)
    {
        var type = ContentTypes.All.FirstOrDefault(type => type.Name == owner || type.FullName!.EndsWith($".{owner}"))
            ?? throw new ArgumentException($"There is no class '{owner}'.");
        return
        [
            .. type.GetProperties(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic).Select(property => property.GetValue(null))
                .SelectMany(value => value as IEnumerable<Painting> ?? (value is Painting painting ? [painting] : [])),
            .. type.IsSubclassOf(typeof(CrowdedPlace)) ? CrowdedPlace.AllVisits(type) : [],
        ];
    }

    private static Painting[] Find(string name, string owner, List<Painting> paintings) =>
    [
        .. name.Split('+').Select(part => paintings.Find(painting => painting.Name == part) ?? paintings.Find(painting => painting.Whole?.Name == part)?.Whole
            ?? throw new ArgumentException($"{owner} has no painting '{part}'.")),
    ];

    private static SKImage Arrange(List<Painting[]> cells)
    {
        using var surface = Surface(new(Math.Min(Columns, cells.Count) * CellWidth, (cells.Count + Columns - 1) / Columns * CellHeight));
        var faults = new List<string>();
        foreach (var (i, (picture, fault)) in cells.AsParallel().AsOrdered().Select(TryLay).AsEnumerable().Index())
        {
            if (fault is not null)
                faults.Add(fault);
            else
                surface.Canvas.DrawImage(picture, i % Columns * CellWidth, i / Columns * CellHeight, SKSamplingOptions.Default);
            picture?.Dispose();
        }
        return faults.Count == 0 ? surface.Snapshot() : throw new ArgumentException(string.Join('\n', faults));
    }

    /// <summary>As large as its cell allows.</summary>
    private static (SKImage? Picture, string? Fault) TryLay(Painting[] cell)
    {
        try
        {
            return (Lay(cell, Math.Min(1, Math.Min((CellWidth - Gap) / (float)cell[0].Width, (CellHeight - Gap) / (float)cell[0].Height))), null);
        }
        catch (Exception error) when (error is InvalidOperationException or ArgumentException)     // a wrong box, an icon that there isn't
        {
            return (null, error.Message);
        }
    }

    /// <summary>The first as the ground, the others on their places.</summary>
    private static SKImage Lay(Painting[] paintings, float scale)
    {
        using var surface = Surface(paintings[0].PixelSize(scale));
        var corner = paintings[0].Place;
        foreach (var painting in paintings)
        {
            using var image = painting.Render(scale);
            surface.Canvas.DrawImage(image, (painting.Place.X - corner.X) * scale, (painting.Place.Y - corner.Y) * scale, SKSamplingOptions.Default);
        }
        return surface.Snapshot();
    }

    private static SKSurface Surface(SKSizeI size)
    {
        var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height));
        surface.Canvas.Clear(Paper);
        return surface;
    }
}
