/*
 * Makes the letter tray a close-up in which a stick of wax can be found. LetterTray models the
 * tray, four sealed letters and the writing things, with the wax as a separate picture.
 * AtLetterTray offers that picture as a collectable and hides the wax of the wide view, which its
 * caller hands in, when it is taken.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtLetterTray(Thing wax)
    {
        var letters = ZoomShot(13, workshop.Area("letter tray", 590, 540, 150, 100), LetterTray.Ground);
        letters.Rest("writing things").Says("Pell_L11_WritingThings");
        letters.Area("letters", 160, 140, 940, 430).Says("Pell_L11_Letters").Refuses("Pell_L11_Sealing", Wax);
        letters.Collectable(Wax, LetterTray.Wax).Hides(wax);
    }
}

/// <summary>Letters to a museum that answers late.</summary>
internal sealed class LetterTray() : SmallSet(MuseumLight.Workshop, centimetre: 17, above: 48, far: 140)
{
    private static readonly LetterTray View = new();
    public static Painting Ground { get; } = View.Background("letter-tray");
    public static Painting Wax { get; } = View.Part("tray-wax");

    protected override void Build(Set set)
    {
        set.Boards(Material.Walnut.Of(new(128, 88, 56)), 0, 12, 0, 100, 80, boards: 6);
        set.Box(Material.Walnut.Lit(0.16f), -4, 12, 0, wide: 46, deep: 28, high: 7, lining: new(new(44, 86, 70), Grain.Cloth));
        // Letter i lies at height 9 - 1.1 * i, so 9, 7.9, 6.8 and 5.7. Smaller is higher, and the
        // last one ends up on top. The step is a little more than a letter's thickness of 0.9,
        // which keeps one from sinking into the next.
        foreach (var (i, (x, z, turn)) in new[] { (-15f, -4f, -14f), (6, -5, 12), (-4, -1, -4), (9, 3, 22) }.Index())
            set.Put(new(c =>
            {
                var paper = Material.Parchment.Of(i % 2 == 0 ? new(224, 210, 178) : new(196, 206, 214));
                c.Block(paper, default, new(23, 0.9f, 14), 0.3f);
                // The flap's fold comes to its point at x 0, z 1.4, and both balls of the seal sit
                // there. Move one and the others have to follow.
                c.Rod(paper.Lit(-0.25f), 0.16f, 0.16f, 0, new(-11, -0.5f, -6.6f), new(0, -0.55f, 1.4f), new(11, -0.5f, -6.6f));
                c.Ball(Makings.Glaze(new(176, 40, 40)), new(0, -0.6f, 1.4f), new Vector3(1.9f, 0.7f, 1.9f));
                c.Ball(Makings.Glaze(new(196, 62, 56)), new(0, -1, 1.4f), new Vector3(1.1f, 0.5f, 1.1f));
            }), x, 9 - i * 1.1f, z, turn);
        set.Put(Finds.Inkwell, 33, 12, -14, turn: -20, scale: 0.7f);
        set.Put(Finds.RubberStamp, -35, 12, 4, turn: 30, scale: 0.8f);
        set.Put(Finds.LetterScale, -27, 12, -24, turn: 14, scale: 0.8f);
        set.Put(Finds.Thread, 32, 12, 14, turn: 40, scale: 0.8f);
        // 4.6 is the next step of the pile, 9 - 4 * 1.1, so the wax rests on the top letter. With
        // a fifth letter it would have to rise too.
        set.Apart("tray-wax", MuseumThings.Wax, -3, 4.6f, 7, turn: 14, nod: -20);
    }
}
