using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    private void RowCardOnTheDesk()
    {
        var card = records.Part(RecordsRoom.RowCardOnTheDesk);
        TapDecoration(records.Part(RecordsRoom.StampFar).Says("Pell_L7_Stamp"), ShakeEffect.ShakeScale,
            InterfaceSounds.WoodKnock);
        records.Area("tidy desk", 208, 690, 290, 240).Says("Pell_L7_DeskDone");
        var desk = ZoomShot(22, records.Area("clerk's desk", 208, 690, 290, 240), ClerkDesk.Ground);
        desk.Area("stamp from near", 1040, 180, 180, 260).Says("Pell_L7_Stamp");
        desk.Area("pencil beside the blotter", 40, 440, 180, 220).Says("Pell_L7_ClerksPencil");
        desk.Collectable(RowCard, ClerkDesk.DeskRowCard).Hides(card);
        var panel = InnerPanel(6, RowCard, ThingPanel.Ground);
        panel.Part(ThingPanel.RowCardSigns);
        sleeve = panel.Part(ThingPanel.RowCardSleeve).Touchable();
        StepsIn(23, panel).Click(sleeve).Sounds(HouseSounds.Paper)
            .Plays(0.5f, clip => clip.Shift(sleeve, -500, 0).Vanish(sleeve, 0.2f)).Started.Calls(script.ClueIntBG41);
    }
}

/// <summary>A clerk's desk: blotter, stamp, and a card in a sleeve.</summary>
internal sealed class ClerkDesk() : CloseUp(ClinicLight.Records)
{
    private static readonly ClerkDesk View = new();
    public static Painting Ground { get; } = View.Background("clerk-desk");
    public static Painting DeskRowCard { get; } = View.Part("desk-row-card");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, Material.Mahogany.Lit(0.08f), 220, length: 3000);
            p.Form(new SKRect(230, 150, 1030, 730), Material.Leather.Of(new(52, 96, 82)), 24);
            p.Form(new SKRect(280, 200, 980, 680), Material.Parchment.Of(new(226, 222, 200)), 6);
            p.Put(RecordsRoom.Stamp, 1130, 420, 230, Footing.Lying);
            p.Put(Finds.Pencil, 140, 640, 210, Footing.Lying);
            p.Later(q => q.Glow(300, 60, 560, new(255, 214, 130), 0.16f));
        });
        s.Apart("desk-row-card", p => p.Put(ClinicItems.RowCard with { Turn = -7 }, 620, 580, 300, Footing.Lying));
    }
}
