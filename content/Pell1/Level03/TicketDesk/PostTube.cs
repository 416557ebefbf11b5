/*
 * Sets up the post tube as a close-up with a two-step puzzle, and models what is seen there. The
 * full capsule must first go into the mouth; then the lever can be pulled, the capsule flies off
 * and the bill folder comes back. The scene method works with the pictures that the PostTube class
 * publishes, and changes the lever in the room behind to match.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtPostTube()
    {
        var tube = ZoomShot(32, desk.Area("post tube", 1300, 460, 210, 230), PostTube.Ground);
        tube.Refuses("Pell_L3_EmptyCapsule", Capsule).Refuses(Line(47));
        // Both steps belong to this sequence and are added in the order of play: first the drop,
        // then the lever.
        var send = StepsIn(28, tube);
        var folder = tube.Collectable(BillFolder, PostTube.Folder).Hidden();
        var (capsule, down) = (tube.Part(PostTube.Capsule).Hidden(), tube.Part(PostTube.LeverDown).Hidden());
        // Two things share the picture of the raised lever. This one merely speaks; the hidden one
        // below it is the step's target. The drop swaps them, so nothing seems to change though
        // the lever now works.
        var idle = tube.Part(PostTube.LeverUp).Says(Line(46));
        var lever = tube.Part(PostTube.LeverUp).Hidden();
        var (upInRoom, downInRoom) = (desk.Part(TicketDeskRoom.LeverUp), desk.Part(TicketDeskRoom.LeverDown).Hidden());
        send.Drop(FullCapsule, PostTube.Mouth).Says(Line(46)).Refuses("Pell_L3_EmptyCapsule", Capsule).Refuses(Line(47)).Sounds(HouseSounds.MetalClang)
            .Plays(0.5f, clip => clip.Appear(capsule)).Hides(idle).Shows(lever);
        // Times lie within a clip of 4.4: the levers change places by 0.1, the capsule goes soon
        // after, and the folder appears from 3.9, leaving a long wait for the flight. Afterwards
        // the lever in the room is swapped too, so both views agree.
        send.Click(lever).Sounds(QuaySounds.CapsuleFlies)
            .Plays(4.4f, clip => clip.Vanish(lever, until: 0.1f).Appear(down, until: 0.1f).Vanish(capsule, 0.2f, 0.5f)
                .Appear(folder, 3.9f))
            .Hides(upInRoom).Shows(downInRoom);
    }
}

/// <summary>The brass mouth of the post tube. It hums.</summary>
internal sealed class PostTube() : SmallSet(QuayLight.TicketDesk, centimetre: 12, above: 8, far: 140)
{
    /// <summary>
    /// Must come before the pictures below, since static initialisers run in textual order and
    /// these read it.
    /// </summary>
    private static readonly PostTube View = new();
    public static Painting Ground { get; } = View.Background("post-tube");
    public static Painting Mouth { get; } = View.Detail("post-tube-mouth");
    public static Painting Capsule { get; } = View.Part("post-tube-capsule");
    public static Painting LeverUp { get; } = View.Part("post-tube-lever-up");
    public static Painting LeverDown { get; } = View.Part("post-tube-lever-down");
    public static Painting Folder { get; } = View.Part("post-tube-folder");

    protected override void Behind(Painter p) =>
        p.Blocks(Whole, Material.Tile.Of(new(126, 46, 46)), 130, 130, 7, shift: 0, vary: 0.08f);

    protected override void Build(Set set)
    {
        var brass = Material.Brass.Lit(-0.04f);
        set.Shape(c =>
        {
            c.Rod(brass, 13, 13, 0, new(-10, -70, 2), new(-10, -20, 2));
            foreach (var y in new[] { -33f, -26 })
                c.Hoop(brass.Lit(0.14f), y, 13.2f, 1.4f, -10, 2);
            c.Ball(brass, new(-10, 0, 0), new Vector3(25, 24, 14), join: 6);
        });
        // Mouth asks for a detail by this same name, so the two strings must be changed together.
        set.Named("post-tube-mouth", new(c =>
        {
            using (c.At(0, 0, 0, 0, 90))
            {
                c.Turned(brass.Lit(0.08f), "M0 0L17 0L19 -4L18.4 -6L15.4 -6L14 -3L0 -3Z", 0.6f);
                c.Turned(new(new(40, 26, 38), Grain.None), "M0 -2L14.4 -2L14.4 -3.6L0 -3.6Z", 0.1f);
            }
            c.Ball(new(new(24, 16, 28), Grain.None), new(0, 1, 3), new Vector3(11, 11, 1.2f));
            // Eight rivets, 45 degrees apart from 22 to 337, sit 21.6 from the centre, outside the
            // turned ring with its radius of 19.
            for (var i = 0; i < 8; i++)
                using (c.At(0, 0, 0, roll: i * 45 + 22))
                    c.Ball(Material.Steel, new(0, -21.6f, 1), new Vector3(1.3f, 1.3f, 0.9f));
        }), -10, 0, 12);
        set.Shape(c =>
        {
            c.Block(Material.Mahogany.Lit(0.2f), new(-10, 30, 14), new(66, 3.4f, 30), 1.2f);
            foreach (var x in new[] { -34f, 14 })
                c.Bend(brass, 1.4f, 1.2f, 0, new(x, 44, 0), new(x, 38, 8), new(x, 32, 20));
            c.Block(Material.Steel, new(34, 2, 1), new(13, 42, 6), 2);
            c.Block(Makings.Dark, new(34, 2, 4), new(3, 33, 2), 0.8f);
            c.Bolts(Material.Brass, new(34, 2, 4), 9, 37, 0.9f);
        });
        set.Put(Finds.RubberStamp, 16, 28.3f, 16, 20);
        set.Apart("post-tube-capsule", new(c =>
        {
            using (c.At(0, 0, 0, 90))
            using (c.At(0, 3.6f, 0))
                c.Put(QuayThings.Capsule);
        }), -10, 0, 14, scale: 1.9f);
        // Both levers are placed at the same point on the slotted plate, so swapping the pictures
        // looks like one lever turning.
        set.Apart("post-tube-lever-up", Lever(-14), 34, 2, 4);
        set.Apart("post-tube-lever-down", Lever(14), 34, 2, 4);
        set.Apart("post-tube-folder", QuayThings.BillFolder, -12, 27.4f, 26, 6, -68);
    }

    /// <summary>
    /// The sign of y picks the position: -14 puts the knob above the pivot, 14 below it. The rod
    /// starts at 0.4 of that height and leans forward to depth 8, where the knob at depth 10 covers
    /// its end.
    /// </summary>
    private static Sculpture Lever(float y) => new(c =>
    {
        c.Rod(Material.Steel.Lit(0.15f), 1.2f, 1.1f, 0, new(0, y * 0.4f, 0), new(0, y, 8));
        c.Ball(Makings.Glaze(Makings.Red), new(0, y, 10), 3.3f);
    });
}
