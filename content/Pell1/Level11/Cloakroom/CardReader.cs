using System.Numerics;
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
        StepsIn(14, reader).Drop(StaffCard, SKRectI.Create(330, 420, 600, 400)).Says(Remark(24)).Refuses("Pell_L11_NotThisCard", NightCard)
            .Sounds(InterfaceSounds.SwitchUp)
            .Plays(0.9f, clip => clip.Appear(card, until: 0.4f).Appear(dot, 0.5f)).Hides(reader).Shows(green)
            .ThenCloses().Started.Calls(script.BG3AccesCardDropped);
    }
}

/// <summary>A slot and a red dot.</summary>
internal sealed class CardReader() : SmallSet(MuseumLight.Cloakroom, centimetre: 22, above: 3, far: 140)
{
    private static readonly CardReader View = new();
    public static Painting Ground { get; } = View.Background("card-reader");
    public static Painting InTheReader { get; } = View.Part("card-in-the-reader");
    public static Painting Green { get; } = View.Part("reader-green");

    protected override void Build(Set set)
    {
        set.Wall(MuseumLight.Plum.Lit(-0.1f), 0, 24, -5, 70, 54, 6);
        set.Shape(c =>
        {
            c.Block(Material.Mahogany.Lit(0.06f), new(0, 22, -3), new(70, 12, 6), 1.4f);
            c.Block(Makings.Glaze(new(218, 208, 184)), new(0, -1, -1), new(27, 33, 8), 3);
            c.Block(Makings.Dark, new(0, 4.6f, 3), new(13, 1.7f, 3), 0.4f, cut: true);
            c.Block(Material.Brass, new(0, 4.6f, 2.8f), new(17, 4.4f, 1.4f), 0.7f);
            c.Block(Makings.Dark, new(0, 4.6f, 3.4f), new(13, 1.5f, 1), 0.3f);
            c.Dial(new(0, -1.6f, 3.4f), 2.6f, Material.Brass, 0, 0.98f);
            foreach (var (x, y) in new[] { (-11f, -14.6f), (11, -14.6f), (-11, 12.8f), (11, 12.8f) })
                c.Ball(Material.Steel, new(x, y, 3), new Vector3(0.8f, 0.8f, 0.5f));
            c.Bend(Makings.Dark, 0.9f, 0.9f, 0, new(8, -17, -2), new(8.6f, -23, -3), new(14, -32, -3));
        });
    }

    protected override void Air(Scenery s)
    {
        s.OnBack(p => CloakroomRoom.Dot(p, 630, 226, new(255, 74, 60), 44));
        s.Apart("card-in-the-reader", p =>
        {
            using var outside = Paths.Box(new SKRect(0, 540, 1260, 860));
            using (p.Inside(outside))
                p.Put(new Prop(MuseumThings.StaffCard) { Turn = 90 }, 630, 720, 210, Footing.Free);
        });
        s.Apart("reader-green", p => CloakroomRoom.Dot(p, 630, 226, new(110, 236, 120), 44));
    }
}
