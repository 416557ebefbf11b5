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
        desk.Area(ClerkDesk.March).Says("Pell_L7_March");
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
    public static Painting March { get; } = View.Detail("film-of-march");
    public static Painting DeskRowCard { get; } = View.Part("desk-row-card");

    protected override void Behind(Painter p) => p.Blurred(RecordsRoom.Ground, -200, -1300, 2.4f);

    protected override void Build(Set set)
    {
        set.Boards(Material.Mahogany.Lit(0.06f), 0, 2, 0, 104, 78, 4, 5);
        set.Put(Archive.Blotter, -2, 2, 5);
        set.Put(ClinicFittings.DeskLamp, -35, 2, -17);
        set.Put(Finds.Inkwell, 8, 2, -23, turn: 14, scale: 0.72f);
        set.Named("film-of-march", ClinicItems.FilmTin(3), 25, 2, -20, turn: -16);
        set.Put(Finds.LetterScale, 42, 2, -14, turn: -30, scale: 0.7f);
        set.Named("desk-stamp", Finds.RubberStamp, 35, 2, 8, turn: -20, scale: 1.1f);
        set.Named("clerks-pencil", Set.Lying(Finds.Pencil, 10), -36, 2, 12, scale: 0.85f);
        set.Apart("desk-row-card", Archive.CardInItsSleeve, -3, -0.2f, 5, turn: 12);
    }

}
