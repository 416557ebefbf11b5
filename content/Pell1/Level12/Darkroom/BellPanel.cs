using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>The last machine. It is a desk bell.</summary>
internal sealed class BellPanel : ItemPanel
{
    public const float X = 630, Foot = 730, Scale = 2.7f;

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            BellParts.Foot(p, X, Foot, Scale);
        });
        s.Apart("spring-on-the-foot", p => BellParts.Spring(p, X, Foot - 290, Foot - 110, 74));
        s.Apart("clapper-on-the-foot", p => BellParts.Clapper(p, X, Foot - 290, 2));
        s.Apart("dome-on-the-foot", p => BellParts.Dome(p, X, Foot - 100, Scale));
        s.Apart("button-of-the-bell", p => BellParts.Button(p, X, Foot - 440, Scale));
        s.Apart("ring-of-sound", p =>
        {
            using var ring = Paths.Oval(new SKRect(X - 300, 120, X + 300, 720));
            p.Line(ring, new SKColor(255, 236, 180), 9);
            p.SoftLine(ring, new SKColor(255, 214, 130).Fade(0.6f), 34, 12);
            p.Shining(ring);
        });
        s.Apart("cork-on-the-foot", p => BellParts.Cork(p, X, Foot - 100, Scale));
    }
}
