/*
 * Paints the waiting car close up, in layers that the story moves against each other: the body
 * with a dark opening, the pane, the waiter with his tray, the cup, and an arm with and without
 * it. Furnish draws them all, under the names that View.Part asks for. Arm, cup and tray are
 * placed to meet at one point, so the arm that holds the cup can replace the bare arm and the
 * standing cup without a jump.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>The car that has waited since the soup. Its window goes down for a cup, and up again; inside, something small shines
/// green.</summary>
internal sealed class CarWindow : Room
{
    /// <summary>
    /// Has to come before the paintings, whose initialisers call it in text order.
    /// </summary>
    private static readonly CarWindow View = new();

    /// <summary>
    /// Right edge 1400, lower edge 680. Furnish cuts the hole and paints the pane by it, and the
    /// story frames the pane with it and takes its height as the way the glass travels. The door
    /// seams and the handle in Furnish have numbers of their own and don't follow.
    /// </summary>
    public static readonly SKRectI Opening = SKRectI.Create(360, 210, 1040, 470);

    /// <summary>As far as an arm can be seen: from the edge of the window on.</summary>
    public static readonly SKRectI Reach = SKRectI.Create(360, 210, 1300, 560);

    public static Painting Ground { get; } = View.Background("car-window");
    public static Painting Glass { get; } = View.Part("car-window-glass");
    public static Painting Hand { get; } = View.Part("car-window-hand");
    public static Painting FullCup { get; } = View.Part("car-window-cup");
    public static Painting TakesCup { get; } = View.Part("car-window-takes");
    public static Painting Serves { get; } = View.Part("car-window-waiter");

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(16, 20, 78), Contrast: 0.26f, Bloom: 0.6f, Corners: 0.55f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(112, 124, 180), new(100, 108, 160));
        s.Lamp(1760, 260, 420, new(255, 206, 112), 1, reach: 760, size: 70);
        s.OnBack(p =>
        {
            var all = SKRect.Create(1920, 1080);
            // Enlarged by 1.5 the street covers -60 to 2820 and -200 to 1420, so no edge of it
            // comes into view.
            p.Blurred(HouseFront.Ground, -60, -200, 1.5f, 8);
            p.Recede(all, new(16, 22, 74), 0.3f);
            var window = SKRect.Create(Opening.Left, Opening.Top, Opening.Width, Opening.Height);
            p.Sculpt(0, 0, (c, plan) =>
            {
                Material paint = ClayPlates.Matt(new(44, 52, 122)), chrome = ClayPlates.Matt(new(146, 158, 184));
                plan.Slab(c, paint, new SKRect(-160, 130, 1600, 800), -14, 3, 8);
                plan.Slab(c, paint, new SKRect(-160, 700, 2080, 1200), -14, 7, 7, join: 5);
                plan.Window(c, chrome, window.Shrink(4), 22, 3);
                plan.Slab(c, chrome, new SKRect(-160, 748, 2080, 768), 6, 8.4f, 0.9f);
                foreach (var x in new[] { 296f, 1474 })          // its door
                    plan.Slab(c, Makings.Dark, new SKRect(x - 3, 180, x + 3, 1100), 2, 7.3f, 0.1f);
                plan.Bend(c, chrome, 15, (1250, 806, 7), (1268, 800, 10), (1400, 800, 10), (1418, 806, 7));
            });
            // Painted after the body, so that the dark inside lies over the clay; the green glow
            // comes later still, or it would be covered.
            p.Blend(window, new(10, 12, 34), new(26, 28, 66));
            p.Hollow(window, 50);
            p.Later(q => q.Glow(470, 610, 70, new(110, 255, 140), 0.9f));
            p.Rain(all);
        });
        s.Apart("car-window-glass", p =>
        {
            var window = SKRect.Create(Opening.Left, Opening.Top, Opening.Width, Opening.Height);
            p.Blend(window, new(44, 58, 116), new(92, 108, 160), new(36, 46, 98));
            p.RainOnGlass(window);
        });
        // The next three share Cup and Centimetre. That is what makes the swap from hand and cup
        // to a hand holding the cup invisible.
        s.Apart("car-window-hand", p => p.PutAt(Arm(hasCup: false), Cup.X, Cup.Y, Centimetre, Footing.Free));
        s.Apart("car-window-takes", p => p.PutAt(Arm(hasCup: true), Cup.X, Cup.Y, Centimetre, Footing.Free));
        s.Apart("car-window-cup", p => p.PutAt(PensionThings.FullCup, Cup.X, Cup.Y, Centimetre, Footing.Free));
        // His feet are 580 pixels below the picture. The tray, 118 up and 48 before him, lands
        // near 1660 - 118 * 8.6 = 645 and, turned by 78 degrees, about 404 to his left at 1286:
        // close to Cup.
        s.Apart("car-window-waiter", p => p.PutAt(Waiter.Seen(-78, 8), 1690, 1660, Centimetre, Footing.Free));
    }

    private const float Centimetre = 8.6f;

    /// <summary>Where it stands on the tray.</summary>
    private static readonly SKPoint Cup = new(1268, 626);

    /// <summary>A grey glove, and a very good sleeve. Nobody sees more of him.</summary>
    private static Sculpture Arm(bool hasCup) => new Sculpture(c =>
    {
        var (sleeve, glove) = (Cloth(new(74, 70, 112)), Hide.Of(new(158, 162, 178)));
        if (hasCup)
            c.Put(PensionThings.FullCup);
        // The sleeve starts 110 * 8.6 = 946 pixels left of the cup, at 322. Reach begins at 360,
        // so the cut end stays out of sight while the arm rests there.
        c.Rod(sleeve, 9, 6.6f, 0, new(-110, 2, -4), new(-25, -5, 0));
        c.Rod(Cloth(new(232, 228, 220)), 5.6f, 5.6f, 0, new(-26, -5, 0), new(-21, -5, 0));
        c.Ball(Brass, new(-25, -5, 6.4f), 1.2f);
        c.Ball(glove, new(-13, -5, 1), new Vector3(8.4f, 5.6f, 4.4f));
        foreach (var finger in new[] { 0, 1, 2, 3 })
            c.Bend(glove, 1.8f, 1.5f, 1.2f, new(-9, -8.4f + finger * 2.3f, 3), new(-4, -8.8f + finger * 2.5f, 7.4f),
                new(2, -8.4f + finger * 2.4f, 7.4f));
        c.Bend(glove, 2, 1.6f, 1.2f, new(-13, -9, 0), new(-8, -12.4f, -1), new(-4, -12, -2));
    }).Seen(0, 10);

    /// <summary>He serves, as if the house were his.</summary>
    private static Sculpture Waiter { get; } = NightPeople.Burglar(Pose.Standing with
    {
        LeftHand = new(-9, -108, 36), RightHand = new(9, -108, 36), Grip = 0.1f, Lean = 5, Nod = 6, Look = 24,
    }, (c, _) =>
    {
        // The tray lies 10 above the hands and 12 in front of them; the cup is a separate part.
        using (c.At(0, -118, 48))
            c.Turned(Steel.Lit(0.2f), "M0 0L15 0L18.4 -1.6L18.4 -2.2L14.6 -0.8L0 -0.8Z", 0.3f);
    });
}
