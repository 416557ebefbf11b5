/*
 * Wires and models the switch box that raises the shutter. In AtSwitchBox the flap is opened, then
 * a fuse is dropped into the empty clip, which wakes the dials and with them the lamps puzzle.
 * Solving it swaps the resting dials for the lit lamps, and an automatic step opens the way to the
 * cloakroom. SwitchBox builds the metalwork in Build and paints the dials and lamps flat on top in
 * Air, using LampsBoard so that the close view agrees with the puzzle.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtSwitchBox(Place behind)
    {
        var open = behind.Part(YardRoom.OpenSwitchBox).Hidden();
        var box = ZoomShot(6, behind.Area("switch box", 1486, 436, 154, 114), SwitchBox.Ground);
        // In order, because the fuse must not go in while the flap is shut.
        var mend = StepsIn(12, box, inOrder: true);
        var rattle = StepsIn(10, box);
        var fuse = box.Part(SwitchBox.FuseInItsClip).Hidden();
        var (rest, lit) = (box.Part(SwitchBox.DialsAtRest), box.Part(SwitchBox.SixLampsLit).Hidden());
        // Covers exactly the same rectangle as the live dials below. The fuse hides this one and
        // shows the other, so a click there either gets the remark about the current or opens the
        // puzzle.
        var dead = box.Area("dials without current", 70, 340, 1120, 460).Says("Pell_L11_NoCurrent");
        var dials = box.Area("three dials", 70, 340, 1120, 460).Hidden();
        var flap = box.Part(SwitchBox.Flap);
        mend.Click(flap).Sounds(HouseSounds.DoorOpen).Plays(0.6f, clip => clip.Vanish(flap)).Shows(open);
        // The drop area is centred on x = 630, the middle clip, where the missing fuse belongs.
        mend.Drop(Fuse, SKRectI.Create(460, 130, 340, 190)).Says(Remark(12)).Sounds(HouseSounds.Sparks)
            .Plays(0.5f, clip => clip.Appear(fuse)).Hides(dead).Shows(dials);
        // Plays without a click: the lamps dim to 0.2 and come back, then the closed shutter gives
        // way to the rising one and the view closes after 1.2 seconds.
        rattle.Automatic().Sounds(MuseumSounds.Shutter)
            .Plays(1, clip => clip.Fade(lit, 0.5f, until: 0.2f).Fade(lit, 1, 0.2f, 0.7f)).Hides(box, shutter)
            .Shows(toCloakroom, risingShutter).ThenCloses(1.2f).TellsOf(workshop, "Pell_L11_ShutterUp");
        lamps = Puzzle(1, dials, SwitchBox.Ground, new LampsBoard()).Tips("Pell_L11_Hint_Lamps", "Pell_L11_Hint_Lamps_2");
        lamps.Says(lamps.Manager.OnPuzzleOpened, "Pell_L11_Rule_Lamps");
        lamps.Solved.Calls(script.BG1Puzzle1HasCompleted);
        // Tied to the script's completed state, so the dials can't be opened again and the lamps
        // stay lit.
        script.BG1PuzzleOneHasCompleted.Hides(dials, rest).Shows(lit);
        behind.FromAfar((int)YardRoom.Switches.Left, (int)YardRoom.Switches.Top, (int)YardRoom.Switches.Width, fuse, lit);
    }
}

/// <summary>One clip is empty. Below it wait three dials.</summary>
internal sealed class SwitchBox() : SmallSet(MuseumLight.Yard, centimetre: 15, above: 0, far: 500)
{
    /// <summary>
    /// Declared before View, so it is set by the time View and its paintings are made.
    /// </summary>
    private static readonly Material Steel = Makings.Glaze(new(72, 140, 160)) with { Gloss = 0.2f };

    private static readonly SwitchBox View = new();
    public static Painting Ground { get; } = View.Background("switch-box");
    public static Painting FuseInItsClip { get; } = View.Part("fuse-in-its-clip");
    public static Painting DialsAtRest { get; } = View.Part("dials-at-rest");
    public static Painting SixLampsLit { get; } = View.Part("six-lamps-lit");
    public static Painting Flap { get; } = View.Part("switch-flap");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(Steel, new(0, 0, -6), new(90, 64, 14), 1.4f);
            // Cut out of the block above, which leaves a hollow with a rim for the fittings to sit
            // in.
            c.Block(Makings.Glaze(new(226, 204, 164)) with { Gloss = 0.1f }, new(0, 0, 0), new(77, 51, 16), 1.6f, cut: true);
            // Six lamp sockets, 12 apart from x = -30 to 30. They stay dark here; the lit lamps
            // are painted in Air.
            for (var i = 0; i < 6; i++)
            {
                using (c.At(i * 12 - 30, 22, -6, 0, 90))
                    c.Turned(Material.Brass, "M0 -0.6L2.2 -0.6L2 1L0 1Z", 0.3f);
                c.Ball(Makings.Glass(new(96, 78, 92)), new(i * 12 - 30, 22, -5), new Vector3(1.5f, 1.5f, 1.8f));
            }
            foreach (var (color, y) in new[] { (new SKColor(176, 56, 52), -3f), (new(190, 146, 66), -4.6f), (new(64, 104, 176), -6.2f) })
                c.Bend(Makings.Glaze(color), 0.6f, 0.6f, 0, new(-37, y - 12, -7), new(-35.6f, y - 5, -6.4f), new(-30, y - 0.6f, -6.4f), new(0, y + 1.6f, -6.4f), new(30, y - 0.6f, -6.4f), new(35.6f, y - 5, -6.4f), new(37, y - 12, -7));
            foreach (var side in AnimalParts.Sides)                     // where the cables come in
            {
                c.Block(Makings.Dark, new(side * 37, -17.4f, -6), new(4, 7.6f, 6), 1);
                c.Block(Material.Brass, new(side * 37, -14.2f, -6), new(4.8f, 1.8f, 6.8f), 0.6f);
            }
            // Three clips at x = -25.3, 0 and 25.3. At 15 pixels to the centimetre that is about
            // 380 pixels apart, the spacing of the dials below them.
            for (var i = 0; i < 3; i++)
            {
                var x = i * 25.3f - 25.3f;
                c.Block(Makings.Glaze(new(214, 206, 190)), new(x, -14, -6), new(20, 10.6f, 3), 1);
                foreach (var side in new[] { -1, 1 })
                    c.Block(Material.Copper, new(x + side * 5.8f, -14, -4), new(2, 5.6f, 3), 0.5f);
            }
            c.Block(Makings.Glaze(new(70, 78, 104)), new(0, -14, -4.4f), new(6, 6.6f, 0.8f), 0.3f);       // what it is for: a shutter, half up
            for (var slat = 0; slat < 4; slat++)
                c.Block(Steel.Lit(0.2f), new(0, -16.4f + slat, -3.9f), new(5.2f, 0.7f, 0.6f), 0.2f);
        });
        // Just the outer clips get a fuse here. The middle one stays empty until the separate part
        // below appears.
        foreach (var x in new[] { -25.3f, 25.3f })
            set.Put(MuseumThings.Fuse, x, -14, -2.6f, scale: 0.84f);
        set.Apart("fuse-in-its-clip", MuseumThings.Fuse, 0, -14, -2.6f, scale: 0.84f);
        // The flap is wider and taller than the hollow it covers, 80 by 54 against 77 by 51.
        set.Apart("switch-flap", new(c =>
        {
            c.Block(Steel.Lit(0.06f), default, new(80, 54, 2.4f), 1.4f);
            c.Block(Steel.Lit(0.14f), new(0, 0, 0.8f), new(68, 42, 2.2f), 1.4f);
            using (c.At(0, 0, 2, scale: 2.6f))
                c.Cut(Makings.Glaze(new(222, 170, 70)), "M1.6 -6L-4 1L-0.8 1L-1.8 6L4 -1.2L0.8 -1.2Z", 0.6f, 0.15f);
            foreach (var y in new[] { -17f, 17 })
                c.Rod(Steel.Lit(-0.2f), 1.4f, 1.4f, 0, new(-40, y - 4, 1.4f), new(-40, y + 4, 1.4f));
            c.Bend(Material.Brass, 1.3f, 1.3f, 0, new(34, -5, 1.4f), new(34.6f, -3, 4.4f), new(34.6f, 3, 4.4f), new(34, 5, 1.4f));
            c.Blush(Steel.Lit(0.06f), new(140, 92, 70, 180), new(-36, 24, 1), 8);
        }), 0, 0, 3);
    }

    protected override void Air(Scenery s)
    {
        // Both states are painted as parts of their own, so that solving the puzzle is a matter of
        // hiding one and showing the other.
        s.Apart("dials-at-rest", p => Dials(p, isSolved: false));
        s.Apart("six-lamps-lit", p =>
        {
            Dials(p, isSolved: true);
            for (var i = 0; i < 6; i++)
            {
                // Lamps at x = 180 to 1080 in steps of 180. The colours come from
                // LampsBoard.Signs, which therefore needs at least six entries.
                var (colour, x) = (LampsBoard.Signs[i].Colour, 180 + i * 180);
                p.Ball(x, 760, 24, new(colour.Lit(0.35f), Grain.None));
                p.Shining(Paths.Circle(x, 760, 25));
                p.Later(q => q.Glow(x, 760, 90, colour, 0.8f));
            }
        });
    }

    /// <summary>
    /// Draws the three dials at x = 250, 630 and 1010, with LampsBoard deciding how each one looks
    /// at rest or solved.
    /// </summary>
    private static void Dials(Painter p, bool isSolved)
    {
        for (var i = 0; i < 3; i++)
            using (p.At(250 + i * 380, 540, 0, 0.86f))
                LampsBoard.Dial(p, i, isSolved);
    }
}
