using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtGlassDoor()
    {
        var open = records.Part(RecordsRoom.GlassDoorOpen).Hidden();
        toDesk = LeadsOn(records.Way("to the ticket desk", desk, 1580, 395, 215, 405), 0).Hidden();
        var door = ZoomShot(26, records.Area("glass door", 1580, 395, 215, 405), GlassDoor.Ground);
        StepsIn(23, door).Drop(DeskKey, SKRectI.Create(120, 240, 230, 510)).Says(Line(44)).Sounds(HouseSounds.KeyInLock)
            .Hides(door).Shows(open, toDesk).ThenCloses();
    }
}

/// <summary>A brass lock, and behind the glass the counter.</summary>
internal sealed class GlassDoor() : CloseUp(QuayLight.TicketDesk)
{
    private static readonly GlassDoor View = new();
    public static Painting Ground { get; } = View.Background("glass-door");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        var wood = Material.Walnut.Of(new(116, 78, 84));
        p.Blend(Whole, new(255, 214, 150), new(216, 132, 92), new(126, 54, 54));
        p.Fill(new SKRect(0, 560, 1260, 860), new(112, 46, 48));
        p.Fill(new SKRect(0, 544, 1260, 572), new(226, 180, 112));
        p.SoftFill(Paths.Parse("M-70 0C-70 -96 70 -96 70 0Z", 960, 546), new(250, 214, 126), 7);
        p.SoftFill(Paths.Box(Paths.Rect(760, 300, 60, 246)), new(196, 140, 84), 9);
        using (var view = Paths.Box(Whole))
            p.Shining(view, 0.7f);
        for (var i = 0; i < 2; i++)
            p.SoftLine(Paths.Parse($"M{560 + i * 260} 900L{960 + i * 260} -40"), SKColors.White.Fade(0.16f), 70, 20);
        p.Form(new SKRect(-20, -20, 470, 880), wood, 6, upright: true);
        p.Form(new SKRect(440, -20, 1280, 60), wood.Lit(0.05f), 6);
        p.Panel(new SKRect(40, 60, 400, 200), wood.Lit(0.06f), 10);
        p.Plate(new SKRect(130, 250, 340, 740), Material.Brass, 26, 9);
        p.Ball(235, 370, 66, Material.Brass.Lit(0.04f));
        p.Keyhole(235, 600, 56, Material.Brass.Lit(-0.06f));
    });
}
