/*
 * Paints the readers' desk before a barred round door, with the card and the freed gate as
 * separate parts. Slot and Pad are public and also steer the painting, so moving one moves its
 * brass frame along with it. Card and Bars each serve two pictures, which keeps the variants in
 * register.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12.CloseUps;

/// <summary>Readers only: a slot for their card, a pad for the stamp, and behind it a gate.</summary>
internal sealed class ReadersDesk() : CloseUp(LibraryLight.Stacks)
{
    public static readonly SKRect Slot = new(230, 560, 560, 620), Pad = new(720, 560, 1040, 760);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, Material.Granite.Of(new(122, 90, 92)), 210, 140, 8);
            using (p.At(300, -150, 0, 1.5f))
                StacksThings.RoundDoor(p);
            Bars(p, Material.Iron.Lit(0.2f));
            p.Form("M120 490L1140 490L1210 830L50 830Z", Material.Brass, 12, 16);
            p.Form("M150 512L1110 512L1170 806L90 806Z", Material.Copper.Of(new(150, 104, 66)), 6);
            // A negative Shrink widens the rectangle, so the brass forms a rim outside the slot.
            p.Plate(Slot.Shrink(-26), Material.Brass, 16, 6);
            p.Fill(Slot.Shrink(20, 18), Tone.Shade, 10);
            p.Plate(Pad.Shrink(-18), Material.Brass, 16, 6);
            p.Form(Pad, new(new(146, 40, 52), Grain.Cloth), 14);
            p.Engrave("game-icons:open-book", 395, 716, 96, new(82, 46, 34), depth: 3);
        });
        s.Apart("card-in-the-slot", p => Card(p, isStamped: false));
        s.Apart("card-stamped", p => Card(p, isStamped: true));
        s.Apart("gate-free", p =>
        {
            Bars(p, Material.Brass.Lit(0.1f));
            using var lamp = Paths.Circle(630, 300, 24);
            p.Fill(lamp, new(126, 240, 150));
            p.Shining(lamp);
            p.Later(q => q.Glow(630, 300, 130, new(110, 240, 140), 0.7f));
        });
    }

    private static void Card(Painter p, bool isStamped)
    {
        // The card lies on the pad in both variants, also under the key that names the slot. It
        // spans 730 to 1030 by 564 to 756, just within the pad.
        p.Shadow(Pad.Shrink(20, 24), 8);
        LibraryThings.DrawReadersCard(p, SKRect.Create(Pad.Left + 10, Pad.Top + 4, 300, 192), isStamped);
    }

    private static void Bars(Painter p, Material metal)
    {
        // The uprights run from y = 40 to 490, where the desk's top edge begins. The ninth starts
        // at 250 + 8 * 92 = 986.
        for (var i = 0; i < 9; i++)
            p.Form(Paths.Rect(250 + i * 92, 40, 22, 450), metal, 8, upright: true);
        foreach (var y in new[] { 110f, 420 })
            p.Form(Paths.Rect(220, y, 820, 24), metal, 8);
        p.Ball(630, 300, 44, metal);
    }
}
