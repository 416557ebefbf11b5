/*
 * Shows the hat boxes on the workbench close up, with a tin box to take from the open one. Taking
 * it clears the boxes away, and the bench behind them comes into use. HatBoxes builds the scene
 * once and gets two backgrounds from it, with and without the boxes, and the scene method fades
 * from one to the other.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    /// <summary>They stand on the workbench.</summary>
    private void AtHatBoxes(ZoomShot bench)
    {
        var boxes = attic.ByLight.Part(AtticRoom.BoxesOnTheBench);
        var view = ZoomShot(15, attic.ByLight.Area("hat boxes", 700, 470, 180, 130), HatBoxes.Ground);
        view.Area("green hat box", 28, 135, 460, 437).Says("Pell_L1_HatBoxes");
        view.Area("pink hat box", 695, 95, 440, 416).Says("Pell_L1_HatBoxes");
        view.Area("thread", 103, 654, 207, 138).Says("Pell_L1_Thread");
        var cleared = view.Part(HatBoxes.Cleared).Hidden();
        // The screwdriver is turned down while the tin box is still here. The cleared bench is
        // shown by the chain but must not pop up at once, so the clip first sets it to 0, plays
        // the cloth at 0.8 and fades it in from 0.8 to 1.5.
        view.Refuses("Pell_L1_TinBoxFirst", Screwdriver).Hides(boxes, view).Shows(bench).Collectable(TinBox, HatBoxes.TinBox).Shows(cleared)
            .Plays(1.6f, clip => clip.Fade(cleared, 0, until: 0).At(0.8f, Sound(HouseSounds.Cloth).Play).Fade(cleared, 1, 0.8f, 1.5f))
            .Taken.Says("Pell_L1_BoxesAway");
    }
}

/// <summary>Three hat boxes on the workbench. The nearest is open: there is a tin box in its tissue paper.</summary>
internal sealed class HatBoxes() : SmallSet(HouseLight.Attic, centimetre: 13, above: 34, far: 150)
{
    /// <summary>
    /// Names the three boxes as one group, so that the cleared background can leave them out
    /// together. What is set outside the group, such as the thread, stays in both.
    /// </summary>
    private const string Boxes = "hat-boxes-all";

    private static readonly HatBoxes View = new();
    public static Painting Ground { get; } = View.Background("hat-boxes");
    /// <summary>The bench, once they are under the roof.</summary>
    public static Painting Cleared { get; } = View.Background("hat-boxes-cleared", without: Boxes);
    /// <summary>The tin box in the open one.</summary>
    public static Painting TinBox { get; } = View.Part("hat-boxes-tin-box");

    protected override void Behind(Painter p) => p.Blurred(AtticRoom.Ground, -1500, -1000, 2.4f);

    protected override void Build(Set set)
    {
        set.Boards(HouseMaterials.AtticWood.Lit(0.1f), 0, 16, 0, 130, 70);
        set.Named(Boxes, new(c =>
        {
            using (c.At(-31, 0, -20, 20))
                c.Put(HouseFinds.HatBox(new(126, 158, 148), new(232, 220, 188)));
            using (c.At(25, 0, -29, -14))
                c.Put(HouseFinds.HatBox(new(190, 120, 130), new(244, 222, 200)));
            using (c.At(-4, 0, 13))
                c.Put(HouseFinds.OpenHatBox);
        }), 0, 16, 0);
        set.Put(Finds.HairBow, 40, 16, 10, nod: -70, roll: 20, scale: 0.6f);
        set.Put(Finds.Thread, -34, 16, 20, turn: 30);
        // Shares -4 and 13 with the open hat box, and at 4 lies 12 above the boards at 16. It is
        // set apart because it has to leave the view on its own.
        set.Apart("hat-boxes-tin-box", HouseFinds.TinBox, -4, 4, 13, turn: 16, scale: 0.95f);
    }
}
