/*
 * Sets up the toolbox in the yard, with its close-up, paw lock, saw and two other tools, and
 * models that close-up. AtToolbox hands the hidden things and the lock to the level script, which
 * is called when the paw board is completed. ToolboxView supplies the paintings that AtToolbox
 * places.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    /// <summary>
    /// Null until AtToolbox has run, so whatever uses the lock has to come after it.
    /// </summary>
    private Solving toolLock = null!;

    private void AtToolbox(Place yard)
    {
        (script.toolboxOpen, script.toolboxShut) = (yard.Part(GorgeRoom.ToolboxOpen).Hidden(), yard.Part(GorgeRoom.ToolboxShut));
        var toolbox = ZoomShot(20, yard.Area("toolbox", GorgeRoom.ToolboxShut.Area), ToolboxView.Ground).Stays();
        // The saw and the group of tools start hidden, and nothing in this method shows them; the
        // script receives both.
        var saw = toolbox.Collectable(Saw, ToolboxView.SawOnRedCloth).Hidden();
        var tools = toolbox.Group("other tools").Hidden();
        tools.Area(ToolboxView.Screwdriver).Says("Pell_L14_Screwdriver");
        tools.Area(ToolboxView.Spanner).Says("Pell_L14_Spanner");
        var paw = new PawLock();
        toolLock = Riddle(2, toolbox, paw, tips: 4).Lacks("Pell_L14_NoCode").Recalls("Pell_L14_Recalls");
        toolLock.Clue(Zoom(22).Opened).KnownAs("DogSeen");          // whoever can follow its lead may read the digits before the dog is in order
        paw.Board.OnCompleted.Calls(script.BG3SolvingCompleted);
        (script.toolLock, script.saw) = (toolLock.Object, saw.Holder.Object);
        script.otherTools = tools;
    }
}

/// <summary>Somebody has loved this saw.</summary>
internal sealed class ToolboxView() : SmallSet(CatcherLight.Gorge, centimetre: 14, above: 50, far: 130)
{
    /// <summary>
    /// Must stay above the paintings: static initialisers run from top to bottom, and those below
    /// already use View.
    /// </summary>
    private static readonly ToolboxView View = new();
    public static Painting Ground { get; } = View.Background("toolbox-view");
    public static Painting SawOnRedCloth { get; } = View.Part("saw-on-red-cloth");
    public static Painting Screwdriver { get; } = View.Detail("screwdriver-in-the-box");
    public static Painting Spanner { get; } = View.Detail("spanner-in-the-box");

    protected override void Behind(Painter p) => GorgeRoom.Behind(p, -420, -1500);

    protected override void Build(Set set)
    {
        set.Shape(c => c.Block(new(GorgeClay.Brick.Lit(0.16f), Grain.Stone), new(0, 32, 0), new(260, 10, 200), 1));
        set.Put(GorgeClay.ToolboxOpen, 0, 27, 0);
        set.Named("screwdriver-in-the-box", Set.Lying(Finds.Screwdriver, 80), -14, 6, 3, scale: 0.75f);
        set.Named("spanner-in-the-box", Set.Lying(Finds.Spanner, 96), 14, 6, 3, scale: 0.75f);
        // The names given here must match those asked for above: Apart goes with View.Part, Named
        // with View.Detail.
        set.Apart("saw-on-red-cloth", Set.Lying(Finds.Saw), 0, 5.8f, -7, scale: 1.1f);
    }
}
