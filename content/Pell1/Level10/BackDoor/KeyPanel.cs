/*
 * Sets up the panel in which the old key is mended: a leather flap is opened, four teeth are
 * dropped into the notches, and a scale then shows how high each tooth is. MendOldKey chains these
 * steps and makes the last one the moment at which the clue of the heights is given. KeyPanel
 * draws key, teeth and scale from the same few numbers, so that the teeth reach the lines that
 * belong to their heights.
 */
using System.Numerics;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void MendOldKey()
    {
        var leather = InnerPanel(2, OldKey, KeyPanel.Ground);
        var mend = StepsIn(35, leather);
        var scale = leather.Part(KeyPanel.Scale).Hidden();
        // ToList creates the parts once and lets the loop below pick them by index.
        var teeth = KeyPanel.Teeth.Select(tooth => leather.Part(tooth).Hidden()).ToList();
        var flap = leather.Part(KeyPanel.Flap);
        mend.Click(flap).Sounds(HouseSounds.Cloth).Plays(0.5f, clip => clip.Vanish(flap)).ThenNext()
            .Completed.Says(Line(61));
        for (var i = 0; i < 4; i++)
        {
            // The clip gets its own copy of the tooth. With teeth[i] inside it, a clip played
            // after the loop would find i at 4 and fail.
            var tooth = teeth[i];
            var fit = mend.Drop(Tooth, KeyPanel.Notch(i)).Later().Says(i < 3 ? "Pell_L10_TeethMissing" : Line(62))
                .Sounds(HouseSounds.LockNotch).Plays(0.4f, clip => clip.Appear(tooth));
            // The first three drops lead on to the next notch. The fourth ends the row and brings
            // up the scale, so the heights can't be read before the key is whole.
            if (i < 3)
                fit.ThenNext();
            else
                fit.Shows(scale).Started.Says("Pell_L10_TeethIn");
        }
        // Has to follow the loop, because the last step is the fourth drop only once all four have
        // been added.
        heights.Clue(mend.Steps[^1]).KnownAs("BG 6 Solving Clue Viewed");       // with all its teeth in, the old key can be read
    }
}

/// <summary>The old key from near. It has burst, and four notches are empty. Behind it lies a scale.</summary>
internal sealed class KeyPanel() : SmallSet(PensionLight.BackDoor, Centimetre, above: 0, far: 320)
{
    /// <summary>
    /// Has to be set before the paintings, including the list of teeth, call it.
    /// </summary>
    private static readonly KeyPanel View = new();
    public static Painting Ground { get; } = View.Background("key-panel");
    public static Painting Scale { get; } = View.Part("key-panel-scale");
    public static Painting Flap { get; } = View.Part("key-panel-flap");

    /// <summary>How high each tooth is, from the bow to the tip.</summary>
    public static readonly int[] Heights = [3, 1, 5, 2];

    public static IReadOnlyList<Painting> Teeth { get; } = [View.Part("key-panel-tooth-0"), View.Part("key-panel-tooth-1"),
        View.Part("key-panel-tooth-2"), View.Part("key-panel-tooth-3")];

    /// <summary>
    /// Shaft is the pixel row of the key's upper edge, and Line the pixels for one step of height.
    /// Edge is the same row in units of the model, counted from the middle of the picture.
    /// </summary>
    private const float Shaft = 470, Line = 52, Centimetre = 10, Edge = (Shaft - Height / 2) / Centimetre;

    /// <summary>
    /// Areas 150 wide at steps of 160, so neighbours never overlap: the first runs from 500 to 650,
    /// the last from 980 to 1130.
    /// </summary>
    public static SKRectI Notch(int number) => SKRectI.Create(500 + number * 160, 190, 150, 330);

    /// <summary>
    /// Turns the middle of a drop area into model units, so the drawn tooth stays in the middle of
    /// the place where it is dropped.
    /// </summary>
    private static float Middle(int tooth) => (Notch(tooth).MidX - Width / 2) / Centimetre;

    protected override void Behind(Painter p) => p.Shape(Whole, Material.Velvet.Of(new(58, 34, 74)));

