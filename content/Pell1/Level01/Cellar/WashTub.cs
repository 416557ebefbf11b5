/*
 * Makes the wash tub, both as a close view with foam to touch and a bolt to take, and as a model
 * for the cellar itself. AtWashTub opens the view, has Foam set up the bubbles and returns the
 * view to its caller. In the class WashTub, Fill and InTheRoom are built from the same Tub, Foam
 * and Board, so a change to one of these shows in both. The sign on the tub is the one that the
 * first drum of SignStrips must show.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private ZoomShot AtWashTub(Place things)
    {
        var tub = ZoomShot(21, things.Area("wash tub", 560, 765, 160, 115), WashTub.Ground);
        Foam(tub);
        tub.Collectable(Bolt, WashTub.Bolt).Taken.Says("Pell_L1_TubTidy");
        return tub;
    }

    /// <summary>Bubbles rise from the foam when it is touched.</summary>
    private void Foam(ZoomShot tub)
    {
        var bubbles = Bubbles(tub, 560, 300, 480, 200).Hidden();
        (bubbles.Object.Get<Particles>()!.Amount, bubbles.Object.Get<Particles>()!.StartSize) = (5, 2);
        // The animator sits on a group of its own and not on the bubbles, which its clip shows at
        // the start and hides after 3.
        var rise = tub.Group("rising").Object.Add<Animator>();
        rise.Clip("rise", 3).Show(bubbles).Hide(bubbles, 3);
        // The word handed to Play has to be the name of the clip above.
        tub.Area("foam", 660, 300, 300, 200).Says("Pell_L1_NoUse_21").Sounds(HouseSounds.WaterDrop).Clicked.Calls(rise.Play, "rise");
    }
}

/// <summary>The wash tub, full of foam. A board lies over its rim.</summary>
internal sealed class WashTub() : OnTheFloor(HouseLight.Cellar, centimetre: 12.5f, above: 40, far: 150, floor: 28, wall: 84)
{
    private static readonly Material Zinc = Material.Steel.Lit(0.1f) with { Gloss = 0.5f },
        Suds = new(new(214, 220, 226), Grain.None, 1, 0, 0.35f);

    private static readonly WashTub View = new();
    public static Painting Ground { get; } = View.Background("wash-tub");
    /// <summary>The bolt on the board.</summary>
    public static Painting Bolt { get; } = View.Part("wash-tub-bolt");

    protected override void Fill(Set set)
    {
        set.Shape(c => Tub(c, new(2, -2.1f, 38.8f), sign: 2.1f, nod: -32));
        set.Shape(Foam);
        set.Shape(Board);
        // The board's upper face is at y = -7.6, so the soap rests on it, with the bolt close by.
        set.Put(Finds.Soap, -10, -7.6f, 17, turn: 12, scale: 0.9f);
        set.Apart("wash-tub-bolt", HouseFinds.Bolt, 20, -7.8f, 14, turn: 20, nod: 38, roll: 14, scale: 0.72f);
    }

    /// <summary>As it stands in the cellar.</summary>
    public static Sculpture InTheRoom { get; } = new(c =>
    {
        // The tub's foot is at y = 28, so raising everything by 28 stands it on the floor of the
        // room.
        using var ground = c.At(0, -28, 0);
        Tub(c, new(2, 11.2f, 35.6f), sign: 4.6f, nod: 11);
        using (c.At(0, -3, 0))
            Foam(c);
        using (c.At(0, -3.4f, 0))
        {
            Board(c);
            using (c.At(-10, -7.6f, 17, 12))
                c.Put(Finds.Soap);
        }
    });

    private static void Board(Clay c)
    {
        // Two planks with a joint of 0.1 between them. Their underside, at -5.2, meets the top of
        // the rim's hoop at -5.3, and they are long enough to lie on it at both ends.
        foreach (var z in new[] { 13.6f, 20.4f })
            c.Block(Material.Oak.Lit(0.1f) with { Carved = 1 }, new(0.6f, -6.4f, z), new(75, 2.4f, 6.7f), 0.9f);
    }

    private static void Tub(Clay c, Vector3 at, float sign, float nod)
    {
        c.Turned(Zinc, "M0 28L30 28L36 -4L0 -4Z", 1.2f);
        // The hollow is cut 2 narrower than the outside and ends at 22, which leaves a bottom 6
        // thick. It goes up to -5, past the rim at -4, so that the tub is open.
        c.Turned(Zinc.Lit(-0.2f), "M0 22L28 22L34 -5L0 -5Z", 0.6f, cut: true);
        c.Hoop(Zinc.Lit(0.1f), -4, 35.4f, 1.3f);
        c.Hoop(Zinc.Lit(0.05f), 14, 32.4f, 0.8f);
        using (c.At(at.X, at.Y, at.Z, 0, nod, 0, sign))
        {
            c.Sign(HouseMaterials.SignPaint, SignStrips.Wanted[0], default, 4.2f, 0.5f);
            // This fills the middle of the sun. Another first sign in SignStrips.Wanted would get
            // the disc as well.
            c.Ball(HouseMaterials.SignPaint, new(0, 0, 0.2f), new Vector3(1.06f, 1.06f, 0.3f));
        }
        // At this height the hollow has a radius of about 32, so water of 33 ends inside the zinc
        // and leaves no gap.
        c.Turned(Material.Water.Of(new(110, 150, 164)) with { Clear = 0 }, "M0 4L33 4L33 6L0 6Z", 0.4f);
    }

    private static void Foam(Clay c)
    {
        var dice = new Dice(new SKRect(1, 2, 3, 4));
        for (var i = 0; i < 360; i++)
        {
            var isHeap = i < 70;        // heaped up like cream, and bubbles on it
            // The root spreads the foam evenly over the round: a quarter of the draws fall within
            // half the radius, which is a quarter of the area. Without it the foam would crowd in
            // the middle.
            var (far, turn, size) = (MathF.Sqrt(dice.Between(0, 1)) * (isHeap ? 29 : 31), dice.Between(0, MathF.Tau), dice.Between(0, 1));
            var (sin, cos) = MathF.SinCos(turn);
            // Smaller is higher: the foam stands at -2.1 in the middle and at 1 by the rim. Under
            // the board, for z between 7 and 27, it is 3.4 lower.
            var top = 1 - (31 - far) * 0.1f + (MathF.Abs(cos * far - 17) < 10 ? 3.4f : 0);          // lower where the board lies
            // The heaps come first and melt into one another; the very first has nothing to join.
            // In the bubbles the cube keeps most of them small: a size of 0.5 gives a radius of
            // 0.95, and 1 gives 2.7.
            if (isHeap)
                c.Ball(Suds, new(sin * far, top + 2.4f, cos * far), 4 + size * 2.4f, join: i == 0 ? 0 : 2);
            else
                c.Ball(Suds, new(sin * far, top - 1, cos * far), 0.7f + size * size * size * 2, join: 0.5f);
        }
    }
}
