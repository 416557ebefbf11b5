/*
 * Runs the close view of a kitchen cupboard whose doors open at a click and reveal a bottle opener
 * shaped like a duck. AtCupboard wires the click, the animation and the change in the kitchen;
 * SpoonCupboard models the set and hands out its paintings. The two halves meet by name: Build
 * sets pieces apart under the same names by which the static paintings ask for them.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    private void AtCupboard()
    {
        var (shut, open) = (kitchen.Part(FeedKitchen.CupboardShut), kitchen.Part(FeedKitchen.CupboardOpen).Hidden());
        var cupboard = ZoomShot(22, kitchen.Area("cupboard", FeedKitchen.Cupboard), SpoonCupboard.Ground);
        var opener = cupboard.Collectable(BottleOpener, SpoonCupboard.Opener).Hidden();
        // Only frame 0 is visible at first, and it is also what the player clicks.
        Thing[] doors = [.. SpoonCupboard.Doors.Select((look, i) => i == 0 ? cupboard.Part(look) : cupboard.Part(look).Hidden())];
        // The opener is shown while the doors still move, so they uncover it instead of it popping
        // up afterwards. The last two calls change the kitchen too, so that the cupboard is open
        // there as well.
        StepsIn(18, cupboard).Click(doors[0]).Sounds(HouseSounds.DoorOpen).Plays(0.8f, clip => clip.Show(opener).Frames(doors, 0, 0.7f)).Hides(shut).Shows(open);
    }
}

/// <summary>Four rubber ducks in a row. One of them is a tool and hopes that nobody counts.</summary>
internal sealed class SpoonCupboard() : SmallSet(ZooLight.Kitchen, centimetre: 11, above: 5, far: 170)
{
    /// <summary>
    /// How many door frames there are, for the paintings and for Build alike. It must be at least
    /// 2, since Build divides by Steps - 1.
    /// </summary>
    private const int Steps = 6;

    /// <summary>
    /// Static members are set from top to bottom, and the paintings below call View, so it has to
    /// come first.
    /// </summary>
    private static readonly SpoonCupboard View = new();
    public static Painting Ground { get; } = View.Background("spoon-cupboard");
    public static Painting Opener { get; } = View.Part("duck-among-ducks");
    public static Painting[] Doors { get; } = [.. Enumerable.Range(0, Steps).Select(i => View.Part($"cupboard-doors-{i}"))];

    protected override void Behind(Painter p) => FeedKitchen.Behind(p, 1226, 300, 3.4f);

    protected override void Build(Set set)
    {
        set.Put(Inside, 0, 0, 0);
        // Fills the gap that Inside leaves between its ducks at -11 and 31, at their height of
        // -0.4.
        set.Apart("duck-among-ducks", KitchenFinds.Duck, 13.4f, -0.4f, 5, 8, scale: 0.7f);
        // The 1f keeps the division in fractions: 0, 0.2, 0.4, 0.6, 0.8, 1. In whole numbers every
        // frame but the last would be shut.
        for (var i = 0; i < Steps; i++)
            set.Apart($"cupboard-doors-{i}", DoorsThat(open: i / (Steps - 1f)), 0, 0, 0);
    }

    public static Sculpture DoorsThat(float open) => new(c =>
    {
        foreach (var side in AnimalParts.Sides)
        {
            c.Door(KitchenClay.Wood, new(side * 44, 31, 17), side, 43.6f, 62, open);
            // The heart has a fixed place and would not swing with the door, so only the shut
            // frame has it. The first frame is exactly 0, which makes the comparison reliable.
            if (open == 0)
                c.Heart(KitchenFinds.Tomato, new(side * 22, 0, 20.4f), 5);
        }
    });

    /// <summary>Without its doors, about its middle.</summary>
    public static Sculpture Inside { get; } = new(c =>
    {
        var wood = KitchenClay.Wood;
        c.Block(wood, default, new(92, 66, 30), 2);
        // The hollow runs from z -10 to 22 and the block only from -15 to 15, so the front is open
        // and a back wall of 5 remains.
        c.Block(wood.Lit(-0.34f), new(0, 0, 6), new(84, 58, 32), 1, cut: true);
        c.Block(wood.Lit(0.12f), new(0, 1, 1), new(84, 2.6f, 24), 0.8f);
        c.Block(wood.Lit(0.1f), new(0, -34, 1), new(98, 4, 36), 1.6f);
        for (var i = 0; i < 8; i++)         // wooden spoons for all who have fingers
        {
            // Tops vary by i * 3 % 4, that is 0, 3, 2, 1 and again, so that no two neighbours are
            // level.
            var (left, top, spoon) = (i * 3.9f - 13.6f, 11.4f - i * 3 % 4, new Material(new SKColor(236, 190, 128).Lit(i % 3 * 0.1f - 0.1f), Grain.Wood, 1, 0.3f));
            c.Rod(spoon, 0.9f, 0.9f, 0, new(-21 + left * 0.6f, 26, i % 2 * 5 - 2), new(-21 + left, top, i % 2 * 5 - 2));
            c.Ball(spoon, new(-21 + left * 1.06f, top, i % 2 * 5 - 2), new Vector3(2.7f, 3.7f, 1.6f), join: 0.6f);
            c.Ball(spoon.Lit(-0.3f), new(-21 + left * 1.06f, top, i % 2 * 5 - 0.7f), new Vector3(1.7f, 2.6f, 0.6f));
        }
        c.Turned(new Vector3(-21, 29, 0), KitchenFinds.Tomato, "M0 0L9 0L11 -10L0 -10Z");
        Put(Finds.Salt, 14, 29, 0, 0, 0, 1.1f);
        Put(Finds.SugarBowl, 30, 29, 0, -20, 0, 1);
        foreach (var (i, x) in new[] { -31f, -11, 31 }.Index())
            Put(Finds.RubberDuck, x, -0.4f, 3, 14 - i * 8, 0, 1.15f);

        void Put(Sculpture thing, float x, float y, float z, float turn, float roll, float size)
        {
            using (c.At(x, y, z, turn, 0, roll, size))
                c.Put(thing);
        }
    });
}
