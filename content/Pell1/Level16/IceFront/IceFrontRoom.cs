/*
 * Sets up the wide scene in front of the station and offers it as pictures: the whole background,
 * the same without the washing line, and single parts to lay over it. Light paints the sky with
 * its sun and places the lamp; Build puts the IceClay models on the ice, with Hummocks and Shadows
 * adding lumps, drifts and stains. The pictures find their parts by the names given in Build. Sun,
 * lamp and shadow direction are three separate sets of numbers that have to agree.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>Midnight. The sun lies on the horizon and doesn't go. Before it stands a long low house on stilts, like a ship that has stopped.</summary>
internal sealed class IceFrontRoom() : WideSet(centimetre: 1.9f, above: 5.5f, far: 1150)
{
    /// <summary>
    /// The y of the ice surface. As y grows downward, Level - 34 is 34 above the ice.
    /// </summary>
    private const float Level = 130;

    /// <summary>Where the middle of the house stands, and the hut.</summary>
    private static readonly Vector3 House = new(62, Level, -236), Hut = new(416, Level, -130);

    /// <summary>
    /// A point in the painted sky, in picture units, not a place in the room.
    /// </summary>
    private static readonly SKPoint Sun = new(300, 452);

    /// <summary>
    /// Must stay above the pictures: static initializers run in the order of the text, and those
    /// below call View while they are set.
    /// </summary>
    private static readonly IceFrontRoom View = new();
    public static Painting Ground { get; } = View.Background("ice-front");
    public static Painting WithoutLine { get; } = View.Background("ice-front-without-washing", without: "washing-line");
    /// <summary>
    /// The name has to match one given to Apart in Build letter for letter; the compiler doesn't
    /// check it.
    /// </summary>
    public static Painting DoorShut { get; } = View.Part("red-door");
    public static Painting EmptyWindow { get; } = View.Part("window-without-soup");
    public static Painting CrewOutside { get; } = View.Part("crew-at-the-flagpole");
    public static Painting Johns { get; } = View.Part("johns-on-the-line");
    public static Painting Torch { get; } = View.Part("snowmans-torch");
    public static Painting TorchOff { get; } = View.Part("snowmans-torch-off");
    public static Painting Seal { get; } = View.Part("seal-in-the-ice");
    public static Painting SealsSpoon { get; } = View.Part("seals-spoon");
    public static Painting Scraper { get; } = View.Part("scraper-on-the-sledge");
    public static Painting CoatOfIce { get; } = View.Part("coat-of-ice");

    protected override Finish Finish { get; } = new(new SKColor(34, 48, 112), Contrast: 0.18f, Bloom: 0.5f, Corners: 0.36f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(138, 156, 214), new(118, 130, 186));
        // The lamp stands far to the left and at z = 900, in front of the house, though the sun is
        // painted behind it. A lamp back there would leave the front walls without its light.
        s.Lamp(-5200, -1100, 900, new(255, 196, 120), 0.86f, reach: 22000, size: 300);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 560), new(66, 84, 160), new(146, 128, 186), new(236, 164, 132), new(250, 204, 128));
            foreach (var (x, y, size) in new[] { (150f, 262f, 1.7f), (706, 250, 1.3f), (1812, 250, 2) })
                p.PutAt(Machines.Cloud.Seen(0, 0), x, y, size, Footing.Free);
            Lit(p, Whole, 0.7f);
            p.Later(q =>
            {
                // The glow goes first, so that the disc painted over it keeps a sharp edge.
                q.Glow(Sun.X, Sun.Y, 360, new(255, 196, 110), 0.5f);
                using var sun = Paths.Circle(Sun.X, Sun.Y, 50);
                q.Fill(sun, new(255, 248, 218));
            });
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 90;
        set.Shape(c =>
        {
            // Three slabs, wider towards the back, overlap by 20 in depth: the first ends at -80
            // and the second begins at -60. They are 60 thick with their middle at Level + 30,
            // which puts the top at Level.
            foreach (var (from, to, wide) in new[] { (480f, -80f, 1060f), (-60, -620, 1560), (-600, -1600, 2900) })
                c.Block(Snow, new(0, Level + 30, (from + to) / 2), new(wide, 60, from - to), 0.05f, from > 400 ? 0 : 0.01f);
        });
        set.Shape(Hummocks);
        set.Shape(Shadows);
        set.Put(IceClay.Flagpole, -418, Level, -640);
        set.Apart("crew-at-the-flagpole", Crew.AtTheFlagpole, -366, Level, -560, 8);
        set.Put(IceClay.House, House.X, House.Y, House.Z);
        set.Put(IceClay.Hatch, House.X, House.Y, House.Z);
        set.Apart("red-door", IceClay.RedDoor, House.X, House.Y, House.Z);
        set.Apart("window-without-soup", IceClay.EmptyWindow, House.X, House.Y, House.Z);
        set.Put(IceClay.Hut, Hut.X, Hut.Y, Hut.Z, turn: -8);
        // Its far end comes to (442, -154, -152), inside the hut's chimney. Move the house or the
        // hut and the pipe misses it.
        set.Put(IceClay.SharedPipe, House.X + 190, House.Y - IceClay.Floor - 200, House.Z);
        set.Put(IceClay.LetterBox, House.X + 12, Level, House.Z + 190, 6);
        set.Named("washing-line", IceClay.WashingLine, -104, Level, -70);
        // The -66 is the washing line's -70 plus the 4 of JohnsAt.Z, written out; a change in
        // depth has to be made here too.
        set.Apart("johns-on-the-line", HutFinds.LongJohns, -104 + IceClay.JohnsAt.X, Level + IceClay.JohnsAt.Y, -66);
        set.Put(IceClay.Snowman, -352, Level, 60, 18);
        set.Apart("snowmans-torch", IceClay.Torch(isLit: true), -352, Level, 60, 18);
        set.Apart("snowmans-torch-off", IceClay.Torch(isLit: false), -352, Level, 60, 18);
        set.Put(IceClay.Woodpile, 226, Level, 34, turn: -6);
        set.Apart("coat-of-ice", IceClay.CoatOfIce, 226, Level, 34, turn: -6);
        set.Put(IceClay.IceHole, -130, Level, 170);
        set.Put(IceClay.FishingStick, -130, Level, 170);
        set.Apart("seal-in-the-ice", IceClay.Seal(hasSpoon: false), -122, Level, 164, 16);
        set.Apart("seals-spoon", IceClay.SealsSpoon, -122, Level, 164, 16);
        set.Put(IceClay.Sledge, 72, Level, 180, turn: -14);
        // The folded rug's top is about 34 above the ice, so the scraper lies on it.
        set.Apart("scraper-on-the-sledge", Set.Lying(HutFinds.Scraper, -70), 60, Level - 34, 184, turn: -14, scale: 1.3f);
    }

    /// <summary>Where the sea has pushed its ice together, and drifts that the wind left.</summary>
    private static void Hummocks(Clay c)
    {
        for (var i = 0; i < 34; i++)
        {
            // Multiples and remainders give a row that looks random but repeats exactly: 34 lumps
            // from x = -1240 to 1169, sized 14 to 47. They are centred on Level, so much of each
            // is sunk in the ice.
            var (x, size) = (i * 73 - 1240, 14 + i * 37 % 34);
            using (c.At(x, Level, -1300 + i * 53 % 260, i * 41, i * 17 % 24 - 12, i * 23 % 30 - 15))
                c.Block(StationLight.Ice.Lit(0.2f + i % 3 * 0.1f), default, new(size * 2.2f, size * 2.4f, size * 1.6f), 5);
        }
        foreach (var (i, (x, z, wide)) in new[] { (-480f, -100f, 130f), (-250, 60, 90), (330, 120, 140), (-20, 40, 120), (-60, -160, 150), (500, -20, 120) }.Index())
            c.Ball(Snow, new(x, Level + 4, z), new Vector3(wide, 9 + i % 3 * 4, wide * 0.5f), i == 0 ? 0 : 0.5f);
    }

    /// <summary>
    /// Slabs, drifts and the stains in Shadows share this one material.
    /// </summary>
    private static readonly Material Snow = new(new(190, 202, 222), Grain.Plaster, 1.4f, 0.4f) { IsMatt = true };

    /// <summary>At this hour everything has a shadow that is longer than itself. They lead away from the sun. Somebody has come on foot.</summary>
    private static void Shadows(Clay c)
    {
        SKColor shade = new(78, 104, 186, 170);
        // Place, width and length of each shadow. House and hut are read from their fields; the
        // others are typed in and have to be moved by hand with their models in Build.
        foreach (var (x, z, wide, length) in new[]
        {
            (-352f, 70f, 34f, 300f), (Hut.X, Hut.Z + 60, 86, 260), (-184, -66, 7, 150), (-27, -66, 7, 150), (-140, -66, 20, 130), (-66, -66, 20, 130), (House.X + 12, House.Z + 190, 12, 150),
            (226, 44, 60, 130), (72, 190, 34, 60), (-418, -630, 9, 420), (House.X - 190, House.Z + 60, 64, 190), (House.X - 80, House.Z + 60, 64, 190), (House.X + 30, House.Z + 60, 64, 190), (House.X + 140, House.Z + 60, 64, 190),
            (-440, -560, 40, 160), (-340, -560, 40, 160), (-250, -560, 40, 160),
        })
        {
            // Points away from (-830, -1700) on the ground, behind and to the left. For the
            // woodpile at (226, 44) it is about (0.52, 0.86): to the right and forward.
            var way = Vector2.Normalize(new(x + 830, z + 1700));
            // At least 11, so that thin things don't need too many stains. The flagpole, 9 wide,
            // would step by 6.3; at 11 its stains with a radius of 14 still overlap. Opacity falls
            // from 170 to about 51 at the far end.
            var step = MathF.Max(wide * 0.7f, 11);
            for (var at = 0f; at < length; at += step)
                c.Blush(Snow, shade.WithAlpha((byte)(170 * (1 - 0.7f * at / length))), new(x + way.X * at, Level, z + way.Y * at), wide * 1.15f + 4);
        }
        for (var i = 0; i < 110; i++)               // the sledge came this way
            foreach (var runner in new[] { -13, 13 })
                c.Blush(Snow, new(96, 116, 186, 200), new(30 - i * 2.9f + MathF.Sin(i * 0.027f) * 46, Level, 192 + runner + i * 2.4f), 4);
        for (var i = 0; i < 22; i++)
            c.Blush(Snow, new(86, 108, 180, 210), new(150 - i * 2 + MathF.Sin(i * 0.4f) * 12 + i % 2 * 15, Level, -20 + i * 17), 5.6f);
    }
}
