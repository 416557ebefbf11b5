/*
 * Lets the player ring at the small door and receive an order card. AtSmallDoor ties the zoom shot
 * to script.Errands, answers items held out at the wrong place, and has a single step: a click on
 * the bell, whose clip swings it, sends a paw out and leaves the card. SmallDoor models the scene,
 * with bell, paw and card as separate parts so that the clip can move them.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtSmallDoor()
    {
        var door = ZoomShot(26, test.Area("small door", 1186, 618, 92, 138).Says(Line(34)).Until(script.Errands), SmallDoor.Ground);
        door.Rest("before his door").Says("Pell_L13_BeforeHisDoor");
        // Each refusal goes with the items listed after it, so a new item needs its own entry here
        // to get a line of its own.
        door.Refuses("Pell_L13_NotInTheDoorway", MixedBase).Refuses(Line(65), BowTie).Refuses("Pell_L13_AtTheBar", Syrup, SodaWater, Umbrella).Refuses("Pell_L13_OnDuty", Inspector);
        var ring = StepsIn(11, door);
        var paw = door.Part(SmallDoor.Paw).Hidden();
        var bell = door.Part(SmallDoor.Bell);
        // Looking at the card and holding something out to it give the same line that ringing
        // gives.
        var order = door.Part(SmallDoor.Order).Says(Line(55)).Refuses(Line(55)).Hidden();
        // The click area is taken from the bell's painting, so it follows when the bell is
        // modelled elsewhere.
        var pull = door.Area("bell at his door", SmallDoor.Bell.Area);
        // The bell swings less each time and rests at 0.8 seconds. The paw is put 26 off its place
        // at 1, arrives at 1.3 as the card begins to appear, and is back at 26 by 2.3, before it
        // is hidden at 2.4. Hiding the pull keeps the bell from being clicked again.
        ring.Click(pull).Sounds(TestSounds.TastingBell).Plays(2.6f, clip => clip
            .Turn(bell, -12, until: 0.1f).Turn(bell, 10, 0.1f, 0.3f).Turn(bell, -7, 0.3f, 0.5f).Turn(bell, 0, 0.5f, 0.8f)
            .Show(paw, 1).Shift(paw, 0, 26, 1, 1).Shift(paw, 0, 0, 1, 1.3f).At(1.3f, Sound(HouseSounds.Paper).Play)
            .Appear(order, 1.3f, 1.7f).Shift(paw, 0, 26, 2, 2.3f).Hide(paw, 2.4f)).Hides(pull).Started.Says(Line(55));
    }
}

/// <summary>Somebody very small lives here. He is on duty.</summary>
internal sealed class SmallDoor() : SmallSet(LabLight.TestRoom, centimetre: 11, above: 9, far: 170)
{
    private static readonly SmallDoor View = new();
    public static Painting Ground { get; } = View.Background("small-door");
    public static Painting Bell { get; } = View.Part("bell-at-his-door");
    public static Painting Paw { get; } = View.Part("paw-in-the-slot");
    public static Painting Order { get; } = View.Part("his-order");

    protected override void Build(Set set)
    {
        const float floor = 30;
        set.Shape(c =>
        {
            for (var i = -8; i <= 8; i++)
                c.Rod(LabLight.Teal.Lit(-0.1f), 5.4f, 5.4f, 0, new(i * 9, -60, -7), new(i * 9, floor - 12, -7));
            // The rail spans y 15.8 to 18.2 and covers the lower ends of the rods at 18. The board
            // below it runs from 17.5 to 30.5, just past the floor at 30, so no gap is left at
            // either edge.
            c.Block(Brass.Lit(-0.1f), new(0, floor - 13, -4), new(160, 2.4f, 6), 0.8f);
            c.Block(LabLight.DeepTeal, new(0, floor - 6, -4), new(160, 13, 5), 0.8f);
        });
        set.Shape(TestFurniture.Floor(floor, 40));
        set.Put(TestFurniture.SmallDoor, -6, floor, 0);
        set.Put(new(c =>
        {
            c.Bend(Brass, 0.9f, 0.7f, 0, new(0, 0, -3), new(0, -4, 3), new(0, -1, 7));
            c.Ball(new(new(255, 206, 120), Grain.None, 1, 0, 1) { Glow = 0.9f }, new(0, 4, 7), new Vector3(2.6f, 3.4f, 2.6f));
        }), -33, -18, 0);
        set.Put(Boots, -36, floor, 8, turn: 24);
        set.Put(Finds.Newspaper, 22, floor, 12, turn: -30, scale: 0.5f);
        set.Put(Finds.Umbrella, -48, floor, 2, roll: 12, scale: 0.7f);
        // Hanging, Boots and Card are initialised further down than View, so Build must wait until
        // the type is fully initialised, or they would still be null.
        set.Apart("bell-at-his-door", Hanging, 24, -12, 0);
        set.Apart("paw-in-the-slot", new(c =>
        {
            c.Rod(Glaze(new(142, 138, 152)), 1.6f, 1.4f, 0, new(0, 0, -3), new(0, 0, 3));
            c.Ball(Glaze(new(236, 160, 150)), new(0, 0.4f, 4), 1.9f);
            // Three fingers start at the same point and spread to x -1.7, 0 and 1.7, with their
            // tips lower than the palm.
            for (var i = -1; i <= 1; i++)
                c.Rod(Glaze(new(236, 160, 150)), 0.6f, 0.5f, 0.3f, new(0, 0.4f, 4), new(i * 1.7f, 2.6f, 5));
        }), -6, floor - 13, 4);
        set.Apart("his-order", Card, 22, floor, 22, turn: -10, nod: -14);
    }

    /// <summary>On a spring, with a thread for those who are taller.</summary>
    private static Sculpture Hanging { get; } = new(c =>
    {
        c.Bend(Brass, 0.9f, 0.9f, 0, new(0, -9, -5), new(2, -12, 1), new(0, -8, 3), new(0, -5, 4));
        // The bell's ring lies at -27.6 in its own measures. At scale 0.66 and 13 lower that is
        // -5.2, just where the spring ends at -5, so a change of scale needs a new offset. Thread
        // and knob below are drawn in the same placement and shrink with it.
        using var bell = c.At(0, 13, 4, scale: 0.66f);
        c.Put(TableThings.BellAlone);
        c.Rod(Glaze(new(206, 52, 98)), 0.5f, 0.5f, 0, new(0, -3, 3), new(0.6f, 8, 3));
        c.Ball(Brass, new(0.6f, 9, 3), 1.6f);
    });

    /// <summary>Four of them.</summary>
    private static Sculpture Boots { get; } = new(c =>
    {
        for (var i = 0; i < 4; i++)
        {
            // The remainder picks the column and the whole-number division the row: the four stand
            // at 0, 0, then 5, 0, then 0, 6 and 5, 6, each turned 7 degrees more than the last.
            using var boot = c.At(i % 2 * 5, 0, i / 2 * 6, i * 7);
            var rubber = Glaze(new(232, 180, 60));
            c.Turned(rubber, "M0 -1L1.9 -1L2 -6L0 -6Z", 0.4f);
            c.Ball(rubber, new(0, -1.4f, 1.8f), new Vector3(1.9f, 1.5f, 2.8f), join: 0.5f);
        }
    });

    /// <summary>What he drinks: two bottles with skulls, an umbrella, and a bow tie to wear with it.</summary>
    private static Sculpture Card { get; } = new(c =>
    {
        // The block is centred at -16 and 32 high, so the card stands on its own origin. The
        // drawings lie at 0.8, in front of its face at 0.45.
        c.Block(new(new(236, 228, 206), Grain.Paper), new(0, -16, 0), new(30, 32, 0.9f), 0.3f);
        c.Skull(new(-8, -25.4f, 0.8f), 3.8f, smiles: true);
        c.Ball(Glaze(new(214, 40, 92)), new(-8, -30, 0.8f), new Vector3(2.4f, 0.9f, 0.4f));
        c.Skull(new(8, -25.4f, 0.8f), 3.8f);
        foreach (var (x, y, size) in new[] { (3f, -29f, 0.8f), (13, -28, 1), (12.6f, -22.4f, 0.7f), (3.4f, -22.6f, 0.6f) })
            c.Ring(Glaze(new(70, 140, 190)), new(x, y, 0.8f), size, 0.3f);
        // These two strokes cross at 0, -25.4, halfway between the skulls, and make a plus.
        c.Rod(TableThings.Ink, 0.4f, 0.4f, 0, new(-1.4f, -25.4f, 0.8f), new(1.4f, -25.4f, 0.8f));
        c.Rod(TableThings.Ink, 0.4f, 0.4f, 0, new(0, -26.8f, 0.8f), new(0, -24, 0.8f));
        // The placement is closed before the bow tie is set, or the tie would be shifted and
        // shrunk along with the umbrella.
        using (c.At(-6, -4.4f, 1, scale: 0.85f))
        {
            c.Cut(Glaze(new(242, 110, 150)), "M-4 0L4 0L5.4 -9L-5.4 -9Z", 0.7f, 0.3f);
            c.Rod(TableThings.Ink, 0.3f, 0.3f, 0, new(2, -8, 0.4f), new(5, -15, 0.4f));
            c.Cut(Glaze(new(236, 92, 80)), "M-0.6 -13.4C1 -18 8 -18.6 10 -12.6Z", 0.7f, 0.3f);
        }
        using (c.At(8, -5, 1, scale: 0.62f))
            c.Put(LabThings.BowTie);
    });
}
