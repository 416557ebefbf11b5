/*
 * Paints the records room once and offers it as a ground, a version without the gum machine, and
 * separate parts for things that change during play. Furnish sets light, floor and walls, then the
 * back wall, the roof and the furniture, and ends with what hangs in the air. Pieces set apart
 * repeat the place and scale of what they cover, so that the scene can show or hide them without a
 * jump. The helpers below draw single pieces, and Flags is also open to other classes.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>The records under a steep roof: one large triangle full of drawers, dust and moonlight.</summary>
internal sealed class RecordsRoom : Room
{
    private static readonly Material Plum = Material.Painted.Of(new(98, 88, 100)), Wood = Material.Walnut.Of(new(141, 95, 102)),
        Brass = Material.Brass.Lit(-0.1f);
    /// <summary>
    /// Must stay above Moonlight, which reads it: static fields are set from top to bottom, and a
    /// later Moon would still be 0, 0. The window is painted from the same point, so glass and beam
    /// move together.
    /// </summary>
    private static readonly SKPoint Moon = new(960, 150);
    private static readonly Beam Moonlight = new(Windows.Panes(SKRect.Create(Moon.X - 64, Moon.Y - 64, 128, 128), 2, 2),
        Vector3.Normalize(new(-0.2f, 0.74f, 0.62f)), new SKColor(176, 190, 250), 0.8f);

    /// <summary>
    /// PulledOut and GumMachine are declared further down and are still null while View and the
    /// paintings are set. Furnish reads both, so it must not run before the type is fully
    /// initialised.
    /// </summary>
    private static readonly RecordsRoom View = new();
    public static Painting Ground { get; } = View.Background("records");
    /// <summary>What lies behind the gum machine.</summary>
    public static Painting WithoutGum { get; } = View.Background("records-without-gum", without: "gum-machine-in-room");
    public static Painting GlassDoorOpen { get; } = View.Part("glass-door-open");
    /// <summary>The card machine with its lamps lit.</summary>
    public static Painting MachineAwake { get; } = View.Part("card-machine-lit");
    /// <summary>The flap on the steel cabinet, and the cabinet open.</summary>
    public static Painting CabinetFlap { get; } = View.Part("steel-cabinet-flap");
    public static Painting CabinetOpen { get; } = View.Part("steel-cabinet-open");

    protected override Stage Stage { get; } =
        new(Left: 70, Ceiling: -30, Right: 1850, Floor: 790) { Eye = new SKPoint(960, 450) };

    protected override Finish Finish { get; } = new(new SKColor(34, 28, 66), Contrast: 0.2f, Bloom: 0.5f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(124, 126, 162), new(118, 112, 138));
        s.Lamp(960, 260, 420, new(190, 198, 255), 0.7f, reach: 480, size: 100);
        s.Lamp(900, 470, 420, new(255, 206, 140), 2.1f, reach: 270, size: 60);       // on the machine, from the lamp above it
        s.Lamp(1690, 560, 140, new(255, 200, 140), 0.7f, reach: 320, size: 60);
        s.Lamp(1240, 560, 720, new(255, 206, 160), 0.3f, reach: 300, size: 50);
        s.Lamp(799, 256, 110, new(255, 190, 110), 1.3f, reach: 250, size: 30);      // over the notices
        s.Beam(Moonlight);

        s.Floor((p, r) => p.Planks(r, Wood, 96, upright: true));
        s.Walls((p, r) => p.Planks(r, Plum.Lit(-0.02f), 90, upright: true, length: 900));
        // What is painted later covers what came before: the drawers first, then the window, the
        // doors and the things that hang.
        s.OnBack(p =>
        {
            Drawers(p);
            p.RoundWindow(Moon.X, Moon.Y, 66, Wood.Lit(0.16f), (q, r) => q.Night(r, new SKPoint(0.42f, 0.4f)));
            Door(p);
            GlassDoor(p, isOpen: false);
            p.Copy(Level03.NoticeBoard.Ground, 692, 250, 0.17f);
            // Laid over the copied board before the picture lamp is drawn, so the shade darkens
            // the notices but not the lamp.
            p.Fill(Paths.Rect(692, 250, 214, 146), Tone.Shade.Fade(0.35f));       // its lamp is on it
            PictureLamp(p, 799, 226);
            Flags(p, new SKRect(978, 236, 1150, 440));
            p.Put(OfficeMachines.WallTelephone, 526, 520, 186, Footing.Hanging);
        });
        // The shut door is part of the ground; this draws the open one on the same spot as a part
        // that can be laid over it.
        s.Apart("glass-door-open", () => s.OnBack(p => GlassDoor(p, isOpen: true)));
        s.PitchedRoof(eaves: 430, Wood, rafters: 230);
        s.OnBack(p => p.Ball(318, 340, 9, Brass));
        s.PutIn(OfficeMachines.Coat, 318, 452, 30, 2.7f, 12, hangs: true);
        s.On(s.Stage.Facing(44), new SKRect(360, 240, 700, 800), p => p.Ladder(new SKRect(424, 330, 476, 786), Wood.Lit(0.3f)));
        Cabinet(s);
        // The name lets WithoutGum leave the machine out. It must match the name given there, or
        // the machine stays in the painting that is blurred behind its close view.
        s.Named("gum-machine-in-room", () => s.Furnish(GumMachine, 588, 110, 16, 3.6f));
        s.Furnish(OfficeMachines.CardMachine, 920, 130, 9, 3.75f);
        // The lights repeat the machine's x, depth, scale and turn from the line above. The order
        // differs, though: Furnish takes turn before scale, 9 then 3.75, and PutIn takes scale
        // before turn.
        s.Apart("card-machine-lit", () => s.PutIn(OfficeMachines.CardMachineLights, 920, Stage.Floor, 130, 3.75f, 9));
        Draughts(s);
        s.Furnish(Furniture.TeaChest.Dyed(-8, -0.4f), 1300, 520, 24);
        s.Lamp(760, 600, 800, new(255, 190, 110), 2.4f, reach: 380, size: 30);
        s.Furnish(PulledOut, 700, 600, 20, 2.5f);
        s.InAir(p =>        // its lantern still burns
        {
            p.Glow(718, 944, 130, new(255, 186, 100), 0.55f);
            p.Glow(718, 960, 380, new(255, 176, 96), 0.28f);
        });
        s.Shafts(Moonlight, 0.45f);
        s.Motes(new SKRect(500, 200, 1400, 950), 110, new(206, 206, 255));
    }

    /// <summary>A drawer full of cards on the floor, with the lantern of somebody who has looked through it.</summary>
    private static Sculpture PulledOut { get; } = new(c =>
    {
        var wood = Material.Walnut.Of(new(150, 98, 84));
        c.Block(wood, new(0, -1, 0), new(40, 2, 62), 0.4f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(wood.Lit(0.06f), new(side * 20, -9, 0), new(2.4f, 18, 62), 0.5f);
            c.Block(wood.Lit(0.12f), new(0, -10, side * 31), new(43, 20, 2.8f), 0.6f);
        }
        // Fifteen cards run from 27 back to -24.8, inside a drawer that ends at 31 each way. The
        // remainders shift them sideways by -1, 0 or 1 and vary their height in steps of 0.7, so
        // they look handled, and card 9 is pulled up by 7.
        for (var i = 0; i < 15; i++)
            using (c.At(i % 3 - 1, -11 - i % 4 * 0.7f - (i == 9 ? 7 : 0), 27 - i * 3.7f, nod: -12))
                c.Block(Makings.Paper.Of(new(236, 222, 196)).Lit(i % 3 * -0.1f), default, new(34, 18, 0.9f), 0.2f);
        c.Block(Brass, new(0, -13, 32.8f), new(14, 6, 1), 0.4f);
        c.Bend(Brass, 0.9f, 0.9f, 0, new(-6, -6.4f, 32), new(-5, -5, 35), new(5, -5, 35), new(6, -6.4f, 32));
        using (c.At(44, 0, 10, 30, scale: 1.5f))
            c.Put(Finds.Lantern);
    });

    /// <summary>A half pipe of brass that shines on what hangs below it.</summary>
    private static void PictureLamp(Painter p, float x, float y)
    {
        p.Line(x, y - 30, x, y, Brass.Color.Lit(-0.3f), 6);
        var bulb = Paths.Rect(x - 52, y + 8, 104, 9);
        p.Fill(bulb, new(255, 232, 180), 4);
        using (var light = Paths.Box(bulb, 4))
            p.Shining(light);
        // Drawn after the bulb, which it covers down to y + 12. The bulb ends at y + 17, so a
        // strip of 5 shows below the hood.
        p.Form(Paths.Rect(x - 60, y - 8, 120, 20), Brass, 9);
        p.Later(q => q.Glow(x, y + 30, 170, new(255, 196, 118), 0.5f));
    }

    /// <summary>
    /// The room needs body and slot as one sculpture. The close view places the two separately,
    /// because there the slot has a name of its own on which the coin is dropped.
    /// </summary>
    private static Sculpture GumMachine { get; } = new(c =>
    {
        c.Put(OfficeMachines.GumMachine);
        c.Put(OfficeMachines.GumSlot);
    });

    /// <summary>Drawers up into the tip of the roof, quiet and warm, each with its label.</summary>
    private static void Drawers(Painter p)
    {
        var (dice, wood) = (p.Dice(new SKRect(70, 0, 1850, 790)), Material.Walnut.Of(new(146, 100, 84)));
        for (var row = 0; row < 11; row++)
            for (var column = 0; column < 16; column++)
            {
                // The pitch of 108 by 49 leaves gaps of 5 between drawers of 103 by 44. The last
                // row ends at 780 and the last column at 1825, within the wall's 790 and 1850.
                var r = Paths.Rect(102 + column * 108, 246 + row * 49, 103, 44);
                // Leaves a gap for the door and the steel cabinet. Column 9 ends at 1177 and
                // stays, columns 10 to 13 fall out, and column 14 starts at 1614 and stays.
                // Skipped drawers take no throw of the dice, so another gap can also change the
                // tint of drawers that remain.
                if (r.Right > 1180 && r.Left < 1560)
                    continue;
                p.Form(r, wood.Lit(dice.Between(-0.08f, 0.04f)), 4);
                p.Form(Paths.Rect(r.MidX - 22, r.Top + 8, 44, 12), Material.Parchment.Of(new(190, 166, 136)), 2);
                p.Form(Paths.Rect(r.MidX - 13, r.Top + 27, 26, 8), Brass, 3);
            }
    }

    private static void Door(Painter p) =>
        p.Door(new SKRect(1412, 330, 1540, 790), Material.Painted.Of(new(70, 84, 118)), panels: 2);

    /// <summary>Behind it waits the ticket desk in warm light.</summary>
    private static void GlassDoor(Painter p, bool isOpen)
    {
        var r = new SKRect(1592, 410, 1780, 790);
        p.Plate(r.Shrink(-14), Wood.Lit(0.1f), 3, 4);
        using (var glass = Paths.Box(r))
        {
            // The ticket desk is copied larger than the pane and cut to it, so it seems to lie
            // behind the door.
            using (p.Inside(glass))
                p.Copy(TicketDeskRoom.Ground, r.Left - 330, r.Top - 40, 0.44f, gain: 1);
            p.Shining(glass, 0.85f);
            p.Hollow(glass, 14);
        }
        p.Later(q => q.Glow(r.MidX, r.MidY, 220, new(255, 190, 120), 0.35f));
        // An open door keeps its frame, the view and the glow. Only the bars, the brass plate and
        // the keyhole are left out.
        if (isOpen)
            return;
        p.Form(Paths.Rect(r.MidX - 6, r.Top, 12, r.Height), Wood.Lit(0.06f), 2, upright: true);
        foreach (var y in new[] { r.Top + 150, r.Top + 260 })
            p.Form(Paths.Rect(r.Left, y, r.Width, 10), Wood.Lit(0.06f), 2);
        p.Plate(Paths.Rect(r.Left + 10, r.Top + 182, 30, 54), Brass, 4, 2);
        p.Keyhole(r.Left + 25, r.Top + 208, 6);
    }

    /// <summary>Ten signal flags, one for each figure.</summary>
    internal static void Flags(Painter p, SKRect r)
    {
        var sheet = p.Frame(r, Brass, r.Width * 0.05f);
        p.Shape(sheet, Material.Parchment.Of(new(226, 214, 186)));
        // Cells run row by row in two columns, so flags 0 and 1 are at the top and 8 and 9 at the
        // bottom. The index is also the figure the flag stands for, so the order can be read as a
        // key to the cabinet's code.
        for (var i = 0; i < 10; i++)
            p.SignalFlag(sheet.Shrink(sheet.Width * 0.06f).Cell(i, 2, 5, sheet.Width * 0.08f), i);
        p.Sink(sheet, 2);
    }

    /// <summary>
    /// One x, depth and scale serve the shut cabinet, its flap and the open cabinet, so the parts
    /// lie exactly over each other when the scene swaps them.
    /// </summary>
    private static void Cabinet(Scenery s)
    {
        const float x = 1268, z = 40, centimetre = 1.94f;
        s.Furnish(SteelCabinet.InRoom(isOpen: false), x, z, centimetre: centimetre);
        s.Apart("steel-cabinet-flap", () => s.PutIn(SteelCabinet.FlapInRoom, x, s.Stage.Floor, z, centimetre));
        s.Apart("steel-cabinet-open", () => s.Furnish(SteelCabinet.InRoom(isOpen: true), x, z, centimetre: centimetre));
    }

    /// <summary>A game that somebody lost, on a crate.</summary>
    private static void Draughts(Scenery s)
    {
        const float z = 300;
        // Only left, top and right are taken from the picture. The bottom of 0 is a filler,
        // replaced by the floor so that the crate stands on it.
        var r = s.Stage.FromPicture(new SKRect(236, 806, 470, 0), z) with { Bottom = s.Stage.Floor };
        s.Add(new Box(r, z, 150, Material.Oak.Lit(-0.1f))
        {
            OnFront = p => p.Planks(r, Material.Oak.Lit(-0.06f), 40),
            OnTop = p =>
            {
                var board = new SKRect(r.Left + 18, z - 138, r.Right - 18, z - 12);
                // Adding the row, i / 8, shifts the colours by one in each new row. Square 0 is
                // light, and square 8 below it gives 8 + 1 = 9, odd, so dark.
                for (var i = 0; i < 48; i++)
                    p.Fill(board.Cell(i, 8, 6), (i + i / 8) % 2 == 0 ? new(226, 200, 156) : new(92, 48, 44));
                // Squares are counted row by row from 0, and the pieces lie on dark ones: 12 gives
                // 12 + 1 = 13, and 46 gives 46 + 5 = 51, both odd. A new piece should keep to
                // that.
                foreach (var (square, isBlack) in new[] { (3, true), (12, true), (19, false), (28, false),
                    (33, true), (44, false), (46, false) })
                {
                    var at = board.Cell(square, 8, 6);
                    p.Ball(at.MidX, at.MidY, 8,
                        new Material(isBlack ? new(38, 34, 46) : new(236, 222, 196), Grain.None, Gloss: 0.3f));
                }
            },
        });
    }
}
