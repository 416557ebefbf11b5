/*
 * Sets up the attic trunk as a close-up and draws the picture it shows. AtTrunk links the trunk to
 * the room: taking the gloves opens the way to the close-up, and taking the doll packs the
 * suitcases away and clears what they blocked. The Trunk class models leather, cloth and finds in
 * one set, and its static paintings are what AtTrunk places. Names tie the two halves together,
 * since a painting asked for from View must have been put into the set under the same name.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    /// <summary>
    /// The blocked thing passed in is hidden together with the suitcases once the doll is taken.
    /// </summary>
    private void AtTrunk(Thing blocked)
    {
        var suitcases = attic.ByLight.Part(AtticRoom.Suitcases).Says("Pell_L1_Inter_33");
        var trunk = ZoomShot(13, attic.ByLight.Area("trunk", 300, 740, 300, 190).Hidden(), Trunk.Ground).Stays();
        // Covers exactly the same rectangle as the hidden trigger of the trunk. While the gloves
        // lie there, a touch meets this area and its remark; taking them swaps the two.
        var lid = attic.ByLight.Area("trunk below the gloves", 300, 740, 300, 190).Says("Pell_L1_GlovesFirst");
        attic.ByLight.Collectable(Gloves, AtticRoom.Gloves).Hides(lid).Shows(trunk);
        trunk.Area(Trunk.Drum).Says("Pell_L1_Drum");
        trunk.Area(Trunk.Scarf).Says("Pell_L1_Moths");
        trunk.Refuses("Pell_L1_FullTrunk");
        Reads(40, trunk.Area(Trunk.Letter), "Pell_L1_Letter_Trunk", TextStyles.YoungHand, LetterOnLeather.InTheLid);
        var doll = trunk.Collectable(NestingDoll, Trunk.Doll);
        // The radio lies over the doll, so it has to go first.
        doll.Below(trunk.Collectable(Radio, Trunk.Radio));
        // Starts hidden, because the suitcases still stand in the room until the doll is taken.
        var packed = trunk.Framed("packed").Part(Trunk.Suitcases).Hidden();
        // The packed suitcases are first set 700 units off, slide in from 0.6 to 1.1 seconds with
        // the thud at 0.9, then give by 14 units and settle by 1.4, which is also the length of
        // the clip. Changing one time means moving its neighbours too.
        doll.Hides(suitcases, blocked).Shows(packed).Plays(1.4f, clip => clip.Shift(packed, 0, 700, until: 0).Shift(packed, from: 0.6f, until: 1.1f, ease: Ease.InQuad)
                .At(0.9f, Sound(HouseSounds.DrawerShut).Play).Shift(packed, 0, 14, 1.1f, 1.2f).Shift(packed, from: 1.2f, until: 1.4f, ease: Ease.InQuad))
            .Taken.Says("Pell_L1_Suitcases");
    }
}

/// <summary>The open travelling trunk, full of blankets. The radio lies on the nesting doll.</summary>
internal sealed class Trunk() : SmallSet(HouseLight.Attic, centimetre: 12.5f, above: 42, far: 150)
{
    private static readonly Material Leather = Material.Leather.Lit(0.14f), Iron = Material.Iron.Lit(0.2f) with { Gloss = 0.5f };

    /// <summary>
    /// Static initialisers run from top to bottom, so View has to stay above the paintings that
    /// call it.
    /// </summary>
    private static readonly Trunk View = new();
    public static Painting Ground { get; } = View.Background("trunk");
    public static Painting Letter { get; } = View.Detail("trunk-letter");
    public static Painting Drum { get; } = View.Detail("trunk-drum");
    public static Painting Scarf { get; } = View.Detail("trunk-scarf");
    /// <summary>The nesting doll, under the radio.</summary>
    public static Painting Doll { get; } = View.Part("trunk-doll");
    /// <summary>What stood before the cupboard, put in.</summary>
    public static Painting Suitcases { get; } = View.Part("trunk-suitcases");
    /// <summary>The radio, lying on the doll.</summary>
    public static Painting Radio { get; } = View.Part("trunk-radio");

    protected override void Behind(Painter p) => p.Blurred(AtticRoom.Ground, -600, -1700, 2.4f);

    protected override void Build(Set set)
    {
        set.Box(Leather, 0, 24, 6, 78, 46, 26, 2.4f, Leather.Lit(-0.4f));
        set.Shape(c =>
        {
            // Inside this block the pieces of the lid are placed in its own tilted frame; after
            // it, coordinates are those of the trunk again.
            using (c.At(0, -3, -20, 0, -14))
            {
                c.Block(Leather.Lit(-0.06f), new(0, -17, -2), new(84, 36, 4), 1.4f);
                c.Block(new(new(178, 152, 124), Grain.Paper), new(0, -17, 0.4f), new(76, 29, 1), 0.5f);
                foreach (var x in new[] { -22f, 22 })
                    c.Block(Material.Leather, new(x, -17, 1.2f), new(3.4f, 29, 1), 0.4f);
            }
            // Repeats the -14 of the lid's tilt, so both need to change together.
            c.Hinges(Iron, new(0, -2, -17), 30, -14);
            foreach (var x in new[] { -26f, 26 })
            {
                c.Block(Iron, new(x, 12, 31.8f), new(5, 28, 1.4f), 0.5f);
                c.Ball(Iron.Lit(0.1f), new(x, 4, 32.6f), 1);
                c.Ball(Iron.Lit(0.1f), new(x, 18, 32.6f), 1);
            }
            c.Block(Material.Brass, new(0, 4, 32), new(9, 10, 1.8f), 0.8f);
            c.Block(Makings.Dark, new(0, 5, 33), new(1.2f, 3.4f, 0.8f), 0.4f);
        });
        set.Shape(c =>
        {
            // Four piles of three cloths. Each layer is 3.4 higher but 3.8 thick, so the layers
            // sink into each other by 0.4 and leave no gap. The first pile has heights 12, 8.6 and
            // 5.2 and widths 74, 73 and 72; smaller y is higher.
            foreach (var (color, x, y, z, wide, deep) in new (SKColor, float, float, float, float, float)[]
            {
                (new(96, 130, 148), 0, 12, -7, 74, 18), (new(222, 202, 166), -14, 9, 5, 46, 22), (new(170, 74, 64), 22, 11, 12, 32, 30),
                (new(120, 136, 100), -18, 13, 19, 40, 18),
            })
                for (var i = 0; i < 3; i++)
                    c.Block(new(color, Grain.Cloth, 1.4f), new(x + i * 0.6f, y - i * 3.4f, z), new(wide - i, 3.8f, deep - i), 1.8f);
        });
        // Named pieces are fetched with View.Detail above, those set apart with View.Part; the
        // strings must match.
        set.Named("trunk-letter", HouseFinds.Letter, -4, -20, -17, nod: 76, roll: -8);
        set.Named("trunk-drum", Finds.Drum, 28, 4, -8, turn: -24, nod: 14, roll: 18, scale: 0.8f);
        set.Named("trunk-scarf", Finds.Scarf, -32, 4, 18, nod: -70, scale: 0.7f);
        set.Apart("trunk-doll", Finds.NestingDolls, 3, 2, 14, turn: 10, nod: -26, scale: 0.95f);
        set.Apart("trunk-suitcases", HouseFurniture.Suitcases, 2, 2, 22, nod: -84, scale: 0.86f);
        set.Apart("trunk-radio", Set.Lying(Finds.Radio, -16), 1, -6, 9, scale: 1);
    }
}
