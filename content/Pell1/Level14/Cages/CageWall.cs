/*
 * Builds a wall of forty numbered boxes, with their doors, the bar that locks them and whoever
 * sits inside. PlaceOf turns a number into a place, and boxes, doors, bar and guests all start
 * from it, so they fit together when put down with the same position, turn and scale. Guests goes
 * through the boxes and PutGuest places what Guest chooses for each. Variety is reckoned from the
 * box number instead of by chance, so a guest keeps its size and tilt from one picture to the
 * next.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>Forty boxes in five rows of eight, like stairs. In most of them sits somebody; some only had fur.</summary>
internal static class CageWall
{
    /// <summary>
    /// The names after Rows are box numbers counted from 1, not indices. They keep their meaning
    /// only while there are eight columns.
    /// </summary>
    public const int Columns = 8, Rows = 5, Hat = 12, Bottle = 19, Doormat = 26, Beard = 33, Bear = 38, Button = 7;

    /// <summary>Of one box, in centimetres.</summary>
    public const float Wide = 60, High = 54, Deep = 46, Step = 15;

    private static readonly Material Wood = Material.Oak.Lit(0.14f), Bars = Material.Steel.Lit(0.06f), Plush = new(new(196, 92, 74), Grain.Cloth, 1, 1.4f), Fur = new(new(128, 90, 62), Grain.Cloth, 1, 1.5f);

    private static readonly Material[] Paints =
        [.. new SKColor[] { new(92, 158, 156), new(236, 190, 106), new(206, 116, 104), new(150, 178, 200), new(226, 206, 172) }.Select(colour => new Material(colour, Grain.Wood, 1, 0.6f))];

    /// <summary>The middle of the floor of a box. They are numbered from 1, from the upper left on.</summary>
    public static Vector3 PlaceOf(int number)
    {
        // Number 12 gives 11, so row 1 and column 3: x = -30, y = -165, z = -45. Number 40 gives x
        // = 210, y = -3, z = 0. The lowest row stands at the front, and each row above is 54
        // higher and 15 further back. Nothing checks the range: 0 would land left of the first
        // column.
        var (row, column) = Math.DivRem(number - 1, Columns);
        return new((column - (Columns - 1) / 2f) * Wide, (row - Rows + 1) * High - 3, (row - Rows + 1) * Step);
    }

    /// <summary>The boxes, and a plate with its number on each.</summary>
    public static Sculpture Boxes(bool hasNumbers) => new(c =>
    {
        for (var row = 0; row < Rows; row++)
        {
            // Only height and depth of the row's first box are used; the long boards are centred
            // on x = 0.
            var floor = PlaceOf(row * Columns + 1);
            // A floor and, one box higher, a ceiling. The ceiling lies level with the floor of the
            // row above but 15 further forward, and is shaded differently.
            for (var i = 0; i < 2; i++)
                c.Block(Wood.Lit(i * 0.06f - row % 2 * 0.05f), new(0, floor.Y + 1.5f - i * High, floor.Z), new(Columns * Wide + 6, 4, Deep), 0.8f);
            // Steps of 3 along a row and 2 down a column, modulo five paints, so neighbours never
            // share a colour. The top row takes 0, 3, 1, 4, 2, 0, 3, 1.
            for (var column = 0; column < Columns; column++)         // whatever paint was left over
                c.Block(Paints[(column * 3 + row * 2) % Paints.Length], new((column - (Columns - 1) / 2f) * Wide, floor.Y - High / 2, floor.Z - Deep / 2 + 2), new(Wide, High, 3), 0.4f);
            // Up to and including Columns: eight boxes need nine uprights, from x = -240 to 240.
            for (var i = 0; i <= Columns; i++)
                c.Block(Wood.Lit((i * 3 + row) % 4 * 0.04f - 0.05f), new((i - Columns / 2f) * Wide, floor.Y - High / 2, floor.Z), new(4, High - 1, Deep), 0.8f);
        }
        for (var number = 1; number <= Columns * Rows; number++)
        {
            var at = PlaceOf(number);
            for (var i = 0; i < 5; i++)
                c.Rod(CampFurniture.Hay.Lit(i % 3 * 0.08f - 0.1f), 0.8f, 0.6f, 0, at + new Vector3(i * 9 - 22, -0.8f, 14 + i % 2 * 6), at + new Vector3(i * 10 - 16, i % 2 * 5 - 2, 20 + i % 3 * 3));
            // Comes after the hay, so boxes without numbers still have their straw.
            if (!hasNumbers)
                continue;
            using var plate = c.At(at.X, at.Y + 1.4f, at.Z + Deep / 2 + 0.6f);
            c.Block(Brass, default, new(12, 5, 0.8f), 0.6f);
            c.Raise(Dark, $"{number}", new(0, 1.7f, 0.5f), 4.8f, 0.3f);
        }
    });

    /// <summary>A wire door before each box.</summary>
    public static void Doors(Clay c, bool areOpen)
    {
        for (var number = 1; number <= Columns * Rows; number++)
        {
            var at = PlaceOf(number);
            // The door turns about its left edge, and the shift ends with each round of the loop.
            // Open doors stand between -66 and -85 degrees, so that they don't look alike: number
            // 1 at -73, number 20 at -66.
            using var hinge = c.At(at.X - Wide / 2 + 3, at.Y, at.Z + Deep / 2 + 1, areOpen ? -66 - number * 7 % 20 : 0);
            const float wide = Wide - 7, top = 5 - High;
            // One unbroken path: round the frame back to its start, along the bottom to x = 10.6,
            // up, across the top and down at 42.4. The middle stays free for a face.
            c.Rod(Bars.Lit(number % 3 * 0.05f), 0.8f, 0.8f, 0,        // round the frame, then a bar on each side of a face
                new(1, -1, 0), new(1, top, 0), new(wide, top, 0), new(wide, -1, 0), new(1, -1, 0), new(wide * 0.2f, -1, 0), new(wide * 0.2f, top, 0), new(wide * 0.8f, top, 0), new(wide * 0.8f, -1, 0));
        }
    }

    /// <summary>It runs through all doors. Its end looks out on the lower right.</summary>
    public static void LongBar(Clay c)
    {
        var points = new List<Vector3>();
        for (var row = 0; row < Rows; row++)
        {
            var at = PlaceOf(row * Columns + 1);
            var (left, right) = (new Vector3(-Columns * Wide / 2 - 4, at.Y - High * 0.12f, at.Z + Deep / 2 + 4), new Vector3(Columns * Wide / 2 + 4, at.Y - High * 0.12f, at.Z + Deep / 2 + 4));
            // Every other row is reversed, so each row begins on the side where the last one ended
            // and the bar runs like a snake.
            points.AddRange(row % 2 == 0 ? [left, right] : [right, left]);
        }
        // With five rows the last one ends on the right, and this lengthens it there. With an even
        // number of rows it would end on the left, and the addition would run back into the wall.
        points.Add(points[^1] + new Vector3(26, 0, 0));
        c.Rod(Material.Iron.Lit(0.3f) with { Gloss = 0.4f }, 2.2f, 2.2f, 0, [.. points]);
    }

    /// <param name="goat">Everybody looks there, if it is anywhere.</param>
    public static void Guests(Clay c, Vector3? goat)
    {
        for (var number = 1; number <= Columns * Rows; number++)
        {
            var at = PlaceOf(number);
            // 57 turns radians roughly into degrees: a goat 100 to the side and 100 in front gives
            // about 45. The clamp keeps heads from turning too far. Without a goat the number
            // gives a fixed angle from -25 to 24, such as 12 for box 1.
            var look = goat is { } there ? Math.Clamp(MathF.Atan2(there.X - at.X, there.Z - at.Z) * 57, -62, 62) : number * 37 % 50 - 25f;
            // Without a goat, numbers 1, 5, 9 and so on are to sleep; with one, everybody is
            // awake.
            PutGuest(c, number, look, isAwake: goat != null || number % 4 != 1);
        }
    }

    /// <summary>
    /// CritterIn steps through this by 5, which shares no factor with 12, so twelve boxes in a row
    /// use each entry once. Another length may break that. It answers for special boxes too: for 12
    /// it says rabbit, though the hat is there.
    /// </summary>
    private static readonly (string Name, Critter Who)[] Common =
    [
        ("rabbit", Critter.Rabbit), ("cat", Critter.Cat), ("white-rabbit", Critter.WhiteRabbit), ("otter", Critter.Otter), ("grey-cat", Critter.GreyCat), ("raccoon", Critter.Raccoon),
        ("fox", Critter.Fox), ("black-cat", Critter.BlackCat), ("badger", Critter.Badger), ("white-rabbit", Critter.WhiteRabbit), ("fox", Critter.Fox), ("cat", Critter.Cat),
    ];

    /// <summary>Who looks out of most boxes.</summary>
    public static (string Name, Critter Who) CritterIn(int number) => Common[number * 5 % Common.Length];

    /// <summary>Three have nobody to go home to.</summary>
    public static int[] Homeless { get; } = [Bottle, Doormat, Beard];

    public static void WhatStays(Clay c)
    {
        foreach (var number in Homeless)
            PutGuest(c, number, 0, isAwake: true);
    }

    private static void PutGuest(Clay c, int number, float look, bool isAwake)
    {
        var at = PlaceOf(number);
        using (c.At(at.X, at.Y, at.Z + 2))
            c.Put(Guest(number, look, isAwake));
    }

    /// <summary>As near to its bars as it can be: a face, two ears, and two paws that hold on to the sill.</summary>
    private static Sculpture AtTheBars(Critter who, int number, float look, bool isAwake) => new(c =>
    {
        // Size from 0.84 to 1.08, tilt from -14.4 to 14.4, and a shift from -4 to 4. Box 2 gets
        // 0.92, 14.4 and -2.
        var (grown, tilt, aside) = (0.84f + number * 29 % 7 * 0.04f, number * 31 % 9 * 3.6f - 14.4f, number * 13 % 5 * 2 - 4);
        var hasLongEars = who == Critter.Rabbit || who == Critter.WhiteRabbit;
        // Dividing by Size brings the kinds to a common size first; long ears need room, so those
        // animals are made smaller.
        var scale = (hasLongEars ? 1.42f : 1.66f) / who.Size;
        // The animal is sunk below the floor of its box. The look is shared out, 0.3 to the body
        // here and 0.7 to the pose, so 62 becomes 18.6 and 43.4.
        using (c.At(aside, hasLongEars ? 20 : 24, 3, look * 0.3f, 0, tilt, scale * grown))
            c.Put((who with { Tail = _ => { } }).SittingAnd(look * 0.7f, !isAwake));        // it would reach into the next box
        // Takes away what was sunk below the floor. The paws come afterwards, because they reach
        // 0.4 below it and would be trimmed.
        c.CutBelow(0);
        foreach (var side in new[] { -1, 1 })
            c.Ball(who.Belly, new(aside + side * 10, -3, Deep / 2 - 1), new Vector3(3.8f, 3.4f, 5));
    });

    /// <summary>
    /// Special boxes come first and the rest fall to AtTheBars. Only that last arm heeds isAwake,
    /// so the llama in box 1 doesn't sleep.
    /// </summary>
    private static Sculpture Guest(int number, float look, bool isAwake) => number switch
    {
        Button => Turned(ButtonTheMonkey.HoldingOutHand(hasButton: false), 0, 1.2f),
        Hat => Turned(FurHat, 0, 1.3f),
        Bottle => Turned(HotWaterBottle, 0, 1.2f),
        Doormat => Mat,
        Beard => Turned(FalseBeard, 0, 1.3f),
        Bear => Turned(Finds.Teddy, 0, 1.5f),
        1 => Turned(Animals.Llama, look * 0.5f, 0.36f),
        22 => Turned(Animals.Poodle, look * 0.8f, 0.8f),
        30 => Turned(Animals.Hedgehog, look, 1.7f),
        36 => Turned(Critter.Hamster.Sitting, look, 1.3f),
        40 => Turned(Dog.Dachshund.Sitting, look * 0.7f, 0.84f),
        _ => AtTheBars(CritterIn(number).Who, number, look, isAwake),
    };

    private static Sculpture Turned(Sculpture who, float turn, float scale) => new(c =>
    {
        using (c.At(0, 0, 0, turn, scale: scale))
            c.Put(who);
    });

    /// <summary>Number 12. It waits until somebody goes first.</summary>
    public static Sculpture FurHat { get; } = new(c =>
    {
        c.Turned(Fur, "M0 0L15 0C17 -3 17 -9 14 -12C13 -20 8 -23 0 -23Z", 1);
        // A brim turned up in front, and two flaps tied together over the crown.
        c.Hoop(Fur.Lit(-0.1f), -3.4f, 14.4f, 3.4f);
        using (c.At(0, 0, 17.4f, nod: -5))
            c.Cut(Fur.Lit(0.3f), "M-11 -1C-12 -10 -9 -15 0 -15C9 -15 12 -10 11 -1Z", 4, 1.8f);
        foreach (var side in new[] { -1, 1 })
            c.Bend(Fur.Lit(0.16f), 5, 3, 0, new(side * 15.4f, -3, 0), new(side * 15, -13, 0), new(side * 7, -22, 0));
        c.Bow(new(new(206, 66, 60), Grain.Cloth), new(0, -24, 2), 6);
    });

    /// <summary>Number 19, in a fleece.</summary>
    public static Sculpture HotWaterBottle { get; } = new(c =>
    {
        // Holds to the end of the lambda, so fleece, neck, stopper and heart lean together.
        using var leaning = c.At(0, 0, 0, 0, 0, 8);
        c.Block(Plush, new(0, -13, 0), new(20, 26, 8), 4);
        c.Rod(Plush, 5, 4, 3, new(0, -25, 0), new(0, -29, 0));
        c.Turned(Glaze(Navy), "M0 -29L3.4 -29L3.4 -34L0 -34Z", 0.5f);
        c.Heart(Glaze(Cream), new(0, -13, 4.2f), 4);
        foreach (var side in new[] { -1, 1 })
            c.Ball(White, new(side * 7, -24.4f, 1), 2.6f);
    });

    /// <summary>Number 26. It says welcome.</summary>
    public static Sculpture Mat { get; } = new(c =>
    {
        using var leaning = c.At(0, 0, -8, 0, 14);
        c.Block(new(new(176, 124, 74), Grain.Cloth, 1, 1.6f), new(0, -15, 0), new(44, 28, 3), 1);
        c.Raise(Dark, "WELCOME", new(0, -12.4f, 1.6f), 8.4f, 0.6f);
        for (var i = 0; i < 14; i++)
            c.Rod(CampFurniture.Hay, 0.6f, 0.4f, 0, new(i * 3.2f - 21, -1, 0), new(i * 3.2f - 21.4f, 1, 1.4f));
    });

    /// <summary>Number 33. It put up a fight.</summary>
    public static Sculpture FalseBeard { get; } = new(c =>
    {
        using var hangs = c.At(0, -12, -2);
        // Nine strands. The square of i shortens the outer ones: the middle hangs from -8 to 10,
        // the outermost from -1.6 to 3.6.
        for (var i = -4; i <= 4; i++)
            c.Bend(Fur.Of(new(186, 104, 58)), 3.4f, 1.4f, i == -4 ? 0 : 1, new(i * 3.6f, -8 + i * i * 0.4f, 0), new(i * 3.2f, 2, 3), new(i * 1.9f, 10 - i * i * 0.4f, 2));
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(Fur.Of(new(206, 122, 66)), 2.8f, 0.8f, 0, new(side * 1.4f, -8, 4), new(side * 8, -8.4f, 4), new(side * 13, -13, 3));
        }
    });
}
