using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtCupboard()
    {
        var open = stacks.Part(StacksRoom.CupboardOpen).Hidden();
        var (hangs, stands) =
            (stacks.Part(StacksRoom.HookInTheOpenCupboard).Hidden(), stacks.Part(StacksRoom.TubeInTheOpenCupboard).Hidden());
        var cupboard = ZoomShot(11, stacks.Area("narrow cupboard", 1476, 256, 204, 576), CupboardView.Ground);
        var unlock = StepsIn(10, cupboard);
        var hook = cupboard.Collectable(Hook, CupboardView.HookInTheCupboard).Hidden().Hides(hangs);
        var tube = cupboard.Collectable(Tube, CupboardView.TubeInTheCupboard).Hidden().Hides(stands).Below(hook);
        var leaf = cupboard.Part(CupboardView.CupboardLeaf);
        unlock.Drop(CupboardKey, SKRectI.Create(860, 380, 200, 260)).Says(Line(8)).Sounds(HouseSounds.KeyInLock)
            .Plays(1.1f, clip => clip.Show(hook).Show(tube).Vanish(leaf, 0.5f)).Shows(open, hangs, stands);
    }
}

/// <summary>A narrow door. Behind it a hook and a corked tube.</summary>
internal sealed class CupboardView() : CloseUp(LibraryLight.Stacks)
{
    private static readonly CupboardView View = new();
    public static Painting Ground { get; } = View.Background("cupboard");
    public static Painting TubeInTheCupboard { get; } = View.Part("tube-in-the-cupboard");
    public static Painting HookInTheCupboard { get; } = View.Part("hook-in-the-cupboard");
    public static Painting CupboardLeaf { get; } = View.Part("cupboard-leaf");

    protected override void Arrange(Scenery s)
    {
        var wood = Material.Mahogany.Lit(0.06f);
        var leaf = new SKRect(270, 60, 990, 920);
        s.OnBack(p =>
        {
            LibraryGrounds.Stacks(p);
            p.Form(new SKRect(200, -30, 1060, 900), wood, 12, upright: true);
            p.Blend(leaf, new(34, 18, 30), new(96, 54, 46));
            p.Hollow(leaf, 60);
            p.Form(new SKRect(270, 700, 990, 740), wood.Lit(0.14f), 6);
            p.Ball(450, 140, 12, Material.Brass);
        });
        s.Apart("tube-in-the-cupboard", p => p.Put(LibraryThings.Tube with { Turn = 8 }, 760, 704, 480, Footing.Standing));
        s.Apart("hook-in-the-cupboard", p => p.Put(LibraryThings.Hook, 450, 470, 300, Footing.Hanging));
        s.Apart("cupboard-leaf", p =>
        {
            using (p.At(leaf.Left, leaf.Top, 0, 3))
                p.CupboardDoor(new SKRect(0, 0, 240, 287), wood.Lit(0.14f), hingesLeft: true, hasKeyhole: true);
        });
    }
}
