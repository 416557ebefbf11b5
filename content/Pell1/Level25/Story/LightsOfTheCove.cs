using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>Lamps in the mist. Beside each, on a hilltop of their own, stands whoever has lit it, in the colour that was theirs all through the game.</summary>
internal static class LightsOfTheCove
{
    public const int Wide = 340, High = 400;

    /// <summary>Where somebody stands in his picture, and how large a centimetre is there.</summary>
    private const float Foot = 300, Centimetre = 1.42f;

    private static readonly SKColor Night = new(26, 20, 66), Meadow = new(122, 152, 100), Flat = new(164, 128, 116), Needles = new(74, 118, 92), Silver = new(214, 226, 244), Walnut = new(150, 226, 128), Neon = new(255, 150, 66), Pink = new(255, 150, 196), Slate = new(150, 176, 206);

    /// <param name="X">With <paramref name="Y"/>: where somebody stands in the mist.</param>
    /// <param name="Size">Who is far away is small.</param>
    public sealed record Light(Painting Who, SKColor Colour, int X, int Y, float Size);

    /// <summary>In the order in which they answer.</summary>
    public static IReadOnlyList<Light> All { get; } =
    [
        new(Of("light-of-mum", Cast.Mum.Light, p => Window(p, Cast.Mum.Light, Puppets.MumAtTheTelephone, Finds.Teapot)), Cast.Mum.Light, 716, 690, 0.78f),
        new(Of("light-of-grandfather", Cast.Aldous.Light, p => Window(p, Cast.Aldous.Light, Puppets.Grandfather.Standing, Finds.MantelClock)), Cast.Aldous.Light, 860, 640, 0.68f),
        new(Of("light-of-the-driver", Cast.Driver.Light, p =>
        {
            InMist(p, Cast.Driver.Light, q =>
            {
                q.PutAt(Machines.TurquoiseCar.Seen(-62), 142, Foot, 1.2f, Footing.Free);
                q.PutAt(Puppets.Driver.Standing, 252, Foot, Centimetre, Footing.Free);
            });
            Lamp(p, 161, 274, 46, Cast.Driver.Light);
            Lamp(p, 191, 264, 42, Cast.Driver.Light);
        }), Cast.Driver.Light, 936, 776, 0.74f),
        new(Of("light-of-quorl", Cast.Quorl.Light, p =>
        {
            InMist(p, Cast.Quorl.Light, q => q.PutAt(Puppets.Quorl.In(Pose.Standing with { RightHand = new(34, -136, 12), Grip = 0.8f, Look = 8 }), 160, Foot, Centimetre, Footing.Free));
            Lamp(p, 212, 112, 52, new(255, 84, 62));
        }), Cast.Quorl.Light, 985, 560, 0.5f),
        new(Of("light-of-the-museum", Silver, Museum), Silver, 1280, 540, 0.58f),
        new(Of("light-of-miss-quill", Walnut, p =>
        {
            InMist(p, Walnut, q =>
            {
                q.PutAt(Puppets.MissQuill.Standing, 130, Foot, Centimetre, Footing.Free);
                q.Fill(new SKRect(176, 214, 292, 224), Flat);
                q.Fill(new SKRect(270, 220, 280, Foot), Flat);
                q.Line(236, 214, 236, 170, Flat, 5);
            });
            using var shade = Paths.Parse("M206 172C210 148 262 148 266 172Z");
            p.Fill(shade, Walnut.Lit(0.2f));
            Lamp(p, 236, 182, 54, Walnut);
        }), Walnut, 1400, 596, 0.56f),
        new(Of("light-of-the-piano", Neon, Piano), Neon, 1540, 646, 0.68f),
        new(Of("light-of-ilo", Cast.Ilo.Light, p =>
        {
            InMist(p, Cast.Ilo.Light, q =>
            {
                q.PutAt(Puppets.Ilo.Standing, 170, Foot, Centimetre, Footing.Free);
                using var ground = q.Inside(new SKRect(0, 0, Wide, Foot + 4));
                q.Firs(40, 124, Foot + 48, 230, Needles, q.Dice(new SKRect(0, 0, 9, 1)));
                q.Firs(222, 300, Foot + 58, 270, Needles, q.Dice(new SKRect(0, 0, 9, 2)));
            });
            var dice = p.Dice(new SKRect(0, 0, 9, 3));
            for (var i = 0; i < 26; i++)
                Lamp(p, dice.Between(20, 320), dice.Between(90, 290), dice.Between(7, 17), new(206, 255, 110));
        }), Cast.Ilo.Light, 1712, 716, 0.8f),
        new(Of("light-of-the-zoo", Pink, p =>
        {
            InMist(p, Pink, q =>
            {
                q.PutAt(Giraffe.Standing, 150, Foot, 0.62f, Footing.Free);
                q.PutAt(Critter.Otter.Sitting, 252, Foot, 1.6f, Footing.Free);
            });
            for (var i = 0; i < 9; i++)
                Lamp(p, 30 + i * 35, 232 + MathF.Abs(i - 4) * -5, 17, Pink);
        }), Pink, 1800, 540, 0.5f),
        new(Of("light-of-the-silence", Slate, p =>
        {
            InMist(p, Slate, q => q.PutAt(Machines.Silence, 166, Foot - 6, 1.9f, Footing.Free));
            Lamp(p, 262, 164, 42, new(196, 220, 255));
        }), Slate, 1480, 790, 0.76f),
        new(Of("light-on-the-road", Cast.Tavrin.Light, p =>
        {
            InMist(p, Cast.Tavrin.Light, q => q.PutAt(LastTruck.GoesHome, 166, Foot, 0.54f, Footing.Free));
            Lamp(p, 40, 238, 50, new(255, 214, 92));
            Lamp(p, 62, 242, 40, new(255, 214, 92));
        }), Cast.Tavrin.Light, 560, 496, 0.5f),
        new(Of("light-of-oriska", Cast.Oriska.Light, p =>
        {
            InMist(p, Cast.Oriska.Light, q => q.PutAt(Puppets.Oriska.Standing, 170, Foot, Centimetre, Footing.Free));
            Lamp(p, 224, 190, 46, Cast.Oriska.Light);
        }), Cast.Oriska.Light, 1220, 772, 0.66f),
    ];

