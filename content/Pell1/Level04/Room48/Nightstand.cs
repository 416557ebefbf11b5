/*
 * Runs the close-up of the nightstand and models what is seen there. AtNightstand wires the steps:
 * hang up the receiver and plug in the cord in either order, push the telephone aside, take the
 * photo. What can be clicked or said at each point follows from which overlays and groups are
 * shown, and the room behind is kept in step with the close-up. Nightstand builds the scene in
 * Build and lays the flat photo on it in Air; its cords and plug come from shared helpers. In the
 * set, y grows downward, so whatever lies on the table has a y a little less than Table.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    /// <summary>The receiver and the plug can be seen to in any order. Then the telephone wobbles, and shows why.</summary>
    private void AtNightstand(Place day)
    {
        var table = ZoomShot(37, day.Area("nightstand", 1070, 524, 190, 276), Nightstand.Ground);
        var tidy = StepsIn(27, table);
        var photo = table.Part(Nightstand.Photo).Says("Pell_L4_Underneath");
        // Hidden until the telephone is out of the way; before that the photo only answers with a
        // line.
        var take = table.Over(Nightstand.Photo).Hidden();
        var pulled = table.Part(Nightstand.PlugIn).Hidden();
        var pulledBeside = table.Part(Nightstand.PlugInBeside).Hidden();
        var body = table.Part(Nightstand.Telephone).Says(Line(37));
        var hung = table.Part(Nightstand.Hung).Hidden();
        // Finished copies of the telephone and its receiver, Aside to the right of the first ones.
        // They take over when the push has been played, so the end state does not rest on parts
        // left shifted.
        var beside = table.Group("telephone beside the photo").Hidden();
        beside.Part(Nightstand.Telephone, Nightstand.Telephone.Place.X + Nightstand.Aside, Nightstand.Telephone.Place.Y);
        beside.Part(Nightstand.Hung, Nightstand.Hung.Place.X + Nightstand.Aside, Nightstand.Hung.Place.Y);
        // Covers the telephone once the plug is in, and names what is still missing. The group
        // below does the same for the receiver.
        var hasPlug = table.Over(Nightstand.Telephone).Says("Pell_L4_Receiver").Hidden();
        var hasReceiver = table.Group("receiver is on").Hidden();
        hasReceiver.Over(Nightstand.Telephone).Says("Pell_L4_Plug");
        // Needs both repairs: the receiver shows the group that holds it, and the plug shows the
        // overlay itself. With the plug first, it is switched on inside a group that is still
        // hidden, and comes up with the group.
        var lift = hasReceiver.Over(Nightstand.Telephone).Hidden();
        var plug = table.Part(Nightstand.PlugOut);
        var receiver = table.Part(Nightstand.Receiver);
        // The same receiver as seen from across the room, so the first step has to change both
        // views.
        var (offInRoom, onInRoom) = (day.Part(Room48.ReceiverOff), day.Part(Room48.ReceiverOn).Hidden());
        // Both repairs report to TelephoneCanRing, so the script hears of each, whichever comes
        // first.
        tidy.Click(receiver).Sounds(HouseSounds.LockNotch).Plays(0.5f, clip => clip.Vanish(receiver).Appear(hung))
            .Hides(offInRoom).Shows(hasReceiver, onInRoom).Completed.Calls(script.TelephoneCanRing);
        tidy.Click(plug).Sounds(HouseSounds.LockNotch).Plays(0.5f, clip => clip.Vanish(plug).Appear(pulled)).Shows(hasPlug, lift)
            .Completed.Calls(script.TelephoneCanRing);
        tidy.Click(lift).Sounds(InterfaceSounds.WoodKnock).Plays(1.3f, clip =>
        {
            // Body and hung receiver take the same way, first towards the viewer and then to the
            // right, or the receiver would drift off its cradle. The way ends at Aside, 0, exactly
            // where the copies lie.
            foreach (var part in new[] { body, hung })
            {
                clip.Shift(part, 60, 110, until: 0.4f)
                    .Shift(part, Nightstand.Aside, 0, until: 1.1f, ease: Ease.InOutSine);
            }
            // The cord cannot slide along, since its plug stays in the wall. So one picture of it
            // fades out by 0.6 and the other, with its end further right, fades in from 0.7.
            clip.Vanish(pulled, 0.2f, 0.6f).Appear(pulledBeside, 0.7f, 1.1f).At(1.1f, Sound(InterfaceSounds.WoodKnock).Play);
        }).Hides(hasReceiver, hasPlug, body, hung, pulled).Shows(beside, pulledBeside, take);
        tidy.Click(take).Plays(0.2f, clip => clip.Vanish(photo))
            .Hides(take).ThenCloses(1.2f).Completed.Calls(script.BG5_AfterTookPhoto);
        // Once the script counts the photo as taken, the photo and the whole close-up are gone,
        // whatever the steps above have shown.
        script.PhotoIsTaken.Hides(take, photo, table);
    }
}

/// <summary>A telephone that was meant to be quiet. Under it lies something that was meant to be found.</summary>
internal sealed class Nightstand() : SmallSet(HotelLight.Room, centimetre: 14, above: 22, far: 140)
{
    /// <summary>
    /// Height of the table top and the x of the telephone, in the units of the set. The cords start
    /// from Left, but their other points are plain numbers and do not follow it.
    /// </summary>
    private const float Table = 15, Left = -8;

    private static readonly Nightstand View = new();
    public static Painting Ground { get; } = View.Background("nightstand");
    public static Painting Photo { get; } = View.Part("nightstand-photo");
    public static Painting Telephone { get; } = View.Part("nightstand-telephone");
    public static Painting Hung { get; } = View.Part("nightstand-hung");
    public static Painting Receiver { get; } = View.Part("nightstand-receiver");
    public static Painting PlugOut { get; } = View.Part("nightstand-plug-out");
    public static Painting PlugIn { get; } = View.Part("nightstand-plug-in");
    public static Painting PlugInBeside { get; } = View.Part("nightstand-plug-in-beside");

    /// <summary>How far the telephone is put aside.</summary>
    public const int Aside = 370;

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            // Thirteen strips, 9 apart and 9.1 wide, so they overlap by a hair and leave no gap.
            // Testing for 0 also works left of the middle, where -5 % 2 is -1.
            for (var i = -6; i <= 6; i++)                                                       // the wallpaper
                c.Block(HotelMaterials.Sage.Lit(i % 2 == 0 ? -0.06f : 0.1f), new(i * 9, -16, -26), new(9.1f, 70, 2), 0.2f);
            // Each line falls in the middle of a paler, odd strip: i = 0 gives 9, the centre of
            // strip 1.
            for (var i = -3; i <= 3; i++)
                c.Rod(HotelMaterials.Gold, 0.3f, 0.3f, 0, new(i * 18 + 9, -50, -24.8f), new(i * 18 + 9, 20, -24.8f));
            // InSocket repeats this x and y for the plug; move them together.
            c.Block(HotelMaterials.Enamel, new(38, -9, -24.4f), new(11, 11, 2), 1.4f);           // a socket
            foreach (var x in new[] { -2f, 2 })
                c.Ball(Makings.Dark, new(38 + x, -9, -23.4f), new Vector3(0.9f, 0.9f, 0.4f));
        });
        set.Boards(HotelMaterials.Cherry.Lit(0.1f), 0, Table, -2, 104, 46, boards: 3);
        set.Shape(c => c.Block(HotelMaterials.Cherry, new(0, Table + 12, 18), new(100, 18, 4), 1));
        set.Shape(c =>                                                                          // a doily
        {
            using var cloth = c.At(Left + 2, Table, 0);
            c.Turned(Cloth(new(226, 208, 192)), "M0 0L18.6 0L18.6 -0.5L0 -0.5Z", 0.2f);
            for (var i = 0; i < 30; i++)
            {
                // Thirty balls stand 12 degrees apart, about 3.9 from one to the next, on a ring
                // just outside the cloth's edge at 18.6.
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 30);
                c.Ball(Cloth(new(226, 208, 192)), new(sin * 18.8f, -0.2f, cos * 18.8f), new Vector3(1.9f, 0.4f, 1.9f));
            }
        });
        set.Put(RoomFurniture.Lamp, -36, Table, -15);
        set.Shape(c =>                                                                          // the hotel's paper, unused
        {
            using var pad = c.At(37, Table, 12, -14);
            c.Block(HotelMaterials.Plush, new(0, -0.5f, 0), new(12, 1, 16), 0.3f);
            c.Block(Paper.Lit(0.08f), new(0, -1.3f, 0.4f), new(11, 1, 14.4f), 0.2f);
            c.Ball(HotelMaterials.Gold, new(0, -1.8f, -5), new Vector3(1.6f, 0.3f, 1.2f));
            c.Rod(Glaze(Mustard), 0.5f, 0.5f, 0, new(-6, -2.2f, 4), new(4.6f, -2.2f, 1));
        });
        set.Apart("nightstand-telephone", HotelTelephone.Body, Left, Table - 0.5f, 0);
        // Put at the very place of the body, so that the receiver sits on its cradle.
        set.Apart("nightstand-hung", HotelTelephone.HungUp, Left, Table - 0.5f, 0);
        set.Apart("nightstand-receiver", new(c =>
        {
            using (c.At(-30, Table - 0.4f, 9, 58))
                c.Put(HotelTelephone.Receiver);
            Cord(c, new(Left - 12, Table - 2, 8), new(-19, Table - 0.8f, 14), new(-23, Table - 0.8f, 21), new(-30, Table - 0.8f, 23), new(-35, Table - 1.6f, 19));
        }), 0, 0, 0);
        set.Apart("nightstand-plug-out", new(c =>
        {
            Cord(c, new(Left + 13, Table - 2, -4), new(12, Table - 0.8f, 2), new(16, Table - 0.8f, -6), new(21, Table - 1.4f, -5));
            using (c.At(24, Table - 2, -5, 10, 0, 90))
                Plug(c);
        }), 0, 0, 0);
        set.Apart("nightstand-plug-in", new(c => InSocket(c, Left + 13)), 0, 0, 0);
        // The end at the telephone moves from Left + 13 = 5 to 33. This is the push by Aside in
        // units of the set, so a new Aside needs a new number here.
        set.Apart("nightstand-plug-in-beside", new(c => InSocket(c, 33)), 0, 0, 0);
    }

    /// <summary>It lies, so its far side is the shorter one.</summary>
    protected override void Air(Scenery s) => s.Apart("nightstand-photo", p =>
    {
        // Squeezes heights towards y 700, which itself stays put: the photo's 790 lands at 700 +
        // 90 * 0.62, about 756.
        using var lying = p.In(SKMatrix.CreateScale(1, 0.62f, 0, 700));
        p.Put(HotelItems.Photo with { Turn = 74 }, 500, 790, 250, Footing.Lying);
    });

    private static void InSocket(Clay c, float from)
    {
        // The second point lies halfway to the socket, so one path serves both places: from 5 it
        // is at 21.5, from 33 at 35.5. Then the cord drops behind the table and climbs to the
        // plug.
        Cord(c, new(from, Table - 2, -8), new((from + 38) / 2, Table - 0.8f, -14), new(38, Table - 5, -16), new(38.6f, -2, -13), new(38, -9, -16.6f));
        // Tipped by a quarter turn, so that the pins, which look up in Plug, point into the wall.
        using (c.At(38, -9, -21, 0, -90))
            Plug(c);
    }

    private static void Cord(Clay c, params Vector3[] way) => c.Bend(HotelTelephone.Black, 0.7f, 0.7f, 0, way);

    /// <summary>Its pins look up.</summary>
    private static void Plug(Clay c)
    {
        c.Turned(HotelTelephone.Black, "M0 4L1.4 4L3 1L3 -2.4L0 -2.4Z", 0.6f);
        foreach (var x in new[] { -1.2f, 1.2f })
            c.Rod(Brass, 0.5f, 0.5f, 0, new(x, -2, 0), new(x, -5, 0));
    }
}
