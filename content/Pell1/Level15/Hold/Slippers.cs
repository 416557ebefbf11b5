/*
 * Lets the player tip a toy crate out of a bulging slipper beside the hammock. AtSlippers opens
 * the close view, waits for a click on the slipper and plays the clip that uncovers the crate.
 * SlippersView paints the ground, the slipper and the crate separately, so that they can move
 * apart. The full slipper in the room is hidden too, which leaves the empty one painted in
 * HoldRoom's ground.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private void AtSlippers()
    {
        var far = hold.Part(HoldRoom.FullSlipper);
        var slippers = ZoomShot(25, hold.Area("slippers", 490, 920, 130, 90), SlippersView.Ground);
        var tip = StepsIn(9, slippers);
        // Hidden at first, so the crate cannot be taken before the slipper has been tipped.
        var toy = slippers.Collectable(ToyCrate, SlippersView.ToyCrate).Hidden();
        var slipper = slippers.Part(SlippersView.Slipper);
        // The crate is shown at the start, still under the slipper. The slipper slides until 0.7
        // and fades from 0.35 on, so it is gone when it stops.
        tip.Click(slipper).Sounds(HouseSounds.Cloth).Plays(0.8f, clip => clip.Show(toy).Shift(slipper, 60, 130, until: 0.7f).Vanish(slipper, 0.35f, 0.7f)).Hides(far).Started.Says(Line(29));
    }
}

/// <summary>Beside the hammock. Even the alarm clock wears a scarf.</summary>
internal sealed class SlippersView() : HoldView(560, 960, centimetre: 17, above: 44, far: 120)
{
    private static readonly SlippersView View = new();
    public static Painting Ground { get; } = View.Background("slippers");
    public static Painting Slipper { get; } = View.Part("slipper-that-bulges");
    public static Painting ToyCrate { get; } = View.Part("toy-crate-on-the-boards");

    protected override void Build(Set set)
    {
        set.Boards(Boards, 0, 10, 0, 110, 90, 4, 5);
        set.Shape(c =>
        {
            c.Ball(Makings.Cloth(new(178, 74, 66)), new(0, 10, 4), new Vector3(33, 1.2f, 21));                 // a mat, plaited out of old socks
            for (var i = 1; i < 5; i++)
                using (c.At(0, 9.2f, 4, nod: 90))
                    c.Ring(Makings.Cloth(i % 2 == 0 ? new(226, 200, 150) : new(70, 110, 112)), default, i * 4.4f, 1.2f);
            // This slipper stays in the ground; its bulging partner is the part placed at x 11
            // below.
            using (c.At(-11, 8.6f, 4, 80, scale: 1.2f))
                LibraryFurniture.Slipper(c, new(88, 130, 140), 1);
        });
        set.Put(Finds.AlarmClock, -29, 10, -14, turn: 20, scale: 1.2f);
        set.Shape(c =>
        {
            using var clock = c.At(-29, 4, -14, turn: 20);
            c.Hoop(Makings.Cloth(new(214, 170, 90)), 2, 8, 2.4f);
            c.Bend(Makings.Cloth(new(214, 170, 90)), 2.2f, 2, 0, new(4, 2, 7.4f), new(6, 5, 9.4f), new(9, 6, 12));
        });
        set.Put(Furniture.StormLantern, 29, 10, -17, scale: 0.8f);
        set.Put(Finds.OpenBook, 27, 9, 13, turn: -24, scale: 0.8f);
        set.Apart("toy-crate-on-the-boards", HoldThings.ToyCrate, 11, 9, 3, turn: 16, scale: 1.06f);
        set.Apart("slipper-that-bulges", new(c =>
        {
            using var there = c.At(11, 8.6f, 5, 100, scale: 1.2f);
            var felt = Makings.Cloth(new(88, 130, 140));
            LibraryFurniture.Slipper(c, felt.Color, 1);
            // The box is 13.2 wide at this scale and the crate's rim about 12.7, so the bulge is
            // large enough for what comes out of it.
            c.Block(felt.Lit(0.05f), new(2.6f, -6, 0), new(11, 11, 11), 2.2f);                                // what feet have corners?
        }), 0, 0, 0);
    }
}
