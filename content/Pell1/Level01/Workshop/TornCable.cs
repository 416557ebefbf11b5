using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    /// <summary>Plug out, gloves on, then something from the bag that insulates.</summary>
    private void AtTornCable(ZoomShot door)
    {
        var deadLock = workshop.Area("dead lock", 1180, 250, 270, 560).Says("Pell_L1_Inter_25");
        var (tornInRoom, sparksInRoom) = (workshop.Part(WorkshopRoom.CableTorn), workshop.Part(WorkshopRoom.Sparks));
        var mendedInRoom = workshop.Part(WorkshopRoom.CableMended).Hidden();
        var cable = ZoomShot(31, workshop.Area("torn cable", 1010, 560, 150, 180), TornCable.Ground);
        cable.Opened.Calls(script.BG4IsWireZoomBagAccse, true);
        cable.Closed.Calls(script.BG4IsWireZoomBagAccse, false);

        var steps = StepsIn(24, cable, inOrder: true);
        var (plugIn, plugOut) = (cable.Part(TornCable.PlugIn), cable.Part(TornCable.PlugOut).Hidden());
        var (torn, mended) = (cable.Part(TornCable.Torn), cable.Part(TornCable.Mended).Hidden());
        var (sparks, gloves) = (cable.Part(TornCable.Sparks), cable.Part(TornCable.Gloves).Hidden());
        plugIn.Object.Box!.MovePivot(new(0.28f, 0.68f));        // hints point at the plug, not at its cable
        Flickers(sparks);
        Flickers(sparksInRoom);

        steps.Click(plugIn).Says("Pell_L1_Inter_23").Sounds(HouseSounds.Sparks)
            .Plays(0.4f, clip => clip.Vanish(plugIn).Appear(plugOut))
            .Hides(sparks, sparksInRoom);
        // Before that, nobody needs the bag.
        steps.Steps[^1].Record.InteractionState.objectsToShow.Add(script.BagManager.OpenCloseBagButton!.Object);
        steps.Drop(Gloves, TornCable.Gloves).Says("Pell_L1_Inter_37").Sounds(HouseSounds.Cloth)
            .Plays(0.4f, clip => clip.Appear(gloves))
            .Started.Calls(script.BG4SafteyGlovesgasDragged);
        steps.Steps[^1].Completed.Says("Pell_L1_Inter_24");

        var ends = cable.Over(TornCable.Torn);
        var things = BagSequence(ends);
        tape = things.Drop(Tape).Sounds(HouseSounds.Cloth).Plays(0.8f, clip => clip.Vanish(torn).Appear(mended))
            .Hides(tornInRoom, cable, deadLock).Shows(mendedInRoom, door);
        tape.Started.Calls(script.HTapeDragged);
        foreach (var thing in new[] { Glue, String, Paste, Tag, Clay })
            tape.Refuses($"Pell_L1_Cable_{thing}", thing);
        // Not before the gloves are on.
        ends.SaysAfterwards("Pell_L1_Inter_37");
        ends.Says("Pell_L1_Inter_24").Object.Require<Pell_Common.OnClickShowText>().CanShowText = false;
        script.hiddenObjectItemPlayAnimation = ends.Object.Get<Pell_Common.HiddenObjectItemPlayAnimation>()!;
        script.hiddenObjectItemPlayAnimation.IsOn = false;
    }
}

