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
        back = panel.Part(ThingPanel.ColumnCardFront).Refuses("Pell_L7_HalfAnAnswer", RowCard);
        NotTogether(ColumnCard, RowCard, "Pell_L7_HalfAnAnswer");
        StepsIn(22, panel).Click(back).Sounds(HouseSounds.Paper)
            .Plays(0.4f, clip => clip.Vanish(back)).Started.Calls(script.ClueIntBG42);
        return gap;
    }
}

/// <summary>What the shelf has hidden: a card on a hook.</summary>
internal sealed class Gap() : SmallSet(ClinicLight.Records, centimetre: 14, above: 8, far: 110)
{
    private static readonly Material Steel = Material.Steel.Of(new(104, 116, 122));

    private static readonly Gap View = new();
    public static Painting Ground { get; } = View.Background("gap");
    public static Painting GapColumnCard { get; } = View.Part("gap-column-card");

    protected override void Build(Set set)
    {
        set.Wall(Steel.Lit(-0.3f), 0, 50, -24, 110, 110, 5);
        foreach (var x in new[] { -47f, 47 })
            set.Shape(c =>
            {
                c.Block(Steel, new(x, 0, -6), new(5, 120, 38), 0.8f);
                for (var i = 0; i < 9; i++)
                    c.Ball(Makings.Dark, new(x, i * 9 - 38, 13), 0.9f);
            });
        foreach (var y in new[] { -8f, 26 })
            set.Shape(c => c.Block(Steel.Lit(0.08f), new(0, y + 1.2f, -8), new(90, 2.4f, 30), 0.6f));
        // Files that somebody has pushed aside.
        foreach (var (x, y, lean) in new[] { (-41f, -8f, 0f), (-36, -8, 0), (-31, -8, 2), (-25.6f, -8, 7), (16, 26, -13),
            (23, 26, -7), (29, 26, -3), (34.6f, 26, 0), (40, 26, 0) })
            set.Shape(c =>
            {
                using var file = c.At(x, y, -8, roll: lean);
                var card =
                    new Material(new SKColor[] { new(150, 112, 76), new(88, 112, 104), new(166, 140, 94) }[(int)MathF.Abs(x) % 3],
                    Grain.Paper);
                c.Block(card, new(0, -11, 0), new(4.4f, 22, 17), 0.5f);
                c.Block(Material.Parchment, new(0, -14, 8.6f), new(3, 6, 0.5f), 0.2f);
                c.Ring(Material.Brass, new(0, -5, 8.8f), 1, 0.4f);
            });
        foreach (var (month, x, y, z, turn) in new[] { (8, 26f, -8f, -9f, 12f), (10, 34, -8, 2, -14) })
            set.Put(ClinicItems.FilmTin(month), x, y, z, turn);
        set.Put(ClinicItems.FilmTin(12), -32, 26, -8, turn: 16);
        set.Put(ClinicItems.FilmTin(2), -17, 26, -12, turn: -10);
        set.Shape(c =>
        {
            c.Bend(Material.Brass, 0.8f, 0.8f, 0, new(2, -6, 4), new(2, -4, 6), new(2, -2.6f, 7.4f), new(2, -4.4f, 8.4f));
            var web = new Material(new(170, 180, 184), Grain.None);
            for (var i = 0; i < 5; i++)
                c.Bend(web, 0.13f, 0.13f, 0, new(-44.6f, 26 - i * 4, 6), new(-42 + i * 0.8f, 24 - i * 1.4f, 6),
                    new(-44.6f + i * 4.4f, 26, 6));
        });
        set.Apart("gap-column-card", new(c =>
        {
            c.Bend(Makings.Cloth(new(206, 170, 104)), 0.5f, 0.5f, 0, new(0, 0, 0), new(-1.6f, 4, 0), new(-3, 8.6f, 0));
            using (c.At(3, 15, 0, roll: 7))
            {
                c.Cut(Makings.Cloth(new(142, 184, 194)) with { Grain = Grain.Paper },
                    "M-8 -8L11 -8L11 8L-8 8L-11 4L-11 -4Z", 0.8f, 0.2f);
                c.Ring(Material.Brass, new(-7.6f, -3.4f, 0.4f), 1.1f, 0.4f);
                for (var i = 0; i < 3; i++)
                    c.Block(Makings.Glaze(new(74, 112, 124)), new(i * 4.6f - 2.6f, 0, 0.5f), new(3.4f, 11, 0.5f), 0.2f);
            }
        }), 2, -3.4f, 7.6f);
    }
}
