/*
 * Lets the player feed two access cards into a terminal, and paints the terminal's close-up.
 * Terminal hides a card picture over each slot, and a fitting drop reveals it and calls that
 * card's script method. Automatic step 32 then puts the terminal away and shows the open drawer
 * with its list. Slots ties scene and picture together: the drops and the painted plates and cards
 * use the same rectangles, so index 0 is the left slot, the moon and the porter's card throughout.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    private void Terminal()
    {
        var terminal = ZoomShot(7, longWay.Area("two slots", TerminalPlace), TwoSlots.Ground);
        var insert = StepsIn(7, terminal);
        // The cast to Action fixes the element type of the array, and the bare method group in the
        // second row converts to it.
        foreach (var (item, painting, slot, used) in new[] { (PorterCard, TwoSlots.LeftCard, 0, (Action)script.Accesscard1BG2),
            (SecondCard, TwoSlots.RightCard, 1, script.Accesscard2BG2) })
        {
            var card = terminal.Part(painting).Hidden();
            // Each slot has its own answer for the card that belongs in the other: slot 0 refuses
            // SecondCard, slot 1 PorterCard.
            insert.Drop(item, TwoSlots.Slots[slot]).Says(Line(13))
                .Refuses("Pell_L7_OtherSlot", slot == 0 ? SecondCard : PorterCard).Sounds(HouseSounds.LockNotch)
                .Plays(0.5f, clip => clip.Appear(card)).Started.Calls(used);
        }
        var ready = control.Part(ControlRoom.SlotsReady).Hidden();
        var (drawer, list) = (control.Part(ControlRoom.DrawerOpen).Hidden(),
            control.Collectable(SoupList, ControlRoom.SoupListInTheDrawer).Hidden());
        StepsOn(32, control.Group("drawer")).Automatic().Sounds(HouseSounds.DrawerOpen)
            .Plays(0.7f, clip => clip.Appear(drawer).Appear(list, 0.3f))
            .Hides(terminal).Shows(ready);

        var page = InnerPanel(1, SoupList, ThingPanel.Ground);
        page.Part(ThingPanel.SoupStrokes);
        soupList = page.Part(ThingPanel.SoupList).Touchable();
        StepsIn(9, page).Click(soupList).Sounds(HouseSounds.Paper)
            .Plays(0.4f, clip => clip.Vanish(soupList));
    }
}

/// <summary>Two slots, for two people. Each bears the sign of its card.</summary>
internal sealed class TwoSlots() : CloseUp(ClinicLight.Control)
{
    /// <summary>
    /// Both centres, 90 + 200 = 290 and 770 + 200 = 970, are typed again as x of the enamel panels
    /// in Arrange, so move them together.
    /// </summary>
    public static readonly SKRectI[] Slots = [SKRectI.Create(90, 430, 400, 150), SKRectI.Create(770, 430, 400, 150)];

    /// <summary>
    /// Static initialisers run from top to bottom, so View has to stand above the paintings that
    /// ask it for their parts.
    /// </summary>
    private static readonly TwoSlots View = new();
    public static Painting Ground { get; } = View.Background("two-slots");
    public static Painting LeftCard { get; } = View.Part("left-card");
    public static Painting RightCard { get; } = View.Part("right-card");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, ClinicLight.Steel.Lit(-0.1f));
            p.Sculpt((c, plan) =>              // a night for each of them
            {
                foreach (var (x, sky, sign) in new[] { (290f, new SKColor(74, 104, 176), "moon"), (970, new(62, 136, 140), "round-star") })
                {
                    var enamel = ClinicLight.Enamelled(sky) with { Gloss = 0.12f };
                    plan.Slab(c, Material.Brass.Lit(-0.1f), Paths.Rect(x - 244, 48, 488, 776), 0, 2, 1);
                    plan.Slab(c, enamel, Paths.Rect(x - 232, 60, 464, 752), 1, 2.6f, 1);
                    c.Sign(enamel.Lit(0.14f), sign, plan.At(x, 232, 2.6f), 25, 0.8f);
                    // Twelve small diamonds per panel. As 7 and 12 share no factor, each of the
                    // twelve heights from -36 to -3 occurs once; i = 1 gives 7 * 3 - 36 = -15.
                    // Invariant formatting keeps the decimal point, which path data needs in every
                    // culture.
                    for (var i = 0; i < 12; i++)
                        c.Cut(enamel.Lit(0.4f), FormattableString.Invariant($"M{(x - 630) / 10 + i * 0.618f % 1 * 42 - 21 - 0.7f} {i * 7 % 12 * 3 - 36}l0.7 -0.7l0.7 0.7l-0.7 0.7Z"), 5.8f, 0.1f);
                }
            });
            p.Rivets(Whole, 26, 12, Material.Brass);
            foreach (var slot in Slots)
            {
                var r = SKRect.Create(slot.Left, slot.Top, slot.Width, slot.Height);
                p.Plate(r, Material.Brass, 22, 8);
                p.Fill(new SKRect(r.Left + 40, r.MidY - 16, r.Right - 40, r.MidY + 16), Tone.Shade, 8);
                p.Plate(Paths.Rect(r.MidX - 110, 620, 220, 190), ClinicLight.Enamelled(new(50, 92, 96)), 16, 6);
                p.Sign(slot == Slots[0] ? "moon" : "round-star", r.MidX, 714, 132);
            }
            p.Swallow(630, 430, 90, Material.Brass.Color.Lit(0.1f), 3);
        });
        foreach (var (name, item, slot) in new[] { ("left-card", ClinicItems.PorterCard, 0),
            ("right-card", ClinicItems.SecondCard, 1) })
            s.Apart(name, p =>
            {
                var r = Slots[slot];
                // The clip ends at the middle of the slit, y 505, while the card is centred at
                // 565. Its lower part is cut off, and so it seems to stick in the slot.
                using var above = Paths.Box(new SKRect(r.Left - 40, 200, r.Right + 40, r.MidY));
                using (p.Inside(above))
                    p.Put(item, r.MidX, r.MidY + 60, 200, Footing.Lying);
                p.Later(q => q.Glow(r.MidX, r.MidY, 190, new(120, 250, 160), 0.4f));
            });
    }
}
