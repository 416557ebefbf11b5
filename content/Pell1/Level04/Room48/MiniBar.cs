/*
 * Runs the mini-bar's close-up, where a click on the door uncovers a battery and shows the open
 * bar in the room. AtMiniBar does the wiring, and the MiniBar class models the set once and hands
 * out its ground, battery, chocolate and door as static paintings. Build places things on two
 * shelves whose heights are the constants Upper and Lower. The names in Build and in the
 * properties have to match.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtMiniBar(Place day)
    {
        var openInRoom = day.Part(Room48.MiniBarOpen).Hidden();
        var bar = ZoomShot(36, day.Area("mini-bar", 356, 664, 220, 210), MiniBar.Ground);
        var cool = StepsIn(32, bar);
        bar.Area("bottles", 110, 140, 1040, 630).Says("Pell_L4_Bottles");
        bar.Area(MiniBar.Chocolate).Says("Pell_L4_Chocolate");
        // Hidden until the door's clip shows it, so it can't be taken through the shut door.
        var battery = bar.Collectable(Battery, MiniBar.Battery).Hidden();
        battery.Taken.Says(Line(40));
        var door = bar.Part(MiniBar.Door);
        cool.Click(door).Sounds(HouseSounds.DoorOpen).Plays(0.6f, clip => clip.Show(battery).Vanish(door)).Shows(openInRoom);
    }
}

/// <summary>Small bottles, and a battery between them. Father keeps them cool.</summary>
internal sealed class MiniBar() : SmallSet(HotelLight.Room, centimetre: 14, above: 9, far: 130)
{
    /// <summary>
    /// Larger y is lower. The hollow ends at y 28, so the lower shelf lies 1 above its floor.
    /// </summary>
    private const float Upper = -1, Lower = 27;

    private static readonly Material Enamel = new(new(150, 180, 200), Grain.None, 1, 0, 0.4f);
    /// <summary>
    /// Comes before the paintings, as their initialisers use it and run in textual order.
    /// </summary>
    private static readonly MiniBar View = new();
    public static Painting Ground { get; } = View.Background("mini-bar");
    public static Painting Battery { get; } = View.Part("mini-bar-battery");
    public static Painting Chocolate { get; } = View.Detail("mini-bar-chocolate");
    public static Painting Door { get; } = View.Part("mini-bar-door");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(HotelMaterials.Cherry, new(0, 0, -12), new(104, 70, 30), 2);
            // The hollow spans z -22 to 8 and the cabinet -27 to 3: it breaks through the front
            // and leaves a back wall 5 thick.
            c.Block(Enamel, new(0, 0, -7), new(84, 56, 30), 3, cut: true);
            c.Ball(new Material(new(255, 240, 206), Grain.None) { Glow = 0.55f }, new(0, -27, -8), new Vector3(5, 1.6f, 3));
            foreach (var (y, m) in new[] { (Upper, Steel.Lit(0.16f)), (Lower, Steel.Lit(0.16f)) })      // wires to stand on
            {
                // Centred 0.4 below the shelf's height and 0.4 thick, the wires touch y with their
                // upper side, so bottles put at y stand on them.
                for (var z = -19; z <= 1; z += 4)
                    c.Rod(m, 0.4f, 0.4f, 0, new(-42, y + 0.4f, z), new(42, y + 0.4f, z));
                foreach (var x in new[] { -30f, 0, 30 })
                    c.Rod(m, 0.5f, 0.5f, 0, new(x, y + 1, -20), new(x, y + 1, 2));
            }
        });
        // The turn comes from x, which varies the bottles without chance: x 23 gives 3 * 4 = 12,
        // and x -11 gives -4, for the remainder keeps the sign. The gap between -2 and 23 is for
        // the tumblers.
        foreach (var (shape, x, z, color) in new (int, float, float, SKColor)[]
        {
            (0, -35, -12, new(150, 44, 50)), (1, -25, -5, new(206, 138, 52)), (2, -11, -13, new(74, 132, 92)), (0, -2, -6, new(70, 96, 142)),
            (1, 23, -13, new(104, 64, 120)), (2, 33, -4, new(196, 92, 56)),
        })
            set.Put(Drinks.Bottle(shape, color), x, Upper, z, turn: x % 5 * 4, scale: 1.08f);
        set.Put(Drinks.Tumbler, 9, Upper, -4);
        set.Put(Drinks.Tumbler, 15, Upper, -10);
        // Same idea with 7 and 3: x -34 turns by -18, x 36 by 3. The middle stays free for lemon,
        // battery and chocolate.
        foreach (var (shape, x, z, color) in new (int, float, float, SKColor)[]
        {
            (2, -34, -7, new(62, 110, 116)), (0, -24, -14, new(214, 172, 84)), (1, 25, -12, new(158, 48, 62)), (0, 36, -5, new(92, 132, 74)),
        })
            set.Put(Drinks.Bottle(shape, color), x, Lower, z, turn: x % 7 * 3, scale: 1.08f);
        set.Put(Finds.Lemon, -15, Lower, -4, turn: 20, scale: 0.6f);
        set.Named("mini-bar-chocolate", Finds.Chocolate, 14, Lower, -5, turn: -12);
        // Kept apart from the ground, so that the battery can be hidden and taken without leaving
        // a painted one behind.
        set.Apart("mini-bar-battery", HotelItems.Battery.Sculpture!, -1, Lower, -3, turn: 14);
        set.Apart("mini-bar-door", new(c =>
        {
            // At 82 by 55 the door fits the hollow of 84 by 56 with a narrow gap around it.
            c.Door(HotelMaterials.Cherry.Lit(0.08f) with { Carved = 1 }, new(-41, 27.6f, 7), -1, 82, 55, 0);
            using (c.At(0, 0, 11))
            {
                // A turned shape stands around the y axis; this quarter turn makes the disc face
                // the viewer.
                using (c.At(0, 0, 0, 0, 90))
                    c.Turned(Enamel.Lit(-0.2f), "M0 0L13 0L13 -1.4L0 -1.4Z", 0.5f);
                c.Ring(Brass, new(0, 0, 0.8f), 13, 0.9f);
                // Six arms, 60 degrees apart, make a star. They are 10 long and stay inside the
                // ring of 13.
                for (var i = 0; i < 6; i++)
                    using (c.At(0, 0, 1.8f, roll: i * 60))
                    {
                        c.Rod(White, 0.8f, 0.7f, 0, default, new(0, -10, 0));
                        foreach (var side in new[] { -1, 1 })
                            c.Rod(White, 0.6f, 0.6f, 0, new(0, -5.6f, 0), new(side * 2.6f, -8.4f, 0));
                    }
            }
        }), 0, 0, 0);
    }
}
