/*
 * Paints a glass pig in layers, so that a filling can be shown between its back and its front.
 * Behind, Stars and Front share the outline from Body, which Stars shrinks by the thickness of the
 * glass. Inside works out from the same two ovals how wide the hollow is at a height, so that
 * Crest can be cut to fit. Painters count y from the top, while Belly, Back and Inside count from
 * the bottom.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Shell;

/// <summary>A pig of rose glass in three layers: its far side, the stars in it, and the side that the player sees.</summary>
internal static class PigPaintings
{
    public const int Width = 620, Height = 540, CrestHeight = 80;

    private const float Glass = 12;

    /// <summary>Where its belly begins and its back ends, from below.</summary>
    public const float Belly = 84, Back = 470;

    /// <summary>
    /// Belly and Back follow from the trunk: 540 - 456 = 84 and 540 - 70 = 470. Whoever moves this
    /// oval has to change them too.
    /// </summary>
    private static readonly SKRect trunk = new(66, 70, 486, 456), head = new(356, 112, 582, 350);
    private static readonly SKColor rose = new(226, 132, 158), glint = new(255, 240, 236);

    public static Painting Behind { get; } = Cutout.Of("pig-behind", Width, Height, p =>
    {
        // The two darker, farther legs are painted first, then the nearer pair 52 to the left. The
        // body comes after them and covers their tops at y 400.
        foreach (var (x, light) in new[] { (216f, -0.5f), (384, -0.5f), (164, -0.15f), (332, -0.15f) })
            Leg(p, x, rose.Lit(light));
        p.Strand("M72 252C40 236 38 196 66 196C92 196 84 232 58 226", rose.Lit(-0.15f), 12);
        using var body = Body();
        p.Shadow(body, 14, 0.6f);
        p.Blend(body, new SKPoint(0, 60), new SKPoint(0, 460), new(96, 46, 84, 200), new(52, 26, 62, 235));
    }, brightness: 1);

    public static Painting Stars { get; } = Cutout.Of("pig-stars", Width, Height, p =>
    {
        using var body = Body(inset: Glass);
        using (p.Inside(body))
        {
            p.Fill(SKRect.Create(Width, Height), new(196, 116, 40));
            // The step is odd, so y changes between even and odd from row to row, 60, 85, 110,
            // which Row needs for its shift.
            for (var y = 60f; y < Height - 40; y += 25)
                Row(p, y, 7);
            p.Hollow(SKRect.Create(60, 40, 500, 440), 60, 200, 0.35f);
        }
    }, brightness: 1);

    /// <summary>Lies on the others, where the heap ends.</summary>
    public static Painting Crest { get; } = Cutout.Of("pig-crest", Width, CrestHeight, p =>
    {
        Row(p, CrestHeight / 2f, 9);
        Row(p, CrestHeight / 2f + 12, 5);
    }, brightness: 1);

    public static Painting Front { get; } = Cutout.Of("pig-front", Width, Height, p =>
    {
        using var body = Body();
        p.Blend(body, new SKPoint(120, 40), new SKPoint(420, 470), rose.Lit(0.3f).WithAlpha(66), rose.WithAlpha(30), rose.Lit(-0.3f).WithAlpha(110));
        using (p.Inside(body))
        {
            // The clip keeps the inner half of each line, so the width of 26 gives a dark rim of
            // about 13.
            using (var edge = Body())
            {
                p.SoftLine(edge, rose.Lit(-0.45f).Fade(0.75f), 26, 10);
                p.SoftLine(edge, glint.Fade(0.6f), 7, 2);
            }
            Shine(p, "M118 196C140 126 206 92 286 90", 20, 0.75f);
            Shine(p, "M106 250C106 244 107 236 109 228", 16, 0.6f);
            Shine(p, "M214 442C280 456 346 448 396 424", 12, 0.3f);
        }
        Face(p);
        var slot = new SKRect(226, 62, 330, 82);
        p.Form(SKRect.Inflate(slot, 12, 8), Material.Brass, 16);
        p.Fill(slot, new(30, 16, 30), 9);
    }, brightness: 1);

    /// <summary>Left and right end of what is in it, so high above its feet.</summary>
    public static (float Left, float Right) Inside(float height)
    {
        // At height 277 the trunk's half width is 198 and the head's about 96, so the hollow runs
        // from 276 - 198 = 78 to 469 + 96 = 565. The head lies within the trunk's heights and
        // reaches out on the right only. Where the trunk has no width, both ends are its middle,
        // 276.
        var (inTrunk, inHead) = (Half(trunk), Half(head));
        return inTrunk > 0 ? (trunk.MidX - inTrunk, Math.Max(trunk.MidX + inTrunk, inHead > 0 ? head.MidX + inHead : 0)) : (trunk.MidX, trunk.MidX);

        float Half(SKRect oval)
        {
            // The offset is 0 at the oval's middle and 1 or -1 at its top and bottom. Beyond them
            // Max keeps a negative number from the root, and the half width is 0.
            var off = (Height - height - oval.MidY) / (oval.Height / 2 - Glass);
            return MathF.Sqrt(Math.Max(0, 1 - off * off)) * (oval.Width / 2 - Glass);
        }
    }

    /// <summary>All of it, half full, for where it is only a picture.</summary>
    public static Painting Whole { get; } = Cutout.Of("pig", Width, Height, p =>
    {
        p.Copy(Behind, 0, 0, 1);
        using (p.Inside(new SKRect(0, 220, Width, Height)))
            p.Copy(Stars, 0, 0, 1);
        // The stars show from y 220 down, and the crest is copied at 180 so that its middle lies
        // on that line. Its ends are measured 10 higher, at y 210, which gives about 87 and 568.
        var (left, right) = Inside(Height - 210);
        using (p.Inside(new SKRect(left, 0, right, Height)))
            p.Copy(Crest, 0, 220 - CrestHeight / 2, 1);
        p.Copy(Front, 0, 0, 1);
    }, brightness: 1);

    private static void Face(Painter p)
    {
        foreach (var (x, turn) in new[] { (420f, -8f), (506, 16) })
            using (p.At(x, 120, turn))
                p.Form("M-34 26C-34 -10 -12 -44 10 -54C26 -34 36 -4 34 24C12 10 -12 12 -34 26Z", new Material(rose, Grain.None, Gloss: 0.5f), 3);
        using (var snout = Paths.Oval(new SKRect(536, 210, 606, 304)))
            p.Form(snout, new Material(rose.Lit(0.08f), Grain.None, Gloss: 0.5f), 4);
        foreach (var y in new[] { 242f, 272 })
            using (var nostril = Paths.Oval(new SKRect(570, y - 9, 584, y + 9)))
                p.Fill(nostril, rose.Lit(-0.6f));
        p.Ball(484, 206, 15, new Material(new(36, 22, 38), Grain.None, Gloss: 0.6f));
        p.Ball(489, 200, 4.5f, new Material(SKColors.White, Grain.None));
        using var smile = Paths.Parse("M500 316C516 330 536 330 550 316");
        p.Line(smile, rose.Lit(-0.55f), 6);
    }

    private static void Leg(Painter p, float x, SKColor colour) =>
        p.Form($"M{x - 34} 400L{x + 38} 400L{x + 32} 498C{x + 30} 508 {x - 26} 508 {x - 28} 498Z", new Material(colour, Grain.None, Gloss: 0.45f), 3, upright: true);

    private static void Row(Painter p, float y, float unevenness)
    {
        var dice = p.Dice(new SKRect(0, y, Width, y + 1));
        // The first star stands at 20 for an even y and at 40 for an odd one, about half the
        // spacing of 38, so neighbouring rows of Stars interlock.
        for (var x = 20f + y % 2 * 20; x < Width; x += 38)
            using (p.At(x + dice.Between(-8, 8), y + dice.Between(-unevenness, unevenness), dice.Between(-40, 40)))
                Star(p, dice.Between(22, 29));
    }

    private static void Star(Painter p, float radius)
    {
        // The outline is written for a radius of 10, hence the scale: a radius of 25 gives 2.5.
        using var star = Paths.Parse("M0 -10L2.9 -4L9.5 -3.1L4.8 1.5L5.9 8.1L0 5L-5.9 8.1L-4.8 1.5L-9.5 -3.1L-2.9 -4Z", 0, 0, radius / 10);
        p.Shadow(star, 4, 0.6f);
        p.Blend(star, new SKPoint(-radius, -radius), new SKPoint(radius, radius), new(255, 243, 196), new(255, 203, 92), new(217, 132, 44));
        p.Line(star, new SKColor(150, 84, 24), 1.6f);
    }

    private static void Shine(Painter p, string line, float width, float strength)
    {
        using var path = Paths.Parse(line);
        p.SoftLine(path, glint.Fade(strength), width, 3);
    }

    /// <summary>Trunk and head in one.</summary>
    private static SKPath Body(float inset = 0)
    {
        // The ovals shrink before they are joined. Both are disposed here, while the united path
        // belongs to the caller, who has to dispose it.
        using var larger = Paths.Oval(SKRect.Inflate(trunk, -inset, -inset));
        using var smaller = Paths.Oval(SKRect.Inflate(head, -inset, -inset));
        return larger.Op(smaller, SKPathOp.Union);
    }
}
