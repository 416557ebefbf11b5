using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>The flags by which ships talk. Each stands for a figure from 0 to 9.</summary>
public static class SignalFlags
{
    private static readonly SKColor Red = new(196, 54, 46), Blue = new(44, 80, 152), Yellow = new(240, 196, 74), White = new(240, 234, 220), Black = new(40, 38, 52);

    public static void SignalFlag(this Painter p, SKRect r, int figure)
    {
        p.Shadow(r, r.Width * 0.05f, 0.5f);
        using (p.Inside(r))
            Pattern(p, r, figure);
        using var cloth = Paths.Box(r);
        p.Texture(cloth, Material.Linen);
        p.Raise(r, MathF.Max(1.2f, r.Width * 0.02f), strength: 0.6f);
    }

    private static void Pattern(Painter p, SKRect r, int figure)
    {
        SKRect Part(float x, float y, float w, float h) => Paths.Rect(r.Left + r.Width * x, r.Top + r.Height * y, r.Width * w, r.Height * h);
        switch (figure)
        {
            case 0:
                p.Fill(r, Yellow);
                p.Fill(Part(0.36f, 0, 0.28f, 1), Red);
                break;
            case 1:
                p.Fill(r, White);
                p.Fill(Paths.Circle(r.MidX, r.MidY, r.Height * 0.26f), Red);
                break;
            case 2:
                p.Fill(r, Blue);
                p.Fill(Paths.Circle(r.MidX, r.MidY, r.Height * 0.26f), White);
                break;
            case 3:
                p.Fill(r, Red);
                p.Fill(Part(0.33f, 0, 0.34f, 1), White);
                p.Fill(Part(0.67f, 0, 0.33f, 1), Blue);
                break;
            case 4:
                p.Fill(r, Red);
                p.Fill(Part(0.4f, 0, 0.2f, 1), White);
                p.Fill(Part(0, 0.38f, 1, 0.24f), White);
                break;
            case 5:
                p.Fill(r, Yellow);
                p.Fill(Part(0.5f, 0, 0.5f, 1), Blue);
                break;
            case 6:
                p.Fill(r, Black);
                p.Fill(Part(0, 0.5f, 1, 0.5f), White);
                break;
            case 7:
                p.Fill(r, Yellow);
                p.Fill(Part(0, 0.5f, 1, 0.5f), Red);
                break;
            case 8:
                p.Fill(r, White);
                p.Fill(Part(0.4f, 0, 0.2f, 1), Red);
                p.Fill(Part(0, 0.38f, 1, 0.24f), Red);
                break;
            default:
                foreach (var (x, y, colour) in new[] { (0f, 0f, White), (0.5f, 0, Black), (0, 0.5f, Red), (0.5f, 0.5f, Yellow) })
                    p.Fill(Part(x, y, 0.5f, 0.5f), colour);
                break;
        }
    }
}
