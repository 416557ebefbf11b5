/*
 * Wires the close-up of the coffee pot in the inn and models what is seen there. AtPotShelf sets
 * two steps in order: strawberries dropped on the nose bring the sleeper out, then a click takes
 * the blanket off and leaves a pot to collect. Both steps also change the pictures in the room, so
 * that room and close-up agree. PotShelfView paints the close-up, and its Build sets sculptures
 * apart under the names its Painting properties ask for. Check gives the pattern both to the cloth
 * on the pot and to the folded one in InnFinds.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    /// <summary>The only coffee pot is taken. Somebody sleeps in it, below a checked cloth.</summary>
    private void AtPotShelf()
    {
        // These four belong to the room, not to the close-up. The eating hedgehog starts hidden,
        // and the first step below swaps it for the nose.
        var (pot, cloth, nose, eats) = (inn.Part(InnRoom.PotOnShelf), inn.Part(InnRoom.BlanketOnPot), inn.Part(InnRoom.HedgehogInPot), inn.Part(InnRoom.HedgehogOnShelf).Hidden());
        Afterwards(inn, InnRoom.PotShelf.Area, "Pell_L23_Hedgehog_Eats");
        var shelf = ZoomShot(27, inn.Area(InnRoom.PotShelf), PotShelfView.Ground);
        var wake = StepsIn(27, shelf, inOrder: true);
        // Hidden until the blanket is off, so that nobody takes the pot with him inside. Until
        // then PotToLookAt stands in its place, a picture of the same pot that can't be collected.
        var near = shelf.Collectable(EmptyPot, PotShelfView.Pot).Hidden();
        near.Hides(pot);
        var inside = shelf.Part(PotShelfView.PotToLookAt);
        // Hidden at first because the sleeper's picture already has this cloth in it. The first
        // step shows this one before the sleeper fades, so the pot stays covered.
        var blanket = shelf.Part(PotShelfView.Blanket).Hidden();
        var (sleeper, awake) = (shelf.Part(PotShelfView.Nose).Says("Pell_L23_Hedgehog").Refuses("Pell_L23_Wrong_4", Grease), shelf.Part(PotShelfView.Eats).Says("Pell_L23_Hedgehog_Eats").Hidden());
        shelf.Greets(Line(37), of: sleeper);
        wake.Drop(Strawberries, PotShelfView.Nose).Says(Line(37)).Sounds(HouseSounds.Cloth).Plays(0.9f, clip => clip.Show(blanket).Appear(awake, 0.2f, 0.8f).Vanish(sleeper, 0.1f, 0.6f)).Hides(nose).Shows(eats);
        // The collectable pot is shown at once and the cloth fades over it in 0.4 seconds. In the
        // room the cloth goes too, but the pot there stays until the near one is collected.
        var taken = wake.Click(blanket).Sounds(HouseSounds.Cloth).Plays(0.5f, clip => clip.Show(near).Vanish(blanket, 0, 0.4f)).Hides(inside, cloth).Started;
        taken.Calls(script.BG5ClothHasDropped);
        taken.Says(Line(38));
    }
}

/// <summary>A colander, a mill, and between them a pot that breathes.</summary>
internal sealed class PotShelfView() : InnNear(430, 420, centimetre: 13.4f, above: 10)
{
    private static readonly Material Berry = Glass(new(224, 40, 48));

    /// <summary>
    /// Static initialisers run from top to bottom, so View has to stand above the paintings, which
    /// call it.
    /// </summary>
    private static readonly PotShelfView View = new();
    public static Painting Ground { get; } = View.Background("pot-shelf-near");
    public static Painting Pot { get; } = View.Part("empty-coffee-pot");
    public static Painting PotToLookAt { get; } = View.Part("coffee-pot-with-somebody-in-it");
    public static Painting Blanket { get; } = View.Part("checked-blanket");
    public static Painting Nose { get; } = View.Part("hedgehog-in-the-pot");
    public static Painting Eats { get; } = View.Part("hedgehog-at-supper");

    /// <summary>His blanket over the rim of the pot, in the coordinates of that.</summary>
    public static readonly Sculpture Cloth = new(c =>
    {
        for (var i = 0; i < 30; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 30);
            // Y grows downwards and the foot of the pot is at 0. The remainder runs 0, 2, 4, 1, 3,
            // which makes the hem ragged by up to 3.2, and the front hangs up to 3 lower: strip 0
            // ends at -11.5 + 0 + 3 = -8.5.
            var hem = -11.5f + i * 7 % 5 * 0.8f + MathF.Max(0, cos) * 3;
            c.Rod(Check(i), 1, 1.3f, i == 0 ? 0 : 0.3f, new(sin * 5.8f, -20.4f, cos * 5.8f), new(sin * 7.4f, -18.4f, cos * 7.4f), new(sin * 8.2f, hem, cos * 8.2f));
        }
        foreach (var y in new[] { -17.6f, -14.4f })
            c.Hoop(Glaze(new(232, 222, 206)) with { Gloss = 0, Grain = Grain.Cloth }, y, 8.6f + (y + 17) * 0.1f, 0.5f);
    });

    /// <summary>
    /// Two neighbours share a colour: 0 and 1 are red, 2 and 3 cream, 4 is red again. Callers that
    /// pass twice their index get a change at every piece instead.
    /// </summary>
    public static Material Check(int i) => Makings.Cloth(i / 2 % 2 == 0 ? new(202, 62, 58) : new(236, 226, 208));

    /// <summary>Only his nose is up, in the coordinates of the pot.</summary>
    public static Sculpture Sleeper { get; } = new(c =>
    {
        // The cloth is part of the sleeper, which is why the separate blanket must lie in exactly
        // the same place when the two are swapped.
        c.Put(Cloth);
        using (c.At(0, -18.4f, -1, 16, -34, 6, 0.64f))
        {
            c.Put(Animals.Hedgehog);
            foreach (var side in AnimalParts.Sides)                                     // his lids
            {
                c.Ball(Makings.Cloth(new(226, 210, 182)), new(side * 2.5f, -6.6f, 12.5f), new Vector3(1.4f, 1.5f, 1));
                // The middle of the line lies 0.3 lower than its ends, so the eye looks closed.
                c.Rod(Makings.Dark, 0.18f, 0.18f, 0, new(side * 2.5f - 1, -6, 13.4f), new(side * 2.5f, -5.7f, 13.6f), new(side * 2.5f + 1, -6, 13.3f));
            }
        }
        Vector3[] rim = [new(-7.4f, -20, 3), new(-5.4f, -21.6f, 4.4f), new(-2.8f, -22.6f, 5.4f), new(0, -22.9f, 5.8f), new(2.8f, -22.4f, 5.6f), new(5.4f, -21.4f, 4.6f), new(7.4f, -20, 3)];
        for (var i = 0; i < rim.Length - 1; i++)
            c.Rod(Check(i * 2), 1.8f, 1.8f, i == 0 ? 0 : 0.3f, rim[i], rim[i + 1]);
    });

    /// <summary>He has moved house.</summary>
    public static Sculpture AtSupper { get; } = new(c =>
    {
        using (c.At(0, 0, 0, 58, scale: 0.62f))
            c.Put(Animals.Hedgehog);
        foreach (var (x, z) in new[] { (10f, 4.6f), (12.6f, 2), (9, 8), (12.4f, 6.4f) })
        {
            c.Ball(Berry, new(x, -1.4f, z), new Vector3(1.4f, 1.7f, 1.4f));
            c.Ball(Green, new(x, -3, z), new Vector3(1, 0.4f, 1));
        }
    });

    protected override void Build(Set set)
    {
        set.Wall(InnClay.Honey.Lit(-0.1f), 0, 50, -16, 124, 100, 5);
        set.Shape(c =>
        {
            // The board is 5 thick around 20, so its top is at 17.5. What stands on it is put at
            // 17.4, just clear of the wood.
            c.Block(InnClay.Beam, new(0, 20, 0), new(104, 5, 32), 1);
            foreach (var side in AnimalParts.Sides)
                c.Bend(InnClay.Iron, 1.6f, 1.6f, 0, new(side * 30, 22, 10), new(side * 30, 28, 0), new(side * 30, 36, -14));
        });
        set.Put(Finds.Colander, -41, 17.4f, -3, 20, scale: 1.05f);
        set.Put(Finds.CoffeeMill, 37, 17.4f, -1, -20, scale: 1.2f);
        // These four share place, turn and size, so a swap between them doesn't jump. Move them
        // together. Only the supper has a place of its own, beside the pot.
        set.Apart("empty-coffee-pot", PlatformFinds.EmptyPot, -13, 17.4f, 0, 10, scale: Size);
        set.Apart("coffee-pot-with-somebody-in-it", PlatformFinds.EmptyPot, -13, 17.4f, 0, 10, scale: Size);
        set.Apart("checked-blanket", Cloth, -13, 17.4f, 0, 10, scale: Size);
        set.Apart("hedgehog-in-the-pot", Sleeper, -13, 17.4f, 0, 10, scale: Size);
        set.Apart("hedgehog-at-supper", AtSupper, 9, 17.4f, -1, 0, scale: Size);
    }

    private const float Size = 1.5f;
}

internal static class InnFinds
{
    /// <summary>His blanket, folded once. 18 wide.</summary>
    public static Sculpture Cloth { get; } = new(c =>
    {
        // Seven tiles of 2.6 give the width of about 18. The second layer is shifted and rolled by
        // 9, so that its edge shows beside the first.
        for (var layer = 0; layer < 2; layer++)
            using (c.At(layer * 1.6f, -8 - layer * 0.8f, layer * 1.6f, 0, 0, layer * 9))
                c.Tiles(7, 6, default, new(2.6f, 2.6f, 1.4f), (x, _) => PotShelfView.Check(x * 2), gap: 0.02f, round: 0.5f);
    });
}
