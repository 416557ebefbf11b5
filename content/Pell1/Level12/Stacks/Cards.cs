/*
 * Opens a close-up of the card drawers, where a reader's card can be taken. Build models the
 * drawer and its 22 cards, while Air adds the card to be taken as a flat picture under its own
 * name, which View.Part asks for again. The scene thus gets a Ground without that card and a part
 * that it can remove.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtCardDrawers()
    {
        var drawers = ZoomShot(7, stacks.Area("card drawers", 1146, 490, 240, 300), Cards.Ground);
        drawers.Area("cards with names", 280, 120, 700, 620).Says("Pell_L12_Cards");
        drawers.Collectable(ReadersCard, Cards.CardOfNobody);
    }
}

/// <summary>Cards with names, and one with nobody's.</summary>
internal sealed class Cards() : SmallSet(LibraryLight.Stacks, centimetre: 17, above: 46, far: 110)
{
    private static readonly Cards View = new();
    public static Painting Ground { get; } = View.Background("card-drawer");
    public static Painting CardOfNobody { get; } = View.Part("card-of-nobody");

    protected override void Behind(Painter p) => p.Blurred(StacksRoom.Ground, -2400, -1000, 2.4f);

    protected override void Build(Set set)
    {
        set.Box(Material.Oak.Lit(0.04f), 0, 12, -4, 40, 50, 14, lining: new(new(84, 46, 44), Grain.Cloth));
        set.Shape(c =>
        {
            c.Block(Material.Brass, new(0, 6, 24.4f), new(14, 7, 1), 0.5f);
            c.Block(Makings.Paper, new(0, 6, 25), new(11, 4.4f, 0.6f), 0.2f);
            var dice = new Dice(new SKRect(7, 7, 3, 1));
            // The cards go from back to front, 1.7 apart, and lean a little less each time, from
            // -24 to -13.5.
            for (var i = 0; i < 22; i++)
                using (c.At(dice.Between(-0.6f, 0.6f), 11, -26 + i * 1.7f, 0, -24 + i * 0.5f))
                {
                    c.Block(Makings.Paper.Lit(dice.Between(-0.12f, 0.1f)), new(0, -8.4f, 0), new(36, 17, 0.7f), 0.2f);
                    // Each third card has a tab, and i / 3 % 3 picks its colour: card 12 takes the
                    // second and sits at x = 2.4. Tabs move 3.6 to the right each time, and the
                    // last, at 13.2, still ends within the card.
                    if (i % 3 == 0)
                        c.Block(new(new[] { new SKColor(64, 132, 100), new(196, 84, 62), new(74, 108, 160) }[i / 3 % 3], Grain.Paper), new(-12 + i * 1.2f, -17.6f, 0), new(8, 3, 0.8f), 0.3f);
                }
        });
    }

    protected override void Air(Scenery s) =>
        s.Apart("card-of-nobody", p => p.Put(LibraryThings.ReadersCard with { Turn = -7 }, 640, 690, 210, Footing.Lying));
}
