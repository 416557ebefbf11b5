using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void AtWorkbench(Thing barred)
    {
        attic.ByLight.Area("toolbox", 680, 716, 110, 80).Says("Pell_L1_Toolbox");
        var bench = ZoomShot(16, attic.ByLight.Area("workbench", 640, 600, 330, 220).Hidden(), Workbench.Ground);
        var plank = attic.ByLight.Part(AtticRoom.Plank).Says("Pell_L1_Inter_34");
        AtHatBoxes(bench);
        foreach (var near in new[] { plank, bench.Trigger })
            near.Refuses("Pell_L1_RustyClamp", OilCan);

        var plankEnd = bench.Part(Workbench.Plank);
        bench.Collectable(Clamp, Workbench.Clamp).Hides(plank, plankEnd, barred).Taken.Calls(Sound(HouseSounds.DrawerShut).Play);
    }
}

/// <summary>The workbench. A clamp holds the end of the plank that bars the cupboard beside it.</summary>
internal sealed class Workbench() : CloseUp(HouseLight.Attic)
{
    private const float Top = 560;

    private static readonly Material Wood = HouseMaterials.AtticWood;

    private static readonly Workbench View = new();
    public static Painting Ground { get; } = View.Background("workbench");
    /// <summary>The end of the plank.</summary>
    public static Painting Plank { get; } = View.Part("workbench-plank");
    /// <summary>The clamp that holds it.</summary>
    public static Painting Clamp { get; } = View.Part("workbench-clamp");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(new SKRect(0, 0, 1260, Top), Wood.Lit(-0.3f), 170, upright: true, length: 2000);
            p.Hollow(new SKRect(0, -100, 1260, Top + 60), 110);
            p.PegBoard(new SKRect(60, 40, 520, 360), Wood.Lit(-0.08f));
            foreach (var (x, prop, height, turn) in new (float, Prop, float, float)[]
            {
                (130, Tools.Screwdriver(new Material(new(70, 100, 92), Grain.Wood, 0.6f, 0.5f)), 210, 180),
                (230, Tools.Spanner(), 220, 0), (400, Tools.Hacksaw(Material.Walnut), 118, 0),
            })
                p.Put(prop with { Turn = turn }, x, 200 + height / 2, height, Footing.Hanging);
            CupboardSide(p);
            p.FloorGround(new SKRect(0, Top - 26, 1260, 690), 260,
                (q, r) => q.Planks(r, Wood.Lit(0.1f), 130, length: 1500), 1.2f);
            p.Put(Crockery.Jar(new(196, 190, 176), 0.4f), 130, 600, 180);
            p.Put(Crockery.Jar(new(150, 94, 60), 0.62f), 262, 620, 150);
            Shavings(p);
            p.Plate(new SKRect(-20, 686, 1280, 770), Wood.Lit(0.04f), 0, 6);
            p.Planks(new SKRect(0, 770, 1260, 880), Wood.Lit(-0.45f), 110, length: 1500);
        });
        s.Apart("workbench-plank", p =>
        {
            using var place = p.At(900, 578, -3);
            var plank = new SKRect(-400, -50, 420, -6);
            p.Shadow(new SKRect(-400, -50, 420, 14), 20);
            p.Form(plank, Material.Oak.Lit(0.14f), 0);
            p.Form(new SKRect(-400, -6, 420, 14), Material.Oak.Lit(-0.16f), 0);
            foreach (var x in new[] { -270f, 250 })
                p.Rivet(x, -28, 8, Material.Iron);
        });
        s.Apart("workbench-clamp", p => p.Put(Items.Clamp, 590, 744, 246, Footing.Hanging));
    }

    private static void CupboardSide(Painter p)
    {
        var side = new SKRect(900, -20, 1290, 900);
        p.Shadow(side, 30, 0.8f);
        p.Shape(side, Wood.Lit(0.06f), upright: true);
        p.Panel(new SKRect(950, 30, 1300, 500), Wood.Lit(0.06f), 18, upright: true);
        p.Raise(side, 8);
        p.Cobweb(900, 0, 220, 96, 176);
    }

    private static void Shavings(Painter p)
    {
        var dice = p.Dice(new SKRect(0, Top, 1260, 690));
        for (var i = 0; i < 16; i++)
            using (var curl = Paths.Parse("M0 0C10 -14 26 -10 22 2C18 10 8 6 12 -1", dice.Between(330, 900),
                dice.Between(590, 670), dice.Between(0.9f, 1.8f)))
            {
                p.SoftLine(curl, Tone.Shade.Fade(0.4f), 8, 3);
                p.Line(curl, new SKColor(226, 190, 134).Lit(dice.Between(-0.2f, 0.2f)), 5);
            }
    }
}
