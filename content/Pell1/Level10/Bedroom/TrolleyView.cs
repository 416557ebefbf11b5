/*
 * Brings the waiter to the door with a trolley and lets the player take the coffee tin and the red
 * cup from it. AtTrolley hides the room's waiter, load and close-up, and an automatic clip shows
 * the first two and then opens the close-up. Each thing taken there also hides its small double in
 * the room. TrolleyView models the close-up over a blurred piece of the room, and also offers its
 * plate and its rose in a vase as public sculptures.
 */
using System.Numerics;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    /// <summary>A knock, a bow in the gap of the door, and over the bow a hat.</summary>
    private void AtTrolley()
    {
        var waiter = bedroom.Part(BedroomRoom.WaiterAtTheDoor).Hidden();
        var load = bedroom.Group("trolley and what is on it").Hidden();
        load.Part(BedroomRoom.HisTrolley);
        // Separate parts, so that taking the tin or the cup in the close-up removes just that one
        // from the room's trolley.
        var (tin, cup) = (load.Part(BedroomRoom.TinOnTheTrolley), load.Part(BedroomRoom.CupOnTheTrolley));
        load.Area("his trolley", 1500, 580, 250, 300).Says("Pell_L10_Trolley");
        load.Object.Add<Group>();
        // The clip moves and fades the whole load through this one handle, with trolley, tin and
        // cup together.
        Thing cart = load;
        var trolley = ZoomShot(2, bedroom.Area("trolley", 1500, 580, 250, 300).Hidden(), TrolleyView.Ground);
        trolley.Area(TrolleyView.Peppermint).Says("Pell_L10_Peppermint");
        trolley.Area("rose", 100, 160, 120, 320).Says("Pell_L10_Rose");
        trolley.Collectable(CoffeeTin, TrolleyView.Tin).Hides(tin).Taken.Says("Pell_L10_TinTaken");
        trolley.Collectable(RedCup, TrolleyView.Cup).Hides(cup).Taken.Says(Line(11));
        // Two knocks, then the door opens at 0.9 as the waiter appears. The cart is set 260 aside
        // at time 0, while it can't be seen, then fades in from 1.3 and rolls to its own place by
        // 2.4. The waiter is gone at 4.2, and only after the clip can the trolley be looked at
        // closely.
        StepsOn(0, bedroom.Group("at the door")).Automatic().Plays(4.4f, clip => clip
            .At(0.1f, Sound(InterfaceSounds.WoodKnock).Play).At(0.45f, Sound(InterfaceSounds.WoodKnock).Play)
            .At(0.9f, Sound(HouseSounds.DoorOpen).Play)
            .Appear(waiter, 0.9f, 1.3f).Shift(cart, 260, 0, until: 0).Appear(cart, 1.3f, 1.6f)
            .Shift(cart, 0, 0, 1.3f, 2.4f).At(1.6f, Hub.ShowAlphaText, Line(6))
            .Fade(waiter, 0, 3.8f, 4.2f).At(3.9f, Sound(HouseSounds.DoorShut).Play)).Shows(trolley);
    }
}

/// <summary>A white cloth, a tin of coffee, and a cup with a dent.</summary>
internal sealed class TrolleyView() : SmallSet(PensionLight.Bedroom, centimetre: 13.4f, above: 24, far: 130)
{
    private static readonly TrolleyView View = new();
    public static Painting Ground { get; } = View.Background("trolley-view");
    public static Painting Tin { get; } = View.Part("trolley-tin");
    public static Painting Cup { get; } = View.Part("trolley-cup");
    public static Painting Peppermint { get; } = View.Detail("trolley-peppermint");

    /// <summary>Red and white, twisted into clear paper.</summary>
    private static readonly Sculpture Sweet = new(c =>
    {
        using var lying = c.Lying(0, -1.2f, 0, 14);
        foreach (var side in new[] { -1, 1 })
            c.Cut(Glass(new(214, 222, 232)), side < 0 ? "M-3 0L-7.4 -2.8L-6.6 0L-7.4 2.8Z" : "M3 0L7.4 -2.8L6.6 0L7.4 2.8Z",
                1, 0.3f);
        c.Ball(White, default, new Vector3(3.8f, 3.8f, 1.5f));
        // Six red stripes, 60 degrees apart, curve from near the middle out to 3, inside the
        // ball's radius of 3.8.
        for (var i = 0; i < 6; i++)
            using (c.At(0, 0, 0.9f, roll: i * 60))
                c.Bend(Glaze(Red), 0.3f, 0.75f, 0, new(0.4f, 0, 0.4f), new(1.8f, -0.7f, 0.2f), new(3, -0.2f, -0.2f));
    });

