/*
 * Sets up the close view of a corked tube and paints its pictures. CorkedTube lays the parts of
 * TubePanel into a container, with the bar and the open tube hidden, until the corkscrew is
 * dropped on the tube. The names given to Part have to match those in Arrange.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void CorkedTube()
    {
        var corked = Container(1, Tube, TubePanel.Ground);
        var pull = StepsIn(11, corked);
        var bar = corked.Collectable(SteelBar, TubePanel.BarFromTheTube).Hidden();
        bar.Taken.Calls(script.Removecrowbarinner);
        var empty = corked.Part(TubePanel.TubeOpen).Hidden();
        var shut = corked.Part(TubePanel.TubeCorked);
        // The open tube is there by 0.2 while the corked one fades from 0.1 to 0.4, so the two
        // overlap and the tube never blinks out. The bar follows at 0.5.
        pull.Drop(Corkscrew, SKRectI.Create(190, 380, 260, 230)).Says(Line(9)).Sounds(InterfaceSounds.WoodKnock)
            .Plays(1, clip => clip.Appear(empty, until: 0.2f).Vanish(shut, 0.1f, 0.4f).Show(bar, 0.5f));
    }
}

/// <summary>A tube, corked like a bottle.</summary>
internal sealed class TubePanel : ItemPanel
{
    private static readonly TubePanel View = new();
    public static Painting Ground { get; } = View.Background("tube-panel");
    public static Painting BarFromTheTube { get; } = View.Part("bar-from-the-tube");
    public static Painting TubeOpen { get; } = View.Part("tube-open");
    public static Painting TubeCorked { get; } = View.Part("tube-corked");

    protected override void Table(Painter p) => LibraryGrounds.ReadingTable(p);

    protected override void Arrange(Scenery s)
    {
        s.Apart("bar-from-the-tube", p => p.Put(LibraryThings.SteelBar with { Turn = 90 }, 790, 670, 700, Footing.Lying));
        s.Apart("tube-open", p => Lying(p, LibraryFinds.OpenTube));
        s.Apart("tube-corked", p => Lying(p, LibraryFinds.Tube));
    }

    /// <summary>
    /// The size is worked out so that either tube comes out 240 thick, whatever its proportions:
    /// bounds of 50 by 150 would give 240 * 150 / 50 = 720.
    /// </summary>
    private static void Lying(Painter p, Sculpture tube) =>
        p.Put(new Prop(tube) { Turn = -90 }, 630, 580, 240 * tube.Bounds.Height / tube.Bounds.Width, Footing.Lying);
}
