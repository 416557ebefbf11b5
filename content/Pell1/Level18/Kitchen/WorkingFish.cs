/*
 * Lets five fish swim to and fro in the kitchen's aquarium, for ever and without the player. Each
 * fish is two paintings on one lane, one per direction, and AtAquarium gives it a looping clip
 * that shows them in turn. WorkingFish paints both sets with the same numbering, so index i is the
 * same fish in each.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    /// <summary>Five fish on their shift: to the right with empty fins, to the left with something in their mouth.</summary>
    private void AtAquarium()
    {
        var water = kitchen.Framed("water", WorkingFish.Water);
        foreach (var (i, look) in WorkingFish.ToTheLeft.Index())
        {
            // Lanes are 17 apart from 440 on. The fifth is at 508, and with the 32 of High it ends
            // at 540, the lower edge of Water.
            var (left, right) = (water.Part(look, 1090, 440 + i * 17), water.Part(WorkingFish.ToTheRight[i], 1090, 440 + i * 17));
            var swims = left.Object.Add<Animator>();
            swims.Entry = "swims";
            var (seconds, from) = (9 + i * 1.7f, i % 2 == 0 ? 84 : 56);
            var turn = seconds / 2;
            // The zero-length moves set the start again on each round, as the loop would otherwise
            // keep the end of the last one. Halfway the two paintings change places at -60. Fish 0
            // takes 9 seconds and turns at 4.5.
            swims.Clip("swims", seconds).Looping()
                .Fade(left, 1, 0, 0).Fade(right, 0, 0, 0).Shift(left, from, 0, 0, 0).Shift(right, -60, 0, 0, 0)
                .Shift(left, -60, i % 3 * 4 - 4, 0, turn, Ease.InOutSine).Fade(left, 0, turn, turn).Fade(right, 1, turn, turn)
                .Shift(right, from, 4 - i % 3 * 4, turn, seconds, Ease.InOutSine);
        }
        Bubbles(water, 1070, 500, 120, 40);
        kitchen.Area("aquarium", FeedKitchen.Aquarium).Says(Line(37));
    }
}

/// <summary>They wear hard hats, for work is work.</summary>
internal static class WorkingFish
{
    private const int Fish = 5, Wide = 46, High = 32;

    public static readonly SKRectI Water = SKRectI.Create(1056, 436, 150, 104);

    public static Painting[] ToTheLeft { get; } = [.. Enumerable.Range(0, Fish).Select(i => Look(i, isMirrored: false))];
    public static Painting[] ToTheRight { get; } = [.. Enumerable.Range(0, Fish).Select(i => Look(i, isMirrored: true))];

    private static Painting Look(int number, bool isMirrored) => Cutout.Of($"working-fish-{number}-{(isMirrored ? "right" : "left")}", Wide, High, p =>
        p.PutAt(KitchenClay.WorkingFish(number).Seen(isMirrored ? 180 : 0, 4), Wide / 2f - (isMirrored ? -4 : 4), High / 2f + 3, 2.7f, Footing.Free), brightness: 1);
}