    /// <summary>Puts an outline onto its light.</summary>
    /// <returns>Its upper left corner while it is as large as it was painted.</returns>
    public static (int X, int Y) Corner(int x, int y, float size) => (x - Wide / 2, (int)(y - (Foot - High / 2f - 34) * size - High / 2f));

    public static IReadOnlyList<Painting> Outlines { get; } = [.. All.Select(light => light.Who)];

    /// <summary>Its light on the mist, white: it takes on any colour.</summary>
    public static Painting OnMist { get; } = Cutout.Of("light-on-the-mist", 400, 260, p =>
    {
        using var place = p.In(SKMatrix.CreateScale(1, 0.65f));
        using var paint = new SKPaint { Shader = SKShader.CreateRadialGradient(new SKPoint(200, 200), 200, [SKColors.White, SKColors.White.Fade(0.74f), SKColors.White.Fade(0.26f), SKColors.White.Fade(0)], [0, 0.24f, 0.6f, 1], SKShaderTileMode.Clamp) };
        p.Canvas.DrawRect(0, 0, 400, 400, paint);
    }, brightness: 1);

    private static Painting Of(string name, SKColor light, Action<Painter> draw) => Cutout.Of(name, Wide, High, p =>
    {
        // Each stands on a hilltop that looks out of the mist.
        using var all = new SKPaint();
        p.Canvas.SaveLayer(all);
        p.Glow(170, 210, 150, light, 0.5f);
        using (var hill = Paths.Parse("M2 400C10 330 50 293 120 293L220 293C290 293 330 330 338 400Z"))
        {
            p.SoftFill(hill, Meadow.Mix(light, 0.16f), 3);
            using var crest = Paths.Parse("M30 312C56 298 90 294 120 294L220 294C250 294 284 298 310 312");
            p.SoftLine(crest, light.Fade(0.5f), 4, 2);
        }
        draw(p);
        using var thick = new SKPaint { BlendMode = SKBlendMode.DstIn, Shader = SKShader.CreateLinearGradient(new SKPoint(0, Foot + 44), new SKPoint(0, High - 4), [SKColors.White, SKColors.White.Fade(0)], SKShaderTileMode.Clamp) };
        p.Canvas.DrawRect(0, 0, Wide, High, thick);
        p.Canvas.Restore();
    }, brightness: 1);

    /// <summary>What stands beside a lamp in the mist: as it is, with a breath of its light.</summary>
    private static void InMist(Painter p, SKColor light, Action<Painter> draw)
    {
        const float own = 0.8f;
        var air = light.Mix(Night, 0.5f);
        using var filter = SKColorFilter.CreateColorMatrix([own, 0, 0, 0, air.Red / 1600f, 0, own, 0, 0, air.Green / 1600f, 0, 0, own, 0, air.Blue / 1600f, 0, 0, 0, 1, 0]);
        using var soft = SKImageFilter.CreateBlur(0.3f, 0.3f);
        using var paint = new SKPaint { ColorFilter = filter, ImageFilter = soft };
        p.Canvas.SaveLayer(paint);
        draw(p);
        p.Canvas.Restore();
    }

