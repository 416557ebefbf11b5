/*
 * Opens the hold of the old coach and paints it close up. A click on the flap makes it vanish and
 * lets the lens appear, and the lens leads into the search that SearchCoach sets up. For that the
 * flap and the lens are layers of their own, and the luggage behind them belongs to the
 * background. All shapes share one space, with the coach's side at z 0 and the inside at negative
 * z.
 */
using System.Numerics;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void AtCoach()
    {
        scrapyard.Area("coach", 1016, 340, 386, 290).Says("Pell_L6_CoachStays");
        scrapyard.Area("suitcases", 1110, 294, 150, 46).Says("Pell_L6_Coach");
        // Stays hidden until the search is completed; SearchCoach is given it to show then.
        var hold = scrapyard.Part(ScrapyardRoom.OpenHold).Hidden();
        var coach = ZoomShot(18, scrapyard.Area("old coach", 1016, 334, 386, 296), OldCoach.Ground);
        var open = StepsIn(8, coach);
        // Has to be set before SearchCoach is called below, which reads the field. It starts
        // hidden because the flap still covers the hold.
        search = coach.Part(OldCoach.Lens).Refuses("Pell_L6_EnoughLuggage").Hidden();
        var flap = coach.Part(OldCoach.Flap);
        open.Click(flap).Sounds(HouseSounds.DoorOpen).Plays(0.6f, clip => clip.Vanish(flap).Appear(search));

        SearchCoach(coach, hold);
    }
}

/// <summary>The hold of a coach that was late everywhere.</summary>
internal sealed class OldCoach() : SmallSet(DesertLight.Afternoon, centimetre: 8.4f, above: 3, far: 260)
{
    private static readonly OldCoach View = new();
    public static Painting Ground { get; } = View.Background("old-coach-close-up");
    public static Painting Lens { get; } = View.Part("coach-lens");
    public static Painting Flap { get; } = View.Part("coach-flap");

    protected override void Build(Set set)
    {
        Material cream = Makings.Glaze(new(210, 188, 148)), teal = Makings.Glaze(new(98, 146, 154)),
            chrome = Material.Steel.Lit(0.1f);
        set.Shape(c =>
        {
            c.Block(cream, new(0, 0, -24), new(170, 106, 48), 2);
            // Hollows the hold. The body reaches from z -48 to 0 and the cut stops at -38, so a
            // back wall is left, which the next block lines with dark. The lower edge is at y 30,
            // where the luggage stands.
            c.Block(Makings.Dark, new(0, 7, -8), new(114, 46, 60), 3, cut: true);
            c.Block(Makings.Dark, new(0, 7, -39), new(116, 48, 2), 0.6f);
        });
        set.Shape(c =>
        {
            // The band covers y -40 to -24, and the two chrome rods run one unit outside it, at
            // -41 and -23.
            c.Block(teal, new(0, -32, 0.6f), new(170, 16, 1.6f), 0.6f);
            foreach (var y in new[] { -41f, -23 })
                c.Rod(chrome, 0.9f, 0.9f, 0, new(-84, y, 1.4f), new(84, y, 1.4f));
            c.Block(chrome.Lit(-0.2f), new(0, 47, 1), new(170, 5, 4), 1.2f);
            foreach (var x in new[] { -66f, 66 })
                for (var i = 0; i < 5; i++)
                    c.Ball(chrome, new(x, -16 + i * 12, 0.4f), new Vector3(1, 1, 0.6f));
            foreach (var (x, y, size) in new[] { (-69f, 38f, 6f), (66, 42, 5), (72, -12, 3.4f), (-60, -14, 2.4f) })
                c.Flaked(x, y, 0.2f, size);
        });
        // Every z lies between the back at -38 and the side at 0, so nothing starts outside the
        // hold. The 1.24 enlarges them all together: the suitcase comes to about 1.18.
        foreach (var (thing, x, z, turn, size) in new[] { (Finds.Suitcase, -30f, -24f, 8f, 0.95f),
            (Finds.Accordion, 39, -22, -16, 0.9f), (Finds.Globe, 12, -26, 0, 0.9f),
            (Finds.Drum, -8, -18, 10, 0.8f), (Finds.Backpack, -46, -13, 20, 0.85f), (Finds.TopHat, 25, -9, 10, 0.66f),
            (Finds.RollerSkate, 5, -5, 16, 0.7f),
            (Finds.Teddy, -24, -13, -10, 0.74f), (Finds.Boot, 46, -6, -20, 0.7f) })
            set.Put(thing, x, 30, z, turn, scale: size * 1.24f);
        set.Apart("coach-lens", Finds.Magnifier, 2, 22, 8, roll: -24, scale: 1.3f);
        // Placed at 0, 0, 0, so the flap uses the same measures as the coach. It is 118 by 50 over
        // an opening of 114 by 46, which covers 2 more on every side; the slightly larger dark
        // plate behind it draws the gap.
        set.Apart("coach-flap", new Sculpture(c =>
        {
            c.Block(Makings.Dark, new(0, 7, 0.6f), new(121, 53, 1.6f), 2);
            c.Block(cream.Lit(0.08f), new(0, 7, 1.8f), new(118, 50, 3), 2);
            c.Block(cream.Lit(0.14f), new(0, 7, 2.8f), new(106, 38, 1.6f), 1.6f);
            c.Ball(cream.Lit(0.14f), new(6, -1, 2.6f), new Vector3(12, 8, 3), join: 3);       // one suitcase too many, from inside
            // The handle bows out to z 7, clear of the panel.
            c.Bend(chrome, 1.5f, 1.5f, 0, new(-11, 22, 3), new(-10, 22, 7), new(10, 22, 7), new(11, 22, 3));
            foreach (var x in new[] { -40f, 40 })
                c.Rod(chrome, 1.5f, 1.5f, 0, new(x - 6, -18, 3), new(x + 6, -18, 3));
            foreach (var (x, y, size) in new[] { (49f, 28f, 4.6f), (-51, -13, 3.4f), (-22, 30, 2.4f), (34, -15, 2) })
                c.Flaked(x, y, 3.5f, size);
            // Where it has been, and what it thought of that.
            foreach (var (x, y, roll, colour, sign) in new[] { (-36f, 1f, -9f, new SKColor(66, 132, 158), "sunrise"), (37, 4, 7, new(196, 78, 60), "cactus"),
                (-17, 15, 12, new(96, 146, 98), "lighthouse") })
                using (c.At(x, y, 3.8f, roll: roll))
                {
                    // The sticker's frame is at z 3.8, just in front of the raised panel, which
                    // ends at 3.6. Paper of 18 by 14 under colour of 16 by 12 leaves a white edge
                    // of 1, and each layer is set a little further forward so that it shows.
                    c.Block(MachineParts.Paper, default, new(18, 14, 0.6f), 1.4f);
                    c.Block(Makings.Glaze(colour), new(0, 0, 0.2f), new(16, 12, 0.6f), 1);
                    c.Sign(MachineParts.Paper, sign, new(0, 0, 0.5f), 9, 0.4f);
                }
        }), 0, 0, 0);
    }
}
