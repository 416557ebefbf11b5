using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtToolbox()
    {
        var box = ZoomShot(14, garage.Area("toolbox", 394, 478, 134, 86), Toolbox.Ground);
        var steps = StepsIn(8, box);
        var screwdriver = box.Collectable(Screwdriver, Toolbox.Screwdriver, uses: 2).Hidden();
        var lid = box.Part(Toolbox.Lid);
        var view = ZoomShot(15, box.Area("toolbox lock", 420, 356, 420, 290), ToolboxLock.Ground);
        steps.Automatic().Sounds(HouseSounds.DrawerOpen).Plays(0.8f, clip => clip.Show(screwdriver).Vanish(lid))
            .Hides(view);

        var keypad = new ToolboxKeypad();
        toolboxCode = Riddle(1, view, keypad).Tips(-1, 0).Lacks("Pell_L2_NoCode_Toolbox");
        toolboxCode.Solved.Calls(script.ToolBoxSolvingCompleted);
        script.ToolBoxSolvingobjectsToDeactivate = [view.Trigger];
        script.toolBoxSolving = keypad.Board;
    }
}

/// <summary>The pink toolbox on the bench, open: everything has its place.</summary>
internal sealed class Toolbox() : CloseUp(SurgeryLight.Garage)
{
    private static readonly SKRect Tray = new(180, 330, 1080, 690);

    private static readonly Toolbox View = new();
    public static Painting Ground { get; } = View.Background("toolbox");
    public static Painting Screwdriver { get; } = View.Part("toolbox-screwdriver");
    public static Painting Lid { get; } = View.Part("toolbox-lid");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            Bench(p);
            p.Form("M200 330L240 60C244 40 260 30 290 30L970 30C1000 30 1016 40 1020 60L1060 330Z",
                SurgeryMaterials.PinkEnamel.Lit(-0.16f), 8, 18);
            p.Hollow(new SKRect(250, 60, 1010, 310), 40, 20, 0.7f);
            OnNails(p);
            p.Plate(Tray.Shrink(-22), SurgeryMaterials.PinkEnamel, 20, 8);
            p.Shape(Tray, new Material(new(92, 158, 142), Grain.Cloth), 10);
            p.Hollow(Tray, 50, 10);
            p.Put(Finds.Paintbrush, 300, 650, 220, Footing.Lying);
            p.Put(Finds.NutAndBolt, 970, 650, 120, Footing.Lying);
            p.Put(Finds.Clamp, 960, 500, 150, Footing.Lying);
            using (var bed = Paths.Box(new SKRect(420, 462, 830, 546), 36))
            {
                p.Fill(bed, new SKColor(40, 84, 84).Fade(0.7f));
                p.Sink(bed, 5);
            }
            p.Form(new SKRect(150, 700, 1110, 850), SurgeryMaterials.PinkEnamel, 16);
        });
        s.Apart("toolbox-screwdriver", p => p.Put(Items.Screwdriver with { Turn = 90 }, 625, 690, 376, Footing.Hanging));
        s.Apart("toolbox-lid", p =>
        {
            Bench(p);
            p.Form(new SKRect(130, 200, 1130, 850), SurgeryMaterials.PinkEnamel, 40);
            p.Form(new SKRect(130, 200, 1130, 400), SurgeryMaterials.PinkEnamel.Lit(0.12f), 40);
            using (var handle = Paths.Parse("M440 210C440 70 820 70 820 210"))
            {
                p.Line(handle, Tone.Shade.Fade(0.8f), 46);
                p.Line(handle, SurgeryMaterials.Chrome.Color, 34);
            }
            p.Line(134, 404, 1126, 404, Tone.Shade.Fade(0.7f), 9);
            foreach (var x in new[] { 220f, 1040 })
                p.Plate(Paths.Rect(x - 40, 350, 80, 120), SurgeryMaterials.Chrome, 10, 6);
            p.Copy(ToolboxKeypad.Front, 420, 356, 0.334f);
        });
    }

    /// <summary>Each tool hangs on its nail, before its own outline. The thread is out; somebody has borrowed it.</summary>
    private static void OnNails(Painter p)
    {
        foreach (var (tool, x, height) in new[] { (Finds.Hammer, 390f, 190f),
            (Finds.Spanner, 520, 180), (Finds.Ruler, 880, 170) })
            p.Put(tool, x, 288, height, Footing.Hanging);
        using (var reel = Paths.Mirrored("M0 -52L40 -52L40 -36L26 -36L26 36L40 36L40 52L0 52Z", 700, 196))
            p.Line(reel, SurgeryMaterials.Cream.Color.Fade(0.9f), 5);
        p.Knob(700, 130, 8, Material.Steel);
    }

    private static void Bench(Painter p)
    {
        p.Blocks(new SKRect(0, 0, Width, 640), SurgeryMaterials.Mint, 170, 170, 7, 0, 0.06f, 8);
        p.FloorGround(new SKRect(0, 600, Width, Height), 300, (q, r) => q.Shape(r, SurgeryMaterials.CreamEnamel), 1.2f);
    }
}

/// <summary>The pink tin around a code lock.</summary>
internal sealed class ToolboxLock() : CloseUp(SurgeryLight.Garage)
{
    public static Painting Ground { get; } = new ToolboxLock().Background("toolbox-lock");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Shape(Whole, SurgeryMaterials.PinkEnamel);
        p.Hollow(Whole, 90, strength: 0.5f);
    });
}

/// <summary>The lock of the toolbox: what Oriska wrote on her notepad.</summary>
public sealed class ToolboxKeypad() : Keypad("2741", "ToolBoxSolvingCompleted", hint: 66)
{
    internal static readonly Painting Front =
        PlateOf("toolbox-code-plate", SurgeryLight.Garage, Material.Brass.Lit(-0.04f), wheels: 4, (p, i, x, y) =>
    {
        if (i == 1)
            p.Engrave("game-icons:notebook", x + 83, y, 92, Material.Brass.Color.Lit(-0.7f));
    });

    protected override Painting Plate => Front;
}
