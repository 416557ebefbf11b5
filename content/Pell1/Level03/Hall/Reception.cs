/*
 * Builds the close-up of the reception drawer and connects it to the hall. The Reception class
 * models the drawer and turns it into a background, a letter and two loose parts; AtReception
 * opens a zoom shot on that background, gives the letter and pen their texts and makes the two
 * parts collectable. The paintings are found by name, so the strings in the properties must match
 * those in Build.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtReception()
    {
        var reception = ZoomShot(7, hall.Area("reception", 205, 600, 400, 250), Reception.Ground);
        reception.Area(Reception.Letter).Says("Pell_L3_Letter");
        reception.Area("fountain pen", 818, 572, 288, 120).Says("Pell_L3_Pen");
        // Both are kept in variables only so that the handle can be told that it lies below the
        // card.
        var handle = reception.Collectable(Handle, Reception.Handle);
        var card = reception.Collectable(TimeCard, Reception.TimeCard);
        handle.Below(card);
    }
}

/// <summary>The drawer of the reception desk: a time card on a handle of brass.</summary>
internal sealed class Reception() : SmallSet(QuayLight.Hall, centimetre: 16.4f, above: 60, far: 110)
{
    /// <summary>
    /// Has to stay the first static member, because the paintings after it are made from it as the
    /// class is initialised.
    /// </summary>
    private static readonly Reception View = new();
    public static Painting Ground { get; } = View.Background("reception");
    public static Painting Letter { get; } = View.Detail("reception-letter");
    public static Painting Handle { get; } = View.Part("reception-handle");
    public static Painting TimeCard { get; } = View.Part("reception-time-card");

    protected override void Behind(Painter p) => p.Shape(Whole, Material.Mahogany.Of(new(66, 36, 44)));

    protected override void Build(Set set)
    {
        var (wood, felt) = (Material.Mahogany.Lit(0.2f), new Material(new(60, 76, 124), Grain.Cloth));
        set.Boards(Material.Mahogany.Lit(0.05f), 0, -4, -40, 120, 32, boards: 2);
        set.Box(wood, 0, 9, 0, 58, 34, 11, 1.8f, felt);
        set.Shape(c =>
        {
            c.Block(wood.Lit(0.1f), new(0, 3, 20), new(66, 16, 3), 1.2f);
            c.Ball(Material.Brass, new(0, 2, 23), 2.4f);
        });
        set.Named("reception-letter", Set.Lying(new Sculpture(c =>
        {
            c.Block(Material.Parchment, new(0, -8, 0), new(16, 16, 0.4f), 0.15f);
            // The first three lines stand at -12, -8.8 and -5.6 in size 2.1. The fourth, with i at
            // 3, is the signature: moved 3 to the right, at -2.4 and in size 3.4. All fit on a
            // sheet that is 16 high.
            foreach (var (i, line) in new[] { "SOUP: COLD.", "SOUP: SALTY.", "SOUP: LATE.", "Soup" }.Index())
                c.Raise(new(new(64, 62, 112), Grain.None), line, new(i == 3 ? 3 : 0, -12 + i * 3.2f, 0.2f),
                    i == 3 ? 3.4f : 2.1f, 0.12f, Writing.OldHand);
        }), -9), -17, 9, -4);
        set.Put(Finds.Inkwell, 24, 9, -10, 20, scale: 0.9f);
        set.Put(Finds.RubberStamp, 15, 9, -11, -30, scale: 0.8f);
        set.Put(Set.Lying(Finds.FountainPen, 70), 21, 9, 11, scale: 0.7f);
        set.Put(Set.Lying(Finds.Paperclip, 30), 24, 9, 2, scale: 0.5f);
        set.Apart("reception-handle", Set.Lying(QuayThings.TelegraphHandle, 64), 3, 9, 7);
        // Smaller y is higher, so 6 puts the card 3 above the handle at 9, and it lies across it.
        set.Apart("reception-time-card", Set.Lying(QuayThings.TimeCard, -12), 4, 6, -1);
    }
}
