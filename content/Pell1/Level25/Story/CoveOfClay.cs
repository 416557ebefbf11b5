/*
 * Builds a night picture of a pier in a cove and hands it out as one background and parts that can
 * be shown or moved apart. Light lays sky, hills and sea behind the stage, Build sets out the
 * clay, and Air adds glows, streaks and clouds. Far things are placed by pixels through Stand; the
 * pier and those who sit on it are placed in centimetres, with y growing downwards. A part is
 * found by its name, so the strings given to View.Part must equal those given as apart or to
 * Apart.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>The night that the game begins with, seen from the end of the pier. Three of them sit there and have nothing to open.</summary>
internal sealed class CoveOfClay() : WideSet(Centimetre, Above, Far)
{
    /// <summary>
    /// The base constructor, Lens and Stand share these three, which keeps things placed by pixels
    /// in step with things placed by centimetres. The painted sky and sea don't follow a change
    /// here.
    /// </summary>
    private const float Centimetre = 1.9f, Above = -3.5f, Far = 1000;

    /// <summary>How far below the middle of the picture the water lies, and the planks over it.</summary>
    private const float Water = 210, Planks = Water - 50;

    /// <summary>The middle of the pier, and where it ends.</summary>
    private const float Pier = -128, End = 96;

    private const float Horizon = 656;

    private static readonly SKPoint Moon = new(1122, 196);
    private static readonly SKColor Silver = new(222, 220, 250), Amber = new(255, 186, 104);

    private static StageLens Lens => new(Centimetre, Above, Far, Water);

    /// <summary>Where the lighthouse stands in the picture, and how large a part of it is there.</summary>
    private static readonly (float X, float Foot, float Size) Tower = (1640, 772, 4.3f);

    /// <summary>What shines up there.</summary>
    public static SKPoint Lamp => new(Tower.X, Tower.Foot - 116 * Tower.Size);

    /// <summary>The window that is dark until somebody has come home.</summary>
    public static SKPoint Window => new(Tower.X, Tower.Foot - 95 * Tower.Size);

    /// <summary>
    /// Static fields are set from top to bottom, and the paintings below call View while they are
    /// set, so it has to stay above them.
    /// </summary>
    private static readonly CoveOfClay View = new();
    public static Painting Ground { get; } = View.Background("cove-of-clay");
    public static Painting LastWindow { get; } = View.Part("last-window-of-clay");
    public static Painting Boat { get; } = View.Part("boat-in-the-cove");
    public static Painting Clouds { get; } = View.Part("clouds-over-the-cove");

    /// <summary>The moon on the waves, twice: they take turns.</summary>
    public static IReadOnlyList<Painting> Glints { get; } = [.. Enumerable.Range(0, 2).Select(i => View.Part($"moon-on-the-waves-{i}"))];

    protected override Finish Finish { get; } = new(new SKColor(30, 26, 90), Contrast: 0.18f, Bloom: 0.6f, Corners: 0.42f);

    /// <summary>
    /// The three layers behind the stage go from far to near: sky, hills, sea. Sky and hills reach
    /// a little below Horizon, and Sea, which fills everything from Horizon down, hides their lower
    /// edges.
    /// </summary>
    protected override void Light(Scenery s)
    {
        s.Ambient = (new(92, 102, 166), new(72, 68, 126));
        s.Lamp(300, -1500, 2200, new(186, 196, 255), 0.4f, reach: 8000, size: 300);
        s.Lamp(846, 800, 110, Amber, 1, reach: 170, size: 40);          // the lantern on the pier
        s.Lamp(Lamp.X, Lamp.Y + 40, 160, new(255, 206, 140), 0.3f, reach: 260, size: 60);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, Horizon + 40), new(12, 16, 52), new(26, 34, 92), new(62, 56, 126), new(140, 88, 140), new(232, 142, 128));
            p.Stars(new SKRect(0, 0, 1920, 620), 320, p.Dice(Whole));
            p.Glow(Moon.X, Moon.Y, 460, new(110, 126, 220), 0.45f);
            p.PutAt(FullMoon, Moon.X, Moon.Y, 7.6f, Footing.Free);
            Lit(p, Whole, 0.9f);
        });
        s.OnBack(p =>
        {
            p.PutAt(Hills, 400, Horizon + 4, 3.4f, Footing.Free);
            p.PutAt(Hills, 1800, Horizon + 4, 2.4f, Footing.Free);
            p.PutAt(Machines.Mountain, 1400, Horizon + 8, 2, Footing.Free);
        });
        s.OnBack(Sea);
    }

    /// <summary>What stands at the water stands in it once more.</summary>
    private static void Sea(Painter p)
    {
        var water = new SKRect(0, Horizon, 1920, 1080);
        p.Blend(water, new(206, 128, 138), new(112, 84, 146), new(50, 54, 118), new(24, 32, 84), new(12, 18, 56));
        // The paint of a layer: all that is drawn until Restore comes down on the water once,
        // blurred and at half strength, so things that overlap don't add up.
        using (var soft = SKImageFilter.CreateBlur(3, 5))
        using (var faint = new SKPaint { ImageFilter = soft, Color = SKColors.White.Fade(0.5f) })
        {
            p.Canvas.SaveLayer(faint);
            // The scale is fixed at the foot and turns the height over: what is 100 pixels above
            // the foot is seen 75 below it. The feet lie 12 to 20 pixels lower than those in
            // Build, so a thing that moves there has to move here too.
            foreach (var (thing, x, foot, size) in new[] { (Machines.Lighthouse, Tower.X, Tower.Foot + 20, Tower.Size), (Machines.Harbour, 1176, 754, 1.95f), (Wood, 60, 806, 5) })
                using (p.In(SKMatrix.CreateScale(1, -0.75f, x, foot)))
                    p.PutAt(thing, x, foot, size, Footing.Free);
            // DstIn keeps the colours of the layer and multiplies their alpha by the gradient:
            // full down to row 800, 1 - 280 / 440 = 0.36 at row 1080. It has to come before
            // Restore, or it would thin out the sea as well.
            using var deep = new SKPaint { BlendMode = SKBlendMode.DstIn, Shader = SKShader.CreateLinearGradient(new SKPoint(0, 800), new SKPoint(0, 1240), [SKColors.White, SKColors.White.Fade(0)], SKShaderTileMode.Clamp) };
            p.Canvas.DrawRect(water, deep);
            p.Canvas.Restore();
        }
        var dice = p.Dice(water);
        for (var i = 0; i < 620; i++)
        {
            // The power pushes waves towards the horizon, where they are small: a draw of 0.25
            // becomes 0.125. At depth 1 the row is 656 + 4 + 420 = 1080, the lower edge of the
            // picture.
            var depth = MathF.Pow(dice.Between(0, 1), 1.5f);
            var (x, y, half, high) = (dice.Between(0, 1920), Horizon + 4 + depth * 420, (10 + depth * 110) * dice.Between(0.4f, 1), 1 + depth * 3.4f);
            using var wave = Paths.Oval(new SKRect(x - half, y - high, x + half, y + high));
            p.SoftFill(wave, (i % 2 == 0 ? new SKColor(150, 146, 220) : new SKColor(12, 16, 56)).Fade(0.22f), 0.8f + depth);
        }
        foreach (var (size, dark) in new[] { (1f, 0.3f), (0.8f, 0.5f) })
            using (var shadow = Paths.Oval(new SKRect(1330 - 156 * size, 938 - 16 * size, 1330 + 156 * size, 952 + 26 * size)))          // of the boat
                p.SoftFill(shadow, new SKColor(10, 12, 44).Fade(dark), 7);
        // The same place as the second post in OnPosts, turned into pixels; the dark box hangs
        // from there as its reflection.
        var post = Lens.Seen(Pier + 98, Water, End + 110);
        using (var twin = Paths.Box(Paths.Rect(post.X - 19, post.Y - 4, 38, 90)))
            p.SoftFill(twin, new SKColor(16, 14, 44).Fade(0.7f), 5);
        Lit(p, water, 0.85f);
    }

    protected override void Build(Set set)
    {
        set.Reach = 26;
        Stand(set, Town, 1176, 742, 1.95f, 4);
        Stand(set, Machines.Lighthouse, Tower.X, Tower.Foot, Tower.Size);
        Stand(set, Machines.LighthouseWindow, Tower.X, Tower.Foot, Tower.Size, apart: "last-window-of-clay");
        Stand(set, Machines.SoupBoatWaiting, 1330, 940, 2.5f, 14, apart: "boat-in-the-cove");
        Stand(set, Wood, 60, 790, 5);
        set.Shape(OnPosts);
        SitsDown(set);
        // Its light is in pixels, at (846, 800) in Light and (830, 826) in Air, and doesn't follow
        // when the lantern moves.
        set.Put(Furniture.StormLantern, Pier + 74, Planks, End + 34, 20, scale: 0.9f);
        set.Put(Finds.Teapot, Pier - 66, Planks, End + 76, 30);
        set.Put(Machines.Gull, Pier + 98, Planks - 40, End + 110, 200, scale: 1.3f);
    }

    /// <summary>Mum, who was asked. The daughter, who asked. And who was late by seven years.</summary>
    private static void SitsDown(Set set)
    {
        // The place of a figure is Planks + 43 = 203, so hips at -52 come to 151, 9 above the
        // planks, which leaves the legs to hang down towards the water at 210.
        var sits = Pose.Sitting with { IsLeaning = false, Lean = 3, Hips = new(0, -52, 0), LeftHand = new(-12, -66, 26), RightHand = new(12, -66, 26), Face = Mouth.ClosedSmile };
        // Turned by about 180 they show their backs, and left and right change over: Father's
        // right hand at 50 ends near 54 - 50 = 4, behind Velmira, who sits at 0.
        foreach (var (who, x, turn, pose) in new[]
        {
            (Puppets.MumHasTime, -52f, 172f, sits with { Look = -62 }),
            (Puppets.Velmira, 0, 180, sits with { Look = -56 }),
            (Puppets.Father, 54, 188, sits with { Look = 58, RightHand = new(50, -91, -13), RightElbow = new(0.1f, 0.3f, -1), RightGrip = 0.3f }),
        })
            set.Put(who.In(pose), Pier + x, Planks + 43, End + 24, turn);
    }

    /// <summary>By its place in the picture, far away and as large as it shall be there.</summary>
    /// <param name="size">Pixels for a centimetre of the thing.</param>
    private static void Stand(Set set, Sculpture thing, float px, float py, float size, float turn = 0, string? apart = null)
    {
        // Far / (Far - z) is how much larger a thing looks at depth z, so the scale divides it out
        // again. With size 4.3, a depth of -500 gives 4.3 * 1500 / 1900 = 3.39, and 0 gives 2.26.
        var (_, z) = Lens.On(px, py);
        Lens.Stand(set, thing, px, py, turn, size * (Far - z) / (Centimetre * Far), apart);
    }

    private static readonly Material Wet = new(new(112, 88, 92), Grain.Wood, 1, 0.7f) { IsMatt = true }, Rope = Makings.Cloth(new(206, 170, 112)), Needles = new(new(38, 66, 78), Grain.Cloth, 1, 1.2f);

    private static void OnPosts(Clay c)
    {
        // A plank every 18, 17.2 long, leaves a gap of 0.8. Remainders do the work of dice and
        // come out the same each time: i * 7 % 5 moves a plank by -1.4 to 1.4, i * 5 % 7 shades it
        // by -0.06 to 0.12.
        for (var (i, z) = (0, End); z < 640; i++, z += 18)
            c.Block(Wet.Lit(i * 5 % 7 * 0.03f - 0.06f), new(Pier + i * 7 % 5 * 0.7f - 1.4f, Planks + 3, z + 9), new(180, 6, 17.2f), 1.4f);
        // A post at 98 with a radius of 9 begins at 89 and so touches the planks, which end at 90.
        // The gull in Build sits on the second one, whose top is at Planks - 38.
        foreach (var (x, z) in new[] { (-98f, End + 6), (98, End + 110), (-98, End + 230) })
        {
            c.Rod(Wet.Lit(-0.1f), 9, 8, 0, new(Pier + x, Water - 4, z), new(Pier + x, Planks - 38, z));
            for (var turn = 0; turn < 3; turn++)
                using (c.At(Pier + x, Planks - 18 - turn * 4.4f, z, 0, 88 + turn * 2))
                    c.Ring(Rope, default, 9.4f, 2.2f);
        }
    }

    /// <summary>It has seen all of it.</summary>
    private static Sculpture FullMoon { get; } = new(c =>
    {
        // 92 is close to 9.6 squared, so the root below gives the surface of the ball over x and
        // y, and a crater's centre lies 0.3 of its size above that: 8.6 + 0.87 = 9.47 for (3, 3,
        // 2.9). With x * x + y * y above 92 it would be NaN.
        Material cheese = new(new(198, 190, 186), Grain.Plaster, 1, 0.8f);
        c.Ball(cheese, default, 9.6f);
        foreach (var (x, y, size) in new[] { (-3.4f, -2f, 2.4f), (-1, -5.4f, 1.5f), (3, 3, 2.9f), (-2.6f, 4.4f, 1.7f), (4.6f, -3.4f, 1.6f), (-6.4f, 2, 1.2f), (6.8f, 1, 1.2f) })
            c.Ball(cheese, new(x, y, MathF.Sqrt(92 - x * x - y * y) + size * 0.3f), size, cut: true);
    });

    private static Sculpture Hills { get; } = new(c =>
    {
        for (var i = 0; i < 9; i++)
            c.Ball(new(new(92, 88, 142), Grain.Cloth, 1, 1.2f), new(i * 38 - 170, 4, i % 2 * -14), new Vector3(42, 16 + i * 7 % 5 * 4, 20), join: i == 0 ? 0 : 8);
        c.Block(Makings.Dark, new(0, 50, 0), new(600, 100, 300), 0.4f, cut: true);
    });

    private static Sculpture Wood { get; } = new(c =>
    {
        for (var i = 0; i < 4; i++)
            c.Ball(Needles.Lit(-0.2f), new(i * 16 - 26, 4, i % 2 * 6), new Vector3(20, 12 - i * 2, 14), join: i == 0 ? 0 : 4);
        for (var i = 0; i < 9; i++)
            using (c.At(i * 7 - 34, i * i * 0.12f - 7, i * 5 % 4 * 4 - 4, scale: 1.9f - i * 0.13f + i % 3 * 0.3f))
                c.Turned(Needles.Lit(i % 3 * 0.06f - 0.1f), "M0 0L6 0L3 -6L4.6 -6L2 -12L3 -12L0 -19Z", 0.5f);
    });

    /// <summary>Everybody in the cove goes by its dial.</summary>
    private static Sculpture Town { get; } = new(c =>
    {
        Material stone = new(new(128, 118, 146), Grain.Stone, 1, 0.8f), wall = new(new(206, 190, 176), Grain.Plaster), slate = new(new(84, 92, 134), Grain.Leather), lit = new(new(255, 214, 120), Grain.None) { Glow = 0.5f };
        // 12 high around 0, so its top is at -6, and the harbour, the clock tower and the lamps
        // all start there.
        c.Block(stone, new(0, 0, 0), new(256, 12, 70), 2);
        using (c.At(0, -6, 0))
            c.Put(Machines.Harbour);
        using (c.At(-8, -6, -22))
        {
            c.Block(wall, new(0, -38, 0), new(19, 76, 19), 1.2f);
            c.Turned(slate, "M0 -75L14 -75L0 -104Z", 0.6f);
            c.Ball(lit, new(0, -64, 9.4f), new Vector3(6.6f, 6.6f, 1.2f));
            c.Rod(Makings.Dark, 0.7f, 0.7f, 0, new(0, -64, 10.8f), new(0, -68.6f, 10.8f));
            c.Rod(Makings.Dark, 0.7f, 0.7f, 0, new(0, -64, 10.8f), new(3.2f, -62.6f, 10.8f));
        }
        for (var i = 0; i < 5; i++)
        {
            c.Rod(Makings.Dark, 0.8f, 0.8f, 0, new(i * 56 - 112, -6, 30), new(i * 56 - 112, -22, 30));
            c.Ball(lit, new(i * 56 - 112, -24, 30), 2.4f);
        }
    });

    protected override void Air(Scenery s)
    {
        s.InAir(p =>
        {
            p.Glow(Lamp.X, Lamp.Y, 280, new(255, 190, 110), 0.4f);
            p.Glow(Lamp.X, Lamp.Y, 80, new(255, 226, 170), 0.6f);
            p.Glow(830, 826, 150, Amber, 0.5f);
            foreach (var (i, x) in new[] { 976f, 1030, 1086, 1140, 1176, 1240, 1296, 1370 }.Index())
                Streak(p, x, 752, 70 + i % 3 * 34, 0.8f, Amber);
            Streak(p, Tower.X, 800, 210, 2.4f, new(255, 206, 140));
        });
        s.Apart("clouds-over-the-cove", p =>
        {
            p.PutAt(Machines.Cloud, 300, 540, 1.7f, Footing.Free);
            p.PutAt(Machines.Cloud, 1400, 330, 1.3f, Footing.Free);
        });
        for (var i = 0; i < 2; i++)
            s.Apart($"moon-on-the-waves-{i}", p => p.Later(q => Streak(q, Moon.X, Horizon + 92, 330, 3, Silver, i)));
    }

    /// <summary>A light in the water, broken into a thousand pieces.</summary>
    private static void Streak(Painter p, float x, float from, float length, float wide, SKColor light, int salt = 0)
    {
        var dice = p.Dice(new SKRect(x, from, x + 1, from + length), salt);
        // Pieces lie 3.4 apart. At the top they are 1.6 high, so water shows between them; further
        // down they grow towards 4.6 and overlap, while they get wider, stray more and fade from
        // at most 0.7 to 0.2.
        for (var y = 0f; y < length; y += 3.4f)
        {
            var depth = y / length;
            var (half, off) = ((5 + depth * 14) * wide * dice.Between(0.3f, 1), dice.Between(-1, 1) * (4 + depth * 16) * wide);
            using var piece = Paths.Oval(new SKRect(x + off - half, from + y, x + off + half, from + y + 1.6f + depth * 3));
            p.SoftFill(piece, light.Fade((0.7f - depth * 0.5f) * dice.Between(0.4f, 1)), 0.8f);
        }
    }
}
