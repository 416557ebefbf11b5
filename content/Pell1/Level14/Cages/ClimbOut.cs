using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    /// <summary>When the goat has left the picture.</summary>
    private const float GoatHasGone = 9.1f;

    /// <summary>The goat goes first, with Button on her back. Then they all climb down, and fetch what is theirs from the crate on the way.</summary>
    /// <returns>Adds that to the clip of the walk home.</returns>
    private Action<AnimationClip> ClimbOut(Place awake, Thing staring)
    {
        const float stepsOut = 2.5f, jumps = 3.5f, goes = 6.1f, others = 6.5f, apart = 0.115f, hatWaits = 5;        // first the close-up has to close
        var left = cages.Part(CagesRoom.Left).Hidden();
        var boxes = Enumerable.Range(1, CageWall.Columns * CageWall.Rows).Select(number =>
        {
            var box = cages.Framed($"in box {number}", DownTheWall.BoxOf(number)).Hidden();
            box.Part(CagesRoom.Staring);
            return box;
        }).ToList();
        var wall = cages.Framed("down the wall");
        var climbers = DownTheWall.Climbers.Select(one => (one.Number, Plain: On(wall, one.Plain, DownTheWall.FootOf(one.Number)),
            Dressed: one.Dressed is { } dressed ? On(wall, dressed, DownTheWall.BehindTheCrate) : null)).ToList();
        var emptyBox = cages.Part(CagesRoom.GoatsEmptyBox).Hidden();
        var before = cages.Framed("before the cages");
        SKPoint doorstep = new(837, 800), waits = new(1010, 822), top = DownTheWall.FootOf(CageWall.Button);
        var (goat, both, button) = (On(before, DownTheWall.Goat, doorstep), On(before, DownTheWall.GoatWithButton, waits), On(before, DownTheWall.Button, top));
        cages.Part(CagesRoom.CrateOfThings);        // they pass behind it

        return clip =>
        {
            clip.Show(left, stepsOut).Hide(staring, stepsOut);          // they lie over her box
            foreach (var box in boxes)
                clip.Show(box, stepsOut);
            clip.Hide(awake, stepsOut).Show(emptyBox, stepsOut).Show(goat, stepsOut);
            new Hopper(clip, goat, doorstep, stepsOut).Hop(925, 816, 0.4f, 16).Hop(waits.X, waits.Y, 0.4f, 16);

            Leaves(CageWall.Button, button, jumps);
            var lands = new Hopper(clip, button, top, jumps).Hop(1262, 364, 0.36f, 20).Hop(1214, 474, 0.34f, 18).Hop(1150, 588, 0.34f, 18).Hop(998, 700, 0.5f, 70).Time;
            clip.Hide(button, lands).Hide(goat, lands).Show(both, lands);
            clip.Hide(both, new Hopper(clip, both, waits, lands).Hop(waits.X, waits.Y, 0.3f, 16).Hop(waits.X, waits.Y, 0.3f, 10).Waits(goes - lands - 0.6f).GoTo(DownTheWall.Away, 110, 0.33f, 14).Time);
            foreach (var clink in new[] { stepsOut + 0.4f, stepsOut + 0.8f, lands, goes + 0.3f, goes + 1, goes + 1.7f })
                clip.At(clink, Sound(CatcherSounds.SpoonBell).Play);

            foreach (var (i, (number, plain, dressed)) in climbers.Index())
            {
                var at = others + i * apart + (number == CageWall.Hat ? hatWaits : 0);
                Leaves(number, plain, at);
                if (number == DownTheWall.TakesTheTeddy)
                    clip.Hide(boxes[CageWall.Bear - 1], at);
                if (i % 3 == 0)
                    clip.At(at + 0.3f, Sound(InterfaceSounds.WoodKnock).Play);
                var down = new Hopper(clip, plain, DownTheWall.FootOf(number), at);
                foreach (var step in DownTheWall.StepsFrom(number))
                    down.Hop(step.X, step.Y, 0.3f, 14);
                down.GoTo(DownTheWall.BehindTheCrate, 96, 0.2f, 14);
                clip.Hide(plain, dressed is null ? down.GoTo(DownTheWall.Away, 96, 0.2f, 14).Time : down.Time);
                if (dressed is not null)
                    clip.Show(dressed, down.Time).Hide(dressed, new Hopper(clip, dressed, DownTheWall.BehindTheCrate, down.Time)
                        .Hop(DownTheWall.BehindTheCrate.X, DownTheWall.BehindTheCrate.Y, 0.3f, 40).GoTo(DownTheWall.Away, 96, 0.2f, 14).Time);
            }
            foreach (var box in CageWall.Homeless)
                clip.Hide(boxes[box - 1], others);

            void Leaves(int number, Thing who, float at) => clip.Hide(boxes[number - 1], at).Show(who, at);
        };

        static Thing On(Place place, Painting walker, SKPoint foot) => place.Part(walker, (int)foot.X - walker.Width / 2, (int)foot.Y - walker.Height + WalkHome.BelowTheFeet).Hidden();
    }
}

