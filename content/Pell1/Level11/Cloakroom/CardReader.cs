using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtCardReader()
    {
        var green = cloakroom.Part(CloakroomRoom.GreenDot).Hidden();
        var reader = ZoomShot(27, cloakroom.Area("card reader", 1600, 476, 82, 130), CardReader.Ground);
        var (card, dot) = (reader.Part(CardReader.InTheReader).Hidden(), reader.Part(CardReader.Green).Hidden());
        StepsIn(14, reader).Drop(StaffCard, SKRectI.Create(330, 420, 600, 400)).Says(Remark(24)).Sounds(InterfaceSounds.SwitchUp)
            .Plays(0.9f, clip => clip.Appear(card, until: 0.4f).Appear(dot, 0.5f)).Hides(reader).Shows(green)
            .ThenCloses().Started.Calls(script.BG3AccesCardDropped);
    }
}

/// <summary>A slot and a red dot.</summary>
internal sealed class CardReader() : CloseUp(MuseumLight.Cloakroom)
{
    private static readonly CardReader View = new();
    public static Painting Ground { get; } = View.Background("card-reader");
    public static Painting InTheReader { get; } = View.Part("card-in-the-reader");
    public static Painting Green { get; } = View.Part("reader-green");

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
