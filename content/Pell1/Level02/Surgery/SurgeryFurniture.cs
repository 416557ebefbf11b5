/*
 * Models the furniture of the surgery in clay. A sculpture is a lambda that sets blocks, rods and
 * turned profiles around an origin on the floor; y falls below zero as things rise, and z grows
 * towards the viewer. The biscuit tin and its lid are separate sculptures built in one frame, so
 * the room can put both at one spot and take the lid away. The public heights tell callers where
 * the trolley's boards are.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>What stands in the surgery, as its close-ups show it.</summary>
internal static class SurgeryFurniture
{
    /// <summary>How high its boards are.</summary>
    public const float Top = 91, Lower = 34;

    /// <summary>
    /// Inside this class the bare name means this darker chrome; where the brighter one is wanted,
    /// SurgeryMaterials.Chrome is written in full.
    /// </summary>
    private static readonly Material Chrome = SurgeryMaterials.Chrome.Lit(-0.1f);

    /// <summary>A trolley of pink enamel, with the biscuit tin and the steriliser on its lower board.</summary>
    public static Sculpture Trolley { get; } = new(c =>
    {
        foreach (var y in new[] { -Top, -Lower })
        {
            // The board is 4 thick and its middle lies 2 below y, so its upper face is exactly at
            // -Top or -Lower. SurgeryRoom counts on this when it stands the tray and its
            // neighbours there.
            c.Block(SurgeryMaterials.PinkEnamel.Lit(-0.1f), new(0, y + 2, 0), new(142, 4, 42), 1.6f);
            foreach (var z in new[] { -21f, 21 })
                c.Rod(Chrome, 1, 1, 0, new(-71, y - 4, z), new(71, y - 4, z));
        }
        foreach (var x in new[] { -68f, 68 })
            foreach (var z in new[] { -19f, 19 })
            {
                // The posts end at -96, just above the upper rails at -95. The castors have a
                // radius of 4 and their middle at -4, so they touch the floor.
                c.Rod(Chrome, 1.7f, 1.7f, 0, new(x, -7, z), new(x, -Top - 5, z));
                c.Ball(Makings.Dark, new(x, -4, z), new Vector3(4, 4, 2.2f));
            }
        using (c.At(-36, -Lower, 2, scale: 1.22f))
        {
            c.Turned(SurgeryMaterials.PinkEnamel.Lit(-0.1f), "M0 0L15.4 0L15.6 -16L0 -16Z", 0.6f);
            // The cut starts 4 above the base and goes on to -18, past the rim at -16, which makes
            // the tin hollow and open at the top.
            c.Turned(SurgeryMaterials.CreamEnamel.Lit(-0.24f), "M0 -4L14.4 -4L14.4 -18L0 -18Z", 0.2f, cut: true);
            c.Heart(Makings.Glaze(new(206, 84, 106)), new(0, -7.6f, 15.4f), 4.6f);
        }
        using (c.At(34, -Lower, 2, scale: 0.86f))
        {
            c.Block(SurgeryMaterials.Chrome.Lit(-0.2f), new(0, -15, 0), new(66, 26, 38), 5);
            c.Block(SurgeryMaterials.Chrome.Lit(-0.1f), new(0, -31, 0), new(66, 7, 38), 3);
            c.Ball(SurgeryMaterials.PinkEnamel, new(0, -36, 0), new Vector3(5, 2.6f, 3));
            c.Gauge(SurgeryMaterials.Chrome, Makings.White, new(-18, -14, 19.4f), 6.4f);
            c.Ball(Makings.Glaze(new(240, 92, 80)) with { Glow = 0.6f }, new(20, -14, 19.6f), new Vector3(3.4f, 3.4f, 1.6f));
        }
    });

    /// <summary>The lid of the biscuit tin on that trolley.</summary>
    public static Sculpture TinLid { get; } = new(c =>
    {
        // This frame must stay equal to the tin's in Trolley, for the lid is made to fit it: a
        // radius of 16.4 over 15.6, and a lower edge at -15, 1 below the tin's rim.
        using var on = c.At(-36, -Lower, 2, scale: 1.22f);
        c.Turned(SurgeryMaterials.CreamEnamel.Lit(-0.12f), "M0 -15L16.4 -15L16.6 -18.4L14 -19.4L0 -19.8Z", 0.5f);
        c.Turned(SurgeryMaterials.Chrome, "M0 -19.6L2 -19.6L1.4 -21L2.6 -22.2L2.2 -23.6L0 -24Z", 0.4f);
    });

    /// <summary>Where he can put down a cup.</summary>
    public static Sculpture SideTable { get; } = new(c =>
    {
        c.Turned(SurgeryMaterials.Chrome, "M0 0L15 0C15 -2 8 -3 3 -4L0 -4Z", 0.4f);
        c.Rod(SurgeryMaterials.Chrome, 1.6f, 1.6f, 0, new(0, -3, 0), new(0, -72, 0));
        using var top = c.At(0, -76, 0);
        TableTop(c);
    });

    /// <summary>
    /// Works around whatever origin the clay has at the moment, so the caller sets the height
    /// first. The surface then lies at about 0 and the board goes down to 3.4.
    /// </summary>
    public static void TableTop(Clay c)
    {
        c.Turned(SurgeryMaterials.PinkEnamel.Lit(-0.12f), "M0 0L21 0L22 1L21 3.4L0 3.4Z", 0.6f);
        c.Turned(SurgeryMaterials.CreamEnamel.Lit(-0.16f), "M0 -0.2L19.6 -0.2L19.6 0.6L0 0.6Z", 0.2f);
    }

    /// <summary>A chair for whoever waits, from behind. Grandfather's hat waits on it.</summary>
    public static Sculpture HatOnChair { get; } = new(c =>
    {
        var leather = SurgeryMaterials.PinkLeather.Of(new(112, 176, 158));
        c.Block(SurgeryMaterials.PinkLeather, new(0, -44, -6), new(48, 10, 46), 4);
        // One tube makes both legs and the frame of the back: up from the floor on one side,
        // across at -93 and down on the other.
        c.Bend(Chrome, 1.8f, 1.8f, 0, new(-27, 0, 20), new(-27, -60, 19), new(-26, -88, 20), new(-14, -93, 21), new(14, -93, 21), new(26, -88, 20),
            new(27, -60, 19), new(27, 0, 20));
        c.Block(leather, new(0, -68, 20), new(49, 44, 8), 5);
        // The back is 8 thick around z = 20 and so ends at 24; the seams lie at 24.2 to show on
        // its surface.
        foreach (var x in new[] { -14f, 14 })
            c.Rod(leather.Lit(-0.3f), 0.6f, 0.6f, 0, new(x, -87, 24.2f), new(x, -49, 24.2f));
        c.Heart(Makings.Glaze(new(206, 84, 106)) with { Gloss = 0.2f }, new(0, -67, 24), 7);
        using (c.At(11, -92, 16, 24, 8, 13))
            c.Put(ParkedCar.Hat);
    });

    /// <summary>The frame in which the wall turns, as thick as the wall, and the waiting room behind it.</summary>
    public static Sculpture WayBack { get; } = new(c =>
    {
        const float half = 34, high = 190, deep = 56;
        // Eight strips of 9.5 reach from -34 to 42. That is more than the opening's 34, so the
        // back still closes behind the side wall at 39.
        for (var i = 0; i < 8; i++)
            c.Block(Paper(i), new(-half + (i + 0.5f) * 9.5f, -high / 2, -deep - 1), new(9.5f, high + 10, 2), 0.1f);
        // Four strips of 10 run from -56 to -16. The posts begin at -17, so no gap opens between
        // wall and frame.
        for (var i = 0; i < 4; i++)
            c.Block(Paper(i + 1), new(half + 5, -high / 2, -deep + 5 + i * 10), new(2, high + 6, 10), 0.1f);
        // Tiles of 14.6 at steps of 15 leave joints of 0.4. Row and column added together decide
        // the shade, -0.4 when even and -0.7 when odd, as on a chessboard.
        for (var row = 0; row < 4; row++)
            for (var i = 0; i < 5; i++)
                c.Block(SurgeryMaterials.PinkEnamel.Lit((i + row) % 2 * -0.3f - 0.4f), new(-half + 4 + i * 15, 0.4f, -deep + 7 + row * 15),
                    new(14.6f, 1.4f, 14.6f), 0.3f);
        c.Block(SurgeryMaterials.CreamEnamel.Lit(-0.2f), new(0, -5, -deep + 1), new(half * 2 + 14, 10, 2), 0.6f);
        c.Ring(Makings.Glaze(new(255, 150, 190)) with { Glow = 0.7f }, new(16, -152, -deep + 4), 12, 1.7f);
        using (c.At(4, 0, -32, -46))
            c.Put(Skeletons.Standing);
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(SurgeryMaterials.CreamEnamel.Lit(-0.12f), new(side * (half + 5), -high / 2 - 2, -6), new(10, high + 8, 22), 2);
            c.Block(SurgeryMaterials.PinkEnamel.Lit(-0.06f), new(side * (half + 5), -high / 2 - 2, 5.4f), new(5, high, 2), 0.9f);
        }
        c.Block(SurgeryMaterials.CreamEnamel.Lit(-0.12f), new(0, -high - 5, -6), new(half * 2 + 24, 11, 24), 2.4f);
        c.Block(SurgeryMaterials.PinkEnamel.Lit(-0.06f), new(0, -high - 5, 6), new(half * 2 + 14, 5, 2), 0.9f);
        c.Block(Chrome, new(0, -0.6f, -4), new(half * 2, 1.6f, 18), 0.6f);
    });

    private static Material Paper(int stripe) => Makings.Glaze(stripe % 2 == 0 ? new(132, 56, 112) : new(86, 44, 100)) with { Gloss = 0.1f };

    /// <summary>Where the small ones wait: two slippers, a top, and a bear who has been here longer than anybody.</summary>
    public static Sculpture RugForPatients { get; } = new(c =>
    {
        // i / 2 % 3 gives two neighbouring hoops one colour: 0 and 1 take the first, 2 and 3 the
        // second, 6 and 7 the first again. The radii grow from 3 to 50.3.
        for (var i = 0; i < 12; i++)
            c.Hoop(Makings.Cloth(new[] { new SKColor(96, 172, 150), new(232, 214, 188), new(222, 112, 134) }[i / 2 % 3]), -1, 3 + i * 4.3f, 2.4f);
        c.Turned(Makings.Cloth(new(150, 96, 110)), "M0 0L52 0L52 -1L0 -1Z", 0.3f);
        using (c.At(-14, -3, -14, 24, scale: 1.7f))
            c.Put(Finds.Teddy);
        using (c.At(26, -3, -6, 0, 0, 16, 1.2f))
            c.Put(Finds.Top);
        // The f in the first tuple makes this an array of floats, and the whole numbers of the
        // second are converted to fit.
        foreach (var (x, z, turn) in new[] { (2f, 24f, 200f), (22, 22, 168) })
            using (c.At(x, -3, z, turn, scale: 1.25f))
            {
                c.Ball(Makings.Cloth(new(86, 116, 196)), new(0, -1.6f, 0), new Vector3(5, 1.8f, 12));
                c.Ball(Makings.Cloth(new(112, 146, 220)), new(0, -3.6f, 4.4f), new Vector3(5.2f, 4, 7.4f));
                // The opening for the foot comes after the sole and the upper it is cut from, and
                // before the bobble, which is to stay whole.
                c.Ball(Makings.Dark, new(0, -4.6f, -4), new Vector3(3.8f, 3.4f, 6), cut: true);
                c.Ball(Makings.Cloth(new(240, 222, 196)), new(0, -7.6f, 6), 2);
            }
    });
}
