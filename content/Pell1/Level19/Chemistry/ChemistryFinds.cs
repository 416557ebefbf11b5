/*
 * Models what is carried out of the chemistry room and hands it to the scene as items.
 * ChemistryItems pairs item keys with sculptures; these are static properties, so the items, the
 * room picture and the close views draw on one shape, and a change here shows in them together. A
 * model is built round its own origin with negative y going up, so things that stand rest at about
 * y 0, and whoever places them counts on that.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level19;

public sealed partial class Level19Scene
{
    /// <summary>
    /// The pole goes in as its short version while the room shows the long one. The spanner is the
    /// same sculpture that hangs on its nail there.
    /// </summary>
    private void ChemistryItems()
    {
        Item(Wrench, Finds.Spanner, turn: 10);
        Item(Pole, ChemistryFinds.ShortPole, turn: 34);
        Item(Buckle, ChemistryFinds.Buckle, turn: -16);
        Item(Plug, ChemistryFinds.Plug);
        Item(Handwheel, ChemistryFinds.Handwheel);
        Item(Burner, ChemistryFinds.Burner);
    }
}

/// <summary>What is taken along from the chemistry room.</summary>
internal static class ChemistryFinds
{
    /// <summary>
    /// Static initialisers run from top to bottom, so this stays above the sculptures whose recipes
    /// read it.
    /// </summary>
    private static readonly Material Rubber = new(new(66, 62, 84), Grain.None, 1, 0, 0.3f);

    /// <summary>Longer than the reach of anybody here. 190 high.</summary>
    public static Sculpture Pole { get; } = PoleOf(190);

    /// <summary>The same for the bag, where it has less room.</summary>
    public static Sculpture ShortPole { get; } = PoleOf(84);

    /// <summary>
    /// Only the shaft stretches; the hook takes the top 10 units whatever the height. At 190 the
    /// shaft ends at y -180 and the brass tip at -190, at 84 they come to -74 and -84.
    /// </summary>
    private static Sculpture PoleOf(float high) => new(c =>
    {
        c.Rod(Oak.Lit(0.2f), 1.7f, 1.5f, 0, new(0, -1, 0), new(0, -high + 10, 0));
        c.Turned(Brass, "M0 0L2.3 0L2.2 -5L0 -5Z", 0.4f);
        using var top = c.At(0, -high + 10, 0);
        c.Turned(Brass, "M0 3L2.4 3L1.8 -4L0 -5Z", 0.4f);
        c.Rod(Brass, 1.2f, 0.7f, 0, new(0, -3, 0), new(0, -10, 0));
        c.Bend(Brass, 1.1f, 0.8f, 0, new(0, -4, 0), new(4.4f, -4, 0), new(5.4f, -6, 0), new(5.4f, -9, 0));
    });

    /// <summary>Iron, with four spokes and a square hole. 30 across; its hub is its middle.</summary>
    public static Sculpture Handwheel { get; } = new(c =>
    {
        var iron = ChemistryClay.Iron;
        c.Ring(iron, default, 14, 1.9f);
        for (var i = 0; i < 4; i++)
        {
            // Sine for x and minus cosine for y count the turn clockwise from the top. The added
            // 0.8, close to an eighth of a turn, makes the spokes a slanted cross.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 4 + 0.8f);
            c.Bend(iron.Lit(-0.06f), 1.5f, 1.3f, 0, new(sin * 3, -cos * 3, 0), new(sin * 8, -cos * 8, -1.2f), new(sin * 13.4f, -cos * 13.4f, 0));
            c.Ball(iron.Lit(0.1f), new(sin * 14, -cos * 14, 0), 2.5f);
        }
        // Turned shapes stand upright by themselves; the nod of 90 points the hub's axis at the
        // viewer.
        using (c.At(0, 0, 0, nod: 90))
            c.Turned(Brass, "M0 2L4 2L4.4 -1.6L3 -3L0 -3Z", 0.4f);
        // The square hole is not cut: it is a dark block lying on the front of the hub.
        c.Block(Dark, new(0, 0, 3), new(2.4f, 2.4f, 1.2f), 0.2f);
    });

    /// <summary>Belongs to a belt of its own size. 12 wide.</summary>
    public static Sculpture Buckle { get; } = new(c =>
    {
        var metal = Glaze(new(240, 186, 74)) with { Gloss = 1 };
        // The outline reaches 5.6 below its middle, so lifting it by 6 brings the lower edge just
        // above y 0.
        using var there = c.At(0, -6, 0);
        // The second outline runs the other way round from the first, which keeps the middle of
        // the frame open.
        c.Cut(metal, "M-6 -5.6L4 -5.6C7.4 -5.6 7.8 -4 7.8 0C7.8 4 7.4 5.6 4 5.6L-6 5.6ZM-4 -3.6L-4 3.6L3.6 3.6C5.6 3.6 5.8 2.4 5.8 0C5.8 -2.4 5.6 -3.6 3.6 -3.6Z", 1.6f, 0.6f);
        c.Rod(Steel.Lit(0.2f), 0.9f, 0.6f, 0, new(-5, 0, 1.2f), new(1, 0, 1.6f), new(8.6f, 0, 1.2f));
        c.Ring(Steel.Lit(0.2f), new(-5, 0, 0.4f), 1.3f, 0.6f);
    });

    /// <summary>Rubber on a chain. 10 across.</summary>
    public static Sculpture Plug { get; } = new(c =>
    {
        c.Turned(Rubber, "M0 0L4.6 0L5.6 -4.6L4.6 -5.4L0 -5.4Z", 0.5f);
        c.Hoop(Steel.Lit(0.1f), -7, 1.2f, 0.34f);
        c.Ring(Steel.Lit(0.1f), new(0, -6.6f, 0), 1.6f, 0.5f);
        c.Chain(Steel.Lit(0.15f), 0.9f, AnimalParts.Flow(new(0, -8, 0), new(3, -11, 0), new(8, -9, 1), new(10, -4, 2), new(13, -1, 3), new(18, -0.9f, 3)));
    });

    /// <summary>A small blue flame that never argues. 17 high.</summary>
    public static Sculpture Burner { get; } = new(c =>
    {
        c.Turned(ChemistryClay.Iron, "M0 0L6 0L5.4 -1.8L2 -3L0 -3Z", 0.5f);
        c.Turned(Brass, "M0 -2.6L1.5 -2.6L1.5 -12.6L1.9 -13L0 -13Z", 0.2f);
        c.Turned(Steel, "M0 -4.4L2.1 -4.4L2.1 -7L0 -7Z", 0.3f);
        c.Bend(Carpentry.Cloth(224, 96, 88), 0.9f, 0.9f, 0, new(1.4f, -3.4f, 0), new(6, -3.6f, 0), new(9, -1, 2), new(13, -0.9f, 0));
        // Both flames start at y -13, where the brass tube ends. The paler one is narrower and
        // stops at -17.6, inside the blue one that goes on to -21.4.
        c.Turned(new(new(74, 130, 255), Grain.None) { Glow = 0.8f }, "M0 -13L1.5 -13C2.6 -16 1.2 -18.6 0 -21.4Z", 0.1f);
        c.Turned(new(new(190, 224, 255), Grain.None) { Glow = 1 }, "M0 -13L0.8 -13C1.3 -15 0.5 -16.6 0 -17.6Z", 0.1f);
    });

    /// <summary>A glove that waves, about 16 high. Its thumb is on the right: it is a left one, seen from behind.</summary>
    public static void LeftHand(Clay c, Material wool, Vector3 at, float roll, float size = 1)
    {
        using var there = c.At(at.X, at.Y, at.Z, 0, 0, roll, size);
        c.Block(wool.Lit(-0.14f), new(0, -1.4f, 0), new(8, 4, 3.4f), 1.2f);
        c.Block(wool, new(0, -7, 0), new(9, 9, 3.4f), 1.6f, join: 1);
        // Finger tips lie 2.6 apart and their roots 2.2, so the hand spreads; the two middle
        // fingers reach 1.6 higher.
        for (var finger = 0; finger < 4; finger++)
            c.Rod(wool, 1.25f, 1.1f, 0.6f, new(-3.3f + finger * 2.2f, -10, 0), new(-4 + finger * 2.6f, -15.6f - (finger is 1 or 2 ? 1.6f : 0), 0));
        c.Rod(wool, 1.4f, 1.2f, 0.8f, new(3.6f, -6, 0), new(8, -9.4f, 0));
    }
}
