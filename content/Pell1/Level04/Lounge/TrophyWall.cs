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
        for (var i = 0; i < 4; i++)
            Trophies.Shield(p, i, 186 + i * 296, 400 + i % 2 * 20, 1.44f);
    });
}
