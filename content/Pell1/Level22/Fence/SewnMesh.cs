using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    /// <summary>Wire, a spring, and an edge that snaps shut. Behind it somebody thinks of soup.</summary>
    private void AtSewnMesh()
    {
        var (sewn, propped) = (fence.Part(FenceRoom.Sewn), fence.Part(FenceRoom.Hole).Hidden());
        var hole = LeadsOn(fence.Area("hole", FenceRoom.HoleAt).Hidden(), 0, to: gate);
        hole.Clicked.Calls(script.EnterDocks);
        var mesh = ZoomShot(5, fence.Area("loose mesh", FenceRoom.HoleAt), SewnMesh.Ground);
        var open = StepsIn(5, mesh, inOrder: true);
        var (spring, fallen) = (mesh.Part(SewnMesh.Spring), mesh.Part(SewnMesh.Fallen).Hidden());        // behind the mesh
        var (shut, up, wire, oar) = (mesh.Part(SewnMesh.Shut), mesh.Part(SewnMesh.Up).Hidden(), mesh.Part(SewnMesh.Wire), mesh.Part(SewnMesh.Oar).Hidden());
        open.Drop(Pliers, SewnMesh.Wire).Says(Line(0)).Sounds(HouseSounds.MetalClang).Plays(0.9f, clip => clip.Shift(wire, 0, -16, 0.2f, 0.9f).Vanish(wire, 0.3f, 0.9f)).Hides(sewn);
        open.Drop(Spoke, SewnMesh.Spring).Says(Line(1)).SaysFirst("Pell_L22_SeamsFirst").Refuses(Line(59), Wheel).Sounds(HouseSounds.LockNotch)
            .Plays(1.1f, clip => clip.Shift(spring, 0, 24, 0.2f, 0.4f).Shift(spring, 50, -150, 0.4f, 0.8f, Ease.InQuad).Hide(spring, 0.8f).Show(fallen, 0.8f).At(0.8f, Sound(HouseSounds.GlassClink).Play)).Started.Says("Pell_L22_SpringFalls");
        open.Drop(Oar, SewnMesh.Shut).Says(Line(2)).Sounds(HouseSounds.MetalClang).Plays(1.4f, clip => clip.Appear(up, 0, 0.4f).Vanish(shut, 0.1f, 0.4f).Appear(oar, 0.3f, 0.6f).At(0.4f, Sound(HouseSounds.Footstep1).Play))
            .Hides(mesh).Shows(hole, propped).ThenCloses();
    }
}

/// <summary>A cut in the fence. Somebody was proud of his cross-stitch.</summary>
internal sealed class SewnMesh() : FenceView(1120, 560, centimetre: 8.4f, above: 6, far: 320)
{
    private const float Floor = 44;

    private static readonly SewnMesh View = new();
    public static Painting Ground { get; } = View.Background("cut-in-the-fence");
    public static Painting Shut { get; } = View.Part("mesh-hangs-down");
    public static Painting Up { get; } = View.Part("mesh-is-up");
    public static Painting Wire { get; } = View.Part("cross-stitch-of-wire");
    public static Painting Spring { get; } = View.Part("spring-behind-the-mesh");
    public static Painting Fallen { get; } = View.Part("spring-on-the-ground");
    public static Painting Oar { get; } = View.Part("oar-as-a-prop");

    protected override void Build(Set set)
    {
        set.Reach = 16;
        Slabs(set, Floor, 320, 260, -20);
        set.Shape(c =>
        {
            Pane(c, new(-100, -90, -32, Floor));
            Pane(c, new(32, -90, 100, Floor));
            Pane(c, new(-32, -90, 32, -44));
            c.Rod(FenceClay.Rust, 4.4f, 4.4f, 0, new(-68, Floor, -4), new(-68, -90, -4));
            c.Rod(FenceClay.Wire, 1.5f, 1.5f, 0, new(-34, Floor, 0), new(-34, -46, 0));
            c.Rod(FenceClay.Wire, 1.5f, 1.5f, 0, new(34, Floor, 0), new(34, -46, 0));
        });
        set.Put(FenceClay.SoupBowl, 60, Floor, 26, scale: 1.1f);
        set.Put(Finds.Thread, -56, Floor, 30, 20, scale: 1.6f);
        set.Put(Finds.Snail, 20, Floor, 40, -40);
        set.Apart("mesh-is-up", new(c =>
        {
            using (c.At(0, -44, 0, nod: 62))
                Pane(c, new(-31, 0, 31, 84));
        }), 0, 0, 0);
        set.Apart("oar-as-a-prop", FenceFinds.Oar, 16, Floor, 14, 0, 0, -6, 0.62f);
        set.Apart("mesh-hangs-down", new(c => Pane(c, new(-31, -44, 31, Floor - 1))), 0, 0, 1);
        set.Apart("spring-behind-the-mesh", Coil, 0, 20, -7);
        set.Apart("spring-on-the-ground", Coil, 4, Floor - 4, -16, 24);
        set.Apart("cross-stitch-of-wire", new(c =>
        {
            foreach (var edge in AnimalParts.Sides)
                for (var i = 0; i < 6; i++)
                    foreach (var side in AnimalParts.Sides)
                        c.Rod(FenceClay.Orange, 1.3f, 1.3f, 0, new(edge * 32.6f + side * 6, -32 + i * 13, 3), new(edge * 32.6f - side * 6, -24 + i * 13, 3.6f));
        }), 0, 0, 0);
    }

    private static Sculpture Coil { get; } = new(c => c.Bend(Steel.Of(new(150, 214, 220)), 1.2f, 1.2f, 0, [.. Enumerable.Range(0, 45).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(i * 0.9f);
        return new System.Numerics.Vector3(-10 + i * 0.62f, sin * 5, cos * 4);
    })]));

    private static void Pane(Clay c, SKRect pane)
    {
        FenceClay.Diamonds(pane, 17, 19, (from, to) => c.Rod(FenceClay.Wire, 0.9f, 0.9f, 0, new(from, 0), new(to, 0.6f)));
        c.Rod(FenceClay.Wire.Lit(0.1f), 1.3f, 1.3f, 0, new(pane.Left, pane.Bottom, 0), new(pane.Right, pane.Bottom, 0));
    }
}
