using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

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
        var knife = chest.Collectable(CheeseKnife, PicnicChest.ChestKnife).Hidden();
        var shut = chest.Framed("lid");
        var lid = shut.Group("lid with its plates");
        lid.Part(PicnicChest.ChestLid);
        script.platesInOrder = lid.Part(PicnicChest.ChestPlates).Hidden();
        var strapped = shut.Area("plates", PicnicChest.Plates);
        open.Automatic().Sounds(HouseSounds.DrawerOpen)
            .Plays(1.7f, clip => clip.Show(knife)
                .Shift(lid, 0, 880, 1, ease: Ease.InQuad))
            .Hides(lid).Shows(opened);
        plates = Puzzle(2, strapped, PicnicChest.Ground, new PicnicPlates())
            .Tips("Pell_L8_Hint_Plates", "Pell_L8_Hint_Plates_2", GardenTips.Branch, GardenTips.Upright);
        plates.Says(plates.Manager.OnPuzzleOpened, "Pell_L8_How_Plates")
            .Solved.Calls(script.Bg4PuzzleCompleted);
        script.puzzleBg4TriggerBtn = strapped;
    }
}

/// <summary>Six plates are strapped into its lid. Together they are a picture.</summary>
internal sealed class PicnicChest() : CloseUp(GardenLight.Waterfall)
{
    public static readonly SKRectI Plates = SKRectI.Create(250, 130, 760, 520);

    private static readonly Material Wicker = Hemp.Of(new(206, 160, 98));

    private static readonly PicnicChest View = new();
    public static Painting Ground { get; } = View.Background("picnic-chest-close-up");
    public static Painting ChestKnife { get; } = View.Part("chest-knife");
    public static Painting ChestLid { get; } = View.Part("chest-lid");
    public static Painting ChestPlates { get; } = View.Part("chest-plates");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            Weave(p, Whole);
            var inside = Paths.Rect(110, 80, 1040, 700);
            p.Shape(inside, new(new(206, 72, 66), Grain.Cloth), 20);
            for (var i = 0; i < 13; i++)
            {
                p.Fill(Paths.Rect(110 + i * 82, 80, 34, 700), SKColors.White.Fade(0.3f));
                if (i < 9)
                    p.Fill(Paths.Rect(110, 80 + i * 82, 1040, 34), SKColors.White.Fade(0.3f));
            }
            p.Hollow(inside, 60, 20);
            p.Put(Finds.Mug, 330, 660, 190, Footing.Lying);
            p.Put(Finds.Loaf, 900, 660, 190, Footing.Lying);
        });
        s.Apart("chest-knife", p => p.Put(new Prop(WaterfallThings.CheeseKnife) { Turn = 62 }, 620, 660, 480, Footing.Lying));
        s.Apart("chest-lid", p =>
        {
            Weave(p, Whole);
            var field = SKRect.Create(Plates.Location, Plates.Size);
            p.Form(field.Shrink(-24), Material.Leather.Of(new(150, 92, 58)), 24);
            p.Copy(PicnicPlates.Mixed, field.Left, field.Top, field.Width / 1260);
            p.Form(Paths.Rect(560, 720, 140, 130), Material.Brass, 20);
        });
        s.Apart("chest-plates", p => p.Copy(PicnicPlates.Solved, Plates.Left, Plates.Top, Plates.Width / 1260f));
    }

    private static void Weave(Painter p, SKRect r)
    {
        p.Fill(r, Wicker.Color.Lit(-0.5f));
        for (var row = 0; row < 22; row++)
            for (var i = -1; i < 17; i++)
                p.Form(Paths.Rect(i * 80 + row % 2 * 40, row * 40, 74, 34), Wicker.Lit((row + i) % 3 * 0.06f - 0.04f), 13);
    }
}
