using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtBenchDrawer()
    {
        var drawer = ZoomShot(18, garage.Area("drawer", 402, 606, 182, 74), BenchDrawer.Ground);
        var steps = StepsIn(10, drawer);
        var rest = drawer.Area("what stays in the drawer", 120, 150, 1020, 520).Says(Line(68)).Hidden();
        var (first, second) = (drawer.Collectable(Battery, BenchDrawer.Battery1).Hidden(),
            drawer.Collectable(Battery, BenchDrawer.Battery2).Hidden());
        var front = drawer.Part(BenchDrawer.Front);
        var view = ZoomShot(19, drawer.Area("drawer lock", 420, 180, 420, 290), DrawerLock.Ground);
        steps.Automatic().Sounds(HouseSounds.DrawerOpen)
            .Plays(0.8f, clip => clip.Show(first).Show(second).Vanish(front))
            .Hides(view).Shows(rest);

        var keypad = new DrawerKeypad();
        drawerCode = Riddle(2, view, keypad).Tips(-1, 1).Lacks("Pell_L2_NoCode_Drawer");
        drawerCode.Solved.Calls(script.DrawyerSolvingCompleted);
        script.DrawerSolvingobjectsToDeactivate = [view.Trigger];
        script.DrawyerSolving = keypad.Board;
    }
}

/// <summary>The drawer of the bench, open, and its front while it is shut.</summary>
internal sealed class BenchDrawer() : CloseUp(SurgeryLight.Garage)
{
    private static readonly BenchDrawer View = new();
    public static Painting Ground { get; } = View.Background("bench-drawer");
    public static Painting Battery1 { get; } = View.Part("bench-drawer-battery-1");
    public static Painting Battery2 { get; } = View.Part("bench-drawer-battery-2");
    public static Painting Front { get; } = View.Part("bench-drawer-front");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.DrawerGround(Whole, SurgeryMaterials.MintEnamel with { Gloss = 0 }, new(222, 150, 156));
            p.Put(Finds.Plaster, 330, 600, 130, Footing.Lying);
            p.Put(Finds.Stethoscope, 960, 420, 170, Footing.Lying);
            p.Put(Finds.Scissors, 880, 630, 150, Footing.Lying);
        });
        s.Apart("bench-drawer-battery-1", p => p.Put(Items.Battery with { Turn = 78 }, 480, 480, 220, Footing.Hanging));
        s.Apart("bench-drawer-battery-2", p => p.Put(Items.Battery with { Turn = 62 }, 640, 640, 220, Footing.Hanging));
        s.Apart("bench-drawer-front", p =>
        {
            p.Fill(Whole, SurgeryMaterials.MintEnamel.Color.Lit(-0.3f));
            p.Panel(new SKRect(60, 70, 1200, 790), SurgeryMaterials.Cream, 22);
            p.Copy(DrawerKeypad.Front, 420, 180, 0.334f);
            p.Handle(630, 600, 420, Material.Brass);
        });
    }
}

/// <summary>The cream front of the drawer around a code lock.</summary>
internal sealed class DrawerLock() : CloseUp(SurgeryLight.Garage)
{
    public static Painting Ground { get; } = new DrawerLock().Background("drawer-lock");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Panel(Whole.Shrink(-30), SurgeryMaterials.Cream, 30);
        p.Hollow(Whole, 90, strength: 0.5f);
    });
}

/// <summary>The lock of the drawer: fingers on an X-ray.</summary>
public sealed class DrawerKeypad() : Keypad("3514", "DrawyerSolvingCompleted", hint: 79)
{
    internal static readonly Painting Front = PlateOf("drawer-code-plate", SurgeryLight.Garage,
        SurgeryMaterials.MintEnamel.Lit(-0.16f), "hand", "hand", "hand", "hand");

    protected override Painting Plate => Front;
}
