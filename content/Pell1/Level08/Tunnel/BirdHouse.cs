/*
 * Adds the bird house to the tunnel as a close-up with two things to look at and a key to take,
 * and models the little room shown in it. AtBirdHouse joins the two views: the key exists once in
 * the tunnel and once in the close-up. BirdHouse paints a misty backdrop in Behind and builds box,
 * furniture, straw and key in Build, where y grows downwards and the floor lies at about 10.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void AtBirdHouse()
    {
        var inHouse = tunnel.Part(TunnelRoom.KeyInBirdHouse);
        var house = ZoomShot(0, tunnel.Area("bird house", 1552, 300, 132, 156), BirdHouse.Ground);
        // This rectangle and the next are plain numbers, not taken from the furniture in Build, so
        // they have to be adjusted when bed or picture moves.
        house.Area("small bed", 250, 200, 260, 170).Says("Pell_L8_SmallBed");
        house.Area("picture of the sea", 784, 200, 212, 142).Says("Pell_L8_SmallPicture");
        // Taking the key here also hides the one in the tunnel view, which would otherwise still
        // show it.
        house.Collectable(ShedKey, BirdHouse.BirdKey).Hides(inHouse);
    }
}

/// <summary>A villa in small, its roof off. Somebody keeps a key in it.</summary>
internal sealed class BirdHouse() : SmallSet(GardenLight.Tunnel, centimetre: 20, above: 74, far: 120)
{
    private static readonly BirdHouse View = new();
    public static Painting Ground { get; } = View.Background("bird-house-close-up");
    public static Painting BirdKey { get; } = View.Part("bird-key");

    protected override void Behind(Painter p)
    {
        p.Blend(Whole, new(110, 134, 152), new(150, 166, 172));
        p.Mist(Whole, 0.4f);
    }

    protected override void Build(Set set)
    {
        var wall = new Material(new(206, 178, 120), Grain.Wood, 1, 0.6f);
        set.Box(wall, 0, 10, 0, 48, 29, 13, 2.4f, new(new(150, 112, 78), Grain.Wood, 1, 0.6f));
        set.Shape(c =>
        {
            // Furnished: a bed, a picture of the sea, a rug.
            c.Block(Material.Walnut.Lit(0.1f), new(-13, 8.4f, -9), new(13.6f, 3, 8), 0.5f);
            c.Block(Material.Walnut, new(-6.4f, 6, -9), new(1.2f, 8, 8.4f), 0.5f);
            c.Block(White, new(-13, 6.4f, -9), new(12.4f, 1.6f, 7.2f), 0.7f);
            // The blanket ends at x -15 + 4.4 = -10.6, which leaves the pillow at -8.8 uncovered.
            c.Block(Cloth(new(178, 82, 76)), new(-15, 5.8f, -9), new(8.8f, 2, 7.8f), 0.9f);
            c.Ball(Cloth(new(230, 224, 208)), new(-8.8f, 5, -9), new Vector3(1.7f, 1.1f, 2.8f));
            using (c.At(13, 5, -12.4f, 0, -34))
            {
                c.Block(Brass, default, new(11.6f, 8, 1), 0.4f);
                // Sky and sea meet at about 0.2 below the middle and stand 0.3 in front of the
                // frame's face, so the brass does not cover them.
                c.Block(Glaze(new(226, 190, 140)), new(0, -1.4f, 0.4f), new(10, 3.4f, 0.8f), 0.1f);
                c.Block(Glaze(new(72, 128, 148)), new(0, 1.7f, 0.4f), new(10, 3, 0.8f), 0.1f);
                c.Cut(White, "M-2 1.4L2 1.4L1.2 2.4L-1.2 2.4ZM0 1L0 -2.6L2.2 1Z", 1.1f, 0.1f);
            }
            c.Block(Cloth(new(88, 112, 140)), new(14, 9.6f, 4), new(13, 0.6f, 9), 0.3f);
        });
        set.Shape(c =>
        {
            var dice = new Dice(new SKRect(0, 0, 30, 20));
            var straw = new Material(new(206, 168, 92), Grain.None, 1, 0.4f, 0.1f);
            c.Ball(straw.Lit(-0.4f), new(-2, 10, 6), new Vector3(14, 2.6f, 7.4f));
            for (var i = 0; i < 120; i++)
            {
                // Turning by 2.4 radians, close to the golden angle, and taking the root of the
                // share spreads the straws evenly over the nest without visible rows. far runs
                // from about 0.06 to just under 1, so their middles stay within the 14 by 7.4 of
                // the dark heap beneath.
                var ((sin, cos), far) = (MathF.SinCos(i * 2.4f), MathF.Sqrt((i + 0.5f) / 120));
                var (x, z, turn) = (-2 + sin * far * 13, 6 + cos * far * 6.6f, dice.Between(-1, 1));
                // The term 1 - far lifts the straws near the centre, and the middle point lies
                // higher than both ends, so each one bows upwards.
                c.Bend(straw.Lit(dice.Between(-0.16f, 0.2f)), 0.22f, 0.16f, 0,
                    new(x - 2.6f, 8.2f - (1 - far) * 1.2f, z - turn * 2), new(x, 7.4f - (1 - far) * 1.4f, z),
                    new(x + 2.6f, 8.4f - (1 - far), z + turn * 2));
            }
        });
        // Kept apart from the background so that it can vanish when taken. At y 5 it lies just
        // above the straw, whose top is near 6.
        set.Apart("bird-key", TunnelThings.ShedKey, -3, 5, 3.4f, nod: 90, roll: -10, scale: 0.9f);
    }
}
