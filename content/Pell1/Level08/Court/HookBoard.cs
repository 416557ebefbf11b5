/*
 * Makes the riddle of the hooks: a painted plate, five keys that can be moved, and a KeyHooks
 * component that is told where the hooks are and which key belongs on each. Animals are numbered
 * as on the chalk wall, and Lies turns a key's place on the quilt into its animal. The hook with
 * one star belongs to animal 0, the one with five to animal 4. Arrange derives the solution from
 * Lies, so reordering the keys there changes pictures and solution together.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_8;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>Five hooks under one to five stars, and five keys with animals on their bows.</summary>
public sealed class HookBoard : SolvingDesign
{
    /// <summary>Animals of the chalk wall, as the keys lie from left to right.</summary>
    private static readonly int[] Lies = [4, 0, 3, 2, 1];

    /// <summary>
    /// Picked by animal number, as Sleepers is, and not by the place where a key lies.
    /// </summary>
    private static readonly SKColor[] Enamels =
        [new(126, 196, 214), new(250, 214, 120), new(250, 190, 196), new(140, 206, 170), new(190, 170, 230)];

    private static readonly Painting Plate = BoardPlate.Of("hook-board-plate", GardenLight.Court, p => p.Sculpt((c, plan) =>
    {
        var (box, gold) = (new Material(new(206, 140, 92), Grain.Wood, 1, 0.4f), Makings.Glaze(new(255, 214, 104)));
        plan.Slab(c, box, new(50, 30, 1210, 830), -4, 3, 1.4f);
        plan.Slab(c, Makings.Glaze(new(60, 92, 176)), new(92, 70, 1168, 440), -1.6f, 9, 1.6f, cut: true);
        plan.Slab(c, Makings.Glaze(new(150, 112, 196)), new(92, 478, 1168, 790), -1.6f, 9, 1.6f, cut: true);
        for (var i = 0; i < 5; i++)                        // hills, and who is still awake
        {
            var hill = Makings.Glaze(new SKColor(74, 124, 196).Lit(i % 2 * 0.12f - 0.06f)) with { Gloss = 0.1f };
            c.Ball(hill, plan.At(238 + i * 196, 470, -1.8f), new Vector3(14, 8 + i % 2 * 2, 1.2f + i % 2 * 0.5f));
            c.Block(hill, plan.At(630, 560, 0), new(120, 20, 10), 0.1f, cut: true);
            // Houses stand midway between two hooks, so five hooks leave room for four.
            if (i == 4)
                continue;
            var house = new SKPoint(318 + i * 208, 390);
            plan.Slab(c, Makings.Glaze(new(236, 222, 214)), Paths.Rect(house.X - 17, house.Y - 22, 34, 34), -2, 0.1f, 0.3f);
            using (plan.From(c, house.X, house.Y - 20, -0.6f))
                c.Cut(Makings.Glaze(new(226, 104, 84)), "M-2.6 0L0 -2.6L2.6 0Z", 1.8f, 0.3f);
            c.Ball(new(new(255, 224, 130), Grain.None) { Glow = 0.6f }, plan.At(house.X, house.Y - 2, 0.1f), new Vector3(0.7f, 0.8f, 0.2f));
        }
        // Two rows of five patches. The sum modulo 3 gives shades 0 1 2 0 1 above and 2 0 1 2 0
        // below, so no patch touches its like along an edge.
        for (var i = 0; i < 10; i++)                       // a quilt
            plan.Slab(c, Makings.Cloth(new SKColor(160, 122, 206).Lit((i % 5 + i / 5 * 2) % 3 * 0.1f - 0.08f)), SKRect.Create(94 + i % 5 * 214.6f, 480 + i / 5 * 155, 214, 154), -3, 0.2f, 1.5f);
        using (plan.From(c, 138, 130, -1, scale: 3.4f))
            c.Cut(gold, "M0.5 -1C-1 -1 -1 1 0.5 1C-0.3 0.5 -0.3 -0.5 0.5 -1Z", 0.5f, 0.14f);
        for (var i = 0; i < 5; i++)
        {
            var (x, y) = (Hook(i).X, Hook(i).Y);
            // Hook i gets i + 1 stars, centred on it: for i = 3 they stand at -52.5, -17.5, 17.5
            // and 52.5. Dividing by 2f keeps the half that whole numbers would lose. Odd stars sit
            // 18 higher.
            for (var star = 0; star <= i; star++)
                using (plan.From(c, x + (star - i / 2f) * 35, 132 + (star % 2 == 0 ? 0 : -18), -1))
                    c.Cut(gold, Makings.Cog(5, 0.94f, 2.1f, 0.04f), 1.2f, 0.22f);
            plan.Disc(c, Material.Brass, x, y - 92, 17, -2, 0.4f);
            plan.Bend(c, Material.Brass.Lit(0.14f), 6, (x, y - 92, 0), (x, y - 66, 1.4f), (x + 13, y - 54, 2.2f), (x + 27, y - 66, 2.6f), (x + 28, y - 80, 2.6f));
        }
    }));

    /// <summary>
    /// Null until Arrange has run, so listeners can be added only after that.
    /// </summary>
    public KeyHooks Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Plate);
        var board = Board = Field.Add<KeyHooks>();
        (board.Marker, board.WinSound) = (LevelManager_8.HookBoardSolved, Use(HouseSounds.LockOpens));
        // The order counts: five notches at 0 to 4, then the refusal at 5.
        board.AudioManager = Audio([.. Enumerable.Repeat(HouseSounds.LockNotch, 5), InterfaceSounds.Refused]);
        for (var i = 0; i < 5; i++)
        {
            // Hook points and the keys' resting places both go through Local, so they share one
            // system of coordinates.
            board.Hooks.Add(Local(new(Hook(i).X, Hook(i).Y + 46)));
            // Looks up where the key with animal i lies. With Lies as 4, 0, 3, 2, 1 the order
            // becomes 1, 4, 3, 2, 0: the first hook wants the second key from the left.
            board.Order.Add(Array.IndexOf(Lies, i));
        }
        // The numbers in Order count the keys from left to right, so this loop has to make them in
        // that same sequence.
        for (var i = 0; i < 5; i++)
        {
            var rest = new SKPoint(Hook(i).X, 630);
            Put($"key {ChalkWall.Animals[Lies[i]]}", KeyOf(Lies[i]), rest, takesHits: true)
                .Object.Add<HookKey>().Rest = Local(rest);
        }
    }

    /// <summary>
    /// Gives 214, 422, 630, 838 and 1046 for numbers 0 to 4. Stars, brass hooks, hanging points and
    /// resting keys take their place from here and move together.
    /// </summary>
    private static SKPoint Hook(int number) => new(214 + number * 208, 268);

    /// <summary>An animal looks out of the bow, as through a round window.</summary>
    private static Painting KeyOf(int animal) => Cutout.Piece($"hook-board-{ChalkWall.Animals[animal]}", 140, 270, p =>
    {
        using (var shadow = Paths.Circle(72, 72, 60))
            p.Shadow(shadow, 8, 0.5f);
        p.Sculpt(69, 66, (c, _) =>
        {
            var steel = Makings.Glaze(new(244, 190, 92));
            c.Rod(steel, 1, 0.9f, 0, new(0, 4, 0), new(0, 18.2f, 0));
            c.Cut(steel, "M0.4 13.8L3.8 13.8L3.8 15.4L2.6 15.4L2.6 16.4L3.8 16.4L3.8 18.2L0.4 18.2Z", 1.6f, 0.3f);
            using (c.At(0, 0, 0, nod: 90))
            {
                c.Turned(steel, "M0 0L6.1 0L6.1 -1.6L0 -1.6Z", 0.5f);
                // Cut with radius 5 from a disc of 6.1, which leaves a golden rim around the
                // enamel.
                c.Turned(Makings.Glaze(Enamels[animal]), "M0 -0.9L5 -0.9L5 -9L0 -9Z", 0.2f, cut: true);
            }
        });
        var sleeper = Sleepers[animal];
        // Fits the animal into 96 by 104 without distorting it. One twice as wide as high gets a
        // height of 48; one twice as high as wide would need 192 and is held at 104.
        p.Put(sleeper, 69, 112, MathF.Min(104, 96 * sleeper.Bounds.Height / sleeper.Bounds.Width), Footing.Free);
    }, brightness: 0.97f);

    /// <summary>In the order of the chalk wall.</summary>
    private static readonly Sculpture[] Sleepers =
    [
        Finds.Snail.Seen(20), Animals.Hedgehog.Seen(30), new(c =>
        {
            var green = Makings.Glaze(new(112, 190, 84));
            c.Ball(green, new(0, -4, 0), new Vector3(6, 4.4f, 4));
            c.Ball(green.Lit(0.36f), new(0, -2.6f, 2), new Vector3(4, 2.8f, 2.4f));
            foreach (var side in AnimalParts.Sides)
            {
                c.Ball(green, new(side * 2.9f, -8.4f, 0.6f), 2.1f);
                c.Ball(Makings.White, new(side * 2.9f, -8.6f, 2), new Vector3(1.4f, 1.4f, 0.9f));
                c.Ball(Makings.Dark, new(side * 2.9f, -8.6f, 2.7f), new Vector3(0.7f, 0.7f, 0.4f));
                c.Ball(green.Lit(-0.12f), new(side * 5.4f, -1.6f, 1), new Vector3(2.6f, 1.8f, 2.4f));
                c.Ball(green, new(side * 2.6f, -0.4f, 3), new Vector3(1.7f, 0.6f, 1.4f));
            }
            c.Bend(Makings.Glaze(new(58, 110, 60)), 0.3f, 0.3f, 0, new(-3, -5.6f, 3.4f), new(0, -4.6f, 4.2f), new(3, -5.6f, 3.4f));
        }), Critter.Cat.Sitting, Critter.Rabbit.Sitting,
    ];
}
