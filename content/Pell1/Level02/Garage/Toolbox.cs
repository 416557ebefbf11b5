/*
 * Opens the toolbox with a four-digit code and gives the player the screwdriver inside. AtToolbox
 * layers three views: the open box at the bottom, the shut box as a picture over all of it, and
 * the close-up of the lock, where the keypad sits. Once the lock is solved, an automatic step
 * removes the shut picture and changes the box in the garage as well. Toolbox and ShutToolbox
 * share bench, wall and camera, so that one picture can lie over the other, and both take their
 * code plate from ToolboxKeypad.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_2;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtToolbox()
    {
        // The box as seen from across the garage, once shut and once open. The opening step swaps
        // them, so that the room agrees with the close-up.
        var (shutAfar, openAfar) = (garage.Part(GarageRoom.ToolboxShut), garage.Part(GarageRoom.ToolboxOpen).Hidden());
        var box = ZoomShot(14, garage.Area("toolbox", 394, 478, 134, 86), Toolbox.Ground);
        box.Refuses("Pell_L2_AsksMe", Notepad);
        var steps = StepsIn(8, box);
        // Hidden until the lid goes, and good for two uses.
        var screwdriver = box.Collectable(Screwdriver, Toolbox.Screwdriver, uses: 2).Hidden();
        // Not just a lid: this part is the complete view of the shut box and covers the open one
        // until it vanishes.
        var lid = box.Part(Toolbox.Lid);
        var view = ZoomShot(15, box.Area("toolbox lock", 420, 470, 420, 290), ToolboxLock.Ground);
        // Asks for neither click nor item. Besides the lid it hides the hotspot of the lock, which
        // would otherwise still lead to a keypad that is no longer there.
        steps.Automatic().Sounds(HouseSounds.DrawerOpen).Plays(0.8f, clip => clip.Show(screwdriver).Vanish(lid))
            .Hides(view, shutAfar).Shows(openAfar);

        // Its code must be the digits that NotepadPanel paints, since the notepad is the clue to
        // this lock.
        var keypad = new ToolboxKeypad();
        // Kept in a field because RubbedNotepad, which runs later, adds its clue to it.
        toolboxCode = Lock(1, view, keypad, script.ToolBoxSolvingCompleted).Tips(-1, 0).Lacks("Pell_L2_NoCode_Toolbox");
        // Replaces the whole list, so after this the script switches off the trigger of the lock
        // view and nothing else.
        script.ToolBoxSolvingobjectsToDeactivate = [view.Trigger];
    }
}

/// <summary>The pink toolbox on the bench, open: everything has its place.</summary>
internal sealed class Toolbox() : SmallSet(SurgeryLight.Garage, centimetre: 13, above: Above, far: Far)
{
    /// <summary>
    /// ShutToolbox uses the same camera and bench. If one of the two differed, the room would jump
    /// when the shut picture vanishes. Bench is the height of the bench top, with y growing
    /// downwards.
    /// </summary>
    internal const float Above = 25, Far = 130, Bench = 27;

    internal static readonly Material Tin = SurgeryMaterials.PinkEnamel.Lit(-0.1f);

    private static readonly Material Felt = Makings.Cloth(new(82, 148, 134));

    private static readonly Toolbox View = new();
    public static Painting Ground { get; } = View.Background("toolbox");
    public static Painting Screwdriver { get; } = View.Part("toolbox-screwdriver");
    /// <summary>All of it while the box is shut.</summary>
    public static Painting Lid => ShutToolbox.Ground;

    /// <summary>It leans back, and tools hang in it.</summary>
    public static Sculpture OpenLid { get; } = new(c =>
    {
        using (c.At(0, -24, -18, nod: -9))
        {
            c.Block(Tin, new(0, -15, -1), new(74, 30, 3), 2.4f);
            c.Block(Felt.Lit(-0.1f), new(0, -15, 0.4f), new(68, 25, 2), 1);
            foreach (var x in new[] { -24f, -9, 7, 22 })
                c.Rod(SurgeryMaterials.Chrome, 0.5f, 0.5f, 0, new(x, -25, 1), new(x, -25, 4));
        }
        // The tools stand outside the scope of the lid, so they repeat its nod of -9 to hang
        // parallel to it. A new angle has to be set in both places.
        foreach (var (tool, x, y, roll, scale) in new[] { (Finds.Hammer, -24f, -26.6f, 4f, 0.82f), (Finds.Spanner, -12, -28, 0, 0.8f), (Finds.Saw, 13, -32, -4, 0.62f) })
            using (c.At(x, y, -13.6f, nod: -9, roll: roll, scale: scale))
                c.Put(tool);
    });

    /// <summary>As it stands in the garage once it is open.</summary>
    public static Sculpture InTheGarage { get; } = new(c =>
    {
        c.Block(Tin, new(0, -13, 0), new(74, 26, 35), 3);
        // Hollows the box and leaves walls of 3, as 74 - 68 and 35 - 29 are both 6. The cut starts
        // at -31, above the rim at -26, so the box is open at the top, and ends at -13.
        c.Block(Felt, new(0, -22, 0), new(68, 18, 29), 1, cut: true);
        c.Put(OpenLid);
        ShutToolbox.Lock(c);
    });

    protected override void Build(Set set)
    {
        BenchAndWall(set);
        set.Box(Tin, 0, Bench - 2, 0, 70, 31, 23, 2.4f, Felt);
        set.Shape(c =>      // the tray
        {
            c.Block(Felt, new(0, Bench - 20, 0), new(70, 2, 31), 0.4f);
            // Dividers at x = -35, 0 and 35, the two ends and the middle of a tray 70 wide, which
            // makes two compartments.
            for (var i = 0; i < 3; i++)
                c.Block(Tin.Lit(0.05f), new(-35 + i * 35, Bench - 22, 0), new(1.4f, 5, 31), 0.5f);
        });
        set.Put(OpenLid, 0, Bench, 0);
        set.Shape(c =>      // its front: latches that hang open, and where it once fell
        {
            const float front = 18;
            foreach (var x in new[] { -25f, 25 })
            {
                c.Block(SurgeryMaterials.Chrome, new(x, Bench - 20, front), new(8, 5, 1.4f), 0.7f);
                c.Block(SurgeryMaterials.Chrome.Lit(-0.08f), new(x, Bench - 13.4f, front + 0.5f), new(5.4f, 9, 1.2f), 0.8f);
                c.Ball(SurgeryMaterials.Chrome, new(x, Bench - 17.6f, front + 1), 1.1f);
            }
            c.Patch(Makings.Cloth(new(224, 190, 110)), Makings.Paper, new(27, Bench - 8, front - 0.6f), 4.4f, roll: 8);
            // Each scratch starts at (x, y) and rises by 1.2 over its length: the first goes from
            // (-13, -6) to (-9, -7.2), measured from the bench.
            foreach (var (x, y, long_) in new[] { (-13f, -6f, 4f), (14, -5.4f, 3), (15.4f, -7, 2) })
                c.Rod(Tin.Lit(-0.3f), 0.2f, 0.1f, 0, new(x, Bench + y, front), new(x + long_, Bench + y - 1.2f, front));
        });
        // Bench - 21 is the top of the tray, whose slab is 2 thick and centred on Bench - 20. All
        // that lies in the box uses this height, so move them together.
        set.Put(Set.Lying(new(Finds.NutAndBolt)), 8, Bench - 21, -8, 20, scale: 0.6f);
        set.Put(Finds.TapeMeasure, 22, Bench - 21, -5, -20, scale: 0.8f);
        set.Put(Set.Lying(new(Finds.Paintbrush), 78), -18, Bench - 21, -9, scale: 0.9f);
        // Set apart from the background because it can be taken; the other tools are only scenery.
        set.Apart("toolbox-screwdriver", Set.Lying(new(OriskasThings.Screwdriver), 84), -17, Bench - 21, 7, scale: 1.3f);
    }

    /// <summary>
    /// The model has no code plate of its own, so the front of the keypad is copied on, smaller
    /// than on the shut box.
    /// </summary>
    protected override void Air(Scenery s) => s.OnBack(p => p.Copy(ToolboxKeypad.Front, 504, 600, 0.2f));

    /// <summary>
    /// Used by both views, so that bench and wall stay put when the box opens.
    /// </summary>
    internal static void BenchAndWall(Set set)
    {
        set.TiledWall(-42, Bench, -34, 170, 13);
        set.Shape(c => c.Block(SurgeryMaterials.CreamEnamel.Lit(-0.14f), new(0, Bench + 2, 4), new(170, 4, 76), 1));
    }
}

/// <summary>The same bench with the box as Oriska left it.</summary>
internal sealed class ShutToolbox() : SmallSet(SurgeryLight.Garage, centimetre: 13, above: Toolbox.Above, far: Toolbox.Far)
{
    public static Painting Ground { get; } = new ShutToolbox().Background("toolbox-shut");

    /// <summary>
    /// Built upwards from y = 0, its underside, so that it stands on whatever height it is put at.
    /// It comes without a lock, because the close-up copies the keypad on instead.
    /// </summary>
    public static Sculpture Box { get; } = new(c =>
    {
        c.Block(Toolbox.Tin, new(0, -14, 0), new(74, 28, 35), 3);
        c.Block(Toolbox.Tin.Lit(0.1f), new(0, -33, 0), new(76, 12, 37), 5);
        c.Bend(SurgeryMaterials.Chrome, 1.8f, 1.8f, 0, new(-15, -38, 0), new(-13, -48, 0),
            new(13, -48, 0), new(15, -38, 0));
        foreach (var x in new[] { -29f, 29 })
        {
            c.Block(SurgeryMaterials.Chrome, new(x, -27, 18.4f), new(6, 11, 2), 1);
            c.Ball(SurgeryMaterials.Chrome, new(x, -23.4f, 19.6f), 1.4f);
        }
        c.Patch(Makings.Cloth(new(224, 190, 110)), Makings.Paper, new(27, -9, 17.8f), 5, roll: 8);
    });

    /// <summary>As it stands in the garage.</summary>
    public static Sculpture WithLock { get; } = new(c =>
    {
        c.Put(Box);
        Lock(c);
    });

    /// <summary>
    /// A simple lock for the views from across the garage, both shut and open.
    /// </summary>
    internal static void Lock(Clay c)
    {
        c.Block(Material.Brass, new(0, -19, 18), new(27, 15, 2.4f), 1.4f);
        // Four dark slots at x = -8.1, -2.7, 2.7 and 8.1, centred on the plate, one for each digit
        // of the code.
        for (var i = 0; i < 4; i++)
            c.Block(Makings.Dark, new(i * 5.4f - 8.1f, -19, 19), new(4, 9, 1.4f), 0.6f);
    }

    protected override void Build(Set set)
    {
        Toolbox.BenchAndWall(set);
        set.Put(Box, 0, Toolbox.Bench, 0);
        set.Put(Finds.Apple, -49, Toolbox.Bench, 10, 20, scale: 0.7f);
    }

    /// <summary>
    /// Starts at 420, 470, the same corner as the hotspot "toolbox lock" in AtToolbox; move the two
    /// together.
    /// </summary>
    protected override void Air(Scenery s) => s.OnBack(p => p.Copy(ToolboxKeypad.Front, 420, 470, 0.334f));
}

/// <summary>The front of the shut toolbox, around its lock.</summary>
internal static class ToolboxLock
{
    /// <summary>
    /// Laid out in the coordinates of the picture, which plan turns into those of the model. The
    /// front of the box is at depth 0, and latches, lid and bench stand out from it by different
    /// amounts.
    /// </summary>
    public static Painting Ground { get; } = BoardPlate.Of("toolbox-lock", SurgeryLight.Garage, p => p.Sculpt((c, plan) =>
    {
        var (chrome, shade) = (SurgeryMaterials.Sheet.Lit(0.12f), Toolbox.Tin.Lit(-0.24f));
        plan.Slab(c, SurgeryMaterials.CreamEnamel.Lit(-0.2f), new(-80, 802, 1340, 980), -12, 14, 1);       // the bench
        plan.Slab(c, Toolbox.Tin, new(-40, 20, 1300, 804), -12, 0, 2.4f);
        plan.Slab(c, Toolbox.Tin.Lit(0.1f), new(-60, -120, 1320, 72), -12, 2.6f, 2.2f);
        plan.Bend(c, shade, 5, (-40, 778, 0), (1300, 778, 0));
        // Mirrored around the middle of the picture: 54 and 1206 are both 576 away from 630.
        foreach (var x in new[] { 54f, 1206 })
        {
            plan.Slab(c, chrome, Paths.Rect(x - 32, 18, 64, 104), 0, 4.4f, 1);
            plan.Slab(c, chrome.Lit(0.1f), Paths.Rect(x - 22, 96, 44, 96), 0, 3.4f, 1);
            c.Ball(ClayPlates.Gold, plan.At(x, 66, 4.6f), new Vector3(1.3f, 1.3f, 0.8f));
            c.Ball(shade, plan.At(x, 740, 0), new Vector3(1.1f, 1.1f, 0.7f));
        }
        c.Patch(Makings.Cloth(new(224, 190, 110)), Makings.Paper, plan.At(1200, 560, 0.2f), 4.6f, roll: 12);
        // The third number is a length: the first scratch runs from (34, 420) to (80, 406).
        foreach (var (x, y, far) in new[] { (34f, 420f, 46f), (46, 440, 36), (40, 610, 30) })         // it once fell
            plan.Bend(c, shade, 2.4f, (x, y, 0), (x + far, y - 14, 0));
        using (plan.From(c, 214, 806, 8, turn: 24, scale: 0.5f))
            c.Put(Finds.NutAndBolt);
        using (plan.From(c, 1030, 806, 8, turn: -34, scale: 0.6f))
            c.Put(Finds.TapeMeasure);
    }));
}

/// <summary>The lock of the toolbox: what Oriska wrote on her notepad.</summary>
public sealed class ToolboxKeypad() : Keypad("2741", LevelManager_.ToolboxKeypadSolved, hint: 66)
{
    /// <summary>
    /// Made once and shared: the keypad shows it through Plate, and both views of the box copy it
    /// at their own scale.
    /// </summary>
    internal static readonly Painting Front =
        PlateOf("toolbox-code-plate", Mood.Board, Makings.Glaze(new(226, 106, 96)), wheels: 4, (p, i, x, y) =>
    {
        // Runs for one wheel only, so that a single notepad is painted on the plate, as a hint
        // where the code is found.
        if (i == 1)
            p.Put(Items.Notepad with { Turn = -6 }, x + 83, y + 58, 116, Footing.Lying);
    }, floor: new(64, 128, 138), relief: "toolbox", body: KeypadBody.Corners);

    protected override Painting Plate => Front;
}
