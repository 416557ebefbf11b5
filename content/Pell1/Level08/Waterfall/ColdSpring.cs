/*
 * Lets the player take the cheese that lies cooling in a spring. AtColdSpring opens the close-up
 * and makes the cheese collectable, and ColdSpring models the water, the plants and the cheese
 * itself.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void AtColdSpring()
    {
        var cool = waterfall.Part(WaterfallRoom.CheeseInSpring);
        // The cheese exists twice, small in the room and large in the close-up. Taking the large
        // one has to hide the small one too, or it would still lie in the spring.
        ZoomShot(26, waterfall.Area("spring", 232, 766, 190, 100), ColdSpring.Ground).Collectable(Cheese, ColdSpring.SpringCheese)
            .Hides(cool);
    }
}

/// <summary>Somebody keeps his lunch cool.</summary>
internal sealed class ColdSpring() : WaterfallNear(centimetre: 14, above: 36)
{
    private static readonly ColdSpring View = new();
    public static Painting Ground { get; } = View.Background("cold-spring-close-up");
    public static Painting SpringCheese { get; } = View.Part("spring-cheese", SKRectI.Create(250, 150, 760, 620));

    protected override void Build(Set set)
    {
        set.Shape(c => c.Block(Slate.Of(Stone.Lit(-0.3f)), new(0, 12, -10), new(130, 10, 110), 1));
        set.Put(WaterfallThings.Spring, 0, 7, 0);
        set.Put(GardenClay.FernBush(26, 1), -38, 4, -12);
        set.Put(GardenClay.FernBush(22, 2), 39, 4, -14);
        set.Put(GardenClay.FernBush(15, 3), 36, 4, 21);
        set.Put(GardenClay.Cane(70, 2.2f, WaterfallThings.Bamboo.Lit(-0.3f), 5, 1), -24, 6, -34);
        set.Put(GardenClay.Cane(70, 2.8f, WaterfallThings.Bamboo.Lit(-0.24f), 5, 2), 22, 6, -36);
        // Set apart under the name SpringCheese asks for, so the background shows the spring
        // without it once it is taken.
        set.Apart("spring-cheese", WaterfallThings.Cheese, 0, 3, 1, turn: 8, scale: 0.92f);
    }
}
