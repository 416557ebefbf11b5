/*
 * Paints a case with six small things in two rows of three, each with a white plate and a number.
 * Build sets the things and plates, and Air writes the numbers. Both walk Services by index and
 * ask Place for the spot, so thing, plate and number stay together.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>For guests who can't read the landlady's hand: a case with six little things in it, a number below each.</summary>
internal sealed class PhoneCard() : SmallSet(PensionLight.Bedroom, centimetre: 13, above: 90, far: 190)
{
    private static readonly PhoneCard View = new();
    public static Painting Ground { get; } = View.Background("phone-card");

    /// <summary>
    /// The order here is the order in the case, left to right and back row first. The full cup's
    /// 5073 equals TelephonePad.Code, so the two must change together.
    /// </summary>
    private static readonly (Sculpture Sign, float Scale, int Number)[] Services =
    [
        (Finds.DeskBell, 1.1f, 5066), (Finds.Umbrella, 0.2f, 5091), (Finds.WindingKey, 0.62f, 5012),
        (PensionThings.FullCup, 1.16f, 5073), (LaundryFinds.BluePillow, 0.42f, 5025),
        (PensionThings.Spoon.Sculpture!, 0.62f, 5037),
    ];

    protected override void Build(Set set)
    {
        var wood = PensionLight.Wood.Lit(-0.1f);
        set.Box(wood, 0, 14, 0, 110, 64, 14, 3, Cloth(new(52, 66, 120)));
        set.Box(PensionLight.DarkWood.Lit(0.2f), 0, 12, 0, 78, 50, 7, 2, new(new(214, 196, 158), Grain.Paper));
        set.Shape(c =>
        {
            foreach (var x in new[] { -13f, 13 })
                c.Block(PensionLight.DarkWood.Lit(0.3f), new(x, 9, 0), new(1.6f, 6, 50), 0.5f);
            c.Block(PensionLight.DarkWood.Lit(0.3f), default(Vector3) with { Y = 9 }, new(78, 6, 1.6f), 0.5f);
        });
        foreach (var (i, (sign, scale, _)) in Services.Index())
        {
            set.Put(Set.Lying(new Prop(sign)), Place(i).X, 11, Place(i).Y - 3, scale: scale);
            set.Shape(c => c.Block(White, new(Place(i).X, 11, Place(i).Y + 8), new(19, 1.4f, 6), 0.6f));
        }
        set.Put(Set.Lying(Finds.Pencil, 4), 46.5f, 12, 4, scale: 0.66f);
        set.Put(Finds.PushPin, -48, 14, 18, scale: 0.5f);
    }

    protected override void Air(Scenery s) => s.OnBack(p =>
    {
        const float size = 12.3f;       // a centimetre on the bottom of the case
        // Place works in centimetres from the middle, so each is scaled and added to half the
        // picture. For index 3, Place gives (-26, 12.4), and the text lands about 320 left of the
        // middle and 271 below it.
        foreach (var (i, (_, _, number)) in Services.Index())
            p.Text($"{number}", Width / 2 + Place(i).X * size, Height / 2 + (Place(i).Y + 8) * size + 20, 56, new(168, 40, 48));
    });

    /// <summary>
    /// The remainder picks the column and whole division the row: service 5 is column 2, row 1, so
    /// (26, 12.4). Y is used as depth in Build.
    /// </summary>
    private static SKPoint Place(int service) => new(service % 3 * 26 - 26, service / 3 * 25.4f - 13);
}
