/*
 * Paints the close-up of a panelled wall with four mounted trophies under two lamps. Ground makes
 * the instance, and what Arrange draws becomes its picture. Arrange works from back to front:
 * paper, woodwork and lamps, then the shields, with the lamplight handed to Later.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>From the left: lobster, blowfish, squid, crab.</summary>
internal sealed class TrophyWall() : CloseUp(HotelLight.Lounge)
{
    public static Painting Ground { get; } = new TrophyWall().Background("trophy-wall");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Papered(Whole, HotelMaterials.LoungePaper, 210);
        p.Hollow(Whole, 120, strength: 0.5f);
        p.Sculpt((c, plan) =>
        {
            plan.Slab(c, HotelMaterials.NightWood, new(-60, 690, 1320, 920), -4, -0.6f, 0.6f);
            // Gives four panels, at 20, 330, 640 and 950, with 30 between them.
            for (var x = 20f; x < 1260; x += 310)
                plan.Slab(c, HotelMaterials.NightWood.Lit(0.1f), Paths.Rect(x, 736, 280, 200), -2, 0.4f, 0.9f);
            plan.Bend(c, HotelMaterials.Gold, 13, (-40, 690, 0.4f), (1300, 690, 0.4f));
            foreach (var x in new[] { 334f, 926 })             // each lamp has two of them to show
            {
                plan.Disc(c, HotelMaterials.Gold, x, 74, 30, -1, 1, 0.4f);
                plan.Bend(c, HotelMaterials.Gold, 7, (x, 74, 1), (x, 60, 6), (x, 96, 9));
                plan.Bend(c, HotelMaterials.Gold, 24, (x - 130, 112, 9), (x + 130, 112, 9));
                plan.Bend(c, new(new(255, 226, 160), Grain.None) { Glow = 0.5f }, 12, (x - 118, 130, 9), (x + 118, 130, 9));
            }
        });
        // The shields hang at 186, 482, 778 and 1074, so the lamps at 334 and 926 are midway over
        // each pair; move them together.
        for (var i = 0; i < 4; i++)
            Trophies.Shield(p, i, 186 + i * 296, 410 + i % 2 * 20, 1.44f);
        p.Later(q =>
        {
            foreach (var x in new[] { 334f, 926 })
                q.Glow(x, 250, 330, new(255, 206, 130), 0.26f);
        });
    });
}
