using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtReception()
    {
        var reception = ZoomShot(7, hall.Area("reception", 205, 600, 400, 250), Reception.Ground);
        reception.Area("letter", 245, 215, 230, 190).Says("Pell_L3_Letter");
        var handle = reception.Collectable(Handle, Reception.Handle);
        var card = reception.Collectable(TimeCard, Reception.TimeCard);
        handle.Below(card);
    }
}

/// <summary>The drawer of the reception desk: a time card on a handle of brass.</summary>
internal sealed class Reception() : CloseUp(QuayLight.Hall)
{
    private static readonly Reception View = new();
    public static Painting Ground { get; } = View.Background("reception");
    public static Painting Handle { get; } = View.Part("reception-handle");
    public static Painting TimeCard { get; } = View.Part("reception-time-card");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.DrawerGround(Whole, Material.Mahogany, new SKColor(48, 62, 104));
            p.Letter(new SKRect(250, 220, 470, 400), turn: -9, lines: 6);
            p.Put(Finds.Paperclip, 1010, 320, 70, Footing.Lying);
            p.Put(new Prop(Finds.FountainPen) { Turn = 24 }, 1000, 640, 170, Footing.Lying);
        });
        s.Apart("reception-handle", p => p.Put(QuayProps.TelegraphHandle with { Turn = 62 }, 640, 610, 330, Footing.Lying));
        s.Apart("reception-time-card", p => p.Put(QuayProps.TimeCard with { Turn = -7 }, 560, 500, 250, Footing.Lying));
    }
}
