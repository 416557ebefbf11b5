/*
 * Lets the player look closely at the supper on the landing and take the bread knife.
 * AtBreadBoard() opens the close-up from an area of the room and gives each thing in it a remark,
 * while BreadBoard paints the scene. Only the knife is painted as a part of its own, because only
 * the knife can be taken away.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void AtBreadBoard()
    {
        // The knife is also seen in the room, so taking it in the close-up must hide this one too.
        var knife = landing.Part(LandingRoom.KnifeOnTheTable);
        var board = ZoomShot(26, landing.Area("bread board", 640, 650, 220, 106), BreadBoard.Ground);
        board.Area("feather", 290, 640, 270, 130).Says("Pell_L6_BreadFeather");
        foreach (var supper in new[] { BreadBoard.Loaf, BreadBoard.Cheese, BreadBoard.Apple })
            board.Area(supper).Says("Pell_L6_Supper");
        // One use for each of the boat's three knots and one more, so 4. It grows along with
        // Knots.
        board.Collectable(BreadKnife, BreadBoard.Knife, uses: RiverBoat.Knots + 1).Hides(knife);
    }
}

/// <summary>Half a loaf, a knife in it, crumbs, one feather.</summary>
internal sealed class BreadBoard() : SmallSet(DesertLight.Dusk, centimetre: 14, above: 40, far: 140)
{
    /// <summary>
    /// It comes first because the initializers below call it, and static ones run in the order of
    /// the text.
    /// </summary>
    private static readonly BreadBoard View = new();
    public static Painting Ground { get; } = View.Background("bread-board-close-up");
    public static Painting Loaf { get; } = View.Detail("supper-loaf", Finds.Loaf);
    public static Painting Cheese { get; } = View.Detail("supper-cheese", Finds.Cheese);
    public static Painting Apple { get; } = View.Detail("supper-apple", Finds.Apple);
    public static Painting Knife { get; } = View.Part("bread-knife");

    protected override void Behind(Painter p)
    {
        p.Blurred(LandingRoom.Ground, -1672, -726, 2.2f);
        // The tint is laid here so that it darkens the blurred room and not the things in front.
        p.Fill(Whole, new SKColor(34, 26, 78).Fade(0.4f));
    }

    protected override void Build(Set set)
    {
        set.Boards(Material.Oak.Of(new(150, 122, 138)), 0, 12, 4, 120, 66, boards: 5);
        set.Shape(c =>
        {
            var wood = Material.Oak.Lit(0.2f);
            // It is 2.6 thick round 10.8, so it rests on the table at about 12 and its top is at
            // 9.5. What lies on it is therefore put near 9.5, and the rest at 12.
            c.Block(wood, new(0, 10.8f, 6), new(58, 2.6f, 36), 1.2f);
            c.Block(wood, new(32, 10.8f, 6), new(12, 2.6f, 9), 1.2f, join: 1.4f);
            using (c.At(34, 9.6f, 6, 0, 90))
                c.Ring(Makings.Dark, default, 1.5f, 0.4f);
            // Remainders spread the crumbs the same way each time: crumb 1 lies at x 23 - 20 = 3
            // and z 13 - 6 = 7.
            for (var i = 0; i < 26; i++)
                c.Ball(Makings.Crust.Lit(i % 4 * 0.06f), new(i * 23 % 47 - 20, 9.2f, i * 13 % 29 - 6), 0.35f + i % 3 * 0.2f);
        });
        set.Put(Finds.Loaf, -9, 9.6f, -2, turn: -22, scale: 1.1f);
        set.Put(Finds.Cheese, -40, 12, -10, turn: 26, scale: 0.8f);
        set.Put(Finds.Lantern, 41, 12, -18, turn: 20, scale: 0.9f);
        set.Put(Finds.Apple, 29, 12, -20, scale: 0.8f);
        set.Put(Set.Lying(DesertThings.Feather, 14), -15, 9.4f, 18);
        set.Apart("bread-knife", Set.Lying(DesertThings.BreadKnife, -28), 14, 9.2f, 10);
    }
}
