/*
 * Opens the close-up of the shoe rack, with the pairing puzzle behind its shoes, and clears the
 * way that the rack blocks. The swing step hides the rack in place together with its zoom, and
 * shows the rack pushed aside and the way to the back door. RackView takes each shoe from
 * OddShoes.KindAt, so the close-up matches the start of the puzzle.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtShoeRack(Place free, Thing full, Thing aside)
    {
        var rack = ZoomShot(42, free.Area("shoe rack", 1320, 296, 280, 430), RackView.Ground);
        var swing = StepsIn(19, rack);
        var pairs = rack.Part(RackView.Shoes).Refuses("Pell_L10_ShoesWantPartners");
        rack.Greets(Line(54), of: pairs);
        script.oddShoes = pairs;
        swing.Automatic().Sounds(HouseSounds.GearTurns).Hides(rack, full).Shows(toBackDoor, aside).ThenCloses(0.6f)
            .Completed.Says("Pell_L10_Passage");
        shoes = Puzzle(2, pairs, RackView.Ground, new OddShoes()).Tips("Pell_L10_Hint_Rack", "Pell_L10_Hint_Rack_2").Allows(30);
        shoes.Says(shoes.Manager.OnPuzzleOpened, Play("Rack")).Solved.Calls(script.BG5_PuzzleComplete);
    }
}

/// <summary>Three shelves of odd shoes.</summary>
internal sealed class RackView() : SmallSet(PensionLight.Cellar, centimetre: 7.6f, above: 5, far: 230)
{
    private static readonly RackView View = new();
    public static Painting Ground { get; } = View.Background("rack-view");
    public static Painting Shoes { get; } = View.Part("rack-shoes");

    protected override void Build(Set set)
    {
        var wood = PensionLight.DarkWood.Lit(0.3f);
        set.Wall(wood.Lit(-0.2f), 0, 62, -20, 190, 124, boards: 9);
        set.Shape(c =>
        {
            for (var row = 0; row < 3; row++)
            {
                c.Block(wood, new(0, Board(row) + 2.4f, -2), new(190, 4.4f, 34), 1.2f);
                c.Block(wood.Lit(0.1f), new(0, Board(row) + 2.4f, 16), new(190, 6, 2), 0.8f);
            }
        });
        set.Apart("rack-shoes", new(c =>
        {
            // 18 and 6 repeat the size of OddShoes' Shelves, and a place beyond it would make
            // KindAt throw. Place 8 comes to x = 2 * 26.4 - 66 = -13.2 on the middle shelf.
            for (var i = 0; i < 18; i++)
                if (OddShoes.KindAt(i) is var kind and >= 0)
                    using (c.At(i % 6 * 26.4f - 66, Board(i / 6), 1, i * 5 % 4 * 5 - 10, scale: kind is 0 or 4 or 5 ? 0.98f : 1.04f))
                        c.Put(Furnishings.Shoe(kind));
        }), 0, 0, 0);
    }

    /// <summary>
    /// Where the shoes stand: -23, 14 and 51 from the top shelf down. The top of each plank lies
    /// 0.2 lower.
    /// </summary>
    private static float Board(int row) => row * 37 - 23;
}
