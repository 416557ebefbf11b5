using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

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
        desk.Area(ClerkDesk.Stamp).Says("Pell_L7_Stamp");
        desk.Area(ClerkDesk.Pencil).Says("Pell_L7_ClerksPencil");
        desk.Collectable(RowCard, ClerkDesk.DeskRowCard).Hides(card);
        var panel = InnerPanel(6, RowCard, ThingPanel.Ground);
        panel.Part(ThingPanel.RowCardSigns);
        sleeve = panel.Part(ThingPanel.RowCardSleeve).Refuses("Pell_L7_HalfAnAnswer", ColumnCard);
        StepsIn(23, panel).Click(sleeve).Sounds(HouseSounds.Paper)
            .Plays(0.5f, clip => clip.Shift(sleeve, -500, 0).Vanish(sleeve, 0.2f)).Started.Calls(script.ClueIntBG41);
    }
}

/// <summary>A clerk's desk: blotter, stamp, and a card in a sleeve.</summary>
internal sealed class ClerkDesk() : SmallSet(ClinicLight.Records, centimetre: 15.5f, above: 46, far: 130)
{
    private static readonly ClerkDesk View = new();
    public static Painting Ground { get; } = View.Background("clerk-desk");
    public static Painting Stamp { get; } = View.Detail("desk-stamp");
    public static Painting Pencil { get; } = View.Detail("clerks-pencil");
    public static Painting DeskRowCard { get; } = View.Part("desk-row-card");

    protected override void Behind(Painter p) => p.Blurred(RecordsRoom.Ground, -200, -1300, 2.4f);

    protected override void Build(Set set)
    {
        set.Boards(Material.Mahogany.Lit(0.06f), 0, 2, 0, 104, 78, 4, 5);
        set.Shape(c =>
        {
            c.Block(Material.Leather.Of(new(48, 92, 78)), new(-2, 1.2f, 5), new(52, 1.6f, 37), 0.7f);
            c.Block(Material.Parchment.Of(new(204, 206, 184)), new(-2, 0.4f, 5), new(45, 1, 34), 0.3f);
            foreach (var side in new[] { -1, 1 })
                c.Block(Material.Leather.Of(new(40, 78, 66)), new(-2 + side * 23, 0, 5), new(5, 1.6f, 37.2f), 0.5f);
            foreach (var (x, z, size) in new[] { (9f, 14f, 1.5f), (12, 11, 0.8f), (-16, -6, 1.1f) })          // ink, blotted
                c.Ball(Makings.Glaze(new(86, 92, 128)), new(x, -0.1f, z), new Vector3(size, 0.15f, size * 0.8f));
        });
        set.Put(ClinicFittings.DeskLamp, -35, 2, -17);
        set.Put(Finds.Inkwell, 8, 2, -23, turn: 14, scale: 0.72f);
        set.Put(ClinicItems.FilmTin(3), 25, 2, -20, turn: -16);
        set.Put(Finds.LetterScale, 42, 2, -14, turn: -30, scale: 0.7f);
        set.Named("desk-stamp", Finds.RubberStamp, 35, 2, 8, turn: -20, scale: 1.1f);
        set.Named("clerks-pencil", Set.Lying(Finds.Pencil, 10), -36, 2, 12, scale: 0.85f);
        set.Apart("desk-row-card", new(c =>
        {
            c.Block(new(new(88, 62, 72), Grain.Leather, 1, 0.6f, 0.2f), default, new(24, 1, 17), 0.5f);
            using (c.At(2.4f, -0.9f, 0, nod: -90))
                c.Cut(Makings.Cloth(new(214, 188, 126)) with { Grain = Grain.Paper }, "M-11 -7L12 -7L12 7L-11 7Z", 0.7f, 0.2f);
            for (var i = 0; i < 3; i++)
                c.Block(Makings.Glaze(new(126, 100, 66)), new(2.4f, -1.4f, i * 4.2f - 4.2f), new(18, 0.4f, 2.8f), 0.2f);
            c.Ring(Material.Brass, new(12, -1.6f, 0), 0.9f, 0.3f);
        }), -3, -0.7f, 5, turn: 12);
    }
}
