/*
 * Shows a clue as a little film: a pull on the cord plays one 11.6 s clip in which sheep of three
 * kinds jump a fence in groups. AtSheepPicture works out the whole clip beforehand, with a running
 * time carried from group to group, and SheepPicture paints the meadow, the sheep and the cord.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    /// <summary>Three white, five black, two spotted. The fence clicks at each jump.</summary>
    private void AtSheepPicture()
    {
        var picture = ZoomShot(6, gatehouse.Area("sheep picture", 1052, 206, 224, 170), SheepPicture.Ground).Stays().Refuses("Pell_L7_CountedNotFed");
        var meadow = picture.Framed("meadow", SheepPicture.Meadow);
        cord = picture.Part(SheepPicture.SheepCord).Touchable();
        var jumps = meadow.Object.Add<Animator>();
        var clip = jumps.Clip("jumps", 11.6f);
        var waits = Vector2.Zero;
        var time = 0.3f;
        // The pairs are kind and number of jumps. The groups start at 0.3, 3.36 and 7.86 s, and
        // the last sheep is gone at 9.94, before the first one walks back at 10.2.
        foreach (var (kind, count) in new[] { (0, 3), (1, 5), (2, 2) })
        {
            // Two copies take turns. A run lasts 1.36 s and a new one starts every 0.72 s, so the
            // third run, at 1.44, finds the first copy free again.
            SceneObject[] sheep = [meadow.Part(SheepPicture.FeltSheep[kind]).Object,
                meadow.Part(SheepPicture.FeltSheep[kind]).Object];
            // 330 to the left puts the sheep outside the meadow's window; the run ends 1240
            // further on, past its other side.
            var start = sheep[0].Box!.Offset - new Vector2(330, 0);
            var isFirst = kind == 0;
            if (isFirst)       // one waits before the fence, as the picture on the wall shows it
                waits = sheep[0].Box!.Offset;
            sheep[1].Box!.Offset = start;
            sheep[0].Box!.Offset = isFirst ? waits : start;
            for (var i = 0; i < count; i++, time += 0.72f)
                clip.Move(sheep[i % 2], isFirst && i == 0 ? waits : start, time, time)
                    .Move(sheep[i % 2], start + new Vector2(380, 20), time, time + 0.4f, Ease.Linear)
                    .Move(sheep[i % 2], start + new Vector2(620, SheepPicture.Leap), time + 0.4f, time + 0.7f)
                    .Move(sheep[i % 2], start + new Vector2(860, 0), time + 0.7f, time + 1, Ease.InQuad)
                    .Move(sheep[i % 2], start + new Vector2(1240, 0), time + 1, time + 1.36f, Ease.Linear)
                    .At(time + 0.7f, Sound(InterfaceSounds.WoodKnock).Play);
            // Adds a pause, so 1.62 s instead of 0.72 s part the last jump of one kind from the
            // first of the next. Without it the groups could not be counted apart.
            time += 0.9f;
            if (isFirst)
                clip.Move(sheep[0], start, 10.2f, 10.2f).Move(sheep[0], waits, 10.2f, 11.3f, Ease.OutQuad);
        }
        cord.Sounds(HouseSounds.Cloth).Clicked.Calls(jumps.Play, "jumps");
        earLock.Clue(cord.Clicked).KnownAs("ClueViewed");
    }
}

/// <summary>A meadow of wool. Pull the cord, and the sheep jump.</summary>
internal sealed class SheepPicture() : CloseUp(ClinicLight.Gatehouse)
{
    /// <summary>What is seen of the meadow.</summary>
    public static readonly SKRectI Meadow = SKRectI.Create(130, 90, 800, 660);

    /// <summary>Where a sheep stands before it runs, and how it jumps.</summary>
    public const float Foot = 640, Leap = 210;

    private static readonly SheepPicture View = new();
    public static Painting Ground { get; } = View.Background("sheep-picture");
    /// <summary>
    /// The place in the list is the kind that AtSheepPicture counts with, so the order must stay.
    /// </summary>
    public static IReadOnlyList<Painting> FeltSheep { get; } =
    [
        View.Part("felt-sheep-0"),
        View.Part("felt-sheep-1"),
        View.Part("felt-sheep-2"),
    ];
    public static Painting SheepCord { get; } = View.Part("sheep-cord");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, ClinicLight.Bottle, 210, upright: true, length: 3000);
            using (p.At(70, 30))
                ClinicFittings.Embroidery(p, withSheep: false);
        });
        for (var kind = 0; kind < 3; kind++)
        {
            // A for loop has one variable for all its turns. The copy lets each painter keep its
            // own kind, even if it runs after the loop, when kind is 3.
            var number = kind;
            s.Apart($"felt-sheep-{kind}", p => ClinicFittings.Sheep(p, 240, Foot, 170, number));
        }
        s.Apart("sheep-cord", p => ClinicFittings.Cord(p, 1110, 60));
    }
}
