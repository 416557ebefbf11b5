using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>It lies on a golden scale. A swallow guards the glass.</summary>
internal sealed class LensCase() : CloseUp(MuseumLight.Hall)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blend(Whole, new(66, 84, 150), new(150, 166, 212), new(206, 212, 232));
            p.Blocks(new SKRect(0, 640, 1260, 880), MuseumLight.Marble, 300, 130, 6);
            ClockHallRoom.ScaleOfGold(p, 630, 660, 520);
        });
        s.Apart("case-lens", p => p.Put(Lenses.Borrowed(hasLabel: false), 630, 372, 290, Footing.Free));
        s.Apart("case-jar-bottom", p => p.Put(MuseumThings.JarBottom, 630, 372, 280, Footing.Free));
        s.Apart("case-pane", p =>
        {
            ClockHallRoom.GlassCase(p, new SKRect(130, 50, 1130, 640));
            SwallowPlate(p, 630, 690, 140);
        });
    }

    /// <summary>A brass swallow on a round plate with eight notches.</summary>
    internal static void SwallowPlate(Painter p, float x, float y, float radius)
    {
        p.Ball(x, y, radius, Material.Brass);
        for (var i = 0; i < 8; i++)
            using (p.At(x, y, i * 45))
                p.Form(Paths.Rect(-radius * 0.06f, -radius * 0.94f, radius * 0.12f, radius * 0.24f), Material.Brass.Lit(-0.5f), radius * 0.04f);
        p.Ball(x, y, radius * 0.62f, Material.Steel.Of(new(84, 96, 140)));
        p.Swallow(x, y, radius * 0.9f, Material.Brass.Color.Lit(0.2f), 2);
    }
}
