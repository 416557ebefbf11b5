using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>A slot and a red dot.</summary>
internal sealed class CardReader() : CloseUp(MuseumLight.Cloakroom)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, MuseumLight.Plum);
            p.Plate(new SKRect(330, 40, 930, 820), MuseumLight.Enamel, 50, 14);
            p.Fill(new SKRect(440, 520, 820, 556), Tone.Shade, 14);
            CloakroomRoom.Dot(p, 630, 240, new(255, 74, 60), 54);
            for (var i = 0; i < 3; i++)
                p.Fill(Paths.Rect(590, 360 + i * 40, 80, 14), new SKColor(126, 58, 112).Fade(0.4f + i * 0.3f), 6);
        });
        s.Apart("card-in-the-reader", p =>
        {
            using var outside = Paths.Box(new SKRect(0, 538, 1260, 860));
            using (p.Inside(outside))
                p.Put(new Prop(MuseumThings.StaffCard) { Turn = 90 }, 630, 690, 200, Footing.Free);
        });
        s.Apart("reader-green", p => CloakroomRoom.Dot(p, 630, 240, new(110, 236, 120), 54));
    }
}
