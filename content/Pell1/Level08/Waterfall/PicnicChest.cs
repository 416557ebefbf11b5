/*
 * Sets up the picnic chest: a close-up whose lid carries the plate puzzle, and the knife that lies
 * under that lid. Chest() hangs the lid and its plates in one group, so that they slide away
 * together, and starts the puzzle from an area over the plates. The solved puzzle calls the
 * script, which is also handed the ordered plates and that area. PicnicChest models the basket and
 * paints the lid, borrowing both views of the plates from PicnicPlates.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void Chest()
    {
        var opened = waterfall.Part(WaterfallRoom.ChestOpen).Hidden();
        var chest = ZoomShot(28, waterfall.Area("picnic chest", 698, 752, 190, 100), PicnicChest.Ground);
        var open = StepsIn(22, chest);
        chest.Area("bread", 810, 490, 190, 180).Says("Pell_L8_Picnic");
        chest.Area("cup", 250, 500, 170, 160).Says("Pell_L8_Picnic");
        chest.Area("butter and pear", 180, 150, 900, 200).Says("Pell_L8_Picnic");
        var knife = chest.Collectable(CheeseKnife, PicnicChest.ChestKnife).Hidden();
        var shut = chest.Framed("lid");
        var lid = shut.Group("lid with its plates");
        lid.Part(PicnicChest.ChestLid);
        // Lies over the mixed plates that are painted into the lid. It starts hidden, and only the
        // script is given the means to show it.
        script.platesInOrder = lid.Part(PicnicChest.ChestPlates).Hidden();
        // Hangs on the frame and not on the sliding group, so it does not move with the lid.
        var strapped = shut.Area("plates", PicnicChest.Plates).Refuses("Pell_L8_PlatesStrapped");
        open.Automatic().Sounds(HouseSounds.DrawerOpen)
            .Plays(1.7f, clip => clip.Show(knife)
                .Shift(lid, 0, 880, 1, ease: Ease.InQuad))
            .Hides(lid).Shows(opened);
        // The field has to be set before the next statement, which reads its Manager.
        plates = Puzzle(2, strapped, PicnicChest.Ground, new PicnicPlates())
            .Tips("Pell_L8_Hint_Plates", "Pell_L8_Hint_Plates_2", GardenTips.Branch, GardenTips.Upright);
        plates.Says(plates.Manager.OnPuzzleOpened, "Pell_L8_How_Plates")
            .Solved.Calls(script.Bg4PuzzleCompleted);
        script.puzzleBg4TriggerBtn = strapped;
    }
}

/// <summary>Six plates are strapped into its lid. Together they are a picture.</summary>
internal sealed class PicnicChest() : SmallSet(GardenLight.Waterfall, centimetre: 14, above: 72, far: 150)
{
    /// <summary>
    /// Has nearly the shape of the 1260 by 860 plate pictures: 760 / 1260 is 0.603, which makes
    /// them 519 high in a field of 520.
    /// </summary>
    public static readonly SKRectI Plates = SKRectI.Create(250, 130, 760, 520);

    private static readonly Material Wicker = Hemp.Of(new(206, 160, 98));

    private static readonly PicnicChest View = new();
    public static Painting Ground { get; } = View.Background("picnic-chest-close-up");
    public static Painting ChestKnife { get; } = View.Part("chest-knife");
    public static Painting ChestLid { get; } = View.Part("chest-lid");
    public static Painting ChestPlates { get; } = View.Part("chest-plates");

    protected override void Build(Set set)
    {
        var (red, white) = (Cloth(new(178, 66, 62)), Cloth(new(214, 204, 190)));
        set.Box(Wicker.Lit(-0.2f), 0, 14, 0, 79, 51, 16, 3);
        set.Shape(c =>
        {
            // Sixteen tiles of 5 and ten of 5.2 make 80 by 52, just over the 79 by 51 of the box.
            // Where x + y is even the threads mix; (0, 1) is plain red and (1, 0) plain white.
            using (c.At(0, 13.4f, 0, 0, -90))
                c.Tiles(16, 10, default, new(5, 5.2f, 1),
                    (x, y) => (x + y) % 2 == 0 ? red.Of(new(202, 124, 114)) : x % 2 == 0 ? red : white, 0.05f, 0.1f);
            // Rods of willow, over and under.
            for (var i = 0; i < 22; i++)
                foreach (var side in new[] { -1, 1 })
                    c.Ball(Wicker.Lit(i % 2 * 0.14f - 0.08f), new(-42 + i * 4, -1.6f, side * 27), new Vector3(2.4f, 1.4f, 2.2f));
            for (var i = 0; i < 13; i++)
                foreach (var side in new[] { -1, 1 })
                    c.Ball(Wicker.Lit(i % 2 * 0.14f - 0.08f), new(side * 41, -1.6f, -25 + i * 4.2f),
                        new Vector3(2.2f, 1.4f, 2.4f));
        });
        set.Put(Finds.Mug, -24, 13, 11, turn: -20);
        set.Put(Finds.Loaf, 21, 13, 12, turn: 14);
        set.Put(Finds.Pear, 27, 13, -14, turn: 30);
        set.Put(Finds.Butter, -25, 13, -14, turn: 16);
    }

    protected override void Air(Scenery s)
    {
        s.Apart("chest-knife", p => p.Put(new Prop(WaterfallThings.CheeseKnife) { Turn = 62 }, 620, 660, 480, Footing.Lying));
        s.Apart("chest-lid", p =>
        {
            Weave(p);
            var field = SKRect.Create(Plates.Location, Plates.Size);
            // A negative shrink widens the leather, so that it shows as a border round the plates.
            p.Form(field.Shrink(-24), Material.Leather.Of(new(150, 92, 58)), 24);
            p.Copy(PicnicPlates.Mixed, field.Left, field.Top, field.Width / 1260);
            p.Form(Paths.Rect(560, 720, 140, 130), Material.Brass, 20);
        });
        // The same corner and scale as the mixed plates, so each picture covers the other.
        // Plates.Width is an int; without the f, 760 / 1260 would be 0.
        s.Apart("chest-plates", p => p.Copy(PicnicPlates.Solved, Plates.Left, Plates.Top, Plates.Width / 1260f));
    }

    /// <summary>Willow, over and under upright stakes.</summary>
    private static readonly Sculpture Lid = new Sculpture(c =>
    {
        var willow = Wicker.Of(new(190, 128, 74));
        c.Block(willow.Lit(-0.6f), new(0, 0, -3), new(116, 80, 2), 0.5f);
        for (var i = -7; i <= 7; i++)
            c.Rod(willow.Lit(-0.24f), 1.1f, 1.1f, 0, new(i * 7.8f, -40, 0.4f), new(i * 7.8f, 40, 0.4f));
        // Each rod bends before one stake and behind the next, and the next row does the opposite.
        // The sum is taken before the &, which gives 0 or 1 for negative numbers too. The % keeps
        // the sign, so row -1 gets a tint of 0 and row 1 gets 0.12.
        for (var row = -8; row <= 8; row++)
            c.Bend(willow.Lit((row & 1) * 0.1f - 0.04f + row * 5 % 3 * 0.03f), 2.3f, 2.3f, 0,
                [.. Enumerable.Range(-8, 17).Select(i => new Vector3(i * 7.8f, row * 4.7f, (i + row & 1) == 0 ? 2.4f : -1.6f))]);
    }).Seen(0, 0);

    private static void Weave(Painter p) => p.PutAt(Lid, Width / 2, Height / 2, 11.4f, Footing.Free);
}
