/*
 * Paints the radio room in two states, dark and with its big screen lit, from one Furnish that
 * branches on isLit. Two private instances hold these states, and the static paintings are taken
 * from them as whole backgrounds or as single parts. The names given to Named and Apart in Furnish
 * are the link: Background and Part ask for the same strings. The rectangles for touching are kept
 * by hand beside the positions in Furnish, so furniture and rectangle have to be moved together.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level20.RadioClay;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>A screen as high as the wall looks at a swivel chair that is still warm. When it wakes up, everything turns green.</summary>
internal sealed class ScreenRoom(bool isLit = false) : Room
{
    /// <summary>
    /// RadioView falls back on this light when it is given no mood, so a change here reaches the
    /// near views too.
    /// </summary>
    public static readonly Mood Near = new(new(182, 174, 164), new(146, 140, 144), new(255, 212, 150), new(24, 30, 66), 0.9f);

    /// <summary>
    /// Static initialisers run in the order of the text, so both rooms must stand above the
    /// paintings that are asked of them; further down they would still be null.
    /// </summary>
    private static readonly ScreenRoom View = new(), Green = new(isLit: true);
    public static Painting Ground { get; } = View.Background("radio-room");
    public static Painting WithoutStand { get; } = View.Background("radio-room-without-stand", without: "umbrella-stand");
    public static Painting Lit { get; } = Green.Background("radio-room-lit");
    /// <summary>
    /// The dot and its way have to come from Green: Furnish sets them apart only if isLit.
    /// </summary>
    public static Painting Dot { get; } = Green.Part("dot-in-the-room");
    public static Painting Way { get; } = Green.Part("way-in-the-room");

    /// <summary>Where things are to be touched.</summary>
    public static readonly SKRectI
        ScreenAt = SKRectI.Create(640, 150, 530, 320), MonitorAt = SKRectI.Create(764, 440, 260, 164), RadiatorAt = SKRectI.Create(372, 590, 222, 150), StandAt = SKRectI.Create(560, 640, 130, 220),
        HookAt = SKRectI.Create(1210, 300, 110, 170), LampAt = SKRectI.Create(1086, 500, 76, 76), ToVault = SKRectI.Create(1494, 300, 190, 440), ToPlatform = SKRectI.Create(206, 250, 126, 560);

    /// <summary>The swivel chair has just been left.</summary>
    public static void Behind(Painter p, float x, float y, float nearer = 2.4f) => p.BlurredAround(Ground, x, y, nearer);

    protected override Stage Stage { get; } = new(Left: 352, Ceiling: 34, Right: 1706, Floor: 740) { Eye = new SKPoint(960, 430) };

    protected override Finish Finish { get; } = new(isLit ? new SKColor(20, 34, 72) : new SKColor(24, 28, 70), Contrast: 0.22f, Bloom: 0.6f, Corners: 0.44f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = isLit ? (new(76, 78, 116), new(66, 66, 100)) : (new(80, 84, 126), new(92, 94, 132));
        if (isLit)
            s.Lamp(905, 330, 190, new(126, 255, 206), 1.5f, reach: 380, size: 160);
        // With the screen awake the warm lamps step back, this one from 2 to 1.1 and the next from
        // 2.8 to 1.7, so the green isn't drowned. The last three lamps stay the same in both
        // states.
        s.Lamp(960, 560, 600, new(255, 206, 140), isLit ? 1.1f : 2, reach: 330, size: 60);
        s.Lamp(1044, 474, 250, new(255, 206, 128), isLit ? 1.7f : 2.8f, reach: 620, size: 40);
        s.Lamp(760, 60, 760, new(255, 222, 178), isLit ? 0.4f : 0.5f, reach: 900, size: 160);
        s.Lamp(1250, 560, 520, new(255, 214, 150), 0.9f, reach: 240, size: 60);       // whoever makes storms wants to be seen
        s.Lamp(1590, 250, 110, new(255, 200, 130), 0.7f, reach: 420, size: 50);
        s.Lamp(250, 460, 240, new(255, 150, 196), 0.8f, reach: 360, size: 90);

        s.Floor((p, r) =>
        {
            p.Checks(r);
            using var mirrored = Paths.Box(new SKRect(660, 250, 1150, 620), 60);       // the screen, in linoleum
            p.SoftFill(mirrored, new SKColor(96, 240, 190).Fade(0.2f), 26);
        });
        s.Ceiling((p, r) => p.Planks(r, Material.Walnut.Lit(-0.3f), 120));
        s.Walls((p, r) =>
        {
            // Ochre covers the whole wall, the tiles go over it from 520 down, and the strip from
            // 510 to 522 comes last to cover their upper edge. HookView builds this wall again in
            // clay with numbers of its own, so a new colour or height is needed there as well.
            p.Shape(r, Ochre, depth: 0.5f);
            p.Blocks(new SKRect(r.Left, 520, r.Right, r.Bottom), Slate with { Grain = Grain.Plaster, Strength = 0.3f, Gloss = 0.4f }, 74, 38);
            p.Fill(new SKRect(r.Left, 510, r.Right, 522), new SKColor(214, 160, 84), 2);
        });
        s.LeftWall((p, _) => Door(p, new SKRect(30, 262, 250, 738), PlatformRoom.Ground, 1080, new(255, 176, 210)));
        s.RightWall((p, _) => Relays(p, new SKRect(40, 150, 520, 700)));

        Cables(s);
        s.PutIn(Screen(isLit), 905, s.Stage.Floor, 30);
        if (isLit)
        {
            s.OnBack(p => p.Later(q => q.Glow(905, 320, 460, new(110, 255, 200), 0.24f)));
            // Way and dot are both measured from Middle and scaled by 2.25, so they stay together
            // on the screen. The dot is at x 905 - 45 = 860 and hangs 6 * 2.25 = 13.5 lower than
            // the way.
            s.Apart("way-in-the-room", () => s.PutIn(TheDot.WayOfTheDot, 905, s.Stage.Floor - (Middle + 44) * 2.25f, 50, hangs: true));
            s.Apart("dot-in-the-room", () => s.PutIn(RadioClay.Dot, 905 - 20 * 2.25f, s.Stage.Floor - (Middle + 38) * 2.25f, 52, hangs: true));
        }
        SlidingDoor(s);
        s.PutIn(Orders.Of("hand", isCrossed: true), 1388, 372, 8, 2, hangs: true);
        s.PutIn(Hook, 1262, 318, 8, 2.4f, hangs: true);
        s.PutIn(Post, 490, 420, 10, 3.3f, hangs: true);
        s.Furnish(Furniture.Radiator, 482, 34);
        s.Furnish(RadioClay.Desk, 912, 236, 0, 2.5f);
        // The height of the desk top, 740 - 187.5 = 552.5. The 2.5 is the scale given to Desk one
        // line above; if only one of them changes, everything on the desk floats or sinks.
        var top = s.Stage.Floor - 75 * 2.5f;
        // The box is there in both states. Lit, the aerial stands 57 above the desk top; dark, the
        // hatch takes its place, one step of depth from the box.
        s.PutIn(AerialBox, 964, top, 214, 1.9f);
        if (isLit)
            s.PutIn(RadioFinds.Aerial, 964, top - 57, 214, 1.3f, 12);
        else
            s.PutIn(Hatch, 964, top, 215, 1.9f);
        s.PutIn(Monitor(), 862, top, 226, 2.8f, -6);
        s.PutIn(DeskLamp, 1038, top, 240, 2.5f);
        s.PutIn(Finds.Mug, 928, top, 286, 2.2f, 30);
        s.PutIn(Finds.Headphones, 784, top, 284, 2, 20);
        s.PutIn(Counter, 1104, 590, 60, 2.5f, hangs: true);
        s.Furnish(StormMachine.Body, 1244, 300, -8, 1.62f);
        s.Furnish(Furniture.SwivelChair, 1014, 424, 156, 2.2f);
        // The name lets WithoutStand leave this one piece out, which StandView needs for its
        // background.
        s.Named("umbrella-stand", () => s.Furnish(RadioClay.Stand, 664, 310, 0, 1.9f));
        s.Furnish(Luggage, 440, 560, 14, 2.1f);
        s.Motes(new SKRect(400, 120, 1600, 900), 30, isLit ? new(150, 255, 214) : new(255, 220, 160));
    }

    /// <summary>Tubes from every floor, and the case where they meet, without its pieces. Its middle is at 0.</summary>
    private static Sculpture Post { get; } = new(c =>
    {
        c.Put(TubeClay.Case);
        using (c.At(32.6f, 27, 2))
            c.Put(TubeClay.Basket);
        // Index pairs each tube with its number. Odd tubes are 0.1 lighter than even ones, and the
        // collars climb by 3 from tube to tube: the lower one starts at -24 on the first and at
        // -33 on the fourth.
        foreach (var (i, x) in new[] { -18f, -9, 4, 16 }.Index())
        {
            c.Rod(Makings.Brass.Lit(i % 2 * 0.1f - 0.08f), 2.3f, 2.3f, 0, new(x, -20, -2), new(x, -118, -2));
            foreach (var y in new[] { -24f, -70 })
                c.Rod(Makings.Brass.Lit(0.14f), 3, 3, 0, new(x, y - i * 3, -2), new(x, y - 3 - i * 3, -2));
        }
    });

    /// <summary>Somebody travelled with it, once.</summary>
    public static Sculpture Luggage { get; } = new(c =>
    {
        foreach (var (y, wide, turn, colour) in new (float, float, float, SKColor)[] { (0, 74, 0, new(150, 92, 60)), (-25, 62, 12, new(70, 116, 128)), (-47, 46, -8, new(196, 92, 66)) })
            using (c.At(0, y, 0, turn))
            {
                var hide = new Material(colour, Grain.Leather, 1, 0.6f, 0.15f);
                c.Block(hide, new(0, -12, 0), new(wide, 22, 40), 3);
                // The straps are 0.8 higher and deeper than the case, so they stand out 0.4 on
                // each face instead of sharing its surface. Their place follows the width: 22.2
                // from the middle on the case of 74.
                foreach (var side in AnimalParts.Sides)
                    c.Block(hide.Lit(-0.24f), new(side * wide * 0.3f, -12, 0), new(4, 22.8f, 40.8f), 1);
                c.Bend(Makings.Brass, 1.2f, 1.2f, 0, new(-7, -12, 20), new(-5, -8, 23), new(5, -8, 23), new(7, -12, 20));
            }
    });

    /// <summary>Fingers down.</summary>
    public static Sculpture HangingGlove { get; } = new(c =>
    {
        // The glove stands with its cuff at 0, so rolling it about that point leaves the cuff
        // where it was and sends the fingers down. Whoever places it therefore gives the position
        // of the cuff.
        using (c.At(0, 0, 0, roll: 180))
            c.Put(RadioFinds.TornGlove);
    });

    public static Sculpture Hook { get; } = new(c =>
    {
        c.Block(Bakelite, new(0, -4, -1), new(9, 12, 3), 1.4f);
        c.Bend(Makings.Brass, 0.9f, 0.7f, 0, new(0, -4, 0), new(0, 0.6f, 3), new(0, 1, 5.4f), new(0, -2, 6.4f));
    });

    /// <summary>Another room, and its light.</summary>
    public static void Door(Painter p, SKRect r, Painting room, float x, SKColor light)
    {
        // A negative Shrink makes the frame larger than the opening. It has to be painted first,
        // then the other room over it, and the blue wash last, because that tints the view and not
        // the frame.
        p.Plate(r.Shrink(-18), Material.Steel.Of(new(120, 140, 140)), 8, 5);
        p.Glimpse(r, room, x, air: light);
        p.Fill(r, new SKColor(64, 70, 140).Fade(0.6f));        // it is only the way there
    }

    /// <summary>Somewhere a relay always has something to tell another one.</summary>
    private void Relays(Painter p, SKRect r)
    {
        p.Plate(r, Material.Steel.Of(new(86, 92, 122)), 10, 6);
        // One draw decides whether a cell has a lamp, about one in five of the 72, and only then a
        // second one picks its colour. An extra draw anywhere in the loop shifts the pattern of
        // all the cells after it.
        var dice = p.Dice(r);
        for (var row = 0; row < 9; row++)
            for (var column = 0; column < 8; column++)
            {
                var at = r.Shrink(20).Cell(row * 8 + column, 8, 9, 8);
                p.Plate(at, Material.Steel.Of(new(62, 66, 96)), 4, 2);
                if (dice.Between(0, 1) < 0.2f)
                {
                    using var lamp = Paths.Circle(at.MidX, at.MidY, 8);
                    p.Fill(lamp, dice.Between(0, 1) < 0.5f ? new(255, 130, 90) : new(146, 255, 190));
                    p.Shining(lamp);
                }
            }
    }

    /// <summary>From the screen up and away: it doesn't say to whom.</summary>
    private static void Cables(Scenery s) => s.OnBack(p =>
    {
        // Four cables 15 apart, the third of them red. They end at 1712, 6 beyond the stage's
        // right side at 1706.
        for (var i = 0; i < 4; i++)
            p.Cable(i == 2 ? new(196, 66, 52) : new(44, 52, 62), 11, new(1100, 90 + i * 15), new(1440 + i * 8, 60 + i * 15), new(1712, 90 + i * 15));
    });

    /// <summary>It hears who comes, and leaves a gap for them.</summary>
    private static void SlidingDoor(Scenery s)
    {
        // The opening goes down to the stage's floor at 740. ToVault encloses it with a few pixels
        // to spare and must move along with it.
        var r = new SKRect(1500, 306, 1680, 740);
        s.OnBack(p =>
        {
            // Painted from back to front. The rings go from the widest to the narrowest, since
            // each fill covers the middle of the one before; in the other order only the largest
            // would be seen. Their centre is at x 1626, so a radius of 190 would reach 1436, and
            // Inside cuts it off at the frame.
            p.Plate(r.Shrink(-20, -20), Material.Steel.Of(new(136, 152, 158)), 12, 6);
            p.Blend(r, new(88, 78, 132), new(196, 176, 176), new(112, 98, 146));
            using var gap = Paths.Box(r);
            p.Shining(gap, 0.4f);
            using (p.Inside(r))        // the vault: rings in the wall
                foreach (var (radius, ink) in new[] { (190f, new SKColor(150, 136, 172)), (150, new(206, 184, 160)), (112, new(160, 142, 172)), (74, new(222, 196, 150)), (34, new(250, 214, 130)) })
                    using (var ring = Paths.Circle(r.Left + 126, 520, radius))
                        p.Fill(ring, ink);
            // The leaf covers 62 of the 180 and leaves 118 open.
            var leaf = new SKRect(r.Left, r.Top, r.Left + 62, r.Bottom);
            p.Plate(leaf, Material.Steel.Of(new(150, 164, 166)), 4, 5);
            p.Rivets(leaf, 12, 4, Material.Steel);
            p.Hollow(r, 14);
        });
    }
}

/// <summary>
/// Holds Checks as an extension of Painter; C# allows those only in a static class, which
/// ScreenRoom can't be, as it has instances.
/// </summary>
internal static class RadioFloor
{
    /// <summary>Linoleum, worn where somebody rolls to and fro.</summary>
    public static void Checks(this Painter p, SKRect r)
    {
        const float size = 92;
        p.Shape(r, new Material(new(70, 58, 78), Grain.Stone, 1, 0.4f, 0.2f), depth: 0.3f);
        // Each row paints every second tile and leaves the dark ground for the others; odd rows
        // start one tile further right, which makes the chequer. The last tile of a row or column
        // is cut off at r by the two Min calls.
        for (var (row, y) = (0, r.Top); y < r.Bottom; row++, y += size)
            for (var x = r.Left + row % 2 * size; x < r.Right; x += size * 2)
                p.Fill(new SKRect(x, y, MathF.Min(x + size, r.Right), MathF.Min(y + size, r.Bottom)), new SKColor(158, 108, 80).Fade(0.8f));
    }
}
