using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>
/// The porter behind frosted glass, the same for room and close-up. The glass has a hole to speak through, at the origin; asleep
/// he leans on the pane, and his nose fills it.
/// </summary>
internal static class Porter
{
    private const float Hole = 94, Centimetre = 10.5f, Farther = 0.84f * Centimetre, Aside = 225;

    private static readonly Material Coat = new(new(52, 108, 88), Grain.Cloth),
        Blanket = new(new(52, 108, 88), Grain.Cloth, 1.4f);

    private static readonly Puppet He = Puppets.Watchman with
    {
        Clothes = (c, j) =>
        c.Garment(Coat, 0.6f, 0, (j.Back(54), 7, 7), (j.Back(44), 19, 12), (j.Back(24), 24, 17), (j.Hips, 25, 19)),
        Sleeves = Coat, Hair = new(new(214, 208, 196), Grain.Wood, 1, 0.8f), Age = 1.3f, Over = null,
    };

    private static readonly Pose Sleeps =
        Pose.Standing with { Tilt = 5, Nod = -4, Face = Expression.Of(Feeling.Calm) with { Lids = 1, Wide = 0.8f } };

    public static readonly Sculpture Leaning = He.In(Sleeps, (c, j) =>
    {
        using (c.OnHead(j))
        {
            var red = He.Skin.Of(He.Skin.Color.Mix(new(216, 96, 84), 0.3f));
            c.Ball(red, new(0, 4.4f, 14.4f), new Vector3(3.5f, 3.3f, 4.4f));
            foreach (var side in new[] { -1, 1 })
                c.Ball(red, new(side * 2.8f, 5.8f, 13.8f), new Vector3(1.7f, 1.6f, 2.4f), join: 1);
            c.Ball(He.Hair.Lit(0.1f), new(0, 8.1f, 14.6f), new Vector3(2.4f, 1.2f, 1.5f));
            foreach (var side in new[] { -1, 1 })          // his moustache has no gap: he snores through it
                c.Bend(He.Hair.Lit(0.1f), 1.2f, 0.9f, 0.3f, new(side * 0.7f, 7.2f, 14), new(side * 0.9f, 9.4f, 14.4f), new(side * 1.3f, 11.6f, 13.6f));
        }
        // His shoulders are drawn up, and his collar too.
        c.Garment(Coat, 0.8f, 0, (j.Back(60), 13, 12), (j.Back(55), 22, 14), (j.Back(46), 29, 17), (j.Back(10), 31, 19));
        foreach (var side in new[] { -1, 1 })
            c.Bend(Coat.Lit(0.2f), 2.6f, 2.2f, 0, j.Back(63) + new Vector3(side * 14, 0, 2), j.Back(58) + new Vector3(side * 11, 0, 12),
                j.Back(50) + new Vector3(side * 3, 0, 17));
        c.CutBelow(j.Back(10).Y);
    }).Seen(0, 0);

    private static readonly Sculpture Away = He.In(Sleeps, (c, j) =>
        {
            // His coat lies over his shoulders: ear and cheek say that somebody sleeps here.
            c.Garment(Blanket, 2.4f, 0, (j.Neck + new Vector3(0, -11, 0.5f), 14, 13), (j.Neck + new Vector3(0, -2, 0), 17, 15), (j.Back(46), 25, 18), (j.Back(10), 31, 22));
            c.Garment(Blanket.Lit(0.3f), 1, 0, (j.Neck + new Vector3(0, -12, 0.5f), 14.4f, 13.4f), (j.Neck + new Vector3(0, -8, 0), 15.6f, 14.4f));
            c.CutBelow(j.Back(10).Y);
        }).Seen(84, 0);

    /// <summary>Where his nose is.</summary>
    private static readonly SKPoint Nose = new(0, -155.4f);

    /// <summary>A lamp, a desk, and the hole in the glass.</summary>
    public static void Booth(Painter p)
    {
        p.Later(q => q.Glow(-222, -60, 260, new(255, 240, 150), 0.3f));
        Frosted(p, 7, () =>
        {
            p.PutAt(ClinicFittings.DeskLamp, -330, 190, 9, Footing.Free);
            p.Form(new SKRect(-800, 186, 800, 420), Material.Walnut, 8);
        });
        using var hole = Paths.Circle(0, 0, Hole);
        p.Fill(hole, new(255, 232, 150));
        p.Hollow(hole, 20, 0.8f);
    }

    /// <summary>The cut edge of the glass round the hole, thick and green. It lies over all that is behind the glass.</summary>
    public static void Ring(Painter p)
    {
        using (var ground = Paths.Circle(0, 0, Hole + 26))
            p.SoftLine(ground, new SKColor(236, 250, 240).Fade(0.14f), 34, 3);
        using (var outside = Paths.Circle(0, 0, Hole + 46))
            p.Line(outside, new SKColor(250, 255, 246).Fade(0.3f), 3);
        using (var edge = Paths.Circle(0, 0, Hole))
            p.Line(edge, new SKColor(74, 128, 112), 14);
        using var light = Paths.Circle(2, 3, Hole + 1);
        p.Line(light, new SKColor(240, 255, 248).Fade(0.8f), 3);
    }

    /// <summary>He sleeps on towards the wall, a blanket over his shoulders, and has shut the hole: nobody reaches him there again.</summary>
    public static void Turned(Painter p)
    {
        Frosted(p, 1.4f, () => p.PutAt(Away, Aside, -Nose.Y * Farther, Farther, Footing.Free));
        using var lid = Paths.Circle(0, 0, Hole);
        p.Form(lid, ClinicLight.Bottle.Lit(0.2f), 6);
        using var moon = Paths.Parse("M14 -50A52 52 0 1 0 50 28A44 44 0 0 1 14 -50Z");
        p.Fill(moon, new(250, 226, 150));
    }

    /// <summary>Cap, whiskers, and a nose that sticks out of the hole.</summary>
    public static void Asleep(Painter p)
    {
        void Put() => p.PutAt(Leaning, -Nose.X * Centimetre, -Nose.Y * Centimetre, Centimetre, Footing.Free);
        Frosted(p, 1.1f, Put);
        using var hole = Paths.Circle(0, 0, Hole);
        using (p.Inside(hole))
        {
            p.Fill(hole, new(150, 120, 84));
            Put();
            p.Hollow(hole, 15, 0.6f);
        }
    }

    /// <summary>As such glass shows what is near it; what is farther off is only a shade.</summary>
    private static void Frosted(Painter p, float blur, Action draw)
    {
        using var soft = SKImageFilter.CreateBlur(blur, blur);
        using var glass = new SKPaint
        {
            ImageFilter = soft,
            ColorFilter = SKColorFilter.CreateColorMatrix([0.84f, 0, 0, 0, 0.08f, 0, 0.84f, 0, 0, 0.09f, 0, 0, 0.82f, 0, 0.07f,
                0, 0, 0, 0.97f, 0]),
        };
        p.Canvas.SaveLayer(glass);
        draw();
        p.Canvas.Restore();
    }
}
