using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtShoeRack(Place free, Thing full, Thing aside)
    {
        var rack = ZoomShot(42, free.Area("shoe rack", 1320, 296, 280, 430), RackView.Ground);
        var swing = StepsIn(19, rack);
        var pairs = rack.Part(RackView.Shoes);
        rack.Greets(Line(54), of: pairs);
        script.oddShoes = pairs;
        swing.Automatic().Sounds(HouseSounds.GearTurns).Hides(rack, full).Shows(toBackDoor, aside).ThenCloses(0.6f)
            .Completed.Says("Pell_L10_Passage");
        shoes = Puzzle(2, pairs, RackView.Ground, new OddShoes()).Tips("Pell_L10_Hint_Rack", "Pell_L10_Hint_Rack_2").Allows(20);
        shoes.Says(shoes.Manager.OnPuzzleOpened, Play("Rack")).Solved.Calls(script.BG5_PuzzleComplete);
    }
}

/// <summary>Three shelves of odd shoes.</summary>
internal sealed class RackView() : CloseUp(PensionLight.Cellar)
{
    private static readonly RackView View = new();
    public static Painting Ground { get; } = View.Background("rack-view");
    public static Painting Shoes { get; } = View.Part("rack-shoes");

    protected override void Arrange(Scenery s)
    {
        var boards = Grounds.BoardsOf(Whole, 3);
        s.OnBack(p => p.ShelfGround(Whole, PensionLight.DarkWood.Lit(0.2f), 3));
        s.Apart("rack-shoes", p =>
        {
            for (var i = 0; i < 18; i++)
                if (OddShoes.KindAt(i) is var kind and >= 0)
                    p.Put(Furnishings.Shoe(kind), 130 + i % 6 * 200, boards[i / 6] - 20, kind is 0 or 4 or 5 ? 170 : 92);
        });
    }
}
