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
        Cap = "M134 92L136 61L129 56L131 49C142 45 158 45 169 49L171 56L164 61L166 84L188 90L186 95C168 91 150 91 134 92Z", WideHat = "M206 116C220 106 232 108 234 104C236 88 266 88 268 104C272 108 284 106 296 116C270 124 230 124 206 116Z",
        Boot = "M-5 -32L6 -32L6 -10C14 -8 16 -4 15 0L-6 0Z";

    private const string Short = "M52 92C50 66 60 60 100 60C98 84 92 92 90 104C88 120 76 140 68 144C56 130 50 112 52 92Z",
        Long = "M50 92C48 60 64 50 108 56C104 80 98 92 94 110C92 140 84 186 62 196C44 190 36 150 50 92Z";

    private const float Width = 100, Height = 320;

    private static readonly SKColor Tea = new(46, 27, 18), Paper = new(238, 208, 156);

    /// <param name="number">From the left, from 0.</param>
    /// <param name="light">0 is as dark as it was found, 1 as it once was.</param>
    /// <param name="hasFaces">They are the last to come out: weak light leaves them in the shade of their hats.</param>
    public static Figure Strip(int number, float light = 0, bool hasFaces = true) => new(new SKRect(0, 0, Width, Height), p =>
    {
        var strip = new SKRect(0, 0, Width, Height);
        p.Form(strip, new Material(Tone(0.9f, light), Grain.Paper, 1, 0.5f, 0.15f), 2);
        using (p.Inside(strip.Shrink(3)))
        using (p.At(-number * Width, 0))
            Picture(p, light, hasFaces);
        p.Raise(strip, 1.5f, 2, 0.6f);
    });

    /// <summary>A tone of the print, from black to white.</summary>
    private static SKColor Tone(float white, float light) => Tea.Mix(Paper, white * (0.2f + 0.8f * light));

    private static void Picture(Painter p, float light, bool hasFaces)
    {
        SKColor Of(float white) => Tone(white, light);
        p.Blend(new SKRect(0, 0, Strips * Width, 240), Of(0.62f), Of(0.9f));
        using (var mountain = Paths.Parse("M-10 150L40 112L78 124L136 70L176 96L226 30L262 62L296 48L352 108L398 92L450 132L510 104L510 250L-10 250Z"))
            p.Blend(mountain, new SKPoint(0, 30), new SKPoint(0, 240), Of(0.66f), Of(0.4f));
        p.Line(Paths.Parse("M-10 150L40 112L78 124L136 70L176 96L226 30L262 62L296 48L352 108L398 92L450 132L510 104"), Of(1), 4);
        p.Blend(new SKRect(0, 232, Strips * Width, Height), Of(0.94f), Of(0.6f));
        Person(Silhouette.Man, 50, 107, Short);
        using (var hat = Paths.Parse(FeatherHat))
            p.Fill(hat, Of(0.02f));
        p.Fill(Paths.Parse(Feather), Of(0.95f));
        Person(Silhouette.Man, 150, 91, Short);
        using (var cap = Paths.Parse(Cap))
            p.Fill(cap, Of(0));
        Person(Silhouette.Woman, 250, 121, Long);
        using (var hat = Paths.Parse(WideHat))
            p.Fill(hat, Of(0.12f));
        Cart();
        Boots();
        using var rope = Paths.Parse("M-10 176C20 196 36 202 52 200C90 196 120 218 150 200C190 182 216 216 250 204C290 192 306 214 336 204C372 194 400 218 440 206C470 198 486 196 510 208");
        p.Line(rope, Of(0.02f), 10);
        p.Line(rope, Of(1).Mix(new SKColor(206, 140, 74), 0.4f), 6);
        foreach (var (x, y) in new[] { (34f, 200f), (67, 200), (132, 206), (168, 195), (236, 207), (265, 201) })
        {
            using var fist = Paths.Oval(Paths.Rect(x - 6, y - 7, 12, 14));
            p.Fill(fist, Of(0.66f));
            foreach (var finger in new[] { -3f, 0, 3 })
                p.Line(x - 5, y + finger, x + 2, y + finger, Of(0.3f), 1);
        }

        // Looks to the right, like everybody in this story.
        void Person(string face, float x, float brow, string hairstyle)
        {
            var size = (289 - brow) / 808;
            using var place = p.At(x - 97 * size, brow - 78 * size, 0, size);
            foreach (var (outline, white) in new[] { ("M34 560L92 560L86 846L118 872L118 886L36 886L42 850ZM100 560L156 560L142 846L174 872L174 886L94 886L98 850Z", 0.04f), ("M64 158C30 168 8 196 6 236C0 330 10 430 0 590C50 610 140 610 188 590C180 430 190 330 186 236C182 196 150 176 116 164Z", 0.12f) })
                using (var part = Paths.Parse(outline))
                {
                    using (p.At(5, -2))
                        p.Fill(part, Of(0.55f));
                    p.Fill(part, Of(white));
                }
            foreach (var line in new[] { "M72 172L104 270L132 176", "M104 270L104 590", "M40 250C44 330 40 400 52 470", "M152 250C150 330 158 400 144 470" })
                p.Line(Paths.Parse(line), Of(0.34f), 5);
            for (var button = 0; button < 4; button++)
                using (var round = Paths.Circle(118, 300 + button * 70, 6))
                    p.Fill(round, Of(0.5f));
            using (var head = Paths.Parse($"M143 78{face}L118 176L62 176C72 166 72 154 68 144C56 130 50 112 52 92C52 56 70 36 100 35C126 34 142 52 143 78Z"))
                p.Fill(head, Of(hasFaces ? 0.74f : 0.1f));
            if (!hasFaces)
                return;
            using (var hair = Paths.Parse(hairstyle))
                p.Fill(hair, Of(0.2f));
            using (var eye = Paths.Circle(130, 92, 4.5f))
                p.Fill(eye, Of(0.05f));
            p.Line(Paths.Parse("M146 129C138 132 130 128 126 122"), Of(0.2f), 3.5f);
        }

        void Cart()
        {
            foreach (var (x, y, width, height) in new[] { (312f, 200f, 84f, 42f), (322, 164, 62, 36), (334, 136, 42, 28) })
            {
                p.Fill(new SKRect(x, y, x + width, y + height), Of(0.2f), 4);
                p.Line(x + 4, y + height * 0.25f, x + width - 4, y + height * 0.25f, Of(0.6f), 3);
            }
            foreach (var (owner, y, size) in new[] { ("T. H.", 237f, 24f), ("M.", 192, 19), ("O.", 161, 18) })
                p.Text(owner, 354, y, size, Of(0.2f + 0.78f * light));     // nobody reads it in the dark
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
            for (var i = 0; i < 9; i++)     // it wants air
                using (var hole = Paths.Circle(425 + i % 3 * 12, 158 + i / 3 * 9, 2.2f))
                    p.Fill(hole, Of(0));
            foreach (var x in new[] { 470f, 484 })
                using (var boot = Paths.Parse(Boot, x, 290))
                    p.Fill(boot, Of(0.04f));
        }
    }
}
