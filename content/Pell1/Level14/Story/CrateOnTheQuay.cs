/*
 * Paints a quay at dusk as one background and a set of loose parts, from which a story can be told
 * picture by picture. Light makes the sky, sea and ship, Build the quay with its crates and
 * people, and Air what lies over it all, the lantern's glow and the freight papers. Each name
 * given to Apart in Build or Air is asked for again by a static property above, so both spellings
 * must agree.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>Dusk at a landing stage. A ship waits for forty crates, and there is one more.</summary>
internal sealed class CrateOnTheQuay() : WideSet(centimetre: 3.1f, above: 7, far: 900)
{
    /// <summary>
    /// Height of the planks in the set. Up is negative, so what stands higher is at Quay minus
    /// something.
    /// </summary>
    private const float Quay = 116;

    private static readonly CrateOnTheQuay View = new();
    public static Painting Ground { get; } = View.Background("quay-at-dusk");
    public static Painting Chalks { get; } = View.Part("velmira-chalks");
    public static Painting LooksOut { get; } = View.Part("velmira-looks-out");
    public static Painting OpenCrate { get; } = View.Part("crate-without-lid");
    public static Painting Number { get; } = View.Part("chalk-41");
    public static Painting ShutCrate { get; } = View.Part("crate-41");
    public static Painting LeftLoader { get; } = View.Part("left-loader");
    public static Painting RightLoader { get; } = View.Part("right-loader");
    public static Painting Papers { get; } = View.Part("freight-papers");

    protected override Finish Finish { get; } = new(new SKColor(44, 26, 92), Contrast: 0.2f, Bloom: 0.6f, Corners: 0.5f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(150, 142, 190), new(130, 122, 164));
        s.Lamp(1540, 140, 500, new(255, 206, 130), 1, reach: 1500, size: 60);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 620), new(54, 50, 112), new(136, 92, 144), new(232, 146, 128));
            Lit(p, Whole, 0.9f);
            p.Stars(new SKRect(0, 0, 1920, 300), 70, p.Dice(Whole));
            // The ship is handed over as a callback, so the sea paints it at its own time among
            // its rows; painted after this call, it would lie over the water.
            p.FeltSea(new SKRect(0, 470, 1920, 900), new(62, 84, 132), new(96, 100, 156), rows: 7, front: 3,
                () => p.PutAt(Machines.SilenceLoading.Seen(-24, 5), 440, 716, 4.1f, Footing.Free));
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 28;
        set.Boards(Material.Oak.Lit(-0.04f), 0, Quay, 40, 760, 330, 14, 9);
        set.Put(Machines.Bollard, -210, Quay, 40, 20, scale: 1.1f);
        set.Shape(c =>
        {
            // Two crates below, and one a level up at Quay - 74 = 42, resting across both. The
            // turn comes from x: 196 and 280 leave no rest by 7 and give -8, while 236 leaves 5
            // and gives 7.
            foreach (var (x, z, level) in new[] { (196f, -60f, 0), (280, -50, 0), (236, -56, 1) })
                using (c.At(x, Quay - level * 74, z, x % 7 * 3 - 8, scale: 0.92f))
                    c.Put(CagesRoom.Crate41);
            c.Rod(Material.Iron.Lit(0.2f), 3, 2.6f, 0, new(196, Quay, 60), new(196, Quay - 196, 60), new(176, Quay - 206, 60));
        });
        // Hangs under the end of the bent rod. The lamp in Light and the glow in Air are placed by
        // hand to suit it, and do not follow when it moves.
        set.Put(Furniture.StormLantern, 172, Quay - 196, 60, scale: 0.9f);
        set.Apart("velmira-chalks", Puppets.Velmira.In(Pose.Standing with { RightHand = new(12, -64, 42), RightGrip = 0.8f, Look = 4, Nod = 16, Lean = 16 }, (c, pose) =>
        {
            // The chalk starts at the fist the pose works out, so it stays in her hand when the
            // pose is changed.
            var hand = pose.Fist(1);
            c.Rod(Makings.White, 1, 0.9f, 0, hand, hand + new Vector3(5, 1, 5));
        }), -66, Quay, 62, 66);
        set.Apart("velmira-looks-out", new(c =>
        {
            c.Put(Puppets.Velmira.In(Pose.Standing with { LeftHand = new(-17, -76, 24), RightHand = new(17, -76, 24), IsLeaning = true, Look = -20, Nod = -2 }));
            // Keeps what is above 70, so no legs show through the crate. Her hands, at 76, stay
            // just above the cut, as if on its rim.
            c.CutBelow(-70);
        }), 14, Quay + 4, 0);
        // Crate, number and shut crate share one place and turn, so the number lands on the boards
        // and one crate can follow the other. The loaders stand 90 to either side of x 14 and face
        // each other.
        set.Apart("crate-without-lid", CrateFortyOne.Unmarked, 14, Quay, 20, -4);
        set.Apart("chalk-41", CrateFortyOne.Number, 14, Quay, 20, -4);
        set.Apart("crate-41", CrateFortyOne.Shut, 14, Quay, 20, -4);
        var carries = Pose.Standing with { Lean = 16, LeftHand = new(-22, -66, 34), RightHand = new(22, -66, 34), Grip = 0.6f, Nod = 4 };
        set.Apart("left-loader", Puppets.RemovalMan.In(carries), -76, Quay, 8, 74);
        set.Apart("right-loader", Puppets.RemovalMan.In(carries with { Look = 14 }), 104, Quay, 8, -74);
    }

    protected override void Air(Scenery s)
    {
        s.InAir(p => p.Glow(1500, 250, 300, new(255, 206, 124), 0.5f));
        s.Apart("freight-papers", p =>
        {
            using (p.At(960, 560, -4))
            {
                p.Form(new SKRect(-330, -260, 330, 300), new(new(232, 220, 190), Grain.Paper, 1, 0.6f), 6);
                p.Engrave("game-icons:anchor", 0, -180, 110, new(70, 84, 130), depth: 1);
                p.Line(-270, -100, 270, -100, new(70, 84, 130), 4);
                p.Line(-270, 250, 270, 250, new(70, 84, 130), 4);
            }
            // This is outside the tilted block, so it counts in picture measure. Tilted by 4
            // degrees, the sheet reaches from about 610 to 1310 across and 278 to 882 down, and
            // the box holds it with room to spare.
            p.Shining(Paths.Box(new SKRect(560, 240, 1360, 920)), 0.8f);
        });
    }
}
