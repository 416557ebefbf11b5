using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>The Director: a grouper as old as the hotel. He looks at people as if they had no appointment.</summary>
internal static class Groupers
{
    private const string Body = "M24 190C36 140 92 92 176 74C272 54 388 66 474 122C502 140 522 150 542 156"
        + "C520 186 520 204 544 226C500 262 420 300 316 306C214 312 128 296 84 264C52 256 30 238 24 222"
        + "C16 212 16 200 24 190Z";

    public static Figure Director { get; } = new(new SKRect(0, 0, 620, 350), p => Draw(p));

    private static void Draw(Painter p)
    {
        var skin = new Material(new(204, 160, 112), Grain.Leather, 1.4f, 0.7f);
        var fin = skin.Lit(-0.24f);
        p.Form("M176 82C190 40 214 24 226 20C234 30 240 40 250 44C262 26 276 16 288 14C294 26 300 38 312 42"
            + "C324 26 338 20 350 20C356 32 362 44 374 50C386 38 400 36 412 40C424 66 446 92 478 126C400 90 280 74 176 82Z",
            fin, 3);
        p.Form("M528 152C556 120 586 104 606 108C618 150 618 236 604 276C582 276 552 256 528 228C520 200 520 176 528 152Z",
            fin, 3);
        for (var i = 0; i < 7; i++)
            p.Line(536, 164 + i * 9, 600, 124 + i * 23, skin.Color.Lit(-0.55f).Fade(0.7f), 3);
        p.Form("M330 296C352 318 396 344 430 340C440 318 432 290 414 272Z", fin, 3);
        p.Form("M170 296C176 322 196 346 222 348C232 330 226 308 214 294Z", fin, 3);

        using (var body = Paths.Parse(Body))
        {
            p.Form(body, skin, 4, 5);
            using (p.Inside(body))
            {
                p.Blend(body, new SKPoint(0, 70), new SKPoint(0, 310), new SKColor(84, 62, 60, 120), new SKColor(120, 92, 70, 30),
                    new SKColor(240, 214, 168, 150));
                var dice = p.Dice(body.Bounds);
                for (var i = 0; i < 64; i++)
                {
                    var (x, y) = (dice.Between(170, 530), dice.Between(84, 280));
                    using var spot = Paths.Oval(Paths.Rect(x, y, dice.Between(8, 26), dice.Between(7, 18)));
                    p.SoftFill(spot,
                        i % 3 == 0 ? new SKColor(72, 46, 42).Fade(0.5f) : new SKColor(238, 204, 148).Fade(0.42f), 2.4f);
                }
                using var gill = Paths.Parse("M196 118C226 160 226 224 196 272");
                p.Line(gill, new SKColor(58, 36, 36).Fade(0.75f), 7);
                p.SoftLine(Paths.Parse("M206 118C236 160 236 224 206 272"), new SKColor(255, 226, 176).Fade(0.5f), 6, 3);
            }
        }
        Face(p, skin);
        using var hand = Paths.Parse("M232 196C270 172 330 176 350 206C346 240 300 262 254 250C238 236 228 214 232 196Z");
        p.Form(hand, skin.Lit(0.05f), 3, 6);
        for (var i = 0; i < 6; i++)
            p.Line(240, 208 + i * 5, 338, 192 + i * 10, skin.Color.Lit(-0.5f).Fade(0.6f), 2.6f);
    }

    /// <summary>A heavy lid, and a lower jaw that says no.</summary>
    private static void Face(Painter p, Material skin)
    {
        p.Form("M14 214C44 208 86 214 122 232C118 262 92 278 66 270C34 260 10 240 14 214Z", skin.Lit(0.18f), 4, 3);
        using (var mouth = Paths.Parse("M16 210C50 200 92 210 130 240"))
        {
            p.Line(mouth, new SKColor(44, 26, 32), 9);
            p.SoftLine(Paths.Parse("M18 202C52 192 94 202 130 230"), new SKColor(255, 226, 180).Fade(0.5f), 6, 3);
        }
        p.Ball(130, 142, 27, skin.Lit(-0.3f));
        p.Ball(130, 144, 20, new Material(new(246, 214, 120), Grain.None, Gloss: 0.4f));
        p.Ball(125, 147, 10, new Material(new(24, 16, 26), Grain.None));
        p.Ball(121, 143, 3.4f, new Material(SKColors.White, Grain.None));
        p.Form("M100 138C108 112 150 110 160 138C142 130 118 130 100 138Z", skin.Lit(0.08f), 3, 3);
        foreach (var (x, y) in new[] { (62f, 176f), (76, 168), (90, 182) })
            p.Ball(x, y, 3, skin.Lit(-0.5f));
    }
}
