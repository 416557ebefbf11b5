using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_10;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtBreadBoard(ToDoList slate)
    {
        var board = ZoomShot(9, breakfast.Area("bread board", 700, 430, 240, 96), BreadBoard.Ground);
        var uncover = StepsIn(4, board);
        var (covered, inTin) = (breakfast.Part(BreakfastRoom.BreadOnTheCounter), breakfast.Part(BreakfastRoom.TinOnTheCounter));
        var (slices, glass) = (breakfast.Part(BreakfastRoom.SlicesOnTheCounter).Hidden(),
            breakfast.Part(BreakfastRoom.JarOnTheCounter).Hidden());
        var bread = board.Collectable(Bread, BreadBoard.Bread).Hidden().Hides(slices);
        bread.Taken.Calls(slate.AddObjectToList, 0);
        var jar = board.Collectable(JamJar, BreadBoard.Jar).Hidden().Hides(glass);
        var (cloth, tin) = (board.Part(BreadBoard.Cloth), board.Part(BreadBoard.Tin));
        uncover.Click(cloth).Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Show(bread).Vanish(cloth))
            .Hides(covered).Shows(slices);
        uncover.Click(tin).Sounds(HouseSounds.MetalClang).Plays(0.6f, clip => clip.Show(jar).Vanish(tin))
            .Hides(inTin).Shows(glass);
    }
}

/// <summary>A cloth over something round, and a painted tin.</summary>
internal sealed class BreadBoard() : CloseUp(PensionLight.Breakfast)
{
    private static readonly BreadBoard View = new();
    public static Painting Ground { get; } = View.Background("bread-board");
    public static Painting Bread { get; } = View.Part("bread-board-bread");
    public static Painting Cloth { get; } = View.Part("bread-board-cloth");
    public static Painting Jar { get; } = View.Part("bread-board-jar");
    public static Painting Tin { get; } = View.Part("bread-board-tin");

    /// <summary>Plum jam hides in it.</summary>
    public static Sculpture JamTin => PensionThings.JamTin;

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(new SKRect(0, 0, Width, 620), Material.Plaster.Of(new(240, 204, 118)), depth: 0.4f);
            for (var x = 40; x < Width; x += 170)
                p.Fill(new SKRect(x, 0, x + 18, 620), PensionLight.Navy.Color.Fade(0.5f));
            p.Form(new SKRect(-20, 600, 1280, 900), PensionLight.Wood.Lit(0.2f), 12);
            p.Form("M130 640L760 640L800 760L90 760Z", PensionLight.Wood.Lit(0.44f), 10, 10);
            for (var i = 0; i < 9; i++)
                p.Fill(Paths.Circle(180 + i * 63, 736 - i % 3 * 14, 5), new(196, 130, 66));
        });
        s.Apart("bread-board-bread", p => p.Put(PensionThings.Bread, 440, 710, 320));
        s.Apart("bread-board-cloth", p =>
        {
            p.Cover(new SKRect(140, 330, 740, 742), PensionLight.Linen.Lit(0.3f), 26,
                q => q.Put(PensionThings.Bread, 440, 710, 330));
        });
        s.Apart("bread-board-jar", p => p.Put(PensionThings.JamJar, 990, 712, 300));
        s.Apart("bread-board-tin", p => p.Put(JamTin, 990, 724, 400));
    }
}
