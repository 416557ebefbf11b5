/*
 * Runs the small bar, where a drink is mixed and a guest is won over, and models its shelf. One
 * group of steps takes the syrup and the soda water and tells the script of each; a second takes
 * the umbrella, which swaps the glass for the guest, and then the bow tie, which swaps the guest
 * for a collectable. All these stages are separate parts in Build, hidden at first except the
 * empty thimble.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    /// <summary>He comes for the umbrella, and stays for the bow tie.</summary>
    private void AtSmallBar()
    {
        var bar = ZoomShot(31, test.Area("small bar", 1232, 462, 122, 74).Says(Line(35)).Until(script.Errands, "Pell_L13_BarIsShut"), SmallBar.Ground);
        bar.Rest("bottles with a paw").Says("Pell_L13_ForRats");
        var (pour, please) = (StepsIn(14, bar), StepsIn(15, bar));
        // This is the glass as the room view shows it. It goes when the umbrella step hides the
        // close-up's glass, so the two views agree.
        var waits = test.Part(TestRoom.BarWithHisGlass);
        // What comes first lies above what comes later.
        var (neck, rim, cup) = (bar.Over(SmallBar.WithHisDrink), bar.Over(SmallBar.UmbrellaInIt), bar.Over(SmallBar.Thimble).SaysAfterwards(Line(37)));
        // Thimble, syrup, bubbles and umbrella sit in one group, so a single Hide takes them all
        // away at once.
        var glass = bar.Group("his glass");
        var thimble = glass.Part(SmallBar.Thimble);
        var (pink, bubbles) = (glass.Part(SmallBar.Pink).Hidden(), glass.Part(SmallBar.Bubbles).Hidden());
        var umbrella = glass.Part(SmallBar.UmbrellaInIt).Hidden();
        var guest = bar.Part(SmallBar.WithHisDrink).Hidden();
        var carried = bar.Collectable(Inspector, SmallBar.ArmsUp).Hidden();
        // The script is called from Started, so it learns of the syrup as the pouring begins, not
        // when the clip is over.
        pour.Drop(Syrup, cup).Says(Line(36)).Sounds(TestSounds.Pours).Plays(0.9f, clip => clip.Appear(pink, 0.2f, 0.8f)).Started.Calls(script.Poison1);
        pour.Drop(SodaWater, cup).Says(Line(36)).Sounds(TestSounds.Pours).Plays(0.9f, clip => clip.Appear(bubbles, 0.2f, 0.8f)).Started.Calls(script.Poison2);
        // At 1 second the glass gives way to the guest, whose picture holds a thimble and umbrella
        // of its own; without the Hide there would be two. The Shift from 1 to 1 takes no time and
        // only sets his starting offset of 260. Two hops follow, by way of 80 at 1.4 seconds, and
        // he ends at 0, 0, where he was modelled.
        please.Drop(Umbrella, rim).Later().Says(Line(37)).SaysFirst(Line(36)).Sounds(HouseSounds.GlassClink)
            .Plays(2.4f, clip => clip.Appear(umbrella, 0, 0.3f).At(0.9f, Sound(TestSounds.Hop).Play)
                .Hide(glass, 1).Show(guest, 1).Shift(guest, 260, 0, 1, 1).Shift(guest, 130, 60, 1, 1.2f).Shift(guest, 80, 0, 1.2f, 1.4f, Ease.InQuad).Shift(guest, 30, 50, 1.5f, 1.7f).Shift(guest, 0, 0, 1.7f, 1.9f, Ease.InQuad))
            .Hides(glass, waits).ThenNext().Completed.Says(Line(38));
        // Guest and collectable are modelled at the same spot, 10, top, 5, so the swap at 0.4
        // seconds happens in place. The small dip of 30 afterwards ends at 0 again.
        please.Drop(BowTie, neck).Later().Says(Line(38)).SaysFirst(Line(65)).Sounds(HouseSounds.Cloth)
            .Plays(1.2f, clip => clip.At(0.4f, Sound(TestSounds.Squeal).Play).Hide(guest, 0.4f).Show(carried, 0.4f).Shift(carried, 0, 30, 0.4f, 0.55f).Shift(carried, 0, 0, 0.55f, 0.75f, Ease.InQuad));
    }
}

/// <summary>A glass shelf, a thimble, and bottles for those who are on duty.</summary>
internal sealed class SmallBar() : SmallSet(LabLight.TestRoom, centimetre: 12, above: 7, far: 160)
{
    private static readonly SmallBar View = new();
    public static Painting Ground { get; } = View.Background("small-bar");
    public static Painting Thimble { get; } = View.Part("thimble");
    public static Painting Pink { get; } = View.Part("syrup-in-the-thimble");
    public static Painting Bubbles { get; } = View.Part("bubbles-in-the-thimble");
    public static Painting UmbrellaInIt { get; } = View.Part("umbrella-in-the-thimble");
    public static Painting WithHisDrink { get; } = View.Part("inspector-with-his-drink");
    public static Painting ArmsUp { get; } = View.Part("inspector-wants-to-be-carried");

    protected override void Build(Set set)
    {
        const float top = 22, x = -14, z = 4;
        set.Shape(c =>
        {
            // Seventeen rods, 9 apart from x -72 to 72, make the wall. This set paints nothing in
            // Behind, so they are its backdrop.
            for (var i = -8; i <= 8; i++)
                c.Rod(LabLight.Teal.Lit(-0.16f), 5.4f, 5.4f, 0, new(i * 9, -60, -19), new(i * 9, 60, -19));
            foreach (var side in new[] { -1, 1 })
            {
                c.Block(Brass, new(side * 38, top + 3.4f, -2), new(2.4f, 2, 28), 0.6f);
                c.Bend(Brass, 1, 1, 0, new(side * 38, top + 17, -14), new(side * 38, top + 12, -6), new(side * 38, top + 4, 8));
            }
            c.Block(new(new(168, 220, 214), Grain.None, 1, 0, 1) { Clear = 0.4f }, new(0, top + 1.2f, 0), new(104, 2.4f, 30), 0.8f);
            c.Ball(new(new(255, 206, 140), Grain.None, 1, 0, 1) { Glow = 0.9f }, new(-44, -28, -8), new Vector3(3.4f, 4, 3.4f));
            c.Bend(Brass, 0.8f, 0.8f, 0, new(-44, -32, -8), new(-44, -38, -10), new(-44, -38, -18));
        });
        // The four bottles stand at x -48, -38, -28 and -18, with scales 1, 1.14, 1 and 1.14. Each
        // pass has its own colour variable, so a lambda that runs later still finds the right one.
        foreach (var (i, colour) in new SKColor[] { new(112, 176, 110), new(236, 190, 84), new(98, 150, 206), new(176, 110, 176) }.Index())
            set.Put(new(c =>
            {
                c.Turned(Glass(colour), "M0 0L4 0L4 -10L1.5 -14L1.5 -20L0 -20Z", 0.5f);
                c.Turned(Cork, "M0 -19L1.7 -19L2.1 -22.6L0 -22.6Z", 0.3f);
                c.Paw(Glaze(new(240, 232, 214)), new(0, -6, 4.2f), 2.4f);
            }), -48 + i * 10, top, -8, scale: 1 + i % 2 * 0.14f);
        set.Put(Finds.Lemon, 38, top, 6, turn: 30, scale: 0.7f);
        set.Put(Finds.Bell, 47, top, -6, scale: 0.5f);
        set.Apart("thimble", TestFurniture.Thimble(isFull: false, isOpen: true), x, top, z, scale: 1.3f);
        // The drink is drawn in the thimble's own measures and must keep its place and scale. Its
        // top at -10 becomes 13 above the shelf at scale 1.3.
        set.Apart("syrup-in-the-thimble", new(c => c.Turned(Drink, "M0 -9.4L4.5 -9.4L4.5 -9.9L0 -10Z", 0.2f)), x, top, z, scale: 1.3f);
        set.Apart("bubbles-in-the-thimble", new(c =>
        {
            // Each bubble is an angle in radians, a height and a distance from the middle. The
            // first, 0, 10, 3, lands at 0, -10, 3 with size 0.96; those farther out are larger.
            foreach (var (at, up, far) in new[] { (0f, 10f, 3f), (1.4f, 11.4f, 2.6f), (2.6f, 10.2f, 3.4f), (4, 12, 1.6f), (5.2f, 10.6f, 3), (3.3f, 14, 1), (0.6f, 13.2f, 2) })
                c.Ball(new(new(240, 214, 226), Grain.None, 1, 0, 1), new(MathF.Sin(at) * far, -up, MathF.Cos(at) * far), 0.6f + far * 0.12f);
        }), x, top, z, scale: 1.3f);
        set.Apart("umbrella-in-the-thimble", LabThings.PaperUmbrella, x + 3, top - 6, z, roll: 22, scale: 1.1f);
        // He wears no tie here, because the bow tie is what the next step gives him.
        set.Apart("inspector-with-his-drink", Animals.InspectorIn(new(new(-11, -16, 10), new(2.6f, -21, 9), new(6, -1, 5)) { HasTie = false, Face = new() { Eyes = 2 } }, c =>
        {
            using var drink = c.At(-12, -13, 12, scale: 0.9f);
            c.Put(TestFurniture.Thimble(isFull: true));
            // Both placements last until the lambda ends, so this one lies inside the drink's: the
            // umbrella moves with the thimble and comes out at 0.9 times 0.8, or 0.72.
            using var umbrella = c.At(1.6f, -5, 0, roll: 18, scale: 0.8f);
            c.Put(LabThings.PaperUmbrella);
        }), 10, top, 5, turn: -8);
        set.Apart("inspector-wants-to-be-carried", LabThings.OnDuty(RatPose.ArmsUp with { Face = new() { Eyes = 2.4f, Nose = 8 } }), 10, top, 5);
    }

    /// <summary>
    /// Initialised after View and the paintings, so Build must not run before the type is fully
    /// initialised, or the drink would have no material yet.
    /// </summary>
    private static readonly Material Drink = new(new(240, 84, 132), Grain.None, 1, 0, 1) { Glow = 0.2f };
}
