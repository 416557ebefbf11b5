/*
 * Runs the repair of the torn cable and models the wall box where it happens. The steps go in a
 * fixed order: a click pulls the plug and ends the sparks, the gloves go on, then tape from the
 * bag joins the ends and opens the way to the steel door. Each change swaps ready-made parts that
 * are shown or hidden over one ground. TornCable builds those parts so that the pieces of cable
 * meet at shared points, whichever of them are showing.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    /// <summary>Plug out, gloves on, then something from the bag that insulates.</summary>
    private void AtTornCable(ZoomShot door)
    {
        // Covers the door while it has no current and only speaks. The tape step hides it and
        // shows the real door view in its place.
        var deadLock = workshop.Area("dead lock", 1180, 250, 270, 560).AlsoTouchedAt(SteelDoor.KeypadInTheRoom).Says("Pell_L1_Inter_25");
        var (tornInRoom, sparksInRoom) = (workshop.Part(WorkshopRoom.CableTorn), workshop.Part(WorkshopRoom.Sparks));
        var mendedInRoom = workshop.Part(WorkshopRoom.CableMended).Says("Pell_L1_CableMended").Hidden();
        var cable = ZoomShot(31, workshop.Area("torn cable", 1010, 560, 150, 180), TornCable.Ground);
        // The bag's flag for this view is on only between Opened and Closed, so the two calls
        // belong together.
        cable.Opened.Calls(script.BG4IsWireZoomBagAccse, true);
        cable.Closed.Calls(script.BG4IsWireZoomBagAccse, false);

        var steps = StepsIn(24, cable, inOrder: true);
        // Parts come in pairs of before and after. The later one starts hidden, and the step that
        // changes the thing swaps them.
        var (plugIn, plugOut) = (cable.Part(TornCable.PlugIn), cable.Part(TornCable.PlugOut).Hidden());
        var (torn, mended) = (cable.Part(TornCable.Torn), cable.Part(TornCable.Mended).Hidden());
        var (sparks, gloves) = (cable.Part(TornCable.Sparks), cable.Part(TornCable.Gloves).Hidden());
        plugIn.Object.Box!.MovePivot(new(0.28f, 0.68f));        // hints point at the plug, not at its cable
        Flickers(sparks);
        Flickers(sparksInRoom);

        // The sparks are two parts, one here and one in the room, and both have to go, or the
        // workshop would still show a live cable.
        steps.Click(plugIn).Says("Pell_L1_Inter_23").Sounds(HouseSounds.Sparks)
            .Plays(0.4f, clip => clip.Vanish(plugIn).Appear(plugOut))
            .Hides(sparks, sparksInRoom);
        steps.Drop(Gloves, TornCable.Gloves).Says("Pell_L1_Inter_37").Sounds(HouseSounds.Cloth)
            .Plays(0.4f, clip => clip.Appear(gloves))
            .Started.Calls(script.BG4SafteyGlovesgasDragged);
        // Steps[^1] is the gloves step just added. A step added between the two statements would
        // take over this line of speech.
        steps.Steps[^1].Completed.Says("Pell_L1_Inter_24");

        var ends = cable.Over(TornCable.Torn);
        var things = BagSequence(ends);
        // One step changes both views: the close one swaps torn for mended, and the room does the
        // same with its own parts. The cable's close view is hidden too, so it can't be entered
        // again from here.
        tape = things.Drop(Tape).Sounds(HouseSounds.Cloth).Plays(0.8f, clip => clip.Vanish(torn).Appear(mended))
            .Hides(tornInRoom, cable, deadLock).Shows(mendedInRoom, door);
        tape.Started.Calls(script.HTapeDragged);
        // Each wrong thing gets its own answer, under a key that ends in the thing's text.
        foreach (var thing in new[] { Glue, String, Paste, Tag, Clay })
            tape.Refuses($"Pell_L1_Cable_{thing}", thing);
        // Not before the gloves are on.
        ends.SaysAfterwards("Pell_L1_Inter_37");
        ends.Says("Pell_L1_Inter_24").Words.CanShowText = false;
        // The component has to be on this object. The ! checks nothing, and a null would throw at
        // the next line.
        script.hiddenObjectItemPlayAnimation = ends.Object.Get<Pell_Common.HiddenObjectItemPlayAnimation>()!;
        script.hiddenObjectItemPlayAnimation.IsOn = false;
    }
}

/// <summary>The wall box that feeds the steel door: socket left, its cable in the middle, a sign that asks for gloves at the
/// right.</summary>
internal sealed class TornCable() : SmallSet(HouseLight.Workshop, centimetre: 10, above: 3, far: 300)
{
    private static readonly Material Rubber = Makings.Glaze(new(72, 66, 86)), Iron = new(new(128, 136, 150), Grain.Plaster, 1, 0.3f, 0.4f),
        Porcelain = Makings.Glaze(new(226, 220, 204)), Bakelite = Makings.Glaze(new(78, 72, 88)), Brass = Material.Brass,
        Red = Makings.Glaze(new(206, 62, 54)), Green = Makings.Glaze(new(96, 168, 92)), Blue = Makings.Glaze(new(74, 122, 206));
    /// <summary>
    /// The middle of the socket, in pixels. Plate, holes and the inserted plug follow it, but the
    /// cable's points in Build are written out and would have to be moved by hand.
    /// </summary>
    private static readonly SKPoint Socket = new(230, 410);

    /// <summary>
    /// Has to stay above the paintings, which call it while the static fields are being set in
    /// their written order.
    /// </summary>
    private static readonly TornCable View = new();
    public static Painting Ground { get; } = View.Background("torn-cable");
    /// <summary>The plug in its socket.</summary>
    public static Painting PlugIn { get; } = View.Part("torn-cable-plug-in");
    /// <summary>The plug, pulled.</summary>
    public static Painting PlugOut { get; } = View.Part("torn-cable-plug-out");
    public static Painting Torn { get; } = View.Part("torn-cable-torn");
    /// <summary>Sparks between its ends, while the plug is in.</summary>
    public static Painting Sparks { get; } = View.Part("torn-cable-sparks");
    /// <summary>The cable, taped.</summary>
    public static Painting Mended { get; } = View.Part("torn-cable-mended");
    /// <summary>The gloves, put on.</summary>
    public static Painting Gloves { get; } = View.Part("torn-cable-gloves");

    /// <summary>
    /// Assigned after the paintings above, so Build may read Plan, Box and Sign only once static
    /// initialisation is over.
    /// </summary>
    private static readonly Elevation Plan = new(10);
    private static readonly SKRect Box = new(70, 90, 1190, 700), Sign = new(910, 170, 1110, 490);

    /// <summary>
    /// The cable is made of three lengths. The plug's ends at (430, 560), the middle one runs from
    /// there to (850, 470), and the ground holds the rest. Both plug parts and both middle parts
    /// keep to these points; a change to one of them needs the same change in the others and in
    /// Joints.
    /// </summary>
    protected override void Build(Set set)
    {
        set.Paper(-8);
        set.Shape(c =>
        {
            c.Block(HouseMaterials.WorkshopWood.Lit(0.1f), new(0, 32, -5), new(150, 4, 6), 1);
            c.Block(HouseMaterials.WorkshopWood, new(0, 50, -6), new(150, 34, 4), 0.8f);
            Plan.Slab(c, Iron, Box, -9, -2, 1.6f);
            foreach (var (x, y, reach) in new[] { (90f, 110f, 7f), (1170, 690, 9), (560, 700, 6) })
                c.Blush(Iron, new(132, 118, 114), Plan.At(x, y, -2), reach);
            Meter(c, 620, 216);
            Plan.Screws(c, Box, 24, 11, -1.9f);
            SocketPlate(c);
            GloveSign.Build(c, Plan, Sign, -3);
            Piece(c, (850, 470), (900, 552), (980, 584), (1100, 590), (1300, 590));
            foreach (var x in new[] { 960f, 1130 })
            {
                Plan.Slab(c, Material.Steel, new(x - 18, 546, x + 18, 628), -2.6f, 1.6f, 0.8f);
                c.Screw(Plan.At(x, 616, 1.7f), 0.8f);
            }
        });
        set.Apart("torn-cable-plug-in", new(c =>
        {
            Piece(c, (234, 460), (250, 560), (310, 606), (380, 600), (430, 560));
            // A turn of 0 tells Plug that it is in the socket, so no pins are drawn.
            Plug(c, Socket.X, Socket.Y, 0);
        }), 0, 0, 0);
        set.Apart("torn-cable-plug-out", new(c =>
        {
            Piece(c, (300, 640), (350, 646), (396, 616), (430, 560));
            Plug(c, 246, 640, -96);
        }), 0, 0, 0);
        set.Apart("torn-cable-torn", new(c =>
        {
            Piece(c, (430, 560), (470, 530), (520, 504), (566, 488));
            Piece(c, (716, 430), (760, 420), (812, 430), (850, 470));
            Joints(c);
            // The wires grow from the two torn ends towards each other: way is 1 for the left end
            // and -1 for the right. The left red one leaves (566, 488), is bare from x 606 and
            // ends at (624, 466).
            foreach (var (x, y, way) in new[] { (566f, 488f, 1), (716, 430, -1) })
                foreach (var (wire, down, reach) in new[] { (Red, -22f, 40f), (Green, 0, 50), (Blue, 22, 38) })
                {
                    Plan.Bend(c, wire, 8, (x, y, 0), (x + way * reach * 0.5f, y + down * 0.7f, 0.3f), (x + way * reach, y + down, 0.6f));
                    Plan.Bend(c, Material.Copper.Lit(0.3f), 3, (x + way * reach, y + down, 0.6f), (x + way * (reach + 9), y + down, 0.6f), (x + way * (reach + 18), y + down, 0.6f));
                }
        }), 0, 0, 0);
        set.Apart("torn-cable-mended", new(c =>
        {
            Piece(c, (430, 560), (500, 510), (590, 462), (680, 440), (770, 424), (820, 434), (850, 470));
            Joints(c);
            // Eleven turns of tape, each 17 pixels on and 4.6 higher, run from (556, 478) to (726,
            // 432) and so cover the gap, which lay between x 566 and 716. Every second turn is
            // darker, to tell them apart.
            for (var i = 0; i < 11; i++)
                using (Plan.From(c, 556 + i * 17, 478 - i * 4.6f, 0, roll: 74))
                    c.Turned(new(new SKColor(178, 180, 182).Lit(i % 2 * -0.12f), Grain.Cloth, 0.6f, 0.5f, 0.15f), "M0 -1L2.5 -1L2.7 1L0 1Z", 0.3f);
        }), 0, 0, 0);
        set.Apart("torn-cable-gloves", HouseFinds.Gloves, 38, 4, 0.4f, scale: 1.05f);
    }

    /// <summary>
    /// The sparks are light and not clay, so they are painted here and not in Build.
    /// </summary>
    protected override void Air(Scenery s) => s.Apart("torn-cable-sparks", p =>
    {
        foreach (var bolt in new[] { "M616 470L650 452L640 480L684 440", "M612 486L640 500L650 470L692 462",
            "M624 450L646 420L656 446L690 416" })
            using (var line = Paths.Parse(bolt))
            {
                p.Line(line, new(190, 226, 255), 6);
                p.Shining(Paths.Box(line.Bounds.Shrink(-12)));
                p.Later(q =>
                {
                    // Parsed anew, because the path of the loop is already disposed when the
                    // delayed painting runs.
                    using var path = Paths.Parse(bolt);
                    q.SoftLine(path, new SKColor(130, 190, 255).Fade(0.8f), 18, 7);
                    q.Line(path, SKColors.White, 3);
                });
            }
        p.Later(q => q.Glow(650, 462, 170, new(120, 180, 255), 0.8f));
    });

    /// <summary>
    /// Keeps one thickness and height for every length of cable, so that no step shows where they
    /// meet.
    /// </summary>
    private static void Piece(Clay c, params (float X, float Y)[] way) =>
        Plan.Bend(c, Rubber, 18, [.. way.Select(at => (at.X, at.Y, 0f))]);

    /// <summary>Sleeves over the ends of the piece that changes.</summary>
    private static void Joints(Clay c)
    {
        // The sleeves sit on the two points where the middle length begins and ends, and hide the
        // seams. Torn and mended both draw them, so they don't jump at the swap.
        foreach (var (x, y, turn) in new[] { (430f, 560f, 54f), (850, 470, 152) })
            using (Plan.From(c, x, y, 0, roll: turn))
                c.Turned(Material.Steel, "M0 -3L2.4 -3L2.4 3L0 3Z", 0.6f);
    }

    /// <summary>It counts what the clocks need, and has stood still for two days.</summary>
    private static void Meter(Clay c, float x, float y)
    {
        Plan.Slab(c, Bakelite, new(x - 124, y - 92, x + 124, y + 74), -3, 0.4f, 2.4f);
        Plan.Slab(c, Porcelain, new(x - 104, y - 74, x + 104, y + 36), 0, 1, 1.2f);
        for (var i = 0; i < 9; i++)
        {
            // Nine marks fan out around a point 40 pixels below y, from -0.96 to 0.96 radians,
            // with 0 straight up. For the meter at (620, 216) the middle mark runs from y 160 to
            // 174.
            var (sin, cos) = MathF.SinCos((i - 4) * 0.24f);
            c.Rod(Makings.Dark, 0.2f, 0.2f, 0, Plan.At(x + sin * 96, y + 40 - cos * 96, 1.2f), Plan.At(x + sin * 82, y + 40 - cos * 82, 1.2f));
        }
        c.Rod(Red, 0.5f, 0.2f, 0, Plan.At(x, y + 30, 1.6f), Plan.At(x - 66, y - 26, 1.6f));
        Plan.Disc(c, Brass, x, y + 30, 14, 1, 2.4f);
        foreach (var side in new[] { -1, 1 })
            c.Screw(Plan.At(x + side * 96, y + 56, 0.5f), 0.7f);
    }

    private static void SocketPlate(Clay c)
    {
        Plan.Slab(c, Porcelain, new(Socket.X - 96, Socket.Y - 110, Socket.X + 96, Socket.Y + 110), -6, -1.6f, 2.4f);
        Plan.Disc(c, Porcelain.Lit(0.06f), Socket.X, Socket.Y, 74, -2.4f, -1.5f, 0.3f);
        Plan.Disc(c, Porcelain.Lit(-0.2f), Socket.X, Socket.Y, 60, -2.4f, -1.1f, 0.1f);
        // The holes lie 26 pixels to each side and are 10 in radius, which takes in the plug's
        // pins at 2.4 units, or 24 pixels.
        foreach (var x in new[] { -26f, 26 })
            Plan.Disc(c, Makings.Dark, Socket.X + x, Socket.Y, 10, -1.4f, -0.8f, 0.1f);
        foreach (var y in new[] { -92f, 92 })
            c.Screw(Plan.At(Socket.X, Socket.Y + y, -1.5f), 0.7f);
    }

    /// <summary>
    /// The origin is the middle of the plug's body. Turn also decides the look: anything but 0
    /// counts as pulled and shows the pins, so a pulled plug can't be drawn upright with 0.
    /// </summary>
    private static void Plug(Clay c, float x, float y, float turn)
    {
        using var place = Plan.From(c, x, y, 0, roll: turn);
        if (turn != 0)
            foreach (var pin in new[] { -2.4f, 2.4f })
                c.Rod(Material.Brass, 0.8f, 0.7f, 0, new(pin, -5, 0.6f), new(pin, -11, 0.6f));
        c.Turned(Bakelite, "M0 3L2.6 3L2.3 9L0 9Z", 0.5f);
        // Turned spins a half outline about its upright axis. The nod of 90 degrees lays that axis
        // towards the viewer, which makes the body a round disc seen from the front.
        using (c.At(0, 0, 0, nod: 90))
            c.Turned(Bakelite, "M0 -2.6L6.4 -2.6L6.4 2.6L0 2.6Z", 1);
        using (c.At(0, 0, 2.7f, nod: 90))
            c.Turned(Bakelite.Lit(0.14f), "M0 -0.5L4.6 -0.5L4.6 0.5L0 0.5Z", 0.3f);
        c.Screw(new(0, 0, 3.3f), 1);
    }
}
