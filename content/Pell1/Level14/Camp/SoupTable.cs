/*
 * Runs the soup table close-up, where one click moves a bowl aside and frees the wheel beneath it.
 * AtSoupTable wires the click and the things that only talk, and SoupTable lays the table and
 * hands out its paintings. Bowl and wheel are separate parts, so that each can be shown or hidden
 * alone.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    private void AtSoupTable()
    {
        var table = ZoomShot(0, camp.Area("soup table", 916, 690, 250, 124), SoupTable.Ground);
        table.Area(SoupTable.OtherBowl).Says("Pell_L14_ColdSoup");
        table.Area(SoupTable.Rules).Says("Pell_L14_CardRules");
        var lift = StepsIn(35, table);
        var wheel = table.Collectable(LeftWheel, SoupTable.Wheel).Hidden();
        wheel.Taken.Says(Line(0));
        var (bowl, aside) = (table.Part(SoupTable.BowlOnTheWheel), table.Part(SoupTable.BowlAside).Hidden());
        // The wheel is shown at the start, while the bowl still covers it. The bowl slides until
        // 0.4, then fades out as its twin fades in at the resting place, both from 0.4 to 0.6.
        lift.Click(bowl).Sounds(HouseSounds.GlassClink).Plays(0.8f, clip => clip.Show(wheel).Shift(bowl, -60, 130, 0, 0.4f).Vanish(bowl, 0.4f, 0.6f).Appear(aside, 0.4f, 0.6f));
    }
}

/// <summary>Laid for three who sleep. One bowl has a saucer.</summary>
internal sealed class SoupTable() : CampGround(1040, 740, centimetre: 12.4f, above: 40, far: 150)
{
    /// <summary>
    /// Height of the table top, from which the things on it are placed. Heights grow downwards, so
    /// Top - 2.6 puts the bowl above the wheel.
    /// </summary>
    private const float Top = 6;

    private static readonly SoupTable View = new();
    public static Painting Ground { get; } = View.Background("soup-table");
    public static Painting Wheel { get; } = View.Part("wheel-on-the-table");
    public static Painting BowlOnTheWheel { get; } = View.Part("bowl-on-the-wheel");
    public static Painting BowlAside { get; } = View.Part("bowl-aside");
    /// <summary>
    /// A detail serves here only as an area to touch, unlike the parts above, which are shown and
    /// moved.
    /// </summary>
    public static Painting OtherBowl { get; } = View.Detail("other-bowl");
    public static Painting Rules { get; } = View.Detail("cards-on-the-table");

    protected override void Build(Set set)
    {
        Soil(set, 60, 260, 200, -40);
        set.Boards(Material.Oak.Lit(0.16f), 0, Top, 0, 118, 50, 4, 3);
        set.Put(Finds.Loaf, 38, Top, -14, -20, scale: 0.8f);
        set.Put(Finds.Salt, 16, Top, -18, scale: 0.9f);
        set.Put(Finds.Onion, 24, Top, -8, 30, scale: 0.7f);
        set.Named("cards-on-the-table", Set.Lying(Finds.Cards, 14), 8, Top, 14);
        set.Named("other-bowl", Finds.ColdSoup, 34, Top, 10, 120);
        set.Put(Finds.ColdSoup, -4, Top, -10, 40);
        set.Put(Set.Lying(CatcherFinds.Spoon, 60), -8, Top, 18, scale: 0.6f);
        set.Put(Finds.Bee, 46, Top, 20, -30, scale: 0.35f);
        set.Apart("wheel-on-the-table", Set.Lying(CatcherFinds.LeftWheel), -34, Top, 5);
        set.Apart("bowl-on-the-wheel", Finds.ColdSoup, -34, Top - 2.6f, 5, -40);
        set.Apart("bowl-aside", Finds.ColdSoup, -44, Top, -16, -40);
    }
}
