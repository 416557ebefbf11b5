using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Trunks, barrels, tubs, crates and boxes: what stands about in attics and cellars.</summary>
public static class Storage
{
    /// <summary>A travelling trunk with a round lid and iron bands.</summary>
    public static void Trunk(this Scenery s, SKRect r, float z, float depth, Material m)
    {
        var iron = Material.Iron with { Gloss = 0.5f };
        var lid = r.Top + r.Height * 0.34f;
        s.Add(new Box(new SKRect(r.Left, lid, r.Right, r.Bottom), z, depth, m) { OnFront = p => Bands(p, new SKRect(r.Left, lid, r.Right, r.Bottom), iron) });
        s.On(s.Stage.Facing(z), r.Shrink(-24), p =>
        {
            using var dome = Paths.Parse("M0 100L0 44C0 12 14 0 30 0L70 0C86 0 100 12 100 44L100 100Z", r.Left - 4, r.Top, (r.Width + 8) / 100, (lid - r.Top) / 100);
            p.Shape(dome, m.Lit(0.06f));
            using (p.Inside(dome))
                Bands(p, new SKRect(r.Left, r.Top, r.Right, lid), iron);
            p.Raise(dome, 3);
            p.Line(r.Left, lid, r.Right, lid, Tone.Shade.Fade(0.8f), 3);
            p.Plate(Paths.Rect(r.MidX - 15, lid - 14, 30, 36), Material.Brass, 4, 2);
            p.Keyhole(r.MidX, lid + 6, 7);
        });
    }

    private static void Bands(Painter p, SKRect r, Material iron)
    {
        foreach (var at in new[] { 0.12f, 0.82f })
        {
            var band = Paths.Rect(r.Left + r.Width * at, r.Top, r.Width * 0.06f, r.Height);
            p.Shadow(band, 3);
            p.Shape(band, iron, upright: true);
            for (var y = band.Top + 12; y < band.Bottom - 4; y += 26)
                p.Rivet(band.MidX, y, 3, iron);
        }
    }

    /// <summary>A wooden barrel with iron hoops.</summary>
    public static void Barrel(this Scenery s, float x, float z, float height, Material m)
    {
        var width = height * 0.72f;
        s.Round(x, z, width, height, (p, floor) =>
        {
            using var body = Paths.Parse("M-40 -96C-52 -66 -52 -30 -40 0C-20 7 20 7 40 0C52 -30 52 -66 40 -96C20 -102 -20 -102 -40 -96Z", x, floor, height / 100);
            p.Shape(body, m, upright: true);
            using (p.Inside(body))
            {
                for (var i = -5; i <= 5; i++)
                    using (var stave = Paths.Parse($"M{i * 7.6f} -100C{i * 10} -66 {i * 10} -30 {i * 7.6f} 8", x, floor, height / 100))
                        p.Line(stave, Tone.Shade.Fade(0.5f), 1.8f);
                foreach (var (at, bulge) in new[] { (-88f, 6f), (-68, 7), (-28, 7), (-9, 6) })
                    using (var hoop = Paths.Parse($"M-54 {at}C-30 {at + bulge} 30 {at + bulge} 54 {at}L54 {at + 7}C30 {at + bulge + 7} -30 {at + bulge + 7} -54 {at + 7}Z", x, floor, height / 100))
                    {
                        p.Shadow(hoop, 2);
                        p.Shape(hoop, Material.Iron with { Gloss = 0.6f }, upright: true);
                    }
                p.Roundness(body.Bounds);
            }
            p.Lid(x, floor - height * 0.97f, width * 0.56f, height * 0.06f, m);
        });
    }

    /// <summary>A round thing that stands on the floor: keeps off light, and has a shadow below.</summary>
    private static void Round(this Scenery s, float x, float z, float width, float height, Action<Painter, float> draw)
    {
        var floor = s.Stage.Floor;
        if (!s.IsApart)
            s.Blocks(new SKRect(x - width * 0.4f, floor - height, x + width * 0.4f, floor), z, width * 0.8f);
        s.On(s.Stage.Facing(z), new SKRect(x - width * 0.7f, floor - height * 1.25f, x + width * 0.7f, floor + width * 0.16f), p =>
        {
            using var ground = new SKPaint { Color = Tone.Shade.Fade(0.75f), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, width * 0.03f) };
            p.Canvas.DrawOval(x, floor + width * 0.01f, width * 0.5f, width * 0.07f, ground);
            draw(p, floor);
        });
    }

    private static void Lid(this Painter p, float x, float y, float halfWidth, float halfHeight, Material m)
    {
        using var lid = Paths.Oval(new SKRect(x - halfWidth, y - halfHeight, x + halfWidth, y + halfHeight));
        p.Shape(lid, m.Lit(0.06f));
        p.Raise(lid, 3);
    }

    /// <summary>Darkens both sides of a standing body, less on the side of the lamp.</summary>
    internal static void Roundness(this Painter p, SKRect r)
    {
        var lamp = p.ToLamp(r.MidX, r.MidY).X;
        using var paint = new SKPaint();
        paint.Shader = SKShader.CreateLinearGradient(new SKPoint(r.Left, 0), new SKPoint(r.Right, 0),
            [Tone.Shade.Fade(0.5f + 0.25f * lamp), Tone.Shade.Fade(0), p.Main.Color.Fade(0.12f), Tone.Shade.Fade(0), Tone.Shade.Fade(0.5f - 0.25f * lamp)],
            [0, 0.32f, 0.5f + 0.14f * lamp, 0.7f, 1], SKShaderTileMode.Clamp);
        p.Canvas.DrawRect(r, paint);
    }
}
