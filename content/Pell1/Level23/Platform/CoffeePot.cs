/*
 * Wires the brewing of coffee inside the empty pot and models that pot close up. InTheCoffeePot
 * opens a panel on the item and takes two drops in order, ground coffee and then hot water, after
 * which the full pot can be collected. CoffeePotPanel supplies the background and the three
 * pictures that the two steps fade in and out.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    /// <summary>First the coffee, then the water. He isn't the only one who is particular.</summary>
    private void InTheCoffeePot()
    {
        var pot = Container(6, EmptyPot, CoffeePotPanel.Ground);
        // Both drops aim at the same part, so it is this order that keeps the water from going in
        // before the coffee.
        var brew = StepsIn(40, pot, inOrder: true);
        var coffee = Empties(EmptyPot, pot.Collectable(Coffee, CoffeePotPanel.Full).Hidden());
        var (empty, brown) = (pot.Part(CoffeePotPanel.Empty), pot.Part(CoffeePotPanel.Ground1).Hidden());
        brew.Drop(GroundCoffee, CoffeePotPanel.Empty).Says(Line(59)).SaysFirst(Line(59)).Sounds(HouseSounds.Paper).Plays(0.6f, clip => clip.Appear(brown, 0, 0.4f));
        // The pairs of numbers are start and end in seconds. The full pot is all there at 1, the
        // old one gone at 1.1, so the plank isn't bare between them. The grounds go first, by 0.8.
        brew.Drop(HotWater, CoffeePotPanel.Empty).Says(Line(60)).SaysFirst(Line(59)).Sounds(HouseSounds.WaterDrop).Plays(1.4f, clip => clip.Appear(coffee, 0.4f, 1).Vanish(empty, 0.6f, 1.1f).Vanish(brown, 0.3f, 0.8f));
    }
}

/// <summary>The dented pot on a plank, a paper filter on its neck.</summary>
internal sealed class CoffeePotPanel() : PlatformNear(700, 900, centimetre: 18, above: 24, far: 150)
{
    private static readonly CoffeePotPanel View = new();
    public static Painting Ground { get; } = View.Background("coffee-pot-panel");
    public static Painting Empty { get; } = View.Part("pot-with-a-filter");
    public static Painting Ground1 { get; } = View.Part("coffee-in-the-filter");
    public static Painting Full { get; } = View.Part("pot-of-coffee");

    private const float Low = 13, Size = 1.2f;

    protected override void Build(Set set)
    {
        set.Boards(PlatformClay.Plank.Lit(0.16f), 0, Low, 0, 110, 80, 4, 5);
        set.Put(Finds.Spoon, 22, Low, 8, 0, -86, 30, 0.7f);
        set.Put(Finds.SugarBowl, -26, Low, -8, 20, scale: 0.9f);
        set.Apart("pot-of-coffee", PlatformFinds.Coffee, 0, Low, 0, 10, scale: Size);
        set.Apart("pot-with-a-filter", new(c =>
        {
            PlatformFinds.Pot(c, hasLid: false);
            c.Turned(new(new(236, 228, 206), Grain.Paper, 1, 0.6f), "M4 -17L5.4 -17L10.4 -26L9.8 -26L4 -17Z", 0.2f);
            // Sixteen folds run up the outside of the paper. Its wall widens from 5.4 at -17 to
            // 10.4 at -26, so a fold has to go from 5.6 at -17.4 to 10.3 at -25.8 to lie on it.
            // Change the outline and the folds together.
            for (var i = 0; i < 16; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 16);
                c.Rod(new(new(220, 208, 180), Grain.Paper), 0.24f, 0.24f, 0, new(sin * 5.6f, -17.4f, cos * 5.6f), new(sin * 10.3f, -25.8f, cos * 10.3f));
            }
        }), 0, Low, 0, 10, scale: Size);
        // Kept apart from the filter so that it can appear alone, but with the same place, turn
        // and scale, or it would miss the paper.
        set.Apart("coffee-in-the-filter", new(c =>
        {
            c.Turned(PlatformFinds.CoffeeBrown with { Grain = Grain.Stone, Gloss = 0 }, "M0 -20L7 -21L8 -22.6C5 -25 2 -25.6 0 -25.8Z", 0.4f);
            // Steps of 2.4 radians, some 137 degrees, spread the crumbs around the heap without a
            // row showing.
            for (var i = 0; i < 12; i++)
                c.Ball(PlatformFinds.CoffeeBrown.Lit(i % 3 * 0.1f), new(MathF.Sin(i * 2.4f) * 5, -24.4f, MathF.Cos(i * 2.4f) * 5), 0.7f);
        }), 0, Low, 0, 10, scale: Size);
    }
}
