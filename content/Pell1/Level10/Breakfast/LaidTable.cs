/*
 * Gives the breakfast table its close-up, where the chairs and the eggs before them show which hat
 * belongs to which chair. AtLaidTable sets up what can be touched and the one step, which lifts
 * the nightcaps off the eggs; LaidTable models the scene. Places feeds both the chairs and the
 * eggs, and has to agree with the code of HatKeypad. The table is seen from behind, so x is
 * mirrored against the room; y grows downwards, from the table top at 0 to Floor.
 */
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private ZoomShot AtLaidTable()
    {
        // The egg areas begin at 508, 686, 864 and 1042 and end at y 612, just where the cloth
        // begins, so that eggs and cloth make one shape to touch.
        var (cloth, eggs) = (SKRectI.Create(395, 612, 815, 320),
            Enumerable.Range(0, LaidTable.Places.Length).Select(egg => SKRectI.Create(508 + egg * 178, 566, 62, 46)).ToArray());
        // The same shape is used twice: this area only speaks, the next one opens the close-up.
        // AtSideboard hides the table returned from here in its last step.
        breakfast.Area("laid for four", cloth).AlsoTouchedAt(eggs).Says(Line(15));
        var table = ZoomShot(10, breakfast.Area("laid table", cloth).AlsoTouchedAt(eggs), LaidTable.Ground)
            .Refuses("Pell_L10_LaidForFour");
        var lift = StepsIn(6, table);
        table.Area("eggs in hats", 40, 270, 1180, 390).Says("Pell_L10_LaidForFour");
        table.Area("salt", 1100, 330, 150, 160).Says("Pell_L10_Salt");
        var napkin = table.Part(LaidTable.Napkin);
        var inTheRoom = breakfast.Part(BreakfastRoom.NapkinOnTheTable);
        // The nightcaps are a part of their own in the close-up and another in the room. Both have
        // to go, or the room would still show them.
        lift.Click(napkin).Sounds(HouseSounds.Cloth).Plays(0.8f, clip => clip.Vanish(napkin)).Hides(inTheRoom)
            .Started.Says(Line(15));
        return table;
    }
}

/// <summary>Four places, before each its chair, and a nightcap over each egg. One stands behind the table: what is on the left in the room is on
/// the right here.</summary>
internal sealed class LaidTable() : SmallSet(PensionLight.Breakfast, centimetre: 8.4f, above: 27, far: 132)
{
    private const float Floor = 75, Between = 27.5f;

    private static readonly LaidTable View = new();
    public static Painting Ground { get; } = View.Background("laid-table");
    public static Painting Napkin { get; } = View.Part("laid-table-napkin");

    /// <summary>From the left, as seen in the room: rocking chair, stool, armchair, high chair; and the hats of their eggs.</summary>
    public static readonly (int Chair, int Hat)[] Places = [(2, 1), (3, 0), (0, 4), (1, 2)];

    /// <summary>A warm one over each egg and its hat: all four alike, in thick rows of wool, and their tips hang down.</summary>
    /// <param name="between">From one egg to the next.</param>
    public static Sculpture Nightcaps(float between, float scale = 1) => new(c =>
    {
        var (dark, light) = (Cloth(new(52, 72, 138)), Cloth(new(232, 176, 72)));
        for (var i = 0; i < Places.Length; i++)
            using (c.At((i - 1.5f) * between, 0, 0, 0, 0, 0, scale))
            {
                // Small differences that depend only on the index, so each painting comes out the
                // same: tall is 0, 3.9, 2.6 and 1.3, the tips fall to alternate sides, and the
                // caps lean by -4.5, -1.5, 1.5 and 4.5.
                var (side, tall) = (i % 2 == 0 ? 1 : -1, i * 3 % 4 * 1.3f);
                using var leans = c.At(0, 0, 0, roll: (i * 5 % 4 - 1.5f) * 3);
                c.Turned(dark, "M0 -10L6.4 -10C6.8 -17 5 -24 2 -27L0 -27Z", 0.6f);
                // Rows change colour in pairs, two light and two dark. The radius shrinks with the
                // square of the row, from 7 to about 3.3, so the cap narrows faster towards its
                // tip.
                for (var row = 0; row < 8; row++)
                    c.Hoop(row / 2 % 2 == 0 ? light : dark, -12.4f - row * 1.8f, 7 - row * row * 0.075f, 1.35f);
                c.Hoop(White, -10.4f, 7.3f, 1.8f);
                c.Bend(dark, 2.6f, 1.3f, 0, new(0, -26, 0), new(side * 4, -30 - tall, 1), new(side * (8.4f + tall * 0.4f), -24 + tall, 4));
                c.Ball(White, new(side * (8.8f + tall * 0.4f), -21.6f + tall, 4.6f), 2.5f + i % 2 * 0.4f);
            }
    });

