using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>A place before the gate, seen from near, with the jungle behind it.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the room lies behind its middle.</param>
internal abstract class GateView(float x, float y, float centimetre, float above, float far) : SmallSet(RuinLight.Gate, centimetre, above, far)
{
    /// <summary>The room behind it: without what stands before it, where that would be seen twice.</summary>
    protected virtual Painting Room => GateRoom.Ground;

    protected override void Behind(Painter p)
    {
        p.BlurredAround(Room, x, y);
        foreach (var still in new[] { GateRoom.Creepers, GateRoom.ChestLid })        // they go last
            p.BlurredAround(still, x - still.Place.X, y - still.Place.Y);
        using var all = Paths.Box(Whole);
        p.Shining(all, 0.7f);
    }

    /// <summary>A flag of the camp with moss around it. The place is the middle of its upper side.</summary>
    protected static void Flag(Set set, float y, float wide, float deep, float z = 0)
    {
        set.Flags(0, y, z, wide, deep, 44);
        set.Shape(c =>
        {
            for (var i = 0; i < 26; i++)
            {
                var x = (i * 0.7549f % 1 - 0.5f) * wide;
                c.Blade(new(x, y + 2, z + (i * 0.5698f % 1 - 0.5f) * deep), 7 + i % 4 * 2, i * 40, 10, i * 31 % 50 - 25, RuinLight.Leaf.Lit(i % 5 * 0.06f - 0.1f));
            }
        });
    }
}
