/*
 * Lets the torn glove be mended in three steps and paints the desk on which that happens.
 * AtRubberGlove takes its pictures from GloveOnTheDesk, whose four gloves lie on the same spot, so
 * a step changes the look by hiding one part and showing the next. Rasp, glue and patch go to one
 * target, and only their order tells them apart.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    /// <summary>Rough, sticky, patched: in this order.</summary>
    private void AtRubberGlove()
    {
        var mend = Container(4, TornGlove, GloveOnTheDesk.Ground);
        mend.Area("plaster", 0, 530, 250, 130).Says("Pell_L20_Plaster");
        mend.Area("thread", 60, 100, 190, 190).Says("Pell_L20_Thread").AlsoTouchedAt(SKRectI.Create(860, 40, 380, 350), SKRectI.Create(1020, 390, 190, 330));
        var steps = StepsIn(24, mend, inOrder: true);
        // One target serves all three drops, so it has to cover the glove in each of its states.
        var hole = mend.Spot("glove", 420, 140, 430, 620);
        var (torn, rough, sticky) = (mend.Part(GloveOnTheDesk.Torn), mend.Part(GloveOnTheDesk.Rough).Hidden(), mend.Part(GloveOnTheDesk.Sticky).Hidden());
        // The glove is rubbed 8 to the right, 8 to the left and back to 0 before it changes. Torn
        // and rough swap at the same 0.8, so there is never a gap or a double.
        steps.Drop(Rasp, hole).Says(Line(47)).Sounds(RadioSounds.Rasps).Plays(1, clip => clip.Shift(torn, 8, 0, 0.1f, 0.3f).Shift(torn, -8, 0, 0.3f, 0.5f).Shift(torn, 0, 0, 0.5f, 0.7f).Hide(torn, 0.8f).Show(rough, 0.8f));
        // The rough glove stays underneath until 0.85, after the sticky one is fully there at 0.8.
        // Hidden earlier, it would let the desk shine through.
        steps.Drop(Glue, hole).Says(Line(48)).Sounds(RadioSounds.Glue).Plays(0.9f, clip => clip.Appear(sticky, 0.2f, 0.8f).Hide(rough, 0.85f));
        // The last step shows something that can be taken: the mended glove is the collectable
        // Glove, and it is tied to the emptying of TornGlove.
        steps.Drop(Patch, hole).Says(Line(49)).Sounds(RadioSounds.Pats).Hides(sticky).Shows(Empties(TornGlove, mend.Collectable(Glove, GloveOnTheDesk.Mended).Hidden()));
    }
}

/// <summary>On green leather, beside all that mends.</summary>
internal sealed class GloveOnTheDesk() : SmallSet(ScreenRoom.Near, centimetre: 17, above: 58, far: 150)
{
    private static readonly GloveOnTheDesk View = new();
    public static Painting Ground { get; } = View.Background("glove-on-the-desk");
    public static Painting Torn { get; } = View.Part("glove-is-torn");
    public static Painting Rough { get; } = View.Part("glove-is-rough");
    public static Painting Sticky { get; } = View.Part("glove-is-sticky");
    public static Painting Mended { get; } = View.Part("glove-is-mended");

    protected override void Behind(Painter p) => ScreenRoom.Behind(p, 920, 500);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(RadioClay.Bakelite, new(0, 4, 0), new(130, 6, 84), 2);
            // The leather's upper face is at y 1.4 - 1 = 0.4, the height at which everything below
            // is laid down.
            c.Block(new(new(64, 122, 98), Grain.Leather, 1, 0.6f, 0.1f), new(0, 1.4f, 0), new(88, 2, 56), 0.8f);
            foreach (var side in AnimalParts.Sides)
                c.Rod(Makings.Brass, 0.5f, 0.5f, 0, new(side * 41, 0.4f, -25), new(side * 41, 0.4f, 25));
        });
        set.Put(Finds.Thread, -30, 0.4f, -14, 40);
        set.Put(Set.Lying(Finds.Screwdriver, 24), 29, 0.4f, 8);
        set.Put(Set.Lying(Finds.Scissors, -40), 26, 0.4f, -14);
        set.Put(Set.Lying(Finds.Plaster, 24), -31, 0.4f, 12);
        // The names complete "glove-is-" and have to match the parts asked for above.
        foreach (var (name, look) in new[] { ("torn", RadioFinds.TornGlove), ("rough", RadioFinds.RoughGlove), ("sticky", RadioFinds.StickyGlove), ("mended", RadioFinds.Glove) })
            set.Apart($"glove-is-{name}", Set.Lying(look, 8), 1, 0.4f, 2, scale: 1.15f);
    }
}
