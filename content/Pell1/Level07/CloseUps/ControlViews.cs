/*
 * Draws the close-ups of the control room, all in the same mood. In each Arrange, OnBack paints
 * what belongs to the fixed background, and Apart adds named pieces that can be shown or left out
 * on their own, such as a card in its slot or a shut eye. Screen and GrilleView have only a
 * background. Where pieces overlap, they are listed from the back to the front. Most public
 * rectangles are also read by the drawing, so moving one moves the picture with it.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level07.Boards;
using BrindleCove.Content.Pell1.Level07.Rooms;
using BrindleCove.Content.Pell1.Level07.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07.CloseUps;

/// <summary>Two slots, for two people.</summary>
internal sealed class TwoSlots() : CloseUp(ClinicLight.Control)
{
    /// <summary>
    /// The index is the side: 0 is left and 1 is right, and the cards below pick their slot by it.
    /// Both lie equally far from the middle at x 630.
    /// </summary>
    public static readonly SKRectI[] Slots = [SKRectI.Create(90, 430, 400, 150), SKRectI.Create(770, 430, 400, 150)];

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, ClinicLight.Steel.Lit(-0.1f));
            p.Rivets(Whole, 40, 15, Material.Brass);
            foreach (var slot in Slots)
            {
                var r = SKRect.Create(slot.Left, slot.Top, slot.Width, slot.Height);
                p.Plate(r, Material.Brass, 22, 8);
                p.Fill(new SKRect(r.Left + 40, r.MidY - 16, r.Right - 40, r.MidY + 16), Tone.Shade, 8);
                p.Plate(Paths.Rect(r.MidX - 110, 620, 220, 190), ClinicLight.Mint, 16, 6);
                p.Engrave("game-icons:character", r.MidX, 714, 150, new(32, 72, 76), 0, 3);
            }
            foreach (var x in new[] { 560f, 700 })
                p.Line(x, 120, x, 760, Tone.Shade.Fade(0.5f), 8);
            p.Swallow(630, 430, 90, Material.Brass.Color.Lit(0.1f), 3);
        });
        foreach (var (name, item, slot) in new[] { ("left-card", ClinicItems.PorterCard, 0), ("right-card", ClinicItems.SecondCard, 1) })
            s.Apart(name, p =>
            {
                var r = Slots[slot];
                // Clipped at the middle of the slot: the card reaches 60 below that line, and this
                // part stays hidden as if pushed in.
                using var above = Paths.Box(new SKRect(r.Left - 40, 200, r.Right + 40, r.MidY));
                using (p.Inside(above))
                    p.Put(item, r.MidX, r.MidY + 60, 200, Footing.Lying);
                // Asked for outside the clip, so the green light can spread over the whole slot
                // and not only above it.
                p.Later(q => q.Glow(r.MidX, r.MidY, 190, new(120, 250, 160), 0.4f));
            });
    }
}

/// <summary>A dusty shelf with a box of cards. One sticks out.</summary>
internal sealed class HighShelf() : CloseUp(ClinicLight.Control)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, Material.Tile.Of(new(64, 108, 118)), 280, 190, 10, vary: 0.1f);
            p.Form(new SKRect(-20, 700, 1280, 760), Material.Oak, 8);
            p.Row(new SKRect(70, 250, 420, 700), 0.8f);
            p.Dust(new SKRect(0, 660, 1260, 705));
        });
        // The with makes a turned copy, so the card that TwoSlots puts into its slot stays
        // straight.
        s.Apart("shelf-card", p => p.Put(ClinicItems.SecondCard with { Turn = -14 }, 830, 430, 230, Footing.Hanging));
        // Comes after the card, whose lower end reaches behind the top of the box at y 400.
        s.Apart("shelf-box", p => ControlRoom.CardBox(p, new SKRect(520, 400, 1080, 704)));
    }
}

/// <summary>A coat, and behind it a handle that lies on a song.</summary>
internal sealed class LockerInside() : CloseUp(ClinicLight.Control)
{
    /// <summary>The lock on its door.</summary>
    public static readonly SKRect Plate = new(380, 300, 880, 640);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.OpenCabinetGround(Whole, ClinicLight.Mint.Lit(-0.1f), 130);
            p.Form(new SKRect(150, 90, 1110, 116), Material.Brass, 8);
        });
        // From here to the door the pieces go from back to front: the song, the handle on it, the
        // coat before both, and the door over everything. Another order would give the handle
        // away.
        s.Apart("locker-song", p => p.Put(ClinicItems.SongSheet with { Turn = -8 }, 640, 770, 330, Footing.Lying));
        s.Apart("locker-handle", p => p.Put(ClinicItems.Handle, 650, 690, 190, Footing.Lying));
        s.Apart("locker-coat", p => p.Put(new Prop(Clothes.Coat(new(new(96, 130, 138), Grain.Cloth))), 630, 850, 780, Footing.Hanging));
        s.Apart("locker-door", p =>
        {
            // Larger than the opening, and running past the top of the picture, so that nothing
            // inside shows round its edges.
            var door = new SKRect(60, -30, 1200, 900);
            p.Form(door, ClinicLight.Mint, 10, upright: true);
            p.Panel(door.Shrink(60), ClinicLight.Mint.Lit(0.05f), 22, upright: true);
            for (var i = 0; i < 4; i++)
                p.Fill(Paths.Rect(420, 100 + i * 38, 420, 14), Tone.Shade, 6);
            // A half-size copy of the keypad's front. Plate is not used for it, so if the lock
            // moves, both need the same shift.
            p.Copy(FaceKeypad.Front, 312, 262, 0.5f);
        });
    }
}

/// <summary>The computer: first it asks for a number, then it shows a plan of the house.</summary>
internal sealed class Screen() : CloseUp(ClinicLight.Control)
{
    private static readonly SKRect Glass = new(170, 80, 1090, 730);
    private static readonly SKColor Line = new(190, 255, 230);

    /// <summary>The ward on the plan.</summary>
    public static readonly SKRect Ward = new(560, 190, 800, 420);

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Blocks(Whole, Material.Tile.Of(new(64, 108, 118)), 280, 190, 10, vary: 0.1f);
        p.Form(new SKRect(90, 14, 1170, 812), ClinicLight.Enamel.Lit(-0.16f), 80);
        using var glass = Paths.Box(Glass, 60);
        p.Blend(glass, new SKPoint(0, Glass.Top), new SKPoint(0, Glass.Bottom), new(38, 130, 122), new(16, 66, 80));
        using (p.Inside(glass))
        {
            // Fine dark lines every 12 down the glass, drawn before the plan so that they don't
            // cut through it.
            for (var y = Glass.Top; y < Glass.Bottom; y += 12)
                p.Line(Glass.Left, y, Glass.Right, y, new SKColor(8, 40, 50).Fade(0.3f), 4);
            Plan(p);
        }
        // Gloss and hollow come after the clip and over the plan, which puts the drawing behind
        // the glass.
        p.Shining(glass, 0.84f);
        p.Hollow(glass, 34, 0.7f);
        p.Ball(1040, 770, 15, new(new(130, 255, 170), Grain.None, Gloss: 0.5f));
    });

    /// <summary>Gatehouse, control room, ward and records, and two ways into the ward.</summary>
    private static void Plan(Painter p)
    {
        // The ward uses the public rectangle, and so do its bed and lamp further down. The links
        // between the rooms have typed numbers and must be redrawn if Ward moves.
        foreach (var r in new[] { new SKRect(240, 470, 460, 640), Ward, new SKRect(860, 230, 1020, 420) })
            using (var room = Paths.Box(r, 6))
                p.Line(room, Line, 9);
        // The round room is the hub: its left edge at 508 meets the line from the gatehouse, and
        // its top at 464 is where the three steps up to the ward begin.
        using (var drum = Paths.Circle(600, 556, 92))
            p.Line(drum, Line, 9);
        p.Line(460, 556, 508, 556, Line, 9);
        p.Line(800, 320, 860, 320, Line, 9);
        // The second way in starts on the rim of the round room and ends at the left wall of the
        // ward, thinner and paler than the walls.
        using (var duct = Paths.Parse("M524 502C500 440 510 330 556 310"))      // narrow and round about
            p.Line(duct, Line.Fade(0.75f), 6);
        for (var i = 0; i < 3; i++)
            p.Line(620, 464 - i * 16, 656, 464 - i * 16, Line, 6);
        p.Engrave("game-icons:bed", Ward.MidX, Ward.MidY, 110, Line, 0, 0);
        // The lamp sits in the upper right corner of the ward, in the one red of the clinic; its
        // glow is left for Later.
        p.Fill(Paths.Circle(Ward.MidX + 84, Ward.MidY - 70, 15), ClinicLight.Red);
        p.Later(q => q.Glow(Ward.MidX + 84, Ward.MidY - 70, 70, ClinicLight.Red, 0.9f));
        p.Print("game-icons:character", 600, 556, 80, Line);
        p.Print("game-icons:person-in-bed", 350, 556, 90, Line);
        p.Print("game-icons:film-strip", 940, 326, 80, Line);
    }
}

/// <summary>A corner of the desk. Something is kept warm.</summary>
internal sealed class DeskCorner() : CloseUp(ClinicLight.Control)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(new SKRect(0, 0, 1260, 560), Material.Tile.Of(new(64, 108, 118)), 280, 190, 10, vary: 0.1f);
            p.Form(new SKRect(-30, 540, 1290, 900), Material.Oak.Lit(0.04f), 12);
            p.Put(new Prop("teacup-without-handle"), 1040, 690, 130);
            p.Put(new Prop("pencil") { Turn = 30 }, 240, 790, 120, Footing.Lying);
        });
        s.Apart("desk-recorder", p => p.Put(ClinicItems.SleepRecorder, 620, 740, 350));
        // Stands a little lower than the recorder and is much taller, so it hides it completely
        // until it is taken off.
        s.Apart("desk-cosy", p => p.Put(ControlRoom.Cosy, 620, 756, 520));
    }
}

/// <summary>It looks back.</summary>
internal sealed class EyeDoor() : CloseUp(ClinicLight.Control)
{
    /// <summary>
    /// Slot and Axle give the places for the roll and the handle. The plate, the slit and the
    /// square pin are drawn from them too, so picture and place stay together.
    /// </summary>
    public static readonly SKRectI Slot = SKRectI.Create(420, 560, 420, 90), Axle = SKRectI.Create(880, 520, 240, 220);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            var door = ClinicLight.Enamelled(new(92, 142, 142));
            p.Shape(Whole, door);
            p.Panel(new SKRect(60, 40, 1200, 520), door.Lit(0.06f), 20);
            p.Plate(SKRect.Create(Slot.Left, Slot.Top, Slot.Width, Slot.Height), Material.Brass, 20, 8);
            p.Fill(SKRect.Create(Slot.Left + 40, Slot.Top + 34, Slot.Width - 80, 22), Tone.Shade, 8);
            p.Ball(Axle.MidX, Axle.MidY, 66, Material.Brass.Lit(-0.1f));
            p.Form(Paths.Rect(Axle.MidX - 17, Axle.MidY - 17, 34, 34), ClinicLight.Steel.Lit(0.3f), 3);
            p.Plate(new SKRect(110, 580, 310, 800), Material.Brass.Lit(-0.1f), 20, 8);
        });
        // Three states of one eye in the same spot, with the lid at 0 for open, 0.55 for half way
        // and 1 for shut. Only one is meant to be seen at a time.
        foreach (var (name, lid) in new[] { ("eye-open", 0f), ("eye-blinks", 0.55f), ("eye-shut", 1) })
            s.Apart(name, p => ClinicFittings.Eye(p, 630, 280, 440, lid));
        s.Apart("door-roll", p =>
        {
            // The clip begins at y 604, inside the dark slit that runs from 594 to 616. The upper
            // end of the roll is cut off there and seems to go into the door.
            using var below = Paths.Box(new SKRect(300, Slot.Top + 44, 980, 860));
            using (p.Inside(below))
                p.Put(ClinicItems.MusicRoll, 630, 770, 230, Footing.Hanging);
        });
        // Set off from the middle of the axle by 56 and 50 so that the handle's hub, not its foot,
        // comes to lie over the pin.
        s.Apart("door-handle", p => p.Put(ClinicItems.Handle, Axle.MidX + 56, Axle.MidY + 50, 250, Footing.Hanging));
        s.Apart("door-latch", p =>
        {
            // The bolt runs 110 past the right edge of the brass plate painted on the door behind
            // it.
            p.Form(new SKRect(130, 650, 420, 712), ClinicLight.Steel.Lit(0.16f), 26);
            p.Ball(164, 681, 42, Material.Brass.Lit(0.1f));
        });
        s.Apart("door-notes", p =>
        {
            foreach (var (x, y, size) in new[] { (930f, 420f, 90f), (1040, 300, 120), (1130, 160, 80) })
                p.Print("game-icons:musical-notes", x, y, size, new SKColor(255, 236, 180));
            p.Shining(Paths.Box(new SKRect(860, 90, 1210, 490)));
            p.Later(q => q.Glow(1040, 300, 190, new(255, 226, 150), 0.3f));
        });
    }
}

/// <summary>A grille at the height of a knee.</summary>
internal sealed class GrilleView() : CloseUp(ClinicLight.Control)
{
    public static readonly SKRect Opening = new(270, 170, 990, 690);

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Blocks(Whole, Material.Tile.Of(new(64, 108, 118)), 280, 190, 10, vary: 0.1f);
        // A negative shrink makes the frame larger than the opening, by 110 on each side.
        p.Plate(Opening.Shrink(-110), ClinicLight.Steel.Lit(-0.1f), 40, 12);
        p.Fill(Opening, new(14, 28, 44), 12);
        // Moonlight from the shaft: handed to Later, it is not buried under the slats painted
        // next.
        p.Later(q => q.Glow(Opening.MidX, Opening.MidY, 220, new(150, 200, 255), 0.18f));
        p.Slats(Opening, ClinicLight.Steel, 58);
    });
}
