/*
 * Runs the straw heap close-up: a broom sweeps the straw away, a strongbox with a key puzzle comes
 * to light, and the open box offers a lever. AtStraw wires these steps and keeps the camp view in
 * line by hiding the far heap and later showing the far open box. StrawAndBox paints the ground
 * and the parts that the steps change.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    private Puzzle strongbox = null!;

    private void AtStraw(Thing far)
    {
        var heap = ZoomShot(3, camp.Area("straw", 196, 676, 236, 124), StrawAndBox.Ground);
        var sweep = StepsIn(10, heap);
        // Added from back to front: the open box, the lever in it, the closed box, the straw over
        // them all, and last the clock and book.
        var open = heap.Part(StrawAndBox.OpenBox).Hidden();
        var lever = heap.Collectable(Lever, StrawAndBox.Lever).Hidden();
        var box = heap.Part(StrawAndBox.Box).Hidden();
        var straw = heap.Framed("straw that is swept").Part(StrawAndBox.Heap);
        heap.Part(StrawAndBox.ClockAndBook);        // before the heap
        var farOpen = camp.Part(CatchersCamp.StrongboxOpen).Hidden();
        // The box is shown first, under the straw, so that it is there when the straw thins. The
        // four shifts follow end to end, 0 to 0.3, 0.7, 1 and 1.7, and never pull at once; the
        // fade begins at 1.2, during the last one, and Hide comes when both are done.
        sweep.Drop(Broom, StrawAndBox.Heap).Says(Line(12)).Refuses(Line(88), PalmLeaf, Fan).Refuses(Line(81), Flagpole).Refuses("Pell_L14_OneStraw", Grapnel, GrapnelRope, Hook).Sounds(HouseSounds.Paper)
            .Plays(1.8f, clip => clip.Show(box).Shift(straw, 60, 0, 0, 0.3f).Shift(straw, -160, 50, 0.3f, 0.7f).Scale(straw, new Vector2(1.12f, 0.72f), 0.3f, 0.7f).At(0.9f, Sound(HouseSounds.Paper).Play)
                .Shift(straw, -120, 50, 0.7f, 1).Shift(straw, -1100, 90, 1, 1.7f, Ease.InQuad).Scale(straw, new Vector2(1.3f, 0.5f), 1, 1.7f).Fade(straw, 0, 1.2f, 1.7f).Hide(straw, 1.7f)).Hides(far);
        // The open box starts to appear at 0.1, before the closed one starts to go at 0.2, so the
        // place is never bare. The lever comes last, from 0.3.
        sweep.Automatic().Sounds(HouseSounds.LockOpens).Plays(0.9f, clip => clip.Vanish(box, 0.2f, 0.5f).Appear(open, 0.1f, 0.4f).Appear(lever, 0.3f, 0.6f)).Shows(farOpen);
        heap.Area("alarm clock", 1020, 390, 144, 186).AlsoTouchedAt(SKRectI.Create(1000, 630, 210, 120)).Says("Pell_L14_AlarmClock");
        // Opened through box, which stays hidden until the sweep, so the straw has to go first.
        strongbox = Puzzle(1, box, KeysBoard.Plate, new KeysBoard()).Tips("Pell_L14_Tip_Keys", "Pell_L14_Tip_Keys_2");
        strongbox.Says(strongbox.Manager.OnPuzzleOpened, "Pell_L14_KeysRule");
        strongbox.Solved.Calls(script.BG1PuzzzleCompleted);
    }
}

/// <summary>A heap that somebody likes to sleep on, for there is a strongbox in it.</summary>
internal sealed class StrawAndBox() : CampGround(300, 740, centimetre: 8.6f, above: 26, far: 220)
{
    private const float Ground0 = 26;

    private static readonly StrawAndBox View = new();
    public static Painting Ground { get; } = View.Background("straw-heap-near");
    public static Painting Heap { get; } = View.Part("heap-of-straw");
    public static Painting ClockAndBook { get; } = View.Part("clock-and-book");
    public static Painting Box { get; } = View.Part("strongbox");
    public static Painting OpenBox { get; } = View.Part("strongbox-open");
    public static Painting Lever { get; } = View.Part("lever-in-the-box");

    protected override void Build(Set set)
    {
        Soil(set, Ground0, 280, 170, -20);
        set.Shape(c =>
        {
            c.Tower(CampFurniture.Rock, new(-58, Ground0 + 4, -84), new(74, 52, 34), 6, 0.86f, 0.5f);
            c.Tower(CampFurniture.Rock.Lit(0.06f), new(66, Ground0 + 4, -88), new(66, 34, 34), 11, 0.9f, 0.5f);
            c.Rubble(CampFurniture.Rock.Lit(0.1f), new(8, Ground0, -78), 22, 9);
        });
        set.Shape(c =>
        {
            for (var i = 0; i < 60; i++)
            {
                // Turning by 2.4 radians, about 137.5 degrees, spreads the stalks without visible
                // rows, while far grows from 16 to 57.3. The remainders only look random: for i =
                // 1 they give -3 and 5, the same at each painting.
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                var far = 16 + i * 0.7f;
                c.Rod(CampFurniture.Hay.Lit(i % 4 * 0.07f - 0.1f), 0.5f, 0.4f, 0, new(sin * far, Ground0 - 0.5f, cos * far * 0.6f), new(sin * far + i * 37 % 16 - 8, Ground0 - 0.8f, cos * far * 0.6f + i * 23 % 12 - 6));
            }
        });
        set.Apart("clock-and-book", new(c =>
        {
            c.Put(Finds.AlarmClock, 58, 0, -14, -20);
            c.Put(Finds.OpenBook, 54, 0, 24, 20, -70, scale: 0.9f);
        }), 0, Ground0, 0);
        // Closed and open box share place, turn and scale, or the box would jump when one fades
        // into the other. Change them together.
        set.Apart("strongbox", CampFurniture.Strongbox, 0, Ground0, 0, -6, scale: 1.06f);
        set.Apart("strongbox-open", CampFurniture.StrongboxOpen, 0, Ground0, 0, -6, scale: 1.06f);
        set.Apart("lever-in-the-box", Set.Lying(CatcherFinds.Lever, 62), 0, Ground0 - 13, 2);
        set.Apart("heap-of-straw", new(c => CampFurniture.StrawHeap(c, 52, 42, 240, 0.7f)), 0, Ground0, 4);
    }
}
