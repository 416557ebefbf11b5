/*
 * Runs the locked cupboard in the stacks, which is seen twice: from the room and in the close-up.
 * Both sights have to agree, so the key changes the two together, and taking the hook or the tube
 * also hides its picture in the room. The set keeps hook, tube and door leaf as separate parts for
 * this, and Ground is the cupboard with the rest of its contents.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtCupboard()
    {
        var open = stacks.Part(StacksRoom.CupboardOpen).Hidden();
        // All start hidden, as the room's Ground stands for the shut cupboard until the key is
        // used.
        var (hangs, stands) =
            (stacks.Part(StacksRoom.HookInTheOpenCupboard).Hidden(), stacks.Part(StacksRoom.TubeInTheOpenCupboard).Hidden());
        var cupboard = ZoomShot(11, stacks.Area("narrow cupboard", 1476, 256, 204, 576), CupboardView.Ground);
        cupboard.Rest("what else is in it").Says("Pell_L12_QuietHobbies");
        var unlock = StepsIn(10, cupboard);
        var hook = cupboard.Collectable(Hook, CupboardView.HookInTheCupboard).Hidden().Hides(hangs);
        var tube = cupboard.Collectable(Tube, CupboardView.TubeInTheCupboard).Hidden().Hides(stands);
        var leaf = cupboard.Part(CupboardView.CupboardLeaf);
        // Hook and tube appear while the leaf fades for 0.5 of the clip, and the room's three
        // parts are shown as well, so that the cupboard is open on stepping back.
        unlock.Drop(CupboardKey, SKRectI.Create(860, 380, 200, 260)).Says(Line(8)).Sounds(HouseSounds.KeyInLock)
            .Plays(1.1f, clip => clip.Show(hook).Show(tube).Vanish(leaf, 0.5f)).Shows(open, hangs, stands);
    }
}

/// <summary>A narrow door. Behind it a hook and a corked tube.</summary>
internal sealed class CupboardView() : SmallSet(LibraryLight.Stacks, centimetre: 12.4f, above: 7, far: 150)
{
    private static readonly Material Wood = Material.Mahogany.Lit(0.1f);

    private static readonly CupboardView View = new();
    public static Painting Ground { get; } = View.Background("cupboard");
    public static Painting TubeInTheCupboard { get; } = View.Part("tube-in-the-cupboard");
    public static Painting HookInTheCupboard { get; } = View.Part("hook-in-the-cupboard");
    public static Painting CupboardLeaf { get; } = View.Part("cupboard-leaf");

    protected override void Behind(Painter p) => p.Blurred(StacksRoom.Ground, -3100, -1000, 2.4f);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Case(Wood, new(0, -2, -14), new(76, 92, 34), wall: 5);
            // Centred at 25 and 3 thick, this shelf has its top at 23.5, the height at which the
            // things on it are put. Move the shelf and they must move with it.
            c.Block(Wood.Lit(0.14f), new(0, 25, -14), new(67, 3, 32), 0.8f);
            c.Rod(Material.Brass, 0.7f, 0.7f, 0, new(-16, -24.4f, -30), new(-16, -24.4f, -12));
        });
        set.Put(Finds.Books, 22, 23.5f, -19, turn: 20, scale: 1.1f);
        set.Put(Finds.Yarn, -24, 23.5f, -12, scale: 0.8f);
        set.Put(Finds.Inkwell, -9, 23.5f, -20, scale: 0.8f);
        set.Put(Finds.Books, -12, 43, -18, turn: -8, scale: 1.1f);
        set.Apart("tube-in-the-cupboard", LibraryFinds.Tube, 9, 23.5f, -9, turn: -10, roll: 7, scale: 1.05f);
        set.Apart("hook-in-the-cupboard", LibraryFinds.Hook, -13, -8, -13);
        // The leaf is modelled from its foot, so it goes to 44, the lower edge of the case, and to
        // depth 4, just before the case's front at 3.
        set.Apart("cupboard-leaf", Leaf, 0, 44, 4);
    }

    private static Sculpture Leaf { get; } = new(c =>
    {
        c.Door(Wood, new(-34, 0, 0), -1, 68, 92, 0, panels: 2);
        c.Block(Material.Brass, new(24, -42, 3), new(7, 13, 1.6f), 0.8f);
        c.Ball(Makings.Dark, new(24, -44, 3.8f), 1.3f);
        c.Block(Makings.Dark, new(24, -41, 4), new(1.2f, 5, 1), 0.3f);
    });
}
