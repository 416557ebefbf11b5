/*
 * Builds the jar that the player opens with the spoon, after which the jam can be taken. OpenJam
 * lays the jam, still hidden, under the picture of the shut jar, and the spoon on Lid swaps the
 * two. Taking the jam passes 2 to the slate, the index of the third tick that Breakfast puts in
 * its list.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_10;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void OpenJam(ToDoList slate)
    {
        var plums = Container(1, JamJar, JamPanel.Ground);
        var open = StepsIn(5, plums);
        var jam = Empties(JamJar, plums.Collectable(Jam, JamPanel.Jam).Hidden());
        jam.Taken.Calls(slate.AddObjectToList, 2);
        var rusty = plums.Part(JamPanel.Shut);
        open.Drop(Spoon, JamPanel.Lid).Says(Line(14)).Sounds(HouseSounds.MetalClang)
            .Plays(0.8f, clip => clip.Show(jam).Vanish(rusty, 0.3f));
    }
}

/// <summary>A jar of plums. Its lid hasn't moved since they went in.</summary>
internal sealed class JamPanel : BreakfastPanel
{
    /// <summary>
    /// Has to stay above the paintings: static initialisers run from top to bottom, and theirs call
    /// it.
    /// </summary>
    private static readonly JamPanel View = new();
    public static Painting Ground { get; } = View.Background("jam-panel");
    public static Painting Jam { get; } = View.Part("jam-panel-jam");
    public static Painting Shut { get; } = View.Part("jam-panel-shut");

    public static readonly SKRectI Lid = SKRectI.Create(400, 90, 460, 240);

    protected override void Arrange(Scenery s)
    {
        s.Apart("jam-panel-jam", p => p.Put(PensionThings.PlumJam, 630, 780, 560));
        s.Apart("jam-panel-shut", p => p.Put(PensionThings.JamJar, 630, 780, 660));
    }
}
