using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>A close-up of what stands on the floor: the same flags as in the room, and its wall behind. Nothing is out of focus.</summary>
/// <param name="floor">How far below the middle of the picture it is, in centimetres.</param>
/// <param name="wall">How far behind the middle the wall begins.</param>
internal abstract class OnTheFloor(Mood light, float centimetre, float above, float far, float floor, float wall) : SmallSet(light, centimetre, above, far)
{
    protected virtual Material Stone => CellarClay.Flag;

    /// <param name="foot">Where the floor is.</param>
    /// <param name="z">Where its front is.</param>
    protected virtual void Wall(Clay c, float wide, float foot, float z) =>
        c.Courses(CellarClay.Brick.Lit(-0.1f), new(-wide / 2, foot - 100, wide / 2, foot + 2), new(38, 17), z);

    /// <summary>What stands there; the floor and the wall are there already.</summary>
    protected abstract void Fill(Set set);

    protected sealed override void Build(Set set)
    {
        const float wide = 300, near = 90, flag = 30;
        set.Reach = 20;
        set.Shape(c =>
        {
            var dice = new Dice(new SKRect(floor, wall, near, flag));
            c.Block(Stone.Lit(-0.16f), new(0, floor + 4.6f, (near - wall) / 2), new(wide, 8, near + wall), 0.4f);
            for (var (row, z) = (0, -wall - 6); z < near; row++, z += flag)
                for (var x = -wide / 2 - row % 2 * flag * 0.6f; x < wide / 2;)
                {
                    var length = flag * dice.Between(1.2f, 1.7f);
                    using (c.At(x + length / 2, floor + 4 + dice.Between(-0.1f, 0.3f), z + flag / 2, dice.Between(-0.5f, 0.5f)))
                        c.Block(Stone.Lit(dice.Between(-0.08f, 0.05f)), default, new(length - 0.9f, 8, flag - 0.9f), 2);
                    x += length;
                }
            Wall(c, wide, floor, -wall);
        });
        Fill(set);
    }
}
