/*
 * Lets the player put the back-scratcher together in two container views. Dropping the wooden hand
 * on the staff brings up the loose hand, which is the second container, and dropping twine on that
 * brings up the scratcher. Each view has a panel class that models the parts apart from the
 * background, so that one can fade into another over it. The names given to Apart in Build and to
 * View.Part must agree.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    /// <summary>A staff, a hand, and red twine: now she reaches where he doesn't.</summary>
    private void InTheStaff()
    {
        var staff = Container(3, Staff, StaffPanel.Ground);
        var join = StepsIn(21, staff);
        // Starts hidden, and only the clip below brings it up; until then there is nothing to
        // take.
        var loose = Empties(Staff, staff.Collectable(LooseHand, StaffPanel.Loose).Hidden());
        var bare = staff.Part(StaffPanel.Bare);
        // The new staff starts to appear before the bare one goes, between 0.2 and 0.5, so the two
        // overlap and the place is never empty.
        join.Drop(WoodenHand, StaffPanel.Bare).Says(Line(32)).Sounds(HouseSounds.LockNotch).Plays(0.6f, clip => clip.Appear(loose, until: 0.4f).Vanish(bare, 0.2f, 0.5f));

        var wobbly = Container(4, LooseHand, LooseHandPanel.Ground);
        var tie = StepsIn(22, wobbly);
        var scratcher = Empties(LooseHand, wobbly.Collectable(Scratcher, LooseHandPanel.Tied, uses: 2).Hidden());
        var untied = wobbly.Part(LooseHandPanel.Untied);
        // Two short tugs, 3 one way and 3 the other; then the tied scratcher comes from 0.3 on,
        // while the untied hand fades between 0.4 and 0.7.
        tie.Drop(Twine, LooseHandPanel.Untied).Says(Line(33)).Sounds(HouseSounds.Cloth).Plays(0.8f, clip => clip.Turn(untied, 3, 0, 0.2f).Turn(untied, -3, 0.2f, 0.4f).Appear(scratcher, 0.3f, 0.7f).Vanish(untied, 0.4f, 0.7f));
    }
}

/// <summary>It lies across the needles, one hand too short.</summary>
internal sealed class StaffPanel() : CageView(700, 880, centimetre: 10, above: 58, far: 240)
{
    private static readonly StaffPanel View = new();
    public static Painting Ground { get; } = View.Background("staff-on-the-needles");
    public static Painting Bare { get; } = View.Part("staff-without-a-hand");
    public static Painting Loose { get; } = View.Part("staff-with-a-loose-hand");

    protected override void Build(Set set)
    {
        set.Reach = 16;
        Forest(set, 8, 280, 200, 8);
        set.Put(Finds.Snail, 44, 8, 26, 30, scale: 0.9f);
        set.Put(Finds.Acorn, -40, 8, -26, 30);
        set.Apart("staff-without-a-hand", Set.Lying(CageFinds.Stick, 68), -8, 8, 0);
        set.Apart("staff-with-a-loose-hand", Set.Lying(CageFinds.LooseHand, 68), 0, 8, 0);
    }
}

/// <summary>It waves at everybody, and at nobody for long.</summary>
internal sealed class LooseHandPanel() : CageView(700, 880, centimetre: 10, above: 58, far: 240)
{
    private static readonly LooseHandPanel View = new();
    public static Painting Ground { get; } = View.Background("hand-on-the-needles");
    public static Painting Untied { get; } = View.Part("hand-that-wobbles");
    public static Painting Tied { get; } = View.Part("back-scratcher");

    protected override void Build(Set set)
    {
        set.Reach = 16;
        Forest(set, 8, 280, 200, 8);
        set.Put(Finds.Snail, 40, 8, 28, 50, scale: 0.9f);
        set.Put(Finds.Acorn, -40, 8, -26, 30);
        // Both lie at the same spot and turn, so the change from one to the other doesn't jump.
        set.Apart("hand-that-wobbles", Set.Lying(CageFinds.LooseHand, 68), 0, 8, 0);
        set.Apart("back-scratcher", Set.Lying(CageFinds.Scratcher, 68), 0, 8, 0);
    }
}
