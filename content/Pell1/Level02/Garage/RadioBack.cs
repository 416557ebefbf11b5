/*
 * Hides two batteries behind the lid of a radio. AtRadio makes the close-up, keeps both batteries
 * hidden and lets one step open the lid, which shows them. RadioBack models that close-up: Build
 * sets up wall, shelf and radio for the background, and places the batteries and the lid as parts
 * of their own, so that each can come and go. FromInFront is a separate, simpler model of the
 * radio's other side and shares only materials with the close-up.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtRadio()
    {
        var radio = ZoomShot(20, garage.Area("radio", 430, 320, 118, 86), RadioBack.Ground);
        radio.Refuses("Pell_L2_Radio");
        radio.Area("pills", 0, 603, 230, 173).Says("Pell_L2_Pills");
        radio.Area("teapot", 1086, 495, 174, 290).Says("Pell_L2_Teapot");
        var steps = StepsIn(14, radio);
        // Two pickups of one and the same item, each with its own picture. They stay hidden until
        // the clip of the lid shows them together.
        var (upper, lower) =
            (radio.Collectable(Battery, RadioBack.Battery1).Hidden(), radio.Collectable(Battery, RadioBack.Battery2).Hidden());
        var lid = radio.Part(RadioBack.Lid);
        // A click on the lid is enough, but the screwdriver is accepted for the same step.
        var opens = steps.Click(lid).OrWith(Screwdriver).Sounds(HouseSounds.DrawerOpen)
            .Plays(0.6f, clip => clip.Show(upper).Show(lower).Vanish(lid));
        opens.Completed.Says(Line(22));
    }
}

/// <summary>The back of the kitchen radio, with a lid over its batteries.</summary>
internal sealed class RadioBack() : SmallSet(SurgeryLight.Garage, centimetre: 13, above: 9, far: 120)
{
    /// <summary>
    /// The height of the shelf. Here y grows downwards, so whatever stands on it is placed at Shelf
    /// minus something: the middle of the case is at 28 - 25.4 = 2.6.
    /// </summary>
    private const float Shelf = 28;

    private static readonly Material Case = SurgeryMaterials.MintEnamel.Lit(-0.1f);

    /// <summary>
    /// Has to stay above the paintings: static initialisers run in the order they are written, and
    /// theirs call View, which would still be null.
    /// </summary>
    private static readonly RadioBack View = new();
    public static Painting Ground { get; } = View.Background("radio-back");
    /// <summary>
    /// This constructor takes edges, not sizes: the cut-out is 360 wide and 235 high.
    /// </summary>
    public static Painting Battery1 { get; } = View.Part("radio-back-battery-1", new SKRectI(435, 395, 795, 630));
    public static Painting Battery2 { get; } = View.Part("radio-back-battery-2");
    public static Painting Lid { get; } = View.Part("radio-back-lid");

    /// <summary>As it stands on its shelf.</summary>
    public static Sculpture FromInFront { get; } = new(c =>
    {
        c.Block(Case.Lit(0.1f), new(0, -25, 0), new(70, 47, 22), 7);
        c.Block(SurgeryMaterials.Cream with { Grain = Grain.Cloth }, new(-11, -25, 11), new(38, 33, 2), 3);
        // Six bars from y = -37 down to -13. At z = 12.2 they lie just in front of the cloth,
        // whose face is at 12.
        for (var i = 0; i < 6; i++)
            c.Rod(Makings.Dark, 0.8f, 0.8f, 0, new(-27, -37 + i * 4.8f, 12.2f), new(5, -37 + i * 4.8f, 12.2f));
        c.Gauge(SurgeryMaterials.Chrome, Makings.White, new(21, -32, 11.4f), 8.4f);
        foreach (var x in new[] { 15f, 27 })
            c.Ball(SurgeryMaterials.Chrome, new(x, -14, 11.6f), new Vector3(3.4f, 3.4f, 2));
        c.Bend(SurgeryMaterials.Chrome, 1.7f, 1.7f, 0, new(-24, -47, 0), new(-22, -57, 0), new(22, -57, 0), new(24, -47, 0));
    });

    protected override void Build(Set set)
    {
        set.Shape(c => c.Block(SurgeryMaterials.Cream.Lit(-0.2f), new(0, 0, -26), new(180, 140, 4), 0.2f));
        set.Boards(SurgeryMaterials.CreamEnamel.Lit(-0.14f) with { Grain = Grain.Wood, Strength = 0.4f }, 0, Shelf, 4, 150, 56,
            4, 3);
        set.Shape(c =>
        {
            c.Block(Case, new(0, Shelf - 25.4f, -4), new(70, 47, 22), 7);
            // Carves the battery box. The cut reaches from z = -2 to 10, past the face of the case
            // at 7, so the hollow is open towards the viewer. It spans Shelf - 30 to Shelf - 6,
            // which leaves room for both batteries.
            c.Block(Makings.Dark, new(0, Shelf - 18, 4), new(32, 24, 12), 1.6f, cut: true);
        });
        set.Shape(c =>
        {
            foreach (var x in new[] { -24f, 24 })
                c.Ball(Makings.Dark, new(x, Shelf - 1.2f, -4), new Vector3(4, 1.8f, 4));
            c.Bend(SurgeryMaterials.Chrome, 1.7f, 1.7f, 0, new(-24, Shelf - 47, -4), new(-22, Shelf - 57, -4),
                new(22, Shelf - 57, -4), new(24, Shelf - 47, -4));
            for (var i = 0; i < 9; i++)
                c.Rod(Makings.Dark, 1.1f, 1.1f, 0, new(-20 + i * 5, Shelf - 42, 6.6f), new(-20 + i * 5, Shelf - 36, 6.6f));
            // A spring at the end of each battery: four rings that shrink from 2.6 to 2 as they
            // near it. The two heights are those of the batteries below, so change them together.
            foreach (var y in new[] { Shelf - 23.6f, Shelf - 12 })
                for (var ring = 0; ring < 4; ring++)
                    using (c.At(-14.4f + ring * 1.2f, y, 2, turn: 90))
                        c.Ring(Material.Steel.Lit(0.1f), default, 2.6f - ring * 0.2f, 0.36f);
            c.Bend(Makings.Dark.Lit(0.1f), 0.9f, 0.9f, 0, new(34, Shelf - 8, -4), new(42, Shelf - 7, -2), new(41, Shelf - 1, 6),
                new(52, Shelf - 1, 12), new(70, Shelf - 1, 8));
            c.Screw(new(-29, Shelf - 7, 7), 1.2f);
            c.Screw(new(29, Shelf - 7, 7), 1.2f);
            c.Patch(Makings.Cloth(new(226, 150, 158)), Makings.Paper, new(27, Shelf - 39, 7.1f), 4.6f, roll: -12);
        });
        set.Put(Finds.Capsules, -46, Shelf, 0, 30, scale: 1.2f);
        set.Put(Finds.Teapot, 52, Shelf, -14, -30, scale: 0.9f);
        // The name is what ties this model to its painting: it must be the same text that
        // View.Part is given above.
        set.Apart("radio-back-battery-1", OriskasThings.Battery, -10, Shelf - 23.6f, 2, roll: 90, scale: 1.14f);
        set.Apart("radio-back-battery-2", OriskasThings.Battery, -10, Shelf - 12, 2, roll: 90, scale: 1.14f);
        // At 35 by 26.6 the lid overlaps the hollow of 32 by 24 on all sides, and at z = 8.4 its
        // back clears the case by 0.2. A smaller lid would let the batteries show before it is
        // opened.
        set.Apart("radio-back-lid", new(c =>
        {
            c.Block(Case.Lit(0.08f), default, new(35, 26.6f, 2.4f), 1.6f);
            for (var i = 0; i < 6; i++)
                c.Rod(Case.Lit(-0.1f), 0.5f, 0.5f, 0, new(-14, -8 + i * 3.2f, 1.2f), new(4, -8 + i * 3.2f, 1.2f));
            c.Block(Makings.Glaze(new(214, 98, 118)), new(10.4f, -0.6f, 1.2f), new(5.6f, 9.6f, 0.8f), 0.8f);
            c.Block(Material.Brass, new(10.4f, -6.2f, 1.2f), new(2.4f, 1.6f, 0.8f), 0.3f);
            c.Block(SurgeryMaterials.Chrome, new(0, 12.6f, 1.8f), new(8, 3, 2), 1);
        }), 0, Shelf - 18, 8.4f);
    }
}