    private static void Lamp(Painter p, float x, float y, float size, SKColor light)
    {
        using var halo = new SKPaint { Shader = SKShader.CreateRadialGradient(new SKPoint(x, y), size, [SKColors.White, light.Lit(0.3f), light.Fade(0.4f), light.Fade(0)], [0, 0.2f, 0.42f, 1], SKShaderTileMode.Clamp) };
        p.Canvas.DrawCircle(x, y, size, halo);
    }

    /// <summary>A gable with one window in it, and somebody at home.</summary>
    private static void Window(Painter p, SKColor light, Sculpture who, Sculpture onSill)
    {
        var pane = new SKRect(74, 104, 266, 258);
        InMist(p, light, q =>
        {
            using var house = Paths.Parse("M40 300L40 92L20 96L170 4L320 96L300 92L300 300Z");
            q.Fill(house, Flat);
            q.Fill(new SKRect(226, 8, 254, 70), Flat);
        });
        p.Blend(pane, light.Lit(0.75f), light.Lit(0.35f), light);
        using (p.Inside(pane))
        {
            InMist(p, light, q =>
            {
                q.PutAt(who, 128, 424, 1.9f, Footing.Free);
                q.PutAt(onSill, 222, 258, 46 / onSill.Bounds.Height, Footing.Free);
            });
        }
        var bar = light.Mix(Night, 0.8f);
        p.Line(pane.MidX, pane.Top, pane.MidX, pane.Bottom, bar, 4);
        p.Line(pane.Left, pane.Top + 50, pane.Right, pane.Top + 50, bar, 4);
        using var garden = Paths.Parse("M2 400C14 300 70 280 120 284C160 274 220 288 250 280C290 278 330 306 338 400Z");
        p.SoftFill(garden, Meadow.Mix(light, 0.16f), 3);
    }

    private static void Museum(Painter p)
    {
        InMist(p, Silver, q =>
        {
            using var dome = Paths.Parse("M60 180C64 96 116 62 170 58C224 62 276 96 280 180Z");
            q.Fill(dome, Flat);
            q.Fill(new SKRect(166, 26, 174, 64), Flat);
            q.Fill(new SKRect(44, 178, 296, 196), Flat);
            for (var i = 0; i < 6; i++)
                q.Fill(Paths.Rect(54 + i * 44, 196, 16, 104), Flat);
            q.PutAt(Puppets.Watchman.Standing, 150, Foot, 0.62f, Footing.Free);
        });
        using var dial = Paths.Circle(170, 128, 30);
        p.Fill(dial, Silver.Lit(0.5f));
        p.Line(170, 128, 170, 106, new(40, 40, 84), 4);
        p.Line(170, 128, 170, 112, new(40, 40, 84), 6);
        Lamp(p, 170, 128, 70, Silver.Fade(0.6f));
    }

    /// <summary>It was borrowed, and stands on its trolley, ready to go home.</summary>
    private static void Piano(Painter p)
    {
        InMist(p, Neon, q =>
        {
            q.PutAt(Puppets.RemovalMan.Standing, 62, Foot, Centimetre, Footing.Free);
            q.PutAt(GrandPiano.Open, 212, Foot - 20, 1.1f, Footing.Free);
            q.Fill(new SKRect(122, Foot - 22, 306, Foot - 14), Flat);
            foreach (var x in new[] { 146f, 282 })
                q.Fill(Paths.Circle(x, Foot - 8, 10), Flat);
        });
        Lamp(p, 176, 184, 54, Neon);
    }
}

/// <summary>Somebody on Quay 9 will miss it. 150 wide, seen from its long side.</summary>
internal static class GrandPiano
{
    private static readonly Material Black = Makings.Glaze(new(52, 44, 62)), Ivory = Makings.Glaze(new(226, 220, 204));

    public static Sculpture Open { get; } = new(c =>
    {
        using (c.At(0, -62, 0, 0, 90))
            c.Cut(Black, "M-72 -40L-72 46L70 46C76 10 60 6 40 2C16 -4 20 -40 -20 -42Z", 24, 2);
        c.Block(Ivory, new(-78, -66, 2), new(12, 3, 76), 0.6f);
        c.Block(Black, new(-80, -60, 2), new(18, 6, 84), 1.6f);
        foreach (var (x, z) in new[] { (-62f, -30f), (-62, 34), (52, 30) })
            using (c.At(x, 0, z))
                c.Turned(Black, "M0 0L3 0L4 -14L7 -52L0 -52Z", 0.6f);
        using (c.At(0, -76, -40, 0, 52))
            c.Cut(Black.Lit(0.06f), "M-72 -82L-72 0L70 0C76 -34 60 -40 40 -46C16 -50 10 -82 -20 -84Z", 3, 1);
        c.Rod(Ivory, 1, 1, 0, new(30, -74, 30), new(30, -116, -6));
    });
}
