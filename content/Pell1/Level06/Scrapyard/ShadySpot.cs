/*
 * Sets up the close view of something under a wet cloth and builds its small set. AtShadySpot
 * keeps four things in step: canister and cloth in the close view, and their twins in the yard. A
 * click on the cloth swaps it for the canister and hides the yard's cloth; taking the canister
 * then hides the yard's canister.
 */
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void AtShadySpot()
    {
        var (cooled, wet) = (scrapyard.Part(ScrapyardRoom.CanisterInTheShade), scrapyard.Part(ScrapyardRoom.ClothInTheShade));
        var shade = ZoomShot(15, scrapyard.Area("shade", 1182, 744, 228, 194), ShadySpot.Ground);
        var uncover = StepsIn(2, shade);
        var canister = shade.Collectable(Canister, ShadySpot.ShadeCanister).Hidden().Hides(cooled);
        var cloth = shade.Part(ShadySpot.ShadeCloth);
        uncover.Click(cloth).Sounds(HouseSounds.Cloth).Plays(0.5f, clip => clip.Show(canister).Vanish(cloth))
            .Hides(wet);
    }
}

/// <summary>Something square under a wet cloth, in the shade of an awning.</summary>
internal sealed class ShadySpot() : SmallSet(DesertLight.Afternoon, centimetre: 11, above: 12, far: 200)
{
    /// <summary>
    /// Height of the ground. y grows downwards, so the sand block, 20 thick and centred at Soil +
    /// 10, has its top exactly here.
    /// </summary>
    private const float Soil = 28;

    private static readonly ShadySpot View = new();
    public static Painting Ground { get; } = View.Background("shady-spot-close-up");
    public static Painting ShadeCanister { get; } = View.Part("shade-canister");
    public static Painting ShadeCloth { get; } = View.Part("shade-cloth");

    protected override void Behind(Painter p) => DesertLand.Far(p, ScrapyardRoom.Ground, -1400, -700, 2);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            Material sand = new(new(208, 156, 114), Grain.Stone, 1.3f);
            c.Block(sand, new(0, Soil + 10, -10), new(220, 20, 150), 2);
            c.Drifts(sand.Color, Soil, -82, 240);
            c.Rubble(new(176, 118, 94), new(-50, Soil, 18), 12, 8);
            // The nine stripes are 9.3 wide but only 9 apart, so they overlap by 0.3 and no sand
            // shows between them.
            for (var i = 0; i < 9; i++)
                c.Block(i % 3 == 1 ? MachineParts.Linen : MachineParts.Scarlet.Lit(i % 2 * 0.08f - 0.1f), new(i * 9 - 36, Soil - 0.6f, 4), new(9.3f, 1.6f, 46 + i % 2), 0.7f);
        });
        set.Put(Furniture.Crate.Whole(), -27, Soil, -26, turn: 14, scale: 0.42f);
        set.Put(YardThings.Awning, 0, Soil, -4, scale: 1.24f);
        set.Put(Finds.Lemonade, 28, Soil, -14, turn: -20, scale: 0.9f);
        set.Put(Finds.Watermelon, -28, Soil - 1, 2, turn: 30, scale: 0.8f);
        set.Put(Finds.Bowler, 33, Soil, 12, turn: 20, scale: 0.8f);
        set.Apart("shade-canister", DesertThings.Canister(false), 0, Soil, 8, turn: 10, scale: 1.5f);
        // Cloth and canister share one foot, so they must be moved together. The cloth's larger
        // scale, 1.62 against 1.5, helps it cover the canister.
        set.Apart("shade-cloth", YardThings.WetCloth, 0, Soil, 8, turn: 8, scale: 1.62f);
    }
}