    protected override void Behind(Painter p) => p.Shape(Whole, Material.Plaster.Of(new(62, 74, 116)));

    protected override void Build(Set set)
    {
        set.Shape(c => c.Block(new(new(214, 182, 110), Grain.Plaster), new(0, -60, -226), new(560, 280, 10), 1));
        set.Shape(c =>
        {
            for (var i = -6; i <= 6; i++)
                c.Block(PensionLight.Navy.Lit(0.06f + i % 2 * 0.03f), new(i * 32, 26, -219), new(31.4f, 100, 5), 1);
            c.Block(PensionLight.Navy.Lit(0.2f), new(0, -26, -217), new(460, 6, 9), 1.4f);
        });
        set.Shape(c =>
        {
            // The sum is taken before the &, which gives 1 for negative odd sums too: -5 & 1 is 1,
            // whereas -5 % 2 is -1 and would need another test.
            for (var x = -6; x <= 6; x++)
                for (var z = 0; z < 6; z++)
                    c.Block((x + z & 1) == 0 ? Tile(new(226, 190, 112)) : Tile(new(128, 132, 150)),
                        new(x * 36, Floor + 2, -200 + z * 36), new(35.4f, 4, 35.4f), 0.8f);
        });
        for (var i = 0; i < 4; i++)
        {
            // Counting down from 1.5 mirrors the order: the first place, leftmost in the room,
            // stands at 93 and the last at -93. The stool (3) is set nearer to the table, and the
            // rocking chair (2) stays unturned.
            var (chair, x) = (Places[i].Chair, (1.5f - i) * 62);
            set.Put(Furnishings.Chairs[chair], x, Floor, chair == 3 ? -124 : -142, chair == 2 ? 0 : (i - 1.5f) * 7);
        }
        set.Shape(c =>
        {
            c.Block(PensionLight.Linen.Lit(0.04f), new(0, 2, 30), new(240, 4, 92), 1.8f);
            c.Block(PensionLight.Linen.Lit(0.02f), new(0, 10, -15), new(238, 18, 2), 0.9f);
            foreach (var z in new[] { -10f, 58 })
                c.Block(Cloth(new(72, 108, 176)), new(0, 0.2f, z), new(240, 0.8f, 2), 0.3f);
        });
        for (var i = 0; i < 4; i++)
        {
            // Eggs stand at 41.25, 13.75, -13.75 and -41.25. The nightcaps below use the same
            // Between, height and depth; change one without the other and the caps no longer sit
            // over their eggs.
            var (x, hat) = ((1.5f - i) * Between, Places[i].Hat);
            set.Shape(c =>
            {
                using var place = c.At(x, 0, 24);
                c.Turned(White, "M0 0L8.4 0L13 -1.8L13 -2.5L8 -1L0 -1Z", 0.3f);
                c.Hoop(Glaze(new(72, 108, 176)), -2.3f, 12, 0.4f);
            });
            set.Put(Furnishings.EggInHat(hat), x, -1, 24, scale: 1.24f);
        }
        set.Put(Finds.Salt, 66, 0, 2, turn: -20, scale: 0.7f);
        for (var i = 0; i < 4; i++)
            set.Put(Set.Lying(Finds.Spoon, 176 + i * 5 % 4 * 4), (1.5f - i) * Between + 12.6f, -0.4f, 42 + i % 2 * 2, scale: 0.7f);
        set.Put(Finds.Croissant, -33, -1, 46, turn: 24, scale: 0.7f);
        set.Put(Finds.Mug, 42, 0, 48, turn: -30, scale: 0.9f);
        set.Put(Finds.Rose, 2, -1, 54, turn: 10, nod: -84, roll: 70, scale: 0.7f);
        set.Shape(c =>          // of another breakfast
        {
            // 17 and 29 share no factor, so these 26 crumbs all get a different x, from -24 to 4,
            // scattered but the same at each painting.
            for (var i = 0; i < 26; i++)
                c.Ball(new(new SKColor(206, 150, 82).Lit(i % 3 * 0.1f - 0.1f), Grain.Stone), new(-24 + i * 17 % 29, -0.2f, 40 + i * 11 % 17), 0.35f + i % 3 * 0.16f);
        });
        set.Apart("laid-table-napkin", Nightcaps(Between), 0, -1, 24);
    }

    private static Material Tile(SKColor color) => new(color, Grain.Plaster, 1, 0.4f, 0.2f);
}
