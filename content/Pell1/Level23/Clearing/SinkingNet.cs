/*
 * Lets Ilo down once the net puzzle has opened the way, and changes the clearing from before to
 * after. NetSinks plays one automatic clip in a close view, then hides the hanging things and the
 * strange kitchen and shows Ilo's own. NetNear models the moving parts apart from their ground, so
 * that the clip can shift them.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    /// <summary>It comes down like a curtain, with the actor in it.</summary>
    private void NetSinks(ZoomShot box, Place strange, Place kitchen)
    {
        var near = ZoomShot(10, clearing.Area("sinking net", ClearingRoom.IloInNet.Area).Hidden(), NetNear.Ground);
        var air = near.Framed("in the air");
        var (rope, ilo, mesh, fallen) = (air.Part(NetNear.Rope), air.Part(NetNear.Ilo), air.Part(NetNear.Net), air.Part(NetNear.Fallen).Hidden());
        // Rope, man and net begin this far above their places and come down by the same curve, so
        // they look like one load.
        const float up = 330;
        // They sink from 0.2 to 1.9, the rope fades, and the net flattens while the fallen one
        // appears from 2.6, before the old one starts to go at 2.7. The local ilo is the one in
        // the close view; this.ilo is the one in the clearing. What is hidden is read here, so
        // Clearing must have filled its fields first. The calls on Started come with the beginning
        // of the step, not with its end.
        StepsIn(8, near).Automatic().Plays(3.2f, clip => clip.Shift(rope, 0, up, 0, 0).Shift(ilo, 0, up, 0, 0).Shift(mesh, 0, up, 0, 0).At(0.1f, Sound(HouseSounds.GearTurns).Play)
            .Shift(rope, 0, 0, 0.2f, 1.9f, Ease.InOutSine).Shift(ilo, 0, 0, 0.2f, 1.9f, Ease.InOutSine).Shift(mesh, 0, 0, 0.2f, 1.9f, Ease.InOutSine).At(1.9f, Sound(HouseSounds.Cloth).Play)
            .Vanish(rope, 2, 2.3f).Scale(mesh, new System.Numerics.Vector2(1.2f, 0.16f), 2.1f, 2.9f, Ease.InQuad).Vanish(mesh, 2.7f, 3).Appear(fallen, 2.6f, 3))
            .Hides(this.ilo, box, hangingRope).Hides(strange, strangeNettles, strangeMushrooms).Shows(kitchen).Shows(nettles, mushrooms).ThenCloses(1).Started.Calls(script.BG2TripleHasout).Calls(story.AfterRealesedHim);
        // With the pivot at the foot, scaling the height to 0.16 lets the net drop to the ground
        // instead of shrinking to its middle.
        mesh.Object.Box!.MovePivot(new(0.5f, 0));       // it falls together where it lies
    }
}

/// <summary>Somebody comes down to where one says good evening.</summary>
internal sealed class NetNear() : ClearingView(1365, 620, centimetre: 4.5f, above: 6, far: 380, nearer: 1.7f)
{
    private const float Soil = 66;

    private static readonly NetNear View = new();
    public static Painting Ground { get; } = View.Background("net-near");
    public static Painting Rope { get; } = View.Part("rope-pays-out");
    public static Painting Ilo { get; } = View.Part("ilo-comes-down");
    public static Painting Net { get; } = View.Part("net-comes-down");
    public static Painting Fallen { get; } = View.Part("net-lies-around-him");

    protected override void Build(Set set)
    {
        Meadow(set, Soil, 420, 220, 90, 9);
        set.Put(ClearingClay.Trunk(420, 15, -16, 4), -116, Soil, -70);
        set.Put(ClearingClay.Trunk(420, 13, 12, 7), 124, Soil, -84);
        set.Put(ClearingClay.FernBush(44, 3), -96, Soil, -10);
        set.Put(ClearingClay.FernBush(40, 5), 104, Soil, -20);
        set.Put(ClearingClay.Hen, 92, Soil, 46, 10, scale: 1.1f);
        set.Apart("rope-pays-out", new(c => c.Rod(ClearingClay.Twine, 1.6f, 1.6f, 0, new(0, -ClearingClay.NetHigh - 4, 0), new(0, -ClearingClay.NetHigh - 260, 0))), 0, Soil, 0);
        // Man and net share place and turn, or he would hang beside his meshes.
        set.Apart("ilo-comes-down", ClearingClay.IloInNet, 0, Soil, 0, 6);
        set.Apart("net-comes-down", ClearingClay.Net, 0, Soil, 0, 6);
        set.Apart("net-lies-around-him", ClearingClay.FallenNet, 0, Soil, 34, 10, scale: 1.35f);
    }
}
