/*
 * Restores the power in the ticket office and models the fuse holder seen from near. AtFuseBox
 * first wants the fuse dropped into its clips, which uncovers the working lever; pulling that
 * lights the lamp, swaps the sleeping part in the room for the waking one, closes the close-up and
 * calls the script. FuseHolder sculpts the box once and keeps fuse, lamp and both lever positions
 * apart from the background, so that the clips can show and hide them.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    /// <summary>A fuse, a lever, and a bank opens its eyes.</summary>
    private void AtFuseBox()
    {
        var (asleep, awake) = (office.Part(TicketOffice.Asleep), office.Part(TicketOffice.Awake).Hidden());
        var box = ZoomShot(6, office.Area("fuse box", 1121, 478, 72, 144), FuseHolder.Ground);
        var power = StepsIn(3, box);
        var fuse = box.Part(FuseHolder.Fuse).Hidden();
        var lamp = box.Part(FuseHolder.Lamp).Hidden();
        var (up, down) = (box.Part(FuseHolder.LeverUp), box.Part(FuseHolder.LeverDown).Hidden());
        // The picture of the lever lies where the two areas below lie. It lets touches through so
        // that they, and not the picture, answer.
        up.Object.Get<Engine.Image>()!.TakesHits = false;
        var early = box.Area("lever, too early", FuseHolder.LeverUp.Area).Says("Pell_L18_Lever");
        box.Area(FuseHolder.Acorn).Says("Pell_L18_Acorn");
        var lever = box.Area("lever", FuseHolder.LeverUp.Area).Hidden();
        // StepsIn is not told to keep an order here. This swap does it: the lever that works stays
        // hidden until the fuse is in, and the one that only talks goes away at the same moment.
        power.Drop(Fuse, FuseHolder.Fuse).Says(Line(7)).Sounds(HouseSounds.LockNotch).Plays(0.4f, clip => clip.Appear(fuse, 0, 0.2f)).Hides(early).Shows(lever);
        // Lever, sparks and lamp are done by 0.4 of a clip that lasts 1.3, and the close-up closes
        // at 1.4, so there is time to look at the light. The script call hangs on the start of the
        // step and doesn't wait for the clip.
        power.Click(lever).Sounds(HouseSounds.LampOn).Plays(1.3f, clip => clip.Hide(up, 0.1f).Show(down, 0.1f).At(0.3f, Sound(HouseSounds.Sparks).Play).Appear(lamp, 0.3f, 0.4f))
            .Hides(lever, box, asleep).Shows(awake).ThenCloses(1.4f).Started.Calls(script.BG1EnableATM);
    }
}

/// <summary>Two clips with nothing between them, and a lever.</summary>
internal sealed class FuseHolder() : OfficeView(1130, 470, centimetre: 12.6f, above: 2, far: 200)
{
    /// <summary>
    /// Shared by the unlit lamp in the background and the burning one kept apart. The burning ball
    /// is 3.6 against 3.4, so it covers the dark glass as long as both have the same middle.
    /// </summary>
    private const float LampY = 14;

    private static readonly FuseHolder View = new();
    public static Painting Ground { get; } = View.Background("fuse-holder");
    public static Painting Fuse { get; } = View.Part("fuse-in-its-holder");
    public static Painting LeverUp { get; } = View.Part("zoo-lever-up");
    public static Painting LeverDown { get; } = View.Part("zoo-lever-down");
    public static Painting Acorn { get; } = View.Detail("acorn-as-a-spare-fuse");
    public static Painting Lamp { get; } = View.Part("lamp-of-the-bank");

    protected override void Build(Set set)
    {
        var tin = Steel.Of(new(142, 164, 176));
        set.Shape(c =>
        {
            c.Block(tin, new(0, 0, -8), new(78, 62, 12), 3);
            // Hollows the box: 68 by 52 out of 78 by 62 leaves a rim of 5 all round. The tin
            // reaches from z -14 to -2 and the cut from -7 to 5, so a back 7 thick remains.
            c.Block(tin.Lit(-0.3f), new(0, 0, -1), new(68, 52, 12), 2, cut: true);
            using (c.At(-39, 0, -2, -62))        // its door
                c.Block(tin.Lit(0.08f), new(-33, 0, 0), new(66, 61, 2), 0.9f);
        });
        set.Shape(c =>
        {
            c.Block(new(new(74, 84, 106), Grain.Stone, 1, 0.6f), new(0, 0, -7), new(66, 50, 3), 1);
            c.Bolts(Brass, new(0, 0, -5), 58, 42, 1.5f);
        });
        set.Shape(c =>        // china, and two brass clips
        {
            c.Block(OfficeFinds.China, new(-17, 0, -4), new(13, 36, 4), 1.6f);
            foreach (var side in AnimalParts.Sides)
            {
                c.Block(Brass, new(-17, side * 9.6f, -1), new(8, 3.4f, 3), 0.7f);
                // Each spring starts 3.6 from the middle of the clip, bulges to 4.68 and closes to
                // 3.24, which makes it look as if it grips.
                foreach (var x in new[] { -3.6f, 3.6f })
                    c.Bend(Brass, 0.9f, 0.7f, 0, new(-17 + x, side * 9.6f, 0), new(-17 + x * 1.3f, side * 9.6f, 3), new(-17 + x * 0.9f, side * 9.6f, 5.4f));
                c.Bend(side < 0 ? OfficeClay.Coral : OfficeFinds.Blue, 0.9f, 0.9f, 0, new(-17, side * 14, -2), new(-17, side * 19, 0), new(-8, side * 21, 0), new(2, side * 19, 0), new(9, side * 14, -2));
            }
        });
        set.Shape(c =>
        {
            c.Block(OfficeClay.Black, new(11, 0, -4), new(14, 32, 4), 1.6f);
            c.Block(Brass, new(11, 0, -2.4f), new(3.4f, 24, 3), 0.7f);
            // Above who has the current by day, below who gets it now, with a lamp.
            using (c.At(26, -11, -4.6f, scale: 1.1f))
                c.RisingSun(OfficeFinds.Sunny, default, 2.4f);
            using (c.At(26, 7, -4.6f, scale: 0.62f))
                OfficeFinds.SmallElephant(c, OfficeClay.Rose);
            c.Ring(Brass, new(26, LampY, -4), 3.8f, 0.9f);
            c.Ball(Glass(new(96, 66, 84)), new(26, LampY, -4), 3.4f);
        });
        set.Named("acorn-as-a-spare-fuse", Finds.Acorn, -26, 24.6f, 0, scale: 0.6f);
        set.Apart("lamp-of-the-bank", new(c => c.Ball(OfficeClay.Burning, default, 3.6f)), 26, LampY, -4);
        set.Apart("fuse-in-its-holder", OfficeFinds.Fuse, -17, 11.4f, 3.4f, scale: 1.6f);
        set.Apart("zoo-lever-up", new(c => Lever(c, -1)), 11, 0, 0);
        set.Apart("zoo-lever-down", new(c => Lever(c, 1)), 11, 0, 0);
    }

    /// <summary>
    /// Drawn around its own pivot, so up and down can be put at the same point and seem to be one
    /// lever. As y grows downwards, way -1 puts the knob at -14, which is up, and 1 puts it at 14.
    /// </summary>
    private static void Lever(Clay c, int way)
    {
        c.Rod(Steel.Lit(0.2f), 1.5f, 1.3f, 0, new(0, 0, 0), new(0, way * 12, 9));
        c.Ball(OfficeClay.Coral, new(0, way * 14, 10), 3.7f);
    }
}