/// <summary>The boxes are stairs. Places are those of the room.</summary>
internal static class DownTheWall
{
    /// <summary>One of them carries the teddy bear from the box beside.</summary>
    public const int TakesTheTeddy = 39;

    private static readonly int[] Floors = [255, 364, 474, 588, 702], RowEdges = [0, 262, 372, 484, 598, 760], ColumnEdges = [380, 622, 741, 861, 980, 1100, 1219, 1337, 1600];

    public static SKPoint BehindTheCrate { get; } = new(1372, 800);

    /// <summary>Beyond the right edge.</summary>
    public static SKPoint Away { get; } = new(2040, 826);

    public static Painting Goat { get; } = WalkHome.Walker("goat-goes-first", 215, WalkHome.GoatAnd(null), 58);
    public static Painting GoatWithButton { get; } = WalkHome.Walker("goat-carries-button", 215, WalkHome.GoatAnd(hasButton: false), 58);
    public static Painting Button { get; } = WalkHome.Walker("button-jumps", 96, ButtonTheMonkey.Climbing(hasButton: false), 20);

    /// <summary>All others in the order in which they go: the lowest row first. The first of each kind finds what is his in the crate.</summary>
    public static (int Number, Painting Plain, Painting? Dressed)[] Climbers { get; } = [.. FindClimbers()];

    /// <summary>The floor of a box.</summary>
    public static SKPoint FootOf(int number)
    {
        var (row, column) = Math.DivRem(number - 1, CageWall.Columns);
        return new(560 + column * (118.4f + row * 0.6f), Floors[row]);
    }

    public static SKRectI BoxOf(int number)
    {
        var (row, column) = Math.DivRem(number - 1, CageWall.Columns);
        return new(ColumnEdges[column], RowEdges[row], ColumnEdges[column + 1], RowEdges[row + 1]);
    }

    /// <summary>From floor to floor, and to the ground before them.</summary>
    public static IEnumerable<SKPoint> StepsFrom(int number)
    {
        var (row, x) = ((number - 1) / CageWall.Columns, FootOf(number).X);
        foreach (var floor in Floors.Skip(row + 1).Append(776 + number * 7 % 16))
            yield return new(x += 26, floor);
    }

    private static IEnumerable<(int, Painting, Painting?)> FindClimbers()
    {
        var plain = new Dictionary<string, Painting>();
        foreach (var number in Enumerable.Range(1, CageWall.Columns * CageWall.Rows).OrderByDescending(number => FootOf(number).Y).ThenByDescending(number => number))
        {
            if (number is CageWall.Button or CageWall.Bear || CageWall.Homeless.Contains(number))
                continue;
            var (name, high, who) = number switch
            {
                1 => ("llama", 170, Animals.Llama),
                22 => ("poodle", 126, Animals.Poodle),
                30 => ("hedgehog", 62, Animals.Hedgehog),
                36 => ("hamster", 70, Critter.Hamster.Walking(1)),
                40 => ("dachshund", 98, Dog.Dachshund.Standing),
                TakesTheTeddy => ("otter-with-the-teddy", 112, Critter.Otter.Walking(0, c =>
                {
                    using var onTop = c.At(0, -7, -4, scale: 0.9f);
                    c.Put(Finds.Teddy);
                })),
                CageWall.Hat => ("fur-hat", 62, CageWall.FurHat),
                _ => (CageWall.CritterIn(number).Name, 92, CageWall.CritterIn(number).Who.Walking()),
            };
            var isFirst = !plain.ContainsKey(name);
            if (isFirst)
                plain[name] = WalkHome.Walker($"climbs-down-{name}", high, who, 60);
            yield return (number, plain[name], isFirst && WalkHome.Dressed.FirstOrDefault(one => one.Name == name) is { Who: { } dressed } one ? WalkHome.Walker($"runs-home-{name}", high * one.Taller, dressed, 60) : null);
        }
    }
}