    protected override void Build(Set set)
    {
        var old = new Material(new(142, 112, 84), Grain.Metal, 1, 0.6f, 0.5f);
        set.Shape(c =>
        {
            c.Block(Hide.Of(new(126, 70, 46)), new(0, 0, -8), new(114, 74, 6), 2.8f);
            c.Block(Hide.Of(new(104, 56, 40)), new(0, 0, -5), new(104, 64, 2), 0.9f);
            var thread = Cloth(Straw);
            foreach (var side in new[] { -1, 1 })
            {
                c.Stitches(thread, 26, new(-52, side * 34, -4.8f), new(52, side * 34, -4.8f), 0.4f);
                c.Stitches(thread, 16, new(side * 54, -31, -4.8f), new(side * 54, 31, -4.8f), 0.4f);
            }
        });
        set.Shape(c =>
        {
            var y = Edge + 3.4f;
            c.Rod(old, 3.2f, 3.2f, 0, new(-34, y, 0), new(50, y, 0));
            c.Ball(old, new(50.6f, y, 0), 3.8f);
            foreach (var x in new[] { -32f, -27, -12 })
                c.Rod(old.Lit(0.1f), 4.2f, 4.2f, 0, new(x, y, 0), new(x + 1.6f, y, 0));
            foreach (var (dx, dy) in new[] { (-40f, -6.4f), (-40, 6.4f), (-48, 0) })
                c.Ring(old, new(dx, y + dy, 0), 6, 1.9f, 0.6f);
            // Where it has burst.
            for (var i = 0; i < 4; i++)
                c.Block(Makings.Dark, new(Middle(i), Edge + 1, 1.6f), new(8.4f, 2.6f, 3.6f), 0.4f);
        });
        for (var i = 0; i < 4; i++)
        {
            // Worked out before the sculpture is declared, so the tooth keeps its own values when
            // i moves on. Height 3 gives 3 * 52 / 10 = 15.6 units.
            var (x, height) = (Middle(i), Heights[i] * Line / Centimetre);
            set.Apart($"key-panel-tooth-{i}", new(c =>
            {
                // Reaches 2 units down into the shaft and ends exactly its height above Edge.
                // Height 5 ends 26 units up, at row 470 - 260 = 210, which is the fifth line of
                // the scale.
                c.Block(Brass.Lit(0.1f), new(x, Edge + 1 - height / 2, 0.6f), new(8, height + 2, 4), 0.7f);
                c.Block(Makings.Dark, new(x, Edge + 0.4f - height / 2, 2.4f), new(1.4f, height - 2.4f, 0.9f), 0.3f);
                c.Screw(new(x, Edge - 1.6f, 2.9f), 1.8f);
            }), 0, 0, 0);
        }
        set.Apart("key-panel-flap", new(c =>
        {
            var leather = Hide.Of(new(146, 82, 54));
            // Lies in front of the teeth, so the notches stay covered until the first click.
            using (c.At(0, 0, 6))
            {
                c.Cut(leather, "M-57 -37L57 -37C58 -12 55 6 47 19C28 29 -28 29 -47 19C-55 6 -58 -12 -57 -37Z", 3.4f, 1.5f);
                using (c.At(0, -9, 1.8f, 0, 0, 38, 0.2f))
                    c.Cut(leather.Lit(-0.4f), Engraving.SwallowOutline, 6, 1.4f);
                c.Ball(Brass, new(0, 20.6f, 2), new Vector3(3.6f, 3.6f, 2));
            }
        }), 0, 0, 0);
    }

    protected override void Air(Scenery s) => s.Apart("key-panel-scale", p =>
    {
        // The lines use the same Shaft and Line as the teeth and go up to 5, the greatest height
        // in Heights. A higher tooth would need more lines and a taller glow.
        for (var i = 1; i <= 5; i++)
        {
            p.Line(462, Shaft - i * Line, 1130, Shaft - i * Line, new(255, 226, 140, 200), 4);
            p.Text($"{i}", 436, Shaft - i * Line + 14, 42, new(255, 226, 140));
        }
        p.Shining(Paths.Box(new SKRect(400, 160, 1140, 460)), 0.8f);
    });
}
