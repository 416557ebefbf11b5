/*
 * Opens the door with the porter's card. AtReader builds the close-up and its steps: dropping
 * PorterCard near the slot moves the card in a 1.2 s clip and calls the door animation, and an
 * automatic step takes the flap away. The Reader class paints the scene, and its Slot rectangle
 * ties the drop area, the card's cut edge and the flap together.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    private void AtReader(Place wall)
    {
        var reader = ZoomShot(2, wall.Area("card reader", 1646, 440, 100, 182), Reader.Ground);
        var insert = StepsIn(0, reader);
        var card = reader.Part(Reader.ReaderCard).Hidden();
        // The card's resting offset is read before any clip moves it, so the clip can bring it
        // back there. The flap is added after the card and so belongs in front of it.
        var (place, flap) = (card.Object.Box!.Offset, reader.Part(Reader.ReaderFlap));
        // The negative shrink makes the drop area larger than the thin slot. The card moves 54
        // away, waits from 0.4 to 0.8, returns by 1.1 and then vanishes. The door is called when
        // the step starts, not when the close-up shuts.
        insert.Drop(PorterCard, SKRectI.Round(Reader.Slot.Shrink(-70))).Says(Line(9)).Sounds(HouseSounds.LockNotch)
            .Plays(1.2f, clip => clip
                .Appear(card, until: 0.1f).Move(card, place - new Vector2(0, 54), 0.1f, 0.4f)
                .Move(card, place, 0.8f, 1.1f).Vanish(card, 1.12f, 1.2f))
            .Hides(reader).ThenCloses(0.3f).Started.Calls(script.BG1DoorAnimation);
        insert.Automatic().Sounds(HouseSounds.LockOpens).Plays(0.7f, clip => clip.Vanish(flap, 0.3f));
    }
}

/// <summary>A slot, as thin as a card.</summary>
internal sealed class Reader() : CloseUp(ClinicLight.Gatehouse)
{
    /// <summary>
    /// Its middle is x = 630, which the card's painting below repeats as a plain number; move both
    /// together.
    /// </summary>
    public static readonly SKRect Slot = new(400, 470, 860, 520);

    private static readonly Reader View = new();
    public static Painting Ground { get; } = View.Background("reader");
    public static Painting ReaderCard { get; } = View.Part("reader-card");
    public static Painting ReaderFlap { get; } = View.Part("reader-flap");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, ClinicLight.Tile, 250, 180, 10, vary: 0.07f);
            p.Plate(new SKRect(240, 30, 1020, 830), ClinicLight.Enamelled(new(70, 132, 122)), 50, 14);
            p.Rivets(new SKRect(240, 30, 1020, 830), 44, 14, Material.Brass);
            p.Sculpt((c, plan) =>
            {
                // The same rectangle as the enamelled plate and its rivets above. All three must
                // change together, or the inlaid line leaves the plate.
                var plate = new SKRect(240, 30, 1020, 830);
                plan.Slab(c, ClayPlates.Gold, plate.Shrink(74), 0, 0.7f, 0.2f);           // a line, inlaid
                plan.Slab(c, ClayPlates.Gold, plate.Shrink(80), -1, 9, 0.2f, cut: true);
                foreach (var (x, y, sign) in new[] { (400f, 690f, "moon"), (860, 690, "round-star") })
                    c.Emblem(sign, plan.At(x, y, 0.4f), 8);
                plan.Bend(c, Material.Copper, 17, (120, -40, 3), (120, 900, 3));            // warm, and stuffed with wool where it knocks
                foreach (var y in new[] { 180f, 640 })
                    plan.Bend(c, Material.Brass, 23, (120, y, 3), (120, y + 16, 3));
                // Nine bands of wool, 20 apart from 330 to 490, thicker than the pipe (25 against
                // 17) so that they show round it. Bands 1, 4 and 7 are cream.
                for (var i = 0; i < 9; i++)
                    plan.Bend(c, Makings.Cloth(i % 3 == 1 ? Makings.Cream : new(206, 92, 84)), 25, (120, 330 + i * 20, 3), (120, 334 + i * 20, 3));
            });
            p.Sculpt(new SKRect(330, 110, 930, 350), ClinicLight.Enamelled(new(176, 178, 156)));
            p.Ball(630, 230, 58, new(new(120, 240, 150), Grain.None, Gloss: 0.5f));
            p.Later(q => q.Glow(630, 230, 220, new(120, 250, 160), 0.5f));
            p.Plate(Slot.Shrink(-26), Material.Brass, 16, 7);
            p.Fill(Slot, Tone.Shade, 10);
            p.Swallow(630, 680, 150, new(250, 206, 110), 4);
        });
        s.Apart("reader-card", p =>
        {
            // The clip ends at the slot's middle, 495, so the lower part of the card is cut off
            // and seems to be inside.
            using var above = Paths.Box(new SKRect(300, 150, 960, Slot.MidY));
            using (p.Inside(above))
                p.Put(ClinicItems.PorterCard, 630, 590, 262, Footing.Lying);
        });
        s.Apart("reader-flap", p =>
        {
            p.Form(new SKRect(Slot.Left - 40, Slot.Top - 44, Slot.Right + 40, Slot.Bottom + 54), ClinicLight.Enamelled(new(226, 96, 76)), 18);
            p.Hinge(Paths.Rect(Slot.Left, Slot.Top - 54, 90, 26), Material.Brass);
            p.Hinge(Paths.Rect(Slot.Right - 90, Slot.Top - 54, 90, 26), Material.Brass);
        });
    }
}
