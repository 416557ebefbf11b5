using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>In the mail plane: seven cards on a sack of letters, and the last of them lies on top.</summary>
internal sealed class SeventhCard() : WideSet(centimetre: 22, above: 40, far: 130)
{
    public static Painting Ground { get; } = new SeventhCard().Background("seventh-card");

    protected override Finish Finish { get; } = new(new SKColor(40, 26, 66), Contrast: 0.2f, Bloom: 0.45f, Corners: 0.7f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(150, 140, 160), new(124, 112, 140));
        s.Lamp(420, -200, 760, new(255, 222, 164), 1.1f, reach: 2600, size: 90);
        s.OnBack(p => p.Blend(Whole, new(96, 70, 72), new(52, 38, 60)));
    }

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(RuinLight.Canvas.Lit(-0.14f), new(0, 22, 0), new(150, 24, 110), 6);
            for (var i = 0; i < 7; i++)
                c.Bend(RuinLight.Canvas.Lit(-0.2f), 1.6f, 1, 1.4f, new(i * 20 - 62, 10, -40), new(i * 21 - 60, 10, 0), new(i * 19 - 54, 10, 44));
        });
        foreach (var (i, (x, z, turn)) in new[] { (-33f, -12f, 24f), (28, -18, -20), (-30, 14, -14), (33, 10, 16), (-10, -22, 8), (12, 19, -8) }.Index())
            set.Put(BirthdayCards.All[i], x, 7.6f - i * 0.2f, z + 6, 0, -88, turn, 1.1f);
        set.Put(BirthdayCards.All[6], 0, 4, 12, 0, -84, -4, 1.9f);
        set.Shape(c => c.Bend(Makings.Cloth(new(206, 44, 56)), 0.9f, 0.9f, 0, new(-40, 7, 24), new(-26, 6, 30), new(-18, 7, 24), new(-6, 6, 31), new(10, 7, 29)));
    }
}
