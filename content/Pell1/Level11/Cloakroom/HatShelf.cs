using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtHatShelf()
    {
        var onTheShelf = cloakroom.Part(CloakroomRoom.HatOnTheShelf);
        var hats = ZoomShot(22, cloakroom.Area("hat shelf", 380, 210, 340, 110), HatShelf.Ground);
        hats.Area("top hat", 20, 400, 370, 420).Says("Pell_L11_Hats");
        hats.Area("sun hat", 810, 540, 410, 280).Says("Pell_L11_Hats");
        hats.Collectable(BobbleHat, HatShelf.BobbleHat).Hides(onTheShelf);
    }
}

/// <summary>Hats like sleeping cats.</summary>
internal sealed class HatShelf() : CloseUp(MuseumLight.Cloakroom)
{
    private static readonly HatShelf View = new();
    public static Painting Ground { get; } = View.Background("hat-shelf");
    public static Painting BobbleHat { get; } = View.Part("shelf-bobble-hat");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.ShelfGround(Whole, Material.Mahogany.Of(new(128, 70, 76)), 1);
            p.Put(Finds.TopHat, 210, 806, 400);
            p.Put(Founder.SunHat, 1000, 808, 210);
        });
        s.Apart("shelf-bobble-hat", p => p.Put(MuseumThings.BobbleHat, 600, 806, 420));
    }
}
