/*
 * Lets the player uncover bread and jam on the breakfast room's counter, and sculpts the close-up
 * where that happens. AtBreadBoard opens the zoom and keeps the small copies in the room in step
 * with what is uncovered or taken there. Build gives the movable things their names, and the
 * static paintings ask for them by the same names, so both sides must change together.
 */
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_10;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtBreadBoard(ToDoList slate)
    {
        // The touched area ends at 430 + 87 = 517, the height of the worktop in
        // BreakfastRoom.Counter.
        var board = ZoomShot(9, breakfast.Area("bread board", 700, 430, 240, 87), BreadBoard.Ground);
        board.Area("teapot", 0, 260, 190, 290).AlsoTouchedAt(SKRectI.Create(600, 250, 200, 260)).Says("Pell_L10_China");
        var uncover = StepsIn(4, board);
        var (covered, inTin) = (breakfast.Part(BreakfastRoom.BreadOnTheCounter), breakfast.Part(BreakfastRoom.TinOnTheCounter));
        var (slices, glass) = (breakfast.Part(BreakfastRoom.SlicesOnTheCounter).Hidden(),
            breakfast.Part(BreakfastRoom.JarOnTheCounter).Hidden());
        var bread = board.Collectable(Bread, BreadBoard.Bread).Hidden().Hides(slices);
        bread.Taken.Calls(slate.AddObjectToList, 0).Says("Pell_L10_BreadTaken");
        var jar = board.Collectable(JamJar, BreadBoard.Jar).Hidden().Hides(glass);
        jar.Taken.Says("Pell_L10_JamTaken");
        var (cloth, tin) = (board.Part(BreadBoard.Cloth), board.Part(BreadBoard.Tin));
        // The clip brings in the bread as the cloth goes. Hides and Shows then swap the matching
        // pair on the room's counter, so both views tell the same story.
        uncover.Click(cloth).Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Show(bread).Vanish(cloth))
            .Hides(covered).Shows(slices);
        uncover.Click(tin).Sounds(HouseSounds.MetalClang).Plays(0.6f, clip => clip.Show(jar).Vanish(tin))
            .Hides(inTin).Shows(glass);
    }
}

/// <summary>A cloth over something round, and a painted tin.</summary>
internal sealed class BreadBoard() : SmallSet(PensionLight.Breakfast, centimetre: 13, above: 20, far: 140)
{
    /// <summary>
    /// Has to stay above the paintings: static initialisers run in textual order, and theirs call
    /// it.
    /// </summary>
    private static readonly BreadBoard View = new();
    public static Painting Ground { get; } = View.Background("bread-board");
    public static Painting Bread { get; } = View.Part("bread-board-bread");
    public static Painting Cloth { get; } = View.Part("bread-board-cloth");
    public static Painting Jar { get; } = View.Part("bread-board-jar");
    public static Painting Tin { get; } = View.Part("bread-board-tin");

    /// <summary>Plum jam hides in it.</summary>
    public static Sculpture JamTin => PensionThings.JamTin;

    /// <summary>
    /// Height of the table. y grows downwards, so things on it have their foot at Top and smaller
    /// values lie higher.
    /// </summary>
    private const float Top = 14;

    protected override void Behind(Painter p) => p.Shape(Whole, Material.Plaster.Of(new(150, 128, 80)));

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(new(new(212, 180, 108), Grain.Plaster), new(0, -20, -34), new(190, 110, 6), 1);
            for (var x = -4; x <= 4; x++)
                c.Block(PensionLight.Navy.Lit(0.2f), new(x * 18 + 6, -20, -30.6f), new(1.8f, 110, 1), 0.4f);
        });
        set.Boards(PensionLight.Wood.Lit(0.1f), 0, Top, 2, 190, 68, boards: 4);
        set.Shape(c =>
        {
            // Centred 1.4 above the table and 2.8 thick, so its surface is at Top - 2.8, where the
            // bread stands.
            c.Block(PensionLight.Wood.Lit(0.36f), new(-15, Top - 1.4f, 4), new(46, 2.8f, 30), 1.2f);
            c.Rod(PensionLight.Wood.Lit(0.36f), 2, 2, 0, new(-38, Top - 1.4f, 4), new(-47, Top - 1.4f, 4));
            // Remainders scatter the crumbs the same way on each run: i = 5 gives x = 5 - 34 =
            // -29, z = 13 - 7 = 6 and radius 0.62.
            for (var i = 0; i < 22; i++)
                c.Ball(Crust, new(i * 41 % 40 - 34, Top - 3, i * 17 % 24 - 7), 0.3f + i % 3 * 0.16f);
        });
        set.Put(Finds.Teapot, -40, Top, -18, turn: 24);
        set.Put(Finds.Vase, 7, Top, -20, scale: 0.9f);
        set.Apart("bread-board-bread", PensionThings.Bread.Sculpture!, -16, Top - 2.8f, 7, turn: 6, scale: 1.9f);
        set.Apart("bread-board-cloth", new(c =>
        {
            // Place, turn and the scale of 1.9 repeat those of the bread above, so the cloth falls
            // over the same loaf. Move one and the other must follow.
            using var place = c.At(-16, Top - 2.8f, 7, 6);
            c.Cover(new(bread =>
            {
                using (bread.At(0, 0, 0, scale: 1.9f))
                    bread.Put(PensionThings.Bread.Sculpture!);
            }), new(new(220, 212, 196), Grain.Cloth, 0.4f, 0.4f), new(new(196, 82, 74), Grain.Cloth, 0.4f, 0.4f), folds: 2.6f, thick: 0.6f);
        }), 0, 0, 0);
        set.Apart("bread-board-jar", PensionThings.JamJar.Sculpture!, 26, Top, 5, scale: 1.5f);
        // Shares the jar's spot and is scaled larger, so it can stand in front of what it hides.
        set.Apart("bread-board-tin", JamTin, 26, Top, 5, turn: -6, scale: 2);
    }
}
