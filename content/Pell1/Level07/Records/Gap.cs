using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    private ZoomShot ColumnCardInTheGap()
    {
        var card = records.Part(RecordsRoom.ColumnCardInTheGap);
        var gap = ZoomShot(28, records.Area("gap between the shelves", 570, 240, 220, 300).Hidden(), Gap.Ground);
        gap.Collectable(ColumnCard, Gap.GapColumnCard).Hides(card);
        var panel = InnerPanel(7, ColumnCard, ThingPanel.Ground);
        panel.Part(ThingPanel.ColumnCardSigns);
        back = panel.Part(ThingPanel.ColumnCardFront).Touchable();
        StepsIn(22, panel).Click(back).Sounds(HouseSounds.Paper)
            .Plays(0.4f, clip => clip.Vanish(back)).Started.Calls(script.ClueIntBG42);
        return gap;
    }
}

/// <summary>What the shelf has hidden: a card on a hook.</summary>
internal sealed class Gap() : CloseUp(ClinicLight.Records)
{
    private static readonly Gap View = new();
    public static Painting Ground { get; } = View.Background("gap");
    public static Painting GapColumnCard { get; } = View.Part("gap-column-card");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.ShelfGround(Whole, Material.Steel.Of(new(110, 122, 126)), 2);
            p.Row(new SKRect(80, 60, 420, 360), 0.7f);
            p.Row(new SKRect(860, 470, 1180, 790), 0.8f);
            p.Hook(640, 440, 46);
        });
        s.Apart("gap-column-card", p =>
        {
            p.Strand("M640 486C610 520 580 540 566 580", new(214, 178, 110), 8);
            p.Put(ClinicItems.ColumnCard with { Turn = 6 }, 690, 770, 250, Footing.Hanging);
        });
    }
}
