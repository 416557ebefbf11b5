/*
 * Runs the close view of the cloakroom's card reader and paints it. AtCardReader opens the zoom on
 * CardReader.Ground, with the inserted card and the green light over it as hidden parts. Dropping
 * the staff card plays a clip that shows both, after which the cloakroom's own green dot appears,
 * the zoom closes and the script is told. CardReader models wall and metal in Build and adds
 * shadows, scratches and lights in Air.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtCardReader()
    {
        // The room has a green dot of its own, hidden until the card is in, so that the reader
        // still shows green once the zoom has closed.
        var green = cloakroom.Part(CloakroomRoom.GreenDot).Hidden();
        var reader = ZoomShot(27, cloakroom.Area("card reader", 1600, 476, 82, 130), CardReader.Ground);
        var (card, dot) = (reader.Part(CardReader.InTheReader).Hidden(), reader.Part(CardReader.Green).Hidden());
        // The card is there by 0.4 and the light comes only from 0.5, so the reader seems to read
        // before it agrees.
        StepsIn(14, reader).Drop(StaffCard, SKRectI.Create(330, 420, 600, 400)).Says(Remark(24)).Refuses("Pell_L11_NotThisCard", NightCard)
            .Sounds(InterfaceSounds.SwitchUp)
            .Plays(0.9f, clip => clip.Appear(card, until: 0.4f).Appear(dot, 0.5f)).Hides(reader).Shows(green)
            .ThenCloses().Started.Calls(script.BG3AccesCardDropped);
    }
}

/// <summary>A slot and a red dot.</summary>
internal sealed class CardReader() : SmallSet(MuseumLight.Cloakroom, centimetre: 22, above: 3, far: 140)
{
    /// <summary>
    /// Static members are set from top to bottom, so View must come before the paintings that call
    /// it.
    /// </summary>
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
            // Its front is at 3.9 and that of the brass at 3.5, so the dark slot stays visible.
            c.Block(Makings.Dark, new(0, 4.6f, 3.4f), new(13, 1.5f, 1), 0.3f);
            c.Dial(new(0, -1.6f, 3.4f), 2.6f, Material.Brass, 0, 0.98f);
            foreach (var (x, y) in new[] { (-11f, -14.6f), (11, -14.6f), (-11, 12.8f), (11, 12.8f) })
                c.Ball(Material.Steel, new(x, y, 3), new Vector3(0.8f, 0.8f, 0.5f));
            c.Bend(Makings.Dark, 0.9f, 0.9f, 0, new(8, -17, -2), new(8.6f, -23, -3), new(14, -32, -3));
        });
    }

    protected override void Air(Scenery s)
    {
        // Each shadow is clipped to its own side, 0 to 318 or 942 to 1260, which leaves the middle
        // with the reader free.
        s.OnBack(p =>
        {
            // The coats beside it throw their shadows, and many cards have missed the slot.
            foreach (var (from, to, x, turn) in new[] { (0f, 318f, 120f, 4f), (942, 1260, 1170, -5) })
                using (p.Inside(Paths.Box(new SKRect(from, 0, to, 790))))
                using (p.At(x, 90, turn))
                    p.SoftFill(Paths.Parse("M-16 0C-12 -60 26 -64 22 -30C20 -16 6 -14 6 0C60 20 128 40 150 90L190 470L120 490L104 300L120 760L-120 760L-104 300L-120 490L-190 470L-150 90C-128 40 -60 20 -16 0Z"),
                        Tone.Shade.Fade(0.62f), 12);
            foreach (var way in new[] { "M500 520L556 486", "M520 536L610 500", "M716 528L752 492", "M430 470L452 448", "M800 560L826 520", "M640 560L700 544" })
            {
                p.Line(Paths.Parse(way), new SKColor(120, 92, 92).Fade(0.45f), 3);
                using (p.At(2, 3))
                    p.Line(Paths.Parse(way), new SKColor(255, 246, 230).Fade(0.5f), 2);
            }
            using (p.At(826, 664, 14))
            {
                p.Form(Paths.Circle(0, 0, 46), new(new(60, 136, 140), Grain.Paper, 1, 0.4f), 1, 2);
                p.Print("game-icons:hanger", 0, 0, 60, new(236, 226, 200));
            }
            CloakroomRoom.Dot(p, 630, 226, new(255, 74, 60), 44);
        });
        s.Apart("card-in-the-reader", p =>
        {
            // Cuts away what of the card lies above 540, so that it seems to be in the slot.
            using var outside = Paths.Box(new SKRect(0, 540, 1260, 860));
            using (p.Inside(outside))
                p.Put(new Prop(MuseumThings.StaffCard) { Turn = 90 }, 630, 720, 210, Footing.Free);
        });
        // Same place and size as the red dot, which it has to cover.
        s.Apart("reader-green", p => CloakroomRoom.Dot(p, 630, 226, new(110, 236, 120), 44));
    }
}
