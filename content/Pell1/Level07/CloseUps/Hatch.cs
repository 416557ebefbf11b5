/*
 * Draws the film hatch: an unfed mouth on the back, a loose film, and a piece that paints the
 * mouth fed, with a glass tube and a capsule in it.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level07.Rooms;
using BrindleCove.Content.Pell1.Level07.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07.CloseUps;

/// <summary>A hatch for films, and the tubes behind it.</summary>
internal sealed class Hatch() : CloseUp(ClinicLight.Records)
{
    public static readonly SKRectI Mouth = SKRectI.Create(330, 210, 600, 470);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, ClinicLight.Enamelled(new(124, 142, 134)));
            RecordsRoom.Mouth(p, new SKRect(250, 20, 1010, 820), isFed: false);
        });
        s.Apart("hatch-film", p => p.Put(ClinicItems.Film, 630, 650, 330, Footing.Free));
        s.Apart("hatch-capsule", p =>
        {
            // Covers the unfed mouth on the back, so both calls need the same rectangle.
            RecordsRoom.Mouth(p, new SKRect(250, 20, 1010, 820), isFed: true);
            using (var tube = Paths.Box(new SKRect(420, 300, 840, 540), 120))
            {
                p.Fill(tube, new(40, 48, 66));
                p.Hollow(tube, 30);
            }
            Capsule(p, 630, 420, 3.2f);
            // The sheen goes over the capsule and has to stay translucent: its alpha runs 90, 8,
            // 40 from top to bottom.
            using var glass = Paths.Box(new SKRect(420, 300, 840, 540), 120);
            p.Blend(glass, new SKPoint(0, 300), new SKPoint(0, 540), new(255, 255, 255, 90), new(255, 255, 255, 8), new(255, 255, 255, 40));
            p.Line(glass, Material.Brass.Color, 16);
        });
    }

    /// <summary>A film in a felt-lined capsule.</summary>
    internal static void Capsule(Painter p, float x, float y, float scale)
    {
        // Draws about its own middle, so the caller picks place and size. At 3.2 the 96 wide body
        // becomes 307 wide and fits the 420 wide tube.
        using var place = p.At(x, y, 0, scale);
        p.Form(Paths.Rect(-48, -27, 96, 54), Material.Brass.Lit(0.06f), 26);
        p.Form(Paths.Rect(-24, -29, 48, 58), ClinicLight.Steel.Lit(0.2f), 8);
        p.Text("04", 0, 12, 30, new(60, 54, 74));
    }
}
