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
            p.Form("M270 420C250 270 420 210 560 220C700 226 760 290 750 420C744 540 700 600 520 600C340 600 280 540 270 420Z",
                new(new(206, 138, 80), Grain.Leather), 12, 24);
            p.Form("M660 250C760 250 800 330 796 420C790 530 750 600 660 596C620 590 600 520 600 420C600 320 620 256 660 250Z",
                new(new(250, 228, 184), Grain.Stone, 0.6f, 0.6f), 8);
            foreach (var x in new[] { 340f, 440, 540 })
                p.SoftLine(Paths.Parse($"M{x} 260C{x + 40} 320 {x + 40} 360 {x + 20} 400"), new(250, 214, 160), 22, 6);
            var dice = p.Dice(Whole);
            for (var i = 0; i < 50; i++)
                p.Ball(dice.Between(640, 1060), dice.Between(560, 700), dice.Between(3, 10), new(new(236, 196, 138), Grain.None));
            p.Put(new Prop("feather") { Turn = 40 }, 330, 720, 130, Footing.Lying);
        });
        s.Apart("bread-knife", p => p.Put(new Prop(DesertThings.BreadKnife) { Turn = 152 }, 830, 410, 130, Footing.Lying));
    }
}
