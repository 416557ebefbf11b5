/*
 * Paints one crayon drawing on a tiled wall in two states, in its own 1200 x 760 coordinates.
 * Tangle lays green animals, numbers and a queue down first and buries them under warm scribbles;
 * InRed paints one half again as red light shows it, without the scribbles. Both go through
 * Numbers and Line, so the strokes fall on the same spots in either state. Wax wraps each pass and
 * wears it away along grain and joints. Tangle expects the tiles to be on the canvas already,
 * while InRed paints them itself through a callback.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>What a child has drawn on the tiles, 1200 wide and 760 high: four animals with numbers, the queue, and red over all
/// of it.</summary>
internal static class Crayon
{
    public static readonly SKRect Whole = new(0, 0, 1200, 760);

    /// <summary>
    /// InRedLight is the ink for the same strokes under the lamp. It is drawn after the light has
    /// been multiplied in, so it appears as written here and isn't tinted again.
    /// </summary>
    private static readonly SKColor Green = new(30, 122, 74), InRedLight = new(20, 18, 34);

    /// <summary>Red, and what else red light takes: pink, orange and yellow.</summary>
    private static readonly SKColor Red = new(226, 62, 70);

    private static readonly SKColor[] Pale = [new(255, 206, 74), new(248, 160, 186), new(255, 178, 84), new(255, 220, 110)];

    /// <summary>What a child draws over everything.</summary>
    private static readonly string[] Favourites =
    [
        "M0 40C-56 2 -44 -40 -16 -38C-6 -37 0 -28 0 -20C0 -28 6 -37 16 -38C44 -40 56 2 0 40Z",
        "M0 -24C32 -24 32 24 0 24C-32 24 -32 -24 0 -24ZM0 -34L0 -50M0 34L0 50M34 0L50 0M-34 0L-50 0M24 -24L36 -36M-24 -24L-36 -36M24 24L36 36M-24 24L-36 36",
        "M0 -10C-26 -54 26 -54 0 -10C44 -36 50 14 10 2C38 40 -6 52 0 12C-10 52 -46 30 -10 2C-52 10 -40 -38 0 -10Z",
    ];

    /// <summary>Each within 100 x 100, drawn in a few strokes.</summary>
    private static readonly Dictionary<string, string> Animals = new()
    {
        ["boat"] = "M-44 14L44 12L28 40L-28 42ZM-2 12L0 -48M2 -46C22 -30 32 -12 34 4L4 4M-6 -38C-20 -22 -28 -8 -32 4L-6 4",
        ["snail"] = "M-54 38C-20 42 10 41 30 38C46 34 46 20 44 -4M44 -4L56 -28M44 -4L34 -28M22 37C-10 44 -40 22 -34 -4"
        + "C-28 -34 20 -34 24 -4"
            + "C26 20 -16 26 -18 0C-18 -16 8 -16 8 0C6 8 -4 8 -5 1",
        ["fish"] = "M-42 0C-26 -30 14 -32 32 0C14 32 -26 30 -42 0M32 0L50 -20C46 -6 46 8 50 20L32 0M-24 -7C-20 -11 -15 -6 -20 -3"
            + "M-8 -22C2 -8 2 10 -8 23M10 -20C18 -8 18 9 10 20M-54 -16C-50 -22 -44 -17 -49 -12M-58 -36C-52 -44 -44 -38 -50 -32",
        ["gull"] = "M-44 -22L-28 -28C-26 -42 -8 -44 -4 -30C0 -14 26 -8 50 -4C36 16 -6 24 -20 4C-26 -6 -24 -16 -28 -20L-44 -22"
            + "M-16 -32C-14 -34 -12 -31 -15 -29M2 -8C12 4 28 6 40 0M-2 16L-4 42L-14 44M-4 42L4 44M12 14L12 42L2 44M12 42L20 43",
        ["swallow"] = "M0 -46L9 -26C36 -28 52 -14 60 12C42 2 24 -4 12 0L8 24L22 56L0 34L-22 56L-8 24L-12 0C-24 -4 -42 2 -60 12"
            + "C-52 -14 -36 -28 -9 -26ZM-6 -24L6 26M6 -24L-6 26",
        ["6"] = "M16 -42C-14 -32 -27 0 -23 20C-16 46 23 43 22 16C20 -7 -13 -7 -21 14", ["1"] = "M-15 -20L6 -42L5 42",
        ["8"] = "M0 -2C-26 -10 -22 -42 0 -42C22 -42 26 -10 0 -2C-30 8 -26 42 0 42C26 42 30 8 0 -2",
        ["3"] = "M-19 -34C0 -50 25 -41 20 -20C16 -6 2 -4 -5 -4C13 -4 28 5 23 23C16 46 -9 45 -22 30",
    };

    /// <summary>Numbers stand with the animals.</summary>
    private static readonly (string Animal, string Number)[] Upper =
        [("boat", "6"), ("snail", "1"), ("fish", "8"), ("gull", "3")];

    /// <summary>They follow the swallow.</summary>
    public static readonly string[] Queue = ["swallow", "gull", "boat", "snail", "fish"];

    /// <summary>By day: nobody can read the green lines.</summary>
    public static void Tangle(Painter p)
    {
        // Green gets a wax pass of its own, under the scribbles. Both passes use the same noise
        // and the same joints, so the worn spots coincide and bare tile shows through the two
        // together.
        Wax(p, () =>
        {
            Numbers(p, Green);
            Line(p, Green);
        });
        Wax(p, () =>
        {
            var dice = p.Dice(Whole, 3);
            // Six columns and four rows make 24 places, and 60 scribbles go round them two and a
            // half times: the upper two rows get three layers, the lower two get two. For example,
            // i = 50 gives column 2 and row 0, so about (506, 124) before the dice move it.
            for (var i = 0; i < 60; i++)          // to and fro, as one does when somebody mustn't see it
            {
                var (reach, high) = (dice.Between(104, 146), dice.Between(70, 108));
                using var place = p.At(132 + i % 6 * 187 + dice.Between(-16, 16),
                    124 + i % 24 / 6 * 174 + dice.Between(-20, 20), dice.Between(-46, 40));
                using var scribble = Paths.Make(b =>
                {
                    b.MoveTo(-reach, 0);
                    // A spiral inwards: 109 steps of 0.3 radians make about five turns, while size
                    // falls from 0.99 to 0.12. Six columns are a multiple of three, so spirals
                    // land in the second and fifth column in each layer. The return leaves only
                    // this lambda, not the loop over i.
                    if (i % 3 == 1)         // round and round
                    {
                        for (var turn = 1; turn < 110; turn++)
                        {
                            var (sin, cos) = MathF.SinCos(turn * 0.3f);
                            var size = 1 - turn / 124f;
                            b.LineTo(-cos * reach * size * 0.9f, sin * high * size * dice.Between(0.98f, 1.02f));
                        }
                        return;
                    }
                    for (var stroke = 1; stroke < 15; stroke++)
                    {
                        // Fourteen strokes run from left to right: x goes from about -0.86 to 1
                        // times reach, and is near 0 at stroke 7. Odd strokes end below the middle
                        // and even ones above it, which makes the zigzag.
                        var (x, y) = (reach * (stroke / 7f - 1) + dice.Between(-9, 9),
                            (stroke % 2 == 0 ? -1 : 1) * high * dice.Between(0.6f, 1.15f));
                        b.CubicTo(x - 18, -y * 0.4f, x - 24, y * 0.9f, x, y);
                    }
                });
                p.Line(scribble, dice.Pick(Pale), dice.Between(6, 9));
            }
            for (var i = 0; i < 14; i++)
            {
                // Rows of five, five and four, the middle one moved 90 to the right. Adding i / 5
                // to the shape's index starts each row with the first shape again: i = 5 gives 6 %
                // 3 = 0, and i = 10 gives 12 % 3 = 0.
                using var place = p.At(140 + i % 5 * 225 + i / 5 % 2 * 90 + dice.Between(-26, 26), 128 + i / 5 * 252 + dice.Between(-24, 24), dice.Between(-20, 20));
                using var drawn = Paths.Parse(Favourites[(i + i / 5) % 3], 0, 0, dice.Between(1.4f, 2.1f));
                p.Line(drawn, Red, 13);
            }
            using var cloud = Paths.Make(b =>          // round all of it, as a child draws a cloud
            {
                // The arcs are relative, so the ring closes only because opposite sides cancel
                // out: seven arcs of 166 go right and seven go back, four of 160 go down and four
                // go up. The small offsets cancel as well, and the pen ends at (20, 60) again.
                // Change a count or a length on both sides at once.
                b.MoveTo(20, 60);
                for (var i = 0; i < 7; i++)
                    b.RQuadTo(83, -110 + i % 2 * 24, 166, i % 2 * 16 - 8);
                for (var i = 0; i < 4; i++)
                    b.RQuadTo(110 - i % 2 * 24, 80, i % 2 * 12 - 6, 160);
                for (var i = 0; i < 7; i++)
                    b.RQuadTo(-83, 110 - i % 2 * 24, -166, 8 - i % 2 * 16);
                for (var i = 0; i < 4; i++)
                    b.RQuadTo(-110 + i % 2 * 24, -80, 6 - i % 2 * 12, -160);
            });
            p.Line(cloud, Pale[2].Lit(-0.06f), 16);
        });
    }

    /// <summary>Red light falls on the tiles, and red crayon is gone in it.</summary>
    /// <param name="tiles">The wall without any drawing.</param>
    public static void InRed(Painter p, bool isUpper, Action tiles)
    {
        var middle = new SKPoint(600, isUpper ? 186 : 594);
        // The layer keeps the mask at the end to what is painted here. Without it, DstIn would
        // also wipe whatever the canvas already holds.
        p.Canvas.SaveLayer();
        tiles();
        // Multiplying leaves red as it is and lowers green to about 69 and blue to about 62
        // percent. It has to come after the tiles and before the ink.
        using (var light = new SKPaint { Color = new(255, 176, 158), BlendMode = SKBlendMode.Multiply })
            p.Canvas.DrawRect(Whole.Shrink(-200), light);
        Wax(p, () =>
        {
            if (isUpper)
                Numbers(p, InRedLight, 17);
            else
                Line(p, InRedLight, 17);
        });
        // A pool with a soft edge.
        using (var pool = new SKPaint { BlendMode = SKBlendMode.DstIn })
        {
            // A unit circle stretched to an ellipse with radii 790 and 300. DstIn keeps the layer
            // whole out to 72 percent of that, 216 above and below the middle, then lets it fade.
            // Clamp keeps everything outside transparent, so the rest of the tiles is removed.
            pool.Shader =
                SKShader.CreateRadialGradient(new(0, 0), 1, [SKColors.White, SKColors.White, SKColors.Transparent], [0, 0.72f, 1],
                SKShaderTileMode.Clamp, SKMatrix.CreateScaleTranslation(790, 300, middle.X, middle.Y));
            p.Canvas.DrawRect(Whole.Shrink(-200), pool);
        }
        p.Canvas.Restore();
    }

    private static void Numbers(Painter p, SKColor ink, float thick = 11)
    {
        for (var i = 0; i < 4; i++)
        {
            var x = 170 + i * 286;
            Draw(p, Upper[i].Animal, x, 136, 1.75f, ink, thick);
            Draw(p, Upper[i].Number, x, 290, 1.15f, ink, thick);
        }
    }

    private static void Line(Painter p, SKColor ink, float thick = 11)
    {
        // The swallow is scaled less because its outline is wider: its wings reach 60 to each
        // side, which gives 96 at 1.6, close to the snail's 98 at 1.75.
        for (var i = 0; i < Queue.Length; i++)
            Draw(p, Queue[i], 130 + i * 236, 560, i == 0 ? 1.6f : 1.75f, ink, thick);
        p.Line(Paths.Parse("M40 668C300 656 700 676 1160 662"), ink, thick);
    }

    /// <summary>
    /// Scales the outline about (x, y) but not the stroke, so thick is the same at any size. The
    /// name must be a key of Animals, digits included, or the lookup throws. No grain is added
    /// here; the callers above run inside Wax.
    /// </summary>
    public static void Draw(Painter p, string animal, float x, float y, float size, SKColor ink, float thick = 11)
    {
        using var strokes = Paths.Parse(Animals[animal], x, y, size);
        p.Line(strokes, ink, thick);
    }

    /// <summary>Wax doesn't reach the bottom of a rough surface.</summary>
    private static void Wax(Painter p, Action draw)
    {
        // A layer of its own, so that DstOut rubs out wax and leaves the tiles beneath alone.
        p.Canvas.SaveLayer();
        draw();
        // The matrix drops the noise's colours and sharpens its alpha to 7a - 4.2: up to 0.6
        // nothing is taken, 0.7 takes 70 percent, and from about 0.74 the wax is gone.
        using var grain = new SKPaint
        {
            BlendMode = SKBlendMode.DstOut, Shader = SKShader.CreatePerlinNoiseFractalNoise(0.33f, 0.4f, 2, 7),
            ColorFilter = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 7, -4.2f]),
        };
        p.Canvas.DrawRect(Whole.Shrink(-100), grain);
        foreach (var x in Enumerable.Range(0, 8))          // nor of the joints
            using (var joint =
                new SKPaint { BlendMode = SKBlendMode.DstOut, Color = SKColors.Black.Fade(0.75f), StrokeWidth = 5 })
                p.Canvas.DrawLine(x * TileWide, -100, x * TileWide, 900, joint);
        foreach (var y in Enumerable.Range(0, 6))
            using (var joint =
                new SKPaint { BlendMode = SKBlendMode.DstOut, Color = SKColors.Black.Fade(0.75f), StrokeWidth = 5 })
                p.Canvas.DrawLine(-100, y * TileHigh, 1300, y * TileHigh, joint);
        p.Canvas.Restore();
    }

    /// <summary>
    /// Six tiles by five fill the 1200 x 760 exactly. Whoever paints the wall must use these sizes
    /// and start on a multiple of them, or the gaps in the wax miss the joints.
    /// </summary>
    public const float TileWide = 200, TileHigh = 152;
}
