using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level07.CutScenes;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>The air shaft passes behind the door that looks. Its eye sits in the wall, and can turn round.</summary>
internal sealed class BehindTheEye() : CloseUp(ClinicLight.Control)
{
    /// <summary>With each crawl all that stands in the shaft comes nearer by this, and the next seam takes the place of the last.</summary>
    public const float Nearer = 1.7f;

    private static readonly SKPoint Eye = new(1030, 446);

    private static readonly Material Brass = Material.Brass;

    /// <summary>It turns about its middle.</summary>
    public static Vector2 MiddleOf(Painting eye) => new((Eye.X - eye.Place.X) / eye.Width, 1 - (Eye.Y - eye.Place.Y) / eye.Height);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p => Inside(p, () =>
        {
            InTheShaft.Tube(p);
            using (p.At(960, 540, 0, 0.54f))
            using (p.At(-960, -540))
                InTheShaft.End(p);
        }));
        s.Apart("seams-of-the-shaft", p => Inside(p, () =>
        {
            for (var scale = 0.23f; scale < 4; scale *= Nearer)
                InTheShaft.Seam(p, scale);
        }));
        s.Apart("eye-looks-away", p =>
        {
            Arm(p);
            p.Ball(Eye.X, Eye.Y, 150, Brass.Lit(-0.1f));
            p.Cog(Eye.X, Eye.Y, 104, 14, Brass.Lit(0.06f));
            p.Ball(Eye.X, Eye.Y, 58, Material.Copper);
            for (var i = 0; i < 6; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
                p.Screw(Eye.X + cos * 128, Eye.Y + sin * 128, 11, Brass, i * 40);
            }
            p.Form(Paths.Rect(Eye.X - 62, Eye.Y - 15, 124, 30), Brass.Lit(0.2f), 15);      // a key to wind it up
        });
        s.Apart("eye-looks-round", p =>
        {
            Arm(p);
            p.Ball(Eye.X, Eye.Y, 150, new(new(234, 240, 232), Grain.None, Gloss: 0.6f));
            p.Ball(Eye.X - 26, Eye.Y + 10, 82, new(new(60, 178, 150), Grain.None, Gloss: 0.6f));
            for (var i = 0; i < 18; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 18);
                p.Line(Eye.X - 26 + cos * 46, Eye.Y + 10 + sin * 46, Eye.X - 26 + cos * 76, Eye.Y + 10 + sin * 76, new SKColor(24, 92, 84).Fade(0.6f), 5);
            }
            p.Fill(Paths.Circle(Eye.X - 28, Eye.Y + 12, 40), Tone.Shade);
            p.Fill(Paths.Circle(Eye.X - 52, Eye.Y - 16, 17), SKColors.White);
            using (var ball = Paths.Circle(Eye.X, Eye.Y, 152))
            using (p.Inside(ball))
                p.Form($"M{Eye.X - 180} {Eye.Y - 180}L{Eye.X + 180} {Eye.Y - 180}L{Eye.X + 180} {Eye.Y - 60}C{Eye.X + 70} {Eye.Y - 104} {Eye.X - 90} {Eye.Y - 100} {Eye.X - 180} {Eye.Y - 50}Z", Brass.Lit(-0.06f), 5, 6);
            p.Shining(Paths.Circle(Eye.X - 26, Eye.Y + 10, 84), 0.35f);
        });
    }

    /// <summary>It comes out of the wall to the right.</summary>
    private static void Arm(Painter p)
    {
        p.Form(new SKRect(Eye.X + 110, Eye.Y - 26, 1300, Eye.Y + 26), Brass.Lit(-0.2f), 12);
    }

    /// <summary>The shaft is drawn as large as a room.</summary>
    private static void Inside(Painter p, Action draw)
    {
        using var place = p.In(SKMatrix.CreateScale(Width / 1920f, Height / 1080f));
        draw();
    }
}
