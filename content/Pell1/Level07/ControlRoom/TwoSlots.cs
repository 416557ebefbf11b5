using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level07.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>Two slots, for two people. Each bears the sign of its card.</summary>
internal sealed class TwoSlots() : CloseUp(ClinicLight.Control)
{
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
                p.Engrave($"game-icons:{(slot == Slots[0] ? "moon" : "round-star")}", r.MidX, 714, 140, new(32, 72, 76), 0, 3);
            }
            foreach (var x in new[] { 560f, 700 })
                p.Line(x, 120, x, 760, Tone.Shade.Fade(0.5f), 8);
            p.Swallow(630, 430, 90, Material.Brass.Color.Lit(0.1f), 3);
        });
        foreach (var (name, item, slot) in new[] { ("left-card", ClinicItems.PorterCard, 0), ("right-card", ClinicItems.SecondCard, 1) })
            s.Apart(name, p =>
            {
                var r = Slots[slot];
                using var above = Paths.Box(new SKRect(r.Left - 40, 200, r.Right + 40, r.MidY));
                using (p.Inside(above))
                    p.Put(item, r.MidX, r.MidY + 60, 200, Footing.Lying);
                p.Later(q => q.Glow(r.MidX, r.MidY, 190, new(120, 250, 160), 0.4f));
            });
    }
}
