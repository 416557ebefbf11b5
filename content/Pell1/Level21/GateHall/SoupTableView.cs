/*
 * Runs the close-up of the soup table, where a click on the pot uncovers the small gear.
 * AtSoupTable hides the gear and the moved pot, then wires the click that swaps them in for the
 * standing pot. The same click swaps the pot in the hall picture, so both views agree.
 * SoupTableView models the scene and offers its ground and loose parts as the static paintings
 * that AtSoupTable lays out.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    private void AtSoupTable()
    {
        var (potAfar, asideAfar) = (gateHall.Part(GateHallRoom.Pot), gateHall.Part(GateHallRoom.PotAside).Hidden());
        var soup = ZoomShot(20, gateHall.Area("soup table", GateHallRoom.SoupTable), SoupTableView.Ground).Refuses("Pell_L21_Wrong_2", SoapBalls, SoapTin);
        var lift = StepsIn(15, soup);
        var gear = soup.Collectable(SmallGear, SoupTableView.Gear).Hidden();
        var aside = soup.Part(SoupTableView.PotAside).Hidden();
        var pot = soup.Part(SoupTableView.Pot);
        // The gear can show at once because the pot still covers it. The pot fades out from 0.3 to
        // 0.5 while its picture aside fades in from 0.3 to 0.6, so the table is not left without a
        // pot.
        lift.Click(pot).Sounds(HouseSounds.MetalClang).Plays(0.8f, clip => clip.Show(gear).Shift(pot, 0, 60, until: 0.3f).Vanish(pot, 0.3f, 0.5f).Appear(aside, 0.3f, 0.6f)).Hides(potAfar).Shows(asideAfar).Started.Says(Line(36));
    }
}

/// <summary>Laid for eight. One pot stands a little higher than a pot should.</summary>
internal sealed class SoupTableView() : HallView(640, 560, centimetre: 11, above: 27, far: 190)
{
    private const float Top = 14;

    /// <summary>
    /// Static members are set in the order they are written, so View must stay above the paintings
    /// that call it.
    /// </summary>
    private static readonly SoupTableView View = new();
    public static Painting Ground { get; } = View.Background("soup-table-near");
    public static Painting Pot { get; } = View.Part("soup-pot-on-its-gear");
    public static Painting PotAside { get; } = View.Part("soup-pot-aside");
    public static Painting Gear { get; } = View.Part("gear-under-the-pot");

    protected override void Build(Set set)
    {
        set.Boards(HallClay.Wood.Lit(0.06f), 0, Top + 1, 0, 128, 74, 5, 5);
        set.Shape(c => c.Block(HallClay.Rose, new(0, Top + 0.6f, 0), new(52, 1.4f, 78), 0.6f));
        foreach (var (x, z, count) in new[] { (-47f, -17f, 4), (47, -19, 3), (-41, 17, 1) })
            set.Shape(c =>
            {
                // Bowls stack upwards, as y grows downwards: the top one of four sits at 14 - 15 =
                // -1. Just the top bowl can be full, and the stack of four has none.
                for (var i = 0; i < count; i++)
                    CellFurniture.SoupBowl(c, new(x, Top - i * 5, z), 1.05f, isFull: i == count - 1 && count < 4);
            });
        foreach (var (i, x) in new[] { -33f, -26, -19 }.Index())
            set.Put(Set.Lying(Finds.Spoon, 4 * i - 6), x, Top, 24, scale: 0.9f);
        set.Put(Finds.Salt, 31, Top, -24, 20);
        set.Put(Finds.Loaf, 40, Top, 6, 24, scale: 0.9f);
        set.Apart("gear-under-the-pot", Set.Lying(HallFinds.SmallGear), 0, Top, 2);
        set.Apart("soup-pot-aside", HallFinds.SoupPot, 25, Top, -12, 30);
        set.Apart("soup-pot-on-its-gear", new(c =>
        {
            c.Put(Set.Lying(HallFinds.SmallGear));
            using (c.At(0, -3.4f, 0, 0, 0, -2))
                c.Put(HallFinds.SoupPot);
        }), 0, Top, 2);
    }
}
