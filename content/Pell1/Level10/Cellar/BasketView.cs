/*
 * Shows Quorl sitting in the laundry basket, where a full cup of coffee gets the player the key
 * machine. AtBasket keeps the basket hidden until the script's afterHitThief step puts it in place
 * of the chase, then waits for the right cup. BasketView models him, the sheet and the wicker from
 * back to front, each layer hiding the lower end of the one behind. Heights grow downwards, and
 * Top gives the edge of the sheet for each x.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtBasket(Place chase)
    {
        var fallen = cellar.Part(CellarRoom.QuorlInTheBasket).Talks()
            .Says("Pell_L10_Quorl", "Pell_L10_Quorl_3", "Pell_L10_Quorl_2").Hidden();
        var cupFar = cellar.Part(CellarRoom.CupInHisHands).Hidden();
        var basket = ZoomShot(40, cellar.Area("laundry basket", 359, 675, 340, 246).Hidden(), BasketView.Ground);
        script.afterHitThief.Hides(chase).Shows(fallen, basket);
        var drink = StepsIn(33, basket);
        var cup = basket.Part(BasketView.Cup).Hidden();
        var machine = basket.Collectable(KeyMachine, BasketView.Machine).Hidden();
        basket.Area("Quorl after his coffee", 380, 60, 500, 380).Talks().Says("Pell_L10_Quorl_3", "Pell_L10_Quorl");
        // Lies over the area above, which has the same bounds. Once he has drunk, this one is
        // hidden and the other answers instead.
        var thirsty = basket.Area("Quorl", 380, 60, 500, 380).Talks().Says(Line(47));
        basket.Greets(Line(47), of: thirsty);
        // The two other cups are turned down with a line each. The spoken lines are spaced through
        // the clip, and the machine appears from 9.4 to 10.2, around the last of them at 9.6.
        drink.Drop(SecondCup, BasketView.Gloves).Refuses("Pell_L10_EmptyCup", WashedCup).Refuses("Pell_L10_NoMill", GoodCoffee)
            .Says(Line(47))
            .Sounds(HouseSounds.GlassClink)
            .Plays(13, clip => clip.Appear(cup, 0, 0.4f).At(0.6f, Hub.ShowAlphaText, Line(55))
                .At(3.6f, Hub.ShowAlphaText, Line(56))
            .At(6.4f, Hub.ShowAlphaText, Line(57)).At(9.6f, Hub.ShowAlphaText, Line(58)).Appear(machine, 9.4f, 10.2f))
        .Hides(thirsty).Shows(cupFar);
    }
}

/// <summary>He sits in the laundry, hat on, and has pulled the sheet up to his chin.</summary>
internal sealed class BasketView() : SmallSet(PensionLight.Cellar, centimetre: 7.2f, above: 4, far: 260)
{
    /// <summary>Where he stands, if he stood.</summary>
    private const float Feet = 124;

    private static readonly BasketView View = new();
    public static Painting Ground { get; } = View.Background("basket-view");
    public static Painting Cup { get; } = View.Part("basket-cup");
    public static Painting Machine { get; } = View.Part("basket-machine");

    public static readonly SKRectI Gloves = SKRectI.Create(420, 400, 360, 260);

    /// <summary>His chin in one hand; the other holds the hem, and a cup fits beside it.</summary>
    private static Sculpture Quorl { get; } = NightPeople.Burglar(Pose.Standing with
    {
        LeftHand = new(-11, -136, 19), LeftElbow = new(-1, 0.8f, 0.6f), RightHand = new(13, -109, 25), Grip = 0.85f, Lean = 2, Nod = 5,
        Tilt = 7, Face = Feeling.Glad,
    }, (c, pose) =>
    {
        // Nothing of him is needed below the sheet. With his feet at 124 the cut comes at 124 - 86
        // = 38, behind the linen, which hangs down to 62.
        c.CutBelow(-86);
        foreach (var side in new[] { -1, 1 })
        {
            var at = side < 0 ? pose.Fist(-1) + new Vector3(0, 0, 1) : pose.Hand(1) + new Vector3(-3.6f, 0.6f, 7);
            using (c.At(at.X, at.Y, at.Z, roll: side < 0 ? 24 : 10))
                Fist(c, thumb: -side);
        }
    });

    /// <summary>Its fingers are folded towards the viewer, the thumb across them.</summary>
    private static void Fist(Clay c, int thumb)
    {
        var skin = new Material(new(228, 172, 144), Grain.None, Gloss: 0.1f);
        c.Ball(skin, new(0, 0, -0.4f), new Vector3(6.6f, 5.8f, 5));
        for (var i = 0; i < 4; i++)
        {
            // The square sets the knuckles in an arch. With the thumb at 1 the offsets are about
            // 0.7, 0, 0.5 and 2.2, so the second finger is highest; with -1 they are mirrored for
            // the other hand.
            var (x, top) = (i * 3 - 4.5f, MathF.Pow(i - 1.5f + thumb * 0.4f, 2) * 0.6f);
            c.Bend(skin, 1.9f, 1.8f, 0.5f, new(x, top - 4.8f, 0.6f), new(x * 1.04f, top - 4, 4.4f), new(x * 0.98f, 0.6f, 5.4f), new(x * 0.9f, 2.8f, 3.6f));
        }
        c.Bend(skin, 2.1f, 1.8f, 0.6f, new(thumb * 6, 1.6f, 0.6f), new(thumb * 5, 3.6f, 4.8f), new(thumb * -0.4f, 3, 6.6f));
    }

    protected override void Build(Set set)
    {
        set.Shape(c => c.BrickWall(new(0, 0, -34), 7, 9, new(34, 15)));
        set.Put(Quorl, 0, Feet, 0);
        set.Apart("basket-cup", PensionThings.FullCup, -3, 22, 31, turn: 8, scale: 1.5f);           // its handle lies in his fist
        set.Shape(c =>
        {
            // Top is 19 in the middle, rises to 8 at 70 on either side, and stays near 9 from 84
            // outwards, because x is capped there. Linen, edge and stripes all take their height
            // from it, so the sheet changes shape as one.
            var (linen, hem) = (Cloth(new(226, 214, 200)), Cloth(new(96, 134, 178)));
            for (var i = -14; i <= 14; i++)
            {
                // In C# the remainder keeps the sign of i, so this shifts folds on the left
                // backwards and those on the right forwards, by up to 4.4.
                var (x, z) = (i * 6.6f, 24 - MathF.Abs(i) * 0.5f + i * 7 % 3 * 2.2f);
                c.Bend(linen, 5, 7.4f, i == -14 ? 0 : 2.4f, new(x * 0.96f, Top(x) + 5, z), new(x + i * 5 % 4 * 0.8f, Top(x) + 18, z + 3), new(x * 1.04f, 62, z + 6));
            }
            // One point for each of the 29 folds, with the same shift in depth, so the edge
            // follows them. Change the range of the loop and these ranges have to change too.
            c.Bend(linen.Lit(0.1f), 2.4f, 2.4f, 0, [.. Enumerable.Range(-14, 29).Select(i => new Vector3(i * 6.4f, Top(i * 6.6f), 28 - MathF.Abs(i) * 0.5f + i * 7 % 3 * 2.2f))]);
            foreach (var low in new[] { 6.4f, 9.4f })
                c.Bend(hem, 0.8f, 0.8f, 0, [.. Enumerable.Range(-14, 29).Select(i => new Vector3(i * 6.5f, Top(i * 6.6f) + low, 32.6f - MathF.Abs(i) * 0.5f + i * 7 % 3 * 2.4f))]);
        });
        set.Put(LaundryFinds.OrangeSock, -52, 28, 34, turn: 20, roll: 74, scale: 1.1f);
        set.Put(LaundryFinds.Nightcap, 56, 20, 30, turn: -20, roll: 12, scale: 1.2f);
        set.Shape(c =>
        {
            var wicker = new Material(new(196, 138, 84), Grain.Wood, 1, 0.5f);
            // Every second row is moved by 3.5, half the spacing of 7, so that the knots sit
            // between those of the row above.
            for (var row = 0; row < 3; row++)
                for (var i = -13; i <= 13; i++)
                    c.Ball(wicker.Lit((i + row) % 2 * 0.1f - 0.04f), new(i * 7 + row % 2 * 3.5f, 44 + row * 4.4f, 46), new Vector3(4, 2.5f, 2.4f));
            c.Rod(wicker.Lit(0.08f), 2.8f, 2.8f, 0, new(-100, 40, 46), new(100, 40, 46));
        });
    }

    protected override void Air(Scenery s)
    {
        s.Apart("basket-machine", p => p.Put(PensionThings.KeyMachine, 1010, 700, 360, Footing.Lying));
    }

    /// <summary>Where the sheet ends: at his hands, and higher on the heaps beside him.</summary>
    private static float Top(float x) => 19 - 11 * MathF.Pow(MathF.Sin(MathF.Min(MathF.Abs(x), 84) / 84 * MathF.PI * 0.6f), 2);
}
