using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtCardReader()
    {
        var toLifts = LeadsOn(reception.Way("to the lifts", lifts, 1484, 262, 226, 538), 0).Sounds(HouseSounds.DoorOpen).Hidden();
        var reader = ZoomShot(7, reception.Area("card reader", 1416, 262, 294, 538), CardReader.Ground);
        var pass = StepsIn(6, reader);
        var green = reader.Part(CardReader.Green).Hidden();
        var inserted = reader.Part(CardReader.Card).Hidden();
        pass.Drop(GuestCard, SKRectI.Create(410, 120, 440, 640)).Says(Line(7)).Refuses(Line(8)).Sounds(HouseSounds.LockNotch)
            .Plays(1.2f, clip => clip.Appear(inserted, until: 0.3f).Appear(green, 0.6f, 0.7f)
                .At(0.6f, Sound(HouseSounds.LockOpens).Play))
            .Hides(reader).Shows(toLifts).ThenCloses().Started.Calls(script.ShowTaskOneCompleted);
    }
}

/// <summary>The reader beside the swing door. It wants to see who somebody is.</summary>
internal sealed class CardReader() : CloseUp(HotelLight.Reception)
{
    private static readonly SKRect Box = new(410, 120, 850, 760);
    private static readonly CardReader View = new();
    public static Painting Ground { get; } = View.Background("card-reader");
    public static Painting Card { get; } = View.Part("card-reader-card");
    public static Painting Green { get; } = View.Part("card-reader-green");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(Whole, HotelMaterials.Silk, 190);
            p.Form(new SKRect(980, -20, 1280, 880), HotelMaterials.Mahogany, 8, upright: true);
            using (var glass = Paths.Box(new SKRect(1060, 40, 1290, 700), 30))
            {
                p.Blend(glass, new SKPoint(0, 40), new SKPoint(0, 700), new(80, 170, 126), new(150, 196, 112), new(40, 92, 80));
                p.Shining(glass, 0.8f);
                p.Hollow(glass, 40, 0.7f);
            }
            p.Plate(Box, HotelMaterials.Gold, 40, 12);
            p.Sink(Box.Shrink(30), 5, 26);
            p.Rivets(Box, 48, 14, HotelMaterials.Gold);
            p.Engrave("game-icons:crown", 630, 240, 130, new(124, 74, 34), 0, 4);
            p.Fill(new SKRect(480, 420, 780, 450), Tone.Shade, 10);
            p.Engrave("game-icons:bed", 630, 372, 62, new(124, 74, 34), 0, 2);
            Lamp(p, new(226, 70, 56));
        });
        s.Apart("card-reader-card", p =>
        {
            using var clip = p.Inside(new SKRect(0, 435, Width, Height));
            p.Put(HotelItems.GuestCard, 630, 560, 170, Footing.Hanging);
        });
        s.Apart("card-reader-green", p => Lamp(p, new(90, 232, 120)));
    }

    private static void Lamp(Painter p, SKColor color)
    {
        p.Ball(630, 660, 36, HotelMaterials.Gold.Lit(-0.3f));
        p.Ball(630, 660, 27, new(color, Grain.None, Gloss: 0.4f));
        p.Shining(Paths.Circle(630, 660, 27), 0.7f);
        p.Later(q => q.Glow(630, 660, 130, color, 0.6f));
    }
}
