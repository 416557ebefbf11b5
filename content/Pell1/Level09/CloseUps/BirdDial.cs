using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level09.CloseUps;

/// <summary>A bird for each hour that matters. Three hours have broken off.</summary>
internal sealed class BirdDial() : CloseUp(VillaLight.Garden)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, VillaMaterials.Wall, 110);
            p.Vine(70, -20, 760, new(84, 140, 112), 30);
            p.Vine(1200, -20, 620, new(84, 140, 112), 30);
            BirdClock.Dial(p, 630, 430, 404);
        });
        s.Apart("piece-in-the-dial", p => BirdClock.FittedPiece(p, 630, 430, 404));
    }
}
