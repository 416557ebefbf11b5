using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtGloveBox()
    {
        treasury.Part(TreasuryRoom.Gloves);
        var withCloth = treasury.Part(TreasuryRoom.GlovesWithCloth);
        var box = ZoomShot(12, treasury.Area("glove box", 240, 770, 180, 124), GloveBox.Ground);
        box.Area("gloves", 170, 190, 550, 440).Says("Pell_L12_Gloves");
        box.Collectable(Cloth, GloveBox.ClothBetweenTheGloves).Hides(withCloth);
    }
}

/// <summary>White gloves in pairs, for those who touch old things. Between them a cloth.</summary>
internal sealed class GloveBox() : CloseUp(LibraryLight.Treasury)
{
    private static readonly GloveBox View = new();
    public static Painting Ground { get; } = View.Background("glove-box");
    public static Painting ClothBetweenTheGloves { get; } =
        View.Part("cloth-between-the-gloves");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.DrawerGround(Whole, Material.Walnut.Lit(0.1f), new(70, 78, 130));
            for (var i = 0; i < 4; i++)
                p.Put(new Prop("gloves") { Tint = new(255, 250, 244), Saturation = 0, Turn = i * 7 - 12 }, 300 + i % 2 * 300,
                    400 + i / 2 * 230, 210, Footing.Lying);
        });
        s.Apart("cloth-between-the-gloves", p => p.Put(LibraryThings.Cloth with { Turn = 8 }, 910, 560, 260, Footing.Lying));
    }
}
