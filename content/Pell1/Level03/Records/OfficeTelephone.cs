/*
 * Wires the close view of the wall telephone, which sounds and speaks when touched and holds the
 * coin to collect, and builds the set for it. The coin is a piece of its own, so it can leave the
 * picture when taken.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtOfficeTelephone()
    {
        var telephone = ZoomShot(28, records.Area("telephone", 470, 340, 110, 175), OfficeTelephone.Ground).Stays();
        // Two rectangles answer as one thing: x 300 to 830, and x 860 to 1104. The strip of 30
        // between them stays outside both.
        telephone.Area("dial and receiver", 300, 0, 530, 800).AlsoTouchedAt(SKRectI.Create(860, 174, 244, 306))
            .Sounds(HouseSounds.Telephone).Says("Pell_L3_Call_0", "Pell_L3_Call_1");
        telephone.Collectable(Coin, OfficeTelephone.Coin);
    }
}

/// <summary>The wall telephone. Somebody's coin fell through.</summary>
internal sealed class OfficeTelephone() : SmallSet(QuayLight.Records, centimetre: 16, above: 8, far: 130)
{
    private static readonly OfficeTelephone View = new();
    public static Painting Ground { get; } = View.Background("telephone");
    public static Painting Coin { get; } = View.Part("telephone-coin");

    protected override void Behind(Painter p) => p.Shape(Whole, Material.Painted.Of(new(84, 56, 80)));

    protected override void Build(Set set)
    {
        QuaySets.SmallDrawers(set);
        set.Put(OfficeMachines.WallTelephone, 0, 22, 0);
        set.Shape(c =>
        {
            using (c.At(22, -6, 0.6f, 0, 0, 5))
            {
                c.Block(Material.Parchment, default, new(13, 17, 0.6f), 0.2f);
                c.Ball(Makings.Glaze(Makings.Red), new(0, -7.4f, 0.6f), 0.9f);
                // Lines start at -3 and step by 3.4, so the fourth is at 7.2, just above the
                // paper's lower edge at 8.5.
                foreach (var (i, number) in new[] { "SOUP 12", "TAXI 48", "DR. O 31", "MUM 24" }.Index())
                    c.Raise(new(new(70, 62, 110), Grain.None), number, new(0, -3 + i * 3.4f, 0.4f), 3, 0.14f, Writing.YoungHand);
            }
        });
        set.Apart("telephone-coin", QuayThings.Coin, 2.4f, 16.4f, 10.4f, 0, -16, 20, 1.15f);
    }
}
