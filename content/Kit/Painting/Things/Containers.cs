using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Tins, boxes and cases.</summary>
public static class Containers
{
    /// <summary>A round body that stands: its wall, and its top seen a little from above.</summary>
    /// <param name="r">From the middle of the top to the foot.</param>
    /// <param name="tilt">Half the height of the top; 0 is seen from the side.</param>
    public static void Drum(this Painter p, SKRect r, float tilt, Material wall, Material? top = null, float off = 0)
    {
        using var body = Paths.Make(b =>
        {
            b.MoveTo(r.Left, r.Top);
            b.ArcTo(new SKRect(r.Left, r.Top - tilt, r.Right, r.Top + tilt), 180, -180, false);
            b.LineTo(r.Right, r.Bottom - tilt);
            b.ArcTo(new SKRect(r.Left, r.Bottom - tilt * 2, r.Right, r.Bottom), 0, 180, false);
            b.Close();
        });
        p.Form(body, wall, r.Width * 0.012f, off, upright: true);
        if (tilt <= 0)
            return;
        using var lid = Paths.Oval(new SKRect(r.Left, r.Top - tilt, r.Right, r.Top + tilt));
        p.Form(lid, top ?? wall.Lit(0.1f), r.Width * 0.014f);
    }

    /// <summary>A round vessel without a lid. Returns its opening, to put things in.</summary>
    /// <param name="r">From the middle of the opening to the foot.</param>
    /// <param name="tilt">Half the height of the opening.</param>
    /// <param name="foot">Width of the foot as a part of the opening's.</param>
    public static SKRect Vessel(this Painter p, SKRect r, float tilt, Material wall, SKColor inside, float foot = 1, float rim = 0.05f, float off = 0)
    {
        var (low, lowTilt) = (r.Width * foot / 2, tilt * foot);
        using (var body = Paths.Make(b =>
        {
            b.MoveTo(r.Left, r.Top);
            b.LineTo(r.MidX - low, r.Bottom - lowTilt);
            b.ArcTo(new SKRect(r.MidX - low, r.Bottom - lowTilt * 2, r.MidX + low, r.Bottom), 180, -180, false);
            b.LineTo(r.Right, r.Top);
            b.ArcTo(new SKRect(r.Left, r.Top - tilt, r.Right, r.Top + tilt), 0, 180, false);
            b.Close();
        }))
            p.Form(body, wall, r.Width * 0.008f, off, upright: true);
        using var edge = Paths.Oval(new SKRect(r.Left, r.Top - tilt, r.Right, r.Top + tilt));
        p.Form(edge, wall.Lit(0.12f), r.Width * 0.01f);
        var opening = new SKRect(r.Left + r.Width * rim, r.Top - tilt * (1 - rim * 2), r.Right - r.Width * rim, r.Top + tilt * (1 - rim * 2));
        using var hollow = Paths.Oval(opening);
        p.Blend(hollow, new SKPoint(r.Left, 0), new SKPoint(r.Right, 0), inside.Lit(-0.5f), inside, inside.Lit(0.12f));
        p.Hollow(hollow, tilt * 0.3f);
        return opening;
    }

    /// <summary>Chipped enamel along the edges, where the metal shows.</summary>
    public static void Worn(this Painter p, SKRect r, float radius, SKColor below)
    {
        var dice = p.Dice(r, 11);
        using var inside = Paths.Box(r, radius);
        using var clip = p.Inside(inside);
        for (var i = 0; i < 26; i++)
        {
            var isSide = dice.Below(2) == 0;
            var (x, y) = (isSide ? dice.Pick([r.Left, r.Right]) : dice.Between(r.Left, r.Right), isSide ? dice.Between(r.Top, r.Bottom) : dice.Pick([r.Top, r.Bottom]));
            var size = MathF.Min(r.Height, 200) * dice.Between(0.01f, 0.035f);
            using var chip = Paths.Parse("M-10 -2L-4 -9L6 -7L10 1L3 8L-7 6Z", x, y, size / 6);
            p.Fill(chip, below.Lit(dice.Between(-0.5f, -0.2f)));
        }
    }

    /// <summary>A small steel case with a handle, seen from the front.</summary>
    public static Figure SteelCase(Action<Painter>? onLid = null) => new(new SKRect(-116, -176, 116, 0), p =>
    {
        var steel = Material.Steel with { Gloss = 0.4f };
        using (var handle = Paths.Parse("M-34 -150C-34 -178 -28 -172 0 -172C28 -172 34 -178 34 -150"))
        {
            p.Line(handle, Tone.Shade, 14);
            p.Line(handle, new SKColor(92, 58, 44), 10);
        }
        var body = new SKRect(-116, -150, 116, 0);
        p.Shape(body, steel, 12);
        p.Raise(body, 4, 12);
        p.Sink(body.Shrink(14), 2, 6);
        onLid?.Invoke(p);
        foreach (var x in new[] { -116f, 88 })
            foreach (var y in new[] { -150f, -28 })
            {
                var corner = Paths.Rect(x, y, 28, 28);
                p.Plate(corner, Material.Iron.Lit(0.2f) with { Gloss = 0.5f }, 8, 2);
                p.Rivet(corner.MidX, corner.MidY, 3.4f, Material.Steel);
            }
        foreach (var x in new[] { -72f, 72 })
            p.Plate(Paths.Rect(x - 12, -158, 24, 26), Material.Brass, 4, 2);
    });
}