/// <summary>The wall box that feeds the steel door: socket left, its cable in the middle, a sign that asks for gloves at the
/// right.</summary>
internal sealed class TornCable() : CloseUp(HouseLight.Workshop)
{
    private static readonly SKColor Rubber = new(70, 66, 82);
    private static readonly SKPoint Socket = new(230, 410);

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

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(Whole, HouseMaterials.WorkshopPaper, 230);
            p.Wainscot(new SKRect(-40, 730, 1300, 1100), HouseMaterials.WorkshopWood, 420);
            p.Hollow(Whole, 90, strength: 0.6f);
            var box = new SKRect(70, 90, 1190, 700);
            p.Plate(box, Material.Iron.Lit(0.26f), 18, 8);
            p.Rivets(box, 30, 12, Material.Steel);
            p.Sink(box.Shrink(54), 4, 10);
            SocketPlate(p);
            GloveSign.Paint(p, new SKRect(910, 170, 1110, 490));
            Piece(p, "M850 470C900 560 1000 590 1260 590");
            foreach (var x in new[] { 960f, 1130 })
                Clip(p, x, 584);
        });
        s.Apart("torn-cable-plug-in", p =>
        {
            Piece(p, "M236 470C250 600 360 610 430 560");
            Plug(p, Socket.X, Socket.Y, 0);
        });
        s.Apart("torn-cable-plug-out", p =>
        {
            Piece(p, "M300 640C360 660 400 620 430 560");
            Plug(p, 246, 640, 84);
        });
        s.Apart("torn-cable-torn", p =>
        {
            Piece(p, "M430 560C470 530 520 500 566 488");
            Piece(p, "M716 430C760 420 820 420 850 470");
            Joints(p);
            foreach (var (x, y, way) in new[] { (566f, 488f, 1), (716, 430, -1) })
                foreach (var (down, reach) in new[] { (-26f, 44f), (-10, 62), (8, 54), (24, 40) })
                    p.Strand($"M{x} {y}C{x + way * 20} {y + down * 0.3f} {x + way * reach * 0.7f} {y + down} {x + way * reach} {y + down * 1.5f}",
                        Material.Copper.Color.Lit(0.25f), 7);
        });
        s.Apart("torn-cable-sparks", p =>
        {
            foreach (var bolt in new[] { "M616 470L650 452L640 480L684 440", "M612 486L640 500L650 470L692 462",
                "M624 450L646 420L656 446L690 416" })
                using (var line = Paths.Parse(bolt))
                {
                    p.Line(line, new(190, 226, 255), 6);
                    p.Shining(Paths.Box(line.Bounds.Shrink(-12)));
                    p.Later(q =>
                    {
                        using var path = Paths.Parse(bolt);
                        q.SoftLine(path, new SKColor(130, 190, 255).Fade(0.8f), 18, 7);
                        q.Line(path, SKColors.White, 3);
                    });
                }
            p.Later(q => q.Glow(650, 462, 170, new(120, 180, 255), 0.8f));
        });
        s.Apart("torn-cable-mended", p =>
        {
            Piece(p, "M430 560C500 510 600 450 680 440C760 430 820 420 850 470");
            Joints(p);
            using var place = p.At(640, 454, -18);
            for (var i = 0; i < 9; i++)
                using (var turn = Paths.Parse($"M{-86 + i * 19} -25L{-64 + i * 19} -26L{-56 + i * 19} 25L{-78 + i * 19} 26Z"))
                    p.Form(turn, new Material(new SKColor(168, 170, 172).Lit(i % 2 * -0.1f), Grain.Cloth, 0.6f, 0.5f, 0.15f),
                        2, 3, upright: false);
        });
        s.Apart("torn-cable-gloves", p => p.Put(Items.Gloves, 1010, 470, 220, Footing.Hanging));
    }

    private static void Piece(Painter p, string line)
    {
        using (var path = Paths.Parse(line))
        using (p.At(4, 14))
            p.SoftLine(path, Tone.Shade.Fade(0.6f), 36, 9);
        p.Strand(line, Rubber, 36);
    }

    /// <summary>Sleeves over the ends of the piece that changes.</summary>
    private static void Joints(Painter p)
    {
        foreach (var (x, y, turn) in new[] { (430f, 560f, -36f), (850, 470, 62) })
            using (p.At(x, y, turn))
                p.Form(new SKRect(-30, -24, 30, 24), Material.Steel, 9);
    }

    private static void Clip(Painter p, float x, float y)
    {
        p.Form(new SKRect(x - 18, y - 34, x + 18, y + 34), Material.Steel, 8, upright: true);
        p.Screw(x, y + 24, 7, Material.Brass);
    }

    private static void SocketPlate(Painter p)
    {
        p.Plate(new SKRect(Socket.X - 96, Socket.Y - 110, Socket.X + 96, Socket.Y + 110),
            new Material(new(228, 222, 206), Grain.Plaster, 1, 0.25f, 0.15f), 26, 5);
        using (var well = Paths.Circle(Socket.X, Socket.Y, 70))
        {
            p.Shape(well, new Material(new(196, 188, 172), Grain.Plaster));
            p.Hollow(well, 16);
            p.Sink(well, 5);
        }
        foreach (var x in new[] { -26f, 26 })
            using (var hole = Paths.Circle(Socket.X + x, Socket.Y, 11))
                p.Fill(hole, Tone.Shade);
    }

    private static void Plug(Painter p, float x, float y, float turn)
    {
        using var place = p.At(x, y, turn);
        if (turn != 0)
            foreach (var pin in new[] { -24f, 24 })
                p.Form(new SKRect(pin - 8, -96, pin + 8, -40), Material.Brass, 5, upright: true);
        using (var body = Paths.Mirrored("M0 -52L48 -52C60 -46 62 -20 58 6C54 34 30 44 18 64L0 66Z"))
            p.Form(body, new Material(new(92, 52, 44), Grain.Plaster, 0.6f, 0.3f, 0.4f), 4, 12, upright: true);
        for (var i = 0; i < 4; i++)
            p.Line(-30 + i * 20, -34, -26 + i * 17, 12, Tone.Shade.Fade(0.5f), 5);
    }
}
