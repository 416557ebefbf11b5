using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void AtBreadBoard()
    {
        var knife = landing.Part(LandingRoom.KnifeOnTheTable);
        var board = ZoomShot(26, landing.Area("bread board", 640, 650, 220, 106), BreadBoard.Ground);
        board.Area("feather", 200, 600, 260, 130).Says("Pell_L6_BreadFeather");
        board.Collectable(BreadKnife, BreadBoard.Knife, uses: RiverBoat.Knots + 1).Hides(knife);
    }
}

/// <summary>Half a loaf, a knife in it, crumbs, one feather.</summary>
internal sealed class BreadBoard() : CloseUp(DesertLight.Dusk)
{
    private static readonly BreadBoard View = new();
    public static Painting Ground { get; } = View.Background("bread-board-close-up");
    public static Painting Knife { get; } = View.Part("bread-knife");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, Material.Oak.Of(new(150, 122, 138)), 140);
            p.Form(Paths.Rect(150, 150, 960, 590), Material.Oak.Lit(0.26f), 60);
            using (var hole = Paths.Circle(1040, 220, 26))
                p.Sink(hole, 6);
            var loaf = Finds.Loaf.Seen(-20, 38);
            p.Put(loaf, 520, 610, loaf.High(18));
            var dice = p.Dice(Whole);
            for (var i = 0; i < 50; i++)
                p.Ball(dice.Between(640, 1060), dice.Between(560, 700), dice.Between(3, 10), new(new(236, 196, 138), Grain.None));
            p.Put(new Prop(DesertThings.Feather) { Turn = -12 }, 330, 710, 80, Footing.Lying);
        });
        s.Apart("bread-knife", p => p.Put(new Prop(DesertThings.BreadKnife) { Turn = 152 }, 830, 410, 130, Footing.Lying));
    }
}
