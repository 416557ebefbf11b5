/*
 * Turns a needle into a clean one in the close-up of the steriliser. The scene's method opens the
 * view, waits for the needle to be dropped and plays a clip that trades one needle for another,
 * which can then be picked up. The set below models that view in clay and hands it out as a
 * background and three pictures, each built under a name of its own so that the clip can show and
 * hide it.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtSteriliser()
    {
        var steriliser = ZoomShot(36, surgery.Area("steriliser", 1262, 578, 166, 90), Steriliser.Ground);
        var steps = StepsIn(33, steriliser);
        var needle = steriliser.Part(Steriliser.Needle).Hidden();
        var clean = steriliser.Collectable(CleanNeedle, Steriliser.CleanNeedle).Hidden();
        var steam = steriliser.Part(Steriliser.Steam);
        steam.Object.Get<Engine.Image>()!.Opacity = 0.7f;
        // The clip is 1.8 long: the dropped needle is fully there at 0.3, and from 1.3 to 1.6 it
        // goes while the clean one already comes in. The overlap keeps the basket from standing
        // empty in between.
        steps.Drop(Needle, Steriliser.CleanNeedle).Says(Line(40)).Sounds(HouseSounds.WaterDrop)
            .Plays(1.8f, clip => clip.Appear(needle, until: 0.3f).Fade(steam, 1, 0.4f, 1).Vanish(needle, 1.3f, 1.6f)
                .Appear(clean, 1.3f));
    }
}

/// <summary>The steriliser, its lid up: water boils around a wire basket.</summary>
internal sealed class Steriliser() : SmallSet(SurgeryLight.Surgery, centimetre: 13, above: 30, far: 130)
{
    /// <summary>
    /// The y of the board's upper face. Up is minus, so the rim of the steriliser, 28 above the
    /// board, is Board - 28.
    /// </summary>
    private const float Board = 26;

    /// <summary>
    /// Static initialisers run from top to bottom, so View must stay above the pictures taken from
    /// it; further down it would still be null when they ask for it.
    /// </summary>
    private static readonly Steriliser View = new();
    public static Painting Ground { get; } = View.Background("steriliser");
    public static Painting Needle { get; } = View.Part("steriliser-needle");
    public static Painting CleanNeedle { get; } = View.Part("steriliser-clean-needle");
    public static Painting Steam { get; } = View.Part("steriliser-steam");

    protected override void Build(Set set)
    {
        set.TiledWall(-44, 40, -46, 190, 13);
        set.Shape(c =>      // the lower board of the trolley
        {
            c.Block(SurgeryMaterials.PinkEnamel.Lit(-0.14f), new(0, Board + 1.6f, 0), new(130, 3, 64), 1);
            c.Rod(SurgeryMaterials.Chrome, 1, 1, 0, new(-66, Board - 3, -31), new(66, Board - 3, -31));
            foreach (var x in new[] { -48f, 48 })
                c.Rod(SurgeryMaterials.Chrome, 1.5f, 1.5f, 0, new(x, Board + 10, -31), new(x, -80, -31));
        });
        set.Shape(c =>
        {
            c.Block(SurgeryMaterials.Chrome.Lit(-0.34f), new(0, Board - 15, 0), new(66, 26, 38), 5);
            // The cut is 55 by 27 in a body of 66 by 38, which leaves walls 5.5 thick. It begins
            // above the rim and ends at Board - 15, so the basin is open at the top and still has
            // a floor.
            c.Block(SurgeryMaterials.Chrome.Lit(-0.3f), new(0, Board - 26, 0), new(55, 22, 27), 3, cut: true);
        });
        set.Shape(c =>
        {
            c.Block(Makings.Glass(new(86, 156, 184)), new(0, Board - 20, 0), new(55, 3, 27), 0.4f);
            // The remainders scatter the bubbles without chance, so each build gives the same
            // water. For i = 1, x = -25 + 37 = 12, z = -11.6 + 17 = 5.4 and the radius is 0.7 + 2
            // * 0.3 = 1.3. No x leaves -25 to 25 and no z leaves -11.6 to 11.4, which keeps the
            // centres inside the basin.
            for (var i = 0; i < 34; i++)
                c.Ball(Makings.Glass(new(190, 222, 230)),
                    new(-25 + i * 37 % 51, Board - 21.4f, -11.6f + i * 17 % 24), 0.7f + i * 7 % 5 * 0.3f);
            for (var i = 0; i < 7; i++)
                c.Rod(Material.Steel, 0.35f, 0.35f, 0, new(-21 + i * 7, Board - 22, -11), new(-21 + i * 7, Board - 21.6f, 11));
            foreach (var z in new[] { -11f, 0, 11 })
                c.Rod(Material.Steel, 0.45f, 0.45f, 0, new(-22, Board - 22.4f, z), new(22, Board - 22.4f, z));
            foreach (var side in new[] { -1, 1 })
                c.Bend(Material.Steel, 0.6f, 0.6f, 0, new(side * 22, Board - 22, -6), new(side * 24, Board - 29, -4),
                    new(side * 24, Board - 29, 4), new(side * 22, Board - 22, 6));
        });
        set.Shape(c =>
        {
            foreach (var x in new[] { -24f, 24 })
            {
                c.Block(Makings.Dark, new(x, Board - 1, 14), new(6, 3, 6), 1);
                c.Rod(SurgeryMaterials.Chrome, 1.5f, 1.5f, 0, new(x - 3, Board - 28, -20), new(x + 3, Board - 28, -20));
            }
            using (c.At(0, Board - 29, -21, nod: -14))
            {
                c.Block(SurgeryMaterials.Chrome.Lit(-0.3f), new(0, -18, -1), new(66, 36, 5), 6);
                c.Block(SurgeryMaterials.Chrome.Lit(-0.24f), new(0, -18, 1.4f), new(57, 28, 2), 4);
                // i * 11 % 22 is either 0 or 11, so the drops sit in two rows, at -8 and -19; i *
                // 19 % 45 spreads them sideways: -22, -3, 16, -10 and so on.
                for (var i = 0; i < 9; i++)
                    c.Ball(Makings.Glass(new(206, 226, 232)), new(-22 + i * 19 % 45, -8 - i * 11 % 22, 2.4f),
                        new Vector3(0.8f, 1.2f, 0.5f));
            }
            // Box, gauge and lamp repeat the measures of the small steriliser on
            // SurgeryFurniture.Trolley, with x = -18 and 20. Change them together, or the close-up
            // no longer matches the room.
            c.Gauge(SurgeryMaterials.Chrome, Makings.White, new(-18, Board - 12, 19.4f), 6.4f);
            c.Rod(Makings.Glaze(Makings.Red), 0.5f, 0.3f, 0, new(-18, Board - 12, 21.6f), new(-14.6f, Board - 15.6f, 21.6f));
            c.Ball(Makings.Glaze(new(240, 92, 80)) with { Glow = 0.6f }, new(20, Board - 12, 19.6f),
                new Vector3(2.6f, 2.6f, 1.6f));
            for (var i = 0; i < 3; i++)
                c.Bend(Makings.Glaze(new(196, 74, 70)), 0.5f, 0.5f, 0, new(-3 + i * 3, Board - 8, 19.4f),
                    new(-4 + i * 3, Board - 11, 19.4f), new(-2 + i * 3, Board - 13.6f, 19.4f),
                    new(-3 + i * 3, Board - 16.6f, 19.4f));
        });
        set.Put(OriskasThings.CottonWool, 47, Board, 10, -20, scale: 0.9f);
        set.Put(Finds.Soap, -47, Board, 8, 24, scale: 0.8f);
        set.Apart("steriliser-needle", Set.Lying(new(OriskasThings.Needle(isBoiled: false)), 6), 0, Board - 23, 1, scale: 1.7f);
        // It has the place and scale of the needle before it, so the clip can blend the two
        // without a jump.
        set.Apart("steriliser-clean-needle", Set.Lying(new(OriskasThings.Needle(isBoiled: false)), 6), 0, Board - 23,
            1, scale: 1.7f);
    }

    protected override void Air(Scenery s) => s.Apart("steriliser-steam", p =>
    {
        foreach (var line in new[] { "M390 400C320 310 460 240 380 90", "M540 420C470 310 610 250 520 90",
            "M720 420C650 300 810 240 720 70", "M880 400C810 310 950 240 880 100" })
            using (var steam = Paths.Parse(line))
                p.SoftLine(steam, SKColors.White.Fade(0.5f), 54, 24);
    });
}
