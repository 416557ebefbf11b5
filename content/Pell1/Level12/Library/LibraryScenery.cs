using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

internal static class LibraryScenery
{
    /// <summary>Sets a drawing into a place of the picture.</summary>
    /// <param name="z">Its distance from the back wall, for its light.</param>
    /// <param name="width">Units across the drawing.</param>
    public static void Fit(this Scenery s, SKRect place, float z, float width, Action<Painter> draw, bool stands = false)
    {
        var r = s.Stage.FromPicture(place, z);
        var margin = MathF.Max(r.Width, r.Height) * 0.7f;
        s.On(s.Stage.Facing(z), r.Shrink(-margin), p =>
        {
            if (stands)
                using (var ground = Paths.Oval(new SKRect(r.Left - r.Width * 0.08f, r.Bottom - r.Width * 0.1f,
                    r.Right + r.Width * 0.08f, r.Bottom + r.Width * 0.08f)))
                    p.SoftFill(ground, Tone.Shade.Fade(0.75f), r.Width * 0.05f);
            using (p.At(r.Left, r.Top, 0, r.Width / width))
                draw(p);
        });
    }

    /// <summary>The floor of the vault: blue stone and grey, in turns.</summary>
    public static void VaultFloor(this Set set, float y) => set.Shape(c =>
    {
        var stone = Material.Granite.Of(new(64, 76, 126));
        for (var row = 0; row < 5; row++)
            for (var i = -3; i <= 3; i++)
                c.Block((i + row) % 2 == 0 ? stone : stone.Of(new(126, 134, 164)), new(i * 29, y + 2, row * 29 - 80), new(28.6f, 4, 28.6f), 0.6f);
    });
}