    /// <summary>For a peppermint, here and in the room.</summary>
    public static Sculpture Plate { get; } = new(c =>
    {
        c.Turned(White, "M0 0L6 0L10 -1.4L10 -2L6 -0.9L0 -0.9Z", 0.3f);
        c.Hoop(Glaze(new(72, 108, 176)), -1.8f, 9.3f, 0.3f);
    });

    /// <inheritdoc cref="Plate"/>
    public static Sculpture RoseInVase { get; } = new(c =>
    {
        c.Turned(Glass(new(170, 204, 226)), "M0 0L4 0C5.4 -2 5 -5 2.4 -8L2.8 -11L0 -11Z", 0.3f);
        c.Hoop(Brass, -10.6f, 2.7f, 0.4f);
        using (c.At(0, -6, 0, scale: 0.9f))
            c.Put(Finds.Rose);
    });

    /// <summary>
    /// Uses the bedroom's own background, so what stands behind the trolley agrees with the room.
    /// </summary>
    protected override void Behind(Painter p) => p.Blurred(BedroomRoom.Ground, -2560, -760, 2);

    protected override void Build(Set set)
    {
        var linen = PensionLight.Linen.Lit(-0.02f);
        set.Shape(c =>
        {
            // Heights grow downwards here. The top is 3 thick around 8, so its surface is at 6.5,
            // and the things below stand at 6.4 or close to it.
            c.Block(linen, new(0, 8, 0), new(88, 3, 46), 1.4f);
            // Thirteen folds from -42 to 42, 7 apart. The odd ones are darker and reach 1.6
            // further forward at the foot, which makes the cloth look pleated.
            for (var i = 0; i < 13; i++)
                c.Rod(linen.Lit(i % 2 * -0.06f), 3.6f, 4.4f, i == 0 ? 0 : 1.4f, new(i * 7 - 42, 9, 22),
                    new(i * 7 - 42, 32, 24 + i % 2 * 1.6f));
            c.Block(Cloth(new(72, 108, 176)), new(0, 6.4f, 19), new(88, 0.6f, 1.6f), 0.2f);
        });
        set.Shape(c =>
        {
            c.Rod(Brass, 1.5f, 1.5f, 0, new(-50, -4, -26), new(50, -4, -26));
            foreach (var side in new[] { -1, 1 })
            {
                c.Rod(Brass, 1.5f, 1.5f, 0, new(side * 44, -4, -26), new(side * 44, 12, -26));
                c.Ball(Brass, new(side * 50, -4, -26), 2.2f);
            }
        });
        set.Shape(c =>
        {
            // A tea cloth, laid cornerwise.
            var (mint, hem) = (Cloth(new(104, 168, 158)), Cloth(new(232, 186, 92)));
            // The same cloth is laid twice. The hem comes first at full size, then the mint one
            // 1.8 smaller (near is 12, then 10.2) and 0.5 further out, so a yellow edge stays
            // visible all round.
            foreach (var (cloth, less, out1) in new[] { (hem, 0f, 0f), (mint, 1.8f, 0.5f) })
            {
                var (near, wide, far) = (12 - less, 28 - less * 1.4f, 34 - less);
                using (c.At(1, 6.3f - out1, 24, nod: 90))
                    c.Cut(cloth, $"M{-near} 0L{near} 0L{wide} 16L{near} {far}L{-near} {far}L{-wide} 16Z", 0.8f, 0.3f);
                using (c.At(1, 6.6f, 31 + out1))
                    c.Cut(cloth, $"M{-near} 0L{near} 0L0 {near}Z", 1, 0.3f);
                // Bridges the edge of the trolley, between the piece that lies flat and the corner
                // that hangs down.
                c.Block(cloth, new(1, 6.4f - out1, 27.6f), new(near * 2, 1, 8 + out1), 0.4f);
            }
        });
        set.Put(Plate, 1, 6.4f, 8);
        // The name must match the one Peppermint looks up. In the same way, the two parts set
        // apart below must match Tin and Cup.
        set.Named("trolley-peppermint", Sweet, 1, 5.6f, 8);
        set.Put(RoseInVase, -36, 6.4f, -10);
        set.Apart("trolley-tin", PensionThings.CoffeeTin.Sculpture!, -20, 6.4f, 0, turn: 8, scale: 1.6f);
        set.Apart("trolley-cup", PensionThings.RedCup, 22, 6.4f, 2, turn: -12, scale: 1.66f);
    }
}
