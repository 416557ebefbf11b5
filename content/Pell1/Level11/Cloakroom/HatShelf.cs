using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>Hats like sleeping cats.</summary>
internal sealed class HatShelf() : CloseUp(MuseumLight.Cloakroom)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.ShelfGround(Whole, Material.Mahogany.Of(new(128, 70, 76)), 1);
            p.Put("top-hat", 210, 806, 400);
            p.Put(Surgeries.SunHat(new(206, 92, 116)), 1010, 808, 250);
        });
        s.Apart("shelf-bobble-hat", p => p.Put(MuseumThings.BobbleHat, 600, 806, 420));
    }
}
