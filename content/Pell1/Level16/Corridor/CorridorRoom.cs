/*
 * Builds the corridor as a modelled set with light painted over it, and the table that stands in
 * it. Wall turns an angle into a place on the oval wall; staves, hoops, portholes and sunbeams
 * take their places from it and move together when its measures change. Build lays sections from
 * hoop to hoop, then windows, end wall, doors and furniture. Pieces that come and go are set apart
 * under names, and the paintings ask for them by the same names. Air paints in picture
 * coordinates, which it gets for the windows through Lens.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>Arches one behind the other, like the hoops of a barrel. The midnight sun fills the portholes on both sides.</summary>
internal sealed class CorridorRoom() : WideSet(centimetre: 1.9f, above: 0, far: 650)
{
    /// <summary>The round wall: half its width, its height above the axis, the axis and the floor, from the eye of the viewer down.</summary>
    private const float Wide = 300, High = 204, Axis = 36, Floor = 190, LampFoot = -62;

    private const int Staves = 26;

    /// <summary>
    /// Must be one of the Hoops, to the digit: Section and Hoop compare with == to find the place
    /// where the wall opens. With another value the staves would run on across both doorways.
    /// </summary>
    private const float AtDoors = 70;

    /// <summary>
    /// From the viewer into the depth. Seven values make six sections, one between each two
    /// neighbours; the first is merely the near edge and gets no hoop.
    /// </summary>
    private static readonly float[] Hoops = [410, 205, AtDoors, -75, -230, -400, -590];

    /// <summary>
    /// Nearest first, and the index counts: the first three glow, and the beam of window i has the
    /// strength 0.13 / (1 + i).
    /// </summary>
    private static readonly float[] Portholes = [138, -2, -152, -315, -495];

    private static readonly Material Cream = Makings.Glaze(new(226, 214, 186)) with { Gloss = 0.12f }, Mint = Makings.Glaze(new(132, 188, 168)) with { Gloss = 0.12f };

    private static readonly Material Boards = new(new(124, 82, 58), Grain.Wood, 1, 0.6f) { IsMatt = true }, Navy = Makings.Cloth(new(50, 70, 112)) with { IsMatt = true },
        Wool = Makings.Cloth(new(206, 192, 162)) with { IsMatt = true }, RedWool = Makings.Cloth(new(176, 56, 46)) with { IsMatt = true };

    /// <summary>
    /// Has to repeat the numbers given to WideSet above. Air projects the windows through it, and
    /// with other numbers the beams would slide off the glass.
    /// </summary>
    private static StageLens Lens => new(Centimetre: 1.9f, Above: 0, Far: 650);

    private static readonly CorridorRoom View = new();
    public static Painting Ground { get; } = View.Background("corridor");
    public static Painting Cocoa { get; } = View.Part("cocoa-on-the-table");
    public static Painting CardsShut { get; } = View.Part("card-room-shut");
    public static Painting CardsOpen { get; } = View.Part("card-room-open");
    public static Painting StoreShut { get; } = View.Part("fish-store-shut");
    public static Painting StoreOpen { get; } = View.Part("fish-store-open");

    /// <summary>What lies behind a close-up: the room around that place of it, out of focus.</summary>
    public static void Behind(Painter p, float x, float y, float scale = 2.4f) =>
        p.BlurredAround(Ground, x, y, scale);

    protected override Finish Finish { get; } = new(new SKColor(40, 50, 88), Contrast: 0.2f, Bloom: 0.5f, Corners: 0.42f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(138, 136, 152), new(116, 112, 130));
        s.Lamp(-5200, -2600, 5200, new(255, 214, 150), 0.22f, reach: 24000, size: 400);
        // Shares its x of 960 with the cone and the glow in Air. None of them follows LampFoot, so
        // if the lamp is moved in Build, they need moving by hand.
        s.Lamp(960, 470, 330, new(255, 206, 136), 2.4f, reach: 620, size: 60);
        s.Lamp(960, 330, 560, new(255, 196, 126), 0.8f, reach: 760, size: 140);          // it lies under the roof, too
        s.OnBack(p => p.Fill(Whole, new(70, 80, 84)));
    }

    protected override void Build(Set set)
    {
        set.Reach = 30;
        for (var i = 0; i + 1 < Hoops.Length; i++)
            Section(set, Hoops[i], Hoops[i + 1], i);
        foreach (var z in Hoops[1..])
            set.Shape(c => Hoop(c, z));
        foreach (var (i, z) in Portholes.Index())
            set.Shape(c => Window(c, z, shines: i < 3));
        set.Shape(End);
        // Housing, next room and both states of the door share one place and turn, so shut and
        // open can be exchanged without a jump. The other side repeats this with x and turn
        // negated.
        set.Put(TalkingDoors.Housing, -196, Floor, 46, turn: 34);
        set.Put(NextDoor.CardRoom, -196, Floor, 46, turn: 34);
        set.Apart("card-room-shut", TalkingDoors.Shut(isFish: false), -196, Floor, 46, turn: 34);
        set.Apart("card-room-open", TalkingDoors.Open(isFish: false), -196, Floor, 46, turn: 34);
        set.Put(TalkingDoors.Housing, 196, Floor, 46, turn: -34);
        set.Put(NextDoor.FishStore, 196, Floor, 46, turn: -34);
        set.Apart("fish-store-shut", TalkingDoors.Shut(isFish: true), 196, Floor, 46, turn: -34);
        set.Apart("fish-store-open", TalkingDoors.Open(isFish: true), 196, Floor, 46, turn: -34);
        set.Put(Furniture.HangingLamp, 0, LampFoot, 96, scale: 1.2f);
        set.Shape(c => c.Ball(new(new(255, 206, 136), Grain.None) { Glow = 1 }, new(0, LampFoot - 9, 96), new Vector3(22, 1, 22)));
        set.Put(CorridorClay.Table, 0, Floor, 96);
        set.Apart("cocoa-on-the-table", HouseFinds.Cocoa, 26, Floor - CorridorClay.TableTop, 86, turn: 10, scale: 1.5f);
        // i / 2 is the pair and i % 2 the boot within it. The sizes come from pair * 5 % 7, which
        // gives 0, 5, 3, 1, 6, 4, 2: seven different scales from 0.7 to 1.24, out of order.
        for (var i = 0; i < 14; i++)        // seven pairs, and who sleeps here is as different as they are
            set.Put(Finds.Boot, i / 2 * 27 - 81 + i % 2 * 7, Floor, 176 - i % 2 * 10, turn: -58 + i / 2 * 6, scale: 0.7f + i / 2 * 5 % 7 * 0.09f);
        set.Put(Finds.Skis, -176, Floor, 186, turn: 24, roll: -9, scale: 1.5f);
    }

    /// <summary>A point of the round wall and how it is turned there; 0 is the crown.</summary>
    private static (float X, float Y, float Roll, float Step) Wall(float degrees)
    {
        // The angle runs round an oval, 300 to either side and 204 up. At 90 the point is (300,
        // 36) and the roll 90; at 139 it is about (197, 190), which is floor level, and so the
        // wall spans -139 to 139. Roll is the slope of the oval there, Step the length of wall per
        // radian: 300 at the crown, 204 at the sides.
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return (Wide * sin, Axis - High * cos, MathF.Atan2(High * sin, Wide * cos) * 180 / MathF.PI, MathF.Sqrt(High * High * sin * sin + Wide * Wide * cos * cos));
    }

    /// <summary>Staves, cream above and mint below, brown boards, and a runner that somebody has knitted through a whole winter.</summary>
    private static void Section(Set set, float near, float far, int number) => set.Shape(c =>
    {
        const float from = -139, step = 278f / Staves, board = 27;
        var (middle, length) = ((near + far) / 2, near - far);
        for (var i = 0; i < Staves; i++)
        {
            var degrees = from + (i + 0.5f) * step;
            // The 26 staves take about 10.7 degrees each, with their middles at 5.3, 16 and so on
            // to 133.7 on either side. Past 84, the last five of a side are mint; between the
            // doors the last two, at 123 and 133.7, are left out.
            var isLow = MathF.Abs(degrees) > 84;
            if (near == AtDoors && MathF.Abs(degrees) > 115)        // there the next rooms begin
                continue;
            var (x, y, roll, size) = Wall(degrees);
            // A full stave reaches 1 past its section at both ends, which closes the joints. The
            // low ones by the doors are 60 deep instead, and as their front stays at near + 1,
            // they stop at z = 11.
            var deep = isLow && near == AtDoors ? 60 : length + 2;
            using (c.At(x, y, near + 1 - deep / 2, roll: roll))
                c.Block((isLow ? Mint : Cream).Lit((i * 7 + number * 3) % 5 * 0.024f - 0.06f), new(0, -4, 0), new(size * step * MathF.PI / 180 - 0.6f, 8, deep), 1.6f);
        }
        // Sixteen boards of 27 reach 216 to either side, past the 197 where the wall meets the
        // floor, so no crack is left along the edge. Middle at Floor + 5 and height 10 put their
        // top at Floor.
        for (var i = 0; i < 16; i++)
            c.Block(Boards.Lit((i * 5 + number * 3) % 7 * 0.03f - 0.1f), new((i - 7.5f) * board, Floor + 5, middle), new(board - 0.9f, 10, length - 0.5f), 0.8f);
        foreach (var (wide, high, wool) in new[] { (132f, 1f, Navy), (118, 1.4f, Wool), (108, 1.8f, Navy) })
            c.Block(wool, new(0, Floor - high / 2, middle), new(wide, high, length + 0.4f), 0.3f);
        // Starts half a step inside the far end, and anew in each section: between 70 and 205 the
        // rows lie at 87, 121, 155 and 189.
        for (var z = far + 17; z < near; z += 34)
            using (c.At(0, Floor - 1.8f, z, nod: 90))
                foreach (var x in new[] { -34, 0, 34 })
                    c.Cut(x == 0 ? RedWool : Wool, "M-13 0L0 -13L13 0L0 13Z", 1, 0.3f);
    });

    /// <summary>The one at the doors ends behind them.</summary>
    private static void Hoop(Clay c, float z)
    {
        const int parts = 34;
        // Four of the 34 pieces are left out at both ends, about 33 degrees, so this hoop stops at
        // 106. The brass plates below are placed by the same sum and follow it.
        var behind = z == AtDoors ? 4 : 0;
        for (var i = behind; i < parts - behind; i++)
        {
            var (from, to) = (Wall(-139 + i * 278f / parts), Wall(-139 + (i + 1) * 278f / parts));
            c.Rod(StationLight.Copper.Lit(-0.24f), 7, 7, 0, new(from.X * 0.985f, from.Y, z), new(to.X * 0.985f, to.Y, z));
        }
        if (behind > 0)
            foreach (var side in AnimalParts.Sides)         // riveted to the wall beside them
            {
                var (x, y, roll, _) = Wall(side * (139 - behind * 278f / parts));
                using (c.At(x * 0.97f, y, z, roll: roll))
                {
                    c.Block(Material.Brass, default, new(30, 12, 26), 3);
                    foreach (var rivet in AnimalParts.Sides)
                        c.Ball(Material.Brass.Lit(0.2f), new(rivet * 9, 6, 9), 2.6f);
                }
            }
    }

    /// <summary>Two portholes full of sun.</summary>
    /// <param name="shines">What lies far away lights nobody's table.</param>
    private static void Window(Clay c, float z, bool shines)
    {
        var glow = shines ? 0.42f : 0;
        foreach (var side in AnimalParts.Sides)
        {
            var (x, y, roll, _) = Wall(side * 70);
            using (c.At(x, y, z, roll: roll))
            using (c.At(0, 3, 0, nod: 90))
            {
                c.Ball(new(new(255, 220, 140), Grain.None) { Glow = glow }, default, new Vector3(31, 31, 2.4f));
                c.Ring(Material.Brass, new(0, 0, 1), 31, 4.4f);
            }
        }
    }

    /// <summary>The red door, from inside, below a lamp. A clock goes there, and hats hang, though nobody needs either at midnight.</summary>
    private static void End(Clay c)
    {
        // Lies 10 behind the last hoop. Boards, frame, door and panels come forward from here in
        // small steps, so the later ones show in front of the earlier.
        const float z = -600;
        for (var i = 0; i < 20; i++)
        {
            var x = (i - 9.5f) * 32;
            c.Block(Cream.Lit(i * 3 % 5 * 0.03f - 0.42f), new(x, Axis - 90, z - 8), new(31, 250, 8), 2);
            c.Block(Mint.Lit(i * 3 % 5 * 0.03f - 0.36f), new(x, Floor - 50, z - 6), new(31, 110, 10), 2);
        }
        c.Block(StationLight.Copper.Lit(-0.2f), new(0, Floor - 106, z), new(640, 9, 10), 3);
        c.Block(Cream, new(0, Floor - 118, z), new(150, 236, 12), 6);
        c.Block(StationLight.Red, new(0, Floor - 110, z + 5), new(122, 218, 10), 5);
        c.Block(StationLight.Red.Lit(-0.34f), new(0, Floor - 56, z + 9.4f), new(94, 80, 3), 3);
        c.Block(StationLight.Red.Lit(-0.06f), new(0, Floor - 56, z + 10.6f), new(80, 66, 3), 4);
        c.Ball(new(new(255, 206, 112), Grain.None) { Glow = 0.2f }, new(0, Floor - 158, z + 9), new Vector3(30, 30, 3));
        c.Ring(Material.Brass, new(0, Floor - 158, z + 11), 30, 4.4f);
        c.Ball(Material.Brass, new(46, Floor - 96, z + 13), 5);
        c.Ball(new(new(255, 214, 140), Grain.None) { Glow = 0.4f }, new(0, -66, z + 14), new Vector3(12, 9, 9));
        c.Ball(StationLight.Copper, new(0, -74, z + 14), new Vector3(19, 8, 13));
        c.Dial(new(-136, -14, z + 4), 34, StationLight.Copper, 0.02f, 0.06f);
        c.Block(StationLight.Cocoa, new(148, -8, z + 2), new(120, 12, 6), 2);
        foreach (var (i, hat) in new[] { StationLight.Red, StationLight.Oilskin, Navy }.Index())
        {
            c.Ball(Material.Brass, new(110 + i * 38, -8, z + 8), 4);
            c.Ball(hat, new(110 + i * 38, 10, z + 10), new Vector3(15, 20, 9));
            c.Ball(Wool, new(110 + i * 38, 28, z + 12), new Vector3(17, 6, 10));
        }
    }

    /// <summary>Sun and dust, from each window to the one opposite.</summary>
    protected override void Air(Scenery s)
    {
        s.InAir(p =>
        {
            foreach (var (i, z) in Portholes.Index())
            {
                var ((x, y, _, _), (end, low, _, _)) = (Wall(-70), Wall(70));
                // The coins get a layer of their own because the DstIn gradient below erases what
                // is already on its layer; without this the room would fade with them. Restore has
                // to follow in the same round.
                p.Canvas.SaveLayer(null);
                foreach (var degrees in new[] { -70, 70 })
                {
                    // Twenty-four points round the pane, bent with the wall: 6.9 degrees are about
                    // 26 along it, and the depth is 29, so the outline keeps within the glass of
                    // 31.
                    using var coin = Paths.Polygon([.. Enumerable.Range(0, 24).Select(k =>
                    {
                        var (sin, cos) = MathF.SinCos(k * MathF.Tau / 24);
                        var there = Wall(degrees + sin * 6.9f);
                        return Lens.Seen(there.X * 0.985f, there.Y, z + cos * 29);
                    })]);
                    p.SoftFill(coin, new SKColor(255, 222, 160).Fade(0.6f), 3);
                    if (i > 0)
                        continue;
                    // The scale of the lens, written out: at z = 138 it is 1.9 * 650 / 512, about
                    // 2.4, and 46 becomes some 111 in the picture.
                    var (middle, reach) = (Lens.Seen(Wall(degrees).X * 0.985f, Wall(degrees).Y, z), 1.9f * 650 / (650 - z) * 46);
                    p.Glow(middle.X, middle.Y, reach, new(255, 206, 140), 0.4f);
                }
                if (i > 0)        // the doors stand before the others
                    using (var fade = new SKPaint { BlendMode = SKBlendMode.DstIn, Shader = SKShader.CreateLinearGradient(new(0, 360), new(0, 476), [SKColors.Black, SKColors.Transparent], SKShaderTileMode.Clamp) })
                        p.Canvas.DrawPaint(fade);
                p.Canvas.Restore();
                using var beam = Paths.Polygon(Lens.Seen(x, y - 28, z), Lens.Seen(end, low - 28, z), Lens.Seen(end, low + 28, z), Lens.Seen(x, y + 28, z));
                p.SoftFill(beam, new SKColor(255, 206, 120).Fade(0.13f / (1 + i)), 9);
            }
        });
        s.InAir(p =>
        {
            using var cone = Paths.Parse("M900 396L1020 396L1250 900L670 900Z");
            p.SoftFill(cone, new SKColor(255, 206, 130).Fade(0.1f), 26);
            p.Glow(960, 792, 330, new(255, 190, 110), 0.34f);
        });
        s.Motes(new SKRect(240, 260, 1700, 560), 50, new(255, 226, 160));
    }
}

/// <summary>What stands in the corridor.</summary>
internal static class CorridorClay
{
    /// <summary>
    /// Equals the top of the last profile in Table. The cocoa is set down by it, at 190 - 76 = 114,
    /// as y grows downwards.
    /// </summary>
    public const float TableTop = 76;

    /// <summary>Round, with eight wet rings. The plates went out with the soup.</summary>
    public static Sculpture Table { get; } = new(c =>
    {
        var top = Makings.Glaze(new(214, 204, 178));
        c.Turned(StationLight.Cocoa, "M0 0L30 0L28 -4L9 -9L7 -40L9 -70L0 -70Z", 1);
        c.Turned(StationLight.Cocoa.Lit(0.1f), "M0 -68L62 -68L66 -71L66 -75L0 -75Z", 1);
        c.Turned(top, "M0 -74L63 -74L62 -76L0 -76Z", 0.4f);
        Material wet = new(new(122, 150, 156), Grain.None, 1, 0, 1);
        for (var i = 0; i < 8; i++)
        {
            // The first ring lies at 22.5 degrees, the next 45 further. At radius 46 they reach
            // out to 55.6, within the top of 62. The name of the table's area in Level16Scene
            // counts eight as well.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 8);
            c.Hoop(wet, -76, 9.6f, 0.8f, sin * 46, cos * 46);
        }
        using (c.At(-12, -76, 10, 30))
            c.Put(Finds.Salt);
    });
}
