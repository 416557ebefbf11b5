/*
 * Makes the close view of a hole in the cellar wall with the brass box in it. AtWallNiche opens
 * the view and offers the box. WallNiche lays the bricks in Build, leaving out those in the
 * middle, and lines the hole with sides, back and floor; Air then adds the cobweb and paints the
 * box as a picture of its own, under the name that View.Part asks for.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void AtWallNiche(Place things)
    {
        var niche = ZoomShot(24, things.Area("wall niche", 420, 600, 120, 120), WallNiche.Ground);
        niche.Collectable(BrassBox, WallNiche.BrassBox);
    }
}

/// <summary>A niche where four bricks are missing, behind the coal.</summary>
internal sealed class WallNiche() : SmallSet(HouseLight.Cellar, centimetre: 10, above: 12, far: 200)
{
    private static readonly Material Brick = CellarClay.Brick;

    private static readonly WallNiche View = new();
    public static Painting Ground { get; } = View.Background("wall-niche");
    public static Painting BrassBox { get; } = View.Part("wall-niche-brass-box");

    protected override void Build(Set set)
    {
        const float wide = 31, high = 15.6f;
        set.Shape(c =>
        {
            for (var row = -3; row <= 3; row++)
                for (var column = -3; column <= 3; column++)
                {
                    // Odd rows are shifted by half a brick. The & gives 1 for negative odd rows
                    // too, where % would give -1 and shift them the other way.
                    var x = (column + (row & 1) * 0.5f) * wide;
                    // This skips x = -31, 0 and 31 in the middle row and -15.5 and 15.5 in the
                    // rows next to it. With the halves below, the hole is about 62 wide in all
                    // three rows.
                    if (MathF.Abs(x) < 32 && row is >= -1 and <= 1)
                        continue;
                    // The shade repeats in six steps from -0.12 to 0.08. Adding 60 keeps the sum
                    // positive: its least value is 24.
                    c.Block(Brick.Lit((row * 7 + column * 5 + 60) % 6 * 0.04f - 0.12f), new(x, row * high, -7), new(wide - 0.9f, high - 0.9f, 15), 3.6f);
                }
            foreach (var side in new[] { -1, 1 })       // halves, where the row above and below needs them
            {
                c.Block(Brick.Lit(-0.1f), new(side * 38.4f, 0, -7), new(14, high - 0.9f, 15), 3.6f);
                // The side wall is three rows high and runs from the backs of the bricks to the
                // back wall at z = -34.
                c.Block(Brick.Lit(-0.3f), new(side * 32, 0, -24), new(4, high * 3, 20), 0.6f);
            }
            for (var row = -1; row <= 1; row++)
                for (var column = -2; column <= 2; column++)
                    c.Block(Brick.Lit(-0.42f - (row + column & 1) * 0.06f), new((column + (row & 1) * 0.5f) * 20, row * high, -34), new(19.4f, high - 0.6f, 4), 1.7f);
            // The slab's top is at 22.8, just above the lower edge of the hole at 23.4, and covers
            // the joint.
            c.Block(HouseMaterials.CellarStone.Lit(-0.1f), new(0, high * 1.5f + 0.6f, -16), new(70, 2.4f, 34), 0.6f);
            var dice = new Dice(new SKRect(2, 2, 3, 3));
            // The crumbs' middles are at 22.4, so even the smallest, with a radius of 0.5, touches
            // the slab.
            for (var i = 0; i < 14; i++)        // what fell when somebody took them out
                c.Ball(Brick.Lit(dice.Between(-0.2f, 0.1f)), new(dice.Between(-28, 28), high * 1.5f - 1, dice.Between(-22, -3)), dice.Between(0.5f, 1.5f));
        });
    }

    protected override void Air(Scenery s)
    {
        s.OnBack(p => p.Cobweb(322, 196, 230, 4, 86));
        s.Apart("wall-niche-brass-box", p => p.Put(Items.BrassBox, 630, 600, 222));
    }
}
