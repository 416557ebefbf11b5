using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>The photo under the telephone: herself at eleven. On its back four keys are drawn.</summary>
internal sealed class PhotoPanel : TrayTablePanel
{
    /// <summary>Teeth of the keys on the back.</summary>
    public static readonly int[] Teeth = [4, 2, 5, 3];

    private static readonly PhotoPanel View = new();
    public static Painting Ground { get; } = View.Background("photo-panel");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        using (p.At(330, 430, -5))
        {
            p.Shadow(Paths.Rect(-230, -310, 460, 620), 14);
            p.Form(Paths.Rect(-230, -310, 460, 620), Material.Parchment.Of(new(250, 240, 216)), 6);
            HotelItems.Girl(p, Paths.Rect(-200, -280, 400, 480));
        }
        using (p.At(900, 430, 4))
        {
            p.Shadow(Paths.Rect(-240, -310, 480, 620), 14);
            p.Form(Paths.Rect(-240, -310, 480, 620), Material.Parchment.Of(new(240, 222, 186)), 6);
            for (var i = 0; i < Teeth.Length; i++)
                DrawnKey(p, -180, -222 + i * 146, Teeth[i], 1, new(70, 60, 110));
        }
    });

    /// <summary>A key in ink, with so many teeth; x is its left end. It is 350 long.</summary>
    public static void DrawnKey(Painter p, float x, float y, int teeth, float scale, SKColor ink)
    {
        using var place = p.At(x, y, 0, scale);
        p.Line(Paths.Circle(40, 0, 36), ink, 9);
        p.Line(Paths.Circle(40, 0, 14), ink, 6);
        p.Line(78, 0, 350, 0, ink, 10);
        for (var i = 0; i < teeth; i++)
            p.Line(340 - i * 32, 0, 340 - i * 32, 42, ink, 11);
    }
}
