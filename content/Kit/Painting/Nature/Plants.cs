using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Leaves, grass and climbers. A mass of leaves is painted from dark ones to light ones, so that it has depth.</summary>
public static class Plants
{
    /// <summary>Leaves that fill an outline and grow over its edge: a bush, a crown, ivy on a wall.</summary>
    /// <param name="leaf">Length of a leaf.</param>
    /// <param name="blossom">Colour of the flowers, if there are any.</param>
    public static void Foliage(this Painter p, SKPath mass, SKColor color, float leaf, SKColor? blossom = null, float density = 1)
    {
        var (b, dice) = (mass.Bounds, p.Dice(mass.Bounds));
        using (var ground = new SKPaint { Color = color.Lit(-0.66f), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, leaf * 0.5f) })
            p.Canvas.DrawPath(mass, ground);
        using var shape = Paths.Parse("M0 0Q.35 -.4 1 0Q.35 .4 0 0Z");
        using var paint = new SKPaint { IsAntialias = true };
        var count = (int)(b.Width * b.Height / (leaf * leaf) * 2.6f * density);
        for (var i = 0; i < count; i++)
        {
            var (x, y, size) = (dice.Between(b.Left, b.Right), dice.Between(b.Top, b.Bottom), leaf * dice.Between(0.7f, 1.5f));
            if (!mass.Contains(x, y))
                continue;
            var (late, high) = (i / (float)count, 1 - (y - b.Top) / b.Height);
            paint.Color = color.Lit(-0.58f + 0.56f * late + 0.3f * high + dice.Between(-0.12f, 0.12f));
            using (p.At(x, y, dice.Between(15, 165), size * 1.3f))
                p.Canvas.DrawPath(shape, paint);
            if (blossom is { } petals && late > 0.8f && dice.Below(9) == 0)
                p.Blossom(x, y, size * 0.5f, petals.Lit(dice.Between(-0.2f, 0.15f)));
        }
    }

    public static void Blossom(this Painter p, float x, float y, float radius, SKColor color)
    {
        using var petals = Paths.Make(b =>
        {
            for (var i = 0; i < 5; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5);
                b.AddCircle(x + cos * radius * 0.62f, y + sin * radius * 0.62f, radius * 0.5f);
            }
        });
        p.Fill(petals, color);
        using var heart = Paths.Circle(x, y, radius * 0.3f);
        p.Fill(heart, new(246, 208, 110));
    }

    /// <summary>A full rose: petals round a dark heart.</summary>
    public static void Rose(this Painter p, float x, float y, float radius, SKColor color)
    {
        using (var whole = Paths.Circle(x, y, radius))
            p.Shadow(whole, radius * 0.2f, 0.5f);
        foreach (var (ring, count, shade) in new[] { (0.62f, 6, 0.14f), (0.34f, 5, -0.02f), (0.1f, 3, -0.2f) })
            for (var i = 0; i < count; i++)
            {
                var (sin, cos) = MathF.SinCos((i + ring * 3) / count * MathF.Tau);
                using var petal = Paths.Circle(x + cos * radius * ring, y + sin * radius * ring, radius * (0.2f + ring * 0.44f));
                p.Blend(petal, new SKPoint(x, y - radius), new SKPoint(x, y + radius), color.Lit(shade + 0.2f), color.Lit(shade - 0.16f));
                p.Line(petal, color.Lit(-0.5f).Fade(0.35f), radius * 0.05f);
            }
    }

    /// <summary>One large leaf that grows from a point; a notched one is cut in like a palm's.</summary>
    /// <param name="turn">Degrees; 0 points to the right, -90 up.</param>
    public static void Leaf(this Painter p, float x, float y, float length, float turn, SKColor color, bool isNotched = false)
    {
        using var place = p.At(x, y, turn, length / 100);
        using var blade = isNotched ? PalmLeaf() : Paths.Parse("M0 0C20 -34 70 -26 100 5C65 26 20 30 0 0Z");
        p.Blend(blade, new SKPoint(0, -25), new SKPoint(20, 25), color.Lit(0.2f), color, color.Lit(-0.5f));
        using (var rib = Paths.Parse(isNotched ? "M0 0Q55 0 97 14" : "M0 0Q55 0 97 5"))
            p.Line(rib, color.Lit(isNotched ? 0.1f : 0.34f).Fade(0.8f), 1.2f);
        if (isNotched)
            return;
        using var inside = p.Inside(blade);
        for (var i = 1; i < 9; i++)
            foreach (var side in new[] { -1, 1 })
                p.Line(i * 10, i * 0.5f, i * 10 + 16, side * 24, color.Lit(i % 2 == 0 ? -0.3f : 0.25f).Fade(0.5f), 0.8f);
    }

    private static SKPath PalmLeaf() => Paths.Make(b =>
    {
        for (var i = 0; i < 12; i++)
            foreach (var side in new[] { -1, 1 })
            {
                var t = i / 12f;
                var (at, reach, sag) = (10 + 85 * t, 36 * MathF.Sin(MathF.PI * (0.16f + 0.8f * t)), t * t * 16);
                b.MoveTo(at, sag);
                b.QuadTo(at + reach * 0.36f + 4, sag + side * (reach * 0.45f - 3.2f), at + reach * 0.8f, sag + side * reach);
                b.QuadTo(at + reach * 0.36f - 4, sag + side * (reach * 0.45f + 3.2f), at, sag);
                b.Close();
            }
    });

    /// <summary>Large leaves that spread from one root.</summary>
    public static void Fan(this Painter p, float x, float y, float size, SKColor color, int leaves = 9, bool isNotched = false)
    {
        var dice = p.Dice(SKRect.Create(x, y, size, size));
        for (var i = 0; i < leaves; i++)
            p.Leaf(x, y, size * dice.Between(0.75f, 1.1f), -178 + (i * 7 % leaves + 0.5f) / leaves * 176, color.Lit(-0.4f + 0.5f * i / leaves), isNotched);
    }

    /// <summary>A plant in a clay pot.</summary>
    public static void PottedPlant(this Scenery s, float x, float z, float height, SKColor leaf, float? on = null, bool isNotched = false)
    {
        var foot = on ?? s.Stage.Floor;
        s.On(s.Stage.Facing(z), new SKRect(x - height, foot - height * 1.2f, x + height, foot + 16), p =>
        {
            p.Fan(x, foot - height * 0.3f, height * 0.66f, leaf, 11, isNotched);
            using var pot = Paths.Parse("M-17 -32L17 -32L17 -26L15 -26L11 0L-11 0L-15 -26L-17 -26Z", x, foot, height / 100);
            p.Shadow(pot, 6);
            p.Shape(pot, Material.Sandstone.Of(new(176, 96, 66)), upright: true);
            p.Raise(pot, 2);
        });
    }

    /// <summary>Tufts all over a piece of ground, small behind and tall in front.</summary>
    public static void Grass(this Painter p, SKRect ground, float height, SKColor color, int tufts = 160)
    {
        var dice = p.Dice(ground);
        using var paint = new SKPaint { IsAntialias = true };
        for (var i = 0; i < tufts; i++)
        {
            var near = MathF.Sqrt((i + 0.5f) / tufts);
            var (x, y, size) = (dice.Between(ground.Left, ground.Right), ground.Top + ground.Height * near, height * (0.35f + 0.65f * near));
            for (var k = 0; k < 6; k++)
            {
                var (tall, foot) = (size * dice.Between(0.4f, 1), x + dice.Between(-0.5f, 0.5f) * size);
                using var blade = Paths.Parse($"M-6 0Q{dice.Between(-10, 10)} -60 {dice.Between(-50, 50)} -100Q10 -50 6 0Z", foot, y, tall / 100);
                paint.Color = color.Lit(dice.Between(-0.4f, 0.2f)).Fade(0.85f);
                p.Canvas.DrawPath(blade, paint);
            }
        }
    }

    /// <summary>A climber that hangs down.</summary>
    public static void Vine(this Painter p, float x, float y, float length, SKColor color, float leaf = 13)
    {
        var dice = p.Dice(SKRect.Create(x, y, length, leaf));
        var (lean, sway) = (dice.Between(-0.18f, 0.18f), dice.Between(5, 16));
        SKPoint At(float t) => new(x + lean * length * t + MathF.Sin(t * 7) * sway, y + length * t);
        using var stem = Paths.Make(b =>
        {
            b.MoveTo(x, y);
            for (var t = 0.05f; t <= 1; t += 0.05f)
                b.LineTo(At(t));
        });
        p.Line(stem, color.Lit(-0.45f), leaf * 0.2f);
        for (var t = 0.03f; t < 1; t += leaf * 0.5f / length)
            p.Leaf(At(t).X, At(t).Y, leaf * dice.Between(0.8f, 1.5f), dice.Between(-10, 190), color.Lit(dice.Between(-0.35f, 0.2f)));
    }
}
