/*
 * Builds the whole end of the line as one set of solid shapes and takes every picture of the
 * platform from it. Build places the pieces, Light and Air add lamps and glows, and the static
 * paintings ask the single View for the background or for one piece by name. Pieces placed with
 * Apart are fetched with Part, those placed with Named with Detail, and the strings must agree on
 * both sides. Build measures in centimetres from the middle, with y downwards and z towards the
 * viewer; Light and Air measure in the picture's pixels. OnArch gives Tunnel and Wall the same
 * curve.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level20.PlatformClay;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>Where the line ends: a tunnel as large as a cathedral, an engine that never got home, and a drinks machine that glows for nobody.</summary>
internal sealed class PlatformRoom() : WideSet(centimetre: 2.4f, above: 6, far: 900)
{
    /// <summary>How far below the middle of the picture the platform lies, and where the tunnel begins.</summary>
    private const float Floor = 136, Mouth = -40;

    /// <summary>
    /// TunnelWide is half the width: at its mouth the opening runs from -66 - 172 = -238 to 106.
    /// The curve starts at height Spring and rises by TunnelTop to 20 - 186 = -166; below Spring
    /// the sides are straight.
    /// </summary>
    private const float TunnelX = -66, TunnelWide = 172, TunnelTop = 186, Spring = 20;

    /// <summary>
    /// Must stay above the paintings: static initialisers run in textual order, and they would call
    /// a View that is still null.
    /// </summary>
    private static readonly PlatformRoom View = new();
    public static Painting Ground { get; } = View.Background("platform");
    /// <summary>
    /// The same background without the piece that Build names "lamp-post", for views where the lamp
    /// stands in front and would show twice.
    /// </summary>
    public static Painting WithoutLamp { get; } = View.Background("platform-without-lamp", without: "lamp-post");
    public static Painting Toad { get; } = View.Part("toad-engine");

    /// <summary>Awake, and then smaller and smaller.</summary>
    public static Painting[] ToadLeaves { get; } = [.. Enumerable.Range(0, 6).Select(i => View.Part($"toad-goes-home-{i}"))];
    public static Painting RedLamp { get; } = View.Part("red-glass-far");
    public static Painting Globe { get; } = View.Part("globe-on-the-lamp");
    public static Painting Tag { get; } = View.Part("tag-on-the-crate");
    public static Painting LockerShut { get; } = View.Part("guards-locker-shut");
    public static Painting LockerOpen { get; } = View.Part("guards-locker-open");
    public static Painting IronDoor { get; } = View.Part("iron-door");
    /// <summary>
    /// These three are poses of one figure, built at one spot, so one can take another's place
    /// without a jump.
    /// </summary>
    public static Painting Stiff { get; } = View.Part("conductor-is-stiff");
    public static Painting Salutes { get; } = View.Part("conductor-salutes");
    public static Painting Waits { get; } = View.Part("conductor-waits");
    public static Painting Cap { get; } = View.Part("cap-on-the-conductor");
    public static Painting Flap { get; } = View.Part("flap-of-the-far-machine");
    public static Painting Button { get; } = View.Part("button-of-the-far-machine");
    public static Painting Rasp { get; } = View.Part("rasp-in-the-far-box");
    public static Painting Conductor { get; } = View.Detail("tin-conductor");
    public static Painting ToolBox { get; } = View.Detail("tool-box");
    public static Painting Cabinet { get; } = View.Detail("signal-cabinet");
    public static Painting Trains { get; } = View.Detail("board-of-trains");
    public static Painting TicketMachine { get; } = View.Detail("ticket-machine");
    public static Painting PaySign { get; } = View.Detail("sign-you-will-pay");
    public static Painting Signal { get; } = View.Detail("red-signal");
    public static Painting Lamp { get; } = View.Detail("lamp-post");

    /// <summary>What throws light on its neighbours can't be told from them.</summary>
    public static readonly SKRectI DrinksAt = SKRectI.Create(396, 466, 200, 420), CrateAt = SKRectI.Create(188, 830, 264, 226), LeftBehind = SKRectI.Create(1400, 880, 400, 130);

    protected override Finish Finish { get; } = new(new SKColor(30, 26, 96), Contrast: 0.32f, Bloom: 0.6f, Corners: 0.4f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(68, 76, 120), new(98, 98, 142));
        // Short in reach and pink, so it colours the drinks machine and its neighbours but not the
        // whole hall. The next lamp lies far back and lights the tunnel; the third is pale and
        // comes from in front.
        s.Lamp(460, 560, 560, new(255, 166, 190), 0.9f, reach: 380, size: 100);
        s.Lamp(800, 300, -300, new(252, 226, 170), 1.4f, reach: 900, size: 160);
        s.Lamp(1400, 100, 1500, new(226, 222, 240), 0.3f, reach: 2400, size: 260);
        s.OnBack(p => p.Blend(new SKRect(0, 0, 1920, 1080), new(26, 30, 70), new(18, 20, 54)));
    }

    protected override void Build(Set set)
    {
        set.Reach = 34;
        set.Shape(Tunnel);
        set.Apart("toad-engine", ToadEngine(isAwake: false), -100, Floor + 56, -400, 4);
        for (var i = 0; i < 6; i++)
        {
            // The gaps widen with i: z goes from -400 over -454 to -1350.
            var z = -400 - i * i * 34f - i * 20;
            var far = (Mouth - z) / 1500;
            // Follows the bend of OnArch, with the same 1500 and 620. At i = 0 far is 0.24 and its
            // square 0.0576, so the first leaf stands exactly where the sleeping engine does; the
            // last is about 437 further left. If Mouth or the starting z changes, 0.0576 must
            // change too.
            set.Apart($"toad-goes-home-{i}", ToadEngine(isAwake: true), -100 - (far * far - 0.0576f) * 620, Floor + 56, z, 4 - i * 5);
        }
        set.Shape(Wall);
        set.Shape(Platform);
        set.Named("red-signal", PlatformClay.Signal, 88, Floor, -14, -4);
        // Shares the signal's place and turn, so that the glass lands in its lamp. The flap,
        // button, locker doors, cap and rasp follow their owners in the same way: move them
        // together.
        set.Apart("red-glass-far", SignalGlass, 88, Floor, -14, -4);
        set.Named("lamp-post", LampPost, -254, Floor, 40);
        // The lamp post's foot raised by 219, to its top.
        set.Apart("globe-on-the-lamp", PlatformFinds.Globe, -254, Floor - 219, 40, scale: 1.25f);
        set.Put(DrinksMachine, -184, Floor, 40, 8);
        set.Apart("flap-of-the-far-machine", DrinksFlap, -184, Floor, 40, 8);
        set.Apart("button-of-the-far-machine", LitButton, -184, Floor, 40, 8);
        set.Named("signal-cabinet", PlatformClay.Cabinet, 54, Floor, 46, -4);
        set.Named("board-of-trains", Board, 84, Floor - 256, 0, scale: 0.8f);
        set.Named("ticket-machine", PlatformClay.TicketMachine, 182, Floor, 8, -4);
        set.Named("sign-you-will-pay", PlatformClay.PaySign, 158, Floor - 178, -30);
        set.Put(Locker, 354, Floor, 6, -12);
        set.Apart("guards-locker-shut", LockerDoor(false), 354, Floor, 6, -12);
        set.Apart("guards-locker-open", LockerDoor(true), 354, Floor, 6, -12);
        // Its x, 270, is also the doorway's in Wall, both in the list of doors and in the frame
        // set there.
        set.Apart("iron-door", PlatformClay.IronDoor, 270, Floor, -34);
        set.Named("tin-conductor", TinConductor.Body, 122, Floor, 96, -6);
        set.Apart("cap-on-the-conductor", TinConductor.CapOn, 122, Floor, 96, -6);
        set.Apart("conductor-is-stiff", TinConductor.Salutes[0], 122, Floor, 96, -6);
        set.Apart("conductor-salutes", TinConductor.Salutes[2], 122, Floor, 96, -6);
        set.Apart("conductor-waits", TinConductor.Gives[0], 122, Floor, 96, -6);
        set.Put(PlatformClay.Crate, -206, Floor, 214, 14, scale: 0.88f);
        set.Apart("tag-on-the-crate", LuggageTags.Gorilla, -176, Floor - 40, 235, 14, scale: 0.8f);
        set.Named("tool-box", PlatformClay.ToolTray, -104, Floor, 200, -14, scale: 1.1f);
        set.Apart("rasp-in-the-far-box", PlatformClay.RaspInTheTray, -104, Floor, 200, -14, scale: 1.1f);
        set.Put(Finds.Suitcase, 178, Floor, 150, 18, scale: 0.9f);
        set.Put(Finds.Umbrella, 196, Floor - 2, 172, 0, -90, 70);
    }

    /// <summary>What the drinks machine throws on the wet floor.</summary>
    protected override void Air(Scenery s) => s.InAir(p =>
    {
        // All of Air is painted in pixels over the finished picture, so it doesn't follow when a
        // piece in Build is moved.
        using (var far = Paths.Polygon(new(610, 838), new(990, 838), new(1230, 1090), new(620, 1090)))        // there is a light somewhere along the line
            p.SoftFill(far, new SKColor(255, 200, 110).Fade(0.34f), 26);
        // The number in each pair is where along the puddle its colour lies: 700 and 800 between
        // the edges 640 and 900.
        p.Puddle(new(640, 880, 900, 930), new(150, 150, 236), (700, new(255, 150, 200)), (800, new(255, 226, 150)));
        p.Puddle(new(800, 966, 1180, 1026), new(150, 150, 236), (900, new(255, 226, 150)), (1010, new(255, 214, 130)));
        p.Glow(794, 450, 230, new(255, 214, 130), 0.5f);
        p.Glow(478, 600, 190, new(255, 130, 184), 0.12f);
        p.Glow(560, 960, 130, new(255, 130, 184), 0.2f);
        p.Glow(392, 930, 120, new(255, 196, 110), 0.3f);
        p.Glow(1588, 484, 110, new(128, 236, 190), 0.3f);
    });

    /// <summary>
    /// A point on the tunnel's half ellipse: angle 0 is its left foot, half pi the crown, pi the
    /// right foot. A wide above 1 lies outside the curve, below 1 inside. The tunnel bends left
    /// with the square of the depth: at z -790 far is 0.5 and the shift 155.
    /// </summary>
    private static Vector3 OnArch(float angle, float z, float wide = 1)
    {
        var (sin, cos) = MathF.SinCos(angle);
        var far = (Mouth - z) / 1500;
        return new(TunnelX - far * far * 620 - cos * TunnelWide * wide, Spring - sin * TunnelTop * wide, z);
    }

    /// <summary>Iron rings, and a line of light that follows their curve.</summary>
    private static void Tunnel(Clay c)
    {
        for (var i = 0; i < 24; i++)
        {
            var z = Mouth - 24 - i * 52f;
            // Fifteen points of curve, and a foot at either end pulled down to 60 below the
            // platform, so no ring ends in sight.
            Vector3[] arch = [OnArch(0, z) with { Y = Floor + 60 }, .. Enumerable.Range(0, 15).Select(at => OnArch(at * MathF.PI / 14, z)), OnArch(MathF.PI, z) with { Y = Floor + 60 }];
            // The rings are 27 in radius and 52 apart, so they just overlap and leave no gap. The
            // warm tint grows with the square of i: half at i = 10, and Min holds it at full from
            // 15 on.
            c.Rod(Tile.Of(Tile.Color.Lit(i % 2 * 0.12f - 0.5f).Mix(new(222, 206, 140), MathF.Min(1, i * i / 200f))), 27, 27, 0, arch);        // somewhere along there is a light
        }
        for (var i = 0; i < 22; i++)
        {
            // Low on the right side. At 0.81 the lamps hang just clear of the rings' inner face,
            // and they keep the rings' step of 52.
            var at = OnArch(MathF.PI * 0.9f, Mouth - 30 - i * 52, 0.81f);
            c.Ball(new(new(255, 224, 150), Grain.None) { Glow = 0.8f }, at, new Vector3(6, 8, 6));
        }
        // The crown's x is the tunnel's middle at that depth; with Y replaced and 50 added to
        // either side, the rails bend along with it.
        foreach (var rail in new[] { -50f, 50 })
            c.Rod(Tin.Lit(0.3f), 3, 3, 0, [.. Enumerable.Range(0, 20).Select(i => OnArch(MathF.PI / 2, Mouth - 40 - i * 60) with { Y = Floor + 58 } + new Vector3(rail, 0, 0))]);
    }

    /// <summary>Tiles like ink, and a frame of chalk around the hole.</summary>
    private static void Wall(Clay c)
    {
        const float wide = 46, high = 27;
        for (var row = 0; row < 16; row++)
            for (var column = -10; column <= 10; column++)
            {
                // Row 0 is the lowest, its middle half a tile above the floor. Odd rows move by
                // half a tile.
                var (x, y) = (column * wide + row % 2 * wide / 2, Floor - (row + 0.5f) * high);
                // Below Spring the height counts as 0, which gives the hole upright sides. The
                // ellipse is 8 larger than the tunnel and only a tile's middle is tested, so the
                // edge is ragged; the ring of stones further down covers it.
                var (across, up) = ((x - TunnelX) / (TunnelWide + 8), MathF.Min(0, y - Spring) / (TunnelTop + 8));
                if (across * across + up * up < 1)
                    continue;
                // The 60 keeps the sum positive at column -10, as a remainder in C# takes the sign
                // of its left side and would give shades outside the five.
                var (left, right, stone) = (x - wide / 2, x + wide / 2, row == 5 ? Chalk.Lit(-0.2f) : Tile.Lit((row * 5 + column * 3 + 60) % 5 * 0.04f - 0.17f));
                // Centre, half width and height of the stairs' opening and of the iron door. At
                // the iron door (221 to 319) a tile from 207 to 253 ends at 221. One from 253 to
                // 299 gets left = 319, beyond its right, and falls out at the next test. This
                // holds while a tile is narrower than a door.
                foreach (var (door, half, top) in new[] { (-307f, 52f, 196f), (270, 49, 210) })        // what reaches into a door is cut off there
                    if (y > Floor - top && right > door - half && left < door + half)
                        (left, right) = left < door - half ? (left, door - half) : (MathF.Max(left, door + half), right);
                // Drops tiles turned inside out above, and slivers too thin once 1.4 is taken off
                // for the joint.
                if (right > left + 3)
                    c.Block(stone, new((left + right) / 2, y, Mouth), new(right - left - 1.4f, high - 1.4f, 10), 2.6f);
            }
        for (var i = 0; i < 25; i++)
        {
            // The half step centres the stones: the thirteenth, i = 12, stands at 90 degrees with
            // a roll of 0, and is chalk.
            var angle = (i + 0.5f) * MathF.PI / 25;
            var at = OnArch(angle, Mouth + 4, 1.02f);
            using (c.At(at.X, at.Y, at.Z, roll: angle * 180 / MathF.PI - 90))
            {
                c.Block(i % 2 == 0 ? Chalk : Tile.Lit(0.1f), default, new(23.4f, 30, 18), 4);
                if (i is > 3 and < 21)        // no light between it and the tiles
                    c.Block(Tile.Lit(-0.24f), new(0, -30, -9), new(36, 72, 6), 1);
            }
        }
        // Carries the ring of stones down the straight sides, from Spring + 12 to just above the
        // floor.
        foreach (var side in AnimalParts.Sides)
            for (var i = 0; i < 5; i++)
                c.Block(i % 2 == 0 ? Tile.Lit(0.1f) : Chalk, new(TunnelX + side * TunnelWide * 1.02f, Spring + 12 + i * 23, Mouth + 4), new(30, 22, 18), 4);
        // Both pieces take the middle of the door's sill as their origin, so they can be set up in
        // any frame placed there.
        using (c.At(270, Floor, Mouth))
        {
            RadioRoomBehind(c);
            DoorFrame(c);
        }
        StairsUp(c);
    }

    /// <summary>Behind the iron door: ochre, and somebody's screen.</summary>
    public static void RadioRoomBehind(Clay c)
    {
        var wall = RadioClay.Ochre;
        c.Block(wall, new(0, -100, -120), new(110, 200, 4), 1);
        c.Block(wall.Lit(-0.3f), new(0, 4, -60), new(96, 8, 120), 1);
        foreach (var side in AnimalParts.Sides)
            c.Block(wall.Lit(-0.14f), new(side * 50, -100, -60), new(6, 200, 116), 1);
        c.Block(Black, new(12, -126, -114), new(66, 62, 6), 5);
        // Its front lies 3 before the black case, which shows as a rim of 5 around it.
        c.Block(new(new(128, 236, 190), Grain.None) { Glow = 0.6f }, new(12, -126, -110), new(56, 52, 4), 4);
        c.Block(Makings.Glaze(new(150, 92, 70)), new(6, -36, -90), new(110, 72, 34), 3);
    }

    public static void DoorFrame(Clay c)
    {
        c.Block(Chalk, new(0, -213, 3), new(110, 14, 14), 4);
        // The posts are centred on 49, the half width at which Wall cuts its tiles, so they hide
        // the cut ends.
        foreach (var side in AnimalParts.Sides)
            c.Block(Chalk, new(side * 49, -104, 3), new(12, 208, 14), 4);
    }

    /// <summary>Green light comes down from the hall, and smells of reeds.</summary>
    private static void StairsUp(Clay c)
    {
        // A step is 16 high and 30 deep but rises 15 and goes back 26, so the steps overlap and no
        // light comes through. The glowing pane stands just behind the last one.
        for (var i = 0; i < 8; i++)
            c.Block(Chalk.Lit(-0.1f), new(-308, Floor - 8 - i * 15, Mouth - 20 - i * 26), new(92, 16, 30), 2);
        c.Block(new(new(206, 240, 150), Grain.None) { Glow = 0.7f }, new(-308, Floor - 140, Mouth - 232), new(100, 96, 4), 1);
        foreach (var side in AnimalParts.Sides)
            c.Block(Makings.Glaze(new(214, 190, 112)), new(-307 + side * 50, Floor - 100, Mouth - 108), new(8, 210, 220), 2);
        c.Block(Chalk, new(-307, Floor - 196, Mouth + 3), new(118, 14, 18), 4);
        foreach (var side in AnimalParts.Sides)
            c.Block(Chalk, new(-307 + side * 52, Floor - 96, Mouth + 3), new(13, 192, 18), 4);
    }

    /// <summary>Wet slabs up to a line of light. Behind it one falls.</summary>
    private static void Platform(Clay c)
    {
        // The middle lies 4 below Floor and a slab is 8 thick, so the upper face is exactly at
        // Floor, where the furniture stands. The 40 keeps the remainder positive for i = -7.
        for (var row = 0; row < 10; row++)
            for (var i = -7; i <= 7; i++)
                c.Block(Wet.Lit((row * 5 + i * 3 + 40) % 6 * 0.035f - 0.08f), new(i * 66 + row % 2 * 33f, Floor + 4, 420 - row * 50), new(64.4f, 8, 48.6f), 2.4f);
        // Stands about 1 above the slabs; level with them it would be lost in their surface.
        c.Block(White, new(TunnelX, Floor + 0.4f, Mouth + 22), new(TunnelWide * 2 - 34, 3, 9), 1);
    }

}
