/*
 * Sets up the close-up of the violet bag and models the bag with its loose pieces. Two knobs are
 * dropped on the stumps of the clasp; after that the lid vanishes by itself and the contents
 * appear. The lock on the clasp lies in a hidden group that is handed to the script, and its
 * completion is reported back there. The models set the stumps, the arrows and the knobs by the
 * same side, -1 for down and 1 for up.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtVioletBag()
    {
        var opened = cloakroom.Part(CloakroomRoom.BagOpen).Hidden();
        var bag = ZoomShot(24, cloakroom.Area("violet bag", 750, 566, 190, 146), VioletBag.Ground);
        bag.Greets(Remark(21));
        // What lies in the bag starts hidden, although the lid covers it, and is shown by the last
        // step together with the stethoscope.
        var inside = bag.Rest("plaster and thermometer").Says("Pell_L11_Thermometer").Hidden();
        var stumps = bag.Group("stumps");
        var open = StepsOn(30, stumps);
        var stethoscope = bag.Collectable(Stethoscope, VioletBag.Stethoscope).Hidden();
        var lid = bag.Part(VioletBag.Lid);
        // Down comes first and up second, here as in places and found. The loop below joins the
        // three by index, so a change of order in one has to be made in all of them.
        var mounted = new[] { bag.Part(VioletBag.KnobForDown).Says(Remark(1)).Hidden(),
            bag.Part(VioletBag.KnobForUp).Says(Remark(1)).Hidden() };
        // The script gets the lines of the mounted knobs in that same order.
        script.WordsOfTheKnobs = [.. mounted.Select(knob => knob.Words)];
        script.BG3PinSolvingClue = bag.Area("in which order", 280, 440, 700, 200).Says(Remark(1));
        var places = new[] { stumps.Spot("stump for down", 330, 640, 250, 200), stumps.Spot("stump for up", 680, 640, 250, 200) };
        cloakroom.FromAfar(747, 574, width: 198, mounted);
        // Done after the distant view of the knobs is added, so that the open bag lies over it.
        opened.Object.MoveToFront();
        Action[] found = [script.BG3PinSolvingForGetBag1, script.BG3PinSolvingForGetBag2];
        for (var i = 0; i < 2; i++)
        {
            var knob = mounted[i];
            // The step has no fixed order between the knobs. Each one hides its own stump, so it
            // can't be filled twice, and calls its own method of the script before the shared one.
            open.Drop(Knob, places[i]).Says(Remark(20)).Sounds(InterfaceSounds.BrassLatch).Plays(0.4f, clip => clip.Appear(knob))
                .Hides(places[i]).Started.Calls(found[i]).Calls(script.BG3PinSolvingForGetBagAllDonetocanSolving);
        }
        // Needs no click: it runs once both knobs are in place. The lid goes first, and ThenNext
        // leads on to the step that shows the contents.
        open.Automatic().Sounds(HouseSounds.DrawerOpen).Plays(0.6f, clip => clip.Vanish(lid)).Shows(opened).ThenNext();
        open.Automatic().Shows(stethoscope, inside);

        var pressing = bag.Group("pressing the knobs").Hidden();
        // The board sits in a group that stays hidden here; showing it is left to whoever holds
        // BG3SolvingManager.
        knobs = Lock(4, pressing, new ClaspBoard(), script.BG3PinSolvingHasCompleted).Tips(2, 2);
        knobs.Opened.Says("Pell_L11_Rule_Clasp");
        script.BG3SolvingManager = pressing;
    }
}

/// <summary>On its clasp five umbrellas without handles, and two empty holes.</summary>
internal sealed class VioletBag() : SmallSet(MuseumLight.Cloakroom, centimetre: 15.6f, above: 8, far: 150)
{
    /// <summary>
    /// Stands above View because static fields are set in the order in which they are written.
    /// </summary>
    private static readonly Material Leather = Material.Leather.Of(new(120, 74, 160));

    private static readonly VioletBag View = new();
    public static Painting Ground { get; } = View.Background("violet-bag");
    public static Painting Stethoscope { get; } = View.Part("bag-stethoscope");
    public static Painting Lid { get; } = View.Part("bag-lid");
    public static Painting KnobForDown { get; } = View.Part("knob-for-down");
    public static Painting KnobForUp { get; } = View.Part("knob-for-up");

    protected override void Behind(Painter p) => p.Blurred(CloakroomRoom.Ground, -1500, -1150, 2.4f);

    /// <summary>Who has lost their handles can only be told apart by the stand.</summary>
    protected override void Build(Set set)
    {
        set.Boards(Material.Mahogany.Of(new(116, 62, 68)), 0, 28, 0, 110, 60);
        set.Shape(c =>
        {
            c.Block(Leather, new(0, 9, 0), new(63, 38, 26), 4);
            c.Block(Leather.Lit(-0.55f), new(0, -8, 0), new(56, 26, 19), 2, cut: true);
            foreach (var x in new[] { -28f, 28 })
                for (var y = -4; y < 27; y += 5)
                    c.Rod(Makings.Cloth(new(226, 196, 140)), 0.3f, 0.3f, 0, new(x, y, 13), new(x, y + 2.8f, 13));
            c.Blush(Leather, new(70, 40, 96, 160), new(-30, 26, 12), 10);
            c.Block(Material.Brass, new(0, 10.4f, 13), new(38, 23, 1.6f), 1.4f);
            c.Block(ClaspBoard.Velvet, new(0, 10.4f, 13.5f), new(35, 20, 1.2f), 0.5f);
            foreach (var (x, y) in new[] { (-18.2f, -0.3f), (18.2f, -0.3f), (-18.2f, 21.1f), (18.2f, 21.1f) })
                c.Ball(Material.Brass.Lit(0.15f), new(x, y, 13.8f), new Vector3(0.8f, 0.8f, 0.5f));
            // Five furled umbrellas, 6 apart from x = -12 to 12, so the row is centred on the
            // clasp.
            for (var i = 0; i < 5; i++)
                using (c.At(i * 6 - 12, 9.6f, 14, scale: 0.2f))
                    ClaspBoard.Furled(c);
            // The empty holes lie 8.6 to either side at height 16. The loose knobs at the end of
            // Build use the same numbers, so they sit exactly in them.
            foreach (var side in new[] { -1, 1 })
            {
                c.Ring(Material.Brass.Lit(-0.3f), new(side * 8.6f, 16, 13.9f), 2.3f, 0.6f);
                c.Ball(Makings.Dark, new(side * 8.6f, 16, 13.4f), new Vector3(2, 2, 0.9f));
                // The outline points up, since y grows downwards. On the left it is rolled by 180
                // degrees and points down, which matches the stump for down.
                using (c.At(side * 14.2f, 16, 14.3f, roll: side < 0 ? 180 : 0, scale: 0.062f))
                    c.Cut(Material.Brass, "M0 -38L30 4L11 4L11 38L-11 38L-11 4L-30 4Z", 12, 2);
            }
        });
        set.Put(Finds.Plaster, 19, 3, -2, turn: 20, roll: 12);
        set.Put(Finds.Thermometer, -20, 6, -4, roll: -8);
        set.Apart("bag-stethoscope", MuseumThings.Stethoscope, -3, 4, 0, turn: 10, roll: -10, scale: 1.1f);
        // The body of the bag begins at y = -10 and the lid reaches down to -8.5, so they overlap
        // and no gap shows while the bag is shut.
        set.Apart("bag-lid", new(c =>
        {
            c.Block(Leather.Lit(0.06f), new(0, -13, 0), new(64, 9, 27), 4);
            c.Block(Material.Brass, new(0, -8.4f, 0), new(65, 2.4f, 28), 0.8f);
            foreach (var x in new[] { -11f, 11 })
                c.Ring(Material.Brass, new(x, -17, 3), 2, 0.7f);
            c.Bend(Leather.Lit(-0.3f), 1.7f, 1.7f, 0, new(-11, -17, 3), new(-8, -24, 3), new(8, -24, 3), new(11, -17, 3));
            c.Block(Material.Brass.Lit(0.1f), new(0, -9, 14), new(9, 5, 2), 0.8f);
        }), 0, 0, 0);
        foreach (var (name, side) in new[] { ("knob-for-down", -1), ("knob-for-up", 1) })
            set.Apart(name, MuseumThings.Knob, side * 8.6f, 16, 13.4f, nod: 84, scale: 0.62f);
    }
}
