using BrindleCove.Content.Kit;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void AtGramophone(Place things)
    {
        var gramophone = ZoomShot(29, things.Area("gramophone", 1180, 640, 170, 200), Gramophone.Ground);
        gramophone.Area("box", 250, 600, 760, 280).Says("Pell_L1_NoUse_29");
        gramophone.Area("record", 470, 490, 500, 106).Says("Pell_L1_Record");
        gramophone.Area("crank", 1010, 670, 110, 160).Says("Pell_L1_GramophoneCrank");
        gramophone.Collectable(Megaphone, Gramophone.Megaphone);
    }
}

/// <summary>An old gramophone that has lost its horn. A megaphone serves instead.</summary>
internal sealed class Gramophone() : CloseUp(HouseLight.Cellar)
{
    private static readonly Material Wood = Material.Mahogany.Lit(0.08f);

    private static readonly Gramophone View = new();
    public static Painting Ground { get; } = View.Background("gramophone");
    /// <summary>The megaphone that serves as its horn.</summary>
    public static Painting Megaphone { get; } = View.Part("gramophone-megaphone");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, HouseMaterials.CellarBrick, 210, 92, 12);
            p.Hollow(Whole, 90, strength: 0.6f);
            var body = new SKRect(250, 600, 1010, 820);
            p.Shadow(body, 30, 0.8f);
            p.FloorGround(new SKRect(250, 490, 1010, 606), 240, (q, r) => q.Shape(r, Wood.Lit(0.06f)), 1.16f);
            p.Plate(body, Wood, 4, 6);
            p.Panel(body.Shrink(34), Wood.Lit(0.04f), 14);
            p.Engrave("game-icons:musical-notes", 630, 710, 84, Material.Brass.Color);
            p.Form(new SKRect(220, 812, 1040, 880), Wood.Lit(-0.2f), 4);
            Disc(p);
            p.Strand("M1010 690L1080 690L1080 770", Material.Steel.Color, 16);
            p.Form(new SKRect(1058, 764, 1102, 824), Material.Oak with { Gloss = 0.4f }, 16, upright: true);
            Arm(p);
        });
        s.Apart("gramophone-megaphone", p => p.Put(Items.Megaphone with { Turn = -16 }, 540, 402, 280, Footing.Hanging));
    }

    private static void Disc(Painter p)
    {
        using (var plate = Paths.Oval(new SKRect(470, 494, 970, 590)))
            p.Form(plate, new Material(new(44, 42, 54), Grain.None, Gloss: 0.2f), 4, 6);
        for (var i = 1; i < 9; i++)
            using (var groove = Paths.Oval(new SKRect(470 + i * 19, 494 + i * 3.6f, 970 - i * 19, 590 - i * 3.6f)))
                p.Line(groove, SKColors.White.Fade(0.09f), 2);
        using (var label = Paths.Oval(new SKRect(650, 528, 790, 556)))
            p.Form(label, new Material(new(176, 54, 46), Grain.Paper), 2);
        p.Knob(720, 540, 6, Material.Steel);
    }

    /// <summary>The arm with the needle. It ends in the socket for the horn.</summary>
    private static void Arm(Painter p)
    {
        p.Strand("M400 540C410 470 460 430 520 450C580 470 610 500 620 530", Material.Brass.Color, 26);
        p.Knob(620, 534, 18);
        p.Form("M360 560L440 560L430 330L372 330Z", Material.Brass.Lit(-0.1f), 5, 10, upright: true);
        p.Form(new SKRect(344, 548, 456, 580), Material.Brass, 8);
    }
}
