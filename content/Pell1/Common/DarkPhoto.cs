using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Common;

/// <summary>
/// A photo in five tall strips, black as tea: three friends on one rope, a cart of trunks, and whoever hides behind it. The rope and the
/// line of a mountain run through all strips. Light brings out what is on them.
/// </summary>
internal static class DarkPhoto
{
    public const int Strips = 5;

    /// <summary>What the four wear, by which they can be told: two hats, a cap, and a boot.</summary>
    public const string FeatherHat = "M20 106C30 98 34 99 35 96C35 78 65 78 66 96C68 99 74 99 81 106Z", Feather = "M60 94C60 70 70 50 88 40C90 60 82 82 64 96Z",
        Cap = "M132 84C130 66 168 64 170 82L184 90L132 92Z", WideHat = "M206 116C220 106 232 108 234 104C236 88 266 88 268 104C272 108 284 106 296 116C270 124 230 124 206 116Z",
        Boot = "M-5 -32L6 -32L6 -10C14 -8 16 -4 15 0L-6 0Z";

    private const float Width = 100, Height = 320;

    private static readonly SKColor Tea = new(46, 27, 18), Paper = new(238, 208, 156);

    /// <param name="number">From the left, from 0.</param>
    /// <param name="light">0 is as dark as it was found, 1 as it once was.</param>
    public static Figure Strip(int number, float light = 0) => new(new SKRect(0, 0, Width, Height), p =>
    {
        var strip = new SKRect(0, 0, Width, Height);
        p.Form(strip, new Material(Tone(0.9f, light), Grain.Paper, 1, 0.5f, 0.15f), 2);
        using (p.Inside(strip.Shrink(3)))
        using (p.At(-number * Width, 0))
            Picture(p, light);
        p.Raise(strip, 1.5f, 2, 0.6f);
    });

    /// <summary>A tone of the print, from black to white.</summary>
    private static SKColor Tone(float white, float light) => Tea.Mix(Paper, white * (0.2f + 0.8f * light));

    private static void Picture(Painter p, float light)
    {
        SKColor Of(float white) => Tone(white, light);
        p.Blend(new SKRect(0, 0, Strips * Width, 240), Of(0.62f), Of(0.9f));
        using (var mountain = Paths.Parse("M-10 150L40 112L78 124L136 70L176 96L226 30L262 62L296 48L352 108L398 92L450 132L510 104L510 250L-10 250Z"))
            p.Blend(mountain, new SKPoint(0, 30), new SKPoint(0, 240), Of(0.66f), Of(0.4f));
        p.Line(Paths.Parse("M-10 150L40 112L78 124L136 70L176 96L226 30L262 62L296 48L352 108L398 92L450 132L510 104"), Of(1), 4);
        p.Blend(new SKRect(0, 232, Strips * Width, Height), Of(0.94f), Of(0.6f));
        Person(50, 1.04f);
        using (var hat = Paths.Parse(FeatherHat))
            p.Fill(hat, Of(0.02f));
        p.Fill(Paths.Parse(Feather), Of(0.95f));
        Person(150, 1.16f);
        using (var cap = Paths.Parse(Cap))
            p.Fill(cap, Of(0));
        Person(250, 0.96f);
        using (var hat = Paths.Parse(WideHat))
            p.Fill(hat, Of(0.12f));
        Cart();
        Boots();
        using var rope = Paths.Parse("M-10 176C20 196 36 202 52 200C90 196 120 218 150 200C190 182 216 216 250 204C290 192 306 214 336 204C372 194 400 218 440 206C470 198 486 196 510 208");
        p.Line(rope, Of(0.02f), 10);
        p.Line(rope, Of(1).Mix(new SKColor(206, 140, 74), 0.4f), 6);

        void Person(float x, float size)
        {
            using var place = p.At(x, 286, 0, size);
            using var body = Paths.Parse("M-9 -160C-12 -186 12 -186 9 -160L8 -152C24 -148 28 -130 28 -96L20 -60L16 0L2 0L0 -52L-4 0L-18 0L-20 -60L-28 -96C-28 -130 -24 -148 -8 -152Z");
            p.Fill(body, Of(0.1f));
            using var face = Paths.Circle(0, -166, 9);
            p.Fill(face, Of(0.7f));
        }

        void Cart()
        {
            foreach (var (x, y, width, height) in new[] { (312f, 200f, 84f, 42f), (322, 164, 62, 36), (334, 136, 42, 28) })
            {
                p.Fill(new SKRect(x, y, x + width, y + height), Of(0.2f), 4);
                p.Line(x + 4, y + height * 0.4f, x + width - 4, y + height * 0.4f, Of(0.6f), 3);
            }
            p.Fill(new SKRect(304, 240, 470, 252), Of(0.06f), 3);
            foreach (var x in new[] { 340f, 440 })
            {
                using var wheel = Paths.Circle(x, 264, 22);
                p.Line(wheel, Of(0.04f), 7);
                for (var i = 0; i < 3; i++)
                    using (p.At(x, 264, i * 60))
                        p.Line(0, -20, 0, 20, Of(0.04f), 3);
            }
        }

        // Only the boots can be seen of whoever stands there: they are small.
        void Boots()
        {
            p.Fill(new SKRect(408, 150, 466, 240), Of(0.26f), 5);
            p.Line(412, 186, 462, 186, Of(0.6f), 3);
            foreach (var x in new[] { 470f, 484 })
                using (var boot = Paths.Parse(Boot, x, 290))
                    p.Fill(boot, Of(0.04f));
        }
    }
}
