using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>What stands in a doctor's rooms.</summary>
public static class Surgeries
{
    private static readonly Material Chrome = Material.Steel.Lit(0.3f) with { Gloss = 0.9f };

    /// <summary>A trolley on wheels. Things stand on its top, at 0, and on its lower board, at 118.</summary>
    public static Figure Trolley(Material enamel) => new(new SKRect(-160, -8, 160, 196), p =>
    {
        foreach (var x in new[] { -146f, 136 })
        {
            p.Form(new SKRect(x, 0, x + 10, 176), Chrome, 3, upright: true);
            using var wheel = Paths.Circle(x + 5, 184, 12);
            p.Form(wheel, new Material(new(62, 58, 70), Grain.None, Gloss: 0.2f), 2, 1);
        }
        foreach (var y in new[] { 118f, 0 })
        {
            p.Form(new SKRect(-156, y, 156, y + 18), enamel, 6);
            p.Form(new SKRect(-160, y - 8, 160, y - 2), Chrome, 3);
            foreach (var x in new[] { -156f, 150 })
                p.Form(new SKRect(x, y - 8, x + 6, y + 4), Chrome, 2);
        }
    });

    /// <summary>Three frames of cloth that keep off looks.</summary>
    public static Figure FoldingScreen(Material cloth) => new(new SKRect(-126, -300, 126, 0), p =>
    {
        for (var i = 0; i < 3; i++)
        {
            var (left, lean) = (-122 + i * 82f, i % 2 == 0 ? 12f : -12);
            using var frame = Paths.Polygon(new(left, -292 - lean / 2), new(left + 80, -292 + lean / 2), new(left + 80, -10 - lean / 2), new(left, -10 + lean / 2));
            p.Shadow(frame, 6);
            p.Shape(frame, cloth.Lit(i % 2 == 0 ? 0.04f : -0.1f));
            using (p.Inside(frame))
                for (var x = left + 14; x < left + 76; x += 13)
                    using (var fold = Paths.Parse($"M{x} -290C{x + 3} -190 {x - 3} -100 {x} 0"))
                        p.SoftLine(fold, cloth.Color.Lit(-0.5f).Fade(0.4f), 5, 2.4f);
            p.Line(frame, Chrome.Color.Lit(-0.5f), 9);
            p.Line(frame, Chrome.Color.Lit(0.1f), 6);
        }
        foreach (var x in new[] { -118f, -40, 40, 118 })
            p.Ball(x, -5, 6, Chrome);
    });

    /// <summary>A skeleton on a stand, as students know it; one hand is held out.</summary>
    public static Figure Skeleton(SKColor bone) => new(new SKRect(-90, -420, 110, 0), p =>
    {
        var ivory = new Material(bone, Grain.Plaster, 0.5f, 0.2f);
        void Bone(string line, float width) => p.Strand(line, bone, width);

        Bone("M0 -14L0 -262", 5);
        p.Form("M-46 -12L46 -12L56 0L-56 0Z", Chrome, 3, 4);
        foreach (var side in new[] { -1, 1 })
            using (p.In(SKMatrix.CreateScale(side, 1)))
            {
                Bone("M15 -194L20 -112", 10);
                Bone("M20 -108L19 -26", 8);
                Bone("M18 -22L32 -16", 8);
                p.Ball(20, -110, 7, ivory);
            }
        Bone("M0 -318L0 -204", 9);
        for (var y = -310; y < -206; y += 9)
            p.Line(-5, y, 5, y, Tone.Shade.Fade(0.5f), 2);
        for (var i = 0; i < 6; i++)
            foreach (var side in new[] { -1, 1 })
                using (var rib = Paths.Parse($"M0 {-302 + i * 12}C{20 + i * 3} {-312 + i * 12} {36 + i} {-294 + i * 12} {30 - i * 2} {-276 + i * 11}C22 {-266 + i * 11} 12 {-270 + i * 11} 6 {-272 + i * 11}", scaleX: side, scaleY: 1))
                {
                    p.Line(rib, bone.Lit(-0.7f), 6);
                    p.Line(rib, bone, 4);
                }
        p.Form("M-34 -212C-20 -222 20 -222 34 -212C38 -196 22 -184 14 -190C6 -196 -6 -196 -14 -190C-22 -184 -38 -196 -34 -212Z", ivory, 2.4f, 2);
        Bone("M-32 -308L32 -308", 7);
        Bone("M-34 -306L-44 -250", 8);
        Bone("M-44 -246L-40 -190", 7);
        Bone("M34 -306L52 -252", 8);
        Bone("M52 -250L88 -266", 7);
        Hand(p, -39, -184, 96, bone);
        Hand(p, 90, -266, -14, bone);
        Skull(p, ivory);
    });

    private static void Hand(Painter p, float x, float y, float turn, SKColor bone)
    {
        using var place = p.At(x, y, turn);
        foreach (var finger in new[] { -32f, -14, 2, 18 })
            using (p.At(0, 0, finger))
                p.Strand("M0 0L20 0", bone, 3.6f);
    }

    private static void Skull(Painter p, Material ivory)
    {
        p.Strand("M0 -336L0 -318", ivory.Color, 8);
        p.Form("M-30 -384C-32 -410 -18 -420 0 -420C18 -420 32 -410 30 -384C30 -372 24 -366 20 -362L18 -342C14 -332 -14 -332 -18 -342L-20 -362C-24 -366 -30 -372 -30 -384Z", ivory, 3, 2);
        foreach (var x in new[] { -12f, 12 })
            using (var eye = Paths.Oval(SKRect.Create(x - 8, -390, 16, 17)))
                p.Fill(eye, Tone.Shade.Lit(0.1f));
        p.Fill(Paths.Polygon(new(0, -372), new(5, -362), new(-5, -362)), Tone.Shade.Lit(0.1f));
        for (var x = -12; x <= 12; x += 4)
            p.Line(x, -352, x, -342, Tone.Shade.Fade(0.7f), 1.6f);
        p.Line(-15, -347, 15, -347, Tone.Shade.Fade(0.6f), 1.6f);
    }

    /// <summary>A wide summer hat of straw with a ribbon, from the front; 0 is its brim.</summary>
    public static Figure SunHat(SKColor ribbon) => new(new SKRect(-92, -56, 92, 14), p =>
    {
        var straw = new Material(new(232, 202, 140), Grain.Cloth, 0.6f, 0.8f);
        p.Form("M-92 -2C-60 -16 60 -16 92 -2C80 16 -80 16 -92 -2Z", straw, 2.4f, 3);
        p.Form("M-44 -10C-46 -40 -30 -56 0 -56C30 -56 46 -40 44 -10C20 -4 -20 -4 -44 -10Z", straw.Lit(0.08f), 2.4f, 1);
        p.Form("M-45 -24C-20 -16 20 -16 45 -24L44 -8C20 -2 -20 -2 -44 -8Z", new Material(ribbon, Grain.Cloth, 0.5f), 1.6f);
    });
}
